/*
 * Provides the Danish wording for the legs area, covering calves, hip hinges, glutes, knee
 * extension and flexion, lunges and squats. It is plain constant data: one sentence per movement
 * family, then a description, ordered steps and a cue per exercise. The family sentences are
 * worded to separate close neighbours, for example calf raises with straight knees from seated
 * ones with bent knees, and a lunge that takes a step from a split squat where the feet stay put.
 * Changing one of such a pair can blur the contrast that the other depends on.
 */
import type { AreaTexts } from '../language-source'

/**
 * Similar keys name different exercises: lever_leg_press moves a seat and weight stack,
 * leverage_leg_press a sloping sled with a lock, so check the full prefix before editing. Machine
 * steps keep a strict order, with the lock engaged before the feet leave the sled or the hip belt
 * comes off. In barbell_squat the safety arms set in step one are what the last step relies on for
 * a failed rep. Some entries borrow from others: barbell_reverse_lunge unracks "som til squat".
 * Counting is per leg in lunges, so twenty steps of dumbbell_walking_lunge count as ten.
 */
export const legs: AreaTexts<'legs'> = {
  families: {
    'calf-raise': 'Du hæver dig op på tæerne med strakte knæ.',
    'seated-calf-raise': 'Du løfter hælene med bøjede knæ og træner den dybe lægmuskel.',
    deadlift: 'Du løfter en vægt fra gulvet, til du står oprejst.',
    'romanian-deadlift': 'Du bøjer i hoften fra stående med næsten strakte knæ og træner baglårene.',
    'hip-thrust': 'Du presser hoften op mod en vægt med øvre ryg støttet på en bænk eller et ryglæn.',
    'glute-bridge': 'Du ligger på gulvet og løfter hoften.',
    'glute-kickback': 'Du fører det ene ben bagud fra hoften.',
    'hip-abduction': 'Du fører benene fra hinanden og træner ydersiden af hoften.',
    'leg-extension': 'Du strækker knæene mod modstand.',
    'leg-curl': 'Du bøjer knæene mod modstand.',
    lunge: 'Du tager et langt skridt, sænker dig ned og rejser dig på ét ben ad gangen.',
    'split-squat': 'Du laver squat med den ene fod foran den anden uden at flytte fødderne.',
    squat: 'Du sætter dig ned mellem fødderne og rejser dig igen.',
    'leg-press': 'Du presser en plade væk med benene, mens ryggen er støttet.',
  },
  exercises: {
    lever_calf_raise: {
      desc: 'Med strakte knæ arbejder den store, synlige lægmuskel, og maskinen lader dig belaste den så tungt, som den har brug for.',
      steps: [
        'Stå under puderne med fodballerne på kanten.',
        'Sænk hælene, og bliv dernede i to sekunder.',
        'Hæv dig, så højt du kan.',
      ],
      cue: 'Det er pausen i strækket, der gør forskellen.',
    },
    dumbbell_calf_raise: {
      desc: 'Den ene hånd bærer vægten, og den anden holder fast, så balancen aldrig stopper sættet for tidligt.',
      steps: [
        'Stå på et trin med hælene ud over kanten, en håndvægt i den ene hånd og den anden på en støtte.',
        'Sænk hælene, til de er lavere end trinnet.',
        'Pres dig op på tæerne.',
      ],
      cue: 'Pres gennem storetæerne.',
    },
    bodyweight_calf_raise: {
      desc: 'Holder lægge og akillessener klar til at gå og løbe og kræver ikke mere end et trappetrin.',
      steps: [
        'Stå på gulvet eller på kanten af et trappetrin, og hold let fast.',
        'Løft hælene, så højt de kan komme.',
        'Sænk langsomt, og stop helt, før du tager næste rep.',
      ],
      cue: 'Løft med musklen i stedet for at fjedre i senen.',
    },
    leverage_seated_calf_raise: {
      desc: 'Når knæet er bøjet, slapper den store lægmuskel af, og soleus, løbets arbejdshest, står alene med opgaven.',
      steps: [
        'Læg puden tæt ned over den nederste del af lårene, løft hælene, og løsn låsen.',
        'Sænk hælene til fuldt stræk.',
        'Pres helt op, og sæt låsen i efter den sidste rep.',
      ],
      cue: 'Hjælp ikke til ved at trække i håndtagene.',
    },
    dumbbell_seated_calf_raise: {
      desc: 'En stol, en tyk bog og to håndvægte bliver til en ganske god lægmaskine.',
      steps: [
        'Sid med fodballerne på en lav klods, og stil en håndvægt på højkant på hvert lår tæt på knæet.',
        'Sænk hælene mod gulvet.',
        'Løft dem helt op, og hold i et sekund.',
      ],
      cue: 'Hold anklerne lige under knæene.',
    },
    plate_seated_calf_raise: {
      desc: 'En skive ligger stabilt hen over knæene. Den er let for læggene, så gå langsomt, og tag mange.',
      steps: [
        'Sid med forfødderne på én skive, og hold en anden fladt på knæene.',
        'Skub knæene op ved at gå op på tæerne.',
        'Sænk, til hælene rører gulvet.',
      ],
      cue: 'Tæl til to både oppe og nede.',
    },
    bodyweight_single_leg_calf_raise: {
      desc: 'Hele din vægt på én læg er rigtig styrketræning. Tyve langsomme reps på hver side er et godt mål.',
      steps: [
        'Stå på én fod på kanten af et trin, og hold i gelænderet.',
        'Sænk hælen, og hæv dig så højt, som du kan, med strakt knæ.',
        'Begynd med det svageste ben, og tag lige så mange på det andet.',
      ],
      cue: 'Slut sættet, når du ikke længere kommer helt op.',
    },
    bodyweight_tibialis_raise: {
      desc: 'Styrker forsiden af underbenet, der sætter foden blødt ned ved hvert skridt og på vej ned ad bakken.',
      steps: [
        'Læn ryggen mod en væg med strakte ben og hælene en fodlængde ude på gulvet.',
        'Træk tæerne op mod skinnebenene.',
        'Sænk dem lydløst. Flyt fødderne længere ud, når det skal være hårdere.',
      ],
      cue: 'Lad ikke fødderne klaske ned i gulvet.',
    },
    barbell_deadlift: {
      desc: 'Det tungeste løft, de fleste nogensinde laver. Du lærer at løfte rigtigt og træner hele kroppens bagside.',
      steps: [
        'Brug skiver i fuld størrelse, eller læg stangen på klodser i samme højde.',
        'Stå i hoftebredde med stangen hen over midten af fødderne.',
        'Bøj i hoften, grib lige uden for benene, og før skinnebenene frem til stangen.',
        'Ret ryggen ud, ånd ind, og tag slækket ud af stangen.',
        'Pres gulvet væk, og rejs dig helt op uden at læne dig bagud.',
        'Skub hoften bagud, når du sænker stangen, og gør dig klar på ny før næste rep.',
      ],
      cue: 'Hold stangen helt ind til benene hele vejen.',
    },
    barbell_sumo_deadlift: {
      desc: 'En bred fodstilling gør løftet kortere og overkroppen mere oprejst. Ryggen får lidt mindre at lave, lår og hofte lidt mere.',
      steps: [
        'Stå bredt med tæerne drejet ud og lodrette skinneben ved stangen.',
        'Grib mellem knæene, ret ryggen ud, spænd op, og pres hoften tæt ind til stangen.',
        'Byg trykket tålmodigt op, til stangen slipper gulvet, og rejs dig så.',
        'Sænk den langs benene.',
      ],
      cue: 'Pres gulvet fra hinanden med fødderne.',
    },
    hex_deadlift: {
      desc: 'Du står inde i vægten i stedet for bag den. Derfor er det her det tunge dødløft, du lærer hurtigst.',
      steps: [
        'Stil dig midt i rammen, og grib midt på hvert håndtag.',
        'Sænk hoften, løft brystet, og spænd op.',
        'Rejs dig ved at presse fødderne i gulvet, og sæt stangen ned på samme måde.',
      ],
      cue: 'Hold armene lange som reb.',
    },
    kettlebell_deadlift: {
      desc: 'Et let og højt håndtag mellem fødderne er det bedste sted at lære at løfte med hoften.',
      steps: [
        'Stå med kettlebellen mellem anklerne.',
        'Skub hoften bagud med ret ryg, til begge hænder når håndtaget.',
        'Rejs dig, og sæt den tilbage på præcis samme sted.',
      ],
      cue: 'Hoften går bagud, før den går ned.',
    },
    barbell_romanian_deadlift: {
      desc: 'Belaster baglårene i fuld længde, hvor de vokser bedst. Tag det roligt første gang, for ømheden kommer to dage senere.',
      steps: [
        'Stå rank med stangen mod lårene og let bøjede knæ.',
        'Skub hoften bagud, og lad stangen glide ned langs benene med ret ryg.',
        'Vend, når strækket stopper hoften. Det er som regel lige under knæet.',
        'Før hoften frem, til du står oprejst.',
      ],
      cue: 'Prøv at nå væggen bag dig med bagdelen.',
    },
    dumbbell_romanian_deadlift: {
      desc: 'Den vigtigste øvelse til baglårene, når du træner med håndvægte, og let nok til at øve hoftebøjningen i ro og mag.',
      steps: [
        'Hold håndvægtene foran lårene med let bøjede knæ.',
        'Skub hoften bagud med ret ryg, til bagsiden af benene er stram.',
        'Spænd ballerne, og rejs dig op.',
      ],
      cue: 'Lad håndvægtene stryge ned langs benene.',
    },
    bodyweight_single_leg_romanian_deadlift: {
      desc: 'På ét ben er overkroppen vægt nok, og hoften lærer samtidig at holde dig i vater.',
      steps: [
        'Stå på ét let bøjet ben, gerne med en finger mod væggen.',
        'Vip frem, mens det frie ben strækkes bagud på linje med ryggen.',
        'Rejs dig op igen, og skift ben efter sættet.',
      ],
      cue: 'Lad tæerne på den løftede fod pege mod gulvet.',
    },
    barbell_good_morning: {
      desc: 'Et buk med stangen på ryggen. Den lange vægtarm gør selv en let vægt krævende for både baglår og ryg.',
      steps: [
        'Indstil sikkerhedsarmene, og træk stangen godt ind mod den øvre del af ryggen.',
        'Spænd op, bøj let i knæene, og skub hoften bagud.',
        'Stop, før ryggen begynder at krumme, og rejs dig igen.',
      ],
      cue: 'Når hoften ikke kommer længere bagud, er du dybt nok nede.',
    },
    bodyweight_back_extension: {
      desc: 'Giver en udholdende lænd og en stærk hofte, uden at en stang trykker på rygsøjlen.',
      steps: [
        'Indstil puden, så den er lige under hoftekammene, og sæt hælene fast.',
        'Kryds armene foran brystet, og bøj dig frem fra hoften.',
        'Løft dig, til kroppen er strakt, og ikke længere.',
      ],
      cue: 'Pres hoften ned i puden for at komme op.',
    },
    cable_pull_through: {
      desc: 'Kablet trækker hoften bagud, så det næsten lærer dig hoftebøjningen af sig selv.',
      steps: [
        'Stå med ryggen til en lav trisse, hold rebet mellem benene, og gå to skridt frem.',
        'Lad det trække hænderne ind mellem benene, mens hoften går bagud.',
        'Rejs dig ved at skubbe hoften frem.',
      ],
      cue: 'Armene skal kun holde fast.',
    },
    barbell_hip_thrust: {
      desc: 'Hårdest i toppen, hvor ballerne får en pause i squat og dødløft. Derfor supplerer den begge dele.',
      steps: [
        'Sid med skulderbladene mod en bænk, der ikke kan skride, og rul en polstret stang ind over hoften.',
        'Sæt fødderne, så skinnebenene er lodrette, når du er i toppen.',
        'Løft hoften, til overkroppen er vandret, hold en kort pause, og sænk.',
      ],
      cue: 'Hold hagen inde, og slut med ballerne, ikke med ryggen.',
    },
    dumbbell_hip_thrust: {
      desc: 'Klar på få sekunder og god til længere sæt med et hold i toppen.',
      steps: [
        'Læn øvre ryg mod en bænk, og hold en håndvægt på tværs over hoften.',
        'Pres gennem hælene, til knæ, hofte og skuldre er på linje.',
        'Hold i to sekunder, før du sænker hoften.',
      ],
      cue: 'Vip halebenet ind under dig i toppen.',
    },
    leverage_hip_thrust: {
      desc: 'Et bælte og et ryglæn, der vipper med, giver dig tunge hip thrusts uden en stang, der skal rulles på plads.',
      steps: [
        'Spænd bæltet stramt hen over hoften, og sæt fødderne solidt på pladen.',
        'Løft, løsn låsen, og sænk hoften.',
        'Pres op til vandret hver gang, og sæt låsen i, før du spænder bæltet af.',
      ],
      cue: 'Hold knæene over fødderne, når du presser.',
    },
    bodyweight_glute_bridge: {
      desc: 'En skånsom måde at finde og styrke ballerne på, som næsten alle rygge kan tåle.',
      steps: [
        'Lig med bøjede knæ og hælene en håndslængde fra bagdelen.',
        'Pres lænden mod gulvet, og løft hoften, til den er på linje med lårene.',
        'Spænd ballerne, og sænk langsomt.',
      ],
      cue: 'Får du krampe i baglårene, så flyt fødderne tættere på.',
    },
    bodyweight_single_leg_glute_bridge: {
      desc: 'Fordobler belastningen uden udstyr og viser med det samme, om den ene side er svagere.',
      steps: [
        'Lig som til en glute bridge, og træk det ene knæ op mod brystet.',
        'Pres hoften op gennem den anden hæl.',
        'Sænk med kontrol, og skift ben efter sættet.',
      ],
      cue: 'Hold begge hoftekamme i samme højde.',
    },
    cable_glute_kickback: {
      desc: 'Giver ballerne mere at lave sidst på en bendag uden at trætte lårene yderligere.',
      steps: [
        'Spænd det lave kabel om anklen, hold fast i tårnet, og læn dig frem.',
        'Før benet bagud, til det er på linje med overkroppen.',
        'Lad knæet komme frem igen, og flyt stroppen til det andet ben efter sættet.',
      ],
      cue: 'Stop benet, før du begynder at svaje i ryggen.',
    },
    bodyweight_glute_kickback: {
      desc: 'Let nok til enhver dag og god øvelse i at bevæge hoften, mens ryggen er i ro.',
      steps: [
        'Stå på alle fire, og spænd i maven.',
        'Pres den ene fodsål op mod loftet med bøjet knæ.',
        'Hold, når låret er vandret, og sænk. Tag den anden side bagefter.',
      ],
      cue: 'Forestil dig, at du balancerer et glas på lænden.',
    },
    lever_hip_abduction: {
      desc: 'Træner den øvre, ydre del af ballerne, der holder bækkenet i vater ved hvert skridt.',
      steps: [
        'Sid med puderne mod ydersiden af knæene.',
        'Pres benene så langt fra hinanden, som de kan komme.',
        'Saml dem langsomt, men vend, før vægtene lander.',
      ],
      cue: 'Pres med knæene, ikke med fødderne.',
    },
    bodyweight_side_lying_hip_abduction: {
      desc: 'Løberens faste øvelse til siden af hoften. Den er hårdere, end den ser ud, når benet holdes bag kroppen.',
      steps: [
        'Lig på siden med det nederste knæ bøjet og det øverste ben strakt.',
        'Løft det øverste ben op og lidt bagud med hælen først.',
        'Sænk det langsomt, og vend dig om efter sættet.',
      ],
      cue: 'Lad ikke bækkenet rulle bagud.',
    },
    lever_hip_adduction: {
      desc: 'Inderlåret er en stor muskelgruppe, og styrken dér betaler sig i dybe squats og hurtige retningsskift.',
      steps: [
        'Åbn puderne til et let stræk, ikke mere.',
        'Klem knæene sammen, til puderne mødes.',
        'Lad dem gå langsomt fra hinanden, og saml puderne, før du stiger ud.',
      ],
      cue: 'Brems i god tid, før benene er længst fra hinanden.',
    },
    lever_leg_extension: {
      desc: 'Rammer musklen midt ned ad låret. Squat træner den næsten ikke, fordi den også går hen over hoften.',
      steps: [
        'Sid med knæene ud for maskinens drejepunkt, og sæt rullen lige over anklerne.',
        'Stræk benene helt, og hold et øjeblik.',
        'Sænk så langt, som maskinen tillader, uden at hvile.',
      ],
      cue: 'Træk dig ned i sædet med håndtagene.',
    },
    bodyweight_kneeling_leg_extension: {
      desc: 'Når du læner dig bagud fra knæene, træner du forsiden af lårene uden maskine. Læn dig kun lidt til at begynde med.',
      steps: [
        'Stå oprejst på knæ på en pude, og spænd ballerne.',
        'Læn dig bagud i én lige linje, kun så langt det føles godt i knæene.',
        'Pres skinnebenene ned i gulvet for at komme op igen.',
      ],
      cue: 'Bøj i knæene, aldrig i hoften.',
    },
    bodyweight_supported_sissy_squat: {
      desc: 'Med strakt hofte er det kun knæene, der bøjer, og forsiden af lårene, der løfter. Hånden tager så meget af vægten, som du har brug for.',
      steps: [
        'Hold fast i en stolpe eller en dørkarm, og gå op på fodballerne.',
        'Lad knæene gå fremad, mens du læner dig bagud, kun et lille stykke i starten.',
        'Stræk knæene, til du står igen, og hjælp til med hånden, hvis det er nødvendigt.',
      ],
      cue: 'Hold én lige linje fra knæ til skuldre.',
    },
    lever_seated_leg_curl: {
      desc: 'Når du sidder, er baglårene strakt hen over hoften, mens de bøjer knæet. Den kombination bygger dem særligt godt.',
      steps: [
        'Sid med knæene ud for maskinens drejepunkt, og lås puden ned over lårene.',
        'Træk hælene ind under sædet.',
        'Lad benene strække sig langsomt igen.',
      ],
      cue: 'Læn dig lidt frem, så strækket bliver dybere.',
    },
    lever_lying_leg_curl: {
      desc: 'På maven kan du spænde baglårene allermest. Her bøjer de knæet, og det får de ikke trænet i dødløft.',
      steps: [
        'Lig på maven med knæskallerne lige ud over bænkens kant og rullen lige over hælene.',
        'Træk den mod bagdelen.',
        'Sænk, til knæene er næsten strakte.',
      ],
      cue: 'Hold hoften presset ned i bænken.',
    },
    bodyweight_sliding_leg_curl: {
      desc: 'Et håndklæde på et glat gulv erstatter maskinen. Tag kun vejen ud, indtil du også kan trække dig ind igen.',
      steps: [
        'Lig på ryggen med bøjede knæ og hælene på et håndklæde, og løft hoften.',
        'Lad fødderne glide væk fra dig, til benene er næsten strakte.',
        'Træk hælene ind igen, om muligt med hoften løftet.',
      ],
      cue: 'Brug tre sekunder på vejen ud.',
    },
    bodyweight_nordic_curl: {
      desc: 'En meget hård bremseøvelse, som sprintere og fodboldspillere bruger til at beskytte baglårene. Tre til fem reps er et sæt.',
      steps: [
        'Stå på knæ på noget blødt, mens en makker eller noget, der ikke kan rokke sig, holder dine ankler.',
        'Fald fremad, så langsomt du kan, med strakt hofte.',
        'Tag fra med hænderne, og skub dig op igen.',
      ],
      cue: 'Kæmp imod faldet, så længe du kan.',
    },
    bodyweight_hamstring_bridge: {
      desc: 'Med hælene langt væk og næsten strakte knæ flytter arbejdet sig fra ballerne til bagsiden af lårene.',
      steps: [
        'Lig på ryggen med hælene på en sofa eller en stabil stol og let bøjede knæ.',
        'Pres hælene ned, og løft hoften, til du er strakt fra skuldre til knæ.',
        'Sænk langsomt, og gå over til ét ben, når du let kan tage tyve.',
      ],
      cue: 'Træk hælene ned og ind mod dig uden at flytte dem.',
    },
    dumbbell_reverse_lunge: {
      desc: 'Når du træder bagud, bliver den arbejdende fod stående. Det er mere stabilt og mildere mod knæet end at træde frem.',
      steps: [
        'Stå med en håndvægt i hver hånd, og tag et langt skridt bagud.',
        'Sænk det bageste knæ til lige over gulvet.',
        'Træk dig op med det forreste ben, og tæl reps for hver side.',
      ],
      cue: 'Hold det meste af vægten på den forreste fod.',
    },
    bodyweight_lunge: {
      desc: 'Lærer hvert ben at bremse og sætte af, som det skal på trapper, på bakker og i al slags sport.',
      steps: [
        'Tag et langt skridt frem, og land blødt på hælen.',
        'Bøj begge knæ, til det bageste næsten rører gulvet.',
        'Skub dig tilbage til stående, og tag lige så mange på det andet ben.',
      ],
      cue: 'Gå som på to skinner, ikke på line.',
    },
    dumbbell_walking_lunge: {
      desc: 'Det ene lange skridt efter det andet uden pause, lige så hårdt for pusten som for ballerne.',
      steps: [
        'Find et frit stykke gulv, og lad håndvægtene hænge.',
        'Tag et langt skridt frem, og sænk dig, til det bageste knæ er lige over gulvet.',
        'Rejs dig direkte op i det næste skridt, og tæl skridtene på det ene ben.',
      ],
      cue: 'Find balancen, før du sænker dig.',
    },
    barbell_reverse_lunge: {
      desc: 'Med vægten på ryggen er det ikke længere grebet, der sætter grænsen for, hvor tungt ét ben kan trænes.',
      steps: [
        'Løft stangen ud af stativet som til squat, og sørg for god plads bag dig.',
        'Træd bagud, og sænk knæet med kontrol.',
        'Pres gennem den forreste fod, stå helt oprejst før næste rep, og tag lige så mange på det andet ben.',
      ],
      cue: 'Hold stangen i vater hele vejen.',
    },
    bodyweight_split_squat: {
      desc: 'Den letteste vej ind i træning på ét ben, fordi du ikke skal tage noget skridt. En hånd på væggen er tilladt.',
      steps: [
        'Stå i et langt skridt med den bageste hæl løftet.',
        'Sænk det bageste knæ lige ned mod gulvet.',
        'Rejs dig gennem den forreste fod, og gør sættet færdigt, før du skifter ben.',
      ],
      cue: 'Bevæg dig som en elevator, ikke som en rulletrappe.',
    },
    dumbbell_bulgarian_split_squat: {
      desc: 'Med den bageste fod højt ligger næsten det hele på det forreste ben, så moderate håndvægte kan måle sig med en tung squat.',
      steps: [
        'Stå et langt skridt foran en bænk med ryggen til den, og læg vristen af den ene fod på den.',
        'Sænk dig ned og lidt bagud, til det forreste lår er vandret.',
        'Pres dig op, og få pusten lidt igen, før du tager det andet ben.',
      ],
      cue: 'Det bageste ben er der kun for balancens skyld.',
    },
    dumbbell_step_up: {
      desc: 'Styrke, du mærker på hver eneste trappe og bakke. En højere kasse flytter arbejdet mod ballerne.',
      steps: [
        'Hold en håndvægt i hver hånd, og sæt hele foten på en stabil kasse, der højst er i knæhøjde.',
        'Læn dig ind over foden, og rejs dig på det ben.',
        'Sænk dig langsomt, og tag alle reps, før du skifter.',
      ],
      cue: 'Sæt ikke af med den fod, der står på gulvet.',
    },
    bodyweight_side_lunge: {
      desc: 'Sender for en gangs skyld benene til siden og styrker det ene lår, mens indersiden af det andet strækkes.',
      steps: [
        'Tag et bredt skridt til siden med begge fødder pegende fremad.',
        'Sæt dig bagud over den fod, mens det andet ben er strakt.',
        'Skub dig tilbage til midten, og gentag til den anden side.',
      ],
      cue: 'Hold begge fodsåler fladt mod gulvet.',
    },
    barbell_squat: {
      desc: 'Fundamentet for styrke i benene. Lår og hofte flytter vægten, mens hele overkroppen holder den i ro.',
      steps: [
        'Sæt krogene i brysthøjde og sikkerhedsarmene lige under din dybeste stilling.',
        'Læg stangen på den øvre del af ryggen, rejs dig, gå bagud, og sæt fødderne i cirka skulderbredde.',
        'Ånd ind, spænd op, og bøj hofte og knæ samtidig med knæene i samme retning som tæerne.',
        'Gå så dybt, som du kan, med hælene i gulvet og stram ryg.',
        'Pres dig op, og pust ud tæt på toppen.',
        'Gå helt ind til stativet med stangen, før du sænker den ned i krogene. Går en rep i stå, sætter du dig ned, til sikkerhedsarmene tager stangen.',
      ],
      cue: 'Hold stangen over midten af fødderne.',
    },
    dumbbell_goblet_squat: {
      desc: 'Vægten foran kroppen virker som modvægt, så de fleste finder en dyb og oprejst squat i første forsøg.',
      steps: [
        'Hold en håndvægt lodret ind mod brystet med hænderne under den øverste ende, og drej tæerne lidt ud.',
        'Sæt dig ned, til albuerne er mellem knæene.',
        'Rejs dig med tryk på hele foden.',
      ],
      cue: 'Slip aldrig kontakten mellem håndvægten og brystet.',
    },
    bodyweight_squat: {
      desc: 'Her begynder enhver squat. Når du let kan tage tyve, så gå langsommere ned eller hold en pause i bunden.',
      steps: [
        'Stå i cirka skulderbredde, og stræk armene frem.',
        'Sænk hoften så langt, som du kan, med hælene i gulvet.',
        'Rejs dig, til hofte og knæ er strakte.',
      ],
      cue: 'Lad knæene gå den vej, tæerne peger.',
    },
    smith_squat: {
      desc: 'Med en styret stang at læne dig mod kan du holde dig oprejst og lægge arbejdet på lårene.',
      steps: [
        'Indstil stoppene, læg stangen på ryggen, og sæt fødderne lidt foran den.',
        'Drej den fri af krogene, og gå ned i squat, til lårene mindst er vandrette.',
        'Rejs dig, og hægt stangen på igen efter den sidste rep.',
      ],
      cue: 'Hold hoften under stangen.',
    },
    kettlebell_goblet_squat: {
      desc: 'Når du holder om siderne af håndtaget, ligger en kettlebell godt under hagen, og øvre ryg arbejder sammen med benene.',
      steps: [
        'Løft kettlebellen op til brystbenet med en hånd på hver side af håndtaget.',
        'Sænk dig ned mellem hælene, og hold pause i ét åndedrag.',
        'Rejs dig, uden at brystet falder frem.',
      ],
      cue: 'Peg lige ned med albuerne.',
    },
    barbell_front_squat: {
      desc: 'Med stangen foran skal du holde overkroppen oprejst, så lår og øvre ryg får mere at lave med mindre vægt.',
      steps: [
        'Indstil sikkerhedsarmene, og læg stangen foran på skuldrene med fingerspidserne under den eller armene over kors.',
        'Løft albuerne, gå bagud, og spænd op.',
        'Sæt dig lige ned, og lad knæene gå fremad.',
        'Rejs dig med brystet først.',
      ],
      cue: 'Hold albuerne højt, især på vejen op.',
    },
    lever_leg_press: {
      desc: 'Her kan du træne benene hårdt fra første dag uden at skulle lære balancen og uden vægt på skuldrene.',
      steps: [
        'Flyt sædet frem, til knæene er bøjet mere end 90 grader, og sæt fødderne i skulderbredde.',
        'Pres, til benene er næsten strakte.',
        'Gå langsomt tilbage, og vend, lige før vægtene lander.',
      ],
      cue: 'Hold hælene presset mod pladen.',
    },
    leverage_leg_press: {
      desc: 'Den skrå slæde kan tage mere vægt end nogen anden benøvelse, men det er dybden, der giver resultater.',
      steps: [
        'Indstil sikkerhedsstoppet, sæt dig godt ned i sædet, og sæt fødderne midt på pladen.',
        'Pres slæden op, løsn låsen, og sænk, til hoften er lige ved at løfte sig.',
        'Pres op uden at smække knæene i lås.',
        'Lås slæden, før du fjerner fødderne.',
      ],
      cue: 'Lad lænden blive mod ryglænet hele vejen.',
    },
    leverage_hack_squat: {
      desc: 'Få øvelser bøjer knæene så meget under så stabil en belastning. Slæden er tung i sig selv, så prøv den tom først.',
      steps: [
        'Stil dig under skulderpuderne med ryggen fladt mod slæden, og indstil stoppet.',
        'Pres dig op, løsn låsen, og glid så langt ned, som du kan, med hælene på pladen.',
        'Pres dig op igen, og sæt låsen i, når du er færdig.',
      ],
      cue: 'Lad knæene gå forbi tæerne, mens hælene bliver på pladen.',
    },
    bodyweight_wall_sit: {
      desc: 'Giver udholdende lår uden nogen bevægelse i knæene.',
      steps: [
        'Læn dig mod en væg, og gå frem med fødderne på et gulv, der ikke er glat.',
        'Glid ned, til lårene er vandrette, eller stop højere oppe, hvis det er nok.',
        'Hold, mens du trækker vejret jævnt, og glid så op igen.',
      ],
      cue: 'Hold hænderne væk fra lårene.',
    },
  },
}
