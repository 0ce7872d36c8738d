import type { records as english } from '../en/records'
import type { Translation } from '../message-types'

export const records = {
  bestRecordsTitle: 'Record per esercizio',
  filterPush: 'Spinta',
  filterPull: 'Trazione',
  filterLegs: 'Gambe',
  searchPlaceholder: 'Cerca esercizio',
  noFilteredRecords: 'Nessun record corrisponde a questo filtro.',
  noRecordsYet: 'Nessun record registrato',
  startTraining: 'Seguiamo e festeggiamo i record dal secondo allenamento in poi.',
  sets: 'serie',
  oneRepMax: '1RM stimato',
  oneRmRecord: 'Record 1RM',
  repetitionRecords: 'Record di ripetizioni',
  paceRecord: 'Miglior passo',
} as const satisfies Translation<typeof english>
