import type { drillPage as english } from '../../en/drill/page'
import type { Translation } from '../../message-types'

export const drillPage = {
  howTo: 'Come si fa',
  liveDeckSetup: 'Preparazione',
  liveDeckStats: 'Progressi',
  liveDeckNavigationLabel: "Vista dell'esercizio",
  history: 'Storico',
  development: 'Progressi',
  records: 'Record',
  info: 'Informazioni',
  changeExercise: 'Cambia esercizio',
  removeExerciseAction: 'Rimuovi',
  changeToSimilarExercise: 'Passa a un esercizio simile',
  exerciseChangedFeedback: 'Nuovo esercizio: {exercise}.',
  exerciseContinuedFeedback: 'Prossima serie: {exercise}.',
  variantInlineLabel: 'Variante',
  variantPickerTitle: 'Cambia variante',
  variantContinueAction: 'Cambia dalla prossima serie',
  variantContinueTitle: 'Variante per la prossima serie',
  variantContinueBody: 'Le serie registrate restano sulla variante che hai fatto.',
  variantDefaultLabel: 'Standard',
  registeredOnWrongVariant: 'Registrato sulla variante sbagliata?',
  variantCorrectTitle: 'Correggi la variante registrata',
  variantCorrectBody:
    'Quale variante hai fatto in questa serie registrata? | Quale variante hai fatto in queste {count} serie registrate?',
  variantCorrectSummary:
    'Le serie, compreso il riscaldamento, passeranno alla variante {target}. I valori restano gli stessi.',
  variantCorrectConfirm: 'Correggi {count} serie registrata | Correggi {count} serie registrate',
  variantLoggedSetMoveTargetUsed: 'Non puoi spostare queste serie perché quella variante è già in questo allenamento.',
  variantLoggedSetMoveUnavailable:
    'Non puoi spostare insieme queste serie. Puoi comunque continuare con la nuova variante.',
  variantLoggedSetMoveFailed: 'Le serie non sono state spostate. Risolvi gli errori di sincronizzazione e riprova.',
  variantSetsMovedFeedback: '{count} serie spostata in {exercise}. | {count} serie spostate in {exercise}.',
  addFavoriteAction: 'Aggiungi ai preferiti',
  removeFavoriteAction: 'Rimuovi dai preferiti',
  favoriteAddedFeedback: 'Aggiunto ai preferiti',
  favoriteRemovedFeedback: 'Rimosso dai preferiti',
  variantSourceLabel: 'Basata su',
  variantSourcePlaceholder: 'Scegli una variante',
  variantNameLabel: 'Nome della variante',
  variantCreateFailed: 'Impossibile salvare la variante. Riprova.',
  newVariantAction: 'Nuova variante',
  otherEquipmentVariantAction: 'Altra attrezzatura…',
  variantEquipmentPlaceholder: "Scegli l'attrezzatura",
  variantCountPlaceholder: 'Scegli la quantità',
  variantNameOptionalLabel: 'Nome della variante (facoltativo)',
  showMoreVariantsAction: 'Mostra {count} altra variante | Mostra altre {count} varianti',
  injuryWarningTitle: 'Vacci piano',
  injuryWarningRestTitle: 'Riposo completo',
  injuryWarningTwoMuscles: '{first} e {second}',
  injuryWarningManyMuscles: '{first}, {second} e altri',
  injuryWarningBody: 'Usa un peso più leggero, tieni più ripetizioni in riserva e fermati se senti dolore.',
  injuryWarningBodyWithMuscle:
    'Area da allenare con prudenza: {muscle}. Usa un peso più leggero, tieni più ripetizioni in riserva e fermati se senti dolore.',
  injuryWarningRestBody:
    "Quest'area è contrassegnata per il riposo completo. Per ora Tovrik consiglia un altro esercizio.",
  injuryWarningRestBodyWithMuscle:
    'Area contrassegnata per il riposo completo: {muscle}. Per ora Tovrik consiglia un altro esercizio.',
  liveDeckFullRestSuggestionOneHour:
    "Area in riposo completo: {muscle}. Evita questo esercizio per almeno un'altra ora.",
  liveDeckFullRestSuggestionHours:
    'Area in riposo completo: {muscle}. Evita questo esercizio per almeno altre {hours} ore.',
  liveDeckFullRestSuggestion:
    'Area in riposo completo: {muscle}. Scegli un altro esercizio finché non cambi la limitazione.',
  personalNotesTitle: "Nota sull'esercizio",
  personalNotesEmpty: "Aggiungi una nota sull'esercizio",
  personalNotesPlaceholder: "Ad esempio l'altezza del sedile, la presa o la tecnica che funziona per te",
  sessionExerciseNoteTitle: 'Nota per questo allenamento',
  sessionExerciseNoteEmpty: "Aggiungi una nota sull'esercizio di oggi",
  sessionExerciseNotePlaceholder: "Ad esempio: oggi pesante, oppure ho usato un'altra panca",
} as const satisfies Translation<typeof english>
