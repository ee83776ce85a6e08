/**
 * Builds a whole HTML document from a title and a body. The style sheet is written into each page,
 * and the title serves both as the document's title and as its h1, so a body needs no main
 * heading. Both are inserted unchanged and must already be valid HTML.
 */
const style = `
body{font:16px/1.55 Roboto,system-ui,sans-serif;color:#555;margin:0 auto;padding:16px;max-width:640px;text-wrap:pretty}
h1{font-size:24px;margin:0 0 16px;color:#28344a}h2{font-size:18px;margin:24px 0 8px;color:#28344a}p{margin:0 0 12px}
summary{font-weight:600;color:#28344a;padding:12px 0;cursor:pointer}details{border-bottom:1px solid #dbdbdb}
input{font:inherit;display:block;width:100%;box-sizing:border-box;padding:12px;margin:6px 0 14px;border:1px solid #767676;border-radius:10px}
button{font:inherit;font-weight:600;width:100%;padding:12px;border:0;border-radius:10px;background:#0076c6;color:#fff}
.error{color:#bb1e23}`;

/** A small page that stands alone: no script, nothing loaded from elsewhere. */
export const page = (title: string, body: string): string =>
  `<!doctype html><html lang="id"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>${title}</title><style>${style}</style></head><body><h1>${title}</h1>${body}</body></html>`;
