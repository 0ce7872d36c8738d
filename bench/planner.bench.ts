import { plainCopy } from '@/domain/basics/unknown-values'
import { isValidRecommendationSnapshot } from '@/domain/plans/snapshot-check'
import { generateProgram } from '@/planning/program-generator/generate-program'
import { toProgramDrill } from '@/planning/program-generator/program-drill'
import { buildDrillCapacityEvidenceMap } from '@/planning/suggestion/evidence/capacity-evidence-map'
import { overlayLocalRecommendationEvidence } from '@/planning/suggestion/evidence/evidence-overlay'
import { buildLocalSuggestion } from '@/planning/suggestion/local-suggestion'
import { readUserCatalogue } from '../server/account/catalogue/user-catalogue'
import { readProfile } from '../server/account/profile/profile-store'
import { createBackend } from '../server/backend'
import { readRevisions } from '../server/calls/revisions'
import { inTurn } from '../server/history/seeded-random'
import { currentRecommendation } from '../server/sync/recommendation'
import { listDayIds } from '../server/training/store/day-lists'
import { requireDay } from '../server/training/store/day-store'
import { type Figure, timed, timedOnFresh } from './figures'
import { referenceNowMs as nowMs, referenceHistory } from './reference-history'

/** What a phone holds once it has fetched the whole reference history. Its days are newest first. */
function readDevice() {
  const { options, userId } = referenceHistory()
  const { db } = createBackend(options)
  const call = { db, userId, nowMs, nowIso: new Date(nowMs).toISOString() }
  const { snapshot } = currentRecommendation(call, readRevisions(call))
  const days = listDayIds(call).dayIds.map((dayId) => requireDay(call, dayId))
  const offlineDayRevisions = Object.fromEntries(days.map((day) => [day.dayId, day.revision]))
  const device = { ...readUserCatalogue(call), profile: readProfile(call), offlineDayRevisions }
  db.close()
  return {
    ...device,
    snapshot: plainCopy(snapshot),
    days: days.map((day) => ({ ...day, detailRevision: day.revision })),
  }
}

type Device = ReturnType<typeof readDevice>

function measureOverlay(device: Device): Figure[] {
  // The evidence is built when it is read.
  const overlay = (days: Device['days']) =>
    overlayLocalRecommendationEvidence({ ...device, days }, nowMs)?.evidence.drillEvidence
  const withAnotherSet = (day: Device['days'][number]) => ({
    ...day,
    exercises: [...day.exercises, { ...inTurn(day.exercises, 2), id: 'another' }],
  })
  const first = timedOnFresh('Evidence overlay, at first', 100, () => device.days.map((day) => ({ ...day })), overlay)
  overlay(device.days)
  const afterOneSet = () => device.days.with(0, withAnotherSet(inTurn(device.days, 0)))
  return [first, timedOnFresh('Evidence overlay, after one set', 15, afterOneSet, overlay)]
}

function measureSuggestion(device: Device): Figure {
  const request = {
    ...device,
    favoriteDrillIds: [],
    neverSuggestDrillIds: [],
    restInjuryMuscleGroupIds: [],
    reloadInjuryMuscleGroupIds: [],
  }
  if (!buildLocalSuggestion(request, nowMs)?.suggestion) throw new Error('No workout was suggested')
  return timed("Today's suggestion", 50, () => buildLocalSuggestion(request, nowMs))
}

function measureProgram(device: Device): Figure {
  const drillCapacityEvidenceByDrillId = buildDrillCapacityEvidenceMap(device, nowMs)
  if (drillCapacityEvidenceByDrillId.size === 0) throw new Error('There is no evidence to choose loads from')
  const input = {
    ...device,
    type: 'push_pull_legs',
    daysPerWeek: 6,
    minutesPerSession: 75,
    objective: 'hypertrophy',
    focusMuscleGroupId: null,
    exercisePreference: 'weight',
    profile: { ...device.profile, ...device.profile?.equipmentProfiles[0] },
    drills: device.drills.map((drill) => toProgramDrill(drill)),
    drillCapacityEvidenceByDrillId,
  } as const
  return timed('A program of six sessions, with loads', 100, () => generateProgram(input, nowMs))
}

function measureSnapshotCheck({ snapshot }: Device): Figure[] {
  if (!isValidRecommendationSnapshot(snapshot)) throw new Error('The snapshot is not intact')
  const megabytes = JSON.stringify(snapshot).length / 1e6
  const first = timedOnFresh('', 60, () => plainCopy(snapshot), isValidRecommendationSnapshot)
  return [
    { ...first, name: `Snapshot check, for each MB of its ${megabytes.toFixed(1)}`, value: first.value / megabytes },
    timed('Snapshot check, again', 1, () => isValidRecommendationSnapshot(snapshot)),
  ]
}

export function measure(): Figure[] {
  const device = readDevice()
  return [...measureOverlay(device), measureSuggestion(device), measureProgram(device), ...measureSnapshotCheck(device)]
}
