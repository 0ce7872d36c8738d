/*
 * Joins the training log, the catalogue and the injuries into what the load and recovery views
 * draw. Each view has a list of muscles and a figure derived from it, so list and figure agree.
 * The lists follow the stores and the two time refs, which the caller must keep current. Mounting
 * starts the loading, and the values recompute as data arrives.
 */
import { computed, onMounted, type Ref } from 'vue'
import { chartColors, recoveryStatusColor } from '@/domain/muscles/chart-colors'
import { listRecoveryMuscles } from '@/domain/muscles/recovery-overview'
import {
  buildWeeklyMuscleStatus,
  weeklyStatusColor,
  weeklyStatusScore,
} from '@/domain/muscles/weekly/weekly-muscle-status'
import { useAuthStore } from '@/services/auth/auth-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

export const muscleStatusViews = [
  { id: 'load', label: 'status.muscleLoadTitle' },
  { id: 'recovery', label: 'status.recoveryTitle' },
] as const
export type MuscleStatusView = (typeof muscleStatusViews)[number]['id']

/** What the muscles' two views draw, load and recovery. Each is computed only while it is shown. */
export function useMuscleStatus(nowMs: Readonly<Ref<number>>, today: Readonly<Ref<string>>) {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const injuries = useInjuriesStore()
  const auth = useAuthStore()

  // A failed load must not break the screen, so both errors are caught here. Injuries are
  // requested only if a credential exists at mount; one that appears later starts no request here.
  onMounted(() => {
    catalog.ensureCatalogLoaded().catch(() => {})
    if (!auth.credential) return
    injuries.ensureLoaded().catch((error) => console.warn('[StatusOverviewScreen] fetchInjuries failed', error))
  })

  const weeklyMuscles = computed(
    () =>
      buildWeeklyMuscleStatus(log.recentDays, {
        userProfile: log.userProfile,
        muscleGroups: catalog.muscleGroups,
        referenceDate: today.value,
      }).weeklyData,
  )

  const loadFigure = computed(() => {
    // Both callbacks take the status first and the set equivalent second, the order in which the
    // row is spread out.
    const byMuscle = <Value>(of: (...row: Parameters<typeof weeklyStatusScore>) => Value) =>
      Object.fromEntries(weeklyMuscles.value.map((row) => [row.muscle, of(row.weeklyStatus, row.weeklySetEquivalent)]))
    return { scores: byMuscle(weeklyStatusScore), highlightedMuscleColors: byMuscle(weeklyStatusColor) }
  })

  const recoveryMuscles = computed(() =>
    listRecoveryMuscles(catalog.muscleGroups, log.getRecoverySummary(nowMs.value), [...injuries.activeMuscleGroupIds]),
  )

  // An injury's colour replaces the recovery colour. This figure has no scores, so it must also
  // name its muscles as highlighted, or their colours would not show.
  const recoveryFigure = computed(() => {
    const highlightedMuscleColors = Object.fromEntries(
      recoveryMuscles.value.map(({ muscleKey, status, isInjured }) => [
        muscleKey,
        isInjured ? chartColors.injury : recoveryStatusColor(status),
      ]),
    )
    return { highlightedMuscles: Object.keys(highlightedMuscleColors), highlightedMuscleColors }
  })

  return { weeklyMuscles, loadFigure, recoveryMuscles, recoveryFigure }
}
