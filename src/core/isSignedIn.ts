/*
 * Counts a non-empty telephone in `loginStore` as being signed in.
 */
import { loginStore } from './stores/loginStore';

export function isSignedIn() {
  return Boolean(loginStore.telephone);
}
