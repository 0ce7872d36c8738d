import type { legal as english } from '../en/legal'
import type { Translation } from '../message-types'

export const legal = {
  draftTitle: 'Rascunho jurídico',
  draftBody:
    'Não publique este texto antes de confirmar o nome do controlador ({entityName}), o endereço de contato ({privacyEmail}), a idade mínima e as bases legais do tratamento de dados pessoais.',
  lastUpdated: 'Última atualização: {date}',
  privacy: {
    title: 'Política de privacidade',
    menuLabel: 'Privacidade',
    intro:
      'O Tovrik é um diário de treino de força. Esta política explica quais informações sobre você o aplicativo e o site tratam, por que fazem isso e quais são os seus direitos.',
    controllerTitle: 'Quem é responsável?',
    controllerBody: '{entityName} é o controlador dos dados pessoais tratados no Tovrik.',
    contactLead: 'Envie perguntas sobre privacidade e seus direitos para',
    dataTitle: 'Informações que tratamos',
    dataIntro: 'Dependendo do que você usa, o Tovrik trata estas informações:',
    dataAccount:
      'Conta: seu endereço de e-mail, ID de usuário e método de login, além do seu nome e da sua foto de perfil, se você fizer login com o Google. Se você se inscrever para testar o app, armazenamos seu endereço de e-mail, tipo de celular, idioma e o momento do seu consentimento.',
    dataProfile:
      'Perfil e preferências: ano de nascimento, figura corporal, nível de treino, grupos musculares prioritários, exercícios favoritos e ocultos, unidades, fuso horário e outras configurações.',
    dataTraining:
      'Treino: seus treinos com horários, exercícios, séries, cargas, repetições, RIR, durações e distâncias, e os recordes e as estimativas calculados a partir deles.',
    dataHealth:
      'Corpo e condição física: peso corporal, altura e outras medidas que você informa, valores calculados a partir delas, como o IMC, e tudo o que você escolhe anotar sobre dor ou saúde.',
    dataContent:
      'Conteúdo que você cria: anotações, exercícios personalizados, programas, treinos salvos e locais de treino com seus equipamentos.',
    dataDiagnostics:
      'Diagnóstico técnico: relatórios de erro ligados à sua conta, com o erro, o horário, a tela em que você estava, a versão do app, o tipo de dispositivo e de navegador e se havia conexão com a Internet. Nosso servidor também vê seu endereço IP quando você se conecta.',
    purposesTitle: 'Por que usamos as informações',
    purposeService: 'Para manter sua conta e seu diário de treino e enviar e-mails sobre testes, se você tiver pedido.',
    purposeGuidance:
      'Para calcular sugestões de exercícios, cargas e descanso e mostrar seu progresso e sua recuperação. É sempre você quem decide se segue uma sugestão.',
    purposeSync: 'Para manter seus dados iguais em todos os seus dispositivos.',
    purposeSecurity: 'Para proteger sua conta e evitar abusos.',
    purposeDiagnostics: 'Para encontrar e corrigir erros.',
    legalBasisTitle: 'Base legal',
    legalBasisService:
      'Tratamos sua conta, seu perfil, seus treinos e seu conteúdo para prestar o serviço que você solicitou (GDPR, artigo 6(1)(b)). Os e-mails sobre testes se baseiam no seu consentimento (artigo 6(1)(a)).',
    legalBasisHealth:
      'Medidas corporais e anotações podem dizer algo sobre a sua saúde. Só as tratamos quando é você quem as informa, com base no seu consentimento (artigo 9(2)(a)). O peso corporal é necessário para calcular cargas e iniciar treinos; outras medidas e anotações são opcionais. Você pode retirar seu consentimento a qualquer momento excluindo sua conta ou escrevendo para nós. Isso não afeta o tratamento que já ocorreu.',
    legalBasisSecurity:
      'As medidas de segurança e os relatórios de erro se baseiam no nosso interesse legítimo em um serviço seguro e confiável (artigo 6(1)(f)).',
    processorsTitle: 'Prestadores de serviço e compartilhamento',
    processorsBody: 'Suas informações passam por estes serviços:',
    processorGoogleAuth:
      'Login: o Firebase Authentication, do Google, cuida do login, das senhas e dos e-mails de verificação e de redefinição de senha. Se você continuar com o Google, sua conta Google também é usada. O serviço de login não recebe seus dados de treino.',
    processorFirebase:
      'Banco de dados e hospedagem: seus dados são armazenados no banco de dados do servidor do Tovrik. Um prestador que hospeda o servidor trata os dados somente em nosso nome.',
    processorIntegrity:
      'Prevenção de abusos: o serviço de login limita tentativas repetidas e, para isso, usa seu endereço IP e dados do navegador. Nosso servidor verifica seu login a cada solicitação dos seus dados.',
    processorDiagnostics:
      'Diagnóstico: os relatórios de erro vão para o nosso próprio servidor e para nenhum serviço externo de análise. Antes do envio, são retirados deles senhas, chaves de login e endereços de e-mail.',
    noSale:
      'Não vendemos suas informações. O Tovrik não tem anúncios e não rastreia você em outros aplicativos ou sites.',
    deviceTitle: 'Dados no dispositivo e permissões',
    deviceBody:
      'Para que você possa treinar off-line, o Tovrik armazena no seu dispositivo seu login, suas configurações, a confirmação de idade, uma cópia dos seus dados e as alterações que aguardam sincronização. Se você limpar o armazenamento do aplicativo ou do navegador, as alterações não sincronizadas serão perdidas.',
    permissionsBody:
      'O aplicativo para celular pede permissão para mostrar notificações do tempo de descanso, que você pode desativar nas configurações do celular. Ele também pode vibrar e manter a tela ligada enquanto você treina. Ele não usa sua câmera, seu microfone, seus contatos nem sua localização por GPS.',
    transferTitle: 'Local de armazenamento, transferências e segurança',
    transferBody:
      'Seus dados de treino ficam armazenados nos seus dispositivos e no nosso servidor. O Google pode tratar informações de login fora da UE/EEE, inclusive nos Estados Unidos, com as garantias dos seus termos de tratamento de dados, como as cláusulas contratuais padrão da UE. Escreva para nós se quiser saber mais sobre onde seus dados são armazenados.',
    securityBody:
      'Os dados são criptografados no caminho entre o seu dispositivo e o nosso servidor, e outros usuários não podem vê-los. O aplicativo não criptografa a cópia no seu dispositivo, então use o bloqueio de tela e saia da conta em dispositivos compartilhados.',
    retentionTitle: 'Por quanto tempo mantemos as informações',
    retentionBody:
      'Mantemos seus dados enquanto você tiver uma conta e, depois disso, apenas seu ID de usuário. Você pode excluir treinos e outros registros por conta própria, mas cópias técnicas usadas na sincronização podem permanecer até você excluir a conta. Um endereço na lista de testes fica lá até você pedir que o retiremos.',
    logsRetentionBody:
      'Mantemos no máximo os 200 relatórios de erro mais recentes da sua conta, e eles são excluídos junto com ela. Logs e backups dos nossos prestadores de serviço podem permanecer por um tempo limitado após a exclusão.',
    rightsTitle: 'Seus direitos',
    rightsBody:
      'Você pode pedir para ver, corrigir ou excluir suas informações e para recebê-las em um formato legível por máquina. Também pode pedir que limitemos o tratamento, opor-se a ele ou retirar um consentimento. A maioria das informações pode ser corrigida e excluída no aplicativo; para o restante, escreva para o endereço acima.',
    complaintBody:
      'Se você acredita que tratamos suas informações de forma ilegal, pode reclamar à autoridade de proteção de dados do lugar onde mora. Na Noruega, é a Autoridade Norueguesa de Proteção de Dados (Datatilsynet).',
    childrenTitle: 'Menores',
    childrenBody:
      'Você precisa ter pelo menos {minimumAge} anos para criar ou usar uma conta Tovrik. Se você acredita que alguém menor do que isso tem uma conta, escreva para nós para que possamos excluí-la.',
    changesTitle: 'Alterações nesta política',
    changesBody:
      'Atualizamos esta política quando muda a forma como tratamos as informações. A versão atual está sempre nesta página, e a data no topo mostra a última alteração.',
    accountDeletionLink: 'Saiba como excluir sua conta Tovrik',
  },
  deletion: {
    title: 'Excluir conta Tovrik',
    menuLabel: 'Exclusão da conta',
    selfServiceTitle: 'Como fazer',
    stepSignIn: 'Faça login no aplicativo ou no site com a conta que você quer excluir.',
    stepProfile: 'Abra “Perfil”, depois “Conta”, e selecione “Excluir conta”.',
    stepConfirm: 'Na página de confirmação, digite “{phrase}” e toque no botão.',
    openTovrik: 'Abrir Tovrik',
    noAccessTitle: 'Não consegue entrar?',
    noAccessBody:
      'Escreva para nós pelo endereço de e-mail da sua conta e peça a exclusão. Talvez precisemos confirmar que a conta é sua. Nunca nos envie sua senha.',
    deletedTitle: 'O que você perde',
    timingTitle: 'Prazo e retenção',
    timingBody:
      'Sua conta e os dados dela são excluídos do nosso banco de dados assim que você confirma, e a cópia no dispositivo que você está usando é apagada. Da conta, guardamos apenas o ID de usuário, para que nenhum outro dispositivo possa restaurar os dados. Esse ID pode ter sido criado a partir do seu endereço de e-mail. Em outros dispositivos, remova o aplicativo ou limpe os dados do site. Respondemos aos pedidos por e-mail em até um mês.',
    logsBody:
      'Logs e backups dos nossos prestadores de serviço podem permanecer por um tempo limitado. Sua confirmação de idade fica no dispositivo até você limpar o armazenamento dele. A lista de testes é separada da sua conta, então escreva para nós se quiser sair dela também.',
    privacyLink: 'Ler a política de privacidade',
    deletedBody:
      'A exclusão remove sua conta, seu perfil, treinos, recordes, medidas corporais, anotações, programas, treinos salvos, exercícios personalizados, locais de treino e relatórios de erro. Não é possível desfazer.',
  },
} as const satisfies Translation<typeof english>
