import type { ImageSourcePropType } from 'react-native';
import { atDensity } from '../../platform/drawing/atDensity';

const pictures = {
  KelvoraLogo: require('../../Assets/Images/Logo/KelvoraLogo.png'),
  KelvoraLogoWhite: require('../../Assets/Images/Logo/KelvoraLogoWhite.png'),
  KelvoraLogoSide: require('../../Assets/Images/Logo/KelvoraLogoSide.png'),
  ojkAfpi: require('../../Assets/Images/Logo/ojkAfpi.png'),
  BgUserPage: require('../../Assets/Images/Backgrounds/BgStatusUserPage.png'),
  S1: require('../../Assets/Images/Backgrounds/S1.png'),
  S2: require('../../Assets/Images/Backgrounds/S2.png'),
  S3: require('../../Assets/Images/Backgrounds/S3.png'),
  OverlayLoading: require('../../Assets/Images/overlay/progress_image.png'),
  loadingBuffering: require('../../Assets/Images/overlay/loading-buffering.gif'),
};

/** The pictures of the first screens and of what lies over all. The addresses of all others come with later screens. */
export const StartImages: { readonly [name in keyof typeof pictures]: ImageSourcePropType } = atDensity(pictures);
