import { HeaderPlain } from '../../../components/headers/HeaderPlain';
import { PageContainer } from '../../../components/PageContainer';
import { Colors } from '../../../components/theme/colors';
import { t } from '../../../i18n/t';

/** A page of its own for notifications; there are none to show yet. */
export const Notification = () => (
  <PageContainer statusBarColor={Colors.MAIN_PRIMARY}>
    <HeaderPlain textLabel={t('notification')} />
  </PageContainer>
);
