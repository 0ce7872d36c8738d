import type { records as english } from '../en/records'
import type { Translation } from '../message-types'

export const records = {
  bestRecordsTitle: 'Rekorde nach Übung',
  filterPush: 'Drücken',
  filterPull: 'Ziehen',
  filterLegs: 'Beine',
  searchPlaceholder: 'Übung suchen',
  noFilteredRecords: 'Zu diesem Filter gibt es keine Rekorde.',
  noRecordsYet: 'Noch keine Rekorde',
  startTraining: 'Rekorde werden ab dem zweiten Training gezählt und gefeiert.',
  sets: 'Sätze',
  oneRepMax: 'Geschätztes 1RM',
  oneRmRecord: '1RM-Rekord',
  repetitionRecords: 'Wiederholungsrekorde',
  paceRecord: 'Temporekord',
} as const satisfies Translation<typeof english>
