/*
 * Two bank pages that both lead back to the checklist: the trader's section is put together here
 * from its load and save calls, the cash loan's comes ready made.
 */
import { BankPage, bankSection, cashLoanBank } from '../../features/registration';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

const trader = bankSection({
  load: [postAPIEncrypt, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  save: [postAPIEncrypt, Endpoints.BORROWER_UPL_SAVE_DATA_BANK],
  locks: ['accountNumber'],
});

export const DataBank = () => <BankPage section={trader} next="REGISTRATION_BORROWER_NAVIGATOR" />;

export const DataBankUPL = () => <BankPage section={cashLoanBank} picks next="REGISTRATION_BORROWER_NAVIGATOR" />;
