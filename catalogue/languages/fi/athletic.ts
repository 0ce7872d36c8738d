/*
 * Holds the Finnish texts for carries, cardio machines, jumps, swings and other whole-body work,
 * as a constant that is built once on load and computes nothing. Group texts are one sentence
 * about the movement, while an exercise pairs a reason to do it with ordered instructions and one
 * closing reminder. The group map is much smaller than the exercise map, covering carrying,
 * cycling and swinging, so code reading it can't expect a group text named after every exercise.
 * Keys are shared identifiers and only the values are Finnish.
 */
import type { AreaTexts } from '../language-source'

/**
 * The number of steps varies, so a reader of this data must loop over the array instead of
 * assuming three: barbell_power_clean and kettlebell_get_up have five, kettlebell_swing has four.
 * Order matters, because the last get-up step tells the user to go back through the earlier ones,
 * and lever_treadmill stops the belt before stepping off. Figures live inside the prose, so
 * changing one means editing the sentence: lever_rowing asks for a return twice as long as the
 * pull, so a one-second pull gets two seconds back. The curly apostrophe there also keeps its
 * single-quoted string intact.
 */
export const athletic: AreaTexts<'athletic'> = {
  families: {
    carry: 'Kävelet raskaat painot käsissä.',
    cycling: 'Poljet pyörää ulkona tai sisällä.',
    swing: 'Heilautat kahvakuulan rinnan korkeudelle lantion napakalla ojennuksella.',
  },
  exercises: {
    dumbbell_farmers_carry: {
      desc: 'Nosta jotain raskasta ja kävele. Ote, hartiat ja ryhti vahvistuvat tavalla, jonka huomaat kauppakasseja kantaessa.',
      steps: [
        'Nosta käsipaino kumpaankin käteen kuten maastavedossa.',
        'Kävele lyhyin, nopein askelin ja käänny laajassa kaaressa.',
        'Koukista polvia ja laske painot maahan, ennen kuin ote pettää.',
      ],
      cue: 'Kävele ryhdikkäästi, kuin pään päällä olisi kirja.',
    },
    kettlebell_suitcase_carry: {
      desc: 'Kun paino on vain toisella puolella, vastakkaisen kyljen on pidettävä sinut pystyssä joka askeleella.',
      steps: [
        'Nosta kahvakuula jalan vierestä selkä suorana.',
        'Kävele hitaasti äläkä anna kuulan levätä reittä vasten.',
        'Vaihda kättä ja kävele sama matka takaisin.',
      ],
      cue: 'Ryhdistäsi ei saa näkyä, kummassa kädessä paino on.',
    },
    weighted_sled_push: {
      desc: 'Kovaa jalkatyötä ilman laskuvaihetta. Tänään hengästyt, mutta huomenna paikat ovat harvoin kipeinä.',
      steps: [
        'Tarkista, että rata on vapaa, ja tartu kelkan tolppiin.',
        'Nojaa eteen, kunnes olet suorana päästä takimmaiseen kantapäähän.',
        'Työnnä eteenpäin tasaisin, voimakkain askelin.',
      ],
      cue: 'Työnnä maata taaksesi.',
    },
    bodyweight_running: {
      desc: 'Mikään kestävyysharjoittelu ei ole näin helppo aloittaa. Sydän ja keuhkot sopeutuvat jänteitä nopeammin, joten lisää matkaa vähitellen.',
      steps: [
        'Aloita viiden minuutin reippaalla kävelyllä tai kevyellä hölkällä.',
        'Juokse useimmat lenkit vauhtia, jolla pystyt puhumaan.',
        'Kävele viimeiset minuutit.',
      ],
      cue: 'Ota kevyitä, nopeita askelia, jotka osuvat maahan kehosi alle.',
    },
    lever_treadmill: {
      desc: 'Tarkka nopeus ja nousukulma säästä riippumatta, joten intervallit on helppo toistaa ja vertailla.',
      steps: [
        'Kiinnitä turva-avain vaatteisiisi ja aloita kävelyvauhdilla.',
        'Nosta nopeutta tai nousukulmaa pienin askelin.',
        'Hidasta kävelyyn ja pysäytä matto, ennen kuin astut pois.',
      ],
      cue: 'Katso eteenpäin ja pidä kädet irti kaiteista.',
    },
    bodyweight_walking: {
      desc: 'Hyväksi terveydelle ja hidastaa palautumista tuskin lainkaan, joten se sopii treenien välipäiviin.',
      steps: [
        'Lähde liikkeelle rauhallisesti mukavissa kengissä.',
        'Kiihdytä, kunnes sinulle tulee lämmin ja hengität hieman raskaammin.',
        'Etsi mäkiä, kun tasainen maa käy liian helpoksi.',
      ],
      cue: 'Anna käsien heilua vapaasti.',
    },
    lever_indoor_cycling: {
      desc: 'Iskutonta ja helppo annostella, oli kyse sitten lämmittelystä, pitkästä kevyestä lenkistä tai kovista intervalleista.',
      steps: [
        'Säädä satula niin, että polvi on ala-asennossa hieman koukussa.',
        'Polje kevyesti muutama minuutti ja lisää sitten vastusta.',
        'Pidä noin 80–90 kierrosta minuutissa ja polje lopuksi kevyesti.',
      ],
      cue: 'Jos lantio pomppii, lisää vastusta.',
    },
    lever_outdoor_cycling: {
      desc: 'Tuntikausia kestävyyttä, jota nivelet tuskin huomaavat. Myös työmatka lasketaan.',
      steps: [
        'Tarkista jarrut ja renkaat ja laita kypärä päähän.',
        'Aja ensimmäiset kymmenen minuuttia kevyellä vaihteella.',
        'Vaihda kevyemmälle ennen mäkiä, jotta jalat jatkavat pyörimistä.',
      ],
      cue: 'Pidä kyynärpäät joustavina ja hartiat rentoina.',
    },
    lever_rowing: {
      desc: 'Kestävyyttä jaloille ja selälle yhtä aikaa. Vaikka siltä ei näytä, suurin osa vedosta tulee jaloista.',
      steps: [
        'Kiinnitä jalat ja liu’u eteen, kunnes sääret ovat pystysuorassa ja kädet suorina.',
        'Työnnä jaloilla, nojaa hieman taakse ja vedä kahva sitten alimpiin kylkiluihin.',
        'Palaa päinvastaisessa järjestyksessä: kädet, ylävartalo, polvet.',
      ],
      cue: 'Käytä paluuseen kaksi kertaa niin kauan kuin vetoon.',
    },
    lever_double_poling: {
      desc: 'Hiihdon tasatyöntöä sisällä. Näin treenaat sydäntä, kun väsyneet jalat saavat taukoa.',
      steps: [
        'Seiso ryhdikkäästi kahvat juuri pään yläpuolella ja kyynärpäät koukussa.',
        'Taivuta lonkista ja pudota kehosi paino kahvoille.',
        'Vie kädet reisien ohi taakse ja nouse taas pystyyn.',
      ],
      cue: 'Aloita veto vatsalla, älä käsillä.',
    },
    lever_elliptical: {
      desc: 'Lähes yhtä raskasta kuin juoksu, mutta jalat eivät iskeydy maahan. Kipeät polvet ja sääret kiittävät.',
      steps: [
        'Pidä kiinteistä kahvoista, kun nouset laitteeseen.',
        'Etsi tasainen askel ja ala sitten työntää ja vetää liikkuvia kahvoja.',
        'Anna polkimien pysähtyä kokonaan, ennen kuin astut pois.',
      ],
      cue: 'Ota sen verran vastusta, että sinä liikutat laitetta eikä laite sinua.',
    },
    lever_stair_climb: {
      desc: 'Loputtomat portaat nostavat sykkeen korkealle kävelyvauhdilla ja valmistavat hyvin tuntureille.',
      steps: [
        'Aloita hitaasti ja katso, missä pysäytyspainike on.',
        'Aseta suurin osa jalkaterästä joka askelmalle.',
        'Hidasta vauhtia viimeiseksi minuutiksi ja pysäytä laite, ennen kuin astut alas.',
      ],
      cue: 'Hae kaiteesta tasapainoa, mutta älä roiku siinä.',
    },
    barbell_power_clean: {
      desc: 'Tangon ponnauttaminen lattialta hartioille kasvattaa räjähtävyyttä kuin harva muu liike. Opettele kevyellä painolla, mieluiten valmentajan kanssa, ja pidä sarjat lyhyinä.',
      steps: [
        'Asetu kuten maastavedossa, tangossa kumilevyt ja ympärilläsi vapaata tilaa.',
        'Nosta tasaisesti polvien ohi olkapäät tangon yläpuolella.',
        'Ojenna lonkat, polvet ja nilkat räjähtävästi ja pidä tanko lähellä kehoa.',
        'Heilauta kyynärpäät nopeasti eteen ja ota tanko vastaan hartioille vajaassa kyykyssä.',
        'Nouse seisomaan ja laske tanko ensin reisille ja sitten lattiaan.',
      ],
      cue: 'Anna jalkojen heittää tanko ja käsien vain ohjata.',
    },
    kettlebell_swing: {
      desc: 'Nopea lonkkataivutus, joka tuo lantioon räjähtävyyttä ja nostaa sykettä ilman iskuja. Opettele ensin maastaveto.',
      steps: [
        'Aseta kuula askeleen päähän eteesi, taivuta lonkista ja heilauta se taakse reisien väliin.',
        'Nouse napakasti pystyyn niin, että kuula leijuu rinnan korkeudelle.',
        'Anna sen pudota ja taivuta lonkista vasta, kun käsivarret koskettavat kehoa.',
        'Laske kuula lopuksi eteesi selkä suorana.',
      ],
      cue: 'Taivuta lonkista, älä kyykkää äläkä nosta käsillä.',
    },
    kettlebell_timed_swing: {
      desc: 'Heilautukset kelloa vastaan tekevät yhdestä kahvakuulasta intervallitreenin. Kirjaa paino, määrä ja aika.',
      steps: [
        'Valitse kuula, jota jaksaisit heilauttaa kaksikymmentäviisi kertaa, ja käynnistä ajastin.',
        'Pidä rytmi tasaisena ja hengitä ulos jokaisen heilautuksen yläasennossa.',
        'Laske kuula ajoissa, jos ote tai selän asento alkaa pettää.',
      ],
      cue: 'Viimeisen heilautuksen pitää näyttää samalta kuin ensimmäisen.',
    },
    barbell_push_press: {
      desc: 'Jalkojen ponnistus vie tangon raskaimman kohdan yli, joten olkapäät käsittelevät enemmän painoa kuin puhtaassa punnerruksessa.',
      steps: [
        'Pidä tankoa olkapäiden etuosalla ja jännitä keskivartalo.',
        'Niiaa polvista kämmenen leveyden verran ylävartalo pystyssä.',
        'Ponnista voimakkaasti ja punnerra tanko suorille käsille.',
        'Ota se vastaan olkapäille joustavin polvin.',
      ],
      cue: 'Niiaa suoraan alas, kuin liukuisit seinää pitkin.',
    },
    dumbbell_thruster: {
      desc: 'Kyykky, joka jatkuu suoraan punnerrukseksi. Käy läpi lähes koko kehon, kun aikaa on vähän.',
      steps: [
        'Pidä käsipainoja olkapäillä ja mene kyykkyyn.',
        'Nouse nopeasti ja anna vauhdin auttaa painot pään yläpuolelle.',
        'Tuo ne takaisin olkapäille, ennen kuin kyykkäät uudelleen.',
      ],
      cue: 'Ojenna ensin jalat ja vasta sitten kädet.',
    },
    kettlebell_get_up: {
      desc: 'Hidas nousu lattialta kohotetun painon alla tekee olkapäistä vakaat joka kulmassa. Harjoittele ensin kenkä nyrkin päällä.',
      steps: [
        'Makaa selälläsi kuula punnerrettuna ylös toisella kädellä ja saman puolen polvi koukussa.',
        'Rullaa vastakkaisen kyynärpään varaan ja siitä kämmenen varaan.',
        'Nosta lantio ja vie suora jalka taakse toispolviseisontaan.',
        'Suorista ylävartalo pystyyn ja nouse seisomaan.',
        'Palaa samat vaiheet takaisin lattialle ja laske kuula molemmin käsin.',
      ],
      cue: 'Pidä käsi pystysuorassa ja katse kuulassa, kunnes olet pystyssä toispolviseisonnassa.',
    },
    weighted_ball_slam: {
      desc: 'Täyttä voimaa lähes ilman opeteltavaa tekniikkaa, koska päästät irti etkä jarruta.',
      steps: [
        'Valitse pallo, joka ei pompi, ja nosta se pään yläpuolelle.',
        'Paiskaa se lattiaan juuri jalkojen eteen.',
        'Kyykisty nostamaan pallo ja valmistaudu uuteen heittoon.',
      ],
      cue: 'Heitä vatsalla ja pidä kasvot poissa pompun tieltä.',
    },
    weighted_wall_ball: {
      desc: 'Kyykky, heitto ja koppi rytmissä, joka koettelee jalkoja ja keuhkoja yhtä paljon.',
      steps: [
        'Seiso käsivarren mitan päässä tukevasta seinästä pehmeä pallo leuan alla.',
        'Kyykkää, nouse ja heitä pallo korkealle seinään.',
        'Ota se kiinni ja laskeudu suoraan seuraavaan kyykkyyn.',
      ],
      cue: 'Ota pallo vastaan kädet valmiiksi ylhäällä.',
    },
    lever_air_bike: {
      desc: 'Tuuletin vastustaa sitä kovemmin, mitä kovemmin poljet, joten lyhyt spurtti on juuri niin kova kuin jaksat.',
      steps: [
        'Säädä satula ja lämmittele viisi minuuttia kevyesti.',
        'Työnnä ja vedä kahvoja jalkojen tahdissa.',
        'Pidä polkimet kevyesti liikkeessä spurttien välissä.',
      ],
      cue: 'Aloita hieman hitaammin kuin uskot jaksavasi.',
    },
    bodyweight_jump_rope: {
      desc: 'Joustavat nilkat, rytmitaju ja korkea syke välineellä, joka mahtuu taskuun. Aloita lyhyillä kierroksilla.',
      steps: [
        'Seiso narun päällä ja tarkista, että kahvat yltävät kainaloihin.',
        'Pyöritä narua ranteilla kyynärpäät lähellä kylkiä.',
        'Hyppää vain sen verran, että naru mahtuu alta, ja tule alas päkiöille.',
      ],
      cue: 'Hyppää niin hiljaa, että kuulet vain narun.',
    },
    bodyweight_burpee: {
      desc: 'Lattialle ja takaisin ylös: nopein tapa hengästyä kahdella neliömetrillä.',
      steps: [
        'Mene kyykkyyn, aseta kädet lattiaan ja hyppää tai astu jaloilla taakse lankkuun.',
        'Laske rinta lattiaan ja punnerra ylös.',
        'Tuo jalat käsien luo ja päätä pieneen hyppyyn.',
      ],
      cue: 'Valitse vauhti, jonka jaksat loppuun asti.',
    },
    bodyweight_mountain_climber: {
      desc: 'Juoksua lankkuasennossa: syke nousee, mutta keskivartalon on pysyttävä vakaana.',
      steps: [
        'Aloita suorien käsien varassa olkapäät käsien yläpuolella.',
        'Vedä toista polvea rintaa kohti.',
        'Vaihda jalkaa juoksun rytmissä.',
      ],
      cue: 'Älä anna lantion nousta hartioita korkeammalle.',
    },
    bodyweight_box_jump: {
      desc: 'Laatikko lyhentää putoamista, joten voit hypätä täysillä ja silti laskeutua pehmeästi. Tee hypyt, kun olet vielä levännyt.',
      steps: [
        'Seiso tukevan laatikon edessä. Valitse korkeus, jolle pääset varmasti.',
        'Heilauta käsiä, niiaa ja hyppää.',
        'Laskeudu pehmeästi molemmat jalkapohjat kokonaan laatikolla ja nouse suoraksi.',
        'Astu alas, älä hyppää.',
      ],
      cue: 'Jos laskeudut syvään kyykkyyn, laatikko on liian korkea.',
    },
    bodyweight_rope_waves: {
      desc: 'Intervalleja käsien voimalla. Kaksikymmentä sekuntia tuntuu jo riittävältä.',
      steps: [
        'Ota köyden pää kumpaankin käteen ja jätä köysi hieman löysälle.',
        'Laskeudu neljänneskyykkyyn vatsa tiukkana.',
        'Lyö käsiä vuorotellen ylös ja alas.',
      ],
      cue: 'Lähetä jokainen aalto kiinnityspisteeseen asti.',
    },
  },
}
