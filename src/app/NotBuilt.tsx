/*
 * The page loadScreen falls back to for a route without a table entry.
 */
import { t } from '../i18n/t';
import { PlainPage } from './PlainPage';

export const NotBuilt = () => <PlainPage title={t('page_not_built_title')} text={t('page_not_built_text')} />;
