import { Colors } from './colors';

/** What can be tapped, and nothing else. */
const TAPPABLE = '#0076c6';

/** The brand's brighter colours are too light for small text on white: these can be read. */
const darker: Record<string, string> = {
  [Colors.RED]: '#d13c3a',
  [Colors.LIGHT_BLUE]: '#0f7ba6',
  [Colors.BUTTON_V2_BLUE]: TAPPABLE,
  [Colors.BUTTON_PRIMARY]: TAPPABLE,
  [Colors.BLUE_FIELD]: TAPPABLE,
  [Colors.MY_ACCOUNT_BLUE]: TAPPABLE,
  [Colors.DASHBOARD_BLUE]: '#257b9e',
  [Colors.SHADE_LIGHT_BLUE]: TAPPABLE,
  [Colors.GREEN]: '#237a45',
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
