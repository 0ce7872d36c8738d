import type { legal as english } from '../en/legal'
import type { Translation } from '../message-types'

export const legal = {
  draftTitle: 'Borrador legal',
  draftBody:
    'No publiques este texto hasta confirmar el nombre del responsable ({entityName}), la dirección de contacto ({privacyEmail}), la edad mínima y las bases jurídicas del tratamiento de datos personales.',
  lastUpdated: 'Última actualización: {date}',
  privacy: {
    title: 'Política de privacidad',
    menuLabel: 'Privacidad',
    intro:
      'Tovrik es un diario de entrenamiento de fuerza. Esta política explica qué información tuya tratan la app y el sitio web, para qué la usan y qué derechos tienes.',
    controllerTitle: '¿Quién es el responsable?',
    controllerBody: '{entityName} es responsable del tratamiento de los datos personales en Tovrik.',
    contactLead: 'Para preguntas sobre privacidad y sobre tus derechos, escribe a',
    dataTitle: 'Información que tratamos',
    dataIntro: 'Según lo que uses, Tovrik trata esta información:',
    dataAccount:
      'Cuenta: tu correo electrónico, tu identificador de usuario y tu forma de iniciar sesión, además de tu nombre y tu foto de perfil si entras con Google. Si te inscribes en las pruebas, guardamos tu correo electrónico, el tipo de teléfono, el idioma y el momento en que diste tu consentimiento.',
    dataProfile:
      'Perfil y preferencias: año de nacimiento, figura corporal, nivel de entrenamiento, grupos musculares prioritarios, ejercicios favoritos y ocultos, unidades, zona horaria y otros ajustes.',
    dataTraining:
      'Entrenamiento: tus entrenamientos con sus horas, ejercicios, series, cargas, repeticiones, RIR, duraciones y distancias, y los récords y estimaciones que se calculan a partir de ellos.',
    dataHealth:
      'Cuerpo y forma física: el peso corporal, la estatura y otras medidas que introduzcas, los valores que se calculan con ellas, como el IMC, y lo que decidas anotar sobre dolor o salud.',
    dataContent:
      'Contenido que creas: notas, ejercicios propios, programas, entrenamientos guardados y lugares de entrenamiento con su equipamiento.',
    dataDiagnostics:
      'Diagnóstico técnico: informes de errores vinculados a tu cuenta, con el error, la hora, la pantalla en la que estabas, la versión de la app, el tipo de dispositivo y de navegador, y si tenías conexión. Nuestro servidor también ve tu dirección IP cuando te conectas.',
    purposesTitle: 'Para qué se usa la información',
    purposeService:
      'Para gestionar tu cuenta, llevar tu diario de entrenamiento y escribirte sobre las pruebas si lo has pedido.',
    purposeGuidance:
      'Para calcular sugerencias de ejercicios, cargas y descansos, y mostrarte tu progreso y tu recuperación. Tú decides siempre si sigues una sugerencia.',
    purposeSync: 'Para que tus datos sean los mismos en todos tus dispositivos.',
    purposeSecurity: 'Para proteger tu cuenta y evitar abusos.',
    purposeDiagnostics: 'Para encontrar y corregir errores.',
    legalBasisTitle: 'Base jurídica',
    legalBasisService:
      'Tratamos tu cuenta, tu perfil, tus entrenamientos y tu contenido para prestarte el servicio que has pedido (artículo 6.1.b del RGPD). Los correos sobre las pruebas se basan en tu consentimiento (artículo 6.1.a).',
    legalBasisHealth:
      'Las medidas corporales y las notas pueden decir algo sobre tu salud. Solo las tratamos cuando las introduces tú, con tu consentimiento (artículo 9.2.a). El peso corporal es necesario para calcular cargas y empezar entrenamientos; las demás medidas y notas son opcionales. Puedes retirar tu consentimiento en cualquier momento si eliminas tu cuenta o nos escribes. Esto no afecta al tratamiento ya realizado.',
    legalBasisSecurity:
      'Las medidas de seguridad y los informes de errores se basan en nuestro interés legítimo en un servicio seguro y fiable (artículo 6.1.f).',
    processorsTitle: 'Proveedores y comunicación de datos',
    processorsBody: 'Estos servicios tratan tu información:',
    processorGoogleAuth:
      'Inicio de sesión: Firebase Authentication, de Google, gestiona el inicio de sesión, las contraseñas y los correos para verificar tu dirección y restablecer la contraseña. Si continúas con Google, también se usa tu cuenta de Google. El servicio de inicio de sesión no recibe tus datos de entrenamiento.',
    processorFirebase:
      'Base de datos y alojamiento: tus datos se guardan en la base de datos del servidor de Tovrik. El proveedor que aloja el servidor trata los datos únicamente en nuestro nombre.',
    processorIntegrity:
      'Prevención de abusos: el servicio de inicio de sesión limita los intentos repetidos y para ello usa tu dirección IP y datos de tu navegador. Nuestro servidor comprueba tu sesión cada vez que se piden tus datos.',
    processorDiagnostics:
      'Diagnóstico: los informes de errores van a nuestro propio servidor y a ningún servicio de análisis externo. Antes de enviarlos se eliminan contraseñas, claves de sesión y correos electrónicos.',
    noSale:
      'No vendemos tu información. Tovrik no tiene publicidad y no te rastrea en otras apps ni en otros sitios web.',
    deviceTitle: 'Datos y permisos en tu dispositivo',
    deviceBody:
      'Para que puedas entrenar sin conexión, Tovrik guarda en tu dispositivo tu sesión, los ajustes, la confirmación de edad, una copia de tus datos y los cambios pendientes de sincronizar. Si borras el almacenamiento de la app o del navegador, se pierden los cambios que no se hayan sincronizado.',
    permissionsBody:
      'La app del teléfono pide permiso para mostrar notificaciones del temporizador de descanso, que puedes desactivar en los ajustes del teléfono. También puede vibrar y mantener la pantalla encendida mientras entrenas. No usa la cámara, el micrófono, los contactos ni tu ubicación GPS.',
    transferTitle: 'Lugar de almacenamiento, transferencias y seguridad',
    transferBody:
      'Tus datos de entrenamiento se guardan en tus dispositivos y en nuestro servidor. Google puede tratar la información de inicio de sesión fuera de la UE/EEE, también en Estados Unidos, con las garantías de sus condiciones de tratamiento de datos, como las cláusulas contractuales tipo de la UE. Escríbenos si quieres saber más sobre dónde se guardan tus datos.',
    securityBody:
      'Los datos viajan cifrados entre tu dispositivo y nuestro servidor, y otros usuarios no pueden verlos. La app no cifra la copia de tu dispositivo, así que usa un bloqueo de pantalla y cierra la sesión en los dispositivos compartidos.',
    retentionTitle: 'Cuánto tiempo se conserva la información',
    retentionBody:
      'Conservamos tus datos mientras tengas una cuenta y, después, solo tu identificador de usuario. Puedes eliminar entrenamientos y otros registros, pero las copias técnicas que se usan para sincronizar pueden permanecer hasta que elimines la cuenta. Las direcciones de la lista de pruebas se conservan hasta que nos pidas que las quitemos.',
    logsRetentionBody:
      'Conservamos como máximo los 200 informes de errores más recientes de tu cuenta, y se eliminan con ella. Los registros técnicos y las copias de seguridad de nuestros proveedores pueden permanecer un tiempo limitado después de la eliminación.',
    rightsTitle: 'Tus derechos',
    rightsBody:
      'Puedes pedir que te mostremos, corrijamos o eliminemos tu información, y recibirla en un formato legible por máquina. También puedes pedir que limitemos el tratamiento, oponerte a él o retirar un consentimiento. Casi toda la información se puede corregir y eliminar en la app; para el resto, escribe a la dirección de arriba.',
    complaintBody:
      'Si crees que tratamos tu información de forma ilegal, puedes reclamar ante la autoridad de protección de datos del lugar donde vives. En Noruega es Datatilsynet.',
    childrenTitle: 'Menores',
    childrenBody:
      'Debes tener al menos {minimumAge} años para crear o usar una cuenta de Tovrik. Si crees que alguien más joven tiene una cuenta, escríbenos para que podamos eliminarla.',
    changesTitle: 'Cambios en esta política',
    changesBody:
      'Actualizamos esta política cuando cambia la forma en que tratamos la información. La versión vigente está siempre en esta página, y la fecha del principio indica cuándo cambió por última vez.',
    accountDeletionLink: 'Cómo eliminar tu cuenta de Tovrik',
  },
  deletion: {
    title: 'Eliminar la cuenta de Tovrik',
    menuLabel: 'Eliminación de la cuenta',
    selfServiceTitle: 'Cómo hacerlo',
    stepSignIn: 'Inicia sesión en la app o en el sitio web con la cuenta que quieres eliminar.',
    stepProfile: 'Abre el perfil, luego «Cuenta», y elige «Eliminar cuenta».',
    stepConfirm: 'En la página de confirmación, escribe «{phrase}» y toca el botón.',
    openTovrik: 'Abrir Tovrik',
    noAccessTitle: '¿No puedes iniciar sesión?',
    noAccessBody:
      'Escríbenos desde el correo electrónico de tu cuenta y pídenos que la eliminemos. Es posible que tengamos que comprobar que la cuenta es tuya. No nos envíes nunca tu contraseña.',
    deletedTitle: 'Qué pierdes',
    timingTitle: 'Plazos y conservación',
    timingBody:
      'Tu cuenta y sus datos se eliminan de nuestra base de datos en cuanto confirmas, y se borra la copia del dispositivo que estás usando. De la cuenta solo conservamos el identificador de usuario, para que ningún otro dispositivo pueda restaurar los datos. Ese identificador puede haberse creado a partir de tu correo electrónico. En los demás dispositivos, desinstala la app o borra los datos del sitio web. Respondemos a las solicitudes por correo en el plazo de un mes.',
    logsBody:
      'Los registros técnicos y las copias de seguridad de nuestros proveedores pueden permanecer un tiempo limitado. La confirmación de edad se queda en el dispositivo hasta que borres su almacenamiento. La lista de pruebas es independiente de tu cuenta, así que escríbenos si también quieres salir de ella.',
    privacyLink: 'Leer la política de privacidad',
    deletedBody:
      'Se eliminan tu cuenta, tu perfil, tus entrenamientos, récords, medidas corporales, notas, programas, entrenamientos guardados, ejercicios propios, lugares de entrenamiento e informes de errores. No se puede deshacer.',
  },
} as const satisfies Translation<typeof english>
