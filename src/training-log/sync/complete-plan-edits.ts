import type { AccountStores } from '../cache/account-stores'

/**
 * An unsent edit of a plan names only what it changes. A backend that has lost data may lack the rest too, and can't tell
 * which state of the plan is the later. So from now on the edit names all. False when that can't be stored.
 */
export async function completePlanEdits({ programStore, sessionTemplateStore }: AccountStores): Promise<boolean> {
  programStore.pendingMutations = programStore.pendingMutations.map((entry) => {
    const program = programStore.getProgramById(entry.programId)
    if (entry.kind !== 'update' || !program) return entry
    const { name, durationWeeks, equipmentProfileIds } = program
    const sessions = programStore.sessionsByProgramId[program.id]
    return { ...entry, payload: { name, durationWeeks, equipmentProfileIds, sessions, ...entry.payload } }
  })
  sessionTemplateStore.pendingMutations = sessionTemplateStore.pendingMutations.map((entry) => {
    const workout = sessionTemplateStore.getTemplateDetail(entry.templateId)
    if (entry.kind !== 'update' || !workout) return entry
    const { name, exercises, equipmentProfileIds } = workout
    return { ...entry, payload: { name, exercises, equipmentProfileIds, ...entry.payload } }
  })
  return (await programStore.persistPendingMutations()) && sessionTemplateStore.persistPendingMutations()
}
