import { type Check, FormScreen, hasLength, isFilled, TextField, useForm } from '../../components/form';
import { PagePop } from '../../core/navigation/RouterDirector';
import type { KerabatContact } from '../../core/stores/dataKerabatStore';
import { LookupField } from '../lookups';
import type { Contacts } from './createContacts';

type Draft = Omit<KerabatContact, 'isEditable'>;

const FRIEND = 'Teman';

const checksFor = ({ store: { listKontak }, oneFriend }: Contacts): Check<Draft>[] => [
  { field: 'name', passes: isFilled, message: 'errBorrowerDataKerabatNamaKontak' },
  { field: 'contactNo', passes: isFilled, message: 'errBorrowerDataKerabatNomorKontak' },
  { field: 'relationship', passes: isFilled, message: 'errBorrowerDataKerabatHubunganKekerabatan' },
  { field: 'contactNo', passes: hasLength(10, 13), message: 'errBorrowerDataKerabatNomorMin' },
  { field: 'contactNo', passes: number => number.startsWith('08'), message: 'PHONE_NUMBER_START' },
  {
    field: 'contactNo',
    passes: number => listKontak.every(({ contactNo }) => contactNo !== number),
    message: 'errBorrowerDataKerabatNomorDuplicate',
  },
  {
    field: 'relationship',
    passes: chosen => !oneFriend || chosen !== FRIEND || listKontak.every(other => other.relationship !== FRIEND),
    message: 'errBorrowerDataKerabatFriendsDuplicate',
  },
];

/** Adds one to the list, which is saved from its own page. */
export function AddContactPage({ contacts }: { contacts: Contacts }) {
  const form = useForm<Draft>({ name: '', contactNo: '', relationship: '' }, checksFor(contacts));
  const add = () => {
    if (!form.check()) return;
    contacts.add({ ...form.draft });
    PagePop();
  };
  return (
    <FormScreen title="borrowerDataKerabatHeader" submitLabel="add_contact_button" onSubmit={add}>
      <TextField
        {...form.field('name')}
        label="borrowerDataKerabatNamaKontak"
        placeholder="borrowerDataKerabatNamaKontak"
        type="alphabetic"
        length={50}
      />
      <TextField
        {...form.field('contactNo')}
        label="borrowerDataKerabatNomorKontak"
        placeholder="borrowerDataKerabatNomorKontak"
        type="phone-pad"
        length={13}
      />
      <LookupField
        {...form.choice('relationship')}
        list="relationship"
        label="borrowerDataKerabatHubunganKekerabatan"
      />
    </FormScreen>
  );
}
