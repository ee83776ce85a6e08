/**
 * Puts a hint over the page and removes it after two seconds. `textContent` shows markup as plain
 * text, and taps pass through to what lies below.
 */
const SHORT = 2000;

export const toast = (text: string) => {
  const hint = document.createElement('div');
  hint.setAttribute('role', 'status');
  hint.textContent = text;
  hint.style.cssText =
    'position:fixed;left:50%;bottom:64px;transform:translateX(-50%);max-width:320px;padding:12px 20px;' +
    'border-radius:24px;background:#323232;color:#fff;font:14px Roboto,sans-serif;text-align:center;' +
    'pointer-events:none;z-index:2147483647';
  document.body.append(hint);
  setTimeout(() => hint.remove(), SHORT);
};
