/*
 * Supplies the Swedish wording for arm training as one plain object, with no logic of its own.
 * Short movement descriptions sit under families, and the fuller coaching texts sit under
 * exercises, where an entry combines a description, an ordered list of steps and one closing cue.
 * The two groups are separate lookups: nothing here links an exercise to a family, and the dead
 * hang has no family text of its own. Keys are language-neutral identifiers and only the values
 * are Swedish, so a translator edits the right-hand side and leaves the keys alone. The type
 * import disappears when compiled, so loading this module pulls in nothing else.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation has the compiler check this literal against the 'arms' variant of the shared
 * type, so a renamed key should be changed there too. Family keys contain hyphens and need quotes;
 * exercise keys use underscores and do not. Array position is the only thing that orders steps:
 * all entries here have three, usually set-up, effort, return, so extra set-up is folded into the
 * first string, as in barbell_skull_crusher. Some texts lean on others: barbell_reverse_curl
 * suggests about two thirds of the usual curl weight, so 30 kg becomes roughly 20 kg. Keep such
 * ratios when rewording.
 */
export const arms: AreaTexts<'arms'> = {
  families: {
    'biceps-curl': 'Du böjer armbågarna mot ett motstånd med handflatorna uppåt.',
    'hammer-curl': 'Curl med tummarna uppåt, för överarm och underarm tillsammans.',
    'preacher-curl': 'Curl med överarmarna vilande på en lutande dyna.',
    'wrist-curl': 'Du böjer handlederna med handflatorna uppåt, för insidan av underarmen.',
    'triceps-pushdown': 'Du sträcker armbågarna nedåt mot motståndet från en kabel.',
    'overhead-triceps-extension': 'Du sträcker armbågarna med armarna över huvudet.',
    'skull-crusher': 'Du sträcker armbågarna medan du ligger på rygg.',
  },
  exercises: {
    dumbbell_biceps_curl: {
      desc: 'Biceps både böjer armbågen och vrider upp handflatan. Med hantlar får den göra båda jobben.',
      steps: [
        'Stå med hantlarna längs sidorna.',
        'Lyft dem mot axlarna och vrid upp handflatorna när de passerar låren.',
        'Sänk tills armarna är helt raka.',
      ],
      cue: 'Håll armbågarna intill sidorna.',
    },
    barbell_biceps_curl: {
      desc: 'Den tyngsta curlen, och den lättaste att mäta från månad till månad, så länge du kör strikt.',
      steps: [
        'Håll stången i axelbrett underhandsgrepp och spänn rumpan.',
        'Böj armbågarna tills stången når övre delen av bröstet.',
        'Räkna till två medan du sänker den.',
      ],
      cue: 'Måste du gunga med ryggen är stången för tung.',
    },
    ez_biceps_curl: {
      desc: 'Stångens böjar låter handlederna ligga lite snett. Det är en lättnad om underarmarna värker av en rak stång.',
      steps: [
        'Greppa stången på de yttre, lutande delarna med handflatorna uppåt.',
        'Lyft stången utan att höja axlarna.',
        'Sträck ut armarna långsamt.',
      ],
      cue: 'Håll knogarna i linje med underarmarna.',
    },
    cable_biceps_curl: {
      desc: 'Det finns ingen vilopunkt i något ändläge, och med stiftet går det fort att sänka vikten mellan seten.',
      steps: [
        'Ta stången från den låga trissan och ta ett halvt steg bakåt.',
        'Lyft stången mot axlarna och spänn till.',
        'Sänk utan att låta vikterna landa.',
      ],
      cue: 'Låt inte kabeln dra fram axlarna.',
    },
    dumbbell_incline_biceps_curl: {
      desc: 'När armarna hänger bakom kroppen börjar biceps från en djup stretch. Ta mindre vikt än när du står.',
      steps: [
        'Luta dig bakåt på en bänk i ungefär 60 grader och låt armarna hänga.',
        'Lyft hantlarna med handflatorna framåt.',
        'Sänk försiktigt ner i stretchen.',
      ],
      cue: 'Håll överarmarna lodräta, så att armbågarna pekar rakt ner.',
    },
    band_biceps_curl: {
      desc: 'Lätt i botten och tungt i toppen. Det passar långa set på resa, eller armbågar som behöver en lugn vecka.',
      steps: [
        'Stå mitt på ett oskadat band med en ände i varje hand.',
        'Lyft händerna till axlarna.',
        'Sänk långsamt. Stå bredare om du vill ha mer motstånd.',
      ],
      cue: 'Låt aldrig bandet rycka ner armarna.',
    },
    dumbbell_hammer_curl: {
      desc: 'Flyttar arbete till muskeln under biceps och ovansidan av underarmen, som båda gör armen tjockare.',
      steps: [
        'Håll hantlarna med handflatorna mot låren.',
        'Lyft dem till axlarna utan att vrida händerna.',
        'Sänk dem helt, båda samtidigt eller en i taget.',
      ],
      cue: 'Håll handlederna lika stadiga som när du håller i en hammare.',
    },
    plate_hammer_curl: {
      desc: 'Håller du en viktskiva i kanterna får du grepp med tummarna uppåt utan hantlar, och fingrarna får också jobba.',
      steps: [
        'Greppa en viktskiva på båda sidor och låt den hänga framför låren.',
        'Böj armbågarna tills viktskivans övre kant närmar sig hakan.',
        'Sänk den till raka armar.',
      ],
      cue: 'Kläm hårt om kanten hela vägen.',
    },
    ez_preacher_curl: {
      desc: 'Dynan lägger den tyngsta punkten nära botten, där armen är nästan rak. Här lönar sig tålamod mer än vikt.',
      steps: [
        'Ställ sitsen så att dynans överkant ligger i armhålorna.',
        'Sänk stången långsamt tills armarna är nästan raka.',
        'Lyft den igen och stanna innan underarmarna står lodrätt.',
      ],
      cue: 'Bromsa när armarna sträcks ut, och studsa aldrig i botten.',
    },
    lever_preacher_curl: {
      desc: 'Maskinen behåller motståndet ända upp i toppen, och du har ingen stång att rädda när sista repetitionen tar stopp.',
      steps: [
        'Lägg armbågarna i linje med maskinens vridpunkt.',
        'Dra handtagen mot axlarna.',
        'Släpp ut dem långsamt till nästan raka armar.',
      ],
      cue: 'Sitt kvar på sitsen och håll armbågarna mot dynan.',
    },
    dumbbell_concentration_curl: {
      desc: 'Ditt eget lår fungerar som dyna, och en arm i taget får all uppmärksamhet.',
      steps: [
        'Sitt med isärförda knän och stöd baksidan av ena överarmen mot insidan av låret.',
        'Lyft hanteln mot axeln.',
        'Sänk till rak arm. Byt sida efter setet.',
      ],
      cue: 'Vrid upp lillfingret i toppen.',
    },
    barbell_reverse_curl: {
      desc: 'Med handflatorna nedåt får biceps svårt att hjälpa till, så underarmen tar över. Räkna med ungefär två tredjedelar av din vanliga curlvikt.',
      steps: [
        'Håll stången i axelbrett överhandsgrepp.',
        'Lyft den till bröstet med armbågarna intill sidorna.',
        'Sänk den långsamt.',
      ],
      cue: 'Låt inte stången böja ner handlederna.',
    },
    dumbbell_wrist_curl: {
      desc: 'Bygger den köttiga insidan av underarmen. Rörelsen är kort, så den kräver många repetitioner.',
      steps: [
        'Sitt med underarmarna på låren, handflatorna uppåt och händerna framför knäna.',
        'Låt hantlarna böja handlederna bakåt.',
        'Böj upp handlederna så högt du kan.',
      ],
      cue: 'Håll underarmarna som fastlimmade vid låren.',
    },
    barbell_wrist_curl: {
      desc: 'Om du låter stången rulla ut i fingrarna får du greppträning utöver handledsrörelsen.',
      steps: [
        'Sitt med underarmarna på låren och stången i underhandsgrepp.',
        'Sänk den och låt den rulla ut mot fingertopparna.',
        'Stäng händerna och böj sedan upp handlederna.',
      ],
      cue: 'Öppna fingrarna bara så långt att du har kontroll.',
    },
    dumbbell_wrist_extension: {
      desc: 'Stärker ovansidan av underarmen, som håller handleden stadig varje gång du greppar. Det behövs väldigt lite vikt.',
      steps: [
        'Sitt med en hantel i varje hand och underarmarna på låren, handflatorna nedåt och händerna framför knäna.',
        'Lyft knogarna mot taket.',
        'Ta tre sekunder på dig att sänka dem.',
      ],
      cue: 'Håll löst om hantlarna och böj bara i handlederna.',
    },
    bodyweight_dead_hang: {
      desc: 'Att bara hålla sig kvar bygger greppet för pull-ups och marklyft, och ger axlarna en lång stretch.',
      steps: [
        'Kliv upp och ta överhandsgrepp med tummarna runt stången.',
        'Låt vikten gå över till händerna lite i taget och andas lugnt.',
        'Kliv ner innan fingrarna öppnar sig av sig själva.',
      ],
      cue: 'Krama stången i stället för att bara haka fast fingrarna.',
    },
    cable_triceps_pushdown: {
      desc: 'Triceps utgör större delen av överarmen, och det här är det enklaste sättet att belasta den.',
      steps: [
        'Ta stången i den höga trissan och håll armbågarna intill kroppen.',
        'Tryck ner stången tills armarna är helt sträckta.',
        'Släpp upp den till brösthöjd medan överarmarna är stilla.',
      ],
      cue: 'Låt bara underarmarna röra sig.',
    },
    cable_rope_triceps_pushdown: {
      desc: 'Med rep kan händerna passera utsidan av låren så att armarna sträcks helt, med lite mindre vikt än på stången.',
      steps: [
        'Håll repet precis ovanför knutarna och luta dig lite framåt.',
        'Sträck armarna och för isär händerna i botten.',
        'För ihop dem igen på vägen upp.',
      ],
      cue: 'Håll kvar ett ögonblick med helt raka armar.',
    },
    dumbbell_overhead_triceps_extension: {
      desc: 'Med armarna uppe sträcks triceps långa huvud ut, den del som pressövningar gör minst för.',
      steps: [
        'Kontrollera att vikterna sitter fast. Håll hantelns ena ände med båda händerna och pressa upp den över huvudet.',
        'Böj armbågarna och sänk hanteln bakom nacken.',
        'Sträck armarna utan att svanka.',
      ],
      cue: 'Låt armbågarna peka framåt och uppåt.',
    },
    cable_overhead_triceps_extension: {
      desc: 'Jämnt motstånd i den djupaste stretchen, och inget tungt som hänger över huvudet.',
      steps: [
        'Ta repet i axelhöjd, vänd ryggen mot maskinen och för repet bakom nacken.',
        'Kliv fram med ena foten och luta dig bort från maskinen.',
        'Sträck armarna framåt förbi pannan och låt dem sedan böjas helt.',
      ],
      cue: 'Håll överarmarna intill öronen.',
    },
    plate_overhead_triceps_extension: {
      desc: 'En viktskiva ligger platt bakom huvudet och ger ett bekvämt avstånd mellan händerna.',
      steps: [
        'Håll viktskivan i båda kanterna och lyft den över huvudet.',
        'Sänk den bakom huvudet så långt det känns bra i armbågarna.',
        'Pressa upp den igen till raka armar.',
      ],
      cue: 'Spänn magen före varje sänkning.',
    },
    ez_skull_crusher: {
      desc: 'Tung tricepsträning som märks i bänkpressens övre del. Stången ska bakom huvudet, inte mot pannan.',
      steps: [
        'Sätt på lås, lägg dig på en bänk och håll stången över axlarna i de inre böjarna.',
        'Luta armarna lite bakåt och böj armbågarna tills stången passerar hjässan.',
        'Sträck ut igen, och avsluta setet med en repetition kvar.',
      ],
      cue: 'Håll armbågarna axelbrett isär.',
    },
    dumbbell_skull_crusher: {
      desc: 'Vikterna går bredvid huvudet och kan läggas ner när som helst, så det här är den tryggaste varianten att lära sig på.',
      steps: [
        'Ligg på golvet med hantlarna över axlarna och handflatorna mot varandra.',
        'Böj armbågarna tills vikterna är bredvid öronen.',
        'Sträck armarna igen.',
      ],
      cue: 'Frys överarmarna och böj bara i armbågarna.',
    },
    barbell_skull_crusher: {
      desc: 'På golvet med rak stång slutar varje repetition där du tryggt kan lämna vikten. Även en tom stång är tung här, så välj en lätt i början.',
      steps: [
        'Sätt på lås och sitt på golvet med stången på låren i axelbrett grepp. Lägg dig sedan bakåt och pressa upp den över axlarna.',
        'Böj armbågarna och sänk stången till golvet bakom huvudet.',
        'Sträck armarna efter det korta stoppet, och avsluta setet med en repetition kvar.',
      ],
      cue: 'Sikta förbi huvudet med stången, aldrig mot ansiktet.',
    },
    dumbbell_triceps_kickback: {
      desc: 'Allt det tunga ligger i de sista graderna, så en lätt hantel och en riktig paus är hela poängen.',
      steps: [
        'Ta stöd med ena handen, håll ryggen vågrät och lyft den andra armbågen till sidan av kroppen.',
        'Sträck den armen bakåt och håll kvar.',
        'Böj tillbaka till rät vinkel. Byt arm efter setet.',
      ],
      cue: 'Låt inte armbågen sjunka när du blir trött.',
    },
    bodyweight_bench_dip: {
      desc: 'Tricepsträning på en bänk, en trappa eller en stol som står mot en vägg. Gå inte djupt, för det sliter på framsidan av axeln.',
      steps: [
        'Greppa kanten bredvid höfterna och glid av den med böjda knän.',
        'Sänk dig tills armbågarna närmar sig rät vinkel.',
        'Pressa dig upp med händerna snarare än med fötterna.',
      ],
      cue: 'Håll ryggen så nära att den stryker längs kanten.',
    },
  },
}
