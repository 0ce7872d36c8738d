import type { errors as english } from '../en/errors'
import type { Translation } from '../message-types'

export const errors = {
  missingDayForExerciseChange: 'Harjoitusta, jonka liikettä vaihdetaan, ei löydy',
  exerciseChangeUnavailable: 'Tätä liikettä ei voi vaihtaa juuri nyt',
  createFreeSessionFailed: 'Vapaata harjoitusta ei voitu luoda',
  createSessionFailed: 'Harjoitusta ei voitu luoda',
  missingSelectedExercises: 'Liikkeitä ei ole valittu',
  clientUpgradeRequired:
    'Tätä Tovrikin versiota ei enää tueta. Jatka päivittämällä sovellus tai lataamalla sivu uudelleen.',
  unexpectedWithCode: 'Jokin meni pieleen. Yritä uudelleen. Virhekoodi: {errorId}',
} as const satisfies Translation<typeof english>
