import type { explanations as english } from '../en/explanations'
import type { Translation } from '../message-types'

export const explanations = {
  title: 'Anleitung',
  subtitle: 'So nutzen Sie Tovrik',
  sectionPhilosophyTitle: 'So denkt Tovrik',
  sectionPhilosophyBody: 'Warum sich der Plan nach Ihnen richtet und nicht umgekehrt.',
  sectionPhilosophySubtitle: 'Warum der Plan flexibel ist',
  philosophyEntryTitle: 'Training muss nicht nach Plan laufen',
  philosophyTitle: 'So denkt Tovrik',
  philosophyIntro:
    'Der Plan ist ein Ausgangspunkt: Tragen Sie ein, was Sie wirklich machen, dann richtet Tovrik den nächsten Vorschlag danach.',
  sectionScoresTitle: 'Punkte und Fortschritt',
  sectionScoresBody: 'Wie aus Ihren Sätzen Muskelpunkte werden und was sie über Ihr Training sagen.',
  sectionScoresSubtitle: 'So entstehen die Muskelpunkte',
  sectionEffortTitle: 'RIR – Wiederholungen in Reserve',
  sectionEffortBody: 'So schätzen Sie Ihre Reserve ein und wie nah ein Satz am Muskelversagen war.',
  sectionEffortSubtitle: 'Wiederholungen in Reserve verstehen',
  sectionEquipmentTitle: 'Ausrüstung',
  sectionEquipmentBody: 'Worin sich die Maschinen unterscheiden und welches Gewicht Sie eintragen.',
  sectionEquipmentSubtitle: 'Maschinen und Gewichtseingabe',
  sectionBodyTitle: 'Körper und Maße',
  sectionBodyBody: 'Wie Ihr Körpergewicht in Übungen und Vorschläge einfließt.',
  sectionBodySubtitle: 'Körpergewicht erklärt',
  muscleGrowthScoreTitle: 'Muskelpunkte',
  muscleGrowthScoreBody:
    'Gewicht und Wiederholungen zeigen, was Sie bewegt haben, aber nicht, wie schwer es war. Die Muskelpunkte berücksichtigen auch, wie nah Sie am Muskelversagen waren (RIR) und wie sehr die Übung jeden Muskel fordert. Ein anstrengender Satz bringt deshalb mehr Punkte als ein leichter mit gleichem Gewicht und gleichen Wiederholungen. Sehen Sie die Punkte als Schätzung des Wachstumsreizes, nicht als Zahl, die möglichst hoch sein muss. In der Summe eines Trainings zählt jeder Satz für jeden Muskel, den er fordert. Sie ist deshalb meist höher als die Punkte der einzelnen Übungen zusammen.',
  muscleGrowthScoreExampleLabel: 'Beispiel',
  bodyWeightTitle: 'Körpergewicht',
  cableMachineTitle: 'Kabelzug',
  pinLoadedMachineTitle: 'Maschine mit Gewichtsblock',
  plateLoadedMachineTitle: 'Maschine mit Scheiben',
  equipmentGuideTitle: 'Ausrüstung und Gewichtseingabe',
  equipmentGuideIntro:
    'Wählen Sie ein Thema und lesen Sie, was Sie eintragen und wozu Ihre Angaben zur Ausrüstung dienen.',
  mixedWeightUnitsTitle: 'Gewichtseinheiten auf Ausrüstung und Maschinen',
  mixedWeightUnitsScenario:
    'Vielleicht denken Sie in Kilogramm, aber eine Maschine in Ihrem Studio ist in Pfund (lb) beschriftet. Sie müssen nichts selbst umrechnen.',
  mixedWeightUnitsStepEquipmentTitle: 'Maschine hinzufügen',
  mixedWeightUnitsStepEquipmentBody:
    'Öffnen Sie die Übung in einem Training, tippen Sie auf die Maschine, fügen Sie Ihre hinzu und wählen Sie die Einheit, die darauf steht.',
  mixedWeightUnitsStepOverrideTitle: 'Richtige Maschine wählen',
  mixedWeightUnitsStepOverrideBody:
    'Wählen Sie diese Maschine, wenn Sie die Übung machen. Vorschläge und Eingabe verwenden dann dieselbe Einheit wie ihr Gewichtsblock.',
  mixedWeightUnitsHistoryTitle: 'Beispiel: 80 lb',
  mixedWeightUnitsResult:
    'Stecken Sie den Stift bei 80 lb ein und tragen Sie 80 ein. Tovrik rechnet das als 36,3 kg, damit Verlauf und Rekorde vergleichbar bleiben.',
  weightEntryMeaningTitle: 'Welches Gewicht trage ich ein?',
  weightEntryMeaningIntro:
    'Das hängt von der Ausrüstung ab. Im Zweifel öffnen Sie „Gewicht und Eingabe“ in den Angaben zur Übung. Dort sehen Sie, was die Zahl bedeutet.',
  weightEntryFreeWeightsTitle: 'Zwei Kurzhanteln oder Kettlebells',
  weightEntryFreeWeightsBody:
    'Wird das Gewicht pro Kurzhantel oder Kettlebell angezeigt, tragen Sie das Gewicht einer einzelnen ein. Mit 20 kg in jeder Hand sind das 20 kg.',
  weightEntryBarbellTitle: 'Stange und Scheiben',
  weightEntryBarbellBody:
    'Tragen Sie die Stange und alle Scheiben zusammen ein. Eine Stange mit 20 kg und 20 kg auf jeder Seite ergeben 60 kg.',
  weightEntryBodyweightTitle: 'Übungen mit dem Körpergewicht',
  weightEntryBodyweightBody:
    'Tragen Sie nur das Zusatzgewicht ein, zum Beispiel eine Scheibe am Gürtel. Tovrik rechnet den Teil Ihres Körpergewichts dazu, den Sie in der Übung bewegen.',
  weightEntryAssistanceTitle: 'Maschinen mit Unterstützung',
  weightEntryAssistanceBody:
    'Tragen Sie die Unterstützung ein, die Sie an der Maschine einstellen. Mehr Unterstützung macht die Übung leichter, eine kleinere Zahl ist also Fortschritt.',
  multipleMachinesTitle: 'Mehrere Maschinen der gleichen Art',
  multipleMachinesIntro:
    'Zwei Maschinen können gleich aussehen und trotzdem andere Gewichte, Schritte oder Einheiten haben.',
  multipleMachinesNameTitle: 'Jede Maschine steht einzeln zur Wahl',
  multipleMachinesNameBody:
    'Jede Maschine, die Sie hinzufügen, erscheint beim Einrichten der Übung als eigene Auswahl.',
  multipleMachinesNumbersTitle: 'Jede Maschine eintragen',
  multipleMachinesNumbersBody:
    'Geben Sie Einheit, kleinstes Gewicht, größtes Gewicht und Gewichtsschritt so ein, wie sie auf der Maschine stehen.',
  multipleMachinesChooseTitle: 'Die richtige wählen',
  multipleMachinesChooseBody:
    'Wählen Sie Ihre Maschine, bevor Sie den Satz eintragen. Die Vorschläge richten sich dann nach ihren Gewichten.',
  equipmentWeightStepsTitle: 'Wozu die Gewichte eingeben?',
  equipmentWeightStepsIntro:
    'Ein Vorschlag hilft nur, wenn Sie ihn an der Maschine einstellen können. Drei Zahlen sagen Tovrik, welche Gewichte es gibt.',
  equipmentWeightStepsRangeTitle: 'Kleinstes und größtes Gewicht',
  equipmentWeightStepsRangeBody:
    'Geben Sie das leichteste und das schwerste Gewicht des Blocks ein, zum Beispiel 5 kg und 100 kg.',
  equipmentWeightStepsIncrementTitle: 'Abstand zwischen den Schritten',
  equipmentWeightStepsIncrementBody:
    'Geben Sie ein, um wie viel das Gewicht von Platte zu Platte steigt. Steht auf dem Block 5, 10 und 15 kg, ist der Schritt 5 kg.',
  equipmentWeightStepsSuggestionTitle: 'Vorschläge, die möglich sind',
  equipmentWeightStepsSuggestionBody:
    'Tovrik wählt nur Gewichte, die die Maschine hat. Bei Schritten von 5 kg bekommen Sie 40 oder 45 kg, nie 42 kg.',
  barsAndPlatesTitle: 'Stange und Hantelscheiben',
  barsAndPlatesIntro:
    'Wenn Tovrik Ihre Stangen und Scheiben kennt, schlägt es Gewichte vor, die Sie auflegen können, und zeigt, was auf jede Seite kommt.',
  barsAndPlatesBarTitle: 'Das Gewicht der Stange',
  barsAndPlatesBarBody:
    'Die Stange zählt mit. Eine normale Langhantelstange wiegt 20 kg oder 45 lb, kürzere Stangen sind oft leichter.',
  barsAndPlatesPlatesTitle: 'Vorhandene Scheiben',
  barsAndPlatesPlatesBody:
    'Wählen Sie die Scheibengrößen, die Sie haben. Gibt es nur wenige, können Sie auch angeben, wie viele Paare von jeder da sind.',
  barsAndPlatesTotalTitle: 'Gesamtgewicht eintragen',
  barsAndPlatesTotalBody:
    'Zählen Sie die Stange und die Scheiben auf beiden Seiten zusammen. Mit einer Stange von 20 kg und 30 kg auf jeder Seite tragen Sie 80 kg ein.',
  equipmentSuggestionsTitle: 'So beeinflusst die Ausrüstung die Vorschläge',
  equipmentSuggestionsIntro:
    'Die Ausrüstung an Ihrem Trainingsort entscheidet, welche Übungen und Gewichte Tovrik vorschlägt.',
  equipmentSuggestionsExercisesTitle: 'Übungen, die möglich sind',
  equipmentSuggestionsExercisesBody:
    'Das Training des Tages und neue Programme bestehen aus Übungen, für die Sie die Ausrüstung haben.',
  equipmentSuggestionsLoadsTitle: 'Gewichte, die passen',
  equipmentSuggestionsLoadsBody:
    'Gewichtsvorschläge richten sich nach den Kurzhanteln, Scheiben und Gewichtsschritten, die Sie eingegeben haben.',
  equipmentSuggestionsBodyweightTitle: 'Ihr Körpergewicht ist immer dabei',
  equipmentSuggestionsBodyweightBody: 'Übungen ohne Ausrüstung können überall vorgeschlagen werden, wo Sie trainieren.',
  equipmentSuggestionsHistoryTitle: 'Der Verlauf bleibt erhalten',
  equipmentSuggestionsHistoryBody:
    'Eine geänderte Ausrüstung wirkt sich nur auf neue Vorschläge aus. Ihre eingetragenen Sätze und Rekorde bleiben, wie sie sind.',
  rirTitle: 'RIR (Wiederholungen in Reserve)',
  whatIsFailureCta: 'Was ist Muskelversagen?',
  rirZeroExampleTitle: 'Was ist ein Satz bis zum Muskelversagen?',
  rirZeroExampleBody:
    'Ein solcher Satz endet, wenn Sie keine weitere Wiederholung mit sauberer Technik mehr schaffen. Im Beispiel gelingen drei Wiederholungen, beim vierten Versuch bleibt das Gewicht auf dem Weg nach oben stehen. Nur ganze Wiederholungen zählen, also werden 3 Wiederholungen eingetragen. In Reserve war nichts mehr, das ist RIR 0. Um Ihre RIR zu kennen, müssen Sie nicht bis zum Muskelversagen trainieren. Eine ehrliche Schätzung reicht und wird mit der Zeit genauer.',
  latPulldownBody:
    'Am Kabelzug ziehen Sie an einem Griff, der über ein Kabel mit einem Gewichtsblock verbunden ist, zum Beispiel beim Latzug. Tragen Sie die Zahl ein, bei der der Stift steckt. Die Rollen sind unterschiedlich übersetzt, deshalb kann sich dieselbe Zahl an einer anderen Maschine anders anfühlen.',
  leverageMachineBody:
    'Eine Maschine mit Gewichtsblock führt die Bewegung auf einer festen Bahn. Das Gewicht wählen Sie, indem Sie den Stift im Block umstecken. Tragen Sie die Zahl ein, bei der er steckt.',
  plateLoadedMachineBody:
    'Eine Maschine mit Scheiben hat keinen Gewichtsblock, Sie legen die Scheiben selbst auf. Tragen Sie das Gesamtgewicht der Scheiben ein, und zwar jedes Mal auf die gleiche Weise.',
} as const satisfies Translation<typeof english>
