import type { errors as english } from '../en/errors'
import type { Translation } from '../message-types'

export const errors = {
  missingDayForExerciseChange: 'O treino em que o exercício seria trocado não foi encontrado',
  exerciseChangeUnavailable: 'Não é possível trocar este exercício agora',
  createFreeSessionFailed: 'Não foi possível criar o treino livre',
  createSessionFailed: 'Não foi possível criar o treino',
  missingSelectedExercises: 'Nenhum exercício selecionado',
  clientUpgradeRequired:
    'Esta versão do Tovrik não é mais compatível. Atualize o app ou recarregue o site para continuar.',
  unexpectedWithCode: 'Algo deu errado. Tente novamente. Código de erro: {errorId}',
} as const satisfies Translation<typeof english>
