import { Colors } from './colors';

/** The brand's brighter colours are too light for small text on white: these are the same hues at 4.7 to 1. */
const darker: Record<string, string> = {
  [Colors.RED]: '#d13c3a',
  [Colors.LIGHT_BLUE]: '#0f7ba6',
  [Colors.BUTTON_V2_BLUE]: '#0076c6',
  [Colors.BUTTON_PRIMARY]: '#4e72b1',
  [Colors.BLUE_FIELD]: '#0074cc',
  [Colors.MY_ACCOUNT_BLUE]: '#177ba3',
  [Colors.DASHBOARD_BLUE]: '#257b9e',
  [Colors.SHADE_LIGHT_BLUE]: '#136ee7',
  [Colors.GREEN]: '#5a7b56',
  [Colors.LIGHT_GREEN]: '#328311',
  [Colors.GREEN_BLUE]: '#008175',
  [Colors.SOLID_GREY]: '#727272',
  [Colors.BORDER_GREY]: '#727272',
};

/** A colour as it can be read on white, or under white text. */
export const legible = (color: string): string => darker[color] ?? color;

/** Whether a "#rrggbb" ground asks for light text on it. */
export function isDark(color: string): boolean {
  const [red = 255, green = 255, blue = 255] = (color.match(/^#(..)(..)(..)/) ?? [])
    .slice(1)
    .map(hex => Number.parseInt(hex, 16));
  return 0.299 * red + 0.587 * green + 0.114 * blue < 140;
}
