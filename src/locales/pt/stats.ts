import type { stats as english } from '../en/stats'
import type { Translation } from '../message-types'

export const stats = {
  helpTitle: 'O que isto mostra?',
  mostTrainedHelpBody:
    'Os exercícios são ordenados pelo número de séries de trabalho no período selecionado. Séries de aquecimento não contam. Use o filtro para escolher o período e o grupo muscular.',
  exerciseProgressHelpBody:
    'Compara a média do 1RM estimado do mesmo exercício entre uma parte anterior e uma parte mais recente do período. A porcentagem mostra a variação da força estimada.',
  recordsHelpBody:
    'Cada exercício mostra até três dos seus melhores levantamentos, ordenados pelo 1RM estimado: uma estimativa do peso que você conseguiria levantar uma vez. Use o filtro “Empurrar”, “Puxar” ou “Pernas”, ou busque um exercício.',
  trainingAnalysisHelpBody:
    'O gráfico segue o grupo muscular, o período e o agrupamento que você escolhe nas opções do gráfico. Veja cada treino separado ou agrupe por semana ou mês.',
  preview: {
    mostTrainedTitle: 'Mais treinados nas últimas 8 semanas',
    sinceFirstWorkout: 'Desde o primeiro treino',
    exploreHistory: 'Explorar histórico',
    seeMore: 'Ver mais',
    seeAll: 'Ver tudo',
    latestRecord: 'Último recorde',
    bestDevelopment: 'Maior evolução',
    partialHistory: 'Mostrando o histórico disponível. Este resumo será atualizado quando o restante estiver pronto.',
    historyUnavailable: 'O histórico ainda não está pronto neste dispositivo.',
  },
  mostTrainedEmpty: 'Nenhuma série de trabalho no período selecionado.',
  muscleScoreEmpty: 'Nenhuma série de trabalho com RIR no período selecionado.',
  exerciseProgressTitle: 'Evolução por exercício',
  averageOneRepMax: '1RM médio',
  exerciseProgressLoading: 'Carregando evolução...',
  exerciseProgressLoadFailed: 'Não foi possível carregar a evolução dos exercícios.',
  exerciseProgressEmptyTitle: 'Ainda sem evolução clara',
  exerciseProgressEmptyBody:
    'Treine o mesmo exercício pelo menos duas vezes no período recente e no período de comparação para ver a evolução.',
  trainingAnalysisTitle: 'Análise de treino',
  mostInvolvedMuscleGroupsTitle: 'Grupos musculares mais envolvidos',
  muscleVolumeAttributionNote:
    'O volume é dividido entre os músculos conforme as parcelas registradas para cada exercício.',
  muscleScoreRankingNote: 'Os grupos são ordenados pela pontuação muscular total no período selecionado.',
  liftedVolumeTitle: 'Volume levantado',
  recordsTitle: 'Recordes pessoais',
  recordsHeaderSubtitle: 'Seus melhores levantamentos',
  recordsBody: 'Melhores levantamentos, recordes recentes e exercícios em que você é mais forte.',
  progressPeriodRequired: 'Para comparar a evolução, escolha um período de 30 dias a 3 anos.',
} as const satisfies Translation<typeof english>
