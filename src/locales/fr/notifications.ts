import type { notifications as english } from '../en/notifications'
import type { Translation } from '../message-types'

export const notifications = {
  record: {
    possible: 'Nouveau record possible',
    notRecord: 'Beau travail !',
    badge: 'Nouveau record',
    reps: 'Répétitions',
    notRecordDetail: 'Votre record reste celui d’une série précédente.',
  },
  program: {
    badge: 'PROGRAMME TERMINÉ',
    detail: 'Votre semaine plus facile est prête quand vous l’êtes.',
  },
  workoutCompleted: {
    title: 'Séance du jour terminée !',
    encouragement: {
      0: 'Beau travail !',
      1: 'Bel effort aujourd’hui !',
      2: 'Vous étiez là et vous avez fait le travail !',
      3: 'Encore une séance dans la poche !',
      4: 'Félicitez-vous, vous l’avez mérité !',
      5: 'Bravo, de la première à la dernière série !',
      6: 'Vous avez tenu jusqu’au bout !',
      7: 'Encore une belle séance à votre actif !',
      8: 'Bel effort – profitez bien de votre repos !',
      9: 'Dernière série terminée. Vous avez assuré !',
    },
  },
} as const satisfies Translation<typeof english>
