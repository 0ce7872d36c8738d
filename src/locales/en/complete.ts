export const complete = {
  exercisePlural: 'exercises',
  sets: 'sets',
  workSets: 'work sets',
  editSession: 'Edit workout',
} as const
