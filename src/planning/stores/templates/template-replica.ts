/*
 * Keeps two views of the saved workouts in step: a sorted list of summaries and the full records
 * by id. Both are replaced as a whole on each write, because shallow refs don't notice changes
 * made inside them.
 */
import { ref, shallowRef } from 'vue'
import { compareText } from '@/domain/basics/lists'
import type { SessionTemplateRecord, SessionTemplateSummary } from '@/domain/plans/template-types'
import { toSessionTemplateSummary } from '../../records/template-records'

export type TemplateReplica = ReturnType<typeof createTemplateReplica>

/** The saved workouts as the device holds them. Nothing here knows of the queue. */
export function createTemplateReplica() {
  const templates = shallowRef<SessionTemplateSummary[]>([])
  const detailsById = shallowRef<Record<string, SessionTemplateRecord>>({})
  const hasFetched = ref(false)

  function getDetail(id: string | null | undefined): SessionTemplateRecord | null {
    // `hasOwn` keeps an id such as `constructor` from finding an inherited property.
    return (id && Object.hasOwn(detailsById.value, id) && detailsById.value[id]) || null
  }

  /** The record or, failing that, the summary. */
  function findKnown(id: string): SessionTemplateSummary | undefined {
    return getDetail(id) ?? templates.value.find((summary) => summary.id === id)
  }

  function putRecords(records: readonly SessionTemplateRecord[]) {
    // Archived records stay here although the list below drops them, so `findKnown` can still
    // return one with `archivedAt` set.
    detailsById.value = { ...detailsById.value, ...Object.fromEntries(records.map((record) => [record.id, record])) }
    // Later entries win, so a new record replaces the summary with the same id.
    const listed = new Map([...templates.value, ...records].map((template) => [template.id, template]))
    templates.value = [...listed.values()]
      .filter(({ archivedAt }) => !archivedAt)
      .map(toSessionTemplateSummary)
      .sort((first, second) => compareText(second.updatedAt, first.updatedAt))
    hasFetched.value = true
  }

  function remove(id: string) {
    // Leaves both views, so `findKnown` can't bring the workout back from the other one.
    templates.value = templates.value.filter((summary) => summary.id !== id)
    detailsById.value = Object.fromEntries(Object.entries(detailsById.value).filter(([key]) => key !== id))
  }

  function clear() {
    templates.value = []
    detailsById.value = {}
    hasFetched.value = false
  }

  return {
    templates,
    detailsById,
    hasFetched,
    getDetail,
    findKnown,
    putRecords,
    remove,
    clear,
  }
}
