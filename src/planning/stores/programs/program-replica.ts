import { ref, shallowRef } from 'vue'
import { compareText } from '@/domain/basics/lists'
import type { ProgramLinkedDay } from '@/domain/plans/program-run-types'
import type {
  ProgramDetail,
  ProgramExerciseState,
  ProgramRecord,
  ProgramSessionRecord,
} from '@/domain/plans/program-types'
import type { ClientSyncPrograms } from '@/domain/sync/sync-client'
import { upToDateProgramStates } from '../../progression/slot-states'

/** One list for each program, replaced whole at every change. */
function createListsByProgram<Item>(subject: string, compare?: (first: Item, second: Item) => number) {
  const byId = shallowRef<Record<string, Item[]>>({})
  return {
    byId,
    subject,
    get: (id: string) => (Object.hasOwn(byId.value, id) ? byId.value[id] : undefined),
    set(id: string, items: readonly Item[]) {
      byId.value = { ...byId.value, [id]: compare ? [...items].sort(compare) : [...items] }
    },
    remove(id: string) {
      byId.value = Object.fromEntries(Object.entries(byId.value).filter(([key]) => key !== id))
    },
  }
}

type ListsByProgram<Item> = ReturnType<typeof createListsByProgram<Item>>

export type ProgramReplica = ReturnType<typeof createProgramReplica>

/** The programs as the device holds them. Nothing here knows of the queue. */
export function createProgramReplica() {
  const programs = shallowRef<ProgramRecord[]>([])
  const hasFetched = ref(false)
  const sessions = createListsByProgram<ProgramSessionRecord>(
    'sessions',
    (first, second) => first.weekIndex - second.weekIndex || compareText(first.sessionKey, second.sessionKey),
  )
  const states = createListsByProgram<ProgramExerciseState>(
    'exercise states',
    (first, second) => compareText(first.sessionId, second.sessionId) || first.sourceIndex - second.sourceIndex,
  )
  const startHistory = createListsByProgram<ProgramLinkedDay>('start history')
  const allLists = [sessions, states, startHistory]

  function getProgramById(id: string | null | undefined): ProgramRecord | null {
    return programs.value.find((program) => program.id === id) ?? null
  }

  function requireList<Item>(lists: ListsByProgram<Item>, id: string | null | undefined): Item[] {
    const items = id ? lists.get(id) : undefined
    if (!items && getProgramById(id)) throw new Error(`Program ${id} is missing synchronized ${lists.subject}`)
    return items ?? []
  }

  const getProgramSessions = (id: string | null | undefined) => requireList(sessions, id)
  const getProgramStartHistory = (id: string | null | undefined) => requireList(startHistory, id)

  function getProgramExerciseStates(id: string | null | undefined): ProgramExerciseState[] {
    const stored = requireList(states, id)
    return upToDateProgramStates(stored, getProgramSessions(id))
  }

  function detailOf(program: ProgramRecord): ProgramDetail {
    const { id } = program
    return { success: true, program, sessions: getProgramSessions(id), exerciseStates: getProgramExerciseStates(id) }
  }

  function getCachedProgramDetail(id: string | null | undefined): ProgramDetail | null {
    const program = getProgramById(id)
    return program && getProgramSessions(id).length > 0 ? detailOf(program) : null
  }

  function requireProgramDetail(id: string): ProgramDetail {
    const detail = getCachedProgramDetail(id)
    if (!detail) throw new Error(`Program ${id} is missing from the synchronized client replica`)
    return detail
  }

  function setPrograms(list: readonly ProgramRecord[]) {
    programs.value = [...list].sort((first, second) => compareText(second.updatedAt, first.updatedAt))
    hasFetched.value = true
  }

  function putProgram(program: ProgramRecord) {
    const list = programs.value
    setPrograms(
      getProgramById(program.id) ? list.map((old) => (old.id === program.id ? program : old)) : [...list, program],
    )
  }

  function putDetail({ program, sessions: plans, exerciseStates }: ProgramDetail) {
    sessions.set(program.id, plans)
    states.set(program.id, exerciseStates)
    if (!startHistory.get(program.id)) startHistory.set(program.id, [])
    putProgram(program)
  }

  function removeProgram(id: string) {
    setPrograms(programs.value.filter((program) => program.id !== id))
    for (const lists of allLists) lists.remove(id)
  }

  function clear() {
    programs.value = []
    hasFetched.value = false
    for (const lists of allLists) lists.byId.value = {}
  }

  function replaceAll(synced: ClientSyncPrograms) {
    clear()
    setPrograms(synced.programs)
    const fill = <Item>(lists: ListsByProgram<Item>, source: Record<string, Item[]>) => {
      for (const { id } of synced.programs) if (source[id]) lists.set(id, source[id])
    }
    fill(sessions, synced.sessionsByProgramId)
    fill(states, synced.exerciseStatesByProgramId)
    fill(startHistory, synced.startHistoryByProgramId)
  }

  return {
    programs,
    hasFetched,
    sessions,
    states,
    startHistory,
    reads: {
      getProgramById,
      getProgramSessions,
      getProgramExerciseStates,
      getProgramStartHistory,
      getCachedProgramDetail,
      requireProgramDetail,
    },
    detailOf,
    setPrograms,
    putProgram,
    putDetail,
    removeProgram,
    replaceAll,
    clear,
  }
}
