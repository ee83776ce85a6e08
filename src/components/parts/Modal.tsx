import { observer } from 'mobx-react-lite';
import { lazy, type ReactNode, Suspense, useEffect, useLayoutEffect, useRef } from 'react';
import {
  type DimensionValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { createStore } from '../../core/createStore';
import { ignoreSecondTap } from '../../core/overlays/ignoreSecondTap';
import { rememberMoment } from '../../core/visit';
import { SECOND_TAP } from '../../platform/dialogs/secondTap';
import { holdFocus } from '../../platform/keys/holdFocus';
import { BackKey } from '../BackKey';
import { Layer } from './LayerHost';
import { useSettled } from './useSettled';
import { TitlePlace, useTitle } from './useTitle';

// Rarely needed, and much code in a browser: it comes when asked for.
const PlatformModal = lazy(() => import('./PlatformModal').then(m => ({ default: m.PlatformModal })));

export interface ModalProps {
  modalVisible?: boolean;
  /** A tap on the dimmed area, and the back key while the modal shows. Without it only the content can close it. */
  modalClose?: () => void;
  /** What the back key does instead. */
  modalBack?: () => void;
  /** Runs each time the modal has gone from shown to hidden. */
  modalOnClose?: () => void;
  /** Stays away while any other dialog is open, as an advertisement does. */
  modalYields?: boolean;
  /** Only shows that something is under way: no tap closes it. */
  modalWaits?: boolean;
  /** A window of the platform instead of a layer above the screen. */
  modalNative?: boolean;
  modalAnimation?: 'none' | 'slide' | 'fade';
  width?: DimensionValue;
  height?: DimensionValue;
  modalBackgroundColor?: string;
  modalStyle?: StyleProp<ViewStyle>;
  overlayColor?: string;
  /** What the dialog is about, for screen readers. */
  label?: string;
  children?: ReactNode;
}

/** The dialogs that are open, apart from those that yield. */
const dialogs = createStore(() => ({ open: 0 }));

/** The box on which every pop-up is built. Sizes in percent are those of the screen. */
export const Modal = observer(function Modal({ modalVisible = false, modalOnClose, ...props }: ModalProps) {
  const wasVisible = useRef(false);
  useEffect(() => {
    if (wasVisible.current && !modalVisible) modalOnClose?.();
    wasVisible.current = modalVisible;
  });

  if (props.modalNative) {
    return (
      <Suspense>
        <PlatformModal
          transparent
          visible={modalVisible}
          animationType={props.modalAnimation ?? 'fade'}
          supportedOrientations={['portrait', 'landscape']}
          onRequestClose={props.modalClose ?? modalOnClose}
        >
          <Dialog {...props} />
        </PlatformModal>
      </Suspense>
    );
  }
  if (!modalVisible || (props.modalYields && dialogs.open > 0)) return null;
  const back = props.modalBack ?? props.modalClose;
  return (
    <Layer>
      {back && <BackKey action={back} />}
      <Dialog {...props} />
    </Layer>
  );
});

function Dialog({
  modalClose,
  width = '75%',
  height = '50%',
  modalBackgroundColor = 'white',
  modalStyle,
  modalYields = false,
  modalWaits = false,
  overlayColor = 'rgba(0, 0, 0, 0.25)',
  label,
  children,
}: ModalProps) {
  const box = useRef<ViewInstance>(null);
  useEffect(() => (box.current ? holdFocus(box.current) : undefined), []);
  useEffect(() => {
    if (modalYields) return;
    dialogs.open += 1;
    return () => {
      dialogs.open -= 1;
    };
  }, [modalYields]);
  // However it closes, also with its page. What the lock takes away was under no finger, and the PIN may follow at once.
  useLayoutEffect(() => {
    if (modalWaits) return;
    const { isCovered } = rememberMoment();
    return () => {
      if (!isCovered()) ignoreSecondTap();
    };
  }, [modalWaits]);
  // Whoever taps a page's button twice must not answer the question that rises under his finger.
  const isSettled = useSettled(SECOND_TAP);
  const title = useTitle(isSettled, box);
  return (
    <View style={styles.layer} pointerEvents={isSettled ? 'auto' : 'box-only'}>
      {/* Beside the box, not around it: a tap inside the box never gets here. */}
      <Pressable
        style={[StyleSheet.absoluteFill, { backgroundColor: overlayColor }]}
        onPress={modalClose}
        tabIndex={-1}
        aria-hidden
        testID="outside"
      />
      <View
        ref={box}
        role="dialog"
        aria-modal
        aria-label={label}
        tabIndex={-1}
        style={[styles.box, { width, height, backgroundColor: modalBackgroundColor }, modalStyle]}
      >
        <TitlePlace value={title}>{children}</TitlePlace>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    elevation: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
  box: { borderRadius: 10, outlineStyle: 'solid', outlineWidth: 0 },
});
