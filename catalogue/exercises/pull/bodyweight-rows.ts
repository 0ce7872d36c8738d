/*
 * Catalogue data for rows in which the body is the load and the hands hold something fixed: a bar,
 * a table edge or a door frame. The groups share one pattern, motion and effort, and differ in
 * position, muscle split and what is gripped. Each holds a single exercise, yet `exercises`
 * remains an array, so another version can be added without changing the shape. `as const
 * satisfies` checks the entries against `GroupSource` while keeping their literal types, which an
 * ordinary annotation would widen. The array opens the pull area in `exercise-groups.ts`.
 */
import { type GroupSource, works } from '../../exercise-source'

/**
 * The order of steps matters for safety here: the bar is placed so the pull holds it in its hooks,
 * and the table or door frame is checked, before any weight goes on it. Keep those checks first in
 * both languages. `ownWeight` goes from 60 to 55 to 30 as the entries move from hanging under a
 * bar to standing in a doorway, where the lean decides the load. It can stand beside `equipment`,
 * as with the low bar, or without it. The `works` shares still total 100 when split over three
 * arguments: 42 + 26, 17 + 9 and 6.
 */
export const bodyweightRows = [
  {
    id: 20000000124,
    key: 'inverted-row',
    name: ['Inverted row', 'Kroppsroing'],
    category: 'upper',
    pattern: 'horizontal_pull',
    motion: 'pull_toward',
    position: 'hanging',
    effort: 'row',
    muscles: works({ ovreRygg: 42, lats: 26 }, { biceps: 17, skulder: 9 }, { mage: 6 }),
    exercises: [
      {
        id: 9001002801,
        key: 'bodyweight_inverted_row',
        aliases: ['liggende roing', 'australian pull-up', 'body row'],
        equipment: 'low_bar',
        ownWeight: 60,
        commonness: 'staple',
        starter: 33,
        en: {
          desc: 'A push-up turned upside down, and a good stepping stone to the pull-up. A higher bar makes it easier.',
          steps: [
            'Fix a bar at hip height, so that your pull holds it into its hooks.',
            'Hang under it with your heels on the floor and your body straight.',
            'Pull your chest to the bar and lower to straight arms.',
          ],
          cue: 'Hold your hips up as if you were in a plank.',
        },
        no: {
          desc: 'En armheving snudd opp ned, og et godt steg på veien mot pull-ups. Høyere stang gjør det lettere.',
          steps: [
            'Legg en stang i hoftehøyde, slik at trekket holder den inne i krokene.',
            'Heng under den med hælene i gulvet og strak kropp.',
            'Trekk brystet til stangen og senk til strake armer.',
          ],
          cue: 'Hold hoften oppe som i en planke.',
        },
      },
    ],
  },
  {
    id: 20000000125,
    key: 'table-row',
    name: ['Table row', 'Bordroing'],
    category: 'upper',
    pattern: 'horizontal_pull',
    motion: 'pull_toward',
    position: 'hanging',
    effort: 'row',
    muscles: works({ ovreRygg: 40, lats: 28 }, { biceps: 18 }, { underarmer: 8, mage: 6 }),
    exercises: [
      {
        id: 9001002901,
        key: 'bodyweight_table_row',
        aliases: ['roing under bord', 'under-table row'],
        ownWeight: 55,
        commonness: 'uncommon',
        en: {
          desc: 'A solid dining table is all it takes to train your back properly at home.',
          steps: [
            'Check that the table bears your weight without tipping; never use a glass, folding or single-leg one.',
            'Lie on your back with your legs under the table and your chest below its edge, and grip the edge at shoulder width.',
            'Lift your hips and pull your chest toward the tabletop.',
            'Lower slowly, and bend your knees if it is too hard.',
          ],
          cue: 'Pull smoothly, so that the table never moves.',
        },
        no: {
          desc: 'Et solid spisebord er alt du trenger for å trene ryggen skikkelig hjemme.',
          steps: [
            'Sjekk at bordet bærer deg uten å vippe, og bruk aldri glassbord, klappbord eller søylebord.',
            'Ligg på ryggen med beina under bordet og brystet under kanten, og grip kanten i skulderbredde.',
            'Løft hoften og trekk brystet mot bordplaten.',
            'Senk rolig, og bøy knærne hvis det blir for tungt.',
          ],
          cue: 'Trekk jevnt, så bordet aldri rikker seg.',
        },
      },
    ],
  },
  {
    id: 20000000126,
    key: 'doorway-row',
    name: ['Doorway row', 'Roing i dørkarm'],
    category: 'upper',
    pattern: 'horizontal_pull',
    motion: 'pull_toward',
    position: 'standing',
    effort: 'row',
    muscles: works({ ovreRygg: 42, lats: 28 }, { biceps: 18 }, { underarmer: 12 }),
    exercises: [
      {
        id: 9001003001,
        key: 'bodyweight_doorway_row',
        aliases: ['dørkarmroing', 'door frame row'],
        ownWeight: 30,
        commonness: 'uncommon',
        en: {
          desc: 'The gentlest of the rows: you stay on your feet, and decide the load by how far you lean.',
          steps: [
            'Clear the floor behind you, and check that the frame is firm and gives dry fingers a sure hold.',
            'Stand close to it in shoes or bare feet, and grip it with both hands at chest height.',
            'Lean back with your body in one line until your arms are straight.',
            'Pull your chest to the frame, pause, and lean away again.',
          ],
          cue: 'Start each pull by drawing your shoulders back.',
        },
        no: {
          desc: 'Den snilleste formen for roing: du står på beina og bestemmer belastningen med hvor langt du lener deg.',
          steps: [
            'Rydd gulvet bak deg, og sjekk at karmen er solid og gir tørre fingre godt tak.',
            'Stå tett ved den, med sko eller barbeint, og grip med begge hender i brysthøyde.',
            'Len deg bakover i én rett linje til armene er strake.',
            'Trekk brystet inn til karmen, hold litt og len deg ut igjen.',
          ],
          cue: 'Start hvert trekk med å føre skuldrene bakover.',
        },
      },
    ],
  },
] as const satisfies readonly GroupSource[]
