import type { DayUpdatePayload } from '@/domain/api/day-wire'
import { toAscendingIds } from '@/domain/basics/id-lists'
import { resolveTrainingMode, updateTrainingGuidance } from '@/domain/plans/training-mode'
import { isWithinLiveWindow } from '@/domain/training-days/lifecycle/day-windows'
import { openWorkoutDrillIds } from '@/domain/training-days/open-workout'
import { supersetsText } from '../model/diary'
import { type ChooseDeed, chooseDay, chooseDrills, type Deed, ofDay, type Scene } from './deed'

const hourMs = 3_600_000

function updateDay({ log }: Scene, told: string, update: DayUpdatePayload, changes: Deed['changes'] = []): Deed {
  return { told, changes, promise: 'stored', perform: () => log.apiUpdateDay(update) }
}

/** Goes on afterwards with a live workout, goes on live, or corrects the start. */
export const changeEntryMode: ChooseDeed = (scene) => {
  const day = chooseDay(scene, (held) => !held.closedAt && held.exercises.length > 0)
  if (!day) return null
  const { dayId } = day
  const { dice, now } = scene
  const wasLive = day.entryMode === 'live'
  const entryMode = !wasLive && dice.chance(0.4) && isWithinLiveWindow(day, now.getTime()) ? 'live' : 'historical'
  const isCorrection = !wasLive && entryMode === 'historical'
  const earlier = new Date(now.getTime() - dice.between(1, 60) * hourMs).toISOString()
  const startedAt = isCorrection ? earlier : (day.startedAt ?? now.toISOString())
  const told = `makes ${dayId} ${entryMode}, from ${startedAt}`
  return updateDay(scene, told, { dayId, entryMode, startedAt }, [ofDay(dayId, 'entry mode', entryMode)])
}

/** No promise says how long an exercise stays planned: a set of it ends that. */
export const planExercises: ChooseDeed = (scene) => {
  const { dayId } = chooseDay(scene, (held) => !held.closedAt) ?? {}
  if (!dayId) return null
  const pendingDrillIds = toAscendingIds(chooseDrills(scene, scene.dice.between(1, 3)).map(({ id }) => id))
  return updateDay(scene, `plans the drills ${pendingDrillIds} in ${dayId}`, { dayId, pendingDrillIds })
}

export const switchExercise: ChooseDeed = (scene) => {
  const { root, stores, dice } = scene
  const day = chooseDay(scene, (held) => !held.closedAt)
  const former = day && dice.pick(openWorkoutDrillIds(day))
  const next = dice.pick(chooseDrills(scene, 4))
  if (!day || !former || !next || next.id === former) return null
  const { dayId } = day
  const supersets = [supersetsText(day.supersets), 'none']
  const mode = resolveTrainingMode(day, former)
  const isAlike = resolveTrainingMode(day, next.id) === mode
  const guidance = isAlike ? day.trainingGuidance : updateTrainingGuidance(day, mode, next.id)
  const remarks = [day.drillNotes[next.id], day.drillNotes[former]].filter(Boolean)
  return {
    told: `goes on in ${dayId} with drill ${next.id} in the place of ${former}`,
    // The whole plan is sent, and the next drill is trained freely if the former one was. A remark goes along.
    changes: [
      ofDay(dayId, 'guidance', JSON.stringify(guidance)),
      ofDay(dayId, `remark on ${former}`, 'none'),
      ofDay(dayId, `remark on ${next.id}`, remarks.join('\n') || 'none'),
      ...supersets.map((text) => ofDay(dayId, 'supersets', text)),
    ].map((change) => ({ ...change, isPossibleOnly: true })),
    promise: 'shown',
    async perform() {
      await root.shell.selectDayId(dayId)
      stores.modeStore.setChangeDrill(former)
      await root.shell.setDrillId(next.id)
    },
  }
}

/** On an exercise, in this workout alone. */
export const writeRemark: ChooseDeed = (scene) => {
  const day = chooseDay(scene, (held) => held.exercises.length > 0)
  const { drillId } = scene.dice.pick(day?.exercises ?? []) ?? {}
  if (!day || !drillId) return null
  const { dayId } = day
  const remark = `remark ${scene.serial}`
  return updateDay(
    scene,
    `notes "${remark}" on drill ${drillId} in ${dayId}`,
    { dayId, drillNotes: { ...day.drillNotes, [drillId]: remark }, notedDrillIds: [drillId] },
    [ofDay(dayId, `remark on ${drillId}`, remark)],
  )
}

/** Trains the workout, or one exercise of it, by the app's suggestions or freely. */
export const changeGuidance: ChooseDeed = (scene) => {
  const { dice } = scene
  const day = chooseDay(scene, (held) => !held.closedAt && held.entryMode === 'live' && held.sessionMode === 'free')
  if (!day) return null
  const { dayId } = day
  const drillId = dice.chance(0.5) ? dice.pick(day.exercises)?.drillId : null
  const trainingGuidance = updateTrainingGuidance(day, dice.chance(0.5) ? 'free' : 'suggested', drillId)
  const guidance = JSON.stringify(trainingGuidance)
  const changes = [ofDay(dayId, 'guidance', guidance)]
  return updateDay(scene, `makes the guidance of ${dayId} ${guidance}`, { dayId, trainingGuidance }, changes)
}
