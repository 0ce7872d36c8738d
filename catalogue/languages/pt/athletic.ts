/*
 * Supplies the Brazilian-style Portuguese wording for the athletic area of the exercise catalogue,
 * from loaded carries and cardio machines to swings, jumps and throws. It is one constant object
 * with no functions and no mutable state; the type import disappears at compile time, so loading
 * the module only builds the strings. Short family sentences describe a shared movement, while the
 * exercise entries pair a motivating description with ordered instructions and one closing cue.
 * Nothing here links an exercise to a family, so a reader of this object must get that relation
 * elsewhere. Both levels are looked up by key, which makes the keys identifiers and only the
 * values translatable.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation checks the literal against the shape for 'athletic', so a key renamed here alone
 * no longer matches it. Array order in steps is the order of execution: lever_treadmill clips the
 * safety key first and stops the belt before stepping off. Later steps lean on earlier nouns: in
 * dumbbell_farmers_carry, "colocá-los" in step three agrees with the dumbbells of step one, so
 * changing that noun means changing the pronoun. Step counts vary from three to five
 * (barbell_power_clean has five), so a consumer shouldn't assume three. Key prefixes don't
 * describe the equipment reliably: lever_outdoor_cycling talks about brakes, tyres and a helmet.
 */
export const athletic: AreaTexts<'athletic'> = {
  families: {
    carry: 'Você caminha com pesos pesados nas mãos.',
    cycling: 'Você pedala, na rua ou em ambiente fechado.',
    swing: 'Você balança um kettlebell até a altura do peito com um impulso rápido do quadril.',
  },
  exercises: {
    dumbbell_farmers_carry: {
      desc: 'Pegue algo pesado e caminhe. Pegada, ombros e postura ficam mais fortes, e você nota isso com as sacolas de compras.',
      steps: [
        'Levante um haltere em cada mão, como no levantamento terra.',
        'Caminhe com passos curtos e rápidos e faça curvas abertas.',
        'Dobre os joelhos para colocá-los no chão antes que a pegada falhe.',
      ],
      cue: 'Caminhe com o corpo alongado, como se tivesse um livro na cabeça.',
    },
    kettlebell_suitcase_carry: {
      desc: 'Com peso de um lado só, a cintura do lado oposto precisa manter o tronco reto a cada passo.',
      steps: [
        'Levante um kettlebell ao lado de um pé, com as costas retas.',
        'Caminhe devagar sem deixá-lo apoiar na coxa.',
        'Troque de mão e volte pela mesma distância.',
      ],
      cue: 'Ninguém deveria perceber em qual mão está o peso.',
    },
    weighted_sled_push: {
      desc: 'Trabalho duro de pernas, sem nenhum peso para baixar. Tira o fôlego hoje, mas raramente deixa dor muscular amanhã.',
      steps: [
        'Confira se o caminho está livre e segure os postes do trenó.',
        'Incline-se até o corpo ficar reto da cabeça ao calcanhar de trás.',
        'Empurre para a frente com passos constantes e fortes.',
      ],
      cue: 'Empurre o chão para trás de você.',
    },
    bodyweight_running: {
      desc: 'O treino de resistência mais acessível que existe. Coração e pulmões se adaptam mais rápido do que os tendões, então aumente a distância aos poucos.',
      steps: [
        'Comece com cinco minutos de caminhada rápida ou trote leve.',
        'Faça a maioria das corridas em um ritmo em que dê para conversar.',
        'Caminhe nos últimos minutos.',
      ],
      cue: 'Dê passos leves e rápidos, que pousam embaixo do corpo.',
    },
    lever_treadmill: {
      desc: 'Velocidade e inclinação exatas, faça sol ou chuva, o que facilita repetir e comparar os intervalados.',
      steps: [
        'Prenda a chave de segurança na roupa e comece em ritmo de caminhada.',
        'Aumente a velocidade ou a inclinação aos poucos.',
        'Reduza até caminhar e pare a esteira antes de descer.',
      ],
      cue: 'Olhe para a frente e tire as mãos das barras laterais.',
    },
    bodyweight_walking: {
      desc: 'Faz bem à saúde e quase não pesa na recuperação. Cabe nos dias entre os treinos.',
      steps: [
        'Comece em ritmo leve, com um calçado confortável.',
        'Acelere até se aquecer e respirar um pouco mais forte.',
        'Procure ladeiras quando o plano ficar fácil demais.',
      ],
      cue: 'Deixe os braços balançarem à vontade.',
    },
    lever_indoor_cycling: {
      desc: 'Sem impacto e fácil de dosar, seja no aquecimento, em uma pedalada longa e leve ou em intervalados fortes.',
      steps: [
        'Ajuste o selim para o joelho ficar um pouco dobrado no ponto mais baixo do pedal.',
        'Pedale leve por alguns minutos e depois aumente a resistência.',
        'Mantenha cerca de 80 a 90 giros por minuto e termine pedalando leve.',
      ],
      cue: 'Se o quadril quicar no selim, aumente a resistência.',
    },
    lever_outdoor_cycling: {
      desc: 'Horas de resistência que as articulações mal percebem, e o caminho para o trabalho também conta.',
      steps: [
        'Confira os freios e os pneus e coloque o capacete.',
        'Pedale os primeiros dez minutos em uma marcha leve.',
        'Reduza a marcha antes das subidas para manter as pernas girando.',
      ],
      cue: 'Mantenha os cotovelos soltos e os ombros baixos.',
    },
    lever_rowing: {
      desc: 'Resistência para pernas e costas ao mesmo tempo. Embora não pareça, a maior parte de cada remada vem das pernas.',
      steps: [
        'Prenda os pés e deslize para a frente até as canelas ficarem na vertical, com os braços estendidos.',
        'Empurre com as pernas, incline-se um pouco para trás e só então puxe a alça até as costelas de baixo.',
        'Volte na ordem inversa: braços, tronco, joelhos.',
      ],
      cue: 'A volta leva o dobro do tempo da puxada.',
    },
    lever_double_poling: {
      desc: 'O esqui de fundo em ambiente fechado, e um jeito de treinar o coração enquanto as pernas cansadas descansam.',
      steps: [
        'Fique em pé, com o corpo alongado, as alças logo acima da cabeça e os cotovelos dobrados.',
        'Jogue o peso do corpo sobre as alças, dobrando o quadril.',
        'Termine com as mãos além das coxas e suba de novo.',
      ],
      cue: 'Comece a puxada com o abdômen, não com os braços.',
    },
    lever_elliptical: {
      desc: 'Esforço próximo ao da corrida, mas os pés nunca batem no chão, e joelhos e canelas doloridos agradecem.',
      steps: [
        'Segure as alças fixas ao subir.',
        'Encontre uma passada fluida e depois empurre e puxe as alças móveis.',
        'Deixe os pedais pararem por completo antes de descer.',
      ],
      cue: 'Use resistência suficiente para você mover a máquina, e não o contrário.',
    },
    lever_stair_climb: {
      desc: 'Uma escada sem fim acelera o coração em ritmo de caminhada e prepara bem para a montanha.',
      steps: [
        'Comece devagar e veja onde fica o botão de parada.',
        'Apoie a maior parte do pé em cada degrau.',
        'Reduza a velocidade no último minuto e pare a máquina antes de descer.',
      ],
      cue: 'Encoste nos corrimãos para se equilibrar, mas não se pendure neles.',
    },
    barbell_power_clean: {
      desc: 'Levar a barra do chão aos ombros com um salto desenvolve potência como poucas coisas. Aprenda com pouco peso, de preferência com um treinador, e faça séries curtas.',
      steps: [
        'Posicione-se como no levantamento terra, com anilhas de borracha e espaço livre ao redor.',
        'Levante sem trancos até passar dos joelhos, com os ombros sobre a barra.',
        'Estenda quadril, joelhos e tornozelos de forma explosiva, com a barra rente ao corpo.',
        'Passe os cotovelos rápido para a frente e receba a barra nos ombros, em um agachamento curto.',
        'Fique em pé e depois desça a barra até as coxas e o chão.',
      ],
      cue: 'As pernas lançam a barra; os braços só a conduzem.',
    },
    kettlebell_swing: {
      desc: 'Um movimento rápido que dá potência ao quadril e acelera o coração sem impacto. Aprenda o levantamento terra primeiro.',
      steps: [
        'Com o kettlebell um passo à frente, incline-se a partir do quadril e lance-o para trás, entre as coxas.',
        'Fique em pé com um impulso rápido, para o peso flutuar até a altura do peito.',
        'Deixe-o cair e só dobre o quadril quando os braços encostarem no corpo.',
        'Depois do último swing, coloque-o no chão à sua frente, com as costas retas.',
      ],
      cue: 'É o quadril que vai e volta; não é agachamento com elevação frontal.',
    },
    kettlebell_timed_swing: {
      desc: 'Contra o relógio, um só kettlebell vira um treino intervalado. Registre o peso, as repetições e o tempo.',
      steps: [
        'Escolha um kettlebell com que você faria vinte e cinco repetições e inicie o cronômetro.',
        'Mantenha um ritmo constante e solte o ar no alto de cada balanço.',
        'Coloque-o no chão antes do tempo se a pegada ou a posição das costas piorar.',
      ],
      cue: 'O último swing deve ser igual ao primeiro.',
    },
    barbell_push_press: {
      desc: 'Um impulso das pernas faz a barra passar do ponto mais difícil, e os ombros lidam com mais peso do que conseguiriam empurrar sozinhos.',
      steps: [
        'Apoie a barra na frente dos ombros e firme o tronco.',
        'Dobre os joelhos e desça uns dez centímetros, com o tronco reto.',
        'Suba com força e empurre a barra até estender os braços.',
        'Receba-a nos ombros, com os joelhos soltos.',
      ],
      cue: 'Desça reto, como se deslizasse as costas em uma parede.',
    },
    dumbbell_thruster: {
      desc: 'Um agachamento que emenda em um desenvolvimento e trabalha quase o corpo todo quando o tempo é curto.',
      steps: [
        'Apoie os halteres nos ombros e agache.',
        'Suba rápido e aproveite o embalo para levá-los acima da cabeça.',
        'Traga-os de volta aos ombros antes de agachar de novo.',
      ],
      cue: 'Primeiro as pernas terminam, depois os braços.',
    },
    kettlebell_get_up: {
      desc: 'Levantar-se do chão, devagar, com um peso no alto, para ombros estáveis em qualquer ângulo. Pratique antes com um tênis sobre o punho fechado.',
      steps: [
        'Deite-se de costas, com o kettlebell no alto em uma mão, o braço estendido e o joelho do mesmo lado dobrado.',
        'Role até se apoiar no outro cotovelo e depois na mão desse lado.',
        'Eleve o quadril e leve a perna estendida para trás até apoiar esse joelho no chão.',
        'Deixe o tronco reto e fique em pé.',
        'Refaça cada etapa na ordem inversa até o chão e desça o kettlebell com as duas mãos.',
      ],
      cue: 'Mantenha o braço na vertical e os olhos no kettlebell até ficar de joelhos com o tronco reto.',
    },
    weighted_ball_slam: {
      desc: 'Potência máxima com quase nenhuma técnica para aprender, já que você solta a bola em vez de frear.',
      steps: [
        'Escolha uma bola que não quique e eleve-a acima da cabeça.',
        'Arremesse-a com força no chão, logo à frente dos pés.',
        'Agache para pegá-la e prepare-se de novo.',
      ],
      cue: 'Arremesse com o abdômen e tire o rosto do caminho da bola.',
    },
    weighted_wall_ball: {
      desc: 'Agachar, arremessar e pegar em um ritmo que testa as pernas e o fôlego na mesma medida.',
      steps: [
        'Fique a um braço de distância de uma parede sólida, com uma bola macia sob o queixo.',
        'Agache, suba e arremesse a bola em um ponto alto da parede.',
        'Pegue-a e desça direto para o próximo agachamento.',
      ],
      cue: 'Receba a bola com as mãos já no alto.',
    },
    lever_air_bike: {
      desc: 'Quanto mais forte você pedala, mais a ventoinha resiste, e um tiro curto não tem limite.',
      steps: [
        'Ajuste o selim e aqueça por cinco minutos leves.',
        'Empurre e puxe as alças no ritmo das pernas.',
        'Continue girando os pedais de leve entre os esforços.',
      ],
      cue: 'Comece um pouco mais devagar do que acha que aguenta.',
    },
    bodyweight_jump_rope: {
      desc: 'Tornozelos com mola, ritmo e coração acelerado com uma ferramenta que cabe no bolso. Comece com rodadas curtas.',
      steps: [
        'Pise na corda e confira se as manoplas chegam às axilas.',
        'Gire-a com os punhos, com os cotovelos perto do corpo.',
        'Salte só o bastante para a corda passar e pouse na parte da frente dos pés.',
      ],
      cue: 'Salte tão de leve que só se ouça a corda.',
    },
    bodyweight_burpee: {
      desc: 'Até o chão e de volta para cima: o jeito mais rápido de perder o fôlego em dois metros quadrados.',
      steps: [
        'Agache, apoie as mãos no chão e leve os pés para trás até a prancha, com um salto ou passo a passo.',
        'Desça o peito até o chão e empurre para cima.',
        'Traga os pés até as mãos e termine com um pequeno salto.',
      ],
      cue: 'Escolha um ritmo que você consiga manter até o fim.',
    },
    bodyweight_mountain_climber: {
      desc: 'Uma corrida em posição de prancha: o coração acelera enquanto o tronco precisa ficar firme.',
      steps: [
        'Comece com os braços estendidos e os ombros acima das mãos.',
        'Leve um joelho com força na direção do peito.',
        'Troque de perna em ritmo de corrida.',
      ],
      cue: 'O quadril não sobe além da altura dos ombros.',
    },
    bodyweight_box_jump: {
      desc: 'A caixa encurta a queda, e você salta com toda a força e ainda pousa com suavidade. Faça no começo do treino, com energia de sobra.',
      steps: [
        'Fique de frente para uma caixa estável que você com certeza consegue alcançar.',
        'Balance os braços, flexione os joelhos e salte.',
        'Pouse com suavidade, com os dois pés inteiros na caixa, e fique em pé.',
        'Desça com um passo, sem pular.',
      ],
      cue: 'Se você pousa em um agachamento profundo, a caixa está alta demais.',
    },
    bodyweight_rope_waves: {
      desc: 'Intervalados puxados pelos braços, em que vinte segundos parecem mais do que suficientes.',
      steps: [
        'Segure uma ponta em cada mão e deixe um pouco de folga na corda.',
        'Desça até um quarto de agachamento, com o abdômen contraído.',
        'Chicoteie os braços para cima e para baixo, um de cada vez.',
      ],
      cue: 'Mande cada onda até o ponto onde a corda está presa.',
    },
  },
}
