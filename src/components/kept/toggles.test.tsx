/*
 * Checks two controls that are worked by calls and not by props: the loading screen through a
 * function on the component, the date picker through its ref. Both end in a wait, because the
 * result may come after the call has returned.
 */
import { render, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { modalStore } from '../../core/stores/modalStore';
import { pickedDates } from '../../platform/dialogs/DatePicker.sim';
import { Datepicker, type Toggle } from './Datepicker';
import { LoadingScreen } from './LoadingScreen';

test('the loading screen is a switch', async () => {
  // Showing is not counted: after three calls with true, the one false below is enough to close
  // it.
  for (const isShown of [true, true, false, true]) LoadingScreen.toggleLoading(isShown);
  await Promise.resolve();
  expect(modalStore.loadingScreen).toBe(true);
  LoadingScreen.toggleLoading(false);
  await waitFor(() => expect(modalStore.loadingScreen).toBe(false));
});

test('a form opens a date picker that shows nothing of its own', async () => {
  const picker = createRef<Toggle>();
  const action = jest.fn();
  const { toJSON } = render(<Datepicker ref={picker} action={action} iconSize={0} editable={false} />);
  expect(toJSON()).toBeNull();
  // The answer is laid ready before the picker opens.
  pickedDates.push(5);
  picker.current?.toggleDatePicker(false);
  // Of the two calls just this one may lead to the action, which the count at the end proves.
  picker.current?.toggleDatePicker(true);
  await waitFor(() => expect(action).toHaveBeenCalledWith(5));
  expect(action).toHaveBeenCalledTimes(1);
});
