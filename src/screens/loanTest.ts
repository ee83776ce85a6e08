import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { costsOf, offers, type Unit } from '../../backend/offers';
import { borrowerGlobalStore } from '../core/stores/borrowerGlobalStore';
import { money } from '../features/loans';
import { begin, shownTexts } from '../testApp';

/* What the tests of the loan forms have in common. */

export async function signIn(loanProductId: number) {
  await begin('03', loanProductId);
  borrowerGlobalStore.loanProductIdPedagangPulsa = 12;
}

beforeEach(() => {
  jest.spyOn(performance, 'now').mockImplementation(() => time);
});

export const refusal = { responseStatus: 'FAILED', responseMessage: 'Ditolak' };
export const wait = (milliseconds: number) => act(() => new Promise(resolve => setTimeout(resolve, milliseconds)));

/** Each press comes long after the last, which would hold it back. None waits, as every frame counts here. */
let time = 0;
export const press = (name: string | RegExp) => {
  time += 2000;
  fireEvent.press(screen.getByRole('button', { name }));
};
export async function choose(field: RegExp, item: string) {
  await waitFor(() => press(field));
  fireEvent.press(await screen.findByRole('radio', { name: item }));
}

/** The texts on the screen from this one on. */
export function textsFrom(label: string): string[] {
  const texts = shownTexts();
  return texts.slice(texts.indexOf(label));
}
export const valueAt = (label: string) => textsFrom(label)[1] ?? '';

export const due = (codeName: string, amount: number, tenor: number, unit: Unit, promo?: string) =>
  money(costsOf(offers[codeName] as (typeof offers)[string], amount, tenor, unit, promo).received);
