import { pageRights } from './pageRights';

it('never lets scripts run with the rights of the app', () => {
  const app = 'https://app.kelvora.example';
  expect(pageRights(`${app}/faq`, app)).toBe('allow-scripts allow-forms');
  expect(pageRights('https://pay.example/', app)).toContain('allow-same-origin');
  expect(pageRights(undefined, app)).toBe('');
});
