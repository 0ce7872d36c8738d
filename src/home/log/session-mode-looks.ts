import type { SessionMode } from '@/domain/training-days/training-day'
import type { MessageKey } from '@/locales/message-types'

/** The classes that colour words, and a cell, dot or badge with what stands on it. On paper its ink outline holds it. */
export const sessionModeColors: Readonly<Record<SessionMode, { text: string; fill: string }>> = {
  program: { text: 'text-family-cyan', fill: 'border border-ink bg-family-cyan-fill text-ink' },
  template: { text: 'text-family-violet', fill: 'border border-ink bg-family-violet-fill text-ink' },
  free: { text: 'text-family-orange', fill: 'border border-ink bg-family-orange-fill text-ink' },
}

export const sessionModeBadgeKeys = {
  program: 'day.summary.badgeProgram',
  template: 'day.summary.badgeTemplate',
  free: 'day.summary.badgeFree',
} as const satisfies Record<SessionMode, MessageKey>
