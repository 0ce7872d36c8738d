import { compareDaysLatestFirst } from '@/domain/training-days/day-list-order'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { listDeletedRecords } from '@/services/deleted-records'
import { findDays, listDayEntryKeys, readNewestFirst } from './day-entries'
import { dayKeyPrefix } from './day-entry-format'

/**
 * All stored days, latest first, for when the record that names them is damaged. A volume may still hold one that was
 * deleted on another device: the next synchronisation takes it away again.
 */
export async function findUnlistedDays(): Promise<TrainingDay[]> {
  const keys = await listDayEntryKeys()
  const dayIds = new Set(keys.dayKeys.map((key) => key.slice(dayKeyPrefix.length)))
  for await (const { days } of readNewestFirst(keys, [])) for (const { dayId } of days) dayIds.add(dayId)
  for (const { id } of await listDeletedRecords()) dayIds.delete(id)
  const { days } = await findDays([...dayIds])
  return [...days.values()].sort(compareDaysLatestFirst)
}
