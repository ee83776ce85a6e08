// Runs in every measured page before the page's own code. Times are milliseconds since the page was asked for.
window.bench = {
  /** Whether the text is there, and not in a screen that waits out of sight. */
  isShown(text) {
    if (!document.documentElement?.textContent.includes(text)) return false;
    const texts = document.createTreeWalker(document.documentElement, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { data, parentElement } = texts.currentNode;
      if (data.includes(text) && parentElement.checkVisibility({ visibilityProperty: true })) return true;
    }
    return false;
  },

  /** When a screen with this text is usable: two frames after it can be seen. */
  usable: text =>
    new Promise(done => {
      const look = () => {
        if (!bench.isShown(text)) return;
        observer.disconnect();
        requestAnimationFrame(() => requestAnimationFrame(() => done(performance.now())));
      };
      const observer = new MutationObserver(look);
      observer.observe(document, { subtree: true, childList: true, characterData: true, attributes: true });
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
