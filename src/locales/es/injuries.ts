import type { injuries as english } from '../en/injuries'
import type { Translation } from '../message-types'

export const injuries = {
  homeTitle: 'Molestias musculares',
  homeRestRemainingOne: 'Esta zona queda fuera de las sugerencias automáticas al menos 1 hora más',
  homeRestRemainingMany: 'Esta zona queda fuera de las sugerencias automáticas al menos {count} horas más',
  openDetails: 'Abrir molestias musculares',
  toolBody: 'Controla las zonas que necesitan reposo.',
  screenTitle: 'Molestias musculares',
  screenSubtitle: 'Registra y controla tus molestias',
  noActiveCount: 'Sin molestias musculares',
  activeHelp:
    'Mientras una zona está en reposo total, Tovrik no incluye en las sugerencias automáticas los ejercicios que la cargan.',
  restMinimumHelp:
    'El tiempo de reposo es el mínimo durante el que Tovrik retiene las sugerencias, no una estimación de lo que tardarás en curarte.',
  infoAction: 'Leer sobre el dolor muscular',
  infoTitle: 'Dolor muscular, lesiones y vuelta al entrenamiento',
  domsGuideTitle: '¿Dolor normal o lesión?',
  domsGuideNormalLabel: 'Dolor muscular normal:',
  domsGuideNormalBody:
    'Una sensación sorda y de rigidez en todo el músculo que aparece uno o dos días después de entrenar. Suele aliviarse con el movimiento y pasa en unos días.',
  domsGuideSharpLabel: 'Dolor agudo:',
  domsGuideSharpBody:
    'Un dolor repentino o punzante en un punto, o que aumenta con la carga, puede ser una lesión. Deja el ejercicio y que la zona repose.',
  medicalWarningTitle: 'Cuándo acudir al médico',
  medicalWarningIntro: 'Consulta pronto con un médico si tienes:',
  medicalWarningSeverePain: 'Dolor intenso o que empeora, o que te impide usar la zona con normalidad',
  medicalWarningSwelling: 'Hinchazón marcada, moretones o un cambio de forma visible',
  medicalWarningTorn: 'Un chasquido o un desgarro, o una pérdida repentina de fuerza',
  medicalWarningNeurological: 'Entumecimiento, hormigueo o dolor que se extiende a un brazo o una pierna',
  medicalDisclaimer:
    'Tovrik no es un dispositivo médico. No diagnostica ni trata lesiones y no sustituye el consejo de un profesional de la salud.',
  rebuildGuideTitle: 'Vuelve poco a poco',
  rebuildGuideIntro:
    'Cuando puedas moverte sin dolor en el día a día, avanza paso a paso. Si el dolor vuelve, retrocede un paso.',
  rebuildGuideGentleLabel: 'Movimiento suave:',
  rebuildGuideGentleBody: 'Mueve la zona sin carga, solo hasta donde resulte cómodo.',
  rebuildGuideIsometricLabel: 'Contracciones estáticas:',
  rebuildGuideIsometricBody:
    'Tensa el músculo contra una resistencia ligera sin mover la articulación. Aguanta poco tiempo y sigue respirando.',
  rebuildGuideEccentricLabel: 'Bajada lenta:',
  rebuildGuideEccentricBody:
    'Baja un peso ligero despacio y con control. Aumenta la carga solo si la zona también está bien al día siguiente.',
  addPopupTitle: 'Añadir molestia muscular',
  addPopupBody:
    'Elige el grupo muscular que necesita reposo. Tovrik lo deja fuera de las sugerencias automáticas hasta que vuelvas a permitirlas.',
  muscleGroupLabel: 'Grupo muscular',
  noteLabel: 'Nota',
  notePlaceholder: 'Tus notas',
  addAction: 'Añadir molestia muscular',
  unknownArea: 'Zona desconocida',
  multiAreaTitle: '{first} + {count} más',
  registered: 'Registrada',
  registeredAtRelative: 'Registrada: {date} · {relative}',
  today: 'Hoy',
  yesterday: 'Ayer',
  markResolved: 'Quitar y eliminar',
  markReload: 'Permitir sugerencias prudentes',
  markRest: 'Volver al reposo total',
  earlyReloadTitle: '¿Permitir ya las sugerencias?',
  earlyReloadBody:
    'El límite de seguridad de Tovrik deja esta zona fuera de las sugerencias al menos {duration} más. Permite las sugerencias prudentes solo si puedes moverla sin dolor.',
  earlyResolveTitle: '¿Quitar y eliminar ya?',
  earlyResolveBody:
    'El límite de seguridad de Tovrik deja esta zona fuera de las sugerencias al menos {duration} más. Si quitas ahora la molestia, se elimina y la zona puede volver a sugerirse como siempre.',
  restDurationOneHour: '1 hora',
  restDurationHours: '{count} horas',
  restDurationOneDay: '1 día',
  restDurationDays: '{count} días',
  restDurationOneWeek: '1 semana',
  restDurationWeeks: '{count} semanas',
  restDurationOneMonth: '1 mes',
  restDurationMonths: '{count} meses',
  restDurationOneYear: '1 año',
  restDurationYears: '{count} años',
  restRecommendationRemaining: 'Esta zona queda fuera de las sugerencias automáticas durante {duration}',
  restRecommendationRegisteredFor: 'Registrada hace {duration}',
  alreadyRegistered: 'Registrada',
  duplicateMuscleGroup: 'Este grupo muscular ya tiene una molestia activa.',
  healthConsentLabel:
    'Doy mi consentimiento explícito para que Tovrik guarde esta molestia muscular como información de salud y la use para adaptar mis sugerencias. Puedo retirarlo en cualquier momento con «Quitar y eliminar».',
  healthConsentPrivacyLink: 'Leer la política de privacidad.',
  statusInfoAction: 'Explicar: {status}',
  loadFailed: 'No se pudieron cargar las molestias musculares.',
  saveFailed: 'No se pudo guardar el cambio.',
  phaseRest: 'Reposo total',
  phaseReload: 'Sugerencias prudentes',
} as const satisfies Translation<typeof english>
