import { NavigationContainer, type NavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { NavigationService } from '../core/navigation/navigationService';
import { type RouteName, routes } from '../core/navigation/screens';
import { WelcomePage } from './entry/WelcomePage';
import { HomeDrawer } from './HomeDrawer';
import { Stack } from './navigators/Stack';
import { ScreenHost } from './ScreenHost';
import { keepLoaded } from './useLoaded';

// Every start leads from the welcome page to one of the others: their code comes with the app, and runs when they open.
const usersPage = (): typeof import('./entry/UsersPage') => require('./entry/UsersPage');
const pinLock = (): typeof import('./gates/ValidationPinIdle') => require('./gates/ValidationPinIdle');
keepLoaded('WelcomePage', () => WelcomePage);
keepLoaded('usersPage', () => usersPage().UsersPage);
keepLoaded('ValidationPinIdle', () => pinLock().ValidationPinIdle);

const names = Object.keys(routes) as RouteName[];

const setContainer = (container: NavigationContainerRef<ParamListBase> | null) =>
  NavigationService.setContainer(container);

/** The stack of all screens. */
export function AppNavigator() {
  return (
    <NavigationContainer ref={setContainer} documentTitle={{ formatter: () => 'Kelvora' }}>
      <Stack.Navigator initialRouteName="WelcomePage">
        {names.map(name => (
          // The lock must not slide over account data: it is there in one frame.
          <Stack.Screen key={name} name={name} options={{ atOnce: name === 'ValidationPinIdle' }}>
            {({ route }) =>
              name === 'DashboardBorrower' || name === 'DashboardBorrowerNoLogin' ? (
                <HomeDrawer home={name} params={route.params} />
              ) : (
                <ScreenHost name={name} params={route.params} />
              )
            }
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
