/*
 * Makes ids on the client for changes, days, programs and templates, so that they exist before the
 * backend has answered.
 */
import { clientProgramIdPrefix } from '@/domain/plans/program-types'

export function randomBase36(): string {
  // Cuts off the leading "0."; the length varies, and a draw of exactly 0 gives an empty text.
  return Math.random().toString(36).slice(2)
}

export function createClientMutationId(): string {
  // Pages that are not served over HTTPS have no `randomUUID`.
  return globalThis.crypto?.randomUUID?.() ?? `${Date.now()}-${randomBase36()}`
}

export function createClientDayId(): string {
  return `client_day_${Date.now()}_${randomBase36().slice(0, 8)}`
}

function createPlanIdSuffix(): string {
  return globalThis.crypto?.randomUUID?.() ?? `${Date.now().toString(36)}-${randomBase36().slice(0, 8)}`
}

export function createClientProgramId(): string {
  return clientProgramIdPrefix + createPlanIdSuffix()
}

export function createClientTemplateId(): string {
  return `client-template-${createPlanIdSuffix()}`
}
