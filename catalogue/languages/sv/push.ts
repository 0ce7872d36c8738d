/*
 * Supplies the Swedish wording for the pushing part of an exercise catalogue, as one constant made
 * up entirely of literal text. It has two separate levels: one-sentence descriptions of movement
 * families, and fuller entries for individual exercises, each with a description, ordered steps
 * and a closing cue. Nothing is computed and no function runs, so a consumer reads a text by
 * looking up its key. The two levels are not linked here: no exercise entry says which family it
 * belongs to. The import is type-only and disappears when compiled, which leaves the module with
 * no runtime dependency of its own.
 */
import type { AreaTexts } from '../language-source'

/**
 * Keys are identifiers and stay untranslated; only the values are Swedish. The annotation makes
 * the compiler check this literal against the shape for 'push', so a key unknown to that type is
 * rejected here. Family keys with hyphens need quotes, while dip does not. Keep steps in the order
 * they are performed: barbell_bench_press sets the safety arms first and returns the bar last.
 * Numbers are plain prose, so the 30-degree bench angle must be edited separately in both incline
 * presses. Some texts also define how to log: in weighted_dip, 10 kg on the belt is logged as 10,
 * without body weight.
 */
export const push: AreaTexts<'push'> = {
  families: {
    'bench-press': 'Du ligger på en plan bänk och pressar en vikt rakt upp från bröstet.',
    'incline-press': 'Du pressar från ett lutande ryggstöd, så att övre delen av bröstet får jobba mer.',
    'chest-press': 'Du sitter och pressar två handtag framåt i en styrd bana.',
    'chest-fly': 'Du för ihop nästan raka armar framför bröstet.',
    'overhead-press': 'Du pressar en vikt från axlarna till raka armar över huvudet.',
    'push-up': 'Du pressar upp kroppen från golvet och håller den rak som en planka.',
    dip: 'Du sänker kroppen mellan två parallella stänger och pressar dig upp igen.',
    'lateral-raise': 'Du lyfter armarna ut åt sidorna, för utsidan av axlarna.',
    'front-raise': 'Du lyfter armarna framåt, för framsidan av axlarna.',
    'upright-row': 'Du drar en vikt upp längs kroppen med armbågarna först.',
  },
  exercises: {
    barbell_bench_press: {
      desc: 'Det klassiska testet av styrka i överkroppen. Med skivstång pressar du mer än med något annat, och du kan öka i små steg.',
      steps: [
        'Ställ in säkerhetsarmarna strax lägre än det uppspända bröstet men högre än halsen, eller be någon passa dig.',
        'Lägg dig med ögonen under stången, fötterna stadigt i golvet och skulderbladen bakåt och nedåt.',
        'Greppa lite bredare än axlarna med tummarna runt stången, och lyft ut den över bröstet.',
        'Sänk stången till nedre delen av bröstet. Håll underarmarna lodräta.',
        'Pressa upp och lite bakåt, mot huvudet, tills armarna är raka.',
        'Sträck armbågarna helt innan du för tillbaka stången till krokarna.',
      ],
      cue: 'Håll skulderbladen tryckta mot bänken från första till sista repetitionen.',
    },
    dumbbell_bench_press: {
      desc: 'Varje arm bär sin egen vikt och hittar sin egen bana. Det ger bröstet en djup stretch och passar de flesta axlar.',
      steps: [
        'Sitt med hantlarna på låren. Lägg dig sedan bakåt och för upp hantlarna över bröstet.',
        'Sänk dem vid sidan av bröstet med armbågarna ungefär 45 grader ut från kroppen.',
        'Pressa upp tills armarna är raka.',
        'Efter sista repetitionen drar du upp knäna mot hantlarna och gungar upp till sittande.',
      ],
      cue: 'Håll handlederna rakt över armbågarna.',
    },
    barbell_close_grip_bench_press: {
      desc: 'Med händerna närmare varandra måste armbågarna böjas mer, och triceps får en egen tung press.',
      steps: [
        'Ställ in säkerhetsarmarna och greppa stången axelbrett, inte smalare.',
        'Sänk den till nedersta delen av bröstbenet med armbågarna nära kroppen.',
        'Pressa upp tills armbågarna är helt sträckta.',
      ],
      cue: 'Låt överarmarna stryka längs revbenen på vägen ner.',
    },
    smith_bench_press: {
      desc: 'Skenorna sköter balansen. Du kan lägga all kraft på bröstet och köra hårt även utan passare.',
      steps: [
        'Ställ bänken så att stången möter nedre delen av bröstet, och ställ in stoppen så att de håller stången strax ovanför bröstet.',
        'Greppa lite bredare än axlarna och vrid stången av krokarna.',
        'Sänk kontrollerat och pressa sedan till raka armar.',
        'Vrid tillbaka krokarna på plats innan du släpper.',
      ],
      cue: 'Klämmer det i axlarna flyttar du bänken, inte armbågarna.',
    },
    dumbbell_incline_press: {
      desc: 'En favorit för att bygga bröstet under nyckelbenen. En låg lutning räcker. Är den brant blir det en axelpress.',
      steps: [
        'Ställ ryggstödet på ungefär 30 grader och hjälp upp hantlarna på plats med knäna.',
        'Sänk hantlarna på var sin sida om övre delen av bröstet.',
        'Pressa upp dem över axlarna utan att slå ihop dem.',
      ],
      cue: 'Håll bröstet högt när hantlarna kommer ner.',
    },
    barbell_incline_press: {
      desc: 'Tung press mitt emellan bänkpress och axelpress. Räkna med att lyfta lite mindre än på plan bänk.',
      steps: [
        'Ställ bänken på ungefär 30 grader inne i ställningen, med säkerhetsarmarna på plats.',
        'Dra bak skulderbladen och lyft ut stången över axlarna.',
        'Sänk den till några centimeter under nyckelbenen.',
        'Pressa rakt upp med rumpan kvar på sitsen.',
      ],
      cue: 'Håll armbågarna under stången hela vägen.',
    },
    lever_chest_press: {
      desc: 'Lätt att lära sig och trygg att köra nära utmattning. Därför passar den både som din första bröstövning och som passets sista.',
      steps: [
        'Ställ in sitsen så att handtagen är i höjd med mitten av bröstet.',
        'Sitt med ryggen mot dynan och pressa tills armarna är raka.',
        'Släpp tillbaka tills det stramar i bröstet, utan att låta vikterna landa.',
      ],
      cue: 'Håll kvar axlarna mot dynan när händerna går framåt.',
    },
    leverage_chest_press: {
      desc: 'Två separata hävarmar hindrar den starka sidan från att ta över, och maskinen håller dig stadig.',
      steps: [
        'Lägg lika mycket vikt på båda sidor och ställ in sitsen så att handtagen är i höjd med mitten av bröstet.',
        'Sätt fötterna stadigt i golvet och pressa fram båda handtagen samtidigt.',
        'Släpp tillbaka långsamt och vänd precis innan hävarmarna når stoppen.',
      ],
      cue: 'Låt den svagare armen bestämma takten.',
    },
    dumbbell_floor_press: {
      desc: 'Bröstpress med hantlar utan bänk. Golvet gör rörelsen kortare, skonar axlarna och kräver mer av triceps.',
      steps: [
        'Sitt med hantlarna på låren och rulla ner på rygg med böjda knän.',
        'Pressa upp vikterna över bröstet.',
        'Sänk tills överarmarna vilar lätt mot golvet, gör en kort paus och pressa igen.',
      ],
      cue: 'Sätt ner armbågarna mjukt, som om golvet var av glas.',
    },
    dumbbell_chest_fly: {
      desc: 'Tyngst just där bröstet är som mest utsträckt, så du kommer långt med lätta vikter.',
      steps: [
        'Ligg på en bänk med hantlarna över bröstet, handflatorna mot varandra och armbågarna lätt böjda.',
        'Öppna armarna i en vid båge tills vikterna är ungefär i höjd med bröstet.',
        'För ihop dem igen längs samma båge.',
      ],
      cue: 'Behåll samma böj i armbågarna, som om du kramade en tunna.',
    },
    cable_chest_fly: {
      desc: 'Kablarna drar utåt även när händerna möts, så bröstet får ingen vila någonstans i bågen.',
      steps: [
        'Ställ båda trissorna i axelhöjd, ta handtagen och kliv fram med ena foten framför den andra.',
        'För ihop händerna framför bröstet.',
        'Släpp ut dem långsamt tills det stramar över bröstet.',
      ],
      cue: 'Tänk att armbågarna ska mötas, inte händerna.',
    },
    lever_chest_fly: {
      desc: 'Det enklaste sättet att trötta ut bröstet utan att triceps tar slut först.',
      steps: [
        'Ställ sitsen så att händerna är strax under axelhöjd, och maskinens armar så att det stramar lätt i bröstet.',
        'För ihop handtagen framför dig och håll kvar ett ögonblick.',
        'Öppna långsamt med ryggen mot dynan.',
      ],
      cue: 'Håll bröstet längre fram än axlarna.',
    },
    dumbbell_floor_chest_fly: {
      desc: 'Golvet stoppar armarna innan axlarna sträcks för långt. Det gör övningen till en snäll variant för träning hemma.',
      steps: [
        'Ligg på rygg med böjda knän och hantlarna över bröstet.',
        'Sänk armarna ut åt sidorna tills armbågarna snuddar vid golvet.',
        'För ihop vikterna igen utan att vila.',
      ],
      cue: 'Nudda golvet, men vila inte på det.',
    },
    plate_squeeze_press: {
      desc: 'Bröstet jobbar genom att klämma en lätt viktskiva mellan handflatorna. En skonsam avslutning när du varken har hantlar eller kabel.',
      steps: [
        'Ligg på rygg med en lätt viktskiva på högkant mellan handflatorna och fingrarna krokade över kanten.',
        'Kläm hårt och pressa viktskivan långsamt upp från bröstbenet, långt från ansiktet.',
        'Sänk den igen utan att lätta på trycket.',
      ],
      cue: 'Pressa händerna hårdare mot varandra än du pressar uppåt.',
    },
    barbell_overhead_press: {
      desc: 'Strikt press i stående ger starka axlar och en bål som kan bära dem. Här kommer framstegen i små steg.',
      steps: [
        'Ta stången från ställningen i höjd med nyckelbenen, med händerna precis utanför axlarna.',
        'Spänn rumpan och magen och dra in hakan så att den inte är i vägen.',
        'Pressa rakt upp och för fram huvudet när stången har passerat det.',
        'Sänk kontrollerat till nyckelbenen.',
      ],
      cue: 'Avsluta med stången mitt över fötterna, utan att luta dig bakåt.',
    },
    dumbbell_overhead_press: {
      desc: 'Kräver bara lite golvyta, och du kan vrida händerna så som det känns bäst i axlarna.',
      steps: [
        'Stå höftbrett med hantlarna vid axlarna och armbågarna lite framför kroppen.',
        'Pressa upp tills armarna är intill öronen.',
        'Sänk till hakhöjd utan att ta hjälp av benen.',
      ],
      cue: 'Håll nere revbenen när armarna går upp.',
    },
    dumbbell_seated_overhead_press: {
      desc: 'Med ryggstöd slipper du balansera, så axlarna avgör ensamma när setet är slut.',
      steps: [
        'Ställ ryggstödet ett hack från lodrätt.',
        'Knuffa upp hantlarna från låren till axlarna med knäna, en i taget.',
        'Pressa hantlarna över huvudet och sänk sedan tills de är nedanför öronen.',
      ],
      cue: 'Sitt med rumpan längst in på sitsen hela setet.',
    },
    lever_overhead_press: {
      desc: 'Inga vikter att baxa på plats, så all kraft går till själva repetitionerna.',
      steps: [
        'Höj sitsen tills handtagen börjar i axelhöjd.',
        'Välj det grepp som känns bäst och pressa upp.',
        'Sänk långsamt och vänd precis innan vikterna landar.',
      ],
      cue: 'Håll armbågarna rakt under handtagen.',
    },
    dumbbell_arnold_press: {
      desc: 'En vridning på vägen upp gör pressen längre och låter framsidan av axeln jobba från ett lägre startläge.',
      steps: [
        'Sitt upprätt med hantlarna framför hakan och handflatorna mot dig.',
        'För ut armbågarna och pressa, och vrid handflatorna framåt medan vikterna stiger.',
        'Vrid tillbaka på vägen ner.',
      ],
      cue: 'Låt vridningen och pressen flyta ihop till en enda rörelse.',
    },
    landmine_angled_press: {
      desc: 'Stången rör sig snett uppåt och framåt. Den banan passar ofta axlar som inte tycker om att pressa rakt över huvudet.',
      steps: [
        'Stå på ett knä och håll stångens ände vid axeln på samma sida.',
        'Pressa uppåt och framåt, och luta dig lite efter stången i toppen.',
        'Sänk till axeln och byt sida efter sista repetitionen.',
      ],
      cue: 'Låt skulderbladet följa med stången framåt.',
    },
    bodyweight_pike_push_up: {
      desc: 'Med höften högt blir armhävningen en axelpress. Börja med en kort rörelse och händerna på ett trappsteg om golvet är för tungt.',
      steps: [
        'Stå i plankan och gå in med fötterna tills kroppen bildar ett uppochnedvänt V. Böj knäna om du behöver.',
        'Sänk hjässan mot en punkt strax framför händerna.',
        'Tryck uppåt och bakåt tills armarna är i linje med överkroppen.',
      ],
      cue: 'Håll höften högt genom hela repetitionen.',
    },
    bodyweight_push_up: {
      desc: 'Bröstövningen som du alltid har med dig. Du lyfter ungefär två tredjedelar av din kroppsvikt och tränar samtidigt bålen att hålla emot.',
      steps: [
        'Sätt händerna precis utanför axlarna och kliv bak till plankan.',
        'Sänk bröstet till strax ovanför golvet med armbågarna snett bakåt.',
        'Tryck ifrån golvet tills armarna är raka.',
      ],
      cue: 'Sänk bröst och höft samtidigt, och lyft dem samtidigt.',
    },
    bodyweight_kneeling_push_up: {
      desc: 'Med knäna i golvet blir det lätt nog att öva på hela, djupa repetitioner innan du går upp på tå.',
      steps: [
        'Stå på knä på något mjukt och gå fram med händerna tills du är rak från knäna till huvudet.',
        'Böj armbågarna tills bröstet nästan nuddar golvet mellan händerna.',
        'Pressa dig upp igen utan att vika dig i höften.',
      ],
      cue: 'Spänn rumpan så att höften följer med hela vägen.',
    },
    bodyweight_decline_push_up: {
      desc: 'Med fötterna högt hamnar mer av vikten på händerna och övre delen av bröstet. Nästa steg när vanliga armhävningar går lätt.',
      steps: [
        'Sätt tårna på en stadig bänk och händerna under axlarna.',
        'Sänk dig tills ansiktet är strax ovanför golvet.',
        'Pressa upp med kroppen i en rak linje.',
      ],
      cue: 'Dra ner revbenen så att ländryggen inte kan sjunka.',
    },
    bodyweight_incline_push_up: {
      desc: 'Med händerna på köksbänken, en trappa eller soffan bestämmer höjden hur tungt det blir. Ju lägre, desto tyngre.',
      steps: [
        'Sätt händerna lite bredare än axlarna på en kant som inte kan glida.',
        'Gå bakåt med fötterna tills kroppen är rak.',
        'Sänk nedre delen av bröstet till kanten och pressa dig ifrån igen.',
      ],
      cue: 'Möt kanten med bröstet, inte med hakan.',
    },
    bodyweight_diamond_push_up: {
      desc: 'Med händerna tätt ihop är det här den tyngsta tricepsträning du kan få på ett tomt golv.',
      steps: [
        'Sätt händerna under bröstbenet med tummarna nästan ihop. Ha dem lite bredare om handlederna klagar.',
        'Sänk bröstet mot händerna med armbågarna bakåt.',
        'Pressa till helt raka armar.',
      ],
      cue: 'För armbågarna mot fötterna, inte ut åt sidorna.',
    },
    bodyweight_dip: {
      desc: 'Hela kroppsvikten på bröst och triceps. Lutar du dig framåt får bröstet jobba mer, håller du dig upprätt får armarna det.',
      steps: [
        'Kliv upp till raka armar och tryck ner axlarna, bort från öronen.',
        'Luta dig lite framåt och sänk dig tills överarmarna är vågräta, eller så långt det känns bra i axlarna.',
        'Pressa dig upp igen utan att svinga med benen.',
      ],
      cue: 'Sjunk långsamt och studsa aldrig upp ur botten.',
    },
    assisted_dip: {
      desc: 'En motvikt bär en del av dig medan du lär dig rörelsen. Här är det ett framsteg när du väljer mindre assistans.',
      steps: [
        'Välj assistans och ta tag i handtagen innan du sätter knäna på dynan.',
        'Böj armbågarna till ungefär rät vinkel.',
        'Pressa upp. Efter sista repetitionen kliver du av med en fot i taget när dynan är i toppen.',
      ],
      cue: 'Tryck ner axlarna hela tiden så att du inte sjunker ihop mellan dem.',
    },
    weighted_dip: {
      desc: 'När tolv rena dips är rutin gör ett bälte dem till tung styrketräning igen. Logga bara vikten som du lägger till.',
      steps: [
        'Häng viktskivan i en kort kedja och håll den mellan låren.',
        'Kliv upp till raka armar och vänta tills vikten hänger stilla.',
        'Sänk dig lika djupt som utan vikt och pressa upp.',
      ],
      cue: 'Öka vikten bara så länge du kommer lika djupt.',
    },
    dumbbell_lateral_raise: {
      desc: 'Övningen för bredare axlar. Pressar ger utsidan av axeln för lite att göra, och det här fyller luckan med väldigt lite vikt.',
      steps: [
        'Stå med lätta hantlar längs sidorna och armbågarna lätt böjda.',
        'Lyft armarna utåt och lite framåt, upp till axelhöjd.',
        'Ta dubbelt så lång tid på dig att sänka dem.',
      ],
      cue: 'Sträck dig mot väggarna, inte mot taket.',
    },
    cable_lateral_raise: {
      desc: 'Kabeln drar tvärs över kroppen och belastar botten av lyftet, där en hantel nästan inte väger något.',
      steps: [
        'Stå med sidan mot en låg trissa och ta handtaget i handen som är längst bort.',
        'Lyft armen utåt till axelhöjd.',
        'Sänk tills handen är framför höften. Byt sida efter setet.',
      ],
      cue: 'Håll överkroppen lika stilla som maskinen bredvid dig.',
    },
    lever_lateral_raise: {
      desc: 'Dynor mot överarmarna gör att varken grepp eller sving spelar in, så varje repetition blir lika strikt som den första.',
      steps: [
        'Ställ in sitsen tills axlarna är i linje med maskinens vridpunkter.',
        'Tryck dynorna utåt och uppåt tills armarna är vågräta.',
        'Sänk utan att låta vikterna landa.',
      ],
      cue: 'Lyft med armbågarna och slappna av i händerna.',
    },
    plate_lateral_raise: {
      desc: 'En liten viktskiva gör samma jobb som en hantel i ett gym där det bara finns skivstång.',
      steps: [
        'Håll viktskivan i kanten eller i grepphålet och sätt andra handen i sidan.',
        'Lyft den ut åt sidan tills armen är vågrät.',
        'Sänk långsamt, gör klart setet och byt hand.',
      ],
      cue: 'Avsluta setet när du behöver höften för att få fart på viktskivan.',
    },
    dumbbell_front_raise: {
      desc: 'Direkt träning för framsidan av axeln, mest till nytta i veckor med få pressövningar.',
      steps: [
        'Håll hantlarna framför låren med handflatorna nedåt eller mot varandra.',
        'Lyft dem framåt till axelhöjd med nästan raka armar.',
        'Sänk och stanna helt före nästa repetition.',
      ],
      cue: 'Luta dig inte bakåt för att möta hantlarna.',
    },
    plate_front_raise: {
      desc: 'Båda händerna delar på en viktskiva, med tummarna uppåt i ett grepp som de flesta axlar gillar.',
      steps: [
        'Håll viktskivan som en ratt och spänn magen.',
        'Lyft viktskivan tills du kan titta genom hålet.',
        'För den långsamt tillbaka till låren.',
      ],
      cue: 'Håll nacken lång och axlarna låga.',
    },
    barbell_upright_row: {
      desc: 'Tränar utsidan av axeln och övre trapezius på samma gång. Brett grepp och måttlig höjd gör övningen behaglig.',
      steps: [
        'Håll stången mot låren med minst axelbrett grepp.',
        'Dra armbågarna utåt och uppåt tills stången når nedre delen av bröstet.',
        'Sänk nära kroppen, och dra inte lika högt om något klämmer i axeln.',
      ],
      cue: 'Låt armbågarna stanna senast i axelhöjd.',
    },
    dumbbell_upright_row: {
      desc: 'Händerna får glida isär på vägen upp, och det är snällare mot handlederna än en stång.',
      steps: [
        'Börja med hantlarna mot framsidan av låren.',
        'Dra armbågarna utåt och uppåt tills hantlarna är i brösthöjd.',
        'Sänk dem samma väg.',
      ],
      cue: 'Håll armbågarna högre än händerna.',
    },
    bodyweight_y_raise: {
      desc: 'Armarnas egen vikt räcker gott för de små muskler som styr skulderbladen när du sträcker dig uppåt.',
      steps: [
        'Ligg på mage med armarna sträckta förbi huvudet som ett Y och tummarna uppåt.',
        'Lyft armarna från golvet medan pannan ligger kvar.',
        'Håll i två sekunder och sänk mjukt.',
      ],
      cue: 'Dra skulderbladen mot bakfickorna medan du lyfter.',
    },
  },
}
