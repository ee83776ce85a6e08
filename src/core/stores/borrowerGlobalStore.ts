import { createPersonalStore } from '../createStore';
import type { ServerId } from '../received';

/** What the app's start has learnt: the two main loans, the service's pages, the phone; and what is to be paid next. */
export const borrowerGlobalStore = createPersonalStore(
  () => ({
    loanProductIdPedagangPulsa: null as ServerId,
    productCodePedagangPulsa: null as string | null,
    namePedagangPulsa: null as string | null,
    codeNamePedagangPulsa: null as string | null,
    loanProductIdHolvira: null as ServerId,
    productCodeHolvira: null as string | null,
    nameHolvira: null as string | null,
    codeNameHolvira: null as string | null,

    /** Of the first unpaid bill; null when there is none. */
    loan_amount: null as number | null,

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
