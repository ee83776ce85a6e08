/*
 * Runs the welcome page against a test back end that is told to spoil the terms, the policy or
 * both. One readable text is enough when the server has answered for the other; a failed request
 * is not such an answer. The stored mark tells agreement apart from merely going on.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { forget, read } from '../../core/storage';
import { informationStoreBorrower as texts } from '../../core/stores/informationStoreBorrower';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { Endpoints } from '../../network/endpoints';
import { backend } from '../../testApp';
import { WelcomePage } from './WelcomePage';

// The texts outlive a test in their store, and would stand in for those the server is to refuse.
// The promise is returned so that the test waits until the mark is gone.
beforeEach(() => {
  Object.assign(texts, { tncHTML: '', policyHTML: '' });
  netInfoStore.isOnline = true;
  return forget('acceptTNCandPrivacy');
});

const empty = { kind: 'answer', value: { responseStatus: 'SUCCESS', content: '', title: '' } };
const refused = { kind: 'answer', value: { responseStatus: 'FAILED', responseMessage: 'Belum ada' } };
const unknown = { kind: 'status', value: 404 };
const lost = { kind: 'status', value: 500 };
const [terms, policy] = [/Tentang layanan/, /Data yang/];

/**
 * Faults have to be in place before the page is drawn, as drawing it starts the requests. Nine
 * times leaves enough for repeated asking.
 */
async function start(faults: { terms?: object; policy?: object }) {
  // The start asks for them, too.
  if (faults.terms) await backend.control('faults', { path: Endpoints.TNC_HTML, times: 9, ...faults.terms });
  if (faults.policy) await backend.control('faults', { path: Endpoints.PRIVACY_HTML, times: 9, ...faults.policy });
  render(<WelcomePage />);
}

/** Whatever the server has, the button leads on to the slides. */
async function agree() {
  fireEvent.press(screen.getByRole('button', { name: 'Setuju' }));
  await screen.findByText('LEWATI');
}

test.each([
  ['an empty policy', { policy: empty }, terms],
  ['a refused policy', { policy: refused }, terms],
  ['an unknown policy', { policy: unknown }, terms],
  ['empty terms', { terms: empty }, policy],
  ['refused terms', { terms: refused }, policy],
])('with %s the other text is agreed to', async (_case, faults, text) => {
  await start(faults);
  await screen.findByText(text);
  await agree();
  // The slides may appear before the mark is written, so it is read until it is there.
  await waitFor(async () => expect(await read('acceptTNCandPrivacy')).toBe('notFirst'));
});

// In the last case the terms do arrive, but the policy fails with status 500. The page then offers
// to load again instead of showing one text as if it were all.
test.each([
  ['empty', { terms: empty, policy: empty }],
  ['refused', { terms: refused, policy: refused }],
  ['lost', { policy: lost }],
])('texts that are %s keep nobody out, and are not agreed to', async (_case, faults) => {
  await start(faults);
  await screen.findByRole('button', { name: 'Muat ulang' });
  await agree();
  expect(await read('acceptTNCandPrivacy')).toBeNull();
});
