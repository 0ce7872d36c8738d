import type { Wording } from '@/locales/message-types'
import { formatBodyweightRelativeLoad } from '../units/bodyweight-load-labels'
import { type LoadModeDrill, resolveLoadMode } from '../units/load-modes'
import { loadValueToKg, type WeightUnit } from '../units/load-value'
import { formatWeight } from '../units/weight-format'
import type { LoggedSet } from './logged-set'

type BodyLoads = Pick<LoggedSet, 'addonLoad' | 'assistanceLoad'>

/** What the lifter has added to the body or taken off it; null where they have lifted something else. */
export function loadBesideBody(set: BodyLoads, drill: LoadModeDrill | null | undefined) {
  const mode = resolveLoadMode(drill)
  if (mode === 'bodyweight') return { kind: 'bodyweight_addon', load: set.addonLoad } as const
  return mode === 'assisted' && set.assistanceLoad ? ({ kind: 'assistance', load: set.assistanceLoad } as const) : null
}

/** "BW +25 lbs", in the unit that it was logged in; null where the lifter has lifted something else. */
export function bodyweightLoadText(
  set: BodyLoads,
  drill: LoadModeDrill | null | undefined,
  preferredUnit: WeightUnit | null | undefined,
  { locale, translate }: Wording,
): string | null {
  const besideBody = loadBesideBody(set, drill)
  if (!besideBody) return null
  const kg = loadValueToKg(besideBody.load) ?? 0
  const text = formatWeight(kg, besideBody.load?.unit ?? preferredUnit ?? 'kg', locale)
  return formatBodyweightRelativeLoad(translate, besideBody.kind, text, kg)
}
