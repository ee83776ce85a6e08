import {
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { Colors } from '../components/theme/colors';
import { NavigationService } from '../core/navigation/navigationService';
import { type RouteName, routes } from '../core/navigation/screens';
import { WelcomePage } from './entry/WelcomePage';
import { HomeHost } from './HomeHost';
import { ScreenHost } from './ScreenHost';
import { keepLoaded } from './useLoaded';

// Every start leads from the welcome page to one of the others: their code comes with the app, and runs when they open.
const usersPage = (): typeof import('./entry/UsersPage') => require('./entry/UsersPage');
const pinLock = (): typeof import('./gates/ValidationPinIdle') => require('./gates/ValidationPinIdle');
keepLoaded('WelcomePage', () => WelcomePage);
keepLoaded('usersPage', () => usersPage().UsersPage);
keepLoaded('ValidationPinIdle', () => pinLock().ValidationPinIdle);

const Stack = createStackNavigator();
const names = Object.keys(routes) as RouteName[];
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.WHITE } };

const options: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'slide_from_right',
  // In a browser a card would otherwise grow with its content, past the window.
  cardStyle: { flex: 1 },
};
/** The lock must not slide over account data: it is there in one frame. */
const atOnce: StackNavigationOptions = { animation: 'none' };

const setContainer = (container: NavigationContainerRef<ParamListBase> | null) =>
  NavigationService.setContainer(container);

/** The stack of all screens. */
export function AppNavigator() {
  return (
    <NavigationContainer ref={setContainer} theme={theme} documentTitle={{ formatter: () => 'Kelvora' }}>
      <Stack.Navigator initialRouteName="WelcomePage" screenOptions={options}>
        {names.map(name => (
          <Stack.Screen key={name} name={name} options={name === 'ValidationPinIdle' ? atOnce : undefined}>
            {({ navigation, route }) =>
              name === 'DashboardBorrower' || name === 'DashboardBorrowerNoLogin' ? (
                <HomeHost home={name} params={route.params} />
              ) : (
                <ScreenHost name={name} navigation={navigation} params={route.params} />
              )
            }
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
