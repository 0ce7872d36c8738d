/*
 * Shows what a program's workouts look like in its easier week, which loads they call for and
 * which numbers they carry. The sessions are computed from the stores and the load settings of the
 * place, and they are computed again once the first paint lets the capacity evidence be read. The
 * labels of loads and the numbers are made on demand from the same values, so a template that
 * calls them follows each change.
 */
import { computed, ref } from 'vue'
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { pickEquipmentProfile } from '@/domain/equipment/profile-lookups'
import type { GeneratedProgramSession, ProgramRecord, ProgramSessionExercise } from '@/domain/plans/program-types'
import { formatBodyweightRelativeLoad, relativeLoadKindOf } from '@/domain/units/bodyweight-load-labels'
import { buildLoadModel } from '@/domain/units/load-modes'
import { lastTrainingDayNumber } from '@/planning/programs/program-status'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { afterPaint } from '@/services/after-paint'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { currentLocale, translate } from '@/services/i18n/translate'
import { getTrainedProgram } from '@/training-log/programs/use-program-overview'
import { readCapacityEvidence } from '@/training-log/recommendation/capacity-evidence'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import {
  createDrillWeightTexts,
  drillWeightUnit,
  isDoneOnBar,
  useDrillAsEntered,
} from '@/widgets/drills/drill-weight-texts'
import { easierSession } from './easier-week'

/**
 * Stands where a load will appear once the history has been read.
 */
const awaitedLoad = '…'

/** A program's workouts as its easier week has them, with the equipment of the place where they would start. */
export function useEasierWeek(program: () => ProgramRecord, locations: () => readonly EquipmentProfile[]) {
  const programs = useProgramsStore()
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const asEntered = useDrillAsEntered()

  // Reading the history takes longer than a page may take to open, so the loads follow.
  const hasPainted = ref(false)
  // Raising the flag makes the evidence below compute again, and with it the sessions that depend
  // on it.
  afterPaint(() => {
    hasPainted.value = true
  })
  // With the empty map the sessions exist from the first render. Their loads may still change, so
  // the label function holds them back until the paint.
  const capacityEvidence = computed(
    (): ReturnType<typeof readCapacityEvidence> => (hasPainted.value ? readCapacityEvidence() : new Map()),
  )

  // A place without load settings of its own, or no place at all, falls back on the settings that
  // the log currently uses.
  const loadSettings = computed(() => {
    const location = pickEquipmentProfile([...locations()], log.userProfile?.defaultEquipmentProfileId)
    return location?.equipmentLoadSettings ?? log.currentPhysicalEquipmentLoadSettings
  })

  const sessions = computed(() => {
    const basis = {
      states: programs.getProgramExerciseStates(program().id),
      capacityEvidence: capacityEvidence.value,
      loadModelOf: (drillId: number) => buildLoadModel(catalog.getDrillById(drillId), log.getCurrentOwnWeight),
      equipmentLoadSettings: loadSettings.value,
      preferredWeightUnit: log.userProfile?.preferredWeightUnit ?? 'kg',
      equipmentCatalog: catalog.equipmentCatalog,
    }
    return programs.getProgramSessions(program().id).map((session) => easierSession(session, basis))
  })

  // The load arrives in kilograms and is written in the drill's unit for this equipment. Both the
  // unit and the bar check get the same choice, so they cannot judge by different equipment.
  function writeLoad(drillId: number, kg: number): string {
    const drill = asEntered(catalog.getDrillById(drillId) ?? null)
    const { userProfile: profile } = log
    const choice = { profile, loadSettings: loadSettings.value, equipmentCatalog: catalog.equipmentCatalog }
    const unit = drillWeightUnit(drill, choice)
    return createDrillWeightTexts(drill, unit, currentLocale.value, isDoneOnBar(drill, choice)).roundedOrZero(kg)
  }

  function loadLabelOf({ drillId, loadMode, suggestedLoad }: ProgramSessionExercise): string | null {
    // These two modes need no evidence, so they are answered before the check for the paint and
    // never show the placeholder.
    if (loadMode === 'repetitions') return null
    if (loadMode === 'timed') return translate('session.programDeloadTimed')
    if (!hasPainted.value) return awaitedLoad
    // For a bodyweight exercise null becomes 0, which reads as plain "BW". For the other modes
    // null stays unknown, and the lifter is told to choose in the workout.
    const kg = loadMode === 'bodyweight' ? (suggestedLoad ?? 0) : suggestedLoad
    if (kg === null) return translate('session.programDeloadLoadInWorkout')
    return formatBodyweightRelativeLoad(translate, relativeLoadKindOf(loadMode), writeLoad(drillId, kg), kg)
  }

  // A planned count of 0 also falls back on the number of workouts, which ?? would not do.
  const sessionCount = computed(() => program().deload.plannedSessions || sessions.value.length)

  /** "Easier workout 2 of 3". The week goes on where training ended, and may leave out workouts or repeat some. */
  function numbersOf({ sessionKey }: Pick<GeneratedProgramSession, 'sessionKey'>): string {
    const total = sessionCount.value
    const keys = sessions.value.map((session) => session.sessionKey)
    const linkedDays = getTrainedProgram(program().id)?.linkedDays ?? []
    // The number serves as a zero-based index of the first workout. Take workouts A, B and C, a
    // start at 2 and a total of 4: the places go to C, A, B and C, so C is numbered 1 and 4. With
    // a total of 2 only C and A get a place, and B gets an empty text.
    const firstPlace = lastTrainingDayNumber({ program: program(), linkedDays })
    return Array.from({ length: total }, (_, index) => index)
      .filter((index) => keys[(firstPlace + index) % keys.length] === sessionKey)
      .map((index) => translate('session.programDeloadSessionNumber', { current: index + 1, total }))
      .join(' · ')
  }

  return { sessions, loadLabelOf, numbersOf }
}
