/*
 * Supplies the Danish wording for the athletic area as one constant object, with no functions and
 * no state. The wording sits in two groups: a one-sentence explanation for each movement family,
 * and a fuller entry for each exercise. An exercise entry goes from a reason to do the movement,
 * through ordered steps, to one short cue to keep in mind while doing it. Nothing inside the
 * object links an exercise to a family, so the two groups can be edited independently here. The
 * import is type-only and is erased on compilation, so loading this module runs nothing from
 * language-source.
 */
import type { AreaTexts } from '../language-source'

/**
 * Step order is performing order, and later steps lean on earlier ones: in dumbbell_farmers_carry,
 * "dem" in step three means the dumbbells picked up in step one, and the last step of
 * kettlebell_get_up retraces the earlier ones in reverse. Reordering or splitting steps therefore
 * breaks the wording. Step counts vary from three to five. Some texts assume the deadlift is
 * known: the farmers carry and power clean start from its position, and kettlebell_swing says to
 * learn it first. The lever_rowing cue sets a ratio, so one second of push means two seconds of
 * gliding forward.
 */
export const athletic: AreaTexts<'athletic'> = {
  families: {
    carry: 'Du går med tunge vægte i hænderne.',
    cycling: 'Du cykler ude på vejen eller indendørs.',
    swing: 'Du svinger en kettlebell op til brysthøjde med et hurtigt ryk fra hoften.',
  },
  exercises: {
    dumbbell_farmers_carry: {
      desc: 'Løft noget tungt, og gå. Greb, skuldre og holdning bliver stærkere på en måde, du mærker, når du bærer indkøb hjem.',
      steps: [
        'Løft en håndvægt op i hver hånd som i et dødløft.',
        'Gå med korte, hurtige skridt, og vend i store buer.',
        'Bøj knæene, og sæt dem ned, før grebet giver op.',
      ],
      cue: 'Gå rank, som om du har en bog på hovedet.',
    },
    kettlebell_suitcase_carry: {
      desc: 'Med vægt i kun den ene side skal den modsatte side af taljen holde dig oprejst ved hvert skridt.',
      steps: [
        'Stå med en kettlebell ved siden af den ene fod, og løft den med ret ryg.',
        'Gå langsomt uden at lade den hvile mod låret.',
        'Skift hånd, og gå lige så langt tilbage.',
      ],
      cue: 'Ingen skal kunne se, hvilken hånd der bærer.',
    },
    weighted_sled_push: {
      desc: 'Hårdt benarbejde uden noget, der skal sænkes. Du bliver forpustet i dag, men sjældent øm i morgen.',
      steps: [
        'Tjek, at banen er fri, og grib om stængerne på slæden.',
        'Læn dig ind mod den, til du er strakt fra hovedet til den bageste hæl.',
        'Skub frem med jævne, kraftige skridt.',
      ],
      cue: 'Skub underlaget bagud.',
    },
    bodyweight_running: {
      desc: 'Den lettest tilgængelige konditionstræning, der findes. Hjerte og lunger tilpasser sig hurtigere end sener, så øg distancen gradvist.',
      steps: [
        'Begynd med fem minutters rask gang eller rolig jog.',
        'Løb de fleste ture i et tempo, hvor du kan tale.',
        'Gå de sidste par minutter.',
      ],
      cue: 'Tag lette, hurtige skridt, der lander under dig.',
    },
    lever_treadmill: {
      desc: 'Præcis fart og stigning i al slags vejr, så intervaller er nemme at gentage og sammenligne.',
      steps: [
        'Sæt nødstoppets klemme fast i tøjet, og start i gangtempo.',
        'Øg farten eller stigningen i små trin.',
        'Sæt farten ned til gang, og stop båndet, før du træder af.',
      ],
      cue: 'Kig fremad, og lad være med at holde i gelænderet.',
    },
    bodyweight_walking: {
      desc: 'Godt for helbredet og koster næsten ingen restitution, så det passer fint på dagene mellem træningerne.',
      steps: [
        'Start i roligt tempo i behagelige sko.',
        'Sæt farten op, til du er varm og trækker vejret lidt tungere.',
        'Find nogle bakker, når det flade bliver for let.',
      ],
      cue: 'Lad armene svinge frit.',
    },
    lever_indoor_cycling: {
      desc: 'Uden stød og let at dosere, uanset om det er opvarmning, en lang rolig tur eller hårde intervaller.',
      steps: [
        'Indstil sadlen, så knæet er let bøjet, når pedalen er nederst.',
        'Træd let i nogle minutter, og skru så op for modstanden.',
        'Hold cirka 80 til 90 omdrejninger i minuttet, og træd let til sidst.',
      ],
      cue: 'Hopper du i sadlen, så skru op for modstanden.',
    },
    lever_outdoor_cycling: {
      desc: 'Timevis af udholdenhed, som leddene knap nok mærker, og turen til arbejde tæller også.',
      steps: [
        'Tjek bremser og dæk, og tag hjelm på.',
        'Kør de første ti minutter i et let gear.',
        'Gear ned før bakkerne, så benene bliver ved med at dreje.',
      ],
      cue: 'Hold albuerne bløde og skuldrene lave.',
    },
    lever_rowing: {
      desc: 'Kondition til ben og ryg på én gang. Selvom det ikke ser sådan ud, kommer det meste af hvert tag fra benene.',
      steps: [
        'Spænd fødderne fast, og glid frem med strakte arme, til skinnebenene er lodrette.',
        'Pres fra med benene, læn dig lidt tilbage, og træk så håndtaget til de nederste ribben.',
        'Gå tilbage i omvendt rækkefølge: arme, overkrop, knæ.',
      ],
      cue: 'Brug dobbelt så lang tid på at glide frem som på at presse fra.',
    },
    lever_double_poling: {
      desc: 'Stavtagene fra langrend, bare indendørs, og en måde at træne hjertet på, mens trætte ben får en pause.',
      steps: [
        'Stå rank med håndtagene lige over hovedet og bøjede albuer.',
        'Læg din vægt på dem ved at bøje i hoften.',
        'Slut med hænderne forbi lårene, og rejs dig igen.',
      ],
      cue: 'Start trækket med maven, ikke med armene.',
    },
    lever_elliptical: {
      desc: 'Næsten lige så hårdt som løb, men fødderne lander aldrig. Det er ømme knæ og skinneben glade for.',
      steps: [
        'Hold i de faste håndtag, når du træder op.',
        'Find en jævn rytme i benene, og skub og træk så i de bevægelige håndtag.',
        'Lad pedalerne stå helt stille, før du træder af.',
      ],
      cue: 'Hav så meget modstand på, at du driver maskinen og ikke omvendt.',
    },
    lever_stair_climb: {
      desc: 'En endeløs trappe giver høj puls i gangtempo og er god forberedelse til en tur i bjergene.',
      steps: [
        'Start langsomt, og læg mærke til, hvor stopknappen er.',
        'Sæt det meste af foden på hvert trin.',
        'Sæt farten ned i det sidste minut, og stop maskinen, før du træder ned.',
      ],
      cue: 'Brug gelænderet til balancen, men hæng ikke i det.',
    },
    barbell_power_clean: {
      desc: 'Kraften fra et hop sender stangen fra gulvet op på skuldrene. Det bygger eksplosivitet som næsten intet andet. Lær den med let vægt, helst med en træner, og hold sættene korte.',
      steps: [
        'Stil dig som til dødløft med gummiskiver på stangen og fri plads omkring dig.',
        'Løft jævnt forbi knæene med skuldrene hen over stangen.',
        'Stræk hofte, knæ og ankler eksplosivt, og hold stangen tæt på kroppen.',
        'Før albuerne hurtigt frem under stangen, og grib den på skuldrene i en kvart squat.',
        'Rejs dig, og sænk den så til lårene og ned på gulvet.',
      ],
      cue: 'Benene kaster stangen, armene styrer den kun.',
    },
    kettlebell_swing: {
      desc: 'En hurtig bøjning i hoften, der bygger eksplosiv kraft og får pulsen op uden stød. Lær dødløft først.',
      steps: [
        'Stå med kettlebellen et skridt foran dig, bøj i hoften, og sving den bagud mellem lårene.',
        'Rejs dig hurtigt, så den svæver op til brysthøjde.',
        'Lad den falde, og bøj først i hoften, når armene rammer kroppen.',
        'Til sidst sætter du den ned foran dig med ret ryg.',
      ],
      cue: 'Det er en bøjning i hoften, ikke en squat med frontløft.',
    },
    kettlebell_timed_swing: {
      desc: 'Swings på tid gør én kettlebell til en hel intervaltræning. Log vægt, antal og tid.',
      steps: [
        'Vælg en kettlebell, du kan svinge femogtyve gange, og start uret.',
        'Hold en jævn rytme, og pust ud i toppen af hvert swing.',
        'Sæt den ned før tid, hvis grebet eller rygpositionen svigter.',
      ],
      cue: 'Det sidste swing skal ligne det første.',
    },
    barbell_push_press: {
      desc: 'Et afsæt fra benene får stangen forbi det hårdeste punkt, så skuldrene klarer mere, end de kan presse alene.',
      steps: [
        'Læg stangen foran på skuldrene, og spænd op.',
        'Synk en håndsbredde ned i knæene med lodret overkrop.',
        'Sæt hårdt af, og pres stangen til strakte arme.',
        'Tag imod den på skuldrene med bløde knæ.',
      ],
      cue: 'Gå lige ned i knæene, som om ryggen glider ned ad en væg.',
    },
    dumbbell_thruster: {
      desc: 'En squat, der går over i et pres, og som træner det meste af kroppen, når tiden er knap.',
      steps: [
        'Hvil håndvægtene på skuldrene, og gå ned i squat.',
        'Rejs dig hurtigt, og brug farten til at sende dem op over hovedet.',
        'Tag dem ned på skuldrene igen, før du går ned i næste squat.',
      ],
      cue: 'Stræk benene helt, før armene tager over.',
    },
    kettlebell_get_up: {
      desc: 'Du rejser dig langsomt fra gulvet under en løftet vægt og får skuldre, der er stabile i alle vinkler. Øv dig først med en sko på knytnæven.',
      steps: [
        'Lig på ryggen med kettlebellen presset op i den ene hånd og knæet i samme side bøjet.',
        'Rul op på den modsatte albue og videre op på hånden.',
        'Løft hoften, og før det strakte ben ind under dig og bagud, til du står på det knæ.',
        'Ret overkroppen op, og rejs dig.',
        'Gå samme vej tilbage til gulvet trin for trin, og sænk kettlebellen med begge hænder.',
      ],
      cue: 'Hold armen lodret og øjnene på kettlebellen, til du er oprejst på knæ.',
    },
    weighted_ball_slam: {
      desc: 'Fuld kraft med næsten ingen teknik at lære, fordi du slipper i stedet for at bremse.',
      steps: [
        'Vælg en bold, der ikke hopper, og løft den over hovedet.',
        'Kyl den i gulvet lige foran fødderne.',
        'Gå ned i squat for at samle den op, og gør dig klar igen.',
      ],
      cue: 'Kast med maven, og hold ansigtet væk, hvis bolden hopper op igen.',
    },
    weighted_wall_ball: {
      desc: 'Squat, kast og grib i en rytme, der tester ben og lunger lige meget.',
      steps: [
        'Stå en armslængde fra en solid væg med en blød bold under hagen.',
        'Gå ned i squat, rejs dig, og kast den mod et punkt højt på væggen.',
        'Grib den, og gå direkte ned i næste squat.',
      ],
      cue: 'Mød bolden med hænderne oppe.',
    },
    lever_air_bike: {
      desc: 'Jo hårdere du kører, jo hårdere giver ventilatoren igen, så en kort spurt har ingen øvre grænse.',
      steps: [
        'Indstil sadlen, og varm op i fem rolige minutter.',
        'Skub og træk i håndtagene i takt med benene.',
        'Hold pedalerne roligt i gang mellem de hårde perioder.',
      ],
      cue: 'Start lidt roligere, end du tror, du kan holde til.',
    },
    bodyweight_jump_rope: {
      desc: 'Spændstige ankler, timing og høj puls med et redskab, der kan være i lommen. Begynd med korte runder.',
      steps: [
        'Stå på tovet, og tjek, at håndtagene når op til armhulerne.',
        'Sving det med håndleddene, og hold albuerne tæt på kroppen.',
        'Hop kun lige højt nok til at komme over det, og land på fodballerne.',
      ],
      cue: 'Hop så stille, at du kun hører tovet.',
    },
    bodyweight_burpee: {
      desc: 'Ned på gulvet og op igen: den hurtigste måde at blive forpustet på to kvadratmeter.',
      steps: [
        'Gå ned på hug, sæt hænderne i gulvet, og hop eller træd tilbage i planke.',
        'Sænk brystet til gulvet, og pres dig op.',
        'Før fødderne frem til hænderne, og slut med et lille hop.',
      ],
      cue: 'Vælg et tempo, du kan holde til det sidste.',
    },
    bodyweight_mountain_climber: {
      desc: 'Løb i planke, så pulsen stiger, mens overkroppen skal holdes i ro.',
      steps: [
        'Start på strakte arme med skuldrene over hænderne.',
        'Træk det ene knæ op mod brystet.',
        'Skift ben i løberytme.',
      ],
      cue: 'Hold hoften i højde med skuldrene, ikke højere.',
    },
    bodyweight_box_jump: {
      desc: 'Kassen gør faldet kortere, så du kan hoppe med fuld kraft og stadig lande blødt. Tag dem, mens du er frisk.',
      steps: [
        'Stå foran en stabil kasse, som du er sikker på at kunne komme op på.',
        'Sving med armene, bøj hurtigt i knæene, og hop.',
        'Land blødt med begge fødder helt inde på kassen, og rejs dig.',
        'Træd ned i stedet for at hoppe.',
      ],
      cue: 'Lander du i en dyb squat, er kassen for høj.',
    },
    bodyweight_rope_waves: {
      desc: 'Intervaller drevet af armene, hvor tyve sekunder føles som rigeligt.',
      steps: [
        'Tag en ende i hver hånd, og lad tovet have lidt slæk.',
        'Gå ned i en kvart squat med spændt mave.',
        'Pisk skiftevis den ene og den anden arm op og ned.',
      ],
      cue: 'Send hver bølge helt ud til det punkt, hvor tovet sidder fast.',
    },
  },
}
