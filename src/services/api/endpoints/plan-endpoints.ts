import type { AddDayReply } from '@/domain/api/day-wire'
import type {
  CompleteProgramSessionReply,
  ProgramReply,
  SessionTemplateReply,
  StartProgramSessionReply,
} from '@/domain/api/plan-wire'
import type { SuccessReply } from '@/domain/api/shared-wire'
import type {
  ProgramCreatePayload,
  ProgramDeletePayload,
  ProgramDeloadPayload,
  ProgramRestartPayload,
  ProgramSessionCompletionPayload,
  ProgramStartPayload,
  ProgramUpdatePayload,
  TemplateCreatePayload,
  TemplateStartPayload,
  TemplateUpdatePayload,
} from '@/domain/plans/plan-request-types'
import type { ProgramDetail } from '@/domain/plans/program-types'
import type { SessionCredential } from '@/services/auth/credentials'
import { apiPost } from '../transport'
import { mutation } from './request-parts'

export const planEndpoints = {
  createProgram: mutation<ProgramCreatePayload, ProgramDetail>('POST', '/create_program', ['success', 'program']),
  updateProgram: mutation<ProgramUpdatePayload, ProgramDetail>('PUT', '/update_program', ['success', 'program']),
  updateProgramDeload: mutation<ProgramDeloadPayload, ProgramReply>('POST', '/update_program_deload', [
    'success',
    'program',
  ]),
  deleteProgram: mutation<ProgramDeletePayload, SuccessReply>('DELETE', '/delete_program', ['success']),

  restartProgram: (credential: SessionCredential, payload: ProgramRestartPayload) =>
    apiPost<ProgramDetail>('/restart_program', ['success', 'program'], credential, payload),

  startProgramSession: mutation<ProgramStartPayload, StartProgramSessionReply>('POST', '/start_program_session', [
    'success',
  ]),
  completeProgramSession: mutation<ProgramSessionCompletionPayload, CompleteProgramSessionReply>(
    'POST',
    '/complete_program_session',
    ['success'],
  ),

  createSessionTemplate: mutation<TemplateCreatePayload, SessionTemplateReply>('POST', '/create_session_template', [
    'success',
    'template',
  ]),
  updateSessionTemplate: mutation<TemplateUpdatePayload, SessionTemplateReply>('PUT', '/update_session_template', [
    'success',
    'template',
  ]),
  startSessionTemplate: mutation<TemplateStartPayload, AddDayReply>('POST', '/start_session_template', ['success']),
}
