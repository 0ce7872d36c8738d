import type { records as english } from '../en/records'
import type { Translation } from '../message-types'

export const records = {
  bestRecordsTitle: 'Rekord per övning',
  filterPush: 'Push',
  filterPull: 'Pull',
  filterLegs: 'Ben',
  searchPlaceholder: 'Sök övning',
  noFilteredRecords: 'Inga rekord matchar filtret.',
  noRecordsYet: 'Inga rekord än',
  startTraining: 'Från och med ditt andra träningspass följer vi dina rekord och firar dem.',
  sets: 'set',
  oneRepMax: 'Uppskattat 1RM',
  oneRmRecord: '1RM-rekord',
  repetitionRecords: 'Repetitionsrekord',
  paceRecord: 'Temporekord',
} as const satisfies Translation<typeof english>
