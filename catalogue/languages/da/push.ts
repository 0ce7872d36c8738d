/*
 * Supplies the Danish wording for the push area: one sentence per exercise family, then a
 * description, ordered steps and a cue for each exercise. It is pure data, with no logic and no
 * state, and the only import is a type, which is erased when compiled, so loading the module pulls
 * nothing in at run time. The two maps sit side by side and nothing in the literal ties an
 * exercise to a family, so a reader of this data has to get that link elsewhere. The string keys
 * are identifiers rather than display text and stay untranslated, while the values carry the
 * language.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation makes the compiler check this literal against the push area, so renaming a key is
 * not just a text edit. Array order in steps is the order of performance, and safety depends on
 * it: barbell_bench_press sets the safety arms before the lifter lies down, and assisted_dip grips
 * the handles before the knees go on the pad. Two entries read weight differently, and their
 * wording must keep that: in assisted_dip, going from 30 kg to 20 kg on the stack is progress,
 * while in weighted_dip a 10 kg plate is logged as 10, without body weight. Texts address the
 * reader as "du".
 */
export const push: AreaTexts<'push'> = {
  families: {
    'bench-press': 'Du ligger på en flad bænk og presser en vægt op fra brystet.',
    'incline-press': 'Du presser fra et skråt ryglæn, så den øvre del af brystet får mere at lave.',
    'chest-press': 'Du sidder og presser to håndtag fremad i en styret bane.',
    'chest-fly': 'Du samler næsten strakte arme foran brystet.',
    'overhead-press': 'Du presser en vægt fra skuldrene til strakte arme over hovedet.',
    'push-up': 'Du presser kroppen op fra gulvet og holder den strakt som en planke.',
    dip: 'Du sænker kroppen mellem to parallelle stænger og presser dig op igen.',
    'lateral-raise': 'Du løfter armene ud til siden og træner ydersiden af skuldrene.',
    'front-raise': 'Du løfter armene fremad og træner forsiden af skuldrene.',
    'upright-row': 'Du trækker en vægt op langs kroppen med albuerne først.',
  },
  exercises: {
    barbell_bench_press: {
      desc: 'Den klassiske test af styrken i overkroppen. Med en stang presser du mere end med noget andet, og du kan øge vægten i små trin.',
      steps: [
        'Sæt sikkerhedsarmene lidt lavere end dit løftede bryst, men højere end halsen, eller få en spotter til at stå klar.',
        'Læg dig med øjnene under stangen, fødderne solidt i gulvet og skulderbladene trukket bagud og ned.',
        'Grib lidt bredere end skuldrene med tommelfingrene rundt om stangen, og løft den ud over brystet.',
        'Sænk den til den nederste del af brystet med lodrette underarme.',
        'Pres op og lidt bagud mod hovedet, til armene er strakte.',
        'Stræk albuerne helt, før du fører stangen tilbage til krogene.',
      ],
      cue: 'Hold skulderbladene klemt fast mod bænken fra første til sidste rep.',
    },
    dumbbell_bench_press: {
      desc: 'Hver arm bærer sin egen vægt og finder sin egen bane. Det giver brystet et dybt stræk og passer til de fleste skuldre.',
      steps: [
        'Sid med håndvægtene på lårene. Læg dig så tilbage, og før dem op over brystet.',
        'Sænk dem ned ved siden af brystet med albuerne cirka 45 grader ud fra kroppen.',
        'Pres op, til armene er strakte.',
        'Efter den sidste rep trækker du knæene op til håndvægtene og vipper dig op at sidde.',
      ],
      cue: 'Hold håndleddene lige over albuerne.',
    },
    barbell_close_grip_bench_press: {
      desc: 'Når hænderne er tættere på hinanden, skal albuerne bøjes mere, og triceps får sit eget tunge pres.',
      steps: [
        'Indstil sikkerhedsarmene, og grib stangen i skulderbredde, ikke smallere.',
        'Sænk den til den nederste del af brystbenet med albuerne tæt ind til kroppen.',
        'Pres op, til albuerne er helt strakte.',
      ],
      cue: 'Lad overarmene strejfe ribbenene på vejen ned.',
    },
    smith_bench_press: {
      desc: 'Skinnerne klarer balancen. Så kan du bruge kræfterne på brystet og træne hårdt, også uden en spotter.',
      steps: [
        'Placer bænken, så stangen rammer den nederste del af brystet, og sæt stoppene, så de holder stangen lige over brystet.',
        'Grib lidt bredere end skuldrene, og drej stangen fri af krogene.',
        'Sænk den med kontrol, og pres den op til strakte arme.',
        'Drej krogene på plads igen, før du slipper.',
      ],
      cue: 'Klemmer det i skuldrene, så flyt bænken, ikke albuerne.',
    },
    dumbbell_incline_press: {
      desc: 'En favorit, når brystet skal fyldes ud under kravebenene. En lav hældning er nok. Er den stejl, bliver det et skulderpres.',
      steps: [
        'Stil ryglænet på cirka 30 grader, og hjælp håndvægtene på plads med knæene.',
        'Sænk dem ned på hver sin side af den øvre del af brystet.',
        'Pres dem op over skuldrene uden at slå dem sammen.',
      ],
      cue: 'Hold brystet løftet, mens vægtene kommer ned.',
    },
    barbell_incline_press: {
      desc: 'Tunge pres midt imellem bænkpres og skulderpres. Regn med at løfte lidt mindre end på en flad bænk.',
      steps: [
        'Stil bænken på cirka 30 grader inde i stativet, og sæt sikkerhedsarmene på plads.',
        'Træk skulderbladene bagud, og løft stangen ud over skuldrene.',
        'Sænk den til nogle centimeter under kravebenene.',
        'Pres lige op, og hold bagdelen på sædet.',
      ],
      cue: 'Hold albuerne under stangen hele vejen.',
    },
    lever_chest_press: {
      desc: 'Nem at lære og sikker at køre tæt på udmattelse. Derfor er den god både som din første brystøvelse og som dagens sidste.',
      steps: [
        'Indstil sædet, så håndtagene er ud for midten af brystet.',
        'Sid helt tilbage mod puden, og pres, til armene er strakte.',
        'Før håndtagene tilbage, til det strækker i brystet, men vend, før vægtene lander.',
      ],
      cue: 'Lad skuldrene blive mod puden, når hænderne går frem.',
    },
    leverage_chest_press: {
      desc: 'To adskilte vægtarme forhindrer den stærke side i at tage over, og maskinen holder dig stabil.',
      steps: [
        'Læg lige meget vægt på begge sider, og indstil sædet, så håndtagene er ud for midten af brystet.',
        'Sæt fødderne solidt i gulvet, og pres begge håndtag frem på samme tid.',
        'Sænk langsomt, og vend lige før stoppene.',
      ],
      cue: 'Lad den svageste arm bestemme tempoet.',
    },
    dumbbell_floor_press: {
      desc: 'Brystpres med håndvægte, helt uden bænk. Gulvet gør bevægelsen kortere, så den skåner skuldrene og kræver mere af triceps.',
      steps: [
        'Sid med håndvægtene på lårene, og rul ned på ryggen med bøjede knæ.',
        'Pres vægtene op over brystet.',
        'Sænk, til overarmene hviler let på gulvet, hold en kort pause, og pres igen.',
      ],
      cue: 'Sæt albuerne blødt ned, som om gulvet var af glas.',
    },
    dumbbell_chest_fly: {
      desc: 'Hårdest lige der, hvor brystet er strakt mest, så du kommer langt med lette vægte.',
      steps: [
        'Lig på en bænk med håndvægtene over brystet, håndfladerne mod hinanden og let bøjede albuer.',
        'Før armene ud til siden i en stor bue, til vægtene er cirka i højde med brystet.',
        'Saml dem igen i den samme bue.',
      ],
      cue: 'Hold samme bøjning i albuerne, som om du krammer en tønde.',
    },
    cable_chest_fly: {
      desc: 'Kablerne trækker udad, også når hænderne mødes, så brystet får ingen pause undervejs.',
      steps: [
        'Sæt begge trisser i skulderhøjde, tag fat i håndtagene, og gå frem, så du står med den ene fod foran den anden.',
        'Før hænderne sammen foran brystet.',
        'Lad dem glide langsomt ud igen, til det strækker hen over brystet.',
      ],
      cue: 'Tænk på at samle albuerne, ikke hænderne.',
    },
    lever_chest_fly: {
      desc: 'Den enkleste måde at trætte brystet på, uden at triceps giver op først.',
      steps: [
        'Indstil sædet, så hænderne er lige under skulderhøjde, og håndtagene, så du starter i et let stræk.',
        'Saml håndtagene foran dig, og hold et øjeblik.',
        'Åbn langsomt med ryggen mod puden.',
      ],
      cue: 'Hold brystet længere fremme end skuldrene.',
    },
    dumbbell_floor_chest_fly: {
      desc: 'Gulvet stopper armene, før skuldrene strækkes for langt. Det gør øvelsen skånsom og god til træning derhjemme.',
      steps: [
        'Lig på ryggen med bøjede knæ og håndvægtene over brystet.',
        'Sænk armene ud til siden, til albuerne lige strejfer gulvet.',
        'Saml vægtene igen uden at hvile.',
      ],
      cue: 'Rør gulvet, men hvil ikke på det.',
    },
    plate_squeeze_press: {
      desc: 'Brystet arbejder, fordi du klemmer en let skive mellem håndfladerne. En skånsom afslutning, når du hverken har håndvægte eller kabler.',
      steps: [
        'Lig på ryggen med en let skive på højkant mellem håndfladerne og fingrene ind over kanten.',
        'Klem hårdt, og pres den langsomt op fra brystbenet, i god afstand fra ansigtet.',
        'Sænk den igen uden at klemme mindre.',
      ],
      cue: 'Pres hænderne hårdere sammen, end du presser dem op.',
    },
    barbell_overhead_press: {
      desc: 'Stående pres uden hjælp fra benene giver stærke skuldre og en overkrop, der kan bære dem. Her går fremgangen i små trin.',
      steps: [
        'Tag stangen fra stativet i højde med kravebenene med hænderne lige uden for skuldrene.',
        'Spænd baller og mave, og træk hagen ind, så stangen kan komme forbi.',
        'Pres lige op, og før hovedet frem, når stangen er forbi det.',
        'Sænk med kontrol til kravebenene.',
      ],
      cue: 'Slut med stangen over midten af fødderne uden at læne dig bagud.',
    },
    dumbbell_overhead_press: {
      desc: 'Kræver kun lidt gulvplads, og du kan dreje hænderne, som det passer dine skuldre bedst.',
      steps: [
        'Stå i hoftebredde med håndvægtene ved skuldrene og albuerne lidt foran kroppen.',
        'Pres op, til armene er ved siden af ørerne.',
        'Sænk til hagehøjde, og hold benene i ro.',
      ],
      cue: 'Hold ribbenene nede, når armene går op.',
    },
    dumbbell_seated_overhead_press: {
      desc: 'Ryglænet klarer balancen, så skuldrene alene afgør, hvornår sættet er slut.',
      steps: [
        'Stil ryglænet ét hak fra lodret.',
        'Vip håndvægtene fra lårene op til skuldrene, én ad gangen.',
        'Pres dem op over hovedet, og sænk dem, til de er lavere end ørerne.',
      ],
      cue: 'Hold bagdelen helt inde mod ryglænet.',
    },
    lever_overhead_press: {
      desc: 'Der er ingen vægte, der skal bakses på plads, så alle kræfterne går til selve løftet.',
      steps: [
        'Hæv sædet, til håndtagene starter i skulderhøjde.',
        'Vælg det greb, der føles bedst, og pres op.',
        'Sænk langsomt, og vend, lige før vægtene lander.',
      ],
      cue: 'Hold albuerne lige under håndtagene.',
    },
    dumbbell_arnold_press: {
      desc: 'Et drej på vejen op gør presset længere og lader forsiden af skuldrene arbejde fra et lavere udgangspunkt.',
      steps: [
        'Sid rank med håndvægtene foran hagen og håndfladerne mod dig selv.',
        'Før albuerne ud til siden, og pres op, mens du drejer håndfladerne fremad.',
        'Drej tilbage igen på vejen ned.',
      ],
      cue: 'Lad drej og pres glide sammen til én jævn bevægelse.',
    },
    landmine_angled_press: {
      desc: 'Stangen går skråt op og frem. Den bane passer ofte til skuldre, der ikke bryder sig om pres lige op over hovedet.',
      steps: [
        'Stå på ét knæ, og hold enden af stangen ved skulderen i samme side som knæet.',
        'Pres op og frem, og læn dig lidt med til sidst.',
        'Sænk til skulderen, og skift side efter den sidste rep.',
      ],
      cue: 'Lad skulderbladet følge med stangen frem.',
    },
    bodyweight_pike_push_up: {
      desc: 'Med hoften højt bliver en armbøjning til et skulderpres. Er det for hårdt, så start med en kort bevægelse og hænderne på et trin.',
      steps: [
        'Start i planke, og gå frem med fødderne, til kroppen danner et omvendt V. Bøj gerne knæene.',
        'Sænk issen mod et punkt lige foran hænderne.',
        'Pres op og bagud, til armene er på linje med overkroppen.',
      ],
      cue: 'Hold hoften højt gennem hele reppen.',
    },
    bodyweight_push_up: {
      desc: 'Den brystøvelse, du altid har med dig. Du løfter cirka to tredjedele af din vægt og lærer samtidig at holde kroppen stiv.',
      steps: [
        'Sæt hænderne lige uden for skuldrene, og gå tilbage i planke.',
        'Sænk brystet til lige over gulvet med albuerne skråt bagud.',
        'Pres gulvet væk, til armene er strakte.',
      ],
      cue: 'Bryst og hofte går ned sammen og op sammen.',
    },
    bodyweight_kneeling_push_up: {
      desc: 'Med knæene i gulvet bliver det let nok til at øve hele, dybe reps, før du går op på tæerne.',
      steps: [
        'Stå på knæ på noget blødt, og gå frem med hænderne, til du er strakt fra knæ til hoved.',
        'Bøj albuerne, til brystet næsten rører gulvet mellem hænderne.',
        'Pres dig op igen uden at knække i hoften.',
      ],
      cue: 'Spænd ballerne, så hoften følger med hele vejen.',
    },
    bodyweight_decline_push_up: {
      desc: 'Med fødderne højt lægger du mere af vægten på hænderne og den øvre del af brystet. Næste trin, når almindelige armbøjninger er lette.',
      steps: [
        'Sæt tæerne på en stabil bænk og hænderne under skuldrene.',
        'Sænk dig, til ansigtet er lige over gulvet.',
        'Pres op med kroppen i én linje.',
      ],
      cue: 'Træk ribbenene ned mod hoften, så lænden ikke synker.',
    },
    bodyweight_incline_push_up: {
      desc: 'Med hænderne på køkkenbordet, et trappetrin eller sofaen styrer du med højden, hvor hårdt det er. Jo lavere, jo hårdere.',
      steps: [
        'Sæt hænderne på en kant, der ikke kan skride, lidt bredere end skuldrene.',
        'Gå tilbage med fødderne, til kroppen er strakt.',
        'Sænk den nederste del af brystet mod kanten, og pres dig væk igen.',
      ],
      cue: 'Mød kanten med brystet, ikke med hagen.',
    },
    bodyweight_diamond_push_up: {
      desc: 'Med hænderne tæt sammen er det her det hårdeste, du kan byde triceps på et bart gulv.',
      steps: [
        'Sæt hænderne under brystbenet med tommelfingrene næsten sammen. Gør afstanden større, hvis håndleddene brokker sig.',
        'Sænk brystet mod hænderne med albuerne bagud.',
        'Pres op, til armene er helt strakte.',
      ],
      cue: 'Før albuerne mod fødderne, ikke ud til siden.',
    },
    bodyweight_dip: {
      desc: 'Hele din vægt på bryst og triceps. Læner du dig frem, tager brystet mest. Er du oprejst, tager armene mest.',
      steps: [
        'Træd op, støt dig på strakte arme, og skub skuldrene væk fra ørerne.',
        'Læn dig lidt frem, og sænk dig, til overarmene er vandrette, eller så langt det føles godt i skuldrene.',
        'Pres dig op igen uden at svinge med benene.',
      ],
      cue: 'Sænk dig roligt, og brug aldrig farten til at komme op igen.',
    },
    assisted_dip: {
      desc: 'En kontravægt bærer en del af dig, mens du lærer bevægelsen. Her er det fremgang, når der er mindre vægt på magasinet.',
      steps: [
        'Vælg assistance, og tag fat i håndtagene, før du sætter knæene på puden.',
        'Bøj albuerne til cirka en ret vinkel.',
        'Pres op. Efter den sidste rep træder du af med én fod ad gangen, mens puden er i top.',
      ],
      cue: 'Hold halsen lang i stedet for at synke ned mellem skuldrene.',
    },
    weighted_dip: {
      desc: 'Når et dusin pæne dips er blevet rutine, gør et bælte dem til tung styrketræning igen. Log kun den vægt, du lægger til.',
      steps: [
        'Hæng skiven i en kort kæde, og hold den mellem lårene.',
        'Træd op, støt dig på strakte arme, og vent, til vægten hænger stille.',
        'Gå lige så dybt som uden vægt, og pres dig op.',
      ],
      cue: 'Læg kun mere på, så længe du går lige så dybt.',
    },
    dumbbell_lateral_raise: {
      desc: 'Øvelsen til bredere skuldre. Pres giver ydersiden af skuldrene for lidt at lave, og det retter du op på med ganske lidt vægt.',
      steps: [
        'Stå med lette håndvægte langs siden og let bøjede albuer.',
        'Løft armene ud til siden og lidt frem, op til skulderhøjde.',
        'Brug dobbelt så lang tid på at sænke dem.',
      ],
      cue: 'Ræk ud mod væggene, ikke op mod loftet.',
    },
    cable_lateral_raise: {
      desc: 'Kablet trækker på tværs af kroppen og belaster bunden af løftet, hvor en håndvægt næsten ikke vejer noget.',
      steps: [
        'Stå med siden til en lav trisse, og tag håndtaget i den hånd, der er længst væk.',
        'Løft armen ud til siden, op til skulderhøjde.',
        'Sænk den, til hånden er foran hoften. Skift side efter sættet.',
      ],
      cue: 'Hold overkroppen lige så stille som tårnet ved siden af dig.',
    },
    lever_lateral_raise: {
      desc: 'Puderne ligger mod overarmene, så du hverken skal holde fast eller kan svinge. Hver rep bliver lige så ren som den første.',
      steps: [
        'Indstil sædet, til skuldrene er på linje med maskinens drejepunkter.',
        'Pres puderne ud og op, til armene er vandrette.',
        'Sænk dem, men vend, før vægtene lander.',
      ],
      cue: 'Løft med albuerne, og lad hænderne være løse.',
    },
    plate_lateral_raise: {
      desc: 'En lille skive gør det samme som en håndvægt, når du kun har en stang og skiver.',
      steps: [
        'Hold en skive i kanten eller i gribehullet, og sæt den anden hånd i siden.',
        'Løft den ud til siden, til armen er vandret.',
        'Sænk langsomt, gør sættet færdigt, og skift hånd.',
      ],
      cue: 'Slut sættet, når du er nødt til at bruge hoften for at få skiven i gang.',
    },
    dumbbell_front_raise: {
      desc: 'Træner forsiden af skuldrene direkte. Mest nyttig i uger med få pres.',
      steps: [
        'Hold håndvægtene foran lårene med håndfladerne nedad eller mod hinanden.',
        'Løft dem fremad til skulderhøjde med næsten strakte arme.',
        'Sænk dem, til de hænger helt stille, før du tager næste rep.',
      ],
      cue: 'Læn dig ikke bagud for at komme vægten i møde.',
    },
    plate_front_raise: {
      desc: 'Begge hænder deles om én skive med tommelfingrene opad. Det greb kan de fleste skuldre lide.',
      steps: [
        'Hold skiven som et rat, og spænd i maven.',
        'Løft den, til du kan kigge gennem hullet.',
        'Før den langsomt ned til lårene igen.',
      ],
      cue: 'Hold nakken lang og skuldrene lave.',
    },
    barbell_upright_row: {
      desc: 'Træner ydersiden af skuldrene og den øvre del af trapezius på samme tid. Et bredt greb og en moderat højde gør den behagelig.',
      steps: [
        'Hold stangen foran lårene med mindst en skulderbredde mellem hænderne.',
        'Træk albuerne ud og op, til stangen når den nederste del af brystet.',
        'Sænk den tæt på kroppen, og træk kortere, hvis det klemmer i skulderen.',
      ],
      cue: 'Albuerne behøver aldrig komme over skulderhøjde.',
    },
    dumbbell_upright_row: {
      desc: 'Hænderne kan glide fra hinanden på vejen op, og det er mildere mod håndleddene end en stang.',
      steps: [
        'Start med håndvægtene mod forsiden af lårene.',
        'Træk albuerne ud og op, til håndvægtene er i brysthøjde.',
        'Sænk dem samme vej.',
      ],
      cue: 'Hold albuerne højere end hænderne.',
    },
    bodyweight_y_raise: {
      desc: 'Vægten af dine arme er rigeligt til de små muskler, der styrer skulderbladene, når du rækker op over hovedet.',
      steps: [
        'Lig på maven med armene strakt frem i et Y og tommelfingrene opad.',
        'Løft armene fra gulvet, men lad panden blive liggende.',
        'Hold i to sekunder, og sænk blødt.',
      ],
      cue: 'Før skulderbladene ned mod baglommerne, mens du løfter.',
    },
  },
}
