import { ignoreSecondTap } from '../../core/overlays/ignoreSecondTap';
import { appPlatform } from '../../platform/device/appPlatform';
import { pickDate } from '../../platform/dialogs/DatePicker';

export interface DayChoice {
  /** The chosen day as epoch milliseconds of its local midnight. A dismissed picker reports nothing. */
  action?: (time: number) => void;
  /** Where the picker opens. */
  dateValue?: number;
  /** The last day that can be chosen; if not given today on iPhones, and any day on Android. */
  maximum?: number | null;
}

const lastDay = () => (appPlatform() === 'ios' ? Date.now() : null);

export async function chooseDay({ action, dateValue, maximum = lastDay() }: DayChoice) {
  const time = await pickDate({ value: dateValue, maximum: maximum ?? undefined });
  ignoreSecondTap();
  if (time !== undefined) action?.(time);
}
