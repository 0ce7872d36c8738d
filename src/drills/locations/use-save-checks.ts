/*
 * Holds the checks that come before a save of a location and the report that comes after it. The
 * two `require` functions answer whether the save may go on and have already shown the error when
 * they answer false, so a caller just returns. `reportUnlessStored` is given the running save and
 * waits for the local store to answer.
 */
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTrainingShell } from '@/shell/training-shell'
import type { ProfileSave } from '@/training-log/profile/change-profile'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** What the save of a location needs. The lifter is told when that is missing, and when the save was not stored. */
export function useSaveChecks() {
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const notifications = useNotificationStore()
  const { credential } = useTrainingShell()

  function showSaveError() {
    notifications.show(translate('drill.equipmentLandingSaveError'), 'error', 3500)
  }

  async function reportUnlessStored(save: ProfileSave | null) {
    // A null save, where nothing could be started, is reported like one that was refused:
    // `save?.localPersistence` is then undefined, which counts as not stored.
    if (!(await save?.localPersistence)) showSaveError()
  }

  // The return type is the literal `false`, so that a check can log, notify and answer in one
  // `return`.
  function refuseSave(details: Record<string, unknown>): false {
    console.warn('[DrillSelector2] equipment save blocked before request', details)
    showSaveError()
    return false
  }

  function requireAccount(): boolean {
    // An empty string stands for no credential, and the profile has to be loaded too. Either one
    // missing blocks the save.
    const hasCredential = credential.value !== ''
    const hasProfile = Boolean(log.userProfile)
    if (hasCredential && hasProfile) return true
    return refuseSave({ hasCredential, hasProfile, experienceLevel: log.userProfile?.experienceLevel })
  }

  function requireCatalog(): boolean {
    if (catalog.equipmentCatalog) return true
    const isCatalogLoaded = catalog.isLoaded
    return refuseSave({ reason: 'missing-equipment-catalog', isCatalogLoaded, drillCount: catalog.drills.length })
  }

  return { requireAccount, requireCatalog, showSaveError, reportUnlessStored }
}
