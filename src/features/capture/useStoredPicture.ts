import { useEffect, useState } from 'react';
import type { ServerId } from '../../core/received';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { loadImageURL } from '../../network/fileLinks';

/** The protected address of a picture that the server holds; "" until it is known, and when there is none. */
export function useStoredPicture(id: ServerId | undefined): string {
  const [picture, setPicture] = useState<{ id: ServerId | undefined; address: string }>();
  useEffect(() => {
    if (!hasPhotoId(id)) return undefined;
    let isWanted = true;
    void loadImageURL(String(id)).then(address => isWanted && setPicture({ id, address }));
    return () => {
      isWanted = false;
    };
  }, [id]);
  return picture?.id === id ? (picture?.address ?? '') : '';
}
