import { NavigationRouteContext } from '@react-navigation/native';
import { reaction } from 'mobx';
import { useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '../../components/Image';
import { Message } from '../../components/Message';
import { Page } from '../../components/Page';
import { Text } from '../../components/Text';
import { Images } from '../../components/theme/images';
import { tell } from '../../core/dialogs';
import { gates } from '../../core/navigation/gates';
import { NavigationService } from '../../core/navigation/navigationService';
import { PagePop } from '../../core/navigation/RouterDirector';
import { useVisits } from '../../core/navigation/useOnTop';
import { whileLoading } from '../../core/overlays/whileLoading';
import { loginStore } from '../../core/stores/loginStore';
import { isUnlocked } from '../../core/stores/statusUserStore';
import { useOneAtATime } from '../../core/useOneAtATime';
import { rememberMoment } from '../../core/visit';
import { CodeBoxes } from '../../features/credentials/CodeBoxes';
import type { PinGateParams } from '../../features/credentials/PinGateParams';
import { PinOwner } from '../../features/credentials/PinOwner';
import { PIN_LENGTH } from '../../features/credentials/pinLength';
import { t } from '../../i18n/t';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { useKeyboardUp } from '../../platform/keys/useKeyboardUp';

const stay = () => {};

/**
 * The lock asks for the same PIN with the same words: whoever came back to this page would type it once more, and pay for
 * what he had left. So it goes behind the lock, or as soon as he knows what came of what it has approved.
 */
function useEndBehindLock() {
  const key = useContext(NavigationRouteContext)?.key;
  const approved = useRef<unknown>(undefined);
  useEffect(
    () =>
      reaction(isUnlocked, isOpen => {
        if (!isOpen && key) void Promise.resolve(approved.current).then(() => NavigationService.remove(key));
      }),
    [key],
  );
  return approved;
}

/** Asks for the PIN in the middle of a task and, once it is right, runs what completes the task. */
export function ValidationPin({ data, approves, action, blockAction, removeBack }: PinGateParams) {
  const [pin, setPin] = useState('');
  const isTyping = useKeyboardUp();
  const approved = useEndBehindLock();
  useVisits(() => () => setPin(''));

  const checkPin = useOneAtATime(async (entered: string) => {
    const { isCovered, isElsewhere } = rememberMoment();
    try {
      // Once another phone has the account, the server refuses each PIN, and names other reasons.
      if (!(await gates.isHeldHere('submit'))) return;
      const answer = await postAPIEncryptV2(Endpoints.VALIDATION_PIN, {
        data: { username: loginStore.telephone, pin: entered },
      });
      // Behind the lock it approves nothing: nobody would see what follows. Nor does it once the page has gone there.
      if (answer.kind === 'none' || isCovered() || isElsewhere()) return;
      if (answer.status === 'SUCCESS') {
        approved.current = action?.(data, entered);
        return;
      }
      tell(answer.message);
      if (answer.status !== 'BLOCK_PIN') return;
      blockAction?.();
      PagePop();
    } finally {
      // Whatever came of it, no PIN waits in the field; what it was for may fail and ask for it again.
      setPin('');
    }
  });

  return (
    <Page
      title={t('LABEL_GLOBAL_SECURITY_PIN')}
      showBackButton={!removeBack}
      showHomeButton={!removeBack}
      back={removeBack ? stay : PagePop}
    >
      <Message
        // Above the keyboard there is room for the boxes or for the picture.
        picture={isTyping ? <View /> : <Image imageSource={Images.IcoPIN} imageStyle={styles.picture} />}
        title={t('LABEL_GLOBAL_PIN_VALIDATION')}
        text={t('INFO_GLOBAL_ENTER_YOUR_PIN')}
      >
        {approves && <Text textLabel={approves} kind="title" textFontAlign="center" textStyle={styles.approved} />}
        <View style={styles.entry}>
          <PinOwner word="PIN" />
          <CodeBoxes
            length={PIN_LENGTH}
            value={pin}
            onChange={setPin}
            onFilled={entered => void whileLoading(checkPin(entered), 'loading_pin')}
            label="PIN"
            secret
            hidden
            autoFocus
          />
        </View>
      </Message>
    </Page>
  );
}

const styles = StyleSheet.create({
  picture: { width: 120, height: 120 },
  // A long e-mail address is one word, and none of it may be out of sight.
  approved: { maxWidth: '100%' },
  // Above the keyboard there is just room for what is paid, by whom, and the boxes.
  entry: { alignSelf: 'stretch', gap: 8 },
});
