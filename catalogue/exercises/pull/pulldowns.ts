/*
 * Catalogue data for exercises that bring the arms down from overhead, on a cable or machine,
 * along the floor, or lying with a weight. The first groups bend the elbows to pull, while the
 * pullover and the straight-arm version keep them nearly fixed, which shows in their different
 * `motion` and `effort`. The lats hold the largest share in every group, and the other muscles
 * vary with how much the elbows bend. `exercise-groups.ts` spreads the array into the pull area,
 * after the pull-ups and before the rear shoulders.
 */
import { type GroupSource, works } from '../../exercise-source'

/**
 * A place in this array does not fix a group's other fields: the straight-arm pulldown has the
 * pattern 'isolation', unlike its neighbours, and the ids run 43, 130, 131, 132 in their last
 * digits, so neither can be worked out from the file or the index. `plate_pullover` states its own
 * `position` because it is done on a bench while its group says 'supine_floor'; moving it to the
 * floor would mean dropping that line and `supports` together. Cable entries name an `attachment`
 * that their steps rely on, such as the V-handle. Aliases mix several languages, so unfamiliar
 * spellings are not typing errors.
 */
export const pulldowns = [
  {
    id: 20000000043,
    key: 'lat-pulldown',
    name: ['Lat pulldown', 'Nedtrekk'],
    about: [
      'Pulling a bar or handles from overhead down to the chest.',
      'Trekk av en stang eller håndtak ovenfra og ned til brystet.',
    ],
    category: 'upper',
    pattern: 'vertical_pull',
    motion: 'pull_down_or_body_up',
    position: 'seated',
    effort: 'vertical_pull',
    muscles: works({ lats: 56 }, { ovreRygg: 20, biceps: 19 }, { underarmer: 5 }),
    exercises: [
      {
        id: 9001003401,
        key: 'cable_lat_pulldown',
        aliases: [
          'bredt nedtrekk',
          'pulldown',
          'wide-grip pulldown',
          'wyciąg górny do klatki',
          'ściąganie drążka do klatki',
          'Latziehen',
          'træk til bryst',
          'alasveto',
          'puxador',
        ],
        equipment: 'cable',
        attachment: 'lat_bar',
        commonness: 'staple',
        starter: 6,
        en: {
          desc: 'Trains the same muscles as a pull-up at any weight you choose, so it serves the first week as well as the tenth year.',
          steps: [
            'Grip the bar outside your shoulders and lock your thighs under the pads.',
            'Lean back slightly and pull it in front of you to your upper chest.',
            'Let it rise until your arms and shoulders are fully stretched.',
          ],
          cue: 'Lift your chest to meet the bar.',
        },
        no: {
          desc: 'Trener de samme musklene som pull-ups med akkurat den vekten du vil, og passer like godt første uke som tiende år.',
          steps: [
            'Grip stangen utenfor skuldrene og lås lårene under putene.',
            'Len deg litt bakover og trekk den ned foran deg til øvre del av brystet.',
            'Slipp den opp til armer og skuldre er helt strukket.',
          ],
          cue: 'Løft brystet for å møte stangen.',
        },
      },
      {
        id: 9001003402,
        key: 'cable_close_grip_lat_pulldown',
        variant: ['close grip', 'smalt grep'],
        aliases: ['smalt nedtrekk', 'neutral-grip pulldown', 'v-bar pulldown'],
        equipment: 'cable',
        attachment: 'v_bar',
        en: {
          desc: 'A narrow, palms-facing grip gives the lats a longer stretch and is easy on wrists and elbows.',
          steps: [
            'Clip on the V-handle and sit down with your arms stretched overhead.',
            'Pull it to your breastbone with your elbows passing close in front of you.',
            'Follow it slowly back to the top.',
          ],
          cue: 'Stop when your elbows stop going down.',
        },
        no: {
          desc: 'Smalt grep med håndflatene mot hverandre gir latsen lengre strekk og er skånsomt for håndledd og albuer.',
          steps: [
            'Fest V-håndtaket og sett deg med armene strukket over hodet.',
            'Trekk det til brystbeinet med albuene tett foran kroppen.',
            'Følg det rolig tilbake til toppen.',
          ],
          cue: 'Stopp når albuene ikke kommer lenger ned.',
        },
      },
      {
        id: 9001003403,
        key: 'lever_lat_pulldown',
        aliases: ['nedtrekksmaskin', 'machine pulldown'],
        equipment: 'pin_loaded_machine',
        en: {
          desc: 'The handles follow a fixed arc around your head, leaving nothing to think about but the pull.',
          steps: [
            'Adjust the seat so the weight is already lifted when your arms are straight.',
            'Bring the handles down beside your shoulders.',
            'Resist them on the way up.',
          ],
          cue: 'Shoulders down first, then bend your arms.',
        },
        no: {
          desc: 'Håndtakene følger en fast bue rundt hodet, så du trenger ikke tenke på annet enn å trekke.',
          steps: [
            'Juster setet slik at vekten er løftet allerede med strake armer.',
            'Trekk håndtakene ned ved siden av skuldrene.',
            'Hold igjen på vei opp.',
          ],
          cue: 'Skuldrene ned først, så bøyer du armene.',
        },
      },
    ],
  },
  {
    id: 20000000130,
    key: 'floor-pulldown',
    name: ['Floor pulldown', 'Nedtrekk på gulv'],
    category: 'upper',
    pattern: 'vertical_pull',
    motion: 'pull_down_or_body_up',
    position: 'prone_floor',
    effort: 'vertical_pull',
    muscles: works({ lats: 56 }, { ovreRygg: 26, biceps: 10 }, { nedreRygg: 8 }),
    exercises: [
      {
        id: 9001003501,
        key: 'bodyweight_floor_pulldown',
        aliases: ['glidende nedtrekk', 'sliding floor pull-up', 'prone pulldown'],
        ownWeight: 30,
        commonness: 'uncommon',
        en: {
          desc: 'A pull-up laid flat: you drag your body along a smooth floor, and the lats work without any bar.',
          steps: [
            'Lie face down on a towel on a smooth floor, arms stretched overhead and palms gripping the floor.',
            'Pull your elbows to your ribs so that your body slides forward.',
            'Push yourself back to straight arms.',
          ],
          cue: 'Let your legs trail and give no help.',
        },
        no: {
          desc: 'En pull-up lagt flatt: du drar kroppen langs et glatt gulv, og latsen får jobbe uten stang.',
          steps: [
            'Ligg på magen på et håndkle på glatt gulv, med armene strukket frem og håndflatene i gulvet.',
            'Trekk albuene mot ribbeina, så kroppen glir fremover.',
            'Skyv deg tilbake til strake armer.',
          ],
          cue: 'La beina slepe etter uten å hjelpe til.',
        },
      },
    ],
  },
  {
    id: 20000000131,
    key: 'pullover',
    name: ['Pullover', 'Pullover'],
    about: [
      'Drawing a weight from behind the head to above the chest while lying down.',
      'Liggende trekk av en vekt fra bak hodet til over brystet.',
    ],
    category: 'upper',
    pattern: 'vertical_pull',
    motion: 'arms_overhead_to_body',
    position: 'supine_floor',
    effort: 'raise_fly',
    muscles: works({ lats: 55 }, { bryst: 28, triceps: 11 }, { mage: 6 }),
    exercises: [
      {
        id: 9001003601,
        key: 'dumbbell_pullover',
        aliases: ['overtrekk', 'lat pullover', 'przenoszenie hantla'],
        equipment: 'dumbbell',
        en: {
          desc: 'Reaches the lats from overhead with a single dumbbell. The floor sets a safe depth; a bench allows more once you are used to it.',
          steps: [
            'Lie on your back and cup one end of a well-tightened dumbbell over your chest.',
            'Lower it behind your head with softly bent elbows until your sides stretch.',
            'Pull it back over your chest.',
          ],
          cue: 'Keep your lower ribs down as your arms go back.',
        },
        no: {
          desc: 'Treffer latsen ovenfra med én manual. Gulvet gir trygg dybde, og en benk gir mer når du er vant til øvelsen.',
          steps: [
            'Ligg på ryggen og hold under den ene enden av en godt festet manual over brystet.',
            'Senk den bak hodet med lett bøyde albuer til det strekker i sidene.',
            'Trekk den tilbake over brystet.',
          ],
          cue: 'Hold de nederste ribbeina nede når armene går bakover.',
        },
      },
      {
        id: 9001003602,
        key: 'plate_pullover',
        aliases: ['overtrekk med skive', 'plate lat pullover'],
        equipment: 'weight_plate',
        supports: ['flat_bench'],
        position: 'supine_bench',
        en: {
          desc: 'Gives a barbell gym a lat exercise that does not depend on managing pull-ups.',
          steps: [
            'Lie along a bench with your head near the end, and hold a plate over your chest, firmly by both edges.',
            'Reach it back in an arc until your arms are beside your ears.',
            'Bring it back by pulling from your armpits.',
          ],
          cue: 'Keep your elbows from flaring out.',
        },
        no: {
          desc: 'Gir deg en latsøvelse i et gym med bare stang, også før du klarer pull-ups.',
          steps: [
            'Ligg langs en benk med hodet nær enden, og hold en skive over brystet med godt tak i begge kantene.',
            'Før den bakover i en bue til armene er ved ørene.',
            'Hent den tilbake ved å trekke fra armhulene.',
          ],
          cue: 'Ikke la albuene gli ut til siden.',
        },
      },
    ],
  },
  {
    id: 20000000132,
    key: 'straight-arm-pulldown',
    name: ['Straight-arm pulldown', 'Nedtrekk med strake armer'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'straight_arms_pull_down',
    position: 'standing',
    effort: 'raise_fly',
    muscles: works({ lats: 76 }, { triceps: 10, ovreRygg: 8 }, { mage: 6 }),
    exercises: [
      {
        id: 9001003701,
        key: 'cable_straight_arm_pulldown',
        aliases: ['stående pullover', 'cable pullover', 'lat prayer', 'narciarz'],
        equipment: 'cable',
        attachment: 'straight_bar',
        en: {
          desc: 'Leaves the biceps out altogether, which helps if you feel other pulls mostly in your arms.',
          steps: [
            'Take a bar on the high pulley, step back and tip forward from the hips.',
            'Sweep it down to your thighs with your elbows fixed.',
            'Let it rise until your arms are in line with your back.',
          ],
          cue: 'Draw the biggest arc you can.',
        },
        no: {
          desc: 'Holder biceps helt utenfor, og det hjelper hvis du kjenner andre trekk mest i armene.',
          steps: [
            'Ta en stang i øverste trinse, gå et skritt bak og len deg frem fra hoften.',
            'Før den ned til lårene med låste albuer.',
            'Slipp den opp til armene er på linje med ryggen.',
          ],
          cue: 'Tegn så stor bue du kan.',
        },
      },
    ],
  },
] as const satisfies readonly GroupSource[]
