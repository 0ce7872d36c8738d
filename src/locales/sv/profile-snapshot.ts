import type { profileSnapshot as english } from '../en/profile-snapshot'
import type { Translation } from '../message-types'

export const profileSnapshot = {
  title: 'Profil och inställningar',
  notSet: 'Inte angett',
  profileTable: {
    defaultFreeTrainingMode: 'Standard för fria pass',
    defaultFreeTrainingModeReason:
      'Används för nya fria styrkepass. Program och sparade träningspass följer sin plan. Träningspass som redan har börjat behåller sitt val.',
    bodyVariant: 'Kroppsfigur',
    birthYear: 'Födelseår',
    experienceLevel: 'Träningsnivå',
    preferredWeightUnit: 'Föredragen viktenhet',
    weightDisplayMode: 'Viktloggning',
    weightDisplayPerItem: 'Per styck',
    weightDisplayTotal: 'Sammanlagd vikt',
    weightDisplayModeBody:
      'Välj om du vill logga vikten per styck eller den sammanlagda vikten när du använder två hantlar eller flera vikter samtidigt.',
    prioritizedMuscleGroups: 'Prioriterade muskelgrupper',
    prioritizedMuscleGroupsNone: 'Ingen prioritering vald',
    prioritizedMuscleGroupsBody:
      'Välj musklerna du vill fokusera på. Du kan låta alla vara omarkerade.\n\nValda muskler prioriteras extra när du skapar nya träningspass och program. Dagens pass föreslår då bara övningar som tränar minst en av dem, om inte de musklerna behöver vila.',
    prioritizedMuscleGroupsReason:
      'Påverkar förslag i sparade träningspass, program och Dagens pass. Du kan fortfarande välja andra muskler i sparade träningspass och program.',
    height: 'Längd',
    languageReason: 'Styr språket i menyer och vägledning.',
    drillLanguageReason: 'Styr språket i övningarnas namn, beskrivningar och instruktioner.',
    themeReason: 'Styr om Tovrik är ljust eller mörkt, eller följer enhetens inställning.',
    bodyVariantReason: 'Styr vilken kroppsfigur och vilka bildvarianter som visas i appen.',
    birthYearReason: 'Används för gränserna i återhämtningen och påverkar hur skonsamma programförslagen ska vara.',
    experienceLevelReason: 'Används för att anpassa övningsförslag och hur mycket stimulans som räcker för din nivå.',
    preferredWeightUnitReason:
      'Används som huvudenhet för förslag och vanliga viktvärden. Utrustning i en annan enhet visar båda värdena och sparas i utrustningens enhet.',
    weightDisplayModeReason:
      'Styr hur Tovrik visar och loggar vikten när du använder flera vikter samtidigt, oavsett vilken träningsplats du använder.',
    heightReason: 'Används tillsammans med kroppsvikten för att visa ditt BMI.',
    editBodyVariant: 'Redigera kroppsfigur',
    editBirthYear: 'Redigera födelseår',
    editExperienceLevel: 'Redigera träningsnivå',
    editPreferredWeightUnit: 'Redigera föredragen viktenhet',
    editWeightDisplayMode: 'Redigera viktloggning',
    editPrioritizedMuscleGroups: 'Redigera prioriterade muskelgrupper',
    editHeight: 'Redigera längd',
    editLanguage: 'Redigera appspråk',
    editDrillLanguage: 'Redigera språk för övningsnamn',
    editTheme: 'Redigera utseende',
  },
  groups: { training: 'Din träning', personal: 'Om dig', app: 'Appinställningar', account: 'Konto' },
  categoryDescriptions: {
    training: 'Erfarenhet, prioriteringar och viktloggning',
    personal: 'Kroppsfigur, födelseår och längd',
    app: 'Språk och utseende',
    account: 'Logga ut och ta bort konto',
  },
} as const satisfies Translation<typeof english>
