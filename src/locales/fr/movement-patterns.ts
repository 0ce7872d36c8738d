import type { movementPatterns as english } from '../en/movement-patterns'
import type { Translation } from '../message-types'

export const movementPatterns = {
  hinge: 'Charnière de hanche',
  squat: 'Squat',
  horizontalPush: 'Poussée horizontale',
  verticalPush: 'Poussée verticale',
  horizontalPull: 'Tirage horizontal',
  verticalPull: 'Tirage vertical',
  isolation: 'Isolation',
  carry: 'Port de charge',
  jump: 'Saut',
  bound: 'Bonds',
  singleLegHop: 'Saut sur une jambe',
  throw: 'Lancers',
  explosiveFullBody: 'Explosif, corps entier',
  hingeExplain:
    'Vous poussez les hanches vers l’arrière, puis les redressez, en pliant peu les genoux. Exemples : soulevés de terre, soulevés de terre roumains et good mornings.',
  squatExplain:
    'Vous pliez les genoux et les hanches ensemble, puis remontez en poussant. Exemples : squats, presse à cuisses et fentes.',
  horizontalPushExplain:
    'Vous poussez la charge droit devant la poitrine. Exemples : développé couché, presse à pectoraux et pompes.',
  verticalPushExplain:
    'Vous poussez la charge au-dessus de la tête. Exemples : développé militaire et développé Arnold.',
  horizontalPullExplain:
    'Vous tirez la charge vers la poitrine ou le ventre. Exemples : rowing assis, rowing buste penché et tractions australiennes.',
  verticalPullExplain:
    'Vous tirez la charge depuis le haut, ou votre corps vers le haut. Exemples : tirage vertical à la poulie et tractions, en pronation ou en supination.',
  isolationExplain:
    'Vous bougez une seule articulation pour travailler surtout un muscle. Exemples : curl biceps, élévations latérales et leg extension.',
  carryExplain: 'Vous tenez une charge et marchez avec. Exemples : marche du fermier et port de charge d’un seul côté.',
  explosiveFullBodyExplain:
    'Vous déplacez vite la charge avec les jambes, les hanches et les bras ensemble. Pensez à l’épaulé en puissance.',
  otherExplain: 'L’exercice mélange plusieurs schémas de mouvement. Exemples : burpees et relevé turc.',
  hingeDesc:
    'Penchez-vous à partir des hanches, le dos droit. Travaille surtout les fessiers, les ischio-jambiers et les lombaires.',
  squatDesc: 'Pliez les genoux et les hanches, puis relevez-vous. Travaille surtout les quadriceps et les fessiers.',
  horizontalPushDesc: 'Poussez devant la poitrine. Travaille surtout la poitrine, les épaules et les triceps.',
  verticalPushDesc: 'Poussez au-dessus de la tête. Travaille surtout les épaules et les triceps.',
  horizontalPullDesc: 'Tirez vers le torse. Travaille surtout le haut du dos, les dorsaux et les biceps.',
  verticalPullDesc: 'Tirez depuis le haut, ou hissez-vous. Travaille surtout les dorsaux et les biceps.',
  isolationDesc: 'Bougez une articulation à la fois, comme au curl biceps ou au leg extension.',
  carryDesc:
    'Marchez avec une charge lourde. Travaille surtout la poigne, le haut du dos et les muscles stabilisateurs du tronc.',
  jumpDesc: 'Sauts explosifs en hauteur.',
  boundDesc: 'Longs bonds vers l’avant ou sur le côté.',
  singleLegHopDesc: 'Impulsions et réceptions sur une seule jambe.',
  throwDesc: 'Lancers et frappes au sol puissants.',
  explosiveFullBodyDesc: 'Mouvements rapides et puissants de tout le corps.',
} as const satisfies Translation<typeof english>
