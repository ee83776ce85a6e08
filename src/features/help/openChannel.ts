import { dial, openLink } from '../../platform/links/links';
import type { ContactChannel } from './helpSupportStore';

/** The title of a channel, and what stands below it. */
export function splitChannel({ id }: ContactChannel): [title: string, description: string] {
  const end = id.indexOf('\n');
  return end < 0 ? [id, ''] : [id.slice(0, end), id.slice(end + 1)];
}

/** Hands a channel over to the phone; `false` when no app takes it. Numbers in links need the country's code. */
export function openChannel(channel: ContactChannel): Promise<boolean> {
  const { iconType, schemaUrl } = channel;
  if (iconType === 'Telephone') return dial(splitChannel(channel)[0]);
  if (schemaUrl.startsWith('0')) return dial(`+62${schemaUrl.slice(1)}`);
  return openLink(schemaUrl.replace(/(\/\/wa\.me\/)0/, '$1+62'));
}
