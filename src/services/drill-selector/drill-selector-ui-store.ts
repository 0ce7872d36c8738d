import { defineStore } from 'pinia'
import { shallowReactive, toRefs } from 'vue'
import { toAscendingIds, withIdAdded } from '@/domain/basics/id-lists'
import { distinct } from '@/domain/basics/lists'
import { isConditioningCategory } from '@/domain/catalog/drill-categories'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { isMovementPattern } from '@/domain/naming/movement-patterns'
import { onAccountBoundary } from '../account/account-generation'
import { writeDeviceSetting } from '../cache/device-settings'
import { firstDayId } from '../day-ids'
import type { TrainingRouteContext } from '../route-context/training-route-context'
import { lastSelectedCategoryStorageKey, onLeavingSelectorForDrill } from './selector-resets'
import {
  defaultBrowseState,
  isFilterKey,
  restoreBrowseState,
  type StoredBrowseState,
  storeBrowseFields,
} from './stored-browse-state'

/** What the selector forgets at a restart. */
interface VisitState {
  selectedCategoryId: number | null
  /** The drill group whose variants are listed. */
  openGroupId: number | null
  /** They include those that the favourites view hides. */
  showsAllVariants: boolean
  /** The next entry into the selector keeps this state instead of resetting it. */
  preserveNextSelectEntry: boolean
  /** Ticked and not yet confirmed; ascending. */
  pendingSelectedDrillIds: number[]
  /** What exercises were last chosen for; null while the selector is prepared for whatever comes next. */
  openedFor: string | null
  /** The exercises that waited in it when the ticks last followed it. */
  followedDrillIds: readonly number[]
  /** Null until the lifter chooses. */
  showsOnlyAvailable: boolean | null
  /** A replacement need not be of the same exercise type. */
  showsAllTypes: boolean
  dismissedHints: readonly SelectorHint[]
}

export type SelectorHint = 'intro' | 'favorites'

type Purpose = Pick<TrainingRouteContext, 'dayId' | 'freeSession' | 'templateEditor' | 'programWizard'>

/** A workout goes by its day, and the rest by its kind. */
function nameOf(purpose: Purpose): string {
  const kinds = ['freeSession', 'templateEditor', 'programWizard'] as const
  return firstDayId(purpose.dayId) ?? kinds.find((kind) => purpose[kind]) ?? 'browsing'
}

type SelectorState = StoredBrowseState & VisitState

function transientDefaults() {
  return {
    openGroupId: null,
    showsAllVariants: false,
    preserveNextSelectEntry: false,
  }
}

const noTicks = () => ({ pendingSelectedDrillIds: [], followedDrillIds: [] })

function visitDefaults(): VisitState {
  return {
    ...transientDefaults(),
    ...noTicks(),
    selectedCategoryId: null,
    openedFor: null,
    showsOnlyAvailable: null,
    showsAllTypes: false,
    dismissedHints: [],
  }
}

function createBrowseSetters(setStored: (fields: Partial<StoredBrowseState>) => void) {
  const setterOf =
    <Field extends keyof StoredBrowseState>(field: Field) =>
    (value: StoredBrowseState[Field]) =>
      setStored({ [field]: value })
  return {
    setBrowseTab: setterOf('browseTab'),
    setBrowseVisibilityMode: setterOf('browseVisibilityMode'),
    setSearchQuery: setterOf('searchQuery'),
    setBrowseMuscleFilterKeys: (keys: readonly string[]) =>
      setStored({ browseMuscleFilterKeys: distinct(keys.filter(isFilterKey)), browseCoarseFilterKey: null }),
    setBrowseEquipmentKeys: (keys: readonly string[]) =>
      setStored({ browseEquipmentKeys: distinct(keys.filter(isFilterKey)) }),
    setBrowseMovementPatterns: (patterns: readonly string[]) =>
      setStored({ browseMovementPatterns: distinct(patterns.filter(isMovementPattern)) }),
  }
}

function createVisitActions(state: VisitState) {
  return {
    setSelectedCategoryId(id: number) {
      state.selectedCategoryId = id
      writeDeviceSetting(lastSelectedCategoryStorageKey, String(id))
    },
    setOpenGroup(groupId: number | null) {
      state.openGroupId = groupId
      state.showsAllVariants = false
    },
    showAllVariants() {
      state.showsAllVariants = true
    },
    setShowsOnlyAvailable(isOn: boolean) {
      state.showsOnlyAvailable = isOn
    },
    setShowsAllTypes(isOn: boolean) {
      state.showsAllTypes = isOn
    },
    dismissHint(hint: SelectorHint) {
      state.dismissedHints = [...state.dismissedHints, hint]
    },
    markPreserveNextSelectEntry() {
      state.preserveNextSelectEntry = true
    },
    consumePreserveNextSelectEntry(): boolean {
      const wasMarked = state.preserveNextSelectEntry
      state.preserveNextSelectEntry = false
      return wasMarked
    },
    setPendingSelectedDrillIds(ids: readonly (number | string)[]) {
      state.pendingSelectedDrillIds = toAscendingIds(ids)
    },
    selectPendingDrillId(id: number) {
      state.pendingSelectedDrillIds = withIdAdded(state.pendingSelectedDrillIds, id)
    },
    clearPendingSelectedDrillIds() {
      Object.assign(state, noTicks())
    },
    /** Ticks what is new in the workout, and unticks what has left it. What the lifter has changed since stays. */
    followWorkout(drillIds: readonly number[]) {
      const former = state.followedDrillIds
      const kept = state.pendingSelectedDrillIds.filter((id) => drillIds.includes(id) || !former.includes(id))
      state.pendingSelectedDrillIds = toAscendingIds([...kept, ...drillIds.filter((id) => !former.includes(id))])
      state.followedDrillIds = drillIds
    },
    wasOpenedForAnother: (purpose: Purpose) => state.openedFor !== null && state.openedFor !== nameOf(purpose),
    /** Drops the ticks unless they are for what this route chooses exercises for. */
    keepTicksFor(purpose: Purpose) {
      if (state.openedFor !== nameOf(purpose)) Object.assign(state, noTicks())
      state.openedFor = nameOf(purpose)
    },
    /** Filters, search text and ticks stay. */
    clearTransientUi() {
      Object.assign(state, transientDefaults())
    },
  }
}

/** The drill selector's filters, search and ticks, kept between visits. */
export const useDrillSelectorUiStore = defineStore('drillSelectorUi', () => {
  const state = shallowReactive<SelectorState>({ ...visitDefaults(), ...restoreBrowseState() })
  const visit = createVisitActions(state)

  function setStored(fields: Partial<StoredBrowseState>) {
    Object.assign(state, fields)
    storeBrowseFields(fields)
  }

  function resetForSelectEntry() {
    Object.assign(state, visitDefaults())
    setStored(defaultBrowseState())
  }

  onAccountBoundary(resetForSelectEntry)
  onLeavingSelectorForDrill(visit.clearTransientUi)

  /** Prepares the selector to open on a drill, ticked beside the earlier ticks. */
  function showSelectedDrill({ id, categoryId, groupId }: Pick<DrillRecord, 'id' | 'categoryId' | 'groupId'>) {
    const ticked = [...state.pendingSelectedDrillIds, id]
    const { openedFor, followedDrillIds } = state
    resetForSelectEntry()
    Object.assign(state, { openedFor, followedDrillIds })
    visit.setPendingSelectedDrillIds(ticked)
    const browseTab = isConditioningCategory(categoryId) ? 'cardio' : 'strength'
    setStored({ browseTab, browseVisibilityMode: 'grouped' })
    visit.setSelectedCategoryId(categoryId)
    visit.setOpenGroup(groupId)
    visit.markPreserveNextSelectEntry()
  }

  /** Prepares the selector to open on everything that it can offer, not just on the favourites. */
  function showAllExercises() {
    resetForSelectEntry()
    setStored({ browseVisibilityMode: 'grouped' })
    visit.markPreserveNextSelectEntry()
  }

  return {
    ...toRefs(state),
    ...createBrowseSetters(setStored),
    ...visit,
    resetForSelectEntry,
    showAllExercises,
    showSelectedDrill,
  }
})
