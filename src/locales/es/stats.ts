import type { stats as english } from '../en/stats'
import type { Translation } from '../message-types'

export const stats = {
  helpTitle: '¿Qué muestra esto?',
  mostTrainedHelpBody:
    'Los ejercicios se ordenan por el número de series de trabajo en el periodo elegido. El calentamiento no cuenta. Usa el filtro para elegir el periodo y el grupo muscular.',
  exerciseProgressHelpBody:
    'Compara el 1RM estimado medio del mismo ejercicio entre una parte anterior y otra posterior del periodo. El porcentaje muestra el cambio de fuerza estimada.',
  recordsHelpBody:
    'Cada ejercicio muestra hasta tres de tus mejores levantamientos, ordenados por 1RM estimado: el peso que podrías levantar una sola vez. Usa el filtro de Empuje, Tracción o Piernas, o busca un ejercicio.',
  trainingAnalysisHelpBody:
    'El gráfico sigue el grupo muscular, el periodo y la agrupación que elijas en sus opciones. Muestra cada entrenamiento, o agrúpalos por semana o por mes.',
  preview: {
    mostTrainedTitle: 'Lo más entrenado en las últimas 8 semanas',
    sinceFirstWorkout: 'Desde el inicio',
    exploreHistory: 'Explorar el historial',
    seeMore: 'Ver más',
    seeAll: 'Ver todo',
    latestRecord: 'Último récord',
    bestDevelopment: 'Mayor progreso',
    partialHistory: 'Se muestra el historial disponible. El resumen se actualiza cuando llegue el resto.',
    historyUnavailable: 'El historial aún no está listo en este dispositivo.',
  },
  mostTrainedEmpty: 'No hay series de trabajo en el periodo elegido.',
  muscleScoreEmpty: 'No hay series de trabajo con RIR en el periodo elegido.',
  exerciseProgressTitle: 'Progreso por ejercicio',
  averageOneRepMax: '1RM medio',
  exerciseProgressLoading: 'Cargando el progreso por ejercicio...',
  exerciseProgressLoadFailed: 'No se pudo cargar el progreso por ejercicio.',
  exerciseProgressEmptyTitle: 'Aún no hay un progreso claro',
  exerciseProgressEmptyBody:
    'Entrena el mismo ejercicio al menos dos veces en el periodo reciente y otras dos en el de comparación para ver cómo evoluciona.',
  trainingAnalysisTitle: 'Análisis del entrenamiento',
  mostInvolvedMuscleGroupsTitle: 'Grupos musculares más trabajados',
  muscleVolumeAttributionNote: 'El volumen de cada ejercicio se reparte entre los músculos según cuánto los trabaja.',
  muscleScoreRankingNote: 'Los grupos se ordenan por el total de Puntos musculares del periodo elegido.',
  liftedVolumeTitle: 'Volumen levantado',
  recordsTitle: 'Récords personales',
  recordsHeaderSubtitle: 'Tus mejores levantamientos',
  recordsBody: 'Mejores levantamientos, récords recientes y ejercicios más fuertes.',
  progressPeriodRequired: 'Para comparar el progreso hace falta un periodo de entre 30 días y 3 años.',
} as const satisfies Translation<typeof english>
