import type { movementPatterns as english } from '../en/movement-patterns'
import type { Translation } from '../message-types'

export const movementPatterns = {
  hinge: 'Dobradiça de quadril',
  squat: 'Agachamento',
  horizontalPush: 'Empurrar horizontal',
  verticalPush: 'Empurrar vertical',
  horizontalPull: 'Puxar horizontal',
  verticalPull: 'Puxar vertical',
  isolation: 'Isolamento',
  carry: 'Caminhada com carga',
  jump: 'Salto',
  bound: 'Saltos em distância',
  singleLegHop: 'Saltos em uma perna',
  throw: 'Arremessos',
  explosiveFullBody: 'Corpo inteiro explosivo',
  hingeExplain:
    'Você leva os quadris para trás e os estende de novo, dobrando pouco os joelhos. Exemplos: levantamento terra, stiff e good morning.',
  squatExplain: 'Você dobra os joelhos e os quadris juntos e sobe de novo. Exemplos: agachamento, leg press e avanço.',
  horizontalPushExplain:
    'Você empurra a carga para a frente a partir do peito. Exemplos: supino reto, supino sentado e flexão de braço.',
  verticalPushExplain:
    'Você empurra a carga para cima da cabeça. Exemplos: desenvolvimento de ombros e desenvolvimento Arnold.',
  horizontalPullExplain:
    'Você puxa a carga em direção ao peito ou à barriga. Exemplos: remada baixa, remada curvada e remada invertida.',
  verticalPullExplain:
    'Você puxa a carga de cima para baixo ou o próprio corpo para cima. Exemplos: puxada alta, barra fixa (pull-up) e barra fixa supinada.',
  isolationExplain:
    'Você move uma articulação para trabalhar principalmente um músculo. Exemplos: rosca bíceps, elevação lateral e cadeira extensora.',
  carryExplain:
    'Você segura uma carga e caminha com ela. Exemplos: caminhada do fazendeiro e caminhada com peso em um só lado.',
  explosiveFullBodyExplain:
    'Você move a carga rápido, usando pernas, quadris e braços ao mesmo tempo. Pense em um levantamento olímpico.',
  otherExplain:
    'O exercício mistura vários padrões de movimento. Exemplos: burpee e levantamento turco (Turkish get-up).',
  hingeDesc:
    'Incline-se pelos quadris com as costas retas. Trabalha principalmente glúteos, isquiotibiais e parte inferior das costas.',
  squatDesc: 'Dobre os joelhos e os quadris e depois fique em pé. Trabalha principalmente quadríceps e glúteos.',
  horizontalPushDesc: 'Empurre para longe do peito. Trabalha principalmente peito, ombros e tríceps.',
  verticalPushDesc: 'Empurre para cima da cabeça. Trabalha principalmente ombros e tríceps.',
  horizontalPullDesc: 'Puxe em direção ao tronco. Trabalha principalmente parte superior das costas, dorsais e bíceps.',
  verticalPullDesc:
    'Puxe de cima para baixo ou puxe o próprio corpo para cima. Trabalha principalmente dorsais e bíceps.',
  isolationDesc: 'Mova uma articulação por vez, como na rosca bíceps ou na cadeira extensora.',
  carryDesc: 'Caminhe com uma carga pesada. Trabalha principalmente pegada, parte superior das costas e core.',
  jumpDesc: 'Saltos explosivos para cima.',
  boundDesc: 'Saltos longos para a frente ou para o lado.',
  singleLegHopDesc: 'Saída e aterrissagem em uma só perna.',
  throwDesc: 'Arremessos com potência, também contra o chão.',
  explosiveFullBodyDesc: 'Movimentos rápidos e potentes com o corpo inteiro.',
} as const satisfies Translation<typeof english>
