import { computed, ref, watch } from 'vue'
import type { DaySuperset } from '@/domain/plans/day-plan-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { createClientMutationId } from '@/services/api/client-ids'
import { firstDayId } from '@/services/day-ids'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { DayDrillGroup } from '../day-types'
import { canPairDrills, pairableDrills } from './superset-rows'

export interface DaySupersetListProps {
  day: TrainingDay
  drills: readonly DayDrillGroup[]
  closed: boolean
}

/** Pairing, unpairing and resuming the supersets of a day, one save at a time. */
export function useDaySupersets(props: Readonly<DaySupersetListProps>) {
  const log = useTrainingLogStore()
  const pickerOpen = ref(false)
  /** In the order of the taps. */
  const selection = ref<number[]>([])
  const saving = ref(false)
  const error = ref('')

  const eligibleDrills = computed(() => pairableDrills(props.day, props.drills))

  function resetPicker(isOpen: boolean): void {
    selection.value = []
    error.value = ''
    pickerOpen.value = isOpen
  }

  function openPicker(): void {
    if (canPairDrills(props.day, props.drills) && !saving.value) resetPicker(true)
  }

  function toggleDrill(drillId: number): void {
    const others = selection.value.filter((id) => id !== drillId)
    selection.value = others.length < selection.value.length ? others : [...others, drillId].slice(0, 2)
  }

  async function save(supersets: DaySuperset[]): Promise<boolean> {
    if (saving.value || props.closed) return false
    const { dayId } = props.day
    saving.value = true
    error.value = ''
    try {
      await log.apiUpdateDay({ dayId, supersets })
      return true
    } catch (failure) {
      captureClientError(failure, { source: 'day-overview.superset', severity: 'error' })
      if (props.day.dayId === dayId) error.value = translate('superset.error')
      return false
    } finally {
      saving.value = false
    }
  }

  async function create(): Promise<void> {
    const [first, second] = selection.value.filter((id) => eligibleDrills.value.some(({ drillId }) => drillId === id))
    if (first === undefined || second === undefined) return
    const pair: DaySuperset = {
      id: createClientMutationId(),
      drillIds: [first, second],
      finishedDrillIds: [],
      createdAt: new Date().toISOString(),
    }
    if (await save([...props.day.supersets, pair])) pickerOpen.value = false
  }

  function unpair(pair: DaySuperset): Promise<boolean> {
    return save(props.day.supersets.filter(({ id }) => id !== pair.id))
  }

  /** The rounds are counted afresh from now. */
  function resume(pair: DaySuperset): Promise<boolean> {
    const resumed = { ...pair, finishedDrillIds: [], createdAt: new Date().toISOString() }
    return save(props.day.supersets.map((held) => (held.id === pair.id ? resumed : held)))
  }

  watch(
    () => firstDayId(props.day.dayId),
    () => resetPicker(false),
  )

  return {
    pickerOpen,
    selection,
    saving,
    error,
    eligibleDrills,
    openPicker,
    toggleDrill,
    create,
    unpair,
    resume,
  }
}
