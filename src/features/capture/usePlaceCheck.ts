import { reaction } from 'mobx';
import { useEffect, useRef, useState } from 'react';
import { tell } from '../../core/dialogs';
import { useOnTop } from '../../core/navigation/useOnTop';
import { allow } from '../../core/permissions';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { currentPosition, type PositionError } from '../../platform/location/location';
import { ForcedPermissionFirst, placeAccess } from './ForcedPermission';

interface Options {
  /** So many seconds later; at once if not given. */
  after?: number;
  /** What is said when the phone has a place, but doesn't find it. */
  notFound?: TextKey;
  /** Each time the page comes on top, not only when it opens. */
  eachVisit?: boolean;
}

/**
 * Asks early whether the phone may tell its place, so that the question doesn't come between a photo and its upload,
 * and says when it has none.
 */
export function usePlaceCheck({ after = 0, notFound = 'turnOnGPSBorrower', eachVisit = false }: Options = {}) {
  const [isRefused, setRefused] = useState(placeAccess.isRefused);
  useEffect(() => reaction(() => placeAccess.isRefused, setRefused), []);
  // Not over another page, nor over the camera: there the upload itself will tell.
  const isSeen = useRef(false);
  const isOnTop = useOnTop();
  isSeen.current = isOnTop;
  const isDue = isOnTop || !eachVisit;

  useEffect(() => {
    if (!isDue) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isHere = true;
    const warn = ({ code }: PositionError) => {
      if (isHere && isSeen.current) tell(t(code === 2 ? 'turnOnGPSBorrower' : notFound));
    };
    void ForcedPermissionFirst().then(isAllowed => {
      if (isHere && isAllowed) timer = setTimeout(() => void currentPosition().catch(warn), after * 1000);
    });
    return () => {
      isHere = false;
      clearTimeout(timer);
    };
  }, [after, notFound, isDue]);
  return { isRefused, allow: () => void ForcedPermissionFirst(allow) };
}
