export const onboarding = {
  common: {
    next: 'Next',
    saveError: "Couldn't save your profile. Please try again.",
  },
  bodyweight: {
    videoTitle: 'Why we ask for your weight',
    explainAction: 'Why do we ask?',
  },
  weightUnit: {
    title: 'Which weight unit do you prefer?',
    subtitle: 'Tovrik uses this as the primary unit in the app.',
    kg: 'Kilograms',
    lb: 'Pounds',
    equipmentTitle: 'Tovrik converts it for you',
    equipmentBodyKg:
      'If the equipment is marked in lb, Tovrik gives you load suggestions in lb and also shows the equivalent in kg. You do not need to convert it yourself.',
    equipmentBodyLb:
      'If the equipment is marked in kg, Tovrik gives you load suggestions in kg and also shows the equivalent in lb. You do not need to convert it yourself.',
  },
  equipmentProfile: {
    title: 'Name your training location',
    equipmentCanChangeLater: 'You can add or remove equipment at this location later.',
    nameLabel: 'Training location name',
    namePlaceholder: 'For example Full gym',
    fullGymName: 'My gym',
    smallGymName: 'My small gym',
    homeGymName: 'My home gym',
    freeWeightsName: 'My free weights',
    bodyweightName: 'Bodyweight only',
    customName: 'My equipment',
    moreProfilesTitle: 'Do you train in more than one place?',
    moreProfilesBody:
      'You can create more training locations later—for example, one for home and one for the gym. Tovrik will then suggest exercises that fit the equipment available at each location.',
  },
  sexStep: {
    visualTitle: 'Visual style',
    maleAlt: 'Tovrik man',
    femaleAlt: 'Tovrik woman',
  },
  aboutYou: {
    male: 'Male figure',
    female: 'Female figure',
  },
  welcome: {
    description: 'Log your workouts. Get feedback. Build strength.',
    title: 'Hi,\nWelcome to Tovrik',
    titleWithName: 'Hi {name},\nWelcome to Tovrik',
    body: 'Tovrik adapts your training to you. To give you useful suggestions, the app needs to know a little about your experience and the equipment you have available.',
    nextButton: 'Start setup',
    eyebrow: 'Strength training log',
    sneakPeek: 'Take a sneak peek',
    previewHome: 'See today’s workout and the status of your muscles.',
    previewExercise: 'See warm-up sets, work sets and exercise targets.',
    previewRest: 'Keep track of rest between sets.',
    previewMuscleStimulusTitle: 'Muscle stimulus',
    previewMuscleStimulus:
      'See how much training stimulus each muscle group has received compared with the recommended amount.',
    previewProgress: 'Follow your progress and see your personal bests.',
    previewWeight: 'Choose the weight you will lift.',
    previewNavigation: 'Swipe or tap the sides to browse.',
    intro:
      'Log strength workouts, track your progress, and get suggestions for weights and reps. Follow a program or train freely.',
  },
  experience: {
    title: 'How much have you trained?',
    subtitle:
      'Tovrik uses your experience to choose suitable exercises and adapt training volume and program suggestions to your level.',
    beginner: 'Beginner',
    beginnerDesc: 'You have trained for less than six months.',
    intermediate: 'Intermediate',
    intermediateDesc: 'You have trained regularly for six months to two years.',
    advanced: 'Advanced',
    advancedDesc: 'You have trained regularly for more than two years.',
  },
  nextAction: {
    title: 'Your basic setup is ready!',
    titleWithName: 'Your basic setup is ready, {name}!',
    prompt: 'Here’s what we recommend next:',
    startNowTitle: 'You can also start a workout right away',
    startNowBody: 'Begin logging now and complete your profile later.',
    personalizeTitle: 'Let Tovrik get to know you',
    personalizeBody: 'The more we know about you, the better we can tailor exercises, loads, and recovery.',
    titlePrefix: "Don't just log.",
    titleHighlight: 'Lift with purpose.',
    trainYourWayTitle: 'Train your way.',
    trainYourWayBody:
      'Follow a program, switch exercises, or train freely. Tovrik guides you based on what you actually do.',
    knowWhenEnoughTitle: "Know when you've done enough.",
    knowWhenEnoughBody:
      'Track the work for each muscle and see when you reach the recommended amount for your workout.',
    knowWhatsNextTitle: 'Know what to do next time.',
    knowWhatsNextBody: 'Your training history becomes suggestions for weight, reps, and progression.',
    startJourney: 'Get started',
  },
  equipment: {
    title: 'What equipment do you usually have access to?',
    subtitle:
      'Choose the training location that best matches the equipment you have access to. This helps Tovrik suggest exercises and loads that fit where you train.',
    customTitle: 'Choose equipment yourself',
    selectedCount: 'Equipment selected: {count}',
    customize: 'Review and customize',
    additionalEquipmentTitle: 'More and specialty equipment',
    chooseAtLeastOne: 'Select at least one option.',
    nextButton: 'Next',
  },
  completion: {
    male: 'Male',
    female: 'Female',
    beginner: 'Beginner',
    intermediate: 'Intermediate',
    advanced: 'Advanced',
  },
  skip: 'Skip',
  back: 'Back',
  rirScale: {
    body: 'RIR (reps in reserve) is how many more reps you could have done with good technique when you ended the set. If you did 8 reps and could have managed 10, your RIR is 2. RIR 0 means you had no reps left. If you cannot judge it, choose “Help me estimate”.',
  },
} as const
