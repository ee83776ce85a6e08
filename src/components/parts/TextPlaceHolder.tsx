import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { t } from '../../i18n/t';
import { Button } from '../buttons/Button';
import { Icon, type IconName } from '../Icon';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { typeSizes } from '../theme/type';
import { FieldFrame, type FieldFrameProps } from './FieldFrame';

interface TextPlaceHolderProps
  extends Pick<FieldFrameProps, 'labelSize' | 'labelColor' | 'underlined' | 'note' | 'waiting'> {
  textTitle?: string;
  /** For screen readers, where the title stands over several fields. */
  label?: string;
  textLabel?: string | null;
  /** Shown while there is no value. */
  textPlaceHolder?: string;
  textSize?: number;
  textLines?: number;
  textStyle?: StyleProp<ViewStyle>;
  /** Hints at what a tap opens: a list or a calendar. */
  icon?: IconName;
  /** A tap anywhere on the field; without it the field only shows. */
  action?: () => void;
  /** The value stands, and a tap does nothing. */
  locked?: boolean;
  expanded?: boolean;
  error?: string;
}

/** Shows a value that isn't typed: picked from a list or a calendar, or given by the server. */
export function TextPlaceHolder({
  textTitle = '',
  label = textTitle,
  textLabel,
  textPlaceHolder = '',
  textSize = typeSizes.body,
  textLines,
  textStyle,
  icon,
  action,
  locked = false,
  expanded,
  error,
  ...frame
}: TextPlaceHolderProps) {
  const shown = textLabel || textPlaceHolder;
  const content = (
    <>
      <Text
        textLabel={shown}
        textSize={textSize}
        textLines={textLines}
        textColor={locked ? Colors.TEXT : textLabel ? Colors.MAIN_PRIMARY : Colors.SOFT_GREY}
        textFontWeight={textLabel && !locked ? '500' : 'normal'}
        textStyle={styles.value}
      />
      {locked ? (
        <Icon iconType="material" iconName="lock-outline" iconSize={20} iconColor={Colors.SOFT_GREY} />
      ) : (
        icon && (
          <Icon
            {...icon}
            iconSize={icon.iconName === 'calendar-today' ? 22 : 26}
            iconColor={Colors.MAIN_PRIMARY}
            iconStyle={icon.iconName === 'arrow-drop-down' && styles.arrow}
          />
        )
      )}
    </>
  );
  const spoken = [label, shown, locked && t('kit_locked'), error].filter(Boolean).join(', ');
  return (
    <FieldFrame label={textTitle} {...frame} error={error} locked={locked} focused={expanded} style={textStyle}>
      <Button
        action={action}
        disabled={locked || !action}
        label={spoken}
        expanded={expanded}
        buttonStyle={styles.target}
      >
        {content}
      </Button>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  // A value of two lines fits without making its field higher than the one beside it.
  target: { flex: 1, alignSelf: 'stretch', marginHorizontal: -10, paddingHorizontal: 10, paddingVertical: 2, gap: 8 },
  value: { flex: 1 },
  // The glyph is mostly blank: half a field's width is to hold "Kota Bandung" in one line.
  arrow: { marginHorizontal: -6 },
});
