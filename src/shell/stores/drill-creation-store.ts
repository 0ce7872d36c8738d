import { defineStore } from 'pinia'
import { shallowRef } from 'vue'
import { plainCopy } from '@/domain/basics/unknown-values'
import { onAccountBoundary } from '@/services/account/account-generation'

/** Carries the draft of a new drill from one wizard page to the next. Its shape is the wizard's own. */
export const useDrillCreationStore = defineStore('drillCreation', () => {
  const draft = shallowRef<object | null>(null)

  function save(fields: object) {
    draft.value = plainCopy(fields)
  }

  function reset() {
    draft.value = null
  }

  onAccountBoundary(reset)

  return { draft, save, reset }
})
