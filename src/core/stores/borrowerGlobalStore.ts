import { createPersonalStore } from '../createStore';
import type { ServerId } from '../received';

/** The product catalogue loaded at start, and the product in progress, which a sign-out forgets. */
export const borrowerGlobalStore = createPersonalStore(
  () => ({
    borrowerLoanProductId: null as ServerId,
    /** Form code of the product in progress. */
    codeNameBorrower: null as string | null,

    loanProductIdPedagangPulsa: null as ServerId,
    productCodePedagangPulsa: null as string | null,
    namePedagangPulsa: null as string | null,
    codeNamePedagangPulsa: null as string | null,
    loanProductIdHolvira: null as ServerId,
    productCodeHolvira: null as string | null,
    nameHolvira: null as string | null,
    codeNameHolvira: null as string | null,

    providerIdAgriculture: 0 as ServerId,

    WebviewPageUrl: null as string | null,
    prefixUrl: null as string | null,
    tempManufacturer: null as string | null,
    tempGetDeviceName: null as string | null,
  }),
  {
    keep: [
      'loanProductIdPedagangPulsa',
      'productCodePedagangPulsa',
      'namePedagangPulsa',
      'codeNamePedagangPulsa',
      'loanProductIdHolvira',
      'productCodeHolvira',
      'nameHolvira',
      'codeNameHolvira',
      'WebviewPageUrl',
      'prefixUrl',
      'tempManufacturer',
      'tempGetDeviceName',
    ],
  },
);
