import { listOrEmpty } from '@/domain/basics/unknown-values'
import { isMovementPattern, type MovementPattern } from '@/domain/naming/movement-patterns'
import { readDeviceSetting, writeDeviceSetting } from '../cache/device-settings'
import { browseStorageKeys } from './selector-resets'

export type DrillBrowseTab = 'strength' | 'cardio'
export type DrillVisibilityMode = 'favorites' | 'grouped'

/** What the selector remembers across restarts. */
export interface StoredBrowseState {
  browseTab: DrillBrowseTab
  browseVisibilityMode: DrillVisibilityMode
  /** The one muscle filter of an earlier version. */
  browseCoarseFilterKey: string | null
  /** Each is "muscle-" and a muscle group id. */
  browseMuscleFilterKeys: string[]
  browseEquipmentKeys: string[]
  browseMovementPatterns: MovementPattern[]
  searchQuery: string
}

// These also read the names that earlier versions stored.
const cardioTabNames = new Set<string | null>(['cardio', 'movement', 'plyometrics'])
const groupedModeNames = new Set<string | null>(['grouped', 'standard'])

export function isFilterKey(value: unknown): value is string {
  return typeof value === 'string' && value !== ''
}

function parseList(text: string | null, subject: string): unknown[] {
  try {
    return text ? listOrEmpty(JSON.parse(text)) : []
  } catch (error) {
    console.warn(`[drillSelectorUiStore] Failed to restore ${subject} filters:`, error)
    return []
  }
}

/** Earlier versions stored one key as it is. */
function parseEquipmentKeys(text: string | null): string[] {
  return (text?.startsWith('[') ? parseList(text, 'equipment') : [text]).filter(isFilterKey)
}

function parseBrowseState(textOf: (field: keyof StoredBrowseState) => string | null): StoredBrowseState {
  return {
    browseTab: cardioTabNames.has(textOf('browseTab')) ? 'cardio' : 'strength',
    browseVisibilityMode: groupedModeNames.has(textOf('browseVisibilityMode')) ? 'grouped' : 'favorites',
    browseCoarseFilterKey: textOf('browseCoarseFilterKey'),
    browseMuscleFilterKeys: parseList(textOf('browseMuscleFilterKeys'), 'muscle').filter(isFilterKey),
    browseEquipmentKeys: parseEquipmentKeys(textOf('browseEquipmentKeys')),
    browseMovementPatterns: parseList(textOf('browseMovementPatterns'), 'movement').filter(isMovementPattern),
    searchQuery: textOf('searchQuery') ?? '',
  }
}

export function defaultBrowseState(): StoredBrowseState {
  return parseBrowseState(() => null)
}

export function restoreBrowseState(): StoredBrowseState {
  return parseBrowseState((field) => readDeviceSetting(browseStorageKeys[field]))
}

/** Writes the given fields. Null, the empty text and the empty list remove their key. */
export function storeBrowseFields(fields: Partial<StoredBrowseState>): void {
  for (const field of Object.keys(fields) as (keyof StoredBrowseState)[]) {
    const value = fields[field] ?? ''
    const text = Array.isArray(value) && value.length > 0 ? JSON.stringify(value) : String(value)
    writeDeviceSetting(browseStorageKeys[field], text || null)
  }
}
