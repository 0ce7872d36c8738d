/*
 * Fills two fields of the draft from the stores: the unit once, during the call, and the body
 * weight as soon as a source has one. The unit comes before the watcher, because the watcher's
 * immediate first run converts the weight into that unit.
 */
import { computed, watch } from 'vue'
import { normalizeBodyweightKg } from '@/domain/units/body-weight'
import { parseLoadValue } from '@/domain/units/load-value'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { convertEnteredWeight } from './onboarding-draft'
import { useOnboardingWizardStore } from './onboarding-wizard-store'

/** Starts the draft with the unit and the body weight that the account already has, as after a reset of the profile. */
export function useWeightPrefill(): void {
  const draft = useOnboardingWizardStore()
  const log = useTrainingLogStore()
  const bodyMetrics = useBodyMetricsStore()
  const knownWeight = computed(
    () => bodyMetrics.latestForMetric('bodyweight')?.value ?? log.userProfile?.ownWeight ?? log.currentOwnWeight,
  )

  const knownUnit = parseLoadValue(knownWeight.value)?.unit ?? 'kg'
  draft.initializePreferredWeightUnit(log.userProfile?.preferredWeightUnit ?? knownUnit)

  watch(
    knownWeight,
    (weight) => {
      // Only a missing draft weight is filled, so one that is already entered survives later
      // changes of the known weight.
      draft.ownWeight ??= convertEnteredWeight(normalizeBodyweightKg(weight), 'kg', draft.preferredWeightUnit)
    },
    { immediate: true },
  )
}
