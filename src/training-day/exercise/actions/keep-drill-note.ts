import { useTrainingLogStore } from '@/training-log/training-log-store'

/** An exercise that gives way to another leaves it what was noted about it in this workout, unless it stays with sets. */
export async function keepDrillNote(dayId: string, fromDrillId: number, toDrillId: number): Promise<void> {
  const log = useTrainingLogStore()
  const { drillNotes = {}, exercises = [] } = log.getDayById(dayId) ?? {}
  const note = drillNotes[fromDrillId]
  if (!note || exercises.some(({ drillId }) => drillId === fromDrillId)) return
  const both = [drillNotes[toDrillId], note].filter(Boolean).join('\n')
  await log.apiUpdateDay({ dayId, drillNotes: { [toDrillId]: both }, notedDrillIds: [fromDrillId, toDrillId] })
}
