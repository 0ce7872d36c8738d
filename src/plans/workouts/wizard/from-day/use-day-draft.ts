/*
 * Fills the shared template editor store with a draft that repeats one day from the training log,
 * and keeps that draft's locations current. The catalogue and the day are loaded first; a watcher
 * then opens the draft once the profile, the day and the end of the fetch have all arrived, and
 * afterwards merges in a location id from the route. The store's active draft key ties this
 * together: while it is the key of this day the draft counts as ready, and a set-up that finds it
 * so neither fetches nor opens anything.
 */
import { computed, ref, watch } from 'vue'
import { useRoute } from 'vue-router'
import { distinct, isPresent } from '@/domain/basics/lists'
import { activeEquipmentProfiles, keepActiveProfileIds } from '@/domain/equipment/profile-lookups'
import type { UserProfile } from '@/domain/profile/user-profile'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useAuthStore } from '@/services/auth/auth-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import { firstQueryValue } from '@/services/route-context/query-values'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { exercisesFromDay } from './exercises-from-day'

/** Where the workout was done, as far as the lifter still trains there; else their only location. */
export function locationsOfDay(
  { equipmentProfiles }: Pick<UserProfile, 'equipmentProfiles'>,
  day: Pick<TrainingDay, 'equipmentProfileSnapshot'>,
): string[] {
  const ownIds = [day.equipmentProfileSnapshot?.sourceProfileId].filter(isPresent)
  const kept = keepActiveProfileIds(equipmentProfiles, ownIds)
  const [only, ...others] = activeEquipmentProfiles(equipmentProfiles).map(({ id }) => id)
  // The single active location stands in only when the day's own is not kept. With a and b active
  // and a day done at c, the result is empty and the lifter has to choose; with only a active it
  // is [a]; with none active it stays empty.
  return kept.length > 0 || !only || others.length > 0 ? kept : [only]
}

/** The draft of a workout that repeats a day. It outlives the wizard's steps, but not the app. */
export function useDayDraft(dayId: string) {
  const route = useRoute()
  const navigation = useTrainingNavigation()
  const editor = useSessionTemplateEditorStore()
  const log = useTrainingLogStore()
  const auth = useAuthStore()
  const catalog = useCatalogStore()
  const languages = useLanguageStore()

  const draftKey = `create:day:${dayId}`
  const isReady = computed(() => editor.activeDraftKey === draftKey)
  // A draft that is already open needs no fetch, so it counts as fetched from the start.
  const isFetched = ref(isReady.value)
  // Waits for the fetch to end, so that a day still on its way is not reported as missing.
  const isMissing = computed(() => isFetched.value && !isReady.value && !log.getDayById(dayId))
  // Once opened, the draft is never opened again: it may just have been saved.
  let isOpened = isReady.value

  function nameOf(drillId: number): string {
    const unknown = translate('drill.unknownExerciseWithId', { id: drillId })
    return drillDisplayName(catalog.getDrillById(drillId), languages.drillLanguage, unknown)
  }

  function openDraft(day: TrainingDay, profile: UserProfile) {
    const name = [translate('session.newTemplateShort'), day.date].filter(Boolean).join(' ')
    // Clears whatever draft the store held before, so it has to come before the selection and the
    // new draft are written.
    editor.reset()
    editor.setCreateWizardSelection({ selectedKind: 'custom', equipmentProfileIds: locationsOfDay(profile, day) })
    editor.ensureDraft(draftKey, name, exercisesFromDay(day, { drillOf: catalog.getDrillById, nameOf }))
  }

  /** What the device holds of the day serves when the rest can't be had. */
  async function fetchDay() {
    await catalog.ensureCatalogLoaded()
    try {
      // A day that is absent, or present without its details, is fetched; without a credential the
      // step is skipped.
      if (!log.getDayById(dayId)?.detailLoaded && auth.credential) await log.fetchDayById(auth.credential, dayId)
    } catch (cause) {
      console.error('[SessionTemplateCreateView] Failed to load source workout:', cause)
    }
    // Set after a failed fetch of the day too: the watcher can then open what the device holds, or
    // isMissing can turn true.
    isFetched.value = true
  }

  /** A location that was made for this workout comes back in the address, and joins the others once. */
  function keepLocations(profile: UserProfile) {
    const createdId = firstQueryValue(route.query.equipmentProfileId)
    const { equipmentProfileIds: chosenIds } = editor.createWizard
    const ids = keepActiveProfileIds(profile.equipmentProfiles, distinct([...chosenIds, createdId].filter(isPresent)))
    // The watcher runs again on later profile and route changes, so the store is written only when
    // the list differs. Chosen [a] with b created gives [a, b]; the next run gets the same list
    // and writes nothing.
    if (ids.join() !== chosenIds.join()) editor.setCreateWizardSelection({ equipmentProfileIds: ids })
    // The id leaves the address only once the profile knows the location. Until then it stays
    // there, and a later change of the profile brings the watcher back to it.
    if (createdId && ids.includes(createdId)) void ignoringFailure(navigation.consumeNewEquipmentProfile())
  }

  watch(
    [() => log.userProfile, () => log.getDayById(dayId), isFetched, () => route.query.equipmentProfileId],
    ([profile, day]) => {
      if (!profile) return
      if (!isOpened && isFetched.value && day) {
        isOpened = true
        openDraft(day, profile)
      }
      // Checked after the opening, so that a draft opened in this very run also receives the
      // location from the address.
      if (isReady.value) keepLocations(profile)
    },
    { immediate: true },
  )
  if (!isReady.value) void fetchDay()

  return { isReady, isMissing }
}
