import { onScopeDispose, ref, watch } from 'vue'
import { bodyVariantSex } from '@/domain/profile/body-variant-sex'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { captureClientError } from '@/services/errors/capture-client-error'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { useTimer } from '@/services/scoped-effects'
import { saveUserProfile } from '@/training-log/profile/save-profile'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { pushOverlayBackHandler } from '@/ui/overlays/overlay-back-stack'
import type { ProfileRowKey } from './profile-groups'
import type { ProfileChanges } from './use-choice-sheets'

export type SaveStatus = 'saving' | 'error' | null

/** How long a sheet stands after a choice while the disk is busy, as it is after a sign-in. */
const choicePatienceMs = 50

/** Saves what the open editor has changed, and closes it once the device has stored that. */
export function useRowEditor(editRow: () => ProfileRowKey | null, close: () => void) {
  const log = useTrainingLogStore()
  const saveStatus = ref<SaveStatus>(null)
  /** Tells a save that its editor has gone, or was opened anew. */
  let opening = 0
  const patience = useTimer()

  function closeUnlessSaving(): void {
    if (saveStatus.value !== 'saving') close()
  }

  async function store(payload: UserProfilePayload): Promise<boolean> {
    try {
      if (await saveUserProfile(log.sharedState(), payload).localPersistence) return true
      throw new Error('Profile journal was not persisted')
    } catch (error) {
      captureClientError(error, { source: 'profile.settings-edit' })
      return false
    }
  }

  /** The profile with those changes; null without the two values that every other setting builds on. */
  function payloadOf(changes: ProfileChanges): UserProfilePayload | null {
    const payload = log.buildUserProfilePayload(changes)
    const isWhole = Boolean(payload?.experienceLevel && bodyVariantSex(payload.bodyVariant))
    return isWhole || changes.defaultFreeTrainingMode ? payload : null
  }

  /** Null is an entry that gives no value. A choice is soon made again, so its sheet needn't wait for a slow disk. */
  async function save(changes: ProfileChanges | null, { isChoice = false } = {}): Promise<void> {
    if (saveStatus.value === 'saving') return
    const payload = changes && payloadOf(changes)
    saveStatus.value = payload ? 'saving' : 'error'
    if (!payload) return
    const savedOpening = opening
    if (isChoice) patience.start(choicePatienceMs, close)
    const isStored = await store(payload)
    if (savedOpening === opening) {
      patience.cancel()
      saveStatus.value = isStored ? null : 'error'
      if (isStored) close()
    } else if (isChoice && !isStored) {
      useNotificationStore().show(translate('settings.saveError'), 'error')
    }
  }

  let leaveBackStack: (() => void) | undefined

  function joinBackStack(): void {
    leaveBackStack = pushOverlayBackHandler(() => {
      if (saveStatus.value === 'saving') joinBackStack()
      else close()
      return true
    })
  }

  function startAnew(): void {
    opening++
    patience.cancel()
    saveStatus.value = null
    leaveBackStack?.()
    leaveBackStack = undefined
  }

  watch(
    editRow,
    (row) => {
      startAnew()
      if (row) joinBackStack()
    },
    { immediate: true, flush: 'sync' },
  )
  onScopeDispose(startAnew)

  return { saveStatus, save, closeUnlessSaving }
}
