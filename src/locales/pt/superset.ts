import type { superset as english } from '../en/superset'
import type { Translation } from '../message-types'

export const superset = {
  modeForExercise: 'Modo de treino de {exercise}',
  create: 'Criar supersérie',
  choose: 'Escolha dois exercícios',
  description:
    'Na supersérie, você faz dois exercícios seguidos: cada rodada é uma série de cada um, e o descanso vem entre as rodadas. O aquecimento é feito à parte.',
  label: 'Supersérie {label}',
  remove: 'Separar',
  resume: 'Retomar supersérie',
  next: 'Próxima rodada: {exercise}',
  direct: 'Ir direto para {exercise}',
  same: 'Mais uma série aqui',
  finish: 'Finalizar este exercício',
  finishPair: 'Finalizar supersérie',
  switchHint: 'Sem descanso entre os exercícios',
  restHint: 'Descanso entre as rodadas',
  error: 'Não foi possível salvar a supersérie. Tente novamente.',
} as const satisfies Translation<typeof english>
