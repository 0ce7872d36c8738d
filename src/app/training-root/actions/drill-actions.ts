import { nextTick } from 'vue'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import type { TrainingActions } from '@/shell/training-shell'
import type { ActionContext } from './action-context'

type DrillActions = Pick<
  TrainingActions,
  | 'setDrillId'
  | 'openDrillSelect'
  | 'addNewDrill'
  | 'patchDrill'
  | 'updateDrills'
  | 'selectEditDrillMode'
  | 'createVariant'
>

export function createDrillActions(context: ActionContext): DrillActions {
  const { log, api, catalogStore, navigation, currentRoute } = context
  const { credential } = context.replica
  let isChoosing = false

  return {
    async setDrillId(drillId, options) {
      if (drillId === null || isChoosing) return
      isChoosing = true
      try {
        // The screens on which one is chosen bring it; see `screens`.
        const { chooseDrill } = await import('./choose-drill')
        await chooseDrill(context, drillId, options)
      } finally {
        isChoosing = false
      }
    },

    openDrillSelect(contextDrillId, { replaceHistory } = {}) {
      const move = replaceHistory ? navigation.replaceRouteToDrillSelect : navigation.pushRouteToDrillSelect
      void ignoringFailure(move(currentRoute(), { contextDrillIdOverride: contextDrillId ?? null }))
    },

    // It needs the drafts of programs and saved workouts, which a start doesn't. Its screen brings it; see `screens`.
    addNewDrill: async (draft) => (await import('./new-drill')).addNewDrill(context, draft),

    async patchDrill(patch) {
      await nextTick()
      if (!credential.value) return
      const drill = catalogStore.getDrillById(patch.id)
      if (!drill) return console.warn('[TrainingActions] patchDrill: drill not found locally id=', patch.id)
      const result = await api.runApi('patchDrill', () =>
        log.apiUpdateDrills(credential.value, [{ ...drill, ...patch }]),
      )
      if (result?.success) await ignoringFailure(navigation.pushRouteToDrillSelect(currentRoute()))
    },

    async updateDrills(drills) {
      if (drills.length === 0) return true
      const result = await api.runApi('updateDrills', () => log.apiUpdateDrills(credential.value, drills))
      return Boolean(result?.success)
    },

    selectEditDrillMode(drillId) {
      void ignoringFailure(navigation.pushRouteToEditDrill(currentRoute(), drillId))
    },

    createVariant(drillId) {
      const createGroupId = catalogStore.getDrillById(drillId)?.groupId
      if (createGroupId)
        void ignoringFailure(navigation.pushRouteToNewDrill(currentRoute(), { createGroupId, seedDrillId: drillId }))
    },
  }
}
