/*
 * Builds the preview of a workout from a target, a location, a date and a body weight.
 * buildWorkoutStartPreview picks the kind, and its inner modelOf lays that kind's details over a
 * bare model, so the details name just what differs. A program's details come from session
 * planning and the day it would reopen, a saved workout's from its prepared template, a
 * suggestion's from the exercises in the target. What throws while they are built becomes a load
 * error in the model.
 */
import { groupBy } from '@/domain/basics/lists'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { includesEquipmentProfile, isNoEquipmentProfileId } from '@/domain/equipment/profile-lookups'
import { equipmentProfileLabel, equipmentSnapshotLabel } from '@/domain/naming/training-location-labels'
import type { ActiveProgramExercise } from '@/domain/plans/planned-exercise-types'
import type { ProgramRecord, ProgramSessionExercise } from '@/domain/plans/program-types'
import type { SessionTemplateRecord } from '@/domain/plans/template-types'
import { takesSameRepetitions } from '@/domain/prescription/reps-at-load'
import { plannedSetsLeft } from '@/domain/training-days/program-day-completion'
import { inDayOrder } from '@/planning/day-plans/drill-order'
import { exercisesFitProfile, isProfileCompatibleWithExercises } from '@/planning/locations/location-compatibility'
import { roundPlannedLoad } from '@/planning/progression/load-steps'
import { nextWorkoutName } from '@/planning/start/program-progress'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import { requireStartWeight } from '@/training-log/days/new-day-fields'
import { withOwnSetCounts } from '@/training-log/store/typed-sets'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useNextProgramSession } from '../use-next-program-session'
import { useProgramSessionPlanning } from '../use-program-session-planning'
import { prepareTemplateSession } from '../use-template-session-start'
import { type PreviewedExercise, remainingWorkOf, toStartPreviewExercise } from './start-preview-exercise'
import {
  type StartPreviewTarget,
  type SuggestionPreviewTarget,
  suggestionSourceId,
  type WorkoutStartPreview,
} from './start-preview-types'

export interface PreviewCircumstances {
  /**
   * Null leaves no exercise available, except those of a day that is reopened.
   */
  location: EquipmentProfile | null
  date: string
  /**
   * Read for programs alone; the other kinds are previewed without it.
   */
  ownWeightKg: number | null
}

/**
 * The part of the model that one kind of workout fills in; fields left out keep their bare value.
 */
type Details = Partial<WorkoutStartPreview>

/**
 * Where the location lacks the planned load, the workout asks for other repetitions with the nearest. It may also do so of a
 * drill that took another's place.
 */
function isAskedAsPlanned(
  { drillId, plannedDrillId, nextSuggestedWeight: plannedKg }: ActiveProgramExercise,
  slots: readonly ProgramSessionExercise[],
  location: EquipmentProfile | null,
): boolean {
  if (drillId !== plannedDrillId) return false
  const slot = slots.find((planned) => planned.drillId === drillId)
  // Without a slot, a location or a planned load there is nothing to round, so the planned range
  // stands.
  if (!slot || !location || plannedKg === null) return true
  // Rounds the planned load with the location's own load settings, in the lifter's unit, or in kg
  // when the profile names none.
  const nearestKg = roundPlannedLoad(plannedKg, slot, {
    equipmentLoadSettings: location.equipmentLoadSettings,
    preferredWeightUnit: useTrainingLogStore().userProfile?.preferredWeightUnit ?? 'kg',
    equipmentCatalog: useCatalogStore().equipmentCatalog,
  })
  // The range is kept when no nearest load is found, or when that load takes the same repetitions
  // as the planned one.
  return nearestKg === null || takesSameRepetitions(nearestKg, plannedKg)
}

/**
 * The check is a parameter because suggestions are held to exercisesFitProfile, while programs and
 * saved workouts use the default.
 */
function isServed(
  exercise: PreviewedExercise,
  location: EquipmentProfile | null,
  test = isProfileCompatibleWithExercises,
) {
  const { getDrillById, equipmentCatalog } = useCatalogStore()
  return location !== null && test([exercise], location, getDrillById, equipmentCatalog)
}

function programDetails(program: ProgramRecord, { location, date, ownWeightKg }: PreviewCircumstances): Details {
  const { programStartHistory } = useNextProgramSession()
  // Called within the details, so that an error from the planning or from requireStartWeight ends
  // as the load error of modelOf and not in the view.
  const { action, session } = useProgramSessionPlanning().prepareRecommendedProgramSession(program.id, {
    date,
    ownWeight: requireStartWeight(ownWeightKg).value,
    equipmentProfileId: location?.id ?? '',
  })
  // A reopened day counts as existing only when planning also returned its session. Without a
  // session the preview asks for another location instead.
  const isExistingDay = action.kind === 'reopen' && session !== null
  const existingDay = action.kind === 'reopen' ? useTrainingLogStore().getDayById(action.dayId) : null
  const snapshot = existingDay?.equipmentProfileSnapshot
  const daySets = existingDay?.exercises ?? []
  const begun = groupBy(daySets, ({ drillId }) => drillId)
  const exercises = session?.exercises ?? []
  // The program's own slots, found by session id. isAskedAsPlanned needs them to round the load by
  // the slot and not by the prepared exercise.
  const slots = useProgramsStore()
    .getProgramSessions(program.id)
    .find(({ id }) => id === session?.sessionId)?.exercises
  // On a reopened day the set counts are adjusted to that day before the sets left are counted, so
  // the filter below must start from planned and not from exercises.
  const planned = existingDay ? withOwnSetCounts(exercises, existingDay) : exercises
  const left = planned.filter((exercise) => plannedSetsLeft(exercise, daySets) > 0)
  // A day without a set left can still be opened, and its button needs an exercise.
  const shown = left.length > 0 ? left : planned
  // These fields override the bare model: planning decides whether another location is needed, and
  // a reopened day shows the location in its snapshot rather than the selected one.
  return {
    subtitle: nextWorkoutName({ program, linkedDays: programStartHistory(program.id) }, action, translate),
    isExistingDay,
    requiresEquipmentProfile: session === null,
    ...(snapshot && {
      existingDayEquipmentProfileId: snapshot.sourceProfileId,
      trainingLocationName: equipmentSnapshotLabel(snapshot, translate),
    }),
    exercises: inDayOrder(shown, useCatalogStore().getDrillById, begun).map((exercise) => {
      // Kept apart from the range chosen below, since the time is reckoned from this work.
      const work = remainingWorkOf(exercise, daySets)
      // A next range of 6 to 12 shows as "3 sets · 6–12 reps" when asked as planned; otherwise
      // both ends become null and "3 sets" remains.
      const todaysRange = isAskedAsPlanned(exercise, slots ?? [], location)
        ? { repMin: exercise.nextRepMin, repMax: exercise.nextRepMax }
        : { repMin: null, repMax: null }
      // A day that exists was already begun somewhere, so its exercises are not tested against the
      // selected location.
      const available = isExistingDay || isServed(exercise, location)
      // The program's page knows no other range than its own, and must tell the same time.
      return toStartPreviewExercise(exercise.sourceExerciseInstanceId, { ...work, ...todaysRange }, available, work)
    }),
  }
}

function templateDetails(template: SessionTemplateRecord, location: EquipmentProfile | null): Details {
  // A saved workout lists the locations it can be done at. Anywhere else this returns before
  // anything is prepared, and the preview has no exercises.
  if (!location || !includesEquipmentProfile(template.equipmentProfileIds, location.id))
    return { requiresEquipmentProfile: true }
  const { exercises } = prepareTemplateSession(template, location.id)
  return {
    exercises: inDayOrder(exercises, useCatalogStore().getDrillById).map((exercise) =>
      toStartPreviewExercise(exercise.sourceExerciseInstanceId, exercise, isServed(exercise, location)),
    ),
  }
}

function suggestionDetails({ exercises }: SuggestionPreviewTarget, location: EquipmentProfile | null): Details {
  // Once the lifter is known, each set asks for repetitions that go with its load. One range would promise others.
  const asksBySet = exercises.some(({ setTargets }) => setTargets?.length)
  // The index keeps a drill that comes twice apart: drill 7 in places 0 and 2 gets
  // "suggestion:0:7" and "suggestion:2:7". The last argument is the exercise with its range
  // intact, for the time.
  return {
    exercises: exercises.map((exercise, index) =>
      toStartPreviewExercise(
        suggestionSourceId(index, exercise.drillId),
        asksBySet ? { ...exercise, repMin: null, repMax: null } : exercise,
        isServed(exercise, location, exercisesFitProfile),
        exercise,
      ),
    ),
  }
}

/** The workout as it would start in these circumstances; null when its program or saved workout is gone. */
export function buildWorkoutStartPreview(
  target: StartPreviewTarget,
  circumstances: PreviewCircumstances,
): WorkoutStartPreview | null {
  const { location, date } = circumstances

  // Takes the details as a function so that they are worked out after the check for a loaded
  // catalogue and inside the try.
  function modelOf(title: string, details: () => Details): WorkoutStartPreview {
    const bare: WorkoutStartPreview = {
      kind: target.kind,
      title,
      subtitle: null,
      isExistingDay: false,
      existingDayEquipmentProfileId: null,
      requiresEquipmentProfile: target.kind !== 'suggestion' && (!location || isNoEquipmentProfileId(location.id)),
      trainingLocationName: location && equipmentProfileLabel(location, translate),
      exercises: [],
      preparationError: null,
    }
    // Without it no exercise passes for one that the location has the equipment for.
    if (!useCatalogStore().isLoaded) return { ...bare, preparationError: translate('day.loadError') }
    try {
      // Details come last in the spread, so they win over the bare values.
      return { ...bare, ...details() }
    } catch (error) {
      console.error('[NewSessionView] Unable to prepare workout preview', error)
      return { ...bare, preparationError: translate('day.loadError') }
    }
  }

  if (target.kind === 'suggestion') {
    return modelOf(translate('session.homeTrainingFocusSuggestionTodayTitle'), () =>
      suggestionDetails(target, location),
    )
  }
  if (target.kind === 'template') {
    const template = useSessionTemplatesStore().getTemplateDetail(target.id)
    // A template that isn't found is returned as it is, and its details are never asked for.
    return template && modelOf(template.name, () => templateDetails(template, location))
  }
  const program = useProgramsStore().getProgramById(target.id)
  return program && date ? modelOf(program.name, () => programDetails(program, circumstances)) : null
}
