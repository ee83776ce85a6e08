import { lazy, Suspense } from 'react';
import { developmentParameter } from '../platform/device/developmentPage';

// A release doesn't hold the gallery at all.
const Gallery = __DEV__ ? lazy(() => import('../screens/gallery/Gallery').then(m => ({ default: m.Gallery }))) : null;

/** Development builds show the UI kit in place of the app at /?gallery. */
export const isGallery = Gallery !== null && developmentParameter('gallery') !== null;

export const GalleryPage = () => <Suspense>{Gallery && <Gallery />}</Suspense>;
