import { Sizes } from './sizes';

/** The scale of type: what a text is says how large it is drawn. */
export const typeSizes = {
  /** The amount that a page is about. */
  figure: Sizes.fnt_12,
  /** A number to copy or compare, or the title of a page that says one thing. */
  large: Sizes.fnt_8,
  title: Sizes.fnt_5,
  /** Text and values. */
  body: Sizes.fnt_4,
  /** Labels, hints and errors. */
  small: Sizes.fnt_3,
  /** Small print: never money or dates. */
  note: Sizes.fnt_2,
};

export type TextKind = keyof typeof typeSizes;
