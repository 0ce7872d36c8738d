/*
 * Runs one dialog for two tasks. Creating goes from the choice of a source to a proposed name,
 * while renaming starts at the name. Both end in save, which tells them apart by `source`: it is
 * set only by chooseSource and cleared by reset. Changes to the list of locations go through the
 * editor, and reset(null) closes the dialog.
 */
import { computed, ref, shallowRef } from 'vue'
import { defaultTrainingLocationName } from '@/domain/equipment/default-location-name'
import { equipmentProfileLabel } from '@/domain/naming/training-location-labels'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import type { LocationEditor } from '../use-location-editor'
import { useLocationReturn } from '../use-location-return'
import { isLocationNameTaken, tidyLocationName, uniqueLocationName } from './location-names'
import { buildNewLocation, type LocationSource } from './new-location'

const returnErrorSource = 'drill-selector.equipment-create-return'

export type LocationNameDialogState = ReturnType<typeof useLocationNameDialog>

/** Creating a location (first what to start from, then its name) and renaming the current one. */
export function useLocationNameDialog(editor: LocationEditor) {
  const catalog = useCatalogStore()
  const navigation = useTrainingNavigation()
  const returnLocation = useLocationReturn()
  const { locations, current } = editor

  const mode = ref<'create' | 'rename' | null>(null)
  const step = ref<'source' | 'name'>('source')
  const name = ref('')
  const source = shallowRef<LocationSource | null>(null)
  // Holds back the notice about a missing profile until the first attempt to save. When the
  // profile arrives the notice goes away by itself, but save has to be called again.
  const hasTriedToSave = ref(false)

  const tidyName = computed(() => tidyLocationName(name.value))
  // While renaming, the current location is left out of the comparison, so it may keep its name.
  // While creating, no location is exempt.
  const isNameTaken = computed(() =>
    isLocationNameTaken(tidyName.value, locations.value, mode.value === 'rename' ? current.value?.id : undefined),
  )
  const canSave = computed(() => tidyName.value !== '' && !isNameTaken.value)
  /** A new phone may not have the profile yet. What was typed waits in the dialog until it has come. */
  const isTooEarly = computed(() => hasTriedToSave.value && !editor.hasProfile.value)

  function reset(nextMode: typeof mode.value) {
    mode.value = nextMode
    step.value = 'source'
    name.value = ''
    source.value = null
    hasTriedToSave.value = false
  }

  function startRename() {
    if (!current.value) return
    // reset goes first because it clears the name and returns to the source step.
    reset('rename')
    step.value = 'name'
    name.value = equipmentProfileLabel(current.value, translate)
  }

  function chooseSource(chosen: LocationSource) {
    const proposed =
      chosen.kind === 'copy'
        ? equipmentProfileLabel(chosen.location, translate)
        : defaultTrainingLocationName(chosen.presetId, translate)
    source.value = chosen
    // A copy of "Home" made beside it is proposed as "Home 2", so the dialog does not open with a
    // name that is taken.
    name.value = uniqueLocationName(proposed, locations.value, defaultTrainingLocationName(null, translate))
    step.value = 'name'
  }

  function create(from: LocationSource) {
    const location = buildNewLocation({
      name: tidyName.value,
      source: from,
      unit: editor.preferredUnit.value,
      catalog: catalog.equipmentCatalog,
      nowMs: Date.now(),
    })
    editor.saveLocations({ equipmentProfiles: [...locations.value, location] }, location.id)
    // When returnLocation reports that it has led back with the new id, the equipment screen must
    // not be opened on top.
    if (returnLocation(returnErrorSource, location.id)) return
    void ignoringFailure(navigation.pushRouteToTrainingEquipment({ profileId: location.id }))
  }

  function rename(id: string) {
    const equipmentProfiles = locations.value.map((location) =>
      location.id === id ? { ...location, name: tidyName.value } : location,
    )
    editor.saveLocations({ equipmentProfiles }, id)
  }

  function save() {
    if (!canSave.value) return
    // Must be set before isTooEarly is read, which depends on it. On an early return the dialog
    // stays open with its input.
    hasTriedToSave.value = true
    if (isTooEarly.value) return
    if (source.value) create(source.value)
    else if (current.value) rename(current.value.id)
    reset(null)
  }

  function cancel() {
    // The mode has to be read before reset clears it. Only a cancelled creation leads back, and it
    // passes no location id.
    if (mode.value === 'create') returnLocation(returnErrorSource)
    reset(null)
  }

  // The old name and source stay in place until chooseSource overwrites both.
  function backToChoices() {
    step.value = 'source'
  }

  const startCreate = () => reset('create')
  return {
    mode,
    step,
    name,
    isNameTaken,
    isTooEarly,
    canSave,
    startCreate,
    startRename,
    chooseSource,
    backToChoices,
    save,
    cancel,
  }
}
