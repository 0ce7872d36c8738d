/*
 * Builds the finder's questions from the guide's groups and returns a function that lists them for
 * a set of answers. The list is fixed, except that a broad body position can add one question
 * about its details.
 */
import type { GuideGroupEntry, GuideLook } from '../guide/guide-groups'
import type { FinderAnswer, FinderQuestion } from './finder-engine'
import { areaQuestions } from './questions/area-questions'
import { equipmentQuestions } from './questions/equipment-questions'
import { createFinderPool } from './questions/finder-pool'
import { movementQuestions } from './questions/movement-questions'
import { positionDetailQuestions, positionQuestion } from './questions/position-questions'

/** The questions that exist after some answers. */
export type FinderQuestionTable = (answers: readonly FinderAnswer[]) => FinderQuestion[]

/** Does all the work on texts and pictures at once, so that an answer costs none. */
export function buildFinderQuestions(entries: readonly GuideGroupEntry[], look: GuideLook): FinderQuestionTable {
  const pool = createFinderPool(entries, look)
  const position = positionQuestion()
  const details = positionDetailQuestions(pool)
  const standing = [...equipmentQuestions(pool), ...areaQuestions(), position, ...movementQuestions(pool)]
  return (answers) => {
    // Without an answer, or with "not sure", this is undefined or null, and no follow-up is added.
    // The same holds for a position that has no entry in the details.
    const broadId = answers.find(({ question }) => question.id === position.id)?.choiceId
    const followUp = broadId && details.get(broadId)
    return followUp ? [...standing, followUp] : standing
  }
}
