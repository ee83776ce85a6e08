import { useEffect, useState } from 'react';
import { t } from '../../i18n/t';
import { Text } from '../Text';

const SLOW = 5000;

/** Says after a while that the wait goes on; whether the line or the server is slow, nobody knows. */
export function SlowNote() {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SLOW);
    return () => clearTimeout(timer);
  }, []);
  if (!isSlow) return null;
  return <Text textLabel={t('kit_loading_slow')} kind="small" textFontAlign="center" />;
}
