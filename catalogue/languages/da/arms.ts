/*
 * Holds the Danish texts for the arm exercises, as plain data without logic. One record explains a
 * whole family of movements in a sentence; the other gives a single exercise its description, its
 * steps in the order they are done, and one cue to keep in mind. The two are keyed separately,
 * families with hyphens and exercises with underscores, and nothing in the object links an
 * exercise to its family. The keys are identifiers and stay as they are when the wording changes;
 * the values are what gets translated.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation checks the object against the texts expected for 'arms'. The texts speak to the
 * reader as "du", and the steps build on each other, so their order carries meaning. Some wording
 * is there to prevent injury and should survive an edit: the collars go on before the barbell and
 * EZ skull crushers, those sets end with one rep left, and the bar goes behind the head despite
 * the exercise's name. Loads are given relative to another lift: the reverse curl suggests about
 * two thirds of a normal curl, so 20 kg for someone who curls 30.
 */
export const arms: AreaTexts<'arms'> = {
  families: {
    'biceps-curl': 'Du bøjer albuerne mod modstand med håndfladerne opad.',
    'hammer-curl': 'Du curler med tommelfingrene opad og træner overarm og underarm sammen.',
    'preacher-curl': 'Du curler med overarmene hvilende på en skrå pude.',
    'wrist-curl': 'Du bøjer håndleddene med håndfladerne opad og træner indersiden af underarmene.',
    'triceps-pushdown': 'Du presser et kabel ned ved at strække albuerne.',
    'overhead-triceps-extension': 'Du strækker albuerne med armene over hovedet.',
    'skull-crusher': 'Du ligger på ryggen og strækker albuerne.',
  },
  exercises: {
    dumbbell_biceps_curl: {
      desc: 'Biceps både bøjer albuen og drejer håndfladen opad. Med håndvægte får den lov til begge dele.',
      steps: [
        'Stå med håndvægtene langs siden.',
        'Løft dem mod skuldrene, og drej håndfladerne opad, når de passerer lårene.',
        'Sænk, til armene er helt strakte.',
      ],
      cue: 'Hold albuerne ind til siden.',
    },
    barbell_biceps_curl: {
      desc: 'Den tungeste af alle curls og den nemmeste at måle fra måned til måned, så længe du ikke snyder.',
      steps: [
        'Hold stangen i underhåndsgreb i skulderbredde, og spænd i ballerne.',
        'Bøj albuerne, til stangen når den øvre del af brystet.',
        'Tæl til to, mens du sænker den.',
      ],
      cue: 'Skal ryggen svinge med, er stangen for tung.',
    },
    ez_biceps_curl: {
      desc: 'Knækkene på stangen lader håndleddene ligge lidt på skrå. Det er en lettelse, hvis en lige stang giver ømme underarme.',
      steps: [
        'Grib om de yderste skrå stykker af stangen med håndfladerne opad.',
        'Løft den uden at hæve skuldrene.',
        'Stræk armene langsomt.',
      ],
      cue: 'Hold knoerne på linje med underarmene.',
    },
    cable_biceps_curl: {
      desc: 'Der er intet hvilepunkt, hverken oppe eller nede, og du flytter hurtigt pinden, når du vil ned i vægt mellem to sæt.',
      steps: [
        'Tag stangen fra den lave trisse, og stil dig et halvt skridt tilbage.',
        'Løft den mod skuldrene, og spænd til.',
        'Sænk, men vend, før vægtene lander.',
      ],
      cue: 'Lad ikke kablet trække skuldrene frem.',
    },
    dumbbell_incline_biceps_curl: {
      desc: 'Når armene hænger bag kroppen, starter biceps i et dybt stræk. Brug mindre vægt, end når du står op.',
      steps: [
        'Læn dig tilbage på en bænk, der er stillet på cirka 60 grader, og lad armene hænge.',
        'Løft håndvægtene med håndfladerne fremad.',
        'Sænk dem roligt ned i strækket.',
      ],
      cue: 'Lad albuerne pege mod gulvet hele tiden.',
    },
    band_biceps_curl: {
      desc: 'Let i bunden og hård i toppen. Det passer til lange sæt på rejsen eller til albuer, der trænger til en rolig uge.',
      steps: [
        'Stå på midten af en elastik uden skader med en ende i hver hånd.',
        'Før hænderne op til skuldrene.',
        'Sænk langsomt. Stå bredere, hvis du vil have mere modstand.',
      ],
      cue: 'Lad aldrig elastikken rykke armene ned.',
    },
    dumbbell_hammer_curl: {
      desc: 'Flytter arbejdet til musklen under biceps og til oversiden af underarmen. Det gør armen tykkere.',
      steps: [
        'Hold håndvægtene med håndfladerne mod lårene.',
        'Løft dem til skuldrene uden at dreje hænderne.',
        'Sænk dem helt ned, samtidig eller én ad gangen.',
      ],
      cue: 'Hold håndleddene stive, som når du bruger en hammer.',
    },
    plate_hammer_curl: {
      desc: 'Når du holder en skive i siderne, får du tommelfingrene opad helt uden håndvægte, og fingrene kommer også på arbejde.',
      steps: [
        'Grib om en skive på begge sider, og lad den hænge foran lårene.',
        'Bøj albuerne, til skivens øverste kant nærmer sig hagen.',
        'Sænk den til strakte arme.',
      ],
      cue: 'Klem hårdt om skivens kant hele vejen.',
    },
    ez_preacher_curl: {
      desc: 'Puden lægger det hårdeste punkt tæt på bunden, hvor armen næsten er strakt. Her betaler tålmodighed sig mere end vægt.',
      steps: [
        'Indstil sædet, så pudens øverste kant sidder oppe i armhulerne.',
        'Sænk stangen langsomt, til armene er næsten strakte.',
        'Løft den igen, og stop, før underarmene er lodrette.',
      ],
      cue: 'Brems, når armene strækkes, og gyng aldrig i bunden.',
    },
    lever_preacher_curl: {
      desc: 'Maskinen holder modstanden helt til toppen, og du har ingen stang at redde, når den sidste rep går i stå.',
      steps: [
        'Læg albuerne ud for maskinens drejepunkt.',
        'Træk håndtagene mod skuldrene.',
        'Lad dem gå langsomt ned igen, til armene er næsten strakte.',
      ],
      cue: 'Bliv siddende, og hold albuerne nede i puden.',
    },
    dumbbell_concentration_curl: {
      desc: 'Dit eget lår er puden, og én arm får al din opmærksomhed.',
      steps: [
        'Sid med spredte knæ, og støt bagsiden af den ene overarm mod indersiden af låret.',
        'Løft håndvægten mod skulderen.',
        'Sænk til strakt arm, og skift side efter sættet.',
      ],
      cue: 'Drej lillefingeren opad i toppen.',
    },
    barbell_reverse_curl: {
      desc: 'Med håndfladerne nedad får biceps dårlige vilkår, og underarmen må tage over. Regn med cirka to tredjedele af din vægt i en almindelig curl.',
      steps: [
        'Hold stangen i overhåndsgreb i skulderbredde.',
        'Løft den til brystet med albuerne ind til siden.',
        'Sænk den langsomt.',
      ],
      cue: 'Lad ikke stangen bøje håndleddene nedad.',
    },
    dumbbell_wrist_curl: {
      desc: 'Bygger den kødfulde inderside af underarmen. Bevægelsen er kort, så der skal mange reps til.',
      steps: [
        'Sid med underarmene på lårene, håndfladerne opad og hænderne ud over knæene.',
        'Lad håndvægtene bøje håndleddene ned mod gulvet.',
        'Bøj håndleddene op, så højt du kan.',
      ],
      cue: 'Hold underarmene limet til lårene.',
    },
    barbell_wrist_curl: {
      desc: 'Når stangen ruller ud i fingrene, træner du også grebet oven i håndleddene.',
      steps: [
        'Sid med underarmene på lårene og stangen i underhåndsgreb.',
        'Sænk den, og lad den rulle ud mod fingerspidserne.',
        'Luk hænderne, og bøj så håndleddene op.',
      ],
      cue: 'Åbn kun fingrene så langt, som du har kontrol over.',
    },
    dumbbell_wrist_extension: {
      desc: 'Styrker oversiden af underarmen, der holder håndleddet stabilt, hver gang du griber om noget. Der skal meget lidt vægt til.',
      steps: [
        'Sid med en håndvægt i hver hånd og underarmene på lårene, håndfladerne nedad og hænderne ud over knæene.',
        'Løft knoerne op mod loftet.',
        'Brug tre sekunder på at sænke dem.',
      ],
      cue: 'Hold løst om håndtaget, og lad håndleddet gøre arbejdet.',
    },
    bodyweight_dead_hang: {
      desc: 'Bare det at holde fast bygger greb til pull-ups og dødløft og giver skuldrene et langt stræk.',
      steps: [
        'Træd op på noget, og tag stangen i overhåndsgreb med tommelfingrene rundt om.',
        'Læg lidt efter lidt vægten over på hænderne, og træk vejret roligt.',
        'Træd ned, før fingrene åbner sig af sig selv.',
      ],
      cue: 'Klem om stangen i stedet for bare at hænge i fingrene.',
    },
    cable_triceps_pushdown: {
      desc: 'Triceps udgør det meste af overarmen, og det her er den mest ligetil måde at belaste den på.',
      steps: [
        'Tag stangen i den høje trisse, og hold albuerne ind til siden.',
        'Pres den ned, til armene er helt strakte.',
        'Lad den gå op til brysthøjde, og hold overarmene i ro.',
      ],
      cue: 'Kun underarmene bevæger sig.',
    },
    cable_rope_triceps_pushdown: {
      desc: 'Med reb kan hænderne komme ned ved siden af lårene, så armene strækkes helt. Vægten er lidt lavere end med stang.',
      steps: [
        'Hold rebet lige over knuderne, og læn dig lidt frem.',
        'Stræk armene, og før hænderne fra hinanden i bunden.',
        'Saml dem igen på vejen op.',
      ],
      cue: 'Hold et øjeblik, når armene er helt strakte.',
    },
    dumbbell_overhead_triceps_extension: {
      desc: 'Med armene løftet strækkes det lange hoved af triceps. Det er den del, som pres gør mindst for.',
      steps: [
        'Tjek, at skiverne sidder fast, hold begge hænder under den ene ende af håndvægten, og pres den op over hovedet.',
        'Bøj albuerne, så den sænkes ned bag nakken.',
        'Stræk armene uden at svaje i ryggen.',
      ],
      cue: 'Lad albuerne pege frem og op.',
    },
    cable_overhead_triceps_extension: {
      desc: 'Jævn modstand i det dybeste stræk og intet tungt, der hænger over hovedet.',
      steps: [
        'Tag rebet i skulderhøjde, vend ryggen til kabeltårnet, og før rebet om bag nakken.',
        'Gå frem, så du står med den ene fod foran den anden, og læn dig væk fra tårnet.',
        'Stræk armene frem forbi panden, og lad dem så bøje helt igen.',
      ],
      cue: 'Hold overarmene ved siden af ørerne.',
    },
    plate_overhead_triceps_extension: {
      desc: 'En skive ligger fladt bag hovedet og giver en behagelig afstand mellem hænderne.',
      steps: [
        'Hold skiven i begge sider, og løft den over hovedet.',
        'Sænk den bag hovedet, så langt det føles godt i albuerne.',
        'Pres den op igen til strakte arme.',
      ],
      cue: 'Spænd i maven, før du sænker skiven.',
    },
    ez_skull_crusher: {
      desc: 'Tung tricepstræning, der giver styrke i toppen af bænkpresset. Trods navnet skal stangen bag hovedet, ikke ned mod panden.',
      steps: [
        'Sæt låse på, læg dig på en bænk, og hold stangen over skuldrene med hænderne i de inderste knæk.',
        'Vip armene lidt bagud, og bøj albuerne, til stangen er forbi issen.',
        'Stræk armene igen, og slut sættet, mens du stadig har én rep tilbage.',
      ],
      cue: 'Hold albuerne i skulderbredde.',
    },
    dumbbell_skull_crusher: {
      desc: 'Vægtene går ned ved siden af hovedet og kan lægges fra når som helst, så det her er den sikreste variant at lære øvelsen med.',
      steps: [
        'Lig på gulvet med håndvægtene over skuldrene og håndfladerne mod hinanden.',
        'Bøj albuerne, til vægtene er ved siden af ørerne.',
        'Stræk armene igen.',
      ],
      cue: 'Frys overarmene, og bøj kun i albuerne.',
    },
    barbell_skull_crusher: {
      desc: 'På gulvet med en lige stang slutter hver rep et sted, hvor du trygt kan lægge vægten fra dig. Selv en tom stang er tung her, så begynd med en let en.',
      steps: [
        'Sæt låse på, og sid med stangen på lårene i et greb i skulderbredde. Læg dig så tilbage, og pres den op over skuldrene.',
        'Bøj albuerne, og sænk den til gulvet bag hovedet.',
        'Stræk armene efter det korte stop, og slut sættet, mens du stadig har én rep tilbage.',
      ],
      cue: 'Sigt forbi hovedet med stangen, aldrig mod ansigtet.',
    },
    dumbbell_triceps_kickback: {
      desc: 'Det hårde ligger i de sidste få grader. Derfor er en let håndvægt og en rigtig pause hele pointen.',
      steps: [
        'Støt dig på den ene hånd med vandret ryg, og løft den anden albue op til siden af kroppen.',
        'Stræk den arm bagud, og hold.',
        'Bøj tilbage til en ret vinkel, og skift arm efter sættet.',
      ],
      cue: 'Lad ikke albuen synke, når du bliver træt.',
    },
    bodyweight_bench_dip: {
      desc: 'Tricepstræning på en bænk, et trappetrin eller en stol, der står op ad en væg. Gå ikke dybt, for det er hårdt for forsiden af skuldrene.',
      steps: [
        'Grib om kanten ved siden af hoften, og glid ud foran den med bøjede knæ.',
        'Sænk dig, til albuerne nærmer sig en ret vinkel.',
        'Pres dig op med hænderne, ikke med fødderne.',
      ],
      cue: 'Lad ryggen strejfe kanten hele vejen.',
    },
  },
}
