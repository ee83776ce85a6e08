import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { modalStore } from '../../core/stores/modalStore';
import { t } from '../../i18n/t';
import { ActivityIndicator } from '../ActivityIndicator';
import { Modal } from '../Modal';

interface Props {
  /** A tap anywhere; by default it does nothing. */
  loadingClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Covers the whole app and takes every touch while something is under way. An alert comes before it. */
export const LoadingScreen = observer(function LoadingScreen({ loadingClose, style }: Props) {
  return (
    <Modal
      modalVisible={modalStore.loadingScreen && !modalStore.confirmationModal}
      modalClose={loadingClose}
      overlayColor="rgba(235, 235, 235, 0.5)"
      modalBackgroundColor="transparent"
      label={t('kit_loading')}
    >
      <View style={[styles.centre, style]}>
        <ActivityIndicator />
      </View>
    </Modal>
  );
});

const styles = StyleSheet.create({ centre: { flex: 1, justifyContent: 'center' } });
