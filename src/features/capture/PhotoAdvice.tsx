import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../components/Icon';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { legible } from '../../components/theme/legible';
import { t } from '../../i18n/t';
import { guides } from './guides';
import type { PhotoKind } from './PhotoSlot';

const examples = [
  { picture: Images.PhotoGood, text: 'photo_good', isGood: true },
  { picture: Images.PhotoGlare, text: 'photo_glare', isGood: false },
  { picture: Images.PhotoCut, text: 'photo_cut_off', isGood: false },
] as const;

const good: IconName = { iconName: 'check-circle' };
const bad: IconName = { iconName: 'times-circle' };

/** What makes a good photo, before it is taken. */
export function PhotoAdvice({ guide = 'rectangle', hint = guides[guide].hint }: Pick<PhotoKind, 'guide' | 'hint'>) {
  const isCard = guide === 'card' || guide === 'KTP';
  return (
    <>
      <Text textLabel={t(hint)} kind="body" textFontAlign="center" />
      {isCard && (
        <View style={styles.row}>
          {examples.map(({ picture, text, isGood }) => (
            <View key={text} style={styles.example}>
              <View style={styles.frame}>
                <Image imageSource={picture} imageStyle={styles.picture} />
                <View style={styles.mark}>
                  <Icon
                    {...(isGood ? good : bad)}
                    iconSize={22}
                    iconColor={isGood ? legible(Colors.GREEN) : Colors.DARK_RED}
                  />
                </View>
              </View>
              <Text textLabel={t(text)} kind="small" textFontAlign="center" />
            </View>
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  example: { flex: 1, alignItems: 'center', gap: 8 },
  picture: { width: '100%', aspectRatio: 96 / 61 },
  frame: { width: '100%', maxWidth: 96 },
  mark: {
    position: 'absolute',
    right: -8,
    bottom: -8,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Colors.WHITE,
  },
});
