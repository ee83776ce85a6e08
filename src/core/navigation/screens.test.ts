import { RouterDirector } from './RouterDirector';
import { routes } from './screens';

test('what shows money or papers is locked; what leads in, or is for guests, is open', () => {
  for (const name of ['DashboardBorrower', 'Profile', 'ChangePin', 'LoanActiveList', 'ValidationPin'] as const) {
    expect(routes[name].open).toBeUndefined();
  }
  for (const name of ['ValidationPinIdle', 'Login', 'ForgotPin', 'CreatePin', 'HelpSupport', 'CameraV2'] as const) {
    expect(routes[name].open).toBe(true);
  }
});

/** Only the type check reads these: it must refuse each. */
const _refused = () => {
  // @ts-expect-error: no such screen.
  RouterDirector('BORROWER_DATA_BNK');
  // @ts-expect-error: a name without a screen.
  RouterDirector('OMBREVIX_PENGAJUAN_PLAFON');
  // @ts-expect-error: a misspelt parameter.
  RouterDirector('VALIDATION_PIN', { acton: () => {} });
  // @ts-expect-error: the screen can't do without its parameter.
  RouterDirector('CHAT_DETAIL');
  // @ts-expect-error: this screen takes none.
  RouterDirector('PROFILE', { data: 1 });
};
