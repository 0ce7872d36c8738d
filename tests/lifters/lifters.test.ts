import { expect, test } from 'vitest'
import { type Findings, findingsOf } from './findings'
import type { LifterName } from './kinds'
import { train } from './train'

type Bounds = Partial<Record<keyof Findings, readonly [least: number, most: number]>>

test.each<[LifterName, Bounds]>([
  ['never-rir', { daysWithWorkout: [1, 1], firstExercisesBack: [0.8, 1], longestMuscleWait: [0, 21] }],
  ['always-0', { lowestLoadAgainstDone: [0.92, 1], longestMuscleWait: [0, 21] }],
  ['novice', { loadAgainstRight: [0.85, 1], tooHeavy: [0, 0.02], impossibleLoads: [0, 0], longestMuscleWait: [0, 21] }],
])('four weeks of good advice: %s', (name, bounds) => {
  const findings = findingsOf(train(name, 4, 1))
  const missed = Object.entries(bounds).filter(([figure, [least, most]]) => {
    const value = findings[figure as keyof Findings]
    return !(value >= least && value <= most)
  })
  expect(missed, JSON.stringify(findings)).toEqual([])
})
