import { renderHook } from '@testing-library/react-native';
import { loadScreen } from './loadScreen';
import { useLoaded } from './useLoaded';

test('the result of a loan is there with its form, so that nothing stands in for it that the back key would leave', async () => {
  await loadScreen('CreateLoan');
  const { result } = renderHook(() => useLoaded('CreateLoanResult', () => new Promise(() => {})));
  expect(result.current.Component).toBeDefined();
});
