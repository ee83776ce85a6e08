/*
 * Works out the WCAG contrast of the listed colours after legible has replaced the light ones, and
 * asks for at least 4.5 to 1 against white.
 */
import { Colors } from './colors';
import { legible } from './legible';

function luminance(color: string) {
  const [red = 0, green = 0, blue = 0] = (color.match(/[\da-f]{2}/gi) ?? []).map(hex => {
    const share = Number.parseInt(hex, 16) / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}
/**
 * White has luminance 1, hence 1 + 0.05 above the line; black would give 1.05 / 0.05 = 21.
 */
const contrastWithWhite = (color: string) => 1.05 / (luminance(color) + 0.05);

test.each([
  'TEXT',
  'RED',
  'DARK_RED',
  'BUTTON_V2_BLUE',
  'BUTTON_PRIMARY',
  'BLUE_FIELD',
  'MY_ACCOUNT_BLUE',
  'DASHBOARD_BLUE',
  'GREEN',
  'LIGHT_GREEN',
  'GREEN_BLUE',
  'AMBER',
  'SOFT_GREY',
  'SOLID_GREY',
  'BORDER_GREY',
] as const)('%s can be read on white', name => {
  expect(contrastWithWhite(legible(Colors[name]))).toBeGreaterThanOrEqual(4.5);
});
