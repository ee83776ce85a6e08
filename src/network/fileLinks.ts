import { decrypt, encryptOld } from '../core/cryptoHelpers';
import { FILE_LOAD, SERVER, settings } from '../core/settings';
import { loginStore } from '../core/stores/loginStore';
import { Endpoints } from './endpoints';
import { encipher } from './requestData';

/** Nothing to encipher, or no key for it, leaves the value out: the link then shows no picture. */
async function value(text: string | null): Promise<string> {
  if (!text) return '';
  try {
    return encodeURIComponent(await encipher(text, 'long'));
  } catch {
    return '';
  }
}

/** The address of a protected picture. It is new at each call, so ask once for each picture shown. */
export async function loadImageURL(id: number | string): Promise<string> {
  const [ae, hf] = await Promise.all([value(String(id)), value(loginStore.telephone)]);
  const z = Math.floor(Math.random() * 10_000);
  return `${SERVER}${Endpoints.IMAGE}${ae}&hf=${hf}&session_id=${encodeURIComponent(String(loginStore.session))}&z=${z}`;
}

/** The address of a protected document. */
export async function loadFileURL(id: number | string): Promise<string> {
  const password = loginStore.password ? await decrypt(loginStore.password) : '';
  const proof = await encryptOld(password, settings.fileLinkKey);
  const [ae, hf, gs] = await Promise.all([value(String(id)), value(loginStore.telephone), value(proof)]);
  return `${FILE_LOAD}ae=${ae}&hf=${hf}&gs=${gs}`;
}
