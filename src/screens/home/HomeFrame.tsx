/*
 * Lays out the page around its children, which scroll between a fixed header and footer. The
 * background picture comes first and the overlays last, so drawing order alone puts one behind the
 * content and the other above it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { FooterDashboard } from '../../components/home/FooterDashboard';
import { HeaderTKB } from '../../components/home/HeaderTKB';
import { Icon } from '../../components/Icon';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { OpenDrawer } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';

interface Props {
  /**
   * Direct children are spaced 16 apart by the scroll content, so they need no outer margins of
   * their own.
   */
  children: ReactNode;
  /** Drawn above the page. */
  overlays?: ReactNode;
}

/**
 * What both homes share: logo, success rate and account above, profile, messages and help below.
 * The account drawer also opens by a swipe, which browsers and screen readers don't have.
 */
export const HomeFrame = ({ children, overlays }: Props) => (
  <PageContainer statusBarColor={Colors.MAIN_PRIMARY}>
    <View style={styles.ground}>
      <Image imageSource={Images.BG_DASHBOARD} imageStyle={styles.picture} imageResizeMode="stretch" />
    </View>
    <View style={styles.header}>
      <View style={styles.middle}>
        <HeaderTKB />
      </View>
      <Button label={t('my_account')} action={OpenDrawer} buttonSpamAble buttonStyle={styles.account}>
        <Icon iconType="material" iconName="menu" iconSize={26} iconColor={Colors.WHITE} />
      </Button>
    </View>
    <ScrollView style={styles.middle} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    <FooterDashboard />
    {overlays}
  </PageContainer>
);

/**
 * The ground is absolute and takes no room, so header and content start at the top and lie over
 * its 236 points. The style middle serves twice: in the header row it takes the width beside the
 * account button, and on the scroll view the height left between header and footer. The account
 * button's -12 margin pulls it that far over the logo area.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: 236 },
  picture: { width: '100%', height: '100%' },
  header: { flexDirection: 'row', alignItems: 'center' },
  account: { justifyContent: 'center', marginLeft: -12, marginRight: 8 },
  middle: { flex: 1 },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 20 },
});
