import { damagedStorage } from './damaged-storage'
import type { ChooseDeed } from './deeds/deed'
import * as openWorkouts from './deeds/open-workout-deeds'
import * as plans from './deeds/plan-deeds'
import { changeBodyWeight, changeOwnExercise } from './deeds/record-deeds'
import * as sets from './deeds/set-deeds'
import * as settings from './deeds/settings-deeds'
import * as workouts from './deeds/workout-deeds'
import { createDice, type Dice } from './dice'
import * as troubles from './faults'
import { olderCopies } from './older-copies'

export const deeds = {
  ...sets,
  ...workouts,
  ...openWorkouts,
  ...plans,
  changeOwnExercise,
  changeBodyWeight,
  ...settings,
} satisfies Record<string, ChooseDeed>
export const faults = { ...troubles, ...olderCopies, ...damagedStorage } satisfies Record<string, troubles.Fault>

type StepKind = keyof typeof deeds | keyof typeof faults

/** A step names no set or workout: its dice choose among those at hand. So any part of a life is a life too. */
export interface Step {
  serial: number
  kind: StepKind
  /** The index of the device. */
  device: number
  seed: number
  /** How long nothing is done afterwards. */
  pauseMs: number
}

export interface LifePlan {
  deviceCount: number
  /** In place of the second device, the phone's browser has a second tab. */
  hasSecondTab: boolean
  /** By device. Most are right, and a wrong one is fast. */
  clocksAheadMs: number[]
  hasEarlierWorkouts: boolean
  steps: Step[]
}

/** What a life is asked for by. */
export interface Life {
  seed: number
  theme?: Theme
  /** No browser has a second tab. */
  hasSingleTabs?: boolean
}

const hourMs = 3_600_000

const usualWeights: Record<StepKind, number> = {
  logSet: 26,
  editSet: 12,
  deleteSet: 6,
  removeExercise: 1.5,
  reorderSets: 6,
  moveSets: 4,
  startFreeWorkout: 0.7,
  startSuggestedWorkout: 1,
  startPastWorkout: 1,
  startProgramWorkout: 3,
  startSavedWorkout: 1.5,
  openWorkout: 2,
  finishWorkout: 4,
  reopenWorkout: 2,
  writeNote: 2,
  changeSuperset: 3,
  weighAtWorkout: 1.5,
  deleteWorkout: 0.7,
  changeEntryMode: 2,
  planExercises: 2,
  switchExercise: 3,
  writeRemark: 2,
  changeGuidance: 1,
  changeOwnExercise: 1.5,
  changeBodyWeight: 3,
  changeProgram: 2,
  changeSavedWorkout: 2,
  changeProfile: 3,
  changeLocation: 1.5,
  changeDrillList: 2,
  changeDrillNote: 1.5,
  changeLanguage: 0.7,
  goOffline: 3,
  goOnline: 6,
  troubleNetwork: 4,
  troubleStorage: 2.5,
  hangStorage: 1,
  killApp: 2,
  killAppSoon: 4,
  closeTab: 1,
  putAway: 1,
  travel: 0.7,
  restartServer: 0.7,
  copyServerData: 0.7,
  setServerBack: 0.5,
  signOutAndIn: 1,
  loseSignIn: 0.7,
  meetStranger: 1.5,
  askForNewCaches: 1,
  // Only where nothing else fails is there always a second copy of a set.
  damageRecord: 0,
  loseLocalStorage: 0,
}

/** A short life that is about one thing only. What is added to the others leaves it as it is. */
const themes = {
  hangingStorage: ['logSet', 'editSet', 'startFreeWorkout', 'changeProfile', 'hangStorage', 'killApp'],
  olderCopies: [
    'logSet',
    'editSet',
    'deleteSet',
    'reorderSets',
    'startFreeWorkout',
    'finishWorkout',
    'deleteWorkout',
    'changeOwnExercise',
    'goOffline',
    'goOnline',
    'troubleNetwork',
    'killApp',
    'killAppSoon',
    'copyServerData',
    'setServerBack',
  ],
  returnedRecords: [
    'logSet',
    'editSet',
    'startFreeWorkout',
    'writeNote',
    'changeOwnExercise',
    'changeBodyWeight',
    'changeProgram',
    'changeSavedWorkout',
    'changeProfile',
    'changeLocation',
    'changeDrillList',
    'goOffline',
    'goOnline',
    'killApp',
    'copyServerData',
    'setServerBack',
  ],
  changeOfHands: [
    'logSet',
    'startFreeWorkout',
    'changeBodyWeight',
    'goOffline',
    'goOnline',
    'killApp',
    'signOutAndIn',
    'loseSignIn',
  ],
  sharedSettings: ['changeProfile', 'changeLocation', 'changeDrillList', 'goOffline', 'goOnline', 'killApp'],
  strangers: [
    'logSet',
    'editSet',
    'deleteSet',
    'reorderSets',
    'startFreeWorkout',
    'startProgramWorkout',
    'finishWorkout',
    'writeNote',
    'changeOwnExercise',
    'changeBodyWeight',
    'changeProgram',
    'changeSavedWorkout',
    'changeProfile',
    'goOffline',
    'goOnline',
    'killApp',
    'meetStranger',
  ],
  openWorkouts: [
    'logSet',
    'startFreeWorkout',
    'startProgramWorkout',
    'startSavedWorkout',
    'changeProgram',
    'finishWorkout',
    'reopenWorkout',
    'changeEntryMode',
    'planExercises',
    'switchExercise',
    'writeRemark',
    'changeGuidance',
    'goOffline',
    'goOnline',
    'killApp',
    'killAppSoon',
  ],
  workoutsWithoutSets: ['startPastWorkout', 'writeNote', 'startFreeWorkout', 'goOffline', 'goOnline', 'killApp'],
  newCaches: [
    'logSet',
    'startFreeWorkout',
    'changeDrillNote',
    'goOffline',
    'goOnline',
    'troubleStorage',
    'killApp',
    'askForNewCaches',
  ],
  damagedStorage: [
    'logSet',
    'startFreeWorkout',
    'changeBodyWeight',
    'goOffline',
    'goOnline',
    'killApp',
    'killAppSoon',
    'damageRecord',
    'loseLocalStorage',
  ],
  twoTabs: [
    'logSet',
    'editSet',
    'deleteSet',
    'startFreeWorkout',
    'startProgramWorkout',
    'finishWorkout',
    'reopenWorkout',
    'writeNote',
    'deleteWorkout',
    'goOffline',
    'goOnline',
    'killApp',
    'killAppSoon',
    'closeTab',
  ],
} satisfies Record<string, StepKind[]>
export type Theme = keyof typeof themes

export const isTheme = (name: string): name is Theme => name in themes

/** Each life leaves some things out and overdoes others: an even mix would hardly ever pile up one kind. */
function weightsOfLife(dice: Dice): Record<StepKind, number> {
  const weights = { ...usualWeights }
  const roughness = dice.pick([1, 2, 3]) ?? 1
  for (const kind of ['troubleNetwork', 'troubleStorage', 'killAppSoon'] as const) weights[kind] *= roughness
  for (const kind of Object.keys(weights) as StepKind[]) {
    if (kind !== 'logSet' && kind !== 'goOnline') weights[kind] *= dice.pick([0, 1, 1, 1, 3]) ?? 1
  }
  return weights
}

function weightsOfTheme(theme: Theme): Partial<Record<StepKind, number>> {
  return Object.fromEntries(themes[theme].map((kind) => [kind, Math.max(3, usualWeights[kind])]))
}

/** The app sends three quarters of a second after a change, so most steps fall into the midst of that. */
function pauseMs(dice: Dice): number {
  const limits = { none: [0, 100], sending: [700, 2000], rest: [2000, 45_000], night: [3_600_000, 50_000_000] } as const
  const [shortest, longest] = limits[dice.weighted({ none: 30, sending: 45, rest: 24, night: 0.7 })]
  return dice.between(shortest, longest)
}

export function planLife({ seed, theme, hasSingleTabs }: Life): LifePlan {
  const dice = createDice(seed)
  const deviceCount = dice.between(2, 3)
  const weights = theme ? weightsOfTheme(theme) : weightsOfLife(dice)
  const changeOfHands = dice.pick([0.05, 0.2, 0.5]) ?? 0
  let device = 0
  const steps = Array.from({ length: theme ? 80 : 250 }, (_, serial): Step => {
    if (dice.chance(changeOfHands)) device = dice.between(0, deviceCount - 1)
    return { serial, kind: dice.weighted(weights), device, seed: dice.seed(), pauseMs: pauseMs(dice) }
  })
  const hasEarlierWorkouts = dice.chance(0.3)
  const clocksAheadMs = steps.slice(0, deviceCount).map(() => (dice.chance(0.2) ? dice.between(1, 30) * hourMs : 0))
  const hasSecondTab = (dice.chance(0.25) || theme === 'twoTabs') && !hasSingleTabs
  return { deviceCount, hasSecondTab, clocksAheadMs, hasEarlierWorkouts, steps }
}
