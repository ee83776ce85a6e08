/*
 * Loads and saves the borrower's bank data through one section, built once for the module, and
 * leads on to the livestock farmer's checklist.
 */
import { BankPage, bankSection, withUsername } from '../../features/registration';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

const section = bankSection({
  load: [postAPIEncrypt, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  save: [postAPIEncrypt, Endpoints.BORROWER_UPL_SAVE_DATA_BANK],
  sends: withUsername,
});

export const DataBankPeternak = () => <BankPage section={section} next="PETERNAK_REGISTRATION_NAVIGATOR" />;
