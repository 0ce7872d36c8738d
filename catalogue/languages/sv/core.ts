/*
 * Gives the Swedish coaching texts for the trunk: holds, curling movements, leg raises, rotation
 * and side bending. The shape is a families group for general movement descriptions and an
 * exercises group for the individual instructions, both read by key. The three families describe
 * movements that bend the trunk or raise the legs, so planks, the Pallof press and the rotation
 * work have no family description to fall back on here. It is constant data with a compile-time
 * type check and no behaviour.
 */
import type { AreaTexts } from '../language-source'

/**
 * Two ways of handling sides occur, and the wording has to keep them apart. The Russian twist and
 * the bicycle crunch define one turn each way as a single repetition, so 12 repetitions mean 24
 * turns; dropping that sentence would leave the count open to a factor of two. The side plank,
 * Pallof press, woodchop and side bend instead finish one side before changing. Many texts also
 * set range by back position rather than by distance: lower the legs only while the lower back
 * stays on the floor, turn the rollout before the back arches, end the plank when the hips sink.
 * Preserve those limits when shortening a text.
 */
export const core: AreaTexts<'core'> = {
  families: {
    crunch: 'Du rullar revbenen mot bäckenet.',
    'sit-up': 'Du rullar hela vägen upp från liggande till sittande.',
    'leg-raise': 'Du lyfter benen och rullar bäckenet mot revbenen.',
  },
  exercises: {
    bodyweight_plank: {
      desc: 'Lär bålen att hålla sig rak under belastning. Trettio spända sekunder ger mer än två slappa minuter.',
      steps: [
        'Stöd dig på underarmarna med armbågarna under axlarna.',
        'Kliv bak med fötterna tills du är rak från huvud till häl.',
        'Spänn rumpan och magen, fortsätt andas och sluta när höften sjunker.',
      ],
      cue: 'Dra armbågarna mot tårna utan att flytta dem.',
    },
    bodyweight_side_plank: {
      desc: 'Midjan och höftens utsida håller dig uppe tillsammans, med väldigt lite belastning på ryggraden.',
      steps: [
        'Ligg på sidan med armbågen under axeln.',
        'Lyft höften, med stöd på fötterna eller på knäna.',
        'Håll kvar, och ge sedan den andra sidan lika lång tid.',
      ],
      cue: 'Tryck ifrån golvet så att axeln inte sjunker.',
    },
    bodyweight_dead_bug: {
      desc: 'Golvet säger genast till när ryggen tappar sin position. Därför är det här den bästa första lektionen i att spänna bålen.',
      steps: [
        'Ligg på rygg med armarna rakt upp och knäna böjda över höften.',
        'Andas ut medan du sänker en arm och motsatt ben.',
        'För tillbaka dem och byt sida.',
      ],
      cue: 'Sträck dig bara så långt att ländryggen ligger kvar mot golvet.',
    },
    bodyweight_bird_dog: {
      desc: 'Lugn träning för musklerna längs ryggraden, och ofta den första övningen som en stel rygg uppskattar.',
      steps: [
        'Stå på alla fyra med händerna under axlarna och knäna under höfterna.',
        'Sträck ut en arm och motsatt ben och håll i två sekunder.',
        'Sätt ner dem och lyft det andra paret.',
      ],
      cue: 'Sträck dig långt, inte högt.',
    },
    bodyweight_superman: {
      desc: 'Tränar ryggsträckarna direkt när du inte har någon bänk för det. Det räcker att lyfta några centimeter.',
      steps: [
        'Ligg på mage med armarna framåt, eller längs sidorna för att göra det lättare.',
        'Lyft bröst, armar och ben lite och håll i två sekunder.',
        'Sänk mjukt.',
      ],
      cue: 'Titta ner i golvet hela tiden.',
    },
    bodyweight_rollout: {
      desc: 'En planka som blir tyngre för varje centimeter. Rulla gärna mot en vägg i början för att begränsa sträckan.',
      steps: [
        'Stå på knä med hjulet under axlarna och ryggen lätt rundad.',
        'Rulla framåt med höft och armar samtidigt, så långt du kan behålla den formen.',
        'Dra dig tillbaka med magen.',
      ],
      cue: 'Vänd innan du börjar svanka.',
    },
    cable_pallof_press: {
      desc: 'Kabeln försöker vrida dig, och övningen går ut på att hålla emot.',
      steps: [
        'Stå med sidan mot en trissa i brösthöjd och håll handtaget vid bröstbenet med båda händerna.',
        'Pressa det rakt fram och håll i två sekunder.',
        'För tillbaka det. Vänd dig om efter setet.',
      ],
      cue: 'Håll höft och axlar riktade rakt fram.',
    },
    bodyweight_crunch: {
      desc: 'En liten rörelse som magen får ha för sig själv, eftersom höften aldrig hjälper till.',
      steps: [
        'Ligg på rygg med böjda knän och fingertopparna vid tinningarna.',
        'Andas ut och rulla upp tills skulderbladen lämnar golvet.',
        'Rulla långsamt ner.',
      ],
      cue: 'Korta avståndet mellan revben och höft, och låt nacken vara i fred.',
    },
    cable_crunch: {
      desc: 'Här tränar du magen som vilken muskel som helst, med en belastning som ökar när du blir starkare.',
      steps: [
        'Stå på knä under den höga trissan och håll repet bredvid huvudet.',
        'Runda ryggen och för armbågarna mot låren.',
        'Räta ut dig igen tills det stramar i magen.',
      ],
      cue: 'Håll höften stilla i stället för att sätta dig bakåt.',
    },
    lever_crunch: {
      desc: 'Magträning med vikt från en sits, utan att du behöver ner på golvet.',
      steps: [
        'Ställ in sitsen så att vridpunkten är i höjd med naveln, och sätt fast fötterna.',
        'Rulla framåt medan du tömmer lungorna.',
        'Gå tillbaka långsamt och vänd innan vikterna landar.',
      ],
      cue: 'Håll i handtagen utan att dra med armarna.',
    },
    bodyweight_sit_up: {
      desc: 'Magen börjar rörelsen och höftböjarna avslutar den, precis som när du kliver upp ur sängen.',
      steps: [
        'Ligg på rygg med böjda knän och armarna i kors över bröstet.',
        'Rulla upp ryggen från golvet tills du sitter.',
        'Rulla ner igen, en kota i taget.',
      ],
      cue: 'Rulla upp i stället för att rycka dig upp med stel rygg.',
    },
    bodyweight_decline_sit_up: {
      desc: 'När du börjar med huvudet lägre än höften är magen belastad längre, och varje hack brantare är ett steg upp.',
      steps: [
        'Haka fast fötterna under rullarna, med bänken i svag lutning.',
        'Sänk dig med rund rygg tills skulderbladen nästan nuddar bänken.',
        'Rulla upp igen och stanna innan du sitter helt upprätt.',
      ],
      cue: 'Ställ bänken flackare om ländryggen svankar.',
    },
    bodyweight_lying_leg_raise: {
      desc: 'Benen är hävarmen, och magen måste hindra bäckenet från att följa med dem ner.',
      steps: [
        'Ligg på rygg med benen rakt upp, lite böjda om det behövs.',
        'Sänk dem bara så långt att ländryggen ligger kvar mot golvet.',
        'Lyft dem igen och avsluta med att tippa upp höften från golvet.',
      ],
      cue: 'Lämna ingen glipa under ländryggen.',
    },
    bodyweight_hanging_bent_knee_leg_raise: {
      desc: 'Vägen in i hängande magträning, med lite greppträning på köpet.',
      steps: [
        'Häng stilla med lätt spända axlar.',
        'Dra upp knäna förbi höften, mot bröstet.',
        'Sänk dem så långsamt att du inte börjar svinga.',
      ],
      cue: 'Visa bakfickorna för väggen framför dig.',
    },
    bodyweight_hanging_leg_raise: {
      desc: 'Raka ben gör det här till en av de tyngsta magövningarna, och den kräver också god rörlighet på baksidan av låren.',
      steps: [
        'Häng med benen ihop och lite framför dig.',
        'Lyft dem till vågrätt, och vidare mot stången om du kan.',
        'Sänk dem tills de är helt stilla.',
      ],
      cue: 'Börja varje repetition från stillahängande.',
    },
    bodyweight_russian_twist: {
      desc: 'Magen håller dig bakåtlutad medan de sneda magmusklerna vrider dig från sida till sida.',
      steps: [
        'Sitt med hälarna i golvet och luta dig bakåt med rak rygg.',
        'Vrid bröstet långsamt åt ena sidan och sedan åt den andra. Det är en repetition.',
        'Lyft fötterna när du behöver mer.',
      ],
      cue: 'Vrid axlarna, inte bara händerna.',
    },
    bodyweight_bicycle_crunch: {
      desc: 'Crunch, vridning och benlyft i ett, så hela framsidan av bålen är i arbete.',
      steps: [
        'Ligg på rygg med knäna över höften och skulderbladen lyfta från golvet.',
        'Sträck ut ett ben och vrid axeln på samma sida mot det andra knät.',
        'Byt sida i en jämn rörelse. En gång åt varje håll är en repetition.',
      ],
      cue: 'Trampa långsamt, som i en uppförsbacke.',
    },
    cable_woodchop: {
      desc: 'Rotation i stående, så som du använder den när du kastar, svingar en klubba eller skottar snö.',
      steps: [
        'Stå med sidan mot en hög trissa och båda händerna på handtaget.',
        'Vrid dig och dra det snett nedåt framför kroppen, och låt hälen närmast maskinen vrida sig med.',
        'Vrid långsamt tillbaka. Vänd dig om för att ta den andra sidan.',
      ],
      cue: 'Håll händerna framför bröstbenet.',
    },
    dumbbell_side_bend: {
      desc: 'Tränar midjan på motsatt sida av vikten. Använd bara en hantel, för två tar ut varandra.',
      steps: [
        'Stå rak med en hantel i ena handen.',
        'Låt hanteln glida ner längs utsidan av låret.',
        'Dra dig upprätt med den andra sidan. Byt hand efter setet.',
      ],
      cue: 'Rör dig som mellan två glasrutor.',
    },
  },
}
