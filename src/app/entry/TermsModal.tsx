import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { ButtonV2 } from '../../components/ButtonV2';
import { Modal } from '../../components/Modal';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { t } from '../../i18n/t';
import { WebFrame } from '../../platform/WebFrame';

/** The terms and the privacy policy, to be agreed to once; they show as soon as they have arrived. */
export const TermsModal = observer(function TermsModal({ visible, agree }: { visible: boolean; agree: () => void }) {
  const { tncHTML, policyHTML } = informationStoreBorrower;
  const html = [tncHTML, policyHTML].filter(Boolean).join('<br><br><br>');
  return (
    <Modal modalVisible={visible} width="90%" height="80%" label={t('terms_and_conditions_new')}>
      <View style={styles.text}>
        {html ? (
          <WebFrame html={`<div>${html}</div>`} title={t('terms_and_conditions_new')} />
        ) : (
          <ActivityIndicator indicatorSize={32} />
        )}
      </View>
      <ButtonV2 textLabel={t('LABEL_GLOBAL_AGREE')} buttonRounded={10} buttonStyle={styles.agree} action={agree} />
    </Modal>
  );
});

const styles = StyleSheet.create({
  text: { flex: 1, justifyContent: 'center', padding: 12 },
  agree: { margin: 12 },
});
