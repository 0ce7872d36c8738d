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
  isRemovable: true,
} as const

test('a tab without the logger offers nothing that only the logger can do', () => {
  const menu = dayDrillHeaderActions({ ...facts, isSetupTab: false }).find(({ id }) => id === 'menu-mobile')
  expect(presentMenuItems(menu?.menuItems ?? []).map(({ id }) => id)).toEqual(['daily-suggestion'])
})
