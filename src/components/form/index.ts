// The whole form kit. Only screens that load late use it, so one file may bring all of it.
export type { PickerItem } from '../pickerItem';
export { hasLength, isDigits, isFilled, isNpwp, isPhone } from './checks';
export { DateField } from './DateField';
export { FieldRow } from './FieldRow';
export { type Check, Form, type FormOptions, type FormPart } from './Form';
export type { FormField } from './FormField';
export { FormHeading } from './FormHeading';
export { type FormPageProps, FormScreen } from './FormScreen';
export { Loaded } from './Loaded';
export { LockedField } from './LockedField';
export { OptionField } from './OptionField';
export { SelectField } from './SelectField';
export { submitForm } from './submitForm';
export { TextField } from './TextField';
export { useForm } from './useForm';
export { useNewest } from './useNewest';
export { LoadFailed, Waiting } from './Waiting';
export { type Wording, word } from './wording';
