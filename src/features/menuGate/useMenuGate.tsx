import { useCallback, useEffect, useRef, useState } from 'react';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { whileLoading } from '../../core/overlays/whileLoading';
import { t } from '../../i18n/t';
import { isKnownOffline } from '../../network/connectivity';
import { checkStatusMenu, knownStatusMenu, type MenuStatus } from '../../network/menuGate';
import type { TransactionIdentity } from '../../network/transactionIdentities';
import { VerificationUpdate } from './VerificationUpdate';

interface Options {
  /** An answer since the app came to the foreground will do; the purchases use it. */
  cached?: boolean;
}

async function ask(menu: TransactionIdentity, cached: boolean): Promise<MenuStatus> {
  const known = cached && knownStatusMenu(menu);
  if (known) return known;
  if (isKnownOffline()) {
    CustomAlert(t('INFO_GLOBAL_OFFLINE'));
    return { kind: 'noAnswer' };
  }
  return whileLoading(checkStatusMenu(menu, cached ? undefined : menu.type));
}

/**
 * Asks the server whether a menu may run in this version of the app, then runs `next`, or says why not.
 * The screen draws `updateQuestion` anywhere.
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

  const runMenu = useCallback(
    async (menu: TransactionIdentity, next: () => void, { cached = false }: Options = {}): Promise<void> => {
      if (isAsking.current) return;
      isAsking.current = true;
      const status = await ask(menu, cached).finally(() => {
        isAsking.current = false;
      });
      // Whoever has left the screen meanwhile no longer wants to go there.
      if (!isOpen.current) return;
      if (status.kind === 'open') next();
      else if (status.kind === 'forceUpdate') setMustUpdate(true);
      else if (status.kind === 'refused') CustomAlert(status.message);
    },
    [],
  );

  const updateQuestion = <VerificationUpdate visible={mustUpdate} close={() => setMustUpdate(false)} />;
  return { runMenu, updateQuestion };
}
