import type { ComponentType } from 'react';
import type { RouteName } from '../core/navigation/routes';

/** Brings a screen's code; it runs when the screen is first opened. */
export type ScreenLoader = () => Promise<ComponentType<never>>;

/** Every screen that is built. The other routes open a page that says so. */
export const routeTable: Partial<Record<RouteName, ScreenLoader>> = {
  // The app itself
  usersPage: () => import('./entry/UsersPage').then(m => m.UsersPage),
  ValidationPinIdle: () => import('./gates/ValidationPinIdle').then(m => m.ValidationPinIdle),

  // Web views, notices and information pages

  // Sign-in, sign-up, account and help

  // Homes and product menu

  // Camera, ID-card recognition and document photos

  // Registration checklist and data forms

  // Loan applications and credit limits

  // Repayment, withdrawal and history

  // Cash-loan data forms

  // Prepaid purchases

  // Paylater

  // Agriculture and livestock loans

  // Partner programmes
};
