import { type GroupSource, works } from '../../exercise-source'

export const flyes = [
  {
    id: 20000000108,
    key: 'chest-fly',
    name: ['Chest fly', 'Flyes'],
    about: [
      'Bringing nearly straight arms together in front of the chest.',
      'Samling av nesten strake armer foran brystet.',
    ],
    category: 'upper',
    pattern: 'isolation',
    motion: 'arms_open_close',
    position: 'supine_bench',
    effort: 'raise_fly',
    muscles: works({ bryst: 82 }, { skulder: 13 }, { biceps: 5 }),
    exercises: [
      {
        id: 9001000901,
        key: 'dumbbell_chest_fly',
        aliases: ['hantelflyes', 'dumbbell flye', 'pec fly', 'écarté couché'],
        equipment: 'dumbbell',
        pair: true,
        supports: ['flat_bench'],
        en: {
          desc: 'Hardest exactly where the chest is most stretched, so light weights go a long way.',
          steps: [
            'Lie on a bench with the dumbbells over your chest, palms facing and elbows slightly bent.',
            'Open your arms in a wide arc until the weights are about level with your chest.',
            'Bring them back along the same arc.',
          ],
          cue: 'Hold the same bend in your elbows, as if hugging a barrel.',
        },
        no: {
          desc: 'Tyngst akkurat der brystet er mest strukket, så du kommer langt med lette vekter.',
          steps: [
            'Ligg på en benk med manualene over brystet, håndflatene mot hverandre og lett bøyde albuer.',
            'Åpne armene i en vid bue til vektene er omtrent i brysthøyde.',
            'Før dem tilbake i samme bue.',
          ],
          cue: 'Hold samme bøy i albuene, som om du klemmer rundt en tønne.',
        },
      },
      {
        id: 9001000902,
        key: 'cable_chest_fly',
        aliases: ['kabelkryss', 'cable crossover', 'cable flye', 'cable flies', 'brama', 'krzyżowanie linek'],
        equipment: 'cable',
        pair: true,
        attachment: 'd_handle',
        position: 'standing',
        commonness: 'staple',
        en: {
          desc: 'Cables keep pulling outward when your hands meet, so the chest gets no rest anywhere in the arc.',
          steps: [
            'Set both pulleys at shoulder height, take the handles and step forward into a split stance.',
            'Sweep your hands together in front of your chest.',
            'Let them open slowly until you feel a stretch across the chest.',
          ],
          cue: 'Think of bringing your elbows together, not your hands.',
        },
        no: {
          desc: 'Kablene drar utover også når hendene møtes, så brystet får ikke hvile noe sted i buen.',
          steps: [
            'Sett begge trinsene i skulderhøyde, ta håndtakene og gå frem med én fot foran den andre.',
            'Før hendene sammen foran brystet.',
            'Slipp dem rolig ut til det strekker over brystet.',
          ],
          cue: 'Tenk at albuene skal møtes, ikke hendene.',
        },
      },
      {
        id: 9001000903,
        key: 'lever_chest_fly',
        aliases: ['pec deck', 'butterfly', 'brystmaskin', 'machine fly', 'pec fly', 'motylek', 'voador', 'peck deck'],
        equipment: 'pin_loaded_machine',
        position: 'seated',
        commonness: 'staple',
        starter: 30,
        en: {
          desc: 'The simplest way to tire the chest without the triceps giving up first.',
          steps: [
            'Set the seat so your hands are just below shoulder height, and the arms to a mild stretch.',
            'Close the handles in front of you and hold for a moment.',
            'Open slowly with your back on the pad.',
          ],
          cue: 'Keep your chest further forward than your shoulders.',
        },
        no: {
          desc: 'Den enkleste måten å slite ut brystet på uten at triceps gir seg først.',
          steps: [
            'Still setet så hendene er like under skulderhøyde, og armene så du får en lett strekk.',
            'Før håndtakene sammen foran deg og hold et øyeblikk.',
            'Åpne rolig med ryggen mot puten.',
          ],
          cue: 'Hold brystet lenger frem enn skuldrene.',
        },
      },
      {
        id: 9001000904,
        key: 'dumbbell_floor_chest_fly',
        variant: ['on the floor', 'på gulv'],
        aliases: ['gulvflyes', 'floor fly'],
        equipment: 'dumbbell',
        pair: true,
        position: 'supine_floor',
        en: {
          desc: 'The floor stops your arms before the shoulders are overstretched, which makes this a forgiving fly for training at home.',
          steps: [
            'Lie on your back with bent knees and the dumbbells above your chest.',
            'Lower your arms out to the sides until the elbows graze the floor.',
            'Draw the weights together again without resting.',
          ],
          cue: 'Touch the floor, but do not lean on it.',
        },
        no: {
          desc: 'Gulvet stopper armene før skuldrene strekkes for langt, og gjør dette til en snill variant for hjemmetrening.',
          steps: [
            'Ligg på ryggen med bøyde knær og manualene over brystet.',
            'Senk armene ut til siden til albuene streifer gulvet.',
            'Før vektene sammen igjen uten å hvile.',
          ],
          cue: 'Berør gulvet, men ikke hvil på det.',
        },
      },
    ],
  },
  {
    id: 20000000109,
    key: 'squeeze-press',
    name: ['Squeeze press', 'Squeeze press'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'push_away',
    position: 'supine_floor',
    effort: 'press',
    muscles: works({ bryst: 70 }, { triceps: 16, skulder: 14 }),
    exercises: [
      {
        id: 9001001001,
        key: 'plate_squeeze_press',
        aliases: ['skivepress', 'svend press', 'plate press'],
        equipment: 'weight_plate',
        en: {
          desc: 'The chest works by clamping a light plate between the palms, so it makes a joint-friendly finisher when you have no dumbbells or cables.',
          steps: [
            'Lie on your back with a light plate on edge between your palms, fingers hooked over the rim.',
            'Squeeze it hard and press it slowly up from your breastbone, well clear of your face.',
            'Lower it again without easing the pressure.',
          ],
          cue: 'Press your hands together harder than you press them up.',
        },
        no: {
          desc: 'Brystet jobber ved å klemme en lett skive mellom håndflatene. En skånsom avslutning når du verken har manualer eller kabler.',
          steps: [
            'Ligg på ryggen med en lett skive på høykant mellom håndflatene og fingrene over kanten.',
            'Klem hardt og press den rolig opp fra brystbeinet, godt unna ansiktet.',
            'Senk den igjen uten å lette på trykket.',
          ],
          cue: 'Press hendene hardere sammen enn du presser dem opp.',
        },
      },
    ],
  },
] as const satisfies readonly GroupSource[]
