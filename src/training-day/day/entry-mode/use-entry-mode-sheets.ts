import { computed, ref, watch } from 'vue'
import { calendarDateInZone, timeZoneOrDefault } from '@/domain/time/time-zones'
import { toEpochMs } from '@/domain/time/timestamps'
import { isoToZonedDateTime, zonedDateTimeToIso } from '@/domain/time/zoned-date-times'
import type { EntryMode } from '@/domain/training-days/lifecycle/day-lifecycle'
import { isWithinLiveWindow } from '@/domain/training-days/lifecycle/day-windows'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { trainingStartMs } from '@/domain/training-days/training-start'
import { firstDayId } from '@/services/day-ids'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

export interface DayEntryModeProps {
  day: TrainingDay
  nowMs: number
}

export const entryModeChoices = {
  live: { icon: 'live-mode', label: 'day.entryModeLive', description: 'day.entryModeLiveDescription' },
  historical: {
    icon: 'registration-mode',
    label: 'day.entryModeRegistration',
    description: 'day.entryModeRegistrationDescription',
  },
} as const

/** The two sheets that change how a day is logged and when it began. One saves at a time. */
export function useEntryModeSheets(props: Readonly<DayEntryModeProps>) {
  const log = useTrainingLogStore()
  const notification = useNotificationStore()
  const openSheet = ref<'mode' | 'start' | null>(null)
  const saving = ref(false)
  /** Of the sheet that is open. */
  const error = ref('')
  /** The row that is drawn as chosen while it is pressed or saved. */
  const pendingMode = ref<EntryMode | null>(null)
  const startDate = ref('')
  const startTime = ref('')

  const timeZone = computed(() => timeZoneOrDefault(log.userProfile?.timeZone))
  const isLiveAllowed = computed(() => props.day.entryMode === 'live' || isWithinLiveWindow(props.day, props.nowMs))
  const canChooseMode = computed(() => !saving.value && props.day.detailLoaded && !props.day.closedAt)

  function show(sheet: typeof openSheet.value): void {
    openSheet.value = sheet
    pendingMode.value = null
    error.value = ''
  }

  function close(): void {
    if (!saving.value) show(null)
  }

  function openModePicker(): void {
    if (canChooseMode.value) show('mode')
  }

  function openStartEditor(): void {
    const { closedAt, entryMode, date } = props.day
    if (saving.value || closedAt || entryMode !== 'historical') return
    const startMs = trainingStartMs(props.day)
    const start = isoToZonedDateTime(startMs ?? Date.now(), timeZone.value)
    startDate.value = startMs === null ? date : start.date
    startTime.value = start.time
    show('start')
  }

  function previewMode(mode: EntryMode | null): void {
    if (!saving.value) pendingMode.value = mode
  }

  /** The workout keeps its length, also that of a run that it begins with. */
  function endAfter(startedAt: string): string | undefined {
    const [startMs, endMs] = [trainingStartMs(props.day), toEpochMs(props.day.endedAt)]
    if (startMs === null || endMs === null) return undefined
    return new Date(Date.parse(startedAt) + endMs - startMs).toISOString()
  }

  async function save(entryMode: EntryMode, startedAt: string, source: string): Promise<boolean> {
    const { dayId } = props.day
    saving.value = true
    error.value = ''
    try {
      await log.apiUpdateDay({ dayId, entryMode, startedAt, endedAt: endAfter(startedAt) })
      if (props.day.dayId === dayId) show(null)
      return true
    } catch (failure) {
      captureClientError(failure, { source, severity: 'error' })
      if (props.day.dayId === dayId) error.value = translate('day.entryModeSaveFailed')
      return false
    } finally {
      pendingMode.value = null
      saving.value = false
    }
  }

  async function chooseMode(mode: EntryMode): Promise<void> {
    if (!canChooseMode.value) return
    if (mode === props.day.entryMode) return close()
    pendingMode.value = mode
    const startedAt = new Date(trainingStartMs(props.day) ?? Date.now()).toISOString()
    const isSaved = await save(mode, startedAt, 'day.entry-mode')
    if (isSaved) notification.showConfirmation(translate(entryModeChoices[mode].label))
  }

  async function saveStart(): Promise<void> {
    if (saving.value) return
    const startedAt = zonedDateTimeToIso(startDate.value, startTime.value, timeZone.value)
    if (startedAt && Date.parse(startedAt) <= Date.now()) await save('historical', startedAt, 'day.start-time')
    else error.value = translate('day.invalidStartTime')
  }

  watch(
    () => firstDayId(props.day.dayId),
    () => show(null),
  )

  return {
    openSheet,
    saving,
    error,
    startDate,
    startTime,
    timeZone,
    isLiveAllowed,
    canChooseMode,
    shownMode: computed(() => pendingMode.value ?? props.day.entryMode),
    latestDate: computed(() => calendarDateInZone(props.nowMs, timeZone.value)),
    openModePicker,
    openStartEditor,
    previewMode,
    chooseMode,
    saveStart,
    close,
  }
}
