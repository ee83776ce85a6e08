/*
 * Presents a partner bank's account on one page and leads on to its registration form. The foot
 * button starts goOn, which lets a guest through at once but first asks the server about a
 * signed-in borrower. For him the form opens only after a successful answer that carries the text
 * 'TRUE'. Otherwise the page stays as it is, with a message if there was an answer to take one
 * from.
 */
import { StyleSheet } from 'react-native';
import { Foot } from '../../components/Foot';
import { Image } from '../../components/Image';
import { Page } from '../../components/Page';
import { Points } from '../../components/Points';
import { Text } from '../../components/Text';
import { TermCondition } from '../../components/terms/TermCondition';
import { Images } from '../../components/theme/images';
import { tellNatively } from '../../core/dialogs';
import { isSignedIn } from '../../core/isSignedIn';
import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { t } from '../../i18n/t';
import { isSuccess } from '../../network/answer';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asReceived, recordOf, unlessMissing } from '../../network/readAnswer';

const readValidity = unlessMissing(recordOf({ isValidPersonal: asReceived }));

/** The partner bank takes over the personal data of the trader's registration, so they must be there. */
async function checkValidPersonal(): Promise<boolean> {
  checkAhead();
  const data = { productId: borrowerGlobalStore.loanProductIdPedagangPulsa };
  const answer = await whileLoading(postAPIEncrypt(Endpoints.CHECK_VALID_PERSONAL, { data, reads: readValidity }));
  // Kind 'none' ends here without a dialog; the page stays and the button can be pressed again.
  if (answer.kind === 'none') return false;
  // The comparison is strict: a boolean true or a lower-case 'true' counts as no.
  const isValid = isSuccess(answer) && answer.value.isValidPersonal === 'TRUE';
  if (!isValid) void tellNatively(t('LABEL_GLOBAL_INFO'), JSON.stringify(answer.message));
  return isValid;
}

/** Guests may look at the form; it asks them to sign in at its end. */
async function goOn() {
  if (!isSignedIn() || (await checkValidPersonal())) RouterDirector('REGISTER_BANK_PRAVENKO');
}

/**
 * A function, so that t is asked at each render and not once when the module loads. Each title and
 * its text become one line, and line breaks part the steps.
 */
const steps = () =>
  [
    [t('BANK_PRAVENKO_1'), t('BANK_PRAVENKO_1_TEXT')],
    [t('BANK_PRAVENKO_2'), t('BANK_PRAVENKO_2_TEXT')],
    [t('BANK_PRAVENKO_3'), t('BANK_PRAVENKO_3_TEXT')],
  ]
    .map(step => step.join(' '))
    .join('\n');

/** An account at the partner bank, and how to get one. */
export const BankPravenkoHome = () => (
  <Page
    title={t('BANK_PRAVENKO_REGISTRATION')}
    look="navy"
    foot={<Foot button={{ label: t('next_button'), action: () => void goOn() }} />}
  >
    <Image imageSource={Images.bannerBankPravenko} imageStyle={styles.banner} />
    <Text
      kind="body"
      textLabel={
        <>
          {t('BANK_PRAVENKO_TITLE_1')}
          <Text textLabel={t('BANK_PRAVENKO_TITLE_KELVORA')} kind="body" strong />
          {t('BANK_PRAVENKO_TITLE_2')}
        </>
      }
    />
    <Points text={steps()} />
    <TermCondition agreeLabel={t('LABEL_GLOBAL_I_AGREE_TO_READ')} />
  </Page>
);

/**
 * The height follows from the width: 340 wide gives 160 high, 680 wide gives 320.
 */
const styles = StyleSheet.create({ banner: { width: '100%', height: 'auto', aspectRatio: 340 / 160 } });
