import type { TemplateSelectorIntent } from '@/domain/plans/template-draft-types'
import type { ProgramSelectorIntent } from '@/planning/drafts/program-draft'
import type { DrillBrowseTab } from '@/services/drill-selector/stored-browse-state'
import type { TrainingRouteContext } from '@/services/route-context/training-route-context'
import type { DrillActionMode } from '../variants/variant-list-types'

export interface SelectorEntry {
  route: TrainingRouteContext
  /** The day whose exercises are chosen is on the device. */
  hasDay: boolean
  programIntent: ProgramSelectorIntent | null
  templateIntent: TemplateSelectorIntent | null
  /** The current location is the built-in one without equipment. */
  isAtNoEquipmentLocation: boolean
}

/** What the selector was opened for. Several modes can hold at once, such as variant swap and day selection. */
export interface SelectorModes {
  standalone: boolean
  freeSession: boolean
  daySelection: boolean
  templateAdd: boolean
  programAdd: boolean
  programReplace: boolean
  templateReplace: boolean
  variantSwap: boolean
  noEquipmentSession: boolean
  multiSelect: boolean
  allowsEquipmentToggle: boolean
  rowAction: DrillActionMode
  /** "alphabetical" is one column of drills; similar exercises stand in it closest first, each one tap away. */
  layout: 'alphabetical' | 'grouped'
  tabs: readonly DrillBrowseTab[]
}

export const browseTabLabelKeys = { strength: 'drill.selectorTabStrength', cardio: 'drill.selectorTabCardio' } as const

function offeredTabs({ variantsPicker, programWizard }: TrainingRouteContext): DrillBrowseTab[] {
  if (variantsPicker) return []
  return programWizard ? ['strength'] : ['strength', 'cardio']
}

export function resolveSelectorModes(entry: SelectorEntry): SelectorModes {
  const { route, programIntent, templateIntent } = entry
  const isInWizard = route.templateEditor || route.programWizard
  const isUnbound = !route.dayId && !route.programId

  const freeSession = route.freeSession && isUnbound
  const daySelection = entry.hasDay && !route.programId
  const templateAdd = route.templateEditor && templateIntent?.mode === 'add'
  const programAdd = route.programWizard && programIntent?.mode === 'add'
  const multiSelect = freeSession || daySelection || templateAdd || programAdd

  const programReplace = route.programWizard && programIntent?.mode === 'replace'
  const templateReplace =
    route.templateEditor &&
    !route.variantsPicker &&
    (route.templateReplace || route.contextDrillId !== null || templateIntent?.mode === 'replace')
  const noEquipmentSession = entry.isAtNoEquipmentLocation && !isInWizard

  return {
    standalone: isUnbound && !route.freeSession && !isInWizard,
    freeSession,
    daySelection,
    templateAdd,
    programAdd,
    programReplace,
    templateReplace,
    variantSwap: route.variantsPicker,
    noEquipmentSession,
    multiSelect,
    allowsEquipmentToggle: !noEquipmentSession && !isInWizard && !route.variantsPicker,
    rowAction: multiSelect || programReplace || templateReplace ? 'select' : 'favorite',
    layout: route.variantsPicker || route.selectorGroupId !== null ? 'alphabetical' : 'grouped',
    tabs: offeredTabs(route),
  }
}
