import type { ProgramExerciseState, ProgramRecord } from '../plans/program-types'
import type { SessionTemplateRecord } from '../plans/template-types'
import type { AddDayReply, DayChangeReply } from './day-wire'
import type { SuccessReply } from './shared-wire'

export interface ProgramReply extends SuccessReply {
  program: ProgramRecord
}

export interface StartProgramSessionReply extends AddDayReply {
  /** Missing when the program was deleted before its start arrived. */
  program?: ProgramRecord | null
  /** An earlier day of the program that this start has completed. */
  completedSourceDayId?: string | null
  sourceCompletedAt?: string | null
}

export interface CompleteProgramSessionReply extends DayChangeReply {
  completedAt: string
  /** Missing when the program was deleted before the completion arrived. */
  program?: ProgramRecord | null
  updatedStates?: ProgramExerciseState[]
}

export interface SessionTemplateReply extends SuccessReply {
  template: SessionTemplateRecord
}
