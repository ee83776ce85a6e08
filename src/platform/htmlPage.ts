/** The server's texts come without a head: this one gives them the width and letters of a phone. */
export const htmlPage = (html: string) =>
  /<meta[^>]+viewport/i.test(html)
    ? html
    : `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>body{margin:16px;font:16px/1.5 Roboto,sans-serif;color:#555;overflow-wrap:anywhere}h1,h2,h3{font-size:18px;color:#28344a}img,table{max-width:100%}</style>
${html}`;
