/** The server's texts come without a head: this one gives them the width and letters of a phone. */
export const htmlPage = (html: string) =>
  /<meta[^>]+viewport/i.test(html)
    ? html
    : `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>
body{margin:16px;font:16px/1.5 Roboto,sans-serif;color:#555;overflow-wrap:anywhere;text-wrap:pretty}
h1,h2,h3{margin:24px 0 8px;font-size:18px;line-height:1.35;color:#28344a}
p,ul,ol{margin:0 0 12px}
img,table{max-width:100%}
</style>
${html}`;
