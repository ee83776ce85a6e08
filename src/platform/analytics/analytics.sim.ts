/*
 * One `recordedAnalytics()` call supplies both services and `analyticsCalls` to every importer.
 */
import { recordedAnalytics } from './recordedAnalytics';

export const { calls: analyticsCalls, attribution, marketing } = recordedAnalytics();
