/*
 * Passes what the borrower does to the marketing service, taking the telephone from loginStore and
 * the name and email from informationStoreBorrower where the caller doesn't give them.
 * netcoreTrackStatus goes through netcoreTrackEvent, so its events name the user too.
 */
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loginStore } from '../../core/stores/loginStore';
import { marketing } from '../../platform/analytics/analytics';
import type { NetcoreEvent } from './NetcoreEventNames';

// Nobody waits for these, and none of them fails. Never hand them a password, PIN, code or key.

type Text = string | null;

export function netcoreTrackEvent(event: NetcoreEvent, name: Text, email: Text, responseStatus: Text): void {
  // An empty telephone goes out as null, just like a missing one.
  marketing.event(event, { username: loginStore.telephone || null, name, email, responseStatus });
}

/** The usual event: it tells the status of the answer that it follows. */
export const netcoreTrackStatus = (event: NetcoreEvent, status: string) =>
  netcoreTrackEvent(event, informationStoreBorrower.name, informationStoreBorrower.email, status);

type LoanEvent = {
  name: Text;
  email: Text;
  amount: string;
  tenor: unknown;
  purpose: Text;
  payment: Text;
  promocode: Text;
  responseStatus: Text;
};

/**
 * The record goes out as it is, without the username that netcoreTrackEvent adds.
 */
export function netcoreTrackEventLoan(event: NetcoreEvent, loan: LoanEvent): void {
  marketing.event(event, loan);
}

export function netcoreTrackEventNoPayloads(event: NetcoreEvent, payload: unknown): void {
  marketing.event(event, { payload });
}

/**
 * Without a telephone there is nobody to name, so nothing is sent.
 */
export function netcoreLoginUser(): void {
  if (loginStore.telephone) marketing.login(loginStore.telephone);
}

export function netcoreUpdateUserProfile(): void {
  marketing.updateProfile({ username: loginStore.telephone, name: informationStoreBorrower.name });
}

export function netcoreClearUserIdentity(): void {
  marketing.clearIdentity();
}

export function netcoreTrackAppInstallUpdateBySmartech(): void {
  marketing.installedOrUpdated();
}
