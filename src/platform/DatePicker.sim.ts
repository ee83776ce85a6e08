import type { DateQuestion, PickDate } from './abilities';

/** The dates that the person picks, one a question (`undefined`: dismissed), and what was asked. */
export const pickedDates: (number | undefined)[] = [];
export const dateQuestions: DateQuestion[] = [];

export const pickDate: PickDate = async question => {
  dateQuestions.push(question);
  return pickedDates.shift();
};
