import type { onboarding as english } from '../en/onboarding'
import type { Translation } from '../message-types'

export const onboarding = {
  common: {
    next: 'Siguiente',
    saveError: 'No se pudo guardar tu perfil. Inténtalo de nuevo.',
  },
  bodyweight: {
    videoTitle: 'Por qué te preguntamos el peso',
    explainAction: '¿Por qué lo preguntamos?',
  },
  weightUnit: {
    title: '¿Qué unidad de peso prefieres?',
    subtitle: 'Tovrik la usará como unidad principal en la app.',
    kg: 'Kilos',
    lb: 'Libras',
    equipmentTitle: 'Tovrik convierte por ti',
    equipmentBodyKg:
      'Si el equipamiento está marcado en lb, Tovrik te sugiere las cargas en lb y muestra también el equivalente en kg. No tienes que convertir nada.',
    equipmentBodyLb:
      'Si el equipamiento está marcado en kg, Tovrik te sugiere las cargas en kg y muestra también el equivalente en lb. No tienes que convertir nada.',
  },
  equipmentProfile: {
    title: 'Ponle nombre a tu lugar de entrenamiento',
    equipmentCanChangeLater: 'Más adelante puedes añadir o quitar equipamiento de este lugar.',
    nameLabel: 'Nombre del lugar de entrenamiento',
    namePlaceholder: 'Por ejemplo, Gimnasio completo',
    fullGymName: 'Mi gimnasio',
    smallGymName: 'Mi gimnasio pequeño',
    homeGymName: 'Mi gimnasio en casa',
    freeWeightsName: 'Mis pesos libres',
    bodyweightName: 'Solo peso corporal',
    customName: 'Mi equipamiento',
    moreProfilesTitle: '¿Entrenas en más de un lugar?',
    moreProfilesBody:
      'Más adelante puedes crear otros lugares de entrenamiento, por ejemplo uno para casa y otro para el gimnasio. Tovrik sugerirá ejercicios que encajen con el equipamiento de cada uno.',
  },
  sexStep: {
    visualTitle: 'Estilo visual',
    maleAlt: 'Hombre de Tovrik',
    femaleAlt: 'Mujer de Tovrik',
  },
  aboutYou: {
    male: 'Figura masculina',
    female: 'Figura femenina',
  },
  welcome: {
    description: 'Registra tus entrenamientos. Recibe consejos. Gana fuerza.',
    title: 'Hola,\nte damos la bienvenida a Tovrik',
    titleWithName: 'Hola, {name},\nte damos la bienvenida a Tovrik',
    body: 'Tovrik adapta el entrenamiento a ti. Para darte sugerencias útiles, la app necesita saber un poco sobre tu experiencia y el equipamiento que tienes.',
    nextButton: 'Empezar',
    eyebrow: 'Diario de entrenamiento de fuerza',
    sneakPeek: 'Echa un vistazo',
    previewHome: 'Mira el entrenamiento de hoy y el estado de tus músculos.',
    previewExercise: 'Mira las series de calentamiento, las de trabajo y el objetivo de cada ejercicio.',
    previewRest: 'Controla el descanso entre series.',
    previewMuscleStimulusTitle: 'Estímulo muscular',
    previewMuscleStimulus:
      'Mira cuánto estímulo recibió cada grupo muscular en comparación con la cantidad recomendada.',
    previewProgress: 'Sigue tu progreso y mira tus récords personales.',
    previewWeight: 'Elige el peso que vas a levantar.',
    previewNavigation: 'Desliza o toca los lados para avanzar.',
    intro:
      'Registra tus entrenamientos de fuerza, sigue tu progreso y recibe sugerencias de peso y repeticiones. Sigue un programa o entrena libremente.',
  },
  experience: {
    title: '¿Cuánto has entrenado?',
    subtitle:
      'Tovrik usa tu experiencia para elegir ejercicios adecuados y adaptar a tu nivel el volumen y los programas que te sugiere.',
    beginner: 'Principiante',
    beginnerDesc: 'Llevas menos de seis meses entrenando.',
    intermediate: 'Intermedio',
    intermediateDesc: 'Llevas entre seis meses y dos años entrenando con regularidad.',
    advanced: 'Avanzado',
    advancedDesc: 'Llevas más de dos años entrenando con regularidad.',
  },
  nextAction: {
    title: '¡Lo básico ya está listo!',
    titleWithName: '¡Lo básico ya está listo, {name}!',
    prompt: 'Esto es lo que te recomendamos ahora:',
    startNowTitle: 'También puedes empezar a entrenar ya',
    startNowBody: 'Empieza a registrar ahora y completa tu perfil después.',
    personalizeTitle: 'Deja que Tovrik te conozca',
    personalizeBody: 'Cuanto más sepamos de ti, mejor podremos adaptar los ejercicios, las cargas y la recuperación.',
    titlePrefix: 'No solo registres.',
    titleHighlight: 'Entrena con un propósito.',
    trainYourWayTitle: 'Entrena a tu manera.',
    trainYourWayBody:
      'Sigue un programa, cambia ejercicios o entrena libremente. Tovrik te orienta según lo que haces de verdad.',
    knowWhenEnoughTitle: 'Sabrás cuándo es suficiente.',
    knowWhenEnoughBody:
      'Sigue el trabajo de cada músculo y mira cuándo llegas a la cantidad recomendada para tu entrenamiento.',
    knowWhatsNextTitle: 'Sabrás qué hacer la próxima vez.',
    knowWhatsNextBody: 'Tu historial se convierte en sugerencias de peso, repeticiones y progresión.',
    startJourney: 'Empezar',
  },
  equipment: {
    title: '¿Qué equipamiento sueles tener?',
    subtitle:
      'Elige el lugar que más se parezca a donde entrenas. Así Tovrik puede sugerirte ejercicios y cargas que encajen con él.',
    customTitle: 'Elegir el equipamiento a mano',
    selectedCount: 'Tipos de equipamiento elegidos: {count}',
    customize: 'Revisar y ajustar',
    additionalEquipmentTitle: 'Más equipamiento y material especial',
    chooseAtLeastOne: 'Elige al menos una opción.',
    nextButton: 'Siguiente',
  },
  completion: {
    male: 'Masculina',
    female: 'Femenina',
    beginner: 'Principiante',
    intermediate: 'Intermedio',
    advanced: 'Avanzado',
  },
  skip: 'Omitir',
  back: 'Atrás',
  rirScale: {
    body: 'El RIR (repeticiones en reserva) indica cuántas repeticiones más podrías haber hecho con buena técnica al terminar la serie. Si hiciste 8 y habrías podido hacer 10, tu RIR es 2. RIR 0 significa que no te quedaba ninguna. Si no puedes calcularlo, elige «Ayúdame a estimarlo».',
  },
} as const satisfies Translation<typeof english>
