import type { AreaTexts } from '../language-source'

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
    },
    bodyweight_table_row: {
      desc: 'Tukeva ruokapöytä riittää, kun haluat treenata selkää kotona kunnolla.',
      steps: [
        'Tarkista, että pöytä kantaa painosi eikä kallistu. Älä koskaan käytä lasipöytää, taittopöytää tai yksijalkaista pöytää.',
        'Makaa selälläsi jalat pöydän alla ja rinta reunan alapuolella, ja tartu reunaan hartioiden leveydeltä.',
        'Nosta lantio ja vedä rintaa pöytälevyä kohti.',
        'Laskeudu hitaasti. Koukista polvia, jos liike on liian raskas.',
      ],
    },
    bodyweight_doorway_row: {
      desc: 'Soutuliikkeistä lempein: seisot omilla jaloillasi ja säädät kuormaa sillä, kuinka paljon nojaat taakse.',
      steps: [
        'Tyhjennä lattia takanasi ja tarkista, että karmi on tukeva ja että kuivat sormet saavat siitä varman otteen.',
        'Seiso karmin lähellä kengät jalassa tai paljain jaloin ja tartu siihen molemmin käsin rinnan korkeudelta.',
        'Nojaa taakse yhtenä suorana linjana, kunnes kädet ovat suorat.',
        'Vedä rinta karmiin, pysähdy hetkeksi ja nojaa taas taakse.',
      ],
    },
    bodyweight_pull_up: {
      desc: 'Mittari sille, kuinka vahva olet painoosi nähden, ja yksi parhaista liikkeistä leveän selän rakentamiseen.',
      steps: [
        'Roiku tangossa kämmenet itsestäsi poispäin, ote hieman hartioita leveämpänä.',
        'Vedä hartiat alas ja sitten itsesi ylös, kunnes leuka on tangon yläpuolella.',
        'Laskeudu aivan suorille käsille potkimatta.',
      ],
    },
    assisted_pull_up: {
      desc: 'Harjoittele oikeaa liikettä painolla, jonka hallitset, ja vähennä avustusta viikkojen mittaan.',
      steps: [
        'Valitse avustus, tartu tankoon ja nosta polvet pehmusteelle yksi kerrallaan.',
        'Laskeudu suorille käsille ja vedä sitten leuka käsien yläpuolelle.',
        'Lopeta yläasentoon ja astu pois varovasti, sillä pehmuste nousee itsestään.',
      ],
    },
    band_assisted_pull_up: {
      desc: 'Vastusnauha auttaa eniten alhaalla ja jättää yläosan sinulle. Vaihda ohuempaan, kun kymmenen onnistuu.',
      steps: [
        'Pujota ehjä vastusnauha lenkiksi tangon ympärille ja astu lenkkiin laatikolta.',
        'Risti vapaa jalka lenkissä olevan jalan yli ja roiku paikallasi.',
        'Vedä leuka tangon yläpuolelle ja laskeudu hitaasti.',
        'Astu takaisin laatikolle, ennen kuin otat jalan pois lenkistä.',
      ],
    },
    weighted_pull_up: {
      desc: 'Vyössä roikkuvat levyt pitävät toistot vähissä, ja juuri niin voima kasvaa. Kirjaa levyt, ei omaa painoasi.',
      steps: [
        'Kiinnitä vyö ja nouse tankoon laatikolta, älä hyppäämällä.',
        'Pidä levy paikallaan jalkojen välissä ja vedä leuka tangon yläpuolelle.',
        'Laskeudu hallitusti ja astu lopuksi takaisin laatikolle.',
      ],
    },
    bodyweight_chin_up: {
      desc: 'Kun kämmenet ovat itseesi päin, hauis pääsee kunnolla mukaan. Useimmat saavat ensimmäisen toistonsa näin.',
      steps: [
        'Ota hartioiden levyinen ote kämmenet itseesi päin ja roiku jalat yhdessä.',
        'Vedä solisluita kohti tankoa.',
        'Ojenna kädet täysin suoriksi, kun laskeudut.',
      ],
    },
    bodyweight_scapular_pull: {
      desc: 'Leuanvedon ensimmäiset sentit omana liikkeenään. Lapaluut oppivat aloittamaan vedon.',
      steps: [
        'Roiku tangossa ja anna hartioiden nousta korviin.',
        'Vedä hartiat alas kädet suorina niin, että keho nousee hieman.',
        'Pidä sekunti ja vajoa hitaasti takaisin.',
      ],
    },
    cable_lat_pulldown: {
      desc: 'Treenaa samoja lihaksia kuin leuanveto juuri sillä painolla, jonka valitset. Toimii ensimmäisellä viikolla yhtä hyvin kuin kymmenentenä vuonna.',
      steps: [
        'Ota tangosta hartioita leveämpi ote ja lukitse reidet pehmusteiden alle.',
        'Nojaa hieman taakse ja vedä tanko kasvojen edestä rinnan yläosaan.',
        'Anna sen nousta, kunnes kädet ja hartiat ovat täysin venyneet.',
      ],
    },
    cable_close_grip_lat_pulldown: {
      desc: 'Kapea ote kämmenet vastakkain venyttää leveitä selkälihaksia pidempään ja on ranteille ja kyynärpäille helppo.',
      steps: [
        'Kiinnitä V-kahva ja istu kädet ojennettuina pään yläpuolelle.',
        'Vedä kahva rintalastaan niin, että kyynärpäät kulkevat edessäsi lähellä vartaloa.',
        'Palauta se hitaasti takaisin ylös.',
      ],
    },
    lever_lat_pulldown: {
      desc: 'Kahvat kulkevat valmista kaarta pään ympäri, joten sinun tarvitsee ajatella vain vetämistä.',
      steps: [
        'Säädä istuin niin, että paino on jo irti pinosta, kun kädet ovat suorat.',
        'Vedä kahvat alas olkapäiden viereen.',
        'Jarruta niitä matkalla ylös.',
      ],
    },
    bodyweight_floor_pulldown: {
      desc: 'Leuanveto vaakatasossa: vedät kehoasi sileää lattiaa pitkin, ja leveät selkälihakset tekevät työtä ilman tankoa.',
      steps: [
        'Makaa vatsallasi pyyhkeen päällä sileällä lattialla, kädet ojennettuina eteen ja kämmenet tiukasti lattiassa.',
        'Vedä kyynärpäitä kylkiä kohti niin, että keho liukuu eteenpäin.',
        'Työnnä itsesi takaisin suorille käsille.',
      ],
    },
    dumbbell_pullover: {
      desc: 'Kuormittaa leveitä selkälihaksia pään yläpuolelta yhdellä käsipainolla. Lattia rajaa turvallisen syvyyden, ja penkillä pääset syvemmälle, kun olet tottunut liikkeeseen.',
      steps: [
        'Tarkista, että käsipainon levyt ovat tiukasti kiinni. Makaa selälläsi ja pidä sitä rinnan yläpuolella, kämmenet yläpään alla.',
        'Laske painoa pään taakse kyynärpäät hieman koukussa, kunnes kyljissä tuntuu venytys.',
        'Vedä se takaisin rinnan yläpuolelle.',
      ],
    },
    plate_pullover: {
      desc: 'Liike leveille selkälihaksille salilla, jossa on vain levytanko. Et tarvitse siihen leuanvetoa.',
      steps: [
        'Makaa penkillä pitkittäin pää lähellä penkin päätyä ja pidä levyä rinnan yläpuolella, tukevasti molemmista reunoista.',
        'Vie levyä kaaressa taakse, kunnes käsivarret ovat korvien vieressä.',
        'Tuo se takaisin vetämällä kainaloista.',
      ],
    },
    cable_straight_arm_pulldown: {
      desc: 'Jättää hauiksen kokonaan pois. Siitä on apua, jos muut vedot tuntuvat sinulla lähinnä käsissä.',
      steps: [
        'Ota ylätaljan tangosta kiinni, astu taakse ja kallista ylävartaloa lonkista eteen.',
        'Vedä tanko kaaressa reisille. Pidä kyynärpäiden kulma samana.',
        'Anna tangon nousta, kunnes kädet ovat selän jatkeena.',
      ],
    },
    dumbbell_reverse_fly: {
      desc: 'Tasapainottaa viikon punnerrukset treenaamalla sitä osaa olkapäästä, jota et näe peilistä.',
      steps: [
        'Jousta hieman polvista ja taivuta lonkista eteen, kunnes selkä on suorana ja lähes vaakatasossa. Anna käsien roikkua.',
        'Nosta käsipainoja sivuille, kunnes ne ovat olkapäiden tasolla.',
        'Laske ne nostamatta ylävartaloa.',
      ],
    },
    lever_reverse_fly: {
      desc: 'Kun istut pec deck -koneessa toisin päin, olkapään takaosa saa tasaisen vastuksen ja alaselkä lepää.',
      steps: [
        'Istu rinta selkänojaa vasten ja säädä kahvat eteesi olkapäiden korkeudelle.',
        'Avaa käsiä, kunnes ne ovat vartalon linjassa.',
        'Palauta hitaasti ja pysähdy, ennen kuin painot koskettavat toisiaan.',
      ],
    },
    plate_reverse_fly: {
      desc: 'Yksi käsi kerrallaan ja kevyt levy. Vapaa käsi ottaa kuorman pois selältä.',
      steps: [
        'Nojaa eteen ja tue toinen käsi polveen tai penkkiin.',
        'Nosta levyä sivulle lähes suoralla kädellä.',
        'Laske se rinnan alle ja vaihda kättä sarjan jälkeen.',
      ],
    },
    cable_face_pull: {
      desc: 'Korkea veto, joka päättyy käsien kiertoon ulospäin. Takaolkapäät, kiertäjäkalvosin ja keskiselkä saavat työtä yhdellä kertaa.',
      steps: [
        'Kiinnitä köysi silmien korkeudelle ja astu taakse, kunnes kädet ovat suorat.',
        'Vedä kasvoja kohti ja levitä köyden päät korvien ohi.',
        'Pysähdy rystyset ylöspäin ja ojenna kädet taas eteen.',
      ],
    },
    band_pull_apart: {
      desc: 'Kevyttä ja nopeaa työtä takaolkapäille. Sopii lämmittelyyn tai punnerrussarjojen väliin.',
      steps: [
        'Pidä vastusnauhaa edessäsi rinnan korkeudella kädet suorina.',
        'Venytä nauhaa sivuille, kunnes se koskettaa rintalastaa.',
        'Jarruta sitä matkalla takaisin.',
      ],
    },
    dumbbell_external_rotation: {
      desc: 'Vahvistaa pieniä lihaksia, jotka pitävät olkaluun pään keskellä nivelkuoppaa. 1–4 kiloa riittää lähes kaikille.',
      steps: [
        'Makaa kyljelläsi käsipaino ylemmässä kädessä, kyynärpää suorassa kulmassa ja kylkeä vasten.',
        'Kierrä kyynärvartta kattoa kohti niin pitkälle kuin se menee vaivatta.',
        'Laske se hitaasti vatsalle ja käänny toiselle kyljelle sarjan jälkeen.',
      ],
    },
    barbell_bent_over_row: {
      desc: 'Kasvattaa paksuutta koko selkään. Samalla lonkat ja selän ojentajat pitävät asennon.',
      steps: [
        'Nouse seisomaan tanko myötäotteessa ja työnnä lantiota taakse, kunnes tanko roikkuu polvien korkeudella.',
        'Jännitä keskivartalo, pidä selkä suorana ja vedä tanko alimpiin kylkiluihin.',
        'Laske tanko suorille käsille muuttamatta selän kulmaa.',
      ],
    },
    dumbbell_bent_over_row: {
      desc: 'Tanko ei osu vatsaan, joten kyynärpäät pääsevät pidemmälle taakse. Molemmat puolet tulevat tehdyiksi samassa sarjassa.',
      steps: [
        'Jousta hieman polvista ja kallistu eteen selkä pitkänä, kämmenet vastakkain.',
        'Vedä molemmat käsipainot vyötärön sivuille.',
        'Laske niitä, kunnes lapaluut liukuvat erilleen.',
      ],
    },
    barbell_pendlay_bent_over_row: {
      desc: 'Jokainen toisto alkaa paikaltaan lattiasta. Se palkitsee räväkän vedon ja antaa korjata selän asennon toistojen välissä.',
      steps: [
        'Asetu tangon ylle selkä suorana ja lähes vaakatasossa. Jos et pääse niin alas, nosta tanko korokkeille.',
        'Vedä se nopeasti rinnan alaosaan.',
        'Palauta tanko lattiaan ja jännitä keskivartalo uudelleen.',
      ],
    },
    dumbbell_one_arm_row: {
      desc: 'Toinen käsi tukee sinua, joten leveä selkälihas saa raskasta työtä pitkällä liikeradalla ja alaselkä pääsee vähällä.',
      steps: [
        'Tue toinen käsi penkkiin tai tukevaan tuoliin ja astu taakse, kunnes selkä on pitkä ja suora.',
        'Anna käsipainon roikkua ja vedä se sitten lantiota kohti.',
        'Laske täyteen venytykseen ja vaihda puolta sarjan jälkeen.',
      ],
    },
    cable_seated_row: {
      desc: 'Vastus on tasainen venytyksestä puristukseen asti. Tässä opit helpoimmin, miltä selän työ tuntuu.',
      steps: [
        'Ota kahva ja liu’u taakse, kunnes istut ryhdikkäästi polvet hieman koukussa.',
        'Vedä kahva napaan ja tuo lapaluut yhteen.',
        'Ojenna kädet ja anna hartioiden liukua eteen.',
      ],
    },
    lever_seated_row: {
      desc: 'Rintapehmuste pitää sinut paikallasi, joten voit soutaa kovaa, vaikka alaselkä olisi väsynyt.',
      steps: [
        'Säädä pehmuste niin, että yletyt kahvoihin juuri ja juuri.',
        'Vedä, kunnes kyynärpäät ovat ohittaneet kyljet.',
        'Palauta rauhallisesti suorille käsille.',
      ],
    },
    band_seated_row: {
      desc: 'Soutu, joka mahtuu matkalaukkuun. Nauha on raskain lopussa, joten siinä kannattaa pysähtyä.',
      steps: [
        'Istu lattialla ja vie nauha tukevasti molempien jalkaholvien alta.',
        'Vedä kädet vyötärölle ja pidä sekunti.',
        'Palauta hitaasti. Tartu nauhaan lähempää jalkoja, kun haluat lisää vastusta.',
      ],
    },
    dumbbell_chest_supported_row: {
      desc: 'Vinopenkillä maaten et voi nykiä, joten keskiselän on tehtävä koko työ.',
      steps: [
        'Makaa vatsallasi noin 30 asteen kulmaan säädetyllä penkillä, pää yläreunan yli.',
        'Vedä käsipainot ylös penkin sivuille kyynärpäät vinosti ulospäin.',
        'Laske, kunnes kädet roikkuvat suorina.',
      ],
    },
    leverage_chest_supported_row: {
      desc: 'Tehty raskaaseen selkätreeniin: kummallekin kädelle on oma vipuvarsi, ja levyjä mahtuu enemmän kuin useimmat tarvitsevat.',
      steps: [
        'Lataa molemmat puolet ja säädä istuin niin, että pehmuste osuu rintalastaan.',
        'Vedä kyynärpäitä taakse niin pitkälle kuin ne menevät.',
        'Anna vipuvarsien vetää sinut venytykseen, mutta älä päästä niitä vasteisiin asti.',
      ],
    },
    landmine_t_bar_row: {
      desc: 'Toisesta päästä kiinnitetty tanko pitää painon jalkojen välissä vakaampana kuin vapaa tanko. Pienillä levyillä vedosta tulee pidempi.',
      steps: [
        'Seiso hajareisin tangon yllä ja tartu siihen tai sen alla olevaan kahvaan aivan levyjen takaa.',
        'Nosta jaloilla ja asetu noin 45 asteen kulmaan selkä suorana.',
        'Vedä levyt rintaa kohti ja laske suorille käsille.',
      ],
    },
    dumbbell_shrug: {
      desc: 'Lyhyt ja yksinkertainen nosto niskan ja olkapään väliselle alueelle. Painot roikkuvat luontevasti sivuilla.',
      steps: [
        'Seiso ryhdikkäästi käsipaino kummassakin kädessä.',
        'Nosta hartiat niin ylös kuin ne nousevat ja pidä sekunti.',
        'Laske niitä, kunnes tunnet venytyksen.',
      ],
    },
    barbell_shrug: {
      desc: 'Epäkäslihakselle käsipainotelineen painot käyvät pian pieniksi, mutta tangolla rajaa ei ole. Vetoremmit ovat sallittuja, jos ote pettää ensin.',
      steps: [
        'Nosta tanko selkä suorana ja pidä kädet juuri reisien ulkopuolella.',
        'Nosta hartioita ylös ja hieman taakse kädet suorina.',
        'Laske hartiat aivan alas asti.',
      ],
    },
    bodyweight_reverse_snow_angel: {
      desc: 'Hidas kaari, joka pitää lapaluiden väliset lihakset töissä koko ajan. Tekee hyvää työpöydän ääressä vietetyn päivän jälkeen.',
      steps: [
        'Makaa vatsallasi kädet lantion vieressä ja nosta ne juuri irti lattiasta.',
        'Vie kädet kaaressa sivujen kautta eteen, kunnes ne melkein kohtaavat pään yläpuolella.',
        'Palauta samaa kaarta koskettamatta lattiaa.',
      ],
    },
    bodyweight_neck_hold: {
      desc: 'Yksi ohjattu kierros vahvistaa niskaa joka suunnasta liikuttamatta sitä. Vastuksena on oma kätesi.',
      steps: [
        'Istu ryhdikkäästi leuka vaakatasossa ja hengitä koko ajan.',
        'Aseta kämmen otsalle ja lisää painetta kevyesti. Pää pysyy paikallaan.',
        'Siirry jokaisella merkillä eteenpäin: takaraivo, vasen puoli ja lopuksi oikea.',
        'Lopeta heti, jos tunnet kipua, pistelyä tai huimausta.',
      ],
    },
    bodyweight_neck_curl: {
      desc: 'Pelkkä pään nostaminen on treenaamattomalle kaulalle oikeaa kuormaa, joten lisää toistoja viikkojen mittaan.',
      steps: [
        'Makaa selälläsi polvet koukussa ja vedä leuka sisään.',
        'Rullaa päätä hitaasti irti lattiasta. Hartiat pysyvät alhaalla.',
        'Laske pää pehmeästi takaisin ja lopeta, jos jokin sattuu.',
      ],
    },
  },
}
