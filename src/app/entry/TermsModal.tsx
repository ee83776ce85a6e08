/*
 * Shows two texts from informationStoreBorrower in one frame and lets the user agree to them.
 * While either text is missing, the frame gives way to a spinner or, after a failure, to a button
 * that asks again, and the agree button stays disabled. Reading the store inside an observer is
 * what redraws the modal when the texts arrive. Agreement itself is only reported through agree;
 * closing the modal is up to the owner of visible.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { ButtonV2 } from '../../components/ButtonV2';
import { LoadAgain } from '../../components/LoadAgain';
import { Modal } from '../../components/Modal';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loadTerms } from '../../features/serverTexts/loadServerTexts';
import { useMissingText } from '../../features/serverTexts/useMissingText';
import { t } from '../../i18n/t';
import { WebFrame } from '../../platform/WebFrame';

/** The terms and the privacy policy, to be agreed to once, and not before both are there to be read. */
export const TermsModal = observer(function TermsModal({ visible, agree }: { visible: boolean; agree: () => void }) {
  const { tncHTML, policyHTML } = informationStoreBorrower;
  // An empty text counts as missing too: with the terms loaded and the policy still '', nothing is
  // shown and nothing can be agreed to.
  const isMissing = !tncHTML || !policyHTML;
  // The first argument is true only while the modal is visible and lacks a text, so a hidden modal
  // does not report a need for loadTerms.
  const { hasFailed, ask } = useMissingText(visible && isMissing, loadTerms);
  const title = t('terms_and_conditions_new');
  return (
    <Modal modalVisible={visible} width="90%" height="80%" label={title}>
      <View style={styles.text}>
        {!isMissing && <WebFrame html={`<div>${tncHTML}<br><br><br>${policyHTML}</div>`} title={title} />}
        {isMissing && (hasFailed ? <LoadAgain action={ask} /> : <ActivityIndicator indicatorSize={32} />)}
      </View>
      <ButtonV2
        textLabel={t('LABEL_GLOBAL_AGREE')}
        disabled={isMissing}
        buttonRounded={10}
        buttonStyle={styles.agree}
        action={agree}
      />
    </Modal>
  );
});

const styles = StyleSheet.create({
  text: { flex: 1, justifyContent: 'center', padding: 12 },
  agree: { margin: 12 },
});
