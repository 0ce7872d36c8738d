/*
 * Words a load window and the advice for a set in Norwegian and English at once, so a caller gets
 * both languages and picks one later. A window is first converted to what the lifter sets up,
 * still in kilograms, and paired with the unit to show. Its ends are then turned into that unit,
 * rounded and merged if they read alike, and put into a phrase. Bodyweight drills have their own
 * phrase, since an added load of zero is named instead of given as a figure. The advice for a set
 * is picked from fixed texts and does not depend on the load figures.
 */
import { isWholeNumber } from '../basics/unknown-values'
import { getEquipmentLoadMeta } from '../catalog/equipment-meta'
import type { LoadContext } from '../equipment/loads/load-context'
import { resolveLoadInputUnit } from '../equipment/setup-resolution'
import { convertLoadSpace } from '../units/load-modes'
import { kgToUnitValue, roundUnlessChosen, type WeightUnit } from '../units/load-value'
import { rangeText } from '../units/range-format'
import { weightUnitLabel } from '../units/weight-format'
import type { LoadText, SetTarget } from './prescription-types'

export type LoadDisplayInput = LoadContext & Pick<SetTarget, 'suggestedWeightMin' | 'suggestedWeightMax'>

export interface AdjustmentFacts {
  setNumber: number
  optional: boolean
  adaptedForLightLoad: boolean
  fixedBodyweightLoad: boolean
}

type Language = keyof LoadText

/** The ends of a load window in kg, and the unit to show them in. */
interface ShownWindow {
  /**
   * Both ends stay in kilograms whatever the unit; figuresOf does the conversion.
   */
  low: number
  high: number
  unit: WeightUnit
}

const words = {
  no: { about: 'Ca.', to: 'til', bodyweight: 'Kroppsvekt', item: 'enhet' },
  en: { about: 'About', to: 'to', bodyweight: 'Bodyweight', item: 'item' },
} as const

const adjustmentTexts = {
  lightLoad: {
    no: 'Flere repetisjoner fordi den tilgjengelige vekten er lettere enn standardforslaget.',
    en: 'More repetitions because the available weight is lighter than the standard suggestion.',
  },
  optional: {
    no: 'Bare hvis du vil ha ett ekstra hardt sett.',
    en: 'Only if you want one more hard set.',
  },
  firstBodyweight: {
    no: 'Start kontrollert. Tilpass repetisjonene til dagsformen og stopp ved RIR-målet.',
    en: "Start controlled. Adjust repetitions to today's readiness and stop at the RIR target.",
  },
  laterBodyweight: {
    no: 'Hold samme variant og stopp ved RIR-målet.',
    en: 'Keep the same variant and stop at the RIR target.',
  },
  first: {
    no: 'Start kontrollert. Ok å øke litt hvis du har mer inne.',
    en: 'Start controlled. Add a little if you still have more.',
  },
  later: {
    no: 'Bygg mot et tyngre siste hovedsett hvis kvaliteten er god.',
    en: 'Build toward a heavier final main set if quality stays good.',
  },
} as const

export function adjustmentRuleText({
  setNumber,
  optional,
  adaptedForLightLoad,
  fixedBodyweightLoad,
}: AdjustmentFacts): LoadText {
  // The order sets the priority: a set adapted for a light load gets that text even if it is also
  // optional or done with a fixed body weight.
  if (adaptedForLightLoad) return adjustmentTexts.lightLoad
  if (optional) return adjustmentTexts.optional
  if (fixedBodyweightLoad) return setNumber === 1 ? adjustmentTexts.firstBodyweight : adjustmentTexts.laterBodyweight
  return setNumber === 1 ? adjustmentTexts.first : adjustmentTexts.later
}

/** With a decimal comma in Norwegian. */
function formatLoadNumber(value: number | null | undefined, language: string): string {
  // A missing value reads as "0", which describeAddedLoad in turn shows as body weight.
  const text = String(roundUnlessChosen(value) ?? 0)
  return language === 'no' ? text.replace('.', ',') : text
}

/** One figure when the two ends read the same. */
function figuresOf({ low, high, unit }: ShownWindow, language: Language): string[] {
  // Ends are compared after conversion and rounding, so two slightly different loads can merge
  // into one figure. The set keeps insertion order, so the lower end stays first.
  return [...new Set([low, high].map((kg) => formatLoadNumber(kgToUnitValue(kg, unit), language)))]
}

function describeLoad(shown: ShownWindow, language: Language): string {
  return `${words[language].about} ${rangeText(...figuresOf(shown, language))} ${weightUnitLabel(shown.unit)}`
}

function describeAddedLoad(shown: ShownWindow, language: Language): string {
  const { about, to, bodyweight } = words[language]
  const figures = figuresOf(shown, language)
  // Ends of 0 and 5 give "Bodyweight to +5", and ends of 5 and 10 give "+5 to +10".
  const text = figures.map((figure) => (figure === '0' ? bodyweight : `+${figure}`)).join(` ${to} `)
  // Both ends read as zero, so neither "About" nor a unit belongs in the text.
  if (text === bodyweight) return text
  // "About" is left out when the phrase already opens with the word for body weight.
  return `${figures[0] === '0' ? '' : `${about} `}${text} ${weightUnitLabel(shown.unit)}`
}

/** A load window as the lifter sets it up: added to the body, per item, or in total. */
export function buildLoadDisplay({ suggestedWeightMin, suggestedWeightMax, ...drill }: LoadDisplayInput): LoadText {
  const { unit } = resolveLoadInputUnit({ ...drill, profileWeightUnit: drill.preferredWeightUnit })
  // The ends are sorted before conversion, so a window given the wrong way round still reads from
  // low to high.
  const shownAs = (convert: (kg: number) => number): ShownWindow => ({
    low: convert(Math.min(suggestedWeightMin, suggestedWeightMax)),
    high: convert(Math.max(suggestedWeightMin, suggestedWeightMax)),
    unit,
  })
  if (drill.calisthenics) {
    const body = { mode: 'bodyweight', baseLoadKg: drill.baseLoad ?? 0 } as const
    // Suggested weights include the body's share, so they go from effective to input load before a
    // plus sign is put on them. A failed conversion counts as nothing added.
    const added = shownAs((kg) => convertLoadSpace(kg, 'effective', 'input', body) ?? 0)
    return { no: describeAddedLoad(added, 'no'), en: describeAddedLoad(added, 'en') }
  }

  const equipment = getEquipmentLoadMeta(drill.equipmentKey, drill.equipmentCatalog)
  const count = drill.defaultEquipmentCount
  // A count of one, or one that is missing or not whole, falls through to the total. With two
  // items, a window of 40 to 50 kg reads as 20 to 25 for each.
  if (equipment?.usesEquipmentCount && isWholeNumber(count) && count > 1) {
    const perItem = shownAs((kg) => kg / count)
    return {
      no: `${describeLoad(perItem, 'no')} per ${equipment.itemLabelNo || words.no.item}`,
      en: `${describeLoad(perItem, 'en')} per ${equipment.itemLabelEn || words.en.item}`,
    }
  }
  const total = shownAs((kg) => kg)
  return { no: describeLoad(total, 'no'), en: describeLoad(total, 'en') }
}
