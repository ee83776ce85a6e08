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
  /** Where Android has a calendar, it asks for the year before the day. */
  yearFirst?: boolean;
}

const lastDay = () => (appPlatform() === 'ios' ? Date.now() : null);

export async function chooseDay({ action, dateValue, maximum = lastDay(), yearFirst }: DayChoice) {
  const time = await pickDate({ value: dateValue, maximum: maximum ?? undefined, yearFirst });
  ignoreSecondTap();
  if (time !== undefined) action?.(time);
}
