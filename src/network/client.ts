import type { Reader } from './readAnswer';
import type { CipherKey } from './requestData';
import type { TransactionIdentity } from './transactionIdentities';

/** What makes one client differ from another. */
export type Client = {
  /** Stands before the endpoint's path. */
  base: string;
  /** Enciphers `data` and reads the answer's: the long key, or the push token. */
  cipher?: CipherKey;
  /** Doesn't say under which key `data` is, as the first generation never did. */
  keepsKey?: true;
  /** Tells the borrower nothing, and takes some answers whose HTTP status is that of a fault: see `readResponse`. */
  quiet?: boolean;
  /** A service beside the API: it gets no session, and its answers may come without `callback`. */
  outside?: boolean;
  /** The fields are the whole body, without an envelope. */
  bare?: boolean;
  retries?: boolean;
};

export type Call<Value = unknown> = {
  /** Plain fields of the request. The client adds `version`, `lang` and the signed-in `username`. */
  fields?: Record<string, unknown>;
  /** Fields that travel enciphered. */
  data?: Record<string, unknown>;
  /**
   * Reads what a success brings (see `recordOf`): its data, or without a cipher the fields of its `callback`. A success
   * that can't be read counts as no answer, so nobody takes it for "nothing there".
   */
  reads?: Reader<Value>;
  /** Gives the request its token. */
  identity?: TransactionIdentity;
  /** Milliseconds to wait for an answer. */
  timeLimit?: number;
  /** Hears which share of the request has been sent, from 0 to 1. */
  onProgress?: (share: number) => void;
};

/** What else can be said of a request that is sent only once. */
export type Submission<Value = unknown> = Call<Value> & {
  /** Asks the server whether a change was made whose answer got lost; then it counts as a success. */
  wasMade?: () => Promise<boolean>;
  /** The caller tells the borrower himself when nobody knows whether the request was carried out. */
  tellsUnknown?: true;
};
