/*
 * Holds the texts of four ways to pay as data and binds each to a `PaymentGuide`. A guide has one
 * section for each variant of its way to pay. `accountAt` counts from 1 and has to be adjusted
 * when steps are added or removed before it.
 */
import { PaymentGuide, type PaymentGuideProps } from './PaymentGuide';

/**
 * In both sections the account appears at the third step, so in the first it stands under
 * 'bank_transfer_pravenko_3'.
 */
const atm: PaymentGuideProps = {
  title: 'bank_transfer',
  sections: [
    {
      title: 'HOW_TO_PAY_ATM_PRVK',
      steps: [
        'bank_transfer_pravenko_1',
        'bank_transfer_pravenko_2',
        'bank_transfer_pravenko_3',
        'bank_transfer_pravenko_4',
      ],
      accountAt: 3,
    },
    {
      title: 'HOW_TO_PAY_ATM_NON_PRVK',
      steps: ['bank_transfer_other_1', 'bank_transfer_other_2', 'bank_transfer_other_3', 'bank_transfer_other_4'],
      accountAt: 3,
    },
  ],
};

const internetBanking: PaymentGuideProps = {
  title: 'internet_banking',
  sections: [
    {
      title: 'HOW_TO_PAY_IB',
      steps: ['internet_banking_1', 'internet_banking_2', 'internet_banking_3', 'internet_banking_4'],
      accountAt: 3,
    },
  ],
};

/**
 * Its eight steps use up all the numbered headings that `PaymentGuide` has.
 */
const mobileBanking: PaymentGuideProps = {
  title: 'mobile_banking',
  sections: [
    {
      title: 'HOW_TO_PAY_MB_PRVK',
      steps: [
        'mobile_banking_1',
        'mobile_banking_2',
        'mobile_banking_3',
        'mobile_banking_4',
        'mobile_banking_5',
        'mobile_banking_6',
        'mobile_banking_7',
        'mobile_banking_8',
      ],
      accountAt: 2,
    },
  ],
};

/**
 * The sections differ in where the number is needed: at the first step in one, at the second in
 * the other.
 */
const teller: PaymentGuideProps = {
  title: 'teller',
  sections: [
    {
      title: 'HOW_TO_PAY_TELLER_PRVK',
      steps: ['teller_pravenko_1', 'teller_pravenko_2', 'teller_pravenko_3'],
      accountAt: 1,
    },
    {
      title: 'HOW_TO_PAY_TELLER_NON_PRVK',
      steps: ['teller_other_1', 'teller_other_2', 'teller_other_3', 'teller_other_4'],
      accountAt: 2,
    },
  ],
};

/**
 * These components take no props, so a navigator can open them without parameters.
 */
export const BankTransfer = () => <PaymentGuide {...atm} />;
export const InternetBanking = () => <PaymentGuide {...internetBanking} />;
export const MobileBanking = () => <PaymentGuide {...mobileBanking} />;
export const Teller = () => <PaymentGuide {...teller} />;
