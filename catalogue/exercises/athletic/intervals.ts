import { type GroupSource, works } from '../../exercise-source'

export const intervals = [
  {
    id: 20000000202,
    key: 'air-bike',
    name: ['Air bike', 'Airbike'],
    category: 'cardio',
    pattern: null,
    motion: 'pedal_with_arms',
    position: 'seated',
    effort: null,
    secondsPerKm: 120,
    muscles: works({ fremreLar: 42 }, { rompe: 18, skulder: 12, ovreRygg: 12, bakreLar: 8, triceps: 8 }),
    exercises: [
      {
        id: 9001011201,
        key: 'lever_air_bike',
        aliases: ['viftesykkel', 'fan bike', 'assault bike'],
        equipment: 'air_bike',
        en: {
          desc: 'The fan pushes back harder the harder you go, so there is no ceiling on a short sprint.',
          steps: [
            'Adjust the saddle and warm up for five easy minutes.',
            'Push and pull the handles in time with your legs.',
            'Keep the pedals turning gently between efforts.',
          ],
          cue: 'Start a little slower than you think you can hold.',
        },
        no: {
          desc: 'Viften tar hardere imot jo mer du gir, så en kort spurt har ikke noe tak.',
          steps: [
            'Juster setet og varm opp rolig i fem minutter.',
            'Skyv og trekk i håndtakene i takt med beina.',
            'Hold pedalene rolig i gang mellom dragene.',
          ],
          cue: 'Start litt roligere enn du tror du kan holde.',
        },
      },
    ],
  },
  {
    id: 20000000203,
    key: 'jump-rope',
    name: ['Jump rope', 'Hoppetau'],
    category: 'cardio',
    pattern: 'jump',
    motion: 'jump_rope_cycle',
    position: 'standing',
    effort: null,
    unit: 6,
    muscles: works({ legger: 62 }, { fremreLar: 20 }, { underarmer: 10, skulder: 8 }),
    exercises: [
      {
        id: 9001011301,
        key: 'bodyweight_jump_rope',
        aliases: ['hoppe tau', 'skipping'],
        equipment: 'jump_rope',
        en: {
          desc: 'Springy ankles, timing and a quick pulse from a tool that fits in your pocket. Begin with short rounds.',
          steps: [
            'Stand on the rope and check that the handles reach your armpits.',
            'Turn it with your wrists, elbows close.',
            'Hop just high enough to clear it, landing on the balls of your feet.',
          ],
          cue: 'Jump so quietly that you only hear the rope.',
        },
        no: {
          desc: 'Spenstige ankler, rytme og høy puls med et redskap som får plass i lommen. Begynn med korte runder.',
          steps: [
            'Stå på tauet og sjekk at håndtakene når til armhulene.',
            'Sving det med håndleddene og hold albuene inntil.',
            'Hopp akkurat høyt nok, og land på tåballene.',
          ],
          cue: 'Hopp så stille at du bare hører tauet.',
        },
      },
    ],
  },
  {
    id: 20000000204,
    key: 'burpee',
    name: ['Burpee', 'Burpees'],
    category: 'cardio',
    pattern: 'explosive_full_body',
    motion: 'floor_to_standing',
    position: 'standing',
    effort: null,
    unit: 6,
    muscles: works({ fremreLar: 34 }, { bryst: 20, rompe: 16, triceps: 10, legger: 10 }, { mage: 10 }),
    exercises: [
      {
        id: 9001011401,
        key: 'bodyweight_burpee',
        aliases: ['spensthopp med armheving', 'squat thrust', 'padnij powstań'],
        en: {
          desc: 'Down to the floor and up again: the fastest way to get out of breath on two square meters.',
          steps: [
            'Crouch, plant your hands and jump or step back to a plank.',
            'Lower your chest to the floor and press up.',
            'Bring your feet to your hands and finish with a small jump.',
          ],
          cue: 'Choose a pace you can keep to the end.',
        },
        no: {
          desc: 'Ned på gulvet og opp igjen: den raskeste måten å bli andpusten på to kvadratmeter.',
          steps: [
            'Gå ned på huk, sett hendene i gulvet og hopp eller gå bak til planke.',
            'Senk brystet til gulvet og press opp.',
            'Hent føttene frem til hendene og avslutt med et lite hopp.',
          ],
          cue: 'Velg et tempo du kan holde helt ut.',
        },
      },
    ],
  },
  {
    id: 20000000205,
    key: 'mountain-climber',
    name: ['Mountain climber', 'Mountain climber'],
    category: 'cardio',
    pattern: 'explosive_full_body',
    motion: 'climb_cycle',
    position: 'prone_floor',
    effort: null,
    unit: 6,
    muscles: works({ mage: 40 }, { fremreLar: 28, skulder: 18, skraMage: 14 }),
    exercises: [
      {
        id: 9001011501,
        key: 'bodyweight_mountain_climber',
        aliases: ['fjellklatrer', 'løpende planke', 'running plank'],
        en: {
          desc: 'Running in a plank, so the pulse climbs while the trunk has to stay steady.',
          steps: [
            'Start on straight arms with your shoulders over your hands.',
            'Drive one knee toward your chest.',
            'Switch legs in a running rhythm.',
          ],
          cue: 'Keep your hips no higher than your shoulders.',
        },
        no: {
          desc: 'Løping i planke, så pulsen stiger mens overkroppen må holde seg i ro.',
          steps: [
            'Start på strake armer med skuldrene over hendene.',
            'Driv ett kne mot brystet.',
            'Bytt bein i løperytme.',
          ],
          cue: 'Ikke la hoften komme høyere enn skuldrene.',
        },
      },
    ],
  },
  {
    id: 20000000206,
    key: 'box-jump',
    name: ['Box jump', 'Kassehopp'],
    category: 'cardio',
    pattern: 'jump',
    motion: 'jump_up',
    position: 'standing',
    effort: 'explosive',
    unit: 4,
    muscles: works({ fremreLar: 42, rompe: 32 }, { legger: 18, bakreLar: 8 }),
    exercises: [
      {
        id: 9001011601,
        key: 'bodyweight_box_jump',
        aliases: ['hopp på kasse', 'spensthopp', 'plyo jump', 'lådhopp'],
        equipment: 'step_box',
        difficulty: 'intermediate',
        en: {
          desc: 'The box shortens the fall, so you can jump with full force and still land gently. Do them while you are fresh.',
          steps: [
            'Face a stable box that you are sure to clear.',
            'Swing your arms, dip and jump.',
            'Land softly with both whole feet on top, and stand.',
            'Step down rather than jumping.',
          ],
          cue: 'If you land in a deep squat, the box is too high.',
        },
        no: {
          desc: 'Kassen korter ned fallet, så du kan hoppe med full kraft og likevel lande mykt. Ta dem mens du er uthvilt.',
          steps: [
            'Stå foran en stødig kasse du er sikker på å komme opp på.',
            'Sving armene, svikt og hopp.',
            'Land mykt med hele foten på kassen, og reis deg.',
            'Gå ned i stedet for å hoppe.',
          ],
          cue: 'Lander du i dyp knebøy, er kassen for høy.',
        },
      },
    ],
  },
  {
    id: 20000000207,
    key: 'rope-waves',
    name: ['Battle rope', 'Battle rope'],
    category: 'cardio',
    pattern: null,
    motion: 'rope_wave',
    position: 'standing',
    effort: null,
    unit: 5,
    muscles: works({ skulder: 42 }, { underarmer: 18, biceps: 14, mage: 14 }, { fremreLar: 12 }),
    exercises: [
      {
        id: 9001011701,
        key: 'bodyweight_rope_waves',
        aliases: ['kamptau', 'taubølger', 'battle ropes', 'rope waves'],
        equipment: 'battle_rope',
        commonness: 'uncommon',
        en: {
          desc: 'Intervals driven by the arms, where twenty seconds feels like plenty.',
          steps: [
            'Take an end in each hand and leave some slack in the rope.',
            'Sit into a quarter squat with your stomach braced.',
            'Whip your arms up and down in turn.',
          ],
          cue: 'Send every wave all the way to the anchor.',
        },
        no: {
          desc: 'Intervaller drevet av armene, der tjue sekunder kjennes mer enn nok.',
          steps: [
            'Ta en ende i hver hånd, og la tauet ha litt slakk.',
            'Sett deg i en kvart knebøy med stram mage.',
            'Pisk armene opp og ned annenhver gang.',
          ],
          cue: 'Send hver bølge helt frem til festet.',
        },
      },
    ],
  },
] as const satisfies readonly GroupSource[]
