/*
 * Keeps a reactive list of matching groups for the wizard's name step. The sorted, visible drills
 * sit in a computed of their own, so typing reruns the search but not the filtering. Names are
 * prepared when the step opens, ahead of the first search.
 */
import { computed, type Ref, watch } from 'vue'
import { afterPaintUnlessStale } from '@/services/after-paint'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { DrillEditorDraft } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { categoryIdsByBucket } from '../wizard-steps'
import { drillsByDisplayName, groupSearchScore, minSearchLength, searchExerciseGroups } from './group-search'

/** The groups that the typed name could belong to. Nothing is searched outside the name step. */
export function useGroupMatches(
  draft: Readonly<Ref<DrillEditorDraft>>,
  setting: Readonly<Ref<EditorSetting>>,
  isOnNameStep: () => boolean,
) {
  const catalog = useCatalogStore()
  const log = useTrainingLogStore()

  const searchedDrills = computed(() =>
    drillsByDisplayName(catalog.drills, setting.value.drillLanguage).filter(({ id }) => !log.isDrillHidden(id)),
  )
  // A name is folded at its first search; this one takes that off the first key.
  function foldNames() {
    // The score is thrown away; the call is made for the document that groupSearchScore remembers.
    // It must use the same language as the search, or the search would build its own.
    for (const drill of searchedDrills.value) groupSearchScore(drill, 'any', setting.value.drillLanguage)
  }
  // Running immediately covers a setup that happens with the name step already open.
  watch(isOnNameStep, (isOn, _, onCleanup) => isOn && afterPaintUnlessStale(onCleanup, foldNames), { immediate: true })

  return computed(() => {
    const { createWizardBucket: bucket, createGroupSearchQuery: query } = draft.value
    // The length is measured after trimming, so 'a ' counts as one character and gives no results.
    if (!isOnNameStep() || !bucket || query.trim().length < minSearchLength) return []
    const { drillLanguage, groupById: getGroupById } = setting.value
    return searchExerciseGroups({
      drills: searchedDrills.value,
      categoryIds: categoryIdsByBucket[bucket],
      query,
      drillLanguage,
      getGroupById,
    })
  })
}
