import { useEffect, useState } from 'react';
import type { ServerId } from '../../core/received';
import { loadImageURL } from '../../network/fileLinks';

/** The protected link of a photo; none while there is no photo, for which the server sends 1. */
export function usePhotoAddress(id: ServerId): string | null {
  const [address, setAddress] = useState<string | null>(null);
  useEffect(() => {
    let isWanted = true;
    setAddress(null);
    if (id && String(id) !== '1') void loadImageURL(id).then(link => isWanted && setAddress(link));
    return () => {
      isWanted = false;
    };
  }, [id]);
  return address;
}
