/*
 * Draws the panel with a trader's limit and active loan for the product in progress, and lets him
 * ask for a higher limit. The first load goes through loadLimit, which may show a message; coming
 * back to the screen goes through limitNow, which stays quiet. Both pick their entry with ownLimit
 * from the same list. The button for more asks the server first and opens the photo screen only if
 * nothing stands in the way.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { useNewest } from '../../components/form';
import { Image } from '../../components/Image';
import { Figure, Panel, PanelLine, PanelRow } from '../../components/Panel';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { unbroken } from '../../components/unbroken';
import { tell } from '../../core/dialogs';
import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useComingBack } from '../../core/navigation/useComingBack';
import { whileLoading } from '../../core/overlays/whileLoading';
import { productInProgress } from '../../core/productInProgress';
import { money } from '../../features/loans';
import { saw } from '../../features/standing/doubts';
import { t } from '../../i18n/t';
import { accepted, tellOf } from '../../network/accepted';
import { isSuccess } from '../../network/answer';
import { postAPIEncrypt, postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asAmount, asId, asText, listOf, recordOf, unlessMissing } from '../../network/readAnswer';

const readLimit = recordOf({ loanProductId: asId, plafon: asAmount, activeLoan: asAmount });
const readLimits = recordOf({ product: listOf(readLimit) });

const askLimits = () => postAPIEncryptBackground(Endpoints.BORROWER_LOAN_NAVIGATOR_LIST, { reads: readLimits });

/** That of the product in progress. */
function ownLimit(limits: NonNullable<ReturnType<typeof readLimit>>[]) {
  const { id: ours } = productInProgress();
  // Both ids are compared as text, so 12 matches '12'. Of several entries for one product the last
  // is taken.
  const limit = limits.findLast(({ loanProductId }) => String(loanProductId) === String(ours));
  // An entry without a figure counts as 0: a plafon of 1500000 with an activeLoan of null gives
  // 1500000 and 0. No entry at all gives undefined, which the two callers treat differently.
  return limit && { plafon: limit.plafon ?? 0, activeLoan: limit.activeLoan ?? 0 };
}

async function loadLimit() {
  const answer = accepted(await askLimits());
  // Nothing readable gives undefined, which is kept apart from the zeros below: those stand for an
  // accepted answer in which the product isn't listed.
  if (!answer?.value) return undefined;
  const { product } = answer.value;
  // The message of an empty list is passed on, and the zeros still follow. A list with other
  // products alone gives the same zeros without it.
  if (!product.length) tellOf(answer, answer.message);
  return ownLimit(product) ?? { plafon: 0, activeLoan: 0 };
}

/** The limit as it is now, without a word about failing. */
async function limitNow() {
  const answer = await askLimits();
  // No zeros are made here: undefined covers an unsuccessful answer as well as a product that
  // isn't listed.
  return isSuccess(answer) ? ownLimit(answer.value.product) : undefined;
}

/** Opens the request for a higher limit, unless the server says that there can't be one now. */
async function askForMore() {
  checkAhead();
  // The empty object lets an answer that wasn't accepted be taken apart too; its missing value
  // then ends the function below.
  const { message, value } =
    accepted(
      await whileLoading(
        postAPIEncrypt(Endpoints.BORROWER_CHECK_UPGRADE_PLAFON, {
          data: { idProduct: productInProgress().id },
          reads: unlessMissing(recordOf({ flag: asText })),
        }),
        'loading_check',
      ),
    ) ?? {};
  if (!value) return;
  // The flag is text, so it is compared with 'true'; any other text goes on to the photo screen.
  const isRefused = value.flag === 'true';
  // Who has asked for one can't ask for another.
  saw('increase', isRefused);
  if (isRefused) tell(message);
  else RouterDirector('BORROWER_PAGU_PINJAMAN_FOTO');
}

/** What a trader may still borrow, and what he owes. */
export function TraderLimit() {
  // The argument picks the loader: ask() runs loadLimit, refresh(true) runs limitNow.
  const {
    value: limit,
    isAsking,
    hasFailed,
    ask,
    refresh,
  } = useNewest(async (isBack: boolean = false) => (isBack ? limitNow() : loadLimit()));
  // The void keeps the promise from being returned, since an effect may return only a cleanup
  // function.
  useEffect(() => void ask(), [ask]);
  // He may have paid to free it.
  useComingBack(() => void (isAsking ? ask() : refresh(true)));
  // Before a limit is there both amounts are passed to money as null, not as 0, so that an unknown
  // debt isn't given as none. After a failure the button to load again takes the place of the
  // active loan.
  return (
    <Panel scrolls>
      <View style={styles.limit}>
        <Button action={() => void askForMore()} label={t('loan_more_limit')}>
          <Image imageSource={Images.TambahPagu} imageStyle={styles.picture} />
        </Button>
        <Figure label={t('loan_limit')} value={money(limit?.plafon ?? null)} />
      </View>
      <PanelLine />
      <PanelRow>
        <Text textLabel={t('loan_active')} kind="small" textStyle={styles.white} />
        {hasFailed ? (
          <Button action={() => void ask()} label={t('kit_load_again')} buttonStyle={styles.again}>
            <Text textLabel={t('kit_load_again')} kind="body" strong textStyle={[styles.white, styles.link]} />
          </Button>
        ) : (
          <Text textLabel={unbroken(money(limit?.activeLoan ?? null))} kind="body" strong textStyle={styles.white} />
        )}
      </PanelRow>
    </Panel>
  );
}

const styles = StyleSheet.create({
  limit: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48 },
  white: { color: Colors.WHITE },
  // As high as the amount that takes its place: the fields below stay where they are.
  again: { marginVertical: -11 },
  link: { textDecorationLine: 'underline' },
});
