import { createPersonalStore } from '../createStore';

export interface EndpointKey {
  url: string;
  key: string;
}

export const keyStore = createPersonalStore(
  () => ({
    keyList: [] as EndpointKey[],
    /** Key of first-generation request and answer data. */
    longKey: '',
    /** The device key. */
    key: '',
  }),
  { keep: ['longKey', 'key'] },
);
