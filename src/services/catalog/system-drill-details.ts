import { listOrEmpty, recordOrEmpty } from '@/domain/basics/unknown-values'
import { builtInCatalogSourceHash } from '@/locales/exercise-texts-hash'
import { loadExerciseTexts } from './exercise-texts'

/** The texts of the system drills by drill id, as they came: the drill normaliser reads them. */
type DetailsById = ReadonlyMap<number, Record<string, unknown>>

function indexDetails(details: unknown): DetailsById {
  const entries = listOrEmpty(details).map(recordOrEmpty)
  return new Map(entries.map(({ id, data }) => [Number(id), recordOrEmpty(data)]))
}

/** In English, whose texts are the drill's own and need not stand among the translations as well. */
async function loadBuiltInDetails(): Promise<DetailsById> {
  const texts = await loadExerciseTexts('en')
  return new Map(
    Object.entries(texts?.drills ?? {}).map(([id, { desc, instructions, techniqueCue, ...names }]) => [
      Number(id),
      { desc, instructions, techniqueCue, translations: { en: names } },
    ]),
  )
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
