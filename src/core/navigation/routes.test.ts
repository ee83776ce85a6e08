/*
 * Checks the navigation tables by their size, by looking each destination up among the routes, and
 * by the lock on a sample of screens.
 */
import { destinations } from './destinations';
import { RouteConstants } from './RouteConstants';
import { routes } from './routes';

test('the tables are complete, and every destination is a screen', () => {
  expect(Object.keys(RouteConstants)).toHaveLength(242);
  expect(Object.keys(routes)).toHaveLength(215);
  // Keeps the destinations that have no route or an unknown one, so a failure lists them by name.
  expect(Object.values(destinations).filter(route => !route || !(route in routes))).toEqual([]);
});

test('what shows money or papers is locked; what leads in, or is for guests, is open', () => {
  for (const name of ['DashboardBorrower', 'Profile', 'ChangePin', 'LoanActiveList', 'ValidationPin'] as const) {
    expect(routes[name]).toEqual({ locked: true });
  }
  for (const name of ['ValidationPinIdle', 'Login', 'ForgotPin', 'CreatePin', 'HelpSupport', 'CameraV2'] as const) {
    expect(routes[name].locked).toBe(false);
  }
});
