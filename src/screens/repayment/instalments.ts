/*
 * Loads the instalments of a loan from one of two endpoints and brings both answers into one
 * shape. Each loader has a reader with the server's field names and maps its rows to `Instalment`,
 * so whoever shows them needn't know where they came from.
 */
import type { ServerId } from '../../core/received';
import { loginStore } from '../../core/stores/loginStore';
import { accepted } from '../../network/accepted';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asAmount, asText, listOf, recordOf } from '../../network/readAnswer';

export interface Instalment {
  number: string;
  /** Days as the server has them; "" where there is none yet. */
  due: string;
  paidOn: string;
  amount: number | null;
  paid: number | null;
}

/**
 * Undefined means that no accepted answer came; a loan without instalments gives an empty list.
 */
export type LoadInstalments = (loanId: ServerId) => Promise<Instalment[] | undefined>;

/**
 * The server may send '-' for a day; it becomes '' so that one check for emptiness is enough.
 */
const day = (sent: unknown) => (sent === '-' ? '' : asText(sent));

/**
 * The names are the server's and must stay as they are; `tgl_bayar` ends up as `paidOn` and
 * `bayar` as `paid`.
 */
const ofActiveLoan = recordOf({
  period: asText,
  dueDate: day,
  installment: asAmount,
  tgl_bayar: day,
  bayar: asAmount,
});

/**
 * The same five facts under other names, including the capital in `InstallmentAmount`.
 */
const ofPastLoan = recordOf({
  counter: asText,
  dueDate: day,
  InstallmentAmount: asAmount,
  paymentDate: day,
  paymentAmount: asAmount,
});

/** For the list of active loans; it is asked in plain fields. */
export const loadActiveInstalments: LoadInstalments = async loanId => {
  const answer = await postAPIEncrypt(Endpoints.INSTALLMENT_LOAN_ACTIVE, {
    fields: { loanId, username: loginStore.telephone },
    reads: listOf(ofActiveLoan),
  });
  return accepted(answer)?.value?.map(row => ({
    number: row.period,
    due: row.dueDate,
    paidOn: row.tgl_bayar,
    amount: row.installment,
    paid: row.bayar,
  }));
};

/** For the loan history. */
export const loadPastInstalments: LoadInstalments = async loanId => {
  // Here the rows are wrapped in a `data` field, while the active loans come as a bare list.
  const answer = await postAPIEncrypt(Endpoints.AMOR_HISTORY, {
    data: { loanId },
    reads: recordOf({ data: listOf(ofPastLoan) }),
  });
  return accepted(answer)?.value?.data.map(row => ({
    number: row.counter,
    due: row.dueDate,
    paidOn: row.paymentDate,
    amount: row.InstallmentAmount,
    paid: row.paymentAmount,
  }));
};
