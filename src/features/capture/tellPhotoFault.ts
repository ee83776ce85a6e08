import { tellNatively } from '../../core/dialogs';
import { t } from '../../i18n/t';
import { files } from '../../platform/files/files';

/** Says that a photo could not be taken or kept, and why if the phone knows. */
export async function tellPhotoFault(): Promise<void> {
  const hasRoom = await files.hasRoom().catch(() => true);
  await tellNatively('Error Camera', hasRoom ? 'Error on camera' : `Error on camera\n\n${t('photo_no_room')}`);
}
