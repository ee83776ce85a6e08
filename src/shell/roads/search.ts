import { act, cleanup, render } from '@testing-library/react-native';
import { createElement } from 'react';
import { Image } from 'react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { NavigationService } from '../../core/navigation/navigationService';
import { forgetPerson } from '../../core/personalData';
import { keep } from '../../core/storage';
import { modalStore } from '../../core/stores/modalStore';
import { signOut } from '../../features/session/signOut';
import { Endpoints, type Kind, kindOf } from '../../network/endpoints';
import { asRecord } from '../../network/readAnswer';
import { device } from '../../platform/device/device';
import { backend } from '../../testApp';
import { AppRoot } from '../AppRoot';
import { closeDialogs, goBack, goHome, press, Stuck, seen, settle } from './hand';
import { connect, Line } from './line';

/*
 * Plays a road through the whole app, then once more for each question on it, with the answer held back to the end,
 * while the borrower goes on like somebody in a hurry. Whatever came late or got lost, it must end as on a good line.
 */

export interface Road {
  /** The last digits of the demo account. */
  account: string;
  /** From the home to the first page. */
  open: () => Promise<unknown>;
  /** From there to the word that it is done. */
  walk: () => Promise<unknown>;
  /** It can't be done twice. The borrower tries. */
  once?: true;
  /** It changes what the home shows, whose answers are held back, too. */
  changesHome?: true;
  /** Somebody else signs in while an answer is on its way, too. */
  isLeft?: true;
}

// The real navigator moves.
for (const move of ['navigate', 'push', 'reset'] as const) jest.mocked(NavigationService[move]).mockRestore();

beforeEach(() => {
  // The app waits for no clock, but the answers are real. It is far from midnight: all homes are of one day.
  jest.useFakeTimers({
    now: new Date().setHours(12, 0, 0, 0),
    doNotFake: ['nextTick', 'setImmediate', 'clearImmediate', 'queueMicrotask', 'performance'],
  });
  jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
});

export async function begin(account: string) {
  cleanup();
  // They keep every screen that was ever drawn.
  jest.clearAllMocks();
  await backend.control('reset', { decisionSeconds: 3600 });
  await forgetPerson();
  // The banners have had their turn.
  await keep('popUpTime', Date.now());
  connect(new Line());
  await signInToTestBackend(`0812000000${account}`, await device.id());
  render(createElement(AppRoot));
  await settle();
}

const control = (path: string) => act(() => backend.control(path));

/** What was really done. Data that are saved on the way may be saved twice. */
export const deeds = async (): Promise<object[]> =>
  (await control('effects')).filter(({ kind }: { kind: string }) => kind !== 'sectionSaved');

const kinds = new Map<string, Kind>(Object.values(Endpoints).map(path => [path, kindOf(path)]));
const changesSomething = (path: string) => ['save', 'submit'].includes(kinds.get(path) ?? '');

/** Pictures and orders get a new number each time. */
const isTyped = ([name]: [string, unknown]) => !/foto|pic|file|orderTrxId/i.test(name);

/** What was typed, as each endpoint got it last. */
async function sent() {
  const requests: { path: string; request: { data?: unknown } }[] = await control('requests');
  return Object.fromEntries(
    requests
      .filter(({ path }) => changesSomething(path))
      .map(({ path, request }) => [path, Object.fromEntries(Object.entries(asRecord(request.data)).filter(isTyped))]),
  );
}

/** Gives what was in the way. */
export async function tryTo(walk: () => Promise<unknown>): Promise<string | undefined> {
  try {
    await walk();
    return undefined;
  } catch (error) {
    if (error instanceof Stuck) return error.message;
    throw error;
  }
}

/** What the first page shows when it is opened once more. */
async function openAgain(open: Road['open']): Promise<string> {
  const look = async () => (await tryTo(open)) ?? seen();
  const page = await look();
  if (!page.includes('Kami belum tahu hasilnya')) return page;
  // He looks where he is told to.
  await press(/^(Lihat|Beranda)/);
  await goHome();
  return look();
}

async function play({ account, open, walk, once, changesHome }: Road, line = new Line()) {
  await begin(account);
  connect(line);
  await goHome();
  const first = line.asked.length;
  const whole = async () => [await open(), await walk()];
  const isDone = async () => (await deeds()).length > 0;
  let stuck = await tryTo(whole);
  if (stuck && line.holds && !(await isDone())) {
    await goBack();
    stuck = await tryTo(whole);
  }
  if (stuck && line.held && !(await isDone())) {
    // Now he waits.
    line.release();
    await goHome();
    stuck = await tryTo(whole);
  }
  const last = line.asked.length;
  await goHome();
  if (once && (await tryTo(whole))) await goHome();
  const asked = changesHome ? [...line.asked] : line.asked.slice(first, last);

  line.release();
  await settle();
  await closeDialogs();
  const end = {
    stuck: (await isDone()) ? undefined : stuck,
    isLoading: modalStore.loadingScreen,
    home: seen(),
    again: await openAgain(open),
    deeds: await deeds(),
    sent: await sent(),
  };
  return { asked, end };
}

const NEXT = { telephone: '081200000099', password: 'Kelvora123', pin: '123456', name: 'Budi Santoso' };

/** What the next person sees, on the home and on the first page, when the answer arrives that the last one asked for. */
async function leave({ account, open, walk }: Road, line = new Line()) {
  await begin(account);
  const accounts: { telephone: string; about: string }[] = await control('accounts');
  const state = accounts.find(({ telephone }) => telephone.endsWith(account))?.about.split(':')[0];
  await backend.control('accounts', { ...NEXT, state });
  connect(line);
  line.interrupts = true;
  await goHome();
  await tryTo(async () => [await open(), await walk()]);
  line.interrupts = false;
  await act(signOut);
  await closeDialogs();
  await signInToTestBackend(NEXT.telephone, await device.id());
  await goHome();
  line.release();
  await settle();
  return { home: seen(), isLoading: modalStore.loadingScreen, page: (await tryTo(open)) ?? seen() };
}

function differences<End extends object>(end: End, usual: End) {
  const fields = (Object.keys(usual) as (keyof End)[]).filter(
    field => JSON.stringify(end[field]) !== JSON.stringify(usual[field]),
  );
  return fields.map(field => ({ [field]: end[field], insteadOf: usual[field] }));
}

/** Of an endpoint that is asked again and again, such as at each move, the first and the last question. */
const firstAndLast = (asked: string[]) => {
  const endpoint = (question?: string) => question?.split(' ')[0];
  const isAt = (index: number) => (other: string) => endpoint(other) === endpoint(asked[index]);
  return asked.filter(
    (_, index) => asked.findIndex(isAt(index)) === index || asked.findLastIndex(isAt(index)) === index,
  );
};

/** Any other question is asked once more by itself when its answer gets lost. */
const isSubmit = (question: string) => kindOf(Endpoints[question.split(' ')[0] as keyof typeof Endpoints]) === 'submit';

export function search(name: string, road: Road) {
  test(
    name,
    async () => {
      // What the app asks only once is asked here.
      await play(road);
      const { asked, end: usual } = await play(road);
      expect(usual.stuck).toBeUndefined();
      const cases = firstAndLast(asked).flatMap(question =>
        isSubmit(question) ? [new Line(question), new Line(question, true)] : [new Line(question)],
      );
      const faults: Record<string, object> = {};
      for (const line of cases) {
        const found = differences((await play(road, line)).end, usual);
        if (found.length) faults[`${line.held} ${line.isLost ? 'gets lost' : 'comes late'}`] = found;
      }
      if (road.isLeft) {
        const next = await leave(road);
        for (const question of firstAndLast(asked)) {
          const found = differences(await leave(road, new Line(question)), next);
          if (found.length) faults[`${question} reaches the next person`] = found;
        }
      }
      expect(faults).toEqual({});
    },
    TIME_LIMIT,
  );
}

/** On a busy machine. */
const TIME_LIMIT = 600_000;
