import { listOrEmpty, recordOrEmpty } from '@/domain/basics/unknown-values'
import { builtInCatalogSourceHash } from '@/locales/exercise-texts-hash'

/** The texts of the system drills by drill id, as they came: the drill normaliser reads them. */
type DetailsById = ReadonlyMap<number, Record<string, unknown>>

let builtInSystemDrillDetailsById: DetailsById | undefined

function indexDetails(details: unknown): DetailsById {
  const entries = listOrEmpty(details).map(recordOrEmpty)
  return new Map(entries.map(({ id, data }) => [Number(id), recordOrEmpty(data)]))
}

/** The built-in texts are megabytes, and a cached catalogue holds them already: only a fresh one asks for them. */
async function loadBuiltInDetails(): Promise<DetailsById> {
  const { default: text } = await import('@/locales/exercise-texts.json?raw')
  builtInSystemDrillDetailsById ??= indexDetails(JSON.parse(text))
  return builtInSystemDrillDetailsById
}

export function isRawSystemDrill(rawDrill: unknown): boolean {
  const { system } = recordOrEmpty(rawDrill)
  return system === true || system === 1
}

/**
 * Gives raw system drills their texts: the built-in ones for the built-in source hash, else those that were sent.
 * Fails when one is missing, because texts of two sources never mix.
 */
export async function mergeSystemDrillDetails(
  rawDrills: readonly unknown[],
  sourceHash: string | null | undefined,
  sentDetails?: unknown,
): Promise<readonly unknown[]> {
  if (!sourceHash) return rawDrills
  const details = sourceHash === builtInCatalogSourceHash ? await loadBuiltInDetails() : indexDetails(sentDetails)
  return rawDrills.map((rawDrill) => {
    if (!isRawSystemDrill(rawDrill)) return rawDrill
    const drill = recordOrEmpty(rawDrill)
    const detail = details.get(Number(drill.id))
    if (!detail) throw new Error(`Catalog ${sourceHash} is missing matching details for drill ${drill.id}`)
    const { desc = null, instructions = null, techniqueCue = null, translations } = detail
    return { ...drill, fulldesc: desc, instructions, techniqueCue, translations }
  })
}
