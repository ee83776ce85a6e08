import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { PickDate } from '../abilities';
import { appPlatform } from '../device/appPlatform';
import { asDate, midnight } from './midnight';
import { openDialogs } from './openDialogs';

/** Android has a date dialog of its own; the wheel of iOS is drawn by `DialogHost`. */
export const pickDate: PickDate = question =>
  new Promise((resolve, reject) => {
    if (appPlatform() === 'ios') return openDialogs.open({ kind: 'date', question, onAnswer: resolve });
    DateTimePickerAndroid.open({
      mode: 'date',
      value: new Date(question.value ?? Date.now()),
      minimumDate: asDate(question.minimum),
      maximumDate: asDate(question.maximum),
      onValueChange: (_event, date) => resolve(midnight(date)),
      onDismiss: () => resolve(undefined),
      onError: reject,
    });
  });
