import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldPlace, FieldRow, type FormPart, LockedField, needed, TextField } from '../../../components/form';
import { Switch } from '../../../components/Switch';
import { Text } from '../../../components/Text';
import { tell } from '../../../core/dialogs';
import { t } from '../../../i18n/t';
import { domicile, PostalCodeFields, postalCodeChecks } from '../../lookups';
import { cardAddressIsHere } from '../cardAddress';
import type { PageField } from '../SectionPage';
import type { DomicileDraft } from './drafts';
import { listed } from './makers';
import { education, motherName } from './personFields';

type Field = PageField<DomicileDraft>;

const parts = ['streetName', 'rt', 'rw', 'zipCode', 'province', 'city', 'subDistrict', 'village'] as const;
const twin = (part: (typeof parts)[number]) => `${part}2` as const;
type Address = string[];

interface Options {
  /** An address taken over from the ID card can still be changed. */
  staysEditable?: boolean;
}

/** Where the borrower lives, typed or as on the ID card. */
export const domicileAddress = ({ staysEditable = false }: Options = {}): Field => ({
  draw: form => <Domicile form={form} staysEditable={staysEditable} />,
  checks: [
    needed('streetName2', 'LABEL_STREET_ERROR'),
    needed('rt2', 'LABEL_RT_ERROR'),
    needed('rw2', 'LABEL_RW_ERROR'),
    ...postalCodeChecks(domicile, 'empty_zipcode'),
  ],
});

const Domicile = observer(function Domicile({ form, staysEditable }: { form: FormPart<DomicileDraft> } & Options) {
  const ofCard = () => parts.map(part => form.draft[part]);
  const typed = () => parts.map(part => form.draft[twin(part)]);
  const put = (address: Address) => {
    for (const [index, part] of parts.entries()) form.field(twin(part)).field.change(address[index] ?? '');
  };
  const [isSame, setIsSame] = useState(
    () => staysEditable === true && ofCard().every((text, index) => text !== '' && text === typed()[index]),
  );
  /** What returns when the switch goes off. */
  const [before, setBefore] = useState<Address>([]);

  async function toggle() {
    if (isSame) put(before);
    else {
      if (ofCard().includes('') && !(await cardAddressIsHere())) return tell(t('kit_load_failed'));
      const card = ofCard();
      const isEmpty = card.every(text => text === '');
      if (card.includes('')) tell(t(isEmpty ? 'LABEL_KTP_EMPTY' : 'LABEL_KTP_NOT_COMPLETE'));
      if (isEmpty || (staysEditable && card.includes(''))) return;
      setBefore(staysEditable ? [] : typed());
      put(card);
    }
    setIsSame(!isSame);
  }
  return (
    <>
      <View style={styles.switch}>
        <Text textLabel={t('LABEL_SAME_AS_KTP')} kind="body" textStyle={styles.label} />
        <Switch label={t('LABEL_SAME_AS_KTP')} toggleValue={isSame} action={() => void toggle()} />
      </View>
      {isSame && !staysEditable ? <AsOnCard form={form} /> : <Typed form={form} key={String(isSame)} />}
    </>
  );
});

const Typed = ({ form }: { form: FormPart<DomicileDraft> }) => (
  <>
    <TextField
      {...form.field('streetName2')}
      label="dataAlamatDomisili"
      placeholder="street_name"
      type="NumericAlphabetic"
    />
    <FieldRow>
      <TextField {...form.field('rt2')} label="RT" type="numeric" />
      <TextField {...form.field('rw2')} label="RW" type="numeric" />
    </FieldRow>
    <PostalCodeFields form={form} keys={domicile} />
  </>
);

/** On one line, and what is missing from it. */
const AsOnCard = observer(function AsOnCard({ form }: { form: FormPart<DomicileDraft> }) {
  const { streetName2, rt2, rw2, village2, subDistrict2, city2, province2, zipCode2 } = form.draft;
  const known = [streetName2, rt2 && `RT ${rt2}`, rw2 && `RW ${rw2}`, village2, subDistrict2, city2, province2];
  const fields = parts.map(part => form.field(twin(part)).field);
  return (
    <FieldPlace field={{ calls: fields.reduce((sum, field) => sum + field.calls, 0) }}>
      <LockedField
        label="LABEL_DOMISILI"
        value={`${known.filter(Boolean).join(', ')} ${zipCode2}`}
        error={fields.find(field => field.error)?.error}
      />
    </FieldPlace>
  );
});

const residence: Field = listed(['statusTempatTinggal', 'statusTempatTinggalVal'], 'LABEL_TEMPATTINGGAL_ERROR', {
  list: 'residence',
  label: 'LABEL_TEMPAT_TINGGAL',
  placeholder: 'LABEL_SELECT_STATUS',
});

const lengthOfStay: Field = listed(['lamaTinggal', 'lamaTinggalVal'], 'LABEL_LAMATINGGAL_ERROR', {
  list: 'lengthOfStay',
  label: 'LABEL_LAMA_TINGGAL',
  placeholder: 'LABEL_CHOOSE_LAMATINGGAL',
});

export const household: readonly Field[] = [residence, lengthOfStay, education, motherName];

const styles = StyleSheet.create({
  switch: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1 },
});
