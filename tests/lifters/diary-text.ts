import { roundTo } from '@/domain/basics/numbers'
import type { TrainedDay, TrainedExercise } from './train'

const kgText = (kg: number | null) => (kg === null ? '?' : String(roundTo(kg, 1)))

function exerciseText({ drill, warmups, sets }: TrainedExercise): string {
  const ramp = warmups.map(({ kg, repetitions }) => `${kgText(kg)} × ${repetitions}`).join(', ')
  const work = sets.map(({ proposedKg, enteredKg, asked, repetitions, rir, possibleRepetitions }) => {
    const answer = rir === null ? 'no answer' : rir > 7 ? '8+ left' : `${rir} left`
    const goal = `${proposedKg === null ? 'own choice ' : ''}${kgText(enteredKg)} × ${asked.repMin}–${asked.repMax}, ${asked.rir} left`
    return `    ${goal}: did ${repetitions} of ${possibleRepetitions}, "${answer}"`
  })
  return [`  ${drill.label}${ramp && `  (warm-up ${ramp})`}`, ...work].join('\n')
}

/** What the app asked for, set by set, and what came of it: as a coach would read it. */
export function toDiaryText(days: readonly TrainedDay[]): string {
  return days.map(({ date, exercises }) => [date, ...exercises.map(exerciseText)].join('\n')).join('\n')
}
