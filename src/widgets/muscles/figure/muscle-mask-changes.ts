import type { MuscleMaskMap, MuscleMaskReference } from '@/domain/api/account-wire'
import { isRecord } from '@/domain/basics/unknown-values'
import { ApiClient } from '@/services/api/api-client'
import { errorStatusOf, UnreachableBackendError } from '@/services/api/api-error'
import { isLocalHost } from '@/services/api/local-host'
import { getMuscleMaskReference } from './muscle-mask-reference'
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

export function copyMuscleMaskReference(): MuscleMaskReference {
  return parseMuscleMaskReference(getMuscleMaskReference())
}

function refill(map: MuscleMaskMap, content: MuscleMaskMap): void {
  for (const maskKey of Object.keys(map)) delete map[maskKey]
  Object.assign(map, content)
}

/** Redraws every figure, until the page is reloaded. A refused payload changes nothing. */
export function replaceMuscleMaskReference(payload: unknown): void {
  const { male, female } = parseMuscleMaskReference(payload)
  const live = getMuscleMaskReference()
  refill(live.male, male)
  refill(live.female, female)
}

/** On the developer's own machine, takes over what the mask editor last saved, if anything. */
export async function loadLocalMuscleMaskOverride(): Promise<void> {
  if (!isLocalHost(location.hostname)) return
  try {
    replaceMuscleMaskReference(await ApiClient.fetchMuscleMaskReference())
  } catch (error) {
    // Only a developer's backend knows the call.
    if (errorStatusOf(error) !== 404 && !(error instanceof UnreachableBackendError)) throw error
  }
}
