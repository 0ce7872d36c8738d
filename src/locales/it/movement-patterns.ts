import type { movementPatterns as english } from '../en/movement-patterns'
import type { Translation } from '../message-types'

export const movementPatterns = {
  hinge: 'Hip hinge',
  squat: 'Squat',
  horizontalPush: 'Spinta orizzontale',
  verticalPush: 'Spinta verticale',
  horizontalPull: 'Tiro orizzontale',
  verticalPull: 'Tiro verticale',
  isolation: 'Isolamento',
  carry: 'Trasporto',
  jump: 'Salti',
  bound: 'Balzi',
  singleLegHop: 'Salto su una gamba',
  throw: 'Lanci',
  explosiveFullBody: 'Esplosivo a corpo intero',
  hingeExplain:
    'Porti indietro le anche e poi le distendi, piegando poco le ginocchia. Esempi: stacchi, stacchi rumeni e good morning.',
  squatExplain: 'Pieghi insieme le ginocchia e le anche, poi spingi per risalire. Esempi: squat, leg press e affondi.',
  horizontalPushExplain:
    'Spingi il carico in avanti, lontano dal petto. Esempi: distensioni su panca, chest press e flessioni.',
  verticalPushExplain: 'Spingi il carico sopra la testa. Esempi: lento avanti e Arnold press.',
  horizontalPullExplain:
    'Tiri il carico verso il petto o la pancia. Esempi: pulley, rematore con busto inclinato e trazioni orizzontali.',
  verticalPullExplain:
    "Tiri il carico dall'alto verso il basso, oppure sollevi il corpo. Esempi: lat machine e trazioni alla sbarra, prone o supine.",
  isolationExplain:
    'Muovi una sola articolazione per far lavorare soprattutto un muscolo. Esempi: curl per i bicipiti, alzate laterali e leg extension.',
  carryExplain: 'Tieni un carico e cammini. Esempi: camminata del contadino e trasporto con una mano sola.',
  explosiveFullBodyExplain:
    'Muovi il carico velocemente con gambe, bacino e braccia insieme. Pensa a una girata al petto.',
  otherExplain: "L'esercizio unisce più schemi di movimento. Esempi: burpee e alzata turca.",
  hingeDesc: 'Piegati dalle anche con la schiena dritta. Allena soprattutto glutei, femorali e zona lombare.',
  squatDesc: 'Piega le ginocchia e le anche, poi rialzati. Allena soprattutto quadricipiti e glutei.',
  horizontalPushDesc: 'Spingi lontano dal petto. Allena soprattutto petto, spalle e tricipiti.',
  verticalPushDesc: 'Spingi sopra la testa. Allena soprattutto spalle e tricipiti.',
  horizontalPullDesc: 'Tira verso il busto. Allena soprattutto parte superiore della schiena, dorsali e bicipiti.',
  verticalPullDesc: "Tira dall'alto o solleva il corpo. Allena soprattutto dorsali e bicipiti.",
  isolationDesc: "Muovi un'articolazione alla volta, come nei curl per i bicipiti o nella leg extension.",
  carryDesc: 'Cammina con un carico pesante. Allena soprattutto presa, parte superiore della schiena e core.',
  jumpDesc: "Salti esplosivi verso l'alto.",
  boundDesc: 'Balzi lunghi in avanti o di lato.',
  singleLegHopDesc: 'Stacco e atterraggio su una gamba.',
  throwDesc: 'Lanci potenti, anche contro il pavimento.',
  explosiveFullBodyDesc: 'Movimenti veloci e potenti con tutto il corpo.',
} as const satisfies Translation<typeof english>
