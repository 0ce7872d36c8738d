/*
 * Connects the words lifters use with the muscle groups of the catalogue, in both directions.
 * `bodyParts` says which muscles a part covers, and `wordsByLanguage` gives the words for a part,
 * so one word can lead to several muscles. `otherMuscleNames` goes from a group to its words, and
 * `findMuscleGroupIds` tries those words and the group's labels against a search.
 * `mainMuscleGroupId` stands apart from the tables and picks the muscle of one drill.
 */
import { isNonEmptyText } from '@/domain/basics/unknown-values'
import { fullBodyCategoryId, isConditioningCategory } from '@/domain/catalog/drill-categories'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { dominantMuscleGroupId } from '@/domain/drill-matching/browse-section'
import { foldName } from '@/domain/drill-matching/drill-name-search'
import { equalsQuery, hasWordsBeginningWith, toFoldedText } from '@/domain/drill-matching/search-text'
import { metadataLocaleLabel } from '@/domain/naming/label-maps'
import { type EnglishMuscleKey, muscleLabelKey } from '@/domain/naming/muscle-label-keys'
import type { AppLocale } from '@/locales/manifest'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { muscleGroupLabel } from '@/services/catalog/presentation/catalog-labels'

/** The muscles of each part of the body that lifters have a word for. */
const bodyParts = {
  abs: ['abs', 'obliques'],
  chest: ['chest'],
  back: ['upperBack', 'lats', 'lowerBack'],
  lats: ['lats'],
  lowerBack: ['lowerBack'],
  traps: ['upperBack'],
  shoulders: ['shoulders'],
  arms: ['biceps', 'triceps', 'forearms'],
  biceps: ['biceps'],
  triceps: ['triceps'],
  forearms: ['forearms'],
  legs: ['quads', 'hamstrings', 'glutes', 'calves', 'adductors', 'abductors'],
  thighs: ['quads', 'hamstrings', 'adductors'],
  quads: ['quads'],
  hamstrings: ['hamstrings'],
  glutes: ['glutes'],
  calves: ['calves'],
} as const satisfies Record<string, readonly EnglishMuscleKey[]>

/**
 * Taken from the table's own keys, so a word can't be listed under a part that has no muscles.
 * Because of the `Partial`, a language may leave out any part whose label is enough.
 */
type BodyPart = keyof typeof bodyParts

/**
 * What lifters type for a muscle that is labelled otherwise. A word is found by its beginning, so that a singular stands
 * here only where the plural doesn't begin with it.
 */
const wordsByLanguage: Readonly<Record<AppLocale, Partial<Record<BodyPart, readonly string[]>>>> = {
  en: {
    abs: ['core', 'abdominals', 'abdomen', 'stomach'],
    chest: ['pecs', 'pectorals'],
    back: ['back'],
    traps: ['traps', 'trapezius'],
    shoulders: ['delts', 'deltoids'],
    arms: ['arms'],
    legs: ['legs'],
    thighs: ['thighs'],
    glutes: ['butt'],
    calves: ['calf'],
  },
  no: {
    abs: ['magemuskler', 'kjernemuskler'],
    back: ['rygg'],
    lowerBack: ['korsrygg'],
    shoulders: ['skulder'],
    arms: ['armer'],
    legs: ['beina'],
    glutes: ['rumpe', 'rumpa'],
  },
  da: {
    abs: ['mavemuskler'],
    back: ['ryg'],
    lowerBack: ['nedre ryg'],
    shoulders: ['skulder'],
    arms: ['arme'],
    legs: ['ben'],
    thighs: ['lår'],
    hamstrings: ['haser'],
    glutes: ['balder', 'numse'],
  },
  sv: {
    abs: ['magmuskler', 'bål'],
    back: ['rygg'],
    lowerBack: ['nedre rygg'],
    traps: ['kappmuskeln'],
    arms: ['armar'],
    legs: ['ben'],
    quads: ['framlår'],
    hamstrings: ['baklår'],
    glutes: ['rumpa'],
  },
  de: {
    abs: ['Bauchmuskeln', 'Rumpf'],
    chest: ['Brustmuskeln'],
    back: ['Rücken'],
    traps: ['Trapezmuskel'],
    arms: ['Arme'],
    legs: ['Beine'],
    thighs: ['Oberschenkel'],
    glutes: ['Po', 'Hintern'],
  },
  nl: {
    chest: ['borstspieren'],
    back: ['rug', 'rugspieren'],
    arms: ['armen'],
    legs: ['benen', 'been'],
    thighs: ['bovenbenen', 'dijen'],
    glutes: ['billen'],
  },
  fr: {
    abs: ['abdominaux', 'gainage', 'tronc'],
    chest: ['pectoraux', 'pecs'],
    back: ['dos'],
    lowerBack: ['bas du dos'],
    traps: ['trapèzes'],
    arms: ['bras'],
    legs: ['jambes'],
    thighs: ['cuisses'],
    quads: ['quadris'],
    glutes: ['fesses'],
  },
  es: {
    abs: ['abdomen', 'zona media'],
    chest: ['pectorales'],
    back: ['espalda'],
    lowerBack: ['espalda baja'],
    traps: ['trapecios'],
    arms: ['brazos'],
    legs: ['piernas'],
    thighs: ['muslos'],
    hamstrings: ['isquiotibiales', 'isquios'],
    calves: ['gemelos'],
  },
  it: {
    abs: ['addome'],
    chest: ['pettorali'],
    back: ['schiena', 'dorso'],
    lowerBack: ['lombari'],
    traps: ['trapezio', 'trapezi'],
    shoulders: ['spalla'],
    arms: ['braccia', 'braccio'],
    biceps: ['bicipite'],
    triceps: ['tricipite'],
    forearms: ['avambraccio'],
    legs: ['gambe', 'gamba'],
    thighs: ['cosce', 'coscia'],
    quads: ['quadricipite'],
    glutes: ['gluteo'],
    calves: ['polpaccio'],
  },
  pt: {
    abs: ['abdômen', 'abdominal'],
    chest: ['peitoral', 'peitorais'],
    back: ['costas'],
    lats: ['dorsal'],
    lowerBack: ['lombar'],
    traps: ['trapézio'],
    arms: ['braços'],
    legs: ['pernas'],
    thighs: ['coxas'],
    hamstrings: ['posterior de coxa'],
    glutes: ['bumbum'],
  },
  pl: {
    abs: ['mięśnie brzucha', 'tułów'],
    back: ['plecy'],
    lats: ['najszerszy'],
    traps: ['czworoboczny', 'kaptury'],
    arms: ['ramiona', 'ręce'],
    legs: ['nogi', 'noga'],
    thighs: ['uda', 'udo'],
    hamstrings: ['dwugłowe uda'],
    glutes: ['pośladek'],
    calves: ['łydka'],
  },
  fi: {
    abs: ['vatsat', 'keskivartalo'],
    back: ['selkä'],
    traps: ['epäkkäät'],
    shoulders: ['hartiat'],
    arms: ['kädet', 'käsivarret'],
    legs: ['jalat'],
    thighs: ['reidet', 'reisi'],
    quads: ['etureisi'],
    hamstrings: ['takareisi'],
    glutes: ['peppu'],
    calves: ['pohje'],
  },
}

/** The muscle that an exercise is done for. The largest share of a carry or a run is still a small one. */
export function mainMuscleGroupId(drill: DrillRecord): number | null {
  // Full-body and conditioning drills get null even when one muscle group has the largest share.
  // Callers have to expect null for other drills as well, as `dominantMuscleGroupId` may find
  // none.
  const hasMainMuscle = drill.categoryId !== fullBodyCategoryId && !isConditioningCategory(drill.categoryId)
  return hasMainMuscle ? dominantMuscleGroupId(drill) : null
}

/** What lifters call a muscle beside its label, in the language and in English, which many use in the gym. */
export function otherMuscleNames(muscleGroupId: number | null, language: AppLocale): string[] {
  // Turns the group into the form `muscleGroups.<muscle>`, which is what the filter below builds
  // from each entry of `bodyParts`. A group whose key fits none of them gets an empty list.
  const labelKey = muscleLabelKey(useCatalogStore().getMuscleGroupById(muscleGroupId)?.muscleKey)
  // A muscle collects the words of each part that holds it, in the order of `bodyParts`, with the
  // chosen language before English. Biceps in Italian belongs to `arms` and `biceps`, which gives
  // `braccia`, `braccio`, `arms` and `bicipite`. In English both lookups read the same list, so a
  // word can come twice.
  return (Object.keys(bodyParts) as BodyPart[])
    .filter((part) => bodyParts[part].some((muscle) => labelKey === `muscleGroups.${muscle}`))
    .flatMap((part) => [...(wordsByLanguage[language][part] ?? []), ...(wordsByLanguage.en[part] ?? [])])
}

/** The muscle groups that a search means: one with "biceps", three with "arms". */
export function findMuscleGroupIds(search: string, language: AppLocale): ReadonlySet<number> {
  // The search and the names are both folded before they are compared, so the words in the table
  // can keep their capitals and accents.
  const query = toFoldedText(search)
  // A search without words means no muscle. It ends here, before an empty query is compared with
  // any name.
  if (query.words.length === 0) return new Set()
  // The usual test: the words of the query have to begin words of the name. Labels are always
  // tested this way. The lifters' own words are too from three characters on, while a shorter
  // query has to equal the whole word: in German `po` finds the glutes through `Po`, but `be`
  // doesn't find the legs through `Beine`.
  const begins = (name: string) => hasWordsBeginningWith(foldName(name), query)
  // Two letters are mostly the beginning of an exercise.
  const isNamed = query.compact.length > 2 ? begins : (name: string) => equalsQuery(foldName(name), query)
  const { muscleGroups, metadataLocales } = useCatalogStore()
  // The label in the lifter's language and the English one. Either can be missing, which is why
  // the labels are filtered for text before they are tested; the empty string is passed so that a
  // missing label brings no placeholder into the search.
  const labelsOf = (id: number) => [
    muscleGroupLabel({ id }, language, ''),
    metadataLocaleLabel(metadataLocales, 'muscleGroups', id, 'en'),
  ]
  // One match is enough, in a label or in another name. With `arms` the groups for biceps, triceps
  // and forearms match, because each of them has the English word of the part `arms` among its
  // other names.
  const isMeant = (id: number) =>
    labelsOf(id).filter(isNonEmptyText).some(begins) || otherMuscleNames(id, language).some(isNamed)
  // Goes through the groups of the catalogue, so a muscle that stands only in the tables above
  // gives no id.
  return new Set(muscleGroups.map(({ id }) => id).filter(isMeant))
}
