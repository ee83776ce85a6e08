/*
 * Gives `TextPage` a title and an address from `ExternalLinks` for each of four screens that take
 * no parameters.
 */
import { ExternalLinks } from '../../core/ExternalLinks';
import { t } from '../../i18n/t';
import { TextPage } from '../webviews/pages';

export const WebviewPravenko = () => <TextPage title="Bank Pravenko" address={ExternalLinks.PRAVENKO} />;
/**
 * `t` is called inside the component, so the title is looked up when it is drawn, not when the
 * module loads.
 */
export const WebviewTNCBank = () => (
  <TextPage title={t('PRAVENKO_TERM_AND_CONDITIONS')} address={ExternalLinks.PRAVENKO_REGISTER_TNC} />
);
export const WebviewAsuransiMobil = () => (
  <TextPage title={t('AS_ASURANSI_MOBIL_TITLE')} address={ExternalLinks.ASURANSI_PRAVENKO_MOBIL} />
);
export const WebviewAsuransiTravel = () => (
  <TextPage title={t('RH_RETURN_DETAIL')} address={ExternalLinks.ASURANSI_PRAVENKO_TRAVEL} />
);
