import { type ReactNode, useCallback } from 'react';
import { useNewest } from '../../components/form';
import { whileLoading } from '../../core/overlays/whileLoading';
import type { ServerId } from '../../core/received';
import { InstalmentTable } from './InstalmentTable';
import type { LoadInstalments } from './instalments';

interface Loan {
  loanId: ServerId;
  productName: string;
}

/** Opens the instalments of a loan over its list; a loan without any opens nothing. The screen draws `table` anywhere. */
export function useInstalments(load: LoadInstalments): { open: (loan: Loan) => void; table: ReactNode } {
  const { value, ask, forget } = useNewest(async ({ loanId, productName }: Loan) => {
    const rows = await load(loanId);
    return rows && { title: productName, rows };
  });
  const open = useCallback((loan: Loan) => void whileLoading(ask(loan), 'loading_bills'), [ask]);
  return { open, table: <InstalmentTable {...value} close={forget} /> };
}
