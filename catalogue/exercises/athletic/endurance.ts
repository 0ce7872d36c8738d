import { type GroupSource, works } from '../../exercise-source'

export const endurance = [
  {
    id: 20000000194,
    key: 'running',
    name: ['Running', 'Løping'],
    category: 'cardio',
    pattern: null,
    motion: 'run_forward',
    position: 'standing',
    effort: null,
    muscles: works({ fremreLar: 30, legger: 28 }, { rompe: 22, bakreLar: 20 }),
    exercises: [
      {
        id: 9001010401,
        key: 'bodyweight_running',
        aliases: ['jogging', 'løpetur', 'run'],
        commonness: 'staple',
        en: {
          desc: 'The most accessible endurance training there is. Heart and lungs adapt faster than tendons, so add distance gradually.',
          steps: [
            'Begin with five minutes of brisk walking or easy jogging.',
            'Run most outings at a pace where you can talk.',
            'Walk the last few minutes.',
          ],
          cue: 'Take light, quick steps that land beneath you.',
        },
        no: {
          desc: 'Den mest tilgjengelige kondisjonstreningen som finnes. Hjerte og lunger tilpasser seg raskere enn sener, så øk lengden gradvis.',
          steps: [
            'Begynn med fem minutter rask gange eller rolig jogg.',
            'Løp de fleste turene i pratetempo.',
            'Gå de siste minuttene.',
          ],
          cue: 'Ta lette, raske steg som lander under deg.',
        },
      },
    ],
  },
  {
    id: 20000000195,
    key: 'treadmill',
    name: ['Treadmill', 'Tredemølle'],
    category: 'cardio',
    pattern: null,
    motion: 'treadmill_steps',
    position: 'standing',
    effort: null,
    muscles: works({ fremreLar: 30, legger: 28 }, { rompe: 23, bakreLar: 19 }),
    exercises: [
      {
        id: 9001010501,
        key: 'lever_treadmill',
        aliases: ['mølle', 'treadmill running', 'incline walk', 'løping inne'],
        equipment: 'treadmill',
        commonness: 'staple',
        en: {
          desc: 'Exact speed and slope in any weather, which makes intervals easy to repeat and compare.',
          steps: [
            'Clip on the safety key and start at walking pace.',
            'Raise the speed or the incline in small steps.',
            'Slow to a walk and stop the belt before you step off.',
          ],
          cue: 'Look ahead and keep your hands off the rails.',
        },
        no: {
          desc: 'Nøyaktig fart og stigning uansett vær, så intervaller blir lette å gjenta og sammenligne.',
          steps: [
            'Fest nødstoppen og start i gangfart.',
            'Øk fart eller stigning i små trinn.',
            'Senk til gange og stopp båndet før du går av.',
          ],
          cue: 'Se fremover, og hold hendene unna håndtakene.',
        },
      },
    ],
  },
  {
    id: 20000000196,
    key: 'walking',
    name: ['Walking', 'Gange'],
    category: 'cardio',
    pattern: null,
    motion: 'repeated_steps',
    position: 'standing',
    effort: null,
    muscles: works({ legger: 32, fremreLar: 28 }, { rompe: 24, bakreLar: 16 }),
    exercises: [
      {
        id: 9001010601,
        key: 'bodyweight_walking',
        aliases: ['gåtur', 'fjelltur', 'hiking', 'walk'],
        commonness: 'staple',
        en: {
          desc: 'Good for your health and costs almost nothing in recovery, so it fits on the days between workouts.',
          steps: [
            'Set off at an easy pace in comfortable shoes.',
            'Speed up until you are warm and breathing a little harder.',
            'Seek out hills when flat ground gets too easy.',
          ],
          cue: 'Let your arms swing freely.',
        },
        no: {
          desc: 'Bra for helsen og koster nesten ingen restitusjon, så det passer på dagene mellom øktene.',
          steps: [
            'Start i rolig tempo med gode sko.',
            'Øk til du blir varm og puster litt tyngre.',
            'Oppsøk bakker når flatmark blir for lett.',
          ],
          cue: 'La armene svinge fritt.',
        },
      },
    ],
  },
  {
    id: 20000000197,
    key: 'cycling',
    name: ['Cycling', 'Sykling'],
    about: ['Pedaling, on the road or indoors.', 'Sykling ute eller inne.'],
    category: 'cardio',
    pattern: null,
    motion: 'pedal_cycle',
    position: 'seated',
    effort: null,
    muscles: works({ fremreLar: 52 }, { rompe: 24, bakreLar: 12, legger: 12 }),
    exercises: [
      {
        id: 9001010701,
        key: 'lever_indoor_cycling',
        aliases: ['spinning', 'stationary bike', 'innesykling', 'spin bike', 'spinningsykkel'],
        equipment: 'exercise_bike',
        commonness: 'staple',
        en: {
          desc: 'Free of impact and easy to dose, whether as a warm-up, a long easy ride or hard intervals.',
          steps: [
            'Set the saddle so your knee is slightly bent at the bottom.',
            'Pedal lightly for a few minutes, then add resistance.',
            'Hold about 80 to 90 turns a minute, and spin easily to finish.',
          ],
          cue: 'If your hips bounce, add resistance.',
        },
        no: {
          desc: 'Uten støt og lett å dosere, enten det er oppvarming, rolig langtur eller harde intervaller.',
          steps: [
            'Still setet slik at kneet er lett bøyd i bunnen.',
            'Tråkk lett noen minutter, og legg så på motstand.',
            'Hold rundt 80 til 90 tråkk i minuttet, og avslutt med lett tråkk.',
          ],
          cue: 'Hopper hoften, legger du på motstand.',
        },
      },
      {
        id: 9001010702,
        key: 'lever_outdoor_cycling',
        aliases: ['sykkeltur', 'bike ride', 'road cycling'],
        equipment: 'bicycle',
        en: {
          desc: 'Hours of endurance that the joints hardly notice, and the trip to work counts too.',
          steps: [
            'Check brakes and tires, and put on a helmet.',
            'Ride the first ten minutes in a light gear.',
            'Shift down before the climbs to keep your legs turning.',
          ],
          cue: 'Keep your elbows soft and your shoulders low.',
        },
        no: {
          desc: 'Timevis med utholdenhet som leddene knapt merker, og turen til jobben teller også.',
          steps: [
            'Sjekk bremser og dekk, og ta på hjelm.',
            'Sykle de første ti minuttene på lett gir.',
            'Gir ned før bakkene, så beina fortsetter å gå rundt.',
          ],
          cue: 'Hold albuene myke og skuldrene lave.',
        },
      },
    ],
  },
  {
    id: 20000000198,
    key: 'rowing',
    name: ['Indoor rowing', 'Romaskin'],
    category: 'cardio',
    pattern: null,
    motion: 'row_cycle',
    position: 'seated',
    effort: null,
    muscles: works({ fremreLar: 30, ovreRygg: 20 }, { rompe: 16, lats: 14, bakreLar: 8, biceps: 6 }, { nedreRygg: 6 }),
    exercises: [
      {
        id: 9001010801,
        key: 'lever_rowing',
        aliases: ['roergometer', 'rower', 'erg'],
        equipment: 'rowing_machine',
        commonness: 'staple',
        en: {
          desc: 'Endurance for legs and back at once. Despite appearances, most of each stroke comes from the legs.',
          steps: [
            'Strap in and slide forward until your shins are upright, arms straight.',
            'Push with your legs, lean back a little, then pull the handle to your lower ribs.',
            'Return in reverse order: arms, trunk, knees.',
          ],
          cue: 'Take twice as long coming forward as driving back.',
        },
        no: {
          desc: 'Utholdenhet for bein og rygg på én gang. Selv om det ikke ser slik ut, kommer det meste av taket fra beina.',
          steps: [
            'Fest føttene og gli frem til leggene står loddrett, med strake armer.',
            'Skyv med beina, len deg litt bak, og trekk så håndtaket til nederste ribbein.',
            'Gå tilbake i motsatt rekkefølge: armer, overkropp, knær.',
          ],
          cue: 'Bruk dobbelt så lang tid frem som bak.',
        },
      },
    ],
  },
  {
    id: 20000000199,
    key: 'double-poling',
    name: ['Ski machine', 'Stakemaskin'],
    category: 'cardio',
    pattern: null,
    motion: 'ski_pull_cycle',
    position: 'standing',
    effort: null,
    muscles: works({ lats: 36, mage: 26 }, { triceps: 20, rompe: 10, bakreLar: 8 }),
    exercises: [
      {
        id: 9001010901,
        key: 'lever_double_poling',
        aliases: ['staking', 'ski erg', 'double poling'],
        equipment: 'ski_machine',
        en: {
          desc: 'Cross-country poling indoors, and a way to train your heart while tired legs get a break.',
          steps: [
            'Stand tall with the handles just above your head, elbows bent.',
            'Drop your weight onto them by folding at the hips.',
            'Finish with your hands past your thighs, and rise again.',
          ],
          cue: 'Start the pull with your stomach, not your arms.',
        },
        no: {
          desc: 'Staking innendørs, og en måte å trene hjertet på mens slitne bein får fri.',
          steps: [
            'Stå rak med håndtakene like over hodet og bøyde albuer.',
            'Legg kroppsvekten på dem ved å bøye i hoften.',
            'Avslutt med hendene forbi lårene, og reis deg igjen.',
          ],
          cue: 'Start taket med magen, ikke med armene.',
        },
      },
    ],
  },
  {
    id: 20000000200,
    key: 'elliptical',
    name: ['Elliptical', 'Ellipsemaskin'],
    category: 'cardio',
    pattern: null,
    motion: 'elliptical_cycle',
    position: 'standing',
    effort: null,
    muscles: works({ fremreLar: 36, rompe: 26 }, { bakreLar: 16, legger: 12, ovreRygg: 10 }),
    exercises: [
      {
        id: 9001011001,
        key: 'lever_elliptical',
        aliases: ['crosstrainer', 'cross trainer'],
        equipment: 'elliptical',
        en: {
          desc: 'Close to running in effort, but your feet never land, which sore knees and shins appreciate.',
          steps: [
            'Hold the fixed handles as you step on.',
            'Find a smooth stride, then push and pull the moving handles.',
            'Let the pedals stop completely before you get off.',
          ],
          cue: 'Use enough resistance that you drive the machine, not the reverse.',
        },
        no: {
          desc: 'Nesten like krevende som løping, men føttene lander aldri, og det setter ømme knær og legger pris på.',
          steps: [
            'Hold i de faste håndtakene når du går på.',
            'Finn et jevnt steg, og skyv og trekk så i de bevegelige håndtakene.',
            'La pedalene stoppe helt før du går av.',
          ],
          cue: 'Ha så mye motstand at du driver maskinen, og ikke omvendt.',
        },
      },
    ],
  },
  {
    id: 20000000201,
    key: 'stair-climb',
    name: ['Stair machine', 'Trappemaskin'],
    category: 'cardio',
    pattern: null,
    motion: 'climb_cycle',
    position: 'standing',
    effort: null,
    unit: 5,
    muscles: works({ fremreLar: 38, rompe: 34 }, { legger: 18, bakreLar: 10 }),
    exercises: [
      {
        id: 9001011101,
        key: 'lever_stair_climb',
        aliases: ['trappegang', 'stair climber', 'stepmill', 'stepper'],
        equipment: 'stair_machine',
        en: {
          desc: 'An endless staircase gives a high pulse at walking speed, and prepares you well for the mountains.',
          steps: [
            'Start slowly and note where the stop button is.',
            'Place most of your foot on each step.',
            'Lower the speed for the last minute, and stop before stepping down.',
          ],
          cue: 'Touch the rails for balance, but do not hang on them.',
        },
        no: {
          desc: 'En endeløs trapp gir høy puls i gangfart, og er god forberedelse til fjellet.',
          steps: [
            'Start rolig, og merk deg hvor stoppknappen er.',
            'Sett det meste av foten på hvert trinn.',
            'Senk farten det siste minuttet, og stopp før du går ned.',
          ],
          cue: 'Bruk rekkverket til balanse, men ikke heng på det.',
        },
      },
    ],
  },
] as const satisfies readonly GroupSource[]
