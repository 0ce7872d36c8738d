import type { onboarding as english } from '../en/onboarding'
import type { Translation } from '../message-types'

export const onboarding = {
  common: {
    next: 'Avanti',
    saveError: 'Impossibile salvare il tuo profilo. Riprova.',
  },
  bodyweight: {
    videoTitle: 'Perché ti chiediamo il peso',
    explainAction: 'Perché lo chiediamo?',
  },
  weightUnit: {
    title: 'Quale unità di peso preferisci?',
    subtitle: "Tovrik la usa come unità principale nell'app.",
    kg: 'Chilogrammi',
    lb: 'Libbre',
    equipmentTitle: 'Tovrik converte per te',
    equipmentBodyKg:
      "Se l'attrezzatura è in lb, Tovrik ti suggerisce i carichi in lb e ti mostra anche il valore in kg. Non devi convertire nulla.",
    equipmentBodyLb:
      "Se l'attrezzatura è in kg, Tovrik ti suggerisce i carichi in kg e ti mostra anche il valore in lb. Non devi convertire nulla.",
  },
  equipmentProfile: {
    title: 'Dai un nome al tuo luogo di allenamento',
    equipmentCanChangeLater: 'Puoi aggiungere o togliere attrezzi di questo luogo anche più avanti.',
    nameLabel: 'Nome del luogo di allenamento',
    namePlaceholder: 'Ad esempio Palestra completa',
    fullGymName: 'La mia palestra',
    smallGymName: 'La mia piccola palestra',
    homeGymName: 'La mia palestra di casa',
    freeWeightsName: 'I miei pesi liberi',
    bodyweightName: 'Solo corpo libero',
    customName: 'La mia attrezzatura',
    moreProfilesTitle: 'Ti alleni in più di un posto?',
    moreProfilesBody:
      "Più avanti puoi creare altri luoghi di allenamento — ad esempio uno per casa e uno per la palestra. Tovrik suggerirà gli esercizi adatti all'attrezzatura di ciascuno.",
  },
  sexStep: {
    visualTitle: 'Quale figura preferisci?',
    maleAlt: "L'uomo di Tovrik",
    femaleAlt: 'La donna di Tovrik',
  },
  aboutYou: {
    male: 'Figura maschile',
    female: 'Figura femminile',
  },
  welcome: {
    description: 'Registra gli allenamenti. Ricevi consigli. Diventa più forte.',
    title: 'Ciao,\nti diamo il benvenuto in Tovrik',
    titleWithName: 'Ciao {name},\nti diamo il benvenuto in Tovrik',
    body: "Tovrik adatta l'allenamento a te. Per darti suggerimenti utili, deve sapere qualcosa della tua esperienza e della tua attrezzatura.",
    nextButton: 'Inizia la configurazione',
    eyebrow: 'Diario di allenamento della forza',
    sneakPeek: "Dai un'occhiata",
    previewHome: "Vedi l'allenamento di oggi e lo stato dei tuoi muscoli.",
    previewExercise: "Vedi le serie di riscaldamento, le serie di lavoro e gli obiettivi dell'esercizio.",
    previewRest: 'Controlla il tempo di riposo tra le serie.',
    previewMuscleStimulusTitle: 'Stimolo muscolare',
    previewMuscleStimulus: 'Vedi quanto stimolo ha ricevuto ogni gruppo muscolare rispetto alla quantità consigliata.',
    previewProgress: 'Segui i tuoi progressi e guarda i record personali.',
    previewWeight: 'Scegli il peso da sollevare.',
    previewNavigation: 'Scorri o tocca i lati per sfogliare.',
    intro:
      'Registra gli allenamenti, segui i progressi e ricevi consigli su pesi e ripetizioni. Con un programma o in libertà.',
  },
  experience: {
    title: 'Quanto ti sei allenato finora?',
    subtitle:
      'In base alla tua esperienza, Tovrik sceglie gli esercizi adatti e suggerisce volume e programmi per il tuo livello.',
    beginner: 'Principiante',
    beginnerDesc: 'Ti alleni da meno di sei mesi.',
    intermediate: 'Intermedio',
    intermediateDesc: 'Ti alleni regolarmente da sei mesi a due anni.',
    advanced: 'Avanzato',
    advancedDesc: 'Ti alleni regolarmente da più di due anni.',
  },
  nextAction: {
    title: 'La configurazione di base è pronta!',
    titleWithName: 'La configurazione di base è pronta, {name}!',
    prompt: 'Ecco che cosa ti consigliamo ora:',
    startNowTitle: 'Puoi anche iniziare subito un allenamento',
    startNowBody: 'Comincia a registrare ora e completa il profilo più tardi.',
    personalizeTitle: 'Fatti conoscere da Tovrik',
    personalizeBody: 'Più sappiamo di te, meglio possiamo adattare esercizi, carichi e recupero.',
    titlePrefix: 'Più di un diario.',
    titleHighlight: 'Solleva con metodo.',
    trainYourWayTitle: 'Allenati a modo tuo.',
    trainYourWayBody:
      'Segui un programma, cambia esercizi o allenati liberamente. Tovrik ti guida in base a ciò che fai davvero.',
    knowWhenEnoughTitle: 'Sai quando hai fatto abbastanza.',
    knowWhenEnoughBody:
      "Segui il lavoro di ogni muscolo e vedi quando raggiungi la quantità consigliata per l'allenamento.",
    knowWhatsNextTitle: 'Sai che cosa fare la prossima volta.',
    knowWhatsNextBody: 'Dai tuoi allenamenti precedenti nascono suggerimenti su peso, ripetizioni e progressione.',
    startJourney: 'Comincia',
  },
  equipment: {
    title: 'Quale attrezzatura hai di solito a disposizione?',
    subtitle:
      'Scegli il luogo di allenamento che più somiglia al tuo. Così Tovrik può suggerirti esercizi e carichi adatti a dove ti alleni.',
    customTitle: "Scegli tu l'attrezzatura",
    selectedCount: 'Tipi di attrezzatura selezionati: {count}',
    customize: 'Controlla e personalizza',
    additionalEquipmentTitle: 'Altra attrezzatura e attrezzi speciali',
    chooseAtLeastOne: "Seleziona almeno un'opzione.",
    nextButton: 'Avanti',
  },
  completion: {
    male: 'Uomo',
    female: 'Donna',
    beginner: 'Principiante',
    intermediate: 'Intermedio',
    advanced: 'Avanzato',
  },
  skip: 'Salta',
  back: 'Indietro',
  rirScale: {
    body: 'Il RIR (ripetizioni in riserva) dice quante ripetizioni avresti ancora potuto fare con buona tecnica quando hai finito la serie. Se ne hai fatte 8 e potevi arrivare a 10, il tuo RIR è 2. RIR 0 vuol dire che non ne avevi più. Se non riesci a valutarlo, scegli «Aiutami a stimare».',
  },
} as const satisfies Translation<typeof english>
