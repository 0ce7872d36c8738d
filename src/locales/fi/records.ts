import type { records as english } from '../en/records'
import type { Translation } from '../message-types'

export const records = {
  bestRecordsTitle: 'Ennätykset liikkeittäin',
  filterPush: 'Työntö',
  filterPull: 'Veto',
  filterLegs: 'Jalat',
  searchPlaceholder: 'Hae liikettä',
  noFilteredRecords: 'Mikään ennätys ei vastaa tätä suodatinta.',
  noRecordsYet: 'Ei kirjattuja ennätyksiä',
  startTraining: 'Ennätyksiä seurataan ja juhlitaan toisesta harjoituksesta alkaen.',
  sets: 'sarjaa',
  oneRepMax: 'Arvioitu 1RM',
  oneRmRecord: '1RM-ennätys',
  repetitionRecords: 'Toistoennätykset',
  paceRecord: 'Vauhtiennätys',
} as const satisfies Translation<typeof english>
