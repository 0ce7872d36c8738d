import type { TrainingDay } from '@/domain/training-days/training-day'
import { translate } from '@/services/i18n/translate'
import { guidedSessionLabel } from '../drills/program-day-labels'
import type { GuidedSessionOverview } from '../drills/use-guided-session-overview'

export function dayHeaderTitle(day: TrainingDay | null, guided: GuidedSessionOverview): string {
  if (day?.sessionMode === 'program') {
    const session = guided.activeProgramSession.value ?? guided.storedProgramSession.value
    return session ? guided.programHeaderSubtitle(session) : translate('day.summary.badgeProgram')
  }
  if (day?.sessionMode === 'template') {
    const session = guided.activeTemplateSession.value ?? guided.storedTemplateSession.value
    return guidedSessionLabel(session) || translate('day.summary.badgeTemplate')
  }
  return translate(
    day?.freeSessionSource === 'suggestion' ? 'day.summary.badgeFreeSuggestion' : 'day.summary.badgeFree',
  )
}

interface KnownLocations {
  isNoEquipmentSession: boolean
  defaultEquipmentProfile: { name: string } | null
}

/** Where the workout takes place. */
export function dayHeaderSubtitle(day: TrainingDay | null, locations: KnownLocations): string {
  if (locations.isNoEquipmentSession) return translate('session.noEquipment')
  return (
    day?.equipmentProfileSnapshot?.sourceProfileName?.trim() || locations.defaultEquipmentProfile?.name.trim() || ''
  )
}
