/*
 * Supplies the Brazilian Portuguese wording for the pulling exercises as one constant object, with
 * no logic or state of its own. It has two independent maps: one gives a single sentence for a
 * movement family, the other gives a description, ordered steps and a closing cue for an exercise.
 * Nothing here ties an exercise to its family, so that link can't be read or changed from these
 * texts. The import is type-only and disappears when compiled, which leaves the module with no
 * runtime dependency: reading a text is a plain lookup by family key or exercise key.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation has the compiler check this literal against the 'pull' variant of AreaTexts, so a
 * key or field that type doesn't allow fails the build. Keys are identifiers, not wording:
 * translate values only. Hyphenated family keys need quotes; pullover and shrug don't. Array order
 * in steps is the order of performance, and some steps rely on it: band_assisted_pull_up has four,
 * and the last returns to the box before the foot leaves the band. Entries hold three or four
 * steps, so a fixed count would be wrong. Quantities such as "30 graus" or "De um a quatro quilos"
 * are plain prose, so no unit conversion reaches them.
 */
export const pull: AreaTexts<'pull'> = {
  families: {
    'pull-up': 'Você puxa o corpo até a barra, com as palmas viradas para a frente.',
    'lat-pulldown': 'Você puxa uma barra ou alças de cima da cabeça até o peito.',
    pullover: 'De costas em um banco ou no chão, você traz o peso de trás da cabeça até acima do peito.',
    'reverse-fly': 'Você abre os braços para os lados e para trás e trabalha a parte de trás dos ombros.',
    'bent-over-row': 'Com o tronco inclinado a partir do quadril, você puxa o peso até o corpo.',
    'seated-row': 'No assento, com o tronco reto, você puxa as alças até o corpo.',
    'chest-supported-row': 'Você rema com o tronco apoiado em uma almofada.',
    shrug: 'Você eleva os ombros na direção das orelhas contra uma carga.',
  },
  exercises: {
    bodyweight_inverted_row: {
      desc: 'Uma flexão de braço virada ao contrário e um bom passo rumo à barra fixa. Com a barra mais alta, fica mais fácil.',
      steps: [
        'Coloque uma barra na altura do quadril, de modo que a sua puxada a mantenha dentro dos ganchos.',
        'Pendure-se embaixo dela, com os calcanhares no chão e o corpo reto.',
        'Puxe o peito até a barra e desça até estender os braços.',
      ],
      cue: 'Segure o quadril no alto, como em uma prancha.',
    },
    bodyweight_table_row: {
      desc: 'Uma mesa de jantar firme é tudo de que você precisa para treinar bem as costas em casa.',
      steps: [
        'Confira se a mesa aguenta o seu peso sem virar; nunca use mesa de vidro, dobrável ou de um pé só.',
        'Deite-se de costas com as pernas embaixo da mesa e o peito sob a borda, e segure a borda na largura dos ombros.',
        'Eleve o quadril e puxe o peito na direção do tampo.',
        'Desça devagar e dobre os joelhos se ficar difícil demais.',
      ],
      cue: 'Puxe sem trancos, para a mesa nem se mexer.',
    },
    bodyweight_doorway_row: {
      desc: 'A mais suave das remadas: você fica em pé e define a carga pelo quanto se inclina.',
      steps: [
        'Deixe livre o chão atrás de você e confira se o batente é firme e dá boa pegada com os dedos secos.',
        'Fique perto dele, de tênis ou com os pés descalços, e segure com as duas mãos na altura do peito.',
        'Incline-se para trás com o corpo em uma só linha até estender os braços.',
        'Puxe o peito até o batente, faça uma pausa e incline-se para trás de novo.',
      ],
      cue: 'Comece cada puxada levando os ombros para trás.',
    },
    bodyweight_pull_up: {
      desc: 'A medida da força em relação ao próprio peso e um dos melhores exercícios para costas largas.',
      steps: [
        'Pendure-se com as palmas para a frente e as mãos um pouco além da largura dos ombros.',
        'Puxe os ombros para baixo e depois suba até o queixo passar da barra.',
        'Desça até estender os braços por completo, sem dar impulso com as pernas.',
      ],
      cue: 'Leve os cotovelos para baixo, na direção das costelas.',
    },
    assisted_pull_up: {
      desc: 'Pratique o movimento de verdade com um peso que você domina e reduza a ajuda com o passar das semanas.',
      steps: [
        'Escolha a assistência, segure a barra e apoie os joelhos na almofada, um de cada vez.',
        'Desça até estender os braços e puxe até o queixo passar das mãos.',
        'Termine no alto e saia com cuidado, pois a almofada sobe sozinha.',
      ],
      cue: 'Puxe com as costas em vez de empurrar a almofada com os joelhos.',
    },
    band_assisted_pull_up: {
      desc: 'A faixa ajuda mais embaixo e deixa o final da subida com você. Troque por uma mais fina quando conseguir dez.',
      steps: [
        'Prenda uma faixa sem danos em volta da barra e, de cima de uma caixa, pise no laço.',
        'Cruze o outro pé por cima e pendure-se sem balançar.',
        'Puxe até o queixo passar da barra e desça devagar.',
        'Volte a pisar na caixa antes de tirar o pé da faixa.',
      ],
      cue: 'Faça uma pausa embaixo, para a faixa não jogar você para cima.',
    },
    weighted_pull_up: {
      desc: 'Com anilhas presas ao quadril, a barra fixa continua nas poucas repetições que constroem força. Registre as anilhas, não você.',
      steps: [
        'Prenda o cinto e suba em uma caixa para alcançar a barra, em vez de pular.',
        'Firme a anilha entre as pernas e puxe até o queixo passar da barra.',
        'Desça com controle e volte a pisar na caixa quando terminar.',
      ],
      cue: 'Com peso no cinto, nunca despenque na descida.',
    },
    bodyweight_chin_up: {
      desc: 'Com as palmas viradas para você, o bíceps entra com tudo, e é assim que a maioria consegue a primeira repetição.',
      steps: [
        'Segure com as palmas viradas para você, na largura dos ombros, e pendure-se com as pernas juntas.',
        'Puxe as clavículas na direção da barra.',
        'Estenda os braços por completo na descida.',
      ],
      cue: 'Suba com o peito na frente, sem esticar o pescoço.',
    },
    bodyweight_scapular_pull: {
      desc: 'Só os primeiros centímetros da barra fixa, para ensinar as escápulas a iniciar a subida.',
      steps: [
        'Pendure-se na barra e deixe os ombros subirem até as orelhas.',
        'Com os braços estendidos, puxe os ombros para baixo até o corpo subir um pouco.',
        'Segure por um segundo e volte devagar.',
      ],
      cue: 'Os cotovelos ficam travados; só o pescoço parece crescer.',
    },
    cable_lat_pulldown: {
      desc: 'Treina os mesmos músculos da barra fixa com o peso que você quiser. Serve tanto na primeira semana quanto no décimo ano.',
      steps: [
        'Segure a barra além da largura dos ombros e prenda as coxas sob as almofadas.',
        'Incline-se um pouco para trás e puxe a barra pela frente até a parte de cima do peito.',
        'Deixe-a subir até alongar bem os braços e os ombros.',
      ],
      cue: 'Levante o peito ao encontro da barra.',
    },
    cable_close_grip_lat_pulldown: {
      desc: 'A pegada fechada, com as palmas frente a frente, alonga mais os dorsais e poupa punhos e cotovelos.',
      steps: [
        'Prenda o triângulo no cabo e sente-se com os braços estendidos acima da cabeça.',
        'Puxe até o esterno, com os cotovelos passando rente à frente do corpo.',
        'Acompanhe a alça devagar de volta até o alto.',
      ],
      cue: 'Pare quando os cotovelos pararem de descer.',
    },
    lever_lat_pulldown: {
      desc: 'As alças seguem um arco fixo em volta da cabeça, e você só precisa pensar em puxar.',
      steps: [
        'Ajuste o assento para que o peso já esteja suspenso quando os braços estiverem estendidos.',
        'Puxe as alças para baixo até o lado dos ombros.',
        'Resista na subida.',
      ],
      cue: 'Primeiro baixe os ombros, depois dobre os braços.',
    },
    bodyweight_floor_pulldown: {
      desc: 'Uma barra fixa na horizontal: você arrasta o corpo por um piso liso, e os dorsais trabalham sem barra nenhuma.',
      steps: [
        'Deite-se de bruços sobre uma toalha em um piso liso, com os braços estendidos acima da cabeça e as palmas firmes no chão.',
        'Puxe os cotovelos até as costelas para o corpo deslizar para a frente.',
        'Empurre-se de volta até estender os braços.',
      ],
      cue: 'Deixe as pernas irem arrastadas, sem ajudar.',
    },
    dumbbell_pullover: {
      desc: 'Trabalha os dorsais a partir de cima da cabeça, com um só haltere. O chão limita a descida com segurança; o banco permite ir mais fundo quando você já tiver prática.',
      steps: [
        'Deite-se de costas e segure por baixo uma das pontas de um haltere bem apertado, acima do peito.',
        'Desça-o para trás da cabeça, com os cotovelos um pouco dobrados, até sentir as laterais do tronco alongarem.',
        'Puxe-o de volta até acima do peito.',
      ],
      cue: 'Mantenha as costelas de baixo no lugar quando os braços vão para trás.',
    },
    plate_pullover: {
      desc: 'Dá um exercício de dorsais a uma academia que só tem barra, mesmo para quem ainda não consegue fazer barra fixa.',
      steps: [
        'Deite-se ao longo de um banco, com a cabeça perto da ponta, e segure uma anilha acima do peito, firme pelas duas bordas.',
        'Leve-a para trás em arco até os braços ficarem ao lado das orelhas.',
        'Traga-a de volta puxando a partir das axilas.',
      ],
      cue: 'Não deixe os cotovelos abrirem para os lados.',
    },
    cable_straight_arm_pulldown: {
      desc: 'Deixa o bíceps totalmente de fora, o que ajuda se você sente as outras puxadas mais nos braços.',
      steps: [
        'Segure uma barra na polia alta, dê um passo para trás e incline o tronco a partir do quadril.',
        'Leve a barra em arco até as coxas, sem mexer os cotovelos.',
        'Deixe-a subir até os braços se alinharem com as costas.',
      ],
      cue: 'Desenhe com a barra o maior arco que puder.',
    },
    dumbbell_reverse_fly: {
      desc: 'Equilibra uma semana de supinos e desenvolvimentos treinando a parte do ombro que você nunca vê no espelho.',
      steps: [
        'Solte um pouco os joelhos e incline o tronco, com as costas retas, até quase a horizontal, com os braços pendurados.',
        'Eleve os halteres para os lados até a altura dos ombros.',
        'Desça sem levantar o tronco.',
      ],
      cue: 'Abra bem os braços; se virar remada, use menos peso.',
    },
    lever_reverse_fly: {
      desc: 'Sentar-se ao contrário na máquina de crucifixo dá resistência constante à parte de trás dos ombros e descanso à lombar.',
      steps: [
        'Sente-se de frente para o encosto e ajuste as alças à sua frente, na altura dos ombros.',
        'Abra os braços até se alinharem com o corpo.',
        'Volte devagar e pare antes de os pesos encostarem.',
      ],
      cue: 'Mantenha o peito no encosto e empurre as alças para longe de você.',
    },
    plate_reverse_fly: {
      desc: 'Um braço de cada vez com uma anilha leve, enquanto a mão livre alivia as costas.',
      steps: [
        'Incline-se para a frente e apoie uma mão no joelho ou em um banco.',
        'Eleve a anilha para o lado com o braço quase estendido.',
        'Desça até embaixo do peito e troque de mão depois da série.',
      ],
      cue: 'Mantenha os dois ombros virados para o chão.',
    },
    cable_face_pull: {
      desc: 'Uma puxada alta que termina com os braços girando para fora e pega de uma vez a parte de trás dos ombros, o manguito rotador e o meio das costas.',
      steps: [
        'Prenda a corda na altura dos olhos e vá para trás até estender os braços.',
        'Puxe na direção do rosto, levando as pontas para os lados, além das orelhas.',
        'Faça uma pausa com os nós dos dedos para cima e estenda os braços de novo.',
      ],
      cue: 'As mãos devem chegar antes dos cotovelos.',
    },
    band_pull_apart: {
      desc: 'Trabalho leve e rápido para a parte de trás dos ombros, ideal no aquecimento ou entre séries de supino.',
      steps: [
        'Segure a faixa à sua frente na altura do peito, com os braços estendidos.',
        'Estique-a até tocar o esterno.',
        'Resista na volta.',
      ],
      cue: 'Abra os braços sem empurrar as costelas para a frente.',
    },
    dumbbell_external_rotation: {
      desc: 'Fortalece os pequenos músculos que centralizam a articulação do ombro. De um a quatro quilos bastam para quase todo mundo.',
      steps: [
        'Deite-se de lado, com o cotovelo de cima dobrado em ângulo reto e encostado nas costelas.',
        'Gire o antebraço para cima, na direção do teto, até onde ele for sem esforço.',
        'Desça devagar até a barriga e vire para o outro lado depois da série.',
      ],
      cue: 'Imagine que segura uma toalha entre o cotovelo e as costelas.',
    },
    barbell_bent_over_row: {
      desc: 'Dá espessura às costas inteiras, enquanto o quadril e a coluna trabalham para manter a posição.',
      steps: [
        'Fique em pé com a barra, palmas viradas para o corpo, e leve o quadril para trás até ela ficar na altura dos joelhos.',
        'Firme o tronco, com as costas retas, e puxe a barra até as costelas de baixo.',
        'Desça até estender os braços, sem mudar o ângulo das costas.',
      ],
      cue: 'É a barra que vem até você, não o peito que vai até a barra.',
    },
    dumbbell_bent_over_row: {
      desc: 'Sem uma barra para bater na barriga, os cotovelos vão mais para trás, e os dois lados ficam prontos em uma série.',
      steps: [
        'Solte um pouco os joelhos e incline o tronco, com a coluna alongada e as palmas frente a frente.',
        'Puxe os dois halteres até os lados da cintura.',
        'Desça até as escápulas se afastarem.',
      ],
      cue: 'Olhe para o chão um passo à frente, e o pescoço fica alinhado.',
    },
    barbell_pendlay_bent_over_row: {
      desc: 'Cada repetição sai da barra parada. Isso premia a puxada forte e deixa você reposicionar as costas a cada vez.',
      steps: [
        'Posicione-se sobre a barra com as costas retas e quase na horizontal; se não conseguir, eleve a barra com blocos.',
        'Puxe rápido até a parte de baixo do peito.',
        'Devolva a barra ao chão e firme o tronco de novo.',
      ],
      cue: 'Não deixe o quadril subir quando a barra sai do chão.',
    },
    dumbbell_one_arm_row: {
      desc: 'Uma mão sustenta você, e o dorsal trabalha pesado em uma amplitude longa, com pouca exigência para a lombar.',
      steps: [
        'Apoie uma mão em um banco ou em uma cadeira firme e vá para trás até a coluna ficar alongada.',
        'Deixe o haltere pendurado e puxe-o na direção do quadril.',
        'Desça até alongar por completo e troque de lado depois da série.',
      ],
      cue: 'Puxe o cotovelo até o bolso de trás, sem girar o tronco.',
    },
    cable_seated_row: {
      desc: 'A tensão constante do começo ao fim faz deste o lugar mais fácil para aprender como é sentir as costas trabalhando.',
      steps: [
        'Pegue a alça e deslize para trás até ficar com o tronco reto e os joelhos um pouco dobrados.',
        'Puxe até o umbigo, juntando as escápulas.',
        'Estenda os braços e deixe os ombros irem para a frente.',
      ],
      cue: 'Mexa muito as escápulas e pouco o tronco.',
    },
    lever_seated_row: {
      desc: 'O apoio do peito segura você no lugar, e dá para remar pesado mesmo em um dia de lombar cansada.',
      steps: [
        'Ajuste o apoio do peito para alcançar as alças só com os braços bem esticados.',
        'Puxe até os cotovelos passarem das costelas.',
        'Volte devagar para a frente até estender os braços.',
      ],
      cue: 'Não tire o peito do apoio em nenhum momento.',
    },
    band_seated_row: {
      desc: 'Uma remada que cabe na mala. A faixa é mais dura no final, então uma pausa ali vale a pena.',
      steps: [
        'Sente-se no chão e passe a faixa com firmeza sob o arco dos dois pés.',
        'Puxe as mãos até a cintura e segure por um segundo.',
        'Solte devagar; segure mais perto dos pés para ficar mais difícil.',
      ],
      cue: 'Incline a ponta dos pés um pouco para a frente, para a faixa não escapar na direção do rosto.',
    },
    dumbbell_chest_supported_row: {
      desc: 'De bruços em um banco inclinado, não há como dar tranco, e o meio das costas faz tudo.',
      steps: [
        'Deite-se de bruços em um banco a cerca de 30 graus, com a cabeça além da borda de cima.',
        'Puxe os halteres para cima ao lado do banco, com os cotovelos abertos na diagonal.',
        'Desça até os braços ficarem pendurados e estendidos.',
      ],
      cue: 'Aperte as escápulas uma contra a outra antes de descer os halteres.',
    },
    leverage_chest_supported_row: {
      desc: 'Feita para trabalho pesado de costas, com uma alavanca para cada braço e espaço para mais anilhas do que quase todo mundo precisa.',
      steps: [
        'Coloque peso nos dois lados e ajuste o assento para a almofada ficar no esterno.',
        'Leve os cotovelos para trás até onde forem.',
        'Deixe as alavancas alongarem você, sem bater nos batentes.',
      ],
      cue: 'Faça de conta que as mãos são ganchos e puxe com os cotovelos.',
    },
    landmine_t_bar_row: {
      desc: 'Presa em uma ponta, a barra mantém a carga entre os pés, mais estável do que uma barra livre. Anilhas pequenas dão uma puxada mais longa.',
      steps: [
        'Fique com uma perna de cada lado da barra e segure-a, ou uma alça embaixo dela, logo atrás das anilhas.',
        'Levante com as pernas e pare com o tronco a uns 45 graus e as costas retas.',
        'Puxe as anilhas até o peito e desça até estender os braços.',
      ],
      cue: 'Continue com o tronco inclinado quando a série apertar.',
    },
    dumbbell_shrug: {
      desc: 'Um movimento curto e simples para a região entre o pescoço e o ombro, com os pesos pendurados naturalmente ao lado do corpo.',
      steps: [
        'Fique em pé, com o tronco reto e um haltere em cada mão.',
        'Eleve os ombros o mais alto possível e segure por um segundo.',
        'Desça até sentir alongar.',
      ],
      cue: 'Reto para cima e reto para baixo, sem girar os ombros.',
    },
    barbell_shrug: {
      desc: 'O trapézio logo fica forte demais para os halteres da academia, e a barra não tem esse limite. Use straps se a pegada ceder primeiro.',
      steps: [
        'Levante a barra com as costas retas e segure-a logo por fora das coxas.',
        'Eleve os ombros, um pouco para trás, com os braços estendidos.',
        'Desça os ombros por completo.',
      ],
      cue: 'Mantenha a cabeça parada e os joelhos quietos.',
    },
    bodyweight_reverse_snow_angel: {
      desc: 'Um arco lento que mantém os músculos entre as escápulas ativos o tempo todo. Cai bem depois de um dia à mesa de trabalho.',
      steps: [
        'Deite-se de bruços com os braços ao lado do quadril e eleve-os um pouco do chão.',
        'Leve-os em arco, para os lados e para a frente, até as mãos quase se encontrarem acima da cabeça.',
        'Volte pelo mesmo arco sem tocar o chão.',
      ],
      cue: 'Não deixe as mãos pousarem e mantenha o olhar no chão.',
    },
    bodyweight_neck_hold: {
      desc: 'Uma rodada guiada fortalece o pescoço por todos os lados, sem movê-lo, com a sua própria mão como resistência.',
      steps: [
        'Sente-se com o tronco reto e o queixo nivelado e continue respirando o tempo todo.',
        'Apoie a palma na testa e aumente aos poucos uma pressão suave, com a cabeça parada.',
        'A cada sinal, mude o lugar da mão: parte de trás da cabeça, lado esquerdo e depois lado direito.',
        'Pare na hora se sentir dor, formigamento ou tontura.',
      ],
      cue: 'Aumente e alivie a pressão aos poucos; metade da sua força basta.',
    },
    bodyweight_neck_curl: {
      desc: 'Levantar só a cabeça já é uma carga de verdade para um pescoço sem treino. Aumente as repetições ao longo das semanas.',
      steps: [
        'Deite-se de costas com os joelhos dobrados e recolha o queixo.',
        'Enrole a cabeça devagar para fora do chão, enquanto os ombros ficam apoiados.',
        'Volte com suavidade e pare se algo doer.',
      ],
      cue: 'Faça uma papada antes de levantar a cabeça.',
    },
  },
}
