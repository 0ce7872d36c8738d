import { defineStore } from 'pinia'
import { useExercisePrescription } from './use-exercise-prescription'

/** The sets that each exercise of the day would suggest if it were opened now, kept from one page to the next. */
export const usePrescriptionPreviewStore = defineStore('prescriptionPreviews', () => {
  const { prescriptionForDrill } = useExercisePrescription({ previewOnly: true })
  return { prescriptionForDrill }
})
