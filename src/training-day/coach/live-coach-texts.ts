/*
 * Turns a coach signal into the title, body and button text in the current language. The signal's
 * `copyKey` selects the message keys, and each message is then written with the muscle's name
 * fitted into it. The number of adequately worked muscles matters only for the "enough" texts.
 */
import { sentenceWith } from '@/domain/naming/letter-case'
import { type MuscleLabelKey, muscleKeyLabel, muscleLabelKey } from '@/domain/naming/muscle-label-keys'
import type { MessageKey } from '@/locales/message-types'
import { currentLocale, translate } from '@/services/i18n/translate'
import type { LiveCoachIdleId, LiveCoachSignal } from './live-coach-signal'

export interface LiveCoachTexts {
  title: string
  body: string
  /** Empty unless the coach offers to add an exercise. */
  addButton: string
}

/** "Chest is almost there", but "Glutes are". */
const namedInSingular: readonly (MuscleLabelKey | null)[] = [
  'muscleGroups.chest',
  'muscleGroups.lowerBack',
  'muscleGroups.upperBack',
  'muscleGroups.tibialis',
  'muscleGroups.adductors',
  'muscleGroups.abductors',
  'muscleGroups.neck',
]

/**
 * `as const` keeps the keys as literal types, so they can be checked against `MessageKey`.
 */
function liveCoachIdleMessages(id: LiveCoachIdleId) {
  return { title: `day.liveCoachIdle.${id}.title`, body: `day.liveCoachIdle.${id}.body` } as const
}

function messageKeysOf(signal: LiveCoachSignal, adequateCount: number) {
  switch (signal.copyKey) {
    case 'near_threshold':
      return { title: 'day.liveCoachNearThresholdTitle', body: 'day.liveCoachNearThresholdBody' } as const
    case 'blocked_by_pain':
      return { title: 'day.liveCoachBlockedTitle', body: 'day.liveCoachBlockedPainBody' } as const
    case 'blocked_by_recovery':
      return { title: 'day.liveCoachBlockedTitle', body: 'day.liveCoachBlockedRecoveryBody' } as const
    case 'enough':
      // The signal names one muscle even when several have had enough, so the count has to choose
      // between the two wordings.
      return adequateCount > 1
        ? ({ title: 'day.liveCoachEnoughTitle', body: 'day.liveCoachEnoughMultipleBody' } as const)
        : ({ title: 'day.liveCoachEnoughSingleTitle', body: 'day.liveCoachEnoughSingleBody' } as const)
    // The cases above cover every key that is not an idle id, which narrows the type here. A new
    // kind of signal needs its own case, or this call no longer type-checks.
    default:
      return liveCoachIdleMessages(signal.copyKey)
  }
}

/** `adequateCount` is the number of visible muscles that have had enough. */
export function liveCoachTexts(signal: LiveCoachSignal, adequateCount: number): LiveCoachTexts {
  const keys = messageKeysOf(signal, adequateCount)
  // An idle signal has no muscle, so its texts are written with an empty name.
  const name = signal.muscle === null ? '' : muscleKeyLabel(signal.muscle, translate)
  // `sentenceWith` fits the letter case to the place of the name: "Chest is almost there", but
  // "Enough stimulus for chest".
  const write = (key: MessageKey, count?: number) =>
    sentenceWith(name, currentLocale.value, (muscle) => translate(key, { muscle }, count))
  // The count given to the title picks a verb form and is not a number of muscles: 1 for a name in
  // the singular list, 2 for others, such as glutes.
  return {
    title: write(keys.title, namedInSingular.includes(muscleLabelKey(signal.muscle)) ? 1 : 2),
    body: write(keys.body),
    addButton: signal.kind === 'near_threshold' ? write('day.liveCoachAddExerciseButton') : '',
  }
}
