import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterDashboard } from '../../components/home/FooterDashboard';
import { HeaderTKB } from '../../components/home/HeaderTKB';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';

interface Props {
  children: ReactNode;
  /** Drawn above the page. */
  overlays?: ReactNode;
}

/** What both homes share: logo and success rate above, profile, messages and help below. */
export const HomeFrame = ({ children, overlays }: Props) => (
  <PageContainer statusBarColor={Colors.MAIN_PRIMARY}>
    <View style={styles.ground}>
      <Image imageSource={Images.BG_DASHBOARD} imageStyle={styles.picture} imageResizeMode="stretch" />
    </View>
    <HeaderTKB />
    <ScrollView style={styles.middle} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    <FooterDashboard />
    {overlays}
  </PageContainer>
);

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: '38%' },
  picture: { width: '100%', height: '100%' },
  middle: { flex: 1 },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 20 },
});
