/*
 * Holds the Spanish texts for conditioning, power and loaded-carry work, again as plain data
 * looked up by key. A family gets a single sentence, while an exercise gets a description, ordered
 * instructions and one closing cue. Many exercises, such as running or the box jump, match none of
 * the three families by name, so a reader of this data can't assume that a family text exists for
 * an exercise. Nothing is computed on import beyond building the object, and units and paces are
 * written straight into the sentences, so they aren't converted for the reader.
 */
import type { AreaTexts } from '../language-source'

/**
 * Length of steps varies here: most entries have three, kettlebell_swing has four and
 * barbell_power_clean five, so code that displays them should loop over the array instead of
 * reading fixed positions. The last step often covers getting off or setting the weight down, as
 * in lever_treadmill, where the belt is stopped before stepping off; cutting the list short would
 * drop that. Some cues are ratios: lever_rowing asks for a return twice as long as the drive, so a
 * one-second push means two seconds back. kettlebell_timed_swing doesn't repeat the hip technique,
 * which is explained under kettlebell_swing.
 */
export const athletic: AreaTexts<'athletic'> = {
  families: {
    carry: 'Caminas con pesos pesados en las manos.',
    cycling: 'Pedaleas, al aire libre o en interior.',
    swing: 'Balanceas una kettlebell hasta la altura del pecho con un golpe de cadera.',
  },
  exercises: {
    dumbbell_farmers_carry: {
      desc: 'Levanta algo pesado y camina. El agarre, los hombros y la postura ganan una fuerza que notarás con las bolsas del supermercado.',
      steps: [
        'Levanta una mancuerna en cada mano como en el peso muerto.',
        'Camina con pasos cortos y rápidos, y da las vueltas amplias.',
        'Deja las mancuernas en el suelo doblando las rodillas, antes de que falle el agarre.',
      ],
      cue: 'Camina como si llevaras un libro en la cabeza.',
    },
    kettlebell_suitcase_carry: {
      desc: 'Con peso en un solo lado, el lado contrario de la cintura tiene que mantenerte vertical en cada paso.',
      steps: [
        'Con la kettlebell al lado de un pie, levántala con la espalda recta.',
        'Camina despacio sin que descanse en el muslo.',
        'Cambia de mano y recorre la misma distancia de vuelta.',
      ],
      cue: 'Nadie debería notar en qué mano llevas el peso.',
    },
    weighted_sled_push: {
      desc: 'Trabajo duro de piernas sin ningún peso que frenar. Hoy te deja sin aliento, pero mañana rara vez duele.',
      steps: [
        'Comprueba que el carril esté despejado y agarra los postes.',
        'Inclínate hasta quedar en línea recta de la cabeza al talón de atrás.',
        'Avanza con pasos constantes y potentes.',
      ],
      cue: 'Empuja el suelo hacia atrás.',
    },
    bodyweight_running: {
      desc: 'El entrenamiento de resistencia más accesible que hay. El corazón y los pulmones se adaptan antes que los tendones, así que aumenta la distancia poco a poco.',
      steps: [
        'Empieza con cinco minutos caminando rápido o trotando suave.',
        'Corre la mayoría de las veces a un ritmo que te permita hablar.',
        'Camina los últimos minutos.',
      ],
      cue: 'Da pasos rápidos y ligeros, que caigan debajo de ti.',
    },
    lever_treadmill: {
      desc: 'Velocidad e inclinación exactas, llueva o haga sol. Así es fácil repetir y comparar los intervalos.',
      steps: [
        'Engánchate la llave de seguridad y empieza caminando.',
        'Aumenta la velocidad o la inclinación poco a poco.',
        'Baja el ritmo hasta caminar y detén la cinta antes de bajarte.',
      ],
      cue: 'Mira al frente y no te agarres a la máquina.',
    },
    bodyweight_walking: {
      desc: 'Es bueno para la salud y casi no cuesta recuperación, así que cabe en los días entre entrenamientos.',
      steps: [
        'Sal a un ritmo suave con calzado cómodo.',
        'Acelera hasta entrar en calor y respirar con algo más de esfuerzo.',
        'Busca cuestas cuando el terreno llano sea demasiado fácil.',
      ],
      cue: 'Deja que los brazos se balanceen solos.',
    },
    lever_indoor_cycling: {
      desc: 'Sin impacto y fácil de dosificar, como calentamiento, como entrenamiento largo y suave o con intervalos duros.',
      steps: [
        'Ajusta el sillín para que la rodilla quede algo doblada abajo.',
        'Pedalea suave unos minutos y después añade resistencia.',
        'Mantén unas 80 a 90 vueltas por minuto, y termina pedaleando suave.',
      ],
      cue: 'Si rebotas en el sillín, añade resistencia.',
    },
    lever_outdoor_cycling: {
      desc: 'Horas de resistencia que las articulaciones apenas notan, y el camino al trabajo también cuenta.',
      steps: [
        'Revisa los frenos y las ruedas, y ponte el casco.',
        'Haz los primeros diez minutos con una marcha ligera.',
        'Baja de marcha antes de las subidas para que las piernas sigan girando.',
      ],
      cue: 'Codos sueltos y hombros bajos.',
    },
    lever_rowing: {
      desc: 'Resistencia para las piernas y la espalda a la vez. Aunque no lo parezca, la mayor parte de cada remada sale de las piernas.',
      steps: [
        'Sujeta los pies con las correas y deslízate hacia delante hasta que las espinillas queden verticales, con los brazos estirados.',
        'Empuja con las piernas, inclínate un poco hacia atrás y después lleva el agarre a las costillas más bajas.',
        'Vuelve en orden inverso: brazos, torso, rodillas.',
      ],
      cue: 'Tarda el doble en volver que en empujar.',
    },
    lever_double_poling: {
      desc: 'El impulso con bastones del esquí de fondo, bajo techo. Entrenas el corazón mientras las piernas cansadas tienen un respiro.',
      steps: [
        'Ponte de pie, con los agarres justo por encima de la cabeza y los codos doblados.',
        'Deja caer tu peso sobre ellos inclinándote desde la cadera.',
        'Termina con las manos más allá de los muslos, y vuelve a la vertical.',
      ],
      cue: 'Empieza el tirón con el abdomen, no con los brazos.',
    },
    lever_elliptical: {
      desc: 'Un esfuerzo parecido al de correr, pero sin que los pies golpeen el suelo. Las rodillas y espinillas doloridas lo agradecen.',
      steps: [
        'Sujétate a los agarres fijos al subirte.',
        'Encuentra un paso fluido, y después empuja y tira de los agarres móviles.',
        'Deja que los pedales se detengan del todo antes de bajarte.',
      ],
      cue: 'Pon resistencia suficiente para mover tú la máquina, y no ella a ti.',
    },
    lever_stair_climb: {
      desc: 'Una escalera sin fin sube el pulso sin necesidad de correr y te prepara bien para la montaña.',
      steps: [
        'Empieza despacio y fíjate en dónde está el botón de parada.',
        'Apoya la mayor parte del pie en cada escalón.',
        'Reduce la velocidad en el último minuto, y detén la máquina antes de bajarte.',
      ],
      cue: 'Toca el pasamanos para el equilibrio, pero no te cuelgues de él.',
    },
    barbell_power_clean: {
      desc: 'Llevar la barra de un salto del suelo a los hombros da potencia como pocas cosas. Aprende el movimiento con poco peso, mejor con alguien que te enseñe, y haz series cortas.',
      steps: [
        'Colócate como para el peso muerto, con discos de goma y espacio libre a tu alrededor.',
        'Sube la barra sin tirones hasta pasar las rodillas, con los hombros encima de la barra.',
        'Extiende de forma explosiva la cadera, las rodillas y los tobillos, con la barra pegada al cuerpo.',
        'Lleva los codos hacia delante de un latigazo y recibe la barra en los hombros, en una sentadilla poco profunda.',
        'Ponte de pie, y después bájala a los muslos y de ahí al suelo.',
      ],
      cue: 'Las piernas lanzan la barra; los brazos solo la guían.',
    },
    kettlebell_swing: {
      desc: 'Un movimiento de cadera rápido que da potencia y sube el pulso sin impacto. Aprende antes el peso muerto.',
      steps: [
        'Con la kettlebell a un paso por delante, inclínate desde la cadera y llévala con impulso hacia atrás, entre los muslos.',
        'Ponte de pie de golpe para que flote hasta la altura del pecho.',
        'Acompáñala al bajar, e inclínate desde la cadera solo cuando los brazos toquen el cuerpo.',
        'Al terminar, déjala en el suelo delante de ti con la espalda recta.',
      ],
      cue: 'Es un golpe de cadera, no una sentadilla con elevación frontal.',
    },
    kettlebell_timed_swing: {
      desc: 'Los swings contra el reloj convierten una sola kettlebell en un entrenamiento de intervalos. Registra el peso, las repeticiones y el tiempo.',
      steps: [
        'Elige una kettlebell con la que podrías hacer veinticinco swings, y pon en marcha el cronómetro.',
        'Mantén un ritmo constante y suelta el aire arriba en cada swing.',
        'Déjala antes de tiempo si te falla el agarre o la posición de la espalda.',
      ],
      cue: 'El último swing debe parecerse al primero.',
    },
    barbell_push_press: {
      desc: 'Un impulso de piernas lleva la barra más allá del punto más duro. Los hombros mueven más de lo que podrían empujar sin ayuda.',
      steps: [
        'Apoya la barra en la parte delantera de los hombros y aprieta el abdomen.',
        'Dobla las rodillas para bajar unos diez centímetros, con el torso vertical.',
        'Impúlsate con fuerza hacia arriba y empuja la barra hasta estirar los brazos.',
        'Recíbela en los hombros con las rodillas algo dobladas.',
      ],
      cue: 'Baja recto, como si te deslizaras por una pared.',
    },
    dumbbell_thruster: {
      desc: 'Una sentadilla que se convierte en press y trabaja casi todo el cuerpo cuando hay poco tiempo.',
      steps: [
        'Apoya las mancuernas en los hombros y baja en sentadilla.',
        'Ponte de pie rápido y aprovecha el impulso para llevarlas por encima de la cabeza.',
        'Devuélvelas a los hombros antes de bajar otra vez.',
      ],
      cue: 'Las piernas terminan primero, y los brazos después.',
    },
    kettlebell_get_up: {
      desc: 'Levantarte del suelo despacio con un peso en alto da unos hombros estables en cualquier ángulo. Practica antes con un zapato sobre el puño.',
      steps: [
        'Boca arriba, sostén la kettlebell en alto con una mano y dobla la rodilla de ese mismo lado.',
        'Gira hasta apoyarte en el otro codo, y después en la mano.',
        'Sube la cadera y pasa la pierna estirada hacia atrás hasta apoyar esa rodilla.',
        'Endereza el torso y ponte de pie.',
        'Haz los mismos pasos al revés hasta volver al suelo, y baja la kettlebell con las dos manos.',
      ],
      cue: 'Brazo vertical y ojos en la kettlebell hasta enderezar el torso.',
    },
    weighted_ball_slam: {
      desc: 'Potencia al máximo sin apenas técnica que aprender, porque sueltas en vez de frenar.',
      steps: [
        'Elige un balón que no rebote y levántalo por encima de la cabeza.',
        'Lánzalo con fuerza contra el suelo, justo delante de los pies.',
        'Baja en sentadilla para recogerlo, y recolócate.',
      ],
      cue: 'Lanza con el abdomen y aparta la cara del rebote.',
    },
    weighted_wall_ball: {
      desc: 'Sentadilla, lanzamiento y recepción, con un ritmo que pone a prueba por igual las piernas y los pulmones.',
      steps: [
        'Ponte a un brazo de distancia de una pared sólida, con un balón blando bajo la barbilla.',
        'Baja en sentadilla, sube y lánzalo a un punto alto de la pared.',
        'Recíbelo y baja directamente a la siguiente sentadilla.',
      ],
      cue: 'Espera el balón con las manos en alto.',
    },
    lever_air_bike: {
      desc: 'Cuanto más fuerte vas, más resiste el ventilador, así que un sprint corto no tiene techo.',
      steps: [
        'Ajusta el sillín y calienta cinco minutos a ritmo suave.',
        'Empuja y tira de los agarres al compás de las piernas.',
        'Mantén los pedales en marcha, sin esfuerzo, entre un intervalo y otro.',
      ],
      cue: 'Empieza un poco más despacio de lo que crees que aguantarás.',
    },
    bodyweight_jump_rope: {
      desc: 'Tobillos elásticos, ritmo y pulso alto con algo que cabe en el bolsillo. Empieza con rondas cortas.',
      steps: [
        'Pisa la cuerda y comprueba que los mangos lleguen a las axilas.',
        'Hazla girar con las muñecas, con los codos cerca del cuerpo.',
        'Salta lo justo para que pase, y cae sobre la parte delantera de los pies.',
      ],
      cue: 'Salta tan suave que solo se oiga la cuerda.',
    },
    bodyweight_burpee: {
      desc: 'Al suelo y otra vez arriba: la forma más rápida de quedarte sin aliento en dos metros cuadrados.',
      steps: [
        'Agáchate, apoya las manos en el suelo y lleva los pies atrás hasta la plancha, de un salto o con pasos.',
        'Baja el pecho al suelo y empuja hacia arriba.',
        'Lleva los pies a las manos y termina con un salto pequeño.',
      ],
      cue: 'Elige un ritmo que puedas mantener hasta el final.',
    },
    bodyweight_mountain_climber: {
      desc: 'Correr en posición de plancha. El pulso sube mientras el tronco tiene que quedarse firme.',
      steps: [
        'Empieza con los brazos estirados y los hombros encima de las manos.',
        'Lleva una rodilla hacia el pecho.',
        'Cambia de pierna a ritmo de carrera.',
      ],
      cue: 'La cadera no sube más que los hombros.',
    },
    bodyweight_box_jump: {
      desc: 'El cajón acorta la caída, así que puedes saltar con toda la fuerza y caer con suavidad. Hazlos al principio, sin cansancio.',
      steps: [
        'Ponte delante de un cajón estable al que puedas subir con total seguridad.',
        'Balancea los brazos, dobla las rodillas y salta.',
        'Cae con suavidad, con los dos pies enteros sobre el cajón, y ponte de pie.',
        'Baja con un paso, no de un salto.',
      ],
      cue: 'Si caes en una sentadilla profunda, el cajón es demasiado alto.',
    },
    bodyweight_rope_waves: {
      desc: 'Intervalos a fuerza de brazos, donde veinte segundos parecen más que suficientes.',
      steps: [
        'Toma un extremo en cada mano y deja la cuerda un poco floja.',
        'Baja a un cuarto de sentadilla con el abdomen firme.',
        'Sacude los brazos arriba y abajo, primero uno y después el otro.',
      ],
      cue: 'Que cada ola llegue hasta el anclaje.',
    },
  },
}
