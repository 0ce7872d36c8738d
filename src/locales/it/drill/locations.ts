import type { drillLocations as english } from '../../en/drill/locations'
import type { Translation } from '../../message-types'

export const drillLocations = {
  equipmentRemovalWarningTitle: "Rimuovere l'attrezzatura?",
  equipmentRemovalWarningDescription: "Alcuni piani salvati usano l'attrezzatura di questo luogo di allenamento.",
  equipmentRemovalWarningPlans: 'Programmi e allenamenti salvati che potrebbero non essere più disponibili ({count}):',
  equipmentRemovalAffectedPlans: 'Piani che potrebbero cambiare',
  equipmentRemovalConfirm: 'Rimuovi attrezzatura',
  equipmentRemovalProgram: 'Programma',
  equipmentRemovalTemplate: 'Allenamento salvato',
  equipmentRemovalNeedsReview: 'Sul dispositivo mancano i dati per controllare gli esercizi',
  trainingLocationsTitle: 'Luoghi di allenamento',
  trainingLocationPickerTitle: 'Dove ti alleni?',
  trainingLocationsSubtitle: 'Gestisci i luoghi di allenamento',
  trainingLocationEquipmentCount: '{count} tipo di attrezzatura | {count} tipi di attrezzatura',
  trainingLocationUnnamed: 'Il mio luogo di allenamento',
  trainingLocationNew: 'Nuovo luogo di allenamento',
  equipmentProfileCopySourceHeading: 'Copia da un luogo esistente',
  equipmentProfilePresetHeading: 'Parti da un suggerimento',
  trainingLocationEditName: 'Rinomina',
  trainingLocationArchive: 'Archivia',
  trainingLocationMenuLabel: 'Apri il menù del luogo di allenamento',
  equipmentProfileChangeType: 'Scegli un altro tipo',
  equipmentLandingHeaderSubtitle: 'Configura attrezzatura e pesi',
  equipmentLandingPrimaryEmpty: "In questa categoria principale non c'è attrezzatura.",
  equipmentLandingSaveError: "Impossibile salvare la scelta dell'attrezzatura.",
  equipmentProfileCreateTitle: 'Nuovo luogo di allenamento',
  equipmentProfileRenameTitle: 'Rinomina il luogo di allenamento',
  equipmentProfileNameLabel: 'Nome del luogo di allenamento',
  equipmentProfileNameMustBeUnique: 'Questo nome è già in uso. Scegline un altro.',
  equipmentProfileSaveTooEarly:
    'I tuoi luoghi di allenamento non sono ancora stati caricati su questo dispositivo. Riprova tra poco.',
  equipmentProfileNamePlaceholder: 'Ad esempio La mia palestra o La mia palestra di casa',
  equipmentLandingSectionTitle: '{category}',
  equipmentCategorySelectedSummary: 'Selezionati: {count}',
  equipmentCategoryWeightPlatesTitle: 'Dischi',
  equipmentCategoryMachinesTitle: 'Macchine',
  equipmentCategorySmallEquipmentTitle: "Accessori per l'allenamento",
  equipmentFreeWeightsCombinedTitle: 'Pesi liberi',
  equipmentFreeWeightsHandheldTitle: 'Manubri e kettlebell',
  equipmentFreeWeightsHandheldDescription: 'Pesi liberi da impugnare, usati da soli o in coppia.',
  equipmentFreeWeightsBarsPlatesTitle: 'Barre e landmine',
  equipmentFreeWeightsBarsPlatesDescription:
    'Scegli le barre che hai a disposizione, compreso il landmine, una barra ancorata a terra da un lato. Ogni barra si può usare anche solo con il suo peso scarico.',
  equipmentMachineCableTitle: 'Macchina ai cavi',
  equipmentMachineCableDescription:
    'Una macchina in cui la resistenza passa per cavi e pulegge. Puoi usare uno o due cavi, secondo la macchina.',
  equipmentMachinePinLoadedTitle: 'Macchina a pacco pesi',
  equipmentMachinePinLoadedDescription:
    'Una macchina a movimento guidato in cui scegli la resistenza con un perno nel pacco pesi integrato.',
  equipmentMachinePlateLoadedTitle: 'Macchina a dischi',
  equipmentMachinePlateLoadedDescription: 'Una macchina a movimento guidato che carichi con i dischi.',
  equipmentMachineSmithTitle: 'Multipower',
  equipmentMachineSmithDescription:
    'Detto anche macchina Smith: un bilanciere che scorre su guide fisse. Il carico è il peso scarico della barra più gli eventuali dischi.',
  exerciseGuideOnlyMyEquipment: 'Solo esercizi che posso fare',
  equipmentFilterEnabledFeedback:
    'Vedi solo gli esercizi adatti alla tua attrezzatura, impostata in «Luoghi di allenamento».',
  equipmentFilterDisabledFeedback:
    'Vedi anche gli esercizi non adatti alla tua attrezzatura, impostata in «Luoghi di allenamento».',
} as const satisfies Translation<typeof english>
