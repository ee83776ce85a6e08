import { runInAction } from 'mobx';
import { whileLoading } from '../../core/overlays/whileLoading';
import { isSuccess } from '../../network/answer';
import { type ClientCall, send } from '../../network/clients';
import { withProduct } from './createSection';
import type { AddressDraft } from './fields';
import { translate } from './sectionRows';

const rows = translate<AddressDraft>({
  streetName: 'alamat',
  rt: 'rt',
  rw: 'rw',
  province: 'provinsi',
  city: 'kabupaten',
  subDistrict: 'kecamatan',
  village: 'kelurahan',
  zipCode: 'kodePos',
});

let ask = async () => true;
let answered = Promise.resolve(true);

/** Loads the ID card's address into a draft. Nobody waits for it, and a failure says nothing. */
export function fetchCardAddress(call: ClientCall, draft: AddressDraft): void {
  ask = async () => {
    const answer = await send(call, { data: withProduct(), reads: rows.reads });
    if (isSuccess(answer)) runInAction(() => Object.assign(draft, rows.fromServer(answer.value)));
    return answer.kind === 'answer';
  };
  answered = ask();
}

/** For whoever wants it now: waits for it, and asks once more if no answer came. */
export async function cardAddressIsHere(): Promise<boolean> {
  if (await whileLoading(answered, 'kit_loading_data')) return true;
  answered = ask();
  return whileLoading(answered, 'kit_loading_data');
}
