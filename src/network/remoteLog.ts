import { maskPhone } from '../core/formatters';
import { productInProgress } from '../core/productInProgress';
import { PRODUCTION_SERVER, SERVER, settings, VERSION_APK } from '../core/settings';
import { loginStore } from '../core/stores/loginStore';
import { appPlatform } from '../platform/device/appPlatform';
import { device } from '../platform/device/device';
import type { RealAnswer } from './answer';
import { exchange } from './exchange';
import { timeLimits } from './timeLimits';
import type { TransactionIdentity } from './transactionIdentities';

const AppType = () => (SERVER === PRODUCTION_SERVER ? 'PROD: ' : 'DEV: ');

/** Sends a line to the support team's log. Nobody waits for it, and it may fail. Never put a secret into it. */
export function logPost(text: string): void {
  void send(text).catch(() => {});
}

async function send(text: string): Promise<void> {
  const { brand, model, apiLevel, osVersion } = device.info();
  const platform = appPlatform();
  // The log is a chat, which many read.
  const user = loginStore.telephone ? maskPhone(loginStore.telephone) : '--Not Login--';
  const phone = `${platform} API : ${platform === 'android' ? apiLevel : osVersion} [ ${await device.id()} ${brand} ${model} ]`;
  const line = `${AppType()}${user} - ${phone}  ${VERSION_APK} - ${text} - UTC time : ${new Date().toISOString().slice(11, 16)}`;
  await exchange(
    settings.logWebhook,
    { text: line },
    { headers: { 'Content-Type': 'application/json' }, timeLimit: timeLimits.log },
  );
}

/** What became of a loan or limit submit. */
export async function logLoanSubmit(identity: TransactionIdentity, { status, message }: RealAnswer): Promise<void> {
  const id = await device.id();
  logPost([id, identity.name, productInProgress().id, status, message].join(' '));
}
