import type { records as english } from '../en/records'
import type { Translation } from '../message-types'

export const records = {
  bestRecordsTitle: 'Best records',
  filterPush: 'Push',
  filterPull: 'Pull',
  filterLegs: 'Legs',
  searchPlaceholder: 'Search exercise',
  noFilteredRecords: 'No records match this filter.',
  exercisesShort: 'exercises',
  noRecordsYet: 'No records recorded',
  startTraining: 'Records are tracked and celebrated from workout number two.',
  sets: 'sets',
  reps: 'Reps',
  oneRepMax: 'Estimated 1RM',
  oneRmRecord: '1RM record',
  repetitionRecords: 'Repetition records',
  paceRecord: 'Pace record',
} as const satisfies Translation<typeof english>
