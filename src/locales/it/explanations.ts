import type { explanations as english } from '../en/explanations'
import type { Translation } from '../message-types'

export const explanations = {
  title: "Manuale d'uso",
  subtitle: 'Impara a usare Tovrik',
  sectionPhilosophyTitle: 'Come ragiona Tovrik',
  sectionPhilosophyBody: 'Scopri perché è il piano a seguire te, e non il contrario.',
  sectionPhilosophySubtitle: 'Perché il piano è flessibile',
  philosophyEntryTitle: "L'allenamento non deve andare per forza come previsto",
  philosophyTitle: 'Come ragiona Tovrik',
  philosophyIntro:
    'Il piano è un punto di partenza: registra ciò che fai davvero e Tovrik adatta il prossimo suggerimento.',
  sectionScoresTitle: 'Punteggi e progressi',
  sectionScoresBody: 'Scopri come le tue serie diventano Punteggio muscolare e che cosa dice del tuo allenamento.',
  sectionScoresSubtitle: 'Come si calcola il Punteggio muscolare',
  sectionEffortTitle: 'RIR - Ripetizioni in riserva',
  sectionEffortBody: 'Impara a valutare le ripetizioni in riserva e quanto una serie era vicina al cedimento.',
  sectionEffortSubtitle: 'Capire le ripetizioni in riserva',
  sectionEquipmentTitle: 'Attrezzatura',
  sectionEquipmentBody: 'Scopri in che cosa si distinguono le macchine e quale peso registrare.',
  sectionEquipmentSubtitle: 'Macchine e registrazione del peso',
  sectionBodyTitle: 'Corpo e misure',
  sectionBodyBody: 'Scopri come il tuo peso corporeo entra negli esercizi e nei suggerimenti.',
  sectionBodySubtitle: 'A che cosa serve il peso corporeo',
  muscleGrowthScoreTitle: 'Punteggio muscolare',
  muscleGrowthScoreBody:
    "Peso e ripetizioni dicono che cosa hai sollevato, non quanto è stato duro. Il Punteggio muscolare conta anche quanto eri vicino al cedimento (RIR) e quanto l'esercizio fa lavorare ogni muscolo. Per questo una serie impegnativa vale più di una facile con lo stesso peso e le stesse ripetizioni. Usa il punteggio come stima dello stimolo di crescita ricevuto dai muscoli, non come un numero da portare al massimo. Nel totale di un allenamento ogni serie conta per ciascun muscolo che fa lavorare, perciò di solito supera la somma degli esercizi.",
  muscleGrowthScoreExampleLabel: 'Esempio',
  bodyWeightTitle: 'Peso corporeo',
  cableMachineTitle: 'Macchina ai cavi',
  pinLoadedMachineTitle: 'Macchina a pacco pesi',
  plateLoadedMachineTitle: 'Macchina a dischi',
  equipmentGuideTitle: 'Attrezzatura e registrazione del peso',
  equipmentGuideIntro: 'Scegli un argomento per vedere che cosa registrare e a che cosa servono le tue scelte.',
  mixedWeightUnitsTitle: 'Unità di peso su attrezzi e macchine',
  mixedWeightUnitsScenario:
    'Magari ragioni in chilogrammi, mentre una macchina della tua palestra è in libbre. Non devi convertire nulla.',
  mixedWeightUnitsStepEquipmentTitle: 'Aggiungi la macchina',
  mixedWeightUnitsStepEquipmentBody:
    "Apri l'esercizio in un allenamento, tocca la macchina, aggiungi la tua e scegli l'unità che riporta.",
  mixedWeightUnitsStepOverrideTitle: "Seleziona l'attrezzatura giusta",
  mixedWeightUnitsStepOverrideBody:
    "Seleziona quella macchina quando fai l'esercizio. Suggerimenti e registrazione useranno la stessa unità del suo pacco pesi.",
  mixedWeightUnitsHistoryTitle: 'Esempio: 80 lb',
  mixedWeightUnitsResult:
    'Metti il perno su 80 lb e registra 80. Tovrik lo conta come 36,3 kg, così storico e record restano confrontabili.',
  weightEntryMeaningTitle: 'Quale peso devo registrare?',
  weightEntryMeaningIntro:
    "Dipende dall'attrezzatura. Se hai dubbi, apri «Peso e registrazione» nei dettagli dell'esercizio per vedere che cosa rappresenta il numero.",
  weightEntryFreeWeightsTitle: 'Due manubri o kettlebell',
  weightEntryFreeWeightsBody:
    'Quando il peso è indicato per manubrio o per kettlebell, registra il peso di uno solo. Con 20 kg in ogni mano registri 20 kg.',
  weightEntryBarbellTitle: 'Barra e dischi',
  weightEntryBarbellBody: 'Registra la barra e tutti i dischi insieme. Una barra da 20 kg con 20 kg per lato fa 60 kg.',
  weightEntryBodyweightTitle: 'Esercizi a corpo libero',
  weightEntryBodyweightBody:
    "Registra solo il peso che aggiungi, come un disco appeso alla cintura. Tovrik somma la parte del tuo peso corporeo che l'esercizio solleva.",
  weightEntryAssistanceTitle: 'Macchine con assistenza',
  weightEntryAssistanceBody:
    "Registra l'assistenza che imposti sulla macchina. Più assistenza rende l'esercizio più facile: un numero più basso è un progresso.",
  multipleMachinesTitle: 'Più macchine dello stesso tipo',
  multipleMachinesIntro: 'Due macchine possono sembrare uguali e avere pesi, incrementi o unità diversi.',
  multipleMachinesNameTitle: 'Ogni macchina è una scelta a sé',
  multipleMachinesNameBody: "Ogni macchina che aggiungi compare come scelta separata quando prepari l'esercizio.",
  multipleMachinesNumbersTitle: 'Registra ogni macchina',
  multipleMachinesNumbersBody:
    'Inserisci unità, peso più basso, peso più alto e incremento come sono indicati su ogni macchina.',
  multipleMachinesChooseTitle: 'Scegli quella giusta',
  multipleMachinesChooseBody:
    'Seleziona la macchina che stai usando prima di registrare la serie. I suggerimenti seguiranno i suoi pesi.',
  equipmentWeightStepsTitle: 'Perché inserire i pesi?',
  equipmentWeightStepsIntro:
    'Un suggerimento serve solo se puoi impostarlo sulla macchina. Tre numeri dicono a Tovrik quali pesi esistono.',
  equipmentWeightStepsRangeTitle: 'Peso minimo e massimo',
  equipmentWeightStepsRangeBody:
    'Inserisci il peso più leggero e quello più pesante del pacco pesi, ad esempio 5 kg e 100 kg.',
  equipmentWeightStepsIncrementTitle: "Differenza tra un peso e l'altro",
  equipmentWeightStepsIncrementBody:
    "Inserisci di quanto cresce il peso da una tacca alla successiva. Se il pacco pesi segna 5, 10 e 15 kg, l'incremento è di 5 kg.",
  equipmentWeightStepsSuggestionTitle: 'Suggerimenti possibili',
  equipmentWeightStepsSuggestionBody:
    'Tovrik sceglie tra i pesi che la macchina ha. Con incrementi di 5 kg ottieni 40 o 45 kg, mai 42 kg.',
  barsAndPlatesTitle: 'Barra e dischi',
  barsAndPlatesIntro:
    'Quando conosce le tue barre e i tuoi dischi, Tovrik suggerisce carichi che puoi comporre e mostra che cosa va su ogni lato.',
  barsAndPlatesBarTitle: 'Il peso della barra',
  barsAndPlatesBarBody:
    'La barra fa parte del carico. Un bilanciere standard pesa 20 kg o 45 lb, le barre più corte spesso pesano meno.',
  barsAndPlatesPlatesTitle: 'Dischi disponibili',
  barsAndPlatesPlatesBody:
    'Seleziona i tagli di dischi che hai. Se sono pochi, puoi anche indicare quante coppie ci sono di ciascuno.',
  barsAndPlatesTotalTitle: 'Registra il peso totale',
  barsAndPlatesTotalBody:
    'Somma la barra e i dischi dei due lati. Con una barra da 20 kg e 30 kg per lato registri 80 kg.',
  equipmentSuggestionsTitle: "Come l'attrezzatura cambia i suggerimenti",
  equipmentSuggestionsIntro:
    "L'attrezzatura del tuo luogo di allenamento determina quali esercizi e carichi suggerisce Tovrik.",
  equipmentSuggestionsExercisesTitle: 'Esercizi che puoi fare',
  equipmentSuggestionsExercisesBody:
    "L'allenamento di oggi e i nuovi programmi usano esercizi per cui hai l'attrezzatura.",
  equipmentSuggestionsLoadsTitle: 'Carichi adatti',
  equipmentSuggestionsLoadsBody:
    'I carichi suggeriti si adattano ai manubri, ai dischi e agli incrementi delle macchine che hai inserito.',
  equipmentSuggestionsBodyweightTitle: "Il corpo libero c'è sempre",
  equipmentSuggestionsBodyweightBody: 'Gli esercizi senza attrezzatura possono essere suggeriti ovunque ti alleni.',
  equipmentSuggestionsHistoryTitle: 'Lo storico resta intatto',
  equipmentSuggestionsHistoryBody:
    'Se cambi attrezzatura, cambiano solo i nuovi suggerimenti. Le serie registrate e i record restano come sono.',
  rirTitle: 'RIR (ripetizioni in riserva)',
  whatIsFailureCta: "Che cos'è il cedimento?",
  rirZeroExampleTitle: "Che cos'è una serie a cedimento?",
  rirZeroExampleBody:
    "Una serie a cedimento finisce quando non riesci a completare un'altra ripetizione con buona tecnica. In questo esempio l'atleta completa tre ripetizioni. Il quarto tentativo si ferma in salita. Contano solo le ripetizioni completate, quindi la serie si registra con 3 ripetizioni. In riserva non c'era più nulla: è RIR 0. Non devi arrivare al cedimento per conoscere il tuo RIR. Basta una stima sincera, che migliora con la pratica.",
  latPulldownBody:
    "In una macchina ai cavi tiri una maniglia collegata con un cavo a un pacco pesi, come alla lat machine. Registra il numero su cui è il perno. Le pulegge sono diverse, quindi lo stesso numero può sembrare più o meno pesante su un'altra macchina.",
  leverageMachineBody:
    'Una macchina a pacco pesi guida il movimento lungo un percorso fisso. Scegli il peso spostando il perno e registra il numero su cui si trova.',
  plateLoadedMachineBody:
    'Una macchina a dischi non ha un pacco pesi: i dischi li metti tu. Registra il peso combinato dei dischi, e fallo sempre allo stesso modo.',
} as const satisfies Translation<typeof english>
