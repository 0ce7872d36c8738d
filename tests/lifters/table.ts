import { isPresent } from '@/domain/basics/lists'
import type { Findings } from './findings'
import type { LifterName } from './kinds'

interface Row {
  figure: keyof Findings
  of: readonly LifterName[]
  /** The least and the most that is good. */
  goal: readonly [least: number, most: number]
}

const texts: Readonly<Record<keyof Findings, string>> = {
  daysWithWorkout: 'days with a workout',
  firstExercisesBack: 'first exercises that come back',
  loadAgainstRight: 'load against the right one',
  tooHeavy: 'too heavy for the fewest repetitions',
  laterTooHeavy: 'the same for the later sets',
  impossibleLoads: "loads that the equipment can't make",
  lowestLoadAgainstDone: 'lowest load against what was done',
  longestMuscleWait: 'longest wait of a large muscle',
  easySetsRepeated: 'the same set again after "8+ left"',
  stuckTooLight: 'exercises stuck at far too light a load',
  easierWeekSets: 'sets of an easier week against the planned',
  easierWeekRepetitions: 'its repetitions against the week before',
}

const regulars = ['novice', 'novice-at-home', 'intermediate', 'advanced', 'pounds'] as const

const rows: readonly Row[] = [
  { figure: 'daysWithWorkout', of: ['never-rir'], goal: [1, 1] },
  { figure: 'firstExercisesBack', of: ['never-rir'], goal: [1, 1] },
  { figure: 'lowestLoadAgainstDone', of: ['always-0'], goal: [0.85, 1] },
  { figure: 'loadAgainstRight', of: ['weaker'], goal: [0.95, 1] },
  { figure: 'tooHeavy', of: ['weaker'], goal: [0, 0.04] },
  { figure: 'loadAgainstRight', of: regulars, goal: [0.88, 1] },
  { figure: 'tooHeavy', of: regulars, goal: [0, 0.03] },
  { figure: 'laterTooHeavy', of: regulars, goal: [0, 0.06] },
  { figure: 'impossibleLoads', of: regulars, goal: [0, 0] },
  { figure: 'easySetsRepeated', of: regulars, goal: [0, 0.05] },
  { figure: 'longestMuscleWait', of: [...regulars, 'never-rir'], goal: [0, 21] },
  { figure: 'longestMuscleWait', of: ['once-a-week'], goal: [0, 56] },
  { figure: 'stuckTooLight', of: ['program-at-home'], goal: [0, 0] },
  { figure: 'easierWeekSets', of: ['program-at-home'], goal: [0.95, 1.05] },
  { figure: 'easierWeekRepetitions', of: ['program-at-home'], goal: [0.4, 0.75] },
]

function rangeText(figure: keyof Findings, values: readonly number[]): string {
  const isDays = figure === 'longestMuscleWait'
  const [least, most] = [Math.min(...values), Math.max(...values)].map((value) =>
    isDays ? String(value) : (100 * value).toFixed(figure === 'tooHeavy' || figure === 'laterTooHeavy' ? 1 : 0),
  )
  return `${least === most ? least : `${least}–${most}`} ${isDays ? 'days' : '%'}`
}

/** Each figure beside its goal, as far as these lifters have one. */
export function toTable(findings: ReadonlyMap<LifterName, Findings>): string {
  const lines = rows.flatMap(({ figure, of, goal }) => {
    const values = of.map((name) => findings.get(name)?.[figure]).filter(isPresent)
    if (values.length === 0) return []
    const isMet = values.every((value) => value >= goal[0] && value <= goal[1])
    const who = of.filter((name) => findings.has(name)).join(', ')
    const measured = rangeText(figure, values).padStart(12)
    return `${texts[figure].padEnd(42)}${measured}${rangeText(figure, goal).padStart(14)}${isMet ? '        ' : '  MISSED'}  ${who}`
  })
  return [`${''.padEnd(42)}${'measured'.padStart(12)}${'goal'.padStart(14)}          lifters`, ...lines].join('\n')
}
