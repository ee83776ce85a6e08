import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Dialog } from '../../components/Dialog';
import { LateIndicator } from '../../components/LateIndicator';
import { LoadAgain } from '../../components/LoadAgain';
import { useLate } from '../../components/parts/useLate';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loadTerms } from '../../features/serverTexts/loadServerTexts';
import { useMissingText } from '../../features/serverTexts/useMissingText';
import { t } from '../../i18n/t';
import { WebFrame } from '../../platform/pages/WebFrame';

/** How long the button waits for the texts, in milliseconds. */
const PATIENCE = 5_000;

/**
 * The terms and the privacy policy, or whichever of them the server has, to be agreed to once. Nobody agrees to what he
 * couldn't read, and nobody is kept out for it: `close` hears whether there was a text.
 */
export const TermsModal = observer(function TermsModal({ close }: { close: (hasAgreed: boolean) => void }) {
  const texts = [informationStoreBorrower.tncHTML, informationStoreBorrower.policyHTML].filter(Boolean);
  const { hasCome, hasFailed, refusal, ask } = useMissingText(texts.length < 2, loadTerms);
  const isThere = texts.length === 2 || (texts.length === 1 && !!hasCome);
  const isAnswered = hasCome || hasFailed;
  const hasWaited = useLate(PATIENCE);
  const title = t('terms_and_conditions_new');
  const { height } = useWindowDimensions();
  return (
    <Dialog
      visible
      isStill
      title={title}
      button={{
        label: t('LABEL_GLOBAL_AGREE'),
        disabled: !isThere && !isAnswered && !hasWaited,
        action: () => close(isThere),
      }}
      list={
        <View style={[styles.text, { height: height * 0.65 }]}>
          {isThere ? (
            <WebFrame html={`<div>${texts.join('<br><br><br>')}</div>`} title={title} />
          ) : isAnswered ? (
            <LoadAgain action={ask} refusal={refusal} />
          ) : (
            <LateIndicator indicatorSize={32} />
          )}
        </View>
      }
    />
  );
});

// The text brings the edges of a page.
const styles = StyleSheet.create({ text: { flexShrink: 1, marginHorizontal: -16, justifyContent: 'center' } });
