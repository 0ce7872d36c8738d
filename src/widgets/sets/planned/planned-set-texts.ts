/*
 * Turns a planned set into the short texts of its row. The wording is passed in and nothing is
 * stored, so equal input gives equal texts. The count text is built first, because the same string
 * is then used to remove a repeated count from the details. What remains of the details is split
 * by unit: where repetitions are counted, the first part is the target and the others are extras;
 * otherwise all parts form the main text.
 */
import { isPresent } from '@/domain/basics/lists'
import { countText, repetitionsText } from '@/domain/naming/counted-words'
import { numberedSetLabel } from '@/domain/sets/set-labels'
import { repsOnly, repsTime, weightReps } from '@/domain/units/unit-ids'
import type { Translate, Wording } from '@/locales/message-types'
import { formatRirLabel } from '../rir-labels'
import { type PlannedSet, textUnlessDash } from './planned-set-rows'

/** What the row of a planned set says; the empty text where it says nothing. */
export interface PlannedSetTexts {
  /** "Set 3", or for a group "3 sets" or "3 rounds left". */
  setLabel: string
  badge: string
  load: string
  /** The repetitions or, for a drill that counts none, the whole target. */
  main: string
  rir: string
  extras: string[]
  /** All that a row without detail says: "2 work sets left". */
  remaining: string
}

interface PlannedSetSubject {
  planned: PlannedSet
  unitId: number
  showWorkSetCount?: boolean
}

const repetitionUnitIds = [weightReps, repsOnly, repsTime]

/**
 * Accepts "1:30" and "90:00", but no hours as in "1:05:09" and no range.
 */
export function isDurationText(text: string): boolean {
  return /^\d+:\d{2}$/.test(text)
}

function countLabel({ planned: { setCount }, unitId, showWorkSetCount }: PlannedSetSubject, wording: Wording) {
  if (!isPresent(setCount)) return ''
  if (unitId !== weightReps) return wording.translate('drill.roundsRemaining', { count: setCount })
  return countText(showWorkSetCount ? 'workSet' : 'set', setCount, wording)
}

/**
 * A warm-up is numbered even when it is a group; only a group of work sets shows its size, such as
 * "3×".
 */
function badgeText({ planned }: PlannedSetSubject, translate: Translate): string {
  const { warmup = false, individualSet, setNumber, setCount } = planned
  if (warmup || individualSet) return numberedSetLabel(setNumber, warmup, translate)
  return isPresent(setCount) ? `${setCount}×` : ''
}

function loadText({ weightLabel, weightLabelKind, warmup }: PlannedSet, translate: Translate): string {
  if (weightLabel) return weightLabel
  if (weightLabelKind === 'bodyweight') return translate('drill.bodyweightShort')
  if (!weightLabelKind) return ''
  // The less weight there is on an assisted machine, the harder it gets.
  const isLight = warmup && weightLabelKind === 'start_weight'
  return translate(isLight ? 'drill.selectLightStartWeight' : 'drill.selectStartWeight')
}

function partsOf(text: string): string[] {
  return text
    .split('·')
    .map((part) => part.trim())
    .filter(Boolean)
}

/** The details without the number of sets, which the badge shows, and without the Norwegian "Rep.område". */
function detailParts({ detailLabel, individualSet, setCount }: PlannedSet, count: string): string[] {
  // A bare number is dropped only for a group, since for a single set "3" may be the repetition
  // target. An empty count matches nothing, because empty parts are already gone.
  const repeatsCount = (part: string) => part === count || (!individualSet && part === String(setCount))
  const detail = partsOf(detailLabel)
    .filter((part) => !repeatsCount(part))
    .join(' · ')
  // The prefix is matched at the start, so the counts must be removed first: "3 sets · 3 ·
  // Rep.område 8-12" becomes "8-12" for a group of 3.
  return partsOf(textUnlessDash(detail.replace(/^Rep\.omr[åa]d[eo]?\s+/i, '')))
}

function repetitionTargets({ repetitionRangeLabel }: PlannedSet, parts: string[], wording: Wording) {
  // Must come before the dash check, which would make the empty text look like a missing range. No
  // part is taken as the target, so "8 · 1:30" stays whole in the extras.
  if (repetitionRangeLabel === '') return { main: '', extras: parts }
  const [first = '', ...extras] = parts
  // The word is cut off because it is added again below: "8–12 Reps" becomes "8–12", then "8–12
  // reps". When the set has a range of its own, the first detail part is dropped, not moved to the
  // extras.
  const range = textUnlessDash(repetitionRangeLabel) || textUnlessDash(first).replace(/\s+reps?$/i, '')
  return { main: range && repetitionsText(range, wording), extras }
}

function rirText({ planned: { targetRirLabel, targetRir }, unitId }: PlannedSetSubject): string {
  if (unitId === repsTime) return ''
  const label = textUnlessDash(targetRirLabel)
  // The row gets the bare value: "RIR 2–3" becomes "2–3".
  if (label) return label.replace(/^rir\s*/i, '')
  return isPresent(targetRir) ? formatRirLabel(targetRir) : ''
}

export function plannedSetTexts(subject: PlannedSetSubject, wording: Wording): PlannedSetTexts {
  const { translate } = wording
  const { planned, unitId, showWorkSetCount } = subject
  const count = countLabel(subject, wording)
  const setLabel = planned.individualSet ? translate('day.setNumber', { count: planned.setNumber }) : count
  const parts = detailParts(planned, count)
  const remainingKey = unitId === weightReps ? 'drill.workSetsRemaining' : 'drill.roundsRemaining'
  return {
    setLabel,
    badge: badgeText(subject, translate),
    load: loadText(planned, translate),
    rir: rirText(subject),
    remaining:
      showWorkSetCount && unitId === weightReps ? setLabel : translate(remainingKey, { count: planned.setCount ?? 1 }),
    ...(repetitionUnitIds.includes(unitId)
      ? repetitionTargets(planned, parts, wording)
      : { main: parts.join(' · '), extras: [] }),
  }
}
