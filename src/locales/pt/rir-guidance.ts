import type { rirGuidance as english } from '../en/rir-guidance'
import type { Translation } from '../message-types'

export const rirGuidance = {
  effort0: 'Nenhuma repetição completa a mais com a mesma técnica. Você não precisa tentar a próxima e falhar.',
  effort1: 'Muito exigente.',
  effort2: 'Pesado, com pouca margem.',
  effort3: 'Esforço claro, ainda com controle.',
  effort4: 'Você está trabalhando, com margem confortável.',
  highMargin: 'Uma margem confortável.',
  warmup: 'Esforço leve.',
  squat:
    'A respiração pode ficar pesada antes de as pernas cederem. Avalie quantas repetições ainda faria com a mesma profundidade e o mesmo controle.',
  hinge:
    'A pegada e o corpo inteiro podem parecer cansados. Avalie quantos levantamentos ainda faria com o mesmo controle das costas e a mesma amplitude.',
  hipExtension:
    'Os músculos podem pesar ou arder. Avalie quantas repetições ainda faria sem encurtar o movimento nem usar a parte inferior das costas.',
  press:
    'O movimento de empurrar pode ficar mais lento na parte mais difícil. Avalie repetições completas, sem ajuda e sem mudar a técnica.',
  row: 'A puxada pode encurtar com o cansaço. Avalie quantas repetições ainda faria sem dar trancos nem inclinar o tronco para trás.',
  verticalPull:
    'Terminar a puxada pode ficar mais difícil. Mantenha a mesma amplitude sem inclinar mais o tronco para trás.',
  bodyweightPull:
    'Você pode chegar perto do limite com pouca ardência. Avalie repetições completas, sem balançar mais e com a mesma assistência, se usar.',
  bodyweightPush:
    'O movimento de empurrar pode ficar lento antes de arder muito. Mantenha a mesma profundidade e o controle do corpo.',
  armIsolation:
    'A ardência pode começar quando ainda restam repetições. Avalie repetições completas, sem mais balanço do corpo.',
  legIsolation:
    'O músculo pode arder antes do limite. Avalie quantas repetições ainda faria com a mesma amplitude, sem ajuda dos quadris ou do tronco.',
  raiseFly:
    'Com o cansaço, pode haver ardência e a amplitude pode diminuir. Avalie quantas repetições ainda faria até o mesmo ponto final, sem balançar mais.',
  calf: 'A ardência sozinha não diz quanto ainda resta. Mantenha o movimento completo do tornozelo, sem quicar nem reduzir a amplitude.',
  grip: 'A pegada e os antebraços podem pesar e arder. Avalie quantas repetições completas ainda faria com a mesma pegada e o mesmo controle.',
  neck: 'Avalie repetições pequenas e controladas, com a mesma amplitude. Dor não serve de sinal para atingir a meta de esforço.',
  core: 'Avalie quantas repetições ainda faria com controle das costas e da pélvis. Mais balanço ou outra amplitude dificultam a comparação.',
  explosive:
    'Avalie quantas repetições ainda faria com a mesma explosividade e o mesmo controle. Quando a técnica muda claramente, o RIR é difícil de estimar; na dúvida, escolha “Não tenho certeza”.',
  complex:
    'O equilíbrio e a coordenação podem limitar você antes de os músculos cederem. Avalie repetições completas e controladas; se não conseguir estimar mais, escolha “Não tenho certeza”.',
  profiles: {
    squat: {
      0: 'A última subida pode ser muito lenta. Suas pernas não conseguem subir de novo da mesma profundidade com o mesmo controle das costas; um agachamento mais raso já é outro movimento.',
      1: 'A subida pode ser muito lenta e exigir muito no ponto crítico. Observe se os quadris sobem antes do resto ou se você perde o controle dos joelhos e das costas.',
      2: 'As pernas precisam fazer muita força, e a subida pode ficar bem mais lenta. Você ainda mantém a mesma profundidade sem levantar com as costas.',
      3: 'Você sente uma pressão clara nas coxas e nos glúteos. A subida exige mais esforço, mas segue sem parar, na mesma profundidade. Só a respiração pesada não quer dizer que as pernas estão perto do limite.',
      4: 'Você sente a resistência nas coxas e nos glúteos, mas a subida flui sem dificuldade. Você mantém a mesma profundidade sem precisar de uma longa pausa entre as repetições.',
    },
    hinge: {
      0: 'Mais uma repetição custaria a pegada ou a posição das costas.',
      1: 'O levantamento quase para. Observe se as costas se curvam ou se a pegada escorrega.',
      2: 'O levantamento é pesado e mais lento, mas a amplitude e a posição das costas se mantêm.',
      3: 'Exige um esforço claro, mas os quadris avançam sem parar.',
      4: 'Você sente a carga, mas sobe com fluidez e a pegada firme.',
    },
    hipExtension: {
      0: 'Você não conseguiria mais uma extensão completa do quadril. Arquear a parte inferior das costas não conta.',
      1: 'Você mal chega à posição superior. Observe se a parte inferior das costas assume o trabalho.',
      2: 'A última parte é pesada e lenta, mas a extensão do quadril ainda é completa.',
      3: 'Os glúteos trabalham muito, mas você chega ao topo sem parar.',
      4: 'Você sente a resistência, mas estende o quadril com fluidez e segura a posição superior com facilidade.',
    },
    press: {
      0: 'Você não conseguiria empurrar o peso até o fim de novo sem impulso, ajuda ou outra posição.',
      1: 'O peso quase para na parte mais difícil. Observe se um lado fica para trás ou se você arqueia mais as costas.',
      2: 'O movimento de empurrar é pesado e bem mais lento, mas a amplitude é a mesma.',
      3: 'Exige um esforço claro, mas o peso passa pela parte mais difícil sem parar.',
      4: 'Você sente a carga, mas empurra com fluidez, sem dificuldade.',
    },
    row: {
      0: 'Você não conseguiria puxar até o mesmo ponto final de novo sem a ajuda do tronco.',
      1: 'Você mal termina a puxada. Observe se dá trancos ou levanta o tronco.',
      2: 'O fim da puxada é pesado e lento, mas os cotovelos chegam ao mesmo ponto final.',
      3: 'As costas trabalham muito, mas a puxada é contínua e o tronco fica firme.',
      4: 'Você sente a resistência, mas puxa com fluidez até o fim.',
    },
    verticalPull: {
      0: 'Você não conseguiria puxar até o mesmo ponto de novo sem dar trancos ou inclinar o tronco para trás.',
      1: 'A puxada quase para perto do fim. Observe se o peso do corpo passa a puxar a alça.',
      2: 'A puxada é pesada e mais lenta, mas a alça desce até o mesmo ponto.',
      3: 'Exige um esforço claro, mas os cotovelos descem sem parar.',
      4: 'Você sente a resistência, mas puxa com fluidez e volta com controle.',
    },
    bodyweightPull: {
      0: 'Você não conseguiria chegar à mesma altura de novo sem chutar ou balançar.',
      1: 'Você mal chega ao topo. Observe se chuta ou estica o queixo.',
      2: 'A subida é pesada e mais lenta, mas você começa e termina nos mesmos pontos.',
      3: 'Exige um esforço claro, mas você sobe em uma tração contínua.',
      4: 'Você sente o peso do corpo, mas sobe com fluidez, sem dificuldade.',
    },
    bodyweightPush: {
      0: 'Você não conseguiria subir da mesma profundidade de novo sem mudar a posição do corpo.',
      1: 'Você quase para na subida. Observe se os quadris ou os ombros caem.',
      2: 'O movimento de empurrar é pesado e mais lento, mas a profundidade e a posição do corpo se mantêm.',
      3: 'Exige um esforço claro, mas você sobe sem parar.',
      4: 'Você sente o peso do corpo, mas sobe com fluidez e firmeza.',
    },
    armIsolation: {
      0: 'Você não conseguiria mais uma repetição completa sem balanço ou ajuda do ombro.',
      1: 'O peso quase para no meio do caminho. Observe se o cotovelo sai do lugar ou se o corpo balança.',
      2: 'A repetição é pesada e mais lenta, mas o cotovelo dobra e estica com a mesma amplitude.',
      3: 'O braço trabalha muito e pode arder, mas o movimento é contínuo.',
      4: 'Você sente a resistência, mas se move com fluidez e o braço fica firme.',
    },
    legIsolation: {
      0: 'Você não conseguiria chegar ao mesmo ponto final de novo sem dar trancos ou levantar os quadris.',
      1: 'O movimento quase para antes do fim. Observe se a amplitude diminui ou se os quadris se mexem.',
      2: 'A repetição é pesada e mais lenta, mas você ainda faz toda a amplitude.',
      3: 'O músculo trabalha muito e pode arder, mas o movimento é contínuo.',
      4: 'Você sente a resistência, mas vai e volta com fluidez.',
    },
    raiseFly: {
      0: 'Você não conseguiria completar o mesmo arco de novo sem balançar ou dobrar mais os cotovelos.',
      1: 'Você mal completa o arco. Observe se encolhe os ombros ou balança mais.',
      2: 'O arco é pesado e mais lento, mas os braços chegam à mesma altura.',
      3: 'Exige um esforço claro, mas os braços seguem o arco sem parar.',
      4: 'Você sente a resistência, mas conduz o peso com fluidez na ida e na volta.',
    },
    calf: {
      0: 'Você não conseguiria chegar à mesma altura de novo sem quicar ou usar os joelhos.',
      1: 'Você mal chega ao topo. Observe se quica ou se a amplitude diminui.',
      2: 'A subida é pesada e mais lenta, mas o alongamento e a altura são os mesmos.',
      3: 'A parte inferior da perna trabalha muito e pode arder, mas você chega ao topo sem parar.',
      4: 'Você sente a resistência, mas vai com fluidez do alongamento completo até o topo.',
    },
    grip: {
      0: 'Em mais uma repetição, a pegada escorregaria ou a amplitude diminuiria.',
      1: 'Você mal termina a repetição. Observe se os dedos se abrem ou se o braço ajuda.',
      2: 'A repetição é pesada e mais lenta, mas a pegada e a amplitude se mantêm.',
      3: 'Os antebraços trabalham muito, mas o movimento é contínuo.',
      4: 'Você sente a resistência, mas se move com fluidez e a pegada firme.',
    },
    neck: {
      0: 'Você não conseguiria mais uma repetição calma com a mesma amplitude. Dor não diz nada sobre o RIR: pare se doer.',
      1: 'O movimento quase para. Observe se dá trancos ou usa o tronco. Dor significa parar, seja qual for o RIR.',
      2: 'A repetição é pesada e mais lenta, com a mesma amplitude e o mesmo controle. Dor significa parar, seja qual for o RIR.',
      3: 'O pescoço trabalha bastante, mas o movimento é calmo e contínuo. Dor significa parar, seja qual for o RIR.',
      4: 'Você sente a resistência, mas se move com fluidez, sem dificuldade. Dor significa parar, seja qual for o RIR.',
    },
    core: {
      0: 'Você não conseguiria mais uma repetição completa sem impulso ou sem perder a posição das costas e da pélvis.',
      1: 'Você mal termina a repetição. Observe se a região lombar arqueia ou se os quadris assumem o trabalho.',
      2: 'A repetição é pesada e mais lenta, mas a amplitude e o controle das costas se mantêm.',
      3: 'Os músculos abdominais trabalham muito, mas o movimento é contínuo.',
      4: 'Você sente a tensão, mas se move com fluidez e respira com controle.',
    },
    explosive: {
      0: 'Mais uma repetição não teria a velocidade ou a técnica necessária, mesmo que os músculos ainda aguentem.',
      1: 'Você mal consegue velocidade suficiente. Observe se perde o tempo do movimento ou termina sem firmeza.',
      2: 'Você se esforça muito para manter a velocidade, mas a amplitude e a técnica se mantêm.',
      3: 'Exige um esforço claro, mas cada repetição ainda é rápida e contínua.',
      4: 'Você sente a carga, mas cada repetição é rápida, precisa e equilibrada.',
    },
    complex: {
      0: 'A técnica ou o equilíbrio não aguentaria mais uma repetição completa, mesmo que os músculos ainda aguentem.',
      1: 'A parte mais difícil quase para. Observe se você perde o equilíbrio ou pula posições.',
      2: 'O movimento é pesado e mais lento, mas você completa cada parte do mesmo jeito.',
      3: 'Exige um esforço claro, mas as transições ainda fluem.',
      4: 'Você sente a carga, mas toda a sequência de movimentos é fluida e firme.',
    },
  },
} as const satisfies Translation<typeof english>
