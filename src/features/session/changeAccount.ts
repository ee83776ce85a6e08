import { ask, tell } from '../../core/dialogs';
import { whileLoading } from '../../core/overlays/whileLoading';
import { rememberMoment } from '../../core/visit';
import { t } from '../../i18n/t';
import { isKnownOffline, lookAnew } from '../../network/connectivity';
import { signOut } from './signOut';

/** Without a line nobody could sign in afterwards, and what he hasn't saved would be gone. */
async function withLine(goOn: () => void): Promise<void> {
  const { tellHere } = rememberMoment();
  await whileLoading(lookAnew());
  tellHere(isKnownOffline() ? () => tell(t('INFO_GLOBAL_OFFLINE')) : goOn);
}

/** Takes the account off this phone, for whoever wants to sign in with another. */
export const changeAccount = () =>
  // The line may go while the question is open.
  withLine(() =>
    ask(
      t('LABEL_CHANGE_ACCOUNT'),
      () => void withLine(signOut),
      () => {},
    ),
  );
