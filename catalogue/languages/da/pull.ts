/*
 * Holds the Danish wording for the pulling exercises and for the movement families they are
 * described under, as one constant object with no logic of its own. Each family gets a single
 * sentence, while each exercise gets a short description, an ordered list of steps and one closing
 * cue. The keys are identifiers and stay in English; just the values are text to be read,
 * addressing the reader informally as "du". The import is type-only, so it is erased on
 * compilation and this module loads nothing at run time.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation makes the compiler check this literal against the shared shape for the 'pull'
 * area, so rename a key together with that type rather than translating it here. Family keys use
 * hyphens and need quotes when they contain one; exercise keys use underscores. Array order in
 * steps is the order of performance: in bodyweight_neck_hold, step two presses on the forehead and
 * step three moves on to back, left, right, giving four positions. Some steps carry safety
 * conditions, such as stepping off carefully in assisted_pull_up because the pad rises, so keep
 * those when shortening text.
 */
export const pull: AreaTexts<'pull'> = {
  families: {
    'pull-up': 'Du trækker kroppen op til en stang med håndfladerne væk fra dig.',
    'lat-pulldown': 'Du trækker en stang eller to håndtag oppefra og ned til brystet.',
    pullover: 'Du ligger ned og trækker en vægt fra bag hovedet til over brystet.',
    'reverse-fly': 'Du åbner armene ud og bagud og træner bagsiden af skuldrene.',
    'bent-over-row': 'Du står foroverbøjet og trækker en vægt ind mod kroppen.',
    'seated-row': 'Du sidder rank og trækker et håndtag ind mod kroppen.',
    'chest-supported-row': 'Du ror med overkroppen hvilende mod en pude.',
    shrug: 'Du løfter skuldrene op mod ørerne med vægt i hænderne.',
  },
  exercises: {
    bodyweight_inverted_row: {
      desc: 'En armbøjning vendt på hovedet og et godt skridt på vejen mod pull-ups. Med en højere stang bliver det lettere.',
      steps: [
        'Læg en stang i hoftehøjde, så dit træk holder den inde i krogene.',
        'Hæng under den med hælene i gulvet og strakt krop.',
        'Træk brystet op til stangen, og sænk dig til strakte arme.',
      ],
      cue: 'Hold hoften oppe som i en planke.',
    },
    bodyweight_table_row: {
      desc: 'Et solidt spisebord er alt, hvad du behøver for at træne ryggen ordentligt derhjemme.',
      steps: [
        'Tjek, at bordet kan bære dig uden at vippe. Brug aldrig et glasbord, et klapbord eller et bord med kun ét ben.',
        'Lig på ryggen med benene under bordet og brystet under kanten, og grib om kanten i skulderbredde.',
        'Løft hoften, og træk brystet op mod bordpladen.',
        'Sænk dig langsomt. Bøj knæene, hvis det bliver for hårdt.',
      ],
      cue: 'Træk så jævnt, at bordet ikke rokker sig.',
    },
    bodyweight_doorway_row: {
      desc: 'Den mildeste form for roning. Du bliver stående og bestemmer selv belastningen med, hvor langt du læner dig.',
      steps: [
        'Ryd gulvet bag dig, og tjek, at karmen sidder fast og giver tørre fingre et sikkert greb.',
        'Stå tæt på den i sko eller på bare fødder, og grib om den med begge hænder i brysthøjde.',
        'Læn dig tilbage i én lige linje, til armene er strakte.',
        'Træk brystet ind til karmen, hold en kort pause, og læn dig tilbage igen.',
      ],
      cue: 'Begynd hvert træk med at føre skuldrene bagud.',
    },
    bodyweight_pull_up: {
      desc: 'Målestokken for, hvor stærk du er i forhold til din egen vægt, og en af de bedste øvelser til en bred ryg.',
      steps: [
        'Hæng i overhåndsgreb, lidt bredere end skuldrene.',
        'Træk først skuldrene ned, og træk dig så op, til hagen er over stangen.',
        'Sænk dig helt ned til strakte arme uden at sparke.',
      ],
      cue: 'Træk albuerne ned mod ribbenene.',
    },
    assisted_pull_up: {
      desc: 'Øv den rigtige bevægelse med en vægt, du kan klare, og skru ned for assistancen, som ugerne går.',
      steps: [
        'Indstil assistancen, grib om stangen, og sæt knæene på puden ét ad gangen.',
        'Sænk dig til strakte arme, og træk så hagen op over hænderne.',
        'Slut i toppen, og træd forsigtigt af, for puden stiger af sig selv.',
      ],
      cue: 'Træk med ryggen i stedet for at skubbe fra med knæene.',
    },
    band_assisted_pull_up: {
      desc: 'Elastikken hjælper mest i bunden og overlader toppen til dig. Skift til en tyndere, når du kan tage ti.',
      steps: [
        'Sæt en elastik uden skader fast om stangen, stå på en kasse, og sæt den ene fod i løkken.',
        'Kryds den anden fod over, og hæng stille.',
        'Træk hagen op over stangen, og sænk dig langsomt.',
        'Stil dig på kassen igen, før du tager foden ud.',
      ],
      cue: 'Hold en kort pause i bunden, så elastikken ikke slynger dig op.',
    },
    weighted_pull_up: {
      desc: 'Skiver i et bælte holder dine pull-ups på de få reps, der bygger styrke. Log skiverne, ikke dig selv.',
      steps: [
        'Spænd bæltet, og tag fat i stangen fra en kasse i stedet for at hoppe.',
        'Hold skiven i ro mellem benene, og træk hagen op over stangen.',
        'Sænk dig med kontrol, og træd ned på kassen, når du er færdig.',
      ],
      cue: 'Lad dig aldrig falde ned i bunden med vægt på.',
    },
    bodyweight_chin_up: {
      desc: 'Med håndfladerne mod dig selv kommer biceps helt med, og de fleste får deres første rep på den måde.',
      steps: [
        'Tag et underhåndsgreb i skulderbredde, og hæng med samlede ben.',
        'Træk kravebenene op mod stangen.',
        'Stræk armene helt ud på vejen ned.',
      ],
      cue: 'Gå op med brystet først i stedet for at række hagen frem.',
    },
    bodyweight_scapular_pull: {
      desc: 'De første centimeter af en pull-up for sig selv. Skulderbladene lærer at starte løftet.',
      steps: [
        'Hæng i stangen, og lad skuldrene glide op mod ørerne.',
        'Træk skuldrene ned med strakte arme, så kroppen løfter sig lidt.',
        'Hold i et sekund, og synk langsomt ned igen.',
      ],
      cue: 'Hold albuerne strakte, så det kun er halsen, der bliver længere.',
    },
    cable_lat_pulldown: {
      desc: 'Træner de samme muskler som pull-ups med præcis den vægt, du vælger. Den passer lige så godt til den første uge som til det tiende år.',
      steps: [
        'Grib om stangen uden for skuldrene, og lås lårene fast under puderne.',
        'Læn dig lidt tilbage, og træk den ned foran dig til den øvre del af brystet.',
        'Lad den gå op, til arme og skuldre er helt strakte.',
      ],
      cue: 'Løft brystet op mod stangen.',
    },
    cable_close_grip_lat_pulldown: {
      desc: 'Et smalt greb med håndfladerne mod hinanden giver lats et længere stræk og er mildt mod håndled og albuer.',
      steps: [
        'Sæt V-håndtaget på, og sæt dig med armene strakt op over hovedet.',
        'Træk det ned til brystbenet med albuerne tæt foran kroppen.',
        'Følg det langsomt op til toppen igen.',
      ],
      cue: 'Stop, når albuerne ikke kommer længere ned.',
    },
    lever_lat_pulldown: {
      desc: 'Håndtagene følger en fast bue rundt om hovedet, så du kun skal tænke på at trække.',
      steps: [
        'Indstil sædet, så vægten allerede er løftet, når armene er strakte.',
        'Træk håndtagene ned ved siden af skuldrene.',
        'Hold igen på vejen op.',
      ],
      cue: 'Træk skuldrene ned først, og bøj så armene.',
    },
    bodyweight_floor_pulldown: {
      desc: 'En pull-up lagt ned: Du trækker kroppen hen over et glat gulv, og lats arbejder helt uden stang.',
      steps: [
        'Lig på maven på et håndklæde på et glat gulv med armene strakt frem og håndfladerne godt fast i gulvet.',
        'Træk albuerne ned mod ribbenene, så kroppen glider fremad.',
        'Skub dig tilbage til strakte arme.',
      ],
      cue: 'Lad benene slæbe efter uden at hjælpe til.',
    },
    dumbbell_pullover: {
      desc: 'Rammer lats oppefra med en enkelt håndvægt. Gulvet sætter en sikker grænse for dybden. En bænk giver plads til mere, når du er vant til øvelsen.',
      steps: [
        'Tjek, at skiverne på håndvægten sidder fast. Lig på ryggen, og hold den over brystet med begge hænder under den ene ende.',
        'Sænk den bag hovedet med let bøjede albuer, til det strækker i siderne.',
        'Træk den tilbage over brystet.',
      ],
      cue: 'Hold de nederste ribben nede, når armene går bagud.',
    },
    plate_pullover: {
      desc: 'En øvelse til lats, når du kun har stang og skiver, og som ikke kræver, at du kan tage pull-ups.',
      steps: [
        'Lig på langs på en bænk med hovedet tæt på enden, og hold en skive over brystet med et godt greb i begge sider.',
        'Før den bagud i en bue, til armene er ved siden af ørerne.',
        'Træk den tilbage med kraft fra armhulerne.',
      ],
      cue: 'Lad ikke albuerne glide ud til siden.',
    },
    cable_straight_arm_pulldown: {
      desc: 'Holder biceps helt udenfor. Det hjælper, hvis du mest mærker andre træk i armene.',
      steps: [
        'Tag en stang i den høje trisse, gå et skridt tilbage, og læn dig frem fra hoften.',
        'Før den ned til lårene i en bue uden at bevæge albuerne.',
        'Lad den gå op, til armene er på linje med ryggen.',
      ],
      cue: 'Tegn så stor en bue, du kan.',
    },
    dumbbell_reverse_fly: {
      desc: 'Skaber balance efter en uge med pres, fordi den træner den del af skuldrene, du aldrig ser i spejlet.',
      steps: [
        'Bøj let i knæene, og bøj dig frem fra hoften, til ryggen er ret og næsten vandret. Lad armene hænge.',
        'Løft håndvægtene ud til siden, til de er i højde med skuldrene.',
        'Sænk dem uden at rejse overkroppen.',
      ],
      cue: 'Før armene bredt ud, og gå ned i vægt, hvis det bliver til roning.',
    },
    lever_reverse_fly: {
      desc: 'Når du sidder omvendt i flyesmaskinen, får bagsiden af skuldrene jævn modstand, mens lænden hviler.',
      steps: [
        'Sid med brystet mod puden, og sæt håndtagene i skulderhøjde foran dig.',
        'Før armene ud og bagud, til de er på linje med kroppen.',
        'Gå langsomt tilbage, og vend, før vægtene lander.',
      ],
      cue: 'Hold brystet mod puden, og skub håndtagene væk fra dig.',
    },
    plate_reverse_fly: {
      desc: 'Én arm ad gangen med en let skive, mens den frie hånd aflaster ryggen.',
      steps: [
        'Bøj dig frem, og støt den ene hånd på knæet eller en bænk.',
        'Løft skiven ud til siden med næsten strakt arm.',
        'Sænk den ned under brystet, og skift hånd efter sættet.',
      ],
      cue: 'Hold begge skuldre vendt mod gulvet.',
    },
    cable_face_pull: {
      desc: 'Et højt træk, der slutter med et drej udad. Det rammer bagsiden af skuldrene, rotatormanchetten og midten af ryggen på én gang.',
      steps: [
        'Sæt rebet fast i øjenhøjde, og gå tilbage, til armene er strakte.',
        'Træk mod ansigtet, og før rebets ender ud forbi ørerne.',
        'Hold et øjeblik med knoerne opad, og stræk så armene frem igen.',
      ],
      cue: 'Hænderne skal nå frem før albuerne.',
    },
    band_pull_apart: {
      desc: 'Let og hurtigt arbejde til bagsiden af skuldrene. God i opvarmningen eller mellem sæt med pres.',
      steps: [
        'Hold elastikken foran dig i brysthøjde med strakte arme.',
        'Træk den fra hinanden, til den rører brystbenet.',
        'Hold igen på vejen tilbage.',
      ],
      cue: 'Åbn armene uden at skyde ribbenene frem.',
    },
    dumbbell_external_rotation: {
      desc: 'Styrker de små muskler, der holder skulderleddet på plads. Et til fire kilo er nok til næsten alle.',
      steps: [
        'Lig på siden med håndvægten i den øverste hånd og albuen bøjet i en ret vinkel ind mod ribbenene.',
        'Drej underarmen op mod loftet, så langt det går let.',
        'Sænk den langsomt mod maven, og vend dig om efter sættet.',
      ],
      cue: 'Forestil dig, at du holder et håndklæde fast mellem albuen og ribbenene.',
    },
    barbell_bent_over_row: {
      desc: 'Bygger tykkelse i hele ryggen, mens hofte og rygstrækkere arbejder for at holde stillingen.',
      steps: [
        'Rejs dig med stangen i overhåndsgreb, og skub så hoften bagud, til stangen hænger i knæhøjde.',
        'Spænd op med ret ryg, og træk stangen til de nederste ribben.',
        'Sænk den til strakte arme uden at ændre ryggens vinkel.',
      ],
      cue: 'Stangen skal op til dig, brystet skal ikke ned til stangen.',
    },
    dumbbell_bent_over_row: {
      desc: 'Uden en stang, der rammer maven, kan albuerne komme længere tilbage, og begge sider klares i samme sæt.',
      steps: [
        'Bøj let i knæene, og læn dig frem fra hoften med lang ryg og håndfladerne mod hinanden.',
        'Træk begge håndvægte op til siden af taljen.',
        'Sænk dem, til skulderbladene glider fra hinanden.',
      ],
      cue: 'Se i gulvet et skridt foran dig, så nakken følger ryggen.',
    },
    barbell_pendlay_bent_over_row: {
      desc: 'Hver rep starter fra stilstand. Det belønner et kraftigt træk, og du kan rette ryggen til imellem.',
      steps: [
        'Stil dig hen over stangen med ret, næsten vandret ryg. Læg stangen på klodser, hvis du ikke kan komme så langt ned.',
        'Træk den hurtigt op til den nederste del af brystet.',
        'Sæt den på gulvet igen, og spænd op på ny.',
      ],
      cue: 'Hold hoften i samme højde, når stangen slipper gulvet.',
    },
    dumbbell_one_arm_row: {
      desc: 'Den ene hånd støtter dig, så lats kan trænes tungt i en lang bevægelse, uden at lænden får ret meget at lave.',
      steps: [
        'Støt den ene hånd på en bænk eller en solid stol, og gå tilbage, til ryggen er lang.',
        'Lad håndvægten hænge, og træk den mod hoften.',
        'Sænk til fuldt stræk, og skift side efter sættet.',
      ],
      cue: 'Træk albuen mod baglommen uden at dreje kroppen.',
    },
    cable_seated_row: {
      desc: 'Modstanden er jævn hele vejen. Derfor er det her det letteste sted at lære, hvordan det føles, når ryggen arbejder.',
      steps: [
        'Tag fat i håndtaget, og skub dig tilbage, til du sidder rank med let bøjede knæ.',
        'Træk det ind til navlen, og saml skulderbladene.',
        'Stræk armene, og lad skuldrene glide med frem.',
      ],
      cue: 'Bevæg skulderbladene meget og overkroppen lidt.',
    },
    lever_seated_row: {
      desc: 'Brystpuden holder dig på plads, så du kan ro tungt, også på dage, hvor lænden er træt.',
      steps: [
        'Indstil puden, så du kun lige kan nå håndtagene.',
        'Træk, til albuerne er forbi ribbenene.',
        'Gå roligt frem igen til strakte arme.',
      ],
      cue: 'Lad aldrig brystet slippe puden.',
    },
    band_seated_row: {
      desc: 'Roning, der kan være i en kuffert. Elastikken er hårdest til sidst, så en pause dér betaler sig.',
      steps: [
        'Sid på gulvet, og læg elastikken sikkert rundt om svangen på begge fødder.',
        'Træk hænderne ind til taljen, og hold i et sekund.',
        'Slip langsomt frem igen. Grib tættere på fødderne, hvis det skal være hårdere.',
      ],
      cue: 'Peg lidt fremad med tæerne, så elastikken ikke kan smutte af og ramme dig i ansigtet.',
    },
    dumbbell_chest_supported_row: {
      desc: 'På maven på en skråbænk kan du ikke rykke vægten op, så midten af ryggen må klare det hele.',
      steps: [
        'Lig på maven på en bænk, der er stillet på cirka 30 grader, med hovedet ud over den øverste kant.',
        'Træk håndvægtene op langs bænken med albuerne skråt udad.',
        'Sænk, til armene hænger lige ned.',
      ],
      cue: 'Klem skulderbladene sammen, før du sænker vægtene.',
    },
    leverage_chest_supported_row: {
      desc: 'Bygget til tung rygtræning med en vægtarm til hver hånd og plads til flere skiver, end de fleste får brug for.',
      steps: [
        'Læg vægt på begge sider, og indstil sædet, så puden rammer brystbenet.',
        'Træk albuerne så langt tilbage, som de kan komme.',
        'Lad vægtarmene trække dig ud i et stræk uden at ramme stoppene.',
      ],
      cue: 'Brug hænderne som kroge, og træk med albuerne.',
    },
    landmine_t_bar_row: {
      desc: 'Stangen er forankret og holder vægten mellem fødderne, så den er mere stabil end en fri stang. Små skiver giver et længere træk.',
      steps: [
        'Stå hen over stangen, og grib om den, eller om et håndtag under den, lige bag skiverne.',
        'Løft med benene, og find en stilling på cirka 45 grader med ret ryg.',
        'Træk skiverne op mod brystet, og sænk til strakte arme.',
      ],
      cue: 'Bliv stående foroverbøjet, også når sættet bliver hårdt.',
    },
    dumbbell_shrug: {
      desc: 'Et kort og enkelt løft til området mellem nakke og skulder, med vægtene hængende naturligt langs siden.',
      steps: [
        'Stå rank med en håndvægt i hver hånd.',
        'Løft skuldrene, så højt de kan komme, og hold i et sekund.',
        'Sænk dem, til du mærker et stræk.',
      ],
      cue: 'Lige op og lige ned uden at rulle.',
    },
    barbell_shrug: {
      desc: 'Trapezius vokser hurtigt fra håndvægtene, men stangen har ingen grænse. Brug gerne straps, hvis grebet giver op først.',
      steps: [
        'Løft stangen med ret ryg, og hold den foran lårene med hænderne lige uden for dem.',
        'Træk skuldrene op og lidt bagud med strakte arme.',
        'Sænk skuldrene helt ned.',
      ],
      cue: 'Hold hovedet stille og knæene i ro.',
    },
    bodyweight_reverse_snow_angel: {
      desc: 'En langsom bue, der holder musklerne mellem skulderbladene i gang hele tiden. Dejlig efter en dag ved skrivebordet.',
      steps: [
        'Lig på maven med armene ned langs hoften, og løft dem lige fri af gulvet.',
        'Før dem ud til siden og rundt, til hænderne næsten mødes over hovedet.',
        'Før dem samme vej tilbage uden at røre gulvet.',
      ],
      cue: 'Lad hænderne svæve, og hold blikket i gulvet.',
    },
    bodyweight_neck_hold: {
      desc: 'Én guidet runde styrker nakken fra alle sider uden at bevæge den. Din egen hånd er modstanden.',
      steps: [
        'Sid rank med hagen vandret, og træk vejret hele tiden.',
        'Læg håndfladen på panden, og byg et let tryk op, mens hovedet holdes stille.',
        'Gå videre ved hvert signal: baghovedet, venstre side og så højre side.',
        'Stop med det samme, hvis du mærker smerte, prikken eller svimmelhed.',
      ],
      cue: 'Øg og slip trykket lidt efter lidt; halv kraft er nok.',
    },
    bodyweight_neck_curl: {
      desc: 'Hovedet alene er en reel belastning for en utrænet nakke, så øg antallet af reps over flere uger.',
      steps: [
        'Lig på ryggen med bøjede knæ, og træk hagen ind.',
        'Rul langsomt hovedet op fra gulvet, og lad skuldrene blive liggende.',
        'Læg det blødt ned igen, og stop, hvis noget gør ondt.',
      ],
      cue: 'Lav en dobbelthage, før du løfter hovedet.',
    },
  },
}
