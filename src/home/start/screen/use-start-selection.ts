import { computed, ref, watch } from 'vue'
import { useRoute } from 'vue-router'
import { activeEquipmentProfiles, findEquipmentProfile } from '@/domain/equipment/profile-lookups'
import { bodyMetricKg } from '@/domain/health/body-metric-kg'
import { calendarDateInZone, timeZoneOrDefault } from '@/domain/time/time-zones'
import { isoToZonedDateTime } from '@/domain/time/zoned-date-times'
import { normalizeBodyweightKg } from '@/domain/units/body-weight'
import { loadValueToKg } from '@/domain/units/load-value'
import { pickProgramEquipmentProfileId } from '@/planning/locations/program-location'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useToday } from '@/training-log/use-today'
import { pastStartInstant, pastWorkoutWeightKg } from './past-workout'
import { parseStartRouteQuery } from './start-route-query'

export interface StartScreenProps {
  /** Registers a past workout. */
  historicalEntry?: boolean
  /** Lies over the primary tabs, whose address is none of its business. */
  embedded?: boolean
  initialEquipmentProfileId?: string | null
}

function firstBodyweightKg(weights: (number | null | undefined)[]): number | null {
  return weights.find((kg) => normalizeBodyweightKg(kg) !== null) ?? null
}

/** Where, when and at which body weight the workout is to start. */
export function useStartSelection(props: StartScreenProps, onLocationChosen: (id: string) => void) {
  const route = useRoute()
  const log = useTrainingLogStore()
  const programs = useProgramsStore()
  const bodyMetrics = useBodyMetricsStore()

  const query = computed(() => parseStartRouteQuery(props.embedded ? {} : route.query))
  const routeProgram = computed(() => programs.getProgramById(query.value.programId))
  const timeZone = computed(() => timeZoneOrDefault(log.userProfile?.timeZone))
  const activeLocations = computed(() => activeEquipmentProfiles(log.userProfile?.equipmentProfiles))

  const givenLocationId = computed(
    () => (props.embedded && props.initialEquipmentProfileId) || query.value.equipmentProfileId,
  )
  const preselectedLocationId = computed(() => {
    if (givenLocationId.value) return givenLocationId.value
    const defaultId = log.userProfile?.defaultEquipmentProfileId ?? null
    if (!query.value.programId) return defaultId
    const activeIds = activeLocations.value.map(({ id }) => id)
    return pickProgramEquipmentProfileId(routeProgram.value?.equipmentProfileIds, activeIds, defaultId)
  })
  const locationId = ref(preselectedLocationId.value)
  watch(preselectedLocationId, (id) => (locationId.value = id))
  const location = computed(() => findEquipmentProfile(log.userProfile?.equipmentProfiles, locationId.value))

  function selectLocation(id: string): void {
    if (!id.trim()) return
    locationId.value = id
    if (props.embedded) onLocationChosen(id)
  }

  // The time of a past workout is typed by the clock that the lifter sees.
  if (props.historicalEntry) log.followDeviceTimeZone()
  const now = isoToZonedDateTime(Date.now(), timeZone.value)
  const routedDate = props.embedded ? undefined : log.getCurrentDay?.date
  const chosenDate = ref(query.value.sessionDate ?? routedDate ?? (props.historicalEntry ? now.date : null))
  watch(query, ({ sessionDate: date }) => (chosenDate.value = date ?? chosenDate.value))
  // The screen may have stayed open over night, and a workout that starts now is today's.
  const { nowMs } = useToday()
  const today = computed(() => calendarDateInZone(nowMs.value, timeZone.value))
  const sessionDate = computed({
    get: () => chosenDate.value ?? today.value,
    set(date) {
      chosenDate.value = date
    },
  })
  const startTime = ref(now.time)

  const pastStartedAt = computed(() => pastStartInstant(sessionDate.value, startTime.value, timeZone.value, Date.now()))

  function pastWeightKg(): number | null {
    if (!pastStartedAt.value) return null
    const weighings = bodyMetrics.entriesForMetric('bodyweight')
    const history = { days: log.days, weighings, timeZone: timeZone.value }
    // A newcomer has neither a workout nor a weighing, only the weight given in the onboarding.
    return (
      pastWorkoutWeightKg(sessionDate.value, history) ?? firstBodyweightKg([loadValueToKg(log.userProfile?.ownWeight)])
    )
  }

  function presentWeightKg(): number | null {
    const profileWeight = loadValueToKg(log.userProfile?.ownWeight)
    // Under the overlay the address may name an old day, whose weight is not today's.
    const current = props.embedded
      ? [log.currentOwnWeight, profileWeight, loadValueToKg(log.getLatestDay?.ownWeight)]
      : [log.getCurrentOwnWeight]
    const lastWeighing = bodyMetricKg(bodyMetrics.latestForMetric('bodyweight'))
    return firstBodyweightKg([query.value.sessionWeight, ...current, profileWeight, lastWeighing])
  }

  return {
    isPastWorkout: computed(() => Boolean(props.historicalEntry)),
    /** As a page of its own the screen gives its place in the history to the workout. */
    replacesHistory: computed(() => !props.embedded),
    query,
    routeProgram,
    timeZone,
    activeLocations,
    hasGivenLocation: computed(() => Boolean(givenLocationId.value)),
    location,
    selectLocation,
    today,
    sessionDate,
    startTime,
    pastStartedAt,
    ownWeightKg: computed(() => (props.historicalEntry ? pastWeightKg() : presentWeightKg())),
  }
}

export type StartSelection = ReturnType<typeof useStartSelection>
