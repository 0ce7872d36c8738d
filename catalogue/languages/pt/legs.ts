/*
 * Supplies the Portuguese wording for the leg area, covering calves, hip hinges, glute work, knee
 * extension and flexion, lunges, squats and presses. The data is a static object with the same two
 * levels as the other areas: one sentence per movement family, then a description, ordered steps
 * and a cue per exercise. Entries lean on one another in prose, since barbell_reverse_lunge
 * unracks the bar "como no agachamento" and bodyweight_single_leg_glute_bridge starts "como para a
 * ponte". Deadlift vocabulary set here is also used by the athletic texts, which tell the reader
 * to learn or set up as for the "levantamento terra", so that term has to stay the same in both.
 */
import type { AreaTexts } from '../language-source'

/**
 * Similar keys are separate machines: lever_leg_press moves a seat and a weight stack, while
 * leverage_leg_press has a sled with a lock, so their texts can't be swapped. Where a lock
 * appears, step order protects the user: leverage_leg_press pushes the platform before releasing
 * the lock and closes it before the feet leave. Counting rules differ too: dumbbell_walking_lunge
 * counts one leg's steps, so twenty strides are ten repetitions. Steps run from three to six, with
 * six in barbell_deadlift and barbell_squat; the last squat step also holds the instruction for a
 * failed repetition, so cutting the list short would lose it.
 */
export const legs: AreaTexts<'legs'> = {
  families: {
    'calf-raise': 'Você sobe na ponta dos pés com os joelhos estendidos.',
    'seated-calf-raise':
      'Você eleva os calcanhares com os joelhos dobrados e trabalha o músculo profundo da panturrilha.',
    deadlift: 'Você levanta um peso do chão até ficar em pé.',
    'romanian-deadlift':
      'Em pé, você leva o quadril para trás com os joelhos quase estendidos e trabalha os posteriores da coxa.',
    'hip-thrust': 'Com a parte de cima das costas apoiada, você eleva o quadril contra uma carga.',
    'glute-bridge': 'De costas no chão, você eleva o quadril.',
    'glute-kickback': 'Você leva uma perna para trás a partir do quadril.',
    'hip-abduction': 'Você afasta as pernas e trabalha a lateral do quadril.',
    'leg-extension': 'Você estende os joelhos contra uma resistência.',
    'leg-curl': 'Você dobra os joelhos contra uma resistência.',
    lunge: 'Você dá um passo, desce e sobe em uma perna de cada vez.',
    'split-squat': 'Você agacha com um pé à frente do outro, sem tirar os pés do lugar.',
    squat: 'Você desce o quadril como quem se senta entre os pés e volta a ficar em pé.',
    'leg-press': 'Com as costas apoiadas, você empurra uma plataforma com as pernas.',
  },
  exercises: {
    lever_calf_raise: {
      desc: 'Com os joelhos estendidos, entra em ação o músculo grande e visível da panturrilha, e a máquina permite toda a carga de que ele precisa.',
      steps: [
        'Fique em pé sob as almofadas, com a parte da frente da sola dos pés na borda.',
        'Desça os calcanhares e fique ali por dois segundos.',
        'Suba o mais alto que puder.',
      ],
      cue: 'É a pausa no alongamento que faz o exercício funcionar.',
    },
    dumbbell_calf_raise: {
      desc: 'Uma mão carrega o peso e a outra se segura, e assim o equilíbrio nunca encerra a série antes da hora.',
      steps: [
        'Fique em pé em um degrau, com os calcanhares para fora, um haltere em uma mão e a outra em um apoio.',
        'Desça os calcanhares abaixo do degrau.',
        'Suba na ponta dos pés.',
      ],
      cue: 'Empurre o chão com os dedões dos pés.',
    },
    bodyweight_calf_raise: {
      desc: 'Mantém as panturrilhas e os tendões de Aquiles prontos para caminhar e correr, e basta um degrau.',
      steps: [
        'Fique em pé no chão ou na borda de um degrau, com um apoio leve das mãos.',
        'Eleve os calcanhares o mais alto possível.',
        'Desça devagar e pare antes da próxima repetição.',
      ],
      cue: 'Suba com a força do músculo, sem quicar no tendão.',
    },
    leverage_seated_calf_raise: {
      desc: 'O joelho dobrado afrouxa o músculo externo da panturrilha e deixa o trabalho com o sóleo, o grande operário da corrida.',
      steps: [
        'Ajuste a almofada bem firme sobre a parte de baixo das coxas, eleve os calcanhares e solte a trava.',
        'Desça até alongar por completo.',
        'Suba até o fim e feche a trava depois da última repetição.',
      ],
      cue: 'Não ajude puxando as alças.',
    },
    dumbbell_seated_calf_raise: {
      desc: 'Uma cadeira, um livro grosso e dois halteres viram uma boa máquina de panturrilha.',
      steps: [
        'Sente-se com a parte da frente dos pés em um bloco baixo e coloque um haltere em pé sobre cada coxa, perto do joelho.',
        'Desça os calcanhares na direção do chão.',
        'Suba por completo e segure por um segundo.',
      ],
      cue: 'Mantenha os tornozelos bem embaixo dos joelhos.',
    },
    plate_seated_calf_raise: {
      desc: 'A anilha fica estável sobre os joelhos. Como ela é leve para as panturrilhas, vá devagar e faça muitas.',
      steps: [
        'Sente-se com a parte da frente dos pés em uma anilha e segure outra deitada sobre os joelhos.',
        'Empurre os joelhos para cima subindo na ponta dos pés.',
        'Desça até os calcanhares tocarem o chão.',
      ],
      cue: 'Conte até dois em cima e até dois embaixo.',
    },
    bodyweight_single_leg_calf_raise: {
      desc: 'Todo o seu peso em uma panturrilha é treino de força de verdade. Vinte repetições lentas de cada lado são uma boa meta.',
      steps: [
        'Fique em um pé só na borda de um degrau e segure o corrimão.',
        'Desça o calcanhar e depois suba o mais alto que puder, com o joelho estendido.',
        'Comece pela perna mais fraca e faça o mesmo número com a outra.',
      ],
      cue: 'Termine a série quando não alcançar mais a altura toda.',
    },
    bodyweight_tibialis_raise: {
      desc: 'Fortalece a frente da canela, que pousa o pé com suavidade a cada passada e a cada descida.',
      steps: [
        'Encoste as costas em uma parede, com as pernas estendidas e os calcanhares afastados dela o comprimento de um pé.',
        'Puxe a ponta dos pés na direção das canelas.',
        'Desça sem bater no chão e afaste mais os pés da parede para ficar mais difícil.',
      ],
      cue: 'Não deixe os pés caírem batendo no chão.',
    },
    barbell_deadlift: {
      desc: 'O movimento mais pesado que quase todo mundo vai fazer na vida, e uma aula de como pegar coisas do chão que treina toda a parte de trás do corpo.',
      steps: [
        'Use anilhas de tamanho padrão ou eleve a barra com blocos até a mesma altura.',
        'Fique em pé com os pés na largura do quadril e a barra sobre o meio dos pés.',
        'Incline-se a partir do quadril, segure logo por fora das pernas e leve as canelas até a barra.',
        'Deixe as costas retas, inspire e tire a folga da barra.',
        'Empurre o chão e fique em pé com o corpo reto, sem se inclinar para trás.',
        'Leve o quadril para trás para descer a barra e reposicione-se antes da próxima repetição.',
      ],
      cue: 'Mantenha a barra encostada nas pernas do começo ao fim.',
    },
    barbell_sumo_deadlift: {
      desc: 'Os pés afastados encurtam o trajeto e deixam o tronco mais reto, trocando parte do trabalho das costas por coxas e quadril.',
      steps: [
        'Fique em pé com as pernas bem afastadas, a ponta dos pés para fora e as canelas na vertical junto à barra.',
        'Segure entre os joelhos, deixe as costas retas, firme o tronco e aproxime bem o quadril da barra.',
        'Aumente a pressão com paciência até a barra sair do chão e fique em pé.',
        'Desça a barra rente às pernas.',
      ],
      cue: 'Faça força com os pés como quem quer rasgar o chão ao meio.',
    },
    hex_deadlift: {
      desc: 'Você fica dentro da carga, e não atrás dela. Por isso este é o levantamento terra pesado mais rápido de aprender.',
      steps: [
        'Entre no meio da barra e segure no centro de cada alça.',
        'Desça o quadril, levante o peito e firme o tronco.',
        'Fique em pé empurrando com os pés e devolva a barra ao chão pelo mesmo caminho.',
      ],
      cue: 'Deixe os braços estendidos, como duas cordas.',
    },
    kettlebell_deadlift: {
      desc: 'Uma alça leve e alta entre os pés é o lugar ideal para aprender a levantar com o quadril.',
      steps: [
        'Fique em pé com o kettlebell entre os tornozelos.',
        'Leve o quadril para trás, com as costas retas, até as duas mãos alcançarem a alça.',
        'Fique em pé e depois devolva o peso exatamente ao mesmo lugar.',
      ],
      cue: 'O quadril vai para trás antes de ir para baixo.',
    },
    barbell_romanian_deadlift: {
      desc: 'Dá carga aos posteriores da coxa bem alongados, onde eles mais crescem. Pegue leve na primeira vez: a dor muscular chega dois dias depois.',
      steps: [
        'Fique em pé, com a barra junto às coxas, e destrave os joelhos.',
        'Leve o quadril para trás e deslize a barra pelas pernas, com as costas retas.',
        'Volte quando o alongamento travar o quadril, em geral logo abaixo dos joelhos.',
        'Leve o quadril para a frente até ficar em pé.',
      ],
      cue: 'Tente encostar o quadril na parede atrás de você.',
    },
    dumbbell_romanian_deadlift: {
      desc: 'O principal exercício de posteriores para quem treina com halteres, e leve o bastante para praticar o movimento do quadril com calma.',
      steps: [
        'Segure os halteres à frente das coxas, com os joelhos soltos.',
        'Leve o quadril para trás, com as costas retas, até sentir a parte de trás das pernas bem esticada.',
        'Contraia os glúteos para voltar a ficar em pé.',
      ],
      cue: 'Desça os halteres como se pintasse as pernas com eles.',
    },
    bodyweight_single_leg_romanian_deadlift: {
      desc: 'Em uma perna só, o tronco já é carga suficiente, e o quadril ainda aprende a se manter nivelado.',
      steps: [
        'Fique em pé em uma perna um pouco dobrada, com um dedo na parede se precisar.',
        'Incline-se para a frente enquanto a perna livre vai para trás, alinhada com a coluna.',
        'Volte a ficar em pé e troque de perna depois da série.',
      ],
      cue: 'Mantenha a ponta do pé de trás apontada para o chão.',
    },
    barbell_good_morning: {
      desc: 'Uma reverência com a barra nas costas. A alavanca longa torna um peso leve exigente para os posteriores e para a coluna.',
      steps: [
        'Ajuste os braços de segurança e puxe a barra com firmeza contra a parte de cima das costas.',
        'Firme o tronco, solte um pouco os joelhos e leve o quadril para trás.',
        'Pare antes que as costas comecem a arredondar e suba de novo.',
      ],
      cue: 'Quando o quadril parar de ir para trás, já desceu o bastante.',
    },
    bodyweight_back_extension: {
      desc: 'Desenvolve uma lombar resistente e um quadril forte, sem uma barra pressionando a coluna.',
      steps: [
        'Ajuste a almofada logo abaixo dos ossos do quadril e prenda os calcanhares.',
        'Cruze os braços e dobre o corpo para a frente.',
        'Suba até o corpo ficar reto, e não mais do que isso.',
      ],
      cue: 'Pressione o quadril contra a almofada para subir.',
    },
    cable_pull_through: {
      desc: 'O cabo puxa o quadril para trás e praticamente ensina o movimento por você.',
      steps: [
        'De costas para a polia baixa, fique com a corda entre as pernas, segure-a e dê dois passos à frente.',
        'Deixe o cabo puxar as mãos entre as pernas enquanto o quadril vai para trás.',
        'Fique em pé levando o quadril para a frente com força.',
      ],
      cue: 'Os braços só seguram a corda.',
    },
    barbell_hip_thrust: {
      desc: 'Mais pesada no alto, onde o agachamento e o levantamento terra dão descanso aos glúteos. Por isso completa os dois.',
      steps: [
        'Sente-se com as escápulas contra um banco que não deslize e role uma barra com proteção até o quadril.',
        'Posicione os pés para as canelas ficarem na vertical no alto do movimento.',
        'Eleve o quadril até o tronco ficar na horizontal, faça uma pausa e desça.',
      ],
      cue: 'Mantenha o queixo recolhido e termine com os glúteos, não com as costas.',
    },
    dumbbell_hip_thrust: {
      desc: 'Pronta em segundos e boa para séries mais longas com pausa no alto.',
      steps: [
        'Apoie a parte de cima das costas em um banco e segure um haltere atravessado na dobra do quadril.',
        'Empurre com os calcanhares até joelhos, quadril e ombros ficarem alinhados.',
        'Segure por dois segundos antes de descer.',
      ],
      cue: 'No alto, encaixe o quadril, com o cóccix para dentro.',
    },
    leverage_hip_thrust: {
      desc: 'Um cinto e um encosto móvel permitem carga pesada, sem barra para rolar até a posição.',
      steps: [
        'Aperte bem o cinto sobre o quadril e firme os pés.',
        'Eleve o quadril, solte a trava e desça.',
        'Suba até a horizontal a cada vez e feche a trava antes de soltar o cinto.',
      ],
      cue: 'Mantenha os joelhos em cima dos pés ao empurrar.',
    },
    bodyweight_glute_bridge: {
      desc: 'Um jeito suave de sentir e fortalecer os glúteos, que quase todas as costas toleram.',
      steps: [
        'Deite-se com os joelhos dobrados e os calcanhares a um palmo dos glúteos.',
        'Encoste a lombar no chão e eleve o quadril até alinhá-lo com as coxas.',
        'Contraia e desça devagar.',
      ],
      cue: 'Se der cãibra atrás da coxa, traga os pés mais para perto.',
    },
    bodyweight_single_leg_glute_bridge: {
      desc: 'Dobra a carga sem nenhum equipamento e mostra na hora se um lado é mais fraco.',
      steps: [
        'Deite-se como para a ponte e puxe um joelho na direção do peito.',
        'Eleve o quadril empurrando com o outro calcanhar.',
        'Desça com controle e troque de lado depois da série.',
      ],
      cue: 'Mantenha os dois ossos do quadril na mesma altura.',
    },
    cable_glute_kickback: {
      desc: 'Acrescenta trabalho de glúteos no fim de um treino de pernas sem cansar ainda mais as coxas.',
      steps: [
        'Prenda o cabo baixo no tornozelo, segure a torre e incline-se para a frente.',
        'Leve a perna para trás até alinhá-la com o tronco.',
        'Deixe o joelho voltar para a frente e troque a tornozeleira de perna depois da série.',
      ],
      cue: 'Pare a perna antes que as costas comecem a arquear.',
    },
    bodyweight_glute_kickback: {
      desc: 'Leve o bastante para qualquer dia e boa prática para mover o quadril com a coluna parada.',
      steps: [
        'Fique de quatro apoios, com o abdômen contraído.',
        'Empurre a sola de um pé na direção do teto, com o joelho dobrado.',
        'Faça uma pausa quando a coxa estiver na horizontal, desça e faça o outro lado depois.',
      ],
      cue: 'Imagine um copo equilibrado na lombar.',
    },
    lever_hip_abduction: {
      desc: 'Treina a parte de cima e de fora dos glúteos, que mantém a pelve nivelada a cada passo.',
      steps: [
        'Sente-se com as almofadas na parte de fora dos joelhos.',
        'Afaste as pernas o máximo possível.',
        'Junte-as devagar, sem deixar os pesos encostarem.',
      ],
      cue: 'Empurre com os joelhos, não com os pés.',
    },
    bodyweight_side_lying_hip_abduction: {
      desc: 'Um clássico de quem corre para a lateral do quadril, mais difícil do que parece quando a perna fica um pouco para trás.',
      steps: [
        'Deite-se de lado, com o joelho de baixo dobrado e a perna de cima estendida.',
        'Eleve a perna de cima, um pouco para trás, com o calcanhar primeiro.',
        'Desça devagar e vire para o outro lado depois da série.',
      ],
      cue: 'Não deixe o quadril rolar para trás.',
    },
    lever_hip_adduction: {
      desc: 'A parte interna da coxa é um grupo muscular grande, e força ali rende em agachamentos profundos e mudanças rápidas de direção.',
      steps: [
        'Abra as almofadas até um alongamento leve, não mais.',
        'Aperte os joelhos um contra o outro até as almofadas se encontrarem.',
        'Deixe-as abrir devagar e, antes de sair, use a alavanca para fechá-las.',
      ],
      cue: 'Comece a frear bem antes do ponto mais aberto.',
    },
    lever_leg_extension: {
      desc: 'Alcança o músculo do meio da coxa, que o agachamento quase não treina porque ele também passa pelo quadril.',
      steps: [
        'Alinhe os joelhos com o eixo da máquina e ajuste o rolo logo acima dos tornozelos.',
        'Estenda as pernas por completo e segure por um instante.',
        'Desça até onde a máquina permitir, sem descansar.',
      ],
      cue: 'Puxe as alças para se manter firme no assento.',
    },
    bodyweight_kneeling_leg_extension: {
      desc: 'Inclinar-se para trás a partir dos joelhos trabalha a frente da coxa sem máquina. Para começar, basta inclinar pouco.',
      steps: [
        'Ajoelhe-se em uma almofada, com o corpo reto e os glúteos contraídos.',
        'Incline-se para trás em uma só linha, apenas até onde os joelhos estiverem bem.',
        'Pressione as canelas contra o chão para voltar.',
      ],
      cue: 'Dobre só os joelhos, nunca o quadril.',
    },
    bodyweight_supported_sissy_squat: {
      desc: 'Com o quadril estendido, só os joelhos dobram, e a frente da coxa faz o trabalho. A mão assume o peso que for preciso.',
      steps: [
        'Segure uma coluna ou um batente de porta e suba na ponta dos pés.',
        'Deixe os joelhos irem para a frente enquanto você se inclina para trás, só um pouco no começo.',
        'Estenda os joelhos para subir e ajude com a mão se precisar.',
      ],
      cue: 'Fique em uma só linha dos joelhos aos ombros.',
    },
    lever_seated_leg_curl: {
      desc: 'No assento, os posteriores da coxa ficam alongados no quadril enquanto dobram o joelho, uma combinação que os desenvolve muito bem.',
      steps: [
        'Alinhe os joelhos com o eixo da máquina e prenda a almofada sobre as coxas.',
        'Puxe os calcanhares para baixo do assento.',
        'Deixe as pernas se estenderem devagar.',
      ],
      cue: 'Incline o tronco um pouco para a frente para alongar mais.',
    },
    lever_lying_leg_curl: {
      desc: 'De bruços, os posteriores chegam à contração mais forte, na função que o levantamento terra deixa de lado.',
      steps: [
        'Deite-se com os joelhos logo além da borda do banco e o rolo acima dos calcanhares.',
        'Puxe o rolo na direção dos glúteos.',
        'Desça até quase estender os joelhos.',
      ],
      cue: 'Mantenha o quadril colado no banco.',
    },
    bodyweight_sliding_leg_curl: {
      desc: 'Uma toalha em um piso liso substitui a máquina. Faça só a ida até conseguir também puxar de volta.',
      steps: [
        'Deite-se de costas, com os joelhos dobrados e os calcanhares em uma toalha, e eleve o quadril.',
        'Deslize os pés para longe até quase estender as pernas.',
        'Arraste os calcanhares de volta, com o quadril no alto se conseguir.',
      ],
      cue: 'Leve três segundos para deslizar os pés para longe.',
    },
    bodyweight_nordic_curl: {
      desc: 'Um exercício de frenagem muito difícil, que velocistas e jogadores de futebol usam para proteger os posteriores da coxa. De três a cinco repetições já são uma série.',
      steps: [
        'Ajoelhe-se em algo macio, com os tornozelos presos por um parceiro ou por algo que não se mova.',
        'Deixe o corpo cair para a frente o mais devagar que puder, com o quadril estendido.',
        'Apare a queda com as mãos e empurre-se de volta para cima.',
      ],
      cue: 'Brigue com a queda pelo máximo de tempo que conseguir.',
    },
    bodyweight_hamstring_bridge: {
      desc: 'Com os calcanhares longe e os joelhos quase estendidos, a ponte passa dos glúteos para a parte de trás das coxas.',
      steps: [
        'Deite-se de costas, com os calcanhares em um sofá ou em uma cadeira firme e os joelhos um pouco dobrados.',
        'Pressione os calcanhares para baixo e suba até o corpo ficar reto dos ombros aos joelhos.',
        'Desça devagar e passe para uma perna só quando vinte ficarem fáceis.',
      ],
      cue: 'Force os calcanhares para baixo e na sua direção, sem tirá-los do lugar.',
    },
    dumbbell_reverse_lunge: {
      desc: 'No passo para trás, o pé que trabalha fica no lugar, o que é mais estável e mais leve para o joelho do que o passo para a frente.',
      steps: [
        'Fique em pé com um haltere em cada mão e dê um passo longo para trás.',
        'Desça o joelho de trás até logo acima do chão.',
        'Suba puxando com a perna da frente e conte as repetições de cada lado.',
      ],
      cue: 'Mantenha a maior parte do peso no pé da frente.',
    },
    bodyweight_lunge: {
      desc: 'Ensina cada perna a frear e a empurrar, como ela precisa fazer em escadas, ladeiras e qualquer esporte.',
      steps: [
        'Dê um passo longo para a frente e pouse com suavidade no calcanhar.',
        'Dobre os dois joelhos até o de trás quase tocar o chão.',
        'Empurre de volta até ficar em pé e faça o mesmo número com a outra perna.',
      ],
      cue: 'Dê o passo como sobre dois trilhos, não na corda bamba.',
    },
    dumbbell_walking_lunge: {
      desc: 'Uma passada longa depois da outra, sem descanso, tão dura para o fôlego quanto para os glúteos.',
      steps: [
        'Encontre um trecho livre e deixe os halteres pendurados.',
        'Dê uma passada à frente e desça até o joelho de trás ficar logo acima do chão.',
        'Suba direto para a próxima passada e conte os passos de uma perna.',
      ],
      cue: 'Ache o equilíbrio antes de descer.',
    },
    barbell_reverse_lunge: {
      desc: 'Com a carga nas costas, a pegada não limita mais o peso com que você treina uma perna.',
      steps: [
        'Tire a barra do rack como no agachamento, com espaço atrás de você.',
        'Dê um passo para trás e desça o joelho com controle.',
        'Empurre com o pé da frente, fique totalmente em pé antes da próxima repetição e faça o mesmo número com a outra perna.',
      ],
      cue: 'Mantenha a barra nivelada de ponta a ponta.',
    },
    bodyweight_split_squat: {
      desc: 'O jeito mais fácil de começar a treinar uma perna de cada vez, pois não há passo para acertar. Pode apoiar a mão na parede.',
      steps: [
        'Fique com os pés na distância de uma passada longa e o calcanhar de trás elevado.',
        'Desça o joelho de trás reto na direção do chão.',
        'Suba empurrando com o pé da frente e termine a série antes de trocar de perna.',
      ],
      cue: 'Suba e desça como um elevador, não como uma escada rolante.',
    },
    dumbbell_bulgarian_split_squat: {
      desc: 'Com o pé de trás elevado, quase tudo fica com a perna da frente, e halteres modestos se comparam a um agachamento pesado.',
      steps: [
        'Fique um passo longo à frente de um banco e apoie nele o peito de um pé.',
        'Desça, um pouco para trás, até a coxa da frente ficar na horizontal.',
        'Suba com força e respire algumas vezes antes da outra perna.',
      ],
      cue: 'A perna de trás só serve para o equilíbrio.',
    },
    dumbbell_step_up: {
      desc: 'Uma força que você nota em toda escada e toda trilha. Uma caixa mais alta leva o trabalho para os glúteos.',
      steps: [
        'Com um haltere em cada mão, apoie o pé inteiro em uma caixa estável, no máximo na altura do joelho.',
        'Incline-se sobre esse pé e suba com essa perna.',
        'Desça devagar e faça todas as repetições antes de trocar.',
      ],
      cue: 'Não dê impulso com o pé que está no chão.',
    },
    bodyweight_side_lunge: {
      desc: 'Para variar, leva as pernas para o lado e fortalece uma coxa enquanto alonga a parte interna da outra.',
      steps: [
        'Dê um passo largo para o lado, com os dois pés apontando para a frente.',
        'Leve o quadril para trás sobre esse pé, enquanto a outra perna fica estendida.',
        'Empurre de volta para o centro e repita do outro lado.',
      ],
      cue: 'Mantenha as duas solas inteiras no chão.',
    },
    barbell_squat: {
      desc: 'A base da força nas pernas: coxas e quadril movem a carga enquanto o tronco inteiro a mantém estável.',
      steps: [
        'Ajuste os ganchos na altura do peito e os braços de segurança logo abaixo do seu ponto mais baixo.',
        'Apoie a barra na parte de cima das costas, fique em pé, dê um passo para trás e afaste os pés mais ou menos na largura dos ombros.',
        'Inspire, firme o tronco e dobre quadril e joelhos juntos, com os joelhos na direção da ponta dos pés.',
        'Desça o máximo que puder com os calcanhares no chão e as costas firmes.',
        'Suba com força e solte o ar perto do alto.',
        'Caminhe com a barra até encostar no rack antes de baixá-la nos ganchos. Se a repetição travar, desça até apoiar a barra nos braços de segurança.',
      ],
      cue: 'Mantenha a barra acima do meio dos pés.',
    },
    dumbbell_goblet_squat: {
      desc: 'O peso à frente serve de contrapeso, e quase todo mundo consegue um agachamento profundo e com o tronco reto já na primeira tentativa.',
      steps: [
        'Segure um haltere na vertical contra o peito, com as mãos sob a ponta de cima e os pés um pouco virados para fora.',
        'Agache até os cotovelos ficarem entre os joelhos.',
        'Suba empurrando com o pé inteiro.',
      ],
      cue: 'Não deixe o haltere desencostar do peito.',
    },
    bodyweight_squat: {
      desc: 'Onde todo agachamento começa. Quando vinte ficarem fáceis, desça mais devagar ou faça uma pausa embaixo.',
      steps: [
        'Fique em pé com os pés mais ou menos na largura dos ombros e estenda os braços para a frente.',
        'Desça o quadril o máximo que puder com os calcanhares no chão.',
        'Suba até estender o quadril e os joelhos.',
      ],
      cue: 'Deixe os joelhos irem para onde aponta a ponta dos pés.',
    },
    smith_squat: {
      desc: 'Com uma barra guiada para se apoiar, você mantém o tronco reto e direciona o trabalho para as coxas.',
      steps: [
        'Ajuste as travas, apoie a barra nas costas e posicione os pés um pouco à frente dela.',
        'Solte a barra dos ganchos e agache até as coxas ficarem pelo menos na horizontal.',
        'Suba e prenda a barra de novo nos ganchos depois da última repetição.',
      ],
      cue: 'Mantenha o quadril embaixo da barra.',
    },
    kettlebell_goblet_squat: {
      desc: 'Segurado pelos lados da alça, o kettlebell fica bem encaixado sob o queixo e faz a parte de cima das costas trabalhar junto com as pernas.',
      steps: [
        'Leve o kettlebell até o esterno, segurando os dois lados da alça.',
        'Desça entre os calcanhares e faça uma pausa de uma respiração.',
        'Suba sem deixar o peito cair para a frente.',
      ],
      cue: 'Aponte os cotovelos para o chão.',
    },
    barbell_front_squat: {
      desc: 'A barra à frente obriga o tronco a ficar reto, e as coxas e a parte de cima das costas fazem mais com menos peso.',
      steps: [
        'Com os braços de segurança ajustados, apoie a barra na frente dos ombros, com a ponta dos dedos embaixo dela ou os braços cruzados.',
        'Eleve os cotovelos, dê um passo para trás e firme o tronco.',
        'Desça reto e deixe os joelhos irem para a frente.',
        'Suba com o peito primeiro.',
      ],
      cue: 'Cotovelos altos, principalmente na subida.',
    },
    lever_leg_press: {
      desc: 'Permite treinar as pernas pesado desde o primeiro dia, sem equilíbrio para aprender e sem carga nos ombros.',
      steps: [
        'Aproxime o assento até os joelhos dobrarem além do ângulo reto, com os pés na largura dos ombros.',
        'Empurre até quase estender as pernas.',
        'Volte devagar e pare pouco antes de os pesos encostarem.',
      ],
      cue: 'Mantenha os calcanhares firmes na plataforma.',
    },
    leverage_leg_press: {
      desc: 'O carrinho inclinado aceita mais peso do que qualquer outro exercício de pernas, mas é a profundidade que dá resultado.',
      steps: [
        'Ajuste a trava de segurança, sente-se bem no fundo do assento e apoie os pés no meio da plataforma.',
        'Empurre a plataforma, solte as alças da trava e desça até o quadril estar prestes a sair do assento.',
        'Empurre para cima sem estender os joelhos com um tranco.',
        'Trave o carrinho antes de tirar os pés.',
      ],
      cue: 'A lombar não sai do encosto.',
    },
    leverage_hack_squat: {
      desc: 'Poucos exercícios dobram tanto os joelhos com uma carga tão estável. O carrinho vazio já é pesado; experimente-o assim primeiro.',
      steps: [
        'Encaixe-se sob as almofadas dos ombros, com as costas encostadas no carrinho, e ajuste o limitador.',
        'Empurre para cima, solte a trava e desça até onde os calcanhares continuarem apoiados.',
        'Empurre de volta para cima e feche a trava ao terminar.',
      ],
      cue: 'Os joelhos podem passar da ponta dos pés, desde que os calcanhares não subam.',
    },
    bodyweight_wall_sit: {
      desc: 'Desenvolve a resistência das coxas sem nenhum movimento nos joelhos.',
      steps: [
        'Encoste-se em uma parede e caminhe com os pés para a frente, em um piso que não escorregue.',
        'Deslize para baixo até as coxas ficarem na horizontal, ou pare mais alto se já for suficiente.',
        'Segure, respirando de modo regular, e depois deslize de volta para cima.',
      ],
      cue: 'Não apoie as mãos nas coxas.',
    },
  },
}
