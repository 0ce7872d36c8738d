import { type GroupSource, works } from '../../exercise-source'

export const shoulderRaises = [
  {
    id: 20000000034,
    key: 'lateral-raise',
    name: ['Lateral raise', 'Sidehev'],
    about: [
      'Lifting the arms out to the sides, for the outer shoulder.',
      'Løft av armene ut til siden, for utsiden av skulderen.',
    ],
    category: 'upper',
    pattern: 'isolation',
    motion: 'arm_raise_side',
    position: 'standing',
    effort: 'raise_fly',
    muscles: works({ skulder: 88 }, { ovreRygg: 12 }),
    exercises: [
      {
        id: 9001001501,
        key: 'dumbbell_lateral_raise',
        aliases: [
          'sideløft',
          'side raise',
          'side lateral',
          'unoszenie hantli bokiem',
          'wznosy boczne',
          'sidlyft',
          'sidehævninger',
          'zijwaarts heffen',
          'sivunosto',
        ],
        equipment: 'dumbbell',
        pair: true,
        commonness: 'staple',
        starter: 16,
        en: {
          desc: 'The exercise for wider shoulders. Presses leave the side of the shoulder underworked, and this fills the gap with very little weight.',
          steps: [
            'Stand with light dumbbells at your sides and a slight bend in your elbows.',
            'Raise your arms out and a little forward, up to shoulder height.',
            'Take twice as long to lower them.',
          ],
          cue: 'Reach for the walls rather than the ceiling.',
        },
        no: {
          desc: 'Øvelsen for bredere skuldre. Press gir utsiden av skulderen for lite å gjøre, og dette tetter hullet med svært lite vekt.',
          steps: [
            'Stå med lette manualer langs siden og en liten bøy i albuene.',
            'Løft armene ut og litt frem, opp til skulderhøyde.',
            'Bruk dobbelt så lang tid på å senke dem.',
          ],
          cue: 'Strekk deg mot veggene, ikke mot taket.',
        },
      },
      {
        id: 9001001502,
        key: 'cable_lateral_raise',
        aliases: ['sideløft i kabel', 'cable side raise'],
        equipment: 'cable',
        attachment: 'd_handle',
        perSide: true,
        en: {
          desc: 'The cable pulls across your body, loading the bottom of the lift where a dumbbell weighs almost nothing.',
          steps: [
            'Stand side-on to a low pulley and take the handle in the far hand.',
            'Lift your arm out to shoulder height.',
            'Lower it until the hand is in front of your hip; change sides after the set.',
          ],
          cue: 'Keep your trunk as still as the tower beside you.',
        },
        no: {
          desc: 'Kabelen drar på tvers av kroppen og belaster bunnen av løftet, der en manual nesten ikke veier noe.',
          steps: [
            'Stå med siden mot en lav trinse, og ta håndtaket i hånden lengst unna.',
            'Løft armen ut til skulderhøyde.',
            'Senk til hånden er foran hoften, og bytt side etter settet.',
          ],
          cue: 'Hold overkroppen like rolig som tårnet ved siden av deg.',
        },
      },
      {
        id: 9001001503,
        key: 'lever_lateral_raise',
        aliases: ['sidehevmaskin', 'machine side raise'],
        equipment: 'pin_loaded_machine',
        position: 'seated',
        en: {
          desc: 'Pads on the upper arms take grip and swinging out of it, so every repetition is as strict as the first.',
          steps: [
            'Adjust the seat until your shoulders line up with the pivots.',
            'Push the pads out and up until your arms are level.',
            'Lower them without letting the stack rest.',
          ],
          cue: 'Lift with your elbows and leave your hands loose.',
        },
        no: {
          desc: 'Puter mot overarmene fjerner både grep og sving, så hver repetisjon blir like ren som den første.',
          steps: [
            'Juster setet til skuldrene er på linje med dreiepunktene.',
            'Skyv putene ut og opp til armene er vannrette.',
            'Senk dem uten at vektene legger seg ned.',
          ],
          cue: 'Løft med albuene og la hendene være løse.',
        },
      },
      {
        id: 9001001504,
        key: 'plate_lateral_raise',
        aliases: ['sideløft med skive', 'plate side raise'],
        equipment: 'weight_plate',
        perSide: true,
        en: {
          desc: 'A small plate does the job of a dumbbell in a gym that has only a bar.',
          steps: [
            'Hold a plate by its rim or grip hole, and rest the other hand on your hip.',
            'Raise it sideways until your arm is level.',
            'Lower it slowly, finish the set and swap hands.',
          ],
          cue: 'Stop the set when you need your hips to get the plate moving.',
        },
        no: {
          desc: 'En liten skive gjør samme nytte som en manual der du bare har stang.',
          steps: [
            'Hold skiven i kanten eller grepshullet, og sett den andre hånden i siden.',
            'Løft den ut til siden til armen er vannrett.',
            'Senk rolig, fullfør settet og bytt hånd.',
          ],
          cue: 'Avslutt settet når du trenger hoften for å få skiven i gang.',
        },
      },
    ],
  },
  {
    id: 20000000113,
    key: 'front-raise',
    name: ['Front raise', 'Fronthev'],
    about: [
      'Lifting the arms forward, for the front of the shoulder.',
      'Løft av armene fremover, for fremsiden av skulderen.',
    ],
    category: 'upper',
    pattern: 'isolation',
    motion: 'arm_raise_front',
    position: 'standing',
    effort: 'raise_fly',
    muscles: works({ skulder: 82 }, { bryst: 12 }, { mage: 6 }),
    exercises: [
      {
        id: 9001001601,
        key: 'dumbbell_front_raise',
        aliases: ['frontløft', 'front delt raise', 'framåtlyft'],
        equipment: 'dumbbell',
        pair: true,
        en: {
          desc: 'Direct work for the front of the shoulder, most useful in weeks with little pressing.',
          steps: [
            'Hold the dumbbells in front of your thighs, palms down or facing each other.',
            'Lift them forward to shoulder height with nearly straight arms.',
            'Lower to a full stop before the next rep.',
          ],
          cue: 'Do not lean back to meet the weight.',
        },
        no: {
          desc: 'Direkte arbeid for fremsiden av skulderen, mest nyttig i uker med lite press.',
          steps: [
            'Hold manualene foran lårene med håndflatene ned eller mot hverandre.',
            'Løft dem frem til skulderhøyde med nesten strake armer.',
            'Senk til full stopp før neste repetisjon.',
          ],
          cue: 'Ikke len deg bakover for å møte vekten.',
        },
      },
      {
        id: 9001001602,
        key: 'plate_front_raise',
        aliases: ['frontløft med skive', 'plate raise'],
        equipment: 'weight_plate',
        en: {
          desc: 'Both hands share one plate, in a thumbs-up grip that most shoulders find comfortable.',
          steps: [
            'Grip the plate like a steering wheel and brace your stomach.',
            'Raise it until you can look through the hole.',
            'Bring it slowly back to your thighs.',
          ],
          cue: 'Keep your neck long and your shoulders low.',
        },
        no: {
          desc: 'Begge hendene deler på én skive, med tomlene opp i et grep de fleste skuldre liker.',
          steps: [
            'Hold skiven som et ratt og stram magen.',
            'Løft den til du kan se gjennom hullet.',
            'Før den rolig tilbake til lårene.',
          ],
          cue: 'Hold nakken lang og skuldrene lave.',
        },
      },
    ],
  },
  {
    id: 20000000114,
    key: 'upright-row',
    name: ['Upright row', 'Stående roing'],
    about: [
      'Pulling a weight up along the body with the elbows leading.',
      'Trekk av en vekt opp langs kroppen med albuene først.',
    ],
    category: 'upper',
    pattern: 'isolation',
    motion: 'upright_pull',
    position: 'standing',
    effort: 'raise_fly',
    muscles: works({ skulder: 58 }, { ovreRygg: 28, biceps: 14 }),
    exercises: [
      {
        id: 9001001701,
        key: 'barbell_upright_row',
        aliases: [
          'opptrekk',
          'chin row',
          'podciąganie sztangi do brody',
          'podciąganie pod brodę',
          'hakdrag',
          'upprätt rodd',
        ],
        equipment: 'barbell',
        en: {
          desc: 'Trains the side of the shoulder and the upper trapezius together. A wide grip and a modest height keep it comfortable.',
          steps: [
            'Hold the bar at your thighs with your hands at least shoulder-width apart.',
            'Draw your elbows out and up until the bar reaches your lower chest.',
            'Lower it close to your body, and shorten the pull if anything pinches.',
          ],
          cue: 'Your elbows never need to pass shoulder height.',
        },
        no: {
          desc: 'Trener utsiden av skulderen og øvre trapezius samtidig. Bredt grep og moderat høyde gjør den behagelig.',
          steps: [
            'Hold stangen mot lårene med minst skulderbredt grep.',
            'Trekk albuene ut og opp til stangen når nedre del av brystet.',
            'Senk tett på kroppen, og kort ned trekket hvis det kniper.',
          ],
          cue: 'Albuene trenger aldri å komme over skulderhøyde.',
        },
      },
      {
        id: 9001001702,
        key: 'dumbbell_upright_row',
        aliases: ['opptrekk med manualer', 'dumbbell chin row'],
        equipment: 'dumbbell',
        pair: true,
        en: {
          desc: 'The hands are free to drift apart as they rise, which is kinder to the wrists than a bar.',
          steps: [
            'Start with the dumbbells against the front of your thighs.',
            'Draw your elbows out and up until the dumbbells reach chest height.',
            'Let them down the same way.',
          ],
          cue: 'Keep your elbows higher than your hands.',
        },
        no: {
          desc: 'Hendene kan gli fra hverandre på vei opp, og det er snillere mot håndleddene enn en stang.',
          steps: [
            'Start med manualene mot forsiden av lårene.',
            'Trekk albuene ut og opp til manualene er i brysthøyde.',
            'Senk dem samme vei.',
          ],
          cue: 'Hold albuene høyere enn hendene.',
        },
      },
    ],
  },
  {
    id: 20000000115,
    key: 'y-raise',
    name: ['Y-raise', 'Y-løft'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'arm_raise_front',
    position: 'prone_floor',
    effort: 'raise_fly',
    muscles: works({ skulder: 52, ovreRygg: 40 }, {}, { nedreRygg: 8 }),
    exercises: [
      {
        id: 9001001801,
        key: 'bodyweight_y_raise',
        aliases: ['liggende y-hev', 'prone y', 'lower trap raise'],
        ownWeight: 10,
        en: {
          desc: 'The weight of your arms is plenty for the small muscles that steer the shoulder blades when you reach overhead.',
          steps: [
            'Lie face down with your arms overhead in a Y, thumbs up.',
            'Lift your arms off the floor while your forehead stays down.',
            'Hold for two seconds and lower softly.',
          ],
          cue: 'Slide your shoulder blades toward your back pockets as you lift.',
        },
        no: {
          desc: 'Vekten av armene er nok for de små musklene som styrer skulderbladene når du strekker deg over hodet.',
          steps: [
            'Ligg på magen med armene over hodet i en Y og tomlene opp.',
            'Løft armene fra gulvet mens pannen blir liggende.',
            'Hold i to sekunder og senk mykt.',
          ],
          cue: 'Før skulderbladene mot baklommene mens du løfter.',
        },
      },
    ],
  },
] as const satisfies readonly GroupSource[]
