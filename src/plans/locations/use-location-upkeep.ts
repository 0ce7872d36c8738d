import { computed, watch } from 'vue'
import { useRoute } from 'vue-router'
import { distinct, isPresent } from '@/domain/basics/lists'
import { keepActiveProfileIds, pickEquipmentProfile } from '@/domain/equipment/profile-lookups'
import type { UserProfile } from '@/domain/profile/user-profile'
import { firstQueryValue } from '@/services/route-context/query-values'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { useTrainingLogStore } from '@/training-log/training-log-store'

type LocationOwner = Pick<UserProfile, 'equipmentProfiles' | 'defaultEquipmentProfileId'>

/** The active ones of the ids and the location just made; when there is neither, the lifter's usual one. */
export function withUsualLocation(
  { equipmentProfiles, defaultEquipmentProfileId }: LocationOwner,
  selectedIds: readonly string[],
  newId: string | null,
): string[] {
  const usual = pickEquipmentProfile(equipmentProfiles, defaultEquipmentProfileId)
  if (!usual) return [...selectedIds]
  const ids = keepActiveProfileIds(equipmentProfiles, distinct([...selectedIds, newId].filter(isPresent)))
  return ids.length > 0 ? ids : [usual.id]
}

/**
 * Keeps the locations of a new plan to active ones, and never empty while the lifter has one. A location that they made
 * for this page comes back in its address and joins the others once. Call it in the set-up of each page of a wizard.
 */
export function useLocationUpkeep(selectedIds: () => readonly string[], select: (ids: string[]) => void): void {
  const route = useRoute()
  const navigation = useTrainingNavigation()
  const log = useTrainingLogStore()
  const newId = computed(() => firstQueryValue(route.query.equipmentProfileId))

  watch(
    [() => log.userProfile, newId],
    ([profile, createdId]) => {
      if (!profile) return
      const ids = withUsualLocation(profile, selectedIds(), createdId)
      if (ids.join() !== selectedIds().join()) select(ids)
      if (createdId && ids.includes(createdId)) void ignoringFailure(navigation.consumeNewEquipmentProfile())
    },
    { immediate: true },
  )
}
