import type { drillGuidance as english } from '../../en/drill/guidance'
import type { Translation } from '../../message-types'

export const drillGuidance = {
  inSessionGuidanceHarder: {
    slight: 'Un poco más duro que el objetivo de esfuerzo.',
    moderate: 'Bastante más duro que el objetivo de esfuerzo.',
    large: 'Mucho más duro que el objetivo de esfuerzo.',
  },
  inSessionGuidanceOnTarget: 'Acertaste con el objetivo de esfuerzo.',
  inSessionGuidanceCelebration: {
    hit: {
      '0': '¡Genial!',
      '1': '¡Perfecto!',
      '2': '¡Justo en el blanco!',
      '3': '¡En su punto!',
      '4': '¡Puntería perfecta!',
      '5': '¡Qué control!',
      '6': '¡Exacto!',
      '7': '¡Eso es!',
      '8': '¡Esfuerzo bien medido!',
      '9': '¡Objetivo cumplido!',
    },
    near: {
      '0': '¡Buen trabajo!',
      '1': '¡Buen esfuerzo!',
      '2': '¡Bien hecho!',
      '3': '¡Qué fuerza!',
      '4': '¡Gran trabajo!',
      '5': '¡Buen ritmo!',
      '6': '¡Buen control!',
      '7': '¡Sólido!',
      '8': '¡Buena serie!',
      '9': '¡Misión cumplida!',
    },
    off: {
      '0': '¡Bien hecho!',
      '1': '¡Serie hecha!',
      '2': '¡Bien registrado!',
      '3': '¡El esfuerzo cuenta!',
      '4': '¡Buen esfuerzo!',
      '5': '¡Mantienes el ritmo!',
      '6': '¡Sigue así!',
      '7': '¡Buen trabajo!',
      '8': '¡Otra serie registrada!',
      '9': '¡Qué constancia!',
    },
    far: {
      '0': '¡Registrado!',
      '1': '¡Serie hecha!',
      '2': '¡Otra serie registrada!',
      '3': '¡Serie completada!',
      '4': '¡Mantienes el ritmo!',
      '5': '¡Vamos con la siguiente!',
      '6': '¡Bien por terminarla!',
      '7': '¡El esfuerzo cuenta!',
      '8': '¡Anotado!',
      '9': '¡Bien por registrarla!',
    },
  },
  inSessionGuidanceEasier: {
    slight: 'Un poco más fácil que el objetivo de esfuerzo.',
    moderate: 'Bastante más fácil que el objetivo de esfuerzo.',
    large: 'Mucho más fácil que el objetivo de esfuerzo.',
  },
  inSessionGuidanceNext: 'Próxima sugerencia: {target}',
  inSessionGuidanceNextEntered: 'Siguiente: {target}',
  inSessionGuidanceNextAdjusted: 'La próxima sugerencia se ajustó según tu última serie de trabajo: {target}',
  inSessionGuidanceNextAdjustedHarder:
    'Indicaste RIR {actualRir} y el objetivo era {targetRir}. La próxima sugerencia se ha recalculado: {target}',
  inSessionGuidanceNextAdjustedOnTarget: 'Acertaste con el objetivo de RIR. Próxima sugerencia: {target}',
  inSessionGuidanceNextAdjustedEasier:
    'Indicaste RIR {actualRir} y el objetivo era {targetRir}. La próxima sugerencia se ha recalculado: {target}',
  inSessionGuidancePriorityRir: 'Lo más importante: detente en RIR {rir}.',
  inSessionGuidancePriorityRirAdjusted: 'Sigue deteniéndote en RIR {rir}.',
  inSessionGuidancePriorityWarmup: 'Lo más importante: esto es calentamiento.',
  inSessionGuidanceThresholdReached: 'Ya llegaste a la cantidad recomendada en este entrenamiento: {muscle}.',
  startSuggestionCoachTargetingTitle: 'Series de trabajo',
  liveDeckSuggestionsEnabled: 'Seguir las sugerencias',
  liveDeckSuggestionsEnabledFeedback: 'Sugerencias activadas',
  liveDeckSuggestionTitleSavedWorkout: 'Del entrenamiento guardado',
  liveDeckSuggestionTitleProgram: 'Programa de hoy',
  liveDeckSuggestionTitleDeload: 'Entrenamiento suave',
  setLoggerSuggestionsComplete: 'Ya completaste las sugerencias de hoy para este ejercicio.',
  aboutTodaysSuggestion: 'Sobre la sugerencia de hoy',
  setLoggerGoalWarmupTitle: 'Calentamiento',
  setLoggerGoalWarmupStart: 'Empiezas con series de calentamiento antes de las de trabajo.',
  setLoggerGoalWarmupFirstPattern: 'En este entrenamiento aún no registraste series de trabajo con este movimiento.',
  liveDeckSkipWarmup: 'Ir a las series de trabajo',
  liveDeckStartWithoutWarmup: 'Empezar el ejercicio sin calentar',
  setLoggerGoalWarmupRecommended: 'Se recomienda calentar antes de las series de trabajo.',
  setLoggerGoalRirRange:
    'El objetivo es RIR {range}. No tienes que acertar justo en el medio; registra tu mejor estimación después de la serie.',
  setLoggerGoalRirEstimate:
    'El RIR es una estimación. No tienes que acertar el objetivo exacto; registra cuántas repeticiones buenas crees que te quedaban.',
  setLoggerGoalProgressionTitle: 'Progresión para la próxima vez',
  setLoggerGoalProgressionReps:
    'Busca el máximo del rango de repeticiones en todas las series de trabajo previstas. Usa la misma carga y el mismo equipamiento en todas para recibir una nueva sugerencia de progresión.',
  setLoggerGoalProgressionRir:
    'Cuando llegas al objetivo de repeticiones, RIR 1 o más en la última serie prevista permite subir. Con RIR 0 la carga se mantiene. Si omites el RIR, solo cuentan las repeticiones. Si te quedas por debajo del mínimo, la próxima sugerencia puede ser más fácil.',
  setLoggerGoalProgressionSteps:
    'Progresar puede ser más peso, menos asistencia o más repeticiones, según el ejercicio y el equipamiento. Si los incrementos de peso son grandes, puede que antes tengas que hacer más repeticiones.',
  setLoggerGoalNextEffortTitle: 'Objetivo de esfuerzo para la próxima serie de trabajo',
  setLoggerGoalEffortInstruction: 'Detente cuando creas que tienes {reserve}.',
  setLoggerGoalEffortInstructionFlexible:
    'Detente cuando creas que tienes {reserve}. Está bien hacer más o menos repeticiones de las sugeridas.',
  setLoggerGoalReserve: '{rir} repeticiones con buena técnica en reserva (RIR)',
  setLoggerGoalReserveOne: '{rir} repetición con buena técnica en reserva (RIR)',
  setLoggerGoalFreeSuggestionRir: 'Usa las sugerencias como punto de partida. Registra lo que haces de verdad.',
  setLoggerGoalFreeSuggestionRirAdaptive:
    'La sugerencia se basa en series anteriores de este ejercicio. Lo que registras ayuda a formar la siguiente.',
  setLoggerGoalFreeSuggestionRirAdjusted: 'La sugerencia se ajustó según la serie que acabas de hacer.',
  setLoggerGoalFreeSuggestionRirLowConfidence:
    'Tenemos poco historial de este ejercicio, así que prueba el peso con cuidado.',
  setLoggerGoalFreeSuggestionRirNoLoad: 'Elige un peso inicial que puedas levantar con control.',
  setLoggerGoalFreeSuggestion: 'Usa las sugerencias como punto de partida. Registra lo que haces de verdad.',
  setLoggerGoalSavedWorkout:
    'Las series y repeticiones siguen tu entrenamiento guardado. Registra lo que haces de verdad.',
  setLoggerGoalProgram:
    'Las series y repeticiones siguen tu programa. Lo que registras ayuda a decidir el peso de la próxima vez.',
  setLoggerGoalProgramDeload: 'Este es un entrenamiento suave. Usa el peso previsto o menos.',
  setLoggerGoalLoadSetupMissing:
    'Los incrementos de la máquina no están indicados, así que Tovrik no puede elegir una carga concreta.',
  setLoggerGoalLoadNoEquipmentMatch: 'Ninguna de las cargas que indicaste está en el rango calculado.',
  setLoggerGoalLoadHistoryMissing:
    'Tovrik aún no tiene suficientes series con RIR de este ejercicio para elegir una carga.',
  setLoggerGoalLoadTemplateMissing: 'El entrenamiento guardado no incluye una carga concreta.',
  setLoggerGoalLoadProgramMissing:
    'Tovrik aún no tiene suficientes datos de entrenamientos anteriores para sugerir una carga concreta.',
} as const satisfies Translation<typeof english>
