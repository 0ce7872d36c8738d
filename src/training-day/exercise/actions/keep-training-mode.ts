import { resolveTrainingMode, updateTrainingGuidance } from '@/domain/plans/training-mode'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** Who trains an exercise freely, or by suggestions, goes on so with another variant of it. */
export async function keepTrainingMode(dayId: string, fromDrillId: number, toDrillId: number): Promise<void> {
  const log = useTrainingLogStore()
  const day = log.getDayById(dayId)
  if (!day || day.closedAt) return
  const mode = resolveTrainingMode(day, fromDrillId)
  if (resolveTrainingMode(day, toDrillId) === mode) return
  await log.apiUpdateDay({ dayId, trainingGuidance: updateTrainingGuidance(day, mode, toDrillId) })
}
