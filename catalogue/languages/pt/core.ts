/*
 * Supplies the Portuguese wording for the core area: holds, crunches, sit-ups, leg raises, and
 * twisting or side-bending work. Like the sibling areas, it is a single static object split into
 * family sentences and per-exercise texts, with no logic and no runtime import. The three family
 * sentences separate movements that are easily confused: a crunch curls the ribs towards the
 * pelvis, a sit-up goes on until the person is seated, and a leg raise brings the pelvis towards
 * the ribs. Exercise texts repeat those distinctions in their own words, so a change to one
 * definition should be carried through to the matching entries.
 */
import type { AreaTexts } from '../language-source'

/**
 * Hyphenated family keys such as 'sit-up' need quotes, while exercise keys use underscores and
 * don't; the two spellings aren't interchangeable in a lookup. Some steps also define how
 * repetitions are counted, so they must survive rewording. In bodyweight_russian_twist and
 * bodyweight_bicycle_crunch, one turn to each side makes one repetition: ten repetitions mean
 * twenty turns. Others, such as cable_pallof_press and dumbbell_side_bend, finish the set before
 * changing sides. In bodyweight_bicycle_crunch the shoulder that turns is on the side of the
 * extended leg and goes towards the opposite knee; swapping either side would describe a different
 * movement.
 */
export const core: AreaTexts<'core'> = {
  families: {
    crunch: 'Você enrola o tronco, levando as costelas na direção da pelve.',
    'sit-up': 'Você enrola a coluna e sobe por completo, do chão até se sentar.',
    'leg-raise': 'Você eleva as pernas e enrola a pelve na direção das costelas.',
  },
  exercises: {
    bodyweight_plank: {
      desc: 'Ensina o tronco a ficar reto sob carga. Trinta segundos firmes valem mais do que dois minutos com o quadril caindo.',
      steps: [
        'Apoie-se nos antebraços, com os cotovelos sob os ombros.',
        'Leve os pés para trás e forme uma linha da cabeça aos calcanhares.',
        'Contraia os glúteos e o abdômen, continue respirando e pare quando o quadril cair.',
      ],
      cue: 'Puxe os cotovelos na direção dos pés, sem tirá-los do lugar.',
    },
    bodyweight_side_plank: {
      desc: 'A cintura e a lateral do quadril sustentam você juntas, com bem pouca carga na coluna.',
      steps: [
        'Deite-se de lado, com o cotovelo sob o ombro.',
        'Eleve o quadril, com apoio nos pés ou nos joelhos.',
        'Segure e depois dê o mesmo tempo ao outro lado.',
      ],
      cue: 'Empurre o chão para o ombro não afundar.',
    },
    bodyweight_dead_bug: {
      desc: 'O chão avisa na hora quando as costas perdem a posição. Por isso esta é a melhor primeira aula para aprender a firmar o tronco.',
      steps: [
        'Deite-se de costas, com os braços apontando para cima e os joelhos dobrados acima do quadril.',
        'Solte o ar enquanto desce um braço e a perna oposta.',
        'Traga-os de volta e troque de lado.',
      ],
      cue: 'Só estique até onde a lombar continuar no chão.',
    },
    bodyweight_bird_dog: {
      desc: 'Trabalho tranquilo para os músculos ao longo da coluna, muitas vezes o primeiro exercício que costas rígidas aceitam bem.',
      steps: [
        'Fique de quatro apoios, com as mãos sob os ombros e os joelhos sob o quadril.',
        'Estenda um braço e a perna oposta e segure por dois segundos.',
        'Apoie-os de novo e eleve o outro par.',
      ],
      cue: 'Procure ir longe, não alto.',
    },
    bodyweight_superman: {
      desc: 'Treina diretamente os extensores da coluna quando não há um banco para isso. Subir poucos centímetros já basta.',
      steps: [
        'Deite-se de bruços com os braços à frente, ou ao lado do corpo para facilitar.',
        'Eleve um pouco o peito, os braços e as pernas e segure por dois segundos.',
        'Desça com suavidade.',
      ],
      cue: 'Continue olhando para o chão.',
    },
    bodyweight_rollout: {
      desc: 'Uma prancha que fica mais difícil a cada centímetro. No começo, rolar na direção de uma parede é um bom jeito de limitar a distância.',
      steps: [
        'Ajoelhe-se com a roda sob os ombros e as costas um pouco arredondadas.',
        'Role para a frente, quadril e braços juntos, até onde conseguir manter essa posição.',
        'Puxe-se de volta com o abdômen.',
      ],
      cue: 'Volte antes que a lombar afunde.',
    },
    cable_pallof_press: {
      desc: 'O cabo tenta girar você, e o exercício é não deixar.',
      steps: [
        'Fique de lado para uma polia na altura do peito, com a alça no esterno.',
        'Empurre-a reto para a frente e segure por dois segundos.',
        'Traga-a de volta e vire-se para o outro lado depois da série.',
      ],
      cue: 'Quadril e ombros ficam virados para a frente o tempo todo.',
    },
    bodyweight_crunch: {
      desc: 'Um movimento pequeno que é só do abdômen, pois o quadril nunca entra.',
      steps: [
        'Deite-se com os joelhos dobrados e a ponta dos dedos nas têmporas.',
        'Solte o ar e enrole o tronco até as escápulas saírem do chão.',
        'Desenrole devagar.',
      ],
      cue: 'Aproxime as costelas do quadril e deixe o pescoço em paz.',
    },
    cable_crunch: {
      desc: 'Permite treinar o abdômen como qualquer outro músculo, com uma carga que aumenta conforme você fica mais forte.',
      steps: [
        'Ajoelhe-se sob a polia alta e segure a corda ao lado da cabeça.',
        'Arredonde a coluna e leve os cotovelos na direção das coxas.',
        'Desenrole até sentir o abdômen alongar.',
      ],
      cue: 'Deixe o quadril parado, sem sentar nos calcanhares.',
    },
    lever_crunch: {
      desc: 'Trabalho de abdômen com peso em um assento, sem precisar ir para o chão.',
      steps: [
        'Ajuste o assento para o eixo da máquina ficar na altura do umbigo e prenda os pés.',
        'Enrole o tronco para a frente enquanto esvazia os pulmões.',
        'Volte devagar e pare antes de os pesos encostarem.',
      ],
      cue: 'Os braços seguram as alças, mas não puxam.',
    },
    bodyweight_sit_up: {
      desc: 'O abdômen começa o movimento e os flexores do quadril terminam, como quando você se levanta da cama.',
      steps: [
        'Deite-se com os joelhos dobrados e os braços cruzados sobre o peito.',
        'Descole a coluna do chão aos poucos até se sentar.',
        'Desenrole de volta, uma vértebra de cada vez.',
      ],
      cue: 'Suba enrolando a coluna, sem dar tranco com as costas duras.',
    },
    bodyweight_decline_sit_up: {
      desc: 'Começar abaixo da horizontal mantém o abdômen sob carga por mais tempo, e cada ponto de inclinação é um passo adiante.',
      steps: [
        'Prenda os pés sob os rolos, com o banco pouco inclinado.',
        'Desça com as costas arredondadas até as escápulas quase tocarem o banco.',
        'Enrole de volta para cima e pare antes da vertical.',
      ],
      cue: 'Se a lombar arquear, diminua a inclinação do banco.',
    },
    bodyweight_lying_leg_raise: {
      desc: 'As pernas são a alavanca, e o abdômen precisa impedir que a pelve desça com elas.',
      steps: [
        'Deite-se de costas com as pernas apontando para cima, dobradas se for preciso.',
        'Desça-as só até onde a lombar continuar no chão.',
        'Eleve-as de novo e termine tirando o quadril do chão.',
      ],
      cue: 'Não deixe nenhum vão embaixo da lombar.',
    },
    bodyweight_hanging_bent_knee_leg_raise: {
      desc: 'A porta de entrada para o abdominal na barra, com um treino de pegada de brinde.',
      steps: [
        'Pendure-se sem balançar, com os ombros levemente ativos.',
        'Puxe os joelhos para cima, além do quadril, na direção do peito.',
        'Desça devagar o bastante para não balançar.',
      ],
      cue: 'Mostre os bolsos de trás para a parede à sua frente.',
    },
    bodyweight_hanging_leg_raise: {
      desc: 'Com as pernas estendidas, é um dos exercícios de abdômen mais difíceis, e também pede posteriores da coxa flexíveis.',
      steps: [
        'Pendure-se com as pernas juntas e um pouco à frente do corpo.',
        'Eleve-as até a horizontal e, se conseguir, continue na direção da barra.',
        'Desça até parar por completo.',
      ],
      cue: 'Cada repetição começa com o corpo parado.',
    },
    bodyweight_russian_twist: {
      desc: 'O abdômen segura o tronco inclinado para trás enquanto os oblíquos o giram de um lado para o outro.',
      steps: [
        'Sente-se com os calcanhares no chão e incline-se para trás, com a coluna alongada.',
        'Gire o peito devagar para um lado e depois para o outro: isso é uma repetição.',
        'Tire os pés do chão quando precisar de mais.',
      ],
      cue: 'Gire os ombros, não só as mãos.',
    },
    bodyweight_bicycle_crunch: {
      desc: 'Enrolar, girar e elevar as pernas de uma vez só, com toda a frente do tronco ocupada.',
      steps: [
        'Deite-se com os joelhos acima do quadril e as escápulas fora do chão.',
        'Estenda uma perna e gire o ombro desse mesmo lado na direção do outro joelho.',
        'Troque sem trancos; uma vez para cada lado é uma repetição.',
      ],
      cue: 'Pedale devagar, como em uma subida.',
    },
    cable_woodchop: {
      desc: 'Rotação em pé, do jeito que você a usa para arremessar, dar uma tacada ou cavar com uma pá.',
      steps: [
        'Fique de lado para uma polia alta, com as duas mãos na alça.',
        'Gire e puxe a alça para baixo, cruzando a frente do corpo, e deixe o calcanhar de trás girar junto.',
        'Desfaça o giro devagar e vire-se para fazer o outro lado.',
      ],
      cue: 'Mantenha as mãos à frente do esterno.',
    },
    dumbbell_side_bend: {
      desc: 'Trabalha o lado da cintura oposto ao peso. Use um só haltere, pois dois se anulam.',
      steps: [
        'Fique em pé, com o tronco reto e um haltere em uma mão.',
        'Deixe-o deslizar para baixo pela lateral da coxa.',
        'Volte à posição reta puxando com o outro lado e troque de mão depois da série.',
      ],
      cue: 'Mova-se como se estivesse entre duas paredes de vidro.',
    },
  },
}
