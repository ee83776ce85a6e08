import { createPersonalStore } from '../createStore';

export interface StatusMenuCacheEntry {
  menu: { type: string; name: string };
  data: {
    verificationUpdateResponseMessage: string;
    verificationUpdateResponseStatus: string;
    verificationUpdateServerError: boolean;
    verificationUpdateServerLoaded: boolean;
  };
}

/** Results of the PIN, purchase and status-menu checks. "ServerError" is true when an answer arrived. */
export const verificationStore = createPersonalStore(() => ({
  verificationDataResponseMessage: '',
  verificationDataResponseStatus: '',
  verificationDataServerError: false,
  /** Whether there is an answer since a purchase screen last came on top. */
  verificationDataServerLoaded: false,
  verificationPinResponseMessage: '',
  verificationPinResponseStatus: '',
  verificationPinServerError: false,
  verificationPinServerLoaded: false,
  verificationUpdateData: [] as StatusMenuCacheEntry[],
  verificationDataFlag: '',
  verificationUpdateResponseMessage: '',
}));
