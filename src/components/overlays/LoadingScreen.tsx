import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { modalStore } from '../../core/stores/modalStore';
import { t } from '../../i18n/t';
import { ActivityIndicator } from '../ActivityIndicator';
import { Modal } from '../parts/Modal';
import { SlowNote } from '../parts/SlowNote';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Sizes } from '../theme/sizes';

interface Props {
  /** A tap anywhere; by default it does nothing. */
  loadingClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Covers the whole app and takes every touch while something is under way. An alert comes before it. */
export const LoadingScreen = observer(function LoadingScreen({ loadingClose, style }: Props) {
  const text = modalStore.loadingText && t(modalStore.loadingText);
  const isAsked = modalStore.confirmationModal || modalStore.customDialog;
  return (
    <Modal
      modalVisible={modalStore.loadingScreen && !isAsked}
      modalClose={loadingClose}
      modalWaits
      width="auto"
      height="auto"
      overlayColor="rgba(235, 235, 235, 0.5)"
      modalBackgroundColor="transparent"
      label={text ?? t('kit_loading')}
    >
      <View style={[styles.card, text ? styles.wide : undefined, style]}>
        <ActivityIndicator indicatorSize={48} />
        {text && <Text textLabel={text} kind="body" strong textFontAlign="center" />}
        {modalStore.loadsFromServer && <SlowNote />}
      </View>
    </Modal>
  );
});

const styles = StyleSheet.create({
  card: {
    maxWidth: 256,
    padding: 8,
    gap: 4,
    borderWidth: 1,
    borderColor: Colors.SHADE_GREY,
    borderRadius: Sizes.bdr_rds_4,
    backgroundColor: Colors.WHITE,
  },
  // It stays as wide when more is said.
  wide: { width: 256, alignItems: 'center', paddingBottom: 16 },
});
