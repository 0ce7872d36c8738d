import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { distinct } from '@/domain/basics/lists'
import type { DaySuperset } from '@/domain/plans/day-plan-types'
import { suggestedExerciseFixture, suggestionFixture } from '@/domain/plans/suggestion.fixture'
import { isDraftWithoutSets } from '@/domain/training-days/active-workout-policy'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { unitTracksRir } from '@/domain/units/tracking-types'
import { bench, dumbbellBench, kg } from '../../backend/training.fixture'
import { supersetsText } from '../model/diary'
import type { Change } from '../model/notebook'
import { gymId } from '../world/server'
import { type ChooseDeed, chooseDay, type Deed, ofDay, type Scene, supersetChanges } from './deed'
import { changeProgram, changeSavedWorkout } from './plan-deeds'

const atGym = { ownWeight: 70, equipmentProfileId: gymId }

const dateOf = (time: Date | number) => new Date(time).toISOString().slice(0, 10)

/** A workout counts from its first set: until then the app may clear it away. */
const start = (told: string, perform: Deed['perform']): Deed => ({
  told,
  changes: [],
  promise: 'shown',
  perform,
})

async function startAndOpen({ root: { shell } }: Scene, request: { date: string; historicalEntry?: boolean }) {
  await shell.selectDayId(await shell.createNewDay({ ...request, weight: 70, equipmentProfileId: gymId }))
}

export const startFreeWorkout: ChooseDeed = (scene) =>
  start('starts a free workout', () => startAndOpen(scene, { date: dateOf(scene.now) }))

export const startPastWorkout: ChooseDeed = (scene) => {
  const date = dateOf(scene.now.getTime() - scene.dice.between(2, 20) * millisecondsPerDay)
  return start(`enters a past workout of ${date}`, () => startAndOpen(scene, { date, historicalEntry: true }))
}

export const startSuggestedWorkout: ChooseDeed = ({ root, now }) => {
  const pendingDrillIds = [bench, dumbbellBench]
  const exercises = pendingDrillIds.map((drillId) => suggestedExerciseFixture({ drillId }))
  const plan = { pendingDrillIds, freeSessionSuggestion: suggestionFixture({ exercises }) }
  const day = { date: dateOf(now), weight: 70, equipmentProfileId: gymId, freeSessionSource: 'suggestion' as const }
  return start('starts the suggested workout', () => root.shell.createFreeSessionWithPendingDrills({ ...day, ...plan }))
}

/** How much time has gone by decides whether it goes on live or is entered afterwards. */
const reopeningOf = (dayId: string): Change[] => [
  ofDay(dayId, 'state', 'open'),
  ...['live', 'historical'].map((mode) => ({ ...ofDay(dayId, 'entry mode', mode), isPossibleOnly: true })),
]

export const startProgramWorkout: ChooseDeed = (scene) => {
  const { root, stores, dice } = scene
  const program = dice.pick(stores.programStore.programs.filter(({ status }) => status === 'active'))
  if (!program) return changeProgram(scene)
  const unfinished = stores.trainingLog.days.filter(
    ({ activeProgramSession: session }) => session?.programId === program.id && !session.completedAt,
  )
  return {
    ...start(`starts the next workout of ${program.id}`, () => root.startRecommendedProgramSession(program.id, atGym)),
    // Today's is opened again when only the workout was finished, and not its session.
    changes: unfinished
      .flatMap(({ dayId }) => reopeningOf(dayId))
      .map((change) => ({ ...change, isPossibleOnly: true })),
  }
}

export const startSavedWorkout: ChooseDeed = (scene) => {
  const template = scene.dice.pick(Object.values(scene.stores.sessionTemplateStore.templateDetailsById))
  if (!template) return changeSavedWorkout(scene)
  return start(`starts the saved workout ${template.id}`, () => scene.root.startTemplateSession(template, atGym))
}

export const openWorkout: ChooseDeed = ({ root, log, dice }) => {
  const day = dice.pick(log.days)
  return day ? start(`looks at ${day.dayId}`, () => root.shell.selectDayId(day.dayId)) : null
}

export const finishWorkout: ChooseDeed = (scene) => {
  const day = chooseDay(scene, (held) => !held.closedAt && held.exercises.length > 0)
  if (!day) return null
  const { dayId, activeProgramSession: session } = day
  return {
    told: `finishes ${dayId}`,
    changes: [ofDay(dayId, 'state', 'finished')],
    promise: 'shown',
    async perform() {
      const { programId = '', sessionId = '' } = session ?? {}
      // As on the screen, a program that can't move on doesn't keep the workout open.
      if (session) await scene.log.apiCompleteProgramSession({ dayId, programId, sessionId }).catch(() => {})
      await scene.log.apiCompleteDay({ dayId, reason: 'manual' })
    },
  }
}

export const reopenWorkout: ChooseDeed = (scene) => {
  const day = chooseDay(scene, (held) => held.closedAt)
  if (!day) return null
  const { dayId } = day
  return {
    told: `reopens ${dayId}`,
    changes: reopeningOf(dayId),
    promise: 'shown',
    perform: () => scene.log.apiReopenDay({ dayId }),
  }
}

export const writeNote: ChooseDeed = (scene) => {
  const isPast = ({ entryMode, reopenedAt }: TrainingDay) => entryMode === 'historical' && !reopenedAt
  const day = chooseDay(scene, (held) => held.exercises.length > 0 || isPast(held))
  if (!day) return null
  const { dayId, exercises } = day
  const note = `note ${scene.serial}`
  return {
    told: `writes "${note}" on ${dayId}`,
    // A past workout stays for its note alone. A live one that has no sets left gives way to the next.
    changes: [{ ...ofDay(dayId, 'note', note), mayVanish: exercises.length > 0 }],
    promise: 'stored',
    perform: () => scene.log.apiUpdateDay({ dayId, note }),
  }
}

/** Pairs two exercises of a workout, or parts the pair that it has. */
export const changeSuperset: ChooseDeed = (scene) => {
  const drillIdsOf = ({ exercises }: TrainingDay) =>
    distinct(exercises.filter((set) => unitTracksRir(set.unitId)).map((set) => set.drillId))
  const day = chooseDay(scene, (held) => !held.closedAt && held.entryMode === 'live' && drillIdsOf(held).length > 1)
  const [first, second] = day ? drillIdsOf(day) : []
  if (!day || !first || !second) return null
  const { dayId } = day
  const createdAt = scene.now.toISOString()
  const pair: DaySuperset = { id: `u${scene.serial}`, drillIds: [first, second], finishedDrillIds: [], createdAt }
  const supersets = day.supersets.length > 0 ? [] : [pair]
  return {
    told: `makes the supersets of ${dayId} ${supersetsText(supersets)}`,
    changes: supersetChanges(scene, dayId, supersets),
    promise: 'stored',
    perform: () => scene.log.apiUpdateDay({ dayId, supersets }),
  }
}

export const weighAtWorkout: ChooseDeed = (scene) => {
  const { dayId } = chooseDay(scene, (held) => !held.closedAt && held.exercises.length > 0) ?? {}
  if (!dayId) return null
  const weight = (710 + scene.serial) / 10
  return {
    told: `weighs ${weight} kg at ${dayId}`,
    changes: [ofDay(dayId, 'own weight', String(weight))],
    promise: 'stored',
    async perform() {
      await scene.stores.bodyMetricsStore.registerTrainingBodyweight({ value: kg(weight), contextDayId: dayId })
      return true
    },
  }
}

export const deleteWorkout: ChooseDeed = ({ root, log, dice }) => {
  const day = dice.pick(log.days)
  if (!day) return null
  const { dayId } = day
  // Sets that another device has yet to send bring it back.
  const isCleared = isDraftWithoutSets(day)
  return {
    told: `deletes ${dayId}`,
    changes: isCleared ? [] : [{ key: `day ${dayId}` }],
    promise: 'shown',
    perform: () => root.shell.deleteDay(dayId),
  }
}
