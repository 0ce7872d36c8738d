/*
 * Supplies the Finnish texts for presses, flyes, dips and raises as one exported constant, with
 * nothing computed at run time. A reader takes a family key to get a short summary, or an exercise
 * key to get the description, the ordered steps and the cue together. Some wording depends on how
 * sets are recorded: weighted_dip asks for the added weight only, and assisted_dip counts a
 * smaller stack weight as progress, so a change in what is logged makes those texts wrong.
 * One-sided lifts such as cable_lateral_raise change sides after the set, not after each
 * repetition.
 */
import type { AreaTexts } from '../language-source'

/**
 * Repeating a key within one map is a compile error, so one entry can't silently replace another.
 * The steps arrays run from three to six items, so go by their length: barbell_bench_press needs
 * six because it sets the safety rails before lying down and locks the elbows before racking.
 * Figures must agree across texts: both incline presses use about 30 degrees, and the dumbbell one
 * warns that a steep bench turns it into an overhead press. In dumbbell_lateral_raise lowering
 * takes twice the lift, so one second up means two down. Liu’uta needs its curly apostrophe to
 * stay inside the quotes.
 */
export const push: AreaTexts<'push'> = {
  families: {
    'bench-press': 'Makaat tasapenkillä ja punnerrat painon rinnalta suorille käsille.',
    'incline-press': 'Punnerrat selkä vinoa selkänojaa vasten, jolloin rinnan yläosa tekee enemmän töitä.',
    'chest-press': 'Istut ja työnnät kahvoja eteenpäin koneen ohjaamaa rataa pitkin.',
    'chest-fly': 'Tuot lähes suorat kädet yhteen rinnan edessä.',
    'overhead-press': 'Punnerrat painon hartioilta suorille käsille pään yläpuolelle.',
    'push-up': 'Punnerrat kehosi ylös lattiasta ja pidät sen suorana kuin lankun.',
    dip: 'Lasket kehosi kahden rinnakkaisen tangon väliin ja punnerrat takaisin ylös.',
    'lateral-raise': 'Nostat käsiä sivuille. Työn tekee olkapään sivuosa.',
    'front-raise': 'Nostat käsiä eteen. Työn tekee olkapään etuosa.',
    'upright-row': 'Vedät painon ylös vartaloa pitkin, kyynärpäät edellä.',
  },
  exercises: {
    barbell_bench_press: {
      desc: 'Ylävartalon voiman klassinen mittari. Tangolla punnerrat enemmän kuin millään muulla, ja painoa voi lisätä pienin askelin.',
      steps: [
        'Säädä turvaraudat hieman matalammalle kuin kohotettu rinta mutta korkeammalle kuin kaula, tai pyydä joku varmistamaan.',
        'Käy makuulle silmät tangon alla ja jalkapohjat tukevasti lattiassa. Vedä lapaluut taakse ja alas.',
        'Ota hieman hartioita leveämpi ote, peukalot tangon ympäri, ja nosta tanko koukuista rinnan yläpuolelle.',
        'Laske tanko rinnan alaosaan kyynärvarret pystysuorassa.',
        'Punnerra ylös ja hieman pään suuntaan, kunnes kädet ovat suorat.',
        'Ojenna kyynärpäät täysin suoriksi, ennen kuin viet tangon takaisin koukkuihin.',
      ],
      cue: 'Pidä lapaluut kiinni penkissä ensimmäisestä toistosta viimeiseen.',
    },
    dumbbell_bench_press: {
      desc: 'Kumpikin käsi kantaa oman painonsa ja löytää oman ratansa. Rinta venyy syvälle, ja liike sopii useimmille olkapäille.',
      steps: [
        'Istu käsipainot reisien päällä, käy selinmakuulle ja vie painot rinnan yläpuolelle.',
        'Laske ne rinnan sivuille kyynärpäät noin 45 asteen kulmassa vartaloon.',
        'Punnerra ylös, kunnes kädet ovat suorat.',
        'Tuo viimeisen toiston jälkeen polvet käsipainoja vasten ja keinahda istumaan.',
      ],
      cue: 'Pidä ranteet suoraan kyynärpäiden yläpuolella.',
    },
    barbell_close_grip_bench_press: {
      desc: 'Kun kädet ovat lähempänä toisiaan, kyynärpäät koukistuvat enemmän ja ojentajat saavat oman raskaan punnerruksensa.',
      steps: [
        'Säädä turvaraudat ja ota tangosta hartioiden levyinen ote, ei kapeampaa.',
        'Laske tanko rintalastan alaosaan kyynärpäät lähellä kylkiä.',
        'Punnerra ylös, kunnes kyynärpäät ovat täysin suorat.',
      ],
      cue: 'Anna olkavarsien hipoa kylkiä matkalla alas.',
    },
    smith_bench_press: {
      desc: 'Kiskot huolehtivat tasapainosta, joten voit keskittyä rintaan ja tehdä kovan sarjan ilman varmistajaa.',
      steps: [
        'Aseta penkki niin, että tanko osuu rinnan alaosaan, ja säädä rajoittimet niin, että ne pysäyttävät tangon hieman rinnan yläpuolelle.',
        'Ota hieman hartioita leveämpi ote ja käännä tanko irti koukuista.',
        'Laske hallitusti ja punnerra suorille käsille.',
        'Käännä koukut takaisin paikoilleen, ennen kuin päästät irti.',
      ],
      cue: 'Jos olkapäissä nipistää, siirrä penkkiä äläkä kyynärpäitä.',
    },
    dumbbell_incline_press: {
      desc: 'Suosikkiliike rinnan yläosan kasvattamiseen. Loiva kulma riittää: jyrkkä tekee liikkeestä pystypunnerruksen.',
      steps: [
        'Säädä selkänoja noin 30 asteen kulmaan ja auta käsipainot paikoilleen polvilla.',
        'Laske ne rinnan yläosan sivuille.',
        'Punnerra painot olkapäiden yläpuolelle kolauttamatta niitä yhteen.',
      ],
      cue: 'Pidä rinta ylhäällä, kun painot laskeutuvat.',
    },
    barbell_incline_press: {
      desc: 'Raskas punnerrus penkki- ja pystypunnerruksen puolivälistä. Varaudu nostamaan hieman vähemmän kuin tasapenkillä.',
      steps: [
        'Aseta penkki telineen sisälle noin 30 asteen kulmaan ja turvaraudat paikoilleen.',
        'Vedä lapaluut taakse ja nosta tanko koukuista olkapäiden yläpuolelle.',
        'Laske se muutama senttimetri solisluiden alapuolelle.',
        'Punnerra suoraan ylös pakarat kiinni istuimessa.',
      ],
      cue: 'Pidä kyynärpäät tangon alla koko matkan.',
    },
    lever_chest_press: {
      desc: 'Helppo oppia ja turvallinen viedä lähelle uupumusta. Siksi se sopii sekä ensimmäiseksi rintaliikkeeksi että treenin viimeiseksi.',
      steps: [
        'Säädä istuin niin, että kahvat ovat rinnan keskikohdan korkeudella.',
        'Istu selkä kiinni selkänojassa ja työnnä, kunnes kädet ovat suorat.',
        'Palauta, kunnes rinnassa tuntuu venytys, mutta älä laske painopinoa alas asti.',
      ],
      cue: 'Pidä hartiat kiinni selkänojassa, kun kädet ojentuvat.',
    },
    leverage_chest_press: {
      desc: 'Kaksi erillistä vipuvartta estää vahvempaa puolta tekemästä toisenkin työt, ja kone pitää liikkeen vakaana.',
      steps: [
        'Lataa molemmat puolet yhtä painaviksi ja säädä istuin niin, että kahvat ovat rinnan keskikohdalla.',
        'Paina jalat lattiaan ja työnnä molempia kahvoja eteen yhtä aikaa.',
        'Palauta hitaasti ja vaihda suuntaa juuri ennen kuin vipuvarret osuvat vasteisiin.',
      ],
      cue: 'Anna heikomman käden määrätä tahti.',
    },
    dumbbell_floor_press: {
      desc: 'Käsipainopunnerrus, johon et tarvitse penkkiä. Lattia lyhentää laskua, mikä säästää olkapäitä ja teettää enemmän töitä ojentajilla.',
      steps: [
        'Istu lattialla käsipainot reisien päällä ja rullaa selällesi polvet koukussa.',
        'Punnerra painot rinnan yläpuolelle.',
        'Laske, kunnes olkavarret lepäävät kevyesti lattialla, pysähdy hetkeksi ja punnerra uudelleen.',
      ],
      cue: 'Laske kyynärpäät pehmeästi, kuin lattia olisi lasia.',
    },
    dumbbell_chest_fly: {
      desc: 'Raskain juuri siinä, missä rinta on eniten venyneenä. Siksi kevyilläkin painoilla pääsee pitkälle.',
      steps: [
        'Makaa penkillä käsipainot rinnan yläpuolella, kämmenet vastakkain ja kyynärpäät hieman koukussa.',
        'Avaa kädet laajassa kaaressa sivuille, kunnes painot ovat suunnilleen rinnan tasolla.',
        'Tuo ne takaisin samaa kaarta pitkin.',
      ],
      cue: 'Pidä kyynärpäissä sama kulma, kuin halaisit tynnyriä.',
    },
    cable_chest_fly: {
      desc: 'Talja vetää käsiä ulospäin vielä silloinkin, kun ne kohtaavat. Rinta ei saa levätä missään kohdassa kaarta.',
      steps: [
        'Säädä molemmat väkipyörät olkapäiden korkeudelle, ota kahvat ja astu eteen toinen jalka edellä.',
        'Vie kädet kaaressa yhteen rinnan eteen.',
        'Anna niiden avautua hitaasti, kunnes rinnassa tuntuu venytys.',
      ],
      cue: 'Ajattele tuovasi yhteen kyynärpäät, et käsiä.',
    },
    lever_chest_fly: {
      desc: 'Yksinkertaisin tapa väsyttää rinta ilman, että ojentajat antavat periksi ensin.',
      steps: [
        'Säädä istuin niin, että kädet ovat hieman olkapäiden alapuolella, ja vivut niin, että rinta venyy kevyesti.',
        'Vie kahvat yhteen eteesi ja pysähdy hetkeksi.',
        'Avaa hitaasti selkä kiinni selkänojassa.',
      ],
      cue: 'Pidä rinta edempänä kuin hartiat.',
    },
    dumbbell_floor_chest_fly: {
      desc: 'Lattia pysäyttää kädet, ennen kuin olkapäät venyvät liikaa. Armollinen muunnelma kotitreeniin.',
      steps: [
        'Makaa selälläsi polvet koukussa ja käsipainot rinnan yläpuolella.',
        'Laske käsiä sivuille, kunnes kyynärpäät hipaisevat lattiaa.',
        'Tuo painot taas yhteen lepäämättä välissä.',
      ],
      cue: 'Kosketa lattiaa, mutta älä nojaa siihen.',
    },
    plate_squeeze_press: {
      desc: 'Rinta tekee työn, kun puristat kevyttä levyä kämmenten välissä. Nivelystävällinen lopetus, kun käsipainoja tai taljaa ei ole.',
      steps: [
        'Makaa selälläsi kevyt levy pystyssä kämmenten välissä ja sormet koukussa sen reunan yli.',
        'Purista lujaa ja työnnä levy hitaasti ylös rintalastan päältä, kaukana kasvoista.',
        'Laske se takaisin hellittämättä puristusta.',
      ],
      cue: 'Purista kämmeniä yhteen lujempaa kuin työnnät levyä ylös.',
    },
    barbell_overhead_press: {
      desc: 'Puhdas punnerrus seisten kasvattaa vahvat olkapäät ja keskivartalon, joka jaksaa kannatella niitä. Tässä liikkeessä edetään pienin askelin.',
      steps: [
        'Ota tanko telineestä solisluiden korkeudelta, kädet juuri hartioiden ulkopuolella.',
        'Jännitä pakarat ja vatsa ja vedä leuka sisään pois tangon tieltä.',
        'Punnerra suoraan ylös ja tuo pää eteen, kun tanko on ohittanut sen.',
        'Laske hallitusti solisluille.',
      ],
      cue: 'Vie tanko lopuksi jalkaterien keskikohdan yläpuolelle nojaamatta taakse.',
    },
    dumbbell_overhead_press: {
      desc: 'Vaatii vain hieman lattiatilaa, ja voit kääntää kädet siihen kulmaan, josta olkapääsi pitävät eniten.',
      steps: [
        'Seiso lantion levyisessä asennossa käsipainot olkapäiden vieressä ja kyynärpäät hieman vartalon edessä.',
        'Punnerra ylös, kunnes käsivarret ovat korvien vieressä.',
        'Laske leuan korkeudelle. Älä auta jaloilla.',
      ],
      cue: 'Pidä kylkiluut alhaalla, kun kädet nousevat.',
    },
    dumbbell_seated_overhead_press: {
      desc: 'Selkänoja poistaa tasapainoilun, joten vain olkapäät ratkaisevat, milloin sarja päättyy.',
      steps: [
        'Säädä selkänoja yhtä pykälää vaille pystyyn.',
        'Ponnauta käsipainot reisien avulla olkapäille yksi kerrallaan.',
        'Punnerra ne pään yläpuolelle ja laske, kunnes ne ovat korvien alapuolella.',
      ],
      cue: 'Pidä lantio aivan istuimen perällä.',
    },
    lever_overhead_press: {
      desc: 'Painoja ei tarvitse kammeta paikoilleen, joten kaikki voimat menevät itse toistoihin.',
      steps: [
        'Nosta istuinta, kunnes kahvat ovat alussa olkapäiden korkeudella.',
        'Valitse ote, joka tuntuu parhaalta, ja punnerra ylös.',
        'Laske hitaasti ja vaihda suuntaa juuri ennen kuin painopino laskeutuu alas.',
      ],
      cue: 'Pidä kyynärpäät suoraan kahvojen alla.',
    },
    dumbbell_arnold_press: {
      desc: 'Käsien kierto matkalla ylös pidentää punnerrusta, ja olkapään etuosa alkaa tehdä töitä jo alempaa.',
      steps: [
        'Istu selkä suorana käsipainot leuan edessä, kämmenet itseesi päin.',
        'Avaa kyynärpäät sivuille ja punnerra. Käännä kämmenet eteenpäin painojen noustessa.',
        'Kierrä takaisin samalla, kun lasket.',
      ],
      cue: 'Sulauta kierto ja punnerrus yhdeksi liikkeeksi.',
    },
    landmine_angled_press: {
      desc: 'Tanko kulkee vinosti ylös ja eteen. Rata sopii usein olkapäille, jotka eivät pidä punnertamisesta suoraan ylös.',
      steps: [
        'Asetu toispolviseisontaan ja pidä tangon päätä olkapäällä sillä puolella, jonka polvi on maassa.',
        'Punnerra ylös ja eteen ja nojaa lopussa hieman tankoa kohti.',
        'Laske tanko olkapäälle ja vaihda puolta viimeisen toiston jälkeen.',
      ],
      cue: 'Anna lapaluun seurata tankoa eteenpäin.',
    },
    bodyweight_pike_push_up: {
      desc: 'Kun lantio on korkealla, punnerruksesta tulee pystypunnerrus. Jos lattialta on liian raskasta, aloita lyhyellä liikkeellä ja kädet askelmalla.',
      steps: [
        'Lähde lankusta ja kävele jaloilla käsiä kohti, kunnes keho on kuin ylösalaisin oleva V. Koukista polvia tarvittaessa.',
        'Laske päälakea kohti pistettä, joka on hieman käsien etupuolella.',
        'Työnnä ylös ja taakse, kunnes kädet ovat ylävartalon jatkeena.',
      ],
      cue: 'Pidä lantio korkealla koko toiston ajan.',
    },
    bodyweight_push_up: {
      desc: 'Rintaliike, joka on aina mukanasi. Nostat noin kaksi kolmasosaa painostasi ja opetat samalla keskivartaloa pysymään tiukkana.',
      steps: [
        'Aseta kädet hieman hartioita leveämmälle ja astu jaloilla taakse lankkuun.',
        'Laske rinta aivan lattian tuntumaan, kyynärpäät vinosti taaksepäin.',
        'Työnnä lattiaa pois, kunnes kädet ovat suorat.',
      ],
      cue: 'Rinta ja lantio laskeutuvat yhdessä ja nousevat yhdessä.',
    },
    bodyweight_kneeling_push_up: {
      desc: 'Polvien varassa painoa on sen verran vähemmän, että voit harjoitella täysiä, syviä toistoja, ennen kuin siirryt varpaille.',
      steps: [
        'Asetu polvillesi pehmeälle alustalle ja kävele käsillä eteenpäin, kunnes olet suorana polvista päähän.',
        'Koukista kyynärpäitä, kunnes rinta melkein koskettaa lattiaa käsien välissä.',
        'Punnerra takaisin ylös taittumatta lantiosta.',
      ],
      cue: 'Purista pakaroita, niin lantio kulkee mukana.',
    },
    bodyweight_decline_push_up: {
      desc: 'Jalkojen nosto siirtää painoa käsille ja rinnan yläosalle. Seuraava askel, kun tavallinen punnerrus on helppo.',
      steps: [
        'Aseta varpaat tukevalle penkille ja kädet olkapäiden alle.',
        'Laskeudu, kunnes kasvot ovat aivan lattian tuntumassa.',
        'Punnerra ylös keho yhtenä suorana linjana.',
      ],
      cue: 'Vedä kylkiluut alas, niin alaselkä ei notkahda.',
    },
    bodyweight_incline_push_up: {
      desc: 'Tuet kädet keittiötasoon, portaaseen tai sohvaan, ja korkeus ratkaisee vaikeuden. Mitä matalampi taso, sitä raskaampaa.',
      steps: [
        'Aseta kädet reunalle, joka ei pääse liukumaan, hieman hartioita leveämmälle.',
        'Kävele jaloilla taaksepäin, kunnes keho on suorana.',
        'Vie rinnan alaosa reunaan ja punnerra takaisin.',
      ],
      cue: 'Kosketa reunaa rinnalla, älä leualla.',
    },
    bodyweight_diamond_push_up: {
      desc: 'Kun kädet ovat lähellä toisiaan, ojentajat saavat raskainta työtä, mihin pelkkä lattia riittää.',
      steps: [
        'Aseta kädet rintalastan alle niin, että peukalot melkein koskettavat. Siirrä käsiä erilleen, jos ranteet valittavat.',
        'Laske rintaa käsiä kohti kyynärpäät taaksepäin.',
        'Punnerra, kunnes kädet ovat täysin suorat.',
      ],
      cue: 'Vie kyynärpäitä jalkoja kohti, älä sivuille.',
    },
    bodyweight_dip: {
      desc: 'Koko painosi on rinnan ja ojentajien varassa. Etunoja painottaa rintaa, pystyasento käsivarsia.',
      steps: [
        'Nouse suorien käsien varaan ja työnnä hartiat alas, pois korvista.',
        'Nojaa hieman eteen ja laskeudu, kunnes olkavarret ovat vaakasuorassa, tai niin alas kuin olkapäissä tuntuu hyvältä.',
        'Punnerra takaisin ylös heilauttamatta jalkoja.',
      ],
      cue: 'Laskeudu rauhassa äläkä koskaan ponnahda ala-asennosta.',
    },
    assisted_dip: {
      desc: 'Vastapaino kantaa osan painostasi, kun opettelet liikettä. Tässä kehitystä on se, että painopinosta valittu paino pienenee.',
      steps: [
        'Valitse avustus ja tartu kahvoihin, ennen kuin nouset polvillesi pehmusteelle.',
        'Koukista kyynärpäät suunnilleen suoraan kulmaan.',
        'Punnerra ylös. Astu viimeisen toiston jälkeen pois jalka kerrallaan, kun pehmuste on ylhäällä.',
      ],
      cue: 'Pysy ryhdikkäänä äläkä vajoa hartioiden väliin.',
    },
    weighted_dip: {
      desc: 'Kun kymmenkunta puhdasta dippiä on rutiinia, painovyö tekee niistä taas raskasta voimaharjoittelua. Kirjaa vain lisäpaino.',
      steps: [
        'Ripusta levy vyöhön lyhyellä ketjulla ja pidä se reisien välissä.',
        'Nouse suorien käsien varaan ja odota, että paino roikkuu paikallaan.',
        'Laskeudu yhtä syvälle kuin ilman lisäpainoa ja punnerra ylös.',
      ],
      cue: 'Lisää painoa vain niin kauan kuin syvyys pysyy samana.',
    },
    dumbbell_lateral_raise: {
      desc: 'Liike leveämpiä hartioita varten. Punnerruksissa olkapään sivuosa jää vähälle työlle, ja tämä korjaa asian hyvin pienellä painolla.',
      steps: [
        'Seiso kevyet käsipainot sivuilla ja kyynärpäät hieman koukussa.',
        'Nosta käsiä sivuille ja hieman eteen, olkapäiden korkeudelle asti.',
        'Käytä laskuun kaksi kertaa niin kauan kuin nostoon.',
      ],
      cue: 'Kurota kohti seiniä, älä kohti kattoa.',
    },
    cable_lateral_raise: {
      desc: 'Talja vetää vartalon poikki ja kuormittaa liikkeen alkua, jossa käsipaino ei paina juuri mitään.',
      steps: [
        'Seiso kylki alataljaan päin ja ota kahva siihen käteen, joka on kauempana taljasta.',
        'Nosta käsi sivulle olkapään korkeudelle.',
        'Laske, kunnes käsi on lantion edessä. Vaihda puolta sarjan jälkeen.',
      ],
      cue: 'Pidä ylävartalo yhtä vakaana kuin taljan runko vieressäsi.',
    },
    lever_lateral_raise: {
      desc: 'Pehmusteet olkavarsia vasten poistavat otteen ja heilutuksen, joten jokainen toisto on yhtä puhdas kuin ensimmäinen.',
      steps: [
        'Säädä istuin niin, että olkapäät ovat koneen akselien kohdalla.',
        'Työnnä pehmusteita sivuille ja ylös, kunnes olkavarret ovat vaakasuorassa.',
        'Laske ne, mutta älä päästä painopinoa lepäämään.',
      ],
      cue: 'Nosta kyynärpäillä ja pidä kämmenet rentoina.',
    },
    plate_lateral_raise: {
      desc: 'Pieni levy ajaa käsipainon asian salilla, jossa on pelkkä levytanko.',
      steps: [
        'Pidä levyä reunasta tai kahva-aukosta ja laita toinen käsi lantiolle.',
        'Nosta levyä sivulle, kunnes käsi on vaakasuorassa.',
        'Laske hitaasti, tee sarja loppuun ja vaihda kättä.',
      ],
      cue: 'Lopeta sarja, kun levy ei enää lähde liikkeelle ilman lantion apua.',
    },
    dumbbell_front_raise: {
      desc: 'Suoraa työtä olkapään etuosalle. Hyödyllisin viikoilla, joilla punnerrat vähän.',
      steps: [
        'Pidä käsipainoja reisien edessä, kämmenet alaspäin tai vastakkain.',
        'Nosta ne lähes suorin käsin eteen olkapäiden korkeudelle.',
        'Laske ja pysäytä painot kokonaan ennen seuraavaa toistoa.',
      ],
      cue: 'Älä nojaa taakse, kun painot nousevat.',
    },
    plate_front_raise: {
      desc: 'Molemmat kädet nostavat yhtä levyä. Ote on peukalot ylöspäin, mikä tuntuu useimmista olkapäistä hyvältä.',
      steps: [
        'Pidä levyä kuin auton rattia ja jännitä vatsa.',
        'Nosta sitä, kunnes näet keskireiän läpi.',
        'Laske se hitaasti takaisin reisien eteen.',
      ],
      cue: 'Pidä niska pitkänä ja hartiat alhaalla.',
    },
    barbell_upright_row: {
      desc: 'Treenaa yhtä aikaa olkapään sivuosaa ja epäkäslihaksen yläosaa. Leveä ote ja maltillinen korkeus pitävät liikkeen miellyttävänä.',
      steps: [
        'Pidä tankoa reisien edessä vähintään hartioiden levyisellä otteella.',
        'Vedä kyynärpäitä sivuille ja ylös, kunnes tanko on rinnan alaosan korkeudella.',
        'Laske se lähellä vartaloa. Lyhennä vetoa, jos jossain nipistää.',
      ],
      cue: 'Kyynärpäiden ei tarvitse koskaan nousta olkapäitä ylemmäs.',
    },
    dumbbell_upright_row: {
      desc: 'Kädet saavat loitota toisistaan noustessaan, mikä on ranteille ystävällisempää kuin tanko.',
      steps: [
        'Aloita käsipainot reisien etupuolta vasten.',
        'Vedä kyynärpäitä sivuille ja ylös, kunnes käsipainot ovat rinnan korkeudella.',
        'Laske ne samaa reittiä.',
      ],
      cue: 'Pidä kyynärpäät ranteita korkeammalla.',
    },
    bodyweight_y_raise: {
      desc: 'Käsien oma paino riittää hyvin pienille lihaksille, jotka ohjaavat lapaluita, kun kurotat pään yläpuolelle.',
      steps: [
        'Makaa vatsallasi kädet pään yläpuolella Y:n muodossa, peukalot kattoa kohti.',
        'Nosta kädet irti lattiasta, mutta pidä otsa alhaalla.',
        'Pidä kaksi sekuntia ja laske pehmeästi.',
      ],
      cue: 'Liu’uta lapaluita takataskuja kohti, kun nostat.',
    },
  },
}
