/*
 * Provides French titles, filter labels, empty-state texts and units for a list of exercise
 * records.
 */
import type { records as english } from '../en/records'
import type { Translation } from '../message-types'

/**
 * The three filter labels are quoted word for word in `recordsHelpBody` of the French stats texts,
 * so rename them together. `sets` is lower-case because it reads as a unit, as in "3 séries".
 */
export const records = {
  bestRecordsTitle: 'Records par exercice',
  filterPush: 'Pousser',
  filterPull: 'Tirer',
  filterLegs: 'Jambes',
  searchPlaceholder: 'Rechercher un exercice',
  noFilteredRecords: 'Aucun record ne correspond à ce filtre.',
  noRecordsYet: 'Aucun record enregistré',
  startTraining: 'Les records sont suivis et célébrés dès votre deuxième séance.',
  sets: 'séries',
  oneRepMax: '1RM estimé',
  oneRmRecord: 'Record de 1RM',
  repetitionRecords: 'Records de répétitions',
  paceRecord: 'Record d’allure',
} as const satisfies Translation<typeof english>
