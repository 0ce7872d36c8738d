import { snapshotEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { findEquipmentProfile } from '@/domain/equipment/profile-lookups'
import { defaultTrainingGuidance } from '@/domain/plans/training-guidance'
import { timeZoneOrDefault } from '@/domain/time/time-zones'
import { createLocalTrainingDay } from '@/domain/training-days/create-local-training-day'
import { allPartsAt } from '@/domain/training-days/day-parts'
import { isLiveDraft } from '@/domain/training-days/lifecycle/day-lifecycle'
import type { FiguredDay } from '@/domain/training-days/training-day'
import { parseOwnWeight } from '@/domain/units/body-weight'
import { readProfile } from '../../account/profile/profile-store'
import { badRequest, conflict, notFound } from '../../calls/call-error'
import { readOrRefuse } from '../../calls/shapes'
import type { Change } from '../../calls/user-scope'
import { unfigured } from '../figures/day-comparisons'
import { saveDay } from '../save-day'
import { findLiveDraftId, readStoredDay, type StoredDay } from '../store/day-store'
import { atPresentWeight } from '../weighings/former-weighings'
import type { DayCreateInput } from './day-shapes'

function buildDay(change: Change, input: DayCreateInput): FiguredDay {
  const profile = readProfile(change)
  const registeredAt = input.registeredAt ?? change.nowIso
  const ownWeight = input.ownWeight ?? parseOwnWeight(profile?.ownWeight)
  if (!ownWeight) throw badRequest('ownWeight: A day needs an own weight')
  const payload = {
    ...input,
    registeredAt,
    ownWeight,
    startedAt: input.startedAt ?? undefined,
    trainingGuidance: input.trainingGuidance ?? defaultTrainingGuidance(input, profile?.defaultFreeTrainingMode),
  }
  const location = findEquipmentProfile(profile?.equipmentProfiles, input.equipmentProfileId)
  const equipment = location && snapshotEquipmentProfile(location, registeredAt)
  const day = readOrRefuse(() => createLocalTrainingDay(payload, equipment, timeZoneOrDefault(profile?.timeZone)))
  if (!day) throw badRequest('freeSessionSuggestion: A suggested workout needs its suggestion')
  return unfigured(day)
}

/** Starts a day under the device's id. A day that is there already stays as it is. */
export function createDay(change: Change, input: DayCreateInput): { day: FiguredDay; isNew: boolean } {
  const known = readStoredDay(change, input.dayId)
  if (known === null) throw notFound('day')
  if (known?.state === 'kept') return { day: known.day, isNew: false }

  const day = known?.day ?? atPresentWeight(change, buildDay(change, input))
  const draftDayId = isLiveDraft(day) && findLiveDraftId(change)
  if (draftDayId) throw conflict('live_day_draft_exists', { draftDayId })
  const fieldsRevision = change.revise('training')
  const stored: StoredDay = { day, state: 'kept', fieldsRevision, partRevisions: allPartsAt(fieldsRevision) }
  return { day: saveDay(change, null, stored), isNew: true }
}
