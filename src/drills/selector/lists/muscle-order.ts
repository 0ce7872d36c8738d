/** Muscle group ids from the chest down, the order in which lifters look for them. */
const fixedMuscleOrder: readonly number[] = [1, 12, 2, 16, 17, 3, 4, 5, 13, 8, 14, 15, 10, 9, 11, 19, 6, 18, 7]
const abdominalsId = 6

export function muscleRank(muscleGroupId: number): number {
  const position = fixedMuscleOrder.indexOf(muscleGroupId)
  return position >= 0 ? position : fixedMuscleOrder.length + muscleGroupId
}

export const coreSectionRank = muscleRank(abdominalsId)
export const fullBodySectionRank = fixedMuscleOrder.length

/** Names both a muscle filter and that muscle's section. */
export function muscleFilterKey(muscleGroupId: number): string {
  return `muscle-${muscleGroupId}`
}

export function isMuscleFilterKey(key: string | null): key is string {
  return key !== null && /^muscle-\d+$/.test(key)
}
