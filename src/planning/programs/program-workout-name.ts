import { clamp } from '@/domain/basics/numbers'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { ProgramPhase, ProgramSessionRecord } from '@/domain/plans/program-types'
import type { Translate } from '@/locales/message-types'
import { parseProgramDayNumber, programSessionName } from './program-day'
import { placeInPhase, type TrainedProgram } from './program-status'

/** A workout of a program on a date, be it planned, running or done. */
export interface DatedProgramWorkout {
  phase: ProgramPhase
  /** Goes on through the easier week. */
  programDayNumber?: number | null
  /** As the day stores it, which may lack the number. */
  label?: string
}

/** Only the program tells which day its easier week began with, so once that is deleted the number goes. */
function easierWorkoutName(
  { programDayNumber, label }: DatedProgramWorkout,
  trained: TrainedProgram | null,
  translate: Translate,
): string {
  if (!trained) return translate('day.summary.programDeloadDayCompletionLabel')
  const number = isPositiveNumber(programDayNumber)
    ? placeInPhase('deload', Math.round(programDayNumber), trained)
    : (parseProgramDayNumber(label) ?? 1)
  const { program } = trained
  const total = Math.max(1, program.deload.plannedSessions || program.daysPerWeek)
  return translate('session.programDeloadSessionNumber', { current: clamp(number, 1, total), total })
}

/** What a program's workout on a date is called, on every screen: "Day 7 · Upper body", or "Easier workout 1 of 4". */
export function programWorkoutName(
  workout: DatedProgramWorkout,
  trained: TrainedProgram | null,
  session: Pick<ProgramSessionRecord, 'label' | 'categoryId'> | null,
  translate: Translate,
): string {
  if (workout.phase === 'deload') return easierWorkoutName(workout, trained, translate)
  const stored = isPositiveNumber(workout.programDayNumber) ? Math.round(workout.programDayNumber) : null
  const number =
    stored && trained ? placeInPhase('training', stored, trained) : (stored ?? parseProgramDayNumber(workout.label))
  const day = number ? translate('session.programDayLabel', { number }) : translate('session.programDayFallback')
  const name = session && programSessionName(session, translate)
  return name ? `${day} · ${name}` : day
}
