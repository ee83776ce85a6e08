/*
 * Shows one of the two home screens with the matching account screen in a drawer that slides over
 * it from the right. The home's name picks both: it is the screen in front, and the account table
 * turns it into the drawer's screen. Both are drawn by the ScreenHost handed in as a prop, each
 * with the navigation object of its own place.
 */
import { createDrawerNavigator, getDrawerStatusFromState } from '@react-navigation/drawer';
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { Dimensions, StyleSheet, View, type ViewStyle } from 'react-native';
import { modalStore } from '../core/stores/modalStore';
import { t } from '../i18n/t';
import { PHONE_WIDTH } from './phoneWidth';
import type { ScreenHostProps } from './ScreenHost';

const Drawer = createDrawerNavigator();
/**
 * Worked out once, when the module loads: a screen 400 wide, if PHONE_WIDTH is no less, gives a
 * drawer of 340.
 */
const WIDTH = 0.85 * Math.min(Dimensions.get('screen').width, PHONE_WIDTH);

/**
 * Its keys are also the permitted values of home, so a further home needs its account screen here.
 */
const account = { DashboardBorrower: 'MyAccount', DashboardBorrowerNoLogin: 'MyAccountNoLogin' } as const;

export type HomeProps = { home: keyof typeof account; params?: object };
type Props = HomeProps & { ScreenHost: ComponentType<ScreenHostProps> };

/** A home with its account drawer at the right edge. */
export const HomeDrawer = observer(function HomeDrawer({ home, params, ScreenHost }: Props) {
  // Reading drawerLock while rendering lets observer draw anew when it changes. The lock stops
  // swipes only; navigation can still open the drawer.
  return (
    <Drawer.Navigator
      screenOptions={{
        headerShown: false,
        drawerPosition: 'right',
        drawerType: 'front',
        drawerStyle: { width: WIDTH },
        overlayAccessibilityLabel: t('kit_close'),
        swipeEnabled: !modalStore.drawerLock,
      }}
      drawerContent={({ navigation, state }) => (
        <View style={[styles.account, getDrawerStatusFromState(state) === 'closed' && styles.closed]}>
          <ScreenHost name={account[home]} navigation={navigation} />
        </View>
      )}
    >
      <Drawer.Screen name="Home">
        {({ navigation }) => <ScreenHost name={home} navigation={navigation} params={params} />}
      </Drawer.Screen>
    </Drawer.Navigator>
  );
});

const styles = StyleSheet.create({
  account: { flex: 1 },
  // Browsers: the Tab key must not lead into a closed drawer. It is seen until it has slid away. Phones don't know this.
  closed: { visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: '400ms' } as ViewStyle,
});
