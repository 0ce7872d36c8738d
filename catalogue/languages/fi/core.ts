/*
 * Supplies the Finnish wording for core training as one plain constant, with no functions and no
 * work at load time beyond building the object. Short family descriptions sit beside fuller
 * entries for single exercises, and each exercise entry pairs a description and a closing cue with
 * ordered instructions. Readers reach a text by key, so the keys are the contract and the Finnish
 * strings are the only part meant for display. The type import is erased when compiled, so the
 * language-source module shapes this data without being loaded by it.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation checks this literal against the 'core' area at compile time, so change keys
 * together with that type and translate only values. Family keys use hyphens and exercise keys
 * underscores: 'sit-up' against bodyweight_sit_up, so one cannot be used to look up the other.
 * Order within steps carries meaning, since it runs from setup through movement to return or side
 * change; here every exercise has three. Some strings also define counting: in
 * bodyweight_russian_twist and bodyweight_bicycle_crunch one turn to each side makes one
 * repetition, so ten repetitions mean twenty turns. Keep that when rewording.
 */
export const core: AreaTexts<'core'> = {
  families: {
    crunch: 'Rullaat kylkiluita lantiota kohti.',
    'sit-up': 'Rullaat itsesi selinmakuulta istumaan asti.',
    'leg-raise': 'Nostat jalkoja ja rullaat lantiota kylkiluita kohti.',
  },
  exercises: {
    bodyweight_plank: {
      desc: 'Opettaa keskivartalon pysymään suorana kuorman alla. Kolmekymmentä tiukkaa sekuntia antaa enemmän kuin kaksi notkuvaa minuuttia.',
      steps: [
        'Nojaa kyynärvarsiin kyynärpäät olkapäiden alla.',
        'Astu jaloilla taakse, kunnes olet yhtenä linjana päästä kantapäihin.',
        'Jännitä pakarat ja vatsa, hengitä koko ajan ja lopeta, kun lantio alkaa vajota.',
      ],
      cue: 'Vedä kyynärpäitä varpaita kohti liikuttamatta niitä.',
    },
    bodyweight_side_plank: {
      desc: 'Kylki ja lonkan ulkosivu kannattelevat sinua yhdessä, ja selkäranka rasittuu hyvin vähän.',
      steps: [
        'Makaa kyljelläsi kyynärpää olkapään alla.',
        'Nosta lantio jalkaterien tai polvien varaan.',
        'Pidä asento ja tee sitten toinen puoli yhtä pitkään.',
      ],
      cue: 'Työnnä lattiaa poispäin, niin olkapää ei vajoa.',
    },
    bodyweight_dead_bug: {
      desc: 'Lattia kertoo heti, kun selkä menettää asentonsa. Siksi tämä on paras ensimmäinen oppitunti keskivartalon jännittämiseen.',
      steps: [
        'Makaa selälläsi kädet kattoa kohti ja koukistetut polvet lantion yläpuolella.',
        'Hengitä ulos ja laske samalla yksi käsi ja vastakkainen jalka.',
        'Tuo ne takaisin ja vaihda puolta.',
      ],
      cue: 'Ojenna vain niin pitkälle, että alaselkä pysyy lattiassa.',
    },
    bodyweight_bird_dog: {
      desc: 'Rauhallista työtä selkärangan viereisille lihaksille, usein ensimmäinen liike, josta jäykkä selkä pitää.',
      steps: [
        'Asetu nelinkontin kädet olkapäiden alla ja polvet lantion alla.',
        'Ojenna toinen käsi eteen ja vastakkainen jalka taakse ja pidä kaksi sekuntia.',
        'Laske ne ja nosta toinen pari.',
      ],
      cue: 'Kurota pitkälle, älä korkealle.',
    },
    bodyweight_superman: {
      desc: 'Treenaa selän ojentajalihaksia suoraan, kun selkäpenkkiä ei ole. Muutaman sentin nosto riittää.',
      steps: [
        'Makaa vatsallasi kädet ojennettuina eteen, tai sivuilla, jos haluat helpottaa.',
        'Nosta rintaa, käsiä ja jalkoja hieman ja pidä kaksi sekuntia.',
        'Laske pehmeästi.',
      ],
      cue: 'Katso koko ajan lattiaan.',
    },
    bodyweight_rollout: {
      desc: 'Lankku, joka vaikeutuu joka sentillä. Rullaa aluksi seinää kohti, niin matka ei veny liian pitkäksi.',
      steps: [
        'Asetu polvillesi vatsapyörä olkapäiden alla ja selkä hieman pyöreänä.',
        'Rullaa eteen lantio ja kädet yhtä aikaa niin pitkälle kuin saat pidettyä asennon.',
        'Vedä itsesi takaisin vatsalihaksilla.',
      ],
      cue: 'Käänny takaisin, ennen kuin alaselkä notkahtaa.',
    },
    cable_pallof_press: {
      desc: 'Talja yrittää kiertää sinua, ja liikkeen idea on olla antamatta sille periksi.',
      steps: [
        'Seiso kylki taljaan päin, väkipyörä rinnan korkeudella ja kahva rintalastalla.',
        'Työnnä kahva suoraan eteen ja pidä kaksi sekuntia.',
        'Tuo se takaisin rinnalle ja käänny toisin päin sarjan jälkeen.',
      ],
      cue: 'Älä anna lantion tai hartioiden kääntyä taljaa kohti.',
    },
    bodyweight_crunch: {
      desc: 'Pieni liike, joka jää kokonaan vatsalihaksille, koska lonkat eivät tule mukaan.',
      steps: [
        'Makaa selälläsi polvet koukussa ja sormenpäät ohimoilla.',
        'Hengitä ulos ja rullaa ylös, kunnes lapaluut irtoavat lattiasta.',
        'Rullaa hitaasti takaisin alas.',
      ],
      cue: 'Lyhennä kylkiluiden ja lantion väliä ja jätä niska rauhaan.',
    },
    cable_crunch: {
      desc: 'Näin voit treenata vatsalihaksia kuin mitä tahansa muuta lihasta ja lisätä painoa voiman kasvaessa.',
      steps: [
        'Asetu polvillesi ylätaljan alle ja pidä köyttä pään vierellä.',
        'Pyöristä selkä ja vie kyynärpäitä reisiä kohti.',
        'Rullaa takaisin ylös, kunnes vatsassa tuntuu venytys.',
      ],
      cue: 'Pidä lantio paikallaan äläkä istuudu taakse.',
    },
    lever_crunch: {
      desc: 'Vatsatreeniä painoilla istuen, eikä lattialle tarvitse mennä.',
      steps: [
        'Säädä istuin niin, että koneen akseli on navan korkeudella, ja kiinnitä jalat.',
        'Rullaa eteen ja hengitä keuhkot tyhjiksi.',
        'Palauta hitaasti ja vaihda suuntaa, ennen kuin painopino laskeutuu alas.',
      ],
      cue: 'Pidä kahvoista kiinni, mutta älä vedä käsillä.',
    },
    bodyweight_sit_up: {
      desc: 'Vatsalihakset aloittavat liikkeen ja lonkankoukistajat vievät sen loppuun, aivan kuin sängystä noustessa.',
      steps: [
        'Makaa selälläsi polvet koukussa ja kädet ristissä rinnalla.',
        'Rullaa selkä irti lattiasta, kunnes istut.',
        'Rullaa takaisin alas nikama kerrallaan.',
      ],
      cue: 'Rullaa ylös äläkä nykäise jäykällä selällä.',
    },
    bodyweight_decline_sit_up: {
      desc: 'Kun lähdet vaakatason alapuolelta, vatsalihakset ovat kuormitettuina pidempään. Jokainen pykälä jyrkemmäksi on askel eteenpäin.',
      steps: [
        'Säädä penkki loivaan kulmaan ja lukitse jalat rullien alle.',
        'Laskeudu selkä pyöreänä, kunnes lapaluut melkein koskettavat penkkiä.',
        'Rullaa takaisin ylös ja pysähdy ennen pystyasentoa.',
      ],
      cue: 'Jos alaselkä menee notkolle, säädä penkki loivemmaksi.',
    },
    bodyweight_lying_leg_raise: {
      desc: 'Jalat ovat vipuvarsi, ja vatsalihasten on estettävä lantiota kallistumasta niiden mukana.',
      steps: [
        'Makaa selälläsi jalat kattoa kohti, tarvittaessa hieman koukussa.',
        'Laske niitä vain niin alas, että alaselkä pysyy lattiassa.',
        'Nosta jalat takaisin ja kippaa lopuksi lantio irti lattiasta.',
      ],
      cue: 'Älä päästä rakoa alaselän alle.',
    },
    bodyweight_hanging_bent_knee_leg_raise: {
      desc: 'Ensiaskel roikkuen tehtävään vatsatreeniin. Ote vahvistuu kaupan päälle.',
      steps: [
        'Roiku paikallasi hartiat kevyesti jännitettyinä.',
        'Vedä polvet lantion yläpuolelle, rintaa kohti.',
        'Laske ne niin hitaasti, ettet ala heilua.',
      ],
      cue: 'Näytä takataskusi edessä olevalle seinälle.',
    },
    bodyweight_hanging_leg_raise: {
      desc: 'Suorat jalat tekevät tästä yhden raskaimmista vatsaliikkeistä, ja se vaatii myös notkeat takareidet.',
      steps: [
        'Roiku jalat yhdessä ja hieman edessäsi.',
        'Nosta ne vaakatasoon ja siitä tankoa kohti, jos pystyt.',
        'Laske ne alas ja pysäytä kokonaan.',
      ],
      cue: 'Aloita jokainen toisto täysin paikaltaan.',
    },
    bodyweight_russian_twist: {
      desc: 'Vatsalihakset pitävät sinut takanojassa samalla, kun vinot vatsalihakset kiertävät sinua puolelta toiselle.',
      steps: [
        'Istu kantapäät lattiassa ja nojaa taakse selkä pitkänä.',
        'Kierrä rintaa hitaasti ensin toiselle puolelle, sitten toiselle. Se on yksi toisto.',
        'Nosta jalat irti lattiasta, kun kaipaat lisää vastusta.',
      ],
      cue: 'Kierrä hartioita, älä pelkkiä käsiä.',
    },
    bodyweight_bicycle_crunch: {
      desc: 'Rutistus, kierto ja jalan nosto samassa liikkeessä, joten koko vartalon etupuoli pysyy töissä.',
      steps: [
        'Makaa selälläsi polvet lantion yläpuolella ja lapaluut irti lattiasta.',
        'Ojenna toinen jalka ja kierrä saman puolen olkapäätä kohti toista polvea.',
        'Vaihda puolta sujuvasti. Kerran kummallekin puolelle on yksi toisto.',
      ],
      cue: 'Polje hitaasti kuin ylämäkeen.',
    },
    cable_woodchop: {
      desc: 'Kierto seisten, juuri niin kuin käytät sitä heittäessäsi, mailaa heilauttaessasi tai lunta luodessasi.',
      steps: [
        'Seiso kylki ylätaljaan päin molemmat kädet kahvassa.',
        'Kierry ja vedä kahva vinosti alas vartalon poikki. Anna takimmaisen kantapään kääntyä mukana.',
        'Palaa hitaasti takaisin ja käänny toisin päin, kun teet toisen puolen.',
      ],
      cue: 'Pidä kädet rintalastan edessä.',
    },
    dumbbell_side_bend: {
      desc: 'Treenaa kylkeä painoon nähden vastakkaisella puolella. Käytä vain yhtä käsipainoa, sillä kaksi kumoaisi toisensa.',
      steps: [
        'Seiso ryhdikkäästi käsipaino toisessa kädessä.',
        'Anna sen liukua alas reiden ulkosivua pitkin.',
        'Vedä itsesi takaisin suoraksi vastakkaisella kyljellä ja vaihda kättä sarjan jälkeen.',
      ],
      cue: 'Liiku kuin kahden lasilevyn välissä.',
    },
  },
}
