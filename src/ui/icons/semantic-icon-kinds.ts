/*
 * Ties a few product concepts to a picture and a text colour class, so that a concept looks the
 * same wherever this table is used.
 */
import type { FeatureIconKind } from './feature-icon-kinds'
import type { IconKind } from './icon-kinds'

export type SemanticIconKind = 'effort' | 'hss' | 'own-weight' | 'equipment' | 'philosophy' | 'saved-workout'

/** An `icon` takes the text colour as its accent; a `feature` keeps its own tones. */
type SemanticIconLook = { colourClass: string } & ({ icon: IconKind } | { feature: FeatureIconKind })

/**
 * The `Record` demands an entry for each name in the union. Concept and drawing names may differ:
 * `hss` shows `muscle-score`, and `philosophy` shows `bulb`.
 */
export const semanticIconKinds: Readonly<Record<SemanticIconKind, SemanticIconLook>> = {
  effort: { icon: 'effort', colourClass: 'text-(--effort)' },
  hss: { icon: 'muscle-score', colourClass: 'text-(--score)' },
  'own-weight': { feature: 'bodyweight', colourClass: 'text-(--own-weight)' },
  equipment: { feature: 'equipment', colourClass: 'text-(--equipment)' },
  philosophy: { icon: 'bulb', colourClass: 'text-(--philosophy)' },
  'saved-workout': { feature: 'saved-workout', colourClass: '' },
}
