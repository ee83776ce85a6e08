import { Image, StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import { Colors } from './theme/colors';

type Props = { address?: string | null; size: number; color?: string };

/** The borrower's photo, round, over the figure that stands there while none has come. */
export const ProfilePhoto = ({ address, size, color = Colors.SOLID_GREY }: Props) => (
  <View style={[styles.frame, { width: size, height: size, borderRadius: size / 2 }]}>
    <Icon iconName="user-circle" iconSize={size} iconColor={color} />
    {address && <Image source={{ uri: address }} style={StyleSheet.absoluteFill} aria-hidden />}
  </View>
);

const styles = StyleSheet.create({ frame: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' } });
