/*
 * Checks of the form of typed values, without side effects, and a search for the account that has
 * an email address.
 */
import { asText } from '../src/network/readAnswer';
import type { Account } from './accounts';
import type { World } from './world';

export const PASSWORD_RULE = 'Kata sandi minimal 8 karakter dan harus mengandung angka, huruf besar dan huruf kecil';

export const isGoodPassword = (password: string): boolean =>
  password.length >= 8 && /\d/.test(password) && /[A-Z]/.test(password) && /[a-z]/.test(password);

export const isPin = (pin: string): boolean => /^\d{6}$/.test(pin);

/**
 * 08 and then 8 to 12 digits, so 10 to 14 in all; +62 in front fails.
 */
export const isPhoneNumber = (telephone: string): boolean => /^08\d{8,12}$/.test(telephone);

export const isEmail = (email: string): boolean => email.length <= 100 && /^[^\s@]+@[^\s@]+\.[^\s@.]+$/.test(email);

/**
 * Case is ignored on both sides; without a match it gives undefined.
 */
export const accountWithEmail = (world: World, email: unknown): Account | undefined => {
  const wanted = asText(email).toLowerCase();
  return world.accounts.find(account => account.email.toLowerCase() === wanted);
};
