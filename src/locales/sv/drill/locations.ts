import type { drillLocations as english } from '../../en/drill/locations'
import type { Translation } from '../../message-types'

export const drillLocations = {
  equipmentRemovalWarningTitle: 'Ta bort utrustning?',
  equipmentRemovalWarningDescription: 'Sparade planer använder utrustning på den här träningsplatsen.',
  equipmentRemovalWarningPlans: 'Program och sparade träningspass som kanske inte längre är tillgängliga ({count}):',
  equipmentRemovalAffectedPlans: 'Planer som kan påverkas',
  equipmentRemovalConfirm: 'Ta bort utrustning',
  equipmentRemovalProgram: 'Program',
  equipmentRemovalTemplate: 'Sparat träningspass',
  equipmentRemovalNeedsReview: 'Övningarna kunde inte kontrolleras med data på enheten',
  trainingLocationsTitle: 'Träningsplatser',
  trainingLocationPickerTitle: 'Var tränar du?',
  trainingLocationsSubtitle: 'Hantera träningsplatser',
  trainingLocationEquipmentCount: '{count} utrustningstyp | {count} utrustningstyper',
  trainingLocationUnnamed: 'Min träningsplats',
  trainingLocationNew: 'Ny träningsplats',
  equipmentProfileCopySourceHeading: 'Kopiera från en befintlig träningsplats',
  equipmentProfilePresetHeading: 'Börja med ett förslag',
  trainingLocationEditName: 'Byt namn',
  trainingLocationArchive: 'Arkivera',
  trainingLocationMenuLabel: 'Öppna menyn för träningsplatsen',
  equipmentProfileChangeType: 'Välj en annan typ',
  equipmentLandingHeaderSubtitle: 'Ställ in utrustning och vikter',
  equipmentLandingPrimaryEmpty: 'Det finns ingen utrustning i den här huvudkategorin.',
  equipmentLandingSaveError: 'Kunde inte spara valet av utrustning.',
  equipmentProfileCreateTitle: 'Ny träningsplats',
  equipmentProfileRenameTitle: 'Byt namn på träningsplatsen',
  equipmentProfileNameLabel: 'Träningsplatsens namn',
  equipmentProfileNameMustBeUnique: 'Namnet används redan. Välj ett annat namn.',
  equipmentProfileSaveTooEarly:
    'Dina träningsplatser har inte hämtats till den här enheten än. Försök igen om en stund.',
  equipmentProfileNamePlaceholder: 'till exempel Mitt gym eller Mitt hemmagym',
  equipmentLandingSectionTitle: '{category}',
  equipmentCategorySelectedSummary: 'Valda: {count}',
  equipmentCategoryWeightPlatesTitle: 'Viktskivor',
  equipmentCategoryMachinesTitle: 'Maskiner',
  equipmentCategorySmallEquipmentTitle: 'Träningstillbehör',
  equipmentFreeWeightsCombinedTitle: 'Fria vikter',
  equipmentFreeWeightsHandheldTitle: 'Hantlar och kettlebells',
  equipmentFreeWeightsHandheldDescription: 'Fria vikter som du håller i handen, en och en eller i par.',
  equipmentFreeWeightsBarsPlatesTitle: 'Stänger och landmine',
  equipmentFreeWeightsBarsPlatesDescription:
    'Välj stängerna och landmine-utrustningen du har tillgång till. Varje stång kan också användas utan viktskivor.',
  equipmentMachineCableTitle: 'Kabelmaskin',
  equipmentMachineCableDescription:
    'En maskin där motståndet överförs genom kablar och trissor. Du kan använda en eller två kabelsidor, beroende på maskinen.',
  equipmentMachinePinLoadedTitle: 'Maskin med viktmagasin',
  equipmentMachinePinLoadedDescription:
    'En maskin med styrd rörelse där du väljer motståndet med ett stift i ett inbyggt viktmagasin.',
  equipmentMachinePlateLoadedTitle: 'Maskin med viktskivor',
  equipmentMachinePlateLoadedDescription: 'En maskin med styrd rörelse som laddas med lösa viktskivor.',
  equipmentMachineSmithTitle: 'Smithmaskin',
  equipmentMachineSmithDescription:
    'En skivstång som löper längs fasta skenor. Belastningen är stångens egen vikt och eventuella viktskivor.',
  exerciseGuideOnlyMyEquipment: 'Bara övningar jag kan göra',
  equipmentFilterEnabledFeedback:
    'Visar bara övningar som passar din utrustning, som du ställer in under ”Träningsplatser”.',
  equipmentFilterDisabledFeedback:
    'Visar även övningar som inte passar din utrustning, som du ställer in under ”Träningsplatser”.',
} as const satisfies Translation<typeof english>
