import { isFiniteNumber, isOneOf } from '@/domain/basics/unknown-values'
import { type RirGuidanceKey, rirGuidanceKeys } from '@/domain/catalog/movement-vocabulary'
import { findRirOption, warmupRir } from '@/domain/sets/rir-scale'
import type { Translate } from '@/locales/message-types'

const messageNameByClass = {
  squat: 'squat',
  hinge: 'hinge',
  hip_extension: 'hipExtension',
  press: 'press',
  row: 'row',
  vertical_pull: 'verticalPull',
  bodyweight_pull: 'bodyweightPull',
  bodyweight_push: 'bodyweightPush',
  arm_isolation: 'armIsolation',
  leg_isolation: 'legIsolation',
  raise_fly: 'raiseFly',
  calf: 'calf',
  grip: 'grip',
  neck: 'neck',
  core: 'core',
  explosive: 'explosive',
  complex: 'complex',
} as const satisfies Record<RirGuidanceKey, string>

const describedValues = [0, 1, 2, 3, 4] as const

/** How a RIR, or a range of them, feels in a class of movement; empty when there is nothing to say. */
export function rirTargetLabel(
  rirGuidanceKey: string | null | undefined,
  min: number | null | undefined,
  max: number | null | undefined,
  translate: Translate,
): string {
  if (!isFiniteNumber(min) || !isFiniteNumber(max) || min < 0 || max > warmupRir || min > max) return ''
  const movement = isOneOf(rirGuidanceKeys, rirGuidanceKey) ? messageNameByClass[rirGuidanceKey] : null
  if (min !== max) return movement ? translate(`rirGuidance.${movement}`) : ''

  const value = describedValues.find((described) => described === min)
  if (value !== undefined)
    return translate(movement ? `rirGuidance.profiles.${movement}.${value}` : `rirGuidance.effort${value}`)
  const optionId = findRirOption(min)?.id
  if (optionId === 'warmup') return translate('rirGuidance.warmup')
  return optionId === 'high-margin' ? translate('rirGuidance.highMargin') : ''
}
