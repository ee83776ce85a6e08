/*
 * Lays out one purchase as a card: a coloured strip, a round picture, then provider and price
 * above number and date. It works out no texts or colours from the purchase's price, date or
 * status; the caller passes them in ready-made.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { Image } from '../../../components/Image';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { Sizes } from '../../../components/theme/sizes';
import { unbroken } from '../../../components/unbroken';
import { useStoredPicture } from '../../../features/capture/useStoredPicture';
import type { PrepaidHistoryEntry } from './entries';

interface Props {
  /**
   * Read here only for its picture, provider and number.
   */
  purchase: PrepaidHistoryEntry;
  /** Of the strip at its left edge. */
  colour: string;
  /**
   * Already formatted, sign included; the card only keeps it from being broken over two lines.
   */
  price: string;
  priceColour?: string;
  date: string;
  /** Says what the colour says. */
  note?: string;
  /**
   * For a tap on the card's main part. `children` lie outside that button, so a button among them
   * doesn't set this off as well.
   */
  action: () => void;
  /** What can be done besides; stands below. */
  children?: ReactNode;
}

/** A purchase of the history. */
export function PurchaseCard({
  purchase,
  colour,
  price,
  priceColour = Colors.MAIN_PRIMARY,
  date,
  note,
  action,
  children,
}: Props) {
  // While there is no picture, the round place is still drawn in its background colour at the same
  // 50 by 50, so the words don't shift when one arrives.
  const icon = useStoredPicture(purchase.iconId);
  return (
    <View style={styles.card}>
      <View style={[styles.strip, { backgroundColor: colour }]} />
      <View style={styles.rest}>
        <Button action={action} buttonStyle={styles.row}>
          <View style={styles.place}>
            {icon ? <Image imageSource={{ uri: icon }} imageStyle={styles.icon} /> : null}
          </View>
          <View style={styles.words}>
            <View style={styles.line}>
              <Text textLabel={purchase.provider} kind="body" strong />
              <Text textLabel={unbroken(price)} kind="title" textColor={priceColour} />
            </View>
            <View style={styles.line}>
              <Text textLabel={purchase.msisdn} kind="small" />
              <Text textLabel={unbroken(date)} kind="small" />
            </View>
            {note ? <Text textLabel={note} kind="note" strong /> : null}
          </View>
        </Button>
        {children}
      </View>
    </View>
  );
}

/**
 * The link in `PurchaseRow` is lined up by the width of `place` and the gap of `row`; a change to
 * either has to be made there too. `line` may wrap, so a long provider pushes the price below it
 * instead of squeezing it.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.SHADE_GREY,
    borderRadius: Sizes.bdr_rds_4,
  },
  strip: { width: 10 },
  rest: { flex: 1, padding: 12 },
  row: { gap: 12 },
  place: { width: 50, height: 50, borderRadius: 25, overflow: 'hidden', backgroundColor: Colors.ICON_BACKGROUND },
  icon: { width: 50, height: 50 },
  words: { flex: 1, gap: 2 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 8,
  },
});
