import { t } from '../i18n/t';
import { PlainPage } from './PlainPage';

/** The code of a screen didn't arrive, as on a line that broke off. */
export const CodeMissing = ({ retry }: { retry: () => void }) => (
  <PlainPage title={t('page_load_failed_title')} text={t('page_load_failed_text')} retry={retry} />
);
