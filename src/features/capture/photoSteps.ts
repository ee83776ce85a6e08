/** What the photo screens are opened with, as `{ data: PhotoStepParams }`. */
export interface PhotoStepParams {
  /** Which photo the screen is for. */
  fromWhere?: 'DATA_PERSONAL' | 'DATA_USAHA' | 'DATA_EMPLOYMENT' | 'SIGNUP_BORROWER_PHOTOS';
  /** The card could not be read: the camera's back button leads home. */
  isFromFailedOCR?: boolean;
}
