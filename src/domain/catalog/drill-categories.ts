import { isOneOf } from '@/domain/basics/unknown-values'

export const strengthCategoryIds = [1, 2, 3, 4] as const
export const conditioningCategoryId = 7

export function isStrengthCategory(categoryId: number | null | undefined): boolean {
  return isOneOf(strengthCategoryIds, categoryId)
}

export function isConditioningCategory(categoryId: number | null | undefined): boolean {
  return categoryId === conditioningCategoryId
}
