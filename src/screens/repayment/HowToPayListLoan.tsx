import { useCallback, useRef } from 'react';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { FooterDashboard } from '../../components/home/FooterDashboard';
import { PageContainer } from '../../components/PageContainer';
import { PagedList } from '../../components/PagedList/PagedList';
import { usePages } from '../../components/PagedList/usePages';
import { isSignedIn } from '../../core/isSignedIn';
import { openHome } from '../../core/navigation/openHome';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { useComingBack } from '../../core/navigation/useComingBack';
import type { LoanBillItem } from '../../core/stores/dataPenghasilanStore';
import { askPage } from '../../features/askPage';
import { reloadStanding } from '../../features/standing/loadStanding';
import { readBills } from '../../features/standing/readBills';
import { isInDebt } from '../../features/standing/standingStore';
import { t } from '../../i18n/t';
import { Endpoints } from '../../network/endpoints';
import { BillRow } from './BillRow';
import { InfoCard } from './InfoCard';

/** A banner leads guests here too. They have no bills, but a way to them. */
const askBills = async (pageNumber: number, quiet: boolean) =>
  isSignedIn()
    ? askPage(Endpoints.BORROWER_HOW_TO_PAY_LIST, { pageNumber }, readBills, { quiet })
    : { rows: [], total: 0, limit: 0 };
const forGuests = () => ({
  hint: t('VALIDATION_NO_LOGIN_LABEL'),
  button: { label: t('VALIDATION_NO_LOGIN_LOGIN'), action: () => RouterDirector('SIGN_IN') },
});
const noBills = () => ({ hint: t('repay_no_bills') });

/** Every bill, to be paid one by one. */
export function HowToPayListLoan() {
  const isBack = useRef(false);
  const pages = usePages(pageNumber => askBills(pageNumber, isBack.current));
  // He may have paid one in his bank's app. Why the list can't be had then, it says itself.
  const askAnew = () => {
    isBack.current = true;
    void pages.restart({ stays: true });
    // The home learns it, too, before he pays the next one.
    if (isSignedIn() && isInDebt()) reloadStanding();
  };
  useComingBack(askAnew, { onlyFromApps: true });
  const renderBill = useCallback((bill: LoanBillItem) => <BillRow bill={bill} list={pages} />, [pages]);
  const notes = [t('HOW_TO_PAY_INFO_1'), t('HOW_TO_PAY_INFO_2'), t('HOW_TO_PAY_INFO_3')];
  return (
    <PageContainer>
      <HeaderPlain look="white" textLabel={t('HOW_TO_PAY_LABEL')} action={openHome} />
      <PagedList
        waiting="loading_bills"
        refreshes={false}
        pages={pages}
        renderRow={renderBill}
        empty={isSignedIn() ? noBills() : forGuests()}
        footer={<InfoCard notes={notes} />}
      />
      <FooterDashboard />
    </PageContainer>
  );
}
