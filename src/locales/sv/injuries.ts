import type { injuries as english } from '../en/injuries'
import type { Translation } from '../message-types'

export const injuries = {
  homeTitle: 'Muskelproblem',
  homeRestRemainingOne: 'Området lämnas utanför automatiska förslag i minst 1 timme till',
  homeRestRemainingMany: 'Området lämnas utanför automatiska förslag i minst {count} timmar till',
  openDetails: 'Öppna muskelproblem',
  toolBody: 'Håll koll på områden som behöver vila.',
  screenTitle: 'Muskelproblem',
  screenSubtitle: 'Logga och hantera besvär',
  noActiveCount: 'Inga muskelproblem',
  activeHelp: 'Så länge ett område har full vila håller Tovrik övningar som belastar det utanför automatiska förslag.',
  restMinimumHelp:
    'Vilotiden är den kortaste tid som Tovrik väntar med förslag, inte en uppskattning av hur lång tid läkningen tar.',
  infoAction: 'Läs om ömhet och smärta',
  infoTitle: 'Ömhet, smärta och vägen tillbaka till träningen',
  domsGuideTitle: 'Öm eller skadad?',
  domsGuideNormalLabel: 'Vanlig ömhet:',
  domsGuideNormalBody:
    'En dov, stel känsla i hela muskeln som kommer en dag eller två efter träningen. Den släpper ofta när du rör på dig och går över inom några dagar.',
  domsGuideSharpLabel: 'Skarp smärta:',
  domsGuideSharpBody:
    'Plötslig eller huggande smärta på en punkt, eller smärta som ökar med belastningen, kan vara en skada. Avbryt övningen och låt området vila.',
  medicalWarningTitle: 'När man bör söka vård',
  medicalWarningIntro: 'Kontakta läkare snarast om du har:',
  medicalWarningSeverePain:
    'Svår smärta eller smärta som blir värre, eller som hindrar dig från att använda området som vanligt',
  medicalWarningSwelling: 'Tydlig svullnad, blåmärken eller synligt förändrad form',
  medicalWarningTorn: 'Känt att något small till eller gick av, eller plötsligt tappat styrka',
  medicalWarningNeurological: 'Domningar, stickningar eller smärta som strålar ut i en arm eller ett ben',
  medicalDisclaimer:
    'Tovrik är ingen medicinteknisk produkt. Appen ställer inga diagnoser, behandlar inga skador och ersätter inte råd från vårdpersonal.',
  rebuildGuideTitle: 'Bygg upp dig stegvis',
  rebuildGuideIntro:
    'När du kan röra dig i vardagen utan smärta tar du ett steg i taget. Gå tillbaka ett steg om smärtan återkommer.',
  rebuildGuideGentleLabel: 'Lugna rörelser:',
  rebuildGuideGentleBody: 'Rör området utan belastning, bara så långt det känns bra.',
  rebuildGuideIsometricLabel: 'Statiska håll:',
  rebuildGuideIsometricBody:
    'Spänn muskeln mot ett lätt motstånd utan att röra leden. Håll en kort stund och fortsätt andas.',
  rebuildGuideEccentricLabel: 'Långsam sänkning:',
  rebuildGuideEccentricBody:
    'Sänk en lätt vikt långsamt och kontrollerat. Öka belastningen först när området känns bra även dagen efter.',
  addPopupTitle: 'Lägg till muskelproblem',
  addPopupBody:
    'Välj muskelgruppen som behöver vila. Tovrik håller den utanför automatiska förslag tills du tillåter dem igen.',
  muscleGroupLabel: 'Muskelgrupp',
  noteLabel: 'Anteckning',
  notePlaceholder: 'Dina anteckningar',
  addAction: 'Lägg till muskelproblem',
  unknownArea: 'Okänt område',
  multiAreaTitle: '{first} + {count} till',
  registered: 'Registrerat',
  registeredAtRelative: 'Registrerat {date} · {relative}',
  today: 'I dag',
  yesterday: 'I går',
  markResolved: 'Ta bort och radera',
  markReload: 'Tillåt försiktiga förslag',
  markRest: 'Ge området full vila igen',
  earlyReloadTitle: 'Tillåta förslag redan nu?',
  earlyReloadBody:
    'Tovriks säkerhetsgräns håller området utanför förslagen i minst {duration} till. Tillåt försiktiga förslag bara om du kan röra det utan smärta.',
  earlyResolveTitle: 'Ta bort och radera nu?',
  earlyResolveBody:
    'Tovriks säkerhetsgräns håller området utanför förslagen i minst {duration} till. Om du tar bort problemet nu raderas det, och området kan föreslås som vanligt.',
  restDurationOneHour: '1 timme',
  restDurationHours: '{count} timmar',
  restDurationOneDay: '1 dag',
  restDurationDays: '{count} dagar',
  restDurationOneWeek: '1 vecka',
  restDurationWeeks: '{count} veckor',
  restDurationOneMonth: '1 månad',
  restDurationMonths: '{count} månader',
  restDurationOneYear: '1 år',
  restDurationYears: '{count} år',
  restRecommendationRemaining: 'Området lämnas utanför automatiska förslag i {duration} till',
  restRecommendationRegisteredFor: 'Registrerat för {duration} sedan',
  alreadyRegistered: 'Registrerad',
  duplicateMuscleGroup: 'Den här muskelgruppen har redan ett aktivt muskelproblem.',
  healthConsentLabel:
    'Jag ger mitt uttryckliga samtycke till att Tovrik sparar det här muskelproblemet som en hälsouppgift och använder det för att anpassa mina förslag. Jag kan när som helst återkalla samtycket med ”Ta bort och radera”.',
  healthConsentPrivacyLink: 'Läs integritetspolicyn.',
  statusInfoAction: 'Förklara {status}',
  loadFailed: 'Kunde inte ladda muskelproblemen.',
  saveFailed: 'Kunde inte spara ändringen.',
  phaseRest: 'Full vila',
  phaseReload: 'Försiktiga förslag',
} as const satisfies Translation<typeof english>
