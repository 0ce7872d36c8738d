import { computed, nextTick, onScopeDispose, type Ref, ref, watch } from 'vue'
import { clamp } from '@/domain/basics/numbers'
import { meetsThreshold } from '@/domain/muscles/score-scales'
import { playCelebrationCue } from '@/services/notifications/celebration-cue'
import type { FeedbackProgress } from './feedback-types'
import { useRisingValue } from './use-rising-value'

const countUpMs = 900
const fillMs = 1100
const earnedMs = 1900

export interface DockDisplaySources {
  hss: Readonly<Ref<number>>
  progress: Readonly<Ref<FeedbackProgress | null>>
  prepareKey: () => string
  animationKey: () => string
}

/** The dock's numbers as shown: held while a set is being logged, then run up to what they have become. */
export function useDockDisplay({ hss, progress, prepareKey, animationKey }: DockDisplaySources) {
  const percentage = computed(() => clamp(progress.value?.percentage ?? 0, 0, 100))
  const score = useRisingValue(hss.value, countUpMs)
  const bar = useRisingValue(percentage.value, fillMs)
  // The deck's summary mounts its dock after it has prepared.
  const isFrozen = ref(prepareKey() !== '' && prepareKey() !== animationKey())
  let startFrame = 0
  let latestStart = 0

  function cancelStart(): void {
    latestStart++
    cancelAnimationFrame(startFrame)
  }

  // Before the watchers of the values, which may change in the same tick as the key.
  watch(prepareKey, (key) => {
    cancelStart()
    isFrozen.value = key !== ''
    score.jumpTo(hss.value)
    bar.jumpTo(percentage.value)
  })

  watch(hss, (target) => {
    if (!isFrozen.value) score.moveTo(target)
  })

  watch([percentage, () => progress.value?.muscleName], ([target, muscle], [, previousMuscle]) => {
    if (isFrozen.value) return
    if (muscle && previousMuscle && muscle !== previousMuscle) bar.jumpTo(target)
    else bar.moveTo(target)
  })

  watch(animationKey, async (key) => {
    if (!key) return
    cancelStart()
    const start = latestStart
    score.jumpTo(isFrozen.value ? score.value.value : Math.min(score.value.value, hss.value))
    bar.jumpTo(isFrozen.value ? bar.value.value : Math.min(bar.value.value, percentage.value))
    isFrozen.value = false
    await nextTick()
    if (start !== latestStart) return
    startFrame = requestAnimationFrame(() => {
      score.moveTo(hss.value)
      bar.moveTo(percentage.value)
    })
  })

  onScopeDispose(cancelStart)

  const showsAdequate = computed(() => meetsThreshold(bar.value.value, progress.value?.thresholdPercent))
  return {
    shownHss: score.value,
    isScoreRising: score.isRising,
    shownPercentage: bar.value,
    showsAdequate,
    /** The bar can be seen to have reached its marker. */
    hasArrived: computed(() => showsAdequate.value && !isFrozen.value),
  }
}

/** Celebrates each muscle once, at the moment that its bar reaches the marker. */
export function useThresholdCelebration(hasArrived: Readonly<Ref<boolean>>) {
  const celebrated = new Set<string>()
  const pendingMuscle = ref<string | null>(null)
  const isEarned = ref(false)
  let earnedTimer: ReturnType<typeof setTimeout> | undefined

  function endCelebration(): void {
    clearTimeout(earnedTimer)
    pendingMuscle.value = null
    isEarned.value = false
  }

  watch([pendingMuscle, hasArrived], ([muscle, arrived]) => {
    if (muscle === null || !arrived) return
    celebrated.add(muscle)
    endCelebration()
    isEarned.value = true
    earnedTimer = setTimeout(() => {
      isEarned.value = false
    }, earnedMs)
    playCelebrationCue()
  })

  onScopeDispose(endCelebration)

  return {
    isEarned,
    awaitCelebration(muscleName: string): void {
      if (!celebrated.has(muscleName)) pendingMuscle.value = muscleName
    },
    endCelebration,
  }
}
