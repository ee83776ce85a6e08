/*
 * Holds one contact while it is typed: its fields, the checks on it, the copy that outlives a
 * restart, and the step that puts it into the list. A page calls `useNewContact` for the form and
 * hands that form to `ContactFields`, which draws the fields and keeps the typed text as a draft.
 * Adding runs the checks first, then asks whether there is room, and only then changes the list,
 * the form and the draft.
 */
import { computed, reaction } from 'mobx';
import { useEffect, useState } from 'react';
import { type Check, type Form, hasLength, needed, TextField, useForm } from '../../components/form';
import { tell } from '../../core/dialogs';
import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { productInProgress } from '../../core/productInProgress';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { LookupField } from '../lookups';
import { type Contact, type Contacts, isTypedInFull, NEW, readContact } from './createContacts';
import { draftOwner } from './sectionDraft';

/**
 * Compared letter for letter with the relationship as text, so another spelling would not count as
 * a friend.
 */
const FRIEND = 'Teman';

const checksFor = ({ store: { listKontak }, oneFriend }: Contacts): Check<Contact>[] => [
  needed('name', 'errBorrowerDataKerabatNamaKontak'),
  needed('contactNo', 'errBorrowerDataKerabatNomorKontak'),
  needed('relationship', 'errBorrowerDataKerabatHubunganKekerabatan'),
  { field: 'contactNo', passes: hasLength(10, 13), message: 'errBorrowerDataKerabatNomorMin' },
  { field: 'contactNo', passes: number => number.startsWith('08'), message: 'PHONE_NUMBER_START' },
  {
    field: 'contactNo',
    // The numbers are compared as plain strings. With 081234567890 on the list, typing the same
    // digits again fails; on an empty list `every` is true, so a first contact passes.
    passes: number => listKontak.every(({ contactNo }) => contactNo !== number),
    message: 'errBorrowerDataKerabatNomorDuplicate',
  },
  {
    field: 'relationship',
    // Looks at the list only where one friend is the limit and a friend is chosen. With one
    // "Teman" listed, a second fails, while another relationship passes.
    passes: chosen => !oneFriend || chosen !== FRIEND || listKontak.every(other => other.relationship !== FRIEND),
    message: 'errBorrowerDataKerabatFriendsDuplicate',
  },
];

/** Whether another contact may follow; says so when not, and what helps. */
export function hasRoom({ store, most, products }: Contacts, help?: TextKey): boolean {
  const isFull = store.listKontak.length > most;
  const isOther = products && !products.includes(productInProgress().codeName);
  // Only one message is shown: a product that takes no contacts here goes before a full list, and
  // `help` is added to the latter alone.
  if (isOther) tell(t('wrongProductCode'));
  else if (isFull) tell([t('maksimalContactKeluarga'), ...(help ? [t(help)] : [])].join('. '));
  return !isFull && !isOther;
}

const nothing: Contact = { name: '', contactNo: '', relationship: '' };

/** What is typed outlives a restart. */
function useKept(form: Form<Contact>, lasts: boolean) {
  useEffect(() => {
    // Fixed when the effect starts, so that reading, keeping and dropping concern the same owner
    // even if another product begins meanwhile.
    const place = [draftOwner(), NEW] as const;
    const typed = () => readContact(form.draft) ?? nothing;
    const isEmpty = () => Object.values(typed()).every(text => text === '');
    // The kept text arrives later than the page, so it fills the form only if nobody has typed by
    // then.
    void keptDraft(...place).then(kept => isEmpty() && form.fill(readContact(kept) ?? {}));
    const keep = () => void (isEmpty() ? dropDraft(...place) : keepDraft(...place, { ...typed(), isBeside: lasts }));
    // As one string the three fields are compared by value, and the delay of 300 ms spares a write
    // for each letter.
    const stop = reaction(() => JSON.stringify(typed()), keep, { delay: 300 });
    return () => {
      // Stopped before the draft is dropped, or a delayed `keep` could write it again.
      stop();
      if (!lasts) void dropDraft(...place);
    };
  }, [form, lasts]);
}

/**
 * A contact that is being typed. `add` puts it into the list and starts the next one, unless something is wrong.
 * `isComplete` tells that nothing is missing.
 */
export function useNewContact(contacts: Contacts, draft = nothing) {
  const form = useForm(draft, checksFor(contacts));
  const add = () => {
    if (!form.check() || !hasRoom(contacts, 'contacts_full')) return false;
    const { name, contactNo, relationship } = form.draft;
    // A new object, because the draft's own fields are emptied on the next line.
    contacts.add({ name, contactNo, relationship });
    form.clear('name', 'contactNo', 'relationship');
    // At once: he may leave before the emptied fields are kept.
    void dropDraft(draftOwner(), NEW);
    return true;
  };
  // Made once and kept, so an observer that reads it renders anew when the answer flips, not at
  // each letter.
  const [isComplete] = useState(() => computed(() => isTypedInFull(readContact(form.draft) ?? nothing)));
  return { form, add, isComplete };
}

interface Props {
  form: Form<Contact>;
  /** Other pages are opened from here: what is typed stays meanwhile, and each return asks for the relations anew. */
  lasts?: boolean;
}

export function ContactFields({ form, lasts = false }: Props) {
  useKept(form, lasts);
  return (
    <>
      <TextField {...form.field('name')} label="borrowerDataKerabatNamaKontak" type="alphabetic" length={50} />
      <TextField {...form.field('contactNo')} label="borrowerDataKerabatNomorKontak" type="phone-pad" length={13} />
      <LookupField
        {...form.choice('relationship')}
        list="relationship"
        eachVisit={lasts}
        label="borrowerDataKerabatHubunganKekerabatan"
        placeholder="borrowerDataKerabatHubunganKekerabatan"
      />
    </>
  );
}
