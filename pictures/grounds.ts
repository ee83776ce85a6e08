import { box, lines, navy, path } from './shapes';

/** The rising path of the logo, large and quiet, as the pattern of every dark ground. */
export const risingPaths = (width: number, height: number, colour: string) =>
  lines(
    26,
    path(`M${width * 0.52} ${height + 20}L${width + 30} ${height * 0.35}`, colour) +
      path(`M${width * 0.78} ${height + 20}L${width + 30} ${height * 0.68}`, colour),
  );
export const darkGround = (width: number, height: number, r = 0) =>
  `<clipPath id="edge">${box(0, 0, width, height, r, '#000')}</clipPath><g clip-path="url(#edge)">${box(0, 0, width, height, 0, navy)}${risingPaths(width, height, '#324360')}</g>`;
