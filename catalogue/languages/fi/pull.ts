/*
 * Holds the Finnish wording for the pulling part of an exercise catalogue, as plain data with no
 * functions. Short descriptions of movement families come first, then a text set for each
 * exercise: what it is good for, how to do it in order, and one cue to keep in mind. The two maps
 * are not linked here: no exercise entry names its family by key, so that relation can't be
 * changed from these texts. The type comes in through import type and vanishes on compilation, so
 * loading the module builds one object and pulls in nothing else.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation has the compiler check this literal against AreaTexts<'pull'>: leaving out a
 * required key or adding one the type doesn't know fails type checking, so change keys together
 * with that type. Hyphenated family keys need their quotes; exercise keys use underscores and
 * don't. Order within steps carries meaning: in band_assisted_pull_up the lifter is back on the
 * box in step 4 before freeing the foot. Later steps often say "se" or "ne" for something named
 * earlier, so a moved step can lose its referent. Keep the curly apostrophe in liu’u, because a
 * straight one would end the single-quoted string.
 */
export const pull: AreaTexts<'pull'> = {
  families: {
    'pull-up': 'Vedät kehosi ylös tankoon kämmenet itsestäsi poispäin.',
    'lat-pulldown': 'Vedät tangon tai kahvat pään yläpuolelta alas rinnalle.',
    pullover: 'Makaat ja tuot painon pään takaa rinnan yläpuolelle.',
    'reverse-fly': 'Avaat kädet sivuille ja taakse. Työn tekee olkapään takaosa.',
    'bent-over-row': 'Nojaat lonkista eteen ja vedät painon vartaloon.',
    'seated-row': 'Istut selkä suorana ja vedät kahvat vartaloon.',
    'chest-supported-row': 'Vedät painoa itseäsi kohti rinta pehmustetta vasten.',
    shrug: 'Nostat hartioita korvia kohti painoa vastaan.',
  },
  exercises: {
    bodyweight_inverted_row: {
      desc: 'Ylösalaisin käännetty punnerrus ja hyvä välivaihe matkalla leuanvetoon. Korkeampi tanko helpottaa liikettä.',
      steps: [
        'Aseta tanko telineeseen lantion korkeudelle niin, että vetosi painaa sen koukkujen pohjaan eikä niistä ulos.',
        'Roiku tangon alla kantapäät lattiassa ja keho suorana.',
        'Vedä rinta tankoon ja laskeudu suorille käsille.',
      ],
      cue: 'Pidä lantio ylhäällä kuin lankussa.',
    },
    bodyweight_table_row: {
      desc: 'Tukeva ruokapöytä riittää, kun haluat treenata selkää kotona kunnolla.',
      steps: [
        'Tarkista, että pöytä kantaa painosi eikä kallistu. Älä koskaan käytä lasipöytää, taittopöytää tai yksijalkaista pöytää.',
        'Makaa selälläsi jalat pöydän alla ja rinta reunan alapuolella, ja tartu reunaan hartioiden leveydeltä.',
        'Nosta lantio ja vedä rintaa pöytälevyä kohti.',
        'Laskeudu hitaasti. Koukista polvia, jos liike on liian raskas.',
      ],
      cue: 'Vedä tasaisesti, niin pöytä ei liikahda.',
    },
    bodyweight_doorway_row: {
      desc: 'Soutuliikkeistä lempein: seisot omilla jaloillasi ja säädät kuormaa sillä, kuinka paljon nojaat taakse.',
      steps: [
        'Tyhjennä lattia takanasi ja tarkista, että karmi on tukeva ja että kuivat sormet saavat siitä varman otteen.',
        'Seiso karmin lähellä kengät jalassa tai paljain jaloin ja tartu siihen molemmin käsin rinnan korkeudelta.',
        'Nojaa taakse yhtenä suorana linjana, kunnes kädet ovat suorat.',
        'Vedä rinta karmiin, pysähdy hetkeksi ja nojaa taas taakse.',
      ],
      cue: 'Aloita jokainen veto tuomalla hartiat taakse.',
    },
    bodyweight_pull_up: {
      desc: 'Mittari sille, kuinka vahva olet painoosi nähden, ja yksi parhaista liikkeistä leveän selän rakentamiseen.',
      steps: [
        'Roiku tangossa kämmenet itsestäsi poispäin, ote hieman hartioita leveämpänä.',
        'Vedä hartiat alas ja sitten itsesi ylös, kunnes leuka on tangon yläpuolella.',
        'Laskeudu aivan suorille käsille potkimatta.',
      ],
      cue: 'Paina kyynärpäitä alas kohti kylkiä.',
    },
    assisted_pull_up: {
      desc: 'Harjoittele oikeaa liikettä painolla, jonka hallitset, ja vähennä avustusta viikkojen mittaan.',
      steps: [
        'Valitse avustus, tartu tankoon ja nosta polvet pehmusteelle yksi kerrallaan.',
        'Laskeudu suorille käsille ja vedä sitten leuka käsien yläpuolelle.',
        'Lopeta yläasentoon ja astu pois varovasti, sillä pehmuste nousee itsestään.',
      ],
      cue: 'Vedä selällä äläkä työnnä polvilla.',
    },
    band_assisted_pull_up: {
      desc: 'Vastusnauha auttaa eniten alhaalla ja jättää yläosan sinulle. Vaihda ohuempaan, kun kymmenen onnistuu.',
      steps: [
        'Pujota ehjä vastusnauha lenkiksi tangon ympärille ja astu lenkkiin laatikolta.',
        'Risti vapaa jalka lenkissä olevan jalan yli ja roiku paikallasi.',
        'Vedä leuka tangon yläpuolelle ja laskeudu hitaasti.',
        'Astu takaisin laatikolle, ennen kuin otat jalan pois lenkistä.',
      ],
      cue: 'Pysähdy alhaalla, niin nauha ei ponnauta sinua ylös.',
    },
    weighted_pull_up: {
      desc: 'Vyössä roikkuvat levyt pitävät toistot vähissä, ja juuri niin voima kasvaa. Kirjaa levyt, ei omaa painoasi.',
      steps: [
        'Kiinnitä vyö ja nouse tankoon laatikolta, älä hyppäämällä.',
        'Pidä levy paikallaan jalkojen välissä ja vedä leuka tangon yläpuolelle.',
        'Laskeudu hallitusti ja astu lopuksi takaisin laatikolle.',
      ],
      cue: 'Älä koskaan pudottaudu alas, kun vyössä on painoa.',
    },
    bodyweight_chin_up: {
      desc: 'Kun kämmenet ovat itseesi päin, hauis pääsee kunnolla mukaan. Useimmat saavat ensimmäisen toistonsa näin.',
      steps: [
        'Ota hartioiden levyinen ote kämmenet itseesi päin ja roiku jalat yhdessä.',
        'Vedä solisluita kohti tankoa.',
        'Ojenna kädet täysin suoriksi, kun laskeudut.',
      ],
      cue: 'Nouse rinta edellä äläkä kurota leuallasi.',
    },
    bodyweight_scapular_pull: {
      desc: 'Leuanvedon ensimmäiset sentit omana liikkeenään. Lapaluut oppivat aloittamaan vedon.',
      steps: [
        'Roiku tangossa ja anna hartioiden nousta korviin.',
        'Vedä hartiat alas kädet suorina niin, että keho nousee hieman.',
        'Pidä sekunti ja vajoa hitaasti takaisin.',
      ],
      cue: 'Kyynärpäät pysyvät suorina, vain kaula pitenee.',
    },
    cable_lat_pulldown: {
      desc: 'Treenaa samoja lihaksia kuin leuanveto juuri sillä painolla, jonka valitset. Toimii ensimmäisellä viikolla yhtä hyvin kuin kymmenentenä vuonna.',
      steps: [
        'Ota tangosta hartioita leveämpi ote ja lukitse reidet pehmusteiden alle.',
        'Nojaa hieman taakse ja vedä tanko kasvojen edestä rinnan yläosaan.',
        'Anna sen nousta, kunnes kädet ja hartiat ovat täysin venyneet.',
      ],
      cue: 'Nosta rinta tankoa vastaan.',
    },
    cable_close_grip_lat_pulldown: {
      desc: 'Kapea ote kämmenet vastakkain venyttää leveitä selkälihaksia pidempään ja on ranteille ja kyynärpäille helppo.',
      steps: [
        'Kiinnitä V-kahva ja istu kädet ojennettuina pään yläpuolelle.',
        'Vedä kahva rintalastaan niin, että kyynärpäät kulkevat edessäsi lähellä vartaloa.',
        'Palauta se hitaasti takaisin ylös.',
      ],
      cue: 'Lopeta veto, kun kyynärpäät eivät enää pääse alemmas.',
    },
    lever_lat_pulldown: {
      desc: 'Kahvat kulkevat valmista kaarta pään ympäri, joten sinun tarvitsee ajatella vain vetämistä.',
      steps: [
        'Säädä istuin niin, että paino on jo irti pinosta, kun kädet ovat suorat.',
        'Vedä kahvat alas olkapäiden viereen.',
        'Jarruta niitä matkalla ylös.',
      ],
      cue: 'Vedä ensin hartiat alas ja koukista vasta sitten kädet.',
    },
    bodyweight_floor_pulldown: {
      desc: 'Leuanveto vaakatasossa: vedät kehoasi sileää lattiaa pitkin, ja leveät selkälihakset tekevät työtä ilman tankoa.',
      steps: [
        'Makaa vatsallasi pyyhkeen päällä sileällä lattialla, kädet ojennettuina eteen ja kämmenet tiukasti lattiassa.',
        'Vedä kyynärpäitä kylkiä kohti niin, että keho liukuu eteenpäin.',
        'Työnnä itsesi takaisin suorille käsille.',
      ],
      cue: 'Anna jalkojen laahata perässä, ne eivät saa auttaa.',
    },
    dumbbell_pullover: {
      desc: 'Kuormittaa leveitä selkälihaksia pään yläpuolelta yhdellä käsipainolla. Lattia rajaa turvallisen syvyyden, ja penkillä pääset syvemmälle, kun olet tottunut liikkeeseen.',
      steps: [
        'Tarkista, että käsipainon levyt ovat tiukasti kiinni. Makaa selälläsi ja pidä sitä rinnan yläpuolella, kämmenet yläpään alla.',
        'Laske painoa pään taakse kyynärpäät hieman koukussa, kunnes kyljissä tuntuu venytys.',
        'Vedä se takaisin rinnan yläpuolelle.',
      ],
      cue: 'Pidä alimmat kylkiluut alhaalla, kun kädet menevät taakse.',
    },
    plate_pullover: {
      desc: 'Liike leveille selkälihaksille salilla, jossa on vain levytanko. Et tarvitse siihen leuanvetoa.',
      steps: [
        'Makaa penkillä pitkittäin pää lähellä penkin päätyä ja pidä levyä rinnan yläpuolella, tukevasti molemmista reunoista.',
        'Vie levyä kaaressa taakse, kunnes käsivarret ovat korvien vieressä.',
        'Tuo se takaisin vetämällä kainaloista.',
      ],
      cue: 'Älä anna kyynärpäiden levitä sivuille.',
    },
    cable_straight_arm_pulldown: {
      desc: 'Jättää hauiksen kokonaan pois. Siitä on apua, jos muut vedot tuntuvat sinulla lähinnä käsissä.',
      steps: [
        'Ota ylätaljan tangosta kiinni, astu taakse ja kallista ylävartaloa lonkista eteen.',
        'Vedä tanko kaaressa reisille. Pidä kyynärpäiden kulma samana.',
        'Anna tangon nousta, kunnes kädet ovat selän jatkeena.',
      ],
      cue: 'Piirrä niin suuri kaari kuin pystyt.',
    },
    dumbbell_reverse_fly: {
      desc: 'Tasapainottaa viikon punnerrukset treenaamalla sitä osaa olkapäästä, jota et näe peilistä.',
      steps: [
        'Jousta hieman polvista ja taivuta lonkista eteen, kunnes selkä on suorana ja lähes vaakatasossa. Anna käsien roikkua.',
        'Nosta käsipainoja sivuille, kunnes ne ovat olkapäiden tasolla.',
        'Laske ne nostamatta ylävartaloa.',
      ],
      cue: 'Avaa kädet leveälle ja kevennä, jos liike muuttuu souduksi.',
    },
    lever_reverse_fly: {
      desc: 'Kun istut pec deck -koneessa toisin päin, olkapään takaosa saa tasaisen vastuksen ja alaselkä lepää.',
      steps: [
        'Istu rinta selkänojaa vasten ja säädä kahvat eteesi olkapäiden korkeudelle.',
        'Avaa käsiä, kunnes ne ovat vartalon linjassa.',
        'Palauta hitaasti ja pysähdy, ennen kuin painot koskettavat toisiaan.',
      ],
      cue: 'Pidä rinta kiinni selkänojassa ja työnnä kahvoja itsestäsi poispäin.',
    },
    plate_reverse_fly: {
      desc: 'Yksi käsi kerrallaan ja kevyt levy. Vapaa käsi ottaa kuorman pois selältä.',
      steps: [
        'Nojaa eteen ja tue toinen käsi polveen tai penkkiin.',
        'Nosta levyä sivulle lähes suoralla kädellä.',
        'Laske se rinnan alle ja vaihda kättä sarjan jälkeen.',
      ],
      cue: 'Pidä rinta lattiaan päin äläkä kierrä vartaloa.',
    },
    cable_face_pull: {
      desc: 'Korkea veto, joka päättyy käsien kiertoon ulospäin. Takaolkapäät, kiertäjäkalvosin ja keskiselkä saavat työtä yhdellä kertaa.',
      steps: [
        'Kiinnitä köysi silmien korkeudelle ja astu taakse, kunnes kädet ovat suorat.',
        'Vedä kasvoja kohti ja levitä köyden päät korvien ohi.',
        'Pysähdy rystyset ylöspäin ja ojenna kädet taas eteen.',
      ],
      cue: 'Anna käsien tulla perille ennen kyynärpäitä.',
    },
    band_pull_apart: {
      desc: 'Kevyttä ja nopeaa työtä takaolkapäille. Sopii lämmittelyyn tai punnerrussarjojen väliin.',
      steps: [
        'Pidä vastusnauhaa edessäsi rinnan korkeudella kädet suorina.',
        'Venytä nauhaa sivuille, kunnes se koskettaa rintalastaa.',
        'Jarruta sitä matkalla takaisin.',
      ],
      cue: 'Avaa kädet työntämättä kylkiluita eteen.',
    },
    dumbbell_external_rotation: {
      desc: 'Vahvistaa pieniä lihaksia, jotka pitävät olkaluun pään keskellä nivelkuoppaa. 1–4 kiloa riittää lähes kaikille.',
      steps: [
        'Makaa kyljelläsi käsipaino ylemmässä kädessä, kyynärpää suorassa kulmassa ja kylkeä vasten.',
        'Kierrä kyynärvartta kattoa kohti niin pitkälle kuin se menee vaivatta.',
        'Laske se hitaasti vatsalle ja käänny toiselle kyljelle sarjan jälkeen.',
      ],
      cue: 'Kuvittele kyynärpään ja kyljen väliin pyyhe, joka ei saa pudota.',
    },
    barbell_bent_over_row: {
      desc: 'Kasvattaa paksuutta koko selkään. Samalla lonkat ja selän ojentajat pitävät asennon.',
      steps: [
        'Nouse seisomaan tanko myötäotteessa ja työnnä lantiota taakse, kunnes tanko roikkuu polvien korkeudella.',
        'Jännitä keskivartalo, pidä selkä suorana ja vedä tanko alimpiin kylkiluihin.',
        'Laske tanko suorille käsille muuttamatta selän kulmaa.',
      ],
      cue: 'Vedä tanko luoksesi, älä laske rintaa tankoa kohti.',
    },
    dumbbell_bent_over_row: {
      desc: 'Tanko ei osu vatsaan, joten kyynärpäät pääsevät pidemmälle taakse. Molemmat puolet tulevat tehdyiksi samassa sarjassa.',
      steps: [
        'Jousta hieman polvista ja kallistu eteen selkä pitkänä, kämmenet vastakkain.',
        'Vedä molemmat käsipainot vyötärön sivuille.',
        'Laske niitä, kunnes lapaluut liukuvat erilleen.',
      ],
      cue: 'Katso lattiaan askeleen päähän, niin niska pysyy selän jatkeena.',
    },
    barbell_pendlay_bent_over_row: {
      desc: 'Jokainen toisto alkaa paikaltaan lattiasta. Se palkitsee räväkän vedon ja antaa korjata selän asennon toistojen välissä.',
      steps: [
        'Asetu tangon ylle selkä suorana ja lähes vaakatasossa. Jos et pääse niin alas, nosta tanko korokkeille.',
        'Vedä se nopeasti rinnan alaosaan.',
        'Palauta tanko lattiaan ja jännitä keskivartalo uudelleen.',
      ],
      cue: 'Pidä lantio samalla korkeudella, kun tanko irtoaa lattiasta.',
    },
    dumbbell_one_arm_row: {
      desc: 'Toinen käsi tukee sinua, joten leveä selkälihas saa raskasta työtä pitkällä liikeradalla ja alaselkä pääsee vähällä.',
      steps: [
        'Tue toinen käsi penkkiin tai tukevaan tuoliin ja astu taakse, kunnes selkä on pitkä ja suora.',
        'Anna käsipainon roikkua ja vedä se sitten lantiota kohti.',
        'Laske täyteen venytykseen ja vaihda puolta sarjan jälkeen.',
      ],
      cue: 'Vedä kyynärpäätä takataskua kohti kiertämättä vartaloa.',
    },
    cable_seated_row: {
      desc: 'Vastus on tasainen venytyksestä puristukseen asti. Tässä opit helpoimmin, miltä selän työ tuntuu.',
      steps: [
        'Ota kahva ja liu’u taakse, kunnes istut ryhdikkäästi polvet hieman koukussa.',
        'Vedä kahva napaan ja tuo lapaluut yhteen.',
        'Ojenna kädet ja anna hartioiden liukua eteen.',
      ],
      cue: 'Liikuta lapaluita paljon ja ylävartaloa vähän.',
    },
    lever_seated_row: {
      desc: 'Rintapehmuste pitää sinut paikallasi, joten voit soutaa kovaa, vaikka alaselkä olisi väsynyt.',
      steps: [
        'Säädä pehmuste niin, että yletyt kahvoihin juuri ja juuri.',
        'Vedä, kunnes kyynärpäät ovat ohittaneet kyljet.',
        'Palauta rauhallisesti suorille käsille.',
      ],
      cue: 'Älä päästä rintaa irti pehmusteesta.',
    },
    band_seated_row: {
      desc: 'Soutu, joka mahtuu matkalaukkuun. Nauha on raskain lopussa, joten siinä kannattaa pysähtyä.',
      steps: [
        'Istu lattialla ja vie nauha tukevasti molempien jalkaholvien alta.',
        'Vedä kädet vyötärölle ja pidä sekunti.',
        'Palauta hitaasti. Tartu nauhaan lähempää jalkoja, kun haluat lisää vastusta.',
      ],
      cue: 'Ojenna nilkkoja hieman, niin nauha ei luiskahda kasvoillesi.',
    },
    dumbbell_chest_supported_row: {
      desc: 'Vinopenkillä maaten et voi nykiä, joten keskiselän on tehtävä koko työ.',
      steps: [
        'Makaa vatsallasi noin 30 asteen kulmaan säädetyllä penkillä, pää yläreunan yli.',
        'Vedä käsipainot ylös penkin sivuille kyynärpäät vinosti ulospäin.',
        'Laske, kunnes kädet roikkuvat suorina.',
      ],
      cue: 'Purista lapaluut yhteen, ennen kuin lasket painot.',
    },
    leverage_chest_supported_row: {
      desc: 'Tehty raskaaseen selkätreeniin: kummallekin kädelle on oma vipuvarsi, ja levyjä mahtuu enemmän kuin useimmat tarvitsevat.',
      steps: [
        'Lataa molemmat puolet ja säädä istuin niin, että pehmuste osuu rintalastaan.',
        'Vedä kyynärpäitä taakse niin pitkälle kuin ne menevät.',
        'Anna vipuvarsien vetää sinut venytykseen, mutta älä päästä niitä vasteisiin asti.',
      ],
      cue: 'Käytä käsiä koukkuina ja vedä kyynärpäillä.',
    },
    landmine_t_bar_row: {
      desc: 'Toisesta päästä kiinnitetty tanko pitää painon jalkojen välissä vakaampana kuin vapaa tanko. Pienillä levyillä vedosta tulee pidempi.',
      steps: [
        'Seiso hajareisin tangon yllä ja tartu siihen tai sen alla olevaan kahvaan aivan levyjen takaa.',
        'Nosta jaloilla ja asetu noin 45 asteen kulmaan selkä suorana.',
        'Vedä levyt rintaa kohti ja laske suorille käsille.',
      ],
      cue: 'Pysy etunojassa, vaikka sarja käy raskaaksi.',
    },
    dumbbell_shrug: {
      desc: 'Lyhyt ja yksinkertainen nosto niskan ja olkapään väliselle alueelle. Painot roikkuvat luontevasti sivuilla.',
      steps: [
        'Seiso ryhdikkäästi käsipaino kummassakin kädessä.',
        'Nosta hartiat niin ylös kuin ne nousevat ja pidä sekunti.',
        'Laske niitä, kunnes tunnet venytyksen.',
      ],
      cue: 'Nosta suoraan ylös ja laske suoraan alas, älä pyöritä hartioita.',
    },
    barbell_shrug: {
      desc: 'Epäkäslihakselle käsipainotelineen painot käyvät pian pieniksi, mutta tangolla rajaa ei ole. Vetoremmit ovat sallittuja, jos ote pettää ensin.',
      steps: [
        'Nosta tanko selkä suorana ja pidä kädet juuri reisien ulkopuolella.',
        'Nosta hartioita ylös ja hieman taakse kädet suorina.',
        'Laske hartiat aivan alas asti.',
      ],
      cue: 'Pidä pää paikallaan äläkä auta polvilla.',
    },
    bodyweight_reverse_snow_angel: {
      desc: 'Hidas kaari, joka pitää lapaluiden väliset lihakset töissä koko ajan. Tekee hyvää työpöydän ääressä vietetyn päivän jälkeen.',
      steps: [
        'Makaa vatsallasi kädet lantion vieressä ja nosta ne juuri irti lattiasta.',
        'Vie kädet kaaressa sivujen kautta eteen, kunnes ne melkein kohtaavat pään yläpuolella.',
        'Palauta samaa kaarta koskettamatta lattiaa.',
      ],
      cue: 'Pidä kädet ilmassa ja katse lattiassa.',
    },
    bodyweight_neck_hold: {
      desc: 'Yksi ohjattu kierros vahvistaa niskaa joka suunnasta liikuttamatta sitä. Vastuksena on oma kätesi.',
      steps: [
        'Istu ryhdikkäästi leuka vaakatasossa ja hengitä koko ajan.',
        'Aseta kämmen otsalle ja lisää painetta kevyesti. Pää pysyy paikallaan.',
        'Siirry jokaisella merkillä eteenpäin: takaraivo, vasen puoli ja lopuksi oikea.',
        'Lopeta heti, jos tunnet kipua, pistelyä tai huimausta.',
      ],
      cue: 'Lisää ja hellitä painetta vähitellen, puolet voimistasi riittää.',
    },
    bodyweight_neck_curl: {
      desc: 'Pelkkä pään nostaminen on treenaamattomalle kaulalle oikeaa kuormaa, joten lisää toistoja viikkojen mittaan.',
      steps: [
        'Makaa selälläsi polvet koukussa ja vedä leuka sisään.',
        'Rullaa päätä hitaasti irti lattiasta. Hartiat pysyvät alhaalla.',
        'Laske pää pehmeästi takaisin ja lopeta, jos jokin sattuu.',
      ],
      cue: 'Tee kaksoisleuka, ennen kuin nostat.',
    },
  },
}
