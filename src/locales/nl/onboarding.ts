import type { onboarding as english } from '../en/onboarding'
import type { Translation } from '../message-types'

export const onboarding = {
  common: {
    next: 'Volgende',
    saveError: 'Kan je profiel niet opslaan. Probeer het opnieuw.',
  },
  bodyweight: {
    videoTitle: 'Waarom we naar je gewicht vragen',
    explainAction: 'Waarom vragen we dit?',
  },
  weightUnit: {
    title: 'Welke gewichtseenheid gebruik je het liefst?',
    subtitle: 'Tovrik gebruikt dit als hoofdeenheid in de app.',
    kg: 'Kilogrammen',
    lb: 'Ponden',
    equipmentTitle: 'Tovrik rekent het voor je om',
    equipmentBodyKg:
      'Staat er lb op de apparatuur? Dan geeft Tovrik suggesties voor belasting in lb en zie je ook wat dat in kg is. Je hoeft niets zelf om te rekenen.',
    equipmentBodyLb:
      'Staat er kg op de apparatuur? Dan geeft Tovrik suggesties voor belasting in kg en zie je ook wat dat in lb is. Je hoeft niets zelf om te rekenen.',
  },
  equipmentProfile: {
    title: 'Geef je trainingslocatie een naam',
    equipmentCanChangeLater: 'Je kunt later apparatuur op deze locatie toevoegen of weghalen.',
    nameLabel: 'Naam van de trainingslocatie',
    namePlaceholder: 'Bijvoorbeeld Mijn sportschool',
    fullGymName: 'Mijn sportschool',
    smallGymName: 'Mijn kleine sportschool',
    homeGymName: 'Mijn thuisgym',
    freeWeightsName: 'Mijn vrije gewichten',
    bodyweightName: 'Alleen lichaamsgewicht',
    customName: 'Mijn apparatuur',
    moreProfilesTitle: 'Train je op meer dan één plek?',
    moreProfilesBody:
      'Je kunt later meer trainingslocaties maken, bijvoorbeeld één voor thuis en één voor de sportschool. Tovrik stelt dan oefeningen voor die passen bij de apparatuur op elke locatie.',
  },
  sexStep: {
    visualTitle: 'Visuele stijl',
    maleAlt: 'Tovrik-man',
    femaleAlt: 'Tovrik-vrouw',
  },
  aboutYou: {
    male: 'Mannelijk figuur',
    female: 'Vrouwelijk figuur',
  },
  welcome: {
    description: 'Registreer je trainingen. Krijg feedback. Word sterker.',
    title: 'Hallo!\nWelkom bij Tovrik',
    titleWithName: 'Hallo {name}!\nWelkom bij Tovrik',
    body: 'Tovrik past je training aan jou aan. Voor goede suggesties moet de app iets weten over je ervaring en de apparatuur die je hebt.',
    nextButton: 'App instellen',
    eyebrow: 'Dagboek voor krachttraining',
    sneakPeek: 'Neem alvast een kijkje',
    previewHome: 'Bekijk de training van vandaag en de status van je spieren.',
    previewExercise: 'Bekijk opwarmsets, werksets en doelen per oefening.',
    previewRest: 'Houd je rust tussen de sets bij.',
    previewMuscleStimulusTitle: 'Spierprikkel',
    previewMuscleStimulus:
      'Zie hoeveel prikkel elke spiergroep heeft gekregen, vergeleken met de aanbevolen hoeveelheid.',
    previewProgress: 'Volg je voortgang en bekijk je persoonlijke records.',
    previewWeight: 'Kies het gewicht dat je gaat tillen.',
    previewNavigation: 'Veeg, of tik op de zijkanten om te bladeren.',
    intro:
      'Registreer krachttrainingen, volg je voortgang en krijg suggesties voor gewicht en herhalingen. Volg een programma of train vrij.',
  },
  experience: {
    title: 'Hoeveel heb je getraind?',
    subtitle:
      'Tovrik gebruikt je ervaring om passende oefeningen te kiezen en het trainingsvolume en de programmasuggesties op je niveau af te stemmen.',
    beginner: 'Beginner',
    beginnerDesc: 'Je traint korter dan zes maanden.',
    intermediate: 'Gemiddeld',
    intermediateDesc: 'Je traint al zes maanden tot twee jaar regelmatig.',
    advanced: 'Gevorderd',
    advancedDesc: 'Je traint al langer dan twee jaar regelmatig.',
  },
  nextAction: {
    title: 'De basis staat klaar!',
    titleWithName: 'De basis staat klaar, {name}!',
    prompt: 'Dit raden we je nu aan:',
    startNowTitle: 'Je kunt ook meteen een training starten',
    startNowBody: 'Begin nu met registreren en vul je profiel later aan.',
    personalizeTitle: 'Laat Tovrik je leren kennen',
    personalizeBody:
      'Hoe meer we over je weten, hoe beter we oefeningen, belasting en herstel op jou kunnen afstemmen.',
    titlePrefix: 'Niet zomaar registreren.',
    titleHighlight: 'Tillen met een doel.',
    trainYourWayTitle: 'Train op jouw manier.',
    trainYourWayBody:
      'Volg een programma, wissel van oefening of train vrij. Tovrik begeleidt je op basis van wat je echt doet.',
    knowWhenEnoughTitle: 'Weet wanneer je genoeg hebt gedaan.',
    knowWhenEnoughBody:
      'Volg het werk van elke spier en zie wanneer je de aanbevolen hoeveelheid voor je training hebt bereikt.',
    knowWhatsNextTitle: 'Weet wat je de volgende keer doet.',
    knowWhatsNextBody: 'Je trainingsgeschiedenis wordt omgezet in suggesties voor gewicht, herhalingen en progressie.',
    startJourney: 'Aan de slag',
  },
  equipment: {
    title: 'Welke apparatuur heb je meestal tot je beschikking?',
    subtitle:
      'Kies de trainingslocatie die het meest op die van jou lijkt. Dan kan Tovrik oefeningen en belasting voorstellen die passen bij waar je traint.',
    customTitle: 'Zelf apparatuur kiezen',
    selectedCount: 'Gekozen soorten apparatuur: {count}',
    customize: 'Bekijken en aanpassen',
    additionalEquipmentTitle: 'Meer en speciale apparatuur',
    chooseAtLeastOne: 'Kies minstens één optie.',
    nextButton: 'Volgende',
  },
  completion: {
    male: 'Man',
    female: 'Vrouw',
    beginner: 'Beginner',
    intermediate: 'Gemiddeld',
    advanced: 'Gevorderd',
  },
  skip: 'Overslaan',
  back: 'Terug',
  rirScale: {
    body: 'RIR (herhalingen in reserve) is het aantal herhalingen dat je nog met goede techniek had kunnen doen toen je de set beëindigde. Deed je er 8 en had je er 10 gekund, dan is je RIR 2. Bij RIR 0 had je geen herhalingen meer over. Kun je het niet inschatten, kies dan ‘Help me schatten’.',
  },
} as const satisfies Translation<typeof english>
