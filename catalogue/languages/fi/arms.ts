/*
 * Supplies the Finnish wording for the arms part of an exercise catalogue, as one constant of
 * plain strings with no logic. Short texts for groups of movements sit beside fuller texts for
 * single exercises, and both are looked up by key, so the keys are identifiers and stay
 * untranslated while the values are what a reader sees. Nothing here records which exercise
 * belongs to which group; the two maps are independent in this data. The import is type-only and
 * vanishes when compiled, so loading the module pulls in no runtime code from the language source.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation has the compiler check the literal against the arms area, so a key change must
 * agree with that type. Family keys contain hyphens and need quotes; exercise keys use underscores
 * and don't. Each steps array is in order of performance: collars go on before lying down in
 * ez_skull_crusher, so reordering changes the instruction. Some texts lean on another lift:
 * barbell_reverse_curl suggests about two thirds of the usual weight, so 30 kg becomes roughly 20
 * kg. Keep the curly apostrophe in bodyweight_bench_dip, since a straight one would end the
 * single-quoted string.
 */
export const arms: AreaTexts<'arms'> = {
  families: {
    'biceps-curl': 'Koukistat kyynärpäitä painoa vastaan kämmenet ylöspäin.',
    'hammer-curl': 'Koukistat kyynärpäitä peukalot ylöspäin. Työtä tekevät yhtä aikaa olkavarret ja kyynärvarret.',
    'preacher-curl': 'Koukistat kyynärpäitä olkavarret vinolla pehmusteella.',
    'wrist-curl': 'Koukistat ranteita kämmenet ylöspäin. Työn tekee kyynärvarren sisäpuoli.',
    'triceps-pushdown': 'Ojennat kyynärpäitä alaspäin taljan vastusta vasten.',
    'overhead-triceps-extension': 'Ojennat kyynärpäitä kädet pään yläpuolella.',
    'skull-crusher': 'Ojennat kyynärpäitä selinmakuulla.',
  },
  exercises: {
    dumbbell_biceps_curl: {
      desc: 'Hauis sekä koukistaa kyynärpäätä että kääntää kämmentä ylöspäin, ja käsipainoilla se saa tehdä molemmat työnsä.',
      steps: [
        'Seiso käsipainot sivuilla.',
        'Nosta ne olkapäitä kohti ja käännä kämmenet ylöspäin, kun ohitat reidet.',
        'Laske, kunnes kädet ovat täysin suorat.',
      ],
      cue: 'Pidä kyynärpäät kyljissä.',
    },
    barbell_biceps_curl: {
      desc: 'Hauiskäännöistä raskain ja helpoin verrata kuukaudesta toiseen, kunhan pidät sen puhtaana.',
      steps: [
        'Pidä tankoa hartioiden levyisellä vastaotteella, kämmenet eteenpäin, ja jännitä pakarat.',
        'Koukista kyynärpäitä, kunnes tanko on rinnan yläosassa.',
        'Käytä laskuun kaksi sekuntia.',
      ],
      cue: 'Jos selän täytyy heilua, tanko on liian raskas.',
    },
    ez_biceps_curl: {
      desc: 'Tangon mutkat antavat ranteiden olla hieman vinossa. Se helpottaa, jos suora tanko tekee kyynärvarret kipeiksi.',
      steps: [
        'Tartu tangon uloimpiin vinoihin osiin kämmenet ylöspäin.',
        'Nosta tanko ylös nostamatta hartioita.',
        'Ojenna kädet hitaasti.',
      ],
      cue: 'Pidä rystyset kyynärvarsien jatkeena.',
    },
    cable_biceps_curl: {
      desc: 'Lepokohtaa ei ole kummassakaan päässä, ja tapin siirto keventää painon nopeasti sarjojen välissä.',
      steps: [
        'Ota alataljan tanko ja seiso puolen askeleen päässä.',
        'Nosta tanko olkapäille ja purista hauiksia.',
        'Laske, mutta älä päästä painopinoa lepäämään.',
      ],
      cue: 'Älä anna taljan vetää hartioita eteen.',
    },
    dumbbell_incline_biceps_curl: {
      desc: 'Kun kädet roikkuvat vartalon takana, hauis lähtee syvästä venytyksestä. Ota vähemmän painoa kuin seisten.',
      steps: [
        'Nojaa taakse noin 60 asteen kulmaan säädetyllä penkillä ja anna käsien roikkua.',
        'Nosta käsipainot kämmenet eteenpäin.',
        'Laske varovasti venytykseen.',
      ],
      cue: 'Anna kyynärpäiden osoittaa koko ajan lattiaan.',
    },
    band_biceps_curl: {
      desc: 'Alhaalla helppo, ylhäällä raskas. Sopii pitkiin sarjoihin reissussa tai kyynärpäille, jotka kaipaavat rauhallista viikkoa.',
      steps: [
        'Seiso ehjän vastusnauhan keskikohdan päällä, nauhan pää kummassakin kädessä.',
        'Nosta kädet olkapäille.',
        'Laske hitaasti. Levennä asentoa, kun haluat lisää vastusta.',
      ],
      cue: 'Älä koskaan anna nauhan kiskaista käsiä alas.',
    },
    dumbbell_hammer_curl: {
      desc: 'Siirtää työtä hauiksen alla olevalle lihakselle ja kyynärvarren yläpinnalle, jotka tekevät käsivarresta paksumman.',
      steps: [
        'Pidä käsipainoja kämmenet reisiä kohti.',
        'Nosta ne olkapäille kääntämättä käsiä.',
        'Laske ne alas asti, yhtä aikaa tai vuorotellen.',
      ],
      cue: 'Pidä ranteet jäykkinä, kuin kädessä olisi vasara.',
    },
    plate_hammer_curl: {
      desc: 'Kun pidät levyä reunoista, saat peukalot ylös -otteen ilman käsipainoja, ja sormetkin joutuvat töihin.',
      steps: [
        'Tartu levyyn molemmilta sivuilta ja anna sen roikkua reisien edessä.',
        'Koukista kyynärpäitä, kunnes levyn yläreuna on lähellä leukaa.',
        'Laske suorille käsille.',
      ],
      cue: 'Purista levyn reunoja lujaa koko sarjan ajan.',
    },
    ez_preacher_curl: {
      desc: 'Pehmusteen ansiosta raskain kohta on lähellä ala-asentoa, jossa käsi on melkein suora. Kärsivällisyydestä on enemmän hyötyä kuin painosta.',
      steps: [
        'Säädä istuin niin, että pehmusteen yläreuna on kainaloissa.',
        'Laske tankoa hitaasti, kunnes kädet ovat melkein suorat.',
        'Nosta se takaisin ja pysähdy, ennen kuin kyynärvarret ovat pystyssä.',
      ],
      cue: 'Hidasta, kun kädet suoristuvat, äläkä koskaan pompauta tankoa.',
    },
    lever_preacher_curl: {
      desc: 'Kone pitää vastuksen yllä aivan ylös asti, eikä tankoa tarvitse pelastaa, kun viimeinen toisto jää kesken.',
      steps: [
        'Aseta kyynärpäät koneen akselin kohdalle.',
        'Vedä kahvoja olkapäitä kohti.',
        'Palauta hitaasti, kunnes kädet ovat melkein suorat.',
      ],
      cue: 'Pysy istuimella ja pidä kyynärpäät pehmusteessa.',
    },
    dumbbell_concentration_curl: {
      desc: 'Oma reisi toimii pehmusteena, ja yksi käsi saa kaiken huomiosi.',
      steps: [
        'Istu polvet erillään ja tue toisen olkavarren takaosa sisäreittä vasten.',
        'Nosta käsipaino olkapäätä kohti.',
        'Laske suoralle kädelle ja vaihda puolta sarjan jälkeen.',
      ],
      cue: 'Kierrä pikkusormea ylöspäin yläasennossa.',
    },
    barbell_reverse_curl: {
      desc: 'Kun kämmenet ovat alaspäin, hauis on heikoilla ja työ siirtyy kyynärvarrelle. Varaudu noin kahteen kolmasosaan tavallisesta painostasi.',
      steps: [
        'Pidä tankoa hartioiden levyisellä myötäotteella, kämmenet alaspäin.',
        'Nosta se rinnalle kyynärpäät kyljissä kiinni.',
        'Laske hitaasti.',
      ],
      cue: 'Älä anna tangon taittaa ranteita alas.',
    },
    dumbbell_wrist_curl: {
      desc: 'Kasvattaa kyynärvarren lihaksikasta sisäpuolta. Liike on lyhyt, joten toistoja saa olla paljon.',
      steps: [
        'Istu kyynärvarret reisien päällä, kämmenet ylöspäin ja kädet polvien yli.',
        'Anna käsipainojen taivuttaa ranteita taaksepäin.',
        'Nosta ne ranteita koukistamalla niin ylös kuin pystyt.',
      ],
      cue: 'Pidä kyynärvarret kuin liimattuina reisiin.',
    },
    barbell_wrist_curl: {
      desc: 'Kun tanko saa rullata sormille, ranneliikkeen lisäksi harjoittelet myös otetta.',
      steps: [
        'Istu kyynärvarret reisien päällä, tanko käsissä ja kämmenet ylöspäin.',
        'Laske tankoa ja anna sen rullata sormenpäitä kohti.',
        'Sulje kädet ja koukista sitten ranteet ylös.',
      ],
      cue: 'Avaa sormia vain sen verran, että tanko pysyy hallinnassa.',
    },
    dumbbell_wrist_extension: {
      desc: 'Vahvistaa kyynärvarren yläpintaa, joka pitää ranteen vakaana aina, kun tartut johonkin. Painoa tarvitaan hyvin vähän.',
      steps: [
        'Istu käsipaino kummassakin kädessä ja kyynärvarret reisien päällä, kämmenet alaspäin ja kädet polvien yli.',
        'Nosta rystysiä kattoa kohti.',
        'Käytä laskuun kolme sekuntia.',
      ],
      cue: 'Pidä painosta löyhästi kiinni ja liikuta vain ranteita.',
    },
    bodyweight_dead_hang: {
      desc: 'Pelkkä kiinni pitäminen vahvistaa leuanvedossa ja maastavedossa tarvittavaa otetta ja venyttää olkapäitä pitkään.',
      steps: [
        'Nouse korokkeelle ja tartu tankoon kämmenet itsestäsi poispäin, peukalot tangon ympäri.',
        'Siirrä paino vähitellen käsille ja hengitä rauhallisesti.',
        'Astu alas, ennen kuin sormet aukeavat itsestään.',
      ],
      cue: 'Purista tankoa, älä vain ripustaudu siihen.',
    },
    cable_triceps_pushdown: {
      desc: 'Ojentajat ovat suurin osa olkavarresta, ja tämä on suoraviivaisin tapa kuormittaa niitä.',
      steps: [
        'Ota ylätaljan tanko ja tuo kyynärpäät kylkiin kiinni.',
        'Paina tanko alas, kunnes kädet ovat täysin suorat.',
        'Anna sen nousta rinnan korkeudelle. Olkavarret pysyvät paikallaan.',
      ],
      cue: 'Liikuta vain kyynärvarsia.',
    },
    cable_rope_triceps_pushdown: {
      desc: 'Köyden kanssa kädet mahtuvat reisien ohi ja ojentuvat kokonaan. Painoa menee hieman vähemmän kuin tangolla.',
      steps: [
        'Tartu köyteen juuri solmujen yläpuolelta ja nojaa hieman eteen.',
        'Ojenna kädet ja vie ne alhaalla erilleen.',
        'Tuo ne taas yhteen matkalla ylös.',
      ],
      cue: 'Pidä kädet alhaalla hetki täysin suorina.',
    },
    dumbbell_overhead_triceps_extension: {
      desc: 'Kun kädet ovat ylhäällä, ojentajan pitkä pää venyy. Juuri se osa jää punnerruksissa vähimmälle.',
      steps: [
        'Tarkista, että levyt ovat tiukasti kiinni. Ota käsipainon toisen pään alta kiinni molemmin käsin ja punnerra se pään yläpuolelle.',
        'Koukista kyynärpäitä ja laske paino niskan taakse.',
        'Ojenna kädet päästämättä selkää notkolle.',
      ],
      cue: 'Osoita kyynärpäillä eteen ja ylös, älä sivuille.',
    },
    cable_overhead_triceps_extension: {
      desc: 'Tasainen vastus syvimmässäkin venytyksessä, eikä pään päällä roiku mitään raskasta.',
      steps: [
        'Ota köysi olkapäiden korkeudelta, käännä selkä taljaan päin ja vie köysi niskan taakse.',
        'Astu toinen jalka eteen ja nojaa taljasta poispäin.',
        'Ojenna kädet otsan ohi eteen ja anna niiden sitten koukistua kokonaan.',
      ],
      cue: 'Pidä olkavarret korvien vieressä.',
    },
    plate_overhead_triceps_extension: {
      desc: 'Levy asettuu pään taakse litteänä ja pitää kädet sopivan välimatkan päässä toisistaan.',
      steps: [
        'Pidä levyä molemmista reunoista ja nosta se pään yläpuolelle.',
        'Laske se pään taakse niin alas kuin kyynärpäissä tuntuu hyvältä.',
        'Punnerra se takaisin suorille käsille.',
      ],
      cue: 'Jännitä vatsa ennen jokaista laskua.',
    },
    ez_skull_crusher: {
      desc: 'Raskasta ojentajatyötä, joka auttaa penkkipunnerruksen yläosassa. Tanko kuuluu laskea pään taakse, ei otsaa kohti.',
      steps: [
        'Laita lukot tankoon, käy makuulle penkille ja pidä tankoa olkapäiden yläpuolella sisemmistä mutkista.',
        'Kallista käsiä hieman pään suuntaan ja koukista kyynärpäitä, kunnes tanko ohittaa päälaen.',
        'Ojenna kädet taas ja lopeta sarja, kun varaa on vielä yhteen toistoon.',
      ],
      cue: 'Pidä kyynärpäät hartioiden leveydellä.',
    },
    dumbbell_skull_crusher: {
      desc: 'Painot kulkevat pään sivuilla, ja ne voi laskea alas missä kohdassa tahansa. Siksi tämä on turvallisin muunnelma opetteluun.',
      steps: [
        'Makaa lattialla käsipainot olkapäiden yläpuolella, kämmenet vastakkain.',
        'Koukista kyynärpäitä, kunnes painot ovat korvien vieressä.',
        'Ojenna kädet takaisin suoriksi.',
      ],
      cue: 'Lukitse olkavarret paikalleen ja taivuta vain kyynärpäistä.',
    },
    barbell_skull_crusher: {
      desc: 'Lattialla suoran tangon kanssa jokainen toisto päättyy kohtaan, johon painon voi turvallisesti jättää. Tyhjäkin tanko on tässä raskas, joten valitse aluksi kevyt.',
      steps: [
        'Laita lukot tankoon ja istu tanko reisillä, ote hartioiden levyisenä. Käy selinmakuulle ja punnerra tanko olkapäiden yläpuolelle.',
        'Koukista kyynärpäitä ja laske tanko lattiaan pään taakse.',
        'Ojenna kädet lyhyen pysähdyksen jälkeen ja lopeta sarja, kun varaa on vielä yhteen toistoon.',
      ],
      cue: 'Tähtää tangolla pään ohi, älä koskaan kasvoja kohti.',
    },
    dumbbell_triceps_kickback: {
      desc: 'Koko vaikeus on viimeisissä asteissa, joten kevyt käsipaino ja kunnon pysähdys ovat liikkeen ydin.',
      steps: [
        'Tue toinen käsi eteesi selkä vaakatasossa ja nosta toisen käden kyynärpää kylkeen.',
        'Ojenna se käsi taaksesi ja pidä hetki.',
        'Koukista takaisin suoraan kulmaan. Vaihda kättä sarjan jälkeen.',
      ],
      cue: 'Älä anna kyynärpään vajota, kun väsyt.',
    },
    bodyweight_bench_dip: {
      desc: 'Ojentajatreeni millä tahansa penkillä, portaalla tai tuolilla, joka on seinää vasten. Älä mene syvälle, sillä se rasittaa olkapään etuosaa.',
      steps: [
        'Tartu reunaan lantion vierestä ja liu’u reunan etupuolelle polvet koukussa.',
        'Laskeudu, kunnes kyynärpäät lähestyvät suoraa kulmaa.',
        'Punnerra ylös käsillä äläkä jaloilla.',
      ],
      cue: 'Laskeudu niin, että selkä hipoo reunaa.',
    },
  },
}
