import { activeEquipmentProfiles } from '@/domain/equipment/profile-lookups'
import { pickProgramEquipmentProfileId } from '@/planning/locations/program-location'
import { noteFailure } from '@/services/i18n/note-failure'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { useProgramOverview } from '@/training-log/programs/use-program-overview'
import { useHomeRecommendationStore } from '@/training-log/recommendation/home-recommendation-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

const errorToastMs = 6000

/** The home screen starts nothing itself: it hands the choice to the start screen. */
export function useHomeStarts() {
  const go = useTrainingNavigation()
  const log = useTrainingLogStore()
  const recommendation = useHomeRecommendationStore()
  const notifications = useNotificationStore()
  const { launchProgram } = useProgramOverview()
  let startingProgramId: string | null = null

  async function startProgramFromHome(): Promise<void> {
    const program = launchProgram.value
    if (startingProgramId !== null || !program) return
    startingProgramId = program.id
    try {
      const activeIds = activeEquipmentProfiles(log.userProfile?.equipmentProfiles).map(({ id }) => id)
      const equipmentProfileId = pickProgramEquipmentProfileId(
        program.equipmentProfileIds,
        activeIds,
        log.userProfile?.defaultEquipmentProfileId,
      )
      // Once all its gyms are archived, its page leads to the choice of another.
      await (equipmentProfileId
        ? go.pushRouteToNewSession({ programId: program.id, equipmentProfileId })
        : go.pushRouteToProgramEdit(program.id, 'home'))
    } catch (error) {
      const text = noteFailure('[SessionStart] direct program start failed', error, 'session.startProgramFailed')
      notifications.show(text, 'error', errorToastMs)
    } finally {
      startingProgramId = null
    }
  }

  function startSuggestedWorkout(): void {
    const equipmentProfileId = recommendation.equipmentProfile?.id
    if (equipmentProfileId) go.pushRouteToNewSession({ suggestion: true, equipmentProfileId }).catch(() => {})
  }

  return { startProgramFromHome, startSuggestedWorkout }
}
