import { openHome } from '../../core/navigation/openHome';
import { t } from '../../i18n/t';
import { Image } from '../Image';
import { Colors } from '../theme/colors';
import { StartImages } from '../theme/startImages';
import { GlyphButton } from './GlyphButton';

interface Props {
  color: string;
  action?: () => void;
  /** What the button does, where that isn't "back". */
  label?: string;
}

export const BackButton = ({ label = t('kit_back'), ...props }: Props) => (
  <GlyphButton {...props} name="arrow-back" label={label} />
);

export const HomeButton = ({ color }: Pick<Props, 'color'>) => (
  <GlyphButton color={color} label={t('kit_home')} action={openHome}>
    <Image
      imageSource={color === Colors.WHITE ? StartImages.IcoHomeWhite : StartImages.IcoHomeV2}
      imageStyle={{ width: 25, height: 25 }}
    />
  </GlyphButton>
);
