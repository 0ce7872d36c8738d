/*
 * Holds the Danish wording for the core area as a single constant that is complete once the module
 * has loaded. Family sentences describe a movement in general, while exercise entries explain one
 * variant through a description, a step list and a cue. Only three families have a sentence here,
 * whereas the exercises also cover holds, anti-rotation work, twists and side bends, so a family
 * sentence must not be expected for each movement. The annotation gives the export the type
 * AreaTexts<'core'>, which is what importing code sees instead of the narrower literal shape.
 */
import type { AreaTexts } from '../language-source'

/**
 * Family keys such as 'sit-up' need quotes because a hyphen is not valid in a bare property name;
 * exercise keys use underscores and need none. The two spellings are not interchangeable: 'sit-up'
 * is a family, bodyweight_sit_up an exercise. Each exercise here has exactly three steps. Some
 * steps also define how to count, which must survive rewording: in bodyweight_russian_twist and
 * bodyweight_bicycle_crunch one rep covers both sides, so ten reps mean twenty turns. One-sided
 * moves such as dumbbell_side_bend instead finish the set before changing hands.
 */
export const core: AreaTexts<'core'> = {
  families: {
    crunch: 'Du krummer ribbenene mod bækkenet.',
    'sit-up': 'Du ruller hele vejen op fra liggende til siddende.',
    'leg-raise': 'Du løfter benene og krummer bækkenet op mod ribbenene.',
  },
  exercises: {
    bodyweight_plank: {
      desc: 'Lærer kroppen at holde sig lige under belastning. Tredive stramme sekunder giver mere end to slappe minutter.',
      steps: [
        'Støt dig på underarmene med albuerne under skuldrene.',
        'Gå tilbage med fødderne, til du er én linje fra hoved til hæl.',
        'Spænd baller og mave, bliv ved med at trække vejret, og stop, når hoften synker.',
      ],
      cue: 'Træk albuerne mod tæerne uden at flytte dem.',
    },
    bodyweight_side_plank: {
      desc: 'Taljen og ydersiden af hoften holder dig oppe sammen, og ryggen belastes næsten ikke.',
      steps: [
        'Lig på siden med albuen under skulderen.',
        'Løft hoften med støtte på fødderne eller på knæene.',
        'Hold, og giv så den anden side lige så lang tid.',
      ],
      cue: 'Skub gulvet væk, så skulderen ikke synker.',
    },
    bodyweight_dead_bug: {
      desc: 'Gulvet siger til med det samme, når ryggen mister stillingen. Derfor er det den bedste første øvelse i at spænde op i core.',
      steps: [
        'Lig på ryggen med armene lige op og bøjede knæ over hoften.',
        'Pust ud, mens du sænker den ene arm og det modsatte ben.',
        'Før dem tilbage, og skift side.',
      ],
      cue: 'Ræk kun så langt, at lænden bliver liggende på gulvet.',
    },
    bodyweight_bird_dog: {
      desc: 'Roligt arbejde til musklerne langs rygsøjlen og tit den første øvelse, en stiv ryg bliver glad for.',
      steps: [
        'Stå på alle fire med hænderne under skuldrene og knæene under hoften.',
        'Stræk den ene arm frem og det modsatte ben bagud, og hold i to sekunder.',
        'Sæt dem ned, og løft den anden arm og det andet ben.',
      ],
      cue: 'Ræk langt, ikke højt.',
    },
    bodyweight_superman: {
      desc: 'Træner rygstrækkerne direkte, når du ikke har en rygbænk. Et løft på nogle få centimeter er nok.',
      steps: [
        'Lig på maven med armene strakt frem, eller langs siden, hvis det skal være lettere.',
        'Løft bryst, arme og ben en smule, og hold i to sekunder.',
        'Sænk blødt.',
      ],
      cue: 'Bliv ved med at kigge ned i gulvet.',
    },
    bodyweight_rollout: {
      desc: 'En planke, der bliver hårdere for hver centimeter. Rul gerne mod en væg i starten, så den begrænser, hvor langt du kommer.',
      steps: [
        'Stå på knæ med hjulet under skuldrene og let rundet ryg.',
        'Rul frem med hofte og arme samtidig, så langt du kan holde den form.',
        'Træk dig tilbage med maven.',
      ],
      cue: 'Vend om, før lænden synker.',
    },
    cable_pallof_press: {
      desc: 'Kablet prøver at dreje dig, og øvelsen går ud på at sige nej.',
      steps: [
        'Stå med siden til en trisse i brysthøjde, og hold håndtaget ved brystbenet.',
        'Pres det lige frem, og hold i to sekunder.',
        'Før det ind igen, og vend dig om efter sættet.',
      ],
      cue: 'Hofte og skuldre peger fremad hele tiden.',
    },
    bodyweight_crunch: {
      desc: 'En lille bevægelse, som maven har helt for sig selv, fordi hoften aldrig er med.',
      steps: [
        'Lig med bøjede knæ og fingerspidserne ved tindingerne.',
        'Pust ud, og rul op, til skulderbladene slipper gulvet.',
        'Rul langsomt ned igen.',
      ],
      cue: 'Gør afstanden fra ribben til hofte kortere, og lad nakken være i fred.',
    },
    cable_crunch: {
      desc: 'Lader dig træne maven som enhver anden muskel med en belastning, der stiger, når du bliver stærkere.',
      steps: [
        'Stå på knæ under den høje trisse, og hold rebet ved siden af hovedet.',
        'Krum ryggen, og før albuerne ned mod lårene.',
        'Rul op igen, til det strækker i maven.',
      ],
      cue: 'Hold hoften i ro i stedet for at sætte dig tilbage.',
    },
    lever_crunch: {
      desc: 'Mavetræning med vægt fra et sæde, uden at du skal ned på gulvet.',
      steps: [
        'Indstil sædet, så maskinens drejepunkt er ud for navlen, og sæt fødderne fast.',
        'Krum dig frem, mens du puster al luften ud.',
        'Gå langsomt tilbage, og vend, før vægtene lander.',
      ],
      cue: 'Armene holder i håndtagene, men trækker ikke.',
    },
    bodyweight_sit_up: {
      desc: 'Maven starter bevægelsen, og hoftebøjerne gør den færdig, præcis som når du står ud af sengen.',
      steps: [
        'Lig med bøjede knæ og armene over kors på brystet.',
        'Rul ryggen op fra gulvet, til du sidder.',
        'Rul ned igen, én ryghvirvel ad gangen.',
      ],
      cue: 'Rul op i stedet for at rykke dig op med stiv ryg.',
    },
    bodyweight_decline_sit_up: {
      desc: 'Når du starter lavere end vandret, er maven belastet i længere tid, og hvert hak stejlere er et trin op.',
      steps: [
        'Sæt fødderne fast under rullerne med bænken på en svag hældning.',
        'Sænk dig med rund ryg, til skulderbladene næsten rører bænken.',
        'Rul op igen, og stop, før du sidder helt oprejst.',
      ],
      cue: 'Svajer du i lænden, så stil bænken fladere.',
    },
    bodyweight_lying_leg_raise: {
      desc: 'Benene er vægtarmen, og maven skal forhindre bækkenet i at følge med ned.',
      steps: [
        'Lig på ryggen med benene lige op. Bøj dem lidt, hvis det er nødvendigt.',
        'Sænk dem kun så langt, at lænden bliver liggende på gulvet.',
        'Løft dem igen, og slut med at vippe hoften op fra gulvet.',
      ],
      cue: 'Slip ikke luft ind under lænden.',
    },
    bodyweight_hanging_bent_knee_leg_raise: {
      desc: 'Vejen ind i hængende mavetræning med lidt træning af grebet oveni.',
      steps: [
        'Hæng stille med let spænding i skuldrene.',
        'Træk knæene op forbi hoften, mod brystet.',
        'Sænk dem så langsomt, at du ikke begynder at svinge.',
      ],
      cue: 'Vis baglommerne til væggen foran dig.',
    },
    bodyweight_hanging_leg_raise: {
      desc: 'Strakte ben gør det her til en af de hårdeste maveøvelser, og den kræver også smidige baglår.',
      steps: [
        'Hæng med benene samlet og lidt foran dig.',
        'Løft dem til vandret og videre op mod stangen, hvis du kan.',
        'Sænk dem, til de hænger helt stille.',
      ],
      cue: 'Begynd hver rep fra stilstand.',
    },
    bodyweight_russian_twist: {
      desc: 'Maven holder dig tilbagelænet, mens de skrå mavemuskler drejer dig fra side til side.',
      steps: [
        'Sid med hælene i gulvet, og læn dig tilbage med lang ryg.',
        'Drej langsomt brystet til den ene side og så til den anden. Det er én rep.',
        'Løft fødderne, når du har brug for mere.',
      ],
      cue: 'Drej skuldrene, ikke kun hænderne.',
    },
    bodyweight_bicycle_crunch: {
      desc: 'Krumning, drejning og benløft i ét, så hele forsiden af kroppen er i gang.',
      steps: [
        'Lig med knæene over hoften og skulderbladene løftet fra gulvet.',
        'Stræk det ene ben ud, og drej skulderen i samme side mod det andet knæ.',
        'Skift i en jævn bevægelse. Én gang til hver side er én rep.',
      ],
      cue: 'Træd langsomt, som om det går op ad bakke.',
    },
    cable_woodchop: {
      desc: 'Rotation i stående, som du bruger den, når du kaster, svinger en kølle eller skovler sne.',
      steps: [
        'Stå med siden til en høj trisse og begge hænder på håndtaget.',
        'Drej dig, og træk det skråt ned foran kroppen, mens den bageste hæl drejer med.',
        'Drej langsomt tilbage, og vend dig om for at tage den anden side.',
      ],
      cue: 'Hold hænderne foran brystbenet.',
    },
    dumbbell_side_bend: {
      desc: 'Træner den side af taljen, der er modsat vægten. Brug kun én håndvægt, for to ophæver hinanden.',
      steps: [
        'Stå rank med en håndvægt i den ene hånd.',
        'Lad den glide ned langs ydersiden af låret.',
        'Træk dig op med den modsatte side, og skift hånd efter sættet.',
      ],
      cue: 'Bevæg dig som mellem to glasplader.',
    },
  },
}
