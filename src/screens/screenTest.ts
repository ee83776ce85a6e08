import { fireEvent, screen } from '@testing-library/react-native';
import { signInToTestBackend } from '../../backend/signInToTestBackend';
import { testBackend } from '../../backend/startTestBackend';
import { NavigationService } from '../core/navigation/navigationService';
import { forgetPerson } from '../core/personalData';
import { beginProduct } from '../core/productInProgress';
import { settings } from '../core/settings';
import { modalStore } from '../core/stores/modalStore';

/*
 * For tests that draw one screen and answer it by the real back end. Importing this gives each test a fresh back end and
 * phone, on which moves are noted instead of made.
 */

export const backend = testBackend();
export const opened = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
export const reset = jest.spyOn(NavigationService, 'reset').mockImplementation(() => {});

beforeEach(async () => {
  await backend.control('reset', {});
  await forgetPerson();
  jest.replaceProperty(settings as { retryDelay: number }, 'retryDelay', 0);
  // Each press comes long after the last, which would hold it back.
  let time = 0;
  jest.spyOn(performance, 'now').mockImplementation(() => (time += 2000));
  Object.assign(modalStore, { confirmationModal: false, confirmationText: '' });
  opened.mockClear();
  reset.mockClear();
});

/** Signs a demo account in, with a product in progress. */
export async function begin(lastDigits: string, id: number, codeName = '') {
  await signInToTestBackend(`0812000000${lastDigits}`);
  beginProduct({ codeName, id, providerId: 0 });
}

export const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
export const choose = async (field: RegExp, item: string) => {
  await press(field);
  fireEvent.press(await screen.findByRole('radio', { name: item }));
};
export const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

/** What the next request to a path meets, or so many of them. */
export const fault = (path: string, kind: string, value?: unknown, times = 1) =>
  backend.control('faults', { path, times, kind, value });
export const answer = (path: string, value: object) => fault(path, 'answer', value);

/** The data of all requests to a path. */
export const requests = async (path: string): Promise<Record<string, unknown>[]> =>
  (await backend.control(`requests?path=${path}`)).map(
    ({ request }: { request: { data: Record<string, unknown> } }) => request.data,
  );
