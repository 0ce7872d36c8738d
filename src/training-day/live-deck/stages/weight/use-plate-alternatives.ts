/*
 * Finds the plate guides for the weight on show and keeps the alternative that the lifter has
 * turned to. The weight leads to a bar guide and a machine guide, and a press cycles through the
 * bar's alternatives if there are several, otherwise through the machine's. The choice is stored
 * with a key of its list and deck context, so it lapses by itself when either changes.
 */
import { computed, shallowRef } from 'vue'
import type { DeckCore } from '../../core/use-deck-core'
import type { WeightProposal } from './use-weight-proposal'

const idsOf = (guide: { alternatives: readonly { id: string }[] } | null) =>
  guide?.alternatives.map(({ id }) => id) ?? []

/** The plates that make the weight on show. It can be built from several sets; a press on the picture shows the next. */
export function usePlateAlternatives(core: DeckCore, { displayedWeight }: WeightProposal) {
  const { plateGuide: guides } = core.logger
  const weight = computed(() => {
    // Only fills in when no weight is displayed; a displayed 0 still wins, because just null and
    // undefined fall through.
    const suggested = core.suggestionsActive.value ? core.activeCard.value?.suggestedWeight : null
    return displayedWeight.value ?? suggested ?? null
  })
  const plateGuide = computed(() => guides.barGuideFor(weight.value))
  const machinePlateGuide = computed(() => guides.machineGuideFor(weight.value))
  const barIds = computed(() => idsOf(plateGuide.value))
  const machineIds = computed(() => idsOf(machinePlateGuide.value))
  const offeredIds = computed(() => (barIds.value.length > 1 ? barIds.value : machineIds.value))

  /** Holds for the alternatives that it was chosen from. */
  const selected = shallowRef<{ id: string; of: string } | null>(null)
  const offer = () => JSON.stringify([core.liveDeckContextKey.value, offeredIds.value])
  const isSelected = ({ id }: { id: string }) => id === selected.value?.id && selected.value.of === offer()

  function cyclePlateGuideAlternative() {
    const ids = offeredIds.value
    if (ids.length <= 1) return
    // Without a valid choice findIndex gives -1, which becomes 0, so the first alternative counts
    // as the one on show. With three of them, the first press goes to index 1, the next to 2, and
    // then back to 0.
    const index = Math.max(
      0,
      ids.findIndex((id) => isSelected({ id })),
    )
    selected.value = { id: ids[(index + 1) % ids.length] ?? '', of: offer() }
  }

  return {
    plateGuide,
    barSwitchAvailable: computed(() => core.settingsActionable.value && plateGuide.value?.canSwitchBar === true),
    barGuide: computed(() => {
      const guide = plateGuide.value
      // The chosen alternative is laid over the guide, so fields that it lacks keep the guide's
      // values. With no choice the spread adds nothing. The machine guide below is replaced by its
      // alternative instead.
      return guide && !guide.unavailable ? { ...guide, ...guide.alternatives.find(isSelected) } : null
    }),
    machineGuide: computed(() => machinePlateGuide.value?.alternatives.find(isSelected) ?? machinePlateGuide.value),
    hasBarAlternatives: computed(() => barIds.value.length > 1),
    hasMachineAlternatives: computed(() => machineIds.value.length > 1),
    cyclePlateGuideAlternative,
  }
}
