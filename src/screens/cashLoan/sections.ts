import { createPersonalStore } from '../../core/createStore';
import { emptyAddress } from '../../core/stores/emptyAddress';
import { cardAddressSection, cashLoanPersonal, domicileSection, type Section } from '../../features/registration';
import type { DomicileDraft } from '../../features/registration/fields';

const emptyDomicile = () => ({
  streetName2: '',
  rt2: '',
  rw2: '',
  province2: '',
  city2: '',
  subDistrict2: '',
  village2: '',
  zipCode2: '',
  statusTempatTinggal: '',
  statusTempatTinggalVal: '' as string | number,
  lamaTinggal: '',
  lamaTinggalVal: '' as string | number,
  education: '',
  educationVal: '' as string | number,
  motherName: '',
});

/** Apart from the first step, which has the same fields and may hold what isn't saved yet. */
const draft = createPersonalStore(() => ({ ...emptyAddress(), ...emptyDomicile() }));
const cardAddress = cardAddressSection(draft);
const address = domicileSection({
  draft,
  // The first step would otherwise send what it knew before.
  onSaved: () =>
    cashLoanPersonal.take(
      Object.fromEntries(Object.keys(emptyDomicile()).map(field => [field, draft[field as keyof DomicileDraft]])),
    ),
});

/** The domicile, with the ID card's address that it may take over. */
export const domicile: Section<DomicileDraft> = {
  ...address,
  load: async () => (await Promise.all([address.load(), cardAddress.load()]))[0],
};
