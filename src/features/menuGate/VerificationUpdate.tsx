/*
 * Offers the store page of the current platform in a dialog. The caller owns `visible`, and both
 * buttons end in its `close`.
 */
import { Dialog } from '../../components/Dialog';
import { tell } from '../../core/dialogs';
import { settings } from '../../core/settings';
import { t } from '../../i18n/t';
import { appPlatform } from '../../platform/device/appPlatform';
import { openLink } from '../../platform/links/links';

interface Props {
  visible: boolean;
  close: () => void;
}

/** Asks for an update of the app, without which the menu stays shut. */
export function VerificationUpdate({ visible, close }: Props) {
  const update = async () => {
    // Comes before the await, so the dialog isn't left standing while the link opens or when
    // `tell` reports that it couldn't.
    close();
    if (!(await openLink(settings.storePages[appPlatform()]))) tell(t('help_no_app'));
  };
  return (
    <Dialog
      visible={visible}
      close={close}
      title={t('INFO_GLOBAL_FORCE_UPDATE')}
      button={{ label: t('VERIFICATION_UPDATE_ACCEPT'), action: update }}
      second={{ label: t('VERIFICATION_UPDATE_DECLINE'), action: close }}
    />
  );
}
