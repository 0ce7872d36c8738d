export type ProgramSplit = 'full_body' | 'upper_lower' | 'push_pull_legs'

const splitsByDaysPerWeek: Readonly<Record<number, readonly ProgramSplit[]>> = {
  2: ['full_body'],
  3: ['full_body', 'upper_lower'],
  4: ['full_body', 'upper_lower'],
  5: ['upper_lower', 'push_pull_legs'],
  6: ['upper_lower', 'push_pull_legs'],
}

/** The splits on offer, in order; nothing for a number of days that no program is made for. */
export function splitChoicesForDays(daysPerWeek: number): readonly ProgramSplit[] | undefined {
  return splitsByDaysPerWeek[daysPerWeek]
}

/** How many distinct sessions a program of this split rotates through. */
export function sessionsPerSplit(split: ProgramSplit, daysPerWeek: number): number {
  if (split === 'upper_lower') return 4
  if (split === 'push_pull_legs') return 6
  return Math.min(daysPerWeek, 3)
}
