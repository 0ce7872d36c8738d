import { type GroupSource, works } from '../../exercise-source'

export const carries = [
  {
    id: 20000000041,
    key: 'carry',
    name: ['Loaded carry', 'Bæring'],
    about: ['Walking with heavy weights in the hands.', 'Gange med tunge vekter i hendene.'],
    category: 'fullBody',
    pattern: 'carry',
    motion: 'carry',
    position: 'standing',
    effort: 'grip',
    secondsPerKm: 1000,
    unit: 3,
    muscles: works({ underarmer: 38, ovreRygg: 26 }, { skraMage: 12, mage: 8 }, { rompe: 8, fremreLar: 8 }),
    exercises: [
      {
        id: 9001010201,
        key: 'dumbbell_farmers_carry',
        variant: ['farmer’s walk', 'bondegang'],
        aliases: ['farmers walk', 'farmer carry'],
        equipment: 'dumbbell',
        pair: true,
        en: {
          desc: 'Pick up something heavy and walk. Grip, shoulders and posture all get stronger in a way you will notice with the groceries.',
          steps: [
            'Deadlift a dumbbell in each hand.',
            'Walk with short, quick steps and make your turns wide.',
            'Bend your knees to set them down before your grip fails.',
          ],
          cue: 'Walk tall, as if with a book on your head.',
        },
        no: {
          desc: 'Løft noe tungt og gå. Grep, skuldre og holdning blir sterkere på en måte du merker med handleposene.',
          steps: [
            'Løft en manual i hver hånd som i markløft.',
            'Gå med korte, raske steg og ta vide svinger.',
            'Bøy knærne og sett dem ned før grepet svikter.',
          ],
          cue: 'Gå rak, som med en bok på hodet.',
        },
      },
      {
        id: 9001010202,
        key: 'kettlebell_suitcase_carry',
        variant: ['suitcase', 'koffertgang'],
        aliases: ['enarms bæring', 'one-arm carry'],
        equipment: 'kettlebell',
        perSide: true,
        muscles: works({ skraMage: 40, underarmer: 28 }, { ovreRygg: 14, abduktorer: 10 }, { nedreRygg: 8 }),
        en: {
          desc: 'With weight on one side only, the opposite waist has to keep you upright at every step.',
          steps: [
            'Lift a kettlebell beside one foot with a flat back.',
            'Walk slowly without letting it rest on your thigh.',
            'Change hands and cover the same distance back.',
          ],
          cue: 'Nobody should be able to tell which hand is loaded.',
        },
        no: {
          desc: 'Med vekt bare på én side må motsatt side av midjen holde deg oppreist for hvert steg.',
          steps: [
            'Løft en kettlebell ved siden av foten med rett rygg.',
            'Gå rolig uten at den hviler mot låret.',
            'Bytt hånd og gå like langt tilbake.',
          ],
          cue: 'Ingen skal kunne se hvilken hånd som bærer.',
        },
      },
    ],
  },
  {
    id: 20000000193,
    key: 'sled-push',
    name: ['Sled push', 'Sledeskyv'],
    category: 'fullBody',
    pattern: 'carry',
    motion: 'carry',
    position: 'standing',
    effort: 'complex',
    secondsPerKm: 1000,
    unit: 3,
    muscles: works({ fremreLar: 40, rompe: 30 }, { legger: 18 }, { mage: 6, skulder: 6 }),
    exercises: [
      {
        id: 9001010301,
        key: 'weighted_sled_push',
        aliases: ['skyve slede', 'sled drive', 'prowler'],
        equipment: 'sled',
        commonness: 'uncommon',
        en: {
          desc: 'Hard leg work with nothing to lower, so it leaves you breathless today but rarely sore tomorrow.',
          steps: [
            'Check that the lane is clear and grip the posts.',
            'Lean in until you are straight from head to rear heel.',
            'Drive forward with steady, powerful steps.',
          ],
          cue: 'Push the ground behind you.',
        },
        no: {
          desc: 'Hardt beinarbeid uten noe å senke, så du blir andpusten i dag, men sjelden støl i morgen.',
          steps: [
            'Sjekk at banen er fri, og grip stolpene.',
            'Len deg inn til du er strak fra hodet til bakre hæl.',
            'Driv fremover med jevne, kraftige steg.',
          ],
          cue: 'Skyv underlaget bak deg.',
        },
      },
    ],
  },
] as const satisfies readonly GroupSource[]
