/*
 * Runs NavigationService and the functions built on it against a real stack navigator, and reads
 * the outcome from the names on the stack. Each test starts unlocked on WelcomePage with the usual
 * gates, whose plain true lets RouterDirector move at once. Tests of waiting, locking or a slow
 * server put their own gates in place. State lives in modules and outlasts a test, so the setup
 * before each one has to bring back the gates, the telephone and the unlocked state.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Stack } from '../../shell/navigators/Stack';
import { navigateDeep, PagePopTo } from '../kept/pages';
import { beginProduct, productInProgress } from '../productInProgress';
import { loginStore } from '../stores/loginStore';
import { locked, pinAccepted } from '../stores/statusUserStore';
import { gates, setGates } from './gates';
import { NavigationService } from './navigationService';
import { fromPlainParams } from './plainParams';
import { openOutcome, PagePop, RouterDirector } from './RouterDirector';
import { type RouteName, routes } from './screens';
import { moveWaits } from './turn';
import { useOpening } from './useOpening';

const opened = jest.fn();
const mounted = jest.fn();

/**
 * Stands in for one screen and shows its params as text. `mounted` counts how often it is built,
 * `opened` how often its opening steps run; the two differ when a screen is returned to.
 */
function Hub({ openings, params }: { openings?: number; params: object }) {
  useEffect(mounted, []);
  useOpening(openings, opened);
  return <Text>{JSON.stringify(params)}</Text>;
}

/**
 * Registers every route, so that any name can be opened. The ref returns what setContainer gives,
 * which serves as its cleanup when the window ends.
 */
const App = () => (
  <NavigationContainer ref={container => NavigationService.setContainer(container)}>
    <Stack.Navigator initialRouteName="WelcomePage">
      {(Object.keys(routes) as RouteName[]).map(name => (
        <Stack.Screen key={name} name={name}>
          {({ route }) =>
            name === 'registrationNavigator' ? (
              <Hub {...route.params} params={route.params ?? {}} />
            ) : (
              <Text>{name}</Text>
            )
          }
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  </NavigationContainer>
);

/**
 * A copy, because setGates writes into the shared `gates` object and would change a mere reference
 * along with it.
 */
const usual = { ...gates };
beforeEach(() => {
  jest.clearAllMocks();
  setGates(usual);
  loginStore.telephone = '0812';
  pinAccepted();
  render(<App />);
});

/**
 * These can be taken out of the object because none of them uses `this`.
 */
const { navigate, push, reset, pop, scenes } = NavigationService;

test('the old window may end after the new one has begun', () => {
  // Taken before the second render, after which `screen` stands for the new window.
  const endOld = screen.unmount;
  render(<App />);
  endOld();
  act(() => reset('DashboardBorrower'));
  expect(scenes()).toEqual(['DashboardBorrower']);
});

test('returns to a screen on the stack, with its params merged and its opening steps run again', () => {
  act(() => {
    reset('DashboardBorrower');
    navigate('registrationNavigator', { product: 'A', step: 1 });
    navigate('DataPersonal1');
    navigate('DataPersonal2');
  });
  expect(opened).toHaveBeenCalledTimes(1);
  // Cuts off both DataPersonal screens and merges the params: product "A" stays, step 1 becomes 2,
  // and `openings` goes from nothing to 1, which runs the opening steps again.
  act(() => navigate('registrationNavigator', { step: 2 }));
  expect(scenes()).toEqual(['DashboardBorrower', 'registrationNavigator']);
  screen.getByText(/"product":"A","step":2/);
  expect(opened).toHaveBeenCalledTimes(2);

  // Stepping back merely uncovers the screen. Its `openings` stays at 1 and its route key is kept,
  // so it neither runs its opening steps nor mounts again.
  act(() => navigate('DataPersonal1'));
  act(() => pop());
  expect(opened).toHaveBeenCalledTimes(2);
  expect(mounted).toHaveBeenCalledTimes(1);
});

test('a function reaches the next screen, while the navigation state stays plain data', () => {
  const given = { step: 1, action: jest.fn() };
  act(() => navigate('registrationNavigator', given));
  const params = NavigationService.getScenewithIndex(0)?.params ?? {};
  // The function travels wrapped in an object; fromPlainParams gives it back.
  expect(Object.values(params).map(value => typeof value)).toEqual(['number', 'object']);
  expect(fromPlainParams(params)).toEqual(given);
});

// Navigating to the screen on top does nothing, not even with new params, while push adds a second
// copy. A step back needs a screen below: from the only one, or with an unknown key, there is
// none, and the stack stays.
test.each<[string, () => void, string[]]>([
  ['navigate to the screen on top', () => navigate('WelcomePage', { a: 1 }), ['WelcomePage']],
  ['push of the screen on top', () => push('WelcomePage'), ['WelcomePage', 'WelcomePage']],
  ['reset', () => reset('usersPage'), ['usersPage']],
  [
    'a way through several screens',
    () => navigateDeep([{ routeName: 'usersPage' }, { routeName: 'Login', params: { a: 1 } }]),
    ['WelcomePage', 'usersPage', 'Login'],
  ],
  ['back from the only screen', () => pop(), ['WelcomePage']],
  ['back from a screen that is not there', () => pop('nowhere'), ['WelcomePage']],
  ['the home by its constant', () => RouterDirector('DASHBOARD_BORROWER'), ['DashboardBorrower']],
  // @ts-expect-error: the type check refuses it already.
  ['a constant without a screen', () => RouterDirector('DEPOSIT_WITHDRAW'), ['WelcomePage']],
  [
    'an agriculture paylater constant',
    () => RouterDirector('AGRICULTURE_DATA_BANK'),
    ['WelcomePage', 'DataBankAgriculture'],
  ],
])('%s', (_, move, stack) => {
  act(move);
  expect(scenes()).toEqual(stack);
});

// Each route key remembers the product that was current when its screen was opened, and pop brings
// back that of the screen it uncovers. Two steps back from product 2 therefore lead to CreateLoan
// with product 1.
test('each screen goes on with the product it was opened with, whatever was begun above it', () => {
  const key = (id: number) => ({ codeName: `product ${id}`, id });
  act(() => {
    reset('DashboardBorrower');
    beginProduct(key(1));
    navigate('CreateLoan');
    navigate('DashboardNavigator');
    beginProduct(key(2));
    navigate('registrationNavigator');
  });
  expect(productInProgress().id).toBe(2);
  act(() => pop());
  act(() => pop());
  expect([NavigationService.currentScene(), productInProgress().id]).toEqual(['CreateLoan', 1]);
  // CreateLoan is already on the stack, so navigate returns to it and stores product 3 in place of
  // 1.
  act(() => {
    beginProduct(key(3));
    navigate('DashboardNavigator');
    navigate('CreateLoan');
  });
  expect(productInProgress().id).toBe(3);
  act(() => pop());
  // The home was opened just after reset had left any product, so this is the one that stands when
  // none was begun.
  expect(productInProgress().codeName).toBe('KASVIRO_FORM');
});

test('a screen that is opened right after a step back stays', async () => {
  act(() => {
    reset('DashboardBorrower');
    navigate('Profile');
    PagePop();
    RouterDirector('HELP_SUPPORT');
  });
  // Real time passes here, so that a step back carried out late would show by taking HelpSupport
  // away.
  await act(() => new Promise(resolve => setTimeout(resolve, 10)));
  expect(scenes()).toEqual(['DashboardBorrower', 'HelpSupport']);
});

describe('a move that waits for the server', () => {
  let allow: () => void = () => {};
  let refuse: () => void = () => {};
  beforeEach(() => {
    setGates({
      ...usual,
      // Each question replaces both functions, so they answer the latest one only. A test that
      // needs an earlier one must keep its function first.
      isHeldHere: () =>
        new Promise(resolve => {
          allow = () => resolve(true);
          refuse = () => resolve(false);
        }),
    });
    act(() => reset('DashboardBorrower'));
    act(() => RouterDirector('PROFILE'));
    expect(moveWaits()).toBe(true);
  });

  test('happens once it is allowed', async () => {
    await act(async () => allow());
    expect(scenes()).toEqual(['DashboardBorrower', 'Profile']);
    expect(moveWaits()).toBe(false);
  });

  // Preparing starts only behind a frame, hence the wait. A preloaded screen is drawn but isn't
  // among the routes, so `scenes` doesn't list it; the refusal has to remove it from the preloaded
  // ones.
  test('is prepared out of sight meanwhile, and leaves nothing behind when it is refused', async () => {
    const drawn = () => screen.queryByText('Profile', { includeHiddenElements: true });
    await waitFor(() => expect(drawn()).not.toBeNull());
    expect(drawn()).not.toBeVisible();
    expect(scenes()).toEqual(['DashboardBorrower']);
    await act(async () => refuse());
    expect(drawn()).toBeNull();
  });

  test.each<[string, () => void, string[]]>([
    ['a newer move', () => RouterDirector('HELP_SUPPORT'), ['DashboardBorrower', 'HelpSupport']],
    ['a step back', () => PagePopTo('nowhere'), ['DashboardBorrower']],
    ['a sign-out', () => reset('usersPage'), ['usersPage']],
  ])('gives way to %s', async (_, change, stack) => {
    const allowFirst = allow;
    act(change);
    // Only the newer move asks again and so replaces `allow`. It is answered first, and then the
    // old answer comes late and must change nothing, as its turn has passed.
    if (allow !== allowFirst) await act(async () => allow());
    await act(async () => allowFirst());
    expect(scenes()).toEqual(stack);
    expect(moveWaits()).toBe(false);
  });
});

test('while the app is locked every road to a signed-in screen leads to the lock, back too', () => {
  act(() => {
    reset('DashboardBorrower');
    navigate('Profile');
    navigate('WebviewTNC');
  });
  // Locked only after the stack was built, since the same calls would be refused afterwards.
  locked();
  const toLock = jest.fn();
  setGates({ ...usual, lock: toLock });
  // None of these names the screen on top: navigate, reset and replace would then return before
  // they reach the lock. For pop the screen below decides, here Profile.
  const roads = [
    () => navigate('DataPersonal1'),
    () => push('DataPersonal1'),
    () => reset('DashboardBorrower'),
    () => NavigationService.replace('DataPersonal1'),
    () => pop(),
  ];
  for (const road of roads) act(road);
  expect(toLock).toHaveBeenCalledTimes(roads.length);
  expect(scenes()).toEqual(['DashboardBorrower', 'Profile', 'WebviewTNC']);
});

test('what became of a submit opens without a question to the server, which could be slow', () => {
  // This promise never settles, so a move that waited for it would never open.
  setGates({ isHeldHere: () => new Promise(() => {}) });
  act(() => {
    reset('DashboardBorrower');
    openOutcome('CREATE_LOAN_RESULT');
  });
  expect(scenes()).toEqual(['DashboardBorrower', 'CreateLoanResult']);
});

test.each([
  ['the same borrower', '0812', ['DashboardBorrower', 'CreateLoanResult']],
  ['somebody else', '0813', ['DashboardBorrower']],
])('what became of a submit while the app was locked waits for the PIN: %s', async (_case, telephone, shown) => {
  act(() => reset('DashboardBorrower'));
  locked();
  act(() => openOutcome('CREATE_LOAN_RESULT'));
  expect(scenes()).toEqual(['DashboardBorrower']);
  await act(async () => {
    // The telephone changes before the PIN is accepted, because unlocking sets off the waiting
    // outcome. For 0813 it is no longer the same visit, and the result stays closed.
    loginStore.telephone = telephone;
    pinAccepted();
  });
  expect(scenes()).toEqual(shown);
});
