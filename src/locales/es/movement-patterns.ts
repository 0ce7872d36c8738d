import type { movementPatterns as english } from '../en/movement-patterns'
import type { Translation } from '../message-types'

export const movementPatterns = {
  hinge: 'Bisagra de cadera',
  squat: 'Sentadilla',
  horizontalPush: 'Empuje horizontal',
  verticalPush: 'Empuje vertical',
  horizontalPull: 'Tracción horizontal',
  verticalPull: 'Tracción vertical',
  isolation: 'Aislamiento',
  carry: 'Paseo con carga',
  jump: 'Salto',
  bound: 'Saltos largos',
  singleLegHop: 'Saltos a una pierna',
  throw: 'Lanzamientos',
  explosiveFullBody: 'Explosivo de cuerpo completo',
  hingeExplain:
    'Llevas la cadera hacia atrás y la vuelves a extender, con las rodillas poco flexionadas. Por ejemplo: peso muerto, peso muerto rumano y buenos días.',
  squatExplain:
    'Flexionas a la vez las rodillas y la cadera y vuelves a subir. Por ejemplo: sentadillas, prensa de piernas y zancadas.',
  horizontalPushExplain:
    'Empujas la carga hacia delante desde el pecho. Por ejemplo: press de banca, press de pecho y flexiones.',
  verticalPushExplain: 'Empujas la carga por encima de la cabeza. Por ejemplo: press militar y press Arnold.',
  horizontalPullExplain:
    'Llevas la carga hacia el pecho o el abdomen. Por ejemplo: remo sentado, remo inclinado y remo invertido.',
  verticalPullExplain:
    'Tiras de la carga desde arriba hacia abajo, o subes tu cuerpo. Por ejemplo: jalón al pecho y dominadas con agarre prono o supino.',
  isolationExplain:
    'Mueves una sola articulación para trabajar sobre todo un músculo. Por ejemplo: curl de bíceps, elevaciones laterales y extensiones de piernas.',
  carryExplain:
    'Sostienes una carga y caminas con ella. Por ejemplo: paseo del granjero, con peso en las dos manos o en una sola.',
  explosiveFullBodyExplain:
    'Mueves la carga rápido con las piernas, la cadera y los brazos a la vez. Piensa en una cargada de potencia.',
  otherExplain: 'El ejercicio combina varios patrones de movimiento. Por ejemplo: burpees y levantamiento turco.',
  hingeDesc: 'Flexiona la cadera con la espalda recta. Trabaja sobre todo glúteos, femorales y lumbares.',
  squatDesc: 'Flexiona las rodillas y la cadera y levántate. Trabaja sobre todo cuádriceps y glúteos.',
  horizontalPushDesc: 'Empuja desde el pecho hacia delante. Trabaja sobre todo pecho, hombros y tríceps.',
  verticalPushDesc: 'Empuja por encima de la cabeza. Trabaja sobre todo hombros y tríceps.',
  horizontalPullDesc: 'Tira hacia el torso. Trabaja sobre todo espalda alta, dorsales y bíceps.',
  verticalPullDesc: 'Tira desde arriba hacia abajo, o sube tu cuerpo. Trabaja sobre todo dorsales y bíceps.',
  isolationDesc: 'Mueve una sola articulación, como en el curl de bíceps o las extensiones de piernas.',
  carryDesc: 'Camina con una carga pesada. Trabaja sobre todo el agarre, la espalda alta y la zona media.',
  jumpDesc: 'Saltos explosivos en altura.',
  boundDesc: 'Saltos largos hacia delante o de lado.',
  singleLegHopDesc: 'Impulso y caída sobre una pierna.',
  throwDesc: 'Lanzamientos y golpes con potencia.',
  explosiveFullBodyDesc: 'Movimientos rápidos y potentes con todo el cuerpo.',
} as const satisfies Translation<typeof english>
