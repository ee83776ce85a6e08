import { NavigationContext } from '@react-navigation/native';
import { act, configure, fireEvent, render, screen } from '@testing-library/react-native';
import { clearTimers } from 'mobx-react-lite';
import { createElement, type ReactElement } from 'react';
import { signInToTestBackend } from '../backend/signInToTestBackend';
import { testBackend } from '../backend/startTestBackend';
import { NavigationService, type RouteParams } from './core/navigation/navigationService';
import { type Destination, type RouteName, screens } from './core/navigation/screens';
import { takeTurn } from './core/navigation/turn';
import { forgetPerson } from './core/personalData';
import { beginProduct } from './core/productInProgress';
import { modalStore } from './core/stores/modalStore';
import { stopSessionTimer } from './features/session/sessionTimer';
import { clearDialogs } from './platform/dialogs/nativeDialog.sim';

/*
 * The set-up of every test that needs more than its own file. Importing this gives each test a fresh phone and a fresh
 * back end, the real one, which answers; moves are noted instead of made.
 */

export const backend = testBackend();

type Move = [to: Destination, params?: RouteParams];
/** Hears of each screen that would have been opened, by the constant that opens it, and with what. */
export const opened = jest.fn<void, Move>();
/** The same for a screen that begins a new stack. */
export const reset = jest.fn<void, Move>();
const noted: Destination[] = [];
/** Where all moves led, the oldest first. */
export const moves = () => [...noted];
export function forgetMoves() {
  noted.length = 0;
  opened.mockClear();
  reset.mockClear();
}

const constants = new Map(Object.entries(screens).map(([to, row]) => [row.screen, to as Destination]));
const note = (hear: typeof opened) => (name: RouteName, params?: RouteParams) => {
  const to = constants.get(name);
  if (!to) throw new Error(`no screen is called ${name}`);
  // What waits for an earlier move is out of date, as in the app.
  takeTurn();
  noted.push(to);
  hear(to, params);
};
jest.spyOn(NavigationService, 'navigate').mockImplementation(note(opened));
jest.spyOn(NavigationService, 'push').mockImplementation(note(opened));
jest.spyOn(NavigationService, 'reset').mockImplementation(note(reset));

// A busy machine is no fault of the app.
configure({ asyncUtilTimeout: 10_000 });

beforeEach(async () => {
  await backend.control('reset', {});
  stopSessionTimer();
  await forgetPerson();
  // Each press comes long after the last, which would hold it back.
  let time = 0;
  jest.spyOn(performance, 'now').mockImplementation(() => (time += 2000));
  clearDialogs();
  Object.assign(modalStore, { customDialog: false, confirmationModal: false, confirmationText: '' });
  forgetMoves();
});

// Both would keep the process alive.
afterAll(stopSessionTimer);
afterAll(clearTimers);

/** Signs a demo account in, with a product in progress. */
export async function begin(lastDigits: string, id: number, codeName = '') {
  await signInToTestBackend(`0812000000${lastDigits}`);
  beginProduct({ codeName, id });
}

export const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
export const choose = async (field: RegExp, item: string) => {
  await press(field);
  fireEvent.press(await screen.findByRole('radio', { name: item }));
};
export const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

/** All texts on the screen, from the top. */
export function shownTexts(): string[] {
  const texts: string[] = [];
  const read = (node: unknown): void => {
    if (typeof node === 'string') texts.push(node.replaceAll('\u00a0', ' '));
    else if (Array.isArray(node)) for (const child of node) read(child);
    else if (node) read((node as { children: unknown }).children);
  };
  read(screen.toJSON());
  return texts;
}

/** Draws a page on top of the others. What it gives covers it, does something there, and uncovers it again. */
export function renderOnTop(page: ReactElement) {
  const listeners: [event: string, hear: () => void][] = [];
  const addListener = (...listener: (typeof listeners)[number]) => void listeners.push(listener);
  render(createElement(NavigationContext, { value: { isFocused: () => true, addListener } as never }, page));
  const tell = (now: string) =>
    act(() => {
      for (const [event, hear] of listeners) if (event === now) hear();
    });
  return (meanwhile = () => {}) => {
    tell('blur');
    act(meanwhile);
    tell('focus');
  };
}

/** What the next request to a path meets, or so many of them. */
export const fault = (path: string, kind: string, value?: unknown, times = 1) =>
  backend.control('faults', { path, times, kind, value });
export const answer = (path: string, value: object) => fault(path, 'answer', value);

/** The data of all requests to a path. */
export const requests = async (path: string): Promise<Record<string, unknown>[]> =>
  (await backend.control(`requests?path=${path}`)).map(
    ({ request }: { request: { data: Record<string, unknown> } }) => request.data,
  );
