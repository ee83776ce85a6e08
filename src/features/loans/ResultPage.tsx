import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { DoneMark } from '../../components/DoneMark';
import { FirstLook } from '../../components/FirstLook';
import { Foot } from '../../components/Foot';
import type { Wording } from '../../components/form';
import { word } from '../../components/form/wording';
import { Message } from '../../components/Message';
import { Page, type PageProps } from '../../components/Page';
import { Steps } from '../../components/Steps';
import type { RealAnswer } from '../../network/answer';
import { asRecord } from '../../network/readAnswer';

type Verdict = 'waits' | 'approved' | 'refused';

/** How the request for a limit stands after this answer. */
export const verdictOf = ({ status, data }: RealAnswer): Verdict =>
  asRecord(data).statusApproval === 'Success' ? 'approved' : status === 'SUCCESS' ? 'waits' : 'refused';

interface Props extends Pick<PageProps, 'showHomeButton'> {
  title: Wording;
  /** In the server's words. */
  message: string;
  /** What that means, or what comes now. */
  text?: string;
  /** `waits`: accepted, and being looked at. `refused` is no fault of the borrower, so nothing is red. */
  verdict: Verdict;
  button?: Wording;
  /** Above the button: what comes next. */
  line?: Wording;
  next: () => void;
  /** Empties what the application held, whatever way the page is left. */
  onLeave?: () => void;
}

const stay = () => {};

/** What became of an application. Back would lead into the form that was sent, so the key does nothing. */
export function ResultPage({
  title,
  message,
  text,
  verdict,
  button = 'LABEL_GLOBAL_CAPS_CLOSE',
  line,
  next,
  onLeave,
  showHomeButton,
}: Props) {
  const leave = useRef(onLeave);
  leave.current = onLeave;
  useEffect(() => () => leave.current?.(), []);
  const isRefused = verdict === 'refused';
  return (
    <FirstLook>
      <Page
        title={word(title)}
        back={stay}
        showBackButton={false}
        showHomeButton={showHomeButton}
        foot={<Foot line={line && word(line)} button={{ label: word(button), action: next }} />}
      >
        <Message
          icon={{ iconType: 'material', iconName: 'list' }}
          picture={isRefused ? undefined : <DoneMark />}
          title={message}
          text={text}
        >
          {verdict === 'waits' && (
            <View style={styles.steps}>
              <Steps current={1} />
            </View>
          )}
        </Message>
      </Page>
    </FirstLook>
  );
}

const styles = StyleSheet.create({ steps: { alignSelf: 'stretch' } });
