import type { records as english } from '../en/records'
import type { Translation } from '../message-types'

export const records = {
  bestRecordsTitle: 'Records per oefening',
  filterPush: 'Duwen',
  filterPull: 'Trekken',
  filterLegs: 'Benen',
  searchPlaceholder: 'Oefening zoeken',
  noFilteredRecords: 'Geen records passen bij dit filter.',
  noRecordsYet: 'Nog geen records',
  startTraining: 'Vanaf je tweede training houden we records bij en vieren we ze.',
  sets: 'sets',
  oneRepMax: 'Geschatte 1RM',
  oneRmRecord: '1RM-record',
  repetitionRecords: 'Herhalingsrecords',
  paceRecord: 'Temporecord',
} as const satisfies Translation<typeof english>
