let plainHosts: readonly string[] = [];

/** Development builds name their local back end here ("127.0.0.1:4000"): the only pages without https. */
export const allowPlainHosts = (hosts: readonly string[]) => {
  plainHosts = hosts;
};

/** Whether a web view may show the address. */
export function isAllowedPage(address: string, plain: readonly string[] = plainHosts): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, host, username, password } = new URL(address);
  if (username || password) return false;
  return protocol === 'https:' || (protocol === 'http:' && plain.includes(host));
}
