import { AsyncStoreGetItemSilent } from '../../core/asyncStore';
import { messageTopic, subsToTopic } from './topics';

/** Subscribes what a signed-in borrower gets: messages too, unless he has switched them off in his profile. */
export async function notificationSubscriber(): Promise<void> {
  subsToTopic('INFO');
  const wanted = await AsyncStoreGetItemSilent('NOTIFICATION_MESSAGE');
  if (wanted !== '' && wanted !== 'true') return;
  subsToTopic('BROADCAST_MESSAGE');
  subsToTopic(messageTopic());
}
