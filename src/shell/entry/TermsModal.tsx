import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Dialog } from '../../components/Dialog';
import { LateIndicator } from '../../components/LateIndicator';
import { LoadAgain } from '../../components/LoadAgain';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loadTerms } from '../../features/serverTexts/loadServerTexts';
import { useMissingText } from '../../features/serverTexts/useMissingText';
import { t } from '../../i18n/t';
import { WebFrame } from '../../platform/pages/WebFrame';

/**
 * The terms and the privacy policy, to be agreed to once, and not before they are there to be read. When the server has
 * answered without a policy, the terms stand alone.
 */
export const TermsModal = observer(function TermsModal({ agree }: { agree: () => void }) {
  const { tncHTML, policyHTML } = informationStoreBorrower;
  const { hasCome, hasFailed, refusal, ask } = useMissingText(!tncHTML || !policyHTML, loadTerms);
  const isMissing = !tncHTML || !(policyHTML || hasCome);
  const title = t('terms_and_conditions_new');
  const { height } = useWindowDimensions();
  return (
    <Dialog
      visible
      isStill
      title={title}
      button={{ label: t('LABEL_GLOBAL_AGREE'), disabled: isMissing, action: agree }}
      list={
        <View style={[styles.text, { height: height * 0.65 }]}>
          {!isMissing && <WebFrame html={`<div>${tncHTML}<br><br><br>${policyHTML}</div>`} title={title} />}
          {isMissing &&
            (hasFailed ? <LoadAgain action={ask} refusal={refusal} /> : <LateIndicator indicatorSize={32} />)}
        </View>
      }
    />
  );
});

// The text brings the edges of a page.
const styles = StyleSheet.create({ text: { flexShrink: 1, marginHorizontal: -16, justifyContent: 'center' } });
