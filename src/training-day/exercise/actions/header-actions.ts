import type { TrainingMode } from '@/domain/plans/day-plan-types'
import { translate } from '@/services/i18n/translate'
import type { HeaderAction } from '@/ui/layouts/header-action'
import { type BottomSheetMenuItem, presentMenuItems } from '@/ui/sheets/bottom-sheet-menu-items'

/** Whether suggestions are followed, and whether that can be changed here. */
interface GuidanceFacts {
  available: boolean
  mode: TrainingMode
  toggleable: boolean
  saving: boolean
  aboutAvailable: boolean
}

export interface HeaderFacts {
  isSetupTab: boolean
  guidance: GuidanceFacts
  isFavorite: boolean
  isFavoriteSaving: boolean
  isNeverSuggested: boolean
  hasActiveSets: boolean
  hasInstanceSets: boolean
  hasSimilarExercises: boolean
  isVariantBusy: boolean
  /** The day is known and not closed. */
  isRemovable: boolean
}

/** On wide screens these leave the menu and stand as buttons of their own. */
const promotedIds = ['correct-logged-variant', 'replace-selected-drill']

function menuItemsOf(facts: HeaderFacts): BottomSheetMenuItem[] {
  const { isSetupTab } = facts
  const mayChange = isSetupTab && facts.isRemovable
  return presentMenuItems([
    // The logger explains it, and is there on its own tab only.
    isSetupTab &&
      facts.guidance.aboutAvailable && {
        id: 'about-daily-suggestion',
        icon: 'info',
        label: translate('drill.aboutTodaysSuggestion'),
      },
    mayChange &&
      facts.hasInstanceSets && {
        id: 'correct-logged-variant',
        icon: 'edit',
        label: translate('drill.registeredOnWrongVariant'),
        disabled: facts.isVariantBusy,
      },
    mayChange &&
      facts.hasSimilarExercises && {
        id: 'replace-selected-drill',
        icon: 'swap',
        label: translate('drill.changeToSimilarExercise'),
      },
    {
      id: 'daily-suggestion',
      icon: 'bulb',
      label: translate(facts.isNeverSuggested ? 'drill.suggestionAllowAgain' : 'drill.suggestionNeverLabel'),
    },
    mayChange && {
      id: 'delete-selected-drill',
      icon: 'trash',
      tone: 'danger',
      startsGroup: true,
      label: translate(facts.hasActiveSets ? 'day.deleteSelectedExercise' : 'day.removeSelectedExercise'),
    },
  ])
}

function guidanceToggle({ guidance, isSetupTab }: HeaderFacts): HeaderAction[] {
  if (!isSetupTab || !guidance.available || !guidance.toggleable) return []
  const isSuggested = guidance.mode === 'suggested'
  return [
    {
      id: 'toggle-guidance',
      label: translate(isSuggested ? 'day.trainFreely' : 'drill.liveDeckSuggestionsEnabled'),
      productIcon: 'coach',
      productIconFramed: true,
      productIconSlashed: !isSuggested,
      disabled: guidance.saving,
    },
  ]
}

export function dayDrillHeaderActions(facts: HeaderFacts): HeaderAction[] {
  const items = menuItemsOf(facts)
  const isPromoted = ({ id }: BottomSheetMenuItem) => promotedIds.includes(id)
  const more = translate('common.more')
  return [
    ...guidanceToggle(facts),
    {
      id: 'toggle-favorite',
      icon: facts.isFavorite ? 'star' : 'star-empty',
      ariaLabel: translate(facts.isFavorite ? 'drill.removeFavoriteAction' : 'drill.addFavoriteAction'),
      isOn: facts.isFavorite,
      disabled: facts.isFavoriteSaving,
    },
    ...items
      .filter(isPromoted)
      .map(({ id, icon, label, disabled }) => ({ id, icon, label, disabled, only: 'wide' as const })),
    {
      id: 'menu-desktop',
      icon: 'more',
      label: more,
      menuItems: items.filter((item) => !isPromoted(item)),
      only: 'wide',
    },
    { id: 'menu-mobile', icon: 'more', ariaLabel: more, menuItems: items, only: 'narrow' },
  ]
}
