import { watch } from 'vue'
import { useTimer } from '@/services/scoped-effects'
import type { ReplicaSession } from './replica-session'

const saveDelayMs = 250

/** Saves the training cache soon after a day, the profile or a plan has changed, with or without a network. */
export function useCacheSaveOnChange({ stores, cache, appReady, isAccountReady }: ReplicaSession): void {
  const { trainingLog: log, programStore, sessionTemplateStore } = stores
  const timer = useTimer()
  const isOpen = () => appReady.value && isAccountReady.value
  // The stores replace what changes, so none of these needs to be watched in depth.
  const sources = [
    () => log.days,
    () => log.userProfile,
    () => log.tovrikReadiness,
    () => programStore.programs,
    () => programStore.sessionsByProgramId,
    () => sessionTemplateStore.templates,
  ]
  watch(sources, () => {
    if (isOpen()) timer.start(saveDelayMs, () => isOpen() && cache.saveTrainingCache())
  })
}
