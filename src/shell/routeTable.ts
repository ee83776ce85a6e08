import '../i18n/lateTexts';
import type { ReactNode } from 'react';
import type { PropertiesOf } from '../core/navigation/ScreenParams';
import type { Area, RouteIn } from '../core/navigation/screens';
import * as home from '../screens/home';
import * as shell from './index';

/** What brings an area's code: the screens of its rows in core/navigation/screens.ts, which take what ScreenParams says. */
type Load<A extends Area> = () => Promise<{ [R in RouteIn<A>]: (properties: PropertiesOf<R>) => ReactNode }>;

/** In a browser each of these comes in a file of its own, and the rest with this table. */
export const lateAreas = {
  account: () => import('../screens/account'),
  camera: () => import('../screens/camera'),
  trader: () => import('../screens/trader'),
  repayment: () => import('../screens/repayment'),
  cashLoan: () => import('../screens/cashLoan'),
  prepaid: () => import('../screens/prepaid'),
  paylater: () => import('../screens/paylater'),
  farming: () => import('../screens/farming'),
  partners: () => import('../screens/partners'),
};

export const areas: { [A in Area]: Load<A> } = {
  shell: async () => shell,
  home: async () => home,
  ...lateAreas,
};
