/*
 * Supplies the Portuguese wording for the arms area of an exercise catalogue as a single constant,
 * purely data with no logic. A lookup goes by key: a family key leads straight to one sentence,
 * while an exercise key leads to an object holding a description, ordered steps and a cue. Family
 * keys are hyphenated and exercise keys use underscores, so the two kinds of identifier are not
 * interchangeable. The type import exists only for the compiler, which checks the literal against
 * the shape for this area and then drops the import.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation ties the literal to the 'arms' variant of the type, so a mismatch with that shape
 * shows up at compile time, not as a run-time check. Each exercise here has exactly three steps,
 * and several depend on their order: both ez_skull_crusher and barbell_skull_crusher fit the
 * collars before the bar goes overhead, and bodyweight_dead_hang puts the feet back on the support
 * before the grip gives out. Quantities are prose, not parameters: barbell_reverse_curl suggests
 * about two thirds of the normal curl weight, so 30 kg becomes about 20 kg. A repeated key within
 * one object is a TypeScript error.
 */
export const arms: AreaTexts<'arms'> = {
  families: {
    'biceps-curl': 'Você dobra os cotovelos contra uma carga, com as palmas para cima.',
    'hammer-curl': 'Uma rosca com os polegares para cima, que trabalha braço e antebraço juntos.',
    'preacher-curl': 'Uma rosca com a parte de trás dos braços apoiada em uma almofada inclinada.',
    'wrist-curl': 'Você dobra os punhos com as palmas para cima e trabalha a parte interna do antebraço.',
    'triceps-pushdown': 'Você estende os cotovelos para baixo contra a resistência do cabo.',
    'overhead-triceps-extension': 'Você estende os cotovelos com os braços acima da cabeça.',
    'skull-crusher': 'De costas em um banco ou no chão, você estende os cotovelos.',
  },
  exercises: {
    dumbbell_biceps_curl: {
      desc: 'O bíceps dobra o cotovelo e também vira a palma para cima, e com halteres ele faz as duas coisas.',
      steps: [
        'Fique em pé com os halteres ao lado do corpo.',
        'Suba-os na direção dos ombros, virando as palmas para cima quando passarem pelas coxas.',
        'Desça até estender os braços por completo.',
      ],
      cue: 'Mantenha os cotovelos ao lado do corpo.',
    },
    barbell_biceps_curl: {
      desc: 'A rosca mais pesada e a mais fácil de comparar de um mês para o outro, desde que você não roube no movimento.',
      steps: [
        'Segure a barra com as palmas para cima, na largura dos ombros, e contraia os glúteos.',
        'Dobre os cotovelos até a barra chegar à parte de cima do peito.',
        'Desça contando até dois.',
      ],
      cue: 'Se as costas precisam balançar, a barra está pesada demais.',
    },
    ez_biceps_curl: {
      desc: 'As curvas da barra deixam os punhos em um ângulo natural, um alívio se a barra reta deixa seus antebraços doloridos.',
      steps: [
        'Segure nas partes inclinadas de fora da barra, com as palmas para cima.',
        'Suba a barra sem levantar os ombros.',
        'Estenda os braços devagar.',
      ],
      cue: 'Mantenha os nós dos dedos alinhados com os antebraços.',
    },
    cable_biceps_curl: {
      desc: 'Não há ponto de descanso em nenhuma das pontas, e mudar o pino de lugar é um jeito rápido de baixar o peso entre as séries.',
      steps: [
        'Pegue a barra da polia baixa e fique meio passo atrás.',
        'Suba até os ombros e contraia.',
        'Desça sem deixar os pesos encostarem.',
      ],
      cue: 'Não deixe o cabo puxar seus ombros para a frente.',
    },
    dumbbell_incline_biceps_curl: {
      desc: 'Com os braços pendurados atrás do corpo, o bíceps já começa bem alongado. Use menos peso do que em pé.',
      steps: [
        'Recoste-se em um banco a cerca de 60 graus e deixe os braços pendurados.',
        'Suba os halteres com as palmas para a frente.',
        'Desça com cuidado até alongar.',
      ],
      cue: 'Os cotovelos apontam para o chão do começo ao fim.',
    },
    band_biceps_curl: {
      desc: 'Fácil embaixo e difícil em cima. Combina com séries longas em viagem ou com cotovelos que precisam de uma semana tranquila.',
      steps: [
        'Pise no meio de uma faixa sem danos, com uma ponta em cada mão.',
        'Suba as mãos até os ombros.',
        'Desça devagar e afaste mais os pés para ter mais resistência.',
      ],
      cue: 'Nunca deixe a faixa puxar os braços para baixo de uma vez.',
    },
    dumbbell_hammer_curl: {
      desc: 'Passa trabalho para o músculo embaixo do bíceps e para a parte de cima do antebraço, que engrossam o braço.',
      steps: [
        'Segure os halteres com as palmas viradas para as coxas.',
        'Suba-os até os ombros sem girar as mãos.',
        'Desça por completo, os dois juntos ou um de cada vez.',
      ],
      cue: 'Mantenha os punhos firmes, como quem segura um martelo.',
    },
    plate_hammer_curl: {
      desc: 'Segurar uma anilha pelas bordas dá a pegada com os polegares para cima sem halteres e faz os dedos trabalharem também.',
      steps: [
        'Segure uma anilha pelos dois lados e deixe-a pendurada à frente das coxas.',
        'Dobre os cotovelos até a borda de cima chegar perto do queixo.',
        'Desça até estender os braços.',
      ],
      cue: 'Aperte bem a borda da anilha o tempo todo.',
    },
    ez_preacher_curl: {
      desc: 'O apoio coloca o ponto mais difícil perto do final da descida, com o braço quase estendido. Aqui a paciência rende mais do que o peso.',
      steps: [
        'Ajuste o assento para o topo do apoio ficar nas axilas.',
        'Desça a barra devagar até os braços ficarem quase estendidos.',
        'Suba de novo e pare antes de os antebraços chegarem à vertical.',
      ],
      cue: 'Vá mais devagar quando os braços se estenderem e nunca quique embaixo.',
    },
    lever_preacher_curl: {
      desc: 'A máquina mantém a resistência até o alto, e não há barra para segurar quando a última repetição trava.',
      steps: [
        'Alinhe os cotovelos com o eixo da máquina.',
        'Puxe as alças na direção dos ombros.',
        'Solte devagar até quase estender os braços.',
      ],
      cue: 'Não saia do assento e deixe os cotovelos na almofada.',
    },
    dumbbell_concentration_curl: {
      desc: 'A sua própria coxa serve de apoio, e um braço recebe toda a atenção.',
      steps: [
        'Sente-se com os joelhos afastados e apoie a parte de trás de um braço na parte interna da coxa.',
        'Suba o haltere na direção do ombro.',
        'Desça até estender o braço e troque de lado depois da série.',
      ],
      cue: 'No alto, gire o dedo mindinho para cima.',
    },
    barbell_reverse_curl: {
      desc: 'Com as palmas para baixo, o bíceps perde vantagem e o antebraço assume o trabalho. Conte com cerca de dois terços do peso da sua rosca normal.',
      steps: [
        'Segure a barra com as palmas para baixo, na largura dos ombros.',
        'Suba até o peito, com os cotovelos ao lado do corpo.',
        'Desça devagar.',
      ],
      cue: 'Não deixe a barra dobrar os punhos para baixo.',
    },
    dumbbell_wrist_curl: {
      desc: 'Constrói a parte interna, mais cheia, do antebraço. O movimento é curto e pede muitas repetições.',
      steps: [
        'Sente-se com os antebraços nas coxas, as palmas para cima e as mãos além dos joelhos.',
        'Deixe os halteres dobrarem os punhos para trás.',
        'Suba-os o mais alto que puder.',
      ],
      cue: 'Mantenha os antebraços colados nas coxas.',
    },
    barbell_wrist_curl: {
      desc: 'Deixar a barra rolar até os dedos acrescenta treino de pegada ao movimento do punho.',
      steps: [
        'Sente-se e apoie os antebraços nas coxas, segurando a barra com as palmas para cima.',
        'Desça a barra e deixe-a rolar na direção da ponta dos dedos.',
        'Feche as mãos e depois dobre os punhos para cima.',
      ],
      cue: 'Abra os dedos só até onde você controla a barra.',
    },
    dumbbell_wrist_extension: {
      desc: 'Fortalece a parte de trás do antebraço, que firma o punho sempre que você segura algo. Precisa de bem pouco peso.',
      steps: [
        'Sente-se com um haltere em cada mão e os antebraços nas coxas, as palmas para baixo e as mãos além dos joelhos.',
        'Eleve os nós dos dedos na direção do teto.',
        'Leve três segundos para descer.',
      ],
      cue: 'Segure o haltere sem apertar e mova só os punhos.',
    },
    bodyweight_dead_hang: {
      desc: 'Só se segurar já desenvolve a pegada para a barra fixa e o levantamento terra, e dá aos ombros um longo alongamento.',
      steps: [
        'Suba em um apoio e segure a barra com as palmas para a frente e os polegares em volta dela.',
        'Passe o peso aos poucos para as mãos e respire com calma.',
        'Volte a pisar no apoio antes de os dedos se abrirem sozinhos.',
      ],
      cue: 'Aperte a barra em vez de só enganchar os dedos nela.',
    },
    cable_triceps_pushdown: {
      desc: 'O tríceps é a maior parte do braço, e este é o jeito mais direto de dar carga a ele.',
      steps: [
        'Pegue a barra da polia alta e encoste os cotovelos no corpo.',
        'Empurre para baixo até estender os braços por completo.',
        'Deixe a barra subir até a altura do peito, sem tirar os cotovelos do lugar.',
      ],
      cue: 'Só os antebraços se mexem.',
    },
    cable_rope_triceps_pushdown: {
      desc: 'A corda deixa as mãos passarem ao lado das coxas e estender os braços por completo, com um pouco menos de peso do que na barra.',
      steps: [
        'Segure a corda logo acima dos nós e incline-se um pouco para a frente.',
        'Estenda os braços e afaste as mãos embaixo.',
        'Junte-as de novo na subida.',
      ],
      cue: 'Segure um instante com os braços estendidos.',
    },
    dumbbell_overhead_triceps_extension: {
      desc: 'Com os braços elevados, a cabeça longa do tríceps alonga, justamente a parte que menos ganha com supinos e desenvolvimentos.',
      steps: [
        'Confira se as anilhas estão bem presas, segure uma ponta do haltere por baixo com as duas mãos e empurre-o acima da cabeça.',
        'Dobre os cotovelos para descê-lo atrás do pescoço.',
        'Estenda os braços sem arquear as costas.',
      ],
      cue: 'Mantenha os cotovelos apontados para a frente e para cima.',
    },
    cable_overhead_triceps_extension: {
      desc: 'Resistência suave no ponto de maior alongamento e nada pesado pendurado acima da cabeça.',
      steps: [
        'Pegue a corda na altura dos ombros, vire-se de costas para a torre e leve a corda para trás do pescoço.',
        'Dê um passo à frente, fique com um pé à frente do outro e incline-se para longe da torre.',
        'Estenda os braços além da testa e depois deixe-os dobrar por completo.',
      ],
      cue: 'Mantenha os braços ao lado das orelhas.',
    },
    plate_overhead_triceps_extension: {
      desc: 'A anilha fica plana atrás da cabeça e mantém as mãos a uma distância confortável.',
      steps: [
        'Segure a anilha pelas duas bordas e eleve-a acima da cabeça.',
        'Desça-a atrás da cabeça até onde os cotovelos estiverem confortáveis.',
        'Empurre de volta para cima até estender os braços.',
      ],
      cue: 'Firme o abdômen antes de cada descida.',
    },
    ez_skull_crusher: {
      desc: 'Trabalho pesado de tríceps que ajuda no final do supino. Apesar do nome, a barra vai para trás da cabeça, não até a testa.',
      steps: [
        'Coloque as presilhas, deite-se em um banco e segure a barra acima dos ombros, nas curvas de dentro.',
        'Incline os braços um pouco para trás e dobre os cotovelos até a barra passar do topo da cabeça.',
        'Estenda de novo e termine a série com uma repetição de sobra.',
      ],
      cue: 'Mantenha os cotovelos na largura dos ombros.',
    },
    dumbbell_skull_crusher: {
      desc: 'Os pesos passam ao lado da cabeça e podem ser apoiados no chão a qualquer momento. É a versão mais segura para aprender.',
      steps: [
        'Deite-se no chão com os halteres acima dos ombros e as palmas frente a frente.',
        'Dobre os cotovelos até os pesos ficarem ao lado das orelhas.',
        'Estenda os braços de novo.',
      ],
      cue: 'Congele os braços e dobre só os cotovelos.',
    },
    barbell_skull_crusher: {
      desc: 'No chão e com barra reta, cada repetição termina onde você pode largar o peso com segurança. Até a barra vazia é pesada aqui; comece com uma leve.',
      steps: [
        'Coloque as presilhas, sente-se com a barra nas coxas e as mãos na largura dos ombros, deite-se e empurre-a até acima dos ombros.',
        'Dobre os cotovelos e desça a barra até o chão, além da cabeça.',
        'Depois dessa breve parada, estenda os braços e termine a série com uma repetição de sobra.',
      ],
      cue: 'Mire a barra para além da cabeça, nunca para o rosto.',
    },
    dumbbell_triceps_kickback: {
      desc: 'Toda a dificuldade está nos últimos graus, então um haltere leve e uma pausa de verdade são o que importa.',
      steps: [
        'Apoie-se em uma mão, com as costas na horizontal, e suba o outro cotovelo até o lado do corpo.',
        'Estenda esse braço para trás e segure.',
        'Dobre de volta até o ângulo reto e troque de braço depois da série.',
      ],
      cue: 'Não deixe o cotovelo cair com o cansaço.',
    },
    bodyweight_bench_dip: {
      desc: 'Trabalho de tríceps em qualquer banco, degrau ou cadeira encostada na parede. Desça pouco, porque ir fundo castiga a frente do ombro.',
      steps: [
        'Segure a borda ao lado do quadril e deslize para fora dela, com os joelhos dobrados.',
        'Desça até os cotovelos chegarem perto do ângulo reto.',
        'Empurre para cima com as mãos, não com os pés.',
      ],
      cue: 'Desça com as costas rente à borda.',
    },
  },
}
