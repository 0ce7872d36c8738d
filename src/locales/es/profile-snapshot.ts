import type { profileSnapshot as english } from '../en/profile-snapshot'
import type { Translation } from '../message-types'

export const profileSnapshot = {
  title: 'Perfil y ajustes',
  notSet: 'Sin definir',
  profileTable: {
    defaultFreeTrainingMode: 'Modo en entrenamientos libres',
    defaultFreeTrainingModeReason:
      'Se usa en los nuevos entrenamientos libres de fuerza. Los programas y los entrenamientos guardados siguen su plan. Los entrenamientos ya empezados mantienen su elección.',
    bodyVariant: 'Figura corporal',
    birthYear: 'Año de nacimiento',
    experienceLevel: 'Nivel de entrenamiento',
    preferredWeightUnit: 'Unidad de peso preferida',
    weightDisplayMode: 'Registro del peso',
    weightDisplayPerItem: 'Por pieza',
    weightDisplayTotal: 'Peso total',
    weightDisplayModeBody:
      'Cuando un ejercicio usa varias piezas, como dos mancuernas, elige si registras el peso de cada una o el de todas juntas.',
    prioritizedMuscleGroups: 'Grupos musculares prioritarios',
    prioritizedMuscleGroupsNone: 'Sin prioridades',
    prioritizedMuscleGroupsBody:
      'Elige los músculos en los que quieres centrarte. También puedes dejarlos todos sin marcar.\n\nLos músculos elegidos tienen más prioridad en los nuevos entrenamientos guardados y programas. El entrenamiento de hoy solo sugerirá ejercicios que trabajen al menos uno de ellos, salvo cuando esos músculos necesiten descanso.',
    prioritizedMuscleGroupsReason:
      'Influye en las sugerencias de entrenamientos guardados, programas y el entrenamiento de hoy. En los entrenamientos guardados y los programas puedes elegir otros músculos.',
    height: 'Estatura',
    languageReason: 'El idioma de los menús y las explicaciones.',
    drillLanguageReason: 'El idioma de los nombres, las descripciones y las instrucciones de los ejercicios.',
    themeReason: 'Decide si Tovrik usa un aspecto claro u oscuro, o sigue el ajuste de tu dispositivo.',
    bodyVariantReason: 'Decide qué figura corporal y qué imágenes muestra la app.',
    birthYearReason:
      'Se usa para calcular la recuperación e influye en cuánto margen para recuperarte dejan los programas sugeridos.',
    experienceLevelReason:
      'Se usa para adaptar las sugerencias de ejercicios y cuánto estímulo se considera suficiente para tu nivel.',
    preferredWeightUnitReason:
      'Es la unidad principal de las sugerencias y los pesos. El equipamiento marcado en otra unidad muestra los dos valores y se guarda en la suya.',
    weightDisplayModeReason:
      'Decide cómo muestra y registra Tovrik el peso cuando un ejercicio usa varias piezas, entrenes donde entrenes.',
    heightReason: 'Se usa con el peso corporal para mostrar tu IMC.',
    editBodyVariant: 'Editar la figura corporal',
    editBirthYear: 'Editar el año de nacimiento',
    editExperienceLevel: 'Editar el nivel de entrenamiento',
    editPreferredWeightUnit: 'Editar la unidad de peso preferida',
    editWeightDisplayMode: 'Editar el registro del peso',
    editPrioritizedMuscleGroups: 'Editar los grupos musculares prioritarios',
    editHeight: 'Editar la estatura',
    editLanguage: 'Editar el idioma de la app',
    editDrillLanguage: 'Editar el idioma de los ejercicios',
    editTheme: 'Editar el aspecto',
  },
  groups: {
    training: 'Tu entrenamiento',
    personal: 'Sobre ti',
    app: 'Ajustes de la app',
    account: 'Cuenta',
  },
  categoryDescriptions: {
    training: 'Experiencia, prioridades y registro del peso',
    personal: 'Figura corporal, año de nacimiento y estatura',
    app: 'Idioma y aspecto',
    account: 'Cerrar sesión y eliminar la cuenta',
  },
} as const satisfies Translation<typeof english>
