/*
 * Supplies the Dutch wording for calf, hip and thigh exercises as one constant object, built the
 * same way as the core texts. A reader picks a family id to get a one-sentence description of a
 * movement, or an exercise id to get a reason to do it, ordered instructions and a single
 * reminder. Neither half points to the other, and some exercises have no family key that resembles
 * their id, such as `lever_hip_adduction` and `bodyweight_wall_sit`. The `dutch` constant exposes
 * the object under `areas.legs`.
 */
import type { AreaTexts } from '../language-source'

/**
 * The number of steps varies, so nothing should assume three: `barbell_deadlift` and
 * `barbell_squat` have six, `barbell_front_squat` four. Order matters most around equipment:
 * `barbell_squat` sets the safety arms before the bar is lifted out, and `leverage_leg_press`
 * locks the sled before the feet leave the plate. Some entries lean on others, so edit them
 * together: `bodyweight_single_leg_glute_bridge` starts from the ordinary glute bridge position,
 * and `barbell_reverse_lunge` takes the bar out as for a squat. `dumbbell_walking_lunge` counts
 * one leg's strides, so ten means about twenty strides. Hyphenated family keys need quotes;
 * `squat` does not.
 */
export const legs: AreaTexts<'legs'> = {
  families: {
    'calf-raise': 'Je komt met gestrekte knieën omhoog op je tenen.',
    'seated-calf-raise': 'Je tilt je hielen op met gebogen knieën, voor de diepe kuitspier.',
    deadlift: 'Je tilt een gewicht van de vloer tot je rechtop staat.',
    'romanian-deadlift': 'Je buigt vanuit stand in je heupen, met bijna gestrekte knieën, voor je hamstrings.',
    'hip-thrust': 'Je duwt je heupen tegen een gewicht in omhoog, met je bovenrug op een steun.',
    'glute-bridge': 'Je tilt je heupen op terwijl je op de vloer ligt.',
    'glute-kickback': 'Je beweegt één been vanuit je heup naar achteren.',
    'hip-abduction': 'Je beweegt je benen uit elkaar, voor de buitenkant van je heupen.',
    'leg-extension': 'Je strekt je knieën tegen weerstand in.',
    'leg-curl': 'Je buigt je knieën tegen weerstand in.',
    lunge: 'Je neemt een grote stap, zakt en komt weer omhoog, steeds op één been.',
    'split-squat': 'Een squat met één voet voor de andere, waarbij je voeten op hun plek blijven.',
    squat: 'Je zakt diep door je knieën en heupen en komt weer overeind.',
    'leg-press': 'Je duwt met je benen een plaat van je af, terwijl je rug gesteund wordt.',
  },
  exercises: {
    lever_calf_raise: {
      desc: 'Met gestrekte knieën werkt de grote, zichtbare kuitspier, en op de machine maak je het zo zwaar als hij nodig heeft.',
      steps: [
        'Ga onder de kussens staan met de bal van je voeten op de rand.',
        'Laat je hielen zakken en blijf daar twee seconden.',
        'Kom zo hoog mogelijk omhoog.',
      ],
      cue: 'Juist de pauze in de rek doet het werk.',
    },
    dumbbell_calf_raise: {
      desc: 'Eén hand draagt het gewicht en met de andere houd je je vast. Zo komt de set nooit te vroeg ten einde door je balans.',
      steps: [
        'Ga op een opstapje staan met je hielen vrij, een halter in je ene hand en steun voor de andere.',
        'Laat je hielen lager dan het opstapje zakken.',
        'Druk je omhoog op je tenen.',
      ],
      cue: 'Zet af met je grote tenen.',
    },
    bodyweight_calf_raise: {
      desc: 'Houdt je kuiten en achillespezen klaar voor wandelen en hardlopen, en een traptrede is genoeg.',
      steps: [
        'Ga op de vloer of op de rand van een traptrede staan en houd je licht vast.',
        'Til je hielen zo hoog mogelijk op.',
        'Zak langzaam en sta stil voordat je aan de volgende herhaling begint.',
      ],
      cue: 'Kom omhoog met je kuiten in plaats van te veren op je achillespees.',
    },
    leverage_seated_calf_raise: {
      desc: 'Met gebogen knieën ontspant de grote kuitspier en staat je soleus, het werkpaard bij hardlopen, er alleen voor.',
      steps: [
        'Zet het kussen strak op je bovenbenen, vlak bij je knieën. Til je hielen op en haal de vergrendeling los.',
        'Laat je hielen zakken tot je volledige rek voelt.',
        'Druk helemaal omhoog, en zet de vergrendeling na de laatste herhaling weer vast.',
      ],
      cue: 'Help niet mee door aan de handvatten te trekken.',
    },
    dumbbell_seated_calf_raise: {
      desc: 'Een stoel, een dik boek en twee halters zijn samen een prima kuitmachine.',
      steps: [
        'Zit met de bal van je voeten op een laag blok en zet op elk bovenbeen een halter rechtop, dicht bij je knie.',
        'Laat je hielen naar de vloer zakken.',
        'Til ze helemaal op en houd één seconde vast.',
      ],
      cue: 'Houd je enkels recht onder je knieën.',
    },
    plate_seated_calf_raise: {
      desc: 'Een schijf ligt stabiel op je knieën. Voor je kuiten is hij licht, dus ga langzaam en doe er veel.',
      steps: [
        'Zit met je voorvoeten op één schijf en houd een andere plat op je knieën.',
        'Duw je knieën omhoog door op je tenen te komen.',
        'Laat je hielen zakken tot ze de vloer raken.',
      ],
      cue: 'Tel boven en onder tot twee.',
    },
    bodyweight_single_leg_calf_raise: {
      desc: 'Je hele gewicht op één kuit is echte krachttraining. Twintig langzame herhalingen per kant is een mooi doel.',
      steps: [
        'Ga op één voet op de rand van een traptrede staan en houd de leuning vast.',
        'Laat je hiel zakken en kom dan met een gestrekte knie zo hoog mogelijk omhoog.',
        'Begin met je zwakste been en doe er evenveel met het andere.',
      ],
      cue: 'Stop de set als je niet meer helemaal boven komt.',
    },
    bodyweight_tibialis_raise: {
      desc: 'Versterkt de spier langs je scheenbeen, die je voet zacht neerzet bij elke pas en elke stap bergaf.',
      steps: [
        'Leun met je rug tegen een muur, met gestrekte benen en je hielen een voetlengte van de muur.',
        'Trek je tenen op naar je schenen.',
        'Laat ze rustig zakken, en zet je voeten verder van de muur als je het zwaarder wilt.',
      ],
      cue: 'Laat je voeten niet op de vloer klappen.',
    },
    barbell_deadlift: {
      desc: 'Het zwaarste wat de meeste mensen ooit tillen, en een les in tillen die de hele achterkant van je lichaam traint.',
      steps: [
        'Gebruik schijven op volle grootte, of leg de stang op blokken tot dezelfde hoogte.',
        'Sta op heupbreedte met de stang boven het midden van je voeten.',
        'Buig vanuit je heupen, pak de stang net buiten je benen vast en breng je schenen ertegenaan.',
        'Maak je rug recht, adem in en trek de speling uit de stang.',
        'Duw de vloer van je af en kom helemaal rechtop zonder achterover te leunen.',
        'Breng je heupen naar achteren om de stang te laten zakken, en zet je houding opnieuw goed voor de volgende herhaling.',
      ],
      cue: 'Houd de stang de hele weg tegen je benen.',
    },
    barbell_sumo_deadlift: {
      desc: 'Met je voeten breed is de weg korter en blijft je romp meer rechtop. Je rug doet wat minder, je bovenbenen en heupen wat meer.',
      steps: [
        'Sta breed, met je tenen naar buiten en je schenen verticaal bij de stang.',
        'Pak de stang tussen je knieën vast, maak je rug recht, span je romp aan en breng je heupen dicht naar de stang.',
        'Bouw de druk geduldig op tot de stang loskomt van de vloer, en kom dan overeind.',
        'Laat hem langs je benen zakken.',
      ],
      cue: 'Duw de vloer met je voeten uit elkaar.',
    },
    hex_deadlift: {
      desc: 'Je staat midden in het gewicht in plaats van erachter. Geen zware deadlift leer je zo snel.',
      steps: [
        'Stap in het midden van het frame en pak elk handvat in het midden vast.',
        'Laat je heupen zakken, breng je borst omhoog en span je romp aan.',
        'Kom overeind door met je voeten in de vloer te duwen, en zet de stang op dezelfde manier weer neer.',
      ],
      cue: 'Houd je armen lang, als touwen.',
    },
    kettlebell_deadlift: {
      desc: 'Een licht gewicht met een hoog handvat tussen je voeten: de ideale plek om vanuit je heupen te leren tillen.',
      steps: [
        'Sta met de kettlebell tussen je enkels.',
        'Duw met een rechte rug je heupen naar achteren tot je met beide handen bij het handvat kunt.',
        'Kom overeind en zet de kettlebell terug op precies dezelfde plek.',
      ],
      cue: 'Je heupen gaan eerst naar achteren en dan pas omlaag.',
    },
    barbell_romanian_deadlift: {
      desc: 'Belast je hamstrings op volle lengte, waar ze het best groeien. Doe de eerste keer rustig aan; de spierpijn komt twee dagen later.',
      steps: [
        'Sta rechtop met de stang tegen je bovenbenen en je knieën licht gebogen.',
        'Duw je heupen naar achteren en laat de stang met een rechte rug langs je benen omlaag glijden.',
        'Keer om waar de rek je heupen tegenhoudt, meestal net onder je knieën.',
        'Breng je heupen naar voren tot je weer staat.',
      ],
      cue: 'Reik met je heupen naar de muur achter je.',
    },
    dumbbell_romanian_deadlift: {
      desc: 'De belangrijkste hamstringoefening als je met halters traint, en licht genoeg om rustig te oefenen hoe je vanuit je heupen buigt.',
      steps: [
        'Houd de halters voor je bovenbenen, met je knieën licht gebogen.',
        'Duw met een rechte rug je heupen naar achteren tot de achterkant van je benen strak staat.',
        'Span je billen aan om weer rechtop te komen.',
      ],
      cue: 'Doe alsof je met de halters je benen verft.',
    },
    bodyweight_single_leg_romanian_deadlift: {
      desc: 'Op één been is je bovenlichaam zwaar genoeg, en je heup leert je ook nog recht te houden.',
      steps: [
        'Sta op één licht gebogen been, met een vingertop tegen de muur als dat nodig is.',
        'Kantel naar voren terwijl je je vrije been naar achteren strekt, in één lijn met je rug.',
        'Kom weer rechtop en wissel na de set van been.',
      ],
      cue: 'Laat de tenen van je vrije voet naar de vloer wijzen.',
    },
    barbell_good_morning: {
      desc: 'Een buiging met de stang op je rug. Door de lange hefboom is een licht gewicht al pittig voor je hamstrings en je rug.',
      steps: [
        'Stel de veiligheidsarmen af en trek de stang stevig tegen je bovenrug.',
        'Span je romp aan, buig je knieën licht en duw je heupen naar achteren.',
        'Stop voordat je rug bol wordt en kom weer omhoog.',
      ],
      cue: 'Gaan je heupen niet verder naar achteren, dan ben je diep genoeg.',
    },
    bodyweight_back_extension: {
      desc: 'Geeft je een onderrug met uithoudingsvermogen en sterke heupen, zonder een stang die op je wervelkolom drukt.',
      steps: [
        'Stel het kussen net onder je heupbotten af en haak je hielen vast.',
        'Kruis je armen en buig naar voren.',
        'Kom omhoog tot je lichaam recht is, en niet verder.',
      ],
      cue: 'Druk je heupen in het kussen om omhoog te komen.',
    },
    cable_pull_through: {
      desc: 'De kabel trekt je heupen naar achteren en leert je zo bijna vanzelf om vanuit je heupen te buigen.',
      steps: [
        'Sta met je rug naar de lage katrol, pak het touw tussen je benen vast en loop twee stappen naar voren.',
        'Laat het touw je handen tussen je benen door trekken terwijl je heupen naar achteren gaan.',
        'Kom overeind door je heupen naar voren te duwen.',
      ],
      cue: 'Je armen houden alleen maar vast.',
    },
    barbell_hip_thrust: {
      desc: 'Bovenaan het zwaarst, waar je billen bij squats en deadlifts juist rust krijgen. Zo vult hij beide aan.',
      steps: [
        'Zit met je schouderbladen tegen een bank die niet kan wegglijden en rol een stang met een beschermkussen tot boven je heupen.',
        'Zet je voeten zo neer dat je schenen bovenaan verticaal staan.',
        'Til je heupen op tot je romp horizontaal is, wacht even en zak.',
      ],
      cue: 'Houd je kin ingetrokken en maak de beweging af met je billen, niet met je rug.',
    },
    dumbbell_hip_thrust: {
      desc: 'In een paar seconden klaar, en geschikt voor langere sets waarbij je bovenaan even vasthoudt.',
      steps: [
        'Leun met je bovenrug tegen een bank en houd een halter dwars op je heupen.',
        'Duw vanuit je hielen tot je knieën, heupen en schouders op één lijn zijn.',
        'Houd twee seconden vast voordat je zakt.',
      ],
      cue: 'Kantel bovenaan je bekken iets achterover.',
    },
    leverage_hip_thrust: {
      desc: 'Met een gordel en een kantelende rugleuning doe je zware hip thrusts zonder eerst een stang op zijn plek te rollen.',
      steps: [
        'Maak de gordel strak vast over je heupen en zet je voeten stevig neer.',
        'Til je heupen op, haal de vergrendeling los en laat ze zakken.',
        'Duw elke keer omhoog tot je horizontaal bent, en zet de vergrendeling vast voordat je de gordel losmaakt.',
      ],
      cue: 'Houd je knieën boven je voeten terwijl je duwt.',
    },
    bodyweight_glute_bridge: {
      desc: 'Een milde manier om je billen te leren voelen en sterker te maken, die bijna elke rug goed verdraagt.',
      steps: [
        'Ga op je rug liggen met gebogen knieën en je hielen een handlengte van je billen.',
        'Maak je onderrug plat en til je heupen op tot ze in één lijn zijn met je bovenbenen.',
        'Span je billen aan en zak dan langzaam.',
      ],
      cue: 'Krijg je kramp in je hamstrings, zet je voeten dan dichterbij.',
    },
    bodyweight_single_leg_glute_bridge: {
      desc: 'Twee keer zo zwaar zonder apparatuur, en je merkt meteen of één kant zwakker is.',
      steps: [
        'Ga liggen als voor een gewone glute bridge en trek één knie naar je borst.',
        'Duw je heupen omhoog vanuit de hiel van je andere voet.',
        'Zak gecontroleerd en wissel na de set.',
      ],
      cue: 'Houd beide heupbotten even hoog.',
    },
    cable_glute_kickback: {
      desc: 'Geeft je billen aan het eind van een beentraining nog extra werk, zonder je bovenbenen verder te vermoeien.',
      steps: [
        'Maak de lage kabel vast aan je enkel, houd de kabelmachine vast en leun naar voren.',
        'Beweeg je been naar achteren tot het in één lijn is met je romp.',
        'Laat je knie weer naar voren komen, en doe de enkelband na de set om je andere enkel.',
      ],
      cue: 'Stop met je been voordat je rug hol trekt.',
    },
    bodyweight_glute_kickback: {
      desc: 'Licht genoeg voor elke dag, en een goede oefening om je heup te bewegen terwijl je rug stil blijft.',
      steps: [
        'Ga op handen en knieën zitten, met je buik aangespannen.',
        'Duw met een gebogen knie één voetzool richting het plafond.',
        'Wacht even als je bovenbeen horizontaal is, zak, en doe daarna de andere kant.',
      ],
      cue: 'Doe alsof er een glas op je onderrug staat.',
    },
    lever_hip_abduction: {
      desc: 'Traint de bovenste, buitenste bilspieren, die je bekken bij elke stap recht houden.',
      steps: [
        'Zit met de kussens tegen de buitenkant van je knieën.',
        'Duw je benen zo ver mogelijk uit elkaar.',
        'Breng ze langzaam naar elkaar toe zonder dat de gewichtsstapel neerkomt.',
      ],
      cue: 'Duw met je knieën, niet met je voeten.',
    },
    bodyweight_side_lying_hip_abduction: {
      desc: 'De vaste oefening van hardlopers voor de zijkant van de heup. Zwaarder dan hij lijkt als je been iets achter je blijft.',
      steps: [
        'Ga op je zij liggen met je onderste knie gebogen en je bovenste been gestrekt.',
        'Til het bovenste been omhoog en iets naar achteren, met je hiel voorop.',
        'Laat het langzaam zakken en draai je na de set om.',
      ],
      cue: 'Laat je bekken niet naar achteren rollen.',
    },
    lever_hip_adduction: {
      desc: 'De binnenkant van je dij is een grote spiergroep. Kracht daar helpt je bij diepe squats en als je snel van richting verandert.',
      steps: [
        'Zet de kussens open tot je lichte rek voelt, niet verder.',
        'Knijp je knieën naar elkaar toe tot de kussens elkaar raken.',
        'Laat ze langzaam uit elkaar gaan, en zet de kussens weer dicht voordat je opstaat.',
      ],
      cue: 'Rem ruim voor het wijdste punt af.',
    },
    lever_leg_extension: {
      desc: 'Pakt de spier midden op je bovenbeen, die squats nauwelijks trainen omdat hij ook over je heup loopt.',
      steps: [
        'Breng je knieën op één lijn met het draaipunt en zet de rol net boven je enkels.',
        'Strek je benen helemaal en houd even vast.',
        'Laat ze zo ver zakken als de machine toelaat, zonder dat de gewichtsstapel neerkomt.',
      ],
      cue: 'Trek jezelf met de handvatten stevig in de zitting.',
    },
    bodyweight_kneeling_leg_extension: {
      desc: 'Op je knieën achteroverleunen traint de voorkant van je bovenbenen zonder machine. In het begin is een klein stukje genoeg.',
      steps: [
        'Kniel rechtop op een kussen met je billen aangespannen.',
        'Leun in één rechte lijn achterover, alleen zo ver als goed voelt in je knieën.',
        'Duw je schenen in de vloer om terug te komen.',
      ],
      cue: 'Buig in je knieën, nooit in je heupen.',
    },
    bodyweight_supported_sissy_squat: {
      desc: 'Met gestrekte heupen buigen alleen je knieën en doet de voorkant van je bovenbenen het werk. Je hand neemt zo veel gewicht over als nodig is.',
      steps: [
        'Houd een paal of deurkozijn vast en kom op de bal van je voeten.',
        'Laat je knieën naar voren gaan terwijl je achteroverleunt, eerst maar een klein stukje.',
        'Strek je knieën tot je weer staat, en help met je hand als het moet.',
      ],
      cue: 'Blijf van knieën tot schouders in één lijn.',
    },
    lever_seated_leg_curl: {
      desc: 'Als je zit, zijn je hamstrings over je heup opgerekt terwijl ze je knie buigen. Met die combinatie groeien ze extra goed.',
      steps: [
        'Breng je knieën op één lijn met het draaipunt en klem het kussen op je bovenbenen vast.',
        'Trek je hielen onder de zitting.',
        'Laat je benen langzaam weer strekken.',
      ],
      cue: 'Leun iets naar voren voor meer rek.',
    },
    lever_lying_leg_curl: {
      desc: 'Op je buik span je je hamstrings zo hard aan als maar kan. En ze buigen je knie, wat ze bij deadlifts niet doen.',
      steps: [
        'Ga op je buik liggen met je knieschijven net voorbij de bank en de rol boven je hielen.',
        'Trek de rol naar je billen.',
        'Laat hem zakken tot je knieën bijna gestrekt zijn.',
      ],
      cue: 'Houd je heupen in de bank gedrukt.',
    },
    bodyweight_sliding_leg_curl: {
      desc: 'Een handdoek op een gladde vloer vervangt de machine. Schuif alleen je voeten weg, tot je ze ook weer kunt terugtrekken.',
      steps: [
        'Ga op je rug liggen met gebogen knieën en je hielen op een handdoek, en til je heupen op.',
        'Schuif je voeten van je af tot je benen bijna gestrekt zijn.',
        'Trek je hielen terug, met je heupen omhoog als dat lukt.',
      ],
      cue: 'Doe drie seconden over het wegschuiven.',
    },
    bodyweight_nordic_curl: {
      desc: 'Een heel zware remoefening waarmee sprinters en voetballers hun hamstrings beschermen. Drie tot vijf herhalingen zijn een set.',
      steps: [
        'Kniel op iets zachts terwijl een partner of iets onwrikbaars je enkels tegenhoudt.',
        'Laat je met gestrekte heupen zo langzaam mogelijk naar voren zakken.',
        'Vang jezelf op met je handen en duw je weer omhoog.',
      ],
      cue: 'Verzet je zo lang mogelijk tegen de val.',
    },
    bodyweight_hamstring_bridge: {
      desc: 'Met je hielen ver weg en bijna gestrekte knieën gaat het werk van je billen naar de achterkant van je bovenbenen.',
      steps: [
        'Ga op je rug liggen met je hielen op de bank of een stevige stoel en je knieën licht gebogen.',
        'Duw je hielen omlaag en til je heupen op tot je van schouders tot knieën recht bent.',
        'Zak langzaam, en ga over op één been als twintig makkelijk gaan.',
      ],
      cue: 'Trek je hielen omlaag en naar je toe zonder dat ze verschuiven.',
    },
    dumbbell_reverse_lunge: {
      desc: 'Stap je naar achteren, dan blijft je werkende voet op zijn plek. Dat is stabieler en prettiger voor je knie dan naar voren stappen.',
      steps: [
        'Sta met een halter in elke hand en neem een grote stap naar achteren.',
        'Laat je achterste knie zakken tot net boven de vloer.',
        'Trek jezelf omhoog met je voorste been, en tel de herhalingen per kant.',
      ],
      cue: 'Houd het meeste gewicht op je voorste voet.',
    },
    bodyweight_lunge: {
      desc: 'Leert elk been remmen en afzetten, zoals het dat op trappen, op hellingen en in elke sport moet doen.',
      steps: [
        'Neem een grote stap naar voren en land zacht op je hiel.',
        'Buig beide knieën tot de achterste bijna de vloer raakt.',
        'Duw je terug tot je weer staat, en doe er evenveel met je andere been.',
      ],
      cue: 'Stap alsof je op twee rails loopt, niet op een koord.',
    },
    dumbbell_walking_lunge: {
      desc: 'De ene lange pas na de andere, zonder rust ertussen. Even zwaar voor je longen als voor je billen.',
      steps: [
        'Zoek een vrij stuk vloer en laat de halters hangen.',
        'Stap naar voren en zak tot je achterste knie net boven de vloer zweeft.',
        'Kom omhoog en ga meteen door in de volgende pas. Tel de passen van één been.',
      ],
      cue: 'Zoek eerst je evenwicht en zak dan pas.',
    },
    barbell_reverse_lunge: {
      desc: 'Met het gewicht op je rug bepaalt je greep niet langer hoe zwaar je één been kunt trainen.',
      steps: [
        'Neem de stang uit het rek als voor een squat, met ruimte achter je.',
        'Stap naar achteren en laat je knie gecontroleerd zakken.',
        'Duw je omhoog met je voorste voet, sta helemaal rechtop voor de volgende herhaling, en doe er evenveel met je andere been.',
      ],
      cue: 'Houd de stang horizontaal, zonder dat één kant zakt.',
    },
    bodyweight_split_squat: {
      desc: 'De makkelijkste manier om op één been te leren trainen, want je hoeft geen stap te zetten. Een hand aan de muur mag.',
      steps: [
        'Sta in een lange pas met je achterste hiel van de vloer.',
        'Laat je achterste knie recht omlaag naar de vloer zakken.',
        'Duw je omhoog met je voorste voet, en maak de set af voordat je van been wisselt.',
      ],
      cue: 'Beweeg als een lift, niet als een roltrap.',
    },
    dumbbell_bulgarian_split_squat: {
      desc: 'Met je achterste voet hoger doet je voorste been bijna alles. Zo kunnen bescheiden halters zich meten met een zware squat.',
      steps: [
        'Ga met je rug naar een bank staan, een grote stap ervoor, en leg de wreef van één voet erop.',
        'Zak omlaag en iets naar achteren tot je voorste bovenbeen horizontaal is.',
        'Duw je omhoog, en adem een paar keer door voordat je aan je andere been begint.',
      ],
      cue: 'Je achterste been is er alleen voor het evenwicht.',
    },
    dumbbell_step_up: {
      desc: 'Kracht die je merkt op elke trap en elk bergpad. Met een hogere box gaat er meer werk naar je billen.',
      steps: [
        'Houd in elke hand een halter en zet je hele voet op een stabiele box die niet hoger is dan je knie.',
        'Leun over die voet en kom op dat been omhoog.',
        'Zak langzaam terug, en doe alle herhalingen voordat je wisselt.',
      ],
      cue: 'Zet niet af met de voet op de vloer.',
    },
    bodyweight_side_lunge: {
      desc: 'Laat je benen eens zijwaarts werken: het ene bovenbeen wordt sterker terwijl de binnenkant van het andere oprekt.',
      steps: [
        'Neem een brede stap opzij, met beide voeten naar voren gericht.',
        'Zak met je heupen naar achteren boven die voet, terwijl je andere been gestrekt blijft.',
        'Duw je terug naar het midden en herhaal naar de andere kant.',
      ],
      cue: 'Houd beide voetzolen plat op de vloer.',
    },
    barbell_squat: {
      desc: 'De basis van beenkracht: je bovenbenen en heupen bewegen het gewicht, terwijl je hele romp het stabiel houdt.',
      steps: [
        'Zet de haken op borsthoogte en de veiligheidsarmen net onder het laagste punt van de stang.',
        'Leg de stang op je bovenrug, kom overeind, stap naar achteren en zet je voeten ongeveer op schouderbreedte.',
        'Adem in, span je romp aan en buig je heupen en knieën tegelijk. Je knieën volgen de richting van je tenen.',
        'Zak zo diep als je kunt met je hielen op de vloer en je rug stevig.',
        'Duw je omhoog en adem uit als je bijna boven bent.',
        'Loop met de stang tot tegen de staanders van het rek voordat je hem in de haken laat zakken. Blijft een herhaling steken, zak dan tot de stang op de veiligheidsarmen ligt.',
      ],
      cue: 'Houd de stang boven het midden van je voeten.',
    },
    dumbbell_goblet_squat: {
      desc: 'Omdat je het gewicht voor je houdt, werkt het als tegenwicht. De meeste mensen maken zo bij de eerste poging al een diepe squat met hun romp rechtop.',
      steps: [
        'Houd een halter rechtop tegen je borst, met je handen onder het bovenste uiteinde en je voeten iets naar buiten gedraaid.',
        'Zak tot je ellebogen tussen je knieën zijn.',
        'Kom overeind met druk op je hele voet.',
      ],
      cue: 'Houd de halter tegen je borst.',
    },
    bodyweight_squat: {
      desc: 'Hier begint elke squat. Gaan twintig makkelijk, zak dan langzamer of wacht even onderaan.',
      steps: [
        'Sta ongeveer op schouderbreedte en strek je armen naar voren.',
        'Laat je heupen zo ver mogelijk zakken terwijl je hielen op de vloer blijven.',
        'Kom omhoog tot je heupen en knieën gestrekt zijn.',
      ],
      cue: 'Laat je knieën gaan waar je tenen heen wijzen.',
    },
    smith_squat: {
      desc: 'Je leunt tegen een geleide stang. Daardoor blijf je rechtop en gaat het werk naar je bovenbenen.',
      steps: [
        'Stel de stoppers af, leg de stang op je bovenrug en zet je voeten iets voor de stang.',
        'Draai hem uit de haken en zak tot je bovenbenen minstens horizontaal zijn.',
        'Kom overeind, en haak de stang na de laatste herhaling weer vast.',
      ],
      cue: 'Houd je heupen onder de stang.',
    },
    kettlebell_goblet_squat: {
      desc: 'Aan de zijkanten van het handvat vastgehouden zit een kettlebell mooi onder je kin. Je bovenrug werkt dan samen met je benen.',
      steps: [
        'Breng de kettlebell naar je borstbeen, met een hand aan elke kant van het handvat.',
        'Zak tussen je hielen en wacht één ademhaling.',
        'Kom overeind zonder je borst naar voren te laten kantelen.',
      ],
      cue: 'Wijs met je ellebogen naar de vloer.',
    },
    barbell_front_squat: {
      desc: 'Met de stang voor je moet je romp rechtop blijven. Je bovenbenen en bovenrug doen dus meer met minder gewicht.',
      steps: [
        'Stel de veiligheidsarmen af. Leg de stang op de voorkant van je schouders, met je vingertoppen eronder of je armen gekruist.',
        'Breng je ellebogen omhoog, stap naar achteren en span je romp aan.',
        'Zak recht omlaag en laat je knieën naar voren komen.',
        'Kom omhoog met je borst voorop.',
      ],
      cue: 'Ellebogen hoog, vooral op weg omhoog.',
    },
    lever_leg_press: {
      desc: 'Vanaf dag één train je je benen hard, zonder te balanceren en zonder gewicht op je schouders.',
      steps: [
        'Zet de zitting zo ver naar voren dat je knieën verder dan een rechte hoek gebogen zijn, met je voeten op schouderbreedte.',
        'Duw tot je benen bijna gestrekt zijn.',
        'Ga langzaam terug en stop net voordat de gewichtsstapel neerkomt.',
      ],
      cue: 'Houd je hielen tegen de plaat gedrukt.',
    },
    leverage_leg_press: {
      desc: 'Op de schuine slee kan meer gewicht dan bij elke andere beenoefening, maar de diepte bepaalt wat het oplevert.',
      steps: [
        'Stel de veiligheidsstop af, ga diep in de zitting zitten en zet je voeten midden op de plaat.',
        'Duw de slee omhoog, haal de vergrendeling los en laat de slee zakken. Keer om voordat je heupen van de zitting loskomen.',
        'Druk omhoog zonder je knieën met een klap te strekken.',
        'Vergrendel de slee voordat je je voeten weghaalt.',
      ],
      cue: 'Je onderrug blijft tegen het kussen.',
    },
    leverage_hack_squat: {
      desc: 'Bij weinig oefeningen buigen je knieën zo ver met een gewicht dat zo stabiel blijft. De lege slee is al zwaar, dus probeer die eerst.',
      steps: [
        'Ga onder de schouderkussens staan met je rug plat tegen de slee, en stel de stop af.',
        'Duw omhoog, haal de vergrendeling los en zak zo diep als je kunt met je hielen op de plaat.',
        'Duw je weer omhoog, en zet de vergrendeling vast als je klaar bent.',
      ],
      cue: 'Laat je knieën voorbij je tenen komen terwijl je hielen blijven staan.',
    },
    bodyweight_wall_sit: {
      desc: 'Geeft je bovenbenen uithoudingsvermogen zonder dat je knieën bewegen.',
      steps: [
        'Leun tegen een muur en loop met je voeten naar voren, op een vloer die niet glad is.',
        'Glijd omlaag tot je bovenbenen horizontaal zijn, of blijf hoger als dat genoeg is.',
        'Houd vast terwijl je gelijkmatig ademt, en glijd dan weer omhoog.',
      ],
      cue: 'Steun niet met je handen op je bovenbenen.',
    },
  },
}
