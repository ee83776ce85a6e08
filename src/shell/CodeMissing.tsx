import { observer } from 'mobx-react-lite';
import { useSecondChance } from '../core/navigation/useSecondChance';
import { t } from '../i18n/t';
import { PlainPage } from './PlainPage';

/** The code of a screen didn't arrive, as on a line that broke off. */
export const CodeMissing = observer(function CodeMissing({ retry }: { retry: () => void }) {
  useSecondChance(retry);
  return <PlainPage title={t('page_load_failed_title')} text={t('page_load_failed_text')} retry={retry} />;
});
