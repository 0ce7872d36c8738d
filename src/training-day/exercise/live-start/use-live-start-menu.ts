import { computed } from 'vue'
import { translate } from '@/services/i18n/translate'
import { useRecordsStore } from '@/services/records/records-store'
import { type BottomSheetMenuItem, presentMenuItems } from '@/ui/sheets/bottom-sheet-menu-items'
import type { LoggerReports } from '../logger/use-logger-reports'
import type { ExerciseTabs } from '../tabs/use-exercise-tabs'
import type { ExerciseContext, ExerciseTab, LoggerRef } from '../use-exercise-context'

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
  logger,
  reports,
  tabs,
}: {
  context: ExerciseContext
  logger: LoggerRef
  reports: LoggerReports
  tabs: ExerciseTabs
}) {
  const records = useRecordsStore()

  const hasRecords = computed(() => {
    const runtime = context.drill.value?.unitId === 1 ? records.getRuntime(context.drillId.value) : null
    return Boolean(runtime?.topOneRm.length || runtime?.topRepetitions.length)
  })
  const isChoosingWeight = computed(() => reports.state.liveStage === 'weight')
  const menuItems = computed(() =>
    liveStartMenuItems({
      hasRecords: hasRecords.value,
      canSwitchBar: isChoosingWeight.value && Boolean(logger.value?.barSwitchAvailable),
      canSelectPlates: isChoosingWeight.value && reports.state.isPlateGuideActionable,
    }),
  )

  function handleLiveMenuSelect(id: string): void {
    const tab = tabByItemId[id]
    if (tab) tabs.showTabFromLiveStart(tab)
    else if (id === 'select-plates') logger.value?.openPlateGuide()
    else if (id === 'switch-bar') logger.value?.openBarPicker()
  }

  return { menuItems, handleLiveMenuSelect }
}
