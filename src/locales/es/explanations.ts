import type { explanations as english } from '../en/explanations'
import type { Translation } from '../message-types'

export const explanations = {
  title: 'Manual de uso',
  subtitle: 'Aprende a usar Tovrik',
  sectionPhilosophyTitle: 'Cómo piensa Tovrik',
  sectionPhilosophyBody: 'Descubre por qué el plan te sigue a ti, y no al revés.',
  sectionPhilosophySubtitle: 'Por qué el plan es flexible',
  philosophyEntryTitle: 'El entrenamiento no tiene que salir según el plan',
  philosophyTitle: 'Cómo piensa Tovrik',
  philosophyIntro:
    'El plan es un punto de partida: registra lo que haces de verdad, y Tovrik adapta a ello la próxima sugerencia.',
  sectionScoresTitle: 'Puntos y progreso',
  sectionScoresBody: 'Mira cómo tus series se convierten en Puntos musculares y qué dicen de tu entrenamiento.',
  sectionScoresSubtitle: 'Cómo se calculan los Puntos musculares',
  sectionEffortTitle: 'RIR - Repeticiones en reserva',
  sectionEffortBody: 'Aprende a calcular cuántas repeticiones te quedaban y lo cerca que estuvo una serie del fallo.',
  sectionEffortSubtitle: 'Qué son las repeticiones en reserva',
  sectionEquipmentTitle: 'Equipamiento',
  sectionEquipmentBody: 'Descubre en qué se diferencian las máquinas y qué peso hay que registrar.',
  sectionEquipmentSubtitle: 'Máquinas y registro del peso',
  sectionBodyTitle: 'Cuerpo y medidas',
  sectionBodyBody: 'Mira cómo se usa tu peso corporal en los ejercicios y las sugerencias.',
  sectionBodySubtitle: 'Para qué sirve el peso corporal',
  muscleGrowthScoreTitle: 'Puntos musculares',
  muscleGrowthScoreBody:
    'El peso y las repeticiones muestran lo que levantaste, pero no cuánto te costó. Los Puntos musculares tienen en cuenta también lo cerca que estuviste del fallo (RIR) y cuánto trabaja el ejercicio cada músculo. Por eso una serie exigente da más puntos que una fácil con el mismo peso y las mismas repeticiones. Tómalos como una estimación del estímulo de crecimiento que recibieron tus músculos, no como una cifra que haya que subir al máximo. En el total de un entrenamiento, cada serie cuenta para cada músculo que trabaja, así que suele ser mayor que la suma de los ejercicios.',
  muscleGrowthScoreExampleLabel: 'Ejemplo',
  bodyWeightTitle: 'Peso corporal',
  cableMachineTitle: 'Máquina de poleas',
  pinLoadedMachineTitle: 'Máquina de placas',
  plateLoadedMachineTitle: 'Máquina de discos',
  equipmentGuideTitle: 'Equipamiento y registro del peso',
  equipmentGuideIntro: 'Elige un tema para ver qué hay que registrar y cómo se usa el equipamiento que eliges.',
  mixedWeightUnitsTitle: 'Unidades de peso en equipamiento y máquinas',
  mixedWeightUnitsScenario:
    'Puede que tú pienses en kilos y que una máquina de tu gimnasio esté marcada en libras. No tienes que convertir nada.',
  mixedWeightUnitsStepEquipmentTitle: 'Añade la máquina',
  mixedWeightUnitsStepEquipmentBody:
    'Abre el ejercicio en un entrenamiento, toca la máquina, añade la tuya y elige la unidad en la que está marcada.',
  mixedWeightUnitsStepOverrideTitle: 'Elige el equipamiento correcto',
  mixedWeightUnitsStepOverrideBody:
    'Elige esa máquina cuando hagas el ejercicio. Las sugerencias y el registro usarán la misma unidad que sus placas.',
  mixedWeightUnitsHistoryTitle: 'Ejemplo: 80 lb',
  mixedWeightUnitsResult:
    'Pon el pasador en 80 lb y registra 80. Tovrik lo cuenta como 36,3 kg, así tu historial y tus récords se pueden comparar.',
  weightEntryMeaningTitle: '¿Qué peso registro?',
  weightEntryMeaningIntro:
    'Depende del equipamiento. Si tienes dudas, abre «Peso y registro» en los detalles del ejercicio para ver qué significa el número.',
  weightEntryFreeWeightsTitle: 'Dos mancuernas o kettlebells',
  weightEntryFreeWeightsBody:
    'Cuando el peso se muestra por mancuerna o kettlebell, registra el peso de una sola. Con 20 kg en cada mano, registras 20 kg.',
  weightEntryBarbellTitle: 'Barra y discos',
  weightEntryBarbellBody:
    'Registra la barra y todos los discos juntos. Una barra de 20 kg con 20 kg en cada lado son 60 kg.',
  weightEntryBodyweightTitle: 'Ejercicios con el peso corporal',
  weightEntryBodyweightBody:
    'Registra solo el peso que añades, como un disco en un cinturón. Tovrik suma la parte de tu peso corporal que mueve el ejercicio.',
  weightEntryAssistanceTitle: 'Máquinas asistidas',
  weightEntryAssistanceBody:
    'Registra la asistencia que pones en la máquina. Más asistencia hace más fácil el ejercicio, así que un número más bajo es un progreso.',
  multipleMachinesTitle: 'Varias máquinas del mismo tipo',
  multipleMachinesIntro: 'Dos máquinas pueden parecer iguales y tener pesos, incrementos o unidades diferentes.',
  multipleMachinesNameTitle: 'Cada máquina aparece por separado',
  multipleMachinesNameBody: 'Cada máquina que añades es una opción propia cuando preparas el ejercicio.',
  multipleMachinesNumbersTitle: 'Añade cada máquina',
  multipleMachinesNumbersBody:
    'Indica la unidad, el peso mínimo, el peso máximo y el incremento tal como están marcados en cada máquina.',
  multipleMachinesChooseTitle: 'Elige la correcta',
  multipleMachinesChooseBody:
    'Elige la máquina que estás usando antes de registrar la serie. Las sugerencias seguirán sus pesos.',
  equipmentWeightStepsTitle: '¿Por qué indicar los pesos?',
  equipmentWeightStepsIntro:
    'Una sugerencia solo sirve si puedes ponerla en la máquina. Con tres números, Tovrik sabe qué pesos existen.',
  equipmentWeightStepsRangeTitle: 'Peso mínimo y máximo',
  equipmentWeightStepsRangeBody: 'Indica el peso más ligero y el más pesado de las placas, por ejemplo 5 kg y 100 kg.',
  equipmentWeightStepsIncrementTitle: 'Diferencia entre placas',
  equipmentWeightStepsIncrementBody:
    'Indica cuánto sube el peso de una placa a la siguiente. Si pone 5, 10 y 15 kg, el incremento es de 5 kg.',
  equipmentWeightStepsSuggestionTitle: 'Sugerencias que puedes usar',
  equipmentWeightStepsSuggestionBody:
    'Tovrik elige entre los pesos que tiene la máquina. Con incrementos de 5 kg te dará 40 o 45 kg, nunca 42 kg.',
  barsAndPlatesTitle: 'Barra y discos',
  barsAndPlatesIntro:
    'Cuando Tovrik conoce tus barras y discos, sugiere cargas que puedes montar y muestra qué va en cada lado.',
  barsAndPlatesBarTitle: 'El peso de la barra',
  barsAndPlatesBarBody:
    'La barra forma parte de la carga. Una barra olímpica pesa 20 kg o 45 lb; las más cortas suelen pesar menos.',
  barsAndPlatesPlatesTitle: 'Discos disponibles',
  barsAndPlatesPlatesBody:
    'Elige los tamaños de disco que tienes. Si hay pocos, también puedes indicar cuántos pares hay de cada uno.',
  barsAndPlatesTotalTitle: 'Registra el peso total',
  barsAndPlatesTotalBody:
    'Suma la barra y los discos de los dos lados. Con una barra de 20 kg y 30 kg en cada lado, registras 80 kg.',
  equipmentSuggestionsTitle: 'Cómo influye el equipamiento',
  equipmentSuggestionsIntro:
    'El equipamiento de tu lugar de entrenamiento decide qué ejercicios y cargas sugiere Tovrik.',
  equipmentSuggestionsExercisesTitle: 'Ejercicios que puedes hacer',
  equipmentSuggestionsExercisesBody:
    'El entrenamiento de hoy y los programas nuevos se componen de ejercicios para los que tienes equipamiento.',
  equipmentSuggestionsLoadsTitle: 'Cargas que encajan',
  equipmentSuggestionsLoadsBody:
    'Las cargas sugeridas se ajustan a las mancuernas, los discos y los incrementos de máquina que has indicado.',
  equipmentSuggestionsBodyweightTitle: 'El peso corporal siempre vale',
  equipmentSuggestionsBodyweightBody:
    'Los ejercicios que no necesitan equipamiento se pueden sugerir en cualquier lugar.',
  equipmentSuggestionsHistoryTitle: 'El historial no cambia',
  equipmentSuggestionsHistoryBody:
    'Cambiar el equipamiento solo afecta a las sugerencias nuevas. Tus series y récords se quedan como están.',
  rirTitle: 'RIR (repeticiones en reserva)',
  whatIsFailureCta: '¿Qué es el fallo?',
  rirZeroExampleTitle: '¿Qué es una serie al fallo?',
  rirZeroExampleBody:
    'Una serie al fallo termina cuando no puedes completar otra repetición con buena técnica. En este ejemplo se completan tres repeticiones. El cuarto intento se detiene a mitad de la subida. Solo cuentan las repeticiones completas, así que la serie se registra con 3 repeticiones. No quedaba ninguna en reserva, y por eso es RIR 0. No hace falta entrenar al fallo para conocer tu RIR. Basta con una estimación honesta, que mejora con la práctica.',
  latPulldownBody:
    'En una máquina de poleas tiras de un agarre unido por un cable a una pila de placas, como en el jalón al pecho. Registra el número en el que está el pasador. Las poleas varían, así que el mismo número puede sentirse distinto en otra máquina.',
  leverageMachineBody:
    'Una máquina de placas guía el movimiento por un recorrido fijo. Elige el peso moviendo el pasador entre las placas y registra el número en el que queda.',
  plateLoadedMachineBody:
    'Una máquina de discos no tiene placas incorporadas, así que pones tú los discos. Registra el peso de todos los discos juntos, y hazlo siempre igual.',
} as const satisfies Translation<typeof english>
