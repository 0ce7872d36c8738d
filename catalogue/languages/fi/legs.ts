/*
 * Supplies the Finnish wording for leg and hip training as a single constant that holds data only.
 * Family texts describe a movement in general terms, while exercise texts add a reason to do it,
 * an ordered procedure and one cue to remember. The entries are looked up by key and do not refer
 * to each other in code, yet some wording leans on another exercise, so a change to one text can
 * affect how another reads. The imported type is used only for checking and leaves no import
 * behind at run time.
 */
import type { AreaTexts } from '../language-source'

/**
 * Step arrays vary in length: most hold three, but barbell_deadlift and barbell_squat hold six, so
 * a consumer must not assume a fixed count. Their order matters for safety: leverage_leg_press
 * locks the sled before the feet leave, and barbell_squat touches the uprights before lowering
 * onto the hooks. barbell_reverse_lunge says to unrack as in the squat, so keep barbell_squat's
 * unracking step usable for it. Counting differs too: dumbbell_walking_lunge counts one leg's
 * steps, so ten repetitions are twenty steps. Words such as liu’uta use a typographic apostrophe;
 * a straight one would end the single-quoted string.
 */
export const legs: AreaTexts<'legs'> = {
  families: {
    'calf-raise': 'Nouset varpaille polvet suorina.',
    'seated-calf-raise': 'Nostat kantapäitä polvet koukussa. Työn tekee pohkeen syvä lihas.',
    deadlift: 'Nostat painon lattialta, kunnes seisot suorana.',
    'romanian-deadlift': 'Seisot ja taivutat lonkista eteen lähes suorin polvin. Työn tekevät takareidet.',
    'hip-thrust': 'Työnnät lantiota ylös painoa vastaan yläselkä tuettuna.',
    'glute-bridge': 'Nostat lantiota selinmakuulla lattialla.',
    'glute-kickback': 'Viet yhtä jalkaa lonkasta taaksepäin.',
    'hip-abduction': 'Viet jalkoja erilleen. Työn tekee lonkan ulkosivu.',
    'leg-extension': 'Ojennat polvia vastusta vasten.',
    'leg-curl': 'Koukistat polvia vastusta vasten.',
    lunge: 'Otat pitkän askeleen, laskeudut ja nouset ylös yksi jalka kerrallaan.',
    'split-squat': 'Kyykkäät toinen jalka edessä ja toinen takana siirtämättä jalkoja.',
    squat: 'Istuudut alas jalkojen väliin ja nouset takaisin seisomaan.',
    'leg-press': 'Työnnät jalkalevyä poispäin selkä tuettuna.',
  },
  exercises: {
    lever_calf_raise: {
      desc: 'Suorat polvet ottavat mukaan pohkeen suuren, näkyvän lihaksen, ja koneessa voit kuormittaa sitä niin raskaasti kuin se vaatii.',
      steps: [
        'Seiso pehmusteiden alla päkiät askelman reunalla.',
        'Laske kantapäät alas ja pysy siellä kaksi sekuntia.',
        'Nouse niin korkealle kuin pääset.',
      ],
      cue: 'Malta pysähtyä venytykseen, sillä juuri se tekee tuloksen.',
    },
    dumbbell_calf_raise: {
      desc: 'Toinen käsi kantaa painon ja toinen pitää tuesta kiinni, joten tasapaino ei katkaise sarjaa liian aikaisin.',
      steps: [
        'Seiso askelmalla kantapäät sen reunan yli. Pidä toisessa kädessä käsipainoa ja ota toisella tukea.',
        'Laske kantapäät askelman alapuolelle.',
        'Ponnista varpaille.',
      ],
      cue: 'Ponnista isovarpailla.',
    },
    bodyweight_calf_raise: {
      desc: 'Pitää pohkeet ja akillesjänteet valmiina kävelyyn ja juoksuun. Yksi porras riittää välineeksi.',
      steps: [
        'Seiso lattialla tai portaan reunalla ja ota kevyesti tukea.',
        'Nosta kantapäät niin ylös kuin ne nousevat.',
        'Laske hitaasti ja pysähdy ennen seuraavaa toistoa.',
      ],
      cue: 'Nosta lihaksella äläkä pompi jänteen varassa.',
    },
    leverage_seated_calf_raise: {
      desc: 'Kun polvi on koukussa, pohkeen pinnallinen lihas löystyy ja leveä kantalihas, juoksun työjuhta, jää tekemään työn yksin.',
      steps: [
        'Säädä pehmuste tiukasti reisien päälle lähelle polvia, nosta kantapäät ja avaa lukitus.',
        'Laske kantapäät täyteen venytykseen.',
        'Ponnista aivan ylös ja sulje lukitus viimeisen toiston jälkeen.',
      ],
      cue: 'Älä auta vetämällä kahvoista.',
    },
    dumbbell_seated_calf_raise: {
      desc: 'Tuolista, paksusta kirjasta ja kahdesta käsipainosta saa kelpo pohjekoneen.',
      steps: [
        'Istu päkiät matalalla korokkeella ja nosta käsipaino pystyyn kummankin reiden päälle lähelle polvea.',
        'Laske kantapäät lattiaa kohti.',
        'Nosta ne aivan ylös ja pidä sekunti.',
      ],
      cue: 'Pidä nilkat suoraan polvien alla.',
    },
    plate_seated_calf_raise: {
      desc: 'Levy pysyy polvien päällä vakaasti. Pohkeille se on kevyt, joten etene hitaasti ja tee paljon toistoja.',
      steps: [
        'Istu päkiät yhden levyn päällä ja pidä toista levyä vaakatasossa polvien päällä.',
        'Työnnä polvia ylös nousemalla varpaille.',
        'Laske, kunnes kantapäät koskettavat lattiaa.',
      ],
      cue: 'Pysähdy kahdeksi sekunniksi sekä ylhäällä että alhaalla.',
    },
    bodyweight_single_leg_calf_raise: {
      desc: 'Koko painosi yhden pohkeen varassa on oikeaa voimaharjoittelua. Kaksikymmentä hidasta toistoa puolelle on hyvä tavoite.',
      steps: [
        'Seiso yhdellä jalalla askelman reunalla ja pidä kaiteesta kiinni.',
        'Laske kantapää alas ja nouse sitten niin korkealle kuin pääset polvi suorana.',
        'Aloita heikommasta jalasta ja tee toisella saman verran.',
      ],
      cue: 'Lopeta sarja, kun et enää nouse aivan ylös asti.',
    },
    bodyweight_tibialis_raise: {
      desc: 'Vahvistaa säären etuosaa. Se laskee jalkaterän pehmeästi maahan joka askeleella, myös alamäessä.',
      steps: [
        'Nojaa selkä seinään jalat suorina ja kantapäät jalkaterän mitan päässä seinästä.',
        'Vedä varpaita sääriä kohti.',
        'Laske ne äänettömästi. Astu kauemmas seinästä, kun haluat lisää vastusta.',
      ],
      cue: 'Älä anna jalkaterien läpsähtää lattiaan.',
    },
    barbell_deadlift: {
      desc: 'Raskain nosto, jonka useimmat koskaan tekevät. Opettaa nostamaan asioita maasta ja treenaa koko kehon takaosan.',
      steps: [
        'Käytä täysikokoisia levyjä tai nosta tanko korokkeilla samalle korkeudelle.',
        'Seiso lantion levyisessä asennossa niin, että tanko on jalkaterien keskikohdan yläpuolella.',
        'Taivuta lonkista alas, tartu tankoon juuri jalkojen ulkopuolelta ja tuo sääret tankoon kiinni.',
        'Suorista selkä, hengitä sisään ja vedä tangosta löysät pois.',
        'Työnnä lattiaa pois ja nouse suoraksi nojaamatta taakse.',
        'Laske tanko viemällä lantiota taakse ja asetu uudelleen ennen seuraavaa toistoa.',
      ],
      cue: 'Pidä tanko kiinni jaloissa koko matkan.',
    },
    barbell_sumo_deadlift: {
      desc: 'Leveä asento lyhentää vetoa ja pitää ylävartalon pystympänä. Osa selän työstä siirtyy reisille ja lonkille.',
      steps: [
        'Seiso leveässä asennossa varpaat ulospäin ja sääret pystysuorassa tangon vieressä.',
        'Tartu tankoon polvien välistä, suorista selkä, jännitä keskivartalo ja tuo lantio lähelle tankoa.',
        'Lisää painetta kärsivällisesti, kunnes tanko irtoaa lattiasta, ja nouse sitten seisomaan.',
        'Laske tanko jalkoja pitkin.',
      ],
      cue: 'Työnnä jaloilla sivuille, kuin repisit lattian kahtia.',
    },
    hex_deadlift: {
      desc: 'Seisot painon keskellä etkä sen takana, joten tämän raskaan maastavedon opit nopeimmin.',
      steps: [
        'Astu kehikon keskelle ja tartu kumpaankin kahvaan keskeltä.',
        'Laske lantio, nosta rinta ja jännitä keskivartalo.',
        'Nouse seisomaan painamalla jalkapohjilla lattiaa ja laske tanko samalla tavalla.',
      ],
      cue: 'Pidä kädet pitkinä kuin köydet.',
    },
    kettlebell_deadlift: {
      desc: 'Kevyt kuula ja korkea kahva jalkojen välissä: paras paikka opetella nostamaan lonkilla.',
      steps: [
        'Seiso niin, että kuula on nilkkojen välissä.',
        'Työnnä lantiota taakse selkä suorana, kunnes molemmat kädet yltävät kahvaan.',
        'Nouse seisomaan ja palauta kuula täsmälleen samaan kohtaan.',
      ],
      cue: 'Vie lantio ensin taakse ja vasta sitten alas.',
    },
    barbell_romanian_deadlift: {
      desc: 'Kuormittaa takareisiä venyneinä, jolloin ne kasvavat parhaiten. Ota ensimmäinen kerta rauhallisesti, sillä lihasarkuus tulee vasta kahden päivän päästä.',
      steps: [
        'Seiso suorana tanko reisillä ja hellitä polvet hieman koukkuun.',
        'Työnnä lantiota taakse ja liu’uta tankoa alas jalkoja pitkin selkä suorana.',
        'Vaihda suuntaa siinä, missä venytys pysäyttää lantion, yleensä juuri polven alapuolella.',
        'Tuo lantio eteen ja nouse seisomaan.',
      ],
      cue: 'Kurota lantiolla takanasi olevaa seinää kohti.',
    },
    dumbbell_romanian_deadlift: {
      desc: 'Tärkein takareisiliike, kun treenaat käsipainoilla, ja riittävän kevyt lonkkataivutuksen rauhalliseen harjoitteluun.',
      steps: [
        'Pidä käsipainoja reisien edessä polvet hieman koukussa.',
        'Työnnä lantiota taakse selkä suorana, kunnes takareidet kiristyvät.',
        'Purista pakaroita ja nouse suoraksi.',
      ],
      cue: 'Anna käsipainojen hipoa jalkoja koko matkan.',
    },
    bodyweight_single_leg_romanian_deadlift: {
      desc: 'Yhdellä jalalla oma ylävartalosi riittää kuormaksi, ja lonkka oppii samalla pitämään lantion suorassa.',
      steps: [
        'Seiso yhdellä, hieman koukistetulla jalalla. Ota tarvittaessa sormenpäällä tukea seinästä.',
        'Kallistu eteen samalla, kun vapaa jalka ojentuu taakse selän jatkeeksi.',
        'Nouse takaisin pystyyn ja vaihda jalkaa sarjan jälkeen.',
      ],
      cue: 'Pidä ilmassa olevan jalan varpaat lattiaa kohti.',
    },
    barbell_good_morning: {
      desc: 'Kumarrus tanko selässä. Pitkän vipuvarren vuoksi kevytkin paino on kova takareisille ja selälle.',
      steps: [
        'Säädä turvaraudat ja vedä tanko tiukasti yläselkää vasten.',
        'Jännitä keskivartalo, jousta hieman polvista ja työnnä lantiota taakse.',
        'Pysähdy, ennen kuin selkä alkaa pyöristyä, ja nouse takaisin ylös.',
      ],
      cue: 'Kun lantio ei enää mene taaemmas, olet tarpeeksi syvällä.',
    },
    bodyweight_back_extension: {
      desc: 'Tekee alaselästä kestävän ja lonkista vahvat ilman, että tanko painaa selkärankaa.',
      steps: [
        'Säädä pehmuste juuri lonkkaluiden alapuolelle ja lukitse kantapäät tukeen.',
        'Risti kädet rinnalle ja taivu lonkista eteen.',
        'Nouse, kunnes keho on suorana, mutta älä pidemmälle.',
      ],
      cue: 'Paina lantiota pehmusteeseen, kun nouset.',
    },
    cable_pull_through: {
      desc: 'Talja vetää lantiota taaksepäin ja opettaa lonkkataivutuksen melkein puolestasi.',
      steps: [
        'Seiso selkä alataljaan päin, tartu köyteen jalkojesi välistä ja kävele kaksi askelta eteen.',
        'Anna köyden vetää kädet jalkojen väliin samalla, kun lantio menee taakse.',
        'Nouse seisomaan työntämällä lantio eteen.',
      ],
      cue: 'Pidä käsillä vain kiinni, älä vedä niillä.',
    },
    barbell_hip_thrust: {
      desc: 'Raskain ylhäällä, missä kyykky ja maastaveto antavat pakaroiden levätä. Siksi se täydentää molempia.',
      steps: [
        'Istu lapaluut vasten penkkiä, joka ei pääse liukumaan, ja rullaa pehmustettu tanko lantion päälle.',
        'Aseta jalat niin, että sääret ovat yläasennossa pystysuorassa.',
        'Nosta lantiota, kunnes ylävartalo on vaakatasossa, pysähdy hetkeksi ja laske.',
      ],
      cue: 'Vedä leuka sisään ja vie nosto loppuun pakaroilla, älä selällä.',
    },
    dumbbell_hip_thrust: {
      desc: 'Valmis sekunneissa ja sopii hyvin pitkiin sarjoihin, joissa pysähdyt ylhäällä.',
      steps: [
        'Nojaa yläselällä penkkiin ja pidä käsipainoa poikittain lonkkataipeiden päällä.',
        'Paina kantapäitä lattiaan ja nouse, kunnes polvet, lantio ja olkapäät ovat samassa linjassa.',
        'Pidä kaksi sekuntia, ennen kuin laskeudut.',
      ],
      cue: 'Käännä häntäluu alle yläasennossa.',
    },
    leverage_hip_thrust: {
      desc: 'Vyö ja kääntyvä selkänoja antavat raskaan työnnön ilman tankoa, joka pitäisi rullata paikoilleen.',
      steps: [
        'Kiristä vyö tiukasti lantion yli ja aseta jalat tukevasti levylle.',
        'Nosta lantio, avaa lukitus ja laske lantio alas.',
        'Työnnä joka toistolla vaakatasoon asti ja sulje lukitus, ennen kuin avaat vyön.',
      ],
      cue: 'Pidä polvet jalkaterien yläpuolella, kun työnnät.',
    },
    bodyweight_glute_bridge: {
      desc: 'Lempeä tapa löytää ja vahvistaa pakarat. Lähes jokainen selkä sietää sen.',
      steps: [
        'Makaa polvet koukussa ja kantapäät kämmenen mitan päässä pakaroista.',
        'Paina alaselkä lattiaan ja nosta lantio reisien jatkeeksi.',
        'Purista pakaroita ja laske hitaasti.',
      ],
      cue: 'Jos takareisi kramppaa, tuo jalat lähemmäs.',
    },
    bodyweight_single_leg_glute_bridge: {
      desc: 'Kaksinkertaistaa kuorman ilman välineitä ja paljastaa heti, jos toinen puoli on heikompi.',
      steps: [
        'Makaa kuten tavallisessa lantionnostossa ja vedä toinen polvi rintaa kohti.',
        'Paina toisen jalan kantapää lattiaan ja työnnä lantio ylös.',
        'Laske hallitusti ja vaihda jalkaa sarjan jälkeen.',
      ],
      cue: 'Pidä molemmat lonkkaluut samalla korkeudella.',
    },
    cable_glute_kickback: {
      desc: 'Antaa pakaroille lisää työtä jalkapäivän lopussa väsyttämättä enää reisiä.',
      steps: [
        'Kiinnitä alataljan remmi nilkkaan, pidä kiinni taljan rungosta ja nojaa eteen.',
        'Vie jalka kaaressa taakse, kunnes se on ylävartalon jatkeena.',
        'Anna polven tulla takaisin eteen ja vaihda remmi toiseen jalkaan sarjan jälkeen.',
      ],
      cue: 'Pysäytä jalka, ennen kuin selkä alkaa mennä notkolle.',
    },
    bodyweight_glute_kickback: {
      desc: 'Riittävän kevyt mille päivälle tahansa. Hyvää harjoitusta lonkan liikuttamiseen selän pysyessä paikallaan.',
      steps: [
        'Asetu nelinkontin vatsa tiukkana.',
        'Paina toista jalkapohjaa kattoa kohti polvi koukussa.',
        'Pysähdy, kun reisi on vaakatasossa, ja laske. Tee toinen puoli sen jälkeen.',
      ],
      cue: 'Kuvittele, että alaselkäsi päällä on täysi vesilasi.',
    },
    lever_hip_abduction: {
      desc: 'Treenaa pakaran ylä- ja ulko-osaa, joka pitää lantion suorassa joka askeleella.',
      steps: [
        'Istu pehmusteet polvien ulkosivuja vasten.',
        'Työnnä jalkoja erilleen niin pitkälle kuin ne menevät.',
        'Tuo ne hitaasti yhteen, mutta älä päästä painopinoa lepäämään.',
      ],
      cue: 'Työnnä polvilla, älä jalkaterillä.',
    },
    bodyweight_side_lying_hip_abduction: {
      desc: 'Juoksijan luottoliike lonkan sivulle ja raskaampi kuin miltä näyttää, kun jalka pysyy hieman takana.',
      steps: [
        'Makaa kyljelläsi alempi polvi koukussa ja ylempi jalka suorana.',
        'Nosta ylempää jalkaa ylös ja hieman taakse, kantapää edellä.',
        'Laske hitaasti ja käänny toiselle kyljelle sarjan jälkeen.',
      ],
      cue: 'Älä anna lantion kaatua taakse.',
    },
    lever_hip_adduction: {
      desc: 'Sisäreisi on suuri lihasryhmä, ja sen voimasta on hyötyä syvissä kyykyissä ja nopeissa suunnanmuutoksissa.',
      steps: [
        'Avaa pehmusteet kevyeen venytykseen, ei enempää.',
        'Purista polvia yhteen, kunnes pehmusteet kohtaavat.',
        'Anna niiden erota hitaasti. Tuo vivut yhteen, ennen kuin nouset pois.',
      ],
      cue: 'Jarruta hyvissä ajoin ennen uloimpaa asentoa.',
    },
    lever_leg_extension: {
      desc: 'Tavoittaa reiden keskellä kulkevan lihaksen. Kyykky treenaa sitä tuskin lainkaan, koska lihas kulkee myös lonkan yli.',
      steps: [
        'Aseta polvet koneen akselin kohdalle ja rulla juuri nilkkojen yläpuolelle.',
        'Ojenna jalat täysin suoriksi ja pysähdy hetkeksi.',
        'Laske niin alas kuin kone sallii, mutta älä jää lepäämään.',
      ],
      cue: 'Vedä itsesi kahvoista tiukasti istuimeen.',
    },
    bodyweight_kneeling_leg_extension: {
      desc: 'Taakse nojaaminen polvillaan treenaa etureisiä ilman konetta. Aluksi riittää pieni kallistus.',
      steps: [
        'Asetu polvillesi tyynyn päälle ylävartalo pystyssä ja pakarat tiukkoina.',
        'Nojaa taakse yhtenä suorana linjana, mutta vain niin pitkälle kuin polvissa tuntuu hyvältä.',
        'Paina sääriä lattiaan ja nouse takaisin.',
      ],
      cue: 'Taivu polvista, älä koskaan lonkista.',
    },
    bodyweight_supported_sissy_squat: {
      desc: 'Kun lonkat ovat suorina, vain polvet koukistuvat ja etureidet tekevät noston. Käsi ottaa painostasi sen verran kuin tarvitset.',
      steps: [
        'Pidä kiinni tolpasta tai ovenkarmista ja nouse päkiöille.',
        'Anna polvien liikkua eteen samalla, kun nojaat taakse. Aloita lyhyellä matkalla.',
        'Ojenna polvet ja nouse seisomaan. Auta kädellä, jos on pakko.',
      ],
      cue: 'Pysy yhtenä linjana polvista olkapäihin.',
    },
    lever_seated_leg_curl: {
      desc: 'Istuessa takareidet venyvät lonkan yli samalla, kun ne koukistavat polvea. Se kasvattaa niitä erityisen hyvin.',
      steps: [
        'Aseta polvet koneen akselin kohdalle ja lukitse pehmuste reisien päälle.',
        'Vedä kantapäät istuimen alle.',
        'Anna jalkojen ojentua hitaasti.',
      ],
      cue: 'Nojaa hieman eteen, niin venytys syvenee.',
    },
    lever_lying_leg_curl: {
      desc: 'Vatsallasi maaten saat takareisistä tiukimman puristuksen, ja ne tekevät työn, jonka maastaveto jättää väliin.',
      steps: [
        'Makaa vatsallasi polvilumpiot juuri penkin reunan yli ja rulla kantapäiden yläpuolella.',
        'Vedä rullaa pakaroita kohti.',
        'Laske, kunnes polvet ovat melkein suorat.',
      ],
      cue: 'Pidä lantio painettuna penkkiin.',
    },
    bodyweight_sliding_leg_curl: {
      desc: 'Pyyhe sileällä lattialla korvaa koneen. Tee pelkkä matka ulospäin, kunnes jaksat myös vetää takaisin.',
      steps: [
        'Makaa selälläsi polvet koukussa ja kantapäät pyyhkeen päällä, ja nosta lantio.',
        'Liu’uta jalkoja poispäin, kunnes ne ovat melkein suorat.',
        'Vedä kantapäät takaisin, lantio ylhäällä, jos pystyt.',
      ],
      cue: 'Käytä matkaan ulospäin kolme sekuntia.',
    },
    bodyweight_nordic_curl: {
      desc: 'Hyvin raskas jarruttava liike, jolla pikajuoksijat ja jalkapalloilijat suojaavat takareisiään. 3–5 toistoa on jo sarja.',
      steps: [
        'Asetu polvillesi pehmusteen päälle niin, että pari tai jokin liikkumaton pitää nilkoista kiinni.',
        'Kaadu eteen niin hitaasti kuin pystyt lonkat suorina.',
        'Ota käsillä vastaan ja työnnä itsesi takaisin ylös.',
      ],
      cue: 'Taistele kaatumista vastaan niin pitkään kuin pystyt.',
    },
    bodyweight_hamstring_bridge: {
      desc: 'Kun kantapäät ovat kaukana ja polvet melkein suorina, työ siirtyy pakaroilta takareisille.',
      steps: [
        'Makaa selälläsi kantapäät sohvalla tai tukevalla tuolilla ja polvet hieman koukussa.',
        'Paina kantapäitä alas ja nouse, kunnes olet suorana hartioista polviin.',
        'Laske hitaasti. Siirry yhteen jalkaan, kun kaksikymmentä on helppoa.',
      ],
      cue: 'Vedä kantapäitä alas ja itseäsi kohti liikuttamatta niitä.',
    },
    dumbbell_reverse_lunge: {
      desc: 'Kun astut taakse, työtä tekevä jalka pysyy paikallaan. Se on vakaampaa ja polvelle helpompaa kuin askel eteen.',
      steps: [
        'Seiso käsipaino kummassakin kädessä ja ota pitkä askel taakse.',
        'Laske takimmainen polvi aivan lattian tuntumaan.',
        'Vedä itsesi ylös etummaisella jalalla. Laske toistot kummallekin jalalle erikseen.',
      ],
      cue: 'Pidä suurin osa painosta etummaisella jalalla.',
    },
    bodyweight_lunge: {
      desc: 'Opettaa kummankin jalan jarruttamaan ja ponnistamaan, niin kuin portaissa, mäissä ja kaikissa lajeissa tarvitaan.',
      steps: [
        'Ota pitkä askel eteen ja laskeudu pehmeästi kantapäälle.',
        'Koukista molempia polvia, kunnes takimmainen melkein koskettaa lattiaa.',
        'Ponnista takaisin seisomaan ja tee toisella jalalla saman verran.',
      ],
      cue: 'Astu kuin kahdella kiskolla, älä kuin nuoralla.',
    },
    dumbbell_walking_lunge: {
      desc: 'Pitkä askel toisensa perään ilman lepoa. Yhtä kova keuhkoille kuin pakaroille.',
      steps: [
        'Etsi vapaa suora ja anna käsipainojen roikkua.',
        'Astu pitkä askel eteen ja laskeudu, kunnes takimmainen polvi on aivan lattian tuntumassa.',
        'Nouse suoraan seuraavaan askeleeseen. Laske toistoiksi vain toisen jalan askeleet.',
      ],
      cue: 'Hae tasapaino, ennen kuin laskeudut.',
    },
    barbell_reverse_lunge: {
      desc: 'Kun paino on selässä, ote ei enää rajoita sitä, kuinka raskaasti yhtä jalkaa voi treenata.',
      steps: [
        'Ota tanko telineestä kuten kyykyssä ja varmista, että takanasi on tilaa.',
        'Astu taakse ja laske polvi hallitusti.',
        'Ponnista etummaisella jalalla ja nouse täysin suoraksi ennen seuraavaa toistoa. Tee toisella jalalla saman verran.',
      ],
      cue: 'Pidä tanko vaakasuorassa päästä päähän.',
    },
    bodyweight_split_squat: {
      desc: 'Helpoin alku yhden jalan treeniin, koska askelta ei tarvitse ajoittaa. Seinästä saa ottaa tukea.',
      steps: [
        'Seiso pitkän askeleen asennossa takimmainen kantapää irti lattiasta.',
        'Laske takimmaista polvea suoraan lattiaa kohti.',
        'Nouse etummaisen jalan voimalla. Tee sarja loppuun, ennen kuin vaihdat jalkaa.',
      ],
      cue: 'Liiku kuin hissi, älä kuin liukuportaat.',
    },
    dumbbell_bulgarian_split_squat: {
      desc: 'Kun takimmainen jalka on korokkeella, lähes kaikki jää etummaiselle. Maltillisetkin käsipainot vetävät vertoja raskaalle kyykylle.',
      steps: [
        'Seiso pitkän askeleen päässä penkin edessä ja nosta toisen jalan jalkapöytä taaksesi penkille.',
        'Laskeudu alas ja hieman taakse, kunnes etummainen reisi on vaakatasossa.',
        'Ponnista ylös ja hengitä muutaman kerran ennen toista jalkaa.',
      ],
      cue: 'Käytä takimmaista jalkaa vain tasapainoon.',
    },
    dumbbell_step_up: {
      desc: 'Voimaa, jonka huomaat kaikissa portaissa ja mäissä. Korkeampi laatikko siirtää työtä pakaroille.',
      steps: [
        'Pidä käsipaino kummassakin kädessä ja aseta koko jalkapohja tukevalle laatikolle, joka on korkeintaan polven korkuinen.',
        'Nojaa sen jalan päälle ja nouse sillä jalalla seisomaan.',
        'Laskeudu hitaasti ja tee kaikki toistot, ennen kuin vaihdat jalkaa.',
      ],
      cue: 'Älä ponnista lattialla olevalla jalalla.',
    },
    bodyweight_side_lunge: {
      desc: 'Vie jalat kerrankin sivusuuntaan: toinen reisi vahvistuu, kun toisen sisäpuoli venyy.',
      steps: [
        'Ota leveä askel sivulle, varpaat molemmissa jaloissa eteenpäin.',
        'Istu taakse sivulle astuneen jalan päälle. Toinen jalka pysyy suorana.',
        'Ponnista takaisin keskelle ja toista toiselle puolelle.',
      ],
      cue: 'Pidä molemmat jalkapohjat kokonaan lattiassa.',
    },
    barbell_squat: {
      desc: 'Jalkojen voiman perusta: reidet ja lonkat liikuttavat painoa, ja koko ylävartalo pitää sen vakaana.',
      steps: [
        'Säädä koukut rinnan korkeudelle ja turvaraudat hieman matalammalle kuin tanko on kyykyn ala-asennossa.',
        'Ota tanko yläselälle, nouse seisomaan, astu taakse ja aseta jalat suunnilleen hartioiden leveydelle.',
        'Hengitä sisään ja jännitä keskivartalo. Koukista lonkkia ja polvia yhtä aikaa, polvet varpaiden suuntaan.',
        'Mene niin syvälle kuin pääset kantapäät lattiassa ja selkä tiukkana.',
        'Ponnista ylös ja hengitä ulos lähellä yläasentoa.',
        'Kävele eteen, kunnes tanko koskettaa telineen pystytolppia, ja laske se vasta sitten koukkuihin. Jos toisto jää kesken, laskeudu ja jätä tanko turvarautojen varaan.',
      ],
      cue: 'Pidä tanko jalkaterien keskikohdan yläpuolella.',
    },
    dumbbell_goblet_squat: {
      desc: 'Edessä oleva paino toimii vastapainona, joten useimmat löytävät syvän ja ryhdikkään kyykyn heti ensimmäisellä yrityksellä.',
      steps: [
        'Pidä käsipainoa pystyssä rintaa vasten, kädet sen yläpään alla ja varpaat hieman ulospäin.',
        'Istuudu alas, kunnes kyynärpäät ovat polvien välissä.',
        'Nouse painamalla koko jalkapohjalla lattiaa.',
      ],
      cue: 'Pidä käsipaino kiinni rinnassa.',
    },
    bodyweight_squat: {
      desc: 'Tästä jokainen kyykky alkaa. Kun kaksikymmentä on helppoa, hidasta laskua tai pysähdy alhaalla.',
      steps: [
        'Seiso suunnilleen hartioiden levyisessä asennossa ja ojenna kädet eteen.',
        'Laske lantiota niin alas kuin pääset kantapäät lattiassa.',
        'Nouse, kunnes lonkat ja polvet ovat suorina.',
      ],
      cue: 'Anna polvien kulkea sinne, minne varpaat osoittavat.',
    },
    smith_squat: {
      desc: 'Kun voit nojata ohjattuun tankoon, pysyt pystyssä ja saat työn kohdistumaan reisiin.',
      steps: [
        'Säädä rajoittimet, ota tanko yläselälle ja aseta jalat hieman sen etupuolelle.',
        'Vapauta tanko koukuista ja kyykkää, kunnes reidet ovat vähintään vaakatasossa.',
        'Nouse seisomaan ja kiinnitä tanko takaisin koukkuihin viimeisen toiston jälkeen.',
      ],
      cue: 'Pidä lantio tangon alla.',
    },
    kettlebell_goblet_squat: {
      desc: 'Kun pidät kahvakuulaa kahvan sivuista, se asettuu tiiviisti leuan alle, ja yläselkä tekee töitä jalkojen mukana.',
      steps: [
        'Nosta kuula rintalastalle ja pidä kahvan molemmista sivuista.',
        'Laskeudu kantapäiden väliin ja pysähdy yhden hengityksen ajaksi.',
        'Nouse seisomaan päästämättä rintaa kallistumaan eteen.',
      ],
      cue: 'Osoita kyynärpäillä lattiaa.',
    },
    barbell_front_squat: {
      desc: 'Edessä kannettu tanko pakottaa ylävartalon pystyyn, joten reidet ja yläselkä tekevät enemmän vähemmällä painolla.',
      steps: [
        'Säädä turvaraudat. Ota tanko olkapäiden etuosalle sormenpäät sen alla tai kädet ristissä.',
        'Nosta kyynärpäät, astu taakse ja jännitä keskivartalo.',
        'Istuudu suoraan alas ja anna polvien tulla eteen.',
        'Nouse rinta edellä.',
      ],
      cue: 'Pidä kyynärpäät korkealla, etenkin matkalla ylös.',
    },
    lever_leg_press: {
      desc: 'Treenaa jalkoja kovaa ensimmäisestä päivästä alkaen. Tasapainoa ei tarvitse opetella, eikä hartioilla ole painoa.',
      steps: [
        'Siirrä istuinta eteen, kunnes polvet ovat koukussa enemmän kuin suorassa kulmassa, jalat hartioiden leveydellä.',
        'Työnnä, kunnes jalat ovat melkein suorat.',
        'Palauta hitaasti ja vaihda suuntaa juuri ennen kuin painopino laskeutuu alas.',
      ],
      cue: 'Pidä kantapäät painettuina jalkalevyyn.',
    },
    leverage_leg_press: {
      desc: 'Vinoon kelkkaan mahtuu enemmän painoa kuin mihinkään muuhun jalkaliikkeeseen, mutta tuloksen tuo syvyys.',
      steps: [
        'Säädä turvarajoitin, istu syvälle istuimeen ja aseta jalat jalkalevyn keskelle.',
        'Työnnä kelkka ylös, avaa lukitus kahvoista ja laske kelkkaa niin alas kuin pääset lantion nousematta istuimesta.',
        'Työnnä ylös napsauttamatta polvia suoriksi.',
        'Lukitse kelkka, ennen kuin otat jalat pois.',
      ],
      cue: 'Pidä alaselkä kiinni selkänojassa.',
    },
    leverage_hack_squat: {
      desc: 'Harva liike koukistaa polvia näin paljon näin vakaan kuorman alla. Kelkka on raskas tyhjänäkin, joten kokeile sitä ensin ilman levyjä.',
      steps: [
        'Asetu olkapehmusteiden alle selkä tiiviisti kelkkaa vasten ja säädä rajoitin.',
        'Työnnä ylös, avaa lukitus ja liu’u alas niin syvälle kuin pääset kantapäät levyssä.',
        'Työnnä takaisin ylös ja sulje lukitus, kun lopetat.',
      ],
      cue: 'Anna polvien mennä varpaiden yli, kun kantapäät pysyvät levyssä.',
    },
    bodyweight_wall_sit: {
      desc: 'Kasvattaa reisien kestävyyttä ilman, että polvet liikkuvat lainkaan.',
      steps: [
        'Nojaa seinään ja kävele jaloilla eteen alustalla, joka ei luista.',
        'Liu’u alas, kunnes reidet ovat vaakatasossa, tai pysähdy ylemmäs, jos se riittää.',
        'Pidä asento ja hengitä tasaisesti. Liu’u lopuksi takaisin ylös.',
      ],
      cue: 'Pidä kädet irti reisistä.',
    },
  },
}
