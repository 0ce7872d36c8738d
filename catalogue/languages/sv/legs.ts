/*
 * Supplies the Swedish wording for leg, hip and lower-back training as one constant object, with
 * no functions and no mutable state. One half explains movement families in a sentence each, and
 * the other gives each exercise a short pitch, an ordered list of instructions and one closing
 * reminder. The two halves sit side by side and nothing here links an exercise to its family, so
 * that relation has to come from elsewhere. The import is type-only: it lets the compiler check
 * the object against the shape for 'legs' and is erased at build time, so loading this module
 * pulls in no other.
 */
import type { AreaTexts } from '../language-source'

/**
 * Keys are identifiers, not text, so translate only the values. Family keys use hyphens and need
 * quotes when they contain one; exercise keys use underscores. A family can't be read off an
 * exercise key: barbell_good_morning contains no family name. Array order in steps is the order of
 * performance, and safety depends on it: leverage_leg_press locks the sled before the feet come
 * off. Lists run from three steps to six, as in barbell_squat, so don't assume a fixed length.
 * Some steps also define counting: dumbbell_walking_lunge counts one leg only, so ten repetitions
 * mean twenty strides.
 */
export const legs: AreaTexts<'legs'> = {
  families: {
    'calf-raise': 'Du går upp på tå med raka knän.',
    'seated-calf-raise': 'Du lyfter hälarna med böjda knän, för den djupa vadmuskeln.',
    deadlift: 'Du lyfter en vikt från golvet till stående.',
    'romanian-deadlift': 'Du fäller dig framåt från stående med nästan raka knän, för baksidan av låren.',
    'hip-thrust': 'Du pressar upp höften mot en belastning med stöd under övre ryggen.',
    'glute-bridge': 'Du lyfter höften medan du ligger på golvet.',
    'glute-kickback': 'Du för ett ben bakåt från höften.',
    'hip-abduction': 'Du för isär benen, för utsidan av höften.',
    'leg-extension': 'Du sträcker knäna mot ett motstånd.',
    'leg-curl': 'Du böjer knäna mot ett motstånd.',
    lunge: 'Du tar ett kliv, sjunker ner och reser dig på ett ben i taget.',
    'split-squat': 'Knäböj med ena foten framför den andra, utan att flytta fötterna.',
    squat: 'Du sätter dig ner mellan fötterna och reser dig igen.',
    'leg-press': 'Du trycker ifrån en platta med benen medan ryggen har stöd.',
  },
  exercises: {
    lever_calf_raise: {
      desc: 'Raka knän kopplar in den stora, synliga vadmuskeln, och i maskinen kan du belasta den så tungt som den behöver.',
      steps: [
        'Stå med axlarna under dynorna och framfötterna på kanten.',
        'Sänk hälarna och stanna där i två sekunder.',
        'Gå upp på tå så högt du kan.',
      ],
      cue: 'Hoppa inte över pausen i stretchen, för det är den som gör jobbet.',
    },
    dumbbell_calf_raise: {
      desc: 'Du bär vikten i ena handen och håller dig i med den andra, så att balansen aldrig avslutar setet för tidigt.',
      steps: [
        'Stå på ett trappsteg med hälarna utanför, en hantel i ena handen och den andra på ett stöd.',
        'Sänk hälarna nedanför trappsteget.',
        'Pressa dig upp på tå.',
      ],
      cue: 'Tryck ifrån med stortån.',
    },
    bodyweight_calf_raise: {
      desc: 'Håller vader och hälsenor redo för promenader och löpning, och kräver inte mer än ett trappsteg.',
      steps: [
        'Stå på golvet eller på kanten av ett trappsteg och håll dig lätt i något.',
        'Lyft hälarna så högt de går.',
        'Sänk långsamt och stanna helt före nästa repetition.',
      ],
      cue: 'Lyft med muskeln i stället för att studsa på senan.',
    },
    leverage_seated_calf_raise: {
      desc: 'Med böjda knän vilar den stora vadmuskeln. Då får soleus jobba ensam, den som gör grovjobbet när du springer.',
      steps: [
        'Lägg dynan tätt över nedre delen av låren, lyft hälarna och lossa spärren.',
        'Sänk till full stretch.',
        'Pressa hela vägen upp. Lägg i spärren efter sista repetitionen.',
      ],
      cue: 'Hjälp inte till genom att dra i handtagen.',
    },
    dumbbell_seated_calf_raise: {
      desc: 'En stol, en tjock bok och två hantlar blir en fullt duglig vadmaskin.',
      steps: [
        'Sitt med trampdynorna på en låg kloss och ställ en hantel på varje lår, nära knät.',
        'Sänk hälarna mot golvet.',
        'Lyft dem helt och håll i en sekund.',
      ],
      cue: 'Håll fotlederna rakt under knäna.',
    },
    plate_seated_calf_raise: {
      desc: 'En viktskiva ligger stadigt över knäna. Den är lätt för vaderna, så kör långsamt och gör många.',
      steps: [
        'Sitt med trampdynorna på en låg kloss eller en viktskiva och håll en annan viktskiva platt över knäna.',
        'Tryck upp knäna genom att gå upp på tå.',
        'Sjunk tills hälarna nuddar golvet.',
      ],
      cue: 'Räkna till två både i toppen och i botten.',
    },
    bodyweight_single_leg_calf_raise: {
      desc: 'Hela din vikt på en vad är riktig styrketräning. Tjugo långsamma repetitioner per sida är ett bra mål.',
      steps: [
        'Stå på en fot på kanten av ett trappsteg och håll i räcket.',
        'Sänk hälen och gå sedan upp så högt du kan med rakt knä.',
        'Börja med det svagare benet och gör lika många på det andra.',
      ],
      cue: 'Avsluta setet när du inte längre kommer hela vägen upp.',
    },
    bodyweight_tibialis_raise: {
      desc: 'Stärker framsidan av smalbenet, som sätter ner foten mjukt i varje steg och i varje nedförsbacke.',
      steps: [
        'Luta ryggen mot en vägg med raka ben och hälarna en fotlängd från väggen.',
        'Dra upp tårna mot smalbenen.',
        'Sänk dem tyst. Gå längre ut med fötterna för att göra det tyngre.',
      ],
      cue: 'Låt inte fötterna klaska i golvet.',
    },
    barbell_deadlift: {
      desc: 'Det tyngsta lyft som de flesta någonsin gör. Det lär dig att lyfta från golvet och tränar hela kroppens baksida.',
      steps: [
        'Använd viktskivor i full storlek, eller lägg stången på klossar så att den ligger lika högt.',
        'Stå höftbrett med stången mitt över fötterna.',
        'Fäll dig från höften, greppa precis utanför benen och för smalbenen till stången.',
        'Räta ut ryggen, andas in och dra i stången tills allt glapp är borta.',
        'Tryck ifrån golvet och res dig helt, utan att luta dig bakåt.',
        'Skjut höften bakåt för att sänka, och ställ in dig på nytt före nästa repetition.',
      ],
      cue: 'Håll stången mot benen hela vägen.',
    },
    barbell_sumo_deadlift: {
      desc: 'Bred fotställning ger kortare lyftväg och en mer upprätt överkropp. Ryggen får lite mindre att göra, lår och höfter mer.',
      steps: [
        'Stå brett med tårna utåt och smalbenen lodräta vid stången.',
        'Greppa mellan knäna, räta ut ryggen, spänn bålen och pressa in höften nära stången.',
        'Bygg upp trycket tålmodigt tills stången lämnar golvet, och res dig sedan.',
        'Sänk stången längs benen.',
      ],
      cue: 'Pressa isär golvet med fötterna.',
    },
    hex_deadlift: {
      desc: 'Du står inuti vikten i stället för bakom den. Därför är det här det tunga marklyft som går snabbast att lära sig.',
      steps: [
        'Ställ dig mitt i ramen och greppa mitt på varje handtag.',
        'Sänk höften, lyft bröstet och spänn bålen.',
        'Res dig genom att trycka ifrån med fötterna, och sätt ner stången samma väg.',
      ],
      cue: 'Håll armarna långa, som rep.',
    },
    kettlebell_deadlift: {
      desc: 'Med en lätt vikt och ett högt handtag mellan fötterna lär du dig bäst att lyfta med höften.',
      steps: [
        'Stå med kettlebellen mellan fotlederna.',
        'Skjut höften bakåt med rak rygg tills båda händerna når handtaget.',
        'Res dig, och sätt sedan tillbaka den på exakt samma ställe.',
      ],
      cue: 'Låt höften gå bakåt innan den går ner.',
    },
    barbell_romanian_deadlift: {
      desc: 'Belastar baksidan av låren i full längd, där de växer bäst. Ta det lugnt första gången, för träningsvärken kommer två dagar senare.',
      steps: [
        'Stå rak med stången mot låren och knäna lätt böjda.',
        'Skjut höften bakåt och låt stången glida ner längs benen med rak rygg.',
        'Vänd där stretchen stoppar höften, oftast strax under knät.',
        'För fram höften tills du står.',
      ],
      cue: 'Sträck höften mot väggen bakom dig.',
    },
    dumbbell_romanian_deadlift: {
      desc: 'Den viktigaste övningen för baksidan av låren när du tränar med hantlar, och lätt nog att öva höftrörelsen i lugn och ro.',
      steps: [
        'Håll hantlarna framför låren med mjuka knän.',
        'Skjut höften bakåt med rak rygg tills det stramar på baksidan av benen.',
        'Spänn rumpan för att resa dig.',
      ],
      cue: 'Följ benen med hantlarna, som om du målade dem.',
    },
    bodyweight_single_leg_romanian_deadlift: {
      desc: 'På ett ben räcker överkroppen som belastning, och höften lär sig dessutom att hålla dig i våg.',
      steps: [
        'Stå på ett lätt böjt ben, med en fingertopp mot väggen om du behöver.',
        'Fäll dig framåt medan det fria benet sträcks bakåt i linje med ryggen.',
        'Res dig upp igen. Byt ben efter setet.',
      ],
      cue: 'Låt tårna på den lyfta foten peka ner mot golvet.',
    },
    barbell_good_morning: {
      desc: 'En bugning med stången på ryggen. Den långa hävarmen gör en lätt vikt krävande för både baksidan av låren och ryggen.',
      steps: [
        'Ställ in säkerhetsarmarna och dra stången stadigt mot övre delen av ryggen.',
        'Spänn bålen, böj lätt på knäna och skjut höften bakåt.',
        'Stanna innan ryggen hinner bli rund, och res dig igen.',
      ],
      cue: 'När höften inte kommer längre bak är du djupt nog.',
    },
    bodyweight_back_extension: {
      desc: 'Ger en uthållig ländrygg och starka höfter utan en stång som trycker på ryggraden.',
      steps: [
        'Ställ dynan precis under höftbenen och haka fast hälarna.',
        'Korsa armarna och fäll dig framåt.',
        'Res dig tills kroppen är rak, men inte längre.',
      ],
      cue: 'Pressa höften mot dynan för att komma upp.',
    },
    cable_pull_through: {
      desc: 'Kabeln drar höften bakåt, så höftrörelsen lär du dig nästan av dig själv.',
      steps: [
        'Stå med ryggen mot den låga trissan, ta repet mellan benen och gå två steg framåt.',
        'Låt repet dra händerna mellan benen medan höften går bakåt.',
        'Res dig genom att skjuta fram höften.',
      ],
      cue: 'Låt armarna bara hålla i repet.',
    },
    barbell_hip_thrust: {
      desc: 'Tyngst i toppen, där knäböj och marklyft låter rumpan vila. Därför kompletterar den båda.',
      steps: [
        'Sitt med skulderbladen mot en bänk som inte kan glida, och rulla en vadderad stång över höften.',
        'Sätt fötterna så att smalbenen blir lodräta i toppen.',
        'Lyft höften tills överkroppen är vågrät, håll kvar lite och sänk.',
      ],
      cue: 'Håll in hakan och avsluta med rumpan, inte med ryggen.',
    },
    dumbbell_hip_thrust: {
      desc: 'Klar på några sekunder, och passar bra för längre set där du håller kvar i toppen.',
      steps: [
        'Luta övre ryggen mot en bänk och håll en hantel på tvären över höftvecket.',
        'Tryck ifrån med hälarna tills knän, höfter och axlar är i linje.',
        'Håll i två sekunder innan du sänker dig.',
      ],
      cue: 'Dra in svanskotan under dig i toppen.',
    },
    leverage_hip_thrust: {
      desc: 'Ett bälte och ett ryggstöd som följer med ger dig tunga lyft, utan en stång som måste rullas på plats.',
      steps: [
        'Spänn bältet hårt över höften och sätt fötterna stadigt.',
        'Lyft, lossa spärren och sänk höften.',
        'Pressa upp till vågrätt varje gång. Lägg i spärren innan du öppnar bältet.',
      ],
      cue: 'Håll knäna över fötterna när du pressar.',
    },
    bodyweight_glute_bridge: {
      desc: 'Ett skonsamt sätt att hitta och stärka rumpan, som nästan alla ryggar tål.',
      steps: [
        'Ligg med böjda knän och hälarna en handslängd från rumpan.',
        'Pressa ländryggen platt mot golvet och lyft höften tills den är i linje med låren.',
        'Knip med rumpan och sänk sedan långsamt.',
      ],
      cue: 'Får du kramp i baksidan av låren flyttar du fötterna närmare rumpan.',
    },
    bodyweight_single_leg_glute_bridge: {
      desc: 'Fördubblar belastningen utan någon utrustning, och visar direkt om ena sidan är svagare.',
      steps: [
        'Ligg som för ett höftlyft och dra ena knät mot bröstet.',
        'Tryck ifrån med den andra hälen och lyft höften.',
        'Sänk kontrollerat. Byt sida efter setet.',
      ],
      cue: 'Håll båda höftbenen på samma höjd.',
    },
    cable_glute_kickback: {
      desc: 'Ger rumpan mer att göra i slutet av ett benpass utan att trötta ut låren ytterligare.',
      steps: [
        'Fäst den låga kabeln runt fotleden, håll i maskinen och luta dig framåt.',
        'För benet bakåt tills det är i linje med överkroppen.',
        'Låt knät komma fram igen. Flytta remmen till andra benet efter setet.',
      ],
      cue: 'Stoppa benet innan du börjar svanka.',
    },
    bodyweight_glute_kickback: {
      desc: 'Lätt nog för vilken dag som helst, och bra övning i att röra höften medan ryggen är stilla.',
      steps: [
        'Stå på alla fyra med spänd mage.',
        'Tryck ena fotsulan mot taket med böjt knä.',
        'Håll kvar när låret är vågrätt och sänk. Ta den andra sidan efteråt.',
      ],
      cue: 'Tänk att du balanserar ett glas på ländryggen.',
    },
    lever_hip_abduction: {
      desc: 'Tränar rumpans övre, yttre del, som håller bäckenet i våg i varje steg.',
      steps: [
        'Sitt med dynorna mot utsidan av knäna.',
        'Pressa isär benen så långt de går.',
        'För ihop dem långsamt utan att låta vikterna landa.',
      ],
      cue: 'Tryck med knäna, inte med fötterna.',
    },
    bodyweight_side_lying_hip_abduction: {
      desc: 'Löparnas standardövning för höftens utsida, och tyngre än den ser ut när du håller benet lite bakom kroppen.',
      steps: [
        'Ligg på sidan med det undre knät böjt och det övre benet rakt.',
        'Lyft det uppåt och lite bakåt, med hälen först.',
        'Sänk det långsamt. Vänd dig om efter setet.',
      ],
      cue: 'Låt inte bäckenet rulla bakåt.',
    },
    lever_hip_adduction: {
      desc: 'Insidan av låret är en stor muskelgrupp, och styrka där lönar sig i djupa knäböj och snabba riktningsbyten.',
      steps: [
        'Öppna dynorna tills det stramar lätt, inte mer.',
        'Kläm ihop knäna tills dynorna möts.',
        'Släpp isär dem långsamt, och för ihop dynorna innan du kliver ur.',
      ],
      cue: 'Bromsa i god tid innan benen är som längst isär.',
    },
    lever_leg_extension: {
      desc: 'Når muskeln mitt på låret, som knäböj knappt tränar eftersom den också går över höften.',
      steps: [
        'Ställ in maskinen så att knäna är i linje med vridpunkten och rullen ligger precis ovanför fotlederna.',
        'Sträck benen helt och håll kvar ett ögonblick.',
        'Sänk så långt maskinen tillåter utan att vila.',
      ],
      cue: 'Dra dig ner i sitsen med handtagen.',
    },
    bodyweight_kneeling_leg_extension: {
      desc: 'Att luta sig bakåt från knästående tränar framsidan av låren utan maskin. Det räcker med lite lutning i början.',
      steps: [
        'Stå rak på knä på en kudde med spänd rumpa.',
        'Luta dig bakåt i en rak linje, bara så långt det känns bra i knäna.',
        'Pressa smalbenen mot golvet för att komma tillbaka.',
      ],
      cue: 'Böj i knäna, aldrig i höften.',
    },
    bodyweight_supported_sissy_squat: {
      desc: 'Med rak höft böjs bara knäna, och framsidan av låren gör hela lyftet. Handen tar så mycket av vikten som du behöver.',
      steps: [
        'Håll i en stolpe eller en dörrkarm och gå upp på trampdynorna.',
        'Låt knäna gå framåt medan du lutar dig bakåt, bara en liten bit i början.',
        'Sträck knäna tills du står igen, och hjälp till med handen om du måste.',
      ],
      cue: 'Håll en rak linje från knäna till axlarna.',
    },
    lever_seated_leg_curl: {
      desc: 'När du sitter är baksidan av låren uttänjd över höften samtidigt som den böjer knäna. Den kombinationen bygger muskeln extra bra.',
      steps: [
        'Ställ in maskinen så att knäna är i linje med vridpunkten, och lås ner dynan över låren.',
        'Dra in hälarna under sitsen.',
        'Låt benen sträckas långsamt.',
      ],
      cue: 'Luta dig lite framåt så blir stretchen djupare.',
    },
    lever_lying_leg_curl: {
      desc: 'På mage kan du spänna baksidan av låren som hårdast, i just det arbete som marklyft hoppar över.',
      steps: [
        'Ligg med knäskålarna precis utanför bänkens kant och rullen ovanför hälarna.',
        'Dra rullen mot rumpan.',
        'Sänk tills knäna är nästan raka.',
      ],
      cue: 'Håll höften tryckt mot bänken.',
    },
    bodyweight_sliding_leg_curl: {
      desc: 'En handduk på ett halt golv ersätter maskinen. Gör bara vägen ut tills du också klarar att dra dig in igen.',
      steps: [
        'Ligg på rygg med böjda knän och hälarna på en handduk, och lyft höften.',
        'Låt fötterna glida bort tills benen är nästan raka.',
        'Dra tillbaka hälarna, med höften uppe om du kan.',
      ],
      cue: 'Ta tre sekunder på dig på vägen ut.',
    },
    bodyweight_nordic_curl: {
      desc: 'En mycket tung bromsövning som sprinters och fotbollsspelare använder för att skydda baksidan av låren. Tre till fem repetitioner är ett set.',
      steps: [
        'Stå på knä på något mjukt, och låt en partner eller något som inte rubbas hålla fast fotlederna.',
        'Sjunk framåt så långsamt du kan med rak höft.',
        'Ta emot dig med händerna och tryck dig upp igen.',
      ],
      cue: 'Kämpa emot fallet så länge du kan.',
    },
    bodyweight_hamstring_bridge: {
      desc: 'Med hälarna långt bort och knäna nästan raka flyttas arbetet från rumpan till baksidan av låren.',
      steps: [
        'Ligg på rygg med hälarna på en soffa eller en stadig stol och knäna lätt böjda.',
        'Pressa ner hälarna och lyft tills du är rak från axlarna till knäna.',
        'Sänk långsamt. Gå över till ett ben när tjugo går lätt.',
      ],
      cue: 'Dra hälarna nedåt och mot dig utan att flytta dem.',
    },
    dumbbell_reverse_lunge: {
      desc: 'När du kliver bakåt står foten som jobbar kvar. Det är stadigare och snällare mot knät än att kliva framåt.',
      steps: [
        'Stå med en hantel i varje hand och ta ett långt kliv bakåt.',
        'Sänk det bakre knät till strax ovanför golvet.',
        'Dra dig upp med det främre benet, och räkna repetitionerna per sida.',
      ],
      cue: 'Håll det mesta av vikten på den främre foten.',
    },
    bodyweight_lunge: {
      desc: 'Lär varje ben att bromsa och skjuta ifrån, så som det måste i trappor, i backar och i all idrott.',
      steps: [
        'Ta ett långt kliv framåt och landa mjukt på hälen.',
        'Böj båda knäna tills det bakre nästan nuddar golvet.',
        'Tryck dig tillbaka till stående, och gör lika många på det andra benet.',
      ],
      cue: 'Kliv som på två skenor, inte som på en lina.',
    },
    dumbbell_walking_lunge: {
      desc: 'Ett långt kliv efter det andra utan vila emellan, lika tufft för lungorna som för rumpan.',
      steps: [
        'Hitta en fri sträcka golv och låt hantlarna hänga.',
        'Kliv framåt och sjunk tills det bakre knät svävar strax ovanför golvet.',
        'Res dig direkt in i nästa kliv, och räkna bara det ena benets steg.',
      ],
      cue: 'Hitta balansen innan du sjunker.',
    },
    barbell_reverse_lunge: {
      desc: 'Med vikten på ryggen är det inte längre greppet som begränsar hur tungt ett ben kan tränas.',
      steps: [
        'Lyft av stången som för knäböj, med fritt utrymme bakom dig.',
        'Kliv bakåt och sänk knät kontrollerat.',
        'Tryck ifrån med den främre foten och stå helt upprätt före nästa repetition. Gör lika många på det andra benet.',
      ],
      cue: 'Håll stången vågrät från ände till ände.',
    },
    bodyweight_split_squat: {
      desc: 'Den enklaste vägen in i enbensträning, eftersom du slipper ta ett kliv. Du får gärna ha en hand mot väggen.',
      steps: [
        'Stå i ett långt kliv med den bakre hälen lyft.',
        'Sänk det bakre knät rakt mot golvet.',
        'Tryck ifrån med den främre foten och res dig. Gör klart setet innan du byter ben.',
      ],
      cue: 'Rör dig som en hiss, inte som en rulltrappa.',
    },
    dumbbell_bulgarian_split_squat: {
      desc: 'Med den bakre foten högt hamnar nästan allt på det främre benet, så måttliga hantlar kan mäta sig med tunga knäböj.',
      steps: [
        'Stå ett långt kliv framför en bänk, med ryggen mot den, och lägg ena fotens ovansida på den.',
        'Sjunk nedåt och lite bakåt tills det främre låret är vågrätt.',
        'Pressa dig upp. Ta några andetag före det andra benet.',
      ],
      cue: 'Använd det bakre benet bara för balansen.',
    },
    dumbbell_step_up: {
      desc: 'Styrka som du märker i varje trappa och på varje fjällvandring. En högre låda flyttar arbetet mot rumpan.',
      steps: [
        'Håll en hantel i varje hand och sätt hela foten på en stadig låda som inte är högre än knät.',
        'Luta dig över foten och res dig på det benet.',
        'Sänk dig långsamt, och gör alla repetitioner innan du byter.',
      ],
      cue: 'Skjut inte ifrån med foten som står på golvet.',
    },
    bodyweight_side_lunge: {
      desc: 'Tar benen åt sidan för en gångs skull. Det ena låret blir starkare medan insidan av det andra sträcks ut.',
      steps: [
        'Ta ett brett kliv åt sidan med båda fötterna riktade framåt.',
        'Sätt dig bakåt över foten som du klev med, medan det andra benet är rakt.',
        'Tryck dig tillbaka till mitten och upprepa åt andra hållet.',
      ],
      cue: 'Håll båda fotsulorna platt mot golvet.',
    },
    barbell_squat: {
      desc: 'Grunden för benstyrka: lår och höfter flyttar vikten medan hela bålen håller den stadig.',
      steps: [
        'Ställ krokarna i brösthöjd och säkerhetsarmarna precis under stångens lägsta läge.',
        'Lägg stången på övre delen av ryggen, res dig, kliv bakåt och sätt fötterna ungefär axelbrett.',
        'Andas in, spänn bålen och böj höfter och knän samtidigt. Knäna följer tårnas riktning.',
        'Gå så djupt du kan med hälarna i golvet och stadig rygg.',
        'Tryck dig upp och andas ut nära toppen.',
        'Gå ända fram till ställningen innan du sänker stången i krokarna. Tar det stopp i en repetition sätter du dig ner tills stången ligger på säkerhetsarmarna.',
      ],
      cue: 'Håll stången över mitten av foten.',
    },
    dumbbell_goblet_squat: {
      desc: 'Vikten framför kroppen fungerar som motvikt, så de flesta hittar en djup, upprätt knäböj på första försöket.',
      steps: [
        'Håll en hantel lodrätt mot bröstet med händerna under den övre änden och fötterna lite utåtvridna.',
        'Sätt dig ner tills armbågarna är mellan knäna.',
        'Res dig med tryck på hela foten.',
      ],
      cue: 'Låt hanteln ligga mot bröstet hela tiden.',
    },
    bodyweight_squat: {
      desc: 'Här börjar all knäböj. När tjugo går lätt kan du gå ner långsammare eller pausa i botten.',
      steps: [
        'Stå ungefär axelbrett och sträck armarna framåt.',
        'Sänk höften så långt du kan med hälarna kvar i golvet.',
        'Res dig tills höfter och knän är raka.',
      ],
      cue: 'Låt knäna gå dit tårna pekar.',
    },
    smith_squat: {
      desc: 'Med en styrd stång att luta dig mot kan du hålla dig upprätt och rikta arbetet mot låren.',
      steps: [
        'Ställ in stoppen, lägg stången på övre delen av ryggen och sätt fötterna lite framför den.',
        'Haka av stången och böj tills låren är minst vågräta.',
        'Res dig, och haka på stången igen efter sista repetitionen.',
      ],
      cue: 'Håll höften under stången.',
    },
    kettlebell_goblet_squat: {
      desc: 'Om du håller en kettlebell i hornen ligger den tätt under hakan, och övre ryggen får jobba tillsammans med benen.',
      steps: [
        'Lyft kettlebellen till bröstbenet med en hand på varje sida av handtaget.',
        'Sjunk ner mellan hälarna och pausa ett andetag.',
        'Res dig utan att bröstet faller framåt.',
      ],
      cue: 'Peka med armbågarna mot golvet.',
    },
    barbell_front_squat: {
      desc: 'Med stången framtill måste du hålla dig upprätt, så låren och övre ryggen gör mer med mindre vikt.',
      steps: [
        'Ställ in säkerhetsarmarna. Lägg stången på framsidan av axlarna, med fingertopparna under den eller armarna i kors.',
        'Lyft armbågarna, kliv bakåt och spänn bålen.',
        'Sätt dig rakt ner och låt knäna gå framåt.',
        'Res dig med bröstet först.',
      ],
      cue: 'Håll armbågarna högt, framför allt på vägen upp.',
    },
    lever_leg_press: {
      desc: 'Här kan du träna benen hårt från första dagen, utan att behöva balansera och utan vikt på axlarna.',
      steps: [
        'Sätt fötterna axelbrett och flytta in sitsen tills knäna är böjda mer än 90 grader.',
        'Pressa tills benen är nästan raka.',
        'Släpp tillbaka långsamt och vänd precis innan vikterna landar.',
      ],
      cue: 'Håll hälarna tryckta mot plattan.',
    },
    leverage_leg_press: {
      desc: 'Den lutande släden tar mer vikt än någon annan benövning, men det är djupet som ger resultat.',
      steps: [
        'Ställ in säkerhetsstoppet, sitt djupt i sitsen och sätt fötterna mitt på plattan.',
        'Pressa upp släden, lossa spärren och sänk den. Vänd innan höften lyfter från sitsen.',
        'Pressa upp utan att låsa knäna med en smäll.',
        'Lås släden innan du tar bort fötterna.',
      ],
      cue: 'Låt ländryggen ligga kvar mot dynan.',
    },
    leverage_hack_squat: {
      desc: 'Få övningar böjer knäna så mycket under så stadig belastning. Släden är tung i sig, så prova den tom först.',
      steps: [
        'Ställ dig under axeldynorna med ryggen platt mot släden och ställ in stoppet.',
        'Tryck dig upp, lossa spärren och glid ner så djupt du kan med hälarna kvar på plattan.',
        'Tryck dig upp igen, och lås spärren när du är klar.',
      ],
      cue: 'Låt knäna gå förbi tårna medan hälarna står kvar.',
    },
    bodyweight_wall_sit: {
      desc: 'Bygger uthållighet i låren utan någon rörelse i knäna.',
      steps: [
        'Luta dig mot en vägg och gå ut med fötterna på ett golv som inte är halt.',
        'Glid ner tills låren är vågräta, eller stanna högre upp om det räcker.',
        'Håll kvar medan du andas jämnt, och glid sedan upp igen.',
      ],
      cue: 'Håll händerna borta från låren.',
    },
  },
}
