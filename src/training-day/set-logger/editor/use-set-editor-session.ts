import { computed, reactive, readonly, ref, shallowRef } from 'vue'

export interface SetEditorSessionDeps {
  exerciseIds(): readonly string[]
  saveRow(id: string): Promise<boolean>
  remove(id: string): Promise<boolean>
  saveOrder(ids: readonly string[]): Promise<boolean>
}

const isSameOrder = (a: readonly string[], b: readonly string[]) =>
  a.length === b.length && a.every((id, index) => id === b[index])

/** What the editor has changed about the logged sets and not saved yet. */
export function useSetEditorSession(deps: SetEditorSessionDeps) {
  const active = ref(false)
  const baseline = shallowRef<readonly string[]>([])
  const order = shallowRef<readonly string[]>([])
  const removed = reactive(new Set<string>())
  const edited = reactive(new Set<string>())
  const saving = ref(false)
  const failure = ref<'write' | 'order' | null>(null)

  const stale = computed(() => active.value && !isSameOrder(deps.exerciseIds(), baseline.value))
  const visibleOrder = computed(() => order.value.filter((id) => !removed.has(id)))
  const isReordered = computed(() => !isSameOrder(order.value, baseline.value))
  const changed = computed(() => removed.size > 0 || edited.size > 0 || isReordered.value)

  function open(): void {
    baseline.value = [...deps.exerciseIds()]
    order.value = baseline.value
    removed.clear()
    edited.clear()
    failure.value = null
    active.value = true
  }

  function markEdited(id: string, isEdited: boolean): void {
    if (isEdited) edited.add(id)
    else edited.delete(id)
  }

  function remove(id: string): void {
    if (saving.value || stale.value || !order.value.includes(id)) return
    removed.add(id)
    edited.delete(id)
  }

  function fail(step: 'write' | 'order'): false {
    failure.value = step
    return false
  }

  /** Each step that is done stops counting as a change, so that a second try does only the rest. */
  async function writeChanges(): Promise<boolean> {
    for (const id of visibleOrder.value.filter((shown) => edited.has(shown))) {
      if (stale.value || !(await deps.saveRow(id))) return false
      edited.delete(id)
    }
    for (const id of [...removed]) {
      if (stale.value) return false
      if (!(await deps.remove(id))) return fail('write')
      baseline.value = baseline.value.filter((other) => other !== id)
      order.value = order.value.filter((other) => other !== id)
      removed.delete(id)
    }
    if (stale.value) return false
    if (isReordered.value && !(await deps.saveOrder(order.value))) return fail('order')
    active.value = false
    return true
  }

  async function save(): Promise<boolean> {
    if (!active.value || saving.value || stale.value || !changed.value) return false
    saving.value = true
    failure.value = null
    try {
      return await writeChanges()
    } catch {
      return fail('write')
    } finally {
      saving.value = false
    }
  }

  return {
    saving: readonly(saving),
    failure: readonly(failure),
    stale,
    visibleOrder,
    changed,
    open,
    markEdited,
    remove,
    save,
  }
}
