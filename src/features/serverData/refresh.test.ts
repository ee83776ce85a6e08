/*
 * Runs both refreshers against the test backend and checks what reaches the stores. The first test
 * plants its answers with `says` before each call; the second signs in and then counts the
 * requests that the backend received.
 */
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { dashboardStore } from '../../core/stores/dashboardStore';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { modalStore } from '../../core/stores/modalStore';
import { Endpoints } from '../../network/endpoints';
import { backend } from '../../testApp';
import { refreshDashboardStatistic } from './refreshDashboardStatistic';
import { refreshUserInfo } from './refreshUserInfo';

const says = (path: string, value: object) => backend.control('faults', { path, kind: 'answer', value });

test('statistics reach the dashboard; a refusal is shown and changes nothing', async () => {
  const done = jest.fn();
  const figures = { allFundingAmount: '1,2 T', allLoan: 1200, countLender: 45000, totalUnreadMessage: '3' };
  await says(Endpoints.DASHBOARD_STATISTIC, { responseStatus: 'SUCCESS', ...figures });
  await refreshDashboardStatistic(done);
  // `asText` turns the number 1200 into '1200', `DigitSeperator` makes 45000 into '45,000', and
  // `asNumber` turns the text '3' into 3.
  const shown = { allFundingAmount: '1,2 T', allLoan: '1200', countLender: '45,000', totalUnreadMessage: 3 };
  expect(dashboardStore).toMatchObject(shown);
  await says(Endpoints.DASHBOARD_STATISTIC, { responseStatus: 'FAILED', responseMessage: 'Server sibuk' });
  await refreshDashboardStatistic(done);
  expect(modalStore.confirmationText).toBe('Server sibuk');
  expect(dashboardStore).toMatchObject(shown);
  // Two refreshes, one call: the refused one must not run `done`.
  expect(done).toHaveBeenCalledTimes(1);
});

test("the user's information is loaded once for everyone who asks at the same time", async () => {
  await signInToTestBackend('081200000003');
  // Both start before either is answered; awaited in turn, they could rightly send two requests.
  // `refreshUserInfo` does no joining itself, so this relies on `secureLoad`.
  await Promise.all([refreshUserInfo(), refreshUserInfo()]);
  expect(informationStoreBorrower).toMatchObject({
    name: 'Citra Maharani',
    telephone: '081200000003',
    profilPhotoId: 1,
    userType: 'B',
  });
  expect(await backend.control(`requests?path=${Endpoints.USERINFO3}`)).toHaveLength(1);
});
