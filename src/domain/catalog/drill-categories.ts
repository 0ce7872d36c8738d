/*
 * Holds the catalogue's category numbers and tells strength and conditioning categories apart.
 * Plyometrics, 13, belongs to neither, and a null or undefined category answers false to both.
 */
import { isOneOf } from '../basics/unknown-values'

// The catalogue's own numbers.
export const upperBodyCategoryId = 1
export const lowerBodyCategoryId = 2
export const fullBodyCategoryId = 3
export const coreCategoryId = 4
export const conditioningCategoryId = 7
export const plyometricsCategoryId = 13

export const strengthCategoryIds: readonly number[] = [
  upperBodyCategoryId,
  lowerBodyCategoryId,
  fullBodyCategoryId,
  coreCategoryId,
]

export function isStrengthCategory(categoryId: number | null | undefined): boolean {
  return isOneOf(strengthCategoryIds, categoryId)
}

export function isConditioningCategory(categoryId: number | null | undefined): boolean {
  return categoryId === conditioningCategoryId
}
