import { computed, proxyRefs, type Ref, shallowRef } from 'vue'
import { distinct, isPresent } from '@/domain/basics/lists'
import type { AvailableEquipment } from '@/domain/equipment/equipment-profile'
import { useSimilarDrills } from '@/drills/variants/use-similar-drills'
import { drillIdsNotToSwitchTo } from '@/planning/day-plans/day-drill-switch'
import { useAuthStore } from '@/services/auth/auth-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useDrillListingStore } from '../lists/drill-listing-store'
import { withAvailability } from '../lists/listed-drills'
import type { ListedDrill } from '../selector-types'
import type { BrowseState } from './use-browse-state'
import { useLocationEquipment } from './use-location-equipment'
import type { SelectorContext } from './use-selector-context'

export type DrillPools = ReturnType<typeof useDrillPools>

function useFavorites(browse: BrowseState) {
  const log = useTrainingLogStore()
  const auth = useAuthStore()
  // A star tapped by mistake must not take its row away.
  const recentlyUnpinned = shallowRef<readonly number[]>([])
  const favoriteIds = computed(() => new Set(log.pinnedFavoriteDrillIds))
  const listedFavoriteIds = computed(() => new Set([...favoriteIds.value, ...recentlyUnpinned.value]))

  async function toggleFavorite(drillId: number) {
    if (!auth.credential) return
    const others = recentlyUnpinned.value.filter((id) => id !== drillId)
    recentlyUnpinned.value = browse.showsFavorites && favoriteIds.value.has(drillId) ? [...others, drillId] : others
    await log.togglePinnedFavorite(drillId)
  }

  return { favoriteIds, listedFavoriteIds, toggleFavorite }
}

function useVariantCandidates(context: SelectorContext, accessible: () => readonly ListedDrill[]) {
  const catalog = useCatalogStore()
  const { candidateIds } = useSimilarDrills({
    sourceDrillId: () => context.route.contextDrillId,
    excludeDrillIds: () =>
      context.day
        ? drillIdsNotToSwitchTo(context.day, context.route.contextDrillId, catalog.drills)
        : context.sessionDrillIds,
    enabled: () => context.modes.variantSwap,
  })
  return computed(() => {
    const availableById = new Map(
      accessible()
        .filter((item) => item.isAvailable)
        .map((item) => [item.id, item]),
    )
    return candidateIds.value.map((id) => availableById.get(id)).filter(isPresent)
  })
}

/** The drills that the lists start from, in listing order. */
export function useDrillPools(
  context: SelectorContext,
  browse: BrowseState,
  selectedIds: Readonly<Ref<readonly number[]>>,
  editedEquipment: () => AvailableEquipment | null,
) {
  const listing = useDrillListingStore()
  const store = useDrillSelectorUiStore()
  const notices = useNotificationStore()
  const location = useLocationEquipment(context, editedEquipment)
  const favorites = useFavorites(browse)

  const listed = computed(() =>
    location.isHere.value
      ? listing.listedHere
      : listing.unhidden.map((item) => withAvailability(item, location.isAvailable.value(item.drill))),
  )

  const showOnlyAvailableDrills = computed(() => store.showsOnlyAvailable ?? !context.modes.standalone)
  const showAllEquipmentDrills = computed(() => context.modes.allowsEquipmentToggle && !showOnlyAvailableDrills.value)
  /** Listed without their equipment, too: to be unticked, and ticked again after a slip of the thumb. */
  const everTickedIds = computed<readonly number[]>((former = []) => distinct([...former, ...selectedIds.value]))
  const browsable = computed<readonly ListedDrill[]>((previous) => {
    if (showAllEquipmentDrills.value) return listed.value
    const drills = listed.value.filter(({ id, isAvailable }) => isAvailable || everTickedIds.value.includes(id))
    // Most ticks change nothing here; handing on the same list spares rebuilding everything made from it.
    const isUnchanged = previous?.length === drills.length && drills.every((drill, index) => drill === previous[index])
    return isUnchanged ? previous : drills
  })
  const accessible = computed(() => (context.modes.noEquipmentSession ? browsable.value : listed.value))
  const candidates = useVariantCandidates(context, () => accessible.value)
  const searchSource = computed(() => (context.modes.variantSwap ? candidates.value : browsable.value))
  const browseSource = computed(() =>
    browse.showsFavorites
      ? browsable.value.filter(({ id }) => favorites.listedFavoriteIds.value.has(id))
      : searchSource.value,
  )

  const isFavoriteOfTab = ({ id, tab }: Pick<ListedDrill, 'id' | 'tab'>) =>
    favorites.favoriteIds.value.has(id) && tab === browse.tab

  function setShowOnlyAvailable(isOn: boolean) {
    store.setShowsOnlyAvailable(isOn)
    browse.closeGroup()
  }

  function toggleEquipmentAvailability() {
    const isOn = !showOnlyAvailableDrills.value
    setShowOnlyAvailable(isOn)
    notices.showConfirmation(
      translate(isOn ? 'drill.equipmentFilterEnabledFeedback' : 'drill.equipmentFilterDisabledFeedback'),
    )
  }

  return proxyRefs({
    ...location,
    ...favorites,
    showOnlyAvailableDrills,
    showAllEquipmentDrills,
    accessible,
    browsable,
    browseSource,
    searchSource,
    /** In this tab, with or without the equipment for them. */
    favoritesCount: computed(() => listing.unhidden.filter(isFavoriteOfTab).length),
    hasBrowsableFavorite: computed(() => browsable.value.some(isFavoriteOfTab)),
    toggleEquipmentAvailability,
    showAllFavorites: () => setShowOnlyAvailable(false),
  })
}
