import type { onboarding as english } from '../en/onboarding'
import type { Translation } from '../message-types'

export const onboarding = {
  common: {
    next: 'Næste',
    saveError: 'Din profil kunne ikke gemmes. Prøv igen.',
  },
  bodyweight: {
    videoTitle: 'Derfor spørger vi om din vægt',
    explainAction: 'Hvorfor spørger vi?',
  },
  weightUnit: {
    title: 'Hvilken vægtenhed vil du bruge?',
    subtitle: 'Tovrik bruger den som hovedenhed i appen.',
    kg: 'Kilo',
    lb: 'Pund',
    equipmentTitle: 'Tovrik regner om for dig',
    equipmentBodyKg:
      'Er udstyret mærket i lb, giver Tovrik dig vægtforslag i lb og viser også, hvad det svarer til i kg. Du behøver ikke regne om selv.',
    equipmentBodyLb:
      'Er udstyret mærket i kg, giver Tovrik dig vægtforslag i kg og viser også, hvad det svarer til i lb. Du behøver ikke regne om selv.',
  },
  equipmentProfile: {
    title: 'Giv dit træningssted et navn',
    equipmentCanChangeLater: 'Du kan tilføje eller fjerne udstyr på stedet senere.',
    nameLabel: 'Træningsstedets navn',
    namePlaceholder: 'F.eks. Fitnesscentret',
    fullGymName: 'Mit fitnesscenter',
    smallGymName: 'Mit træningsrum',
    homeGymName: 'Mit hjemmegym',
    freeWeightsName: 'Mine frie vægte',
    bodyweightName: 'Kun kropsvægt',
    customName: 'Mit udstyr',
    moreProfilesTitle: 'Træner du flere steder?',
    moreProfilesBody:
      'Du kan oprette flere træningssteder senere, f.eks. ét derhjemme og ét i fitnesscentret. Så foreslår Tovrik øvelser, der passer til udstyret hvert sted.',
  },
  sexStep: {
    visualTitle: 'Vælg din figur',
    maleAlt: 'Tovrik-mand',
    femaleAlt: 'Tovrik-kvinde',
  },
  aboutYou: {
    male: 'Mandlig figur',
    female: 'Kvindelig figur',
  },
  welcome: {
    description: 'Log din træning. Få feedback. Bliv stærkere.',
    title: 'Hej!\nVelkommen til Tovrik',
    titleWithName: 'Hej {name}!\nVelkommen til Tovrik',
    body: 'Tovrik tilpasser træningen til dig. For at give gode forslag skal appen vide lidt om din erfaring og det udstyr, du har adgang til.',
    nextButton: 'Kom i gang',
    eyebrow: 'Dagbog til styrketræning',
    sneakPeek: 'Tag et smugkig',
    previewHome: 'Se dagens træning, og hvordan dine muskler har det.',
    previewExercise: 'Se opvarmningssæt, arbejdssæt og mål for øvelsen.',
    previewRest: 'Hold styr på pauserne mellem sættene.',
    previewMuscleStimulusTitle: 'Muskelstimulus',
    previewMuscleStimulus: 'Se, hvor meget stimulus hver muskelgruppe har fået i forhold til den anbefalede mængde.',
    previewProgress: 'Følg din fremgang, og se dine personlige rekorder.',
    previewWeight: 'Vælg den vægt, du skal løfte.',
    previewNavigation: 'Swipe, eller tryk i siderne for at bladre.',
    intro:
      'Log din styrketræning, følg din fremgang, og få forslag til vægt og reps. Følg et program, eller træn frit.',
  },
  experience: {
    title: 'Hvor meget har du trænet?',
    subtitle:
      'Tovrik bruger din erfaring til at vælge passende øvelser og til at tilpasse træningsmængde og programforslag til dit niveau.',
    beginner: 'Begynder',
    beginnerDesc: 'Du har trænet i under et halvt år.',
    intermediate: 'Øvet',
    intermediateDesc: 'Du har trænet regelmæssigt i et halvt til to år.',
    advanced: 'Erfaren',
    advancedDesc: 'Du har trænet regelmæssigt i mere end to år.',
  },
  nextAction: {
    title: 'Det vigtigste er på plads!',
    titleWithName: 'Det vigtigste er på plads, {name}!',
    prompt: 'Det her anbefaler vi nu:',
    startNowTitle: 'Du kan også starte en træning med det samme',
    startNowBody: 'Begynd at logge nu, og gør din profil færdig senere.',
    personalizeTitle: 'Lad Tovrik lære dig at kende',
    personalizeBody: 'Jo mere vi ved om dig, jo bedre kan vi tilpasse øvelser, vægte og restitution.',
    titlePrefix: 'Nøjes ikke med at logge.',
    titleHighlight: 'Løft med et formål.',
    trainYourWayTitle: 'Træn på din måde.',
    trainYourWayBody:
      'Følg et program, skift øvelser, eller træn frit. Tovrik vejleder dig ud fra det, du faktisk laver.',
    knowWhenEnoughTitle: 'Se, hvornår det er nok.',
    knowWhenEnoughBody: 'Følg, hvor meget hver muskel arbejder, til du har nået den anbefalede mængde for træningen.',
    knowWhatsNextTitle: 'Se, hvad du skal næste gang.',
    knowWhatsNextBody: 'Din træningshistorik bliver til forslag om vægt, reps og progression.',
    startJourney: 'Kom i gang',
  },
  equipment: {
    title: 'Hvilket udstyr har du normalt adgang til?',
    subtitle:
      'Vælg det træningssted, der ligner dit mest. Så kan Tovrik foreslå øvelser og vægte, der passer til det sted, du træner.',
    customTitle: 'Vælg selv udstyr',
    selectedCount: 'Valgte udstyrsgrupper: {count}',
    customize: 'Kig igennem, og tilpas',
    additionalEquipmentTitle: 'Mere udstyr og specialudstyr',
    chooseAtLeastOne: 'Vælg mindst én mulighed.',
    nextButton: 'Næste',
  },
  completion: {
    male: 'Mand',
    female: 'Kvinde',
    beginner: 'Begynder',
    intermediate: 'Øvet',
    advanced: 'Erfaren',
  },
  skip: 'Spring over',
  back: 'Tilbage',
  rirScale: {
    body: 'RIR (reps i reserve) er, hvor mange flere reps du kunne have taget med god teknik, da du sluttede sættet. Tog du 8 reps og kunne have klaret 10, er din RIR 2. RIR 0 betyder, at du ikke havde flere tilbage. Kan du ikke vurdere det, så vælg “Hjælp mig med at vurdere”.',
  },
} as const satisfies Translation<typeof english>
