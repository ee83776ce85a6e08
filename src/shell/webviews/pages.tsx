/*
 * Binds server texts and addresses to the shared web page, each under its own header. The pages
 * that read a store are observers, so a text or address that arrives later redraws them. Pages
 * with a load can ask for what is missing; the others can only show the address they have. The
 * link page also decides where its back button leads.
 */
import { observer } from 'mobx-react-lite';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { ExternalLinks } from '../../core/ExternalLinks';
import { NavigationService } from '../../core/navigation/navigationService';
import { PagePop } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { informationStoreBorrower as texts } from '../../core/stores/informationStoreBorrower';
import { getattHTML, getLinkPinInfo, getprivacyHTML, getTNCHTML } from '../../features/serverTexts/loadServerTexts';
import { fileReader } from '../../features/session/fileReader';
import { t } from '../../i18n/t';
import type { Answer } from '../../network/answer';
import { WebPage } from './WebPage';

type Content = { title: string; address?: string | null; html?: string; load?: () => Promise<Answer> };

/**
 * Everything but the title passes through untouched, so address, html and load keep the meaning
 * they have in the web page.
 */
export const TextPage = ({ title, ...source }: Content) => (
  <WebPage header={<HeaderPlain textLabel={title} />} title={title} {...source} />
);

export const WebviewFAQ = () => <TextPage title="FAQ" address={ExternalLinks.KELVORA_FAQ_LENDER_ID} />;

/**
 * The title falls back on an empty string as well as on a missing one.
 */
export const WebviewTNC = observer(() => (
  <TextPage title={texts.tncTitle || t('TNC_S_K')} html={texts.tncHTML} load={getTNCHTML} />
));
export const WebviewPrivacyPolicy = observer(() => (
  <TextPage title={texts.policyTitle || t('TNC_K_P')} html={texts.policyHTML} load={getprivacyHTML} />
));
export const Attention = observer(() => (
  <TextPage title={texts.attentionTitle || t('TNC_ATTENTION')} html={texts.attentionHTML} load={getattHTML} />
));

/** A page that the server names for a banner or a menu entry. */
export const WebviewBanner = ({ title, url }: ScreenParams['WebviewBanner']) => (
  <WebPage header={<HeaderPlain textLabel={title} />} title={title ?? 'Kelvora'} address={url} />
);

export const WhatIsPin = observer(function WhatIsPin() {
  const header = <HeaderPlain look="white" textLabel={t('pin_lender')} showHomeButton={false} />;
  // Despite its name, the store field is used as an address, so it must pass the check for allowed
  // pages.
  return <WebPage header={header} title={t('pin_lender')} address={texts.whatispinHTML} load={getLinkPinInfo} />;
});

/** Back from the page of a link uncovers what it came upon; when it began the start, that goes on as usual. */
function leaveLinkPage() {
  // Both are cleared before the move, so neither outlives the visit.
  borrowerGlobalStore.WebviewPageUrl = null;
  borrowerGlobalStore.prefixUrl = null;
  // With WelcomePage or nothing at index 1 there is no page to return to, and the session's start
  // is run instead; any other name there means a pop.
  const covered = NavigationService.getScenewithIndex(1)?.name;
  if (covered && covered !== 'WelcomePage') PagePop();
  else void fileReader();
}

export const WebviewPage = observer(function WebviewPage() {
  const header = <HeaderPlain textLabel="Kelvora" showHomeButton={false} action={leaveLinkPage} />;
  // There is no load here, so a null address shows the refusal text rather than waiting.
  return <WebPage header={header} title="Kelvora" address={borrowerGlobalStore.WebviewPageUrl} />;
});
