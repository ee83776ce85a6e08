/*
 * Draws a tappable row for one contact channel, with either a supplied picture or a material icon
 * as its sign.
 */
import type { MaterialIcon } from '../../components/buttons/GlyphButton';
import { Icon } from '../../components/Icon';
import { Image } from '../../components/Image';
import { ListRow } from '../../components/ListRow';
import { Colors } from '../../components/theme/colors';

interface Props {
  /**
   * Needed even beside a picture, because a missing or empty `picture` falls back to it.
   */
  icon: MaterialIcon;
  /** In base64; stands in place of the icon. */
  picture?: string;
  title: string;
  description?: string;
  action: () => void;
}

/** One way to reach the service. */
export const HelpRow = ({ icon, picture, title, description, action }: Props) => (
  <ListRow
    title={title}
    text={description}
    action={action}
    sign={
      picture ? (
        <Image imageSource={{ uri: `data:image/jpeg;base64,${picture}` }} imageStyle={{ width: 32, height: 32 }} />
      ) : (
        <Icon iconType="material" iconName={icon} iconSize={26} iconColor={Colors.BUTTON_V2_BLUE} />
      )
    }
  />
);
