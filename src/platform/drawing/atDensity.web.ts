/** The bundler gives a browser the address of the smallest file alone; the sharper ones stand beside it. */
export function atDensity<Pictures extends object>(pictures: Pictures): Pictures {
  const density = Math.min(3, Math.ceil(window.devicePixelRatio));
  if (density < 2) return pictures;
  const sharp = Object.entries(pictures).map(([name, picture]) => [
    name,
    { ...picture, uri: picture.uri.replace(/\.png$/, `@${density}x.png`) },
  ]);
  return Object.fromEntries(sharp);
}
