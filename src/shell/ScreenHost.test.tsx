/*
 * Opens a screen in a real stack while its code is held back, then lets the code arrive, either
 * with the screen still open or after it was left. The count of drawings tells whether late code
 * was used.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { clearTimers } from 'mobx-react-lite';
import { Text } from 'react-native';
import { loadScreen } from './loadScreen';
import { Stack } from './navigators/Stack';
import { ScreenHost } from './ScreenHost';
import { keepLoaded } from './useLoaded';

jest.mock('./loadScreen', () => ({ loadScreen: jest.fn() }));

// What was never drawn would keep the process alive.
afterAll(clearTimers);

const navigator = createNavigationContainerRef<ParamListBase>();

// Each case has a route of its own, so a component kept for one name can't already be there for
// the other.
test.each([
  ['HelpSupport', 'that is open is drawn once its code has come', 1, () => {}],
  ['WhatIsPin', 'that was left before that never begins', 0, () => navigator.goBack()],
] as const)('%s: a screen %s', async (name, _case, times, meanwhile) => {
  const Help = jest.fn(() => <Text>Bantuan</Text>);
  // Replaced at once, as a promise runs its function while it is being made; calling it later ends
  // the wait.
  let arrive = () => {};
  jest.mocked(loadScreen).mockReturnValue(new Promise(resolve => (arrive = resolve)));
  render(
    <NavigationContainer ref={navigator}>
      <Stack.Navigator>
        <Stack.Screen name="Home">{() => <Text>Beranda</Text>}</Stack.Screen>
        <Stack.Screen name={name}>{() => <ScreenHost name={name} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigator.navigate(name));
  act(meanwhile);
  // The mocked loadScreen brings no component, so it has to be kept before the promise resolves.
  keepLoaded(name, () => Help);
  await act(async () => arrive());
  expect(Help).toHaveBeenCalledTimes(times);
  screen.unmount();
});
