/*
 * Catalogue data for turning, twisting and side-bending the trunk, written as movement groups that
 * each hold their concrete exercises. A group carries what its exercises share, such as the
 * motion, the body position and the muscle split, while an exercise adds its gear or body-weight
 * figure and its instructions in English and Norwegian. The only calls made are those to `works`,
 * one for each group, and they run as the module loads. `exercise-groups.ts` spreads the finished
 * array into its core area and from there into one flat list, so the order of entries here carries
 * through to that list.
 */
import { type GroupSource, works } from '../../exercise-source'

/**
 * `perSide` marks the groups where a set is done on one side and then repeated: the woodchop turns
 * to face the other way, and the side bend swaps hands. The Russian twist and the bicycle crunch
 * leave it out because their steps count one movement to each side as a single rep, so that
 * wording and the flag have to change together. The figures given to `works` add up to 100 across
 * its arguments, as in 66 + 24 + 10 for the woodchop, so raising one share means lowering another.
 * Both languages need the same steps in the same order.
 */
export const trunkRotation = [
  {
    id: 20000000177,
    key: 'russian-twist',
    name: ['Russian twist', 'Russian twist'],
    category: 'core',
    pattern: 'isolation',
    motion: 'torso_rotate',
    position: 'seated',
    effort: 'core',
    muscles: works({ skraMage: 64 }, { mage: 36 }),
    exercises: [
      {
        id: 9001008401,
        key: 'bodyweight_russian_twist',
        aliases: ['russisk vri', 'sittende rotasjon', 'seated twist'],
        ownWeight: 30,
        extraLoad: 'medicine_ball',
        en: {
          desc: 'The abs hold you leaning back while the obliques turn you from side to side.',
          steps: [
            'Sit with your heels down and lean back with a long spine.',
            'Turn your chest slowly to one side, then the other, for one rep.',
            'Lift your feet when you need more.',
          ],
          cue: 'Turn your shoulders, not just your hands.',
        },
        no: {
          desc: 'Magen holder deg bakoverlent mens de skrå magemusklene vrir deg fra side til side.',
          steps: [
            'Sitt med hælene i gulvet og len deg bakover med lang rygg.',
            'Vri brystet rolig til én side og så til den andre; det er én repetisjon.',
            'Løft føttene når du trenger mer.',
          ],
          cue: 'Vri skuldrene, ikke bare hendene.',
        },
      },
    ],
  },
  {
    id: 20000000178,
    key: 'bicycle-crunch',
    name: ['Bicycle crunch', 'Sykkelcrunch'],
    category: 'core',
    pattern: 'isolation',
    motion: 'bend_rotate_torso',
    position: 'supine_floor',
    effort: 'core',
    muscles: works({ skraMage: 52, mage: 48 }),
    exercises: [
      {
        id: 9001008501,
        key: 'bodyweight_bicycle_crunch',
        aliases: ['diagonale situps', 'cross crunch', 'rowerek'],
        ownWeight: 30,
        en: {
          desc: 'Curl, twist and leg lift in one, so the whole front of the trunk stays busy.',
          steps: [
            'Lie with your knees over your hips and your shoulder blades off the floor.',
            'Stretch one leg out and turn that side’s shoulder toward the other knee.',
            'Change over smoothly; once to each side is one rep.',
          ],
          cue: 'Pedal slowly, as if uphill.',
        },
        no: {
          desc: 'Krumming, vridning og beinløft i ett, så hele forsiden av overkroppen er i arbeid.',
          steps: [
            'Ligg med knærne over hoften og skulderbladene løftet fra gulvet.',
            'Strekk ut ett bein, og vri skulderen på samme side mot det andre kneet.',
            'Bytt jevnt; én gang til hver side er én repetisjon.',
          ],
          cue: 'Tråkk sakte, som i motbakke.',
        },
      },
    ],
  },
  {
    id: 20000000179,
    key: 'woodchop',
    name: ['Woodchop', 'Woodchop'],
    category: 'core',
    pattern: 'isolation',
    motion: 'torso_rotate',
    position: 'standing',
    effort: 'core',
    perSide: true,
    muscles: works({ skraMage: 66 }, { mage: 24 }, { skulder: 10 }),
    exercises: [
      {
        id: 9001008601,
        key: 'cable_woodchop',
        aliases: ['vedhugger', 'kabelrotasjon', 'wood chopper', 'cable twist'],
        equipment: 'cable',
        attachment: 'd_handle',
        difficulty: 'intermediate',
        en: {
          desc: 'Rotation on your feet, the way you use it to throw, swing a club or shovel snow.',
          steps: [
            'Stand side-on to a high pulley with both hands on the handle.',
            'Turn and draw it down across your body, letting the rear heel pivot.',
            'Unwind slowly, and face the other way for the second side.',
          ],
          cue: 'Keep your hands in front of your breastbone.',
        },
        no: {
          desc: 'Rotasjon i stående, slik du bruker den når du kaster, svinger en kølle eller måker snø.',
          steps: [
            'Stå med siden mot en høy trinse og begge hender på håndtaket.',
            'Vri deg og trekk det skrått ned foran kroppen, mens bakre hæl dreier med.',
            'Vri rolig tilbake, og snu deg for å ta den andre siden.',
          ],
          cue: 'Hold hendene foran brystbeinet.',
        },
      },
    ],
  },
  {
    id: 20000000180,
    key: 'side-bend',
    name: ['Side bend', 'Sidebøy'],
    category: 'core',
    pattern: 'isolation',
    motion: 'torso_side_bend',
    position: 'standing',
    effort: 'core',
    perSide: true,
    muscles: works({ skraMage: 76 }, { nedreRygg: 18 }, { underarmer: 6 }),
    exercises: [
      {
        id: 9001008701,
        key: 'dumbbell_side_bend',
        aliases: ['stående sidebøy', 'oblique bend'],
        equipment: 'dumbbell',
        en: {
          desc: 'Works the side of the waist opposite the weight. Use one dumbbell only, as two would cancel each other out.',
          steps: [
            'Stand tall with a dumbbell in one hand.',
            'Let it slide down the outside of your thigh.',
            'Pull yourself upright with the other side, and swap hands after the set.',
          ],
          cue: 'Move as if between two panes of glass.',
        },
        no: {
          desc: 'Trener siden av midjen motsatt av vekten. Bruk bare én manual, for to opphever hverandre.',
          steps: [
            'Stå oppreist med en manual i én hånd.',
            'La den gli ned langs utsiden av låret.',
            'Trekk deg opp med motsatt side, og bytt hånd etter settet.',
          ],
          cue: 'Beveg deg som mellom to glassplater.',
        },
      },
    ],
  },
] as const satisfies readonly GroupSource[]
