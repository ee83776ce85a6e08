import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { legible } from '../theme/legible';
import { Sizes } from '../theme/sizes';
import { typeSizes } from '../theme/type';

export interface FieldFrameProps {
  /** The field's title; an empty one isn't drawn. */
  label?: string;
  labelSize?: number;
  labelColor?: string;
  titleIcon?: ReactNode;
  /** A line under the text instead of a box around it. */
  underlined?: boolean;
  focused?: boolean;
  locked?: boolean;
  /** Something else must be chosen first, or its list is on the way. */
  waiting?: boolean;
  /** Why the value is refused; stands under the field. */
  error?: string;
  /** Help that always stands under the field. */
  note?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Why the value of the field within needs a look; given by forms. */
export const Doubt = createContext<string | undefined>(undefined);

/** What all fields share: title, frame, message. */
export function FieldFrame(props: FieldFrameProps) {
  const doubt = useContext(Doubt);
  const {
    label,
    labelSize = typeSizes.small,
    labelColor,
    titleIcon,
    underlined,
    focused,
    locked,
    waiting,
    error,
    note,
    style,
    children,
  } = props;
  return (
    <View style={[styles.field, style]}>
      {label ? (
        <View style={styles.title}>
          {titleIcon}
          <Text textLabel={label} textSize={labelSize} textColor={labelColor} textStyle={styles.grow} />
        </View>
      ) : null}
      <View
        style={[
          underlined ? styles.line : styles.box,
          locked && styles.locked,
          waiting && styles.waiting,
          !!doubt && !error && styles.doubtful,
          focused && styles.focused,
          !!error && styles.wrong,
          (focused || !!error || !!doubt) && (underlined ? styles.thickLine : styles.thick),
        ]}
      >
        {children}
      </View>
      {error ? <FieldError error={error} /> : <FieldDoubt doubt={doubt} />}
      {note ? <Text textLabel={note} kind="note" /> : null}
    </View>
  );
}

/** Says what is wrong in words; its sign and colour only help to find it. */
export function FieldError({ error }: { error?: string }) {
  if (!error) return null;
  return (
    <View style={styles.error} aria-live="polite">
      <Icon iconType="material" iconName="error-outline" iconSize={18} iconColor={Colors.DARK_RED} />
      <Text textLabel={error} kind="small" textColor={Colors.DARK_RED} textStyle={styles.grow} />
    </View>
  );
}

function FieldDoubt({ doubt }: { doubt?: string }) {
  if (!doubt) return null;
  return (
    <View style={styles.error}>
      <Icon iconType="material" iconName="warning" iconSize={18} iconColor={Colors.AMBER} />
      <Text textLabel={doubt} kind="small" textColor={Colors.AMBER} textStyle={styles.grow} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  grow: { flexShrink: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: 12,
    borderWidth: Sizes.BORDER_WIDTH_V2,
    borderRadius: Sizes.bdr_rds_1,
    borderColor: Colors.SOFT_GREY,
    backgroundColor: Colors.WHITE,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderBottomWidth: 1,
    borderColor: Colors.SOFT_GREY,
  },
  locked: { backgroundColor: Colors.WHITE_GREY, borderColor: Colors.WHITE_GREY, borderRadius: Sizes.bdr_rds_1 },
  waiting: { borderColor: Colors.SHADE_GREY },
  focused: { borderColor: legible(Colors.BUTTON_V2_BLUE) },
  thick: { borderWidth: 2 },
  thickLine: { borderBottomWidth: 2 },
  doubtful: { backgroundColor: Colors.AMBER_SOFT, borderColor: Colors.AMBER },
  wrong: { borderColor: Colors.DARK_RED },
  error: { flexDirection: 'row', gap: 4 },
});
