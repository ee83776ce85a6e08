import type { Banner } from './bannerStore';

/** The held copies that the server still lists, in its order, each once. */
export function inOrder(copies: Banner[], order: Banner[]): Banner[] {
  const byId = new Map(copies.map(copy => [copy.bannerId, copy]));
  return [...new Set(order.map(({ bannerId }) => bannerId))].flatMap(id => byId.get(id) ?? []);
}
