/*
 * Pairs a home with the account screen that belongs to it: the home is the drawer's one page, the
 * account its menu. Both are drawn by ScreenHost, so the lock puts either out of sight.
 */
import { observer } from 'mobx-react-lite';
import { Dimensions } from 'react-native';
import { modalStore } from '../core/stores/modalStore';
import { t } from '../i18n/t';
import { Drawer } from './navigators/Drawer';
import { PHONE_WIDTH } from './phoneWidth';
import { ScreenHost } from './ScreenHost';

/**
 * Measured once, as the module loads. A screen 400 wide gives 340 unless PHONE_WIDTH is smaller,
 * which then sets the limit.
 */
const WIDTH = 0.85 * Math.min(Dimensions.get('screen').width, PHONE_WIDTH);

const account = { DashboardBorrower: 'MyAccount', DashboardBorrowerNoLogin: 'MyAccountNoLogin' } as const;

type Props = { home: keyof typeof account; params?: object };

/** A home with its account drawer at the right edge. */
export const HomeDrawer = observer(function HomeDrawer({ home, params }: Props) {
  return (
    <Drawer.Navigator
      menu={<ScreenHost name={account[home]} />}
      width={WIDTH}
      closeLabel={t('kit_close')}
      isLocked={modalStore.drawerLock}
    >
      <Drawer.Screen name="Home">{() => <ScreenHost name={home} params={params} />}</Drawer.Screen>
    </Drawer.Navigator>
  );
});
