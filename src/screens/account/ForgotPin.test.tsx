/*
 * Follows a PIN reset from the form to the message after it, for a signed-in account that has a
 * PIN. The first test looks at the app's state and the saved session, the second at the navigation
 * when another page has come on top meanwhile.
 */
import { render, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { NavigationService } from '../../core/navigation/navigationService';
import { hasPin } from '../../features/session/pinVerification';
import { readSessionFile, writeSessionFile } from '../../features/session/sessionFile';
import { pressDialogButton, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { moves, press, type } from '../../testApp';
import { ForgotPin } from './ForgotPin';

test('who asks for a new PIN may have none until he sets it, also for the next start', async () => {
  await signInToTestBackend('081200000003');
  // Saved while the PIN still counts as present, so that the null read at the end proves that the
  // file was written anew.
  await writeSessionFile();
  render(<ForgotPin />);
  type('Email aktif anda', 'citra.maharani@contoh.id');
  expect(hasPin()).toBe(true);
  await press('SELANJUTNYA');
  await waitFor(() => pressDialogButton('OK'));
  expect(moves()).toEqual(['DASHBOARD_BORROWER']);
  expect(hasPin()).toBe(false);
  expect(await readSessionFile()).toMatchObject({ hasPin: null });
});

test('read above the page to which the link in the mail has led, the message takes the form below it away', async () => {
  await signInToTestBackend('081200000003');
  const pageOnTop = jest
    .spyOn(NavigationService, 'getScenewithIndex')
    .mockReturnValue({ key: 'form', name: 'ForgotPin' });
  render(<ForgotPin />);
  type('Email aktif anda', 'citra.maharani@contoh.id');
  await press('SELANJUTNYA');
  await waitFor(() => expect(shownDialogs()).toHaveLength(1));
  // Changed between the message and its OK: the form was on top when the message came up, the
  // link's page is when it is answered.
  pageOnTop.mockReturnValue({ key: 'link', name: 'WebviewPage' });
  const remove = jest.spyOn(NavigationService, 'remove').mockImplementation(() => {});
  await pressDialogButton('OK');
  // Just the form goes, by its key, and no move follows that would cover the page now on top.
  expect([remove.mock.calls, moves()]).toEqual([[['form']], []]);
  pageOnTop.mockRestore();
  remove.mockRestore();
});
