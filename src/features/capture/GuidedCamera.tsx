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
import { toggleLoading } from '../../core/overlays/toggleLoading';
import { t } from '../../i18n/t';
import type { Camera, Picture } from '../../platform/abilities';
import { CameraFrame } from '../../platform/CameraFrame';
import { picture } from '../../platform/picture';

export type Photo = Picture & { base64: string };

interface Props {
  title: string;
  hint?: string;
  facing: 'front' | 'back';
  /** Lies over the whole picture and shows where the subject belongs. */
  guide?: ImageSourcePropType;
  /** Pixels to which a wider picture is scaled. */
  pictureWidth?: number;
  onBack: () => void;
  /** The loading screen stays up until it is done. */
  onPicture: (photo: Photo) => Promise<void>;
}

/** A full-screen camera with a hint and a shutter. The camera runs only while its screen is on top. */
export function GuidedCamera({ title, hint, facing, guide, pictureWidth = 1400, onBack, onPicture }: Props) {
  const camera = useRef<Camera>(null);
  const [state, setState] = useState<'starting' | 'ready' | 'failed'>('starting');
  const isOnTop = useOnTop(() => () => setState('starting'));
  const isBusy = useRef(false);

  async function shoot() {
    if (isBusy.current || !camera.current) return;
    isBusy.current = true;
    toggleLoading(true);
    try {
      const { uri } = await camera.current.takePicture();
      await onPicture(await picture.prepare(uri, { width: pictureWidth }));
    } catch {
      void SimpleDialog('Error Camera', 'Error on camera');
    } finally {
      toggleLoading(false);
      isBusy.current = false;
    }
  }

  return (
    <PageContainer containerStyle={styles.page} statusBarColor={Colors.BLACK}>
      {isOnTop && state !== 'failed' && (
        <CameraFrame
          ref={camera}
          facing={facing}
          onReady={() => setState('ready')}
          onError={() => setState('failed')}
        />
      )}
      {guide && state === 'ready' && (
        <Image imageSource={guide} imageStyle={StyleSheet.absoluteFill} imageResizeMode="stretch" />
      )}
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
  light: { color: Colors.WHITE },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 32 },
  foot: { alignItems: 'center', gap: 16, paddingHorizontal: 20, paddingBottom: 24 },
  hint: { borderRadius: 10, paddingHorizontal: 16, paddingVertical: 12, backgroundColor: 'rgba(40, 52, 74, 0.7)' },
  shutter: { width: 75, height: 75 },
  shutterPicture: { width: 75, height: 75 },
  waiting: { opacity: 0.4 },
});
