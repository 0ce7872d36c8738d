import type { onboarding as english } from '../en/onboarding'
import type { Translation } from '../message-types'

export const onboarding = {
  common: {
    next: 'Próximo',
    saveError: 'Não foi possível salvar seu perfil. Tente novamente.',
  },
  bodyweight: {
    videoTitle: 'Por que perguntamos seu peso',
    explainAction: 'Por que perguntamos?',
  },
  weightUnit: {
    title: 'Qual unidade de peso você prefere?',
    subtitle: 'O Tovrik usa esta unidade como principal no app.',
    kg: 'Quilogramas',
    lb: 'Libras',
    equipmentTitle: 'O Tovrik converte para você',
    equipmentBodyKg:
      'Se o equipamento estiver marcado em lb, o Tovrik sugere as cargas em lb e também mostra o equivalente em kg. Você não precisa converter o valor.',
    equipmentBodyLb:
      'Se o equipamento estiver marcado em kg, o Tovrik sugere as cargas em kg e também mostra o equivalente em lb. Você não precisa converter o valor.',
  },
  equipmentProfile: {
    title: 'Dê um nome ao seu local de treino',
    equipmentCanChangeLater: 'Você pode adicionar ou remover equipamentos deste local depois.',
    nameLabel: 'Nome do local de treino',
    namePlaceholder: 'Por exemplo, Academia completa',
    fullGymName: 'Minha academia',
    smallGymName: 'Minha pequena academia',
    homeGymName: 'Minha academia em casa',
    freeWeightsName: 'Meus pesos livres',
    bodyweightName: 'Apenas peso corporal',
    customName: 'Meu equipamento',
    moreProfilesTitle: 'Você treina em mais de um lugar?',
    moreProfilesBody:
      'Você pode criar mais locais de treino depois, por exemplo um para casa e outro para a academia. O Tovrik sugere exercícios que combinam com o equipamento de cada local.',
  },
  sexStep: {
    visualTitle: 'Estilo visual',
    maleAlt: 'Homem Tovrik',
    femaleAlt: 'Mulher Tovrik',
  },
  aboutYou: {
    male: 'Figura masculina',
    female: 'Figura feminina',
  },
  welcome: {
    description: 'Registre seus treinos. Receba orientação. Ganhe força.',
    title: 'Olá!\nBoas-vindas ao Tovrik',
    titleWithName: 'Olá {name}!\nBoas-vindas ao Tovrik',
    body: 'O Tovrik adapta o treino a você. Para dar sugestões úteis, o app precisa saber um pouco sobre sua experiência e o equipamento que você tem.',
    nextButton: 'Começar configuração',
    eyebrow: 'Diário de treino de força',
    sneakPeek: 'Dê uma espiada',
    previewHome: 'Veja o treino de hoje e o estado dos seus músculos.',
    previewExercise: 'Veja séries de aquecimento, séries de trabalho e as metas do exercício.',
    previewRest: 'Controle o descanso entre as séries.',
    previewMuscleStimulusTitle: 'Estímulo muscular',
    previewMuscleStimulus: 'Veja quanto estímulo cada grupo muscular recebeu em relação à quantidade recomendada.',
    previewProgress: 'Acompanhe seu progresso e veja seus recordes pessoais.',
    previewWeight: 'Escolha o peso que você vai levantar.',
    previewNavigation: 'Deslize ou toque nas laterais para navegar.',
    intro:
      'Registre treinos de força, acompanhe seu progresso e receba sugestões de peso e repetições. Siga um programa ou treine livremente.',
  },
  experience: {
    title: 'Quanto você já treinou?',
    subtitle:
      'O Tovrik usa sua experiência para escolher exercícios adequados e ajustar o volume de treino e as sugestões de programa ao seu nível.',
    beginner: 'Iniciante',
    beginnerDesc: 'Você treina há menos de seis meses.',
    intermediate: 'Intermediário',
    intermediateDesc: 'Você treina regularmente há mais de seis meses e menos de dois anos.',
    advanced: 'Avançado',
    advancedDesc: 'Você treina regularmente há mais de dois anos.',
  },
  nextAction: {
    title: 'Sua configuração básica está pronta!',
    titleWithName: 'Sua configuração básica está pronta, {name}!',
    prompt: 'Veja o que recomendamos agora:',
    startNowTitle: 'Você também pode começar um treino agora mesmo',
    startNowBody: 'Comece a registrar seus treinos agora e complete seu perfil depois.',
    personalizeTitle: 'Deixe o Tovrik conhecer você',
    personalizeBody: 'Quanto mais sabemos sobre você, melhor adaptamos exercícios, cargas e recuperação.',
    titlePrefix: 'Não apenas registre.',
    titleHighlight: 'Treine com propósito.',
    trainYourWayTitle: 'Treine do seu jeito.',
    trainYourWayBody:
      'Siga um programa, troque exercícios ou treine livremente. O Tovrik orienta você com base no que você realmente faz.',
    knowWhenEnoughTitle: 'Saiba quando já fez o suficiente.',
    knowWhenEnoughBody:
      'Acompanhe o trabalho de cada músculo e veja quando você atinge a quantidade recomendada para o treino.',
    knowWhatsNextTitle: 'Saiba o que fazer na próxima vez.',
    knowWhatsNextBody: 'Seu histórico de treinos vira sugestões de peso, repetições e progressão.',
    startJourney: 'Começar',
  },
  equipment: {
    title: 'Que equipamento você costuma ter à disposição?',
    subtitle:
      'Escolha o local de treino que mais se parece com o seu. Assim, o Tovrik sugere exercícios e cargas que funcionam onde você treina.',
    customTitle: 'Escolher o equipamento',
    selectedCount: 'Famílias de equipamentos selecionadas: {count}',
    customize: 'Revisar e personalizar',
    additionalEquipmentTitle: 'Mais equipamentos e itens especiais',
    chooseAtLeastOne: 'Selecione pelo menos uma opção.',
    nextButton: 'Próximo',
  },
  completion: {
    male: 'Masculino',
    female: 'Feminino',
    beginner: 'Iniciante',
    intermediate: 'Intermediário',
    advanced: 'Avançado',
  },
  skip: 'Pular',
  back: 'Voltar',
  rirScale: {
    body: 'RIR (repetições em reserva) é quantas repetições com boa técnica você ainda conseguiria fazer ao terminar a série. Se você fez 8 repetições e conseguiria chegar a 10, seu RIR é 2. RIR 0 significa que não sobrou nenhuma repetição. Se não conseguir avaliar, escolha “Ajuda para estimar”.',
  },
} as const satisfies Translation<typeof english>
