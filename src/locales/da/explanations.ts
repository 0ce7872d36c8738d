import type { explanations as english } from '../en/explanations'
import type { Translation } from '../message-types'

export const explanations = {
  title: 'Brugervejledning',
  subtitle: 'Lær at bruge Tovrik',
  sectionPhilosophyTitle: 'Sådan tænker Tovrik',
  sectionPhilosophyBody: 'Se, hvorfor planen følger dig og ikke omvendt.',
  sectionPhilosophySubtitle: 'Derfor er planen fleksibel',
  philosophyEntryTitle: 'Træningen behøver ikke gå efter planen',
  philosophyTitle: 'Sådan tænker Tovrik',
  philosophyIntro: 'Planen er et udgangspunkt: Log det, du faktisk laver, så tilpasser Tovrik det næste forslag.',
  sectionScoresTitle: 'Score og fremgang',
  sectionScoresBody: 'Se, hvordan dine sæt bliver til en muskelscore, og hvad den siger om din træning.',
  sectionScoresSubtitle: 'Sådan beregnes din muskelscore',
  sectionEffortTitle: 'RIR – reps i reserve',
  sectionEffortBody: 'Lær at vurdere dine reps i reserve, og hvor tæt på udmattelse et sæt var.',
  sectionEffortSubtitle: 'Forstå reps i reserve',
  sectionEquipmentTitle: 'Udstyr',
  sectionEquipmentBody: 'Lær forskellen på maskinerne, og hvilken vægt du skal logge.',
  sectionEquipmentSubtitle: 'Maskiner og logning af vægt',
  sectionBodyTitle: 'Krop og mål',
  sectionBodyBody: 'Se, hvordan din kropsvægt bruges i øvelser og forslag.',
  sectionBodySubtitle: 'Om kropsvægt',
  muscleGrowthScoreTitle: 'Muskelscore',
  muscleGrowthScoreBody:
    'Vægt og reps viser, hvad du løftede, men ikke hvor hårdt det var. Din muskelscore regner også med, hvor tæt på udmattelse du var (RIR), og hvor meget øvelsen belaster hver muskel. Et krævende sæt giver derfor en højere score end et let sæt med samme vægt og reps. Brug scoren som et skøn over den vækststimulus, dine muskler fik, ikke som et tal, der skal være så højt som muligt. Den samlede score for en træning tæller hvert sæt med for hver muskel, det træner, så den er som regel højere end øvelsernes score lagt sammen.',
  muscleGrowthScoreExampleLabel: 'Eksempel',
  bodyWeightTitle: 'Kropsvægt',
  cableMachineTitle: 'Kabelmaskine',
  pinLoadedMachineTitle: 'Maskine med vægtmagasin',
  plateLoadedMachineTitle: 'Skivebelastet maskine',
  equipmentGuideTitle: 'Udstyr og logning af vægt',
  equipmentGuideIntro: 'Vælg et emne for at se, hvad du skal logge, og hvordan dine udstyrsvalg bruges.',
  mixedWeightUnitsTitle: 'Vægtenheder på udstyr og maskiner',
  mixedWeightUnitsScenario:
    'Måske tænker du i kilo, mens en maskine i dit center er mærket i pund. Du behøver ikke regne om selv.',
  mixedWeightUnitsStepEquipmentTitle: 'Tilføj maskinen',
  mixedWeightUnitsStepEquipmentBody:
    'Åbn øvelsen i en træning, tryk på maskinen, tilføj din egen, og vælg den enhed, den er mærket i.',
  mixedWeightUnitsStepOverrideTitle: 'Vælg det rigtige udstyr',
  mixedWeightUnitsStepOverrideBody:
    'Vælg maskinen, når du laver øvelsen. Så bruger forslag og logning samme enhed som vægtmagasinet.',
  mixedWeightUnitsHistoryTitle: 'Eksempel: 80 lb',
  mixedWeightUnitsResult:
    'Sæt pinden i 80 lb, og log 80. Tovrik regner det som 36,3 kg, så historik og rekorder kan sammenlignes.',
  weightEntryMeaningTitle: 'Hvilken vægt skal jeg logge?',
  weightEntryMeaningIntro:
    'Det kommer an på udstyret. Er du i tvivl, så åbn “Vægt og logning” i øvelsens detaljer, og se, hvad tallet står for.',
  weightEntryFreeWeightsTitle: 'To håndvægte eller kettlebells',
  weightEntryFreeWeightsBody:
    'Når vægten vises pr. håndvægt eller kettlebell, logger du vægten af én. Med 20 kg i hver hånd logger du 20 kg.',
  weightEntryBarbellTitle: 'Stang og skiver',
  weightEntryBarbellBody: 'Log stangen og alle skiverne samlet. En stang på 20 kg med 20 kg på hver side er 60 kg.',
  weightEntryBodyweightTitle: 'Kropsvægtøvelser',
  weightEntryBodyweightBody:
    'Log kun den ekstra vægt, f.eks. en skive i et bælte. Tovrik lægger den del af din kropsvægt til, som øvelsen løfter.',
  weightEntryAssistanceTitle: 'Maskiner med assistance',
  weightEntryAssistanceBody:
    'Log den assistance, du indstiller på maskinen. Mere assistance gør øvelsen lettere, så et lavere tal er fremgang.',
  multipleMachinesTitle: 'Flere maskiner af samme type',
  multipleMachinesIntro: 'To maskiner kan ligne hinanden og alligevel have forskellige vægte, trin eller enheder.',
  multipleMachinesNameTitle: 'Hver maskine bliver et valg for sig',
  multipleMachinesNameBody: 'Hver maskine, du tilføjer, bliver et valg for sig, når du indstiller øvelsen.',
  multipleMachinesNumbersTitle: 'Registrer hver maskine',
  multipleMachinesNumbersBody: 'Indtast enhed, laveste vægt, højeste vægt og vægttrin, som de står på hver maskine.',
  multipleMachinesChooseTitle: 'Vælg den rigtige',
  multipleMachinesChooseBody: 'Vælg den maskine, du bruger, før du logger sættet. Så følger forslagene dens vægte.',
  equipmentWeightStepsTitle: 'Hvorfor indtaste vægtene?',
  equipmentWeightStepsIntro:
    'Et forslag hjælper kun, hvis du kan indstille det på maskinen. Tre tal fortæller Tovrik, hvilke vægte der findes.',
  equipmentWeightStepsRangeTitle: 'Laveste og højeste vægt',
  equipmentWeightStepsRangeBody: 'Indtast den letteste og den tungeste vægt i magasinet, f.eks. 5 kg og 100 kg.',
  equipmentWeightStepsIncrementTitle: 'Afstand mellem trinnene',
  equipmentWeightStepsIncrementBody:
    'Indtast, hvor meget vægten stiger fra ét trin til det næste. Står der 5, 10 og 15 kg på magasinet, er trinnet 5 kg.',
  equipmentWeightStepsSuggestionTitle: 'Forslag, du kan bruge',
  equipmentWeightStepsSuggestionBody:
    'Tovrik vælger mellem de vægte, maskinen har. Med trin på 5 kg får du 40 eller 45 kg, aldrig 42 kg.',
  barsAndPlatesTitle: 'Stang og vægtskiver',
  barsAndPlatesIntro:
    'Når Tovrik kender dine stænger og skiver, får du forslag, der går op, og kan se, hvad der skal på hver side.',
  barsAndPlatesBarTitle: 'Stangens egenvægt',
  barsAndPlatesBarBody:
    'Stangen tæller med i vægten. En almindelig vægtstang vejer 20 kg eller 45 lb, mens kortere stænger ofte vejer mindre.',
  barsAndPlatesPlatesTitle: 'Tilgængelige skiver',
  barsAndPlatesPlatesBody:
    'Vælg de skivestørrelser, du har. Er der kun få, kan du også indtaste, hvor mange par der er af hver.',
  barsAndPlatesTotalTitle: 'Log den samlede vægt',
  barsAndPlatesTotalBody:
    'Læg stangen og skiverne på begge sider sammen. Med en stang på 20 kg og 30 kg på hver side logger du 80 kg.',
  equipmentSuggestionsTitle: 'Sådan påvirker udstyret forslagene',
  equipmentSuggestionsIntro: 'Udstyret på dit træningssted afgør, hvilke øvelser og vægte Tovrik foreslår.',
  equipmentSuggestionsExercisesTitle: 'Øvelser, du kan lave',
  equipmentSuggestionsExercisesBody: 'Dagens træning og nye programmer sættes sammen af øvelser, du har udstyr til.',
  equipmentSuggestionsLoadsTitle: 'Vægte, der passer',
  equipmentSuggestionsLoadsBody: 'Vægtforslagene tilpasses de håndvægte, skiver og vægttrin, du har indtastet.',
  equipmentSuggestionsBodyweightTitle: 'Kropsvægten har du altid med',
  equipmentSuggestionsBodyweightBody: 'Øvelser uden udstyr kan foreslås, uanset hvor du træner.',
  equipmentSuggestionsHistoryTitle: 'Historikken bevares',
  equipmentSuggestionsHistoryBody:
    'Ændrer du udstyret, påvirker det kun nye forslag. Dine loggede sæt og rekorder forbliver, som de er.',
  rirTitle: 'RIR (reps i reserve)',
  whatIsFailureCta: 'Hvad er udmattelse?',
  rirZeroExampleTitle: 'Hvad er et sæt til udmattelse?',
  rirZeroExampleBody:
    'Et sæt til udmattelse slutter, når du ikke kan tage en rep mere med god teknik. I eksemplet klarer løfteren tre reps. Det fjerde forsøg går i stå på vej op. Kun gennemførte reps tæller, så sættet logges som 3 reps. Der var ikke mere i reserve, altså RIR 0. Du behøver ikke træne til udmattelse for at finde din RIR. Et ærligt skøn er nok, og det bliver bedre med øvelse.',
  latPulldownBody:
    'I en kabelmaskine trækker du i et håndtag, der er forbundet til et vægtmagasin med et kabel, f.eks. i lat pulldown. Log det tal, pinden sidder ved. Trisserne er forskellige, så det samme tal kan føles anderledes i en anden maskine.',
  leverageMachineBody:
    'En maskine med vægtmagasin styrer bevægelsen i en fast bane. Vælg vægten ved at flytte pinden i magasinet, og log det tal, den sidder ved.',
  plateLoadedMachineBody:
    'En skivebelastet maskine har intet vægtmagasin, så du lægger selv skiverne på. Log skivernes samlede vægt, og gør det på samme måde hver gang.',
} as const satisfies Translation<typeof english>
