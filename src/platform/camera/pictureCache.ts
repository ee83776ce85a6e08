import { applicationId } from 'expo-application';
import { Directory, Paths } from 'expo-file-system';

// Where Android and iOS keep the pictures that were loaded, and where both keep photos between camera and upload.
const folders = ['image_cache', `${applicationId}/fsCachedData`, 'Camera', 'ImageManipulator'];

/** Removes loaded pictures and photos from the phone; the systems make the folders anew when they need them. */
export async function emptyPictureCache(): Promise<void> {
  for (const name of folders) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
