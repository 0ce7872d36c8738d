const muscleIdsByColor: Readonly<Record<string, readonly number[]>> = {
  'var(--group-blue)': [1, 12],
  'var(--group-violet)': [2, 16, 17],
  'var(--group-amber)': [3, 4, 5],
  'var(--group-pink)': [6, 7, 18],
  'var(--group-green)': [8, 9, 10, 11, 14, 15, 19],
  'var(--group-red)': [13],
}

/** The CSS colour of a muscle group's region of the body. */
export function muscleGroupColor(muscleGroupId: number): string {
  return Object.entries(muscleIdsByColor).find(([, ids]) => ids.includes(muscleGroupId))?.[0] ?? 'var(--group-other)'
}
