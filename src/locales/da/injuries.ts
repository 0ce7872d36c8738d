import type { injuries as english } from '../en/injuries'
import type { Translation } from '../message-types'

export const injuries = {
  homeTitle: 'Muskelskavanker',
  homeRestRemainingOne: 'Området holdes ude af automatiske forslag i mindst 1 time mere',
  homeRestRemainingMany: 'Området holdes ude af automatiske forslag i mindst {count} timer mere',
  openDetails: 'Åbn muskelskavanker',
  toolBody: 'Hold styr på områder, der bør hvile.',
  screenTitle: 'Muskelskavanker',
  screenSubtitle: 'Log og følg op på ømhed og smerter',
  noActiveCount: 'Ingen muskelskavanker',
  activeHelp:
    'Så længe et område har fuld hvile, holder Tovrik de øvelser, der belaster det, ude af automatiske forslag.',
  restMinimumHelp:
    'Hviletiden er den korteste tid, Tovrik holder forslag tilbage, ikke et skøn over, hvornår du er klar igen.',
  infoAction: 'Læs om ømhed og smerter',
  infoTitle: 'Ømhed, smerter og vejen tilbage til træning',
  domsGuideTitle: 'Øm eller skadet?',
  domsGuideNormalLabel: 'Almindelig ømhed:',
  domsGuideNormalBody:
    'En stiv og øm fornemmelse i hele musklen, der kommer en dag eller to efter træning. Den letter ofte, når du bevæger dig, og går over på få dage.',
  domsGuideSharpLabel: 'Skarp smerte:',
  domsGuideSharpBody:
    'En pludselig eller stikkende smerte ét sted, eller smerte, der tager til med belastning, kan være en skade. Stop øvelsen, og lad området hvile.',
  medicalWarningTitle: 'Hvornår du bør søge læge',
  medicalWarningIntro: 'Kontakt hurtigt en læge, hvis du har:',
  medicalWarningSeverePain:
    'Kraftige eller tiltagende smerter, eller så ondt, at du ikke kan bruge området som normalt',
  medicalWarningSwelling: 'Tydelig hævelse, blå mærker eller en synlig ændring i formen',
  medicalWarningTorn: 'Mærket et smæld, eller at noget sprang, eller pludselig mistet kraft',
  medicalWarningNeurological: 'Følelsesløshed, prikken eller smerter, der stråler ud i en arm eller et ben',
  medicalDisclaimer:
    'Tovrik er ikke medicinsk udstyr. Appen stiller ikke diagnoser, behandler ikke skader og erstatter ikke råd fra sundhedspersonale.',
  rebuildGuideTitle: 'Byg gradvist op igen',
  rebuildGuideIntro:
    'Når du kan bevæge dig som normalt uden smerter, så tag ét trin ad gangen. Gå et trin tilbage, hvis smerten vender tilbage.',
  rebuildGuideGentleLabel: 'Rolig bevægelse:',
  rebuildGuideGentleBody: 'Bevæg området uden belastning og kun så langt, det føles behageligt.',
  rebuildGuideIsometricLabel: 'Statiske hold:',
  rebuildGuideIsometricBody:
    'Spænd musklen mod let modstand uden at bevæge leddet. Hold kort, og træk vejret som normalt.',
  rebuildGuideEccentricLabel: 'Langsom sænkning:',
  rebuildGuideEccentricBody:
    'Sænk en let vægt langsomt og med kontrol. Læg først mere på, når området også føles godt dagen efter.',
  addPopupTitle: 'Tilføj muskelskavank',
  addPopupBody:
    'Vælg den muskelgruppe, der har brug for hvile. Tovrik holder den ude af automatiske forslag, indtil du tillader dem igen.',
  muscleGroupLabel: 'Muskelgruppe',
  noteLabel: 'Note',
  notePlaceholder: 'Dine noter',
  addAction: 'Tilføj muskelskavank',
  unknownArea: 'Ukendt område',
  multiAreaTitle: '{first} + {count} mere',
  registered: 'Registreret',
  registeredAtRelative: 'Registreret {date} · {relative}',
  today: 'I dag',
  yesterday: 'I går',
  markResolved: 'Fjern og slet',
  markReload: 'Tillad forsigtige forslag',
  markRest: 'Giv området fuld hvile igen',
  earlyReloadTitle: 'Tillad forslag allerede nu?',
  earlyReloadBody:
    'Tovriks sikkerhedsgrænse holder området ude af forslag i mindst {duration} mere. Tillad kun forsigtige forslag, hvis du kan bevæge det uden smerter.',
  earlyResolveTitle: 'Fjern og slet nu?',
  earlyResolveBody:
    'Tovriks sikkerhedsgrænse holder området ude af forslag i mindst {duration} mere. Fjerner du skavanken nu, bliver den slettet, og området kan foreslås som normalt.',
  restDurationOneHour: '1 time',
  restDurationHours: '{count} timer',
  restDurationOneDay: '1 dag',
  restDurationDays: '{count} dage',
  restDurationOneWeek: '1 uge',
  restDurationWeeks: '{count} uger',
  restDurationOneMonth: '1 måned',
  restDurationMonths: '{count} måneder',
  restDurationOneYear: '1 år',
  restDurationYears: '{count} år',
  restRecommendationRemaining: 'Området holdes ude af automatiske forslag i {duration}',
  restRecommendationRegisteredFor: 'Registreret i {duration}',
  alreadyRegistered: 'Registreret',
  duplicateMuscleGroup: 'Muskelgruppen har allerede en aktiv muskelskavank.',
  healthConsentLabel:
    'Jeg giver udtrykkeligt samtykke til, at Tovrik gemmer denne muskelskavank som en helbredsoplysning og bruger den til at tilpasse mine forslag. Jeg kan til enhver tid trække mit samtykke tilbage med “Fjern og slet”.',
  healthConsentPrivacyLink: 'Læs privatlivspolitikken.',
  statusInfoAction: 'Forklar {status}',
  loadFailed: 'Muskelskavankerne kunne ikke indlæses.',
  saveFailed: 'Ændringen kunne ikke gemmes.',
  phaseRest: 'Fuld hvile',
  phaseReload: 'Forsigtige forslag',
} as const satisfies Translation<typeof english>
