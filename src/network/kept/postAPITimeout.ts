import type { Call } from '../client';
import { postAPI } from '../clients';
import type { Endpoint } from '../endpoints';

/** As postAPI, with the caller's own time limit for each try. */
export const postAPITimeout = <Value = unknown>(endpoint: Endpoint<'none'>, timeLimit: number, call?: Call<Value>) =>
  postAPI(endpoint, { ...call, timeLimit });
