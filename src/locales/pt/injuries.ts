import type { injuries as english } from '../en/injuries'
import type { Translation } from '../message-types'

export const injuries = {
  homeTitle: 'Problemas musculares',
  homeRestRemainingOne: 'Esta área fica fora das sugestões automáticas por pelo menos mais 1 hora',
  homeRestRemainingMany: 'Esta área fica fora das sugestões automáticas por pelo menos mais {count} horas',
  openDetails: 'Abrir problemas musculares',
  toolBody: 'Acompanhe as áreas que devem descansar.',
  screenTitle: 'Problemas musculares',
  screenSubtitle: 'Registre e acompanhe desconfortos',
  noActiveCount: 'Nenhum problema muscular',
  activeHelp:
    'Enquanto uma área está em descanso total, o Tovrik deixa os exercícios que a carregam fora das sugestões automáticas.',
  restMinimumHelp:
    'O tempo de descanso é o período mínimo em que o Tovrik segura as sugestões, não uma estimativa de quanto leva a cura.',
  infoAction: 'Ler sobre dor muscular e dor aguda',
  infoTitle: 'Dor muscular, dor aguda e volta aos treinos',
  domsGuideTitle: 'É dor muscular pós-treino ou outra dor?',
  domsGuideNormalLabel: 'Dor muscular comum (DOMS):',
  domsGuideNormalBody:
    'Uma sensação difusa e rígida em todo o músculo, que aparece um ou dois dias depois do treino. Costuma aliviar quando você se mexe e passa em poucos dias.',
  domsGuideSharpLabel: 'Dor aguda:',
  domsGuideSharpBody:
    'Uma dor repentina ou em pontada em um só lugar, ou que aumenta com a carga, pode ser uma lesão. Pare o exercício e deixe a área descansar.',
  medicalWarningTitle: 'Quando procurar atendimento médico',
  medicalWarningIntro: 'Procure um médico logo se você tiver:',
  medicalWarningSeverePain: 'Dor forte ou que piora, ou dor que impede você de usar a área normalmente',
  medicalWarningSwelling: 'Inchaço evidente, hematoma ou mudança visível na forma',
  medicalWarningTorn: 'Sensação de estalo ou de algo se rompendo, ou perda repentina de força',
  medicalWarningNeurological: 'Dormência, formigamento ou dor que se espalha para um braço ou uma perna',
  medicalDisclaimer:
    'O Tovrik não é um dispositivo médico. Ele não diagnostica nem trata lesões e não substitui a orientação de um profissional de saúde.',
  rebuildGuideTitle: 'Volte aos poucos',
  rebuildGuideIntro:
    'Quando os movimentos do dia a dia não doerem mais, avance uma etapa por vez. Volte uma etapa se a dor reaparecer.',
  rebuildGuideGentleLabel: 'Movimento leve:',
  rebuildGuideGentleBody: 'Mova a área sem carga e só até onde for confortável.',
  rebuildGuideIsometricLabel: 'Contrações estáticas:',
  rebuildGuideIsometricBody:
    'Contraia o músculo contra uma resistência leve, sem mover a articulação. Segure por pouco tempo e continue respirando.',
  rebuildGuideEccentricLabel: 'Descida lenta:',
  rebuildGuideEccentricBody:
    'Desça um peso leve devagar e com controle. Só aumente a carga quando a área também estiver bem no dia seguinte.',
  addPopupTitle: 'Adicionar problema muscular',
  addPopupBody:
    'Escolha o grupo muscular que precisa de descanso. O Tovrik o deixa fora das sugestões automáticas até você permiti-las de novo.',
  muscleGroupLabel: 'Grupo muscular',
  noteLabel: 'Anotação',
  notePlaceholder: 'Suas anotações',
  addAction: 'Adicionar problema muscular',
  unknownArea: 'Área desconhecida',
  multiAreaTitle: '{first} e mais {count}',
  registered: 'Registrado',
  registeredAtRelative: 'Registrado: {date} · {relative}',
  today: 'Hoje',
  yesterday: 'Ontem',
  markResolved: 'Remover e excluir',
  markReload: 'Permitir sugestões cautelosas',
  markRest: 'Dar descanso total à área de novo',
  earlyReloadTitle: 'Permitir sugestões já?',
  earlyReloadBody:
    'O limite de segurança do Tovrik deixa esta área fora das sugestões por pelo menos mais {duration}. Só permita sugestões cautelosas se você conseguir movê-la sem dor.',
  earlyResolveTitle: 'Remover e excluir agora?',
  earlyResolveBody:
    'O limite de segurança do Tovrik deixa esta área fora das sugestões por pelo menos mais {duration}. Se você remover o problema agora, ele será excluído e a área poderá ser sugerida normalmente.',
  restDurationOneHour: '1 hora',
  restDurationHours: '{count} horas',
  restDurationOneDay: '1 dia',
  restDurationDays: '{count} dias',
  restDurationOneWeek: '1 semana',
  restDurationWeeks: '{count} semanas',
  restDurationOneMonth: '1 mês',
  restDurationMonths: '{count} meses',
  restDurationOneYear: '1 ano',
  restDurationYears: '{count} anos',
  restRecommendationRemaining: 'Esta área fica fora das sugestões automáticas por {duration}',
  restRecommendationRegisteredFor: 'Registrado há {duration}',
  alreadyRegistered: 'Registrado',
  duplicateMuscleGroup: 'Este grupo muscular já tem um problema muscular ativo.',
  healthConsentLabel:
    'Autorizo expressamente o Tovrik a salvar este problema muscular como informação de saúde e a usá-lo para adaptar minhas sugestões. Posso retirar meu consentimento a qualquer momento com “Remover e excluir”.',
  healthConsentPrivacyLink: 'Leia a política de privacidade.',
  statusInfoAction: 'Explicar “{status}”',
  loadFailed: 'Não foi possível carregar os problemas musculares.',
  saveFailed: 'Não foi possível salvar a alteração.',
  phaseRest: 'Descanso total',
  phaseReload: 'Sugestões cautelosas',
} as const satisfies Translation<typeof english>
