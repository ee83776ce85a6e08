/** A row of every list to choose from. */
export interface PickerItem {
  /** What the form keeps and sends; absent for rows such as "another city". */
  pickerValue?: string | number;
  /** What is shown and searched. */
  pickerName: string;
  /** Shown struck through, and can't be chosen. */
  unavailable?: boolean;
}
