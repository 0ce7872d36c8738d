import { type GroupSource, works } from '../../exercise-source'

export const rearShoulders = [
  {
    id: 20000000116,
    key: 'reverse-fly',
    name: ['Reverse fly', 'Omvendt flyes'],
    about: [
      'Opening the arms out and back, for the rear of the shoulder.',
      'Åpning av armene ut og bakover, for baksiden av skulderen.',
    ],
    category: 'upper',
    pattern: 'isolation',
    motion: 'arms_open_back',
    position: 'standing',
    effort: 'raise_fly',
    muscles: works({ skulder: 65 }, { ovreRygg: 35 }),
    exercises: [
      {
        id: 9001001901,
        key: 'dumbbell_reverse_fly',
        aliases: ['foroverbøyd sidehev', 'rear delt fly', 'bent-over lateral raise', 'baksida axel', 'pájaros'],
        equipment: 'dumbbell',
        pair: true,
        commonness: 'staple',
        starter: 35,
        en: {
          desc: 'Balances a week of pressing by training the part of the shoulder you never see in the mirror.',
          steps: [
            'Soften your knees and hinge forward until your back is flat and nearly level, arms hanging.',
            'Lift the dumbbells out to the sides until they are level with your shoulders.',
            'Lower them without raising your trunk.',
          ],
          cue: 'Sweep wide; if it turns into a row, go lighter.',
        },
        no: {
          desc: 'Veier opp for en uke med press ved å trene den delen av skulderen du aldri ser i speilet.',
          steps: [
            'Knekk lett i knærne, bøy deg frem med rett rygg til den er nesten vannrett, og la armene henge.',
            'Løft manualene ut til siden til de er i høyde med skuldrene.',
            'Senk dem uten å reise overkroppen.',
          ],
          cue: 'Før armene bredt ut, og gå ned i vekt hvis det blir til roing.',
        },
      },
      {
        id: 9001001902,
        key: 'lever_reverse_fly',
        aliases: ['omvendt pec deck', 'reverse pec deck', 'rear delt machine', 'baksida axel'],
        equipment: 'pin_loaded_machine',
        position: 'seated',
        commonness: 'staple',
        en: {
          desc: 'Sitting backward on the fly machine gives the rear shoulders even resistance and lets your lower back rest.',
          steps: [
            'Face the pad and set the handles at shoulder height in front of you.',
            'Open your arms until they are in line with your body.',
            'Return slowly, stopping before the weights touch.',
          ],
          cue: 'Keep your chest on the pad and push the handles away from you.',
        },
        no: {
          desc: 'Sitter du baklengs i flyesmaskinen, får baksiden av skuldrene jevn motstand mens korsryggen hviler.',
          steps: [
            'Sitt vendt mot puten med håndtakene i skulderhøyde foran deg.',
            'Åpne armene til de er på linje med kroppen.',
            'Slipp rolig tilbake, og snu før vektene møtes.',
          ],
          cue: 'Hold brystet mot puten og skyv håndtakene bort fra deg.',
        },
      },
      {
        id: 9001001903,
        key: 'plate_reverse_fly',
        aliases: ['bakre sidehev med skive', 'plate rear delt raise'],
        equipment: 'weight_plate',
        perSide: true,
        en: {
          desc: 'One arm at a time with a light plate, while the free hand takes the strain off your back.',
          steps: [
            'Bend forward and rest one hand on your knee or a bench.',
            'Lift the plate out to the side with an almost straight arm.',
            'Lower it under your chest, and swap hands after the set.',
          ],
          cue: 'Keep both shoulders facing the floor.',
        },
        no: {
          desc: 'Én arm om gangen med en lett skive, mens den ledige hånden avlaster ryggen.',
          steps: [
            'Bøy deg frem og støtt én hånd på kneet eller en benk.',
            'Løft skiven ut til siden med nesten strak arm.',
            'Senk den ned under brystet, og bytt hånd etter settet.',
          ],
          cue: 'Hold begge skuldrene vendt mot gulvet.',
        },
      },
    ],
  },
  {
    id: 20000000117,
    key: 'face-pull',
    name: ['Face pull', 'Face pull'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'pull_toward',
    position: 'standing',
    effort: 'raise_fly',
    muscles: works({ skulder: 55, ovreRygg: 35 }, { biceps: 10 }),
    exercises: [
      {
        id: 9001002001,
        key: 'cable_face_pull',
        aliases: ['ansiktstrekk', 'rope face pull', 'facepulls'],
        equipment: 'cable',
        attachment: 'rope',
        commonness: 'staple',
        starter: 34,
        en: {
          desc: 'A high pull that ends in an outward turn, catching the rear shoulders, rotator cuff and mid-back in one go.',
          steps: [
            'Fix the rope at eye level and step back until your arms are straight.',
            'Pull toward your face, spreading the ends past your ears.',
            'Pause with your knuckles pointing up, then reach forward again.',
          ],
          cue: 'Your hands should arrive before your elbows.',
        },
        no: {
          desc: 'Et høyt trekk som ender i en utoverrotasjon, og tar bakside skulder, rotatormansjett og midtrygg på én gang.',
          steps: [
            'Fest tauet i øyehøyde og gå bakover til armene er strake.',
            'Trekk mot ansiktet og før endene forbi ørene.',
            'Hold igjen med knokene opp, og strekk armene frem igjen.',
          ],
          cue: 'La hendene lede an, ikke albuene.',
        },
      },
    ],
  },
  {
    id: 20000000118,
    key: 'pull-apart',
    name: ['Band pull-apart', 'Pull-apart med strikk'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'arms_open_back',
    position: 'standing',
    effort: 'raise_fly',
    unit: 4,
    muscles: works({ skulder: 52, ovreRygg: 48 }),
    exercises: [
      {
        id: 9001002101,
        key: 'band_pull_apart',
        aliases: ['strikkdrag', 'band reverse fly'],
        equipment: 'resistance_band',
        en: {
          desc: 'Light, quick work for the back of the shoulders, good in a warm-up and between sets of presses.',
          steps: [
            'Hold the band in front of you at chest height, arms straight.',
            'Stretch it until it touches your breastbone.',
            'Resist it on the way back.',
          ],
          cue: 'Open your arms without pushing your ribs forward.',
        },
        no: {
          desc: 'Lett og raskt arbeid for baksiden av skuldrene, fint i oppvarmingen eller mellom sett med press.',
          steps: [
            'Hold strikken foran deg i brysthøyde med strake armer.',
            'Strekk den til den berører brystbeinet.',
            'Hold igjen på vei tilbake.',
          ],
          cue: 'Åpne armene uten å skyve ribbeina frem.',
        },
      },
    ],
  },
  {
    id: 20000000119,
    key: 'external-rotation',
    family: 'rotator-cuff',
    name: ['External rotation', 'Utoverrotasjon'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'shoulder_rotate',
    position: 'side_lying_floor',
    effort: 'raise_fly',
    perSide: true,
    muscles: works({ skulder: 88 }, { ovreRygg: 12 }),
    stimulus: { skulder: 0.5 },
    exercises: [
      {
        id: 9001002201,
        key: 'dumbbell_external_rotation',
        aliases: ['rotatormansjett', 'rotator cuff', 'side-lying external rotation'],
        equipment: 'dumbbell',
        commonness: 'uncommon',
        en: {
          desc: 'Strengthens the small muscles that center the shoulder joint. One to four kilos is enough for almost everyone.',
          steps: [
            'Lie on your side with the top elbow bent to a right angle against your ribs.',
            'Turn your forearm up toward the ceiling as far as it goes easily.',
            'Lower it slowly to your stomach, and roll over after the set.',
          ],
          cue: 'Imagine holding a towel between your elbow and your ribs.',
        },
        no: {
          desc: 'Styrker de små musklene som holder skulderleddet på plass. Én til fire kilo er nok for nesten alle.',
          steps: [
            'Ligg på siden med øverste albue i rett vinkel mot ribbeina.',
            'Drei underarmen opp mot taket så langt den går uten strev.',
            'Senk den rolig mot magen, og snu deg etter settet.',
          ],
          cue: 'Tenk at du holder et håndkle mellom albuen og ribbeina.',
        },
      },
    ],
  },
] as const satisfies readonly GroupSource[]
