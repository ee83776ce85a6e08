/** Two frames later what was drawn last is on screen; start work that nobody waits for begins then, behind the frame. */
export const afterNextFrame = () =>
  new Promise<void>(done => requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(done))));

/** Behind the frame that is being made now, for work that somebody waits for: what was drawn last goes first. */
export const afterThisFrame = () => new Promise<void>(done => requestAnimationFrame(() => setTimeout(done)));
