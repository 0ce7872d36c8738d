import { defineStore } from 'pinia'
import { ref } from 'vue'
import { onAccountBoundary } from '@/services/account/account-generation'

/** The "new workout" sheet over the primary tabs. It stays open while a training location is being edited. */
export const useSessionStartOverlayStore = defineStore('sessionStartOverlay', () => {
  const isOpen = ref(false)
  const equipmentProfileId = ref<string | null>(null)

  function selectEquipmentProfile(id: string | null) {
    equipmentProfileId.value = id
  }

  function open(profileId: string | null = null) {
    selectEquipmentProfile(profileId)
    isOpen.value = true
  }

  function reset() {
    isOpen.value = false
    equipmentProfileId.value = null
  }

  onAccountBoundary(reset)

  return { isOpen, equipmentProfileId, open, selectEquipmentProfile, reset }
})
