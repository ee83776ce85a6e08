import { useCallback, useEffect, useRef, useState } from 'react';
import { tell } from '../../core/dialogs';
import { whileLoading } from '../../core/overlays/whileLoading';
import { t } from '../../i18n/t';
import { isKnownOffline } from '../../network/connectivity';
import { checkUpdate, checkUpdateV2, type MenuStatus } from '../../network/menuGate';
import type { TransactionIdentity } from '../../network/transactionIdentities';
import { VerificationUpdate } from './VerificationUpdate';

export type MenuIsOpen = (menu: TransactionIdentity, options?: Options) => Promise<boolean>;

interface Options {
  /** An answer that a purchase got since the app came to the foreground will do. */
  cached?: boolean;
}

async function ask(menu: TransactionIdentity, cached: boolean): Promise<MenuStatus> {
  if (isKnownOffline()) {
    tell(t('INFO_GLOBAL_OFFLINE'));
    return { kind: 'noAnswer' };
  }
  return whileLoading(cached ? checkUpdate(menu) : checkUpdateV2(menu, menu.type), 'loading_menu');
}

/**
 * `menuIsOpen` asks the server whether a menu may run in this version of the app; false when it may not, which the
 * borrower has been told. The screen draws `updateQuestion` anywhere.
 */
export function useMenuGate() {
  const [mustUpdate, setMustUpdate] = useState(false);
  const isAsking = useRef(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const menuIsOpen = useCallback(
    async (menu: TransactionIdentity, { cached = false }: Options = {}): Promise<boolean> => {
      // Of two taps the first counts.
      if (isAsking.current) return false;
      isAsking.current = true;
      const status = await ask(menu, cached).finally(() => {
        isAsking.current = false;
      });
      // Whoever has left the screen meanwhile no longer wants to go there.
      if (!isOpen.current) return false;
      if (status.kind === 'forceUpdate') setMustUpdate(true);
      else if (status.kind === 'refused') tell(status.message);
      return status.kind === 'open';
    },
    [],
  );

  const updateQuestion = <VerificationUpdate visible={mustUpdate} close={() => setMustUpdate(false)} />;
  return { menuIsOpen, updateQuestion };
}
