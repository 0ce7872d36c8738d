/*
 * Supplies the Spanish wording for the pulling part of an exercise catalogue, covering back, rear
 * shoulder, trapezius and neck work. It is pure data with no functions: one exported object holds
 * a one-sentence explanation per movement family and a fuller entry per exercise. Each exercise
 * entry pairs a description with an ordered list of instructions and a single closing cue, so a
 * reader moves from why, to how, to what to keep in mind. The two groups are joined only by
 * sitting in the same object, since an exercise entry names no family. The import is type-only and
 * erased on compilation, so loading this module runs nothing from the language source.
 */
import type { AreaTexts } from '../language-source'

/**
 * Keys are identifiers, not text: translate values only, because a renamed key no longer matches
 * lookups by the old name. Family keys use hyphens and so need quotes, while exercise keys use
 * underscores. Array position in steps is the order of execution, so sentences cannot be shuffled:
 * bodyweight_neck_hold goes forehead, back of the head, left, then right, one change per signal,
 * giving four positions. One-sided entries such as dumbbell_one_arm_row put the change of side
 * after the set, not after each repetition. weighted_pull_up tells the user to log the plates
 * without body weight, which affects the numbers they enter.
 */
export const pull: AreaTexts<'pull'> = {
  families: {
    'pull-up': 'Subes el cuerpo hasta una barra con las palmas hacia delante.',
    'lat-pulldown': 'Tiras de una barra o de unos agarres desde arriba hasta el pecho.',
    pullover: 'Boca arriba, llevas un peso desde detrás de la cabeza hasta encima del pecho.',
    'reverse-fly': 'Abres los brazos hacia fuera y hacia atrás, para la parte posterior del hombro.',
    'bent-over-row': 'Tiras de un peso hacia el cuerpo con el torso inclinado desde la cadera.',
    'seated-row': 'Con la espalda recta en un asiento, tiras de los agarres hacia el cuerpo.',
    'chest-supported-row': 'Remas con el torso apoyado en un respaldo.',
    shrug: 'Subes los hombros hacia las orejas contra una carga.',
  },
  exercises: {
    bodyweight_inverted_row: {
      desc: 'Una flexión al revés y un buen paso hacia las dominadas. Cuanto más alta la barra, más fácil.',
      steps: [
        'Coloca una barra a la altura de la cadera, de modo que al tirar la aprietes contra los ganchos.',
        'Cuélgate debajo con los talones en el suelo y el cuerpo recto.',
        'Lleva el pecho a la barra y baja hasta estirar los brazos.',
      ],
      cue: 'Sostén la cadera arriba, como en una plancha.',
    },
    bodyweight_table_row: {
      desc: 'Una mesa de comedor sólida es todo lo que hace falta para entrenar bien la espalda en casa.',
      steps: [
        'Comprueba que la mesa aguante tu peso sin volcar; nunca uses una de vidrio, plegable o de una sola pata.',
        'Acuéstate boca arriba con las piernas bajo la mesa y el pecho bajo el borde, y agárralo al ancho de los hombros.',
        'Levanta la cadera y lleva el pecho hacia el tablero.',
        'Baja despacio, y dobla las rodillas si te cuesta demasiado.',
      ],
      cue: 'Tira con suavidad para que la mesa no se mueva.',
    },
    bodyweight_doorway_row: {
      desc: 'El remo más suave de todos: sigues de pie y decides la carga según cuánto te inclinas.',
      steps: [
        'Despeja el suelo detrás de ti y comprueba que el marco esté firme y que puedas agarrarlo bien con los dedos secos.',
        'Ponte muy cerca, con zapatos o con los pies descalzos, y agárralo con las dos manos a la altura del pecho.',
        'Inclínate hacia atrás con el cuerpo en línea recta hasta estirar los brazos.',
        'Lleva el pecho al marco, haz una pausa y vuelve a inclinarte hacia atrás.',
      ],
      cue: 'Empieza cada tirón llevando los hombros hacia atrás.',
    },
    bodyweight_pull_up: {
      desc: 'La medida de la fuerza en relación con tu peso, y uno de los mejores ejercicios para una espalda ancha.',
      steps: [
        'Cuélgate con agarre prono, un poco más ancho que los hombros.',
        'Baja los hombros y después tira hasta que la barbilla pase la barra.',
        'Baja hasta estirar los brazos del todo, sin patalear.',
      ],
      cue: 'Baja los codos con fuerza hacia las costillas.',
    },
    assisted_pull_up: {
      desc: 'Practica el movimiento de verdad con un peso que puedas manejar, y quita ayuda con el paso de las semanas.',
      steps: [
        'Elige la asistencia, agarra la barra y pon las rodillas en la plataforma, una tras otra.',
        'Baja hasta estirar los brazos y después sube la barbilla por encima de las manos.',
        'Termina arriba y bájate con cuidado, porque la plataforma sube sola.',
      ],
      cue: 'Tira con la espalda en vez de empujar con las rodillas.',
    },
    band_assisted_pull_up: {
      desc: 'La banda ayuda más abajo y te deja a ti la parte alta. Pasa a una más fina cuando consigas diez repeticiones.',
      steps: [
        'Sujeta a la barra una banda en buen estado y, de pie en un cajón, mete un pie en el lazo.',
        'Cruza el otro pie por encima y cuélgate sin moverte.',
        'Sube hasta que la barbilla pase la barra y baja despacio.',
        'Vuelve a ponerte de pie en el cajón antes de sacar el pie de la banda.',
      ],
      cue: 'Haz una pausa abajo para que la banda no te lance hacia arriba.',
    },
    weighted_pull_up: {
      desc: 'Con discos colgados de la cadera, las dominadas se quedan en las pocas repeticiones que dan fuerza. Registra los discos, no tu peso.',
      steps: [
        'Abrocha el cinturón y alcanza la barra desde un cajón, sin saltar.',
        'Sujeta el disco entre las piernas y sube hasta que la barbilla pase la barra.',
        'Baja con control, y vuelve a pisar el cajón al terminar.',
      ],
      cue: 'Con discos colgados, nunca te dejes caer al bajar.',
    },
    bodyweight_chin_up: {
      desc: 'Con las palmas hacia ti, el bíceps ayuda de lleno. Casi todo el mundo consigue así su primera repetición.',
      steps: [
        'Toma la barra con agarre supino al ancho de los hombros y cuélgate con las piernas juntas.',
        'Tira hasta acercar las clavículas a la barra.',
        'Estira los brazos por completo al bajar.',
      ],
      cue: 'Sube guiando con el pecho, sin estirar el cuello.',
    },
    bodyweight_scapular_pull: {
      desc: 'Los primeros centímetros de una dominada, por separado, para que los omóplatos aprendan a iniciar el movimiento.',
      steps: [
        'Cuélgate de la barra y deja que los hombros suban hacia las orejas.',
        'Con los brazos estirados, baja los hombros para que el cuerpo suba un poco.',
        'Aguanta un segundo y vuelve despacio.',
      ],
      cue: 'Los codos no se doblan; lo único que se alarga es el cuello.',
    },
    cable_lat_pulldown: {
      desc: 'Trabaja los mismos músculos que las dominadas con el peso que elijas. Sirve igual en la primera semana que en el décimo año.',
      steps: [
        'Agarra la barra con las manos más separadas que los hombros y fija los muslos bajo las almohadillas.',
        'Inclínate un poco hacia atrás y baja la barra por delante hasta la parte alta del pecho.',
        'Deja que suba hasta que los brazos y los hombros se estiren del todo.',
      ],
      cue: 'Lleva el pecho al encuentro de la barra.',
    },
    cable_close_grip_lat_pulldown: {
      desc: 'Un agarre estrecho con las palmas enfrentadas estira más los dorsales y es suave con las muñecas y los codos.',
      steps: [
        'Engancha el agarre en V y siéntate con los brazos estirados hacia arriba.',
        'Llévalo al esternón, con los codos muy cerca del cuerpo y por delante.',
        'Acompáñalo despacio hasta arriba.',
      ],
      cue: 'Cuando los codos dejan de bajar, no tires más.',
    },
    lever_lat_pulldown: {
      desc: 'Los agarres siguen un arco fijo alrededor de la cabeza, y solo tienes que pensar en tirar.',
      steps: [
        'Ajusta el asiento para que el peso ya esté levantado cuando tengas los brazos estirados.',
        'Baja los agarres hasta los lados de los hombros.',
        'Frénalos al subir.',
      ],
      cue: 'Primero bajan los hombros y después se doblan los brazos.',
    },
    bodyweight_floor_pulldown: {
      desc: 'Una dominada en horizontal: arrastras el cuerpo por un suelo liso y los dorsales trabajan sin ninguna barra.',
      steps: [
        'Acuéstate boca abajo sobre una toalla en un suelo liso, con los brazos estirados por delante de la cabeza y las palmas aferradas al suelo.',
        'Lleva los codos hacia las costillas para que el cuerpo se deslice hacia delante.',
        'Empújate de vuelta hasta estirar los brazos.',
      ],
      cue: 'Las piernas van a remolque y no ayudan.',
    },
    dumbbell_pullover: {
      desc: 'Trabaja los dorsales desde arriba con una sola mancuerna. El suelo marca una profundidad segura; un banco permite más cuando ya tienes práctica.',
      steps: [
        'Comprueba que los discos de la mancuerna estén bien apretados. Boca arriba, sostenla con las dos manos por un extremo, encima del pecho.',
        'Bájala por detrás de la cabeza con los codos algo doblados, hasta notar que los costados se estiran.',
        'Vuelve a llevarla encima del pecho.',
      ],
      cue: 'Cuando los brazos van hacia atrás, las costillas más bajas no se levantan.',
    },
    plate_pullover: {
      desc: 'Un ejercicio de dorsales para un gimnasio con solo barra y discos, aunque todavía no te salgan las dominadas.',
      steps: [
        'Acuéstate a lo largo de un banco, con la cabeza cerca del extremo, y sostén un disco encima del pecho, bien sujeto por los dos bordes.',
        'Llévalo hacia atrás en arco hasta que los brazos queden junto a las orejas.',
        'Vuelve a llevarlo encima del pecho, tirando desde las axilas.',
      ],
      cue: 'No dejes que los codos se abran hacia los lados.',
    },
    cable_straight_arm_pulldown: {
      desc: 'Deja el bíceps totalmente fuera, y eso ayuda si en otros ejercicios de tracción lo notas todo en los brazos.',
      steps: [
        'Toma una barra en la polea alta, da un paso atrás e inclina el torso desde la cadera.',
        'Bájala en arco hasta los muslos sin mover los codos.',
        'Deja que suba hasta que los brazos queden en línea con la espalda.',
      ],
      cue: 'Dibuja con las manos el arco más grande que puedas.',
    },
    dumbbell_reverse_fly: {
      desc: 'Compensa una semana de empujes con trabajo para la parte del hombro que nunca ves en el espejo.',
      steps: [
        'Dobla un poco las rodillas e inclínate desde la cadera hasta que la espalda quede recta y casi horizontal, con los brazos colgando.',
        'Levanta las mancuernas hacia los lados hasta la altura de los hombros.',
        'Bájalas sin levantar el torso.',
      ],
      cue: 'Abre en un arco amplio; si se convierte en un remo, baja el peso.',
    },
    lever_reverse_fly: {
      desc: 'De cara al respaldo en la máquina de aperturas, la parte posterior del hombro recibe una resistencia constante y los lumbares descansan.',
      steps: [
        'Siéntate de cara al respaldo y ajusta los agarres delante de ti, a la altura de los hombros.',
        'Abre los brazos hasta que queden en línea con el cuerpo.',
        'Vuelve despacio y detente antes de que las placas se toquen.',
      ],
      cue: 'Con el pecho pegado al respaldo, aleja los agarres de ti.',
    },
    plate_reverse_fly: {
      desc: 'Un brazo cada vez con un disco ligero, mientras la mano libre descarga la espalda.',
      steps: [
        'Inclínate hacia delante y apoya una mano en la rodilla o en un banco.',
        'Levanta el disco hacia el lado con el brazo casi estirado.',
        'Bájalo hasta debajo del pecho, y cambia de mano después de la serie.',
      ],
      cue: 'Los dos hombros miran al suelo de principio a fin.',
    },
    cable_face_pull: {
      desc: 'Una tracción alta que acaba con un giro hacia fuera. Trabaja de una vez la parte posterior del hombro, el manguito rotador y la espalda media.',
      steps: [
        'Engancha la cuerda a la altura de los ojos y retrocede hasta estirar los brazos.',
        'Tira hacia la cara, separando los extremos hasta pasar las orejas.',
        'Haz una pausa con los nudillos hacia arriba y vuelve a estirar los brazos hacia delante.',
      ],
      cue: 'Las manos llegan antes que los codos.',
    },
    band_pull_apart: {
      desc: 'Trabajo ligero y rápido para la parte posterior de los hombros, ideal en el calentamiento o entre series de press.',
      steps: [
        'Sostén la banda delante de ti a la altura del pecho, con los brazos estirados.',
        'Ábrela hasta que te toque el esternón.',
        'Frénala al volver.',
      ],
      cue: 'Abre los brazos sin sacar las costillas.',
    },
    dumbbell_external_rotation: {
      desc: 'Fortalece los músculos pequeños que centran la articulación del hombro. De uno a cuatro kilos bastan para casi todo el mundo.',
      steps: [
        'Acuéstate de lado, con la mancuerna en la mano de arriba y ese codo en ángulo recto contra las costillas.',
        'Gira el antebrazo hacia el techo hasta donde llegue sin esfuerzo.',
        'Bájalo despacio hacia el abdomen, y date la vuelta después de la serie.',
      ],
      cue: 'Imagina que sujetas una toalla entre el codo y las costillas.',
    },
    barbell_bent_over_row: {
      desc: 'Da grosor a toda la espalda, mientras la cadera y la columna trabajan para mantener la posición.',
      steps: [
        'Ponte de pie con la barra en agarre prono y lleva la cadera hacia atrás hasta que la barra cuelgue a la altura de las rodillas.',
        'Aprieta el abdomen con la espalda recta y lleva la barra a las costillas más bajas.',
        'Bájala hasta estirar los brazos sin cambiar la inclinación de la espalda.',
      ],
      cue: 'La barra va hacia ti; el pecho no baja a buscarla.',
    },
    dumbbell_bent_over_row: {
      desc: 'Sin una barra que choque con el abdomen, los codos llegan más atrás, y los dos lados acaban en la misma serie.',
      steps: [
        'Dobla un poco las rodillas e inclínate desde la cadera, con la espalda recta y las palmas enfrentadas.',
        'Lleva las dos mancuernas a los lados de la cintura.',
        'Bájalas hasta que los omóplatos se separen.',
      ],
      cue: 'Mira al suelo un paso por delante, y el cuello seguirá la línea de la espalda.',
    },
    barbell_pendlay_bent_over_row: {
      desc: 'Cada repetición empieza con la barra quieta en el suelo. Eso premia tirar con energía y te deja recolocar la espalda entre una y otra.',
      steps: [
        'Inclínate sobre la barra con la espalda recta y casi horizontal; si no llegas, pon la barra sobre bloques.',
        'Llévala rápido a la parte baja del pecho.',
        'Devuélvela al suelo y aprieta otra vez el abdomen.',
      ],
      cue: 'Cuando la barra despega, la cadera se queda a la misma altura.',
    },
    dumbbell_one_arm_row: {
      desc: 'Una mano te sostiene, y el dorsal puede trabajar con mucho peso y recorrido sin exigir casi nada a los lumbares.',
      steps: [
        'Apoya una mano en un banco o en una silla firme y lleva los pies atrás hasta que la espalda quede recta y estirada.',
        'Deja colgar la mancuerna y después llévala hacia la cadera.',
        'Baja hasta el estiramiento completo, y cambia de lado después de la serie.',
      ],
      cue: 'Lleva el codo al bolsillo de atrás sin girar el torso.',
    },
    cable_seated_row: {
      desc: 'La tensión es constante de principio a fin. Por eso es donde más fácil resulta notar cómo trabaja la espalda.',
      steps: [
        'Toma el agarre y deslízate hacia atrás hasta quedar con la espalda recta y las rodillas algo dobladas.',
        'Llévalo al ombligo mientras juntas los omóplatos.',
        'Estira los brazos y deja que los hombros avancen.',
      ],
      cue: 'Mueve mucho los omóplatos y poco el torso.',
    },
    lever_seated_row: {
      desc: 'El apoyo del pecho te mantiene en tu sitio, y puedes remar fuerte incluso cuando los lumbares están cansados.',
      steps: [
        'Ajusta el apoyo del pecho para que alcances los agarres justo con los brazos estirados.',
        'Tira hasta que los codos pasen las costillas.',
        'Vuelve con suavidad hasta estirar los brazos.',
      ],
      cue: 'No despegues nunca el pecho del apoyo.',
    },
    band_seated_row: {
      desc: 'Un remo que cabe en la maleta. La banda cuesta más al final, así que una pausa ahí vale la pena.',
      steps: [
        'Siéntate en el suelo y pasa la banda con firmeza por debajo del arco de los dos pies.',
        'Lleva las manos a la cintura y aguanta un segundo.',
        'Suelta despacio; agarra la banda más cerca de los pies para que cueste más.',
      ],
      cue: 'Lleva las puntas de los pies un poco hacia delante, para que la banda no se te escape hacia la cara.',
    },
    dumbbell_chest_supported_row: {
      desc: 'Con el pecho en un banco inclinado no hay impulso posible, y la espalda media tiene que hacerlo todo.',
      steps: [
        'Acuéstate boca abajo en un banco a unos 30 grados, con la cabeza por encima del borde superior.',
        'Sube las mancuernas a los lados del banco, con los codos en diagonal hacia fuera.',
        'Baja hasta que los brazos cuelguen estirados.',
      ],
      cue: 'Junta los omóplatos antes de dejar que bajen los pesos.',
    },
    leverage_chest_supported_row: {
      desc: 'Una máquina hecha para trabajar la espalda con mucho peso, con una palanca para cada brazo y sitio para más discos de los que la mayoría necesita.',
      steps: [
        'Carga los dos lados y ajusta el asiento para que el apoyo te quede en el esternón.',
        'Lleva los codos hacia atrás todo lo que puedas.',
        'Deja que las palancas te estiren sin llegar a los topes.',
      ],
      cue: 'Las manos son solo ganchos; tira con los codos.',
    },
    landmine_t_bar_row: {
      desc: 'La barra anclada mantiene la carga entre los pies, más estable que una barra libre. Con discos pequeños, el recorrido es más largo.',
      steps: [
        'Ponte con un pie a cada lado de la barra y agárrala justo detrás de los discos, con las manos o con un agarre puesto por debajo.',
        'Levántala con las piernas y quédate a unos 45 grados con la espalda recta.',
        'Lleva los discos hacia el pecho y baja hasta estirar los brazos.',
      ],
      cue: 'No te vayas enderezando cuando la serie se ponga dura.',
    },
    dumbbell_shrug: {
      desc: 'Un movimiento corto y sencillo para la zona entre el cuello y el hombro, con los pesos colgando a los lados de forma natural.',
      steps: [
        'Ponte de pie con la espalda recta y una mancuerna en cada mano.',
        'Sube los hombros todo lo que puedas y aguanta un segundo.',
        'Bájalos hasta notar que se estiran.',
      ],
      cue: 'Recto hacia arriba y recto hacia abajo, sin hacer círculos.',
    },
    barbell_shrug: {
      desc: 'Al trapecio pronto se le quedan cortas las mancuernas, y la barra no tiene ese límite. Puedes usar correas si el agarre falla antes.',
      steps: [
        'Levanta la barra con la espalda recta y sujétala con las manos justo por fuera de los muslos.',
        'Sube los hombros y llévalos un poco hacia atrás, con los brazos estirados.',
        'Deja que los hombros bajen del todo.',
      ],
      cue: 'Ni la cabeza ni las rodillas se mueven.',
    },
    bodyweight_reverse_snow_angel: {
      desc: 'Un arco lento que mantiene activos todo el tiempo los músculos entre los omóplatos. Sienta bien después de un día de escritorio.',
      steps: [
        'Acuéstate boca abajo con los brazos junto a la cadera y despégalos apenas del suelo.',
        'Llévalos hacia fuera y en círculo hasta que las manos casi se junten por encima de la cabeza.',
        'Vuelve por el mismo arco sin tocar el suelo.',
      ],
      cue: 'Las manos flotan y la mirada se queda en el suelo.',
    },
    bodyweight_neck_hold: {
      desc: 'Una ronda guiada fortalece el cuello por todos los lados sin moverlo, con tu propia mano como resistencia.',
      steps: [
        'Siéntate con la espalda recta y la barbilla horizontal, y no dejes de respirar.',
        'Pon la palma en la frente y aumenta poco a poco una presión suave, sin que la cabeza se mueva.',
        'Con cada señal, cambia la mano de sitio: detrás de la cabeza, en el lado izquierdo y después en el derecho.',
        'Detente de inmediato si notas dolor, hormigueo o mareo.',
      ],
      cue: 'Aumenta y suelta la presión poco a poco; con la mitad de tu fuerza basta.',
    },
    bodyweight_neck_curl: {
      desc: 'La cabeza sola ya es una carga seria para un cuello sin entrenar, así que aumenta las repeticiones a lo largo de varias semanas.',
      steps: [
        'Acuéstate boca arriba con las rodillas dobladas y mete la barbilla.',
        'Despega la cabeza del suelo despacio, enrollando el cuello, con los hombros apoyados.',
        'Apóyala con suavidad, y detente si algo te duele.',
      ],
      cue: 'Saca papada antes de despegar la cabeza.',
    },
  },
}
