import type { injuries as english } from '../en/injuries'
import type { Translation } from '../message-types'

export const injuries = {
  homeTitle: 'Spierproblemen',
  homeRestRemainingOne: 'Dit gebied blijft nog minstens één uur buiten automatische suggesties',
  homeRestRemainingMany: 'Dit gebied blijft nog minstens {count} uur buiten automatische suggesties',
  openDetails: 'Spierproblemen openen',
  toolBody: 'Houd bij welke gebieden rust nodig hebben.',
  screenTitle: 'Spierproblemen',
  screenSubtitle: 'Klachten registreren en beheren',
  noActiveCount: 'Geen spierproblemen',
  activeHelp:
    'Zolang een gebied volledige rust heeft, laat Tovrik oefeningen die het belasten weg uit automatische suggesties.',
  restMinimumHelp:
    'De rusttijd is de kortste tijd dat Tovrik geen suggesties geeft, en geen schatting van hoelang je herstel duurt.',
  infoAction: 'Lees over spierpijn en blessures',
  infoTitle: 'Spierpijn, blessures en weer gaan trainen',
  domsGuideTitle: 'Spierpijn of een blessure?',
  domsGuideNormalLabel: 'Gewone spierpijn:',
  domsGuideNormalBody:
    'Een zeurend, stijf gevoel in de hele spier dat een of twee dagen na het trainen opkomt. Het wordt vaak minder als je beweegt en is na een paar dagen weg.',
  domsGuideSharpLabel: 'Scherpe pijn:',
  domsGuideSharpBody:
    'Plotselinge of stekende pijn op één plek, of pijn die erger wordt als je belast, kan een blessure zijn. Stop met de oefening en geef het gebied rust.',
  medicalWarningTitle: 'Wanneer je naar een arts gaat',
  medicalWarningIntro: 'Neem snel contact op met een arts bij:',
  medicalWarningSeverePain: 'Hevige of toenemende pijn, of pijn waardoor je het gebied niet normaal kunt gebruiken',
  medicalWarningSwelling: 'Duidelijke zwelling, blauwe plekken of een zichtbaar andere vorm',
  medicalWarningTorn: 'Het gevoel dat er iets knapte of scheurde, of plotseling krachtverlies',
  medicalWarningNeurological: 'Een doof gevoel, tintelingen of pijn die uitstraalt naar een arm of been',
  medicalDisclaimer:
    'Tovrik is geen medisch hulpmiddel. De app stelt geen diagnose, behandelt geen blessures en vervangt geen advies van een zorgverlener.',
  rebuildGuideTitle: 'Bouw het rustig weer op',
  rebuildGuideIntro:
    'Kun je je in het dagelijks leven zonder pijn bewegen, zet dan één stap tegelijk. Ga een stap terug als de pijn terugkomt.',
  rebuildGuideGentleLabel: 'Rustig bewegen:',
  rebuildGuideGentleBody: 'Beweeg het gebied zonder belasting, en alleen zo ver als het prettig voelt.',
  rebuildGuideIsometricLabel: 'Statisch aanspannen:',
  rebuildGuideIsometricBody:
    'Span de spier aan tegen lichte weerstand zonder het gewricht te bewegen. Houd dat kort vast en adem door.',
  rebuildGuideEccentricLabel: 'Langzaam laten zakken:',
  rebuildGuideEccentricBody:
    'Laat een licht gewicht langzaam en gecontroleerd zakken. Ga pas omhoog in gewicht als het gebied ook de dag erna goed voelt.',
  addPopupTitle: 'Spierprobleem toevoegen',
  addPopupBody:
    'Kies de spiergroep die rust nodig heeft. Tovrik houdt die buiten automatische suggesties tot jij de spiergroep weer toestaat.',
  muscleGroupLabel: 'Spiergroep',
  noteLabel: 'Notitie',
  notePlaceholder: 'Jouw notitie',
  addAction: 'Spierprobleem toevoegen',
  unknownArea: 'Onbekend gebied',
  multiAreaTitle: '{first} + nog {count}',
  registered: 'Geregistreerd',
  registeredAtRelative: 'Geregistreerd {date} · {relative}',
  today: 'Vandaag',
  yesterday: 'Gisteren',
  markResolved: 'Wissen en verwijderen',
  markReload: 'Voorzichtige suggesties toestaan',
  markRest: 'Gebied weer volledige rust geven',
  earlyReloadTitle: 'Nu al suggesties toestaan?',
  earlyReloadBody:
    'De veiligheidsgrens van Tovrik houdt dit gebied nog minstens {duration} buiten suggesties. Sta voorzichtige suggesties alleen toe als je het zonder pijn kunt bewegen.',
  earlyResolveTitle: 'Nu wissen en verwijderen?',
  earlyResolveBody:
    'De veiligheidsgrens van Tovrik houdt dit gebied nog minstens {duration} buiten suggesties. Als je het spierprobleem nu wist, wordt het verwijderd en kan het gebied weer gewoon worden voorgesteld.',
  restDurationOneHour: '1 uur',
  restDurationHours: '{count} uur',
  restDurationOneDay: '1 dag',
  restDurationDays: '{count} dagen',
  restDurationOneWeek: '1 week',
  restDurationWeeks: '{count} weken',
  restDurationOneMonth: '1 maand',
  restDurationMonths: '{count} maanden',
  restDurationOneYear: '1 jaar',
  restDurationYears: '{count} jaar',
  restRecommendationRemaining: 'Dit gebied blijft nog {duration} buiten automatische suggesties',
  restRecommendationRegisteredFor: 'Al {duration} geregistreerd',
  alreadyRegistered: 'Geregistreerd',
  duplicateMuscleGroup: 'Deze spiergroep heeft al een actief spierprobleem.',
  healthConsentLabel:
    'Ik geef uitdrukkelijk toestemming dat Tovrik dit spierprobleem als gezondheidsgegeven bewaart en gebruikt om mijn suggesties aan te passen. Ik kan mijn toestemming altijd intrekken met ‘Wissen en verwijderen’.',
  healthConsentPrivacyLink: 'Lees het privacybeleid.',
  statusInfoAction: 'Uitleg bij {status}',
  loadFailed: 'Kan spierproblemen niet laden.',
  saveFailed: 'Kan de wijziging niet opslaan.',
  phaseRest: 'Volledige rust',
  phaseReload: 'Voorzichtige suggesties',
} as const satisfies Translation<typeof english>
