import { Alert } from 'react-native';
import type { DialogQuestion, NativeDialog } from '../abilities';
import { appPlatform } from '../device/appPlatform';
import { onForeground } from '../device/appState';
import { newQueue } from '../newQueue';

const open = ({ title, message, buttons }: DialogQuestion, answer: (index: number) => void) =>
  Alert.alert(
    title,
    message,
    buttons.map(({ label, cancel }, index) => ({
      text: label,
      style: cancel ? 'cancel' : 'default',
      onPress: () => answer(index),
    })),
    { cancelable: false },
  );

/** Android takes an open one away with its window. Opened again at each return, it takes its own place. */
const openUntilAnswered = (question: DialogQuestion) =>
  new Promise<number>(resolve => {
    let reopening: ReturnType<typeof setTimeout> | undefined;
    const show = () =>
      open(question, index => {
        stop();
        clearTimeout(reopening);
        resolve(index);
      });
    const stop = onForeground(() => {
      clearTimeout(reopening);
      // A tap that came before is heard first.
      reopening = setTimeout(show);
    });
    show();
  });

const inTurn = newQueue();

/** Android has room for one, and takes it away for the next: so each waits for the answer to the one before it. */
export const nativeDialog: NativeDialog = question =>
  // In a queue, one that an iPhone never shows would hold up all later ones.
  appPlatform() === 'ios' ? new Promise(resolve => open(question, resolve)) : inTurn(() => openUntilAnswered(question));
