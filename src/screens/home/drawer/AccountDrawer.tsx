/*
 * Frames the account menu with a header, the rows handed in as children, and a footer with logos,
 * terms and version. The same component serves as a drawer over the home and as a screen of its
 * own, so its close button pops the page when the scene's name starts with MyAccount and shuts the
 * drawer otherwise. DrawerIsOpen governs what makes it a modal dialog: the held focus, the back
 * key and the role. Leaving the page beneath also shuts the drawer.
 */
import { type ReactNode, useContext, useEffect, useRef } from 'react';
import { type ImageSourcePropType, ScrollView, StyleSheet, View, type ViewInstance } from 'react-native';
import { BackKey } from '../../../components/BackKey';
import { Button } from '../../../components/buttons/Button';
import { HeaderPlain } from '../../../components/headers/HeaderPlain';
import { Image } from '../../../components/Image';
import { PageContainer } from '../../../components/PageContainer';
import { Text } from '../../../components/Text';
import { Colors } from '../../../components/theme/colors';
import { Images } from '../../../components/theme/images';
import { DrawerIsOpen } from '../../../core/navigation/DrawerIsOpen';
import { CloseDrawer, GetCurrentScene, PagePop, RouterDirector } from '../../../core/navigation/RouterDirector';
import { useVisits } from '../../../core/navigation/useOnTop';
import { VERSION_APK } from '../../../core/settings';
import { t } from '../../../i18n/t';
import { holdFocus } from '../../../platform/keys/holdFocus';

interface RowProps {
  icon: ImageSourcePropType;
  label: string;
  action: () => void;
}

/** A row of the drawer that opens a page. */
export const DrawerRow = ({ icon, label, action }: RowProps) => (
  <Button action={action} highlight buttonStyle={styles.row}>
    <Image imageSource={icon} imageStyle={styles.icon} />
    <Text textLabel={label} kind="body" textColor={Colors.MAIN_PRIMARY} textStyle={styles.grow} />
  </Button>
);

/** The same page also exists as a screen of its own. */
const close = () => (GetCurrentScene()?.startsWith('MyAccount') ? PagePop() : CloseDrawer());
/**
 * Shared by no row: the terms are a link in the footer, open to guests and borrowers alike.
 */
const openTerms = () => RouterDirector('WEBVIEW_TNC');

/** The frame of both account drawers: title, whoever it is for, menu, and who watches over the service. */
export function AccountDrawer({ children }: { children: ReactNode }) {
  // While this is false the menu holds no focus, takes no back key and isn't announced as a
  // dialog.
  const isOpen = useContext(DrawerIsOpen);
  // Whoever comes back from a page that he chose here finds the home, not the menu over it.
  useVisits(() => CloseDrawer);
  // The outermost view, so that the held focus takes in header, rows and footer together. Its
  // tabIndex of -1 lets code focus it without making it a stop for the tab key.
  const menu = useRef<ViewInstance>(null);
  // What holdFocus returns is the effect's cleanup, so the hold ends as soon as the drawer shuts
  // or unmounts. The ref is already set by the time the effect runs.
  useEffect(() => (isOpen && menu.current ? holdFocus(menu.current) : undefined), [isOpen]);
  // When shut this is false, and spreading false adds no props to the view.
  const asDialog = isOpen && ({ role: 'dialog', 'aria-modal': true, 'aria-label': t('my_account') } as const);
  return (
    <View ref={menu} {...asDialog} tabIndex={-1} style={styles.menu}>
      {isOpen && <BackKey action={CloseDrawer} />}
      <PageContainer>
        <HeaderPlain
          look="white"
          textLabel={t('my_account')}
          backLabel={t('kit_close')}
          action={close}
          showHomeButton={false}
        />
        {/* In a low window the rows come before the imprint. */}
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.content}>{children}</View>
          <View style={styles.footer}>
            <Text textLabel={`${t('claim')}:`} kind="note" textStyle={styles.white} />
            <View style={styles.logos}>
              <Image imageSource={Images.OJKLogo} imageStyle={styles.ojk} label="OJK" />
              <Image imageSource={Images.AFPILogo} imageStyle={styles.afpi} label="AFPI" />
            </View>
            <Image imageSource={Images.KelvoraLogoWhite} imageStyle={styles.logo} label="Kelvora" />
            <Button action={openTerms} role="link">
              <Text textLabel={t('TERM_AND_CONDITIONS')} kind="note" textStyle={[styles.white, styles.link]} />
            </Button>
            <Text textLabel={`Kelvora Version ${VERSION_APK}`} kind="note" textStyle={styles.white} />
          </View>
        </ScrollView>
      </PageContainer>
    </View>
  );
}

/**
 * The menu's outline has no width, so focusing the whole view draws no ring around it. The content
 * style is used twice: on the scroll container it fills at least the window's height, and on the
 * rows it takes up what is left, which pushes the footer to the bottom. Rows that need more than
 * the window scroll together with the footer.
 */
const styles = StyleSheet.create({
  menu: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
  content: { flexGrow: 1 },
  row: { minHeight: 60, gap: 14, paddingHorizontal: 16 },
  icon: { width: 24, height: 24 },
  grow: { flex: 1 },
  footer: { alignItems: 'center', gap: 6, padding: 12, backgroundColor: Colors.MAIN_PRIMARY },
  logos: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  ojk: { width: 81, height: 40 },
  afpi: { width: 100, height: 40 },
  logo: { width: 100, height: 30 },
  white: { color: Colors.WHITE, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
