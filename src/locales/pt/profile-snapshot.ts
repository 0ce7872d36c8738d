import type { profileSnapshot as english } from '../en/profile-snapshot'
import type { Translation } from '../message-types'

export const profileSnapshot = {
  title: 'Perfil e configurações',
  notSet: 'Não informado',
  profileTable: {
    defaultFreeTrainingMode: 'Padrão para treinos livres',
    defaultFreeTrainingModeReason:
      'Vale para novos treinos livres de força. Programas e treinos salvos seguem o próprio plano. Treinos já iniciados mantêm a escolha atual.',
    bodyVariant: 'Figura corporal',
    birthYear: 'Ano de nascimento',
    experienceLevel: 'Nível de treino',
    preferredWeightUnit: 'Unidade de peso preferida',
    weightDisplayMode: 'Registro de peso',
    weightDisplayPerItem: 'Por item',
    weightDisplayTotal: 'Peso total',
    weightDisplayModeBody:
      'Escolha se quer registrar o peso de cada item ou o peso total quando um exercício usa mais de um item.',
    prioritizedMuscleGroups: 'Grupos musculares prioritários',
    prioritizedMuscleGroupsNone: 'Sem prioridade definida',
    prioritizedMuscleGroupsBody:
      'Escolha os músculos em que você quer focar. Você pode deixar todos sem marcar.\n\nOs músculos selecionados ganham prioridade extra em novos programas e treinos salvos. O treino de hoje passa a sugerir apenas exercícios que trabalham pelo menos um deles, a menos que esses músculos precisem de descanso.',
    prioritizedMuscleGroupsReason:
      'Afeta as sugestões em programas, treinos salvos e no treino de hoje. Em programas e treinos salvos, você ainda pode escolher outros músculos.',
    height: 'Altura',
    languageReason: 'Define o idioma dos menus e das orientações.',
    drillLanguageReason: 'Define o idioma dos nomes, descrições e instruções dos exercícios.',
    themeReason: 'Define se o Tovrik usa aparência clara ou escura ou segue a configuração do seu dispositivo.',
    bodyVariantReason: 'Define qual figura corporal e quais imagens aparecem no app.',
    birthYearReason: 'Usado para calcular a recuperação e definir o quanto os programas sugeridos poupam você.',
    experienceLevelReason:
      'Usado para adaptar as sugestões de exercícios e quanto estímulo é suficiente para o seu nível.',
    preferredWeightUnitReason:
      'Usada como unidade principal nas sugestões e nos pesos em geral. Equipamentos em outra unidade mostram os dois valores e são salvos na unidade do equipamento.',
    weightDisplayModeReason:
      'Define como o Tovrik mostra e registra o peso quando um exercício usa mais de um item, seja qual for o local de treino.',
    heightReason: 'Usada com o peso corporal para mostrar seu IMC.',
    editBodyVariant: 'Editar figura corporal',
    editBirthYear: 'Editar ano de nascimento',
    editExperienceLevel: 'Editar nível de treino',
    editPreferredWeightUnit: 'Editar unidade de peso preferida',
    editWeightDisplayMode: 'Editar registro de peso',
    editPrioritizedMuscleGroups: 'Editar grupos musculares prioritários',
    editHeight: 'Editar altura',
    editLanguage: 'Editar idioma do app',
    editDrillLanguage: 'Editar idioma dos nomes dos exercícios',
    editTheme: 'Editar aparência',
  },
  groups: {
    training: 'Seu treino',
    personal: 'Sobre você',
    app: 'Configurações do app',
    account: 'Conta',
  },
  categoryDescriptions: {
    training: 'Experiência, prioridades e registro de peso',
    personal: 'Figura corporal, ano de nascimento e altura',
    app: 'Idioma e aparência',
    account: 'Sair e excluir a conta',
  },
} as const satisfies Translation<typeof english>
