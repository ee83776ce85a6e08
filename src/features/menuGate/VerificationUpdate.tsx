import { QuestionModal } from '../../components/overlays/QuestionModal';
import { t } from '../../i18n/t';
import { openStorePage } from '../../platform/links';

interface Props {
  visible: boolean;
  close: () => void;
}

/** Asks for an update of the app, without which the menu stays shut. */
export function VerificationUpdate({ visible, close }: Props) {
  const update = () => {
    close();
    void openStorePage();
  };
  return (
    <QuestionModal
      visible={visible}
      close={close}
      text={t('INFO_GLOBAL_FORCE_UPDATE')}
      choices={[
        { label: t('VERIFICATION_UPDATE_ACCEPT'), action: update },
        { label: t('VERIFICATION_UPDATE_DECLINE'), action: close },
      ]}
    />
  );
}
