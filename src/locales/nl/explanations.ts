import type { explanations as english } from '../en/explanations'
import type { Translation } from '../message-types'

export const explanations = {
  title: 'Gebruikershandleiding',
  subtitle: 'Leer Tovrik gebruiken',
  sectionPhilosophyTitle: 'Zo denkt Tovrik',
  sectionPhilosophyBody: 'Lees waarom het plan jou volgt, en niet andersom.',
  sectionPhilosophySubtitle: 'Waarom het plan flexibel is',
  philosophyEntryTitle: 'Je training hoeft niet volgens plan te gaan',
  philosophyTitle: 'Zo denkt Tovrik',
  philosophyIntro:
    'Het plan is een beginpunt: registreer wat je echt doet, dan past Tovrik de volgende suggestie daarop aan.',
  sectionScoresTitle: 'Scores en voortgang',
  sectionScoresBody: 'Lees hoe je sets een spierscore worden, en wat die over je training zegt.',
  sectionScoresSubtitle: 'Hoe de spierscore wordt berekend',
  sectionEffortTitle: 'RIR - herhalingen in reserve',
  sectionEffortBody: 'Leer inschatten hoeveel herhalingen je in reserve had en hoe dicht je bij spierfalen was.',
  sectionEffortSubtitle: 'Herhalingen in reserve begrijpen',
  sectionEquipmentTitle: 'Apparatuur',
  sectionEquipmentBody: 'Lees waarin machines verschillen en welk gewicht je registreert.',
  sectionEquipmentSubtitle: 'Machines en gewicht registreren',
  sectionBodyTitle: 'Lichaam en metingen',
  sectionBodyBody: 'Lees hoe je lichaamsgewicht meetelt in oefeningen en suggesties.',
  sectionBodySubtitle: 'Uitleg over lichaamsgewicht',
  muscleGrowthScoreTitle: 'Spierscore',
  muscleGrowthScoreBody:
    'Gewicht en herhalingen laten zien wat je hebt getild, maar niet hoe zwaar dat was. De spierscore telt ook mee hoe dicht je bij spierfalen was (RIR) en hoeveel de oefening elke spier belast. Een zware set scoort daardoor hoger dan een makkelijke set met hetzelfde gewicht en evenveel herhalingen. Zie de score als een schatting van de groeiprikkel voor je spieren, niet als een getal dat zo hoog mogelijk moet zijn. In het totaal van een training telt elke set mee voor elke spier die je ermee traint. Daarom is het meestal hoger dan de scores van de oefeningen bij elkaar.',
  muscleGrowthScoreExampleLabel: 'Voorbeeld',
  bodyWeightTitle: 'Lichaamsgewicht',
  cableMachineTitle: 'Kabelmachine',
  pinLoadedMachineTitle: 'Machine met gewichtsstapel',
  plateLoadedMachineTitle: 'Machine met schijven',
  equipmentGuideTitle: 'Apparatuur en gewicht registreren',
  equipmentGuideIntro:
    'Kies een onderwerp om te zien wat je registreert en wat de app doet met je keuzes voor apparatuur.',
  mixedWeightUnitsTitle: 'Gewichtseenheden op apparatuur en machines',
  mixedWeightUnitsScenario:
    "Misschien denk jij in kilo's, terwijl er op een machine in je sportschool ponden staan. Je hoeft zelf niets om te rekenen.",
  mixedWeightUnitsStepEquipmentTitle: 'Voeg de machine toe',
  mixedWeightUnitsStepEquipmentBody:
    'Open de oefening in een training, tik op de machine, voeg die van jou toe en kies de eenheid die erop staat.',
  mixedWeightUnitsStepOverrideTitle: 'Selecteer de juiste apparatuur',
  mixedWeightUnitsStepOverrideBody:
    'Selecteer die machine als je de oefening doet. Suggesties en registratie gebruiken dan dezelfde eenheid als de gewichtsstapel.',
  mixedWeightUnitsHistoryTitle: 'Voorbeeld: 80 lb',
  mixedWeightUnitsResult:
    'Zet de pin op 80 lb en registreer 80. Tovrik telt dat als 36,3 kg, zodat je geschiedenis en records vergelijkbaar blijven.',
  weightEntryMeaningTitle: 'Welk gewicht registreer ik?',
  weightEntryMeaningIntro:
    'Dat hangt af van de apparatuur. Twijfel je, open dan ‘Gewicht en registratie’ in de details van de oefening om te zien waar het getal voor staat.',
  weightEntryFreeWeightsTitle: 'Twee halters of kettlebells',
  weightEntryFreeWeightsBody:
    'Staat het gewicht er per halter of kettlebell, registreer dan het gewicht van één. Met 20 kg in elke hand registreer je 20 kg.',
  weightEntryBarbellTitle: 'Stang en schijven',
  weightEntryBarbellBody:
    'Registreer de stang en alle schijven samen. Een stang van 20 kg met 20 kg aan elke kant is 60 kg.',
  weightEntryBodyweightTitle: 'Oefeningen met lichaamsgewicht',
  weightEntryBodyweightBody:
    'Registreer alleen het extra gewicht, zoals een schijf aan een riem. Tovrik telt er het deel van je lichaamsgewicht bij op dat je in de oefening tilt.',
  weightEntryAssistanceTitle: 'Machines met assistentie',
  weightEntryAssistanceBody:
    'Registreer de assistentie die je op de machine instelt. Meer assistentie maakt de oefening makkelijker, dus een lager getal is vooruitgang.',
  multipleMachinesTitle: 'Meerdere machines van hetzelfde type',
  multipleMachinesIntro: 'Twee machines kunnen op elkaar lijken en toch andere gewichten, stappen of eenheden hebben.',
  multipleMachinesNameTitle: 'Elke machine is een eigen keuze',
  multipleMachinesNameBody: 'Elke machine die je toevoegt, verschijnt als aparte keuze wanneer je de oefening instelt.',
  multipleMachinesNumbersTitle: 'Leg elke machine vast',
  multipleMachinesNumbersBody:
    'Voer de eenheid, het laagste gewicht, het hoogste gewicht en de gewichtsstap in zoals ze op elke machine staan.',
  multipleMachinesChooseTitle: 'Kies de juiste',
  multipleMachinesChooseBody:
    'Selecteer de machine die je gebruikt voordat je de set registreert. De suggesties volgen dan de gewichten van die machine.',
  equipmentWeightStepsTitle: 'Waarom de gewichten invoeren?',
  equipmentWeightStepsIntro:
    'Aan een suggestie heb je alleen iets als je die op de machine kunt instellen. Met drie getallen weet Tovrik welke gewichten er zijn.',
  equipmentWeightStepsRangeTitle: 'Laagste en hoogste gewicht',
  equipmentWeightStepsRangeBody:
    'Voer het lichtste en het zwaarste gewicht van de stapel in, bijvoorbeeld 5 kg en 100 kg.',
  equipmentWeightStepsIncrementTitle: 'Afstand tussen de stappen',
  equipmentWeightStepsIncrementBody:
    'Voer in hoeveel het gewicht per stap omhooggaat. Staat er 5, 10 en 15 kg op de stapel, dan is de stap 5 kg.',
  equipmentWeightStepsSuggestionTitle: 'Suggesties die je kunt instellen',
  equipmentWeightStepsSuggestionBody:
    'Tovrik kiest uit de gewichten die de machine heeft. Met stappen van 5 kg krijg je 40 of 45 kg, nooit 42 kg.',
  barsAndPlatesTitle: 'Stang en halterschijven',
  barsAndPlatesIntro:
    'Als Tovrik je stangen en schijven kent, krijg je gewichten die je echt kunt samenstellen en zie je wat er aan elke kant komt.',
  barsAndPlatesBarTitle: 'Het eigen gewicht van de stang',
  barsAndPlatesBarBody:
    'De stang telt mee in de belasting. Een standaard barbell weegt 20 kg of 45 lb; kortere stangen wegen vaak minder.',
  barsAndPlatesPlatesTitle: 'Beschikbare schijven',
  barsAndPlatesPlatesBody:
    'Selecteer de schijfmaten die je hebt. Zijn er maar weinig, dan kun je ook invoeren hoeveel paren er van elke maat zijn.',
  barsAndPlatesTotalTitle: 'Registreer het totaalgewicht',
  barsAndPlatesTotalBody:
    'Tel de stang en de schijven aan beide kanten bij elkaar op. Met een stang van 20 kg en 30 kg aan elke kant registreer je 80 kg.',
  equipmentSuggestionsTitle: 'Wat apparatuur met suggesties doet',
  equipmentSuggestionsIntro:
    'De apparatuur op je trainingslocatie bepaalt welke oefeningen en gewichten Tovrik voorstelt.',
  equipmentSuggestionsExercisesTitle: 'Oefeningen die je kunt doen',
  equipmentSuggestionsExercisesBody:
    "De training van vandaag en nieuwe programma's bestaan uit oefeningen waarvoor je de apparatuur hebt.",
  equipmentSuggestionsLoadsTitle: 'Gewichten die passen',
  equipmentSuggestionsLoadsBody:
    'Voorgestelde gewichten sluiten aan op de halters, schijven en machinestappen die je hebt ingevoerd.',
  equipmentSuggestionsBodyweightTitle: 'Lichaamsgewicht kan altijd',
  equipmentSuggestionsBodyweightBody:
    'Oefeningen zonder apparatuur kunnen overal worden voorgesteld, waar je ook traint.',
  equipmentSuggestionsHistoryTitle: 'Je geschiedenis blijft bewaard',
  equipmentSuggestionsHistoryBody:
    'Andere apparatuur heeft alleen invloed op nieuwe suggesties. Je geregistreerde sets en records blijven staan.',
  rirTitle: 'RIR (herhalingen in reserve)',
  whatIsFailureCta: 'Wat is spierfalen?',
  rirZeroExampleTitle: 'Wat is een set tot spierfalen?',
  rirZeroExampleBody:
    'Een set tot spierfalen eindigt als je geen herhaling met goede techniek meer kunt afmaken. In dit voorbeeld maakt de sporter drie herhalingen af. De vierde poging stokt op weg naar boven. Alleen volledige herhalingen tellen, dus de set wordt geregistreerd als 3 herhalingen. Er zat niets meer in reserve: dat is RIR 0. Je hoeft niet tot spierfalen te trainen om je RIR te bepalen. Een eerlijke schatting is genoeg, en die wordt beter met oefening.',
  latPulldownBody:
    'Bij een kabelmachine trek je aan een handvat dat met een kabel aan een gewichtsstapel vastzit, zoals bij de lat pulldown. Registreer het getal waar de pin zit. Katrollen verschillen, dus hetzelfde getal kan op een andere machine anders voelen.',
  leverageMachineBody:
    'Een machine met gewichtsstapel leidt de beweging langs een vaste baan. Kies het gewicht door de pin in de stapel te verplaatsen en registreer het getal waar hij zit.',
  plateLoadedMachineBody:
    'Een machine met schijven heeft geen gewichtsstapel; je legt de schijven er zelf op. Registreer het gewicht van alle schijven samen, en doe dat elke keer op dezelfde manier.',
} as const satisfies Translation<typeof english>
