import { PagePop } from '../../core/navigation/RouterDirector';
import { useBackAction } from '../../core/navigation/useBackAction';
import { t } from '../../i18n/t';
import { GlyphButton } from '../headers/GlyphButton';
import { HeaderBar } from '../headers/HeaderBar';
import { arrowHome, type LoanHeaderProps } from '../headers/HeaderUpgradePagu';
import { Colors } from '../theme/colors';

/** The header of the cash loan; its sign stands for a higher limit. */
export function HeaderUpgradePaguUPL({
  action = PagePop,
  action2,
  showBackButton = true,
  showHomeButton = true,
  backgroundColor = Colors.HEADER_LOAN,
  ...title
}: LoanHeaderProps) {
  useBackAction(action);
  const more = <GlyphButton name="add" color={Colors.WHITE} label={t('loan_more_limit')} action={action2} />;
  return (
    <HeaderBar
      {...title}
      backgroundColor={backgroundColor}
      left={showBackButton ? arrowHome('DASHBOARD_BORROWER_NO_LOGIN') : more}
      right={showHomeButton && more}
    />
  );
}
