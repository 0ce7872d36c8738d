/*
 * Supplies the Brazilian-style Portuguese wording for the pushing part of an exercise catalogue,
 * as one constant object with no logic of its own. The text sits at two levels: a single sentence
 * describing each movement family, and a fuller entry per exercise with a description, ordered
 * instructions and one short reminder to keep in mind during the set. The two levels are separate
 * maps, and nothing here records which family an exercise belongs to. The import is type-only, so
 * it is erased on compilation and serves just to check the object's shape.
 */
import type { AreaTexts } from '../language-source'

/**
 * Keys are identifiers, not text: translate the strings and leave the keys alone, since a renamed
 * key no longer matches a lookup by the old name. Families use hyphens, hence the quotes that
 * `dip` can do without; exercises use underscores. Order within `steps` carries meaning:
 * `barbell_bench_press` sets the safety arms first of six steps and locks the elbows before
 * racking last. Some wording also fixes how a load is read: `assisted_dip` treats less machine
 * weight as progress, while `weighted_dip` asks for the added weight alone, so 10 kg on the belt
 * is recorded as 10, without bodyweight.
 */
export const push: AreaTexts<'push'> = {
  families: {
    'bench-press': 'Você se deita em um banco reto e empurra o peso a partir do peito.',
    'incline-press': 'Você empurra o peso com o encosto inclinado e trabalha mais a parte de cima do peito.',
    'chest-press': 'No assento, você empurra as alças para a frente em um trajeto guiado.',
    'chest-fly': 'Você junta os braços quase estendidos à frente do peito.',
    'overhead-press': 'Você empurra o peso dos ombros até estender os braços acima da cabeça.',
    'push-up': 'Você empurra o corpo para longe do chão, reto como em uma prancha.',
    dip: 'Você desce e sobe o corpo entre duas barras paralelas.',
    'lateral-raise': 'Você eleva os braços para os lados e trabalha a lateral dos ombros.',
    'front-raise': 'Você eleva os braços para a frente e trabalha a parte da frente dos ombros.',
    'upright-row': 'Você puxa o peso para cima, rente ao corpo, e os cotovelos conduzem o movimento.',
  },
  exercises: {
    barbell_bench_press: {
      desc: 'O teste clássico de força da parte superior do corpo. Com a barra você empurra mais peso do que com qualquer outra coisa, e aumenta aos poucos.',
      steps: [
        'Ajuste os braços de segurança logo abaixo do peito estufado e acima da garganta, ou peça a alguém para ficar junto à barra e ajudar se for preciso.',
        'Deite-se com os olhos sob a barra, os pés firmes no chão e as escápulas para trás e para baixo.',
        'Segure um pouco além da largura dos ombros, com os polegares em volta da barra, e leve-a até acima do peito.',
        'Desça a barra até a parte de baixo do peito, com os antebraços na vertical.',
        'Empurre para cima e um pouco para trás até estender os braços.',
        'Estenda os cotovelos por completo antes de levar a barra de volta aos ganchos.',
      ],
      cue: 'Mantenha as escápulas presas ao banco da primeira à última repetição.',
    },
    dumbbell_bench_press: {
      desc: 'Cada braço carrega o próprio peso e acha o próprio caminho. O peito alonga bastante, e a maioria dos ombros se dá bem.',
      steps: [
        'Sente-se com os halteres nas coxas, deite-se e leve-os até acima do peito.',
        'Desça os halteres ao lado do peito, com os cotovelos a uns 45 graus do corpo.',
        'Empurre para cima até estender os braços.',
        'Depois da última repetição, leve os joelhos até os halteres e use o embalo para se sentar.',
      ],
      cue: 'Mantenha cada punho bem em cima do cotovelo.',
    },
    barbell_close_grip_bench_press: {
      desc: 'Com as mãos mais próximas, os cotovelos dobram mais, e o tríceps ganha um supino pesado só dele.',
      steps: [
        'Ajuste os braços de segurança e segure a barra na largura dos ombros, sem aproximar mais as mãos.',
        'Desça até a base do esterno, com os cotovelos perto do corpo.',
        'Empurre para cima até estender os cotovelos por completo.',
      ],
      cue: 'Na descida, deixe os braços rasparem nas costelas.',
    },
    smith_bench_press: {
      desc: 'Os trilhos cuidam do equilíbrio. Você concentra a força no peito e treina pesado sem precisar de ajudante.',
      steps: [
        'Posicione o banco para a barra tocar a parte de baixo do peito e ajuste as travas para que segurem a barra logo acima do peito.',
        'Segure um pouco além da largura dos ombros e gire a barra para soltá-la dos ganchos.',
        'Desça com controle e empurre até estender os braços.',
        'Gire os ganchos de volta para o encaixe antes de soltar a barra.',
      ],
      cue: 'Se o ombro beliscar, mude o banco de lugar, não os cotovelos.',
    },
    dumbbell_incline_press: {
      desc: 'Um favorito para preencher o peito logo abaixo das clavículas. Pouca inclinação basta; com muita, vira desenvolvimento de ombros.',
      steps: [
        'Ajuste o encosto em cerca de 30 graus e use os joelhos para levar os halteres até a posição.',
        'Desça os halteres até os lados da parte de cima do peito.',
        'Empurre-os até acima dos ombros, sem bater um no outro.',
      ],
      cue: 'Mantenha o peito estufado enquanto os halteres descem.',
    },
    barbell_incline_press: {
      desc: 'Trabalho pesado a meio caminho entre o supino reto e o desenvolvimento. Conte com um pouco menos de peso do que no banco reto.',
      steps: [
        'Ajuste o banco em cerca de 30 graus dentro do rack, com os braços de segurança no lugar.',
        'Puxe as escápulas para trás e leve a barra até acima dos ombros.',
        'Desça até poucos centímetros abaixo das clavículas.',
        'Empurre reto para cima, com o quadril no assento.',
      ],
      cue: 'Mantenha os cotovelos embaixo da barra o tempo todo.',
    },
    lever_chest_press: {
      desc: 'Fácil de aprender e seguro para chegar perto da falha. Serve como primeiro exercício de peito e também como último.',
      steps: [
        'Ajuste o assento para as alças ficarem na altura do meio do peito.',
        'Apoie bem as costas no encosto e empurre até estender os braços.',
        'Volte até sentir o peito alongar, sem deixar os pesos encostarem.',
      ],
      cue: 'Não deixe os ombros saírem do encosto quando as mãos vão para a frente.',
    },
    leverage_chest_press: {
      desc: 'Os dois braços da máquina são independentes: o lado mais forte não rouba o trabalho, e você continua com a estabilidade da máquina.',
      steps: [
        'Coloque o mesmo peso nos dois lados e ajuste o assento para as alças ficarem no meio do peito.',
        'Firme os pés no chão e empurre as duas alças para a frente ao mesmo tempo.',
        'Volte devagar e pare pouco antes dos batentes.',
      ],
      cue: 'Deixe o braço mais fraco ditar o ritmo.',
    },
    dumbbell_floor_press: {
      desc: 'Um supino com halteres que dispensa o banco. O chão encurta a descida, poupa os ombros e exige mais do tríceps.',
      steps: [
        'Sente-se com os halteres nas coxas e role até deitar de costas, com os joelhos dobrados.',
        'Empurre os pesos até acima do peito.',
        'Desça até a parte de trás dos braços pousar de leve no chão, faça uma pausa e empurre de novo.',
      ],
      cue: 'Pouse os cotovelos com suavidade, como se o chão fosse de vidro.',
    },
    dumbbell_chest_fly: {
      desc: 'É mais difícil justamente onde o peito está mais alongado, então pesos leves rendem muito.',
      steps: [
        'Deite-se em um banco com os halteres acima do peito, as palmas frente a frente e os cotovelos um pouco dobrados.',
        'Abra os braços em um arco amplo até os pesos ficarem mais ou menos na altura do peito.',
        'Volte pelo mesmo arco.',
      ],
      cue: 'Mantenha os cotovelos dobrados no mesmo ângulo, como quem abraça um barril.',
    },
    cable_chest_fly: {
      desc: 'Os cabos continuam puxando para fora quando as mãos se encontram, e o peito não descansa em nenhum ponto do arco.',
      steps: [
        'Ajuste as duas polias na altura dos ombros, pegue as alças e avance, com um pé à frente do outro.',
        'Junte as mãos à frente do peito, em arco.',
        'Deixe os braços abrirem devagar até sentir o peito alongar.',
      ],
      cue: 'Pense em juntar os cotovelos, não as mãos.',
    },
    lever_chest_fly: {
      desc: 'O jeito mais simples de cansar o peito sem que o tríceps desista antes.',
      steps: [
        'Ajuste o assento para as mãos ficarem logo abaixo dos ombros, e os braços da máquina para um alongamento leve.',
        'Feche as alças à sua frente e segure por um instante.',
        'Abra devagar, com as costas no encosto.',
      ],
      cue: 'Mantenha o peito à frente dos ombros.',
    },
    dumbbell_floor_chest_fly: {
      desc: 'O chão segura os braços antes que os ombros alonguem demais. Uma versão tranquila para treinar em casa.',
      steps: [
        'Deite-se de costas, com os joelhos dobrados e os halteres acima do peito.',
        'Desça os braços para os lados até os cotovelos tocarem de leve o chão.',
        'Junte os pesos de novo, sem descansar.',
      ],
      cue: 'Toque o chão, mas não se apoie nele.',
    },
    plate_squeeze_press: {
      desc: 'O peito trabalha apertando uma anilha leve entre as palmas. Um final de treino suave para as articulações, para quando não há halteres nem cabos.',
      steps: [
        'Deite-se de costas com uma anilha leve em pé entre as palmas e os dedos por cima da borda.',
        'Aperte com força e empurre devagar para cima a partir do esterno, bem longe do rosto.',
        'Desça sem aliviar a pressão.',
      ],
      cue: 'Aperte uma mão contra a outra com mais força do que empurra para cima.',
    },
    barbell_overhead_press: {
      desc: 'Em pé e sem impulso, ele constrói ombros fortes e um tronco capaz de sustentá-los. Aqui o progresso vem em passos pequenos.',
      steps: [
        'Pegue a barra do rack na altura das clavículas, com as mãos logo por fora dos ombros.',
        'Contraia os glúteos e o abdômen e recolha o queixo para abrir caminho.',
        'Empurre reto para cima e traga a cabeça para a frente assim que a barra passar por ela.',
        'Desça com controle até as clavículas.',
      ],
      cue: 'Termine com a barra acima do meio dos pés, sem se inclinar para trás.',
    },
    dumbbell_overhead_press: {
      desc: 'Só precisa de um pouco de espaço, e você gira as mãos para o ângulo de que seus ombros mais gostam.',
      steps: [
        'Fique em pé com os pés na largura do quadril, os halteres nos ombros e os cotovelos um pouco à frente do corpo.',
        'Empurre para cima até os braços ficarem ao lado das orelhas.',
        'Desça até a altura do queixo, sem mexer as pernas.',
      ],
      cue: 'Não deixe as costelas abrirem quando os braços sobem.',
    },
    dumbbell_seated_overhead_press: {
      desc: 'O encosto dispensa o equilíbrio, e só os ombros decidem quando a série acaba.',
      steps: [
        'Ajuste o encosto um ponto antes da vertical.',
        'Com as coxas, impulsione os halteres até os ombros, um de cada vez.',
        'Empurre-os até acima da cabeça e desça até ficarem abaixo das orelhas.',
      ],
      cue: 'Mantenha o quadril bem no fundo do assento.',
    },
    lever_overhead_press: {
      desc: 'Não há pesos para levar até a posição, e todo o esforço vai para as repetições.',
      steps: [
        'Suba o assento até as alças começarem na altura dos ombros.',
        'Escolha a pegada mais confortável e empurre para cima.',
        'Desça devagar e volte a subir pouco antes de os pesos encostarem.',
      ],
      cue: 'Mantenha os cotovelos exatamente embaixo das alças.',
    },
    dumbbell_arnold_press: {
      desc: 'O giro dos braços na subida alonga o movimento e faz a parte da frente do ombro trabalhar desde mais embaixo.',
      steps: [
        'Sente-se com o tronco reto e os halteres à frente do queixo, as palmas viradas para você.',
        'Abra os cotovelos e empurre, girando as palmas para a frente enquanto os pesos sobem.',
        'Desfaça o giro na descida.',
      ],
      cue: 'Junte o giro e a subida em um só movimento, sem trancos.',
    },
    landmine_angled_press: {
      desc: 'A barra sobe para a frente, na diagonal. Esse caminho costuma agradar aos ombros que não gostam de empurrar reto para cima.',
      steps: [
        'Apoie um joelho no chão e segure a ponta da barra junto ao ombro do mesmo lado.',
        'Empurre para cima e para a frente, inclinando-se um pouco no final.',
        'Desça até o ombro e troque de lado depois da última repetição.',
      ],
      cue: 'Deixe a escápula acompanhar a barra para a frente.',
    },
    bodyweight_pike_push_up: {
      desc: 'Com o quadril no alto, a flexão vira um desenvolvimento. Comece com pouca amplitude e as mãos em um degrau se no chão for demais.',
      steps: [
        'Da prancha, caminhe com os pés na direção das mãos até o corpo formar um V invertido; dobre os joelhos se precisar.',
        'Desça o topo da cabeça até um ponto logo à frente das mãos.',
        'Empurre para cima e para trás até os braços se alinharem com o tronco.',
      ],
      cue: 'Mantenha o quadril no alto durante toda a repetição.',
    },
    bodyweight_push_up: {
      desc: 'O exercício de peito que está sempre com você. Você levanta cerca de dois terços do seu peso e treina o tronco para ficar firme.',
      steps: [
        'Apoie as mãos logo por fora dos ombros e leve os pés para trás até a prancha.',
        'Desça o peito até quase o chão, com os cotovelos apontando para trás na diagonal.',
        'Empurre o chão até estender os braços.',
      ],
      cue: 'Peito e quadril descem juntos e sobem juntos.',
    },
    bodyweight_kneeling_push_up: {
      desc: 'Com os joelhos no chão, fica leve o bastante para praticar repetições completas e profundas antes de passar para a ponta dos pés.',
      steps: [
        'Ajoelhe-se em algo macio e caminhe com as mãos para a frente até o corpo ficar reto dos joelhos à cabeça.',
        'Dobre os cotovelos até o peito quase tocar o chão entre as mãos.',
        'Empurre de volta sem dobrar o quadril.',
      ],
      cue: 'Contraia os glúteos para o quadril acompanhar o tronco.',
    },
    bodyweight_decline_push_up: {
      desc: 'Com os pés elevados, mais peso vai para as mãos e para a parte de cima do peito. O próximo passo quando a flexão comum ficar fácil.',
      steps: [
        'Apoie a ponta dos pés em um banco firme e as mãos sob os ombros.',
        'Desça até o rosto ficar logo acima do chão.',
        'Empurre para cima com o corpo em uma só linha.',
      ],
      cue: 'Segure as costelas para baixo, e a lombar não afunda.',
    },
    bodyweight_incline_push_up: {
      desc: 'Com as mãos em uma bancada, um degrau ou um sofá, a altura define a dificuldade. Quanto mais baixo o apoio, mais difícil.',
      steps: [
        'Apoie as mãos em uma borda que não deslize, um pouco além da largura dos ombros.',
        'Caminhe com os pés para trás até o corpo ficar reto.',
        'Leve a parte de baixo do peito até a borda e empurre de volta.',
      ],
      cue: 'É o peito que chega à borda, não o queixo.',
    },
    bodyweight_diamond_push_up: {
      desc: 'Com as mãos juntas, é o trabalho de tríceps mais difícil que você pode fazer só com o chão.',
      steps: [
        'Apoie as mãos sob o esterno, com os polegares quase se tocando; afaste-as se os punhos reclamarem.',
        'Desça o peito até as mãos, com os cotovelos apontando para trás.',
        'Empurre até estender os braços por completo.',
      ],
      cue: 'Aponte os cotovelos para os pés, não para os lados.',
    },
    bodyweight_dip: {
      desc: 'Todo o seu peso no peito e no tríceps. Inclinar-se para a frente favorece o peito; manter o tronco reto, os braços.',
      steps: [
        'Suba até ficar com os braços estendidos e afaste os ombros das orelhas.',
        'Incline-se um pouco para a frente e desça até a parte de cima dos braços ficar na horizontal, ou até onde os ombros estiverem confortáveis.',
        'Empurre de volta para cima sem balançar as pernas.',
      ],
      cue: 'Desça devagar e nunca quique embaixo.',
    },
    assisted_dip: {
      desc: 'Um contrapeso carrega parte de você enquanto você aprende o movimento. Aqui, menos peso na máquina significa progresso.',
      steps: [
        'Escolha a assistência e segure as alças antes de apoiar os joelhos na almofada.',
        'Dobre os cotovelos até mais ou menos um ângulo reto.',
        'Empurre para cima. Depois da última repetição, saia com um pé de cada vez, com a almofada no alto.',
      ],
      cue: 'Mantenha os ombros longe das orelhas, sem afundar entre eles.',
    },
    weighted_dip: {
      desc: 'Quando doze mergulhos limpos viram rotina, um cinto traz de volta o treino pesado de força. Registre só o peso adicionado.',
      steps: [
        'Pendure a anilha em uma corrente curta e segure-a entre as coxas.',
        'Suba até ficar com os braços estendidos e espere o peso parar de balançar.',
        'Desça tanto quanto sem peso e empurre para cima.',
      ],
      cue: 'Só aumente o peso enquanto a profundidade continuar a mesma.',
    },
    dumbbell_lateral_raise: {
      desc: 'O exercício para ombros mais largos. Os supinos e desenvolvimentos deixam a lateral do ombro com pouco trabalho, e aqui bem pouco peso resolve.',
      steps: [
        'Fique em pé com halteres leves ao lado do corpo e os cotovelos um pouco dobrados.',
        'Eleve os braços para os lados e um pouco para a frente, até a altura dos ombros.',
        'Leve o dobro do tempo para descer.',
      ],
      cue: 'Leve as mãos na direção das paredes, não do teto.',
    },
    cable_lateral_raise: {
      desc: 'O cabo cruza à frente do corpo e dá carga ao início da subida, onde um haltere quase não pesa.',
      steps: [
        'Fique de lado para uma polia baixa e pegue a alça com a mão mais distante.',
        'Eleve o braço para o lado até a altura do ombro.',
        'Desça até a mão ficar à frente do quadril e troque de lado depois da série.',
      ],
      cue: 'Mantenha o tronco tão parado quanto a torre ao seu lado.',
    },
    lever_lateral_raise: {
      desc: 'As almofadas nos braços eliminam a pegada e o balanço, e cada repetição sai tão limpa quanto a primeira.',
      steps: [
        'Ajuste o assento até os ombros se alinharem com os eixos da máquina.',
        'Empurre as almofadas para fora e para cima até os braços ficarem na horizontal.',
        'Desça sem deixar os pesos encostarem.',
      ],
      cue: 'Eleve com os cotovelos e deixe as mãos soltas.',
    },
    plate_lateral_raise: {
      desc: 'Uma anilha pequena faz o papel do haltere em uma academia que só tem barra.',
      steps: [
        'Segure a anilha pela borda ou pelo furo de pegada e apoie a outra mão no quadril.',
        'Eleve-a para o lado até o braço ficar na horizontal.',
        'Desça devagar, termine a série e troque de mão.',
      ],
      cue: 'Pare a série quando precisar do quadril para tirar a anilha do lugar.',
    },
    dumbbell_front_raise: {
      desc: 'Trabalho direto para a parte da frente do ombro, mais útil nas semanas com poucos supinos e desenvolvimentos.',
      steps: [
        'Segure os halteres à frente das coxas, com as palmas para baixo ou frente a frente.',
        'Eleve-os para a frente até a altura dos ombros, com os braços quase estendidos.',
        'Desça até parar por completo antes da próxima repetição.',
      ],
      cue: 'Não jogue o tronco para trás para ajudar o peso a subir.',
    },
    plate_front_raise: {
      desc: 'As duas mãos dividem uma anilha, com os polegares para cima, uma pegada confortável para a maioria dos ombros.',
      steps: [
        'Segure a anilha como um volante e contraia o abdômen.',
        'Eleve-a até conseguir olhar pelo furo.',
        'Volte devagar até as coxas.',
      ],
      cue: 'Mantenha o pescoço alongado e os ombros baixos.',
    },
    barbell_upright_row: {
      desc: 'Treina a lateral dos ombros e a parte de cima do trapézio ao mesmo tempo. Pegada aberta e altura moderada mantêm o conforto.',
      steps: [
        'Segure a barra junto às coxas, com as mãos pelo menos na largura dos ombros.',
        'Puxe os cotovelos para fora e para cima até a barra chegar à parte de baixo do peito.',
        'Desça rente ao corpo e encurte a puxada se algo incomodar no ombro.',
      ],
      cue: 'Os cotovelos nunca precisam passar da altura dos ombros.',
    },
    dumbbell_upright_row: {
      desc: 'As mãos podem se afastar enquanto sobem, o que é mais gentil com os punhos do que a barra.',
      steps: [
        'Comece com os halteres encostados na frente das coxas.',
        'Puxe os cotovelos para fora e para cima até os halteres chegarem à altura do peito.',
        'Desça pelo mesmo caminho.',
      ],
      cue: 'Mantenha os cotovelos mais altos do que as mãos.',
    },
    bodyweight_y_raise: {
      desc: 'O peso dos braços é suficiente para os pequenos músculos que guiam as escápulas quando você leva os braços acima da cabeça.',
      steps: [
        'Deite-se de bruços com os braços acima da cabeça, em Y, e os polegares para cima.',
        'Eleve os braços do chão enquanto a testa fica apoiada.',
        'Segure por dois segundos e desça com suavidade.',
      ],
      cue: 'Ao elevar os braços, deslize as escápulas na direção dos bolsos de trás.',
    },
  },
}
