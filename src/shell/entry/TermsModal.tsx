import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Dialog } from '../../components/Dialog';
import { LoadAgain } from '../../components/LoadAgain';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loadTerms } from '../../features/serverTexts/loadServerTexts';
import { useMissingText } from '../../features/serverTexts/useMissingText';
import { t } from '../../i18n/t';
import { WebFrame } from '../../platform/pages/WebFrame';
import { LateIndicator } from '../LateMark';

/** The terms and the privacy policy, to be agreed to once, and not before both are there to be read. */
export const TermsModal = observer(function TermsModal({ agree }: { agree: () => void }) {
  const { tncHTML, policyHTML } = informationStoreBorrower;
  const isMissing = !tncHTML || !policyHTML;
  const { hasFailed, ask } = useMissingText(isMissing, loadTerms);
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
          {isMissing && (hasFailed ? <LoadAgain action={ask} /> : <LateIndicator />)}
        </View>
      }
    />
  );
});

// The text brings the edges of a page.
const styles = StyleSheet.create({ text: { flexShrink: 1, marginHorizontal: -16, justifyContent: 'center' } });
