import { type ReactNode, useCallback, useState } from 'react';
import { whileLoading } from '../../core/overlays/whileLoading';
import type { ServerId } from '../../core/received';
import { InstalmentTable } from './InstalmentTable';
import type { Instalment, LoadInstalments } from './instalments';

interface Loan {
  loanId: ServerId;
  productName: string;
}

/** Opens the instalments of a loan over its list; a loan without any opens nothing. The screen draws `table` anywhere. */
export function useInstalments(load: LoadInstalments): { open: (loan: Loan) => void; table: ReactNode } {
  const [shown, setShown] = useState<{ title: string; rows: Instalment[] }>();
  const open = useCallback(
    async ({ loanId, productName }: Loan) => {
      const rows = await whileLoading(load(loanId));
      if (rows?.length) setShown({ title: productName, rows });
    },
    [load],
  );
  return { open, table: <InstalmentTable {...shown} close={() => setShown(undefined)} /> };
}
