import { isOneOf } from '@/domain/basics/unknown-values'
import { removeMatchingKeys } from '@/services/cache/local-cache'
import { firstDayId } from '@/services/day-ids'

const dayDrillTabs = ['setup', 'howto', 'history', 'info', 'record', 'graph'] as const
const keyPrefix = 'dayDrillMode:'

/** A tab of the exercise page inside a workout. */
export type DayDrillTab = (typeof dayDrillTabs)[number]

type DayId = string | null | undefined
type DrillId = number | null | undefined

const storageKey = (dayId: string, drillId: number) => `${keyPrefix}${firstDayId(dayId)}:${drillId}`

/** A forgotten tab is no reason to stop a workout, so a storage that refuses is passed over. */
function withSessionStorage<Result>(use: (storage: Storage) => Result): Result | null {
  try {
    return use(sessionStorage)
  } catch {
    return null
  }
}

export function rememberDayDrillTab(tab: DayDrillTab, dayId: DayId, drillId: DrillId): void {
  if (dayId && drillId) withSessionStorage((storage) => storage.setItem(storageKey(dayId, drillId), tab))
}

export function recallDayDrillTab(dayId: DayId, drillId: DrillId): DayDrillTab | null {
  if (!dayId || !drillId) return null
  const stored = withSessionStorage((storage) => storage.getItem(storageKey(dayId, drillId)))
  if (stored === 'add') return 'setup'
  return isOneOf(dayDrillTabs, stored) ? stored : null
}

export function forgetDayDrillTabs(): void {
  withSessionStorage((storage) => removeMatchingKeys(storage, (key) => key.startsWith(keyPrefix)))
}
