/*
 * Lays out one post of a conversation as a row with a bubble, its time and a picture. Whether the
 * post is the borrower's own decides the side, the colours and the order within the row. The
 * post's text is split into plain parts and links, and each link can be opened by a tap or a key.
 * Because the component is memoised, it draws again only when it gets another post or photo; a
 * post changed in place would not show.
 */
import { memo } from 'react';
import { Text as PlatformText, StyleSheet, View } from 'react-native';
import { Image } from '../../components/Image';
import { ProfilePhoto } from '../../components/ProfilePhoto';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { legible } from '../../components/theme/legible';
import { isOwn, type MessagePost, timeOf } from '../../features/inbox/messages';
import { splitLinks } from '../../features/inbox/splitLinks';
import { pressKey } from '../../platform/keys/pressKey';
import { openLink } from '../../platform/links/links';

interface Props {
  post: MessagePost;
  /** The borrower's own. */
  photo: string | null;
}

/** A post of the thread: the borrower's at the right, the service's at the left. */
export const ThreadPost = memo(function ThreadPost({ post, photo }: Props) {
  const own = isOwn(post);
  // Built once for both layouts: it stands before the bubble in an own post and after it in the
  // other kind.
  const time = <Text textLabel={timeOf(post.messageDateTime)} kind="note" />;
  const bubble = (
    <View style={[styles.bubble, own ? styles.own : styles.other]}>
      <Text
        textLabel={<MessageText text={post.messageBoardPost} />}
        kind="body"
        textColor={Colors.MAIN_PRIMARY}
        textStyle={own && styles.white}
      />
    </View>
  );
  // The row is pushed to the right as a whole, and needs no sender's name since the photo stands
  // for the borrower.
  if (own) {
    return (
      <View style={[styles.post, styles.right]}>
        {time}
        {bubble}
        <ProfilePhoto address={photo} size={36} />
      </View>
    );
  }
  return (
    <View style={styles.post}>
      <Image imageSource={Images.KelvoraLogo} imageStyle={styles.logo} />
      <View style={styles.column}>
        <Text textLabel={post.fromUser} strong />
        {bubble}
      </View>
      {time}
    </View>
  );
});

const MessageText = ({ text }: { text: string }) =>
  splitLinks(text).map((part, index) => {
    const { link } = part;
    // Plain parts are returned as bare strings, which works only because the result is placed
    // inside a Text.
    if (!link) return part.text;
    // One handler serves both the press and the key, so the two can't drift apart.
    const open = () => void openLink(link);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a post never change places.
      <PlatformText key={index} role="link" style={styles.link} onPress={open} {...pressKey('link', open)}>
        {part.text}
      </PlatformText>
    );
  });

/**
 * An own bubble is limited to 280 itself. The other kind may fill 100% of its column, which has
 * the same limit of 280. The one corner with radius 4 instead of 16 is at the bottom, on the side
 * of the photo or logo.
 */
const styles = StyleSheet.create({
  post: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 12, paddingVertical: 6 },
  right: { justifyContent: 'flex-end' },
  column: { flexShrink: 1, maxWidth: 280, gap: 4 },
  logo: { width: 36, height: 36 },
  bubble: { flexShrink: 1, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 16 },
  own: { maxWidth: 280, backgroundColor: legible(Colors.BUTTON_V2_BLUE), borderBottomRightRadius: 4 },
  other: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    backgroundColor: Colors.WHITE,
    borderWidth: 1,
    borderColor: Colors.SHADE_GREY,
    borderBottomLeftRadius: 4,
  },
  white: { color: Colors.WHITE },
  link: { textDecorationLine: 'underline' },
});
