/*
 * Draws full-page notices with one CLOSE button, all through `Notice`. The callers differ in
 * words, tone and in what closing does: go to a named destination, or run a function.
 */
import { Foot } from '../../components/Foot';
import { Message } from '../../components/Message';
import { PageContainer } from '../../components/PageContainer';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';

/**
 * `close` is taken out for the button, so `Message` receives just the tone, title and text.
 */
const Notice = ({ close, ...message }: { tone: 'wrong' | 'info'; title: string; text: string; close: () => void }) => (
  <PageContainer>
    <Message {...message} />
    <Foot button={{ label: 'CLOSE', action: close }} />
  </PageContainer>
);

export const NotificationError = ({ goTo = 'DASHBOARD_BORROWER' }: ScreenParams['NotificationError']) => (
  <Notice
    tone="wrong"
    title="Looks like something went wrong"
    text="Please contact us for further assistance"
    close={() => RouterDirector(goTo)}
  />
);

export const NotificationInfo = NotificationError;

/**
 * A given `action` replaces `PagePop`, so it must leave the page itself if the page is to go.
 */
export const NotificationUnderConstruction = ({ action = PagePop }: ScreenParams['NotificationUnderConstruction']) => (
  <Notice
    tone="info"
    title="This page currently still in development!"
    text="Please wait until further notice"
    close={action}
  />
);
