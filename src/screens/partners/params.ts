import type { RealAnswer } from '../../network/answer';

/** What these screens are opened with. */
declare module '../../core/navigation/ScreenParams' {
  interface ScreenParams {
    OmbrevixCreatePlafonResult: {
      /** To the request for the limit. */
      data: RealAnswer;
    };
  }
}
