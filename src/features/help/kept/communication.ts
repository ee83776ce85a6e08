import { composeMail, dial, openLink } from '../../../platform/links/links';

// Each gives false when no app on this phone takes it.

export const CommunicationEmail = (to: string, body: string) => composeMail({ to, body });
export const CommunicationPhonecall = dial;
export const CommunicationWhatsapp = (phone: string) =>
  openLink(`whatsapp://send?text=&phone=${encodeURIComponent(phone)}`);
