/*
 * Shows its children in a `Modal` placed at the bottom edge, under a handle that calls the same
 * `actionDecline` as the modal's own close. `SlideIn` moves both up once they mount. Nothing here
 * hides the sheet: the caller has to answer `actionDecline` by setting `modalVisible` to false.
 */
import { type ReactNode, useContext, useEffect, useRef } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { t } from '../i18n/t';
import { Button } from './Button';
import { Modal } from './Modal';
import { Colors } from './theme/colors';

interface Props {
  modalVisible?: boolean;
  /** false: appears at once. */
  modalSlide?: boolean;
  /** Runs when the user puts the sheet away. */
  actionDecline?: () => void;
  label?: string;
  children?: ReactNode;
}

/** A sheet from the bottom of the screen. */
export function SlideModal({ modalVisible = false, modalSlide = true, actionDecline, label, children }: Props) {
  // Read from the context itself, which is null without a provider; the bottom padding then stays
  // 20. With an inset of 34 it becomes 54.
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <Modal
      modalVisible={modalVisible}
      modalClose={actionDecline}
      width="100%"
      height="auto"
      modalBackgroundColor="transparent"
      modalStyle={styles.place}
      label={label}
    >
      <SlideIn slides={modalSlide}>
        <Button action={actionDecline} label={t('kit_close')} buttonStyle={styles.handle}>
          <View style={styles.bar} />
        </Button>
        <View style={[styles.body, { paddingBottom: 20 + (insets?.bottom ?? 0) }]}>{children}</View>
      </SlideIn>
    </Modal>
  );
}

function SlideIn({ slides, children }: { slides: boolean; children: ReactNode }) {
  const { height } = useWindowDimensions();
  // Held in a ref, so later renders go on with the same value. On a window 800 high the content
  // starts 400 lower; without sliding it starts at 0, and the animation below moves nothing.
  const below = useRef(new Animated.Value(slides ? height / 2 : 0)).current;
  // Runs once for each mount, since `below` stays the same object.
  useEffect(() => {
    Animated.timing(below, { toValue: 0, duration: 200, useNativeDriver: true }).start();
  }, [below]);
  return <Animated.View style={{ transform: [{ translateY: below }] }}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, maxHeight: '90%' },
  handle: {
    justifyContent: 'center',
    backgroundColor: Colors.WHITE,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  bar: { width: '50%', height: 5, borderRadius: 3, backgroundColor: Colors.DARK_GREY },
  body: { backgroundColor: Colors.WHITE, padding: 20 },
});
