/*
 * Draws a photo as a circle of the given size, or an icon of that size when there is no address.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../components/Icon';
import { Image } from '../../components/Image';
import { Colors } from '../../components/theme/colors';

type Props = { address?: string | null; size: number; color?: string };

/** The borrower's photo, round, or a figure in its place. */
export function ProfilePhoto({ address, size, color = Colors.SOLID_GREY }: Props) {
  // Half the side as radius turns the square into a circle: a size of 36 gives a radius of 18.
  const frame = { width: size, height: size, borderRadius: size / 2 };
  if (!address) return <Icon iconName="user-circle" iconSize={size} iconColor={color} />;
  return (
    <View style={[styles.frame, frame]}>
      <Image imageSource={{ uri: address }} imageStyle={frame} imageResizeMode="cover" />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden', backgroundColor: Colors.SHADE_GREY } });
