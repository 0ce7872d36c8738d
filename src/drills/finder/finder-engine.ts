import type { DrillRecord } from '@/domain/catalog/drill-record'

export interface FinderChoice {
  id: string
  label: string
  imageUrl: string | null
  /** A drawing that fills its card, or a piece of equipment that is set on the backdrop. */
  imageStyle: 'popart' | 'catalog'
  /** Null when the drill lacks the data to tell. */
  matches: (drill: DrillRecord) => boolean | null
}

export interface FinderQuestion {
  id: string
  /** The lower is asked first among questions that split equally well. */
  priority: number
  prompt: string
  choices: readonly FinderChoice[]
}

export interface FinderAnswer {
  question: FinderQuestion
  /** Null for "not sure". */
  choiceId: string | null
}

export interface UsableQuestion {
  /** With only the choices that some candidate fits. */
  question: FinderQuestion
  expectedRemaining: number
  worstRemaining: number
}

const finderMaxChoices = 4
const maxResultCount = 8

export function applyFinderAnswers(drills: readonly DrillRecord[], answers: readonly FinderAnswer[]): DrillRecord[] {
  const chosen = answers.flatMap(({ question, choiceId }) => question.choices.find(({ id }) => id === choiceId) ?? [])
  return drills.filter((drill) => chosen.every((choice) => choice.matches(drill) === true))
}

function shouldStopFinder(candidateCount: number, familyCount: number): boolean {
  return candidateCount <= maxResultCount || familyCount <= 1
}

/**
 * A question is usable when every candidate fits exactly one of two to four choices: no true answer can lose a drill. But for
 * the lifter's own: nobody has said how those are performed, and one of them would take most questions from all others.
 */
export function evaluateFinderQuestion(
  candidates: readonly DrillRecord[],
  question: FinderQuestion,
): UsableQuestion | null {
  const counts = new Map<FinderChoice, number>()
  for (const drill of candidates) {
    const [choice, rival] = question.choices.filter(({ matches }) => matches(drill) === true)
    if (!choice && !drill.system) continue
    if (!choice || rival) return null
    counts.set(choice, (counts.get(choice) ?? 0) + 1)
    if (counts.size > finderMaxChoices) return null
  }
  if (counts.size < 2) return null
  const sizes = [...counts.values()]
  return {
    question: { ...question, choices: question.choices.filter((choice) => counts.has(choice)) },
    expectedRemaining: sizes.reduce((sum, size) => sum + size * size, 0) / candidates.length,
    worstRemaining: Math.max(...sizes),
  }
}

function compareUsefulness(a: UsableQuestion, b: UsableQuestion): number {
  return (
    a.worstRemaining - b.worstRemaining ||
    a.expectedRemaining - b.expectedRemaining ||
    a.question.priority - b.question.priority ||
    a.question.choices.length - b.question.choices.length ||
    a.question.id.localeCompare(b.question.id)
  )
}

export function pickNextFinderQuestion(
  candidates: readonly DrillRecord[],
  questions: readonly FinderQuestion[],
  answers: readonly FinderAnswer[],
  preferredFirstQuestionId?: string,
): FinderQuestion | null {
  const usable = questions
    .filter(({ id }) => !answers.some((answer) => answer.question.id === id))
    .flatMap((question) => evaluateFinderQuestion(candidates, question) ?? [])
  const opening =
    answers.length === 0 ? usable.find(({ question }) => question.id === preferredFirstQuestionId) : undefined
  return (opening ?? usable.sort(compareUsefulness)[0])?.question ?? null
}

/** What to ask now; null when it is time for the results. */
export function currentFinderQuestion(
  candidates: readonly DrillRecord[],
  questions: readonly FinderQuestion[],
  answers: readonly FinderAnswer[],
): FinderQuestion | null {
  const familyCount = new Set(candidates.map((drill) => drill.groupId)).size
  if (shouldStopFinder(candidates.length, familyCount)) return null
  return pickNextFinderQuestion(candidates, questions, answers, 'equipment')
}
