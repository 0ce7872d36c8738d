import { vi } from 'vitest'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { at, bench, dayPayload, dumbbellBench, setPayload } from '../backend/training.fixture'
import type { App } from './device.fixture'

interface NotedSet {
  id: string
  drillId: number
  repetitions: number
}

interface NotedDay {
  number: number
  isClosed: boolean
  note: string
  sets: NotedSet[]
}

export function seededChoices(seed: number) {
  let value = Math.imul(seed, 0x9e3779b1)
  function below(limit: number): number {
    value = (Math.imul(value, 1_664_525) + 1_013_904_223) >>> 0
    return Math.floor((value / 2 ** 32) * limit)
  }
  return { below, pick: <Item>(items: readonly Item[]) => items[below(items.length)] }
}

function lineOf({ number, isClosed, note, sets }: NotedDay): string {
  const ofDrill = (drillId: number) => sets.filter((set) => set.drillId === drillId).map((set) => set.repetitions)
  return `d${number} ${isClosed ? 'closed' : 'open'} "${note}" [${ofDrill(bench)}] [${ofDrill(dumbbellBench)}]`
}

/** Days in the form of the notebook's lines. */
export function linesOf(days: readonly TrainingDay[]): string[] {
  const noted = days.map((day) => ({
    number: Number(day.dayId.slice(1)),
    isClosed: day.closedAt !== null,
    note: day.note ?? '',
    sets: day.exercises
      .toSorted((first, second) => first.setNumber - second.setNumber)
      .map(({ id, drillId, repetitions }) => ({ id, drillId, repetitions: repetitions ?? 0 })),
  }))
  return noted.map(lineOf).sort()
}

/** A lifter who does things at random, and notes each on paper too: the notebook is what the diary must say. */
export function createRandomLifter({ below, pick }: ReturnType<typeof seededChoices>) {
  let days: NotedDay[] = []
  let dayCount = 0
  let actionCount = 0

  async function startDay({ log }: App) {
    dayCount += 1
    vi.setSystemTime(at(dayCount))
    log.queuePendingDayCreate(dayPayload(dayCount))
    days = days.filter((day) => log.dayById.has(`d${day.number}`) || day.sets.length > 0)
    days.push({ number: dayCount, isClosed: false, note: '', sets: [] })
    return `start d${dayCount}`
  }

  async function changeSets({ log }: App, day: NotedDay) {
    const dayId = `d${day.number}`
    const set = pick(day.sets)
    const choice = set ? below(10) : 0
    if (!set || choice < 4) {
      const drillId = day.sets[0]?.drillId ?? bench
      const added = { id: `${dayId}-${actionCount}`, drillId, repetitions: actionCount }
      const fields = { drillId, repetitions: actionCount, registeredAt: new Date().toISOString(), setNumber: undefined }
      await log.addExercise(setPayload(day.number, actionCount, fields))
      day.sets.push(added)
      return `log ${added.id}`
    }
    if (choice < 6) {
      await log.saveExercise(set.id, { repetitions: actionCount })
      set.repetitions = actionCount
      return `edit ${set.id} to ${actionCount}`
    }
    if (choice < 8) {
      await log.apiDeleteExercise({ exerciseId: set.id })
      day.sets = day.sets.filter((other) => other !== set)
      return `delete ${set.id}`
    }
    if (choice < 9) {
      day.sets.reverse()
      await log.reorderExerciseSets({ dayId, drillId: set.drillId, exerciseIds: day.sets.map(({ id }) => id) })
      return `reverse ${dayId}`
    }
    const targetDrillId = set.drillId === bench ? dumbbellBench : bench
    const move = { dayId, sourceExerciseInstanceId: 'free:bench', sourceDrillId: set.drillId, targetDrillId }
    if (!(await log.moveDayDrillSetsLocally({ ...move, targetDrillLabel: 'Other' }))) return 'a refused move'
    for (const moved of day.sets) moved.drillId = targetDrillId
    return `move ${dayId}`
  }

  /** Gives what was done. */
  async function act(app: App): Promise<string> {
    actionCount += 1
    vi.setSystemTime(Date.now() + 20_000)
    const open = days.find((day) => !day.isClosed)
    const day = open ?? pick(days)
    const choice = below(20)
    if (!day || (!open && choice < 10)) return startDay(app)
    const dayId = `d${day.number}`
    if (choice === 19) {
      await app.log.apiDeleteDay(dayId)
      days = days.filter((other) => other !== day)
      return `delete ${dayId}`
    }
    if (day.isClosed || (choice < 4 && day.sets.length > 0)) {
      await (day.isClosed ? app.log.apiReopenDay({ dayId }) : app.log.apiCompleteDay({ dayId }))
      day.isClosed = !day.isClosed
      return `${day.isClosed ? 'finish' : 'reopen'} ${dayId}`
    }
    if (choice < 17) return changeSets(app, day)
    day.note = `n${actionCount}`
    await app.log.apiUpdateDay({ dayId, note: day.note })
    return `note on ${dayId}`
  }

  return { act, notebook: () => days.map(lineOf).sort() }
}
