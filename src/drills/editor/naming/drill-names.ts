/*
 * Composes a drill's names in English and Norwegian from what was typed and what the catalogue
 * holds. buildDrillNames takes one of three paths: an existing drill keeps its base labels, a
 * variant is expressed in its group's terms, and anything else uses the typed text as the base.
 * All three end in composeNames, which renders the base and its modifiers once for each language.
 * Text typed in one language fills both, unless it matches a group default that has its own
 * translation.
 */
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillNameModifier, DrillRecord, DrillTitleBadge } from '@/domain/catalog/drill-record'
import { drillGroupLabel, inSortOrder } from '@/domain/naming/drill-labels'
import { localizedLabelOf } from '@/domain/naming/localized-text'
import { cleanVariantLabel, composeGroupedDisplayName } from '@/domain/naming/variant-names'
import type { AppLocale } from '@/locales/manifest'
import { equipmentMetaOf } from '@/services/catalog/presentation/equipment-metadata'
import type { DrillEditorDraft } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { customEquipmentName } from '../rules/custom-equipment'

/** A text in both languages of the catalogue. */
export interface NamePair {
  en: string
  no: string
}

export interface DrillNames {
  desc: string
  baseLabelEn: string
  baseLabelNo: string
  groupedDisplayNameEn: string
  groupedDisplayNameNo: string
  nameModifiers: DrillNameModifier[]
}

type Text = string | null | undefined

const inBoth = (text: string): NamePair => ({ en: text, no: text })

/** Each language stands in for the other before the fallback does. */
function pairOf(english: Text, norwegian: Text, fallback = inBoth('')): NamePair {
  // Trimming comes before the fallbacks, so a text of spaces counts as missing. A blank English
  // text beside 'Knebøy' gives 'Knebøy' in both languages.
  const [en, no] = [english?.trim(), norwegian?.trim()]
  return { en: en || no || fallback.en, no: no || en || fallback.no }
}

export function pickName({ en, no }: NamePair, language: AppLocale): string {
  // Norwegian is preferred only for 'no'; every other locale prefers English. An empty preferred
  // text yields to the other language.
  return language === 'no' ? no || en : en || no
}

/** Two texts are the same name when their keys are equal. */
function nameCompareKey(text: string): string {
  // Punctuation becomes a space and does not just vanish, so 'close-grip' and 'close grip' get the
  // same key. The last trim removes the space that a closing bracket leaves behind.
  return cleanVariantLabel(text)
    .toLowerCase()
    .replace(/[()\-.,/]/g, ' ')
    .replace(/\s{2,}/g, ' ')
    .trim()
}

/** What sets a drill apart from its base exercise, as its owner typed it. */
export function drillQualifier(drill: DrillRecord): string {
  // A custom modifier wins wherever it stands, and among several the last in sort order is taken.
  // Without a custom one the last modifier of whatever type is used, and a drill with no modifiers
  // gives an empty text.
  const lastFirst = inSortOrder(drill.nameModifiers).reverse()
  const modifier = lastFirst.find(({ modifierType }) => modifierType === 'custom') ?? lastFirst[0]
  return cleanVariantLabel(modifier?.labelNo || modifier?.labelEn || '')
}

function groupNames(group: DrillGroupRecord | null, confirmedLabel = ''): NamePair {
  // The confirmed label counts only while there is no group record.
  return group ? { en: drillGroupLabel(group, 'en'), no: drillGroupLabel(group, 'no') } : inBoth(confirmedLabel.trim())
}

export function targetGroupName(draft: DrillEditorDraft, { groupById, drillLanguage }: EditorSetting): string {
  // A label from the catalogue wins over the one confirmed earlier in the draft.
  return drillGroupLabel(groupById(draft.localGroupId), drillLanguage) || draft.confirmedCreateGroupLabel.trim()
}

export function defaultBaseLabels(group: DrillGroupRecord | null, confirmedLabel = ''): NamePair {
  const { en, no } = groupNames(group, confirmedLabel)
  // The group's name is completed first and then serves as the fallback, so a base label in either
  // language still beats the name of the group.
  return pairOf(group?.defaultBaseLabelEn, group?.defaultBaseLabelNo, pairOf(en, no))
}

export function defaultVariantLabels(group: DrillGroupRecord | null): NamePair {
  return pairOf(group?.defaultVariantLabelEn, group?.defaultVariantLabelNo)
}

function storedBaseLabels(drill: DrillRecord): NamePair {
  return pairOf(drill.baseLabelEn, drill.baseLabelNo, inBoth(drill.desc.trim()))
}

function qualifierModifiers({ en, no }: NamePair): DrillNameModifier[] {
  // Testing the English text is enough, because the pairs passed in are either filled in both
  // languages or empty in both. An empty qualifier gives no modifier at all, so none is rendered.
  return en ? [{ modifierType: 'custom', renderStyle: 'parenthetical', sortOrder: 1000, labelEn: en, labelNo: no }] : []
}

function composeNames(base: NamePair, nameModifiers: DrillNameModifier[], language: AppLocale): DrillNames {
  // Only the rendering uses this order. The modifiers are returned in the order they came in.
  const ordered = inSortOrder(nameModifiers)
  const en = composeGroupedDisplayName(
    base.en,
    '',
    ordered.map(({ labelEn }) => labelEn),
  )
  const no = composeGroupedDisplayName(
    base.no,
    '',
    ordered.map(({ labelNo }) => labelNo),
  )
  return {
    desc: pickName({ en, no }, language),
    baseLabelEn: base.en,
    baseLabelNo: base.no,
    groupedDisplayNameEn: en,
    groupedDisplayNameNo: no,
    nameModifiers,
  }
}

/** Whatever only repeats one of the group's defaults is stored as that default, in both languages. */
function variantNames(draft: DrillEditorDraft, { groupById, language }: EditorSetting): DrillNames {
  const group = groupById(draft.localGroupId)
  // The typed text is compared with the default in the app's language alone, but a match returns
  // the whole pair. With the defaults 'Squat' and 'Knebøy' and the language 'no', typing 'knebøy'
  // stores 'Squat' as the English label. An empty default never matches, so the typed text is
  // kept.
  const inGroupTerms = (typed: string, defaults: NamePair) => {
    const defaultText = pickName(defaults, language)
    return defaultText && nameCompareKey(typed) === nameCompareKey(defaultText) ? defaults : inBoth(typed)
  }
  const defaultBase = defaultBaseLabels(group, draft.confirmedCreateGroupLabel)
  // The cleaned label only decides whether a name was typed; what is compared and stored is the
  // trimmed original.
  const base = cleanVariantLabel(draft.localExerciseName)
    ? inGroupTerms(draft.localExerciseName.trim(), defaultBase)
    : defaultBase
  const qualifier = cleanVariantLabel(draft.localDesc)
  return composeNames(
    base,
    qualifier ? qualifierModifiers(inGroupTerms(qualifier, defaultVariantLabels(group))) : [],
    language,
  )
}

function editedNames(draft: DrillEditorDraft, drill: DrillRecord, language: AppLocale): DrillNames {
  const qualifier = cleanVariantLabel(draft.localDesc)
  // An untouched qualifier keeps all stored modifiers, with their translations and render styles.
  // A changed one replaces the whole list with a single custom modifier, and a cleared one leaves
  // none.
  const modifiers = qualifier === drillQualifier(drill) ? drill.nameModifiers : qualifierModifiers(inBoth(qualifier))
  return composeNames(storedBaseLabels(drill), modifiers, language)
}

export function buildDrillNames(draft: DrillEditorDraft, setting: EditorSetting): DrillNames {
  // The drill is tested before the kind, so a setting that carries a drill keeps its stored base
  // labels and is not rebuilt from group defaults.
  if (setting.drill) return editedNames(draft, setting.drill, setting.language)
  if (setting.kind === 'existing_group') return variantNames(draft, setting)
  return composeNames(inBoth(draft.localDesc.trim()), [], setting.language)
}

/** Empty for the bodyweight choice. */
export function equipmentNames(draft: DrillEditorDraft): NamePair {
  if (draft.customEquipmentEnabled) return inBoth(customEquipmentName(draft))
  const meta = equipmentMetaOf(draft.localEquipmentKey)
  return { en: localizedLabelOf(meta, 'en'), no: localizedLabelOf(meta, 'no') }
}

/** An edit cannot change the main equipment, so it keeps the badges. */
export function buildTitleBadges(draft: DrillEditorDraft, { drill }: EditorSetting): DrillTitleBadge[] {
  if (drill) return drill.titleBadges
  const { en, no } = equipmentNames(draft)
  return en ? [{ kind: 'equipment', renderStyle: null, labelEn: en, labelNo: no }] : []
}
