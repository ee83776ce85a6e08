import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { PickDate } from '../abilities';
import { appPlatform } from '../device/appPlatform';
import { asDate, midnight, noon } from './midnight';
import { openDialogs } from './openDialogs';

/** Given a last day without a first one, Android's dialog takes every day before 1970 for the first of January 1970. */
const FIRST_DAY = new Date(1900, 0, 1);

/** Android has a date dialog of its own; the wheel of iOS is drawn by `DialogHost`. */
export const pickDate: PickDate = question =>
  new Promise((resolve, reject) => {
    if (appPlatform() === 'ios') return openDialogs.open({ kind: 'date', question, onAnswer: resolve });
    DateTimePickerAndroid.open({
      mode: 'date',
      value: noon(question.value ?? Date.now()),
      minimumDate: asDate(question.minimum) ?? FIRST_DAY,
      maximumDate: asDate(question.maximum),
      startOnYearSelection: question.yearFirst,
      onValueChange: (_event, date) => resolve(midnight(date)),
      onDismiss: () => resolve(undefined),
      onError: reject,
    });
  });
