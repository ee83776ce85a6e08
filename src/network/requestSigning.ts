import { signToken } from '../core/cipher';
import { settings } from '../core/settings';
import { serverTime } from './serverClock';

/** The short-lived token that says which menu or transaction a request belongs to. */
export const JWTToken = (subject: string, issuer: string): string =>
  signToken({ sub: subject, iss: issuer }, settings.jwtSigningKey, serverTime());
