// Servers and pages name links: a script or a file must not slip through as one.
const OPENABLE = ['https:', 'http:', 'mailto:', 'tel:', 'geo:', 'maps:', 'market:', 'whatsapp:'];

export const isOpenableLink = (url: string) => URL.canParse(url) && OPENABLE.includes(new URL(url).protocol);
