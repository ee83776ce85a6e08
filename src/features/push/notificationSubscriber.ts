import { read } from '../../core/storage';
import { messageTopic, subsToTopic } from './topics';

/** Subscribes what a signed-in borrower gets: messages too, unless he has switched them off in his profile. */
export async function notificationSubscriber(): Promise<void> {
  subsToTopic('INFO');
  if ((await read('NOTIFICATION_MESSAGE')) === false) return;
  subsToTopic('BROADCAST_MESSAGE');
  subsToTopic(messageTopic());
}
