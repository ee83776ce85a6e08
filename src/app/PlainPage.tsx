/*
 * Draws a title, a text and one or two buttons, and settles where the way back leads. The place of
 * the page decides that: with scenes below it, it pops; as the only scene it goes to a home, which
 * one depending on isSignedIn. The back action and the lower button share leavePage, except in the
 * place of a home, where the button opens the help page instead.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonV2 } from '../components/ButtonV2';
import { PageContainer } from '../components/PageContainer';
import { Text } from '../components/Text';
import { Sizes } from '../components/theme/sizes';
import { isSignedIn } from '../core/isSignedIn';
import { NavigationService } from '../core/navigation/navigationService';
import { RouteConstants } from '../core/navigation/RouteConstants';
import { PagePop, RouterDirector } from '../core/navigation/RouterDirector';
import { useBackAction } from '../core/navigation/useBackAction';
import { t } from '../i18n/t';

const openHelp = () => RouterDirector(RouteConstants.HELP_SUPPORT);

/** Leaves the page: back, or home when nothing lies below it. */
function leavePage(): void {
  // The scenes include this page itself, so a count of 1 means that a pop would have nothing to
  // show.
  if (NavigationService.scenes().length > 1) PagePop();
  else RouterDirector(isSignedIn() ? RouteConstants.DASHBOARD_BORROWER : RouteConstants.DASHBOARD_BORROWER_NO_LOGIN);
}

type Props = { title: string; text: string; retry?: () => void };

/** A page that says one thing, with a way back. */
export function PlainPage({ title, text, retry }: Props) {
  useBackAction(leavePage);
  // In the place of a home there is nowhere to go back to.
  const isHome = /^DashboardBorrower/.test(NavigationService.currentScene() ?? '');
  // The retry button appears only when a retry is given; the lower button then changes to inverted
  // colours, so the two can be told apart. A missing current scene counts as no home and gets the
  // way back.
  return (
    <PageContainer>
      <View style={styles.text}>
        <Text textLabel={title} textSize={Sizes.fnt_5} textFontWeight="bold" textFontAlign="center" role="heading" />
        <Text textLabel={text} textSize={Sizes.fnt_3} textFontAlign="center" />
      </View>
      <View style={styles.buttons}>
        {retry && <ButtonV2 textLabel={t('page_try_again')} buttonRounded={10} action={retry} />}
        <ButtonV2
          textLabel={t(isHome ? 'FOOTER_HELPDESK' : 'page_back')}
          buttonRounded={10}
          invertColor={retry !== undefined}
          action={isHome ? openHelp : leavePage}
        />
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 32 },
  buttons: { gap: 12, padding: 20 },
});
