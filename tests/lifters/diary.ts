import type { AddExerciseRequest } from '@/domain/api/set-wire'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { resolveLoadSetup } from '@/domain/equipment/setup-resolution'
import type { FreeSessionSuggestion } from '@/domain/plans/suggestion-types'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { defaultTimeZone } from '@/domain/time/time-zones'
import type { LoadMode } from '@/domain/units/load-modes'
import { kgToLoadValue } from '@/domain/units/load-value'
import { type DrillLoading, drillLoadingOf } from '@/planning/prescription/drill-loading'
import { buildExercisePrescription } from '@/planning/prescription/exercise-prescription'
import type { ExercisePrescription, FrozenPrescriptionAnchor } from '@/planning/prescription/prescription-types'
import { buildFrozenAnchor, freezeReasonFor } from '@/planning/prescription/targets/frozen-anchor'
import { buildDrillCapacityEvidenceMap } from '@/planning/suggestion/evidence/capacity-evidence-map'
import {
  type OverlaidSnapshot,
  overlayLocalRecommendationEvidence,
} from '@/planning/suggestion/evidence/evidence-overlay'
import { buildLocalSuggestion } from '@/planning/suggestion/local-suggestion'
import { buildDayEvidenceContext } from '@/training-day/prescription/input/day-evidence'
import { buildPrescriptionInput } from '@/training-day/prescription/input/prescription-input'
import { readUserCatalogue } from '../../server/account/catalogue/user-catalogue'
import { readProfile } from '../../server/account/profile/profile-store'
import { createBackend } from '../../server/backend'
import { readRevisions } from '../../server/calls/revisions'
import { programId, programRequest, programSession } from '../../server/history/plans'
import { seededGym } from '../../server/history/seeded-gym'
import { createIdentity } from '../../server/identity/identities'
import { currentRecommendation } from '../../server/sync/recommendation'
import { requireStoredDay } from '../../server/training/store/day-store'
import type { LifterKind } from './kinds'

const secondsPerSet = 170
const noInjuries = {
  hasLoaded: true,
  hasLoadedFromBackend: true,
  errorMessage: null,
  restMuscleGroupIds: [],
  reloadMuscleGroupIds: [],
}

/** What the app asks of an exercise now, and how its loads are meant. */
export interface Advice {
  prescription: ExercisePrescription
  loading: DrillLoading
}

/** As they are entered: the load, what is added to the body, or the assistance. */
export interface PerformedSet extends Pick<AddExerciseRequest, 'repetitions' | 'rir' | 'stopReason'> {
  kg: number
}

export interface OpenWorkout {
  drills: readonly DrillRecord[]
  /** Asked anew after each set. */
  adviseOn(drill: DrillRecord): Advice | null
  logSet(drill: DrillRecord, advice: Advice, set: PerformedSet): void
  finish(): void
}

function enteredLoad(kg: number, mode: LoadMode, unit: LifterKind['unit'], equipmentCount: number) {
  const value = kgToLoadValue(kg, unit)
  if (mode === 'assisted') return { assistanceLoad: value }
  if (mode === 'bodyweight') return kg > 0 ? { addonLoad: value } : {}
  return { load: value, dumbbellCount: equipmentCount > 1 ? equipmentCount : null }
}

/** A new account on a backend in memory, and the phone that trains by it: the rules are asked as the screens ask them. */
export function openDiary({ level, body, place, unit }: LifterKind, startDate: string) {
  let nowMs = Date.parse(`${startDate}T08:00:00Z`)
  const now = () => ({ nowMs, nowIso: new Date(nowMs).toISOString() })
  const backend = createBackend({ dataFile: ':memory:', purpose: 'diary', clock: () => nowMs })
  const identity = createIdentity(backend.db, {
    provider: 'development',
    email: null,
    emailVerified: true,
    createdAt: nowMs,
  })
  const bearer = backend.identity.tokens.issueSessionToken(identity, 10 * 365 * 86_400)
  const scope = { db: backend.db, userId: identity.id }
  const ownWeight = { value: body.weightKg, unit: 'kg' } as const
  const gym = seededGym(place, unit)

  function post(path: string, input: object): void {
    const { status, body: reply } = backend.answer({ method: 'POST', path, bearer, input })
    if (status !== 200) throw new Error(`${path} was answered with ${status}: ${JSON.stringify(reply)}`)
  }

  const profile: UserProfilePayload = {
    bodyVariant: body.bodyVariant,
    birthYear: 1995,
    ownWeight,
    preferredWeightUnit: unit,
    experienceLevel: level,
    timeZone: defaultTimeZone,
    equipmentProfiles: [gym],
    defaultEquipmentProfileId: gym.id,
    confirmEquipmentProfileId: gym.id,
  }
  post('/save_user_profile', profile)
  const { drills, drillsById, muscleGroups, equipmentCatalog } = readUserCatalogue(scope)

  function readSnapshot() {
    const { snapshot } = currentRecommendation({ ...scope, ...now() }, readRevisions(scope))
    if (!snapshot) throw new Error('The profile is not complete')
    return snapshot
  }

  function suggestWorkout(): FreeSessionSuggestion | null {
    const request = {
      snapshot: readSnapshot(),
      profile: readProfile(scope),
      drills,
      muscleGroups,
      equipmentCatalog,
      days: [],
      favoriteDrillIds: [],
      neverSuggestDrillIds: [],
      restInjuryMuscleGroupIds: [],
      reloadInjuryMuscleGroupIds: [],
    }
    return buildLocalSuggestion(request, nowMs)?.suggestion ?? null
  }

  const anchors = new Map<string, FrozenPrescriptionAnchor>()

  function adviseOn(dayId: string, drill: DrillRecord, evidence: OverlaidSnapshot): Advice | null {
    const { day } = requireStoredDay(scope, dayId)
    const setup = resolveLoadSetup({
      settings: gym.equipmentLoadSettings,
      equipmentKey: primaryEquipmentKey(drill),
      groupId: drill.groupId,
      variantFamilyId: drill.variantFamilyId,
      equipmentCatalog,
      preferredUnit: unit,
    })
    const { input, anchorKey } = buildPrescriptionInput(drill, {
      day,
      dayEvidence: buildDayEvidenceContext({
        day,
        drills,
        snapshot: evidence,
        findDrillEvidence: evidence.findDrillEvidence,
        snapshotContentValid: true,
        offline: false,
        matchesStartupManifest: true,
        startupManifestServerConfirmed: true,
      }),
      injuries: noInjuries,
      equipmentLoadSettings: gym.equipmentLoadSettings,
      equipmentCatalog,
      equipmentLoadSetupId: setup?.id ?? null,
      preferredWeightUnit: unit,
      profileWeightDisplayMode: null,
      optionalLoadMode: 'automatic',
      lastAddedLoad: null,
      isHistoryCorrected: false,
      findAnchor: (key) => anchors.get(key) ?? null,
      findFrozenSetCount: () => null,
    })
    const prescription = buildExercisePrescription(input)
    if (!prescription) return null
    const reason = freezeReasonFor(prescription, input.frozenAnchor)
    if (reason) anchors.set(anchorKey, buildFrozenAnchor(prescription, dayId, reason, now().nowIso))
    return { prescription, loading: drillLoadingOf(input) }
  }

  function openWorkout(dayId: string, drillIds: readonly number[], sessionEnd: readonly string[] = []): OpenWorkout {
    const evidence = overlayLocalRecommendationEvidence({ snapshot: readSnapshot(), drills, days: [] }, nowMs)
    return {
      drills: drillIds.flatMap((id) => drillsById.get(id) ?? []),
      adviseOn: (drill: DrillRecord) => evidence && adviseOn(dayId, drill, evidence),
      logSet(drill: DrillRecord, { prescription, loading }: Advice, { kg, ...performed }: PerformedSet): void {
        nowMs += secondsPerSet * 1000
        post('/add_exercise', {
          dayId,
          drillId: drill.id,
          registeredAt: now().nowIso,
          sourceExerciseInstanceId: prescription.sourceExerciseInstanceId,
          ...enteredLoad(kg, loading.model.mode, unit, loading.equipmentCount),
          ...performed,
        })
      },
      finish() {
        for (const path of [...sessionEnd, '/complete_day']) post(path, { dayId })
      },
    }
  }

  function dayAt(date: string) {
    nowMs = Date.parse(`${date}T15:00:00Z`)
    const start = { dayId: `day_${date}`, date, entryMode: 'live', registeredAt: now().nowIso, ownWeight }
    return { ...start, equipmentProfileId: gym.id }
  }

  return {
    /** Today's workout as the home screen starts it; null when the app has none. */
    startSuggestedWorkout(date: string): OpenWorkout | null {
      const day = dayAt(date)
      const suggestion = suggestWorkout()
      if (!suggestion) return null
      const pendingDrillIds = suggestion.exercises.map(({ drillId }) => drillId)
      const plan = { sessionMode: 'free', freeSessionSource: 'suggestion', freeSessionSuggestion: suggestion }
      post('/add_day', { ...day, ...plan, pendingDrillIds })
      return openWorkout(day.dayId, pendingDrillIds)
    },

    createProgram(durationWeeks: number): void {
      const request = programRequest(gym, nowMs)
      post('/create_program', { ...request, program: { ...request.program, durationWeeks } })
    },

    startEasierWeek(): void {
      post('/update_program_deload', { programId, action: 'start' })
    },

    /** The program's workout with that number, from 0. */
    startProgramWorkout(date: string, number: number): OpenWorkout {
      const day = dayAt(date)
      const capacity = buildDrillCapacityEvidenceMap({ snapshot: readSnapshot(), drills, days: [] }, nowMs)
      const session = programSession(scope, number, { ...day, ownWeightKg: body.weightKg, gym }, capacity)
      post('/start_program_session', { ...day, activeProgramSession: session })
      const drillIds = session.exercises.map(({ drillId }) => drillId)
      return openWorkout(day.dayId, drillIds, ['/complete_program_session'])
    },
  }
}
