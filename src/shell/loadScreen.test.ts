/*
 * Checks which components are ready after `loadScreen`, and that paired routes share one.
 */
import { renderHook } from '@testing-library/react-native';
import { type RouteName, routes } from '../core/navigation/screens';
import { loadScreen } from './loadScreen';
import { useLoaded } from './useLoaded';

/**
 * This loader never resolves, so a component can come only from what `loadScreen` has kept before.
 */
const drawn = (name: string) => renderHook(() => useLoaded(name, () => new Promise(() => {}))).result.current.Component;

test('the result of a loan is there with its form, so that nothing stands in for it that the back key would leave', async () => {
  await loadScreen('CreateLoan');
  expect(drawn('CreateLoanResult')).toBeDefined();
});

test("agriculture's paylater loan shows agriculture's screens", async () => {
  // A twin is a route whose `screen` differs from its own name, so it borrows another's component.
  const twins = (Object.keys(routes) as RouteName[]).filter(name => routes[name].screen !== name);
  expect(twins).toHaveLength(12);
  for (const name of twins) {
    await loadScreen(name);
    expect(drawn(name)).toBe(drawn(name.replace('Paylater', '')));
  }
});
