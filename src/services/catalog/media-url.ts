/** The absolute address of a built-in picture, all of which are served as WebP; null for an empty path. */
export function resolveMediaUrl(path: string | null | undefined): string | null {
  if (!path) return null
  if (/^https?:\/\//.test(path)) return path
  const relativePath = path.replace(/^\/+/, '').replace(/\.(png|jpe?g)$/i, '.webp')
  if (!relativePath) return null
  // Not `origin`, which reads "null" for the custom scheme of a native shell in some web views.
  return new URL(relativePath, `${location.protocol}//${location.host}/`).href
}

export function uiMediaUrl(fileName: string): string {
  return resolveMediaUrl(`/app-media/ui/${fileName}`) ?? ''
}

export const uiArtworkByKey = {
  'free-workout': uiMediaUrl('free-workout.png'),
  'exercise-guide-strength': uiMediaUrl('exercise-guide-strength.png'),
  'exercise-guide-cardio': uiMediaUrl('exercise-guide-cardio.png'),
  'exercise-guide-movements': uiMediaUrl('exercise-guide-movements.png'),
  'exercise-guide-muscle-groups': uiMediaUrl('exercise-guide-muscle-groups.png'),
  'exercise-guide-equipment': uiMediaUrl('exercise-guide-equipment.png'),
  'exercise-guide-body-positions': uiMediaUrl('exercise-guide-body-positions.png'),
  coach: uiMediaUrl('pt-goal-icon.png'),
} as const

/** The ground behind the two body figures, and behind the equipment pictures of the exercise finder. */
export const bodyVariantBackgroundImage = uiMediaUrl('onboarding-body-variant-popart-bg.webp')
