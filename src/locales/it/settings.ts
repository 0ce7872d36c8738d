/*
 * Supplies the Italian labels and messages for account actions, language, appearance and the reset
 * of first-time explanations.
 */
import type { settings as english } from '../en/settings'
import type { Translation } from '../message-types'

/**
 * `appLanguageCurrent` must keep `{language}`, or the `satisfies` check fails to compile; a
 * missing or surplus key fails too. `resetFirstTimeGuidanceBody` promises that the reset applies
 * to this device and leaves profile, equipment and training data alone, so its wording has to
 * follow what the reset really touches.
 */
export const settings = {
  deleteAccount: 'Elimina account',
  logout: 'Esci',
  resetOnboarding: 'Reimposta la configurazione iniziale (sviluppo)',
  appLanguage: "Lingua dell'app",
  appLanguageCurrent: "Lingua dell'app: {language}",
  exerciseLanguage: 'Lingua degli esercizi',
  followAppLanguage: "Come la lingua dell'app",
  appearance: 'Aspetto',
  themeSystem: 'Utilizza impostazione dispositivo',
  themeDark: 'Scuro',
  themeLight: 'Chiaro',
  saveError: 'Impossibile salvare le modifiche.',
  resetFirstTimeGuidance: 'Mostra di nuovo le spiegazioni iniziali',
  resetFirstTimeGuidanceBody:
    "Su questo dispositivo rivedrai la spiegazione su come saltare il RIR e l'aiuto per preparare l'allenamento. Profilo, attrezzatura e dati di allenamento restano.",
  resetFirstTimeGuidanceDone: 'Fatto. Rivedrai le spiegazioni al momento giusto.',
  resetFirstTimeGuidanceError: 'Impossibile ripristinare le spiegazioni. Riprova.',
} as const satisfies Translation<typeof english>
