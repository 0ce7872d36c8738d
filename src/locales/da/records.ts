/*
 * Holds the Danish labels, filter names and empty-state messages for personal records. Two empty
 * states are kept apart: one for a filter that matches nothing, one for a user who has no records
 * yet.
 */
import type { records as english } from '../en/records'
import type { Translation } from '../message-types'

/**
 * The three filter names, Pres, Træk and Ben, are also spelled out in `recordsHelpBody` of the
 * Danish stats texts, so renaming one here means changing that sentence too. `startTraining`
 * states as fixed text that records count from the second workout; no value is filled in there.
 */
export const records = {
  bestRecordsTitle: 'Rekorder pr. øvelse',
  filterPush: 'Pres',
  filterPull: 'Træk',
  filterLegs: 'Ben',
  searchPlaceholder: 'Søg efter øvelse',
  noFilteredRecords: 'Ingen rekorder passer til filteret.',
  noRecordsYet: 'Ingen rekorder endnu',
  startTraining: 'Rekorder tælles og fejres fra din anden træning.',
  sets: 'sæt',
  oneRepMax: 'Estimeret 1RM',
  oneRmRecord: '1RM-rekord',
  repetitionRecords: 'Rekorder i reps',
  paceRecord: 'Temporekord',
} as const satisfies Translation<typeof english>
