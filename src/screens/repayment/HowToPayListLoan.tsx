import { HeaderPlainV2 } from '../../components/headers/HeaderPlainV2';
import { FooterDashboard } from '../../components/home/FooterDashboard';
import { PageContainer } from '../../components/PageContainer';
import { PagedList } from '../../components/PagedList/PagedList';
import { usePages } from '../../components/PagedList/usePages';
import { Sizes } from '../../components/theme/sizes';
import { openHome } from '../../core/navigation/openHome';
import type { LoanBillItem } from '../../core/stores/dataPenghasilanStore';
import { readBills } from '../../features/standing/readBills';
import { t } from '../../i18n/t';
import { Endpoints } from '../../network/endpoints';
import { askPage } from './askPage';
import { BillRow } from './BillRow';
import { InfoCard } from './InfoCard';

const askBills = (pageNumber: number) => askPage(Endpoints.BORROWER_HOW_TO_PAY_LIST, { pageNumber }, readBills);
const renderBill = (bill: LoanBillItem) => <BillRow bill={bill} />;

/** Every bill, to be paid one by one. */
export function HowToPayListLoan() {
  const pages = usePages(askBills);
  const notes = [t('HOW_TO_PAY_INFO_1'), t('HOW_TO_PAY_INFO_2'), t('HOW_TO_PAY_INFO_3')];
  return (
    <PageContainer>
      <HeaderPlainV2 textLabel={t('HOW_TO_PAY_LABEL')} textSize={Sizes.fnt_5} action={openHome} />
      <PagedList pages={pages} renderRow={renderBill} footer={<InfoCard notes={notes} />} />
      <FooterDashboard />
    </PageContainer>
  );
}
