import { type ComputedRef, computed } from 'vue'
import type { TrainingMode } from '@/domain/plans/day-plan-types'
import { translate } from '@/services/i18n/translate'
import { withColon } from '@/services/i18n/with-colon'
import { iconKindByFeature } from '@/ui/icons/feature-icon-kinds'
import type { HeaderAction } from '@/ui/layouts/header-action'
import { type BottomSheetMenuItem, presentMenuItems } from '@/ui/sheets/bottom-sheet-menu-items'

export interface DayHeaderState {
  canShowLiveCoach: boolean
  canCreateSuperset: boolean
  canChangeTrainingMode: boolean
  /** The day is loaded and open. */
  showModeControls: boolean
  savingEntryMode: boolean
  trainingMode: TrainingMode
  savingTrainingMode: boolean
  hasLinkedBodyweightMetric: boolean
  isHistoricalEntryDay: boolean
  isLiveDraft: boolean
}

const inlineIds: readonly string[] = ['show-coach-assessment', 'create-superset', 'edit-own-weight']

const isSavingMode = (state: DayHeaderState) => state.savingEntryMode || state.savingTrainingMode

function entryModeItem(state: DayHeaderState): BottomSheetMenuItem {
  const mode = translate(state.isHistoricalEntryDay ? 'day.entryModeRegistrationShort' : 'day.entryModeLiveShort')
  return {
    id: 'choose-entry-mode',
    label: `${withColon(translate('day.entryModeTitle'))} ${mode}`,
    icon: state.isHistoricalEntryDay ? 'registration-mode' : 'live-mode',
    disabled: isSavingMode(state),
  }
}

function menuItemsOf(state: DayHeaderState): BottomSheetMenuItem[] {
  return presentMenuItems([
    state.showModeControls && entryModeItem(state),
    state.canShowLiveCoach && {
      id: 'show-coach-assessment',
      label: translate('day.liveCoachAssessmentLabel'),
      productIcon: 'coach',
    },
    state.canCreateSuperset && { id: 'create-superset', label: translate('superset.create'), icon: 'superset' },
    {
      id: 'edit-own-weight',
      label: translate(state.hasLinkedBodyweightMetric ? 'day.updateWeight' : 'day.registerWeight'),
      featureIcon: 'bodyweight',
    },
    state.showModeControls &&
      state.isHistoricalEntryDay && { id: 'change-date', label: translate('day.startTime'), icon: 'calendar' },
    {
      id: 'delete-day',
      label: translate(state.isLiveDraft ? 'session.activeWorkoutDiscard' : 'day.deleteDay'),
      icon: 'trash',
      tone: 'danger',
    },
  ])
}

function trainingModeToggle(state: DayHeaderState): HeaderAction {
  const isSuggested = state.trainingMode === 'suggested'
  const label = translate(isSuggested ? 'day.trainFreely' : 'drill.liveDeckSuggestionsEnabled')
  return {
    id: 'toggle-training-mode',
    label,
    ariaLabel: label,
    labelClass: 'max-lg:hidden',
    productIcon: 'coach',
    productIconFramed: true,
    productIconSlashed: !isSuggested,
    iconClass: 'size-7',
    disabled: isSavingMode(state),
  }
}

function inlineButton({ id, label, icon, featureIcon, productIcon }: BottomSheetMenuItem): HeaderAction {
  const kind = icon ?? (featureIcon ? iconKindByFeature[featureIcon] : 'info')
  return { id, label, ariaLabel: label, icon: kind, productIcon, only: 'wide' }
}

/** A phone has one menu with everything; a large screen has buttons, and a menu with the rest. */
function buildDayHeaderActions(state: DayHeaderState): HeaderAction[] {
  const items = menuItemsOf(state)
  const isInline = ({ id }: BottomSheetMenuItem) => inlineIds.includes(id)
  const offersToggle = state.showModeControls && !state.isHistoricalEntryDay && state.canChangeTrainingMode
  const menuTitle = translate('drill.selectorMenuTitle')
  return [
    ...(offersToggle ? [trainingModeToggle(state)] : []),
    ...items.filter(isInline).map(inlineButton),
    {
      id: 'menu-desktop',
      icon: 'more',
      label: menuTitle,
      only: 'wide',
      menuItems: items.filter((item) => !isInline(item)),
    },
    { id: 'menu', icon: 'more', ariaLabel: menuTitle, only: 'narrow', menuItems: items },
  ]
}

export function useDayHeaderActions(state: () => DayHeaderState): ComputedRef<HeaderAction[]> {
  return computed(() => buildDayHeaderActions(state()))
}
