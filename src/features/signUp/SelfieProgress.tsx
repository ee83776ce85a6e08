import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '../../components/buttons/TextButton';
import { Icon } from '../../components/Icon';
import { Image } from '../../components/Image';
import { ProgressBar } from '../../components/ProgressBar';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { t } from '../../i18n/t';
import { photoOf } from '../capture/Photo';
import { registrationPhotosUploadStore } from '../capture/registrationPhotosUploadStore';

/** The selfie on its way to the server: the form can be filled in meanwhile. */
export const SelfieProgress = observer(function SelfieProgress({ retry }: { retry: () => void }) {
  const { address, state, share } = photoOf(registrationPhotosUploadStore.selfie);
  if (state === 'none' || state === 'taken') return null;
  const words = { sending: 'progressUploadText', sent: 'PHOTO_HAS_BEEN_UPLOADED', failed: 'selfie_not_sent' } as const;
  return (
    <View style={styles.row}>
      <Image imageSource={{ uri: address }} imageStyle={styles.photo} imageResizeMode="cover" />
      <View style={styles.rest} aria-live="polite">
        <Text textLabel={t(words[state])} kind="small" textColor={Colors.MAIN_PRIMARY} />
        {state === 'sending' && (
          <ProgressBar
            label={t('progressUploadText')}
            progressPercentage={Math.round(share * 100)}
            progressHeight={6}
            progressBorderRadius={3}
            progressPercentageColor={Colors.BUTTON_V2_BLUE}
          />
        )}
      </View>
      {state === 'sent' && <Icon iconName="check-circle" iconSize={24} iconColor={Colors.LIGHT_GREEN} />}
      {state === 'failed' && <TextButton text={t('selfie_send_again')} action={retry} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 10,
    backgroundColor: Colors.GREY_FOOTER,
  },
  photo: { width: 56, height: 56, borderRadius: 28, backgroundColor: Colors.SHADE_GREY },
  rest: { flex: 1, gap: 8 },
});
