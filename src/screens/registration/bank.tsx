import { BankPage, bankSection } from '../../features/registration';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { postAPIEncrypt, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

const { BORROWER_UPL_SHOW_DATA_BANK: load, BORROWER_UPL_SAVE_DATA_BANK: save } = Endpoints;

const trader = bankSection({
  load: [postAPIEncrypt, load],
  save: [postAPIEncrypt, save],
  locks: ['accountNumber'],
});

export const DataBank = () => <BankPage section={trader} next="REGISTRATION_BORROWER_NAVIGATOR" />;

const cashLoan = bankSection({
  load: [postAPIEncryptV2, load],
  save: [postAPIEncryptV2, save],
  locks: ['accountNumber', 'bankNameVal'],
  tracks: status => appsFlyerTrackStatus('ksv_reg_bank', status),
});

export const DataBankUPL = () => <BankPage section={cashLoan} picks next="REGISTRATION_BORROWER_NAVIGATOR" />;
