import { repetitionsText } from '@/domain/naming/counted-words'
import { durationSecondsOf, type LoggedSet } from '@/domain/sets/logged-set'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { toIntlLocale } from '@/domain/units/number-format'
import { repsTime } from '@/domain/units/unit-ids'
import type { Wording } from '@/locales/message-types'
import { withColon } from '@/services/i18n/with-colon'
import type { LoggedSetTexts } from './logged-set-texts'
import { remainingRirLabel } from './rir-labels'

type SpokenFigure = 'weight' | 'repetitions' | 'distance' | 'duration'

const figuresByUnit: Readonly<Record<number, readonly SpokenFigure[]>> = {
  1: ['weight', 'repetitions'],
  2: ['distance', 'duration'],
  3: ['weight', 'distance', 'duration'],
  4: ['repetitions'],
  5: ['duration'],
  6: ['weight', 'repetitions', 'duration'],
}

/** "1 minute 30 seconds": a clock's "1:30" may be read as a time of day. */
function spokenDuration(seconds: number, locale: string): string {
  const parts = [
    ['hour', Math.floor(seconds / 3600)],
    ['minute', Math.floor((seconds % 3600) / 60)],
    ['second', seconds % 60],
  ] as const
  return parts
    .filter(([, amount]) => amount > 0)
    .map(([unit, amount]) =>
      new Intl.NumberFormat(toIntlLocale(locale), { style: 'unit', unit, unitDisplay: 'long' }).format(amount),
    )
    .join(' ')
}

function effortText(set: LoggedSet, { translate }: Wording): string {
  const { rir, stopReason } = set
  if (typeof rir === 'number') return isWarmupSet(set) ? '' : remainingRirLabel(rir, translate)
  const isBrokenOff = stopReason === 'interrupted' || stopReason === 'pain'
  return isBrokenOff ? translate('exercise.stopReason.interrupted') : ''
}

export function spokenSetName(count: string | number, isWarmup: boolean, { translate }: Wording): string {
  return isWarmup ? `${translate('drill.liveDeckWarmupSet')} ${count}` : translate('day.setNumber', { count })
}

/** A logged set as a screen reader says it: "Set 1: 60 kg, 8 reps, 2 reps left". `label` is "1", or "W1" for a warm-up. */
export function spokenSet(set: LoggedSet, label: string, texts: LoggedSetTexts, wording: Wording): string {
  const name = spokenSetName(label.replace(/^\D+/, ''), isWarmupSet(set), wording)
  const seconds = durationSecondsOf(set)
  const figures: Record<SpokenFigure, string | null> = {
    weight: set.unitId === repsTime && !set.load ? null : texts.weight,
    repetitions: texts.repetitions && repetitionsText(texts.repetitions, wording),
    distance: set.meter ? texts.distance : null,
    duration: seconds > 0 ? spokenDuration(seconds, wording.locale) : null,
  }
  const parts = [...(figuresByUnit[set.unitId] ?? []).map((figure) => figures[figure]), effortText(set, wording)]
  return `${withColon(name)} ${parts.filter(Boolean).join(', ')}`
}
