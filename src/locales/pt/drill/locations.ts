import type { drillLocations as english } from '../../en/drill/locations'
import type { Translation } from '../../message-types'

export const drillLocations = {
  equipmentRemovalWarningTitle: 'Remover equipamento?',
  equipmentRemovalWarningDescription: 'Planos salvos usam equipamentos deste local de treino.',
  equipmentRemovalWarningPlans: 'Programas e treinos salvos que podem ficar indisponíveis ({count}):',
  equipmentRemovalAffectedPlans: 'Planos que podem ser afetados',
  equipmentRemovalConfirm: 'Remover equipamento',
  equipmentRemovalProgram: 'Programa',
  equipmentRemovalTemplate: 'Treino salvo',
  equipmentRemovalNeedsReview: 'Não foi possível verificar os exercícios com os dados deste dispositivo',
  trainingLocationsTitle: 'Locais de treino',
  trainingLocationPickerTitle: 'Onde você vai treinar?',
  trainingLocationsSubtitle: 'Gerencie seus locais de treino',
  trainingLocationEquipmentCount: '{count} tipo de equipamento | {count} tipos de equipamento',
  trainingLocationUnnamed: 'Meu local de treino',
  trainingLocationNew: 'Novo local de treino',
  equipmentProfileCopySourceHeading: 'Copiar de um local existente',
  equipmentProfilePresetHeading: 'Começar com uma sugestão',
  trainingLocationEditName: 'Renomear',
  trainingLocationArchive: 'Arquivar',
  trainingLocationMenuLabel: 'Abrir menu do local de treino',
  equipmentProfileChangeType: 'Escolher outro tipo',
  equipmentLandingHeaderSubtitle: 'Configure equipamentos e pesos',
  equipmentLandingPrimaryEmpty: 'Não há equipamento disponível nesta categoria principal.',
  equipmentLandingSaveError: 'Não foi possível salvar a seleção de equipamentos.',
  equipmentProfileCreateTitle: 'Novo local de treino',
  equipmentProfileRenameTitle: 'Renomear local de treino',
  equipmentProfileNameLabel: 'Nome do local de treino',
  equipmentProfileNameMustBeUnique: 'Esse nome já está em uso. Escolha outro.',
  equipmentProfileSaveTooEarly:
    'Seus locais de treino ainda não foram carregados neste dispositivo. Tente novamente em instantes.',
  equipmentProfileNamePlaceholder: 'Por exemplo, “Minha academia” ou “Minha academia em casa”',
  equipmentLandingSectionTitle: '{category}',
  equipmentCategorySelectedSummary: 'Selecionados: {count}',
  equipmentCategoryWeightPlatesTitle: 'Anilhas',
  equipmentCategoryMachinesTitle: 'Máquinas',
  equipmentCategorySmallEquipmentTitle: 'Acessórios de treino',
  equipmentFreeWeightsCombinedTitle: 'Pesos livres',
  equipmentFreeWeightsHandheldTitle: 'Halteres e kettlebells',
  equipmentFreeWeightsHandheldDescription: 'Pesos livres de mão, usados um a um ou em pares.',
  equipmentFreeWeightsBarsPlatesTitle: 'Barras e landmine',
  equipmentFreeWeightsBarsPlatesDescription:
    'Escolha as barras e o equipamento de landmine a que você tem acesso. Todas as barras também podem ser usadas sem anilhas, só com o próprio peso.',
  equipmentMachineCableTitle: 'Máquina de cabo',
  equipmentMachineCableDescription:
    'Uma máquina em que a resistência passa por cabos e polias. Você pode usar um ou dois lados de cabo, dependendo da máquina.',
  equipmentMachinePinLoadedTitle: 'Máquina com bateria de pesos',
  equipmentMachinePinLoadedDescription:
    'Uma máquina de movimento guiado em que a resistência é escolhida com um pino na própria bateria de pesos.',
  equipmentMachinePlateLoadedTitle: 'Máquina de anilhas',
  equipmentMachinePlateLoadedDescription: 'Uma máquina de movimento guiado em que você coloca as anilhas.',
  equipmentMachineSmithTitle: 'Máquina Smith',
  equipmentMachineSmithDescription:
    'Uma barra que se move em trilhos fixos. A carga é o peso da barra vazia mais as anilhas, se houver.',
  exerciseGuideOnlyMyEquipment: 'Só exercícios que posso fazer',
  equipmentFilterEnabledFeedback:
    'Mostrando só exercícios que combinam com o seu equipamento, definido em “Locais de treino”.',
  equipmentFilterDisabledFeedback:
    'Mostrando também exercícios que não combinam com o seu equipamento, definido em “Locais de treino”.',
} as const satisfies Translation<typeof english>
