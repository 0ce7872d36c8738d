import { type InjectionKey, inject, onScopeDispose, provide, type Ref, watch } from 'vue'
import type { useGoalExplanation } from './use-goal-explanation'
import type { SetLogger } from './use-set-logger'

export type ProvidedSetLogger = SetLogger & { goal: ReturnType<typeof useGoalExplanation> }

const setLoggerKey: InjectionKey<ProvidedSetLogger> = Symbol('set-logger')

export function provideSetLogger(logger: ProvidedSetLogger): void {
  provide(setLoggerKey, logger)
}

/** For the logger's own views and overlays. The deck, the editor and the rows get props only. */
export function useProvidedSetLogger(): ProvidedSetLogger {
  const logger = inject(setLoggerKey)
  if (!logger) throw new Error('A set logger view must stand inside the set logger')
  return logger
}

/** Lets the logger reach a component that one of its views draws, for as long as it is drawn. */
export function shareHandle<Handle>(drawn: Readonly<Ref<NoInfer<Handle> | null>>, shared: Ref<Handle | null>): void {
  const share = (handle: Handle | null) => {
    shared.value = handle
  }
  watch(() => drawn.value, share, { flush: 'sync' })
  onScopeDispose(() => share(null))
}
