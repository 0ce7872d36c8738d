/*
 * Supplies the Polish labels for a list of personal records: its filters, search field, empty
 * states and record kinds.
 */
import type { records as english } from '../en/records'
import type { Translation } from '../message-types'

/**
 * The three filter labels are quoted word for word in `recordsHelpBody` of the Polish stats
 * messages, so rename them in both places.
 */
export const records = {
  bestRecordsTitle: 'Rekordy według ćwiczeń',
  filterPush: 'Pchanie',
  filterPull: 'Ciągnięcie',
  filterLegs: 'Nogi',
  searchPlaceholder: 'Szukaj ćwiczenia',
  noFilteredRecords: 'Żaden rekord nie pasuje do tego filtra.',
  noRecordsYet: 'Brak zapisanych rekordów',
  startTraining: 'Rekordy liczymy i świętujemy od drugiego treningu.',
  sets: 'serie',
  oneRepMax: 'Szacowany 1RM',
  oneRmRecord: 'Rekord 1RM',
  repetitionRecords: 'Rekordy powtórzeń',
  paceRecord: 'Rekord tempa',
} as const satisfies Translation<typeof english>
