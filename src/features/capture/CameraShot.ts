import type { CameraGuide } from './PhotoSlot';

/** What the camera screen hands back. */
export interface CameraShot {
  /** Of the picture's file. */
  path: string;
  width: number;
  height: number;
  /** Width divided by height. */
  resolution: number;
  /** A JPEG without a prefix; "" when the opener asked for the file alone. */
  base64: string;
  /** As the opener gave it. */
  typeData: string;
}

/** What the camera screen is opened with. */
export type CameraParams = {
  title?: string;
  /** In place of the usual one for its `cameraType`. */
  hint?: string;
  cameraType?: CameraGuide | (string & {});
  isFront?: boolean;
  typeData?: string;
  /** Hears of the accepted photo. */
  cameraAction?: (shot: CameraShot) => void;
  /** Closes the camera. */
  action?: () => void;
  /** Of the cancel button and the back key. */
  backAction?: () => void;
  imageWidth?: number;
  imageQuality?: number;
  base64?: boolean;
};

/** What the camera for texts is opened with. */
export type TextCameraParams = Pick<
  CameraParams,
  'title' | 'hint' | 'cameraType' | 'isFront' | 'typeData' | 'imageWidth' | 'imageQuality'
> & {
  /** Gets the accepted photo as base64 text. */
  action?: (base64: string) => void;
};
