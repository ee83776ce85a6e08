/*
 * Checks which back action is on top of the store as screens open, redraw and close. The first
 * test moves through a real stack and runs the top entry by hand, as the back key would; `ran`
 * collects what was run. The second draws a component without a navigator and records in `seen`
 * what a layout effect finds.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useLayoutEffect, useState } from 'react';
import { Stack } from '../../shell/navigators/Stack';
import { backButtonStore } from '../stores/backButtonStore';
import { useBackAction } from './useBackAction';

const ran: string[] = [];
let redrawForm = () => {};

function Form() {
  const [step, setStep] = useState(1);
  redrawForm = () => setStep(step + 1);
  useBackAction(() => ran.push(`form, step ${step}`));
  return null;
}
function FormHelp() {
  useBackAction(() => ran.push('help'));
  return null;
}
function Done() {
  useBackAction(null);
  return null;
}

const top = () => backButtonStore.action.at(-1);

test('a back action is there while its screen is on top, once, and gone with it', () => {
  const navigator = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={navigator}>
      <Stack.Navigator>
        <Stack.Screen name="Form" component={Form} />
        <Stack.Screen name="FormHelp" component={FormHelp} />
        <Stack.Screen name="Done" component={Done} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(top()?.currentScene).toBe('Form');

  act(() => navigator.navigate('FormHelp'));
  top()?.action?.();
  expect(ran).toEqual(['help']);

  // Left by a button on the screen, not by the back key.
  act(() => navigator.goBack());
  // The redraw gives the hook a new closure but must add no second entry; the one that is there
  // has to run step 2.
  act(() => redrawForm());
  expect(backButtonStore.action.map(entry => entry.currentScene)).toEqual(['default', 'Form']);
  top()?.action?.();
  expect(ran).toEqual(['help', 'form, step 2']);

  act(() => navigator.navigate('Done'));
  expect(top()).toEqual({ currentScene: 'Done', action: null });
});

const seen: boolean[] = [];

function Page({ isOpen }: { isOpen: boolean }) {
  // Runs after the effects of what is drawn inside, and before the paint.
  useLayoutEffect(() => void seen.push(Boolean(top()?.action)));
  return isOpen && <FormHelp />;
}

test('a back action is there before its screen is painted, and gone before the next one is', () => {
  // The store is shared by the tests, so it is emptied first: otherwise an older entry could
  // answer for the one that was removed.
  backButtonStore.action = [];
  const { rerender } = render(<Page isOpen />);
  rerender(<Page isOpen={false} />);
  expect(seen).toEqual([true, false]);
});
