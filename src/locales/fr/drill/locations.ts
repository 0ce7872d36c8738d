import type { drillLocations as english } from '../../en/drill/locations'
import type { Translation } from '../../message-types'

export const drillLocations = {
  equipmentRemovalWarningTitle: 'Retirer l’équipement ?',
  equipmentRemovalWarningDescription: 'Des plans enregistrés utilisent l’équipement de ce lieu d’entraînement.',
  equipmentRemovalWarningPlans: 'Programmes et séances types qui ne seront peut-être plus disponibles ({count}) :',
  equipmentRemovalAffectedPlans: 'Plans qui peuvent être concernés',
  equipmentRemovalConfirm: 'Retirer l’équipement',
  equipmentRemovalProgram: 'Programme',
  equipmentRemovalTemplate: 'Séance type',
  equipmentRemovalNeedsReview: 'Les exercices n’ont pas pu être vérifiés avec les données de cet appareil',
  trainingLocationsTitle: 'Lieux d’entraînement',
  trainingLocationPickerTitle: 'Où vous entraînez-vous ?',
  trainingLocationsSubtitle: 'Gérer les lieux d’entraînement',
  trainingLocationEquipmentCount: '{count} type d’équipement | {count} types d’équipement',
  trainingLocationUnnamed: 'Mon lieu d’entraînement',
  trainingLocationNew: 'Nouveau lieu d’entraînement',
  equipmentProfileCopySourceHeading: 'Copier un lieu existant',
  equipmentProfilePresetHeading: 'Partir d’une suggestion',
  trainingLocationEditName: 'Renommer',
  trainingLocationArchive: 'Archiver',
  trainingLocationMenuLabel: 'Ouvrir le menu du lieu d’entraînement',
  equipmentProfileChangeType: 'Choisir un autre type',
  equipmentLandingHeaderSubtitle: 'Réglez l’équipement et les poids',
  equipmentLandingPrimaryEmpty: 'Aucun équipement n’est disponible dans cette catégorie principale.',
  equipmentLandingSaveError: 'Impossible d’enregistrer le choix d’équipement.',
  equipmentProfileCreateTitle: 'Nouveau lieu d’entraînement',
  equipmentProfileRenameTitle: 'Renommer le lieu d’entraînement',
  equipmentProfileNameLabel: 'Nom du lieu d’entraînement',
  equipmentProfileNameMustBeUnique: 'Ce nom est déjà utilisé. Choisissez-en un autre.',
  equipmentProfileSaveTooEarly:
    'Vos lieux d’entraînement ne sont pas encore chargés sur cet appareil. Réessayez dans un instant.',
  equipmentProfileNamePlaceholder: 'Par ex. « Ma salle de sport » ou « Ma salle à la maison »',
  equipmentLandingSectionTitle: '{category}',
  equipmentCategorySelectedSummary: 'Sélection : {count}',
  equipmentCategoryWeightPlatesTitle: 'Disques',
  equipmentCategoryMachinesTitle: 'Machines',
  equipmentCategorySmallEquipmentTitle: "Accessoires d'entraînement",
  equipmentFreeWeightsCombinedTitle: 'Poids libres',
  equipmentFreeWeightsHandheldTitle: 'Haltères et kettlebells',
  equipmentFreeWeightsHandheldDescription: 'Poids libres tenus à la main, seuls ou par paire.',
  equipmentFreeWeightsBarsPlatesTitle: 'Barres et barre ancrée au sol',
  equipmentFreeWeightsBarsPlatesDescription:
    'Choisissez les barres dont vous disposez, ainsi que la barre ancrée au sol, fixée à un bout et chargée à l’autre. Chaque barre peut s’utiliser à vide.',
  equipmentMachineCableTitle: 'Machine à poulie',
  equipmentMachineCableDescription:
    'Une machine où la résistance passe par des câbles et des poulies. Selon la machine, vous pouvez utiliser une ou deux poulies.',
  equipmentMachinePinLoadedTitle: 'Machine à pile de poids',
  equipmentMachinePinLoadedDescription:
    'Une machine au mouvement guidé, où la résistance se choisit avec une goupille dans une pile de poids intégrée.',
  equipmentMachinePlateLoadedTitle: 'Machine à disques',
  equipmentMachinePlateLoadedDescription: 'Une machine au mouvement guidé, que l’on charge avec des disques.',
  equipmentMachineSmithTitle: 'Machine à barre guidée',
  equipmentMachineSmithDescription:
    'Une barre qui se déplace le long de rails fixes. La charge est le poids à vide de la barre, plus les éventuels disques.',
  exerciseGuideOnlyMyEquipment: 'Seulement les exercices que je peux faire',
  equipmentFilterEnabledFeedback:
    'Seuls les exercices qui correspondent à votre équipement sont affichés. Il se règle sous « Lieux d’entraînement ».',
  equipmentFilterDisabledFeedback:
    'Les exercices qui ne correspondent pas à votre équipement sont aussi affichés. Il se règle sous « Lieux d’entraînement ».',
} as const satisfies Translation<typeof english>
