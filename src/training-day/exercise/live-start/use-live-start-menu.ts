import { computed } from 'vue'
import { weightReps } from '@/domain/units/unit-ids'
import { translate } from '@/services/i18n/translate'
import { useRecordsStore } from '@/services/records/records-store'
import type { LiveDeck } from '@/training-day/live-deck/use-live-deck'
import { type BottomSheetMenuItem, presentMenuItems } from '@/ui/sheets/bottom-sheet-menu-items'
import type { ExerciseTabs } from '../tabs/use-exercise-tabs'
import type { ExerciseContext, ExerciseTab } from '../use-exercise-context'

const tabByItemId: Partial<Record<string, ExerciseTab>> = {
  'view-howto': 'howto',
  'view-history': 'history',
  'view-stats': 'graph',
  'view-records': 'record',
}

interface LiveStartMenuFacts {
  hasRecords: boolean
  canSwitchBar: boolean
  canSelectPlates: boolean
}

function liveStartMenuItems({ hasRecords, canSwitchBar, canSelectPlates }: LiveStartMenuFacts): BottomSheetMenuItem[] {
  return presentMenuItems([
    { id: 'view-howto', label: translate('drill.howTo'), icon: 'movement' },
    { id: 'view-history', label: translate('drill.history'), icon: 'history' },
    { id: 'view-stats', label: translate('drill.liveDeckStats'), icon: 'chart' },
    hasRecords && { id: 'view-records', label: translate('drill.records'), icon: 'record' },
    canSwitchBar && {
      id: 'switch-bar',
      label: translate('drill.plateGuideSwitchBar'),
      icon: 'swap',
      startsGroup: true,
    },
    canSelectPlates && {
      id: 'select-plates',
      label: translate('drill.plateGuideMenuLabel'),
      icon: 'sliders',
      startsGroup: !canSwitchBar,
    },
  ])
}

export function useLiveStartMenu({
  context,
  deck,
  tabs,
}: {
  context: ExerciseContext
  deck: LiveDeck
  tabs: ExerciseTabs
}) {
  const { core, stages } = deck
  const records = useRecordsStore()

  const hasRecords = computed(() => {
    const runtime = context.drill.value?.unitId === weightReps ? records.getRuntime(context.drillId.value) : null
    return Boolean(runtime?.topOneRm.length || runtime?.topRepetitions.length)
  })
  const isChoosingWeight = computed(() => core.stage.value === 'weight')
  const menuItems = computed(() =>
    liveStartMenuItems({
      hasRecords: hasRecords.value,
      canSwitchBar: isChoosingWeight.value && stages.weight.barSwitchAvailable.value,
      canSelectPlates: isChoosingWeight.value && stages.weight.plateGuide.value !== null,
    }),
  )

  function handleLiveMenuSelect(id: string): void {
    const tab = tabByItemId[id]
    if (tab) tabs.showTabFromLiveStart(tab)
    else if (id === 'select-plates') stages.weight.openPlateGuidePicker()
    else if (id === 'switch-bar') stages.weight.openPlateGuideEquipmentSettings()
  }

  return { menuItems, handleLiveMenuSelect }
}
