// Every picture is named after the key of its record. A group's lies at "/group-images/<group key>.webp".

export const exerciseStillPath = (exerciseKey: string) => `/exercise-stills/${exerciseKey}.webp`
export const equipmentPicturePath = (equipmentKey: string) => `/img/equipment/${equipmentKey}.webp`
export const presetPicturePath = (presetKey: string) => `/img/training-locations/${presetKey}.webp`
