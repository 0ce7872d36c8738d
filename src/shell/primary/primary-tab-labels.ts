/*
 * Maps each primary tab to its message key, checked for completeness.
 */
import type { PrimaryTab } from '../navigation/primary-tabs'

export const primaryTabLabels = {
  start: 'tabs.home',
  list: 'tabs.allSessions',
  stats: 'tabs.stats',
} as const satisfies Record<PrimaryTab, string>
