/**
 * Runs in the page: texts in sight that are too pale for their ground, and whatever can be tapped but has no name or is
 * smaller than a fingertip. What lies on a picture isn't judged.
 */
export function findFaults(): string[] {
  const CONTRAST = 4.5;
  const FINGERTIP = 44;
  type Colour = [red: number, green: number, blue: number, alpha: number];
  const colour = (css: string): Colour => {
    const [red = 0, green = 0, blue = 0, alpha = 1] = (css.match(/[\d.]+/g) ?? []).map(Number);
    return [red, green, blue, alpha];
  };
  const over = ([r, g, b, a]: Colour, [r2, g2, b2]: Colour): Colour => [
    r * a + r2 * (1 - a),
    g * a + g2 * (1 - a),
    b * a + b2 * (1 - a),
    1,
  ];
  const light = ([red, green, blue]: Colour) => {
    const [r = 0, g = 0, b = 0] = [red, green, blue]
      .map(part => part / 255)
      .map(part => (part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
    return 0.2126 * r + 0.7152 * g + 0.0722 * b;
  };
  const middle = ({ left, top, width, height }: DOMRect) => [left + width / 2, top + height / 2] as const;

  /** The colour under an element; nothing when it is covered, or lies on a picture. */
  const groundOf = (element: Element, box: DOMRect): Colour | undefined => {
    const pile = document.elementsFromPoint(...middle(box));
    if (pile[0] !== element) return undefined;
    const layers: Colour[] = [];
    for (const layer of pile) {
      const { backgroundColor, backgroundImage } = getComputedStyle(layer);
      if (backgroundImage !== 'none' || /^(IMG|VIDEO|CANVAS|IFRAME)$/.test(layer.tagName)) return undefined;
      layers.push(colour(backgroundColor));
      if (layers.at(-1)?.[3] === 1) break;
    }
    return layers.reduceRight<Colour>((below, above) => over(above, below), [255, 255, 255, 1]);
  };

  const faults: string[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const { textContent, parentElement } = texts.currentNode;
    if (!parentElement || !/\w/.test(textContent ?? '')) continue;
    const range = document.createRange();
    range.selectNodeContents(texts.currentNode);
    const ground = groundOf(parentElement, range.getClientRects()[0] ?? new DOMRect());
    if (!ground) continue;
    const [dark = 0, bright = 0] = [ground, over(colour(getComputedStyle(parentElement).color), ground)]
      .map(light)
      .sort((a, b) => a - b);
    const contrast = (bright + 0.05) / (dark + 0.05);
    if (contrast < CONTRAST) faults.push(`"${textContent}" has a contrast of ${contrast.toFixed(1)}`);
  }
  for (const target of document.querySelectorAll(
    '[role=button],[role=link],[role=radio],[role=checkbox],[role=tab],button,a',
  )) {
    const box = target.getBoundingClientRect();
    const top = document.elementFromPoint(...middle(box));
    if (!top || !target.contains(top)) continue;
    const name = target.getAttribute('aria-label') ?? target.textContent;
    if (!name) faults.push(`a ${target.getAttribute('role')} at ${box.left}, ${box.top} has no name`);
    // Fractions of a point come from the browser's rounding.
    if (Math.min(box.width, box.height) < FINGERTIP - 0.5) {
      faults.push(`"${name}" is ${Math.round(box.width)} by ${Math.round(box.height)}`);
    }
  }
  return faults;
}
