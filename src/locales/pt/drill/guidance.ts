/*
 * Supplies the Portuguese coaching texts around a set: feedback on effort, praise, the next
 * suggestion, and explanations of targets, progression and missing loads. Feedback is split by
 * direction, harder, on target or easier, and the two off-target directions are graded slight,
 * moderate or large. Separate texts cover suggestions that come from a saved workout, a program, a
 * lighter session or earlier sets, so the user is told where the numbers come from. The type
 * imports climb two levels because this module sits one folder deeper than its neighbours.
 */
import type { drillGuidance as english } from '../../en/drill/guidance'
import type { Translation } from '../../message-types'

/**
 * Each praise group has keys 0 to 9, so an index of 10 finds nothing. `setLoggerGoalReserve` has
 * no full stop because it fits the `{reserve}` slot: with rir 2 the sentence ends "ainda tem 2
 * repetições com boa técnica em reserva (RIR)."; `setLoggerGoalReserveOne` is the singular for 1.
 * `setLoggerGoalProgressionRir` states the progression rule: with a target of 8 to 12, reaching 12
 * in all planned sets and RIR 2 on the last allows an increase, RIR 0 keeps the load, and a
 * skipped RIR leaves repetitions to decide.
 */
export const drillGuidance = {
  inSessionGuidanceHarder: {
    slight: 'Um pouco mais difícil que a meta de esforço.',
    moderate: 'Mais difícil que a meta de esforço.',
    large: 'Muito mais difícil que a meta de esforço.',
  },
  inSessionGuidanceOnTarget: 'Você acertou a meta de esforço.',
  inSessionGuidanceCelebration: {
    hit: {
      0: 'Ótimo!',
      1: 'Acertou em cheio!',
      2: 'Bem no alvo!',
      3: 'Na medida certa!',
      4: 'Na mosca!',
      5: 'Ótimo controle!',
      6: 'Precisão total!',
      7: 'Essa encaixou!',
      8: 'Ritmo perfeito!',
      9: 'Meta alcançada!',
    },
    near: {
      0: 'Bom trabalho!',
      1: 'Belo esforço!',
      2: 'Muito bem!',
      3: 'Que força!',
      4: 'Mandou bem!',
      5: 'Boa fluidez!',
      6: 'Bom controle!',
      7: 'Série firme!',
      8: 'Bela série!',
      9: 'Bem executado!',
    },
    off: {
      0: 'Muito bem!',
      1: 'Série garantida!',
      2: 'Bem registrado!',
      3: 'O esforço conta!',
      4: 'Belo esforço!',
      5: 'Você está mantendo o ritmo!',
      6: 'É isso aí!',
      7: 'Bom trabalho!',
      8: 'Mais uma série registrada!',
      9: 'Boa persistência!',
    },
    far: {
      0: 'Registrado!',
      1: 'Série garantida!',
      2: 'Mais uma série registrada!',
      3: 'Série concluída!',
      4: 'Você está mantendo o ritmo!',
      5: 'Seguimos em frente!',
      6: 'Você foi até o fim!',
      7: 'O esforço conta!',
      8: 'Série anotada!',
      9: 'Que bom que você registrou!',
    },
  },
  inSessionGuidanceEasier: {
    slight: 'Um pouco mais fácil que a meta de esforço.',
    moderate: 'Mais fácil que a meta de esforço.',
    large: 'Muito mais fácil que a meta de esforço.',
  },
  inSessionGuidanceNext: 'Próxima sugestão: {target}.',
  inSessionGuidanceNextEntered: 'Próxima: {target}.',
  inSessionGuidanceNextAdjusted: 'A próxima sugestão foi atualizada depois da sua última série de trabalho: {target}.',
  inSessionGuidanceNextAdjustedHarder:
    'Você informou RIR {actualRir}, e o alvo era {targetRir}. A próxima sugestão foi recalculada: {target}.',
  inSessionGuidanceNextAdjustedOnTarget: 'Você acertou o alvo de RIR. Próxima sugestão: {target}.',
  inSessionGuidanceNextAdjustedEasier:
    'Você informou RIR {actualRir}, e o alvo era {targetRir}. A próxima sugestão foi recalculada: {target}.',
  inSessionGuidancePriorityRir: 'Mais importante: pare em RIR {rir}.',
  inSessionGuidancePriorityRirAdjusted: 'Continue parando em RIR {rir}.',
  inSessionGuidancePriorityWarmup: 'Mais importante: isto é um aquecimento.',
  inSessionGuidanceThresholdReached: 'A quantidade recomendada para {muscle} foi atingida neste treino.',
  startSuggestionCoachTargetingTitle: 'Séries de trabalho',
  liveDeckSuggestionsEnabled: 'Seguir sugestões',
  liveDeckSuggestionsEnabledFeedback: 'Sugestões ativadas',
  liveDeckSuggestionTitleSavedWorkout: 'Do treino salvo',
  liveDeckSuggestionTitleProgram: 'Programa de hoje',
  liveDeckSuggestionTitleDeload: 'Treino mais fácil',
  setLoggerSuggestionsComplete: 'As sugestões de hoje para este exercício estão concluídas.',
  aboutTodaysSuggestion: 'Sobre a sugestão de hoje',
  setLoggerGoalWarmupTitle: 'Aquecimento',
  setLoggerGoalWarmupStart: 'Você começa com séries de aquecimento antes das séries de trabalho.',
  setLoggerGoalWarmupFirstPattern: 'Nenhuma série de trabalho deste movimento foi registrada neste treino ainda.',
  liveDeckSkipWarmup: 'Ir direto para as séries de trabalho',
  liveDeckStartWithoutWarmup: 'Iniciar exercício sem aquecimento',
  setLoggerGoalWarmupRecommended: 'É recomendado aquecer antes das séries de trabalho.',
  setLoggerGoalRirRange:
    'A faixa-alvo é RIR {range}. Você não precisa acertar o meio exato; registre sua melhor estimativa depois da série.',
  setLoggerGoalRirEstimate:
    'O RIR é uma estimativa. Você não precisa acertar o alvo exato; registre quantas boas repetições acha que ainda faria.',
  setLoggerGoalProgressionTitle: 'Progressão para o próximo treino',
  setLoggerGoalProgressionReps:
    'Chegue ao máximo do alvo de repetições em todas as séries de trabalho planejadas. Use a mesma carga e a mesma configuração do equipamento em todas elas para receber uma nova sugestão de progressão.',
  setLoggerGoalProgressionRir:
    'Quando o alvo de repetições é atingido, RIR 1 ou mais na última série planejada permite um aumento. RIR 0 mantém a carga. Se você pular o RIR, só as repetições contam. Repetições abaixo do mínimo do alvo podem levar a uma sugestão mais fácil.',
  setLoggerGoalProgressionSteps:
    'Progressão pode ser mais peso, menos assistência ou mais repetições, dependendo do exercício e do equipamento. Incrementos grandes podem exigir mais repetições primeiro.',
  setLoggerGoalNextEffortTitle: 'Meta de esforço para a próxima série de trabalho',
  setLoggerGoalEffortInstruction: 'Pare quando achar que ainda tem {reserve}.',
  setLoggerGoalEffortInstructionFlexible:
    'Pare quando achar que ainda tem {reserve}. Tudo bem fazer menos ou mais repetições do que o sugerido.',
  setLoggerGoalReserve: '{rir} repetições com boa técnica em reserva (RIR)',
  setLoggerGoalReserveOne: '{rir} repetição com boa técnica em reserva (RIR)',
  setLoggerGoalFreeSuggestionRir: 'Use as sugestões como ponto de partida. Registre o que você realmente faz.',
  setLoggerGoalFreeSuggestionRirAdaptive:
    'A sugestão se baseia nas suas séries anteriores deste exercício. O que você registra ajuda a formar a próxima sugestão.',
  setLoggerGoalFreeSuggestionRirAdjusted: 'A sugestão foi ajustada com base na série que você acabou de fazer.',
  setLoggerGoalFreeSuggestionRirLowConfidence:
    'Temos pouco histórico deste exercício, então experimente o peso com cautela.',
  setLoggerGoalFreeSuggestionRirNoLoad: 'Escolha um peso inicial que você consiga levantar com controle.',
  setLoggerGoalFreeSuggestion: 'Use as sugestões como ponto de partida. Registre o que você realmente faz.',
  setLoggerGoalSavedWorkout: 'As séries e repetições seguem seu treino salvo. Registre o que você realmente faz.',
  setLoggerGoalProgram:
    'As séries e repetições seguem seu programa. O que você registra ajuda a definir o peso da próxima vez.',
  setLoggerGoalProgramDeload: 'Este é um treino mais fácil. Use o peso planejado ou menos.',
  setLoggerGoalLoadSetupMissing:
    'Os incrementos da máquina não foram informados, então o Tovrik não consegue escolher uma carga específica.',
  setLoggerGoalLoadNoEquipmentMatch: 'Nenhuma das cargas que você cadastrou está na faixa calculada.',
  setLoggerGoalLoadHistoryMissing: 'Ainda não há séries com RIR suficientes deste exercício para sugerir uma carga.',
  setLoggerGoalLoadTemplateMissing: 'O treino salvo não inclui uma carga específica.',
  setLoggerGoalLoadProgramMissing:
    'O Tovrik ainda não tem dados suficientes de treinos anteriores para sugerir uma carga específica.',
} as const satisfies Translation<typeof english>
