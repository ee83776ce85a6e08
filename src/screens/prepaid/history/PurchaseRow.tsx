/*
 * Turns a purchase of the history into a `PurchaseCard` and adds a link for its token if it has
 * one. A negative price is shown as money received: -5000 becomes a plus sign and 5000. A null
 * price goes to `money` unchanged, since negating it would make a zero of it.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { millisToDayAndTime } from '../../../core/dateHelpers';
import { money } from '../../../core/formatters';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import { t } from '../../../i18n/t';
import { hasToken, type PrepaidHistoryEntry, statusColour } from './entries';
import { PurchaseCard } from './PurchaseCard';

/** What cost nothing was given back or is a present. */
const priceOf = ({ productPrice: price }: PrepaidHistoryEntry) =>
  price === null || price > 0 ? money(price) : `+ ${money(-price)}`;

/**
 * `memo` compares these by identity, so both functions have to stay the same between renders of
 * the list, or every row is drawn again.
 */
interface RowProps {
  purchase: PrepaidHistoryEntry;
  showToken: (purchase: PrepaidHistoryEntry) => void;
  /**
   * Not called here but passed along to the detail page, which can so renew the row in the list
   * beneath it.
   */
  askAgain: (purchase: PrepaidHistoryEntry) => Promise<PrepaidHistoryEntry>;
}

/** Of the list: leads to the purchase's own page, and shows its token. */
export const PurchaseRow = memo(function PurchaseRow({ purchase, showToken, askAgain }: RowProps) {
  return (
    <PurchaseCard
      purchase={purchase}
      colour={statusColour(purchase.status)}
      price={priceOf(purchase)}
      date={millisToDayAndTime(purchase.transactionDate)}
      note={purchase.status}
      action={() => RouterDirector('PURCHASE_PREPAID_HISTORY_DETAIL', { data: purchase, askAgain })}
    >
      {hasToken(purchase) && (
        <Button action={() => showToken(purchase)} role="link" buttonStyle={styles.token}>
          <Text
            textLabel={t('LABEL_GLOBAL_SHOW_TOKEN')}
            kind="body"
            textFontWeight="500"
            textColor={Colors.BUTTON_V2_BLUE}
            textStyle={styles.link}
          />
        </Button>
      )}
    </PurchaseCard>
  );
});

/**
 * The 62 is the picture's 50 and the gap of 12 in `PurchaseCard`.
 */
const styles = StyleSheet.create({
  // In line with the words above it.
  token: { alignSelf: 'flex-start', marginLeft: 62, marginBottom: -8 },
  link: { textDecorationLine: 'underline' },
});
