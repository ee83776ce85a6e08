/*
 * Runs `submitForm` against a real `Form` with one required field and fake saves, then reads the
 * outcome from `modalStore`, `form.sending` and the callbacks. The modal store is shared by the
 * tests, while each test builds its own form.
 */
import { needed } from '../components/form/checks';
import { Form } from '../components/form/Form';
import { modalStore } from '../core/stores/modalStore';
import type { Answer } from '../network/answer';
import { submitForm } from './submitForm';

const answer = (status: string, message = ''): Answer => ({
  kind: 'answer',
  status,
  message,
  callback: {},
  data: undefined,
});

/**
 * An empty `name` fails the required check, which is how a test gets a form that must not be sent.
 */
function start(name = 'Siti') {
  const form = new Form({ name });
  form.follow([needed('name', 'LABEL_NAME_ERROR')], {});
  return form;
}

beforeEach(() => {
  modalStore.confirmationModal = false;
});

test('two presses send once, under the loading screen', async () => {
  const form = start();
  const onSaved = jest.fn();
  let arrive = (_: Answer) => {};
  // Hands the resolver out, so that the save stays pending until the test calls `arrive`.
  const save = jest.fn(() => new Promise<Answer>(resolve => (arrive = resolve)));
  // The first call sets `form.sending` before it awaits anything, so the second returns at once.
  // `save` has also run by then, and `arrive` is the real resolver.
  const presses = [submitForm(form, save, onSaved), submitForm(form, save, onSaved)];
  expect(modalStore.loadingScreen).toBe(true);
  arrive(answer('SUCCESS'));
  await Promise.all(presses);
  expect(save).toHaveBeenCalledTimes(1);
  expect(onSaved).toHaveBeenCalledTimes(1);
  expect(modalStore.loadingScreen).toBe(false);
});

test('a wrong form sends nothing', async () => {
  const save = jest.fn();
  await submitForm(start(''), save, jest.fn());
  expect(save).not.toHaveBeenCalled();
});

test('a refusal shows the message of the server, and the form can be sent again', async () => {
  const form = start();
  const onSaved = jest.fn();
  await submitForm(form, async () => answer('FAILED', 'Umur belum cukup'), onSaved);
  expect(modalStore).toMatchObject({ confirmationModal: true, confirmationText: 'Umur belum cukup' });
  expect(onSaved).not.toHaveBeenCalled();
  // This only reaches `onSaved` because the refused attempt has set `form.sending` back to false.
  await submitForm(form, async () => answer('SUCCESS'), onSaved);
  expect(onSaved).toHaveBeenCalledTimes(1);
});

test('a save that throws takes the loading screen with it', async () => {
  const form = start();
  await expect(submitForm(form, () => Promise.reject(new Error('disk')), jest.fn())).rejects.toThrow('disk');
  expect(modalStore.loadingScreen).toBe(false);
  expect(form.sending).toBe(false);
});
