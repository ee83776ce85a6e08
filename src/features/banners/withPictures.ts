import { Image } from 'react-native';
import type { Slide } from './popUpSlides';

const fetched = ({ picture }: Slide) =>
  picture.startsWith('data:') ||
  Image.prefetch(picture).then(
    () => true,
    () => false,
  );

/** Fetches the pictures first, and leaves out what has none: an empty pop-up would only be in the way. */
export async function withPictures(slides: Slide[]): Promise<Slide[]> {
  const hasPicture = await Promise.all(slides.map(fetched));
  return slides.filter((_, place) => hasPicture[place]);
}
