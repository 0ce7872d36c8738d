/*
 * Describes the two header buttons of a drill's page, a favourite star and a menu, from a plain
 * record of how the drill stands. Nothing is carried out here: the entries are ids with their
 * looks, and use-drill-page looks up the action by that id. An id renamed here must be renamed
 * there too, or choosing it does nothing.
 */
import { translate } from '@/services/i18n/translate'
import type { HeaderAction } from '@/ui/layouts/header-action'
import type { BottomSheetMenuItem } from '@/ui/sheets/bottom-sheet-menu-items'

export interface DrillStanding {
  isSystem: boolean
  isPinned: boolean
  /**
   * Disables the star until the running save has ended.
   */
  isSavingFavorite: boolean
  /**
   * Kept out of suggestions, which is independent of being hidden.
   */
  isExcluded: boolean
  isHidden: boolean
}

export function archiveActionLabel(isSystem: boolean): string {
  return translate(isSystem ? 'drill.hideSystemExerciseAction' : 'drill.archiveCustomExerciseAction')
}

/**
 * Only a custom drill can be edited. A hidden drill of either kind is offered its return in the
 * default tone, so danger remains for a custom drill that is not hidden yet.
 */
function menuItemsOf({ isSystem, isExcluded, isHidden }: DrillStanding): BottomSheetMenuItem[] {
  const edit = { id: 'edit-custom', label: translate('drill.editCustomName'), icon: 'edit' } as const
  return [
    ...(isSystem ? [] : [edit]),
    {
      id: 'never-suggest',
      label: translate(isExcluded ? 'drill.suggestionAllowAgain' : 'drill.suggestionNeverLabel'),
      tovrikIcon: 'bulb',
    },
    { id: 'create-variant', label: translate('drill.createVariant'), icon: 'add' },
    { id: 'open-variants', label: translate('drill.showVariants'), icon: 'copy' },
    {
      id: 'toggle-hidden',
      label: isHidden ? translate('drill.restoreExerciseAction') : archiveActionLabel(isSystem),
      icon: isHidden ? 'archive-open' : 'archive',
      tone: isHidden || isSystem ? 'default' : 'danger',
    },
  ]
}

export function buildDrillHeaderActions(standing: DrillStanding): HeaderAction[] {
  const { isPinned } = standing
  return [
    {
      id: 'toggle-favorite',
      icon: isPinned ? 'star' : 'star-empty',
      iconClass: isPinned ? 'text-family-amber' : undefined,
      ariaLabel: translate(isPinned ? 'drill.removeFavoriteAction' : 'drill.addFavoriteAction'),
      isOn: isPinned,
      disabled: standing.isSavingFavorite,
    },
    { id: 'menu', icon: 'more', ariaLabel: translate('drill.openExerciseMenu'), menuItems: menuItemsOf(standing) },
  ]
}
