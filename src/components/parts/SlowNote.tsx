import { t } from '../../i18n/t';
import { Text } from '../Text';
import { useLate } from './useLate';

const SLOW = 5000;

/** Says after a while that the wait goes on; whether the line or the server is slow, nobody knows. */
export const SlowNote = () =>
  useLate(SLOW) && <Text textLabel={t('kit_loading_slow')} kind="small" textFontAlign="center" />;
