/*
 * Shows the parts that belong to the home screens: the TKB header, the swiper, the bank pop-up and
 * the footers. The pop-up is opened by a call on BankPopUp itself and not through a prop, so no
 * state is needed here.
 */
import { View } from 'react-native';
import { FilledButton } from '../../components/buttons/FilledButton';
import { BankPopUp } from '../../components/home/BankPopUp';
import { FooterDashboard } from '../../components/home/FooterDashboard';
import { FooterHelp } from '../../components/home/FooterHelp';
import { HeaderTKB } from '../../components/home/HeaderTKB';
import { Image } from '../../components/Image';
import { SwiperDashboard } from '../../components/SwiperDashboard';
import { Colors } from '../../components/theme/colors';
import { Images } from '../../components/theme/images';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { Sample } from './Sample';

// Runs once, when the module loads, and writes to the store shared with the rest of the app. Only
// null or undefined is replaced, so a text that is already there stays, even an empty one.
informationStoreBorrower.tkb ??= 'TKB90 = 99,12%';

/** What belongs to the homes alone. */
export const Home = () => (
  <>
    <Sample name="HeaderTKB">
      <View style={{ backgroundColor: Colors.MAIN_PRIMARY }}>
        <HeaderTKB />
      </View>
    </Sample>
    <Sample name="SwiperDashboard">
      <View style={{ height: 170 }}>
        <SwiperDashboard autoplay showsButtons>
          {[Images.S1, Images.Slider2, Images.Slider3].map((slide, index) => (
            <Image
              key={String(slide)}
              imageSource={slide}
              imageStyle={{ flex: 1, width: '100%' }}
              label={`Promosi ${index + 1}`}
            />
          ))}
        </SwiperDashboard>
      </View>
    </Sample>
    <Sample name="BankPopUp">
      <FilledButton textLabel="BankPopUp" action={() => BankPopUp.toggleShow(true)} />
      <BankPopUp />
    </Sample>
    <Sample name="FooterDashboard, FooterHelp">
      <FooterDashboard />
      <FooterHelp />
    </Sample>
  </>
);
