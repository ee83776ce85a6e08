import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { toggleLoading } from '../../core/overlays/toggleLoading';
import { modalStore } from '../../core/stores/modalStore';
import { t } from '../../i18n/t';
import { ActivityIndicator } from '../ActivityIndicator';
import { Modal } from '../Modal';

interface Props {
  /** A tap anywhere; by default it does nothing. */
  loadingClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

const Screen = observer(function LoadingScreen({ loadingClose, style }: Props) {
  return (
    <Modal
      modalVisible={modalStore.loadingScreen}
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

/** Covers the whole app and takes every touch while `modalStore.loadingScreen` is set. The root draws it. */
export const LoadingScreen = Object.assign(Screen, { toggleLoading });

const styles = StyleSheet.create({ centre: { flex: 1, justifyContent: 'center' } });
