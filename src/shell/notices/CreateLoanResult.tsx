import { useState } from 'react';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { dataCreditCardStore } from '../../core/stores/dataCreditCardStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { ResultPage } from '../../features/loans/ResultPage';

/** What the applications of every product held, which must not get into the next one. */
function forget() {
  onBoardingBorrowerStore.createLoanResult = '';
  dataCreditCardStore.idFotoInvoice = '';
}

function Result({ showHomeButton }: { showHomeButton?: false }) {
  const [message] = useState(onBoardingBorrowerStore.createLoanResult);
  return (
    <ResultPage
      title="APPLY_LOAN_PULSA"
      showHomeButton={showHomeButton}
      verdict="waits"
      message={message}
      next={() => RouterDirector('DASHBOARD_BORROWER')}
      onLeave={forget}
    />
  );
}

/** The server has accepted the application for a loan, of whatever product. */
export const CreateLoanResult = () => <Result />;

/** The same for a farmer, who leaves it by its button alone: it holds the number that he will pay to. */
export const FarmingLoanResult = () => <Result showHomeButton={false} />;
