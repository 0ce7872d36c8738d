import { distinct } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import type { Injury } from '@/domain/health/injury'
import { injuryRestHoursLeft } from '@/domain/health/injury-rest'
import { lowerFirst, upperFirst } from '@/domain/naming/letter-case'
import type { AppLocale } from '@/locales/manifest'
import { muscleGroupLabel } from '@/services/catalog/presentation/catalog-labels'
import { translate } from '@/services/i18n/translate'

export interface InjuryWarning {
  tone: 'rest' | 'caution'
  title: string
  body: string
}

/** The drill's muscles that are among the injured ones, the one it works most first. */
export function injuredMusclesOf(
  drill: Pick<DrillRecord, 'muscleGroups'> | null,
  injuredIds: ReadonlySet<number>,
  muscleGroups: readonly MuscleGroupRecord[],
): MuscleGroupRecord[] {
  const byShare = (drill?.muscleGroups ?? []).toSorted(
    (first, second) => (second.percentage ?? 0) - (first.percentage ?? 0),
  )
  return distinct(byShare.map(({ muscleGroupId }) => muscleGroupId))
    .filter((id) => injuredIds.has(id))
    .flatMap((id) => muscleGroups.find((group) => group.id === id) ?? [])
}

function musclePhrase(muscles: readonly MuscleGroupRecord[], language: AppLocale): string {
  const [first = '', second] = muscles.map((muscle) =>
    lowerFirst(muscleGroupLabel(muscle, language, muscle.label), language),
  )
  if (second === undefined) return first
  return translate(muscles.length === 2 ? 'drill.injuryWarningTwoMuscles' : 'drill.injuryWarningManyMuscles', {
    first,
    second,
  })
}

const warningKeys = {
  rest: {
    title: 'drill.injuryWarningRestTitle',
    named: 'drill.injuryWarningRestBodyWithMuscle',
    unnamed: 'drill.injuryWarningRestBody',
  },
  caution: {
    title: 'drill.injuryWarningTitle',
    named: 'drill.injuryWarningBodyWithMuscle',
    unnamed: 'drill.injuryWarningBody',
  },
} as const

export function injuryWarningFor(
  tone: InjuryWarning['tone'],
  muscles: readonly MuscleGroupRecord[],
  language: AppLocale,
): InjuryWarning | null {
  if (muscles.length === 0) return null
  const { title, named, unnamed } = warningKeys[tone]
  const muscle = musclePhrase(muscles, language)
  const body = muscle ? upperFirst(translate(named, { muscle }), language) : translate(unnamed)
  return { tone, title: translate(title), body }
}

/** Why the logger suggests nothing, and for how long; empty when no muscle of the drill must rest. */
export function fullRestText(
  restMuscles: readonly MuscleGroupRecord[],
  restInjuries: readonly Injury[],
  language: AppLocale,
  nowMs: number,
): string {
  if (restMuscles.length === 0) return ''
  const muscle = musclePhrase(restMuscles, language)
  const touching = restInjuries.filter((injury) => restMuscles.some(({ id }) => injury.muscleGroupIds.includes(id)))
  const hours = Math.max(0, ...touching.map((injury) => injuryRestHoursLeft(injury, nowMs)))
  const key = hours === 1 ? 'drill.liveDeckFullRestSuggestionOneHour' : 'drill.liveDeckFullRestSuggestionHours'
  return upperFirst(translate(hours === 0 ? 'drill.liveDeckFullRestSuggestion' : key, { muscle, hours }), language)
}
