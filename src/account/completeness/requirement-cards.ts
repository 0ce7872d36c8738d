import {
  type ReadinessRequirementKey,
  readinessRequirementProgress,
  type TovrikReadiness,
} from '@/domain/muscles/readiness'
import type { ReadinessMovementPattern } from '@/domain/muscles/readiness-patterns'
import { lowerFirst } from '@/domain/naming/letter-case'
import type { MessageKey } from '@/locales/message-types'
import { movementPatternLabel } from '@/services/catalog/presentation/classification-labels'
import { currentLocale, translate } from '@/services/i18n/translate'
import type { FeatureIconKind } from '@/ui/icons/feature-icon-kinds'
import type { ProfileRowKey } from '../profile/profile-groups'

/** Where the lifter supplies what is missing: in the weighing sheet, in a row of the profile, or among the exercises. */
export type RequirementSource =
  | { kind: 'weighing' }
  | { kind: 'profile'; row: ProfileRowKey }
  | { kind: 'exercises'; pattern: ReadinessMovementPattern }

export interface RequirementCard {
  key: ReadinessRequirementKey
  title: string
  body: string
  icon: FeatureIconKind
  source: RequirementSource
  progress: 'none' | 'begun' | 'done'
}

type CardTexts = Pick<RequirementCard, 'title' | 'body'>

interface CardDefinition extends Pick<RequirementCard, 'key' | 'icon' | 'source'> {
  textsFor: (readiness: TovrikReadiness) => CardTexts
}

const fixedTexts = (title: MessageKey, body: MessageKey) => () => ({ title: translate(title), body: translate(body) })

/** The movement's name within a title. */
function patternName(pattern: ReadinessMovementPattern): string {
  const language = currentLocale.value
  return lowerFirst(movementPatternLabel(pattern, language), language)
}

function patternTexts(pattern: ReadinessMovementPattern, { patterns }: TovrikReadiness): CardTexts {
  const { favoriteDrillCount, workSetCount } = patterns[pattern]
  const name = { pattern: patternName(pattern) }
  if (favoriteDrillCount === 0 && workSetCount > 0) {
    return {
      title: translate('session.tovrikReadiness.actions.movementPatternFavorite', name),
      body: translate('session.tovrikReadiness.details.movementPatternFavorite'),
    }
  }
  return {
    title: translate('session.tovrikReadiness.actions.movementPattern', name),
    body: translate(
      favoriteDrillCount > 0 && workSetCount === 0
        ? 'session.tovrikReadiness.details.movementPatternWorkSet'
        : 'session.tovrikReadiness.details.movementPattern',
    ),
  }
}

function patternCard(pattern: ReadinessMovementPattern, icon: FeatureIconKind): CardDefinition {
  return {
    key: `movement_pattern:${pattern}`,
    icon,
    source: { kind: 'exercises', pattern },
    textsFor: (readiness) => patternTexts(pattern, readiness),
  }
}

/** What matters most for the suggestions comes first. */
const definitions: readonly CardDefinition[] = [
  {
    key: 'experience_level',
    icon: 'training-experience',
    source: { kind: 'profile', row: 'experienceLevel' },
    textsFor: fixedTexts(
      'session.tovrikReadiness.actions.experienceLevel',
      'session.tovrikReadiness.details.experience_level',
    ),
  },
  {
    key: 'prioritized_muscle_groups',
    icon: 'muscle-focus',
    source: { kind: 'profile', row: 'prioritizedMuscleGroups' },
    textsFor: fixedTexts(
      'session.tovrikReadiness.actions.prioritizedMuscleGroups',
      'session.tovrikReadiness.details.prioritizedMuscleGroups',
    ),
  },
  {
    key: 'own_weight',
    icon: 'bodyweight',
    source: { kind: 'weighing' },
    textsFor: fixedTexts('session.tovrikReadiness.actions.ownWeight', 'session.tovrikReadiness.details.own_weight'),
  },
  {
    key: 'birth_year',
    icon: 'birth-year',
    source: { kind: 'profile', row: 'birthYear' },
    textsFor: fixedTexts('session.tovrikReadiness.actions.birthYear', 'session.tovrikReadiness.details.birth_year'),
  },
  patternCard('squat', 'pattern-squat'),
  patternCard('hinge', 'pattern-hinge'),
  patternCard('horizontal_push', 'pattern-horizontal-push'),
  patternCard('horizontal_pull', 'pattern-horizontal-pull'),
  patternCard('vertical_push', 'pattern-vertical-push'),
  patternCard('vertical_pull', 'pattern-vertical-pull'),
  {
    key: 'height',
    icon: 'measurements',
    source: { kind: 'profile', row: 'height' },
    textsFor: fixedTexts('session.tovrikReadiness.actions.height', 'session.tovrikReadiness.details.height'),
  },
]

function progressOf(readiness: TovrikReadiness, key: ReadinessRequirementKey): RequirementCard['progress'] {
  const { completedCount, remainingCount } = readinessRequirementProgress(readiness, key)
  if (remainingCount === 0) return 'done'
  return completedCount > 0 ? 'begun' : 'none'
}

/** What Tovrik wants to know, in the interface language. */
export function listRequirementCards(readiness: TovrikReadiness): RequirementCard[] {
  return definitions.map(({ textsFor, ...card }) => ({
    ...card,
    ...textsFor(readiness),
    progress: progressOf(readiness, card.key),
  }))
}
