import { action } from 'mobx';
import { useEffect } from 'react';
import { Loaded } from '../../../components/form';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { onBoardingBorrowerStore } from '../../../core/stores/onBoardingBorrowerStore';
import { cashLoanCard, cashLoanPersonal } from '../../../features/cashLoan/personal';
import {
  BankPage,
  checkAge,
  createSection,
  employment,
  SectionPage,
  withProduct,
} from '../../../features/registration';
import { street } from '../../../features/registration/fields';
import * as pages from '../../../features/registration/pages';
import { t } from '../../../i18n/t';
import { accepted } from '../../../network/accepted';
import { postAPIEncryptV2 } from '../../../network/clients';
import { Endpoints } from '../../../network/endpoints';
import { bank } from '../registration';

// Earlier forms of the personal data and of the job, on three pages each, and of the bank account. No screen opens them.

const CHECKLIST = 'REGISTRATION_BORROWER_NAVIGATOR';
// The server has closed what the first step of today loaded.
const card = { ...createSection(cashLoanCard), isLocked: cashLoanPersonal.isLocked };

export const DataPersonalUPL1 = () => (
  <SectionPage
    {...pages.person}
    section={card}
    asks={checkAge(postAPIEncryptV2)}
    back={() => RouterDirector(CHECKLIST)}
    next="BORROWER_UPL_DATA_PERSONAL_2"
  />
);

const address = pages.cardAddressByCode();

/** The account and the home are asked for anew after the address. */
const beginAddress = action(() => {
  Object.assign(onBoardingBorrowerStore, {
    bankName: t('BANK_NAME_BORROWER'),
    bankNameVal: '',
    accountNumber: '',
    statusTempatTinggal: '',
    statusTempatTinggalVal: '',
  });
});

export function DataPersonalUPL2() {
  useEffect(beginAddress, []);
  return <SectionPage {...address} section={card} next="BORROWER_UPL_DATA_PERSONAL_3" />;
}

const beginRest = action(() => {
  onBoardingBorrowerStore.nationality ||= 'WNI';
});

export function DataPersonalUPL3() {
  useEffect(beginRest, []);
  return <SectionPage {...pages.restOfCard} section={card} next={CHECKLIST} />;
}

/** Whether only postal codes of one region are served. A refusal is told, and leaves the page open for all. */
async function loadRegion() {
  const answer = await postAPIEncryptV2(Endpoints.BORROWER_CHECK_REGION, { data: withProduct() });
  return { isLimited: accepted(answer)?.callback.checkRegion === 'True' };
}

const anywhere = pages.cardAddressByCode(undefined, street());
const inRegion = pages.cardAddressByCode(postalCode => /^1/.test(postalCode), street());

/** The second page, for a product that may serve one region alone. */
export function DataPersonalUplZipCode() {
  useEffect(beginAddress, []);
  return (
    <Loaded title="register_as_borrower" load={loadRegion}>
      {({ isLimited }) => (
        <SectionPage
          {...(isLimited ? inRegion : anywhere)}
          section={{ ...card, isLocked: () => false }}
          next="BORROWER_DATA_PERSONAL_3"
        />
      )}
    </Loaded>
  );
}

export const UplDataEmployee1 = () => (
  <SectionPage {...pages.company} section={employment} loads next="BORROWER_DATA_EMPLOYEE_2" />
);

export const UplDataEmployee2 = () => (
  <SectionPage {...pages.office} section={employment} next="BORROWER_DATA_EMPLOYEE_3" />
);

export const UplDataEmployee3 = () => <SectionPage {...pages.position} section={employment} next={CHECKLIST} />;

export const DataBankUPL = () => <BankPage section={bank} picks next={CHECKLIST} />;
