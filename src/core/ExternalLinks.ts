import { SERVER_WEB } from './settings';

const companySite = process.env.EXPO_PUBLIC_COMPANY_SITE || 'https://company.example';
const partnerBank = process.env.EXPO_PUBLIC_PARTNER_BANK_SITE || 'https://bank.example';
const insurer = process.env.EXPO_PUBLIC_INSURER_SITE || 'https://insurance.example';
const pointsPartner = process.env.EXPO_PUBLIC_POINTS_SITE || 'https://points.example';

const faq = `${SERVER_WEB}cms/MobileWebViewAction_mobileWebViewFaq.action?lang=ID&type=BORROWER#`;
const terms = (language: string) => `${SERVER_WEB}cms/MobileWebViewAction_popUp.action?lang=${language}&type=BORROWER#`;
const savingsForm = `${partnerBank}/tabunganonline/eform?prd=kelvora`;

/** Fixed pages of the service, its maker and its partners. */
export const ExternalLinks = {
  KELVORA_FAQ_LENDER_EN: faq,
  KELVORA_FAQ_LENDER_ID: faq,
  KELVORA_TNC_LENDER_EN: terms('EN'),
  KELVORA_TNC_LENDER_ID: terms('ID'),
  PRAVENKO: savingsForm,
  PRAVENKO_REQUEST_NEWUSER: savingsForm,
  PRAVENKO_REGISTER_TNC: `${partnerBank}/tabunganonline/eform/syaratdasernketentuan`,
  ZELTU_POINT: `${pointsPartner}/?ref=kelvora`,
  ASURANSI_PRAVENKO_TRAVEL: `${insurer}/travel`,
  ASURANSI_PRAVENKO_MOBIL: `${insurer}/mobil`,
  KELVORA_BRANCH: `${companySite}/web/BranchLocationAction_list.action`,
  KELVORA_WEBSITE: `${companySite}/web/HomeAction_home.action`,
} as const;
