/*
 * Runs a camera page as a small state machine. Each visit begins at asking; the permission leads
 * to starting or refused, and the camera's own report, or a timeout, leads on to ready or failed.
 * Refused and failed swap the page for NoCamera, whose retry enters the same path again. Shutter
 * and gallery both end in `take`, which hands the picture to the opener.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { Button } from '../../components/buttons/Button';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { Sizes } from '../../components/theme/sizes';
import { useOnTop, useVisits } from '../../core/navigation/useOnTop';
import { whileLoading } from '../../core/overlays/whileLoading';
import { allow, askTwice } from '../../core/permissions';
import { useOneAtATime } from '../../core/useOneAtATime';
import { t } from '../../i18n/t';
import type { Camera, Picture } from '../../platform/abilities';
import { CameraFrame } from '../../platform/camera/CameraFrame';
import { askCameraPermission } from '../../platform/camera/cameraPermission';
import { isSideways } from '../../platform/camera/isSideways';
import { choosePicture } from '../../platform/camera/picture';
import { CameraPage } from './CameraPage';
import { NoCamera } from './NoCamera';
import { tellPhotoFault } from './tellPhotoFault';

type Size = { width: number; height: number };

/** A camera that another app holds may never say a word. */
const START_TIME = 15_000;

interface Props {
  title: string;
  hint?: string;
  facing: 'front' | 'back';
  flash?: boolean;
  /** See CameraFrame. */
  longSide?: number;
  /** Lies over the whole picture and shows where the subject belongs. */
  guide?: ImageSourcePropType;
  /** In place of `guide`, a square drawing in the middle, `size` times as wide as the screen. */
  outline?: { picture: ImageSourcePropType; size: number };
  /** Stand beside the shutter. */
  left?: ReactNode;
  right?: ReactNode;
  onBack: () => void;
  /**
   * `screen` is the size at which the camera showed. A picture comes without when its subject didn't stand in the
   * guide: chosen from the gallery, or taken with the phone held sideways.
   * The loading screen stays up until it is done.
   */
  onPicture: (photo: Picture, screen?: Size) => Promise<void>;
}

/** A full-screen camera with a hint and a shutter. It asks for its permission, and runs only while its screen is on top. */
export function GuidedCamera({
  title,
  hint,
  facing,
  flash = false,
  longSide,
  guide,
  outline,
  left,
  right,
  onBack,
  onPicture,
}: Props) {
  // Null while no frame is mounted; a shot then yields null, and `take` ends without a message.
  const camera = useRef<Camera>(null);
  const [state, setState] = useState<'asking' | 'refused' | 'starting' | 'ready' | 'failed'>('asking');
  const isOnTop = useOnTop();
  // Leaving puts the state back to asking. The frame is unmounted when the screen isn't on top, so
  // a leftover ready would enable the shutter before the next frame has reported.
  useVisits(() => {
    void start(askTwice(askCameraPermission));
    return () => setState('asking');
  });
  // The timer lives only as long as the starting state: a camera ready after 3 seconds clears it
  // through the cleanup, and can't be declared failed at 15.
  useEffect(() => {
    if (state !== 'starting') return;
    const timer = setTimeout(() => setState('failed'), START_TIME);
    return () => clearTimeout(timer);
  }, [state]);
  // A placeholder until onLayout measures the area behind the page. The outline is scaled by its
  // width, and a photo's direction is judged against it.
  const [screen, setScreen] = useState<Size>({ width: 1, height: 1 });

  // Takes the pending answer, so that the first visit and the retry can ask in different ways and
  // still share what follows.
  async function start(isAllowed: Promise<boolean>) {
    setState((await isAllowed) ? 'starting' : 'refused');
  }

  // No picture means that nothing was taken or chosen, which is no fault. Whatever throws, be it
  // the camera, the gallery or onPicture, ends in the same message.
  const take = useOneAtATime(async (shoot: () => Promise<Picture | null | undefined>, shownAt?: Size) => {
    try {
      const photo = await shoot();
      if (!photo) return;
      // A picture of the gallery comes without `shownAt`, and one that lies across the view loses
      // it here; onPicture then gets no screen size and can't rely on the guide.
      const isAsShown = shownAt && !isSideways(photo, shownAt);
      await whileLoading(onPicture(photo, isAsShown ? shownAt : undefined));
    } catch {
      void tellPhotoFault();
    }
  });

  // The loading screen covers the shot itself here, and `take` raises it again for onPicture.
  // Choosing from the gallery has none, since the user is busy there.
  const shoot = () => take(async () => camera.current && whileLoading(camera.current.takePicture()), screen);

  // Stands below all hooks, so that they run in the same order in every state.
  if (state === 'refused' || state === 'failed') {
    // Stays undefined where the platform can't choose pictures; NoCamera then offers to close
    // instead.
    const choose = choosePicture && (() => void take(choosePicture as NonNullable<typeof choosePicture>));
    // After a failure this also mounts a new frame: NoCamera had taken the old one off the page,
    // and starting brings back both frame and timer.
    const again = () => void start(allow(askCameraPermission));
    return <NoCamera title={title} isRefused={state === 'refused'} again={again} choose={choose} back={onBack} />;
  }
  // A screen 400 wide with a size of 0.8 gives a drawing of 320 by 320. Without an outline it is 0
  // and not used.
  const side = screen.width * (outline?.size ?? 0);
  // The frame is mounted from starting on, because only its onReady leads to ready. Guide, outline
  // and shutter wait for that.
  return (
    <CameraPage
      title={title}
      back={onBack}
      behind={
        <View style={StyleSheet.absoluteFill} onLayout={({ nativeEvent }) => setScreen(nativeEvent.layout)}>
          {isOnTop && state !== 'asking' && (
            <CameraFrame
              ref={camera}
              facing={facing}
              flash={flash ? 'on' : 'off'}
              longSide={longSide}
              onReady={() => setState('ready')}
              onError={() => setState('failed')}
            />
          )}
          {guide && state === 'ready' && (
            <Image imageSource={guide} imageStyle={styles.guide} imageResizeMode="cover" />
          )}
          {outline && state === 'ready' && (
            <View style={styles.middle}>
              <Image imageSource={outline.picture} imageStyle={{ width: side, height: side }} />
            </View>
          )}
        </View>
      }
    >
      {hint ? (
        <View style={styles.hint}>
          <Text textLabel={hint} kind="body" strong textFontAlign="center" textColor={Colors.WHITE} />
        </View>
      ) : null}
      <View style={styles.waiting}>{state !== 'ready' && <ActivityIndicator />}</View>
      <View style={styles.foot}>
        <View style={styles.side}>{left}</View>
        <Button
          action={() => void shoot()}
          disabled={state !== 'ready'}
          label={t('camera_take')}
          buttonStyle={[styles.shutter, state !== 'ready' && styles.pale]}
        >
          <Image imageSource={Images.IcoButtonCamera} imageStyle={styles.shutter} />
        </Button>
        <View style={[styles.side, styles.right]}>{right}</View>
      </View>
    </CameraPage>
  );
}

/**
 * Both sides of the foot have the same flex, which keeps the shutter in the middle even when
 * `left` or `right` is empty.
 */
const styles = StyleSheet.create({
  guide: { width: '100%', height: '100%' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  hint: {
    marginHorizontal: 16,
    padding: 16,
    borderRadius: Sizes.bdr_rds_1,
    backgroundColor: 'rgba(40, 40, 40, 0.75)',
  },
  waiting: { flex: 1, justifyContent: 'center' },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 12, paddingBottom: 32 },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  shutter: { width: 75, height: 75 },
  pale: { opacity: 0.4 },
});
