/*
 * Fills in missing exercise labels of programs with the help of the drill catalogue. One catalogue
 * fetch at most serves all programs, which are then handled one after another. Failures are logged
 * and swallowed, and the account is checked again before each step.
 */
import { recoverUnstartedProgramLabels } from '@/planning/stores/label-recovery'
import { useLanguageStore } from '@/services/language/language-store'
import type { AccountStores } from '../cache/account-stores'

function unlabelledDrillIdsOf({ programStore }: AccountStores, programId: string): number[] {
  // A program without an entry here gives an empty list, and so counts as having nothing to
  // recover.
  return (programStore.sessionsByProgramId[programId] ?? [])
    .flatMap((session) => session.exercises)
    .filter((exercise) => !exercise.drillLabel?.trim())
    .map((exercise) => exercise.drillId)
}

async function fetchMissingDrills(stores: AccountStores, programIds: readonly string[]): Promise<void> {
  const { catalogStore } = stores
  const drillIds = programIds.flatMap((programId) => unlabelledDrillIdsOf(stores, programId))
  // Also true for an empty list, so nothing is fetched when no label is missing. A single unknown
  // drill is enough to fetch.
  if (drillIds.every((drillId) => catalogStore.getDrillById(drillId))) return
  try {
    await catalogStore.fetchCatalog(null, { force: true })
  } catch (error) {
    // Recovery goes on with the catalogue already held.
    console.warn('[TovrikSync] Could not fetch the catalogue for program label recovery', error)
  }
}

async function recoverLabelsOf(stores: AccountStores, programId: string): Promise<void> {
  if (unlabelledDrillIdsOf(stores, programId).length === 0) return
  const hasLinkedDays = stores.trainingLog.days.some((day) => day.activeProgramSession?.programId === programId)
  const { drillLanguage } = useLanguageStore()
  try {
    await recoverUnstartedProgramLabels(
      stores.programStore,
      programId,
      hasLinkedDays,
      stores.catalogStore.getDrillById,
      drillLanguage,
    )
  } catch (error) {
    console.warn('[TovrikSync] Could not recover the exercise labels of a program', { programId, error })
  }
}

/**
 * Names the exercises that a program lacks labels for, so that it can be sent. A program that can't be mended
 * holds nothing else up. False when the account has changed.
 */
export async function recoverProgramDrillLabels(stores: AccountStores, isCurrent: () => boolean): Promise<boolean> {
  const programIds = stores.programStore.programs.map((program) => program.id)
  if (isCurrent()) await fetchMissingDrills(stores, programIds)
  for (const programId of programIds) {
    if (isCurrent()) await recoverLabelsOf(stores, programId)
  }
  // Asked once more, as the account may have changed during the last wait.
  return isCurrent()
}
