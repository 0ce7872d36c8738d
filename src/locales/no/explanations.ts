import type { explanations as english } from '../en/explanations'
import type { Translation } from '../message-types'

export const explanations = {
  title: 'Brukerveiledning',
  subtitle: 'Lær å bruke Tovrik',
  sectionPhilosophyTitle: 'Slik tenker Tovrik',
  sectionPhilosophyBody: 'Se hvorfor planen følger deg, og ikke omvendt.',
  sectionPhilosophySubtitle: 'Derfor er planen fleksibel',
  philosophyEntryTitle: 'Treningen trenger ikke å gå etter planen',
  philosophyTitle: 'Slik tenker Tovrik',
  philosophyIntro: 'Planen er et utgangspunkt: Logg det du faktisk gjør, så tilpasser Tovrik neste forslag.',
  sectionScoresTitle: 'Score og fremgang',
  sectionScoresBody: 'Se hvordan settene dine blir til en muskelscore, og hva den sier om treningen.',
  sectionScoresSubtitle: 'Slik regnes muskelscoren ut',
  sectionEffortTitle: 'RIR – reps i reserve',
  sectionEffortBody: 'Lær å anslå reps i reserve og hvor nær utmattelse du var.',
  sectionEffortSubtitle: 'Forstå reps i reserve',
  sectionEquipmentTitle: 'Utstyr',
  sectionEquipmentBody: 'Lær forskjellen på maskinene og hvilken vekt du skal logge.',
  sectionEquipmentSubtitle: 'Maskiner og logging av vekt',
  sectionBodyTitle: 'Kropp og mål',
  sectionBodyBody: 'Se hvordan kroppsvekten din brukes i øvelser og forslag.',
  sectionBodySubtitle: 'Om kroppsvekt',
  muscleGrowthScoreTitle: 'Muskelscore',
  muscleGrowthScoreBody:
    'Vekt og reps viser hva du løftet, men ikke hvor tungt det var. Muskelscore tar også med hvor nær utmattelse du var (RIR), og hvor mye øvelsen belaster hver muskel. Et krevende sett gir derfor høyere score enn et lett sett med samme vekt og reps. Bruk scoren som et anslag på vekststimulusen musklene fikk, ikke som et tall du skal få høyest mulig. I totalen for en økt teller hvert sett for hver muskel det trener, så den er som regel høyere enn scorene til øvelsene lagt sammen.',
  muscleGrowthScoreExampleLabel: 'Eksempel',
  bodyWeightTitle: 'Kroppsvekt',
  cableMachineTitle: 'Kabelmaskin',
  pinLoadedMachineTitle: 'Maskin med vektmagasin',
  plateLoadedMachineTitle: 'Skivelastet maskin',
  equipmentGuideTitle: 'Utstyr og logging av vekt',
  equipmentGuideIntro: 'Velg et tema for å se hva du skal logge, og hvordan utstyrsvalgene dine brukes.',
  mixedWeightUnitsTitle: 'Vektenheter på utstyr og maskiner',
  mixedWeightUnitsScenario:
    'Kanskje tenker du i kilo, mens en maskin på senteret er merket i pund. Du trenger ikke regne om selv.',
  mixedWeightUnitsStepEquipmentTitle: 'Legg til maskinen',
  mixedWeightUnitsStepEquipmentBody:
    'Åpne øvelsen i en økt, trykk på maskinen, legg til din egen og velg enheten den er merket i.',
  mixedWeightUnitsStepOverrideTitle: 'Velg riktig utstyr',
  mixedWeightUnitsStepOverrideBody:
    'Velg den maskinen når du gjør øvelsen. Da bruker forslag og logging samme enhet som vektmagasinet.',
  mixedWeightUnitsHistoryTitle: 'Eksempel: 80 lb',
  mixedWeightUnitsResult:
    'Sett pinnen på 80 lb og logg 80. Tovrik regner det som 36,3 kg, så historikk og rekorder kan sammenlignes.',
  weightEntryMeaningTitle: 'Hvilken vekt skal jeg logge?',
  weightEntryMeaningIntro:
    'Det kommer an på utstyret. Er du i tvil, åpner du «Vekt og logging» i øvelsesdetaljene og ser hva tallet står for.',
  weightEntryFreeWeightsTitle: 'To manualer eller kettlebeller',
  weightEntryFreeWeightsBody:
    'Når vekten vises per manual eller kettlebell, logger du vekten av én. Med 20 kg i hver hånd logger du 20 kg.',
  weightEntryBarbellTitle: 'Stang og skiver',
  weightEntryBarbellBody: 'Logg stangen og alle skivene samlet. En stang på 20 kg med 20 kg på hver side blir 60 kg.',
  weightEntryBodyweightTitle: 'Kroppsvektøvelser',
  weightEntryBodyweightBody:
    'Logg bare ekstravekten, for eksempel en skive i belte. Tovrik legger til den delen av kroppsvekten du løfter i øvelsen.',
  weightEntryAssistanceTitle: 'Maskiner med avlastning',
  weightEntryAssistanceBody:
    'Logg avlastningen du stiller inn på maskinen. Mer avlastning gjør øvelsen lettere, så et lavere tall er fremgang.',
  multipleMachinesTitle: 'Flere maskiner av samme type',
  multipleMachinesIntro: 'To maskiner kan se like ut og likevel ha ulike vekter, trinn eller enheter.',
  multipleMachinesNameTitle: 'Hver maskin blir et eget valg',
  multipleMachinesNameBody: 'Hver maskin du legger til, dukker opp som et eget valg når du setter opp øvelsen.',
  multipleMachinesNumbersTitle: 'Legg inn hver maskin',
  multipleMachinesNumbersBody: 'Legg inn enhet, laveste vekt, høyeste vekt og vekttrinn slik det står på hver maskin.',
  multipleMachinesChooseTitle: 'Velg den riktige',
  multipleMachinesChooseBody: 'Velg maskinen du bruker, før du logger settet. Da følger forslagene vektene på den.',
  equipmentWeightStepsTitle: 'Hvorfor legge inn vektene?',
  equipmentWeightStepsIntro:
    'Et forslag hjelper bare hvis du kan stille det inn på maskinen. Tre tall forteller Tovrik hvilke vekter som finnes.',
  equipmentWeightStepsRangeTitle: 'Laveste og høyeste vekt',
  equipmentWeightStepsRangeBody:
    'Legg inn den letteste og den tyngste vekten i magasinet, for eksempel 5 kg og 100 kg.',
  equipmentWeightStepsIncrementTitle: 'Avstand mellom trinnene',
  equipmentWeightStepsIncrementBody:
    'Legg inn hvor mye vekten øker fra ett trinn til det neste. Står det 5, 10 og 15 kg på magasinet, er trinnet 5 kg.',
  equipmentWeightStepsSuggestionTitle: 'Forslag du kan bruke',
  equipmentWeightStepsSuggestionBody:
    'Tovrik velger blant vektene maskinen har. Med trinn på 5 kg får du 40 eller 45 kg, aldri 42 kg.',
  barsAndPlatesTitle: 'Stang og vektskiver',
  barsAndPlatesIntro:
    'Når Tovrik kjenner stengene og skivene dine, får du forslag som går opp, og ser hva som skal på hver side.',
  barsAndPlatesBarTitle: 'Stangens egenvekt',
  barsAndPlatesBarBody:
    'Stangen teller med i vekten. En vanlig vektstang veier 20 kg eller 45 lb, mens kortere stenger ofte veier mindre.',
  barsAndPlatesPlatesTitle: 'Tilgjengelige skiver',
  barsAndPlatesPlatesBody:
    'Velg skivestørrelsene du har. Er det få skiver, kan du også legge inn hvor mange par det finnes av hver.',
  barsAndPlatesTotalTitle: 'Logg totalvekten',
  barsAndPlatesTotalBody:
    'Legg sammen stangen og skivene på begge sider. Med en stang på 20 kg og 30 kg på hver side logger du 80 kg.',
  equipmentSuggestionsTitle: 'Slik påvirker utstyret forslagene',
  equipmentSuggestionsIntro: 'Utstyret på treningsstedet avgjør hvilke øvelser og vekter Tovrik foreslår.',
  equipmentSuggestionsExercisesTitle: 'Øvelser du kan gjøre',
  equipmentSuggestionsExercisesBody: 'Dagens økt og nye programmer settes sammen av øvelser du har utstyr til.',
  equipmentSuggestionsLoadsTitle: 'Vekter som passer',
  equipmentSuggestionsLoadsBody: 'Vektforslagene tilpasses manualene, skivene og vekttrinnene du har lagt inn.',
  equipmentSuggestionsBodyweightTitle: 'Kroppsvekten har du alltid',
  equipmentSuggestionsBodyweightBody: 'Øvelser uten utstyr kan foreslås uansett hvor du trener.',
  equipmentSuggestionsHistoryTitle: 'Historikken beholdes',
  equipmentSuggestionsHistoryBody:
    'Endrer du utstyret, påvirker det bare nye forslag. Loggede sett og rekorder blir stående.',
  rirTitle: 'RIR (reps i reserve)',
  whatIsFailureCta: 'Hva er utmattelse?',
  rirZeroExampleTitle: 'Hva er et sett til utmattelse?',
  rirZeroExampleBody:
    'Et sett til utmattelse slutter når du ikke klarer en repetisjon til med god teknikk. I dette eksempelet klarer løfteren tre reps. Det fjerde forsøket stopper på vei opp. Bare fullførte reps teller, så settet logges som 3 reps. Det var ingenting igjen i reserve, altså RIR 0. Du trenger ikke trene til utmattelse for å finne RIR. Et ærlig anslag holder, og du treffer bedre med litt øvelse.',
  latPulldownBody:
    'I en kabelmaskin trekker du i et håndtak som er koblet til et vektmagasin med en kabel, som i nedtrekk. Logg tallet der pinnen står. Utvekslingen varierer, så samme tall kan kjennes annerledes i en annen maskin.',
  leverageMachineBody:
    'En maskin med vektmagasin styrer bevegelsen i en fast bane. Velg vekt ved å flytte pinnen i magasinet, og logg tallet der den står.',
  plateLoadedMachineBody:
    'En skivelastet maskin har ikke vektmagasin, så du legger på skivene selv. Logg den samlede vekten av skivene, og gjør det likt hver gang.',
} as const satisfies Translation<typeof english>
