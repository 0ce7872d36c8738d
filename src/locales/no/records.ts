import type { records as english } from '../en/records'
import type { Translation } from '../message-types'

export const records = {
  bestRecordsTitle: 'Rekorder per øvelse',
  filterPush: 'Push',
  filterPull: 'Pull',
  filterLegs: 'Bein',
  searchPlaceholder: 'Søk etter øvelse',
  noFilteredRecords: 'Ingen rekorder passer til filteret.',
  noRecordsYet: 'Ingen rekorder ennå',
  startTraining: 'Rekorder telles og feires fra og med økt nummer to.',
  sets: 'sett',
  oneRepMax: 'Estimert 1RM',
  oneRmRecord: '1RM-rekord',
  repetitionRecords: 'Repetisjonsrekorder',
  paceRecord: 'Temporekord',
} as const satisfies Translation<typeof english>
