import type { drillLocations as english } from '../../en/drill/locations'
import type { Translation } from '../../message-types'

export const drillLocations = {
  equipmentRemovalWarningTitle: 'Apparatuur weghalen?',
  equipmentRemovalWarningDescription: 'Opgeslagen plannen gebruiken apparatuur op deze trainingslocatie.',
  equipmentRemovalWarningPlans:
    "Programma's en opgeslagen trainingen die misschien niet meer beschikbaar zijn ({count}):",
  equipmentRemovalAffectedPlans: 'Plannen die dit kan raken',
  equipmentRemovalConfirm: 'Apparatuur weghalen',
  equipmentRemovalProgram: 'Programma',
  equipmentRemovalTemplate: 'Opgeslagen training',
  equipmentRemovalNeedsReview: 'Kan de oefeningen niet controleren met lokale gegevens',
  trainingLocationsTitle: 'Trainingslocaties',
  trainingLocationPickerTitle: 'Waar train je?',
  trainingLocationsSubtitle: 'Trainingslocaties beheren',
  trainingLocationEquipmentCount: '{count} soort apparatuur | {count} soorten apparatuur',
  trainingLocationUnnamed: 'Mijn trainingslocatie',
  trainingLocationNew: 'Nieuwe trainingslocatie',
  equipmentProfileCopySourceHeading: 'Kopieer van een bestaande locatie',
  equipmentProfilePresetHeading: 'Begin met een suggestie',
  trainingLocationEditName: 'Naam wijzigen',
  trainingLocationArchive: 'Archiveren',
  trainingLocationMenuLabel: 'Menu van de trainingslocatie openen',
  equipmentProfileChangeType: 'Ander type kiezen',
  equipmentLandingHeaderSubtitle: 'Apparatuur en gewichten instellen',
  equipmentLandingPrimaryEmpty: 'In deze hoofdcategorie is geen apparatuur beschikbaar.',
  equipmentLandingSaveError: 'Kan de keuze van apparatuur niet opslaan.',
  equipmentProfileCreateTitle: 'Nieuwe trainingslocatie',
  equipmentProfileRenameTitle: 'Naam van trainingslocatie wijzigen',
  equipmentProfileNameLabel: 'Naam van de trainingslocatie',
  equipmentProfileNameMustBeUnique: 'Die naam is al in gebruik. Kies een andere naam.',
  equipmentProfileSaveTooEarly: 'Je trainingslocaties zijn nog niet op dit apparaat geladen. Probeer het zo nog eens.',
  equipmentProfileNamePlaceholder: 'Bijvoorbeeld Mijn sportschool of Mijn thuisgym',
  equipmentLandingSectionTitle: '{category}',
  equipmentCategorySelectedSummary: '{count} geselecteerd',
  equipmentCategoryWeightPlatesTitle: 'Halterschijven',
  equipmentCategoryMachinesTitle: 'Machines',
  equipmentCategorySmallEquipmentTitle: 'Trainingsaccessoires',
  equipmentFreeWeightsCombinedTitle: 'Vrije gewichten',
  equipmentFreeWeightsHandheldTitle: 'Halters en kettlebells',
  equipmentFreeWeightsHandheldDescription: 'Vrije gewichten die je in je handen houdt, los of per twee.',
  equipmentFreeWeightsBarsPlatesTitle: 'Stangen en landmine',
  equipmentFreeWeightsBarsPlatesDescription:
    'Kies de stangen en de landmine die je kunt gebruiken. Elke stang kun je ook met alleen zijn onbelaste gewicht gebruiken.',
  equipmentMachineCableTitle: 'Kabelmachine',
  equipmentMachineCableDescription:
    'Een machine die de weerstand via kabels en katrollen overbrengt. Afhankelijk van de machine kun je één of twee kabelkanten gebruiken.',
  equipmentMachinePinLoadedTitle: 'Machine met gewichtsstapel',
  equipmentMachinePinLoadedDescription:
    'Een machine met een geleide beweging, waarbij je de weerstand kiest met een pin in de ingebouwde gewichtsstapel.',
  equipmentMachinePlateLoadedTitle: 'Machine met schijven',
  equipmentMachinePlateLoadedDescription: 'Een machine met een geleide beweging waar je losse halterschijven op legt.',
  equipmentMachineSmithTitle: 'Smith-machine',
  equipmentMachineSmithDescription:
    'Een barbell die langs vaste rails beweegt. De belasting is het onbelaste gewicht van de stang plus eventuele halterschijven.',
  exerciseGuideOnlyMyEquipment: 'Alleen oefeningen die ik kan doen',
  equipmentFilterEnabledFeedback:
    'Je ziet alleen oefeningen die passen bij je apparatuur, ingesteld onder ‘Trainingslocaties’.',
  equipmentFilterDisabledFeedback:
    'Je ziet ook oefeningen die niet passen bij je apparatuur, ingesteld onder ‘Trainingslocaties’.',
} as const satisfies Translation<typeof english>
