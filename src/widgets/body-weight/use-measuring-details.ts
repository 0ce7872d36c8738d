import { computed, reactive, watch } from 'vue'
import { toEpochMs } from '@/domain/time/timestamps'
import { isoToZonedDateTime, zonedDateTimeToIso } from '@/domain/time/zoned-date-times'
import { deviceTimeZone } from '@/services/device-time-zone'
import { useToday } from '@/training-log/use-today'

/** When something was measured, as the device's clock shows it, and a note about it. */
export function useMeasuringDetails() {
  const details = reactive({ date: '', time: '', note: '' })
  const enteredTime = computed(() => zonedDateTimeToIso(details.date, details.time, deviceTimeZone()))
  /** With a mistyped year it would be the latest measurement until that date. */
  const isAhead = computed(() => enteredTime.value !== null && Date.parse(enteredTime.value) > Date.now())
  /** Null for a time that never was, or is still to come. */
  const measuredAt = computed(() => (isAhead.value ? null : enteredTime.value))

  /** What the fields show for "now", until the lifter chooses another time. */
  let presentTime: ReturnType<typeof isoToZonedDateTime> | null = null

  /** Without an instant it is now. */
  function presetDetails(instant?: string | null, note?: string | null): void {
    const givenMs = toEpochMs(instant)
    const shown = isoToZonedDateTime(givenMs ?? Date.now(), deviceTimeZone())
    presentTime = givenMs === null ? shown : null
    Object.assign(details, shown, { note: note ?? '' })
  }

  // The form may have stayed open over night.
  watch(useToday().nowMs, () => {
    if (presentTime?.date === details.date && presentTime.time === details.time) presetDetails(null, details.note)
  })

  return { details, measuredAt, isAhead, presetDetails }
}
