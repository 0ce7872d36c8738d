/*
 * Holds the Swedish wording for pulling exercises, from pull-ups and rows to rear-shoulder, shrug
 * and neck work, as plain constant data. Short family definitions come first, followed by exercise
 * entries that each pair a description and ordered instructions with a single reminder to keep in
 * mind during the set. Nothing is computed and no entry refers to another, so one text can be
 * edited without touching the rest. The type-only import ties the object to the 'pull' area at
 * compile time and disappears from the emitted JavaScript.
 */
import type { AreaTexts } from '../language-source'

/**
 * Keep keys unchanged and steps in order when editing. bodyweight_table_row checks the table
 * before anyone lies under it, and band_assisted_pull_up returns to the box before the foot leaves
 * the band. Lists hold three or four steps. Some wording carries meaning beyond technique:
 * weighted_pull_up tells the user to log the plates, not themselves, so an 80 kg person with 10 kg
 * on the belt logs 10. bodyweight_neck_hold moves on at each signal through forehead, back of
 * head, left, then right, so its text assumes a guided round of four positions in that sequence.
 */
export const pull: AreaTexts<'pull'> = {
  families: {
    'pull-up': 'Du drar dig upp till en stång med handflatorna vända från dig.',
    'lat-pulldown': 'Du drar en stång eller två handtag uppifrån och ner till bröstet.',
    pullover: 'Du ligger ner och för en vikt från bakom huvudet till ovanför bröstet.',
    'reverse-fly': 'Du öppnar armarna utåt och bakåt, för baksidan av axlarna.',
    'bent-over-row': 'Du drar en vikt in mot kroppen medan du står framåtfälld från höften.',
    'seated-row': 'Du sitter upprätt och drar handtag in mot kroppen.',
    'chest-supported-row': 'Du ror med överkroppen vilande mot en dyna.',
    shrug: 'Du drar upp axlarna mot öronen med belastning.',
  },
  exercises: {
    bodyweight_inverted_row: {
      desc: 'En uppochnedvänd armhävning och ett bra steg på vägen mot pull-ups. Ju högre stång, desto lättare.',
      steps: [
        'Lägg en stång i höfthöjd så att ditt drag håller kvar den i krokarna.',
        'Häng under den med hälarna i golvet och kroppen rak.',
        'Dra bröstet till stången och sänk till raka armar.',
      ],
      cue: 'Håll uppe höften som i plankan.',
    },
    bodyweight_table_row: {
      desc: 'Ett stabilt matbord är allt som behövs för att träna ryggen ordentligt hemma.',
      steps: [
        'Kontrollera att bordet bär din vikt utan att tippa. Använd aldrig ett glasbord, ett fällbord eller ett bord med bara ett ben.',
        'Ligg på rygg med benen under bordet och bröstet under kanten, och greppa kanten axelbrett.',
        'Lyft höften och dra bröstet mot bordsskivan.',
        'Sänk långsamt. Böj knäna om det blir för tungt.',
      ],
      cue: 'Dra så jämnt att bordet aldrig rör sig.',
    },
    bodyweight_doorway_row: {
      desc: 'Den snällaste rodden. Du står på fötterna och bestämmer belastningen med hur långt bak du lutar dig.',
      steps: [
        'Röj golvet bakom dig. Kontrollera att karmen sitter fast och att torra fingrar får säkert grepp.',
        'Stå nära karmen, i skor eller barfota, och greppa den med båda händerna i brösthöjd.',
        'Luta dig bakåt i en rak linje tills armarna är raka.',
        'Dra bröstet till karmen, håll kvar lite och luta dig ut igen.',
      ],
      cue: 'Börja varje drag med att föra axlarna bakåt.',
    },
    bodyweight_pull_up: {
      desc: 'Måttstocken för styrka i förhållande till din egen vikt, och en av de bästa övningarna för en bred rygg.',
      steps: [
        'Häng i överhandsgrepp, lite bredare än axlarna.',
        'Dra ner axlarna och dra dig sedan upp tills hakan är över stången.',
        'Sänk dig hela vägen till raka armar, utan att sparka.',
      ],
      cue: 'Driv armbågarna ner mot revbenen.',
    },
    assisted_pull_up: {
      desc: 'Öva på den riktiga rörelsen med en vikt som du klarar, och minska hjälpen vecka för vecka.',
      steps: [
        'Ställ in assistansen, greppa stången och sätt knäna på dynan, ett i taget.',
        'Sjunk till raka armar och dra sedan upp hakan över händerna.',
        'Avsluta i toppen och kliv av försiktigt, för dynan åker upp av sig själv.',
      ],
      cue: 'Dra med ryggen i stället för att trycka ifrån med knäna.',
    },
    band_assisted_pull_up: {
      desc: 'Bandet hjälper mest i botten och lämnar toppen åt dig. Byt till ett tunnare när du klarar tio.',
      steps: [
        'Fäst ett helt och oskadat band runt stången och kliv i öglan från en låda.',
        'Korsa den andra foten över och häng stilla.',
        'Dra upp hakan över stången och sänk dig långsamt.',
        'Ställ dig på lådan igen innan du tar ut foten.',
      ],
      cue: 'Stanna i botten så att bandet inte studsar upp dig.',
    },
    weighted_pull_up: {
      desc: 'Med viktskivor i bältet ligger pull-ups kvar på de få repetitioner som bygger styrka. Logga viktskivorna, inte dig själv.',
      steps: [
        'Fäst bältet och ta stången från en låda i stället för att hoppa upp.',
        'Håll viktskivan stilla mellan benen och dra upp hakan över stången.',
        'Sänk kontrollerat, och kliv ner på lådan när du är klar.',
      ],
      cue: 'Släpp dig aldrig rakt ner med vikt i bältet.',
    },
    bodyweight_chin_up: {
      desc: 'Med handflatorna mot dig får biceps hjälpa till fullt ut, och det är så de flesta klarar sin första repetition.',
      steps: [
        'Ta ett axelbrett underhandsgrepp och häng med benen ihop.',
        'Dra nyckelbenen mot stången.',
        'Sträck ut armarna helt på vägen ner.',
      ],
      cue: 'Gå upp med bröstet först i stället för att sträcka fram hakan.',
    },
    bodyweight_scapular_pull: {
      desc: 'Bara de första centimetrarna av en pull-up, så att skulderbladen lär sig att starta lyftet.',
      steps: [
        'Häng i stången och låt axlarna glida upp mot öronen.',
        'Dra ner axlarna med raka armar så att kroppen lyfts en aning.',
        'Håll i en sekund och sjunk långsamt tillbaka.',
      ],
      cue: 'Håll armbågarna låsta, så att bara nacken blir längre.',
    },
    cable_lat_pulldown: {
      desc: 'Tränar samma muskler som pull-ups, med precis den vikt du vill. Passar lika bra första veckan som tionde året.',
      steps: [
        'Greppa stången utanför axlarna och lås fast låren under dynorna.',
        'Luta dig lite bakåt och dra ner stången framför dig till övre delen av bröstet.',
        'Släpp upp den tills armar och axlar är helt utsträckta.',
      ],
      cue: 'Lyft bröstet för att möta stången.',
    },
    cable_close_grip_lat_pulldown: {
      desc: 'Ett smalt grepp med handflatorna mot varandra ger lats en längre stretch och skonar handleder och armbågar.',
      steps: [
        'Haka fast V-greppet och sätt dig med armarna sträckta över huvudet.',
        'Dra det till bröstbenet med armbågarna tätt framför kroppen.',
        'Följ med långsamt tillbaka till toppen.',
      ],
      cue: 'Sluta dra när armbågarna inte kommer längre ner.',
    },
    lever_lat_pulldown: {
      desc: 'Handtagen följer en fast båge runt huvudet, så du behöver inte tänka på annat än att dra.',
      steps: [
        'Ställ in sitsen så att vikten är lyft redan när armarna är raka.',
        'Dra ner handtagen tills de är bredvid axlarna.',
        'Håll emot på vägen upp.',
      ],
      cue: 'Dra ner axlarna först och böj sedan armarna.',
    },
    bodyweight_floor_pulldown: {
      desc: 'En liggande pull-up: du drar kroppen längs ett halt golv, och lats får jobba utan någon stång.',
      steps: [
        'Ligg på mage på en handduk på ett halt golv, med armarna sträckta förbi huvudet och handflatorna tryckta mot golvet.',
        'Dra armbågarna mot revbenen så att kroppen glider framåt.',
        'Skjut dig tillbaka till raka armar.',
      ],
      cue: 'Låt benen släpa med utan att hjälpa till.',
    },
    dumbbell_pullover: {
      desc: 'Tränar lats uppifrån med en enda hantel. Golvet ger ett tryggt djup, och en bänk ger mer när du är van.',
      steps: [
        'Ligg på rygg och håll en ordentligt åtdragen hantel över bröstet, med båda händerna om ena änden.',
        'Sänk hanteln bakom huvudet med lätt böjda armbågar tills det stramar i sidorna.',
        'Dra tillbaka den över bröstet.',
      ],
      cue: 'Låt inte de nedersta revbenen resa sig när armarna går bakåt.',
    },
    plate_pullover: {
      desc: 'Ger dig en övning för lats i ett gym med bara skivstång, även innan du klarar pull-ups.',
      steps: [
        'Ligg längs en bänk med huvudet nära änden och håll en viktskiva över bröstet, med stadigt grepp om båda kanterna.',
        'För viktskivan bakåt i en båge tills armarna är intill öronen.',
        'För tillbaka den genom att dra från armhålorna.',
      ],
      cue: 'Låt inte armbågarna glida ut åt sidorna.',
    },
    cable_straight_arm_pulldown: {
      desc: 'Kopplar bort biceps helt. Det hjälper om du känner andra dragövningar mest i armarna.',
      steps: [
        'Ta en stång i den höga trissan, kliv bakåt och fäll överkroppen framåt från höften.',
        'För ner stången till låren utan att böja mer på armbågarna.',
        'Släpp upp den tills armarna är i linje med ryggen.',
      ],
      cue: 'Rita en så stor båge du kan med stången.',
    },
    dumbbell_reverse_fly: {
      desc: 'Väger upp en vecka av pressövningar genom att träna den del av axeln som du aldrig ser i spegeln.',
      steps: [
        'Böj lätt på knäna och fäll dig framåt från höften tills ryggen är rak och nästan vågrät. Låt armarna hänga.',
        'Lyft hantlarna ut åt sidorna tills de är i höjd med axlarna.',
        'Sänk dem utan att resa överkroppen.',
      ],
      cue: 'För armarna brett, och ta lättare hantlar om det blir en rodd.',
    },
    lever_reverse_fly: {
      desc: 'Om du sitter baklänges i flyesmaskinen får baksidan av axlarna jämnt motstånd medan ländryggen vilar.',
      steps: [
        'Sitt vänd mot dynan och ställ handtagen i axelhöjd framför dig.',
        'Öppna armarna tills de är i linje med kroppen.',
        'Släpp tillbaka långsamt och vänd innan vikterna landar.',
      ],
      cue: 'Håll bröstet mot dynan och för handtagen bort från dig.',
    },
    plate_reverse_fly: {
      desc: 'En arm i taget med en lätt viktskiva, medan den lediga handen avlastar ryggen.',
      steps: [
        'Fäll dig framåt och stöd ena handen mot knät eller en bänk.',
        'Lyft viktskivan ut åt sidan med nästan rak arm.',
        'Sänk den till under bröstet. Byt hand efter setet.',
      ],
      cue: 'Håll båda axlarna vända mot golvet.',
    },
    cable_face_pull: {
      desc: 'Ett högt drag som slutar i en utåtrotation och tränar baksidan av axlarna, rotatorkuffen och mitten av ryggen på en gång.',
      steps: [
        'Fäst repet i ögonhöjd och gå bakåt tills armarna är raka.',
        'Dra mot ansiktet och för isär ändarna förbi öronen.',
        'Håll kvar med knogarna uppåt och sträck sedan fram armarna igen.',
      ],
      cue: 'Låt händerna komma fram före armbågarna.',
    },
    band_pull_apart: {
      desc: 'Lätt och snabb träning för baksidan av axlarna, bra i uppvärmningen eller mellan set med pressövningar.',
      steps: [
        'Håll bandet framför dig i brösthöjd med raka armar.',
        'Dra isär det tills det nuddar bröstbenet.',
        'Håll emot på vägen tillbaka.',
      ],
      cue: 'Öppna armarna utan att skjuta fram revbenen.',
    },
    dumbbell_external_rotation: {
      desc: 'Stärker de små muskler som håller axelleden centrerad. Ett till fyra kilo räcker för nästan alla.',
      steps: [
        'Ligg på sidan med hanteln i den övre handen, armen böjd i rät vinkel och armbågen mot revbenen.',
        'Vrid upp underarmen mot taket, så långt det går utan ansträngning.',
        'Sänk den långsamt mot magen. Vänd dig om efter setet.',
      ],
      cue: 'Tänk att du håller en handduk mellan armbågen och revbenen.',
    },
    barbell_bent_over_row: {
      desc: 'Bygger tjocklek över hela ryggen, medan höft och ryggsträckare jobbar för att hålla positionen.',
      steps: [
        'Res dig med stången i överhandsgrepp och skjut sedan höften bakåt tills stången hänger i knähöjd.',
        'Spänn bålen med rak rygg och dra stången till nedre revbenen.',
        'Sänk till raka armar utan att ändra ryggens vinkel.',
      ],
      cue: 'Dra upp stången till dig i stället för att sänka bröstet mot den.',
    },
    dumbbell_bent_over_row: {
      desc: 'Utan en stång som tar i magen kommer armbågarna längre bak, och båda sidorna blir klara i samma set.',
      steps: [
        'Böj lätt på knäna och fäll dig framåt med rak rygg och handflatorna mot varandra.',
        'Dra båda hantlarna till sidorna av midjan.',
        'Sänk dem tills skulderbladen glider isär.',
      ],
      cue: 'Titta i golvet ett steg framför dig, så följer nacken ryggen.',
    },
    barbell_pendlay_bent_over_row: {
      desc: 'Varje repetition börjar från stillastående. Det belönar ett kraftfullt drag och ger dig tid att ställa in ryggen på nytt.',
      steps: [
        'Ställ dig över stången med rak, nästan vågrät rygg. Lägg stången på klossar om du inte når ner så.',
        'Dra den snabbt till nedersta delen av bröstet.',
        'Sätt tillbaka den på golvet och spänn bålen igen.',
      ],
      cue: 'Håll höften på samma höjd när stången lämnar golvet.',
    },
    dumbbell_one_arm_row: {
      desc: 'Ena handen ger stöd, så lats kan tränas tungt i en lång rörelse utan att ländryggen får mycket att göra.',
      steps: [
        'Stöd ena handen mot en bänk eller en stadig stol och kliv bakåt tills ryggen är rak.',
        'Låt hanteln hänga och dra den sedan mot höften.',
        'Sänk till full stretch. Byt sida efter setet.',
      ],
      cue: 'Dra armbågen mot bakfickan utan att vrida dig.',
    },
    cable_seated_row: {
      desc: 'Motståndet är jämnt hela vägen. Därför är det här det lättaste stället att lära sig hur en rygg som jobbar känns.',
      steps: [
        'Ta handtaget och skjut dig bakåt tills du sitter rak med lätt böjda knän.',
        'Dra det till naveln och för ihop skulderbladen.',
        'Sträck ut armarna och låt axlarna följa med framåt.',
      ],
      cue: 'Rör skulderbladen mycket och överkroppen lite.',
    },
    lever_seated_row: {
      desc: 'Bröstdynan håller dig på plats, så du kan ro tungt även en dag när ländryggen är trött.',
      steps: [
        'Ställ dynan så att du precis når handtagen.',
        'Dra tills armbågarna har passerat revbenen.',
        'Släpp långsamt fram till raka armar.',
      ],
      cue: 'Låt aldrig bröstet lämna dynan.',
    },
    band_seated_row: {
      desc: 'En rodd som får plats i resväskan. Bandet är tyngst i slutläget, så det lönar sig att hålla kvar där.',
      steps: [
        'Sitt på golvet och lägg bandet säkert under båda hålfötterna.',
        'Dra händerna till midjan och håll i en sekund.',
        'Släpp tillbaka långsamt. Greppa närmare fötterna för att göra det tyngre.',
      ],
      cue: 'Peka lite framåt med tårna, så att bandet inte kan glida av och träffa ansiktet.',
    },
    dumbbell_chest_supported_row: {
      desc: 'När du ligger på en lutande bänk går det inte att rycka, så mitten av ryggen får göra hela jobbet.',
      steps: [
        'Ligg på mage på en bänk i ungefär 30 grader, med huvudet utanför bänkens övre kant.',
        'Dra upp hantlarna bredvid bänken med armbågarna snett utåt.',
        'Sänk tills armarna hänger raka.',
      ],
      cue: 'Knip ihop skulderbladen innan du sänker hantlarna.',
    },
    leverage_chest_supported_row: {
      desc: 'Byggd för tung ryggträning, med en hävarm för varje hand och plats för fler viktskivor än de flesta behöver.',
      steps: [
        'Lasta båda sidorna och ställ sitsen så att dynan möter bröstbenet.',
        'Dra armbågarna så långt bakåt de går.',
        'Låt hävarmarna dra ut dig i en stretch utan att slå i stoppen.',
      ],
      cue: 'Använd händerna som krokar och dra med armbågarna.',
    },
    landmine_t_bar_row: {
      desc: 'Stången är förankrad och håller vikten mellan fötterna, stadigare än en fri skivstång. Små viktskivor ger ett längre drag.',
      steps: [
        'Stå grensle över stången och greppa den, eller ett handtag under den, precis bakom viktskivorna.',
        'Lyft med benen och stanna med överkroppen i ungefär 45 graders lutning och rak rygg.',
        'Dra viktskivorna mot bröstet och sänk till raka armar.',
      ],
      cue: 'Stå kvar framåtlutad även när setet blir tungt.',
    },
    dumbbell_shrug: {
      desc: 'Ett kort och enkelt lyft för partiet mellan nacke och axel, med vikterna hängande naturligt längs sidorna.',
      steps: [
        'Stå rak med en hantel i varje hand.',
        'Dra upp axlarna så högt de går och håll i en sekund.',
        'Sänk dem tills du känner en stretch.',
      ],
      cue: 'Dra axlarna rakt upp och släpp dem rakt ner, utan att rulla.',
    },
    barbell_shrug: {
      desc: 'Trapezius växer snart ur hantelstället, men en skivstång har ingen sådan gräns. Använd gärna dragremmar om greppet tar slut först.',
      steps: [
        'Lyft stången med rak rygg, med händerna precis utanför låren.',
        'Dra axlarna uppåt och lite bakåt med raka armar.',
        'Släpp ner axlarna hela vägen.',
      ],
      cue: 'Håll huvudet stilla och ta ingen fart med knäna.',
    },
    bodyweight_reverse_snow_angel: {
      desc: 'En långsam båge där musklerna mellan skulderbladen jobbar hela tiden. Skönt efter en dag vid skrivbordet.',
      steps: [
        'Ligg på mage med armarna längs höften och lyft dem en aning från golvet.',
        'För dem ut och runt tills händerna nästan möts bortom huvudet.',
        'För tillbaka dem utan att nudda golvet.',
      ],
      cue: 'Låt händerna sväva och håll blicken i golvet.',
    },
    bodyweight_neck_hold: {
      desc: 'Ett guidat varv stärker nacken från alla håll utan att den rör sig, med din egen hand som motstånd.',
      steps: [
        'Sitt rak med hakan vågrät och andas hela tiden.',
        'Lägg en handflata mot pannan och bygg upp ett lätt tryck medan huvudet är stilla.',
        'Gå vidare vid varje signal: bakhuvudet, vänster sida och sedan höger.',
        'Sluta genast om du känner smärta, stickningar eller yrsel.',
      ],
      cue: 'Öka och släpp trycket mjukt, och ta bara i med halva din kraft.',
    },
    bodyweight_neck_curl: {
      desc: 'Bara huvudet är en rejäl belastning för en otränad nacke, så öka antalet repetitioner under flera veckor.',
      steps: [
        'Ligg på rygg med böjda knän och dra in hakan.',
        'Rulla upp huvudet långsamt från golvet medan axlarna ligger kvar.',
        'Lägg ner det mjukt, och sluta om något gör ont.',
      ],
      cue: 'Gör dubbelhaka innan du lyfter.',
    },
  },
}
