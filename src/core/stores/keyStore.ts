import { createPersonalStore } from '../createStore';

export interface EndpointKey {
  url: string;
  key: string;
}

export const keyStore = createPersonalStore(
  () => ({
    keyList: [] as EndpointKey[],
    /** For the data of most requests and their answers (see `network/clients`). */
    longKey: '',
    /** The device key. */
    key: '',
  }),
  { keep: ['longKey', 'key'] },
);
