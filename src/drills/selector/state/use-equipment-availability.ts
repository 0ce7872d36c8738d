import { computed, ref, watch } from 'vue'

interface EquipmentAvailabilityInputs<Drill> {
  enabled: () => boolean
  showOnlyAvailableByDefault?: () => boolean | undefined
  accessibleDrills: () => readonly Drill[]
  availableDrills: () => readonly Drill[]
  selectedDrillIds: () => readonly number[]
}

/** Whether drills that the equipment here can't serve are listed. A ticked drill stays listed either way. */
export function useEquipmentAvailability<Drill extends { id: number }>(inputs: EquipmentAvailabilityInputs<Drill>) {
  const byDefault = () => inputs.showOnlyAvailableByDefault?.() ?? true
  const showOnlyAvailableDrills = ref(byDefault())
  watch(
    byDefault,
    (value) => {
      showOnlyAvailableDrills.value = value
    },
    { flush: 'sync' },
  )

  const showAllEquipmentDrills = computed(() => inputs.enabled() && !showOnlyAvailableDrills.value)
  const availableIds = computed(() => new Set(inputs.availableDrills().map(({ id }) => id)))

  const browsableAccessibleDrills = computed<readonly Drill[]>((previous) => {
    if (showAllEquipmentDrills.value) return inputs.accessibleDrills()
    const keptIds = inputs.enabled() ? inputs.selectedDrillIds() : []
    const drills = inputs.accessibleDrills().filter(({ id }) => availableIds.value.has(id) || keptIds.includes(id))
    // Most ticks change nothing here; handing on the same list spares rebuilding everything made from it.
    const isUnchanged = previous?.length === drills.length && drills.every((drill, index) => drill === previous[index])
    return isUnchanged ? previous : drills
  })

  return { showOnlyAvailableDrills, showAllEquipmentDrills, browsableAccessibleDrills }
}
