import type { drillLocations as english } from '../../en/drill/locations'
import type { Translation } from '../../message-types'

export const drillLocations = {
  equipmentRemovalWarningTitle: '¿Quitar equipamiento?',
  equipmentRemovalWarningDescription: 'Hay planes guardados que usan equipamiento de este lugar de entrenamiento.',
  equipmentRemovalWarningPlans:
    'Programas y entrenamientos guardados que podrían dejar de estar disponibles ({count}):',
  equipmentRemovalAffectedPlans: 'Planes que podrían verse afectados',
  equipmentRemovalConfirm: 'Quitar equipamiento',
  equipmentRemovalProgram: 'Programa',
  equipmentRemovalTemplate: 'Entrenamiento guardado',
  equipmentRemovalNeedsReview: 'No se pudieron comprobar los ejercicios con los datos de este dispositivo',
  trainingLocationsTitle: 'Lugares de entrenamiento',
  trainingLocationPickerTitle: '¿Dónde entrenas?',
  trainingLocationsSubtitle: 'Gestiona tus lugares de entrenamiento',
  trainingLocationEquipmentCount: '{count} tipo de equipamiento | {count} tipos de equipamiento',
  trainingLocationUnnamed: 'Mi lugar de entrenamiento',
  trainingLocationNew: 'Nuevo lugar de entrenamiento',
  equipmentProfileCopySourceHeading: 'Copiar de un lugar que ya tienes',
  equipmentProfilePresetHeading: 'Empezar con una sugerencia',
  trainingLocationEditName: 'Cambiar nombre',
  trainingLocationArchive: 'Archivar',
  trainingLocationMenuLabel: 'Abrir el menú del lugar de entrenamiento',
  equipmentProfileChangeType: 'Elegir otro tipo',
  equipmentLandingHeaderSubtitle: 'Configura el equipamiento y los pesos',
  equipmentLandingPrimaryEmpty: 'No hay equipamiento disponible en esta categoría principal.',
  equipmentLandingSaveError: 'No se pudo guardar el equipamiento elegido.',
  equipmentProfileCreateTitle: 'Nuevo lugar de entrenamiento',
  equipmentProfileRenameTitle: 'Cambiar el nombre del lugar',
  equipmentProfileNameLabel: 'Nombre del lugar de entrenamiento',
  equipmentProfileNameMustBeUnique: 'Ese nombre ya está en uso. Elige otro.',
  equipmentProfileSaveTooEarly:
    'Tus lugares de entrenamiento aún no se han cargado en este dispositivo. Inténtalo de nuevo en un momento.',
  equipmentProfileNamePlaceholder: 'Por ejemplo, «Mi gimnasio en casa»',
  equipmentLandingSectionTitle: '{category}',
  equipmentCategorySelectedSummary: 'Elegidos: {count}',
  equipmentCategoryWeightPlatesTitle: 'Discos',
  equipmentCategoryMachinesTitle: 'Máquinas',
  equipmentCategorySmallEquipmentTitle: 'Accesorios',
  equipmentFreeWeightsCombinedTitle: 'Pesos libres',
  equipmentFreeWeightsHandheldTitle: 'Mancuernas y kettlebells',
  equipmentFreeWeightsHandheldDescription: 'Pesos libres que se sujetan con la mano, de uno en uno o por pares.',
  equipmentFreeWeightsBarsPlatesTitle: 'Barras y landmine',
  equipmentFreeWeightsBarsPlatesDescription:
    'Elige las barras y el landmine que tienes. Todas las barras se pueden usar también sin discos.',
  equipmentMachineCableTitle: 'Máquina de poleas',
  equipmentMachineCableDescription:
    'Una máquina en la que la resistencia llega por cables y poleas. Según la máquina, puedes usar un lado o los dos.',
  equipmentMachinePinLoadedTitle: 'Máquina de placas',
  equipmentMachinePinLoadedDescription:
    'Una máquina con movimiento guiado en la que eliges la resistencia poniendo un pasador en una pila de placas.',
  equipmentMachinePlateLoadedTitle: 'Máquina de discos',
  equipmentMachinePlateLoadedDescription: 'Una máquina con movimiento guiado que se carga con discos sueltos.',
  equipmentMachineSmithTitle: 'Máquina Smith',
  equipmentMachineSmithDescription:
    'Una barra que se mueve por rieles fijos. La carga es el peso propio de la barra más los discos que pongas.',
  exerciseGuideOnlyMyEquipment: 'Solo ejercicios que puedo hacer',
  equipmentFilterEnabledFeedback:
    'Se muestran solo los ejercicios para los que tienes equipamiento, según «Lugares de entrenamiento».',
  equipmentFilterDisabledFeedback:
    'Se muestran también ejercicios para los que no tienes equipamiento, según «Lugares de entrenamiento».',
} as const satisfies Translation<typeof english>
