import { type GroupSource, works } from '../../exercise-source'

export const trapsAndNeck = [
  {
    id: 20000000133,
    key: 'shrug',
    name: ['Shrug', 'Skuldertrekk'],
    about: ['Lifting the shoulders toward the ears against a load.', 'Løft av skuldrene mot ørene med belastning.'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'shoulders_up_down',
    position: 'standing',
    effort: 'grip',
    muscles: works({ ovreRygg: 82 }, { underarmer: 12 }, { nakke: 6 }),
    exercises: [
      {
        id: 9001003801,
        key: 'dumbbell_shrug',
        aliases: ['shrugs', 'skulderhev', 'trap raise', 'axelryckningar', 'Schulterheben', 'Nackenheben'],
        equipment: 'dumbbell',
        pair: true,
        en: {
          desc: 'A short, simple lift for the slope between neck and shoulder, with the weights hanging naturally at your sides.',
          steps: [
            'Stand tall with a dumbbell in each hand.',
            'Lift your shoulders as high as they go and hold for a second.',
            'Lower them until you feel a stretch.',
          ],
          cue: 'Straight up and straight down, with no rolling.',
        },
        no: {
          desc: 'Et kort og enkelt løft for partiet mellom nakke og skulder, med vektene hengende naturlig langs siden.',
          steps: [
            'Stå oppreist med en manual i hver hånd.',
            'Løft skuldrene så høyt de går, og hold i ett sekund.',
            'Senk dem til du kjenner en strekk.',
          ],
          cue: 'Rett opp og rett ned, uten å rulle.',
        },
      },
      {
        id: 9001003802,
        key: 'barbell_shrug',
        aliases: [
          'shrugs med stang',
          'skulderhev med stang',
          'szrugi',
          'wzruszanie barkami',
          'kaptury',
          'axelryckningar',
        ],
        equipment: 'barbell',
        en: {
          desc: 'The trapezius soon outgrows the dumbbell rack, and a bar has no such limit. Straps are fine if your grip gives out first.',
          steps: [
            'Lift the bar with a flat back and hold it just outside your thighs.',
            'Shrug up and slightly back with straight arms.',
            'Let your shoulders all the way down.',
          ],
          cue: 'Keep your head still and your knees quiet.',
        },
        no: {
          desc: 'Trapezius vokser fort fra manualstativet, mens stangen ikke har noen slik grense. Bruk gjerne reimer hvis grepet svikter først.',
          steps: [
            'Løft stangen med rett rygg og hold den like utenfor lårene.',
            'Trekk skuldrene opp og litt bakover med strake armer.',
            'Slipp skuldrene helt ned.',
          ],
          cue: 'Hold hodet stille og knærne i ro.',
        },
      },
    ],
  },
  {
    id: 20000000134,
    key: 'reverse-snow-angel',
    name: ['Reverse snow angel', 'Omvendt snøengel'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'arms_open_back',
    position: 'prone_floor',
    effort: 'raise_fly',
    muscles: works({ ovreRygg: 56 }, { skulder: 30 }, { nedreRygg: 14 }),
    exercises: [
      {
        id: 9001003901,
        key: 'bodyweight_reverse_snow_angel',
        aliases: ['snøengel på magen', 'prone angel'],
        ownWeight: 10,
        en: {
          desc: 'A slow sweep that keeps the muscles between the shoulder blades switched on throughout, welcome after a day at a desk.',
          steps: [
            'Lie face down with your arms by your hips, and lift them just off the floor.',
            'Sweep them out and around until your hands nearly meet overhead.',
            'Sweep back without touching down.',
          ],
          cue: 'Keep your hands hovering and your gaze on the floor.',
        },
        no: {
          desc: 'En langsom bue som holder musklene mellom skulderbladene i arbeid hele tiden, og gjør godt etter en dag ved pulten.',
          steps: [
            'Ligg på magen med armene langs hoften, og løft dem så vidt fra gulvet.',
            'Før dem ut og rundt til hendene nesten møtes over hodet.',
            'Før dem tilbake uten å berøre gulvet.',
          ],
          cue: 'La hendene sveve, og hold blikket i gulvet.',
        },
      },
    ],
  },
  {
    id: 20000000135,
    key: 'neck-hold',
    name: ['Four-way neck hold', 'Nakkehold i fire retninger'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'hold_still',
    position: 'seated',
    effort: 'neck',
    unit: 5,
    muscles: works({ nakke: 100 }),
    exercises: [
      {
        id: 9001004001,
        key: 'bodyweight_neck_hold',
        aliases: ['isometrisk nakketrening', 'neck isometrics'],
        guidedRound: {
          kind: 'four_way_isometric',
          minimumHoldSeconds: 5,
          maximumHoldSeconds: 10,
          defaultHoldSeconds: 7,
          directions: ['forehead', 'back_of_head', 'left_side', 'right_side'],
        },
        en: {
          desc: 'One guided round strengthens the neck from every side without moving it, with your own hand as the resistance.',
          steps: [
            'Sit tall with your chin level and keep breathing throughout.',
            'Place a palm on your forehead and build up a gentle pressure while your head stays still.',
            'At each signal, move on: the back of the head, the left side, then the right.',
            'Stop at once if you feel pain, tingling or dizziness.',
          ],
          cue: 'Ease the pressure on and off; half your strength is enough.',
        },
        no: {
          desc: 'Én veiledet runde styrker nakken fra alle kanter uten å bevege den, med din egen hånd som motstand.',
          steps: [
            'Sitt oppreist med haken vannrett, og pust hele tiden.',
            'Legg håndflaten mot pannen og bygg opp et lett trykk mens hodet står stille.',
            'Gå videre ved hvert signal: bakhodet, venstre side og så høyre.',
            'Stopp med en gang ved smerte, prikking eller svimmelhet.',
          ],
          cue: 'Øk og slipp trykket gradvis; halv kraft er nok.',
        },
      },
    ],
  },
  {
    id: 20000000136,
    key: 'neck-curl',
    name: ['Neck curl', 'Nakkebøy'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'neck_flexion',
    position: 'supine_floor',
    effort: 'neck',
    fewReps: true,
    muscles: works({ nakke: 95 }, {}, { mage: 5 }),
    exercises: [
      {
        id: 9001004101,
        key: 'bodyweight_neck_curl',
        aliases: ['hodeløft', 'neck flexion'],
        ownWeight: 8,
        commonness: 'niche',
        variantOnly: true,
        en: {
          desc: 'Lifting the head alone is a real load for an untrained neck, so build the repetitions up over weeks.',
          steps: [
            'Lie on your back with bent knees and tuck your chin.',
            'Curl your head slowly off the floor while your shoulders stay down.',
            'Lay it back softly, and stop if anything hurts.',
          ],
          cue: 'Make a double chin before you lift.',
        },
        no: {
          desc: 'Hodet alene er en skikkelig belastning for en utrent nakke, så øk repetisjonene over flere uker.',
          steps: [
            'Ligg på ryggen med bøyde knær og trekk haken inn.',
            'Rull hodet rolig opp fra gulvet mens skuldrene blir liggende.',
            'Legg det mykt ned, og stopp hvis noe gjør vondt.',
          ],
          cue: 'Lag dobbelthake før du løfter.',
        },
      },
    ],
  },
] as const satisfies readonly GroupSource[]
