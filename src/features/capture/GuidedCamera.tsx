import { useRef, useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { Button } from '../../components/Button';
import { ButtonV2 } from '../../components/ButtonV2';
import { HeaderPlainCamera } from '../../components/headers/HeaderPlainCamera';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { Sizes } from '../../components/theme/sizes';
import { useOnTop } from '../../core/navigation/useOnTop';
import { SimpleDialog } from '../../core/overlays/SimpleDialog';
import { whileLoading } from '../../core/overlays/whileLoading';
import { t } from '../../i18n/t';
import type { Camera, Picture } from '../../platform/abilities';
import { CameraFrame } from '../../platform/CameraFrame';

interface Props {
  title: string;
  hint?: string;
  facing: 'front' | 'back';
  /** Lies over the whole picture and shows where the subject belongs. */
  guide?: ImageSourcePropType;
  onBack: () => void;
  /** `screen` is the size at which the camera showed. The loading screen stays up until it is done. */
  onPicture: (photo: Picture, screen: { width: number; height: number }) => Promise<void>;
}

/** A full-screen camera with a hint and a shutter. The camera runs only while its screen is on top. */
export function GuidedCamera({ title, hint, facing, guide, onBack, onPicture }: Props) {
  const camera = useRef<Camera>(null);
  const [state, setState] = useState<'starting' | 'ready' | 'failed'>('starting');
  const isOnTop = useOnTop(() => () => setState('starting'));
  const screen = useRef({ width: 1, height: 1 });
  const isBusy = useRef(false);

  async function shoot() {
    if (isBusy.current || !camera.current) return;
    isBusy.current = true;
    const shot = camera.current.takePicture().then(photo => onPicture(photo, screen.current));
    try {
      await whileLoading(shot);
    } catch {
      void SimpleDialog('Error Camera', 'Error on camera');
    } finally {
      isBusy.current = false;
    }
  }

  return (
    <PageContainer containerStyle={styles.page} statusBarColor={Colors.BLACK}>
      <View
        style={StyleSheet.absoluteFill}
        onLayout={({ nativeEvent }) => {
          screen.current = nativeEvent.layout;
        }}
      >
        {isOnTop && state !== 'failed' && (
          <CameraFrame
            ref={camera}
            facing={facing}
            onReady={() => setState('ready')}
            onError={() => setState('failed')}
          />
        )}
        {guide && state === 'ready' && <Image imageSource={guide} imageStyle={styles.guide} imageResizeMode="cover" />}
      </View>
      <View style={styles.middle}>
        {state === 'starting' && <ActivityIndicator />}
        {state === 'failed' && (
          <>
            <Text
              textLabel={t('camera_failed')}
              textSize={Sizes.fnt_4}
              textFontAlign="center"
              textStyle={styles.light}
            />
            <ButtonV2 textLabel={t('page_try_again')} buttonRounded={10} action={() => setState('starting')} />
          </>
        )}
      </View>
      <View style={styles.foot}>
        {hint ? (
          <View style={styles.hint}>
            <Text
              textLabel={hint}
              textSize={Sizes.fnt_4}
              textFontWeight="bold"
              textFontAlign="center"
              textStyle={styles.light}
            />
          </View>
        ) : null}
        <Button
          action={() => void shoot()}
          disabled={state !== 'ready'}
          label={t('camera_take')}
          buttonStyle={[styles.shutter, state !== 'ready' && styles.waiting]}
        >
          <Image imageSource={Images.IcoButtonCamera} imageStyle={styles.shutterPicture} />
        </Button>
      </View>
      <HeaderPlainCamera headerText={title} action={onBack} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.BLACK },
  guide: { width: '100%', height: '100%' },
  light: { color: Colors.WHITE },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 32 },
  foot: { alignItems: 'center', gap: 16, paddingHorizontal: 20, paddingBottom: 24 },
  hint: { borderRadius: 10, paddingHorizontal: 16, paddingVertical: 12, backgroundColor: 'rgba(40, 52, 74, 0.7)' },
  shutter: { width: 75, height: 75 },
  shutterPicture: { width: 75, height: 75 },
  waiting: { opacity: 0.4 },
});
