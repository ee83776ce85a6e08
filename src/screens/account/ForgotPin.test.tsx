import { render, waitFor } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { hasPin } from '../../features/session/pinVerification';
import { readSessionFile, writeSessionFile } from '../../features/session/sessionFile';
import { pressDialogButton } from '../../platform/dialogs/nativeDialog.sim';
import { moves, press, type } from '../../testApp';
import { ForgotPin } from './ForgotPin';

test('who asks for a new PIN may have none until he sets it, also for the next start', async () => {
  await signInToTestBackend('081200000003');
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
