import { computed } from 'vue'

interface EquipmentAvailabilityInputs<Drill> {
  enabled: () => boolean
  showsOnlyAvailable: () => boolean
  accessibleDrills: () => readonly Drill[]
  availableDrills: () => readonly Drill[]
  selectedDrillIds: () => readonly number[]
}

/** Whether drills that the equipment here can't serve are listed. A ticked drill stays listed either way. */
export function useEquipmentAvailability<Drill extends { id: number }>(inputs: EquipmentAvailabilityInputs<Drill>) {
  const showAllEquipmentDrills = computed(() => inputs.enabled() && !inputs.showsOnlyAvailable())
  const availableIds = computed(() => new Set(inputs.availableDrills().map(({ id }) => id)))

  const browsableAccessibleDrills = computed<readonly Drill[]>((previous) => {
    if (showAllEquipmentDrills.value) return inputs.accessibleDrills()
    const keptIds = inputs.enabled() ? inputs.selectedDrillIds() : []
    const drills = inputs.accessibleDrills().filter(({ id }) => availableIds.value.has(id) || keptIds.includes(id))
    // Most ticks change nothing here; handing on the same list spares rebuilding everything made from it.
    const isUnchanged = previous?.length === drills.length && drills.every((drill, index) => drill === previous[index])
    return isUnchanged ? previous : drills
  })

  return { showAllEquipmentDrills, browsableAccessibleDrills }
}
