import { Foot } from '../components/Foot';
import { Message } from '../components/Message';
import { PageContainer } from '../components/PageContainer';
import { NavigationService } from '../core/navigation/navigationService';
import { RouterDirector } from '../core/navigation/RouterDirector';
import { useBackAction } from '../core/navigation/useBackAction';
import { t } from '../i18n/t';
import { leavePage } from './leavePage';

const openHelp = () => RouterDirector('HELP_SUPPORT');

type Props = { title: string; text: string; retry?: () => void };

/** A page that says one thing, with a way back. */
export function PlainPage({ title, text, retry }: Props) {
  useBackAction(leavePage);
  // In the place of a home there is nowhere to go back to.
  const isHome = /^DashboardBorrower/.test(NavigationService.currentScene() ?? '');
  const leave = isHome
    ? { label: t('FOOTER_HELPDESK'), action: openHelp }
    : { label: t('page_back'), action: leavePage };
  const buttons = retry ? { button: { label: t('page_try_again'), action: retry }, second: leave } : { button: leave };
  return (
    <PageContainer>
      <Message title={title} text={text} />
      <Foot {...buttons} />
    </PageContainer>
  );
}
