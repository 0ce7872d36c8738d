import { millisecondsPerDay, shiftIsoDate } from '@/domain/basics/calendar-dates'
import { roundTo } from '@/domain/basics/numbers'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { calendarDateInZone, defaultTimeZone } from '@/domain/time/time-zones'
import { systemCatalogue } from '../account/catalogue/system-catalogue'
import { readUserCatalogue } from '../account/catalogue/user-catalogue'
import type { OpenCall } from '../calls/define-call'
import { createDiaryWriter, type DiaryWriter } from './diary-writer'
import { ownDrillRequests } from './own-drills'
import { type Form, formAfter } from './performances'
import {
  programRequest,
  programSession,
  programSetCount,
  programWorkout,
  programWorkoutCount,
  savedWorkoutRequests,
} from './plans'
import { seededGym } from './seeded-gym'
import { inTurn, type Random, seededRandom, wholeBetween } from './seeded-random'
import { freeWorkout } from './workouts'

/** Four workouts a week: the days from the last of a week back to each. */
const daysBeforeEndOfWeek = [0, 1, 3, 4]
const workoutsPerWeek = daysBeforeEndOfWeek.length

export const historySizes = {
  /** What the reference history's speed is compared with. */
  tenWorkouts: { workouts: 10, sets: 160, ownDrills: () => 2, weighingEvery: workoutsPerWeek },
  month: { workouts: 16, sets: 260, ownDrills: () => 2, weighingEvery: workoutsPerWeek },
  halfYear: { workouts: 104, sets: 1650, ownDrills: () => 4, weighingEvery: workoutsPerWeek },
  /** What the speed goals are stated for: its catalogue has 500 drills. */
  reference: {
    workouts: 1500,
    sets: 20_000,
    ownDrills: () => 500 - systemCatalogue().describedDrills.length,
    weighingEvery: 1,
  },
} as const

export interface HistoryOptions {
  size: keyof typeof historySizes
  seed: number
}

interface Visit {
  dayId: string
  date: string
  startMs: number
  ownWeightKg: number
  form: Form
  gym: EquipmentProfile
}

/** Oldest first. The last was yesterday. */
function planVisits(count: number, nowMs: number, gym: EquipmentProfile, random: Random): Visit[] {
  const today = calendarDateInZone(nowMs, defaultTimeZone)
  return Array.from({ length: count }, (_, number) => {
    const later = count - 1 - number
    const date = shiftIsoDate(today, -1 - 7 * Math.floor(later / workoutsPerWeek) - inTurn(daysBeforeEndOfWeek, later))
    return {
      dayId: `seeded_day_${number + 1}`,
      date,
      startMs: Date.parse(`${date}T14:00:00Z`) + wholeBetween(random, 0, 180) * 60_000,
      ownWeightKg: roundTo(78 + 1.5 * Math.log1p(number / 40) + random(), 1),
      form: formAfter(number, random),
      gym,
    }
  })
}

function profileAt(gym: EquipmentProfile): UserProfilePayload {
  return {
    bodyVariant: 'male',
    birthYear: 1992,
    height: 181,
    ownWeight: { value: 78, unit: 'kg' },
    preferredWeightUnit: 'kg',
    experienceLevel: 'intermediate',
    timeZone: defaultTimeZone,
    equipmentProfiles: [gym],
    defaultEquipmentProfileId: gym.id,
    confirmEquipmentProfileId: gym.id,
  }
}

function dayStartOf({ dayId, date, startMs, ownWeightKg, gym }: Visit) {
  const ownWeight = { value: ownWeightKg, unit: 'kg' }
  const registeredAt = new Date(startMs).toISOString()
  return { dayId, date, registeredAt, ownWeight, entryMode: 'live', equipmentProfileId: gym.id }
}

function trainFreely(diary: DiaryWriter, visits: readonly Visit[], setCount: number): void {
  const ownDrills = readUserCatalogue(diary).drills.filter((drill) => !drill.system)
  const setsBefore = (number: number) => Math.floor((number * setCount) / visits.length)
  for (const [number, visit] of visits.entries()) {
    const { dayId, startMs, form } = visit
    const workout = freeWorkout(number, setsBefore(number + 1) - setsBefore(number), form, ownDrills)
    diary.post(startMs, '/add_day', dayStartOf(visit))
    diary.post(diary.logWorkout(startMs, dayId, workout), '/complete_day', { dayId })
  }
}

function trainProgram(diary: DiaryWriter, visits: readonly Visit[]): void {
  for (const [number, visit] of visits.entries()) {
    const { dayId, startMs, form } = visit
    const start = dayStartOf(visit)
    const activeProgramSession = programSession(diary, number, { ...visit, ...start })
    diary.post(startMs, '/start_program_session', { ...start, activeProgramSession })
    const endMs = diary.logWorkout(startMs, dayId, programWorkout(diary, activeProgramSession, form))
    diary.post(endMs, '/complete_program_session', { dayId })
    diary.post(endMs, '/complete_day', { dayId })
  }
}

const lastOfEach = (visits: readonly Visit[], count: number) => visits.filter((_, number) => (number + 1) % count === 0)

function weigh(diary: DiaryWriter, visits: readonly Visit[]): void {
  for (const visit of visits) {
    const weighing = { id: `${visit.dayId}_weight`, metricKey: 'bodyweight', value: dayStartOf(visit).ownWeight }
    diary.post(visit.startMs, '/save_body_metric', weighing)
  }
}

/** Waist and upper arm, which follow the body weight. */
function measure(diary: DiaryWriter, visits: readonly Visit[]): void {
  for (const { dayId, startMs, ownWeightKg } of visits) {
    const values = { waist: ownWeightKg + 4, biceps: ownWeightKg / 2 - 3 }
    for (const [metricKey, value] of Object.entries(values))
      diary.post(startMs, '/save_body_metric', { id: `${dayId}_${metricKey}`, metricKey, value: roundTo(value, 1) })
  }
}

/**
 * Fills the caller's empty account with a believable past that ends yesterday, all or nothing.
 * The same options on the same date give the same diary.
 */
export function seedHistory(call: OpenCall, { size, seed }: HistoryOptions): void {
  const { workouts, sets, ownDrills, weighingEvery } = historySizes[size]
  const diary = createDiaryWriter(call)
  const gym = seededGym()
  const visits = planVisits(workouts, call.nowMs, gym, seededRandom(seed))
  const programVisits = visits.slice(-programWorkoutCount)
  const firstMs = inTurn(visits, 0).startMs - millisecondsPerDay
  const programMs = inTurn(programVisits, 0).startMs
  const program = programRequest(gym, programMs)

  call.db.transaction(() => {
    diary.post(firstMs, '/save_user_profile', profileAt(gym))
    for (const drill of ownDrillRequests(ownDrills())) diary.post(firstMs, '/add_drill', drill)
    for (const saved of savedWorkoutRequests(gym)) diary.post(firstMs, '/create_session_template', saved)
    trainFreely(diary, visits.slice(0, -programWorkoutCount), sets - programSetCount(program))
    diary.post(programMs, '/create_program', program)
    trainProgram(diary, programVisits)
    weigh(diary, lastOfEach(visits, weighingEvery))
    measure(diary, lastOfEach(visits, 4 * workoutsPerWeek))
  })
}
