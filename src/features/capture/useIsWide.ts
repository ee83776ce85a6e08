import { useEffect, useState } from 'react';
import { pictureSize } from '../../platform/camera/picture';

/** Whether a picture is a card that lies across: cut to a square it would lose its edges. */
export function useIsWide(address: string): boolean {
  const [isWide, setIsWide] = useState(false);
  useEffect(() => {
    if (!address) return;
    pictureSize(address).then(
      ({ width, height }) => setIsWide(width > height * 1.2),
      () => {},
    );
  }, [address]);
  return isWide;
}
