import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { Icon, type IconName } from '../../components/Icon';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { legible } from '../../components/theme/legible';
import { t } from '../../i18n/t';
import { useIsWide } from './useIsWide';

interface Props {
  /** What the photo shows, for screen readers. */
  label: string;
  /** "" when there is no picture. */
  address: string;
  icon?: IconName;
  /** None: no picture can be taken now. */
  capture?: () => void;
  isWrong?: boolean;
  size?: number;
  /** Of what isn't square. */
  height?: number;
}

/** Asks for a photo, or shows it: a tap shows it large, the round button takes it anew. */
export function PhotoFrame({
  label,
  address,
  icon = { iconName: 'user-plus' },
  capture,
  isWrong,
  size: asked,
  height: askedHeight,
}: Props) {
  // What became of the photo stands below it, and is in sight also on a low screen.
  const usual = Math.min(200, 0.3 * useWindowDimensions().height);
  const size = asked ?? usual;
  const height = askedHeight ?? size;
  const place = { width: size, maxWidth: '100%', height } as const;
  const isWide = useIsWide(address);
  if (!address) {
    return (
      <Button
        label={`${t('camera_take')}: ${label}`}
        action={capture}
        disabled={!capture}
        buttonStyle={[place, styles.empty, isWrong && styles.wrong]}
      >
        <Icon {...icon} iconSize={size / 3} iconColor={Colors.MAIN_PRIMARY} />
        <Text textLabel={t('camera_take')} kind="title" textFontAlign="center" />
      </Button>
    );
  }
  return (
    <View style={place}>
      <Image
        imageSource={{ uri: address }}
        imageStyle={[place, styles.picture]}
        imageResizeMode={isWide && height === size ? 'contain' : 'cover'}
        showAble
        label={label}
      />
      {capture && (
        <Button label={`${t('PHOTO_RETAKE')}: ${label}`} action={capture} buttonStyle={styles.retake}>
          <Icon iconType="material" iconName="photo-camera" iconSize={24} iconColor={Colors.WHITE} />
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: {
    flexDirection: 'column',
    justifyContent: 'center',
    gap: 12,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderRadius: 16,
    borderColor: legible(Colors.BUTTON_V2_BLUE),
    backgroundColor: Colors.ICON_BACKGROUND,
  },
  wrong: { borderColor: Colors.DARK_RED },
  picture: { borderRadius: 16, backgroundColor: Colors.WHITE_GREY },
  retake: {
    position: 'absolute',
    right: -16,
    bottom: -16,
    width: 52,
    height: 52,
    justifyContent: 'center',
    borderRadius: 26,
    borderWidth: 3,
    borderColor: Colors.WHITE,
    backgroundColor: legible(Colors.BUTTON_V2_BLUE),
  },
});
