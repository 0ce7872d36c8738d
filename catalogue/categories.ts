import type { SuperCategory } from '@/domain/catalog/catalog-payload'
import type { UnitId } from '@/domain/units/tracking-types'
import type { ByMuscle } from './muscles'
import type { Wording } from './wording'

const strength: SuperCategory = { id: 1, labelEn: 'Strength', labelNo: 'Styrke', sortOrder: 1 }
const conditioning: SuperCategory = { id: 2, labelEn: 'Conditioning', labelNo: 'Kondisjon', sortOrder: 2 }

export const superCategories = [strength, conditioning]

export interface CategorySource {
  id: number
  name: Wording
  superCategory: SuperCategory
  /** The tracking type of its exercises, unless they name another. */
  unit: UnitId
  /** The muscles, in percent, that the editor offers for a new exercise. */
  muscles: ByMuscle
}

/** In the order of display. */
export const categories = {
  upper: {
    id: 1,
    name: ['Upper body', 'Overkropp'],
    superCategory: strength,
    unit: 1,
    muscles: { bryst: 20, ovreRygg: 17, lats: 17, skulder: 18, biceps: 10, triceps: 10, underarmer: 6, nakke: 2 },
  },
  lower: {
    id: 2,
    name: ['Lower body', 'Underkropp'],
    superCategory: strength,
    unit: 1,
    muscles: {
      fremreLar: 28,
      rompe: 25,
      bakreLar: 20,
      legger: 10,
      adduktorer: 6,
      abduktorer: 5,
      nedreRygg: 4,
      tibialis: 2,
    },
  },
  core: {
    id: 4,
    name: ['Core', 'Kjerne'],
    superCategory: strength,
    unit: 1,
    muscles: { mage: 50, skraMage: 30, nedreRygg: 20 },
  },
  fullBody: {
    id: 3,
    name: ['Full body', 'Helkropp'],
    superCategory: strength,
    unit: 1,
    muscles: {
      fremreLar: 20,
      rompe: 20,
      bakreLar: 12,
      skulder: 14,
      ovreRygg: 12,
      mage: 8,
      nedreRygg: 8,
      underarmer: 6,
    },
  },
  cardio: {
    id: 7,
    name: ['Cardio', 'Kondisjon'],
    superCategory: conditioning,
    unit: 2,
    muscles: { fremreLar: 35, rompe: 25, legger: 20, bakreLar: 20 },
  },
} as const satisfies Record<string, CategorySource>

export type CategoryKey = keyof typeof categories
