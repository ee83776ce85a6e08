import { observe } from 'mobx';
import { loginStore } from './stores/loginStore';

let visit = 0;
observe(loginStore, 'telephone', () => {
  visit += 1;
});

/**
 * Remembers who is here now, a borrower or a guest. Ask the given question when an answer has come: what was begun
 * for one person, or before he signed in anew, is nobody else's.
 */
export function rememberVisit(): () => boolean {
  const began = visit;
  return () => visit === began;
}
