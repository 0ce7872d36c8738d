import type { Translate } from '@/locales/message-types'
import type { LoggedSet } from './logged-set'
import { isWarmupSet } from './rir-scale'

/** "3" for a work set; for a warm-up "W2", with the language's own mark. Never A, B or C: supersets have those names. */
export function numberedSetLabel(setNumber: number, isWarmup: boolean, translate: Translate): string {
  return `${isWarmup ? translate('drill.warmupSetMark') : ''}${setNumber}`
}

/** Counts warm-ups and work sets apart, by their place in the list: "W1", "W2", "1", "2". */
export function buildSetLabels(
  sets: readonly Pick<LoggedSet, 'rir' | 'repetitions'>[],
  translate: Translate,
): string[] {
  let warmups = 0
  let workSets = 0
  return sets.map((set) => {
    const isWarmup = isWarmupSet(set)
    return numberedSetLabel(isWarmup ? ++warmups : ++workSets, isWarmup, translate)
  })
}
