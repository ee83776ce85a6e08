import { type ReactNode, useContext, useEffect, useRef } from 'react';
import { Animated, Keyboard, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { t } from '../i18n/t';
import { hasNativeDriver } from '../platform/drawing/hasNativeDriver';
import { Button } from './buttons/Button';
import { type ButtonRowProps, MainButtons, type RowButton } from './buttons/ButtonRow';
import { Icon } from './Icon';
import { Modal } from './parts/Modal';
import { Typing } from './parts/Typing';
import { Text } from './Text';
import { Colors } from './theme/colors';
import { Sizes } from './theme/sizes';

interface Props extends ButtonRowProps {
  visible?: boolean;
  /** A tap outside, the cross and the back key. Without it only the buttons close the dialog. */
  close?: () => void;
  /** What the back key does instead. */
  back?: () => void;
  /** What happened, or the question. */
  title?: string;
  /** What to do now. */
  text?: string;
  /** A cross beside the title, for what is only read or chosen from. */
  showCross?: boolean;
  /** For dialogs above all screens, which don't end where the keyboard begins. */
  hidesKeyboard?: boolean;
  /** It is there at once, as at the app's start, which has better things to do than to animate. */
  isStill?: boolean;
  /** A list that scrolls by itself; it takes the place of `children`. */
  list?: ReactNode;
  /** What the dialog is about, where it has no title. */
  label?: string;
  children?: ReactNode;
}

/** Rises from the bottom edge, so that its buttons lie where those of the page were. */
export function Dialog({ visible = false, close, back, ...content }: Props) {
  const label = content.label ?? content.title ?? content.text;
  return (
    <Modal
      modalVisible={visible}
      modalClose={close}
      modalBack={back}
      width="100%"
      height="auto"
      modalBackgroundColor="transparent"
      modalStyle={styles.place}
      overlayColor="rgba(0, 0, 0, 0.4)"
      label={label}
    >
      <Typing>
        <Sheet {...content} close={close} />
      </Typing>
    </Modal>
  );
}

function Sheet({
  close,
  title,
  text,
  showCross,
  hidesKeyboard,
  isStill = false,
  list,
  children,
  button,
  second,
}: Omit<Props, 'visible' | 'back'>) {
  const insets = useContext(SafeAreaInsetsContext);
  const first = firstAnswer();
  useEffect(() => {
    if (!hidesKeyboard) return;
    // In a moment: the dialog first remembers the field that gets the focus back.
    const timer = setTimeout(() => Keyboard.dismiss());
    return () => clearTimeout(timer);
  }, [hidesKeyboard]);
  return (
    <Animated.View style={[styles.sheet, { paddingBottom: 16 + (insets?.bottom ?? 0) }, useRise(isStill)]}>
      {(title || showCross) && (
        <View style={styles.head}>
          <Text role="heading" textLabel={title} textStyle={styles.title} />
          {showCross && (
            <Button action={close} label={t('kit_close')} buttonStyle={styles.cross}>
              <Icon iconType="material" iconName="close" iconSize={26} />
            </Button>
          )}
        </View>
      )}
      {list}
      {(text || children) && (
        <ScrollView
          // On iPhones a thumb that rolls on a key of the PIN would drag what has nowhere to go, and press nothing.
          alwaysBounceVertical={false}
          style={styles.scroll}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
        >
          {text ? <Text textLabel={text} kind="body" /> : null}
          {children}
        </ScrollView>
      )}
      {(button || second) && <MainButtons button={first(button)} second={first(second)} />}
    </Animated.View>
  );
}

/** Both buttons can be pressed before the dialog is drawn again: only the first press counts. */
function firstAnswer() {
  let isAnswered = false;
  return (chosen?: RowButton): RowButton | undefined =>
    chosen && {
      ...chosen,
      action() {
        if (isAnswered) return;
        isAnswered = true;
        void Promise.resolve().then(() => {
          isAnswered = false;
        });
        chosen.action?.();
      },
    };
}

function useRise(isStill: boolean) {
  const { height } = useWindowDimensions();
  const below = useRef(new Animated.Value(isStill ? 0 : height / 3)).current;
  useEffect(() => {
    if (!isStill) Animated.timing(below, { toValue: 0, duration: 150, useNativeDriver: hasNativeDriver }).start();
  }, [below, isStill]);
  return { transform: [{ translateY: below }] };
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, maxHeight: '90%' },
  sheet: {
    flexShrink: 1,
    gap: 16,
    paddingHorizontal: 16,
    paddingTop: 20,
    borderTopLeftRadius: Sizes.bdr_rds_4,
    borderTopRightRadius: Sizes.bdr_rds_4,
    backgroundColor: Colors.WHITE,
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  title: { flex: 1 },
  // Its sign stands in line with the title and the edge.
  cross: { justifyContent: 'center', marginVertical: -10, marginRight: -9 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 12 },
});
