import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { isSignedIn } from '../../core/isSignedIn';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';
import { Button } from '../Button';
import { Image } from '../Image';

interface PictureButtonProps {
  picture: ImageSourcePropType;
  size: number;
  label: string;
  action?: () => void;
}

/** A picture in the bar; the place that answers to a tap is wider than the picture. */
export const PictureButton = ({ picture, size, label, action }: PictureButtonProps) => (
  <Button label={label} action={action} buttonStyle={styles.button}>
    <Image imageSource={picture} imageStyle={{ width: size, height: size }} />
  </Button>
);

type Props = Omit<PictureButtonProps, 'label'>;

export const BackButton = (props: Props) => <PictureButton {...props} label={t('kit_back')} />;

const goHome = () =>
  RouterDirector(isSignedIn() ? RouteConstants.DASHBOARD_BORROWER : RouteConstants.DASHBOARD_BORROWER_NO_LOGIN);

export const HomeButton = (props: Omit<Props, 'action'>) => (
  <PictureButton {...props} label={t('kit_home')} action={goHome} />
);

const styles = StyleSheet.create({ button: { width: 55, minHeight: 50, justifyContent: 'center' } });
