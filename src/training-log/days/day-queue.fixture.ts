import { beforeEach, vi } from 'vitest'
import { normalizeDrill } from '@/domain/catalog/normalize-drill'
import { programFixture, programSessionFixture } from '@/domain/plans/plans.fixture'
import { initialProgramExerciseStates } from '@/planning/programs/program-states'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { clearLargeCacheEntry } from '@/services/cache/large-cache'
import { rawDrill } from '@/services/catalog/catalog.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import type { TrainingLogState } from '../store/training-log-state'

/** Every test starts with empty queues, a barbell drill 1, an assisted drill 2 and the one-session program "p1". */
export function startWithEmptyQueues(): void {
  beforeEach(async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {})
    vi.spyOn(console, 'error').mockImplementation(() => {})
    await clearLargeCacheEntry()
    const assisted = rawDrill(2, { loadModifier: 'assisted', calisthenics: true, percentOwnWeight: 100 })
    useCatalogStore().drills = [rawDrill(1), assisted].map(normalizeDrill)
    useProgramsStore().applyClientSync({
      programs: [programFixture({ daysPerWeek: 1, durationWeeks: 1 })],
      sessionsByProgramId: { p1: [programSessionFixture()] },
      exerciseStatesByProgramId: { p1: initialProgramExerciseStates('p1', [programSessionFixture()]) },
      startHistoryByProgramId: { p1: [] },
    })
  })
}

export function dayQueueOf(state: TrainingLogState): string[] {
  return state.pendingDayMutations.map(({ kind, dayId }) => `${kind} ${dayId}`)
}
