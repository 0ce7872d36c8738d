import type { explanations as english } from '../en/explanations'
import type { Translation } from '../message-types'

export const explanations = {
  title: 'Manual do usuário',
  subtitle: 'Aprenda a usar o Tovrik',
  sectionPhilosophyTitle: 'Como o Tovrik pensa',
  sectionPhilosophyBody: 'Veja por que é o plano que segue você, e não o contrário.',
  sectionPhilosophySubtitle: 'Por que o plano é flexível',
  philosophyEntryTitle: 'O treino não precisa seguir o plano',
  philosophyTitle: 'Como o Tovrik pensa',
  philosophyIntro:
    'O plano é um ponto de partida: registre o que você realmente faz, e o Tovrik adapta a próxima sugestão.',
  sectionScoresTitle: 'Pontuação e progresso',
  sectionScoresBody: 'Veja como suas séries viram pontuação muscular e o que ela diz sobre o seu treino.',
  sectionScoresSubtitle: 'Como a pontuação muscular é calculada',
  sectionEffortTitle: 'RIR – repetições em reserva',
  sectionEffortBody: 'Aprenda a avaliar suas repetições em reserva e o quanto uma série chegou perto da falha.',
  sectionEffortSubtitle: 'Entenda as repetições em reserva',
  sectionEquipmentTitle: 'Equipamentos',
  sectionEquipmentBody: 'Aprenda a diferença entre as máquinas e qual peso registrar.',
  sectionEquipmentSubtitle: 'Máquinas e registro de peso',
  sectionBodyTitle: 'Corpo e medidas',
  sectionBodyBody: 'Veja como seu peso corporal é usado nos exercícios e nas sugestões.',
  sectionBodySubtitle: 'Sobre o peso corporal',
  muscleGrowthScoreTitle: 'Pontuação muscular',
  muscleGrowthScoreBody:
    'Peso e repetições mostram o que você levantou, mas não o quanto foi difícil. A pontuação muscular também considera o quanto você chegou perto da falha (RIR) e o quanto o exercício trabalha cada músculo. Por isso, uma série exigente vale mais do que uma fácil com o mesmo peso e as mesmas repetições. Use a pontuação como uma estimativa do estímulo de crescimento que seus músculos receberam, não como um número a bater. No total de um treino, cada série conta para cada músculo que ela trabalha; por isso, ele costuma ser maior que a soma dos exercícios.',
  muscleGrowthScoreExampleLabel: 'Exemplo',
  bodyWeightTitle: 'Peso corporal',
  cableMachineTitle: 'Máquina de cabo',
  pinLoadedMachineTitle: 'Máquina com bateria de pesos',
  plateLoadedMachineTitle: 'Máquina de anilhas',
  equipmentGuideTitle: 'Equipamentos e registro de peso',
  equipmentGuideIntro: 'Escolha um tema para ver o que registrar e como suas escolhas de equipamento são usadas.',
  mixedWeightUnitsTitle: 'Unidades de peso em equipamentos e máquinas',
  mixedWeightUnitsScenario:
    'Você pode pensar em quilos enquanto uma máquina da sua academia está marcada em libras. Não é preciso converter nada.',
  mixedWeightUnitsStepEquipmentTitle: 'Adicione a máquina',
  mixedWeightUnitsStepEquipmentBody:
    'Abra o exercício em um treino, toque na máquina, adicione a sua e escolha a unidade marcada nela.',
  mixedWeightUnitsStepOverrideTitle: 'Selecione o equipamento certo',
  mixedWeightUnitsStepOverrideBody:
    'Selecione essa máquina quando fizer o exercício. As sugestões e o registro passam a usar a mesma unidade da bateria de pesos.',
  mixedWeightUnitsHistoryTitle: 'Exemplo: 80 lb',
  mixedWeightUnitsResult:
    'Coloque o pino em 80 lb, faça a série e registre 80. O Tovrik conta como 36,3 kg, então seu histórico e seus recordes continuam comparáveis.',
  weightEntryMeaningTitle: 'Qual peso devo registrar?',
  weightEntryMeaningIntro:
    'Depende do equipamento. Na dúvida, abra “Peso e registro” nos detalhes do exercício para ver o que o número representa.',
  weightEntryFreeWeightsTitle: 'Dois halteres ou kettlebells',
  weightEntryFreeWeightsBody:
    'Quando o peso aparece por haltere ou por kettlebell, registre o peso de um só. Com 20 kg em cada mão, você registra 20 kg.',
  weightEntryBarbellTitle: 'Barra e anilhas',
  weightEntryBarbellBody:
    'Registre a barra e todas as anilhas juntas. Uma barra de 20 kg com 20 kg de cada lado dá 60 kg.',
  weightEntryBodyweightTitle: 'Exercícios com o peso corporal',
  weightEntryBodyweightBody:
    'Registre só o peso que você adiciona, como uma anilha presa ao cinto. O Tovrik soma a parte do seu peso corporal que o exercício levanta.',
  weightEntryAssistanceTitle: 'Máquinas assistidas',
  weightEntryAssistanceBody:
    'Registre a assistência que você ajusta na máquina. Mais assistência deixa o exercício mais fácil, então um número menor é progresso.',
  multipleMachinesTitle: 'Várias máquinas do mesmo tipo',
  multipleMachinesIntro:
    'Duas máquinas podem ser parecidas e mesmo assim ter pesos, incrementos ou unidades diferentes.',
  multipleMachinesNameTitle: 'Cada máquina é uma opção',
  multipleMachinesNameBody:
    'Cada máquina que você adiciona aparece como uma opção separada quando você configura o exercício.',
  multipleMachinesNumbersTitle: 'Cadastre cada máquina',
  multipleMachinesNumbersBody:
    'Informe a unidade, o peso mais baixo, o peso mais alto e o incremento como estão marcados em cada máquina.',
  multipleMachinesChooseTitle: 'Escolha a máquina certa',
  multipleMachinesChooseBody:
    'Selecione a máquina que você está usando antes de registrar a série. As sugestões passam a seguir os pesos dela.',
  equipmentWeightStepsTitle: 'Por que informar os pesos?',
  equipmentWeightStepsIntro:
    'Uma sugestão só ajuda se você conseguir ajustá-la na máquina. Três números dizem ao Tovrik quais pesos existem.',
  equipmentWeightStepsRangeTitle: 'Peso mínimo e máximo',
  equipmentWeightStepsRangeBody: 'Informe o peso mais leve e o mais pesado da bateria, por exemplo 5 kg e 100 kg.',
  equipmentWeightStepsIncrementTitle: 'Incremento de peso',
  equipmentWeightStepsIncrementBody:
    'Informe quanto o peso aumenta de uma posição do pino para a seguinte. Se a bateria mostra 5, 10 e 15 kg, o incremento é de 5 kg.',
  equipmentWeightStepsSuggestionTitle: 'Sugestões possíveis',
  equipmentWeightStepsSuggestionBody:
    'O Tovrik escolhe entre os pesos que a máquina tem. Com incrementos de 5 kg, você recebe 40 ou 45 kg, nunca 42 kg.',
  barsAndPlatesTitle: 'Barra e anilhas',
  barsAndPlatesIntro:
    'Quando o Tovrik conhece suas barras e anilhas, ele sugere cargas que você consegue montar e mostra o que vai em cada lado.',
  barsAndPlatesBarTitle: 'O peso da própria barra',
  barsAndPlatesBarBody:
    'A barra conta como parte da carga. Uma barra padrão pesa 20 kg ou 45 lb, e as mais curtas costumam pesar menos.',
  barsAndPlatesPlatesTitle: 'Anilhas disponíveis',
  barsAndPlatesPlatesBody:
    'Selecione os tamanhos que você tem, da menor à maior anilha. Se houver poucas, você também pode informar quantos pares existem de cada uma.',
  barsAndPlatesTotalTitle: 'Registre o peso total',
  barsAndPlatesTotalBody:
    'Some a barra e as anilhas dos dois lados. Com uma barra de 20 kg e 30 kg de cada lado, você registra 80 kg.',
  equipmentSuggestionsTitle: 'Como o equipamento afeta as sugestões',
  equipmentSuggestionsIntro: 'O equipamento do seu local de treino define quais exercícios e cargas o Tovrik sugere.',
  equipmentSuggestionsExercisesTitle: 'Exercícios que você pode fazer',
  equipmentSuggestionsExercisesBody:
    'O treino de hoje e os novos programas são montados com exercícios para os quais você tem equipamento.',
  equipmentSuggestionsLoadsTitle: 'Cargas que servem',
  equipmentSuggestionsLoadsBody:
    'As cargas sugeridas se ajustam aos halteres, às anilhas e aos incrementos das máquinas que você informou.',
  equipmentSuggestionsBodyweightTitle: 'O peso corporal está sempre disponível',
  equipmentSuggestionsBodyweightBody:
    'Exercícios que não precisam de equipamento podem ser sugeridos onde quer que você treine.',
  equipmentSuggestionsHistoryTitle: 'O histórico continua intacto',
  equipmentSuggestionsHistoryBody:
    'Mudar o equipamento só afeta novas sugestões. Suas séries registradas e seus recordes ficam como estão.',
  rirTitle: 'RIR (repetições em reserva)',
  whatIsFailureCta: 'O que é falha muscular?',
  rirZeroExampleTitle: 'O que é uma série até a falha?',
  rirZeroExampleBody:
    'Uma série até a falha termina quando você não consegue completar mais uma repetição com boa técnica. Neste exemplo, a pessoa completa três repetições. A quarta tentativa para no meio da subida. Só contam as repetições completas, então a série é registrada com 3 repetições. Não sobrou nada em reserva, ou seja, RIR 0. Você não precisa treinar até a falha para descobrir seu RIR. Uma estimativa honesta basta, e ela melhora com a prática.',
  latPulldownBody:
    'Na máquina de cabo, você puxa uma alça ligada por um cabo a uma bateria de pesos, como na puxada. Registre o número em que o pino está. As polias variam, então o mesmo número pode parecer diferente em outra máquina.',
  leverageMachineBody:
    'A máquina com bateria de pesos guia o movimento por um caminho fixo. Escolha o peso movendo o pino na bateria e registre o número em que ele está.',
  plateLoadedMachineBody:
    'A máquina de anilhas não tem bateria de pesos, então é você quem coloca as anilhas. Registre o peso de todas elas juntas e faça sempre do mesmo jeito.',
} as const satisfies Translation<typeof english>
