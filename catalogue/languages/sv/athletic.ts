/*
 * Holds the Swedish texts for conditioning, carries, explosive lifts and jumps, again as static
 * data split into family descriptions and per-exercise coaching. Only carrying, cycling and
 * swinging get a family text, so running, rowing, sled work and much else appear solely under
 * exercises. A reader of this object picks an entry by its key and gets a description, steps in
 * the order they are performed, and a single cue. Nothing is computed or changed on load, and the
 * import serves type checking alone.
 */
import type { AreaTexts } from '../language-source'

/**
 * Step counts vary here, so code that shows them must loop over the array instead of assuming
 * three: kettlebell_swing has four, while barbell_power_clean and kettlebell_get_up have five.
 * Order also matters for safety, since the treadmill, elliptical and stair texts end by stopping
 * the machine before stepping off. kettlebell_timed_swing covers only load, pace and when to quit;
 * the hip hinge itself is explained in kettlebell_swing, so keep that text complete. Its load rule
 * is a weight you could swing twenty-five times, and its description asks for weight, count and
 * time to be logged. Several lifts also presume the reader knows the deadlift.
 */
export const athletic: AreaTexts<'athletic'> = {
  families: {
    carry: 'Du går med tunga vikter i händerna.',
    cycling: 'Du trampar, ute på vägen eller inomhus.',
    swing: 'Du svingar en kettlebell till brösthöjd med en snärt från höften.',
  },
  exercises: {
    dumbbell_farmers_carry: {
      desc: 'Lyft något tungt och gå. Grepp, axlar och hållning blir starkare på ett sätt som du märker när du bär matkassar.',
      steps: [
        'Lyft en hantel i varje hand som i ett marklyft.',
        'Gå med korta, snabba steg och sväng i vida bågar.',
        'Böj knäna och sätt ner hantlarna innan greppet tar slut.',
      ],
      cue: 'Gå rak, som med en bok på huvudet.',
    },
    kettlebell_suitcase_carry: {
      desc: 'Med vikt bara på ena sidan måste midjan på andra sidan hålla dig upprätt i varje steg.',
      steps: [
        'Lyft en kettlebell bredvid ena foten med rak rygg.',
        'Gå långsamt utan att låta vikten vila mot låret.',
        'Byt hand och gå lika långt tillbaka.',
      ],
      cue: 'Gå så rakt att ingen kan se vilken hand som bär.',
    },
    weighted_sled_push: {
      desc: 'Hård benträning utan något att sänka, så du blir andfådd i dag men får sällan träningsvärk i morgon.',
      steps: [
        'Kontrollera att banan är fri och greppa slädens stolpar.',
        'Luta dig in tills du är rak från huvudet till den bakre hälen.',
        'Skjut släden framåt med jämna, kraftfulla steg.',
      ],
      cue: 'Tryck golvet bakåt i varje steg.',
    },
    bodyweight_running: {
      desc: 'Den mest lättillgängliga konditionsträningen som finns. Hjärta och lungor anpassar sig snabbare än senor, så öka sträckan gradvis.',
      steps: [
        'Börja med fem minuters rask promenad eller lätt jogg.',
        'Spring de flesta rundorna i ett tempo där du kan prata.',
        'Gå de sista minuterna.',
      ],
      cue: 'Ta lätta, snabba steg som landar under kroppen.',
    },
    lever_treadmill: {
      desc: 'Exakt fart och lutning i alla väder, så intervaller är lätta att upprepa och jämföra.',
      steps: [
        'Fäst säkerhetsnyckeln i kläderna och börja i gångfart.',
        'Öka farten eller lutningen i små steg.',
        'Sänk till gångfart och stanna bandet innan du kliver av.',
      ],
      cue: 'Titta framåt och håll inte i räcket.',
    },
    bodyweight_walking: {
      desc: 'Bra för hälsan och kostar nästan ingen återhämtning, så den passar dagarna mellan träningspassen.',
      steps: [
        'Börja i lugnt tempo med bekväma skor.',
        'Öka farten tills du är varm och andas lite tyngre.',
        'Sök upp backar när plan mark blir för lätt.',
      ],
      cue: 'Låt armarna pendla fritt.',
    },
    lever_indoor_cycling: {
      desc: 'Inga stötar och lätt att dosera, vare sig det är uppvärmning, en lång lugn tur eller hårda intervaller.',
      steps: [
        'Ställ sadeln så att knät är lätt böjt när pedalen är längst ner.',
        'Trampa lätt i några minuter och öka sedan motståndet.',
        'Håll ungefär 80 till 90 varv i minuten och trampa lätt i slutet.',
      ],
      cue: 'Öka motståndet om höften studsar på sadeln.',
    },
    lever_outdoor_cycling: {
      desc: 'Timmar av uthållighetsträning som lederna knappt märker av, och vägen till jobbet räknas också.',
      steps: [
        'Kontrollera bromsar och däck och ta på dig hjälm.',
        'Cykla de första tio minuterna på lätt växel.',
        'Växla ner före backarna så att benen fortsätter att snurra.',
      ],
      cue: 'Cykla med mjuka armbågar och låga axlar.',
    },
    lever_rowing: {
      desc: 'Uthållighet för ben och rygg på samma gång. Även om det inte ser så ut kommer det mesta av varje drag från benen.',
      steps: [
        'Spänn fast fötterna och glid fram tills smalbenen är lodräta, med raka armar.',
        'Tryck ifrån med benen, luta dig lite bakåt och dra sedan handtaget till nedre revbenen.',
        'Gå tillbaka i omvänd ordning: armar, överkropp, knän.',
      ],
      cue: 'Ta dubbelt så lång tid på vägen fram som i draget.',
    },
    lever_double_poling: {
      desc: 'Stakning inomhus, och ett sätt att träna hjärtat medan trötta ben får en paus.',
      steps: [
        'Stå rak med handtagen strax ovanför huvudet och armbågarna böjda.',
        'Lägg kroppsvikten på dem genom att fälla dig från höften.',
        'Avsluta med händerna förbi låren och res dig igen.',
      ],
      cue: 'Börja draget med magen, inte med armarna.',
    },
    lever_elliptical: {
      desc: 'Nästan lika ansträngande som löpning, men fötterna landar aldrig. Det uppskattar ömma knän och smalben.',
      steps: [
        'Håll i de fasta handtagen när du kliver på.',
        'Hitta ett jämnt steg, och börja sedan trycka och dra i de rörliga handtagen.',
        'Låt pedalerna stanna helt innan du kliver av.',
      ],
      cue: 'Ha så mycket motstånd att du driver maskinen och inte tvärtom.',
    },
    lever_stair_climb: {
      desc: 'En trappa utan slut ger hög puls i gångfart och förbereder dig väl för fjällen.',
      steps: [
        'Börja långsamt och lägg märke till var stoppknappen sitter.',
        'Sätt större delen av foten på varje trappsteg.',
        'Sänk farten den sista minuten och stanna maskinen innan du kliver ner.',
      ],
      cue: 'Ta stöd mot räcket för balansen, men häng inte på det.',
    },
    barbell_power_clean: {
      desc: 'Att få stången att flyga från golvet till axlarna bygger explosivitet som få andra övningar. Lär dig den med lätt vikt, helst med en tränare, och håll seten korta.',
      steps: [
        'Ställ dig som för marklyft, med viktskivor av gummi och fritt utrymme runt dig.',
        'Lyft jämnt förbi knäna med axlarna över stången.',
        'Sträck höfter, knän och fotleder explosivt, med stången nära kroppen.',
        'Slå fram armbågarna och fånga stången på axlarna i en grund knäböj.',
        'Res dig, och sänk sedan stången först till låren och därefter till golvet.',
      ],
      cue: 'Kasta stången med benen och styr den bara med armarna.',
    },
    kettlebell_swing: {
      desc: 'En snabb höftrörelse som ger explosiva höfter och höjer pulsen utan stötar. Lär dig marklyft först.',
      steps: [
        'Ha kettlebellen ett steg framför dig, fäll dig från höften och svinga den bakåt mellan låren.',
        'Res dig snabbt så att den svävar upp till brösthöjd.',
        'Låt den svinga ner igen, och fäll dig från höften först när armarna möter kroppen.',
        'Ställ ner den framför dig med rak rygg efter sista svingen.',
      ],
      cue: 'Fäll dig från höften, för det här är ingen knäböj med frontlyft.',
    },
    kettlebell_timed_swing: {
      desc: 'Svingar mot klockan gör en enda kettlebell till ett intervallpass. Logga vikten, antalet och tiden.',
      steps: [
        'Välj en kettlebell som du skulle klara att svinga tjugofem gånger, och starta timern.',
        'Håll en jämn rytm och andas ut i toppen av varje sving.',
        'Ställ ner den i förtid om greppet eller ryggens position sviktar.',
      ],
      cue: 'Låt den sista svingen se ut som den första.',
    },
    barbell_push_press: {
      desc: 'Kraften från benen tar stången förbi den tyngsta delen, så axlarna klarar mer än de skulle kunna pressa strikt.',
      steps: [
        'Lägg stången på framsidan av axlarna och spänn bålen.',
        'Böj knäna så att du sjunker en handsbredd med upprätt överkropp.',
        'Tryck ifrån hårt med benen och pressa stången till raka armar.',
        'Ta emot den på axlarna med mjuka knän.',
      ],
      cue: 'Sjunk rakt ner, som om ryggen gled längs en vägg.',
    },
    dumbbell_thruster: {
      desc: 'En knäböj som övergår i en press och tränar det mesta av kroppen när tiden är knapp.',
      steps: [
        'Låt hantlarna vila på axlarna och gå ner i knäböj.',
        'Res dig snabbt och låt farten skicka upp hantlarna över huvudet.',
        'Ta ner dem till axlarna innan du böjer igen.',
      ],
      cue: 'Sträck benen färdigt innan du pressar med armarna.',
    },
    kettlebell_get_up: {
      desc: 'Att långsamt resa sig från golvet under en lyft vikt ger axlar som är stabila i alla vinklar. Öva först med en sko på knytnäven.',
      steps: [
        'Ligg på rygg med kettlebellen pressad uppåt i ena handen och knät på samma sida böjt.',
        'Rulla upp på den andra armbågen och sedan upp på handen.',
        'Lyft höften och för det raka benet bakåt under dig tills du står på knä.',
        'Räta upp överkroppen och ställ dig upp.',
        'Gå samma väg tillbaka till golvet, steg för steg, och sänk kettlebellen med båda händerna.',
      ],
      cue: 'Håll armen lodrät och blicken på kettlebellen tills du står upprätt på knä.',
    },
    weighted_ball_slam: {
      desc: 'Full kraft och nästan ingen teknik att lära sig, eftersom du släpper i stället för att bromsa.',
      steps: [
        'Välj en boll som inte studsar och lyft den över huvudet.',
        'Slunga den i golvet strax framför fötterna.',
        'Böj knäna för att ta upp bollen, och gör dig redo igen.',
      ],
      cue: 'Kasta med magen, och håll undan ansiktet om bollen studsar.',
    },
    weighted_wall_ball: {
      desc: 'Böj, kasta och fånga i en rytm som prövar ben och lungor lika mycket.',
      steps: [
        'Stå en armlängd från en stabil vägg med en mjuk boll under hakan.',
        'Gå ner i knäböj, res dig och kasta bollen mot en punkt högt upp på väggen.',
        'Fånga den och sjunk direkt ner i nästa knäböj.',
      ],
      cue: 'Möt bollen med händerna uppe.',
    },
    lever_air_bike: {
      desc: 'Fläkten bromsar hårdare ju mer du tar i, så en kort spurt har inget tak.',
      steps: [
        'Ställ in sadeln och värm upp lugnt i fem minuter.',
        'Tryck och dra i handtagen i takt med benen.',
        'Håll pedalerna i lugn rörelse mellan intervallerna.',
      ],
      cue: 'Börja lite lugnare än du tror att du orkar hålla.',
    },
    bodyweight_jump_rope: {
      desc: 'Spänstiga fotleder, timing och hög puls med ett redskap som får plats i fickan. Börja med korta varv.',
      steps: [
        'Stå på repet och kontrollera att handtagen når till armhålorna.',
        'Snurra det med handlederna och håll armbågarna intill kroppen.',
        'Hoppa precis så högt att repet går under, och landa på trampdynorna.',
      ],
      cue: 'Hoppa så tyst att du bara hör repet.',
    },
    bodyweight_burpee: {
      desc: 'Ner på golvet och upp igen: det snabbaste sättet att bli andfådd på två kvadratmeter.',
      steps: [
        'Gå ner på huk, sätt händerna i golvet och hoppa eller kliv bak till plankan.',
        'Sänk bröstet till golvet och pressa upp.',
        'För fram fötterna till händerna och avsluta med ett litet hopp.',
      ],
      cue: 'Välj ett tempo som du kan hålla ända till slutet.',
    },
    bodyweight_mountain_climber: {
      desc: 'Löpning i plankan, så pulsen stiger medan bålen måste vara stadig.',
      steps: [
        'Börja på raka armar med axlarna över händerna.',
        'Dra snabbt upp ett knä mot bröstet.',
        'Växla ben i löprytm.',
      ],
      cue: 'Låt inte höften komma högre än axlarna.',
    },
    bodyweight_box_jump: {
      desc: 'Lådan förkortar fallet, så du kan hoppa med full kraft och ändå landa mjukt. Gör dem medan du är pigg.',
      steps: [
        'Stå vänd mot en stabil låda som du är säker på att komma upp på.',
        'Svinga armarna, gå ner lite i knäna och hoppa.',
        'Landa mjukt med båda fötterna helt uppe på lådan och res dig.',
        'Kliv ner i stället för att hoppa.',
      ],
      cue: 'Landar du i en djup knäböj är lådan för hög.',
    },
    bodyweight_rope_waves: {
      desc: 'Intervaller som drivs av armarna, där tjugo sekunder känns som mer än nog.',
      steps: [
        'Ta en ände i varje hand och låt repet hänga lite slakt.',
        'Sätt dig i en kvarts knäböj med spänd bål.',
        'Piska armarna upp och ner växelvis.',
      ],
      cue: 'Skicka varje våg ända fram till fästet.',
    },
  },
}
