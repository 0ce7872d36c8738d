import type { rirGuidance as english } from '../en/rir-guidance'
import type { Translation } from '../message-types'

export const rirGuidance = {
  effort0: 'Ninguna repetición completa más con la misma técnica. No hace falta que intentes la siguiente y falles.',
  effort1: 'Muy exigente.',
  effort2: 'Duro, con poco margen.',
  effort3: 'Esfuerzo claro, todavía con control.',
  effort4: 'Estás trabajando, con un margen cómodo.',
  highMargin: 'Un margen cómodo.',
  warmup: 'Esfuerzo ligero.',
  squat:
    'Puede faltarte el aire antes de que fallen las piernas. Cuenta solo repeticiones con la misma profundidad y el mismo control.',
  hinge:
    'Puedes notar cansancio en el agarre y en todo el cuerpo. Cuenta solo repeticiones con el mismo control de la espalda y el mismo recorrido.',
  hipExtension:
    'Los músculos pueden pesar o arder. Cuenta solo repeticiones sin acortar el movimiento ni ayudarte con la zona lumbar.',
  press:
    'El peso puede frenarse en el punto más difícil. Cuenta solo repeticiones completas, sin ayuda y con la misma técnica.',
  row: 'Con el cansancio puedes tirar cada vez menos. Cuenta solo repeticiones sin más tirones ni más inclinación hacia atrás.',
  verticalPull: 'Puede costar más terminar el tirón. Mantén el mismo recorrido sin inclinarte más hacia atrás.',
  bodyweightPull:
    'Puedes acercarte al límite sin notar apenas ardor. Cuenta solo repeticiones completas, sin más balanceo y con la misma asistencia, si la usas.',
  bodyweightPush:
    'El empuje puede frenarse antes de que notes ardor. Mantén la misma profundidad y el control del cuerpo.',
  armIsolation:
    'El músculo puede arder cuando aún te quedan repeticiones. Cuenta solo las completas, sin más balanceo del cuerpo.',
  legIsolation:
    'El músculo puede arder antes de llegar al límite. Cuenta solo repeticiones con el mismo recorrido, sin más ayuda de la cadera ni del torso.',
  raiseFly:
    'Con el cansancio puede aparecer ardor y acortarse el recorrido. Cuenta solo repeticiones hasta el mismo punto, sin más balanceo.',
  calf: 'El ardor por sí solo no dice cuánto te queda. Mueve el tobillo por completo, sin rebotar ni acortar el recorrido.',
  grip: 'El agarre y los antebrazos pueden pesar y arder. Cuenta solo repeticiones completas con el mismo agarre y control.',
  neck: 'Cuenta repeticiones pequeñas y controladas con el mismo recorrido. El dolor no es una señal para llegar al objetivo de esfuerzo.',
  core: 'Cuenta solo repeticiones con control de la espalda y la pelvis. Con más balanceo u otro recorrido, la estimación se puede comparar peor.',
  explosive:
    'Cuenta solo repeticiones igual de explosivas y controladas. Cuando la técnica cambia mucho, el RIR es difícil de estimar; si tienes dudas, elige «No lo sé».',
  complex:
    'El equilibrio y la coordinación pueden fallar antes que los músculos. Cuenta repeticiones completas y controladas; si no puedes calcular más, elige «No lo sé».',
  profiles: {
    squat: {
      '0': 'La última subida puede ser muy lenta. Las piernas no podrían subirte otra vez desde la misma profundidad y con el mismo control de la espalda; bajar menos ya es otro movimiento.',
      '1': 'La subida puede ser muy lenta y costar mucho en el punto más difícil. Vigila que la cadera no suba antes y que no pierdas el control de las rodillas o la espalda.',
      '2': 'Las piernas tienen que empujar fuerte y la subida puede frenarse bastante. Mantienes la misma profundidad sin convertirlo en un levantamiento de espalda.',
      '3': 'Notas una presión clara en muslos y glúteos. Subir cuesta más, pero lo haces sin parar y desde la misma profundidad. Que te falte el aire no significa que las piernas estén al límite.',
      '4': 'Notas la resistencia en muslos y glúteos, pero subes con fluidez y sin luchar. Mantienes la misma profundidad y no necesitas una pausa larga entre repeticiones.',
    },
    hinge: {
      '0': 'Con otra repetición perderías el agarre o la posición de la espalda.',
      '1': 'El peso casi se detiene. Vigila que la espalda no se redondee y que no se te escape el agarre.',
      '2': 'Cuesta mucho y es más lento, pero mantienes el recorrido y la posición de la espalda.',
      '3': 'Exige un esfuerzo claro, pero la cadera se extiende sin parar.',
      '4': 'Notas la carga, pero te levantas con fluidez y con el agarre firme.',
    },
    hipExtension: {
      '0': 'No podrías extender la cadera por completo otra vez. Arquear la zona lumbar no cuenta.',
      '1': 'Llegas por poco a la posición final. Vigila que la zona lumbar no haga el trabajo.',
      '2': 'El último tramo es duro y lento, pero la cadera se extiende por completo.',
      '3': 'Los glúteos trabajan mucho, pero llegas a la posición final sin parar.',
      '4': 'Notas la resistencia, pero extiendes la cadera con fluidez y aguantas la posición sin problema.',
    },
    press: {
      '0': 'No podrías empujar el peso hasta el final otra vez sin rebote, ayuda o cambio de postura.',
      '1': 'El peso casi se detiene en el punto más difícil. Vigila que los dos lados suban igual y que no te arquees más.',
      '2': 'El empuje es duro y claramente más lento, pero el recorrido es el mismo.',
      '3': 'Exige un esfuerzo claro, pero el peso pasa sin parar por el punto más difícil.',
      '4': 'Notas la carga, pero empujas con fluidez y sin luchar.',
    },
    row: {
      '0': 'No podrías tirar igual de lejos otra vez sin ayuda del torso.',
      '1': 'Terminas el tirón por poco. Vigila que no des tirones ni levantes el torso.',
      '2': 'El final es duro y lento, pero los codos llegan igual de atrás.',
      '3': 'La espalda trabaja mucho, pero tiras sin parar y con el torso quieto.',
      '4': 'Notas la resistencia, pero tiras con fluidez hasta el final.',
    },
    verticalPull: {
      '0': 'No podrías bajar igual de lejos otra vez sin echarte atrás o dar un tirón.',
      '1': 'El peso casi se detiene cerca del final. Vigila que no tires con el peso del cuerpo.',
      '2': 'El tirón es duro y más lento, pero llegas igual de abajo.',
      '3': 'Exige un esfuerzo claro, pero los codos bajan sin parar.',
      '4': 'Notas la resistencia, pero bajas con fluidez y vuelves con control.',
    },
    bodyweightPull: {
      '0': 'No podrías llegar a la misma altura otra vez sin patalear o balancearte.',
      '1': 'Llegas arriba por poco. Vigila que no patalees ni estires la barbilla.',
      '2': 'La subida es dura y más lenta, pero empiezas y terminas en los mismos puntos.',
      '3': 'Exige un esfuerzo claro, pero subes de un solo tirón.',
      '4': 'Notas tu peso, pero subes con fluidez y sin luchar.',
    },
    bodyweightPush: {
      '0': 'No podrías subir otra vez desde la misma profundidad sin cambiar la posición del cuerpo.',
      '1': 'Casi te quedas a medio camino. Vigila que no se hundan la cadera ni los hombros.',
      '2': 'El empuje es duro y más lento, pero mantienes la profundidad y la posición del cuerpo.',
      '3': 'Exige un esfuerzo claro, pero subes sin parar.',
      '4': 'Notas tu peso, pero subes con fluidez y estabilidad.',
    },
    armIsolation: {
      '0': 'No podrías hacer otra repetición completa sin balancearte o ayudarte con el hombro.',
      '1': 'El peso casi se detiene a la mitad. Vigila que el codo no se mueva y que el torso no se balancee.',
      '2': 'La repetición es dura y más lenta, pero el codo se dobla y se estira igual.',
      '3': 'El brazo trabaja mucho y puede arder, pero el movimiento no se detiene.',
      '4': 'Notas la resistencia, pero te mueves con fluidez y con el brazo quieto por encima del codo.',
    },
    legIsolation: {
      '0': 'No podrías llegar a la misma posición final otra vez sin dar un tirón o levantar la cadera.',
      '1': 'El movimiento casi se detiene antes del final. Vigila que no se acorte y que la cadera no se mueva.',
      '2': 'La repetición es dura y más lenta, pero aún haces todo el recorrido.',
      '3': 'El músculo trabaja mucho y puede arder, pero el movimiento no se detiene.',
      '4': 'Notas la resistencia, pero te mueves con fluidez a la ida y a la vuelta.',
    },
    raiseFly: {
      '0': 'No podrías completar el mismo arco otra vez sin balancearte o doblar más los codos.',
      '1': 'Completas el arco por poco. Vigila que no encojas los hombros ni te balancees más.',
      '2': 'El arco es duro y más lento, pero los brazos llegan igual de lejos.',
      '3': 'Exige un esfuerzo claro, pero los brazos siguen el arco sin parar.',
      '4': 'Notas la resistencia, pero llevas el peso con fluidez en los dos sentidos.',
    },
    calf: {
      '0': 'No podrías llegar a la misma altura otra vez sin rebotar o ayudarte con las rodillas.',
      '1': 'Llegas arriba por poco. Vigila que no rebotes ni acortes el recorrido.',
      '2': 'La subida es dura y más lenta, pero el estiramiento y la altura son los mismos.',
      '3': 'Las pantorrillas trabajan mucho y pueden arder, pero llegas arriba sin parar.',
      '4': 'Notas la resistencia, pero subes con fluidez desde el estiramiento completo.',
    },
    grip: {
      '0': 'En otra repetición se te escaparía el agarre o se acortaría el recorrido.',
      '1': 'Terminas la repetición por poco. Vigila que no se abran los dedos ni ayude el brazo.',
      '2': 'La repetición es dura y más lenta, pero mantienes el agarre y el recorrido.',
      '3': 'Los antebrazos trabajan mucho, pero el movimiento no se detiene.',
      '4': 'Notas la resistencia, pero te mueves con fluidez y con el agarre firme.',
    },
    neck: {
      '0': 'No podrías hacer otra repetición tranquila con el mismo recorrido. El dolor no sirve para medir el RIR: detente si duele.',
      '1': 'El movimiento casi se detiene. Vigila que no des tirones ni ayude el torso. Si duele, detente, sea cual sea el RIR.',
      '2': 'La repetición es dura y más lenta, con el mismo recorrido y control. Si duele, detente, sea cual sea el RIR.',
      '3': 'El cuello trabaja con claridad, pero el movimiento es tranquilo y continuo. Si duele, detente, sea cual sea el RIR.',
      '4': 'Notas la resistencia, pero te mueves con fluidez y sin luchar. Si duele, detente, sea cual sea el RIR.',
    },
    core: {
      '0': 'No podrías hacer otra repetición completa sin impulso o sin perder la posición del tronco.',
      '1': 'Terminas la repetición por poco. Vigila que la espalda no se arquee y que la cadera no haga el trabajo.',
      '2': 'La repetición es dura y más lenta, pero mantienes el recorrido y el control del tronco.',
      '3': 'La zona media trabaja mucho, pero el movimiento no se detiene.',
      '4': 'Notas la tensión, pero te mueves con fluidez y respiras con control.',
    },
    explosive: {
      '0': 'A otra repetición le faltaría velocidad o técnica, aunque a los músculos les quede algo.',
      '1': 'Alcanzas la velocidad justa. Vigila que no llegues tarde ni termines con poca estabilidad.',
      '2': 'Te cuesta mantener la velocidad, pero el recorrido y la técnica aguantan.',
      '3': 'Exige un esfuerzo claro, pero cada repetición sigue siendo rápida y de una pieza.',
      '4': 'Notas la carga, pero cada repetición es rápida, limpia y equilibrada.',
    },
    complex: {
      '0': 'La técnica o el equilibrio no aguantarían otra repetición completa, aunque a los músculos les quede algo.',
      '1': 'La parte más difícil casi se detiene. Vigila que no pierdas el equilibrio ni te saltes posiciones.',
      '2': 'El movimiento es duro y más lento, pero completas todas las partes igual.',
      '3': 'Exige un esfuerzo claro, pero una parte sigue enlazando con la otra.',
      '4': 'Notas la carga, pero todo el movimiento es fluido y estable.',
    },
  },
} as const satisfies Translation<typeof english>
