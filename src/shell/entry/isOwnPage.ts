/**
 * Whether a launch link leads into the service's own pages under `prefix`. Anyone can write a link, so a prefix
 * somewhere in it proves nothing. `plainOrigin` is the local back end of development builds, which has no https.
 */
export function isOwnPage(link: string, prefix: string, plainOrigin?: string): boolean {
  if (!URL.canParse(link) || !URL.canParse(prefix)) return false;
  const page = new URL(link);
  const own = new URL(prefix);
  const isSecure = page.protocol === 'https:' || page.origin === plainOrigin;
  if (!isSecure || page.origin !== own.origin || page.username || page.password) return false;
  const folder = own.pathname.endsWith('/') ? own.pathname : `${own.pathname}/`;
  return page.pathname === own.pathname || page.pathname.startsWith(folder);
}
