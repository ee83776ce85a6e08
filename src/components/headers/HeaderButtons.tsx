import { openHome } from '../../core/navigation/openHome';
import { t } from '../../i18n/t';
import { GlyphButton } from '../buttons/GlyphButton';
import { ArrowSign, HouseSign } from '../parts/Signs';

interface Props {
  color: string;
  action?: () => void;
  /** What the button does, where that isn't "back". */
  label?: string;
}

export const BackButton = ({ label = t('kit_back'), ...props }: Props) => (
  <GlyphButton {...props} label={label}>
    <ArrowSign color={props.color} />
  </GlyphButton>
);

export const HomeButton = ({ color }: Pick<Props, 'color'>) => (
  <GlyphButton color={color} label={t('kit_home')} action={openHome}>
    <HouseSign color={color} />
  </GlyphButton>
);
