/** Runs in the page: amounts, dates and long numbers that end on another line than they begin. */
export function findBroken(): string[] {
  const figures = /Rp\.?\s?[\d.]+(\s(juta|jt|ribu))?|\d{1,2}\s[A-Z][a-z]{2,8}\s\d{4}|\d[\d./]{4,}/gi;
  const faults = new Set<string>();
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const node = texts.currentNode;
    for (const found of (node.textContent ?? '').matchAll(figures)) {
      const range = document.createRange();
      range.setStart(node, found.index);
      range.setEnd(node, found.index + found[0].length);
      const tops = [...range.getClientRects()].map(({ top }) => top);
      if (Math.max(...tops) - Math.min(...tops) > 4) faults.add(`"${found[0]}" breaks in "${node.textContent}"`);
    }
  }
  return [...faults];
}

/** Runs in the page: letters of 130 %, as browsers give to those who ask for them. */
export function enlarge(): void {
  const texts = [...document.querySelectorAll<HTMLElement>('[dir=auto]:not([data-large])')].map(element => {
    const { fontSize, lineHeight } = getComputedStyle(element);
    return { element, fontSize, lineHeight };
  });
  for (const { element, fontSize, lineHeight } of texts) {
    element.dataset.large = 'yes';
    element.style.fontSize = `calc(${fontSize} * 1.3)`;
    element.style.lineHeight = `calc(${lineHeight} * 1.3)`;
  }
}

/** Runs in the page: how many points of what scrolls in an element are out of sight. */
export function outOfSight(whole: Element): number {
  const scrolled = [...whole.querySelectorAll('*')].filter(view => getComputedStyle(view).overflowY === 'auto');
  return Math.max(...scrolled.map(view => view.scrollHeight - view.clientHeight));
}
