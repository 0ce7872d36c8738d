/*
 * Holds the Dutch texts for the athletic area, from carries and cardio machines to explosive lifts
 * and jumps. It is one constant that gets all its checking from its type, and nothing in it runs.
 * Families are described apart from exercises, so what is said of a swing in general stands once,
 * and the entries for the plain and the timed swing add what is particular to each. The reader is
 * addressed directly throughout, and each exercise moves from why to do it, through how, to the
 * one thing to remember.
 */
import type { AreaTexts } from '../language-source'

/**
 * The number of steps differs here, so it has to be looked up per exercise: barbell_power_clean
 * and kettlebell_get_up have five, kettlebell_swing, barbell_push_press and bodyweight_box_jump
 * four, the others three. Splitting a step of the power clean in two would make six against the
 * English five, and a build refuses a language whose step count is off. It also refuses a text
 * left in English. Keys are identifiers and stay as they are, even where the words differ from
 * them: lever_outdoor_cycling is about brakes, tyres and a helmet. Stopping a machine comes before
 * stepping off, an order no type checks.
 */
export const athletic: AreaTexts<'athletic'> = {
  families: {
    carry: 'Je loopt met zware gewichten in je handen.',
    cycling: 'Fietsen, op de weg of binnen.',
    swing: 'Je zwaait een kettlebell tot borsthoogte door je heupen fel te strekken.',
  },
  exercises: {
    dumbbell_farmers_carry: {
      desc: 'Pak iets zwaars op en ga lopen. Je greep, schouders en houding worden sterker, en dat merk je met de boodschappen.',
      steps: [
        'Til in elke hand een halter op, zoals bij een deadlift.',
        'Loop met korte, snelle passen en neem je bochten ruim.',
        'Buig je knieën en zet de halters neer voordat je greep het opgeeft.',
      ],
      cue: 'Loop rechtop, alsof er een boek op je hoofd ligt.',
    },
    kettlebell_suitcase_carry: {
      desc: 'Met gewicht aan maar één kant moet de andere kant van je taille je bij elke stap rechtop houden.',
      steps: [
        'Til met een rechte rug een kettlebell naast je voet op.',
        'Loop langzaam zonder hem tegen je bovenbeen te laten rusten.',
        'Wissel van hand en loop dezelfde afstand terug.',
      ],
      cue: 'Niemand mag kunnen zien in welke hand het gewicht zit.',
    },
    weighted_sled_push: {
      desc: 'Zwaar beenwerk zonder dat je iets hoeft te laten zakken. Vandaag ben je buiten adem, maar morgen heb je zelden spierpijn.',
      steps: [
        'Controleer of de baan vrij is en pak de palen vast.',
        'Leun naar voren tot je van je hoofd tot je achterste hiel recht bent.',
        'Duw de slee vooruit met gelijkmatige, krachtige passen.',
      ],
      cue: 'Duw de grond achter je weg.',
    },
    bodyweight_running: {
      desc: 'De toegankelijkste duurtraining die er is. Je hart en longen passen zich sneller aan dan je pezen, dus bouw de afstand geleidelijk op.',
      steps: [
        'Begin met vijf minuten stevig wandelen of rustig joggen.',
        'Loop meestal in een tempo waarin je nog kunt praten.',
        'Wandel de laatste paar minuten.',
      ],
      cue: 'Zet lichte, snelle passen die onder je lichaam landen.',
    },
    lever_treadmill: {
      desc: 'Precies ingestelde snelheid en helling bij elk weer. Zo kun je intervallen makkelijk herhalen en vergelijken.',
      steps: [
        'Klik de noodstop aan je kleding vast en begin op wandeltempo.',
        'Verhoog de snelheid of de helling in kleine stappen.',
        'Ga terug naar wandeltempo en zet de band stil voordat je afstapt.',
      ],
      cue: 'Kijk vooruit en houd je handen van de leuningen.',
    },
    bodyweight_walking: {
      desc: 'Goed voor je gezondheid en je hoeft er nauwelijks van te herstellen. Het past dus op de dagen tussen je trainingen.',
      steps: [
        'Vertrek in een rustig tempo op comfortabele schoenen.',
        'Ga sneller lopen tot je warm bent en iets dieper ademt.',
        'Zoek heuvels op als vlak terrein te makkelijk wordt.',
      ],
      cue: 'Laat je armen vrij meezwaaien.',
    },
    lever_indoor_cycling: {
      desc: 'Zonder schokken en makkelijk te doseren, als warming-up, als lange rustige rit of voor zware intervallen.',
      steps: [
        'Stel het zadel zo af dat je knie onderaan licht gebogen is.',
        'Trap een paar minuten licht en voeg dan weerstand toe.',
        'Houd ongeveer 80 tot 90 omwentelingen per minuut aan, en trap aan het eind rustig uit.',
      ],
      cue: 'Stuiteren je heupen op het zadel, zet er dan weerstand bij.',
    },
    lever_outdoor_cycling: {
      desc: 'Urenlange duurtraining die je gewrichten nauwelijks merken. De rit naar je werk telt ook mee.',
      steps: [
        'Controleer je remmen en banden en zet een helm op.',
        'Rijd de eerste tien minuten in een lichte versnelling.',
        'Schakel terug voordat je omhoog moet, zodat je benen blijven ronddraaien.',
      ],
      cue: 'Houd je ellebogen los en je schouders laag.',
    },
    lever_rowing: {
      desc: 'Uithoudingsvermogen voor je benen en rug tegelijk. Het lijkt anders, maar het meeste van elke haal komt uit je benen.',
      steps: [
        'Zet je voeten vast en glijd met gestrekte armen naar voren tot je schenen verticaal zijn.',
        'Duw met je benen, leun iets achterover en trek dan pas het handvat naar je onderste ribben.',
        'Ga in omgekeerde volgorde terug: armen, romp, knieën.',
      ],
      cue: 'Neem voor de weg naar voren twee keer zo veel tijd als voor de haal.',
    },
    lever_double_poling: {
      desc: 'Langlaufen met alleen je stokken, maar dan binnen. Zo train je je hart terwijl vermoeide benen even vrij hebben.',
      steps: [
        'Sta rechtop met de handvatten net boven je hoofd en je ellebogen gebogen.',
        'Breng je gewicht op de handvatten door vanuit je heupen te buigen.',
        'Eindig met je handen voorbij je bovenbenen en kom weer omhoog.',
      ],
      cue: 'Begin de trekbeweging met je buik, niet met je armen.',
    },
    lever_elliptical: {
      desc: 'Bijna net zo inspannend als hardlopen, maar je voeten komen nooit hard neer. Dat is prettig voor gevoelige knieën en schenen.',
      steps: [
        'Houd de vaste handvatten vast terwijl je opstapt.',
        'Zoek een vloeiende pas, en duw en trek dan aan de bewegende handvatten.',
        'Laat de pedalen helemaal stilstaan voordat je afstapt.',
      ],
      cue: 'Kies zo veel weerstand dat jij de machine aandrijft, en niet andersom.',
    },
    lever_stair_climb: {
      desc: 'Een eindeloze trap geeft je op wandelsnelheid een hoge hartslag, en bereidt je goed voor op de bergen.',
      steps: [
        'Begin langzaam en kijk waar de stopknop zit.',
        'Zet het grootste deel van je voet op elke trede.',
        'Ga de laatste minuut langzamer, en zet de machine stil voordat je afstapt.',
      ],
      cue: 'Raak de leuningen aan voor je evenwicht, maar hang er niet aan.',
    },
    barbell_power_clean: {
      desc: 'De stang met een sprong van de vloer naar je schouders brengen maakt je explosief als weinig anders. Leer het met licht gewicht, liefst met een trainer, en houd de sets kort.',
      steps: [
        'Begin als bij een deadlift, met rubberen schijven en vrije ruimte om je heen.',
        'Til vloeiend tot voorbij je knieën, met je schouders boven de stang.',
        'Strek je heupen, knieën en enkels explosief en houd de stang dicht bij je lichaam.',
        'Breng je ellebogen razendsnel onder de stang door naar voren en vang hem op je schouders in een ondiepe squat.',
        'Kom overeind en laat de stang zakken, eerst naar je bovenbenen en dan naar de vloer.',
      ],
      cue: 'Je benen gooien de stang; je armen sturen alleen.',
    },
    kettlebell_swing: {
      desc: 'Snel buigen en strekken maakt je heupen explosief en jaagt je hartslag op, zonder schokken. Leer eerst de deadlift.',
      steps: [
        'Zet de kettlebell een stap voor je. Buig vanuit je heupen en zwaai hem naar achteren tussen je bovenbenen.',
        'Kom fel overeind, zodat hij tot borsthoogte zweeft.',
        'Laat hem terugzwaaien en buig pas in je heupen als je armen je lichaam raken.',
        'Zet hem na de laatste swing met een rechte rug voor je neer.',
      ],
      cue: 'Buig vanuit je heupen; het is geen squat met een front raise.',
    },
    kettlebell_timed_swing: {
      desc: 'Swings tegen de klok maken van één kettlebell een intervaltraining. Registreer het gewicht, het aantal en de tijd.',
      steps: [
        'Kies een kettlebell die je vijfentwintig keer zou kunnen zwaaien en start de timer.',
        'Houd een gelijkmatig ritme aan en adem bovenaan elke swing uit.',
        'Zet hem eerder neer als je greep verslapt of je rug zijn houding verliest.',
      ],
      cue: 'De laatste swing hoort eruit te zien als de eerste.',
    },
    barbell_push_press: {
      desc: 'Een afzet met je benen helpt de stang voorbij het zwaarste stuk. Zo kunnen je schouders meer aan dan bij gewoon schouderdrukken.',
      steps: [
        'Leg de stang op de voorkant van je schouders en span je romp aan.',
        'Zak een handbreedte door je knieën met je romp rechtop.',
        'Zet hard af en druk de stang omhoog tot je armen gestrekt zijn.',
        'Vang hem op met je schouders, met je knieën licht gebogen.',
      ],
      cue: 'Zak recht omlaag, alsof je langs een muur glijdt.',
    },
    dumbbell_thruster: {
      desc: 'Een squat die overgaat in schouderdrukken. Zo pak je bijna je hele lichaam als je weinig tijd hebt.',
      steps: [
        'Laat de halters op je schouders rusten en zak in een squat.',
        'Kom snel overeind en gebruik die vaart om ze tot boven je hoofd te drukken.',
        'Breng ze terug naar je schouders voordat je weer zakt.',
      ],
      cue: 'Eerst zijn je benen gestrekt, dan pas je armen.',
    },
    kettlebell_get_up: {
      desc: 'Langzaam van de vloer opstaan onder een geheven gewicht, voor schouders die in elke stand stabiel zijn. Oefen eerst met een schoen op je vuist.',
      steps: [
        'Ga op je rug liggen met de kettlebell in één hand omhoog gedrukt en je knie aan diezelfde kant gebogen.',
        'Rol op je andere elleboog en kom dan omhoog op die hand.',
        'Til je heupen op en haal je gestrekte been onder je door naar achteren tot je knielt.',
        'Breng je romp rechtop en sta op.',
        'Ga stap voor stap dezelfde weg terug naar de vloer, en laat de kettlebell met beide handen zakken.',
      ],
      cue: 'Houd je arm verticaal en je ogen op de kettlebell tot je rechtop knielt.',
    },
    weighted_ball_slam: {
      desc: 'Voluit kracht geven met bijna geen techniek om te leren, want je laat los in plaats van af te remmen.',
      steps: [
        'Kies een bal die niet stuitert en til hem boven je hoofd.',
        'Smijt hem op de vloer, net voor je voeten.',
        'Zak door je knieën om hem op te pakken, en zet je houding weer goed.',
      ],
      cue: 'Gooi met je buik en houd je gezicht uit de buurt als de bal terugkomt.',
    },
    weighted_wall_ball: {
      desc: 'Zakken, gooien en vangen in een ritme dat je benen en longen evenveel op de proef stelt.',
      steps: [
        'Sta op een armlengte van een stevige muur met een zachte bal onder je kin.',
        'Zak in een squat, kom omhoog en gooi de bal naar een punt hoog op de muur.',
        'Vang hem en zak meteen in de volgende squat.',
      ],
      cue: 'Ontvang de bal met je handen hoog.',
    },
    lever_air_bike: {
      desc: 'Hoe harder je gaat, hoe harder de ventilator tegenwerkt. In een korte sprint kun je je dus helemaal geven.',
      steps: [
        'Stel het zadel af en trap je in vijf rustige minuten warm.',
        'Duw en trek aan de handvatten op het ritme van je benen.',
        'Houd de pedalen tussen de inspanningen rustig in beweging.',
      ],
      cue: 'Begin iets langzamer dan je denkt vol te houden.',
    },
    bodyweight_jump_rope: {
      desc: 'Veerkrachtige enkels, timing en een hoge hartslag, met iets dat in je broekzak past. Begin met korte rondes.',
      steps: [
        'Ga op het touw staan en controleer of de handvatten tot je oksels komen.',
        'Draai het vanuit je polsen, met je ellebogen dicht bij je lichaam.',
        'Spring net hoog genoeg voor het touw en land op de bal van je voeten.',
      ],
      cue: 'Spring zo zacht dat je alleen het touw hoort.',
    },
    bodyweight_burpee: {
      desc: 'Omlaag naar de vloer en weer omhoog: de snelste manier om op twee vierkante meter buiten adem te raken.',
      steps: [
        'Hurk, zet je handen op de vloer en spring of stap naar achteren tot een plank.',
        'Laat je borst tot op de vloer zakken en druk je omhoog.',
        'Breng je voeten naar je handen en eindig met een sprongetje.',
      ],
      cue: 'Kies een tempo dat je tot het eind volhoudt.',
    },
    bodyweight_mountain_climber: {
      desc: 'Hardlopen in een plank: je hartslag gaat omhoog terwijl je romp stil moet blijven.',
      steps: [
        'Begin op gestrekte armen met je schouders boven je handen.',
        'Trek één knie krachtig naar je borst.',
        'Wissel van been in het ritme van hardlopen.',
      ],
      cue: 'Houd je heupen niet hoger dan je schouders.',
    },
    bodyweight_box_jump: {
      desc: 'De box maakt de val korter. Je kunt dus met volle kracht springen en toch zacht landen. Doe ze als je fris bent.',
      steps: [
        'Sta voor een stabiele box waar je zeker op komt.',
        'Zwaai je armen, zak door je knieën en spring.',
        'Land zacht met beide voeten helemaal op de box en ga rechtop staan.',
        'Stap eraf in plaats van te springen.',
      ],
      cue: 'Land je in een diepe squat, dan is de box te hoog.',
    },
    bodyweight_rope_waves: {
      desc: 'Intervallen met je armen als motor, waarbij twintig seconden al ruim genoeg voelen.',
      steps: [
        'Pak in elke hand een uiteinde en laat het touw iets slap hangen.',
        'Zak tot een kwart squat met je buik aangespannen.',
        'Sla je armen om de beurt omhoog en omlaag.',
      ],
      cue: 'Stuur elke golf door tot aan het ankerpunt.',
    },
  },
}
