import { loadValueLabel } from '@/domain/equipment/edits/value-labels'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { findFewestPlates } from '@/domain/equipment/plates/fewest-plates'
import { type LoadValue, loadValueToKg } from '@/domain/units/load-value'
import type { PlateGroup } from '@/ui/plates/bar-layout'

export function loadVisualKindOf(load: { bodyweight: boolean; loadVisualKind?: string | null }): string {
  return load.bodyweight ? 'bodyweight' : (load.loadVisualKind ?? 'equipment')
}

/** The fewest plates that make up an added weight, sized by the heaviest of them; none when it cannot be made. */
export function addedWeightPlates(weight: LoadValue, settings: EquipmentLoadSettings, locale: string): PlateGroup[] {
  const plates = findFewestPlates({ targetWeightKg: loadValueToKg(weight) ?? 0, settings })?.plates ?? []
  const heaviestKg = Math.max(...plates.map(({ weightKg }) => weightKg))
  return plates.map(({ count, markedWeight, weightKg }) => ({
    count,
    label: loadValueLabel(markedWeight, locale),
    relativeSize: heaviestKg > 0 ? Math.sqrt(weightKg / heaviestKg) : 1,
  }))
}

export interface DumbbellMark {
  lines: { number: string; unit: string }[]
  fontSizePx: number
}

/** A weight as it is written along a dumbbell's head: the longest line decides how large. */
export function dumbbellMarkOf(weightLabel: string, locale: string): DumbbellMark {
  const texts = weightLabel.split('\n').map((line) => line.trim())
  const lines = texts.filter(Boolean).map((text) => {
    const [, number = text, unit = ''] = /^(.*?)\s+(kg|lbs?)$/i.exec(text) ?? []
    return { number, unit: unit.toLocaleUpperCase(locale) }
  })
  const longest = Math.max(1, ...lines.map(({ number, unit }) => number.length + unit.length))
  return { lines, fontSizePx: Math.min(14, 72 / longest) }
}
