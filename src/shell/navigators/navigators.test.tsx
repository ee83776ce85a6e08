/*
 * Mounts a stack of two screens, the first of them holding a drawer, and drives it by navigation
 * actions and presses. What a user can reach is judged by what the queries of the testing library
 * find, for a covered screen stays mounted and is merely hidden. The render before each test
 * attaches the shared `navigator` anew, so a test begins on `Home` with its drawer closed.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StatusBar, Text, TextInput } from 'react-native';
import { PageContainer } from '../../components/PageContainer';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { Drawer } from './Drawer';
import { Stack } from './Stack';

const navigator = createNavigationContainerRef<ParamListBase>();

const Page = ({ clock, text }: { clock: string; text: string }) => (
  <PageContainer statusBarColor={clock}>
    <Text>{text}</Text>
  </PageContainer>
);
const Home = () => (
  <Drawer.Navigator menu={<Page clock="#ffffff" text="Keluar" />} width={300} closeLabel="Tutup" isLocked={false}>
    <Drawer.Screen name="Page">
      {() => (
        <PageContainer statusBarColor="#000080">
          <TextInput aria-label="Nama" />
        </PageContainer>
      )}
    </Drawer.Screen>
  </Drawer.Navigator>
);
const Help = () => <Page clock="#ffffff" text="Bantuan" />;

beforeEach(() => {
  netInfoStore.isOnline = true;
  render(
    <NavigationContainer ref={navigator}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Help" component={Help} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('a covered screen keeps what was typed, and is hidden from screen readers until it is uncovered', async () => {
  const field = screen.getByLabelText('Nama');
  fireEvent.changeText(field, 'Dewi');
  act(() => navigator.navigate('Help'));
  screen.getByText('Bantuan');
  // The query passes over hidden elements, so null means hidden here, not unmounted. Finding the
  // very same element after `goBack` shows that the field was never mounted anew, which would have
  // lost the text.
  expect(screen.queryByLabelText('Nama')).toBeNull();
  act(() => navigator.goBack());
  expect(screen.getByLabelText('Nama')).toBe(field);
  // Without `includeHiddenElements` this would pass as soon as the page is hidden, though its card
  // is still drawn while it slides out.
  await waitFor(() => expect(screen.queryByText('Bantuan', { includeHiddenElements: true })).toBeNull());
});

test('an open drawer hides the screen beside it from screen readers; a tap there closes it', async () => {
  expect(screen.queryByText('Keluar')).toBeNull();
  act(() => navigator.dispatch({ type: 'OPEN_DRAWER' }));
  screen.getByText('Keluar');
  expect(screen.queryByLabelText('Nama')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Tutup' }));
  screen.getByLabelText('Nama');
  expect(screen.queryByText('Keluar')).toBeNull();
  // It is seen until it has slid away.
  await waitFor(() => expect(screen.getByText('Keluar', { includeHiddenElements: true })).not.toBeVisible());
});

test('the clock of the phone has the colour for the page in sight alone', () => {
  // Collects every mounted `StatusBar`, hidden ones too. As the whole list is compared, a second
  // bar left by the covered page would fail the test even if the right colour were among them.
  const colours = () => screen.UNSAFE_queryAllByType(StatusBar).map(({ props }) => props.barStyle);
  expect(colours()).toEqual(['light-content']);
  act(() => navigator.navigate('Help'));
  expect(colours()).toEqual(['dark-content']);
  act(() => navigator.goBack());
  expect(colours()).toEqual(['light-content']);
});
