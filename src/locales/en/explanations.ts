export const explanations = {
  title: 'User Manual',
  subtitle: 'Learn to use Tovrik',
  sectionPhilosophyTitle: 'How Tovrik thinks',
  sectionPhilosophyBody: 'See why the plan follows you, and not the other way around.',
  sectionPhilosophySubtitle: 'Why the plan is flexible',
  philosophyEntryTitle: 'Training does not have to go to plan',
  philosophyTitle: 'How Tovrik thinks',
  philosophyIntro:
    'The plan is a starting point: log what you actually do, and Tovrik adapts the next suggestion to it.',
  sectionScoresTitle: 'Scores and progress',
  sectionScoresBody: 'See how your sets become a Muscle score, and what it says about your training.',
  sectionScoresSubtitle: 'How Muscle score is calculated',
  sectionEffortTitle: 'RIR - Reps in reserve',
  sectionEffortBody: 'Learn to judge your reps in reserve, and how close to failure a set was.',
  sectionEffortSubtitle: 'Understand reps in reserve',
  sectionEquipmentTitle: 'Equipment',
  sectionEquipmentBody: 'Learn how the machines differ and which weight to log.',
  sectionEquipmentSubtitle: 'Machines and weight logging',
  sectionBodyTitle: 'Body and measurements',
  sectionBodyBody: 'See how your body weight is used in exercises and suggestions.',
  sectionBodySubtitle: 'Body weight explained',
  muscleGrowthScoreTitle: 'Muscle score',
  muscleGrowthScoreBody:
    'Weight and reps show what you lifted, but not how hard it was. Muscle score also counts how close to failure you were (RIR) and how much the exercise works each muscle. A challenging set therefore scores higher than an easy one with the same weight and reps. Use the score as an estimate of the growth stimulus your muscles got, not as a number to maximize. A workout’s total counts each set for every muscle it works, so it is usually higher than the scores of its exercises added up.',
  muscleGrowthScoreExampleLabel: 'Example',
  bodyWeightTitle: 'Body weight',
  cableMachineTitle: 'Cable machine',
  pinLoadedMachineTitle: 'Pin-loaded machine',
  plateLoadedMachineTitle: 'Plate-loaded machine',
  equipmentGuideTitle: 'Equipment and weight logging',
  equipmentGuideIntro: 'Choose a topic to see what to log and how your equipment choices are used.',
  mixedWeightUnitsTitle: 'Weight units on equipment and machines',
  mixedWeightUnitsScenario:
    'You may think in kilograms while a machine at your gym is marked in pounds. You do not need to convert anything yourself.',
  mixedWeightUnitsStepEquipmentTitle: 'Add the machine',
  mixedWeightUnitsStepEquipmentBody:
    'Open the exercise in a workout, tap its machine, add yours, and choose the unit it is marked in.',
  mixedWeightUnitsStepOverrideTitle: 'Select the right equipment',
  mixedWeightUnitsStepOverrideBody:
    'Select that machine when you do the exercise. Suggestions and logging then use the same unit as its weight stack.',
  mixedWeightUnitsHistoryTitle: 'Example: 80 lb',
  mixedWeightUnitsResult:
    'Set the pin at 80 lb and log 80. Tovrik counts it as 36.3 kg, so your history and records stay comparable.',
  weightEntryMeaningTitle: 'Which weight should I log?',
  weightEntryMeaningIntro:
    'It depends on the equipment. If in doubt, open “Weight and logging” in the exercise details to see what the number stands for.',
  weightEntryFreeWeightsTitle: 'Two dumbbells or kettlebells',
  weightEntryFreeWeightsBody:
    'When the weight is shown per dumbbell or kettlebell, log the weight of one. With 20 kg in each hand, you log 20 kg.',
  weightEntryBarbellTitle: 'Bar and plates',
  weightEntryBarbellBody: 'Log the bar and all the plates together. A 20 kg bar with 20 kg on each side is 60 kg.',
  weightEntryBodyweightTitle: 'Bodyweight exercises',
  weightEntryBodyweightBody:
    'Log only the weight you add, such as a plate on a belt. Tovrik adds the share of your body weight that the exercise lifts.',
  weightEntryAssistanceTitle: 'Assisted machines',
  weightEntryAssistanceBody:
    'Log the assistance you set on the machine. More assistance makes the exercise easier, so a lower number is progress.',
  multipleMachinesTitle: 'Multiple machines of the same type',
  multipleMachinesIntro: 'Two machines can look alike and still have different weights, steps, or units.',
  multipleMachinesNameTitle: 'Each machine gets its own choice',
  multipleMachinesNameBody: 'Every machine you add appears as a separate choice when you set up the exercise.',
  multipleMachinesNumbersTitle: 'Register each machine',
  multipleMachinesNumbersBody:
    'Enter the unit, lowest weight, highest weight, and weight step as they are marked on each machine.',
  multipleMachinesChooseTitle: 'Choose the right one',
  multipleMachinesChooseBody:
    'Select the machine you are using before you log the set. The suggestions then follow its weights.',
  equipmentWeightStepsTitle: 'Why enter the weights?',
  equipmentWeightStepsIntro:
    'A suggestion only helps if you can set it on the machine. Three numbers tell Tovrik which weights exist.',
  equipmentWeightStepsRangeTitle: 'Minimum and maximum weight',
  equipmentWeightStepsRangeBody: 'Enter the lightest and heaviest weight on the stack, for example 5 kg and 100 kg.',
  equipmentWeightStepsIncrementTitle: 'Distance between steps',
  equipmentWeightStepsIncrementBody:
    'Enter how much the weight rises from one step to the next. If the stack reads 5, 10, and 15 kg, the step is 5 kg.',
  equipmentWeightStepsSuggestionTitle: 'Available suggestions',
  equipmentWeightStepsSuggestionBody:
    'Tovrik picks among the weights the machine has. With 5 kg steps you get 40 or 45 kg, never 42 kg.',
  barsAndPlatesTitle: 'Bar and weight plates',
  barsAndPlatesIntro:
    'When Tovrik knows your bars and plates, it suggests loads you can build and shows what goes on each side.',
  barsAndPlatesBarTitle: "The bar's own weight",
  barsAndPlatesBarBody:
    'The bar counts as part of the load. A standard barbell weighs 20 kg or 45 lb, while shorter bars often weigh less.',
  barsAndPlatesPlatesTitle: 'Available plates',
  barsAndPlatesPlatesBody:
    'Select the plate sizes you have. If the supply is limited, you can also enter how many pairs there are of each.',
  barsAndPlatesTotalTitle: 'Log the total weight',
  barsAndPlatesTotalBody:
    'Add the bar and the plates on both sides. With a 20 kg bar and 30 kg on each side, you log 80 kg.',
  equipmentSuggestionsTitle: 'How equipment affects suggestions',
  equipmentSuggestionsIntro:
    'The equipment at your training location decides which exercises and loads Tovrik suggests.',
  equipmentSuggestionsExercisesTitle: 'Exercises you can do',
  equipmentSuggestionsExercisesBody:
    'Today’s workout and new programs are built from exercises you have the equipment for.',
  equipmentSuggestionsLoadsTitle: 'Loads that fit',
  equipmentSuggestionsLoadsBody:
    'Suggested loads are fitted to the dumbbells, plates, and machine steps you have entered.',
  equipmentSuggestionsBodyweightTitle: 'Bodyweight is always available',
  equipmentSuggestionsBodyweightBody: 'Exercises that need no equipment can be suggested wherever you train.',
  equipmentSuggestionsHistoryTitle: 'History stays intact',
  equipmentSuggestionsHistoryBody:
    'Changing equipment only affects new suggestions. Your logged sets and records stay as they are.',
  rirTitle: 'RIR (reps in reserve)',
  whatIsFailureCta: 'What is failure?',
  rirZeroExampleTitle: 'What is a failure set?',
  rirZeroExampleBody:
    'A failure set ends when you cannot complete another rep with good technique. In this example, the lifter completes three reps. The fourth attempt stops on the way up. Only completed reps count, so the set is logged as 3 reps. There was nothing left in reserve, which makes it RIR 0. You do not need to train to failure to find your RIR. An honest estimate is enough, and it gets better with practice.',
  latPulldownBody:
    'On a cable machine, you pull a handle attached to a weight stack by a cable, as in a lat pulldown. Log the number where the pin sits. Pulleys differ, so the same number can feel different on another machine.',
  leverageMachineBody:
    'A pin-loaded machine guides the movement along a fixed path. Choose the weight by moving the pin in the weight stack, and log the number where it sits.',
  plateLoadedMachineBody:
    'A plate-loaded machine has no weight stack, so you put the plates on yourself. Log the combined weight of the plates, and do it the same way every time.',
} as const
