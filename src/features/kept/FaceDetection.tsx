import { useRef, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { Image } from '../../components/Image';
import { Images } from '../../components/theme/images';
import type { Camera, FaceBox, Picture } from '../../platform/abilities';
import { CameraFrame } from '../../platform/camera/CameraFrame';
import { pictureAsBase64, preparePicture } from '../../platform/camera/picture';

const GUIDE = Dimensions.get('window').width * 1.3;

/** Where the face must stand: the least and the most of each measure, in points. */
const place: Record<keyof FaceBox, [number, number]> = {
  height: [240, 349],
  width: [154, 254],
  x: [64, 94],
  y: [37, 71],
};

export const faceMatch = (face: FaceBox): boolean =>
  (Object.entries(place) as [keyof FaceBox, [number, number]][]).every(([side, [least, most]]) => {
    const value = Math.round(face[side]);
    return value >= least && value <= most;
  });

interface Props {
  /** Gets the picture that was taken as soon as a face stood in its place. */
  onDetected?: (picture: Picture & { base64: string }) => void;
  /** Faces can't be found on this phone. */
  onError?: (reason: string) => void;
}

/** Takes a picture by itself once a face stands in the outline. */
export function FaceDetection({ onDetected, onError }: Props) {
  const camera = useRef<Camera>(null);
  const isMatch = useRef(false);
  const isBusy = useRef(false);
  const [picture, setPicture] = useState<Picture>();

  async function look(faces: FaceBox[]) {
    // The last face decides; without one it stays as it was.
    const last = faces.at(-1);
    if (last) isMatch.current = faceMatch(last);
    if (!isMatch.current || isBusy.current || !camera.current) return;
    isBusy.current = true;
    try {
      const taken = await preparePicture(await camera.current.takePicture(), { quality: 0.8 });
      setPicture(taken);
      onDetected?.({ ...taken, base64: await pictureAsBase64(taken.uri) });
    } catch {
      isBusy.current = false;
    }
  }

  if (picture) {
    return <Image imageSource={{ uri: picture.uri }} imageStyle={styles.fill} imageResizeMode="cover" />;
  }
  return (
    <View style={styles.fill}>
      <CameraFrame ref={camera} facing="front" onFaces={faces => void look(faces)} onNoFaces={onError} />
      <Image imageSource={Images.FaceBody} imageStyle={styles.guide} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  guide: { width: GUIDE, height: GUIDE },
});
