import type { timer as english } from '../en/timer'
import type { Translation } from '../message-types'

export const timer = {
  recommendedRest: 'Repos conseillé : {time}',
  warmupLabel: 'Échauffement',
  restStatus: 'Repos',
  restCompleteStatus: 'Repos terminé',
  readyStatus: 'Tout est prêt',
} as const satisfies Translation<typeof english>
