import { tell } from '../../core/dialogs';
import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import type { ServerId } from '../../core/received';
import { sentCount } from '../../core/sentCount';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { netcoreTrackStatus } from '../../network/analytics/netcoreEvents';
import { isSuccess } from '../../network/answer';
import { postAPIEncryptBackgroundV2, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { standingStore } from '../standing/standingStore';

/** Who has asked for the higher limit is offered it no more. */
function learnOffer(isOffered: boolean, idProduct: ServerId): void {
  standingStore.offersUpgrade = isOffered;
  standingStore.upgradeKnown = { product: idProduct, count: sentCount() };
}

/** Asks without a sign on screen whether the cash loan's limit may rise. */
export async function checkUpgradePlafonUPL(idProduct: ServerId): Promise<void> {
  const answer = await postAPIEncryptBackgroundV2(Endpoints.CHECK_UPGRADE_PAGU_UPL, { data: { idProduct } });
  if (answer.kind === 'answer') learnOffer(isSuccess(answer), idProduct);
}

/** The tap on the offer: asks again, and opens the upgrade or says why there is none any more. */
export async function openUpgrade(idProduct: ServerId): Promise<void> {
  checkAhead();
  const answer = await whileLoading(
    postAPIEncryptV2(Endpoints.CHECK_UPGRADE_PAGU_UPL, { data: { idProduct } }),
    'loading_check',
  );
  if (answer.kind === 'none') return;
  appsFlyerTrackStatus('ksv_check_upgrade', answer.status);
  netcoreTrackStatus('on upgrade plafon', answer.status);
  learnOffer(isSuccess(answer), idProduct);
  if (isSuccess(answer)) RouterDirector('UPGRADE_PAGU_UPL_HOME');
  else tell(answer.message);
}
