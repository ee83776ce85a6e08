import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { FilledButton } from '../../components/buttons/FilledButton';
import { Icon } from '../../components/Icon';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sizes } from '../../components/theme/sizes';
import { t } from '../../i18n/t';
import { CameraPage } from './CameraPage';

interface Props {
  title: string;
  /** Of the picture; "" while there is none to show. */
  address: string;
  /** What the borrower should look for. */
  question?: string;
  useLabel: string;
  use: () => void;
  /** None: the picture can't be taken anew. */
  retake?: () => void;
  back: () => void;
  /** Behind the whole page, as the camera showed it. */
  fills?: boolean;
  /** A cross and a check in place of the buttons' words. */
  signs?: boolean;
}

/** A picture, large, before it is used. */
export function PhotoPreview({ title, address, question, useLabel, use, retake, back, fills, signs }: Props) {
  const picture = (style: object) =>
    address ? (
      <Image
        imageSource={{ uri: address }}
        imageStyle={style}
        imageResizeMode={fills ? 'cover' : 'contain'}
        label={title}
      />
    ) : null;
  return (
    <CameraPage title={title} back={back} behind={fills && picture(StyleSheet.absoluteFill)}>
      <View style={styles.middle}>{!fills && picture(styles.picture)}</View>
      <View style={fills && styles.ground}>
        {question ? (
          <Text
            textLabel={question}
            kind="title"
            textFontAlign="center"
            textColor={Colors.WHITE}
            textStyle={styles.question}
          />
        ) : null}
        <View style={[styles.foot, signs && styles.signs]}>
          {signs ? (
            <>
              <Sign label={t('PHOTO_RETAKE')} icon="times" colour={Colors.RED} action={retake} />
              <Sign label={useLabel} icon="check" colour={Colors.GREEN} action={use} />
            </>
          ) : (
            <>
              {retake && (
                <Button action={retake} buttonStyle={styles.retake}>
                  <Text textLabel={t('PHOTO_RETAKE')} kind="title" textFontWeight="500" textColor={Colors.WHITE} />
                </Button>
              )}
              <FilledButton textLabel={useLabel} disabled={!address} action={use} buttonStyle={styles.use} />
            </>
          )}
        </View>
      </View>
    </CameraPage>
  );
}

interface SignProps {
  label: string;
  icon: 'times' | 'check';
  colour: string;
  action?: () => void;
}

const Sign = ({ label, icon, colour, action }: SignProps) => (
  <Button label={label} action={action} buttonStyle={styles.sign}>
    <Icon iconName={icon} iconSize={40} iconColor={colour} />
  </Button>
);

const styles = StyleSheet.create({
  middle: { flex: 1, padding: 16 },
  picture: { flex: 1, borderRadius: Sizes.bdr_rds_1 },
  ground: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  question: { padding: 16, paddingBottom: 0 },
  foot: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16 },
  signs: { justifyContent: 'space-around' },
  sign: { width: 64, height: 64, justifyContent: 'center', borderRadius: 32, backgroundColor: Colors.WHITE },
  retake: { flexGrow: 1, flexBasis: 110, minHeight: 52, justifyContent: 'center' },
  use: { flexGrow: 2, flexBasis: 150 },
});
