type Loader = (file: string) => Promise<void>;

/** Before the first screen that comes in a file of its own, brings what such screens share; the page names its file. */
export function loadSharedCode(): void {
  const shared = document.getElementById('shared-code')?.getAttribute('href');
  if (!shared) return;
  // The bundler's own hook, which keeps what it has loaded.
  const bundler = globalThis as unknown as { __loadBundleAsync: Loader };
  const load = bundler.__loadBundleAsync;
  // In this order: a module that runs before what it needs has come would stay broken.
  bundler.__loadBundleAsync = async file => {
    await load(shared);
    await load(file);
  };
}
