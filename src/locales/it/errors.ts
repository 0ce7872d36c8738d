import type { errors as english } from '../en/errors'
import type { Translation } from '../message-types'

export const errors = {
  missingDayForExerciseChange: "Manca l'allenamento in cui cambiare l'esercizio",
  exerciseChangeUnavailable: 'In questo momento non puoi cambiare questo esercizio',
  createFreeSessionFailed: "Impossibile creare l'allenamento libero",
  createSessionFailed: "Impossibile creare l'allenamento",
  missingSelectedExercises: 'Nessun esercizio selezionato',
  clientUpgradeRequired:
    "Questa versione di Tovrik non è più supportata. Aggiorna l'app o ricarica il sito per continuare.",
  unexpectedWithCode: 'Qualcosa è andato storto. Riprova. Codice errore: {errorId}',
} as const satisfies Translation<typeof english>
