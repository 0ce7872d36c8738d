/*
 * Provides the Spanish texts for trunk exercises, from static holds to loaded crunches and
 * rotations, in a single typed constant. Three family sentences describe the flexing movements,
 * and the exercise entries carry the detailed instructions. Holds and rotations such as the plank
 * or the woodchop have no family of matching name, so their entries have to make sense alone.
 * Since the object is only data, editing a sentence affects what is read, whereas renaming a key
 * breaks whatever looks the text up by it.
 */
import type { AreaTexts } from '../language-source'

/**
 * Wording here also fixes how work is counted, so translate it with care. In
 * bodyweight_russian_twist and bodyweight_bicycle_crunch, one turn to both sides makes one
 * repetition: ten repetitions are twenty turns. cable_pallof_press and dumbbell_side_bend instead
 * finish the set before changing sides, and bodyweight_side_plank asks for equal time on the two
 * sides. Several texts set the stopping point by body position, not by a number, for example
 * lowering the legs only while the lower back stays on the floor; losing that condition would
 * remove the limit on range. A key written twice in this literal is a compile error.
 */
export const core: AreaTexts<'core'> = {
  families: {
    crunch: 'Acercas las costillas a la pelvis enrollando la espalda.',
    'sit-up': 'Desde boca arriba, te incorporas hasta la posición sentada.',
    'leg-raise': 'Levantas las piernas y acercas la pelvis a las costillas.',
  },
  exercises: {
    bodyweight_plank: {
      desc: 'Enseña al tronco a mantenerse recto bajo carga. Treinta segundos firmes valen más que dos minutos con la cadera caída.',
      steps: [
        'Apóyate en los antebrazos con los codos bajo los hombros.',
        'Lleva los pies atrás y forma una línea de la cabeza a los talones.',
        'Aprieta los glúteos y el abdomen, sigue respirando y detente cuando la cadera se hunda.',
      ],
      cue: 'Tira de los codos hacia los pies sin moverlos del sitio.',
    },
    bodyweight_side_plank: {
      desc: 'La cintura y el lado de la cadera te sostienen juntos, con muy poca carga para la columna.',
      steps: [
        'Acuéstate de lado con el antebrazo en el suelo y el codo bajo el hombro.',
        'Levanta la cadera, con apoyo en los pies o en las rodillas.',
        'Aguanta, y después dedica el mismo tiempo al otro lado.',
      ],
      cue: 'Empuja el suelo para que el hombro no se hunda.',
    },
    bodyweight_dead_bug: {
      desc: 'El suelo te avisa enseguida si la espalda pierde la posición. Por eso es la mejor primera lección para aprender a mantener firme el abdomen.',
      steps: [
        'Acuéstate boca arriba con los brazos hacia el techo y las rodillas dobladas encima de la cadera.',
        'Suelta el aire mientras bajas un brazo y la pierna contraria.',
        'Vuelve a la posición inicial y cambia de lado.',
      ],
      cue: 'Baja solo hasta donde los lumbares sigan pegados al suelo.',
    },
    bodyweight_bird_dog: {
      desc: 'Trabajo tranquilo para los músculos a lo largo de la columna, y a menudo el primer ejercicio que agradece una espalda rígida.',
      steps: [
        'Ponte a cuatro patas con las manos bajo los hombros y las rodillas bajo la cadera.',
        'Estira un brazo y la pierna contraria, y aguanta dos segundos.',
        'Apóyalos y cambia al otro brazo y la otra pierna.',
      ],
      cue: 'Estírate a lo largo, no hacia arriba.',
    },
    bodyweight_superman: {
      desc: 'Trabaja directamente los músculos que extienden la espalda cuando no hay un banco para eso. Basta con subir unos centímetros.',
      steps: [
        'Acuéstate boca abajo con los brazos hacia delante, o junto al cuerpo para que sea más fácil.',
        'Levanta un poco el pecho, los brazos y las piernas, y aguanta dos segundos.',
        'Baja con suavidad.',
      ],
      cue: 'No levantes la vista del suelo.',
    },
    bodyweight_rollout: {
      desc: 'Una plancha que cuesta más con cada centímetro. Al principio, rodar hacia una pared es una buena forma de limitar la distancia.',
      steps: [
        'Ponte de rodillas con la rueda bajo los hombros y la espalda un poco redondeada.',
        'Rueda hacia delante, con la cadera y los brazos a la vez, hasta donde puedas mantener esa forma.',
        'Vuelve tirando con el abdomen.',
      ],
      cue: 'Vuelve antes de que se te hunda la espalda.',
    },
    cable_pallof_press: {
      desc: 'El cable intenta girarte, y el ejercicio consiste en no permitírselo.',
      steps: [
        'Ponte de lado a una polea a la altura del pecho, con el agarre en el esternón.',
        'Empújalo recto hacia delante y aguanta dos segundos.',
        'Vuelve a llevarlo al pecho, y gírate hacia el otro lado después de la serie.',
      ],
      cue: 'La cadera y los hombros miran al frente todo el tiempo.',
    },
    bodyweight_crunch: {
      desc: 'Un movimiento corto solo para los abdominales, porque la cadera no participa.',
      steps: [
        'Acuéstate boca arriba con las rodillas dobladas y las puntas de los dedos en las sienes.',
        'Suelta el aire y enrolla el torso hasta despegar los omóplatos del suelo.',
        'Vuelve despacio.',
      ],
      cue: 'Acerca las costillas a la cadera y deja el cuello en paz.',
    },
    cable_crunch: {
      desc: 'Te deja entrenar los abdominales como cualquier otro músculo, con una carga que sube cuando ganas fuerza.',
      steps: [
        'Ponte de rodillas bajo la polea alta y sujeta la cuerda a los lados de la cabeza.',
        'Redondea la espalda y lleva los codos hacia los muslos.',
        'Sube desenrollando la espalda hasta notar que el abdomen se estira.',
      ],
      cue: 'La cadera no se mueve: no te sientes sobre los talones.',
    },
    lever_crunch: {
      desc: 'Abdominales con carga desde un asiento, sin tener que bajar al suelo.',
      steps: [
        'Ajusta el asiento para que el eje quede a la altura del ombligo, y fija los pies.',
        'Enrolla el torso hacia delante mientras sueltas todo el aire.',
        'Vuelve despacio y detente antes de que las placas se apoyen.',
      ],
      cue: 'Los brazos sujetan los agarres, pero no tiran.',
    },
    bodyweight_sit_up: {
      desc: 'Los abdominales empiezan el movimiento y los flexores de la cadera lo terminan, igual que al levantarte de la cama.',
      steps: [
        'Acuéstate boca arriba con las rodillas dobladas y los brazos cruzados sobre el pecho.',
        'Despega la espalda del suelo poco a poco hasta sentarte.',
        'Baja apoyando la espalda poco a poco, vértebra a vértebra.',
      ],
      cue: 'Enrolla la espalda en vez de subir de un tirón.',
    },
    bodyweight_decline_sit_up: {
      desc: 'Al empezar por debajo de la horizontal, los abdominales trabajan más tiempo, y cada nivel de inclinación es un paso más.',
      steps: [
        'Engancha los pies bajo los rodillos con el banco poco inclinado.',
        'Baja con la espalda redondeada hasta que los omóplatos casi toquen el banco.',
        'Sube enrollando el torso y detente antes de llegar a la vertical.',
      ],
      cue: 'Si se te arquean los lumbares, inclina menos el banco.',
    },
    bodyweight_lying_leg_raise: {
      desc: 'Las piernas hacen de palanca, y los abdominales deben impedir que la pelvis las siga al bajar.',
      steps: [
        'Acuéstate boca arriba con las piernas hacia el techo, algo dobladas si hace falta.',
        'Bájalas solo mientras los lumbares sigan apoyados en el suelo.',
        'Vuelve a levantarlas y, al final, despega la cadera del suelo.',
      ],
      cue: 'Que no quede hueco debajo de los lumbares.',
    },
    bodyweight_hanging_bent_knee_leg_raise: {
      desc: 'La puerta de entrada a los abdominales en barra, con algo de trabajo de agarre de regalo.',
      steps: [
        'Cuélgate sin balancearte, con los hombros algo activos.',
        'Sube las rodillas más allá de la cadera, hacia el pecho.',
        'Bájalas lo bastante despacio para no balancearte.',
      ],
      cue: 'Enséñale los bolsillos de atrás a la pared de enfrente.',
    },
    bodyweight_hanging_leg_raise: {
      desc: 'Con las piernas estiradas, es uno de los ejercicios de abdominales más duros, y también pide flexibilidad en los femorales.',
      steps: [
        'Cuélgate con las piernas juntas y un poco por delante del cuerpo.',
        'Súbelas hasta la horizontal, y sigue hacia la barra si puedes.',
        'Bájalas hasta que queden completamente quietas.',
      ],
      cue: 'Cada repetición empieza con el cuerpo quieto.',
    },
    bodyweight_russian_twist: {
      desc: 'Los abdominales te sostienen con el torso hacia atrás mientras los oblicuos te giran de un lado a otro.',
      steps: [
        'Siéntate con los talones apoyados e inclínate hacia atrás con la espalda recta.',
        'Gira el pecho despacio hacia un lado y después hacia el otro; eso es una repetición.',
        'Levanta los pies cuando necesites más.',
      ],
      cue: 'Gira los hombros, no solo las manos.',
    },
    bodyweight_bicycle_crunch: {
      desc: 'Encogerse, girar y levantar las piernas, todo en uno. La parte frontal del tronco no para.',
      steps: [
        'Acuéstate boca arriba con las rodillas encima de la cadera y los omóplatos despegados del suelo.',
        'Estira una pierna y gira el hombro de ese mismo lado hacia la otra rodilla.',
        'Cambia sin tirones; una vez a cada lado es una repetición.',
      ],
      cue: 'Pedalea despacio, como cuesta arriba.',
    },
    cable_woodchop: {
      desc: 'Rotación de pie, como cuando lanzas, juegas al golf o paleas nieve.',
      steps: [
        'Ponte de lado a una polea alta con las dos manos en el agarre.',
        'Gira y tira en diagonal hacia abajo por delante del cuerpo, dejando que el talón de atrás gire también.',
        'Vuelve despacio, y date la vuelta para hacer el otro lado.',
      ],
      cue: 'Las manos van siempre delante del esternón.',
    },
    dumbbell_side_bend: {
      desc: 'Trabaja el lado de la cintura contrario al peso. Usa una sola mancuerna, porque dos se anularían entre sí.',
      steps: [
        'Ponte de pie con la espalda recta y una mancuerna en una mano.',
        'Deja que baje deslizándose por el lado del muslo.',
        'Vuelve a la vertical tirando con el lado contrario, y cambia de mano después de la serie.',
      ],
      cue: 'Muévete como si hubiera una pared delante y otra detrás.',
    },
  },
}
