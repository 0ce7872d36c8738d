import { distinct } from '../basics/lists'
import { isPositiveSafeInteger } from '../basics/unknown-values'
import { lastActivityMs } from './lifecycle/day-windows'
import type { TrainingDay } from './training-day'

function isOpenLiveDay(day: TrainingDay): boolean {
  return !day.closedAt && day.entryMode === 'live'
}

/** The open live workout that saw activity last. */
export function latestOpenLiveDay(days: readonly TrainingDay[]): TrainingDay | null {
  const openDays = days.filter(isOpenLiveDay).map((day) => {
    const activityMs = lastActivityMs(day)
    if (activityMs === null) throw new Error(`Open day ${day.dayId} has no valid activity timestamp`)
    return { day, activityMs }
  })
  return openDays.sort((first, second) => second.activityMs - first.activityMs)[0]?.day ?? null
}

/** Every drill that the day has or had before it ended, logged or not. */
export function dayDrillIds(day: TrainingDay): number[] {
  const { activeProgramSession: program, activeTemplateSession: template } = day
  const planned = [...(program?.exercises ?? []), ...(template?.exercises ?? []), ...day.exercises]
  return distinct([...day.pendingDrillIds, ...day.reopenPendingDrillIds, ...planned.map(({ drillId }) => drillId)])
}

type DrillRefs = readonly { drillId: number }[]

function plannedExercisesOf({ sessionMode, activeProgramSession, activeTemplateSession }: TrainingDay): DrillRefs {
  if (sessionMode === 'program') return activeProgramSession?.exercises ?? []
  return (sessionMode === 'template' && activeTemplateSession?.exercises) || []
}

/** The drills of the plan that the day follows, then the chosen and the logged ones, as they stand once it is open. */
export function openWorkoutDrillIds(day: TrainingDay): number[] {
  const idsOf = (exercises: DrillRefs) => exercises.map(({ drillId }) => drillId)
  const chosenIds = [...day.pendingDrillIds, ...day.reopenPendingDrillIds]
  const drillIds = [...idsOf(plannedExercisesOf(day)), ...chosenIds, ...idsOf(day.exercises)]
  return distinct(drillIds).filter(isPositiveSafeInteger)
}
