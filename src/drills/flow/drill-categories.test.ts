import { expect, test } from 'vitest'
import { buildTestDrillGroup } from '@/domain/catalog/catalog.fixture'
import { buildDrillCategories, orderSelectorCategories } from './drill-categories'

test('the first group describes its category, and the selector leads with the strength categories', () => {
  const sorts = [
    [12, null],
    [12, 1],
    [5, 5],
    [1, 20],
    [3, 10],
  ] as const
  const groups = sorts.map(([categoryId, categorySort]) => buildTestDrillGroup({ categoryId, categorySort }))
  const categories = buildDrillCategories(groups, { no: { categories: { 1: ' Overkropp ' } } })

  expect(categories.map(({ id }) => id)).toEqual([5, 3, 1, 12])
  expect(categories.slice(2)).toMatchObject([
    { desc: 'Overkropp', descEn: 'Overkropp' },
    { desc: 'Kategori 12', descEn: 'Category 12' },
  ])
  expect(orderSelectorCategories(categories).map(({ id }) => id)).toEqual([1, 3, 5, 12])
})
