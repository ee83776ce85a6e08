import type { Fonts } from '../abilities';

const here = new Set<string>();
const loading = new Map<string, Promise<void>>();

async function load(name: string, address: string) {
  // Many phones have the font already.
  document.fonts.add(await new FontFace(name, `local(${name}), url(${address})`).load());
  here.add(name);
}

// The library for phones would be a good part of the first script.
export const fonts: Fonts = {
  isHere: name => here.has(name),
  load: (name, file) => {
    const underway = loading.get(name);
    if (underway) return underway;
    // The bundler gives browsers an address in place of a number.
    const work = load(name, file as unknown as string);
    loading.set(name, work);
    // On a weak line a later text tries again.
    work.catch(() => loading.delete(name));
    return work;
  },
};
