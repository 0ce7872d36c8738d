import type { errors as english } from '../en/errors'
import type { Translation } from '../message-types'

export const errors = {
  missingDayForExerciseChange: 'Fant ikke økten der øvelsen skulle byttes',
  exerciseChangeUnavailable: 'Øvelsen kan ikke byttes akkurat nå',
  createFreeSessionFailed: 'Kunne ikke opprette fri økt',
  createSessionFailed: 'Kunne ikke opprette økten',
  missingSelectedExercises: 'Ingen øvelser er valgt',
  clientUpgradeRequired:
    'Denne versjonen av Tovrik støttes ikke lenger. Oppdater appen eller last inn nettsiden på nytt for å fortsette.',
  unexpectedWithCode: 'Noe gikk galt. Prøv igjen. Feilkode: {errorId}',
} as const satisfies Translation<typeof english>
