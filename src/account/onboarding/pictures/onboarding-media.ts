/*
 * Gathers the pictures and films of the onboarding as constants, worked out once on import.
 * Pictures go through the media URL helper, films follow a fixed path pattern.
 */
import type { ExperienceLevel } from '@/domain/profile/user-profile'
import { bodyVariantBackgroundImage, uiMediaUrl } from '@/services/catalog/media-url'

/**
 * The Record type asks for a picture per level, so a level added later fails to compile until it
 * has one.
 */
export const experiencePictures: Record<ExperienceLevel, string> = {
  beginner: uiMediaUrl('onboarding-experience-beginner-pt-popart.webp'),
  intermediate: uiMediaUrl('onboarding-experience-intermediate-pt-popart.webp'),
  advanced: uiMediaUrl('onboarding-experience-advanced-pt-popart.webp'),
}

export const bodyVariantPictures = {
  male: uiMediaUrl('onboarding-body-variant-male.webp'),
  female: uiMediaUrl('onboarding-body-variant-female.webp'),
  backdrop: bodyVariantBackgroundImage,
}

export const customEquipmentPicture = uiMediaUrl('onboarding-equipment-custom-popart.webp')

/** Shown by the first screens after the onboarding. */
export const firstStepsPictures = ['log_exercise.png', 'setup_program.png', 'browse_exercise.png'].map(uiMediaUrl)

export interface Film {
  video: string
  poster: string
}

/**
 * Video and poster must share one base name: "bodyweight-scale" expects bodyweight-scale.mp4 and
 * bodyweight-scale-poster.webp in the same folder.
 */
export const filmNamed = (name: string): Film => ({
  video: `/app-media/explanations/${name}.mp4`,
  poster: `/app-media/explanations/${name}-poster.webp`,
})

export const welcomeFilm = filmNamed('onboarding-welcome')
export const bodyweightFilm = filmNamed('bodyweight-scale')
