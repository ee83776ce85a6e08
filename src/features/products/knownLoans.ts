import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import type { ProductMenuItem } from '../../core/stores/createLoanNavigatorStore';

/** The two main loans as the app's start has learnt of them, for as long as the server's list isn't there. */
export function knownLoans(): ProductMenuItem[] {
  const known = borrowerGlobalStore;
  const loans = [
    {
      codeName: 'KASVIRO_FORM',
      name: known.nameHolvira ?? '',
      loanProductId: known.loanProductIdHolvira,
      productCode: known.productCodeHolvira,
    },
    {
      codeName: 'PREPAID_RESELLER_FORM',
      name: known.namePedagangPulsa ?? '',
      loanProductId: known.loanProductIdPedagangPulsa,
      productCode: known.productCodePedagangPulsa,
    },
  ];
  return loans.filter(({ loanProductId }) => loanProductId !== null).map(loan => ({ ...loan, description: '' }));
}
