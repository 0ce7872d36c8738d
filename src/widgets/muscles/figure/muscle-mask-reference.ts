import { shallowReactive } from 'vue'
import type { MuscleMaskMap, MuscleMaskReference } from '@/domain/api/account-wire'
import { isRecord } from '@/domain/basics/unknown-values'
import { ApiClient } from '@/services/api/api-client'
import { errorStatusOf } from '@/services/api/api-error'
import { isLocalHost } from '@/services/api/local-host'
import { builtInMusclePolygons } from './built-in-polygons'
import { normalizeMuscleMaskMap } from './muscle-polygons'

/** Normalised copies of both maps. Throws when the payload doesn't hold two. */
function parseMuscleMaskReference(payload: unknown): MuscleMaskReference {
  if (!isRecord(payload)) throw new Error('Invalid muscle mask reference payload')
  const { male, female } = payload
  if (!isRecord(male) || !isRecord(female)) {
    throw new Error('Muscle mask reference payload must contain male and female maps')
  }
  return { male: normalizeMuscleMaskMap(male), female: normalizeMuscleMaskMap(female) }
}

function unpackPolygon(text: string, mirrorLine?: number) {
  const steps = text.split(' ').map(Number)
  let x = 0
  let y = 0
  return Array.from({ length: steps.length / 2 }, (_, index) => {
    x += steps[2 * index] ?? 0
    y += steps[2 * index + 1] ?? 0
    return { x: (mirrorLine === undefined ? x : 2 * mirrorLine - x) / 10, y: y / 10 }
  })
}

function unpackPolygons(packed: (string | number)[]) {
  return packed.map((entry, index) =>
    typeof entry === 'string' ? unpackPolygon(entry) : unpackPolygon(String(packed[index - 1]), entry),
  )
}

function unpackMap(packed: Record<string, (string | number)[]>) {
  return Object.fromEntries(Object.entries(packed).map(([maskKey, polygons]) => [maskKey, unpackPolygons(polygons)]))
}

const live: MuscleMaskReference = {
  male: shallowReactive(unpackMap(builtInMusclePolygons.male)),
  female: shallowReactive(unpackMap(builtInMusclePolygons.female)),
}

/** The polygons that every figure draws. Observable; change it only through `replaceMuscleMaskReference`. */
export function getMuscleMaskReference(): MuscleMaskReference {
  return live
}

export function copyMuscleMaskReference(): MuscleMaskReference {
  return parseMuscleMaskReference(live)
}

function refill(map: MuscleMaskMap, content: MuscleMaskMap): void {
  for (const maskKey of Object.keys(map)) delete map[maskKey]
  Object.assign(map, content)
}

/** Redraws every figure, until the page is reloaded. A refused payload changes nothing. */
export function replaceMuscleMaskReference(payload: unknown): void {
  const { male, female } = parseMuscleMaskReference(payload)
  refill(live.male, male)
  refill(live.female, female)
}

/** On the developer's own machine, takes over what the mask editor last saved, if anything. */
export async function loadLocalMuscleMaskOverride(): Promise<void> {
  if (!isLocalHost(location.hostname)) return
  try {
    replaceMuscleMaskReference(await ApiClient.fetchMuscleMaskReference())
  } catch (error) {
    if (errorStatusOf(error) !== 404) throw error
  }
}
