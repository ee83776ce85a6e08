import { useEffect, useState } from 'react';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { t } from '../../i18n/t';
import { askLocationPermission, currentPosition, type PositionError } from '../../platform/location';
import { allowPlace, askTwice } from './readPlace';

const CHECK_AFTER = 30_000;

/**
 * Asks early whether the phone may tell its place, so that the question doesn't come between a photo and its upload,
 * and says after a while when it has none.
 */
export function usePlaceCheck() {
  const [isRefused, setRefused] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isHere = true;
    const warn = ({ code }: PositionError) => {
      if (isHere) CustomAlert(t(code === 2 ? 'turnOnGPSBorrower' : 'turnOnGPSBorrower2'));
    };
    void askTwice(askLocationPermission).then(isAllowed => {
      setRefused(!isAllowed);
      if (isAllowed && isHere) timer = setTimeout(() => void currentPosition().catch(warn), CHECK_AFTER);
    });
    return () => {
      isHere = false;
      clearTimeout(timer);
    };
  }, []);
  return { isRefused, allow: () => void allowPlace().then(isAllowed => setRefused(!isAllowed)) };
}
