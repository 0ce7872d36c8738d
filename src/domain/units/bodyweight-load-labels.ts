import type { Translate } from '@/locales/message-types'
import { isFiniteNumber } from '../basics/unknown-values'
import { convertLoadSpace, type LoadMode, type LoadModel } from './load-modes'

/** How a load relates to the body: a plain weight, weight added to it, or weight taken off it. */
export type RelativeLoadKind = 'external_load' | 'bodyweight_addon' | 'assistance'

const missingLoad = '–'

export function relativeLoadKindOf(mode: LoadMode): RelativeLoadKind {
  if (mode === 'assisted') return 'assistance'
  return mode === 'bodyweight' ? 'bodyweight_addon' : 'external_load'
}

/** "BW", "BW +10 kg" or "BW −15 kg". `loadText` is `loadKg` as the caller writes it. */
export function formatBodyweightRelativeLoad(
  translate: Translate,
  kind: RelativeLoadKind,
  loadText: string,
  loadKg: number | null | undefined,
): string {
  if (kind === 'external_load' || !isFiniteNumber(loadKg) || !loadText || loadText === missingLoad) return loadText
  const bodyweight = translate('drill.bodyweightShort')
  return loadKg === 0 ? bodyweight : `${bodyweight} ${kind === 'assistance' ? '−' : '+'}${loadText}`
}

/** The effective load of a bodyweight or assisted drill, written relative to the body; null for any other drill. */
export function bodyweightLoadLabel(
  translate: Translate,
  model: LoadModel,
  effectiveLoadKg: number | null | undefined,
  formatLoad: (kg: number) => string,
): string | null {
  if (model.mode !== 'bodyweight' && model.mode !== 'assisted') return null
  const inputKg = convertLoadSpace(effectiveLoadKg, 'effective', 'input', model)
  if (inputKg === null) return missingLoad
  return formatBodyweightRelativeLoad(translate, relativeLoadKindOf(model.mode), formatLoad(inputKg), inputKg)
}
