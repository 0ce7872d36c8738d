import type { onboarding as english } from '../en/onboarding'
import type { Translation } from '../message-types'

export const onboarding = {
  common: { next: 'Nästa', saveError: 'Det gick inte att spara din profil. Försök igen.' },
  bodyweight: { videoTitle: 'Varför vi frågar efter din vikt', explainAction: 'Varför frågar vi?' },
  weightUnit: {
    title: 'Vilken viktenhet föredrar du?',
    subtitle: 'Tovrik använder den som huvudenhet i appen.',
    kg: 'Kilogram',
    lb: 'Pund',
    equipmentTitle: 'Tovrik räknar om åt dig',
    equipmentBodyKg:
      'Om utrustningen är märkt i lb får du belastningsförslag i lb, och Tovrik visar också vad det motsvarar i kg. Du behöver inte räkna om själv.',
    equipmentBodyLb:
      'Om utrustningen är märkt i kg får du belastningsförslag i kg, och Tovrik visar också vad det motsvarar i lb. Du behöver inte räkna om själv.',
  },
  equipmentProfile: {
    title: 'Ge din träningsplats ett namn',
    equipmentCanChangeLater: 'Du kan lägga till eller ta bort utrustning på platsen senare.',
    nameLabel: 'Träningsplatsens namn',
    namePlaceholder: 'Till exempel Stort gym',
    fullGymName: 'Mitt gym',
    smallGymName: 'Mitt lilla gym',
    homeGymName: 'Mitt hemmagym',
    freeWeightsName: 'Mina fria vikter',
    bodyweightName: 'Bara kroppsvikt',
    customName: 'Min utrustning',
    moreProfilesTitle: 'Tränar du på fler än ett ställe?',
    moreProfilesBody:
      'Du kan skapa fler träningsplatser senare – till exempel en för hemmet och en för gymmet. Då föreslår Tovrik övningar som passar utrustningen på varje träningsplats.',
  },
  sexStep: { visualTitle: 'Välj kroppsfigur', maleAlt: 'Tovrik-man', femaleAlt: 'Tovrik-kvinna' },
  aboutYou: { male: 'Manlig figur', female: 'Kvinnlig figur' },
  welcome: {
    description: 'Logga dina träningspass. Få feedback. Bygg styrka.',
    title: 'Hej!\nVälkommen till Tovrik',
    titleWithName: 'Hej {name}!\nVälkommen till Tovrik',
    body: 'Tovrik anpassar träningen efter dig. För att kunna ge dig bra förslag behöver appen veta lite om din erfarenhet och vilken utrustning du har.',
    nextButton: 'Kom i gång',
    eyebrow: 'Loggbok för styrketräning',
    sneakPeek: 'Ta en tjuvtitt',
    previewHome: 'Se dagens träningspass och musklernas status.',
    previewExercise: 'Se uppvärmningsset, arbetsset och mål för övningen.',
    previewRest: 'Håll koll på vilan mellan seten.',
    previewMuscleStimulusTitle: 'Muskelstimulans',
    previewMuscleStimulus: 'Se hur mycket stimulans varje muskelgrupp har fått jämfört med den rekommenderade mängden.',
    previewProgress: 'Följ dina framsteg och se dina personliga rekord.',
    previewWeight: 'Välj vikten du ska lyfta.',
    previewNavigation: 'Svep eller tryck på sidorna för att bläddra.',
    intro:
      'Logga styrkepass, följ dina framsteg och få förslag på vikter och reps. Följ ett program eller träna fritt.',
  },
  experience: {
    title: 'Hur mycket har du tränat?',
    subtitle:
      'Tovrik använder din erfarenhet för att välja lämpliga övningar och anpassa träningsvolym och programförslag till din nivå.',
    beginner: 'Nybörjare',
    beginnerDesc: 'Du har tränat i mindre än sex månader.',
    intermediate: 'Medelnivå',
    intermediateDesc: 'Du har tränat regelbundet i sex månader till två år.',
    advanced: 'Avancerad',
    advancedDesc: 'Du har tränat regelbundet i mer än två år.',
  },
  nextAction: {
    title: 'Grunden är klar!',
    titleWithName: 'Grunden är klar, {name}!',
    prompt: 'Det här rekommenderar vi härnäst:',
    startNowTitle: 'Du kan också börja träna direkt',
    startNowBody: 'Börja logga nu och fyll i resten av profilen senare.',
    personalizeTitle: 'Låt Tovrik lära känna dig',
    personalizeBody: 'Ju mer vi vet om dig, desto bättre kan vi anpassa övningar, belastningar och återhämtning.',
    titlePrefix: 'Logga inte bara.',
    titleHighlight: 'Lyft med ett mål.',
    trainYourWayTitle: 'Träna på ditt sätt.',
    trainYourWayBody:
      'Följ ett program, byt övningar eller träna fritt. Tovrik vägleder dig utifrån vad du faktiskt gör.',
    knowWhenEnoughTitle: 'Se när du har gjort tillräckligt.',
    knowWhenEnoughBody:
      'Följ arbetet för varje muskel och se när du når den rekommenderade mängden för träningspasset.',
    knowWhatsNextTitle: 'Se vad du ska göra nästa gång.',
    knowWhatsNextBody: 'Din träningshistorik blir förslag på vikt, reps och progression.',
    startJourney: 'Sätt i gång',
  },
  equipment: {
    title: 'Vilken utrustning brukar du ha tillgång till?',
    subtitle:
      'Välj den träningsplats som bäst stämmer med utrustningen du har tillgång till. Då kan Tovrik föreslå övningar och belastningar som passar där du tränar.',
    customTitle: 'Välj utrustning själv',
    selectedCount: 'Valda utrustningstyper: {count}',
    customize: 'Se över och anpassa',
    additionalEquipmentTitle: 'Mer utrustning och specialutrustning',
    chooseAtLeastOne: 'Välj minst ett alternativ.',
    nextButton: 'Nästa',
  },
  completion: {
    male: 'Man',
    female: 'Kvinna',
    beginner: 'Nybörjare',
    intermediate: 'Medelnivå',
    advanced: 'Avancerad',
  },
  skip: 'Hoppa över',
  back: 'Tillbaka',
  rirScale: {
    body: 'RIR (reps i reserv) är hur många reps till du hade kunnat göra med bra teknik när du avslutade setet. Om du gjorde 8 reps och hade klarat 10 är ditt RIR 2. RIR 0 betyder att du inte hade några reps kvar. Om du inte kan bedöma det väljer du ”Hjälp mig uppskatta”.',
  },
} as const satisfies Translation<typeof english>
