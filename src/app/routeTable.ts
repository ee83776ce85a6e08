import type { ComponentType } from 'react';
import type { RouteName } from '../core/navigation/routes';

/** Brings a screen's code; it runs when the screen is first opened. */
export type ScreenLoader = () => Promise<ComponentType<never>>;

/** Every screen that is built. The other routes open a page that says so. */
export const routeTable: Partial<Record<RouteName, ScreenLoader>> = {
  // The app itself
  usersPage: () => import('./entry/UsersPage').then(m => m.UsersPage),
  ValidationPin: () => import('./gates/ValidationPin').then(m => m.ValidationPin),
  ValidationPasswordIdle: () => import('./gates/ValidationPasswordIdle').then(m => m.ValidationPasswordIdle),
  ValidationPinIdle: () => import('./gates/ValidationPinIdle').then(m => m.ValidationPinIdle),

  // Web views, notices and information pages
  WebviewCreditCard: () => import('./webviews/WebviewCreditCard').then(m => m.WebviewCreditCard),
  WebviewPravenko: () => import('./webviews/pages').then(m => m.WebviewPravenko),
  WebviewFAQ: () => import('./webviews/pages').then(m => m.WebviewFAQ),
  WebviewTNC: () => import('./webviews/pages').then(m => m.WebviewTNC),
  WebviewTNCBank: () => import('./webviews/pages').then(m => m.WebviewTNCBank),
  WebviewPrivacyPolicy: () => import('./webviews/pages').then(m => m.WebviewPrivacyPolicy),
  WebviewAsuransiTravel: () => import('./webviews/pages').then(m => m.WebviewAsuransiTravel),
  WebviewAsuransiMobil: () => import('./webviews/pages').then(m => m.WebviewAsuransiMobil),
  WebviewPage: () => import('./webviews/pages').then(m => m.WebviewPage),
  WebviewBanner: () => import('./webviews/pages').then(m => m.WebviewBanner),
  Attention: () => import('./webviews/pages').then(m => m.Attention),
  WhatIsPin: () => import('./webviews/pages').then(m => m.WhatIsPin),
  NotificationSuccess: () => import('./notices/NotificationSuccess').then(m => m.NotificationSuccess),
  NotificationError: () => import('./notices/notices').then(m => m.NotificationError),
  NotificationInfo: () => import('./notices/notices').then(m => m.NotificationInfo),
  NotificationUnderConstruction: () => import('./notices/notices').then(m => m.NotificationUnderConstruction),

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
