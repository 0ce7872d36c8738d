/*
 * Holds the Spanish wording for the pushing exercises: chest presses and flies, overhead presses,
 * push-ups, dips and shoulder raises. Everything sits in one constant object that is built when
 * the module loads and does no work afterwards. Short family sentences describe a movement in
 * general, and the exercise entries then give the details for one piece of equipment or body
 * position. Both levels address the reader informally as "tú", so new sentences need the same form
 * to read as one voice. The upright rows are grouped here although the weight is pulled upwards,
 * so look for them in this area.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation makes the compiler check this literal against the push variant of the shared
 * type, so a misspelled field such as "step" is caught at build time if the type does not allow
 * it. Lists run from three to six steps, so their length is not fixed: barbell_bench_press needs
 * six, with the safety supports set before lying down and the elbows locked before the bar returns
 * to the hooks. Load wording differs by exercise: assisted_dip says less weight on the stack means
 * progress, whereas weighted_dip logs only the added weight. Swapping those sentences would
 * reverse the meaning of a user's numbers.
 */
export const push: AreaTexts<'push'> = {
  families: {
    'bench-press': 'Empujas un peso desde el pecho, boca arriba en un banco plano.',
    'incline-press': 'Empujas con el respaldo levantado, y la parte alta del pecho trabaja más.',
    'chest-press': 'En un asiento, empujas los agarres hacia delante por un recorrido guiado.',
    'chest-fly': 'Juntas los brazos casi estirados delante del pecho.',
    'overhead-press': 'Empujas un peso desde los hombros hasta estirar los brazos por encima de la cabeza.',
    'push-up': 'Empujas el cuerpo desde el suelo, recto como una tabla.',
    dip: 'Bajas el cuerpo entre dos barras paralelas y vuelves a subir.',
    'lateral-raise': 'Levantas los brazos hacia los lados, para la parte lateral del hombro.',
    'front-raise': 'Levantas los brazos hacia delante, para la parte frontal del hombro.',
    'upright-row': 'Subes un peso pegado al cuerpo, con los codos siempre más altos que las manos.',
  },
  exercises: {
    barbell_bench_press: {
      desc: 'La prueba clásica de fuerza del tren superior. Con barra empujas más que con nada, y puedes añadir peso poco a poco.',
      steps: [
        'Pon los soportes de seguridad algo más bajos que el pecho elevado, pero más altos que el cuello, o pide a alguien que te asista.',
        'Acuéstate con los ojos bajo la barra, los pies firmes en el suelo y los omóplatos hacia atrás y hacia abajo.',
        'Agarra la barra con las manos algo más separadas que los hombros, rodéala con los pulgares, sácala de los ganchos y llévala encima del pecho.',
        'Bájala a la parte baja del pecho con los antebrazos verticales.',
        'Empuja hacia arriba y un poco hacia la cabeza, hasta estirar los brazos.',
        'Bloquea los codos antes de llevar la barra a los ganchos.',
      ],
      cue: 'Clava los omóplatos en el banco y no los muevas en toda la serie.',
    },
    dumbbell_bench_press: {
      desc: 'Cada brazo lleva su peso y encuentra su propio camino. El pecho se estira a fondo y la mayoría de los hombros lo agradece.',
      steps: [
        'Siéntate con las mancuernas sobre los muslos, échate hacia atrás y llévalas encima del pecho.',
        'Bájalas a los lados del pecho, con los codos a unos 45 grados del cuerpo.',
        'Empuja hacia arriba hasta estirar los brazos.',
        'Tras la última repetición, acerca las rodillas a las mancuernas y balancéate hasta volver a sentarte.',
      ],
      cue: 'Cada muñeca, siempre justo encima de su codo.',
    },
    barbell_close_grip_bench_press: {
      desc: 'Con las manos más juntas, los codos se doblan más y el tríceps tiene su propio press pesado.',
      steps: [
        'Ajusta los soportes de seguridad y agarra la barra al ancho de los hombros, nunca más estrecho.',
        'Bájala hasta la base del esternón con los codos cerca del cuerpo.',
        'Empuja hacia arriba hasta estirar los codos por completo.',
      ],
      cue: 'Al bajar, deja que los brazos rocen las costillas.',
    },
    smith_bench_press: {
      desc: 'Los rieles se ocupan del equilibrio. Puedes concentrarte en el pecho y esforzarte a fondo sin que nadie te asista.',
      steps: [
        'Coloca el banco para que la barra llegue a la parte baja del pecho, y pon los topes de modo que la detengan justo por encima de él.',
        'Agarra la barra con las manos algo más separadas que los hombros y gírala para soltar los ganchos.',
        'Bájala con control y empuja hasta estirar los brazos.',
        'Vuelve a enganchar la barra antes de soltarla.',
      ],
      cue: 'Si notas un pinchazo en los hombros, mueve el banco, no los codos.',
    },
    dumbbell_incline_press: {
      desc: 'Un favorito para llenar el pecho por debajo de las clavículas. Basta poca inclinación; con mucha, se convierte en un press de hombros.',
      steps: [
        'Pon el respaldo a unos 30 grados y ayúdate con las rodillas para subir las mancuernas.',
        'Bájalas a los lados de la parte alta del pecho.',
        'Empújalas hasta tenerlas encima de los hombros, sin que choquen entre sí.',
      ],
      cue: 'Saca pecho también mientras bajan las mancuernas.',
    },
    barbell_incline_press: {
      desc: 'Un press pesado a medio camino entre el press de banca y el militar. Cuenta con levantar algo menos que en el banco plano.',
      steps: [
        'Pon el banco a unos 30 grados dentro del rack, con los soportes de seguridad colocados.',
        'Junta los omóplatos, saca la barra y llévala encima de los hombros.',
        'Bájala hasta unos centímetros por debajo de las clavículas.',
        'Empuja recto hacia arriba sin despegar la cadera del asiento.',
      ],
      cue: 'Los codos van debajo de la barra todo el recorrido.',
    },
    lever_chest_press: {
      desc: 'Una máquina fácil de aprender y segura para acercarte al fallo. Sirve igual de bien como primer ejercicio de pecho que como último.',
      steps: [
        'Ajusta el asiento para que los agarres queden a la altura del centro del pecho.',
        'Apoya bien la espalda en el respaldo y empuja hasta estirar los brazos.',
        'Vuelve hasta notar que el pecho se estira, sin que las placas lleguen a apoyarse.',
      ],
      cue: 'Aunque las manos se alejen, los hombros se quedan en el respaldo.',
    },
    leverage_chest_press: {
      desc: 'Dos palancas independientes impiden que el lado fuerte haga el trabajo del otro, con la estabilidad de una máquina.',
      steps: [
        'Carga lo mismo en los dos lados y ajusta el asiento para que los agarres queden a media altura del pecho.',
        'Afirma los pies y empuja los dos agarres hacia delante a la vez.',
        'Vuelve despacio y detente justo antes de los topes.',
      ],
      cue: 'Que el brazo más débil marque el ritmo.',
    },
    dumbbell_floor_press: {
      desc: 'Un press de pecho con mancuernas que no necesita banco. El suelo acorta la bajada, cuida los hombros y exige más al tríceps.',
      steps: [
        'Siéntate en el suelo con las mancuernas sobre los muslos y échate hacia atrás hasta quedar boca arriba, con las rodillas dobladas.',
        'Empuja las mancuernas hasta estirar los brazos encima del pecho.',
        'Baja hasta que la parte alta de los brazos toque apenas el suelo, haz una pausa y vuelve a empujar.',
      ],
      cue: 'Posa los codos con suavidad, como si el suelo fuera de vidrio.',
    },
    dumbbell_chest_fly: {
      desc: 'Cuesta más justo donde el pecho está más estirado, así que con poco peso se llega lejos.',
      steps: [
        'Acuéstate en un banco y sostén las mancuernas encima del pecho, con las palmas enfrentadas y los codos un poco doblados.',
        'Abre los brazos en un arco amplio hasta que los pesos queden más o menos a la altura del pecho.',
        'Vuelve a juntarlos por el mismo arco.',
      ],
      cue: 'No cambies el ángulo de los codos, como si abrazaras un barril.',
    },
    cable_chest_fly: {
      desc: 'Los cables siguen tirando hacia fuera cuando las manos se juntan. El pecho no descansa en ningún punto del arco.',
      steps: [
        'Pon las dos poleas a la altura de los hombros, toma los agarres y da un paso adelante, con un pie delante del otro.',
        'Lleva las manos en arco hasta juntarlas delante del pecho.',
        'Deja que se abran despacio hasta notar que el pecho se estira.',
      ],
      cue: 'Piensa en juntar los codos, no las manos.',
    },
    lever_chest_fly: {
      desc: 'La forma más sencilla de cansar el pecho sin que el tríceps se rinda antes.',
      steps: [
        'Ajusta el asiento para que las manos queden algo por debajo de los hombros, y los brazos de la máquina para empezar con un estiramiento suave.',
        'Junta los agarres delante de ti y aguanta un momento.',
        'Abre despacio con la espalda contra el respaldo.',
      ],
      cue: 'El pecho va siempre por delante de los hombros.',
    },
    dumbbell_floor_chest_fly: {
      desc: 'El suelo frena los brazos antes de que los hombros se estiren demasiado. Una variante amable para entrenar en casa.',
      steps: [
        'Acuéstate boca arriba con las rodillas dobladas y las mancuernas encima del pecho.',
        'Baja los brazos hacia los lados hasta que los codos rocen el suelo.',
        'Vuelve a juntar los pesos sin descansar.',
      ],
      cue: 'Toca el suelo, pero no te apoyes en él.',
    },
    plate_squeeze_press: {
      desc: 'El pecho trabaja apretando un disco ligero entre las palmas. Un buen final, suave con las articulaciones, cuando no hay mancuernas ni poleas.',
      steps: [
        'Boca arriba, sostén un disco ligero de canto entre las palmas, con los dedos por encima del borde.',
        'Apriétalo fuerte y súbelo despacio desde el esternón, bien lejos de la cara.',
        'Bájalo sin dejar de apretar.',
      ],
      cue: 'Aprieta el disco con más fuerza de la que usas para subirlo.',
    },
    barbell_overhead_press: {
      desc: 'Empujar de pie, sin impulso, da hombros fuertes y un tronco capaz de sostenerlos. Aquí se progresa a pasos pequeños.',
      steps: [
        'Toma la barra del rack a la altura de las clavículas, con las manos justo por fuera de los hombros.',
        'Aprieta los glúteos y el abdomen, y mete la barbilla para dejar paso a la barra.',
        'Empuja recto hacia arriba y lleva la cabeza hacia delante cuando la barra la haya pasado.',
        'Baja con control hasta las clavículas.',
      ],
      cue: 'Termina con la barra encima de la mitad de los pies, sin echarte hacia atrás.',
    },
    dumbbell_overhead_press: {
      desc: 'Solo necesita un poco de espacio, y puedes girar las manos como más les guste a tus hombros.',
      steps: [
        'De pie, con los pies al ancho de la cadera, sostén las mancuernas junto a los hombros y los codos algo por delante.',
        'Empuja hacia arriba hasta que los brazos queden junto a las orejas.',
        'Baja hasta la altura de la barbilla sin mover las piernas.',
      ],
      cue: 'Que las costillas no suban con los brazos.',
    },
    dumbbell_seated_overhead_press: {
      desc: 'El respaldo te quita el trabajo de equilibrio, y solo los hombros deciden cuándo se acaba la serie.',
      steps: [
        'Pon el respaldo una posición antes de la vertical.',
        'Sube las mancuernas de los muslos a los hombros con un impulso de la rodilla, una tras otra.',
        'Empújalas por encima de la cabeza y bájalas hasta que queden por debajo de las orejas.',
      ],
      cue: 'Pega la cadera al fondo del asiento.',
    },
    lever_overhead_press: {
      desc: 'No hay pesos que colocar con esfuerzo, así que toda tu energía va a las repeticiones.',
      steps: [
        'Sube el asiento hasta que los agarres empiecen a la altura de los hombros.',
        'Elige el agarre más cómodo y empuja hacia arriba.',
        'Baja despacio y vuelve a subir justo antes de que las placas se apoyen.',
      ],
      cue: 'Deja los codos justo debajo de los agarres.',
    },
    dumbbell_arnold_press: {
      desc: 'Un giro de los brazos al subir alarga el press y hace trabajar la parte frontal del hombro desde más abajo.',
      steps: [
        'Siéntate con la espalda recta y las mancuernas delante de la barbilla, con las palmas hacia ti.',
        'Abre los codos y empuja, girando las palmas hacia delante mientras los pesos suben.',
        'Deshaz el giro al bajar.',
      ],
      cue: 'Gira y empuja en un solo movimiento, sin cortes.',
    },
    landmine_angled_press: {
      desc: 'La barra sube en diagonal, hacia arriba y hacia delante. Suele sentar bien a los hombros que no toleran empujar en vertical.',
      steps: [
        'Apoya una rodilla en el suelo y sostén el extremo de la barra junto al hombro de ese mismo lado.',
        'Empuja hacia arriba y hacia delante, inclinándote un poco al final.',
        'Bájala hasta el hombro, y cambia de lado después de la última repetición.',
      ],
      cue: 'Deja que el omóplato acompañe a la barra hacia delante.',
    },
    bodyweight_pike_push_up: {
      desc: 'Con la cadera alta, la flexión se convierte en un press de hombros. Si en el suelo cuesta demasiado, empieza con poco recorrido y las manos en un escalón.',
      steps: [
        'Desde la plancha, acerca los pies a las manos hasta formar una V invertida; dobla las rodillas si lo necesitas.',
        'Baja la coronilla hacia un punto situado algo por delante de las manos.',
        'Empuja hacia arriba y hacia atrás hasta que los brazos queden en línea con el torso.',
      ],
      cue: 'La cadera se queda en alto toda la repetición.',
    },
    bodyweight_push_up: {
      desc: 'El ejercicio de pecho que siempre llevas contigo. Levantas unos dos tercios de tu peso y, mientras tanto, el tronco aprende a mantenerse firme.',
      steps: [
        'Pon las manos justo por fuera de los hombros y lleva los pies atrás hasta la plancha.',
        'Baja el pecho casi hasta el suelo, con los codos en diagonal hacia atrás.',
        'Empuja el suelo hasta estirar los brazos.',
      ],
      cue: 'El pecho y la cadera bajan juntos y suben juntos.',
    },
    bodyweight_kneeling_push_up: {
      desc: 'Con las rodillas apoyadas pesas menos, lo justo para practicar repeticiones completas y profundas antes de pasar a las puntas de los pies.',
      steps: [
        'Apoya las rodillas en algo blando y avanza con las manos hasta quedar en línea recta de las rodillas a la cabeza.',
        'Dobla los codos hasta que el pecho casi toque el suelo entre las manos.',
        'Vuelve a subir sin doblar la cadera.',
      ],
      cue: 'Aprieta los glúteos para que la cadera suba y baje contigo.',
    },
    bodyweight_decline_push_up: {
      desc: 'Con los pies en alto, más peso cae sobre las manos y la parte alta del pecho. El siguiente paso cuando las flexiones normales ya son fáciles.',
      steps: [
        'Apoya las puntas de los pies en un banco estable y pon las manos bajo los hombros.',
        'Baja hasta que la cara quede justo por encima del suelo.',
        'Empuja hacia arriba con el cuerpo en una sola línea.',
      ],
      cue: 'Mete las costillas para que los lumbares no se hundan.',
    },
    bodyweight_incline_push_up: {
      desc: 'Con las manos en una mesa firme, un escalón o un sofá, la altura decide la dificultad. Cuanto más bajo el apoyo, más cuesta.',
      steps: [
        'Apoya las manos en un borde que no pueda deslizarse, un poco más separadas que los hombros.',
        'Lleva los pies hacia atrás hasta que el cuerpo quede recto.',
        'Acerca la parte baja del pecho al borde y vuelve a empujar.',
      ],
      cue: 'Llega al borde con el pecho, no con la barbilla.',
    },
    bodyweight_diamond_push_up: {
      desc: 'Con las manos juntas, es el trabajo de tríceps más duro que puedes hacer sin nada más que el suelo.',
      steps: [
        'Pon las manos bajo el esternón con los pulgares casi tocándose; sepáralas si te molestan las muñecas.',
        'Baja el pecho hacia las manos con los codos apuntando hacia atrás.',
        'Empuja hasta estirar los brazos por completo.',
      ],
      cue: 'Manda los codos hacia los pies, no hacia los lados.',
    },
    bodyweight_dip: {
      desc: 'Todo tu peso sobre el pecho y el tríceps. Si te inclinas hacia delante, trabaja más el pecho; si te mantienes vertical, los brazos.',
      steps: [
        'Sube hasta quedar con los brazos estirados y aleja los hombros de las orejas.',
        'Inclínate un poco hacia delante y baja hasta que la parte alta de los brazos quede horizontal, o hasta donde los hombros lo permitan sin molestias.',
        'Empuja hacia arriba sin balancear las piernas.',
      ],
      cue: 'Baja despacio y nunca rebotes abajo.',
    },
    assisted_dip: {
      desc: 'Un contrapeso carga con una parte de ti mientras aprendes el movimiento. Aquí, menos peso en las placas significa progreso.',
      steps: [
        'Elige la asistencia y sujeta los agarres antes de poner las rodillas en la plataforma.',
        'Dobla los codos más o menos hasta el ángulo recto.',
        'Empuja hacia arriba. Al terminar, bájate con la plataforma arriba del todo, un pie tras otro.',
      ],
      cue: 'Crece hacia arriba en vez de hundirte entre los hombros.',
    },
    weighted_dip: {
      desc: 'Cuando doce fondos limpios ya son rutina, un cinturón los convierte de nuevo en trabajo de fuerza. Registra solo el peso que añades.',
      steps: [
        'Cuelga el disco de una cadena corta y sujétalo entre los muslos.',
        'Sube hasta quedar con los brazos estirados y espera a que la carga deje de moverse.',
        'Baja tanto como lo harías sin peso y empuja hacia arriba.',
      ],
      cue: 'Añade peso solo mientras sigas bajando hasta el mismo punto.',
    },
    dumbbell_lateral_raise: {
      desc: 'El ejercicio para unos hombros más anchos. Los ejercicios de empuje trabajan poco la parte lateral del hombro, y esto lo compensa con muy poco peso.',
      steps: [
        'De pie, sostén unas mancuernas ligeras a los lados del cuerpo, con los codos un poco doblados.',
        'Levanta los brazos hacia los lados y algo hacia delante, hasta la altura de los hombros.',
        'Tarda el doble en bajarlos.',
      ],
      cue: 'Busca las paredes con las manos, no el techo.',
    },
    cable_lateral_raise: {
      desc: 'El cable tira cruzando el cuerpo y carga la parte baja del recorrido, donde una mancuerna casi no pesa.',
      steps: [
        'Ponte de lado a una polea baja y toma el agarre con la mano más alejada.',
        'Levanta el brazo hacia fuera hasta la altura del hombro.',
        'Bájalo hasta que la mano quede delante de la cadera; cambia de lado después de la serie.',
      ],
      cue: 'El torso, tan quieto como la torre de poleas que tienes al lado.',
    },
    lever_lateral_raise: {
      desc: 'Las almohadillas sobre los brazos eliminan el agarre y el balanceo, así que cada repetición sale tan limpia como la primera.',
      steps: [
        'Ajusta el asiento hasta que los hombros queden en línea con los ejes de la máquina.',
        'Empuja las almohadillas hacia fuera y hacia arriba hasta que los brazos queden horizontales.',
        'Bájalas sin que las placas se apoyen.',
      ],
      cue: 'Levanta con los codos y deja las manos sueltas.',
    },
    plate_lateral_raise: {
      desc: 'Un disco pequeño hace de mancuerna en un gimnasio donde solo hay barra.',
      steps: [
        'Sujeta un disco por el borde o por la ranura y apoya la otra mano en la cadera.',
        'Levántalo hacia el lado hasta que el brazo quede horizontal.',
        'Bájalo despacio, termina la serie y cambia de mano.',
      ],
      cue: 'Acaba la serie cuando necesites un golpe de cadera para arrancar el disco.',
    },
    dumbbell_front_raise: {
      desc: 'Trabajo directo para la parte frontal del hombro, útil sobre todo en semanas con poco trabajo de empuje.',
      steps: [
        'Sostén las mancuernas delante de los muslos, con las palmas hacia abajo o enfrentadas.',
        'Levántalas hacia delante hasta la altura de los hombros, con los brazos casi estirados.',
        'Bájalas y detente del todo antes de la siguiente repetición.',
      ],
      cue: 'No te eches atrás para ayudar al peso a subir.',
    },
    plate_front_raise: {
      desc: 'Las dos manos comparten un disco con los pulgares arriba, en un agarre cómodo para la mayoría de los hombros.',
      steps: [
        'Agarra el disco como un volante y aprieta el abdomen.',
        'Levántalo hasta que puedas mirar por el agujero.',
        'Llévalo despacio de vuelta a los muslos.',
      ],
      cue: 'Cuello largo y hombros lejos de las orejas.',
    },
    barbell_upright_row: {
      desc: 'Trabaja a la vez la parte lateral del hombro y el trapecio superior. Un agarre ancho y una altura moderada lo hacen más cómodo.',
      steps: [
        'Sostén la barra contra los muslos, con las manos separadas al menos el ancho de los hombros.',
        'Lleva los codos hacia fuera y hacia arriba hasta que la barra llegue a la parte baja del pecho.',
        'Bájala pegada al cuerpo, y acorta el recorrido si notas un pinchazo.',
      ],
      cue: 'Los codos no necesitan pasar de la altura de los hombros.',
    },
    dumbbell_upright_row: {
      desc: 'Las manos pueden separarse mientras suben, y eso es más amable con las muñecas que una barra.',
      steps: [
        'Empieza con las mancuernas delante de los muslos.',
        'Lleva los codos hacia fuera y hacia arriba hasta que las mancuernas lleguen a la altura del pecho.',
        'Bájalas por el mismo camino.',
      ],
      cue: 'Los codos van siempre más altos que las manos.',
    },
    bodyweight_y_raise: {
      desc: 'El peso de tus brazos basta para los músculos pequeños que guían los omóplatos cuando levantas las manos.',
      steps: [
        'Acuéstate boca abajo con los brazos por encima de la cabeza en forma de Y y los pulgares hacia arriba.',
        'Despega los brazos del suelo sin levantar la frente.',
        'Aguanta dos segundos y baja con suavidad.',
      ],
      cue: 'Al subir, desliza los omóplatos hacia los bolsillos de atrás.',
    },
  },
}
