import { getDrillEquipmentCount, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { buildLoadModel, convertLoadSpace, type LoadModel, type LoadSpace } from '@/domain/units/load-modes'
import { type LoadValue, loadValueToKg } from '@/domain/units/load-value'
import { drillWeightDisplayMode, type WeightDisplayMode } from '@/domain/units/weight-display'
import type { LoadTarget } from './prescription-types'

/** The two ends of a load and the value suggested between them. */
export interface LoadWindow {
  minimumKg: number | null
  maximumKg: number | null
  suggestedKg: number | null
}

export interface LoadRangeKg {
  min: number
  max: number
}

export interface LoadTargetRequest extends LoadWindow {
  drill: DrillRecord
  ownWeight: LoadValue | null | undefined
  /** The space of the three values. */
  space: LoadSpace
  weightDisplayMode?: WeightDisplayMode
  equipmentCount?: number
}

export function singleLoadWindow(kg: number | null): LoadWindow {
  return { minimumKg: kg, maximumKg: kg, suggestedKg: kg }
}

export function mapLoadWindow(window: LoadWindow, change: (kg: number) => number | null): LoadWindow {
  const changed = (kg: number | null) => (kg === null ? null : change(kg))
  return {
    minimumKg: changed(window.minimumKg),
    maximumKg: changed(window.maximumKg),
    suggestedKg: changed(window.suggestedKg),
  }
}

export function hasAnyLoad({ minimumKg, maximumKg, suggestedKg }: LoadWindow): boolean {
  return (minimumKg ?? maximumKg ?? suggestedKg) !== null
}

/** The ends of an assisted drill's window change places: the heaviest effective load is the least assistance. */
export function convertLoadWindow(window: LoadWindow, from: LoadSpace, to: LoadSpace, model: LoadModel): LoadWindow {
  const converted = mapLoadWindow(window, (kg) => convertLoadSpace(kg, from, to, model))
  if (model.mode !== 'assisted' || from === to) return converted
  return { ...converted, minimumKg: converted.maximumKg, maximumKg: converted.minimumKg }
}

export function buildExternalLoadTarget(
  window: LoadWindow,
  weightDisplayMode: WeightDisplayMode,
  equipmentCount: number,
): LoadTarget {
  return { mode: 'external_load', ...externalFields(window), weightDisplayMode, equipmentCount }
}

/** Null for a drill without a load, and for a bodyweight drill while the body weight is unknown. */
export function buildLoadTarget({
  drill,
  ownWeight,
  space,
  weightDisplayMode = drillWeightDisplayMode(drill),
  equipmentCount = getDrillEquipmentCount(drill, primaryEquipmentKey(drill)),
  ...window
}: LoadTargetRequest): LoadTarget | null {
  const model = buildLoadModel(drill, loadValueToKg(ownWeight))
  const entered = convertLoadWindow(window, space, 'input', model)
  if (model.mode === 'assisted') return { mode: 'assistance', ...assistanceFields(entered), weightDisplayMode }
  if (model.mode === 'weight') return buildExternalLoadTarget(entered, weightDisplayMode, equipmentCount)
  if (model.mode !== 'bodyweight' || model.baseLoadKg === null) return null
  return {
    mode: 'bodyweight_addon',
    percentOwnWeight: drill.percentOwnWeight,
    baseLoadKg: model.baseLoadKg,
    ...addonFields(entered),
    equipmentCount,
    weightDisplayMode,
  }
}

/** A load's values as the lifter enters them: the total, the assistance or the add-on. */
export function enteredLoadWindow(load: LoadTarget): LoadWindow {
  switch (load.mode) {
    case 'external_load':
      return {
        minimumKg: load.loggedLoadMinKg,
        maximumKg: load.loggedLoadMaxKg,
        suggestedKg: load.suggestedLoggedLoadKg,
      }
    case 'assistance':
      return {
        minimumKg: load.assistanceMinKg,
        maximumKg: load.assistanceMaxKg,
        suggestedKg: load.suggestedAssistanceKg,
      }
    case 'bodyweight_addon':
      return { minimumKg: load.addonLoadMinKg, maximumKg: load.addonLoadMaxKg, suggestedKg: load.suggestedAddonLoadKg }
  }
}

export function withEnteredLoads(load: LoadTarget, entered: LoadWindow): LoadTarget {
  switch (load.mode) {
    case 'external_load':
      return { ...load, ...externalFields(entered) }
    case 'assistance':
      return { ...load, ...assistanceFields(entered) }
    case 'bodyweight_addon':
      return { ...load, ...addonFields(entered) }
  }
}

/** The total, the assistance, or the body-weight share with its add-on. A missing end is the suggested value. */
export function loadTargetRange(load: LoadTarget | null | undefined): LoadRangeKg | null {
  if (!load) return null
  const { minimumKg, maximumKg, suggestedKg } = enteredLoadWindow(load)
  const min = minimumKg ?? suggestedKg
  const max = maximumKg ?? suggestedKg
  if (min === null || max === null) return null
  const baseKg = load.mode === 'bodyweight_addon' ? load.baseLoadKg : 0
  return { min: baseKg + min, max: baseKg + max }
}

function externalFields({ minimumKg, maximumKg, suggestedKg }: LoadWindow) {
  return { loggedLoadMinKg: minimumKg, loggedLoadMaxKg: maximumKg, suggestedLoggedLoadKg: suggestedKg }
}

function assistanceFields({ minimumKg, maximumKg, suggestedKg }: LoadWindow) {
  return { assistanceMinKg: minimumKg, assistanceMaxKg: maximumKg, suggestedAssistanceKg: suggestedKg }
}

function addonFields({ minimumKg, maximumKg, suggestedKg }: LoadWindow) {
  return { addonLoadMinKg: minimumKg, addonLoadMaxKg: maximumKg, suggestedAddonLoadKg: suggestedKg }
}
