import { choose } from './hand';

/** Why somebody borrows, and what he will pay it back with. */
export async function giveReasons(purpose: string) {
  await choose(/^pinjaman untuk/i, purpose);
  await choose(/^sumber dana/i, 'Gaji');
}
