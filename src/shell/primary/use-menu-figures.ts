/*
 * Gathers figures from four stores into one computed object, keyed by menu row, whose entries hold
 * either a count or a finished text.
 */
import { computed } from 'vue'
import { distinct } from '@/domain/basics/lists'
import { activeEquipmentProfiles } from '@/domain/equipment/profile-lookups'
import { normalizeBodyweightKg } from '@/domain/units/body-weight'
import { formatBodyweight } from '@/domain/units/weight-format'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { currentLocale } from '@/services/i18n/translate'
import { useBodyMetricsStore } from '@/training-log/health/body-metrics-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** The counts and the body weight that menus show beside their rows. */
export function useMenuFigures() {
  const log = useTrainingLogStore()
  const programs = useProgramsStore()
  const templates = useSessionTemplatesStore()
  const bodyMetrics = useBodyMetricsStore()

  function bodyweightText(): string | undefined {
    // The latest measurement wins over the profile's weight. A measured 0 is not replaced, since
    // ?? passes over only null and undefined, and the next line then gives no text.
    const weight = bodyMetrics.latestForMetric('bodyweight')?.value ?? log.userProfile?.ownWeight
    if (!weight || normalizeBodyweightKg(weight) === null) return undefined
    return formatBodyweight(weight, log.userProfile?.preferredWeightUnit ?? 'kg', currentLocale.value)
  }

  // Favorites are made distinct before the hidden ones are dropped: pinned ids a, a, b with b
  // hidden count as 1. Archived templates are left out too.
  return computed(() => ({
    programs: { count: programs.programs.length },
    templates: { count: templates.templates.filter((template) => !template.archivedAt).length },
    favorites: { count: distinct(log.pinnedFavoriteDrillIds).filter((id) => !log.isDrillHidden(id)).length },
    hidden: { count: log.hiddenDrillIds.length },
    locations: { count: activeEquipmentProfiles(log.userProfile?.equipmentProfiles).length },
    bodyweight: { meta: bodyweightText() },
  }))
}
