import type { programs as english } from '../en/programs'
import type { Translation } from '../message-types'

export const programs = {
  loadProgramError: 'Não foi possível carregar o programa',
  eachSessionNeedsExercise: 'Cada treino precisa ter pelo menos um exercício',
  previewFailed: 'Não foi possível criar a sugestão de programa',
  saveFailed: 'Não foi possível salvar o programa',
  deleteFailed: 'Não foi possível excluir o programa',
  restartFailed: 'Não foi possível reiniciar o programa',
  withoutSessions: 'O programa não tem treinos.',
  deloadChoiceRequired: 'Antes do próximo treino, escolha se quer começar a semana mais fácil ou pular essa semana.',
  completed: 'O programa está concluído',
  allMusclesResting: 'O treino do programa só trabalha grupos musculares que estão em descanso total.',
} as const satisfies Translation<typeof english>
