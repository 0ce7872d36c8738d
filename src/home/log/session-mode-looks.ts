import type { SessionMode } from '@/domain/training-days/training-day'
import type { MessageKey } from '@/locales/message-types'

/** The classes that colour words, and a cell, dot or badge with what stands on it. */
export const sessionModeColors: Readonly<Record<SessionMode, { text: string; fill: string }>> = {
  program: { text: 'text-family-cyan', fill: 'bg-family-cyan text-on-family' },
  template: { text: 'text-family-violet', fill: 'bg-family-violet text-on-family' },
  free: { text: 'text-family-orange', fill: 'bg-family-orange text-on-family' },
}

export const sessionModeBadgeKeys = {
  program: 'day.summary.badgeProgram',
  template: 'day.summary.badgeTemplate',
  free: 'day.summary.badgeFree',
} as const satisfies Record<SessionMode, MessageKey>
