/*
 * Draws one conversation of the inbox as a card of fixed height that reports taps with its board.
 * `isTicked` has three states: undefined makes the card a plain button, while true and false make
 * it a check box. The card keeps no state, so ticks come from the parent and return to it through
 * `action`. Unread boards get another background, a strong subject and a label beside the message.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { Icon } from '../../components/Icon';
import { Image } from '../../components/Image';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { isOwn, type MessageBoard, timeOf } from '../../features/inbox/messages';
import { t } from '../../i18n/t';

/**
 * Cards of one fixed height let a list find its rows without measuring: stacked without gaps, the
 * card at index 10 starts at 920.
 */
export const CARD_HEIGHT = 92;
const SERVICE = 'CS Kelvora';

interface Props {
  board: MessageBoard;
  /** Left out while nothing can be ticked. */
  isTicked?: boolean;
  /**
   * Takes the board as argument, so one unchanging function can serve all cards. A new function
   * for each render would defeat `memo`.
   */
  action: (board: MessageBoard) => void;
}

/** A conversation; in edit mode the whole card is its check box. */
export const InboxCard = memo(function InboxCard({ board, isTicked, action }: Props) {
  // Holds the style for a ticked card and otherwise false or undefined, which React Native skips
  // in a style list.
  const faded = isTicked && styles.faded;
  const isUnread = board.unreadMsg > 0;
  // Built once for both layouts below. It may grow just when unread, where it shares a row with
  // the label and has to leave room for it.
  const message = (
    <Text textLabel={board.lastMessage} kind="small" textLines={1} textStyle={isUnread ? styles.grow : undefined} />
  );
  return (
    <Button
      action={() => action(board)}
      buttonSpamAble={isTicked !== undefined}
      role={isTicked === undefined ? 'button' : 'checkbox'}
      checked={isTicked}
      highlight
      buttonStyle={[styles.card, isUnread && styles.unread, isTicked && styles.ticked]}
    >
      {isTicked !== undefined && (
        <Icon
          iconType="material"
          iconName={isTicked ? 'check-box' : 'check-box-outline-blank'}
          iconSize={24}
          iconColor={Colors.BUTTON_V2_BLUE}
        />
      )}
      <Image imageSource={Images.KelvoraLogo} imageStyle={[styles.logo, faded]} />
      <View style={[styles.text, faded]}>
        <Text textLabel={isOwn(board) ? SERVICE : board.fromUser} textLines={1} textStyle={styles.from} />
        <Text textLabel={timeOf(board.lastMessageDateTime)} textStyle={styles.time} />
        <Text textLabel={board.subject} kind="body" strong={isUnread} textColor={Colors.MAIN_PRIMARY} textLines={1} />
        {isUnread ? (
          <View style={styles.line}>
            {message}
            <Text textLabel={t('LABEL_GLOBAL_UNREAD')} strong textColor={Colors.BUTTON_V2_BLUE} />
          </View>
        ) : (
          message
        )}
      </View>
    </Button>
  );
});

/**
 * Later entries win in the card's style list, so a card both unread and ticked shows the
 * background of `ticked`.
 */
const styles = StyleSheet.create({
  card: {
    height: CARD_HEIGHT,
    gap: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: Colors.WHITE_GREY,
  },
  unread: { backgroundColor: '#F7FCFF' },
  ticked: { backgroundColor: Colors.SHADE_GREY },
  faded: { opacity: 0.5 },
  logo: { width: 48, height: 48 },
  text: { flex: 1, gap: 4 },
  // Leaves room for the time, which needs no row around both: each element counts in a long list.
  from: { marginRight: 72 },
  time: { position: 'absolute', top: 0, right: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
});
