import { computed, type InjectionKey, inject, shallowRef } from 'vue'
import type { ProgramWizardAnswers } from '@/planning/drafts/program-draft'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import {
  answerConsequences,
  type BasicAnswers,
  followedRecommendations,
  recommendedDurationWeeks,
  recommendedType,
} from './recommendations'

type ProgramAnswers = ReturnType<typeof createProgramAnswers>

export const programAnswersKey: InjectionKey<ProgramAnswers> = Symbol('programAnswers')

/** The wizard's basic questions: what is answered and recommended, and what a new answer does. */
export function createProgramAnswers() {
  const wizard = useProgramWizardStore()
  const log = useTrainingLogStore()
  const basis = computed(() => ({ lifter: log.userProfile, workoutCount: log.days.length, now: Date.now() }))
  /** What an answer would bring that costs the lifter's own changes to the draft, until they have decided. */
  const costlyAnswer = shallowRef<Partial<ProgramWizardAnswers> | null>(null)

  function answer(changes: Partial<BasicAnswers> & { typeTouched?: boolean; durationTouched?: boolean }) {
    const consequences = answerConsequences(wizard, changes, basis.value)
    if (consequences.preview === null && wizard.preview && wizard.previewTouched) costlyAnswer.value = consequences
    else wizard.syncDraft(consequences)
  }

  function decide(isWanted: boolean) {
    if (isWanted && costlyAnswer.value) wizard.syncDraft(costlyAnswer.value)
    costlyAnswer.value = null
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
    isAsking: computed(() => costlyAnswer.value !== null),
    decide,
    followRecommendations,
  }
}

/** Those of the wizard's page, for a step: the page asks before an answer costs the lifter's changes. */
export function useProgramAnswers(): ProgramAnswers {
  const answers = inject(programAnswersKey)
  if (!answers) throw new Error('A step of the program wizard stands outside of its page')
  return answers
}
