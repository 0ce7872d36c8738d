import { defineStore } from 'pinia'
import { ref } from 'vue'

const storageKey = 'tovrik.techniqueTips.visible.v1'

export function readTechniqueTipsVisible(): boolean {
  try {
    return localStorage.getItem(storageKey) === 'true'
  } catch (error) {
    console.warn('[TechniqueTips] Could not read display preference', error)
    return false
  }
}

/** Whether technique tips are shown. The choice belongs to the device, and holds for every drill. */
export const useTechniqueTipsStore = defineStore('techniqueTips', () => {
  const visible = ref(readTechniqueTipsVisible())

  function setVisible(value: boolean): void {
    visible.value = value
    try {
      localStorage.setItem(storageKey, String(value))
    } catch (error) {
      console.warn('[TechniqueTips] Could not save display preference', error)
    }
  }

  return { visible, setVisible }
})
