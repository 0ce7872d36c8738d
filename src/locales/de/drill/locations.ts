import type { drillLocations as english } from '../../en/drill/locations'
import type { Translation } from '../../message-types'

export const drillLocations = {
  equipmentRemovalWarningTitle: 'Ausrüstung entfernen?',
  equipmentRemovalWarningDescription: 'Gespeicherte Pläne nutzen Ausrüstung an diesem Trainingsort.',
  equipmentRemovalWarningPlans:
    'Diese Programme und gespeicherten Trainings sind vielleicht nicht mehr möglich ({count}):',
  equipmentRemovalAffectedPlans: 'Möglicherweise betroffene Pläne',
  equipmentRemovalConfirm: 'Ausrüstung entfernen',
  equipmentRemovalProgram: 'Programm',
  equipmentRemovalTemplate: 'Gespeichertes Training',
  equipmentRemovalNeedsReview: 'Die Übungen ließen sich mit den Daten auf dem Gerät nicht prüfen',
  trainingLocationsTitle: 'Trainingsorte',
  trainingLocationPickerTitle: 'Wo trainieren Sie?',
  trainingLocationsSubtitle: 'Trainingsorte verwalten',
  trainingLocationEquipmentCount: '{count} Ausrüstungsteil | {count} Ausrüstungsteile',
  trainingLocationUnnamed: 'Mein Trainingsort',
  trainingLocationNew: 'Neuer Trainingsort',
  equipmentProfileCopySourceHeading: 'Vorhandenen Ort kopieren',
  equipmentProfilePresetHeading: 'Mit einem Vorschlag beginnen',
  trainingLocationEditName: 'Umbenennen',
  trainingLocationArchive: 'Archivieren',
  trainingLocationMenuLabel: 'Menü des Trainingsorts öffnen',
  equipmentProfileChangeType: 'Andere Art wählen',
  equipmentLandingHeaderSubtitle: 'Ausrüstung und Gewichte einrichten',
  equipmentLandingPrimaryEmpty: 'In dieser Hauptkategorie gibt es keine Ausrüstung.',
  equipmentLandingSaveError: 'Die gewählte Ausrüstung konnte nicht gespeichert werden.',
  equipmentProfileCreateTitle: 'Neuer Trainingsort',
  equipmentProfileRenameTitle: 'Trainingsort umbenennen',
  equipmentProfileNameLabel: 'Name des Trainingsorts',
  equipmentProfileNameMustBeUnique: 'Diesen Namen gibt es schon. Wählen Sie einen anderen.',
  equipmentProfileSaveTooEarly:
    'Ihre Trainingsorte sind auf diesem Gerät noch nicht geladen. Versuchen Sie es gleich noch einmal.',
  equipmentProfileNamePlaceholder: 'Zum Beispiel „Fitnessstudio“ oder „Homegym“',
  equipmentLandingSectionTitle: '{category}',
  equipmentCategorySelectedSummary: '{count} gewählt',
  equipmentCategoryWeightPlatesTitle: 'Hantelscheiben',
  equipmentCategoryMachinesTitle: 'Maschinen',
  equipmentCategorySmallEquipmentTitle: 'Kleingeräte',
  equipmentFreeWeightsCombinedTitle: 'Freie Gewichte',
  equipmentFreeWeightsHandheldTitle: 'Kurzhanteln und Kettlebells',
  equipmentFreeWeightsHandheldDescription: 'Freie Gewichte für die Hand, einzeln oder als Paar.',
  equipmentFreeWeightsBarsPlatesTitle: 'Stangen und Landmine',
  equipmentFreeWeightsBarsPlatesDescription:
    'Wählen Sie die Stangen und die Landmine-Ausrüstung, die Sie haben. Jede Stange lässt sich auch ohne Scheiben nutzen.',
  equipmentMachineCableTitle: 'Kabelzug',
  equipmentMachineCableDescription:
    'Eine Maschine, bei der der Widerstand über Kabel und Rollen kommt. Je nach Maschine nutzen Sie eine oder zwei Seiten.',
  equipmentMachinePinLoadedTitle: 'Maschine mit Gewichtsblock',
  equipmentMachinePinLoadedDescription:
    'Eine Maschine mit geführter Bewegung. Den Widerstand wählen Sie mit einem Stift im eingebauten Gewichtsblock.',
  equipmentMachinePlateLoadedTitle: 'Maschine mit Scheiben',
  equipmentMachinePlateLoadedDescription:
    'Eine Maschine mit geführter Bewegung, auf die Sie lose Hantelscheiben legen.',
  equipmentMachineSmithTitle: 'Multipresse',
  equipmentMachineSmithDescription:
    'Eine Langhantel, die in festen Schienen läuft. Das Gewicht besteht aus der Stange und den aufgelegten Scheiben.',
  exerciseGuideOnlyMyEquipment: 'Nur Übungen, die ich machen kann',
  equipmentFilterEnabledFeedback: 'Sie sehen nur Übungen, die zu Ihrer Ausrüstung unter „Trainingsorte“ passen.',
  equipmentFilterDisabledFeedback:
    'Sie sehen auch Übungen, die nicht zu Ihrer Ausrüstung unter „Trainingsorte“ passen.',
} as const satisfies Translation<typeof english>
