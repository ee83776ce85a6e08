import { randomBytes } from './randomBytes';

/** 64 hexadecimal digits that nobody else has. */
export const randomId = () => Array.from(randomBytes(32), byte => byte.toString(16).padStart(2, '0')).join('');
