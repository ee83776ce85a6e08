import { isAllowedPage } from './isAllowedPage';

const local = ['127.0.0.1:4000'];

it.each([
  ['https://kelvora.example/faq?lang=ID', true],
  ['https://another.example/', true],
  ['http://127.0.0.1:4000/page', true],
  ['http://127.0.0.1:4001/page', false],
  ['http://127.0.0.1:4000@evil.example/', false],
  ['https://kelvora.example@evil.example/', false],
  ['http://kelvora.example/', false],
  ['javascript:alert(1)', false],
  ['data:text/html,<script>1</script>', false],
  ['file:///data/accountInfo.json', false],
  ['/faq', false],
  ['', false],
])('%s: %s', (address, allowed) => {
  expect(isAllowedPage(address, local)).toBe(allowed);
});

it('allows no page without https unless told so', () => {
  expect(isAllowedPage('http://127.0.0.1:4000/')).toBe(false);
});
