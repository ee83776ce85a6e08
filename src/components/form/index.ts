/*
 * The form kit. A screen that edits a record of the server:
 *
 *     const checks: Check<Shop>[] = [needed('name', 'shop_name_missing'), needed('kindId', 'shop_kind_missing')];
 *
 *     export const ShopPage = () => (
 *       <Loaded title="shop_title" load={loadShop}>
 *         {shop => <ShopForm shop={shop} />}
 *       </Loaded>
 *     );
 *
 *     function ShopForm({ shop }: { shop: Shop }) {
 *       const form = useForm(shop, checks);
 *       const save = (draft: Shop) => postAPIEncrypt(Endpoints.SAVE_SHOP, { data: { ...draft } });
 *       return (
 *         <FormScreen title="shop_title" onSubmit={() => void submitForm(form, save, () => PagePop())}>
 *           <TextField label="shop_name" {...form.field('name')} />
 *           <SelectField label="shop_kind" options={kinds} {...form.choice('kind', 'kindId')} />
 *         </FormScreen>
 *       );
 *     }
 *
 * `submitForm` sends it: it stands in `features`, as the kit knows no server.
 *
 * A form that starts empty leaves `Loaded` out. Sections of a registration have a kit of their own, which builds on
 * this one: `features/registration`.
 *
 * Only screens that load late use the kit, so one file may bring all of it.
 */
export type { ListLoading } from '../parts/PickerPopup';
export type { PickerItem } from '../parts/pickerItem';
export { hasLength, isFilled, isNpwp, isPhone, needed } from './checks';
export { DateField } from './DateField';
export { FieldPlace } from './FieldPlace';
export { FieldRow } from './FieldRow';
export { type Check, type Edited, Form, type FormOptions, type FormPart } from './Form';
export type { FormField } from './FormField';
export { FormHeading } from './FormHeading';
export { type FormPageProps, FormScreen } from './FormScreen';
export { Loaded } from './Loaded';
export { LockedField } from './LockedField';
export { OptionField } from './OptionField';
export { SelectField } from './SelectField';
export { type Range, SliderField } from './SliderField';
export { TextField } from './TextField';
export { useForm } from './useForm';
export { useLast } from './useLast';
export { useNewest } from './useNewest';
export { LoadFailed, Waiting } from './Waiting';
export { type Wording, word } from './wording';
