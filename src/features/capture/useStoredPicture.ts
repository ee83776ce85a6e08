import { observe } from 'mobx';
import { useEffect, useState } from 'react';
import type { ServerId } from '../../core/received';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { loadImageURL } from '../../network/fileLinks';
import { lastStored } from './uploadImageWithLocation';

/** The protected address of a picture that the server holds; "" until it is known, and when there is none. */
export function useStoredPicture(id: ServerId | undefined): string {
  const [picture, setPicture] = useState<{ id: ServerId | undefined; address: string }>();
  useEffect(() => {
    if (!hasPhotoId(id)) return undefined;
    let isWanted = true;
    const ask = () => void loadImageURL(String(id)).then(address => isWanted && setPicture({ id, address }));
    ask();
    // Under its old address a phone goes on showing the picture whose place another took.
    const stop = observe(lastStored, ({ newValue }) => String(newValue?.id) === String(id) && ask());
    return () => {
      isWanted = false;
      stop();
    };
  }, [id]);
  return picture?.id === id ? (picture?.address ?? '') : '';
}
