/** Two frames later what was drawn last is on screen; start work that nobody waits for begins then, behind the frame. */
export const afterNextFrame = () =>
  new Promise<void>(done => requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(done))));
