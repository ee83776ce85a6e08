/*
 * Builds the addresses of fixed web pages from the hosts in the settings, once, when the module
 * loads. SERVER_WEB has to end in a slash, as paths are joined straight to it; the other sites
 * must not, as their paths bring their own.
 */
import { SERVER_WEB, settings } from './settings';

const { company, partnerBank, insurer, points } = settings.sites;

/**
 * Asks for Indonesian whatever the app's language, so both FAQ entries share it.
 */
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
  ZELTU_POINT: `${points}/?ref=kelvora`,
  ASURANSI_PRAVENKO_TRAVEL: `${insurer}/travel`,
  ASURANSI_PRAVENKO_MOBIL: `${insurer}/mobil`,
  KELVORA_BRANCH: `${company}/web/BranchLocationAction_list.action`,
  KELVORA_WEBSITE: `${company}/web/HomeAction_home.action`,
} as const;
