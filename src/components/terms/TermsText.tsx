import { RouterDirector } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';
import { Text } from '../Text';
import { Colors } from '../theme/colors';

export interface TermsProps {
  agreeLabel?: string;
  /** Names the terms; drawn as a link. */
  termLabel?: string;
  agreementColors?: string;
  textSize?: number;
  /** Opens the terms; by default those of the app. */
  action?: () => void;
}

export interface TermsLineProps extends TermsProps {
  textColors?: string;
  textAlign?: 'left' | 'center' | 'right';
}

export const openTerms = () => RouterDirector('WEBVIEW_TNC');
export const agree = () => t('LABEL_GLOBAL_I_AGREE_TO');
export const usualTerms = () => t('TERM_AND_CONDITIONS');

/** "I agree to the terms" as one running text. */
export function TermsText({
  agreeLabel = agree(),
  termLabel = usualTerms(),
  textColors = Colors.TEXT,
  agreementColors = Colors.BUTTON_V2_BLUE,
  textSize,
  textAlign = 'center',
}: TermsLineProps) {
  return (
    <Text
      textColor={textColors}
      textSize={textSize}
      textFontAlign={textAlign}
      textStyle={{ flexShrink: 1 }}
      textLabel={
        <>
          {agreeLabel}
          <Text textLabel={termLabel} textColor={agreementColors} textSize={textSize} textFontWeight="500" />
        </>
      }
    />
  );
}
