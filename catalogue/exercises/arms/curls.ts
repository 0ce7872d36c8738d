import { type GroupSource, works } from '../../exercise-source'

export const curls = [
  {
    id: 20000000137,
    key: 'biceps-curl',
    name: ['Biceps curl', 'Bicepscurl'],
    about: [
      'Bending the elbows against a load with the palms up.',
      'Bøying av albuene mot belastning med håndflatene opp.',
    ],
    category: 'upper',
    pattern: 'isolation',
    motion: 'elbow_bend_palms_up',
    position: 'standing',
    effort: 'arm_isolation',
    muscles: works({ biceps: 86 }, { underarmer: 14 }),
    exercises: [
      {
        id: 9001004201,
        key: 'dumbbell_biceps_curl',
        aliases: ['hantelcurl', 'dumbbell curl', 'bicep curl'],
        equipment: 'dumbbell',
        pair: true,
        commonness: 'staple',
        starter: 17,
        en: {
          desc: 'The biceps both bends the elbow and turns the palm up, and dumbbells let it do both jobs.',
          steps: [
            'Stand with the dumbbells at your sides.',
            'Curl them toward your shoulders, turning your palms up as they pass your thighs.',
            'Lower until your arms are completely straight.',
          ],
          cue: 'Keep your elbows by your sides.',
        },
        no: {
          desc: 'Biceps både bøyer albuen og vrir håndflaten opp, og med manualer får den gjort begge deler.',
          steps: [
            'Stå med manualene langs siden.',
            'Løft dem mot skuldrene, og vri håndflatene opp idet de passerer lårene.',
            'Senk til armene er helt strake.',
          ],
          cue: 'Hold albuene inntil siden.',
        },
      },
      {
        id: 9001004202,
        key: 'barbell_biceps_curl',
        aliases: ['stangcurl', 'barbell curl', 'skivstångscurl'],
        equipment: 'barbell',
        commonness: 'staple',
        en: {
          desc: 'The heaviest of the curls, and the easiest to measure from month to month, provided you keep it strict.',
          steps: [
            'Hold the bar underhand at shoulder width and tighten your glutes.',
            'Bend your elbows until it reaches your upper chest.',
            'Lower it for a count of two.',
          ],
          cue: 'If your back has to swing, the bar is too heavy.',
        },
        no: {
          desc: 'Den tyngste curlen, og den letteste å måle fra måned til måned, så lenge du gjør den rent.',
          steps: [
            'Hold stangen i skulderbredt underhåndsgrep og stram setet.',
            'Bøy albuene til den når øvre del av brystet.',
            'Tell til to mens du senker.',
          ],
          cue: 'Må ryggen svinge, er stangen for tung.',
        },
      },
      {
        id: 9001004203,
        key: 'ez_biceps_curl',
        aliases: ['curl med curlstang', 'ez curl', 'curl bar curl'],
        equipment: 'ez_bar',
        en: {
          desc: 'The bends in the bar let your wrists rest at an angle, a relief if a straight bar makes your forearms ache.',
          steps: [
            'Grip the outer slopes of the bar with your palms up.',
            'Curl it up without lifting your shoulders.',
            'Straighten your arms slowly.',
          ],
          cue: 'Keep your knuckles in line with your forearms.',
        },
        no: {
          desc: 'Knekkene i stangen lar håndleddene ligge litt på skrå, en lettelse hvis rett stang gir vonde underarmer.',
          steps: [
            'Grip i de ytre skråningene på stangen med håndflatene opp.',
            'Løft den uten å heve skuldrene.',
            'Strekk armene rolig ut.',
          ],
          cue: 'Hold knokene på linje med underarmene.',
        },
      },
      {
        id: 9001004204,
        key: 'cable_biceps_curl',
        aliases: ['kabelcurl', 'cable curl'],
        equipment: 'cable',
        attachment: 'cable_curl_bar',
        en: {
          desc: 'There is no resting point at either end, and moving the pin makes it quick to drop the weight between sets.',
          steps: [
            'Take the bar from the low pulley and stand half a step back.',
            'Curl it to your shoulders and squeeze.',
            'Lower without letting the stack touch down.',
          ],
          cue: 'Do not let the cable drag your shoulders forward.',
        },
        no: {
          desc: 'Her finnes ikke noe hvilepunkt i noen ende, og med pinnen går det fort å senke vekten mellom settene.',
          steps: [
            'Ta stangen fra nederste trinse og stå et halvt skritt unna.',
            'Løft den mot skuldrene og stram til.',
            'Senk uten at vektene legger seg ned.',
          ],
          cue: 'Ikke la kabelen dra skuldrene frem.',
        },
      },
      {
        id: 9001004205,
        key: 'dumbbell_incline_biceps_curl',
        variant: ['incline', 'på skråbenk'],
        aliases: ['skråbenkcurl', 'incline curl'],
        equipment: 'dumbbell',
        pair: true,
        supports: ['adjustable_bench'],
        position: 'seated',
        difficulty: 'intermediate',
        en: {
          desc: 'With the arms hanging behind the body, the biceps starts from a deep stretch. Use less weight than when standing.',
          steps: [
            'Lean back on a bench set to about 60 degrees and let your arms hang.',
            'Curl the dumbbells with your palms forward.',
            'Lower gently into the stretch.',
          ],
          cue: 'Keep your elbows pointing at the floor.',
        },
        no: {
          desc: 'Når armene henger bak kroppen, starter biceps fra dyp strekk. Bruk mindre vekt enn når du står.',
          steps: [
            'Len deg bak på en benk i omtrent 60 grader og la armene henge.',
            'Løft manualene med håndflatene frem.',
            'Senk forsiktig ut i strekken.',
          ],
          cue: 'La albuene peke mot gulvet hele tiden.',
        },
      },
      {
        id: 9001004206,
        key: 'band_biceps_curl',
        aliases: ['strikkcurl', 'resistance band curl'],
        equipment: 'resistance_band',
        unit: 4,
        en: {
          desc: 'Easy at the bottom and hard at the top, which suits long sets on the road or elbows that need a quiet week.',
          steps: [
            'Stand on the middle of an undamaged band with an end in each hand.',
            'Curl your hands up to your shoulders.',
            'Lower slowly, and widen your stance for more resistance.',
          ],
          cue: 'Never let the band snap your arms down.',
        },
        no: {
          desc: 'Lett i bunnen og tung på toppen. Passer til lange sett på reise, eller for albuer som trenger en rolig uke.',
          steps: [
            'Stå midt på en uskadd strikk med en ende i hver hånd.',
            'Før hendene opp til skuldrene.',
            'Senk rolig, og stå bredere for mer motstand.',
          ],
          cue: 'La aldri strikken rykke armene ned.',
        },
      },
    ],
  },
  {
    id: 20000000138,
    key: 'hammer-curl',
    name: ['Hammer curl', 'Hammercurl'],
    about: [
      'Curling with the thumbs up, for the upper arm and forearm together.',
      'Curl med tomlene opp, for overarm og underarm samtidig.',
    ],
    category: 'upper',
    pattern: 'isolation',
    motion: 'elbow_bend_thumbs_up',
    position: 'standing',
    effort: 'arm_isolation',
    muscles: works({ biceps: 66 }, { underarmer: 34 }),
    exercises: [
      {
        id: 9001004301,
        key: 'dumbbell_hammer_curl',
        aliases: ['curl med nøytralt grep', 'neutral-grip curl', 'młotki'],
        equipment: 'dumbbell',
        pair: true,
        commonness: 'staple',
        en: {
          desc: 'Shifts work to the muscle under the biceps and the top of the forearm, which add thickness to the arm.',
          steps: [
            'Hold the dumbbells with your palms facing your thighs.',
            'Lift them to your shoulders without turning your hands.',
            'Lower them fully, together or one at a time.',
          ],
          cue: 'Keep your wrists as stiff as if you were holding a hammer.',
        },
        no: {
          desc: 'Flytter arbeid til muskelen under biceps og oversiden av underarmen, som gjør armen tykkere.',
          steps: [
            'Hold manualene med håndflatene mot lårene.',
            'Løft dem til skuldrene uten å vri hendene.',
            'Senk dem helt, samtidig eller én om gangen.',
          ],
          cue: 'Hold håndleddene like stive som når du holder en hammer.',
        },
      },
      {
        id: 9001004302,
        key: 'plate_hammer_curl',
        aliases: ['skivecurl', 'plate curl'],
        equipment: 'weight_plate',
        en: {
          desc: 'Holding a plate by its edges gives you the thumbs-up grip without dumbbells, and makes the fingers work too.',
          steps: [
            'Grip a plate on both sides and let it hang in front of your thighs.',
            'Bend your elbows until its top edge nears your chin.',
            'Lower it to straight arms.',
          ],
          cue: 'Squeeze the rim hard throughout.',
        },
        no: {
          desc: 'Holder du en skive i kantene, får du tomlene opp uten manualer, og fingrene må også jobbe.',
          steps: [
            'Grip en skive på begge sider og la den henge foran lårene.',
            'Bøy albuene til overkanten nærmer seg haken.',
            'Senk til strake armer.',
          ],
          cue: 'Klem hardt rundt kanten hele veien.',
        },
      },
    ],
  },
  {
    id: 20000000139,
    key: 'preacher-curl',
    name: ['Preacher curl', 'Scottcurl'],
    about: ['Curling with the upper arms resting on a sloping pad.', 'Curl med overarmene hvilende på en skrå pute.'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'elbow_bend_against_pad',
    position: 'seated',
    effort: 'arm_isolation',
    muscles: works({ biceps: 90 }, { underarmer: 10 }),
    exercises: [
      {
        id: 9001004401,
        key: 'ez_preacher_curl',
        aliases: ['preachercurl', 'scott curl'],
        equipment: 'ez_bar',
        supports: ['preacher_bench'],
        en: {
          desc: 'The pad puts the hardest point near the bottom, where the arm is almost straight. It rewards patience more than weight.',
          steps: [
            'Set the seat so the top of the pad sits in your armpits.',
            'Lower the bar slowly until your arms are nearly straight.',
            'Curl it back up, stopping before your forearms are upright.',
          ],
          cue: 'Slow down as your arms straighten, and never bounce.',
        },
        no: {
          desc: 'Puten legger det tyngste punktet nær bunnen, der armen er nesten strak. Her lønner tålmodighet seg mer enn vekt.',
          steps: [
            'Still setet slik at toppen av puten ligger i armhulene.',
            'Senk stangen rolig til armene er nesten strake.',
            'Løft den igjen, og snu før underarmene står loddrett.',
          ],
          cue: 'Brems når armene rettes ut, og sprett aldri i bunnen.',
        },
      },
      {
        id: 9001004402,
        key: 'lever_preacher_curl',
        aliases: ['bicepsmaskin', 'machine curl'],
        equipment: 'pin_loaded_machine',
        en: {
          desc: 'The machine keeps the resistance on right to the top, and there is no bar to rescue when the last rep stalls.',
          steps: [
            'Line your elbows up with the pivot.',
            'Pull the handles toward your shoulders.',
            'Let them out slowly to almost straight arms.',
          ],
          cue: 'Stay seated and keep your elbows in the pad.',
        },
        no: {
          desc: 'Maskinen holder motstanden helt til topps, og du har ingen stang å redde når siste repetisjon stopper.',
          steps: [
            'Legg albuene på linje med dreiepunktet.',
            'Trekk håndtakene mot skuldrene.',
            'Slipp dem rolig ut til nesten strake armer.',
          ],
          cue: 'Bli sittende, og hold albuene i puten.',
        },
      },
    ],
  },
  {
    id: 20000000140,
    key: 'concentration-curl',
    name: ['Concentration curl', 'Konsentrasjonscurl'],
    category: 'upper',
    pattern: 'isolation',
    motion: 'elbow_bend_against_thigh',
    position: 'seated',
    effort: 'arm_isolation',
    perSide: true,
    muscles: works({ biceps: 90 }, { underarmer: 10 }),
    exercises: [
      {
        id: 9001004501,
        key: 'dumbbell_concentration_curl',
        aliases: ['sittende enarmscurl', 'seated one-arm curl'],
        equipment: 'dumbbell',
        en: {
          desc: 'Your own thigh serves as the pad, and one arm gets all your attention.',
          steps: [
            'Sit with your knees apart and brace the back of one arm against your inner thigh.',
            'Curl the dumbbell toward your shoulder.',
            'Lower to a straight arm, and change sides after the set.',
          ],
          cue: 'Turn your little finger up at the top.',
        },
        no: {
          desc: 'Ditt eget lår fungerer som pute, og én arm får all oppmerksomheten.',
          steps: [
            'Sitt med knærne fra hverandre og støtt baksiden av armen mot innsiden av låret.',
            'Løft manualen mot skulderen.',
            'Senk til strak arm, og bytt side etter settet.',
          ],
          cue: 'Vri lillefingeren opp på toppen.',
        },
      },
    ],
  },
] as const satisfies readonly GroupSource[]
