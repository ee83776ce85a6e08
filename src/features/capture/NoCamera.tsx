import { Foot } from '../../components/Foot';
import { Message } from '../../components/Message';
import { Page } from '../../components/Page';
import { t } from '../../i18n/t';

interface Props {
  title: string;
  /** Otherwise it is allowed, and doesn't start. */
  isRefused: boolean;
  /** Lets the camera be allowed and starts it. */
  again: () => void;
  /** Offers a picture of the gallery instead. */
  choose?: () => void;
  back: () => void;
}

/** What stands in the camera's place when there is none to use, with the ways on. */
export function NoCamera({ title, isRefused, again, choose, back }: Props) {
  const goOn = { label: t(isRefused ? 'camera_allow' : 'photo_again'), action: again };
  const close = { label: t('LABEL_GLOBAL_CAPS_CLOSE'), action: back };
  const buttons = choose
    ? { button: { label: t('camera_choose'), action: choose }, second: goOn }
    : { button: goOn, second: close };
  return (
    <Page title={title} back={back} showHomeButton={false} foot={<Foot {...buttons} />}>
      <Message
        tone="wrong"
        icon={{ iconType: 'material', iconName: 'photo-camera' }}
        text={t(isRefused ? 'camera_refused' : 'camera_failed')}
      />
    </Page>
  );
}
