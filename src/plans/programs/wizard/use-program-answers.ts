import { computed } from 'vue'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import {
  answerConsequences,
  type BasicAnswers,
  followedRecommendations,
  recommendedDurationWeeks,
  recommendedType,
} from './recommendations'

/** The wizard's basic questions: what is answered and recommended, and what a new answer does. */
export function useProgramAnswers() {
  const wizard = useProgramWizardStore()
  const log = useTrainingLogStore()
  const basis = computed(() => ({ lifter: log.userProfile, workoutCount: log.days.length, now: Date.now() }))

  function answer(changes: Partial<BasicAnswers> & { typeTouched?: boolean; durationTouched?: boolean }) {
    wizard.syncDraft(answerConsequences(wizard, changes, basis.value))
  }

  /** The log and the profile may have changed since the last answer. A draft that stands is left as it is. */
  function followRecommendations() {
    const followed = followedRecommendations(wizard, basis.value)
    const isFollowed = followed.type === wizard.type && followed.durationWeeks === wizard.durationWeeks
    if (!wizard.preview && !isFollowed) wizard.syncDraft(followed)
  }

  return {
    wizard,
    recommended: computed(() => ({
      type: recommendedType(wizard, basis.value),
      durationWeeks: recommendedDurationWeeks(wizard, basis.value),
    })),
    answer,
    followRecommendations,
  }
}
