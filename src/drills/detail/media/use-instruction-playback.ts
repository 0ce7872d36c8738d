import { type ComputedRef, computed, ref, watch } from 'vue'

export interface InstructionPlayback {
  /** There is an animation, and it has not failed to load. */
  canPlay: ComputedRef<boolean>
  isPlaying: ComputedRef<boolean>
  togglePlayback(): void
  /** The failure of another animation than the current one is ignored. */
  markAnimationFailed(url: string): void
}

/** Plays and stops a drill's animation. Another context or animation starts stopped. */
export function useInstructionPlayback(context: () => unknown, animationUrl: () => string): InstructionPlayback {
  const isRequested = ref(false)
  const failedUrl = ref('')
  const canPlay = computed(() => animationUrl() !== '' && animationUrl() !== failedUrl.value)

  function stop(failed: string) {
    isRequested.value = false
    failedUrl.value = failed
  }

  watch([context, animationUrl], () => stop(''), { flush: 'sync' })

  return {
    canPlay,
    isPlaying: computed(() => canPlay.value && isRequested.value),
    togglePlayback() {
      if (canPlay.value) isRequested.value = !isRequested.value
    },
    markAnimationFailed(url) {
      if (url === animationUrl()) stop(url)
    },
  }
}
