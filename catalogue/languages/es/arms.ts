/*
 * Supplies the Spanish wording for arm training as one constant object with no logic of its own.
 * Short family texts sit beside fuller exercise texts, and both are reached by key, so the keys
 * are the link to the rest of the program and only the strings are translation. The type import is
 * erased at compile time, which leaves this module with no runtime dependency through it. An
 * exercise entry doesn't name its family, so that relation can't be read from this data. Text
 * speaks to the reader informally, as "tú", and new strings should keep that voice.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation makes the compiler check this literal against the 'arms' area, so a change of
 * shape starts in AreaTexts, not here. Hyphenated family keys need quotes; underscored exercise
 * keys don't. Array position carries the order of steps: in barbell_skull_crusher the collars go
 * on before the bar is lifted, so reordering strings changes the instruction. Keep numbers
 * meaningful when rewording: barbell_reverse_curl says about two thirds of the usual curl, so 30
 * kg becomes roughly 20 kg. The ez and barbell skull crushers differ on purpose in their setup,
 * bench against floor, so their steps aren't interchangeable.
 */
export const arms: AreaTexts<'arms'> = {
  families: {
    'biceps-curl': 'Doblas los codos contra una carga con las palmas hacia arriba.',
    'hammer-curl': 'Un curl con los pulgares arriba, para el brazo y el antebrazo a la vez.',
    'preacher-curl': 'Un curl con los brazos apoyados en una almohadilla inclinada.',
    'wrist-curl': 'Doblas las muñecas con las palmas hacia arriba, para la cara interna del antebrazo.',
    'triceps-pushdown': 'Estiras los codos hacia abajo contra un cable.',
    'overhead-triceps-extension': 'Estiras los codos con los brazos por encima de la cabeza.',
    'skull-crusher': 'Estiras los codos, boca arriba.',
  },
  exercises: {
    dumbbell_biceps_curl: {
      desc: 'El bíceps dobla el codo y también gira la palma hacia arriba. Con mancuernas puede hacer las dos cosas.',
      steps: [
        'Ponte de pie con las mancuernas a los lados.',
        'Súbelas hacia los hombros, girando las palmas hacia arriba cuando pasen los muslos.',
        'Baja hasta estirar los brazos por completo.',
      ],
      cue: 'Los codos no se separan de los costados.',
    },
    barbell_biceps_curl: {
      desc: 'El curl más pesado y el más fácil de medir de un mes a otro, siempre que lo hagas limpio.',
      steps: [
        'Sujeta la barra con agarre supino al ancho de los hombros y aprieta los glúteos.',
        'Dobla los codos hasta que la barra llegue a la parte alta del pecho.',
        'Bájala contando hasta dos.',
      ],
      cue: 'Si tienes que balancear la espalda, la barra pesa demasiado.',
    },
    ez_biceps_curl: {
      desc: 'Las curvas de la barra dejan las muñecas en diagonal, un alivio si la barra recta te carga los antebrazos.',
      steps: [
        'Agarra la barra por las curvas exteriores, con las palmas hacia arriba.',
        'Súbela sin levantar los hombros.',
        'Estira los brazos despacio.',
      ],
      cue: 'Los nudillos, en línea con los antebrazos.',
    },
    cable_biceps_curl: {
      desc: 'No hay punto de descanso ni arriba ni abajo, y con el pasador bajas el peso en un momento entre series.',
      steps: [
        'Toma la barra de la polea baja y colócate medio paso atrás.',
        'Súbela hacia los hombros y aprieta.',
        'Bájala sin que las placas se apoyen.',
      ],
      cue: 'No dejes que la polea te arrastre los hombros hacia delante.',
    },
    dumbbell_incline_biceps_curl: {
      desc: 'Con los brazos colgando por detrás del cuerpo, el bíceps empieza muy estirado. Usa menos peso que de pie.',
      steps: [
        'Recuéstate en un banco a unos 60 grados y deja colgar los brazos.',
        'Sube las mancuernas con las palmas hacia delante.',
        'Baja con suavidad hasta notar el estiramiento.',
      ],
      cue: 'Deja los codos quietos, apuntando al suelo.',
    },
    band_biceps_curl: {
      desc: 'Fácil abajo y difícil arriba. Va bien para series largas cuando viajas, o para codos que necesitan una semana tranquila.',
      steps: [
        'Pisa el centro de una banda en buen estado, con un extremo en cada mano.',
        'Sube las manos hasta los hombros.',
        'Baja despacio, y separa más los pies si quieres más resistencia.',
      ],
      cue: 'Nunca dejes que la banda te baje los brazos de golpe.',
    },
    dumbbell_hammer_curl: {
      desc: 'Lleva el trabajo al músculo que está debajo del bíceps y a la parte alta del antebrazo, que dan grosor al brazo.',
      steps: [
        'Sostén las mancuernas con las palmas hacia los muslos.',
        'Súbelas a los hombros sin girar las manos.',
        'Bájalas del todo, a la vez o por turnos.',
      ],
      cue: 'Muñecas firmes, como si de verdad sujetaras un martillo.',
    },
    plate_hammer_curl: {
      desc: 'Sujetar un disco por los bordes te da el agarre con los pulgares arriba sin mancuernas, y hace trabajar también los dedos.',
      steps: [
        'Agarra un disco por los dos lados y déjalo colgar delante de los muslos.',
        'Dobla los codos hasta que el borde superior se acerque a la barbilla.',
        'Bájalo hasta estirar los brazos.',
      ],
      cue: 'Aprieta fuerte el borde del disco durante toda la serie.',
    },
    ez_preacher_curl: {
      desc: 'El apoyo pone el punto más duro cerca de abajo, con el brazo casi estirado. Premia más la paciencia que el peso.',
      steps: [
        'Ajusta el asiento para que el borde superior del apoyo quede en las axilas.',
        'Baja la barra despacio hasta que los brazos estén casi estirados.',
        'Súbela de nuevo y detente antes de que los antebrazos queden verticales.',
      ],
      cue: 'Frena más cuanto más se estiran los brazos, y nunca rebotes.',
    },
    lever_preacher_curl: {
      desc: 'La máquina mantiene la resistencia hasta arriba, y no hay ninguna barra que rescatar si la última repetición se atasca.',
      steps: [
        'Pon los codos en línea con el eje de la máquina.',
        'Lleva los agarres hacia los hombros.',
        'Déjalos volver despacio hasta que los brazos estén casi estirados.',
      ],
      cue: 'No te levantes del asiento ni despegues los codos del apoyo.',
    },
    dumbbell_concentration_curl: {
      desc: 'Tu propio muslo hace de apoyo, y un solo brazo recibe toda la atención.',
      steps: [
        'Siéntate con las rodillas separadas y apoya la parte de atrás del brazo en la cara interna del muslo.',
        'Sube la mancuerna hacia el hombro.',
        'Baja hasta estirar el brazo, y cambia de lado después de la serie.',
      ],
      cue: 'Arriba, termina girando el meñique hacia el techo.',
    },
    barbell_reverse_curl: {
      desc: 'Con las palmas hacia abajo, el bíceps pierde ventaja y el trabajo pasa al antebrazo. Cuenta con unos dos tercios de tu curl habitual.',
      steps: [
        'Sujeta la barra con agarre prono al ancho de los hombros.',
        'Súbela al pecho con los codos a los lados del cuerpo.',
        'Bájala despacio.',
      ],
      cue: 'Que la barra no te doble las muñecas hacia abajo.',
    },
    dumbbell_wrist_curl: {
      desc: 'Desarrolla la parte carnosa e interna del antebrazo. El movimiento es corto, así que pide muchas repeticiones.',
      steps: [
        'Siéntate con los antebrazos sobre los muslos, las palmas hacia arriba y las manos más allá de las rodillas.',
        'Deja que las mancuernas doblen las muñecas hacia atrás.',
        'Súbelas todo lo que puedas, solo con las muñecas.',
      ],
      cue: 'Los antebrazos, pegados a los muslos.',
    },
    barbell_wrist_curl: {
      desc: 'Dejar que la barra ruede hasta los dedos añade trabajo de agarre al movimiento de la muñeca.',
      steps: [
        'Siéntate y apoya los antebrazos en los muslos, con la barra en agarre supino.',
        'Bájala y deja que ruede hacia las puntas de los dedos.',
        'Cierra las manos y después dobla las muñecas hacia arriba.',
      ],
      cue: 'Abre los dedos solo hasta donde controles la barra.',
    },
    dumbbell_wrist_extension: {
      desc: 'Fortalece el dorso del antebrazo, que da firmeza a la muñeca cada vez que agarras algo. Necesita muy poco peso.',
      steps: [
        'Siéntate con una mancuerna en cada mano y los antebrazos sobre los muslos, las palmas hacia abajo y las manos más allá de las rodillas.',
        'Levanta los nudillos hacia el techo.',
        'Tarda tres segundos en bajarlos.',
      ],
      cue: 'Sujeta la mancuerna sin apretar y mueve solo la muñeca.',
    },
    bodyweight_dead_hang: {
      desc: 'El simple hecho de no soltarte mejora el agarre para las dominadas y el peso muerto, y estira los hombros a fondo.',
      steps: [
        'Súbete a un apoyo y toma la barra con agarre prono, rodeándola con los pulgares.',
        'Pasa el peso poco a poco a las manos y respira con calma.',
        'Vuelve a apoyar los pies antes de que los dedos se abran solos.',
      ],
      cue: 'Aprieta la barra en vez de solo engancharte a ella.',
    },
    cable_triceps_pushdown: {
      desc: 'El tríceps forma la mayor parte del brazo, y esta es la manera más directa de cargarlo.',
      steps: [
        'Toma la barra de la polea alta y pega los codos al cuerpo.',
        'Empújala hacia abajo hasta estirar los brazos del todo.',
        'Deja que suba hasta la altura del pecho sin mover la parte alta de los brazos.',
      ],
      cue: 'Solo se mueven los antebrazos.',
    },
    cable_rope_triceps_pushdown: {
      desc: 'Con la cuerda, las manos pasan por los lados de los muslos y los codos se estiran del todo, con algo menos de peso que con la barra.',
      steps: [
        'Sujeta la cuerda justo por encima de los nudos e inclínate un poco hacia delante.',
        'Estira los brazos y separa las manos abajo.',
        'Vuelve a juntarlas al subir.',
      ],
      cue: 'Abajo, quédate un instante con los codos estirados.',
    },
    dumbbell_overhead_triceps_extension: {
      desc: 'Con los brazos en alto se estira la cabeza larga del tríceps, la parte que menos trabaja en los ejercicios de empuje.',
      steps: [
        'Comprueba que los discos estén bien apretados, sostén un extremo de la mancuerna con las dos manos por debajo y súbela por encima de la cabeza.',
        'Dobla los codos para bajarla por detrás del cuello.',
        'Estira los brazos sin arquear la espalda.',
      ],
      cue: 'Los codos apuntan hacia delante y hacia arriba.',
    },
    cable_overhead_triceps_extension: {
      desc: 'Resistencia constante en el estiramiento más profundo, y nada pesado colgando sobre la cabeza.',
      steps: [
        'Toma la cuerda a la altura de los hombros, ponte de espaldas a la máquina y llévala detrás del cuello.',
        'Da un paso adelante, con un pie delante del otro, e inclínate alejándote de la máquina.',
        'Estira los brazos hasta que las manos pasen la frente, y después deja que se doblen del todo.',
      ],
      cue: 'La parte alta de los brazos se queda junto a las orejas.',
    },
    plate_overhead_triceps_extension: {
      desc: 'Un disco queda plano detrás de la cabeza y deja las manos a una distancia cómoda.',
      steps: [
        'Sujeta el disco por los dos bordes y levántalo por encima de la cabeza.',
        'Bájalo por detrás de la cabeza hasta donde te lo permitan los codos.',
        'Súbelo de nuevo hasta estirar los brazos.',
      ],
      cue: 'Aprieta el abdomen antes de cada bajada.',
    },
    ez_skull_crusher: {
      desc: 'Trabajo pesado de tríceps que se nota al final del press de banca. La barra baja por detrás de la cabeza, no hacia la frente.',
      steps: [
        'Pon los cierres, acuéstate en un banco y sostén la barra encima de los hombros por las curvas interiores.',
        'Inclina los brazos un poco hacia la cabeza y dobla los codos hasta que la barra pase la coronilla.',
        'Estira de nuevo los brazos, y acaba la serie cuando aún te quede una repetición.',
      ],
      cue: 'Que los codos no se abran más que los hombros.',
    },
    dumbbell_skull_crusher: {
      desc: 'Los pesos pasan a los lados de la cabeza y puedes dejarlos en cualquier momento. Es la versión más segura para aprender.',
      steps: [
        'Boca arriba en el suelo, sostén las mancuernas encima de los hombros con las palmas enfrentadas.',
        'Dobla los codos hasta que los pesos queden junto a las orejas.',
        'Vuelve a estirar los brazos.',
      ],
      cue: 'Congela la parte alta de los brazos y dobla solo los codos.',
    },
    barbell_skull_crusher: {
      desc: 'En el suelo y con barra recta, cada repetición acaba donde puedes dejar el peso sin peligro. Aquí hasta la barra vacía pesa, así que empieza con una ligera.',
      steps: [
        'Pon los cierres, siéntate en el suelo con la barra sobre los muslos y las manos al ancho de los hombros, échate hacia atrás y empújala hasta tenerla encima de los hombros.',
        'Dobla los codos y bájala hasta el suelo por detrás de la cabeza.',
        'Tras esa breve parada, estira los brazos, y acaba la serie cuando aún te quede una repetición.',
      ],
      cue: 'Lleva la barra más allá de la cabeza, nunca hacia la cara.',
    },
    dumbbell_triceps_kickback: {
      desc: 'Toda la dificultad está en los últimos grados. Una mancuerna ligera y una pausa de verdad son la clave.',
      steps: [
        'Apóyate en una mano con la espalda horizontal. Con la mancuerna en la otra, sube el codo hasta el costado.',
        'Estira ese brazo hacia atrás y aguanta.',
        'Vuelve a doblarlo hasta el ángulo recto; cambia de brazo después de la serie.',
      ],
      cue: 'Que el codo no se caiga cuando llegue el cansancio.',
    },
    bodyweight_bench_dip: {
      desc: 'Tríceps en cualquier banco, escalón o silla que esté contra una pared. No bajes mucho, porque la profundidad castiga la parte frontal del hombro.',
      steps: [
        'Agarra el borde a los lados de la cadera y saca la cadera hacia delante, con las rodillas dobladas.',
        'Baja hasta que los codos se acerquen al ángulo recto.',
        'Empuja hacia arriba con las manos más que con los pies.',
      ],
      cue: 'Baja con la espalda rozando el borde.',
    },
  },
}
