import { platformName } from '../../network/operatingSystem';
import { push } from '../../platform/push/push';

const ofPlatform = (topic: string) => `${topic}_${platformName()}`;

/** Topic of the borrower's messages on this platform. */
export const messageTopic = () => ofPlatform('MESSAGE');

/** Neither waits for the push service; a failure only means that a general message stays away. */
export function subsToTopic(topic: string): void {
  push.subscribe(topic).catch(() => {});
}
export function unSubsFromTopic(topic: string): void {
  push.unsubscribe(topic).catch(() => {});
}

/** Leaves only the topic that is for everyone. */
export function unsubscribeTopic(): void {
  subsToTopic('INFO');
  for (const topic of ['BROADCAST_LOAN', 'BROADCAST_MESSAGE', ofPlatform('LOAN'), messageTopic()])
    unSubsFromTopic(topic);
}
