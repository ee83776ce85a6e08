import { reaction } from 'mobx';
import { useEffect, useRef, useState } from 'react';
import { tell } from '../../core/dialogs';
import { useOnTop } from '../../core/navigation/useOnTop';
import { allow } from '../../core/permissions';
import { t } from '../../i18n/t';
import { currentPosition, type PositionError } from '../../platform/location/location';
import { ForcedPermissionFirst, placeAccess } from './ForcedPermission';

/**
 * Asks early whether the phone may tell its place, so that the question doesn't come between a photo and its upload,
 * and says when it has none: at once, or after so many seconds.
 */
export function usePlaceCheck(after = 0) {
  const [isRefused, setRefused] = useState(placeAccess.isRefused);
  useEffect(() => reaction(() => placeAccess.isRefused, setRefused), []);
  // Not over another page, nor over the camera: there the upload itself will tell.
  const isSeen = useRef(false);
  isSeen.current = useOnTop();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isHere = true;
    const warn = ({ code }: PositionError) => {
      if (isHere && isSeen.current) tell(t(code === 2 ? 'turnOnGPSBorrower' : 'turnOnGPSBorrower2'));
    };
    void ForcedPermissionFirst().then(isAllowed => {
      if (isHere && isAllowed) timer = setTimeout(() => void currentPosition().catch(warn), after * 1000);
    });
    return () => {
      isHere = false;
      clearTimeout(timer);
    };
  }, [after]);
  return { isRefused, allow: () => void ForcedPermissionFirst(allow) };
}
