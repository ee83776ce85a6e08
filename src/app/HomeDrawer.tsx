import { createDrawerNavigator } from '@react-navigation/drawer';
import { observer } from 'mobx-react-lite';
import { Dimensions } from 'react-native';
import { modalStore } from '../core/stores/modalStore';
import { PHONE_WIDTH } from './phoneWidth';
import { ScreenHost } from './ScreenHost';

const Drawer = createDrawerNavigator();
const WIDTH = 0.85 * Math.min(Dimensions.get('screen').width, PHONE_WIDTH);

const account = { DashboardBorrower: 'MyAccount', DashboardBorrowerNoLogin: 'MyAccountNoLogin' } as const;

export type HomeProps = { home: keyof typeof account; params?: object };

/** A home with its account drawer at the right edge. */
export const HomeDrawer = observer(function HomeDrawer({ home, params }: HomeProps) {
  return (
    <Drawer.Navigator
      screenOptions={{
        headerShown: false,
        drawerPosition: 'right',
        drawerType: 'front',
        drawerStyle: { width: WIDTH },
        swipeEnabled: !modalStore.drawerLock,
      }}
      drawerContent={({ navigation }) => <ScreenHost name={account[home]} navigation={navigation} />}
    >
      <Drawer.Screen name={home}>
        {({ navigation }) => <ScreenHost name={home} navigation={navigation} params={params} />}
      </Drawer.Screen>
    </Drawer.Navigator>
  );
});
