/*
 * Catalogue data for the lower leg: raising the heels while standing, sitting or on one foot, and
 * raising the toes for the front of the shin. Movements are separated into groups by what changes
 * the training effect or the counting, such as knee angle or working one side at a time, and the
 * choice of equipment then separates the exercises within a group. Every group gives its whole
 * muscle share to a single muscle key. The array joins the legs area in `exercise-groups.ts`,
 * where it is spread first, ahead of the hinges.
 */
import { type GroupSource, works } from '../../exercise-source'

/**
 * Standing and seated raises have the same motion and the same `legger: 100`, so the muscle
 * figures alone cannot tell them apart; `position` and the texts hold the difference, straight
 * knees for the large outer muscle and bent knees for the deep one. `pair` is set where the steps
 * use two dumbbells, one on each thigh, and left out of the standing dumbbell raise, where the
 * other hand holds a support. The alias 'leggpress' belongs here, since Norwegian 'legg' means
 * calf. A key prefix does not settle the equipment: `lever_calf_raise` uses a pin-loaded machine,
 * `leverage_seated_calf_raise` a leverage machine.
 */
export const calves = [
  {
    id: 20000000170,
    key: 'calf-raise',
    name: ['Standing calf raise', 'Stående tåhev'],
    about: ['Rising onto the toes with straight knees.', 'Hev opp på tå med strake knær.'],
    category: 'lower',
    pattern: 'isolation',
    motion: 'heels_raise',
    position: 'standing',
    effort: 'calf',
    muscles: works({ legger: 100 }),
    exercises: [
      {
        id: 9001007701,
        key: 'lever_calf_raise',
        aliases: ['leggpress', 'tåhevmaskin', 'machine calf raise', 'vadpress', 'wspięcia na palce', 'læghævninger'],
        equipment: 'pin_loaded_machine',
        commonness: 'staple',
        starter: 32,
        en: {
          desc: 'Straight knees bring in the large, visible calf muscle, and the machine lets you load it as heavily as it needs.',
          steps: [
            'Stand under the pads with the balls of your feet on the edge.',
            'Sink your heels and stay there for two seconds.',
            'Rise as high as you can.',
          ],
          cue: 'The pause in the stretch is what makes it work.',
        },
        no: {
          desc: 'Strake knær kobler inn den store, synlige leggmuskelen, og i maskinen kan du belaste den så tungt den trenger.',
          steps: [
            'Stå under putene med tåballene på kanten.',
            'Senk hælene og bli der i to sekunder.',
            'Løft deg så høyt du kan.',
          ],
          cue: 'Det er pausen i strekken som gjør jobben.',
        },
      },
      {
        id: 9001007702,
        key: 'dumbbell_calf_raise',
        aliases: ['tåhev med manual', 'weighted heel raise'],
        equipment: 'dumbbell',
        en: {
          desc: 'One hand carries the weight and the other holds on, so balance never ends the set early.',
          steps: [
            'Stand on a step with your heels free, a dumbbell in one hand and the other on a support.',
            'Lower your heels below the step.',
            'Press up onto your toes.',
          ],
          cue: 'Push through your big toes.',
        },
        no: {
          desc: 'Én hånd bærer vekten og den andre holder fast, så balansen aldri avslutter settet for tidlig.',
          steps: [
            'Stå på et trinn med hælene utenfor, en manual i én hånd og støtte med den andre.',
            'Senk hælene under trinnet.',
            'Press deg opp på tå.',
          ],
          cue: 'Press gjennom stortærne.',
        },
      },
      {
        id: 9001007703,
        key: 'bodyweight_calf_raise',
        aliases: ['tåhevinger', 'heel raise'],
        ownWeight: 95,
        en: {
          desc: 'Keeps calves and Achilles tendons ready for walking and running, and needs no more than a stair.',
          steps: [
            'Stand on the floor or the edge of a stair, holding on lightly.',
            'Lift your heels as high as they go.',
            'Come down slowly and stop before the next rep.',
          ],
          cue: 'Lift with the muscle instead of bouncing on the tendon.',
        },
        no: {
          desc: 'Holder legger og akillessener klare for gange og løping, og krever ikke mer enn et trappetrinn.',
          steps: [
            'Stå på gulvet eller kanten av et trinn, og hold deg lett fast.',
            'Løft hælene så høyt de går.',
            'Senk rolig, og stopp helt før neste repetisjon.',
          ],
          cue: 'Løft med muskelen i stedet for å sprette på senen.',
        },
      },
    ],
  },
  {
    id: 20000000171,
    key: 'seated-calf-raise',
    name: ['Seated calf raise', 'Sittende tåhev'],
    about: [
      'Lifting the heels with bent knees, for the deep calf muscle.',
      'Løft av hælene med bøyde knær, for den dype leggmuskelen.',
    ],
    category: 'lower',
    pattern: 'isolation',
    motion: 'heels_raise',
    position: 'seated',
    effort: 'calf',
    muscles: works({ legger: 100 }),
    exercises: [
      {
        id: 9001007801,
        key: 'leverage_seated_calf_raise',
        aliases: ['sittende leggpress', 'soleus raise'],
        equipment: 'leverage_machine',
        en: {
          desc: 'Bending the knee slackens the outer calf and leaves the soleus, the workhorse of running, on its own.',
          steps: [
            'Fit the pad snugly over your lower thighs, lift your heels and release the catch.',
            'Lower into a full stretch.',
            'Press all the way up, and set the catch after the last rep.',
          ],
          cue: 'Do not help by pulling on the handles.',
        },
        no: {
          desc: 'Bøyd kne slakker den ytre leggmuskelen og lar soleus, arbeidshesten i løping, stå alene.',
          steps: [
            'Legg puten tett over nedre del av lårene, løft hælene og løsne sperren.',
            'Senk til full strekk.',
            'Press helt opp, og lås sperren etter siste repetisjon.',
          ],
          cue: 'Ikke hjelp til ved å dra i håndtakene.',
        },
      },
      {
        id: 9001007802,
        key: 'dumbbell_seated_calf_raise',
        aliases: ['sittende tåhev med manualer', 'dumbbell soleus raise'],
        equipment: 'dumbbell',
        pair: true,
        en: {
          desc: 'A chair, a thick book and two dumbbells make a serviceable calf machine.',
          steps: [
            'Sit with the balls of your feet on a low block and stand a dumbbell on each thigh, near the knee.',
            'Drop your heels toward the floor.',
            'Raise them fully and hold for a second.',
          ],
          cue: 'Keep your ankles directly under your knees.',
        },
        no: {
          desc: 'En stol, en tykk bok og to manualer blir en brukbar leggmaskin.',
          steps: [
            'Sitt med tåballene på en lav kloss, og sett en manual på hvert lår nær kneet.',
            'Slipp hælene mot gulvet.',
            'Løft dem helt opp og hold i ett sekund.',
          ],
          cue: 'Hold anklene rett under knærne.',
        },
      },
      {
        id: 9001007803,
        key: 'plate_seated_calf_raise',
        aliases: ['sittende tåhev med skive', 'plate soleus raise'],
        equipment: 'weight_plate',
        en: {
          desc: 'A plate lies steadily across the knees. As it is light for the calves, go slowly and do many.',
          steps: [
            'Sit with your forefeet on one plate and hold another flat on your knees.',
            'Push your knees up by rising onto your toes.',
            'Sink until your heels touch the floor.',
          ],
          cue: 'Count to two at both ends.',
        },
        no: {
          desc: 'En skive ligger støtt over knærne. Den er lett for leggene, så gjør det sakte og ta mange.',
          steps: [
            'Sitt med forfoten på én skive, og hold en annen flatt over knærne.',
            'Skyv knærne opp ved å gå opp på tå.',
            'Senk til hælene berører gulvet.',
          ],
          cue: 'Tell til to i begge ender.',
        },
      },
    ],
  },
  {
    id: 20000000172,
    key: 'single-leg-calf-raise',
    name: ['Single-leg calf raise', 'Ettbeins tåhev'],
    category: 'lower',
    pattern: 'isolation',
    motion: 'heels_raise',
    position: 'standing',
    effort: 'calf',
    perSide: true,
    muscles: works({ legger: 100 }),
    exercises: [
      {
        id: 9001007901,
        key: 'bodyweight_single_leg_calf_raise',
        aliases: ['tåhev på ett bein', 'one-leg heel raise'],
        ownWeight: 95,
        extraLoad: 'dumbbell',
        en: {
          desc: 'Your full weight on one calf is real strength training; twenty slow repetitions a side is a good goal.',
          steps: [
            'Stand on one foot at the edge of a step and hold the rail.',
            'Lower the heel, then rise as high as you can with a straight knee.',
            'Start with the weaker leg, and match it with the other.',
          ],
          cue: 'End the set when you no longer reach full height.',
        },
        no: {
          desc: 'Hele vekten på én legg er ordentlig styrketrening. Tjue rolige repetisjoner per side er et godt mål.',
          steps: [
            'Stå på én fot på kanten av et trinn, og hold i rekkverket.',
            'Senk hælen, og løft deg så høyt du kan med strakt kne.',
            'Begynn med det svakeste beinet, og ta like mange på det andre.',
          ],
          cue: 'Avslutt settet når du ikke lenger kommer helt opp.',
        },
      },
    ],
  },
  {
    id: 20000000173,
    key: 'tibialis-raise',
    name: ['Tibialis raise', 'Tibialishev'],
    category: 'lower',
    pattern: 'isolation',
    motion: 'toes_raise',
    position: 'standing',
    effort: 'calf',
    muscles: works({ tibialis: 100 }),
    exercises: [
      {
        id: 9001008001,
        key: 'bodyweight_tibialis_raise',
        aliases: ['tåløft', 'toe raise', 'shin raise'],
        ownWeight: 20,
        commonness: 'uncommon',
        en: {
          desc: 'Strengthens the front of the shin, which sets your foot down softly on every stride and downhill step.',
          steps: [
            'Lean your back on a wall with straight legs and your heels a foot’s length out.',
            'Pull your toes up toward your shins.',
            'Lower them quietly, and step further out to make it harder.',
          ],
          cue: 'Do not let your feet slap down.',
        },
        no: {
          desc: 'Styrker forsiden av leggen, som setter foten mykt ned i hvert steg og hver nedoverbakke.',
          steps: [
            'Len ryggen mot en vegg med strake bein og hælene en fotlengde ut.',
            'Trekk tærne opp mot leggen.',
            'Senk dem stille, og gå lenger ut for å gjøre det tyngre.',
          ],
          cue: 'Ikke la føttene klaske ned.',
        },
      },
    ],
  },
] as const satisfies readonly GroupSource[]
