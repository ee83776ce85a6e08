import { useCallback, useEffect, useRef, useState } from 'react';
import { tell } from '../../core/dialogs';
import { whileLoading } from '../../core/overlays/whileLoading';
import { rememberMoment } from '../../core/visit';
import { t } from '../../i18n/t';
import { isKnownOffline } from '../../network/connectivity';
import { checkUpdate, checkUpdateV2, type MenuStatus } from '../../network/menuGate';
import type { TransactionIdentity } from '../../network/transactionIdentities';
import { VerificationUpdate } from './VerificationUpdate';

export type MenuIsOpen = (menu: TransactionIdentity, options?: Options) => Promise<boolean>;

interface Options {
  /** An answer that a purchase got since the app came to the foreground will do. */
  cached?: boolean;
  /** For a menu that needs no account: lets go of the one whose session has ended, so that a guest can ask. */
  asGuest?: () => void;
}

const hasEnded = (status: MenuStatus) => status.kind === 'noAnswer' && status.reason === 'sessionEnded';

async function askAnew(menu: TransactionIdentity, asGuest?: () => void): Promise<MenuStatus> {
  const { isCovered, isElsewhere } = rememberMoment();
  const status = await checkUpdateV2(menu, menu.type);
  if (!asGuest || !hasEnded(status) || isCovered() || isElsewhere()) return status;
  asGuest();
  const second = await checkUpdateV2(menu, menu.type);
  return hasEnded(second) ? { kind: 'refused', message: t('request_refused') } : second;
}

async function ask(menu: TransactionIdentity, { cached, asGuest }: Options): Promise<MenuStatus> {
  if (isKnownOffline()) {
    tell(t('INFO_GLOBAL_OFFLINE'));
    return { kind: 'noAnswer' };
  }
  return whileLoading(cached ? checkUpdate(menu) : askAnew(menu, asGuest), 'loading_menu');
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

  const menuIsOpen = useCallback(async (menu: TransactionIdentity, options: Options = {}): Promise<boolean> => {
    // Of two taps the first counts.
    if (isAsking.current) return false;
    isAsking.current = true;
    const status = await ask(menu, options).finally(() => {
      isAsking.current = false;
    });
    // Whoever has left the screen meanwhile no longer wants to go there.
    if (!isOpen.current) return false;
    if (status.kind === 'forceUpdate') setMustUpdate(true);
    else if (status.kind === 'refused') tell(status.message);
    return status.kind === 'open';
  }, []);

  const updateQuestion = <VerificationUpdate visible={mustUpdate} close={() => setMustUpdate(false)} />;
  return { menuIsOpen, updateQuestion };
}
