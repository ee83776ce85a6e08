/*
 * Shows the back camera under an overlay and passes on one barcode per mount.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '../../components/Image';
import { Images } from '../../components/theme/images';
import { CameraFrame } from '../../platform/camera/CameraFrame';

type Barcode = { type: string; data: string };

/** Hands over the first barcode that the camera reads, and no other. */
export function QRScanner({ action }: { action?: (barcode: Barcode) => void }) {
  // A ref changes at once, so a second barcode read before the next render is dropped too. Nothing
  // resets it: scanning again takes a new mount.
  const hasRead = useRef(false);
  const read = (barcode: Barcode) => {
    if (hasRead.current) return;
    hasRead.current = true;
    action?.(barcode);
  };
  return (
    <View style={styles.fill}>
      <CameraFrame facing="back" flash="on" onBarcode={read} />
      <Image imageSource={Images.OverlayCamera} imageStyle={styles.guide} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  guide: { width: 200, height: 200 },
});
