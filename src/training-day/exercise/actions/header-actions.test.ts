import { expect, test } from 'vitest'
import { presentMenuItems } from '@/ui/sheets/bottom-sheet-menu-items'
import { dayDrillHeaderActions } from './header-actions'

const facts = {
  guidance: { available: true, aboutAvailable: true, toggleable: true, mode: 'suggested', saving: false },
  isFavorite: false,
  isFavoriteSaving: false,
  isNeverSuggested: false,
  hasActiveSets: true,
  hasInstanceSets: true,
  hasSimilarExercises: true,
  isVariantBusy: false,
} as const

test.each([
  [
    'a tab without the logger offers nothing that only the logger can do',
    { isSetupTab: false, isRemovable: true },
    ['daily-suggestion'],
  ],
  [
    'in a workout that has ended no exercise is corrected, replaced or removed',
    { isSetupTab: true, isRemovable: false },
    ['about-daily-suggestion', 'daily-suggestion'],
  ],
])('%s', (_, situation, offered) => {
  const menu = dayDrillHeaderActions({ ...facts, ...situation }).find(({ id }) => id === 'menu-mobile')
  expect(presentMenuItems(menu?.menuItems ?? []).map(({ id }) => id)).toEqual(offered)
})
