import { observer } from 'mobx-react-lite';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { ButtonV2 } from '../../components/ButtonV2';
import { type FormPageProps, FormScreen, Loaded } from '../../components/form';
import { Icon } from '../../components/Icon';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { whileLoading } from '../../core/overlays/whileLoading';
import type { KerabatContact } from '../../core/stores/dataKerabatStore';
import { t } from '../../i18n/t';
import { accepted } from '../../network/accepted';
import type { Contacts } from './createContacts';

interface Settings {
  contacts: Contacts;
  /** The page that adds one. */
  add: PlainDestination;
  next: PlainDestination;
  /** Above the list. */
  top?: ReactNode;
}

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

const List = observer(function List({ contacts, add, next, top, page }: Settings & { page: FormPageProps }) {
  const { store, least, most, removesAny } = contacts;
  const { length } = store.listKontak;
  const isSaving = useRef(false);

  const openAdd = () => (length > most ? CustomAlert(t('maksimalContactKeluarga')) : RouterDirector(add));
  async function save() {
    if (length < least) {
      CustomAlert(`${t('errBorrowerDataKerabatMin')}${least}`);
      return;
    }
    if (isSaving.current) return;
    isSaving.current = true;
    try {
      if (accepted(await whileLoading(contacts.send()))) RouterDirector(next);
    } finally {
      isSaving.current = false;
    }
  }
  return (
    <FormScreen
      {...page}
      line={length < least ? { text: t('contacts_missing', { count: least - length }) } : undefined}
      onSubmit={() => void save()}
    >
      {top}
      {length === 0 && <Text textLabel={t('contacts_why')} textSize={Sizes.fnt_4} />}
      {store.listKontak.map((contact, index) => (
        <Card
          // biome-ignore lint/suspicious/noArrayIndexKey: two contacts may be alike
          key={index}
          contact={contact}
          remove={removesAny || contact.isEditable ? () => contacts.remove(contact) : undefined}
        />
      ))}
      <ButtonV2 invertColor textLabel={t('add_contact_button')} action={openAdd} />
    </FormScreen>
  );
});

const Card = ({ contact, remove }: { contact: KerabatContact; remove?: () => void }) => (
  <View style={styles.card}>
    <View style={styles.words}>
      <Text textLabel={contact.name} textSize={Sizes.fnt_4} textFontWeight="bold" textColor={Colors.MAIN_PRIMARY} />
      <Text textLabel={contact.contactNo} textSize={Sizes.fnt_4} />
      <Text textLabel={contact.relationship} textSize={Sizes.fnt_3} />
    </View>
    {remove && (
      <Button
        action={remove}
        label={`${t('LABEL_GLOBAL_DELETE_CONTACT')}, ${contact.name}`}
        buttonStyle={styles.remove}
      >
        <Icon iconType="material" iconName="delete" iconSize={24} iconColor={Colors.DARK_RED} />
        <Text textLabel={t('LABEL_GLOBAL_DELETE')} textSize={Sizes.fnt_3} textColor={Colors.DARK_RED} />
      </Button>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderWidth: 1,
    borderColor: Colors.SHADE_GREY,
    borderRadius: Sizes.bdr_rds_4,
  },
  words: { flex: 1, gap: 4 },
  remove: { flexDirection: 'column', justifyContent: 'center', paddingHorizontal: 8, gap: 2 },
});
