import type { profileSnapshot as english } from '../en/profile-snapshot'
import type { Translation } from '../message-types'

export const profileSnapshot = {
  title: 'Profilo e impostazioni',
  notSet: 'Non impostato',
  profileTable: {
    defaultFreeTrainingMode: 'Predefinito per gli allenamenti liberi',
    defaultFreeTrainingModeReason:
      'Vale per i nuovi allenamenti liberi di forza. Programmi e allenamenti salvati seguono il loro piano. Gli allenamenti già iniziati mantengono la scelta attuale.',
    bodyVariant: 'Figura del corpo',
    birthYear: 'Anno di nascita',
    experienceLevel: 'Livello di allenamento',
    preferredWeightUnit: 'Unità di peso preferita',
    weightDisplayMode: 'Registrazione del peso',
    weightDisplayPerItem: 'Per elemento',
    weightDisplayTotal: 'Peso combinato',
    weightDisplayModeBody:
      'Scegli se registrare il peso di ogni elemento o il peso combinato quando un esercizio usa più elementi.',
    prioritizedMuscleGroups: 'Gruppi muscolari prioritari',
    prioritizedMuscleGroupsNone: 'Nessuna priorità',
    prioritizedMuscleGroupsBody:
      "Scegli i muscoli su cui vuoi concentrarti. Puoi anche non selezionarne nessuno.\n\nI muscoli selezionati hanno più spazio nei nuovi allenamenti salvati e nei nuovi programmi. L'allenamento di oggi suggerirà solo esercizi che ne allenano almeno uno, a meno che quei muscoli non debbano riposare.",
    prioritizedMuscleGroupsReason:
      "Influisce sui suggerimenti negli allenamenti salvati, nei programmi e nell'allenamento di oggi. Negli allenamenti salvati e nei programmi puoi sempre scegliere altri muscoli.",
    height: 'Altezza',
    languageReason: 'Imposta la lingua dei menù e delle indicazioni.',
    drillLanguageReason: 'Imposta la lingua dei nomi, delle descrizioni e delle istruzioni degli esercizi.',
    themeReason: 'Stabilisce se Tovrik ha un aspetto chiaro o scuro, oppure segue le impostazioni del dispositivo.',
    bodyVariantReason: "Stabilisce quale figura del corpo e quali immagini vedi nell'app.",
    birthYearReason: 'Serve per le soglie di recupero e per dare più o meno recupero ai programmi suggeriti.',
    experienceLevelReason:
      'Serve per adattare gli esercizi suggeriti e per stabilire quanto stimolo basta al tuo livello.',
    preferredWeightUnitReason:
      "È l'unità principale per i suggerimenti e per i pesi in generale. Gli attrezzi con un'altra unità mostrano entrambi i valori e vengono salvati nella loro unità.",
    weightDisplayModeReason:
      'Stabilisce come Tovrik mostra e registra il peso quando un esercizio usa più elementi, in qualunque luogo di allenamento.',
    heightReason: 'Insieme al peso corporeo serve per mostrarti il BMI.',
    editBodyVariant: 'Modifica la figura del corpo',
    editBirthYear: "Modifica l'anno di nascita",
    editExperienceLevel: 'Modifica il livello di allenamento',
    editPreferredWeightUnit: "Modifica l'unità di peso preferita",
    editWeightDisplayMode: 'Modifica la registrazione del peso',
    editPrioritizedMuscleGroups: 'Modifica i gruppi muscolari prioritari',
    editHeight: "Modifica l'altezza",
    editLanguage: "Modifica la lingua dell'app",
    editDrillLanguage: 'Modifica la lingua degli esercizi',
    editTheme: "Modifica l'aspetto",
  },
  groups: {
    training: 'Il tuo allenamento',
    personal: 'I tuoi dati',
    app: "Impostazioni dell'app",
    account: 'Account',
  },
  categoryDescriptions: {
    training: 'Esperienza, priorità e inserimento del peso',
    personal: 'Figura del corpo, anno di nascita e altezza',
    app: 'Lingua e aspetto',
    account: "Esci o elimina l'account",
  },
} as const satisfies Translation<typeof english>
