import type { explanations as english } from '../en/explanations'
import type { Translation } from '../message-types'

export const explanations = {
  title: 'Användarmanual',
  subtitle: 'Lär dig använda Tovrik',
  sectionPhilosophyTitle: 'Så tänker Tovrik',
  sectionPhilosophyBody: 'Se varför planen följer dig och inte tvärtom.',
  sectionPhilosophySubtitle: 'Därför är planen flexibel',
  philosophyEntryTitle: 'Träningen behöver inte gå enligt planen',
  philosophyTitle: 'Så tänker Tovrik',
  philosophyIntro: 'Planen är en utgångspunkt: logga det du faktiskt gör, så anpassar Tovrik nästa förslag efter det.',
  sectionScoresTitle: 'Poäng och framsteg',
  sectionScoresBody: 'Se hur dina set blir muskelpoäng och vad de säger om din träning.',
  sectionScoresSubtitle: 'Så räknas muskelpoäng ut',
  sectionEffortTitle: 'RIR – reps i reserv',
  sectionEffortBody: 'Lär dig bedöma dina reps i reserv och hur nära utmattning ett set var.',
  sectionEffortSubtitle: 'Förstå reps i reserv',
  sectionEquipmentTitle: 'Utrustning',
  sectionEquipmentBody: 'Lär dig hur maskinerna skiljer sig åt och vilken vikt man loggar.',
  sectionEquipmentSubtitle: 'Maskiner och viktloggning',
  sectionBodyTitle: 'Kropp och mått',
  sectionBodyBody: 'Se hur din kroppsvikt används i övningar och förslag.',
  sectionBodySubtitle: 'Kroppsvikten förklarad',
  muscleGrowthScoreTitle: 'Muskelpoäng',
  muscleGrowthScoreBody:
    'Vikt och reps visar vad du lyfte, men inte hur tungt det var. Muskelpoäng räknar också in hur nära utmattning du var (RIR) och hur mycket övningen tränar varje muskel. Ett krävande set ger alltså fler poäng än ett lätt set med samma vikt och reps. Se poängen som en uppskattning av den tillväxtstimulans musklerna fick. Du behöver inte samla så många poäng som möjligt. I totalen för ett träningspass räknas varje set för varje muskel det tränar, så den är oftast högre än övningarnas poäng tillsammans.',
  muscleGrowthScoreExampleLabel: 'Exempel',
  bodyWeightTitle: 'Kroppsvikt',
  cableMachineTitle: 'Kabelmaskin',
  pinLoadedMachineTitle: 'Maskin med viktmagasin',
  plateLoadedMachineTitle: 'Maskin med viktskivor',
  equipmentGuideTitle: 'Utrustning och viktloggning',
  equipmentGuideIntro: 'Välj ett ämne för att se vad du ska logga och hur dina val av utrustning används.',
  mixedWeightUnitsTitle: 'Viktenheter på utrustning och maskiner',
  mixedWeightUnitsScenario:
    'Du kanske tänker i kilogram medan en maskin på ditt gym är märkt i pund. Du behöver inte räkna om något själv.',
  mixedWeightUnitsStepEquipmentTitle: 'Lägg till maskinen',
  mixedWeightUnitsStepEquipmentBody:
    'Öppna övningen i ett träningspass, tryck på maskinen, lägg till din egen och välj enheten som den är märkt i.',
  mixedWeightUnitsStepOverrideTitle: 'Välj rätt utrustning',
  mixedWeightUnitsStepOverrideBody:
    'Välj den maskinen när du gör övningen. Då använder förslag och loggning samma enhet som viktmagasinet.',
  mixedWeightUnitsHistoryTitle: 'Exempel: 80 lb',
  mixedWeightUnitsResult:
    'Sätt stiftet på 80 lb och logga 80. Tovrik räknar det som 36,3 kg, så att din historik och dina rekord går att jämföra.',
  weightEntryMeaningTitle: 'Vilken vikt ska jag logga?',
  weightEntryMeaningIntro:
    'Det beror på utrustningen. Om du är osäker öppnar du ”Vikt och loggning” bland övningens detaljer och ser vad siffran står för.',
  weightEntryFreeWeightsTitle: 'Två hantlar eller kettlebells',
  weightEntryFreeWeightsBody:
    'När vikten visas per hantel eller kettlebell loggar du vikten för en. Med 20 kg i varje hand loggar du 20 kg.',
  weightEntryBarbellTitle: 'Stång och viktskivor',
  weightEntryBarbellBody:
    'Logga stången och alla viktskivor tillsammans. En stång på 20 kg med 20 kg på varje sida är 60 kg.',
  weightEntryBodyweightTitle: 'Kroppsviktsövningar',
  weightEntryBodyweightBody:
    'Logga bara vikten du lägger till, till exempel en viktskiva i ett bälte. Tovrik lägger till den del av kroppsvikten som övningen lyfter.',
  weightEntryAssistanceTitle: 'Maskiner med assistans',
  weightEntryAssistanceBody:
    'Logga assistansen du ställer in på maskinen. Mer assistans gör övningen lättare, så en lägre siffra är ett framsteg.',
  multipleMachinesTitle: 'Flera maskiner av samma typ',
  multipleMachinesIntro: 'Två maskiner kan se likadana ut men ändå ha olika vikter, viktsteg eller enheter.',
  multipleMachinesNameTitle: 'Varje maskin blir ett eget val',
  multipleMachinesNameBody: 'Varje maskin du lägger till visas som ett eget val när du ställer in övningen.',
  multipleMachinesNumbersTitle: 'Registrera varje maskin',
  multipleMachinesNumbersBody: 'Ange enhet, lägsta vikt, högsta vikt och viktsteg så som de står på varje maskin.',
  multipleMachinesChooseTitle: 'Välj rätt maskin',
  multipleMachinesChooseBody: 'Välj maskinen du använder innan du loggar setet. Då följer förslagen maskinens vikter.',
  equipmentWeightStepsTitle: 'Varför ska jag ange vikterna?',
  equipmentWeightStepsIntro:
    'Ett förslag hjälper bara om du kan ställa in det på maskinen. Tre siffror berättar för Tovrik vilka vikter som finns.',
  equipmentWeightStepsRangeTitle: 'Lägsta och högsta vikt',
  equipmentWeightStepsRangeBody:
    'Ange den lättaste och den tyngsta vikten i viktmagasinet, till exempel 5 kg och 100 kg.',
  equipmentWeightStepsIncrementTitle: 'Avstånd mellan stegen',
  equipmentWeightStepsIncrementBody:
    'Ange hur mycket vikten ökar från ett steg till nästa. Om det står 5, 10 och 15 kg på viktmagasinet är steget 5 kg.',
  equipmentWeightStepsSuggestionTitle: 'Förslag som går att ställa in',
  equipmentWeightStepsSuggestionBody:
    'Tovrik väljer bland vikterna som maskinen har. Med steg på 5 kg får du 40 eller 45 kg, aldrig 42 kg.',
  barsAndPlatesTitle: 'Stång och viktskivor',
  barsAndPlatesIntro:
    'När Tovrik känner till dina stänger och viktskivor får du förslag på belastningar som du kan bygga, och du ser vad som ska på varje sida.',
  barsAndPlatesBarTitle: 'Stångens egen vikt',
  barsAndPlatesBarBody:
    'Stången räknas med i belastningen. En vanlig skivstång väger 20 kg eller 45 lb, medan kortare stänger ofta väger mindre.',
  barsAndPlatesPlatesTitle: 'Tillgängliga viktskivor',
  barsAndPlatesPlatesBody:
    'Välj de storlekar på viktskivor som du har. Om antalet är begränsat kan du också ange hur många par det finns av varje.',
  barsAndPlatesTotalTitle: 'Logga totalvikten',
  barsAndPlatesTotalBody:
    'Räkna ihop stången och viktskivorna på båda sidor. Med en stång på 20 kg och 30 kg på varje sida loggar du 80 kg.',
  equipmentSuggestionsTitle: 'Så påverkar utrustningen förslagen',
  equipmentSuggestionsIntro: 'Utrustningen på din träningsplats avgör vilka övningar och belastningar Tovrik föreslår.',
  equipmentSuggestionsExercisesTitle: 'Övningar du kan göra',
  equipmentSuggestionsExercisesBody: 'Dagens pass och nya program byggs av övningar som du har utrustning för.',
  equipmentSuggestionsLoadsTitle: 'Belastningar som passar',
  equipmentSuggestionsLoadsBody:
    'Föreslagna belastningar anpassas efter de hantlar, viktskivor och viktsteg som du har angett.',
  equipmentSuggestionsBodyweightTitle: 'Kroppsvikten finns alltid med',
  equipmentSuggestionsBodyweightBody: 'Övningar som inte kräver utrustning kan föreslås var du än tränar.',
  equipmentSuggestionsHistoryTitle: 'Historiken ändras inte',
  equipmentSuggestionsHistoryBody:
    'När du ändrar utrustning påverkar det bara nya förslag. Dina loggade set och rekord står kvar som de är.',
  rirTitle: 'RIR (reps i reserv)',
  whatIsFailureCta: 'Vad är utmattning?',
  rirZeroExampleTitle: 'Vad är ett set till utmattning?',
  rirZeroExampleBody:
    'Ett set till utmattning slutar när du inte klarar en rep till med bra teknik. I exemplet gör lyftaren tre reps. Det fjärde försöket stannar på vägen upp. Bara hela reps räknas, så setet loggas som 3 reps. Det fanns inget kvar i reserv, alltså RIR 0. Du behöver inte träna till utmattning för att hitta ditt RIR. En ärlig uppskattning räcker, och den blir bättre med övning.',
  latPulldownBody:
    'I en kabelmaskin drar du i ett handtag som är fäst vid ett viktmagasin med en kabel, till exempel i latsdrag. Logga siffran där stiftet sitter. Trissorna skiljer sig åt, så samma siffra kan kännas annorlunda på en annan maskin.',
  leverageMachineBody:
    'En maskin med viktmagasin styr rörelsen längs en fast bana. Välj vikten genom att flytta stiftet i magasinet och logga siffran där det sitter.',
  plateLoadedMachineBody:
    'En maskin med viktskivor har inget viktmagasin, så du lägger på skivorna själv. Logga viktskivornas sammanlagda vikt och gör likadant varje gång.',
} as const satisfies Translation<typeof english>
