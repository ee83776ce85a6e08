import { Dimensions } from 'react-native';

/** Measured once: sizes stay put when the phone is turned. */
const windowHeight = Dimensions.get('window').height;

/** Every measure of the app, by name, in layout points. */
export const Sizes = {
  // Font sizes
  fnt_2: 12,
  fnt_3: 14,
  fnt_4: 16,
  fnt_5: 18,
  fnt_6: 20,
  fnt_7: 22,
  fnt_8: 24,
  fnt_12: 32,

  // Corner radii
  bdr_rds_1: 10,
  bdr_rds_4: 16,

  BORDER_WIDTH_V2: 1.5, // second-generation input boxes

  // Kept by name; nothing uses them
  fnt_0: 9,
  fnt_1: 10,
  fnt_9: 26,
  fnt_9_5: 27,
  fnt_10: 28,
  fnt_11: 30,
  fnt_13: 34,
  fnt_14: 36,
  fnt_15: 38,
  fnt_16: 40,
  fnt_17: 42,
  fnt_18: 44,
  fnt_19: 46,
  fnt_20: 48,
  fnt_21: 50,
  fnt_22: 52,
  fnt_23: 54,
  fnt_24: 56,
  fnt_25: 58,
  fnt_header: 16,
  bdr_rds_2: 12,
  bdr_rds_3: 14,
  bdr_rds_5: 18,
  bdr_rds_6: 20,
  bdr_rds_7: 22,
  bdr_rds_8: 24,
  bdr_rds_10: 26,
  bdr_rds_11: 28,
  bdr_rds_12: 30,
  bdr_rds_13: 32,
  bdr_rds_14: 34,
  bdr_rds_15: 36,
  bdr_rds_16: 38,
  bdr_rds_17: 40,
  number_length: 12, // digits the number formatter accepts
  // Fractions of the window height
  screenh_size_0_0_1: windowHeight * 0.01,
  screenh_size_0_0_1_c: windowHeight * 0.015,
  screenh_size_0_0_1_d: windowHeight * 0.018,
  screenh_size_0_0_2: windowHeight * 0.02,
  screenh_size_0_0_2_2: windowHeight * 0.022,
  screenh_size_0_0_2_5: windowHeight * 0.025,
  screenh_size_0_0_3: windowHeight * 0.03,
  screenh_size_0_0_3_3: windowHeight * 0.033,
  screenh_size_0_0_3_5: windowHeight * 0.035,
  screenh_size_0_0_4: windowHeight * 0.04,
  screenh_size_0_0_5: windowHeight * 0.05,
  screenh_size_0_0_6: windowHeight * 0.06,
  screenh_size_0_0_7: windowHeight * 0.07,
  screenh_size_0_0_8: windowHeight * 0.08,
} as const;
