/** Tests read and press dialogs through their stand-ins: see nativeDialog.sim and DatePicker.sim. */
export const DialogHost = () => null;
