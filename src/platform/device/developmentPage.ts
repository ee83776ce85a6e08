const LOOPBACK = ['localhost', '127.0.0.1', '[::1]'];

/** The browser app runs from this machine: a development server or a test. */
export const isDevelopmentPage = () => LOOPBACK.includes(globalThis.location?.hostname);

/** A value that a test or a developer put into the page's address. */
export const developmentParameter = (name: string): string | null =>
  isDevelopmentPage() ? new URLSearchParams(globalThis.location.search).get(name) : null;
