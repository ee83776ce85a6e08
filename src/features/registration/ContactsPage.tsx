import { observer } from 'mobx-react-lite';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RowButton } from '../../components/buttons/ButtonRow';
import { FilledButton } from '../../components/buttons/FilledButton';
import { TextButton } from '../../components/buttons/TextButton';
import { FormHeading, type FormPageProps, FormScreen, Loaded, type Wording } from '../../components/form';
import { phoneInFours } from '../../components/inFours';
import { Typing, useKeyboardButton } from '../../components/parts/Typing';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { ValueRow } from '../../components/ValueRow';
import { tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { whileLoading } from '../../core/overlays/whileLoading';
import type { KerabatContact } from '../../core/stores/dataKerabatStore';
import { useOneAtATime } from '../../core/useOneAtATime';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { accepted } from '../../network/accepted';
import type { Contacts } from './createContacts';
import { ContactFields, hasRoom, useNewContact } from './NewContact';

interface Settings {
  contacts: Contacts;
  /** The page that adds one; without it they are added here. */
  add?: PlainDestination;
  next: PlainDestination | (() => unknown);
  /** Above the button, once there are enough: what comes next. */
  line?: Wording;
  /** Where saving leads no further: the filled button; saving is the second choice then. */
  way?: RowButton;
  /** Above the list. */
  top?: ReactNode;
}

/** What a contact's card says, and above it. */
const listWords: Record<'phone' | 'relationship', TextKey> & { heading: Wording } = {
  heading: 'contacts_list',
  phone: 'contact_phone',
  relationship: 'contact_relationship',
};
/** As in the fields above, where they are typed on the same page. */
const formWords: typeof listWords = {
  heading: { text: `${t('UPL_DATA_DATA_CONTACTS_2')} :` },
  phone: 'borrowerDataKerabatNomorKontak',
  relationship: 'borrowerDataKerabatHubunganKekerabatan',
};

/** The borrower's relatives and emergency contacts. */
export function ContactsPage({
  title = 'borrowerDataKerabatHeader',
  look,
  back,
  ...settings
}: Settings & Partial<FormPageProps>) {
  const page: FormPageProps = { title, look, back };
  return (
    <Loaded {...page} load={settings.contacts.fill}>
      {() => <List {...settings} page={page} />}
    </Loaded>
  );
}

const List = observer(function List({ contacts, add, next, top, line, way, page }: Settings & { page: FormPageProps }) {
  const { store, least, removesAny } = contacts;

  // What was typed stays in the store when another page opens.
  const typed = useNewContact(contacts, store);
  /** One that was typed here and not added goes along; a half-typed one holds nobody up. */
  const hasMore = !add && typed.isComplete.get();
  const { length } = store.listKontak;
  const missing = least - length - (hasMore ? 1 : 0);
  // With that one on the list, the way on may be another.
  const latestNext = useRef(next);
  latestNext.current = next;

  const openAdd = () => {
    if (!add) typed.add();
    else if (hasRoom(contacts)) RouterDirector(add);
  };
  const save = useOneAtATime(async () => {
    if (hasMore && !typed.add()) return;
    if (store.listKontak.length < least) {
      tell(`${t('errBorrowerDataKerabatMin')}${least}`);
      return;
    }
    if (!accepted(await whileLoading(contacts.send(), 'loading_save'))) return;
    const { current: go } = latestNext;
    if (typeof go === 'string') RouterDirector(go);
    else await go();
  });
  const words = add ? listWords : formWords;
  const saving = { label: t('submit_button'), action: () => void save() };
  const { label, action } = way ?? saving;
  return (
    <FormScreen
      {...page}
      line={missing > 0 ? { text: t('contacts_missing', { count: missing }) } : line}
      isUnsaved={() => hasMore || contacts.isUnsaved()}
      ready={missing <= 0}
      second={way && saving}
      submitLabel={{ text: label }}
      onSubmit={() => action?.()}
    >
      {top}
      {length === 0 && <Text textLabel={t('contacts_why')} kind="body" />}
      {!add && (
        <Typing>
          <ContactFields form={typed.form} lasts />
          <AddButton action={openAdd} />
        </Typing>
      )}
      {length > 0 && <FormHeading text={words.heading} />}
      {store.listKontak.map((contact, index) => (
        <ContactCard
          // biome-ignore lint/suspicious/noArrayIndexKey: two contacts may be alike
          key={index}
          contact={contact}
          words={words}
          remove={removesAny || contact.isEditable ? () => contacts.remove(contact) : undefined}
        />
      ))}
      {add && <AddButton action={openAdd} />}
    </FormScreen>
  );
});

/** After the last field of a contact, the keyboard's key presses this one, not the page's. */
function AddButton({ action }: { action: () => void }) {
  useKeyboardButton({ action });
  return <FilledButton invertColor textLabel={t('add_contact_button')} action={action} />;
}

interface ContactCardProps {
  contact: KerabatContact;
  words: typeof listWords;
  remove?: () => void;
}

const ContactCard = ({ contact, words, remove }: ContactCardProps) => (
  <View style={styles.card}>
    <ValueRow label={t('borrowerDataKerabatNamaKontak')} value={contact.name} />
    <ValueRow label={t(words.phone)} value={phoneInFours(contact.contactNo)} />
    <ValueRow label={t(words.relationship)} value={contact.relationship} />
    {remove && (
      <TextButton
        text={t('LABEL_GLOBAL_DELETE_CONTACT')}
        label={`${t('LABEL_GLOBAL_DELETE_CONTACT')}, ${contact.name}`}
        action={remove}
        style={styles.remove}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: Colors.SHADE_GREY,
    borderRadius: Sizes.bdr_rds_4,
  },
  remove: { alignSelf: 'flex-end', marginVertical: -12, paddingRight: 0 },
});
