/*
 * Fetches the latest card top-ups in the background at each visit and draws them as cards.
 * `loadLast` tells three results apart: a list, an empty list that gets its own picture, and a
 * failure that offers to load again. A tap hands the card's number to `take`, which the page above
 * supplies.
 */
import { StyleSheet, View } from 'react-native';
import { useLast, useNewest } from '../../../components/form';
import { Image } from '../../../components/Image';
import { LoadAgain } from '../../../components/LoadAgain';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { Images } from '../../../components/theme/images';
import { millisToFullDate } from '../../../core/dateHelpers';
import { rupiah } from '../../../core/formatters';
import { isSignedIn } from '../../../core/isSignedIn';
import { useVisits } from '../../../core/navigation/useOnTop';
import type { Refusal } from '../../../core/Refusal';
import { loginStore } from '../../../core/stores/loginStore';
import { t } from '../../../i18n/t';
import { refusalOf } from '../../../network/accepted';
import { isSuccess } from '../../../network/answer';
import { postAPIBackground } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { asList, asRecord, listOf } from '../../../network/readAnswer';
import { type PrepaidHistoryEntry, readPurchase } from '../history/entries';
import { PurchaseCard } from '../history/PurchaseCard';

/**
 * Cut on the phone, from the front of the list and in the server's order; nothing is sorted here.
 */
const SHOWN = 5;
/**
 * By the provider's name exactly as the server writes it; others get the blue below.
 */
const colours: Record<string, string> = { 'E-MONEY': '#4c6ca3', TAPCASH: '#ff8a65' };

async function loadLast(): Promise<PrepaidHistoryEntry[] | Refusal | undefined> {
  // A guest has no history, so he sees the empty picture and no request is sent.
  if (!isSignedIn()) return [];
  const answer = await postAPIBackground(Endpoints.PURCHASE_HISTORY, {
    fields: { accountCategory: loginStore.userType, type: 'Uang-Elektronik' },
    // The rows lie at `data.transactionHistories` in the answer, and each one is read by
    // `readPurchase`.
    reads: sent => listOf(readPurchase)(asList(asRecord(asRecord(sent).data).transactionHistories)),
  });
  // Must come before the check for success: this status means that there are no purchases, and
  // would otherwise be taken for a refusal.
  if (answer.kind === 'answer' && answer.status === 'EMPTY') return [];
  return isSuccess(answer) ? answer.value.slice(0, SHOWN) : refusalOf(answer);
}

/** The cards that were topped up last; a tap takes the number once more. */
export function LastTopUps({ take }: { take: (number: string) => void }) {
  const { value, hasFailed, refusal, ask } = useNewest(loadLast);
  // The drawing below goes by this value, not by `value`. Loading again is offered only where it
  // holds no list, so a failed refresh doesn't cover rows that are there.
  const last = useLast(value);
  // A top-up made since the last visit appears on coming back.
  useVisits(() => void ask());
  return (
    <View style={styles.part}>
      <Text role="heading" textLabel={t('LABEL_LAST_TRANSACTION')} />
      {last?.map((purchase, index) => (
        <PurchaseCard
          // biome-ignore lint/suspicious/noArrayIndexKey: the server names nothing that tells these rows apart
          key={index}
          purchase={purchase}
          colour={colours[purchase.provider] ?? '#0077c2'}
          price={rupiah(purchase.productPrice)}
          priceColour={Colors.GREEN}
          date={millisToFullDate(purchase.transactionDate)}
          action={() => take(purchase.msisdn)}
        />
      ))}
      {!last && hasFailed && <LoadAgain action={ask} refusal={refusal} />}
      {last?.length === 0 && (
        <View style={styles.none}>
          <Image imageSource={Images.NoHistoryTransaction} imageStyle={styles.picture} />
          <Text textLabel={t('LABEL_NO_DATA_HANDLING')} kind="body" textFontAlign="center" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 12 },
  none: { alignItems: 'center', gap: 12 },
  picture: { width: 100, height: 100 },
});
