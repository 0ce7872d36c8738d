import type { notifications as english } from '../en/notifications'
import type { Translation } from '../message-types'

export const notifications = {
  record: {
    possible: 'Possível novo recorde',
    notRecord: 'Mandou bem!',
    badge: 'Novo recorde',
    reps: 'Repetições',
    notRecordDetail: 'Uma série anterior continua sendo seu recorde.',
  },
  program: {
    badge: 'PROGRAMA CONCLUÍDO',
    detail: 'Sua semana mais fácil está pronta quando você quiser.',
  },
  workoutCompleted: {
    title: 'Treino de hoje concluído!',
    encouragement: {
      0: 'Mandou bem!',
      1: 'Grande esforço hoje!',
      2: 'Você veio e fez acontecer!',
      3: 'Mais um treino para a conta!',
      4: 'Toca aqui, você merece!',
      5: 'Firme da primeira à última série!',
      6: 'Você foi até o fim!',
      7: 'Mais um treino para se orgulhar!',
      8: 'Belo esforço – aproveite o descanso!',
      9: 'Última série feita. Que treino!',
    },
  },
} as const satisfies Translation<typeof english>
