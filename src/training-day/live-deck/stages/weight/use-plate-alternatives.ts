import { computed, ref, watch } from 'vue'
import type { DeckCore } from '../../core/use-deck-core'

const idsOf = (guide: { alternatives: readonly { id: string }[] } | null) =>
  guide?.alternatives.map(({ id }) => id) ?? []

/** A weight can be built from several sets of plates; a press on the picture shows the next. */
export function usePlateAlternatives({ props }: DeckCore) {
  const selectedId = ref<string | null>(null)
  const barIds = computed(() => idsOf(props.plateGuide))
  const machineIds = computed(() => idsOf(props.machinePlateGuide))
  const isSelected = ({ id }: { id: string }) => id === selectedId.value

  function cyclePlateGuideAlternative() {
    const ids = barIds.value.length > 1 ? barIds.value : machineIds.value
    if (ids.length <= 1) return
    const index = selectedId.value === null ? 0 : ids.indexOf(selectedId.value)
    selectedId.value = ids[(index + 1) % ids.length] ?? null
  }

  watch(
    () => JSON.stringify([props.contextKey, barIds.value, machineIds.value]),
    () => {
      selectedId.value = null
    },
  )

  return {
    barGuide: computed(() => {
      const guide = props.plateGuide
      return guide && !guide.unavailable ? { ...guide, ...guide.alternatives.find(isSelected) } : null
    }),
    machineGuide: computed(() => props.machinePlateGuide?.alternatives.find(isSelected) ?? props.machinePlateGuide),
    hasBarAlternatives: computed(() => barIds.value.length > 1),
    hasMachineAlternatives: computed(() => machineIds.value.length > 1),
    cyclePlateGuideAlternative,
  }
}
