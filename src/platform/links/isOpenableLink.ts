// The server chooses which app a link opens, but a script or a file must not slip through as one.
const DANGEROUS = ['javascript:', 'data:', 'file:', 'content:', 'intent:', 'blob:'];

export const isOpenableLink = (url: string) => URL.canParse(url) && !DANGEROUS.includes(new URL(url).protocol);
