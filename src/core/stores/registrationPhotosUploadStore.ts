import { createPersonalStore } from '../createStore';

/** The photo of the section step in progress. */
export const registrationPhotosUploadStore = createPersonalStore(() => ({
  /** The photo just taken; false when there is none. */
  base64image: false as string | false,
  contentType: '',
  photoName: '',
  photoId: '' as string | number,
  isFront: '' as boolean | '',
  /** Overlay of the camera: "card", "KTP" or "rectangle". */
  cameraType: '',
  header: '',
  suggestion: '',
  /** The preview offers a retake. */
  editableFlagStore: true,
  isFullScreen: false,
  TypeCamera: '',
  /** The section that the picture and the id belong to; for another section they don't count. */
  TypeData: '',
  ImageTitle: '',
  tempBase64: '',
  tempTypeCamera: '',
  tempImageTitle: '',
  tempTypeData: '',
}));
