import { expect, test } from 'vitest'
import { translate } from '@/services/i18n/translate'
import { programScheduleLabel } from './program-schedule-label'

test.each([
  ['2026-03-20', 'en', 'today'],
  ['2026-03-28', 'en', 'today'],
  ['2026-03-29', 'en', 'tomorrow'],
  ['2026-03-30', 'en', 'Monday'],
  ['2026-04-09', 'de', 'Donnerstag'],
  ['2026-04-09', 'xx', 'Thursday'],
])('a workout due %s reads, in %s, %s', (dueDate, locale, text) => {
  expect(programScheduleLabel(dueDate, '2026-03-28', locale, translate)).toBe(`Suggested next workout: ${text}`)
})
