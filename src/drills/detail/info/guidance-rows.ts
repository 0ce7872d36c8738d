/*
 * Builds the rows of advice on warming up and resting. A drill's time estimate gives the rest in
 * figures, and the rest between warm-up sets is derived from it. Without an estimate, the rest
 * profile is described in words and there is no row for the warm-up rest.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { formatDuration } from '@/domain/time/duration-format'
import { warmupRestSeconds } from '@/domain/time/warmup-rest'
import { currentLocale, translate } from '@/services/i18n/translate'
import { type DrillMetadataRow, presentRows } from '../metadata-row'

const restProfileKeys = {
  timed: 'drill.metadataRestProfileTimed',
  heavy_lower: 'drill.metadataRestProfileHeavyLower',
  compound: 'drill.metadataRestProfileCompound',
  carry: 'drill.metadataRestProfileCarry',
  isolation: 'drill.metadataRestProfileIsolation',
} as const

const warmupProfileKeys = {
  barbell_ramp: 'drill.metadataWarmupProfileBarbellRamp',
  dumbbell_ramp: 'drill.metadataWarmupProfileDumbbellRamp',
  machine_ramp: 'drill.metadataWarmupProfileMachineRamp',
  bodyweight_pull: 'drill.metadataWarmupProfileBodyweightPull',
  bodyweight_push: 'drill.metadataWarmupProfileBodyweightPush',
  minimal: 'drill.metadataWarmupProfileMinimal',
} as const

/**
 * A profile without a text gives null, which drops its row. Searching the entries matches listed
 * names only, while a plain index would also find inherited ones such as "toString".
 */
function profileText(texts: typeof restProfileKeys | typeof warmupProfileKeys, profile: string | null): string | null {
  const key = Object.entries(texts).find(([name]) => name === profile)?.[1]
  return key ? translate(key) : null
}

/** How to warm up and how long to rest. */
export function buildGuidanceRows(
  drill: Pick<DrillRecord, 'timeEstimateProfile' | 'restProfileKey' | 'warmupProfileKey'>,
): DrillMetadataRow[] {
  const workRest = drill.timeEstimateProfile?.restSecondsBetweenSets
  // Follows from the rest between work sets: 120 seconds give 1 minute, and 80 give 45 seconds.
  const warmupRest = warmupRestSeconds(workRest)
  // The estimate wins over the profile whenever there is one, even if it names no rest, which is
  // then written as a duration of 0.
  const workRestText = drill.timeEstimateProfile
    ? formatDuration(workRest ?? 0, currentLocale.value)
    : profileText(restProfileKeys, drill.restProfileKey)
  return presentRows([
    ['warmup', translate('drill.suggestionBasisWarmup'), profileText(warmupProfileKeys, drill.warmupProfileKey)],
    [
      'warmup-rest',
      translate('drill.suggestionBasisWarmupRest'),
      warmupRest ? formatDuration(warmupRest, currentLocale.value) : null,
    ],
    ['rest-time', translate('drill.suggestionBasisRestTime'), workRestText],
  ])
}
