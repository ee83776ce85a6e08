/*
 * Presents the benefits of a higher limit and files the request when the borrower agrees. `ask`
 * passes `requestUpgrade` to `file` from `useFiling`, and what that gives back decides whether the
 * page is left. With an answer the home opens and an alert shows the server's message; without one
 * the page stays and draws `unknownOutcome`.
 */
import { StyleSheet, View } from 'react-native';
import { Foot } from '../../../components/Foot';
import { Image } from '../../../components/Image';
import { Page } from '../../../components/Page';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { Images } from '../../../components/theme/images';
import { openOutcome, PagePop } from '../../../core/navigation/RouterDirector';
import { toggleIconAlert } from '../../../core/overlays/toggleIconAlert';
import { useFiling } from '../../../features/loans';
import { t } from '../../../i18n/t';
import { requestUpgrade } from './requestUpgrade';

/**
 * `as const` keeps each `text` a literal key that `t` can check. The texts are the React keys of
 * the rows as well, so no two may be the same.
 */
const benefits = [
  { picture: Images.IcoUpgradeUPLMoney, text: 'UPGRADE_UPL_BENEFITS_1' },
  { picture: Images.IcoUpgradeUPLDays, text: 'UPGRADE_UPL_BENEFITS_2' },
] as const;

/** What a higher limit of the cash loan brings, and the request for it. */
export function UpgradePaguUPLHome() {
  const { file, unknownOutcome } = useFiling('upgrade');
  const ask = async () => {
    const answer = await file(requestUpgrade);
    // Nothing to announce: the borrower stays here, where `unknownOutcome` is drawn.
    if (!answer) return;
    // The home comes first and the alert after it. The alert is kept in `modalStore` and not in
    // this page, so it is still there once the page is gone.
    openOutcome('DASHBOARD_BORROWER');
    toggleIconAlert(true, Images.IcoModalConfirm, '', answer.message, t('UPGRADE_UPL_CONFIRM'), undefined, true);
  };
  return (
    <Page
      title={t('formPengajuanUpgradePlafon')}
      foot={
        <Foot
          line={`* ${t('UPGRADE_UPL_PROCESS_DAY')}`}
          button={{ label: t('UPGRADE_UPL_BUTTON_YES'), action: () => void ask() }}
          second={{ label: t('UPGRADE_UPL_BUTTON_NO'), action: PagePop }}
        />
      }
    >
      <Text role="heading" textLabel={t('UPGRAGE_UPL_TITLE')} kind="large" />
      <Text textLabel={t('UPGRADE_UPL_DESCRIPTION')} kind="body" />
      {benefits.map(({ picture, text }) => (
        <View key={text} style={styles.benefit}>
          <Image imageSource={picture} imageStyle={styles.picture} />
          <Text textLabel={t(text)} kind="body" textColor={Colors.MAIN_PRIMARY} textStyle={styles.text} />
        </View>
      ))}
      {unknownOutcome}
    </Page>
  );
}

const styles = StyleSheet.create({
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 70, height: 70 },
  text: { flex: 1 },
});
