import { createPersonalStore } from '../createStore';
import type { Received, ServerId } from '../received';

/** The user's information, and texts that the server gives to everyone; those outlive a sign-out. */
export const informationStoreBorrower = createPersonalStore(
  () => ({
    accountNumber: null as string | null,
    availableCash: null as Received,
    bankName: null as string | null,
    codeBank: null as Received,
    email: null as string | null,
    flag: null as Received,
    idCardNumber: null as string | null,
    isValidEmail: null as Received,
    name: null as string | null,
    notificationStatus: null as Received,
    prepaidReseller: null as Received,
    profilPhotoId: null as ServerId,
    responseMessage: null as string | null,
    responseStatus: null as string | null,
    telephone: null as string | null,
    type: null as Received,
    userType: null as string | null,
    virtualAccount: null as string | null,
    totalUnreadMessage: 0,
    /** Link of the profile photo. */
    imageURL: null as string | null,

    /** The repayment success rate. */
    tkb: null as Received,
    tkbInfo: null as string | null,
    tncHTML: '',
    tncTitle: '',
    attentionHTML: '',
    attentionTitle: '',
    policyHTML: '',
    policyTitle: '',
    whatispinHTML: '',
    appsFlyerUID: '',
    advertisingId: '',
    isLimitAdTrackingEnabled: false,
  }),
  {
    keep: [
      'tkb',
      'tkbInfo',
      'tncHTML',
      'tncTitle',
      'attentionHTML',
      'attentionTitle',
      'policyHTML',
      'policyTitle',
      'whatispinHTML',
      'appsFlyerUID',
      'advertisingId',
      'isLimitAdTrackingEnabled',
    ],
  },
);
