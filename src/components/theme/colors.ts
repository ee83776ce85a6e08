/** Every colour of the app, by name. Eight hex digits: the last two are the opacity. */
export const Colors = {
  BLACK: '#000000',
  DARK_BLACK: '#282828',
  RED: '#EE4442', // errors and warnings
  DARK_RED: '#bb1e23', // what is wrong: a field's frame and its message
  RED_SOFT: '#FDECEC', // the ground of a failure
  WHITE: '#FFFFFF',
  GREEN: '#8BBD85',
  GREEN_SOFT: '#E6F4EA', // the ground of what is done
  AMBER: '#7A5200', // doubtful, or not known yet
  AMBER_SOFT: '#FFF4DC',
  LIGHT_GREEN: '#48bd18',
  BLUE: '#608cd9',
  BLUE_FIELD: '#0091FF',
  LIGHT_BLUE: '#31B7EC',
  SHADE_LIGHT_BLUE: '#1579ff',
  GREEN_BLUE: '#009385',
  DARK_BLUE: '#28344A',
  SOLID_GREY: '#969696',
  DARK_GREY: '#555555',
  SOFT_GREY: '#767676',
  SHADE_GREY: '#DBDBDB', // dividers, disabled buttons, selected list rows
  SOFT_GREY_LIGHT: '#BCBCBC',
  WHITE_GREY: '#f2f2f2',
  BIRU_KELAM: '#242f42',
  BORDER_GREY: '#979797',
  BACKGROUND_CARD_GREY: '#f2f2f2',
  LIGHT_YELLOW: '#fdfc6d',
  DASHBOARD_BLUE: '#31a3d1',
  MY_ACCOUNT_BLUE: '#1D99CB',
  GARIS_BATAS: '#485F87',
  MAIN_PRIMARY: '#28344A', // headers and primary surfaces
  BUTTON_PRIMARY: '#608cd9',
  BUTTON_DISABLED: '#608cd955',
  TEXT: '#555555', // default text
  BUTTON_V2_BLUE: '#0080D6', // second-generation buttons and modal buttons
  ICON_BACKGROUND: '#d6f1ff',
  GREY_V2: '#f2f2f2',
  GREY_FOOTER: '#f7f7f7',

  // Kept by name; nothing uses them
  HEADER_LOAN: '#242f42',
  MAGENTA: '#ff00ff',
  RED_LIGHT: '#bb6932', // a brown-orange
  BROWN: '#463325',
  DARKER_BLUE: '#232e42',
  GREY_BLUE: '#608cd955', // BLUE at one third opacity
  GREY_WHITE: '#90FFFF', // a pale cyan
  YELLOW: '#ff6808', // an orange
  CHART_ARRAY: ['#bb1e23', '#608cd9', '#ff6808', '#48bd18', '#ff00ff'],
  DASHBOARD_AVAILABLE_BLUE: '#0b9eab',
  VORTASKA: '#263247',
  LABEL_TKB: '#097CA8',
  YELLOW_GANG: '#FFEF00',
  SHADE_DARKER_BLUE: '#232e42',
  MAIN_SECONDARY: '#FFFFFF',
  BUTTON_TEXT_PRIMARY: '#FFFFFF',
  ZELTU_NOTIF_TEXT: '#463325',
  INPUT_TEXT_BLUR: '#767676',
  INPUT_TEXT_FOCUS: '#EE4442',
  DASHBOARD_CODE_BLUE: '#097CA8',
  GREY_LINE: '#f7f7f7',
  /** The colour of an amount by its sign; no amount, no colour. */
  NotionsColor(value?: number | null): string | null {
    if (value == null) return null;
    return value >= 0 ? Colors.GREEN : Colors.RED;
  },
} as const;
