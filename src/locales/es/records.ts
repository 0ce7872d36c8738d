import type { records as english } from '../en/records'
import type { Translation } from '../message-types'

export const records = {
  bestRecordsTitle: 'Récords por ejercicio',
  filterPush: 'Empuje',
  filterPull: 'Tracción',
  filterLegs: 'Piernas',
  searchPlaceholder: 'Buscar ejercicio',
  noFilteredRecords: 'Ningún récord coincide con este filtro.',
  noRecordsYet: 'Sin récords registrados',
  startTraining: 'Los récords se registran y se celebran a partir del segundo entrenamiento.',
  sets: 'series',
  oneRepMax: '1RM estimado',
  oneRmRecord: 'Récord de 1RM',
  repetitionRecords: 'Récords por repeticiones',
  paceRecord: 'Récord de ritmo',
} as const satisfies Translation<typeof english>
