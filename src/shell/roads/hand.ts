import { act, fireEvent, screen } from '@testing-library/react-native';
import { closeConfirmation } from '../../core/dialogs';
import { NavigationService } from '../../core/navigation/navigationService';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { modalStore } from '../../core/stores/modalStore';
import { pickedDates } from '../../platform/dialogs/DatePicker.sim';
import { pressDialogButton, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { pressHardwareBack } from '../../platform/keys/hardwareBack.sim';
import { theLine } from './line';

/* What a borrower does on the screen. He waits for whatever is on its way, but not for the answer that is held back. */

/** What he looks for isn't there, and nothing is on its way that could bring it. */
export class Stuck extends Error {}

const TICK = 50;
const tick = () =>
  act(async () => {
    await new Promise(done => setImmediate(done));
    jest.advanceTimersByTime(TICK);
  });

/** Until nothing has been on its way for so long that no page has anything more to ask. */
export async function settle(time = 600) {
  for (let calm = 0; calm < time; calm += TICK) {
    await tick();
    if (theLine().underway > 0) calm = -TICK;
  }
}

async function find<Found>(what: string | RegExp, look: () => Found | undefined): Promise<Found> {
  if (theLine().holds && theLine().interrupts) throw new Stuck('He has something else to do.');
  let found = look();
  if (!found) await settle();
  // Under the loading screen there is nothing to do but wait.
  if (!look() && modalStore.loadingScreen && theLine().holds) {
    theLine().release();
    await settle();
  }
  found = look();
  if (!found) throw new Stuck(`${what} isn't there: ${seen()}`);
  return found;
}

type Name = string | RegExp;

const tap = (role: 'button' | 'radio') => async (name: Name) => {
  const target = await find(name, () => screen.queryAllByRole(role, { name, disabled: false }).at(-1));
  fireEvent.press(target);
  await settle(2 * TICK);
};
export const press = tap('button');
export const pick = tap('radio');
export async function choose(field: Name, item: Name) {
  await press(field);
  await pick(item);
}
export async function chooseDate(field: Name, date: string) {
  pickedDates.push(Date.parse(date));
  await press(field);
}
export async function agree() {
  const box = await find('a box to tick', () => screen.queryAllByRole('checkbox').at(-1));
  if (!box.props['aria-checked']) fireEvent.press(box);
}
export async function type(label: Name, text: string) {
  const field = await find(label, () => screen.queryAllByLabelText(label).at(-1));
  fireEvent.changeText(field, text);
  await settle(TICK);
}
export const sees = (text: RegExp) => find(text, () => text.test(seen()) || undefined);

export async function photograph(subject: string) {
  await press(new RegExp(`^(Ambil foto|Foto ulang): ${subject}`, 'i'));
  await press('Ambil foto');
  await press('Upload');
}

/** From the home to the first screen of a product, by how its card begins. */
export async function openProduct(name: RegExp) {
  await press(/^Temukan Produk/);
  await press(name);
}

export async function go(to: PlainDestination) {
  act(() => RouterDirector(to));
  await settle(2 * TICK);
}

/** Reads messages, and says no to questions. */
export async function closeDialogs() {
  if (modalStore.alertV2PopUp) act(() => void pressHardwareBack());
  while (modalStore.confirmationModal) act(() => closeConfirmation(modalStore.confirmationDeclineAction ?? undefined));
  while (shownDialogs().length) await act(() => pressDialogButton(shownDialogs().at(-1)?.buttons[0]?.label ?? ''));
}

export async function goHome() {
  await closeDialogs();
  await go('DASHBOARD_BORROWER');
  await settle();
}

/** By the back key, as far as it leads. */
export async function goBack() {
  await closeDialogs();
  const isHome = () => NavigationService.currentScene() === 'DashboardBorrower';
  for (let presses = 0; presses < 9 && !isHome(); presses++) {
    act(() => void pressHardwareBack());
    await settle(2 * TICK);
  }
  if (!isHome()) await goHome();
}

/** All that can be read: texts, what fields hold, messages of the phone. */
export function seen(): string {
  const texts: string[] = [];
  const read = (node: unknown): void => {
    if (typeof node === 'string') texts.push(node);
    else if (Array.isArray(node)) for (const child of node) read(child);
    else if (node) {
      const { props, children } = node as { props: Record<string, unknown>; children: unknown };
      if (props['aria-hidden'] || props.importantForAccessibility === 'no-hide-descendants') return;
      if (props.value) texts.push(String(props.value));
      read(children);
    }
  };
  read(screen.toJSON());
  return [...texts, ...shownDialogs().map(({ message }) => message)].join(' | ').replaceAll('\u00a0', ' ');
}
