import { tell } from '../../core/dialogs';
import { DigitSeperator } from '../../core/formatters';
import { dashboardStore } from '../../core/stores/dashboardStore';
import { isSuccess } from '../../network/answer';
import { postAPIBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asNumber, asText } from '../../network/readAnswer';

/** Loads the platform's statistics, which no screen waits for; `done` runs only when they have come. */
export async function refreshDashboardStatistic(done?: () => void): Promise<void> {
  const answer = await postAPIBackground(Endpoints.DASHBOARD_STATISTIC);
  if (isSuccess(answer)) {
    const { callback } = answer;
    for (const field of ['allFundingAmount', 'allPaymentAmount', 'allFinishLoan', 'allLoan'] as const) {
      dashboardStore[field] = asText(callback[field]);
    }
    dashboardStore.countLender = DigitSeperator(asText(callback.countLender), 'EN');
    dashboardStore.totalUnreadMessage = asNumber(callback.totalUnreadMessage) ?? 0;
    done?.();
    // A forced sign-out is told by the one-device check.
  } else if (answer.kind === 'answer' && answer.status !== 'FORCE_SIGN_IN') tell(answer.message);
}
