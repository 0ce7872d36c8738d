/*
 * Supplies the Spanish wording for leg training as one constant object, with no functions and no
 * state that changes. The text sits at two levels: a one-sentence explanation for each movement
 * family, and a fuller entry for each exercise with a description, ordered instructions and a
 * closing cue. Nothing in the data links an exercise to its family, so a reader of this object has
 * to get that pairing elsewhere. The import is type-only and is erased on compilation, so the
 * object loads without pulling in any other module at run time.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation checks the literal at compile time only, so wording mistakes pass unnoticed. Keys
 * are identifiers, not text to translate: families use hyphens, hence the quotes, while exercises
 * use underscores. Array order in steps is the order of performance, and its length varies:
 * lever_calf_raise has three entries, barbell_deadlift six. Reordering can change safety advice:
 * leverage_leg_press sets the stop first, releases the lock second and re-engages it last, before
 * the feet leave the platform. Entries working one side at a time often say when to switch legs,
 * so keep that clause when shortening a step.
 */
export const legs: AreaTexts<'legs'> = {
  families: {
    'calf-raise': 'Te pones de puntillas con las rodillas estiradas.',
    'seated-calf-raise': 'Levantas los talones con las rodillas dobladas, para el músculo profundo de la pantorrilla.',
    deadlift: 'Levantas un peso del suelo hasta quedar de pie.',
    'romanian-deadlift': 'De pie, llevas la cadera hacia atrás con las rodillas casi estiradas, para los femorales.',
    'hip-thrust': 'Subes la cadera contra una carga, con la espalda alta apoyada.',
    'glute-bridge': 'Subes la cadera, boca arriba en el suelo.',
    'glute-kickback': 'Llevas una pierna hacia atrás desde la cadera.',
    'hip-abduction': 'Separas las piernas, para la parte externa de la cadera.',
    'leg-extension': 'Estiras las rodillas contra una resistencia.',
    'leg-curl': 'Doblas las rodillas contra una resistencia.',
    lunge: 'Das un paso, bajas y vuelves a subir, una pierna cada vez.',
    'split-squat': 'Una sentadilla con un pie delante del otro, sin mover los pies del sitio.',
    squat: 'Bajas la cadera entre los pies y vuelves a ponerte de pie.',
    'leg-press': 'Empujas una plataforma con las piernas, con la espalda apoyada.',
  },
  exercises: {
    lever_calf_raise: {
      desc: 'Con las rodillas estiradas trabaja el músculo grande y visible de la pantorrilla, y la máquina te deja cargarlo tanto como necesita.',
      steps: [
        'Ponte bajo las almohadillas con la parte delantera de los pies en el borde.',
        'Baja los talones y quédate ahí dos segundos.',
        'Sube todo lo que puedas.',
      ],
      cue: 'La pausa abajo, en pleno estiramiento, es lo que hace que funcione.',
    },
    dumbbell_calf_raise: {
      desc: 'Una mano lleva el peso y la otra se sujeta, así que el equilibrio nunca corta la serie antes de tiempo.',
      steps: [
        'Ponte en un escalón con los talones en el aire, una mancuerna en una mano y la otra en un apoyo.',
        'Baja los talones por debajo del escalón.',
        'Empuja hasta quedar de puntillas.',
      ],
      cue: 'Empuja con los dedos gordos de los pies.',
    },
    bodyweight_calf_raise: {
      desc: 'Mantiene las pantorrillas y los tendones de Aquiles listos para caminar y correr, y no pide más que un escalón.',
      steps: [
        'Ponte de pie en el suelo o en el borde de un escalón, con un apoyo ligero de la mano.',
        'Levanta los talones todo lo que puedas.',
        'Baja despacio y detente antes de la siguiente repetición.',
      ],
      cue: 'Sube con el músculo en vez de rebotar en el tendón.',
    },
    leverage_seated_calf_raise: {
      desc: 'Al doblar la rodilla, el músculo superficial de la pantorrilla se afloja y deja solo al sóleo, el que más trabaja al correr.',
      steps: [
        'Ajusta la almohadilla sobre los muslos, cerca de las rodillas, levanta los talones y suelta el seguro.',
        'Baja hasta el estiramiento completo.',
        'Empuja hasta arriba del todo, y pon el seguro después de la última repetición.',
      ],
      cue: 'No te ayudes tirando de los agarres.',
    },
    dumbbell_seated_calf_raise: {
      desc: 'Una silla, un libro grueso y dos mancuernas hacen una máquina de pantorrillas más que digna.',
      steps: [
        'Siéntate con la parte delantera de los pies en un bloque bajo y apoya una mancuerna en vertical sobre cada muslo, cerca de la rodilla.',
        'Deja caer los talones hacia el suelo.',
        'Súbelos del todo y aguanta un segundo.',
      ],
      cue: 'Los tobillos, justo debajo de las rodillas.',
    },
    plate_seated_calf_raise: {
      desc: 'Un disco se queda estable sobre las rodillas. Como pesa poco para las pantorrillas, ve despacio y haz muchas repeticiones.',
      steps: [
        'Siéntate con la parte delantera de los pies sobre un disco y sujeta otro sobre las rodillas, bien apoyado.',
        'Empuja las rodillas hacia arriba poniéndote de puntillas.',
        'Baja hasta que los talones toquen el suelo.',
      ],
      cue: 'Cuenta hasta dos arriba y otra vez abajo.',
    },
    bodyweight_single_leg_calf_raise: {
      desc: 'Todo tu peso en una pantorrilla es fuerza de verdad. Veinte repeticiones lentas por lado son un buen objetivo.',
      steps: [
        'Ponte sobre un pie en el borde de un escalón y sujétate al pasamanos.',
        'Baja el talón y después sube todo lo que puedas con la rodilla estirada.',
        'Empieza con la pierna más débil y haz las mismas repeticiones con la otra.',
      ],
      cue: 'Acaba la serie cuando ya no llegues arriba del todo.',
    },
    bodyweight_tibialis_raise: {
      desc: 'Fortalece el músculo de la espinilla, que apoya el pie con suavidad en cada paso y en cada cuesta abajo.',
      steps: [
        'Apoya la espalda en una pared, con las piernas estiradas y los talones a unos 30 centímetros de ella.',
        'Levanta las puntas de los pies hacia las espinillas.',
        'Bájalas sin hacer ruido, y aleja más los talones para que cueste más.',
      ],
      cue: 'No dejes caer los pies de golpe.',
    },
    barbell_deadlift: {
      desc: 'El levantamiento más pesado que hará la mayoría, y una lección de cómo recoger cosas del suelo que trabaja toda la parte posterior del cuerpo.',
      steps: [
        'Usa los discos grandes, o pon la barra sobre bloques a esa misma altura.',
        'Coloca los pies al ancho de la cadera, con la barra encima de la mitad de los pies.',
        'Inclínate desde la cadera, agarra justo por fuera de las piernas y acerca las espinillas a la barra.',
        'Endereza la espalda, toma aire y tira hasta notar la barra tensa, todavía sin levantarla.',
        'Empuja el suelo y ponte de pie del todo, sin inclinarte hacia atrás.',
        'Lleva la cadera hacia atrás para bajarla, y recolócate antes de la siguiente repetición.',
      ],
      cue: 'La barra va pegada a las piernas todo el camino.',
    },
    barbell_sumo_deadlift: {
      desc: 'Con los pies muy separados, el recorrido es más corto y el torso va más vertical. La espalda cede algo de trabajo a los muslos y la cadera.',
      steps: [
        'Separa mucho los pies, con las puntas hacia fuera y las espinillas verticales junto a la barra.',
        'Agarra entre las rodillas, endereza la espalda, aprieta el abdomen y acerca bien la cadera a la barra.',
        'Aumenta la presión con paciencia hasta que la barra despegue, y ponte de pie.',
        'Bájala pegada a las piernas.',
      ],
      cue: 'Separa el suelo con los pies, como si quisieras partirlo en dos.',
    },
    hex_deadlift: {
      desc: 'Estás dentro de la carga en vez de detrás de ella. Por eso es el peso muerto pesado que antes se aprende.',
      steps: [
        'Ponte en el centro de la barra y toma cada agarre por la mitad.',
        'Baja la cadera, levanta el pecho y aprieta el abdomen.',
        'Ponte de pie empujando el suelo con los pies, y deja la barra en el suelo por el mismo camino.',
      ],
      cue: 'Brazos largos, como cuerdas.',
    },
    kettlebell_deadlift: {
      desc: 'Un asa alta y un peso ligero entre los pies: el mejor sitio para aprender a levantar con la cadera.',
      steps: [
        'Ponte de pie con la kettlebell entre los tobillos.',
        'Lleva la cadera hacia atrás, con la espalda recta, hasta que las dos manos lleguen al asa.',
        'Ponte de pie, y después devuélvela exactamente al mismo sitio.',
      ],
      cue: 'La cadera va primero hacia atrás y después hacia abajo.',
    },
    barbell_romanian_deadlift: {
      desc: 'Carga los femorales cuando están más estirados, que es donde mejor crecen. La primera vez, con calma: el dolor muscular llega a los dos días.',
      steps: [
        'Ponte de pie con la barra contra los muslos y desbloquea las rodillas.',
        'Lleva la cadera hacia atrás y desliza la barra por las piernas con la espalda recta.',
        'Detente donde el estiramiento frene la cadera, normalmente con la barra justo por debajo de las rodillas.',
        'Lleva la cadera hacia delante hasta quedar de pie.',
      ],
      cue: 'Busca con la cadera la pared que tienes detrás.',
    },
    dumbbell_romanian_deadlift: {
      desc: 'El principal ejercicio de femorales si entrenas con mancuernas, y bastante ligero para practicar el movimiento de cadera con calma.',
      steps: [
        'Sostén las mancuernas delante de los muslos con las rodillas algo dobladas.',
        'Lleva la cadera hacia atrás con la espalda recta hasta que la parte posterior de las piernas quede tensa.',
        'Aprieta los glúteos para volver a la vertical.',
      ],
      cue: 'Baja las mancuernas rozando las piernas, como si las pintaras.',
    },
    bodyweight_single_leg_romanian_deadlift: {
      desc: 'Sobre una pierna, el torso ya es carga suficiente, y la cadera aprende además a mantenerse nivelada.',
      steps: [
        'Ponte sobre una pierna algo doblada, con la punta de un dedo en la pared si lo necesitas.',
        'Inclina el torso hacia delante mientras la pierna libre se estira hacia atrás en línea con la espalda.',
        'Vuelve a la vertical, y cambia de pierna después de la serie.',
      ],
      cue: 'La punta del pie levantado mira al suelo.',
    },
    barbell_good_morning: {
      desc: 'Una reverencia con la barra en la espalda. La palanca es larga, así que poco peso ya exige a los femorales y a la espalda.',
      steps: [
        'Ajusta los soportes de seguridad y aprieta la barra contra la parte alta de la espalda.',
        'Aprieta el abdomen, dobla un poco las rodillas y lleva la cadera hacia atrás.',
        'Detente antes de que la espalda se redondee, y vuelve a subir.',
      ],
      cue: 'Cuando la cadera ya no va más atrás, has bajado suficiente.',
    },
    bodyweight_back_extension: {
      desc: 'Da unos lumbares resistentes y una cadera fuerte sin una barra que cargue la columna.',
      steps: [
        'Ajusta el apoyo justo por debajo de los huesos de la cadera y engancha los talones.',
        'Cruza los brazos e inclínate hacia delante.',
        'Sube hasta que el cuerpo quede recto, y no más.',
      ],
      cue: 'Para subir, aprieta la cadera contra el apoyo.',
    },
    cable_pull_through: {
      desc: 'El cable tira de tu cadera hacia atrás, así que casi te enseña el movimiento él solo.',
      steps: [
        'De espaldas a la polea baja, toma la cuerda entre las piernas y avanza dos pasos.',
        'Deja que lleve tus manos entre las piernas mientras la cadera va hacia atrás.',
        'Ponte de pie empujando la cadera hacia delante.',
      ],
      cue: 'Los brazos solo sujetan la cuerda.',
    },
    barbell_hip_thrust: {
      desc: 'Cuesta más arriba, donde la sentadilla y el peso muerto dejan descansar a los glúteos. Por eso los complementa.',
      steps: [
        'Siéntate en el suelo con los omóplatos contra un banco que no pueda deslizarse y haz rodar una barra acolchada hasta dejarla sobre la cadera.',
        'Coloca los pies de modo que las espinillas queden verticales arriba.',
        'Sube la cadera hasta que el torso quede horizontal, haz una pausa y baja.',
      ],
      cue: 'Barbilla metida, y termina con los glúteos, no con la espalda.',
    },
    dumbbell_hip_thrust: {
      desc: 'Se prepara en segundos, y va muy bien para series largas con una pausa arriba.',
      steps: [
        'Apoya la espalda alta en un banco y sujeta una mancuerna atravesada en el pliegue de la cadera.',
        'Empuja con los talones hasta que las rodillas, la cadera y los hombros queden en línea.',
        'Aguanta dos segundos antes de bajar.',
      ],
      cue: 'Arriba, esconde el coxis para no arquear la espalda.',
    },
    leverage_hip_thrust: {
      desc: 'Un cinturón y un respaldo que bascula te permiten un hip thrust pesado sin una barra que colocar.',
      steps: [
        'Abrocha el cinturón bien ceñido sobre la cadera y afirma los pies.',
        'Sube, suelta el seguro y baja la cadera.',
        'Empuja hasta la horizontal en cada repetición, y pon el seguro antes de desabrocharte.',
      ],
      cue: 'Al empujar, las rodillas se quedan encima de los pies.',
    },
    bodyweight_glute_bridge: {
      desc: 'Una forma suave de sentir y fortalecer los glúteos, que casi cualquier espalda tolera.',
      steps: [
        'Acuéstate boca arriba con las rodillas dobladas y los talones a un palmo de los glúteos.',
        'Pega los lumbares al suelo y sube la cadera hasta alinearla con los muslos.',
        'Aprieta, y después baja despacio.',
      ],
      cue: 'Si te dan calambres en los femorales, acerca los pies.',
    },
    bodyweight_single_leg_glute_bridge: {
      desc: 'Duplica la carga sin ningún equipamiento, y muestra enseguida si un lado es más débil.',
      steps: [
        'Acuéstate como para el puente y lleva una rodilla hacia el pecho.',
        'Sube la cadera empujando con el otro talón.',
        'Baja con control, y cambia de pierna después de la serie.',
      ],
      cue: 'Los dos huesos de la cadera, a la misma altura.',
    },
    cable_glute_kickback: {
      desc: 'Añade trabajo de glúteos al final de un día de piernas sin cansar más los muslos.',
      steps: [
        'Sujeta la polea baja al tobillo con la correa, agárrate a la máquina e inclínate hacia delante.',
        'Lleva la pierna hacia atrás hasta que quede en línea con el torso.',
        'Deja que la rodilla vuelva hacia delante, y cambia la correa de tobillo después de la serie.',
      ],
      cue: 'Detén la pierna antes de que la espalda empiece a arquearse.',
    },
    bodyweight_glute_kickback: {
      desc: 'Bastante ligero para cualquier día, y buena práctica para mover la cadera con la espalda quieta.',
      steps: [
        'Ponte a cuatro patas con el abdomen firme.',
        'Empuja la planta de un pie hacia el techo con la rodilla doblada.',
        'Haz una pausa cuando el muslo quede horizontal, baja, y después haz el otro lado.',
      ],
      cue: 'Imagina que llevas un vaso de agua sobre los lumbares.',
    },
    lever_hip_abduction: {
      desc: 'Trabaja la parte alta y externa de los glúteos, la que mantiene la pelvis nivelada en cada paso.',
      steps: [
        'Siéntate con las almohadillas contra la parte externa de las rodillas.',
        'Separa las piernas todo lo que puedas.',
        'Júntalas despacio sin que las placas se apoyen.',
      ],
      cue: 'Empuja con las rodillas, no con los pies.',
    },
    bodyweight_side_lying_hip_abduction: {
      desc: 'Un clásico de quienes corren, para el lado de la cadera. Cuesta más de lo que parece cuando la pierna se queda por detrás del cuerpo.',
      steps: [
        'Acuéstate de lado, con la rodilla de abajo doblada y la pierna de arriba estirada.',
        'Levanta la pierna de arriba y llévala un poco hacia atrás, guiando con el talón.',
        'Bájala despacio, y date la vuelta después de la serie.',
      ],
      cue: 'Que la pelvis no ruede hacia atrás.',
    },
    lever_hip_adduction: {
      desc: 'La cara interna del muslo es un grupo muscular grande, y su fuerza se nota en las sentadillas profundas y en los cambios rápidos de dirección.',
      steps: [
        'Abre las almohadillas hasta un estiramiento suave, no más.',
        'Aprieta las rodillas hasta que las almohadillas se junten.',
        'Deja que se separen despacio, y vuelve a juntarlas con la palanca de ajuste antes de levantarte.',
      ],
      cue: 'Al abrir, frena mucho antes de llegar al tope.',
    },
    lever_leg_extension: {
      desc: 'Llega al músculo del centro del muslo, que la sentadilla apenas trabaja porque también cruza la cadera.',
      steps: [
        'Alinea las rodillas con el eje de la máquina y pon el rodillo justo por encima de los tobillos.',
        'Estira las piernas del todo y aguanta un momento.',
        'Baja hasta donde la máquina permita, pero sin que el peso llegue a apoyarse.',
      ],
      cue: 'Tira de los agarres para pegarte al asiento.',
    },
    bodyweight_kneeling_leg_extension: {
      desc: 'Inclinarte hacia atrás desde las rodillas trabaja la parte delantera del muslo sin máquina. Para empezar, basta con poca inclinación.',
      steps: [
        'Ponte de rodillas sobre un cojín, con el torso vertical y los glúteos apretados.',
        'Inclínate hacia atrás con el cuerpo en línea recta, solo hasta donde lo toleren las rodillas.',
        'Aprieta las espinillas contra el suelo para volver.',
      ],
      cue: 'Dobla las rodillas, nunca la cadera.',
    },
    bodyweight_supported_sissy_squat: {
      desc: 'Con la cadera recta solo se doblan las rodillas, y la parte delantera del muslo hace el trabajo. Con la mano te quitas todo el peso que necesites.',
      steps: [
        'Sujétate a un poste o al marco de una puerta y ponte de puntillas.',
        'Deja que las rodillas avancen mientras te inclinas hacia atrás, al principio solo un poco.',
        'Estira las rodillas para subir, y ayúdate con la mano si hace falta.',
      ],
      cue: 'De las rodillas a los hombros, una sola línea.',
    },
    lever_seated_leg_curl: {
      desc: 'Con la cadera doblada, los femorales trabajan estirados mientras doblan la rodilla. Esa combinación los desarrolla especialmente bien.',
      steps: [
        'Alinea las rodillas con el eje de la máquina y fija la almohadilla sobre los muslos.',
        'Lleva los talones por debajo del asiento.',
        'Deja que las piernas se estiren despacio.',
      ],
      cue: 'Inclínate un poco hacia delante para estirar más los femorales.',
    },
    lever_lying_leg_curl: {
      desc: 'Boca abajo, los femorales se contraen al máximo y hacen lo que el peso muerto no les pide: doblar la rodilla.',
      steps: [
        'Acuéstate boca abajo con las rótulas justo fuera del banco y el rodillo por encima de los talones.',
        'Llévalo hacia los glúteos.',
        'Baja hasta que las rodillas estén casi estiradas.',
      ],
      cue: 'Aplasta la cadera contra el banco.',
    },
    bodyweight_sliding_leg_curl: {
      desc: 'Una toalla en un suelo liso sustituye a la máquina. Haz solo la ida hasta que también te salga la vuelta.',
      steps: [
        'Acuéstate boca arriba con las rodillas dobladas y los talones sobre una toalla, y sube la cadera.',
        'Desliza los pies alejándolos de ti hasta que las piernas queden casi estiradas.',
        'Arrastra los talones de vuelta, con la cadera arriba si puedes.',
      ],
      cue: 'Tarda tres segundos en la ida.',
    },
    bodyweight_nordic_curl: {
      desc: 'Un ejercicio excéntrico muy duro con el que velocistas y futbolistas protegen sus femorales. De tres a cinco repeticiones ya son una serie.',
      steps: [
        'Ponte de rodillas sobre algo blando, con los tobillos sujetos por otra persona o por algo que no se mueva.',
        'Déjate caer hacia delante lo más despacio que puedas, con la cadera recta.',
        'Frena la caída con las manos y empújate de vuelta hacia arriba.',
      ],
      cue: 'Lucha contra la caída todo el tiempo que puedas.',
    },
    bodyweight_hamstring_bridge: {
      desc: 'Con los talones lejos y las rodillas casi estiradas, el trabajo del puente pasa de los glúteos a la parte posterior de los muslos.',
      steps: [
        'Acuéstate boca arriba con los talones en un sofá o en una silla estable y las rodillas algo dobladas.',
        'Clava los talones y sube hasta quedar en línea recta de los hombros a las rodillas.',
        'Baja despacio, y pasa a una sola pierna cuando veinte repeticiones sean fáciles.',
      ],
      cue: 'Tira de los talones hacia abajo y hacia ti, sin que se muevan.',
    },
    dumbbell_reverse_lunge: {
      desc: 'Con el paso hacia atrás, el pie que trabaja no se mueve. Es más estable y más suave para la rodilla que el paso hacia delante.',
      steps: [
        'Ponte de pie con una mancuerna en cada mano y da un paso largo hacia atrás.',
        'Baja la rodilla de atrás casi hasta el suelo.',
        'Sube con la pierna de delante, y cuenta las repeticiones de cada lado.',
      ],
      cue: 'Casi todo el peso se queda en el pie de delante.',
    },
    bodyweight_lunge: {
      desc: 'Enseña a cada pierna a frenar y a impulsar, como debe hacer en las escaleras, en las cuestas y en cualquier deporte.',
      steps: [
        'Da un paso largo hacia delante y apoya el talón con suavidad.',
        'Dobla las dos rodillas hasta que la de atrás casi toque el suelo.',
        'Empuja para volver a la posición de pie, y haz las mismas repeticiones con la otra pierna.',
      ],
      cue: 'Pisa como sobre dos rieles, no sobre una cuerda floja.',
    },
    dumbbell_walking_lunge: {
      desc: 'Un paso largo tras otro sin descanso, tan duro para los pulmones como para los glúteos.',
      steps: [
        'Busca un tramo de suelo despejado y deja colgar las mancuernas.',
        'Da un paso largo hacia delante y baja hasta que la rodilla de atrás quede justo por encima del suelo.',
        'Sube y enlaza con el paso siguiente, y cuenta solo los pasos de una pierna.',
      ],
      cue: 'Encuentra el equilibrio antes de bajar.',
    },
    barbell_reverse_lunge: {
      desc: 'Con la carga en la espalda, el agarre ya no limita cuánto peso puede mover una pierna.',
      steps: [
        'Saca la barra del rack como para una sentadilla, con espacio detrás de ti.',
        'Da un paso atrás y baja la rodilla con control.',
        'Empuja con el pie de delante, ponte de pie del todo antes de la siguiente repetición, y haz lo mismo con la otra pierna.',
      ],
      cue: 'Que la barra no se incline hacia ningún lado.',
    },
    bodyweight_split_squat: {
      desc: 'La entrada más fácil al trabajo a una pierna, porque no hay ningún paso que coordinar. Puedes apoyar una mano en la pared.',
      steps: [
        'Colócate como a mitad de un paso largo, con el talón de atrás levantado.',
        'Baja la rodilla de atrás recta hacia el suelo.',
        'Sube empujando con el pie de delante, y termina la serie antes de cambiar de pierna.',
      ],
      cue: 'Baja y sube recto, como un ascensor.',
    },
    dumbbell_bulgarian_split_squat: {
      desc: 'Con el pie de atrás en alto, casi todo queda para la pierna de delante. Unas mancuernas modestas compiten con una sentadilla pesada.',
      steps: [
        'De espaldas a un banco y a un paso largo de él, apoya encima el empeine de un pie.',
        'Baja llevando la cadera un poco hacia atrás hasta que el muslo de delante quede horizontal.',
        'Empuja hacia arriba, y respira unas cuantas veces antes de pasar a la otra pierna.',
      ],
      cue: 'La pierna de atrás solo está para el equilibrio.',
    },
    dumbbell_step_up: {
      desc: 'Fuerza que notarás en cada escalera y en cada sendero de montaña. Un cajón más alto lleva el trabajo hacia los glúteos.',
      steps: [
        'Con una mancuerna en cada mano, apoya todo el pie en un cajón estable, no más alto que la rodilla.',
        'Inclínate sobre ese pie y sube con esa pierna.',
        'Baja despacio, y haz todas las repeticiones antes de cambiar.',
      ],
      cue: 'No te impulses con el pie que está en el suelo.',
    },
    bodyweight_side_lunge: {
      desc: 'Por una vez las piernas van de lado. Un muslo se fortalece mientras la cara interna del otro se estira.',
      steps: [
        'Da un paso amplio hacia un lado con los dos pies apuntando hacia delante.',
        'Baja la cadera hacia atrás, sobre la pierna que dio el paso, y deja la otra estirada.',
        'Empuja para volver al centro, y repite hacia el otro lado.',
      ],
      cue: 'Las dos plantas de los pies, enteras en el suelo.',
    },
    barbell_squat: {
      desc: 'La base de la fuerza de piernas: los muslos y la cadera mueven la carga mientras todo el tronco la mantiene estable.',
      steps: [
        'Pon los ganchos a la altura del pecho y los soportes de seguridad justo por debajo de tu posición más baja.',
        'Apoya la barra en la parte alta de la espalda, ponte de pie, da un paso atrás y coloca los pies más o menos al ancho de los hombros.',
        'Toma aire, aprieta el abdomen y dobla a la vez la cadera y las rodillas, con las rodillas en la misma dirección que las puntas de los pies.',
        'Baja todo lo que puedas con los talones apoyados y la espalda firme.',
        'Empuja hacia arriba y suelta el aire cerca del final.',
        'Avanza hasta que la barra toque los postes del rack y solo entonces bájala a los ganchos. Si una repetición se atasca, baja hasta apoyar la barra en los soportes de seguridad.',
      ],
      cue: 'La barra baja y sube encima de la mitad de los pies.',
    },
    dumbbell_goblet_squat: {
      desc: 'El peso por delante hace de contrapeso, así que a casi todo el mundo le sale una sentadilla profunda y vertical al primer intento.',
      steps: [
        'Sujeta la mancuerna en vertical contra el pecho, por un extremo, con las puntas de los pies algo hacia fuera.',
        'Baja hasta que los codos queden entre las rodillas.',
        'Sube empujando con todo el pie.',
      ],
      cue: 'La mancuerna no se separa del pecho.',
    },
    bodyweight_squat: {
      desc: 'Aquí empiezan todas las sentadillas. Cuando veinte repeticiones sean fáciles, baja más despacio o haz una pausa abajo.',
      steps: [
        'Separa los pies más o menos al ancho de los hombros y estira los brazos hacia delante.',
        'Baja la cadera todo lo que puedas con los talones apoyados.',
        'Sube hasta estirar la cadera y las rodillas.',
      ],
      cue: 'Las rodillas van hacia donde apuntan los pies.',
    },
    smith_squat: {
      desc: 'Apoyarte en una barra guiada te permite mantener el torso vertical y dirigir el trabajo a los muslos.',
      steps: [
        'Ajusta los topes, apoya la barra en la parte alta de la espalda y coloca los pies un poco por delante de ella.',
        'Desengánchala y baja al menos hasta que los muslos queden horizontales.',
        'Ponte de pie, y vuelve a enganchar la barra después de la última repetición.',
      ],
      cue: 'La cadera se queda debajo de la barra.',
    },
    kettlebell_goblet_squat: {
      desc: 'Si la sujetas por los lados del asa, la kettlebell queda justo bajo la barbilla y hace trabajar la espalda alta junto con las piernas.',
      steps: [
        'Sube la kettlebell al esternón, con una mano a cada lado del asa.',
        'Baja la cadera entre los talones y aguanta ahí una respiración.',
        'Ponte de pie sin que el pecho se incline hacia delante.',
      ],
      cue: 'Los codos cuelgan hacia abajo, no hacia los lados.',
    },
    barbell_front_squat: {
      desc: 'Llevar la barra por delante obliga a mantener el torso vertical. Los muslos y la espalda alta trabajan más con menos peso.',
      steps: [
        'Con los soportes de seguridad colocados, apoya la barra en la parte delantera de los hombros, con las puntas de los dedos debajo o los brazos cruzados.',
        'Levanta los codos, da un paso atrás y aprieta el abdomen.',
        'Baja en vertical y deja que las rodillas avancen.',
        'Sube guiando el movimiento con el pecho.',
      ],
      cue: 'Codos altos, sobre todo al subir.',
    },
    lever_leg_press: {
      desc: 'Te deja trabajar las piernas a fondo desde el primer día, sin equilibrio que aprender ni carga en los hombros.',
      steps: [
        'Acerca el asiento hasta que las rodillas estén dobladas más allá del ángulo recto, con los pies al ancho de los hombros.',
        'Empuja hasta que las piernas queden casi estiradas.',
        'Vuelve despacio y detente justo antes de que las placas se apoyen.',
      ],
      cue: 'Los talones no dejan de apretar la plataforma.',
    },
    leverage_leg_press: {
      desc: 'La plataforma inclinada admite más peso que ningún otro ejercicio de piernas, pero lo que cuenta es la profundidad.',
      steps: [
        'Ajusta el tope de seguridad, siéntate bien al fondo y pon los pies en el centro de la plataforma.',
        'Empuja la plataforma, suelta el seguro y baja hasta que la cadera esté a punto de despegarse.',
        'Empuja hacia arriba sin bloquear las rodillas de golpe.',
        'Pon el seguro antes de quitar los pies.',
      ],
      cue: 'Los lumbares no se despegan del respaldo.',
    },
    leverage_hack_squat: {
      desc: 'Pocos ejercicios doblan tanto las rodillas con una carga tan estable. El carro vacío ya pesa, así que pruébalo primero.',
      steps: [
        'Colócate bajo las hombreras con la espalda plana contra el carro, y ajusta el tope.',
        'Empuja con las piernas, suelta el seguro y baja mientras los talones sigan apoyados.',
        'Empuja hacia arriba, y pon el seguro al terminar.',
      ],
      cue: 'Deja que las rodillas pasen las puntas de los pies, pero con los talones apoyados.',
    },
    bodyweight_wall_sit: {
      desc: 'Da resistencia a los muslos sin ningún movimiento de las rodillas.',
      steps: [
        'Apoya la espalda en una pared y avanza con los pies sobre un suelo que no resbale.',
        'Deslízate hacia abajo hasta que los muslos queden horizontales, o quédate más arriba si ya es suficiente.',
        'Aguanta respirando con regularidad, y después deslízate hacia arriba.',
      ],
      cue: 'Nada de apoyar las manos en los muslos.',
    },
  },
}
