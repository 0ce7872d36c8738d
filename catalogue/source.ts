/*
 * Gathers the hand-written tables of muscles, equipment, onboarding choices, exercises and
 * languages into one object, so that code which checks or derives the catalogue can take it all as
 * a single argument.
 */
import { type CategorySource, categories } from './categories'
import { equipment } from './equipment/equipment'
import { type EquipmentSource, equipmentSections, type SectionSource } from './equipment/equipment-source'
import {
  type BranchSource,
  type OptionSource,
  onboardingBranches,
  onboardingOptions,
  onboardingPresets,
  type PresetSource,
} from './equipment/onboarding'
import type { GroupSource } from './exercise-source'
import { exerciseGroups } from './exercises/exercise-groups'
import { type WrittenLanguages, writtenLanguages } from './languages/written-languages'
import { type MuscleSource, muscles } from './muscles'

/**
 * Keys are widened to plain strings, so the compiler does not catch a reference to a record that
 * another table lacks; sourceFaults looks for those.
 */
type ByKey<Entry> = Readonly<Record<string, Entry>>

/** Everything that is written by hand. The rest of the catalogue follows from it. */
export interface CatalogueSource {
  muscles: ByKey<MuscleSource>
  categories: ByKey<CategorySource>
  sections: ByKey<SectionSource>
  equipment: ByKey<EquipmentSource>
  options: ByKey<OptionSource>
  presets: ByKey<PresetSource>
  branches: ByKey<BranchSource>
  /**
   * A list rather than a table, so its form does not rule out repeated keys; sourceFaults compares
   * them.
   */
  groups: readonly GroupSource[]
  languages: WrittenLanguages
}

export const catalogueSource: CatalogueSource = {
  muscles,
  categories,
  sections: equipmentSections,
  equipment,
  options: onboardingOptions,
  presets: onboardingPresets,
  branches: onboardingBranches,
  groups: exerciseGroups,
  languages: writtenLanguages,
}
