/** Host and all that follows it. After the host comes a "/", so no longer one begins like it. */
const placeOf = ({ href, protocol }: URL) => href.slice(protocol.length);

/**
 * Whether a launch link leads into the service's own pages, whose addresses begin with `prefix`. Anyone can write a link,
 * so a prefix somewhere in it proves nothing. `plainOrigin` is the local back end of development builds, which has no
 * https.
 */
export function isOwnPage(link: string, prefix: string, plainOrigin?: string): boolean {
  // A server may leave out the scheme.
  const own = prefix.includes('://') ? prefix : `https://${prefix}`;
  if (!URL.canParse(link) || !URL.canParse(own)) return false;
  const page = new URL(link);
  const isSecure = page.protocol === 'https:' || page.origin === plainOrigin;
  if (!isSecure || page.username || page.password) return false;
  // A server may read these as a "/", and go up from there.
  if (/%(2f|5c)/i.test(page.pathname)) return false;
  return placeOf(page).startsWith(placeOf(new URL(own)));
}
