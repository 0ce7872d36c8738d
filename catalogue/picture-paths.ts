// Every picture is named after the key of its record.

export const exerciseStillPath = (exerciseKey: string) => `/exercise-stills/${exerciseKey}.webp`
export const exerciseThumbnailPath = (exerciseKey: string) => `/exercise-alpha-thumbs/${exerciseKey}.webp`
export const exerciseAnimationPath = (exerciseKey: string) => `/exercise-alpha/${exerciseKey}.webp`
/**
 * Frames share a folder with the animation, and the suffix keeps them from taking its name: frame
 * 2 of barbell_squat is /exercise-alpha/barbell_squat-2.webp, beside barbell_squat.webp. A string
 * works as a frame label too.
 */
export const exerciseFramePath = (exerciseKey: string, frame: number | string) =>
  `/exercise-alpha/${exerciseKey}-${frame}.webp`
export const groupPicturePath = (groupKey: string) => `/group-images/${groupKey}.webp`
export const equipmentPicturePath = (equipmentKey: string) => `/img/equipment/${equipmentKey}.webp`
export const presetPicturePath = (presetKey: string) => `/img/training-locations/${presetKey}.webp`
