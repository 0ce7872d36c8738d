import type { programs as english } from '../en/programs'
import type { Translation } from '../message-types'

export const programs = {
  loadProgramError: 'Ohjelmaa ei voitu ladata',
  eachSessionNeedsExercise: 'Jokaisessa harjoituksessa täytyy olla vähintään yksi liike',
  previewFailed: 'Ohjelmaehdotusta ei voitu luoda',
  saveFailed: 'Ohjelmaa ei voitu tallentaa',
  deleteFailed: 'Ohjelmaa ei voitu poistaa',
  restartFailed: 'Ohjelmaa ei voitu aloittaa alusta',
  withoutSessions: 'Ohjelmassa ei ole yhtään harjoitusta.',
  deloadChoiceRequired: 'Valitse ennen seuraavaa harjoitustasi, aloitatko helpomman viikon vai ohitatko sen.',
  completed: 'Ohjelma on suoritettu',
  allMusclesResting: 'Ohjelman harjoitus kohdistuu vain lihasryhmiin, joille on asetettu täysi lepo.',
} as const satisfies Translation<typeof english>
