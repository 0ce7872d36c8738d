import { type GroupSource, works } from '../../exercise-source'

export const forearms = [
  {
    id: 20000000146,
    key: 'reverse-curl',
    name: ['Reverse curl', 'Omvendt curl'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'elbow_bend_palms_down',
    position: 'standing',
    effort: 'arm_isolation',
    muscles: works({ underarmer: 52, biceps: 48 }),
    exercises: [
      {
        id: 9001005101,
        key: 'barbell_reverse_curl',
        aliases: ['curl med overhåndsgrep', 'overhand curl'],
        equipment: 'barbell',
        en: {
          desc: 'Palms down puts the biceps at a disadvantage and hands the work to the forearm. Expect about two thirds of your usual curl.',
          steps: [
            'Hold the bar overhand at shoulder width.',
            'Curl it to your chest with your elbows at your sides.',
            'Lower it slowly.',
          ],
          cue: 'Do not let the bar bend your wrists down.',
        },
        no: {
          desc: 'Med håndflatene ned får biceps dårlige kår, og underarmen må ta over. Regn med rundt to tredeler av vanlig curlvekt.',
          steps: [
            'Hold stangen i skulderbredt overhåndsgrep.',
            'Løft den til brystet med albuene inntil siden.',
            'Senk rolig.',
          ],
          cue: 'Ikke la stangen bøye håndleddene ned.',
        },
      },
    ],
  },
  {
    id: 20000000147,
    key: 'wrist-curl',
    name: ['Wrist curl', 'Håndleddscurl'],
    about: [
      'Bending the wrists with the palms up, for the inner forearm.',
      'Bøying av håndleddene med håndflatene opp, for innsiden av underarmen.',
    ],
    category: 'upper',
    pattern: 'isolation',
    motion: 'wrist_bend_palms_up',
    position: 'seated',
    effort: 'grip',
    muscles: works({ underarmer: 100 }),
    exercises: [
      {
        id: 9001005201,
        key: 'dumbbell_wrist_curl',
        aliases: ['underarmscurl', 'forearm curl'],
        equipment: 'dumbbell',
        pair: true,
        commonness: 'uncommon',
        en: {
          desc: 'Builds the fleshy inside of the forearm. The movement is short, so it takes high repetitions.',
          steps: [
            'Sit with your forearms on your thighs, palms up and hands past your knees.',
            'Let the dumbbells bend your wrists back.',
            'Curl them as high as you can.',
          ],
          cue: 'Keep your forearms glued to your thighs.',
        },
        no: {
          desc: 'Bygger den kjøttfulle innsiden av underarmen. Bevegelsen er kort, så den trenger mange repetisjoner.',
          steps: [
            'Sitt med underarmene på lårene, håndflatene opp og hendene foran knærne.',
            'La manualene bøye håndleddene bakover.',
            'Løft dem så høyt du kan.',
          ],
          cue: 'Hold underarmene limt til lårene.',
        },
      },
      {
        id: 9001005202,
        key: 'barbell_wrist_curl',
        aliases: ['underarmscurl med stang', 'finger curl'],
        equipment: 'barbell',
        commonness: 'uncommon',
        en: {
          desc: 'Letting a bar roll out into the fingers adds grip work to the wrist movement.',
          steps: [
            'Sit and rest your forearms on your thighs with the bar in an underhand grip.',
            'Lower it and let it roll toward your fingertips.',
            'Close your hands, then curl your wrists up.',
          ],
          cue: 'Open your fingers only as far as you can control.',
        },
        no: {
          desc: 'Lar du stangen rulle ut i fingrene, får du grepstrening i tillegg til håndleddsbevegelsen.',
          steps: [
            'Sitt med underarmene på lårene og stangen i underhåndsgrep.',
            'Senk den og la den rulle ut mot fingertuppene.',
            'Lukk hendene, og bøy håndleddene opp.',
          ],
          cue: 'Åpne fingrene bare så langt du har kontroll.',
        },
      },
    ],
  },
  {
    id: 20000000148,
    key: 'wrist-extension',
    name: ['Wrist extension', 'Omvendt håndleddscurl'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'wrist_bend_palms_down',
    position: 'seated',
    effort: 'grip',
    muscles: works({ underarmer: 100 }),
    exercises: [
      {
        id: 9001005301,
        key: 'dumbbell_wrist_extension',
        aliases: ['håndleddsstrekk', 'reverse wrist curl'],
        equipment: 'dumbbell',
        pair: true,
        commonness: 'uncommon',
        en: {
          desc: 'Strengthens the back of the forearm, which steadies the wrist whenever you grip. It needs very little weight.',
          steps: [
            'Sit with a dumbbell in each hand and your forearms on your thighs, palms down and hands past your knees.',
            'Lift your knuckles toward the ceiling.',
            'Take three seconds to lower them.',
          ],
          cue: 'Hold the handle loosely and move from the wrist.',
        },
        no: {
          desc: 'Styrker oversiden av underarmen, som holder håndleddet stødig hver gang du griper. Det skal svært lite vekt til.',
          steps: [
            'Sitt med en manual i hver hånd og underarmene på lårene, håndflatene ned og hendene foran knærne.',
            'Løft knokene mot taket.',
            'Bruk tre sekunder på å senke dem.',
          ],
          cue: 'Hold løst i håndtaket og beveg fra håndleddet.',
        },
      },
    ],
  },
  {
    id: 20000000149,
    key: 'dead-hang',
    name: ['Dead hang', 'Heng i stang'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'hands_grip',
    position: 'hanging',
    effort: 'grip',
    unit: 5,
    muscles: works({ underarmer: 80 }, {}, { lats: 12, skulder: 8 }),
    exercises: [
      {
        id: 9001005401,
        key: 'bodyweight_dead_hang',
        aliases: ['dødheng', 'bar hang', 'grip hang'],
        equipment: 'pull_up_bar',
        en: {
          desc: 'Simply holding on builds the grip for pull-ups and deadlifts, and gives the shoulders a long stretch.',
          steps: [
            'Step up and take the bar overhand with your thumbs around it.',
            'Ease your weight onto your hands and breathe calmly.',
            'Step down before your fingers open by themselves.',
          ],
          cue: 'Squeeze the bar instead of merely hooking it.',
        },
        no: {
          desc: 'Bare det å holde seg fast bygger grepet til pull-ups og markløft, og gir skuldrene en lang strekk.',
          steps: [
            'Gå opp og ta overhåndsgrep med tomlene rundt stangen.',
            'Legg vekten gradvis over på hendene, og pust rolig.',
            'Gå ned før fingrene åpner seg av seg selv.',
          ],
          cue: 'Klem rundt stangen i stedet for bare å hekte deg på.',
        },
      },
    ],
  },
] as const satisfies readonly GroupSource[]
