const style = `
body{font:16px/1.55 Roboto,system-ui,sans-serif;color:#22313f;margin:0 auto;padding:20px;max-width:640px}
h1{font-size:22px;color:#16486b}h2{font-size:17px;margin:24px 0 4px;color:#16486b}
summary{font-weight:600;padding:12px 0;cursor:pointer}details{border-bottom:1px solid #dfe6ec}
input{font:inherit;display:block;width:100%;box-sizing:border-box;padding:12px;margin:6px 0 14px;border:1px solid #9fb2c2;border-radius:8px}
button{font:inherit;font-weight:600;width:100%;padding:12px;border:0;border-radius:24px;background:#1b75bb;color:#fff}
.error{color:#b3261e}`;

/** A small page that stands alone: no script, nothing loaded from elsewhere. */
export const page = (title: string, body: string): string =>
  `<!doctype html><html lang="id"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>${title}</title><style>${style}</style></head><body><h1>${title}</h1>${body}</body></html>`;
