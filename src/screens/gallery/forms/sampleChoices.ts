import type { PickerItem } from '../../../components/pickerItem';

/** What the server's lists would hold. */
export const choices = (...names: string[]): PickerItem[] =>
  names.map((pickerName, index) => ({ pickerName, pickerValue: index + 1 }));

export const religions = choices('ISLAM', 'KRISTEN', 'KATOLIK', 'HINDU', 'BUDDHA', 'KONGHUCU');
export const cities = choices('Jakarta Selatan', 'Bandung', 'Surabaya', 'Kupang');

/** An answer of the server after a while. */
export const sampleSave = async () => {
  await new Promise(done => setTimeout(done, 1500));
  return { kind: 'answer', status: 'SUCCESS', message: '', callback: {}, data: undefined } as const;
};
