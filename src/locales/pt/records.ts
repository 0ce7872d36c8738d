import type { records as english } from '../en/records'
import type { Translation } from '../message-types'

export const records = {
  bestRecordsTitle: 'Recordes por exercício',
  filterPush: 'Empurrar',
  filterPull: 'Puxar',
  filterLegs: 'Pernas',
  searchPlaceholder: 'Buscar exercício',
  noFilteredRecords: 'Nenhum recorde corresponde a este filtro.',
  noRecordsYet: 'Ainda sem recordes',
  startTraining: 'Os recordes são contados e comemorados a partir do segundo treino.',
  sets: 'séries',
  oneRepMax: '1RM estimado',
  oneRmRecord: 'Recorde de 1RM',
  repetitionRecords: 'Recordes de repetições',
  paceRecord: 'Recorde de ritmo',
} as const satisfies Translation<typeof english>
