import { FormScreen } from '../../components/form';
import { PagePop } from '../../core/navigation/RouterDirector';
import type { Contacts } from './createContacts';
import { ContactFields, useNewContact } from './NewContact';

/** Adds one to the list, which is saved from its own page. */
export function AddContactPage({ contacts }: { contacts: Contacts }) {
  const { form, add } = useNewContact(contacts);
  return (
    <FormScreen
      title="borrowerDataKerabatHeader"
      submitLabel="add_contact_button"
      onSubmit={() => void (add() && PagePop())}
    >
      <ContactFields form={form} />
    </FormScreen>
  );
}
