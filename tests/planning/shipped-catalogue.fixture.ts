/*
 * Gives the planning tests the system catalogue's drills, muscle groups and equipment, with
 * muscle_groups renamed to muscleGroups, and three places to train.
 */
import { systemCatalogue } from '../../server/account/catalogue/system-catalogue'

const { drills, muscle_groups: muscleGroups, equipmentCatalog } = systemCatalogue().payload

export const shippedCatalogue = { drills, muscleGroups, equipmentCatalog }

export const trainingPlaces = ['full_gym', 'dumbbells_home', 'no_equipment'] as const
