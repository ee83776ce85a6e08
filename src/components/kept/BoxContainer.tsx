/*
 * Draws a box with an optional title and, below it, one of three things: the content, a spinner,
 * or a button to try again. `boxLoading` alone decides which; the box loads nothing itself and
 * hands the retry to `boxAction`. The title stays in view in all three states.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { t } from '../../i18n/t';
import { ActivityIndicator } from '../ActivityIndicator';
import { Button } from '../buttons/Button';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Sizes } from '../theme/sizes';

interface Props {
  /** false: neither frame nor spacing. */
  boxShowBorder?: boolean;
  boxBorderColor?: string;
  boxBorderWidth?: number;
  boxBorderRadius?: number;
  /**
   * Belongs to the card's look, so it applies only while `boxShowBorder` is true.
   */
  boxBackgroundColor?: string;
  boxPadding?: number;
  boxMargin?: number;
  boxMarginHorizontal?: number;
  boxMarginVertical?: number;
  boxStyle?: StyleProp<ViewStyle>;
  /**
   * Left out, there is no title row. An empty string still draws the row with its line below.
   */
  boxTitle?: string;
  boxTitleStyle?: StyleProp<TextStyle>;
  boxTitleColor?: string;
  boxTitleSize?: number;
  boxTitleFontWeight?: TextStyle['fontWeight'];
  /** Whether the content has loaded: false while it loads, "failed" to offer another try. */
  boxLoading?: boolean | 'failed';
  /**
   * Size of the spinner, used only while `boxLoading` is false.
   */
  boxLoadingSize?: number;
  /**
   * Height of the loading state alone; the failed state is 130 high, the same as this default.
   */
  boxLoadingHeight?: number;
  /** The other try. */
  boxAction?: () => void;
  /**
   * Shown when `boxLoading` is true or left out, so a box that loads nothing needn't pass it. In
   * the other two states the content is taken out of the tree, and any state inside it starts
   * afresh when it returns.
   */
  children?: ReactNode;
}

/** A card that shows its content, that it is loading, or that it can be loaded again. */
export function BoxContainer({
  boxShowBorder = true,
  boxBorderColor = Colors.SHADE_GREY,
  boxBorderWidth = 1,
  boxBorderRadius = 10,
  boxBackgroundColor = Colors.WHITE,
  boxPadding = 20,
  boxMargin = 0,
  boxMarginHorizontal = 15,
  boxMarginVertical = 5,
  boxStyle,
  boxTitle,
  boxTitleStyle,
  boxTitleColor = Colors.TEXT,
  boxTitleSize = 12,
  boxTitleFontWeight = 'normal',
  boxLoading,
  boxLoadingSize = 40,
  boxLoadingHeight = 130,
  boxAction,
  children,
}: Props) {
  // Gathered into one object so that `boxShowBorder` can switch frame, ground and spacing on or
  // off together.
  const card: ViewStyle = {
    borderColor: boxBorderColor,
    borderWidth: boxBorderWidth,
    borderRadius: boxBorderRadius,
    backgroundColor: boxBackgroundColor,
    padding: boxPadding,
    margin: boxMargin,
    marginHorizontal: boxMarginHorizontal,
    marginVertical: boxMarginVertical,
  };
  // Later styles win: `boxStyle` can override a single value of the card, and it still applies
  // when the card's look is off.
  return (
    <View style={[styles.box, boxShowBorder && card, boxStyle]}>
      {boxTitle !== undefined && (
        <View style={styles.title}>
          <Text
            role="heading"
            textLabel={boxTitle}
            textColor={boxTitleColor}
            textSize={boxTitleSize}
            textFontWeight={boxTitleFontWeight}
            textStyle={boxTitleStyle}
          />
        </View>
      )}
      {(boxLoading === undefined || boxLoading === true) && children}
      {boxLoading === false && (
        <View style={[styles.centred, { height: boxLoadingHeight }]}>
          <ActivityIndicator indicatorSize={boxLoadingSize} />
        </View>
      )}
      {boxLoading === 'failed' && (
        <View style={[styles.centred, { height: 130 }]}>
          <Button action={boxAction} buttonStyle={styles.refresh}>
            <Icon iconType="material" iconName="refresh" iconSize={Sizes.fnt_16} />
            <Text textLabel={t('kit_load_again')} kind="body" />
          </Button>
        </View>
      )}
    </View>
  );
}

/**
 * `refresh` sets the column direction so that the icon stands above its text.
 */
const styles = StyleSheet.create({
  box: { flexGrow: 1 },
  title: { paddingBottom: 10, marginBottom: 10, borderBottomWidth: 1, borderBottomColor: Colors.SOFT_GREY },
  centred: { alignItems: 'center', justifyContent: 'center' },
  refresh: { flexDirection: 'column' },
});
