import { Image } from './Image';
import { Images } from './theme/images';

/** The sign of success on a page that says what was done. */
export const DoneMark = () => <Image imageSource={Images.GifCheck} imageStyle={{ width: 150, height: 150 }} />;
