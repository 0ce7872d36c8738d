import {
  consistsOfWords,
  containsQuery,
  equalsQuery,
  type FoldedText,
  hasAllTokens,
  hasToken,
  hasWordsBeginningWith,
  stemOf,
  toFoldedText,
} from './search-text'

/**
 * The texts of one drill that a query is matched against. A document is folded at its first search and remembered:
 * keep it between queries, and make a new one instead of changing it.
 */
export interface DrillSearchDocument {
  /** In the drill language. */
  readonly localizedName: string
  readonly norwegianName: string
  readonly englishName: string
  readonly baseLabels?: readonly string[]
  readonly aliases?: readonly string[]
  /** Every equipment name of the catalogue. Give all documents the same list, so that it is folded only once. */
  readonly equipmentNames?: readonly string[]
  readonly drillEquipmentNames?: readonly string[]
  readonly groupNames?: readonly string[]
  readonly muscleNames?: readonly string[]
  readonly movementPatternNames?: readonly string[]
}

type DocumentField = 'localized' | 'norwegian' | 'english' | 'aliases' | 'labels' | 'muscles' | 'patterns' | 'equipment'
type FoldedFields = Record<DocumentField, FoldedText[]>
/** Two of the fields depend on the query. */
type SearchedFields = FoldedFields & Record<'looseAliases' | 'names', FoldedText[]>
type MatchRule = (name: FoldedText, query: FoldedText) => boolean

interface FoldedDocument {
  fields: FoldedFields
  /** Every text without its spaces. No rule can match a token that is not in it. */
  allText: string
}

/** The first tier that holds gives the score, even where a later one is worth more. */
const tiers: readonly { field: keyof SearchedFields; rule: MatchRule; score: number }[] = [
  { field: 'localized', rule: equalsQuery, score: 1000 },
  { field: 'norwegian', rule: equalsQuery, score: 980 },
  { field: 'english', rule: equalsQuery, score: 960 },
  { field: 'aliases', rule: equalsQuery, score: 930 },
  { field: 'localized', rule: containsQuery, score: 920 },
  { field: 'norwegian', rule: containsQuery, score: 900 },
  { field: 'english', rule: containsQuery, score: 880 },
  { field: 'looseAliases', rule: containsQuery, score: 850 },
  { field: 'labels', rule: containsQuery, score: 830 },
  { field: 'names', rule: hasAllTokens, score: 800 },
  { field: 'muscles', rule: equalsQuery, score: 760 },
  { field: 'muscles', rule: containsQuery, score: 740 },
  { field: 'muscles', rule: hasAllTokens, score: 720 },
  { field: 'patterns', rule: equalsQuery, score: 710 },
  { field: 'patterns', rule: containsQuery, score: 700 },
  { field: 'patterns', rule: hasAllTokens, score: 690 },
  { field: 'equipment', rule: equalsQuery, score: 700 },
  { field: 'equipment', rule: containsQuery, score: 680 },
  { field: 'equipment', rule: hasAllTokens, score: 650 },
]
const spreadScore = 640
const noMatchScore = -1

const foldedDocuments = new WeakMap<DrillSearchDocument, FoldedDocument>()

// Hundreds of drills name the same few muscles, patterns and pieces of equipment.
const foldedNames = new Map<string, FoldedText>()

/** For names that many queries are compared with. */
export function foldName(name: string): FoldedText {
  const folded = foldedNames.get(name) ?? toFoldedText(name)
  foldedNames.set(name, folded)
  return folded
}

function foldAll(texts: readonly string[] = []): FoldedText[] {
  return [...new Set(texts)].map(foldName).filter(({ text }) => text)
}

function foldDocument(document: DrillSearchDocument): FoldedDocument {
  const known = foldedDocuments.get(document)
  if (known) return known
  const fields = {
    localized: foldAll([document.localizedName]),
    norwegian: foldAll([document.norwegianName]),
    english: foldAll([document.englishName]),
    aliases: foldAll(document.aliases),
    labels: foldAll([...(document.baseLabels ?? []), ...(document.groupNames ?? [])]),
    muscles: foldAll(document.muscleNames),
    patterns: foldAll(document.movementPatternNames),
    equipment: foldAll(document.drillEquipmentNames),
  }
  const folded = {
    fields,
    allText: Object.values(fields)
      .flat()
      .map(({ compact }) => compact)
      .join(' '),
  }
  foldedDocuments.set(document, folded)
  return folded
}

interface ReadQuery {
  raw: string
  equipmentNames: readonly string[] | undefined
  folded: FoldedText
  namesOnlyEquipment: boolean
}

// A search asks the same query of hundreds of documents in a row.
let lastQuery: ReadQuery | undefined

function readQuery(raw: string, { equipmentNames }: DrillSearchDocument): ReadQuery {
  if (lastQuery?.raw === raw && lastQuery.equipmentNames === equipmentNames) return lastQuery
  const folded = toFoldedText(raw)
  // Of one piece of equipment: "dumbbell row" has a word of the dumbbells and one of the rowing machine.
  const namesOnlyEquipment = (equipmentNames ?? []).some((name) => consistsOfWords(folded, foldName(name).words))
  lastQuery = { raw, equipmentNames, folded, namesOnlyEquipment }
  return lastQuery
}

function searchedFields(document: DrillSearchDocument, query: ReadQuery): SearchedFields {
  const {
    localized,
    norwegian,
    english,
    aliases: allAliases,
    labels,
    muscles,
    patterns,
    equipment,
  } = foldDocument(document).fields
  // Aliases often name equipment, so "cable" alone would bring up drills that are merely known by such a name.
  const aliases = query.namesOnlyEquipment ? [] : allAliases
  const looseAliases = query.folded.words.every((token) => token.length >= 3) ? aliases : []
  const names = localized.concat(norwegian, english, looseAliases, labels)
  return { localized, norwegian, english, aliases, looseAliases, labels, names, muscles, patterns, equipment }
}

function mayMatch(document: DrillSearchDocument, { words }: FoldedText): boolean {
  const { allText } = foldDocument(document)
  return words.length > 0 && words.every((token) => allText.includes(stemOf(token)))
}

function isSpreadOver({ names, equipment, muscles, patterns }: SearchedFields, { words }: FoldedText): boolean {
  if (words.length < 2) return false
  const fields = [names, equipment, muscles, patterns]
  return words.every((token) => fields.some((texts) => texts.some((text) => hasToken(text, token))))
}

/** Whether the query is exactly one of the drill's names or aliases. */
export function matchesDrillNameExactly(document: DrillSearchDocument, query: string): boolean {
  const read = readQuery(query, document)
  if (!mayMatch(document, read.folded)) return false
  const { localized, norwegian, english, aliases } = searchedFields(document, read)
  return [localized, norwegian, english, aliases].some((names) => names.some((name) => equalsQuery(name, read.folded)))
}

/** Whether the query begins words in one of the drill's names. */
export function hasNameBeginningWith(document: DrillSearchDocument, query: string): boolean {
  const read = readQuery(query, document)
  return searchedFields(document, read).names.some((name) => hasWordsBeginningWith(name, read.folded))
}

/** From 1000 for the exact name down to 640 for words spread over the drill's texts; −1 without a match. */
export function scoreDrillNameMatch(document: DrillSearchDocument, query: string): number {
  const read = readQuery(query, document)
  if (!mayMatch(document, read.folded)) return noMatchScore
  const fields = searchedFields(document, read)
  for (const { field, rule, score } of tiers) {
    for (const name of fields[field]) if (rule(name, read.folded)) return score
  }
  return isSpreadOver(fields, read.folded) ? spreadScore : noMatchScore
}
