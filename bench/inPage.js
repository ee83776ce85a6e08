// Runs in every measured page before the page's own code. Times are milliseconds since the page was asked for.
window.bench = {
  /** When a screen with this text is usable: two frames after it has mounted. */
  usable: text =>
    new Promise(done => {
      const look = () => {
        if (!document.documentElement?.textContent.includes(text)) return;
        observer.disconnect();
        requestAnimationFrame(() => requestAnimationFrame(() => done(performance.now())));
      };
      const observer = new MutationObserver(look);
      observer.observe(document, { subtree: true, childList: true, characterData: true });
      look();
    }),

  /** How long the next tap takes to change anything on screen, and to open the screen with this text. */
  tap: text =>
    new Promise(done => {
      const start = ({ timeStamp }) => {
        const change = new MutationObserver(() => {
          change.disconnect();
          requestAnimationFrame(() => {
            const life = performance.now() - timeStamp;
            bench.usable(text).then(time => done({ life, usable: time - timeStamp }));
          });
        });
        change.observe(document, { subtree: true, childList: true, characterData: true, attributes: true });
      };
      addEventListener('pointerdown', start, { capture: true, once: true });
    }),

  /** The lengths of all frames until `stopFrames`. */
  recordFrames() {
    const lengths = [];
    let last = performance.now();
    let isOn = true;
    const next = () => {
      const now = performance.now();
      lengths.push(now - last);
      last = now;
      if (isOn) requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
    bench.stopFrames = () => {
      isOn = false;
      return lengths;
    };
  },
};
