import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  FieldPlace,
  FieldRow,
  type FormPart,
  LockedField,
  needed,
  TextField,
  useNewest,
} from '../../../components/form';
import { Switch } from '../../../components/Switch';
import { Text } from '../../../components/Text';
import { tell } from '../../../core/dialogs';
import { whileLoading } from '../../../core/overlays/whileLoading';
import { t } from '../../../i18n/t';
import { homeAddress, PostalCodeFields, postalCodeChecks } from '../../lookups';
import { asHome, addressParts as parts, twin } from '../cardAddress';
import type { PageField } from '../SectionPage';
import { isSameText } from '../sectionRows';
import type { AddressDraft, DomicileDraft } from './drafts';
import { listed } from './makers';
import { education, motherName } from './personFields';

type Field = PageField<DomicileDraft>;

export interface KnownAddress {
  address: AddressDraft;
  /** Before it was corrected, if it was: his home may still be there. */
  former: Partial<AddressDraft>;
}

/** The ID card's address: that of the same form, or how to load it; nothing when no answer came. */
export type CardAddress = KnownAddress | (() => Promise<KnownAddress | undefined>);

/**
 * Where the borrower lives, typed or as on the ID card. Who lived at the card's address before it was corrected still does.
 * It starts anew, with its switch, when `news` rises.
 */
export const domicileAddress = (card: CardAddress, news = 0): Field => ({
  draw: form => <Domicile key={news} form={form} card={card} />,
  checks: [
    needed('streetName2', 'LABEL_STREET_ERROR'),
    needed('rt2', 'LABEL_RT_ERROR'),
    needed('rw2', 'LABEL_RW_ERROR'),
    ...postalCodeChecks(homeAddress, 'empty_zipcode'),
  ],
});

/** The address as soon as it is known. Nobody waits for it before he wants it; `get` asks once more if it didn't come. */
function useCardAddress(card: CardAddress, { draft, waitForList }: FormPart<DomicileDraft>) {
  const isApart = typeof card === 'function';
  const { value, isAsking, ask } = useNewest(async () => (isApart ? card() : card));
  const asked = useRef<ReturnType<typeof ask>>(undefined);
  useEffect(() => {
    asked.current = ask();
  }, [ask]);
  // Only the button does, where a home is known that may have to follow the card, or is the card's: until that is drawn.
  useEffect(() => {
    if (!isAsking || !(draft.streetName2 || draft.livesAtCard)) return;
    let arrive = () => {};
    waitForList(new Promise<void>(resolve => (arrive = resolve)), 'streetName2');
    return () => arrive();
  }, [isAsking, draft, waitForList]);
  const known = isApart ? value : card;
  return { isApart, ...known, get: async () => ((await asked.current) ?? (await ask()))?.address };
}

const livesAt = (card: Partial<AddressDraft> | undefined, home: DomicileDraft) =>
  parts.every(part => card?.[part] && isSameText(card[part], home[twin(part)]));

const Domicile = observer(function Domicile({ form, card }: { form: FormPart<DomicileDraft>; card: CardAddress }) {
  const { isApart, address, former, get } = useCardAddress(card, form);
  const { draft } = form;
  // In the draft, as he may go back to the card, to correct it, and on to here again.
  const isSame = draft.livesAtCard === true && address !== undefined;
  /** What he says counts until the home is saved. It is about the one on record: with another one there it is over. */
  const say = (livesAtCard: boolean) => {
    form.field('livesAtCard').field.change(livesAtCard);
    form.field('streetName2').field.change(draft.streetName2);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: as soon as the address is known, not while he types another
  useLayoutEffect(() => {
    if (!address || draft.livesAtCard !== '') return;
    // On a page of its own, which has opened by now, a home that needs no change stays as it is.
    if (!livesAt(address, draft)) livesAt(former, draft) && say(true);
    else if (!isApart) form.fill({ livesAtCard: true });
  }, [address, draft.livesAtCard]);
  useEffect(() => {
    form.instead = isSame ? () => asHome(address) : undefined;
  }, [form, isSame, address]);

  async function toggle() {
    if (isSame) return say(false);
    const known = address ?? (await whileLoading(get(), 'kit_loading_data'));
    if (!known) return tell(t('kit_load_failed'));
    const missing = parts.filter(part => known[part] === '').length;
    if (missing > 0) tell(t(missing === parts.length ? 'LABEL_KTP_EMPTY' : 'LABEL_KTP_NOT_COMPLETE'));
    // What the same form lacks is typed above.
    say(missing < (isApart ? parts.length : 1));
  }
  return (
    <>
      <View style={styles.switch}>
        <Text textLabel={t('LABEL_SAME_AS_KTP')} kind="body" textStyle={styles.label} />
        <Switch label={t('LABEL_SAME_AS_KTP')} toggleValue={isSame} action={() => void toggle()} />
      </View>
      {isSame ? <AsOnCard form={form} address={address} /> : <Typed form={form} />}
    </>
  );
});

const Typed = ({ form }: { form: FormPart<DomicileDraft> }) => (
  <>
    <TextField {...form.field('streetName2')} label="dataAlamatDomisili" placeholder="street_name" type="street" />
    <FieldRow>
      <TextField {...form.field('rt2')} label="RT" type="numeric" />
      <TextField {...form.field('rw2')} label="RW" type="numeric" />
    </FieldRow>
    <PostalCodeFields form={form} keys={homeAddress} />
  </>
);

/** On one line, and what is missing from it. */
const AsOnCard = observer(function AsOnCard({
  form,
  address,
}: {
  form: FormPart<DomicileDraft>;
  address: AddressDraft;
}) {
  const { streetName, rt, rw, village, subDistrict, city, province, zipCode } = address;
  const known = [streetName, rt && `RT ${rt}`, rw && `RW ${rw}`, village, subDistrict, city, province];
  const fields = parts.map(part => form.field(twin(part)).field);
  return (
    <FieldPlace field={{ calls: fields.reduce((sum, field) => sum + field.calls, 0) }}>
      <LockedField
        label="LABEL_DOMISILI"
        value={`${known.filter(Boolean).join(', ')} ${zipCode}`}
        error={fields.find(field => field.error)?.error}
      />
    </FieldPlace>
  );
});

const residence: Field = listed(['statusTempatTinggal', 'statusTempatTinggalVal'], 'LABEL_TEMPATTINGGAL_ERROR', {
  list: 'residence',
  label: 'LABEL_TEMPAT_TINGGAL',
  title: 'LABEL_SELECT_STATUS',
});

const lengthOfStay: Field = listed(['lamaTinggal', 'lamaTinggalVal'], 'LABEL_LAMATINGGAL_ERROR', {
  list: 'lengthOfStay',
  label: 'LABEL_LAMA_TINGGAL',
  title: 'LABEL_CHOOSE_LAMATINGGAL',
});

export const household: readonly Field[] = [residence, lengthOfStay, education, motherName];

const styles = StyleSheet.create({
  switch: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1 },
});
