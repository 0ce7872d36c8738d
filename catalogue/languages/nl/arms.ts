/*
 * Holds the Dutch texts for the exercises of the arms area, as plain data without any logic. A
 * family's text says what its exercises have in common, while an exercise has a description, its
 * steps in the order they are done, and one cue for during the set. The names of the exercises are
 * not among them, since those are put together from the separate word tables of a language. The
 * import is for types alone and leaves nothing behind at run time, so the link to the catalogue is
 * checked when compiling.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation ties both tables to the catalogue: a missing or unknown key doesn't compile.
 * Families go by the group's key, as in 'hammer-curl', and exercises by their own, as in
 * dumbbell_hammer_curl. Only groups with a description of their own need a family text. Steps
 * follow the English ones in number, so a long instruction shares a string instead of adding one:
 * the first step of barbell_skull_crusher has three sentences, and the list stays at three. The
 * compiler can't see order or meaning, so steps such as securing the plates before lifting must be
 * kept first by hand.
 */
export const arms: AreaTexts<'arms'> = {
  families: {
    'biceps-curl': 'Je buigt je ellebogen tegen een gewicht in, met je handpalmen omhoog.',
    'hammer-curl': 'Een curl met je duimen omhoog, voor je bovenarm en onderarm samen.',
    'preacher-curl': 'Een curl met je bovenarmen op een schuin kussen.',
    'wrist-curl': 'Je buigt je polsen met je handpalmen omhoog, voor de binnenkant van je onderarmen.',
    'triceps-pushdown': 'Je strekt je ellebogen omlaag tegen een kabel in.',
    'overhead-triceps-extension': 'Je strekt je ellebogen met je armen boven je hoofd.',
    'skull-crusher': 'Je strekt je ellebogen terwijl je op je rug ligt.',
  },
  exercises: {
    dumbbell_biceps_curl: {
      desc: 'Je biceps buigen je ellebogen én draaien je handpalmen omhoog. Met halters krijgen ze beide taken.',
      steps: [
        'Sta met de halters langs je zij.',
        'Breng ze naar je schouders en draai je handpalmen omhoog als ze langs je bovenbenen komen.',
        'Laat ze zakken tot je armen helemaal gestrekt zijn.',
      ],
      cue: 'Houd je ellebogen langs je zij.',
    },
    barbell_biceps_curl: {
      desc: 'De zwaarste curl, en van maand tot maand het makkelijkst te vergelijken, zolang je hem strak uitvoert.',
      steps: [
        'Houd de stang onderhands op schouderbreedte vast en span je billen aan.',
        'Buig je ellebogen tot de stang bij je bovenborst is.',
        'Tel tot twee terwijl je hem laat zakken.',
      ],
      cue: 'Moet je rug meezwaaien, dan is de stang te zwaar.',
    },
    ez_biceps_curl: {
      desc: 'Door de knikken in de stang staan je polsen iets schuin. Dat is een opluchting als een rechte stang pijn in je onderarmen geeft.',
      steps: [
        'Pak de buitenste schuine stukken van de stang vast met je handpalmen omhoog.',
        'Breng hem omhoog zonder je schouders op te trekken.',
        'Strek je armen langzaam.',
      ],
      cue: 'Houd je knokkels in één lijn met je onderarmen.',
    },
    cable_biceps_curl: {
      desc: 'Je hebt nergens een rustpunt, ook boven en onder niet. En met de pin maak je het tussen sets snel lichter.',
      steps: [
        'Pak de stang aan de lage katrol en ga een halve stap naar achteren staan.',
        'Breng hem naar je schouders en span aan.',
        'Laat hem zakken zonder dat de gewichtsstapel neerkomt.',
      ],
      cue: 'Laat de kabel je schouders niet naar voren trekken.',
    },
    dumbbell_incline_biceps_curl: {
      desc: 'Je armen hangen achter je lichaam, dus je biceps beginnen ver opgerekt. Neem minder gewicht dan wanneer je staat.',
      steps: [
        'Leun achterover op een bank die op ongeveer 60 graden staat en laat je armen hangen.',
        'Breng de halters omhoog met je handpalmen naar voren.',
        'Laat ze rustig zakken tot je weer rek voelt.',
      ],
      cue: 'Laat je ellebogen naar de vloer blijven wijzen.',
    },
    band_biceps_curl: {
      desc: 'Onderaan licht en bovenaan zwaar. Dat past bij lange sets op reis, of bij ellebogen die een rustige week nodig hebben.',
      steps: [
        'Ga op het midden van een onbeschadigde weerstandsband staan, met een uiteinde in elke hand.',
        'Breng je handen omhoog naar je schouders.',
        'Laat ze langzaam zakken, en zet je voeten verder uit elkaar voor meer weerstand.',
      ],
      cue: 'Laat de band je armen nooit omlaag rukken.',
    },
    dumbbell_hammer_curl: {
      desc: 'Verplaatst werk naar de spier onder je biceps en de bovenkant van je onderarm. Die maken je arm dikker.',
      steps: [
        'Houd de halters vast met je handpalmen naar je bovenbenen.',
        'Breng ze naar je schouders zonder je handen te draaien.',
        'Laat ze helemaal zakken, samen of één voor één.',
      ],
      cue: 'Houd je polsen zo stijf alsof je een hamer vasthebt.',
    },
    plate_hammer_curl: {
      desc: 'Houd je een schijf aan de randen vast, dan heb je ook zonder halters je duimen omhoog, en werken je vingers mee.',
      steps: [
        'Pak een schijf aan beide kanten vast en laat hem voor je bovenbenen hangen.',
        'Buig je ellebogen tot de bovenrand bijna bij je kin is.',
        'Laat hem zakken tot je armen gestrekt zijn.',
      ],
      cue: 'Knijp de hele set hard in de rand.',
    },
    ez_preacher_curl: {
      desc: 'Door het kussen is het onderaan het zwaarst, waar je arm bijna gestrekt is. Geduld levert hier meer op dan gewicht.',
      steps: [
        'Stel de zitting zo af dat de bovenkant van het kussen in je oksels zit.',
        'Laat de stang langzaam zakken tot je armen bijna gestrekt zijn.',
        'Breng hem weer omhoog en stop voordat je onderarmen verticaal staan.',
      ],
      cue: 'Rem af als je armen bijna gestrekt zijn en veer nooit terug.',
    },
    lever_preacher_curl: {
      desc: 'De machine geeft weerstand tot helemaal bovenaan, en je hoeft geen stang te redden als de laatste herhaling blijft steken.',
      steps: [
        'Leg je ellebogen op één lijn met het draaipunt.',
        'Trek de handvatten naar je schouders.',
        'Laat ze langzaam terugkomen tot je armen bijna gestrekt zijn.',
      ],
      cue: 'Blijf zitten en houd je ellebogen in het kussen.',
    },
    dumbbell_concentration_curl: {
      desc: 'Je eigen bovenbeen is het kussen, en één arm krijgt al je aandacht.',
      steps: [
        'Zit met je knieën uit elkaar en steun de achterkant van je bovenarm tegen de binnenkant van je bovenbeen.',
        'Breng de halter naar je schouder.',
        'Laat hem zakken tot je arm gestrekt is en wissel na de set van kant.',
      ],
      cue: 'Draai bovenaan je pink omhoog.',
    },
    barbell_reverse_curl: {
      desc: 'Met je handpalmen omlaag kunnen je biceps minder kracht leveren en neemt je onderarm het over. Reken op ongeveer twee derde van je gewone curl.',
      steps: [
        'Houd de stang bovenhands op schouderbreedte vast.',
        'Breng hem naar je borst met je ellebogen langs je zij.',
        'Laat hem langzaam zakken.',
      ],
      cue: 'Laat de stang je polsen niet omlaag buigen.',
    },
    dumbbell_wrist_curl: {
      desc: 'Maakt de vlezige binnenkant van je onderarm sterker. De beweging is kort, dus er zijn veel herhalingen nodig.',
      steps: [
        'Zit met je onderarmen op je bovenbenen, je handpalmen omhoog en je handen voorbij je knieën.',
        'Laat de halters je polsen naar achteren buigen.',
        'Buig je polsen zo ver mogelijk omhoog.',
      ],
      cue: 'Houd je onderarmen op je bovenbenen geplakt.',
    },
    barbell_wrist_curl: {
      desc: 'Laat je de stang tot in je vingers rollen, dan train je naast je polsen ook je greep.',
      steps: [
        'Zit met je onderarmen op je bovenbenen en de stang in een onderhandse greep.',
        'Laat hem zakken en naar je vingertoppen rollen.',
        'Sluit je handen en buig dan je polsen omhoog.',
      ],
      cue: 'Open je vingers niet verder dan je de stang onder controle hebt.',
    },
    dumbbell_wrist_extension: {
      desc: 'Versterkt de bovenkant van je onderarm, die je pols stabiel houdt zodra je iets vastpakt. Er is heel weinig gewicht voor nodig.',
      steps: [
        'Zit met een halter in elke hand en je onderarmen op je bovenbenen, je handpalmen omlaag en je handen voorbij je knieën.',
        'Breng je knokkels omhoog richting het plafond.',
        'Neem drie seconden om ze te laten zakken.',
      ],
      cue: 'Houd de halter losjes vast en beweeg vanuit je pols.',
    },
    bodyweight_dead_hang: {
      desc: 'Gewoon blijven hangen geeft je de greep voor pull-ups en deadlifts, en rekt je schouders lang op.',
      steps: [
        'Stap op en pak de stang bovenhands vast, met je duimen eromheen.',
        'Breng je gewicht geleidelijk over op je handen en adem rustig.',
        'Stap af voordat je vingers vanzelf opengaan.',
      ],
      cue: 'Knijp in de stang in plaats van er alleen aan te haken.',
    },
    cable_triceps_pushdown: {
      desc: 'Je triceps vormen het grootste deel van je bovenarm, en dit is de eenvoudigste manier om ze te belasten.',
      steps: [
        'Pak de stang aan de hoge katrol en houd je ellebogen tegen je lichaam.',
        'Duw hem omlaag tot je armen helemaal gestrekt zijn.',
        'Laat hem tot borsthoogte omhoogkomen terwijl je bovenarmen stil blijven.',
      ],
      cue: 'Alleen je onderarmen bewegen.',
    },
    cable_rope_triceps_pushdown: {
      desc: 'Met een touw kunnen je handen langs je bovenbenen, zodat je je armen helemaal strekt. Je neemt wat minder gewicht dan met de stang.',
      steps: [
        'Pak het touw net boven de knopen vast en leun iets naar voren.',
        'Strek je armen en breng je handen onderaan uit elkaar.',
        'Breng ze weer bij elkaar terwijl het touw omhoogkomt.',
      ],
      cue: 'Houd je armen onderaan één tel gestrekt.',
    },
    dumbbell_overhead_triceps_extension: {
      desc: 'Met je armen omhoog rekt de lange kop van je triceps op, het deel waar drukken het minst voor doet.',
      steps: [
        'Controleer of de schijven goed vastzitten. Houd de halter met beide handen onder het bovenste uiteinde en druk hem omhoog tot boven je hoofd.',
        'Buig je ellebogen en laat hem achter je nek zakken.',
        'Strek je armen zonder je rug hol te trekken.',
      ],
      cue: 'Laat je ellebogen naar voren en omhoog wijzen.',
    },
    cable_overhead_triceps_extension: {
      desc: 'Gelijkmatige weerstand waar de rek het diepst is, en er hangt niets zwaars boven je hoofd.',
      steps: [
        'Pak het touw op schouderhoogte, draai je rug naar de kabelmachine en breng het achter je nek.',
        'Stap naar voren, met één voet voor de andere, en leun van de machine weg.',
        'Strek je armen tot voorbij je voorhoofd en laat ze dan weer helemaal buigen.',
      ],
      cue: 'Houd je bovenarmen naast je oren.',
    },
    plate_overhead_triceps_extension: {
      desc: 'Een schijf ligt plat achter je hoofd en houdt je handen op een prettige afstand van elkaar.',
      steps: [
        'Houd de schijf aan beide randen vast en til hem boven je hoofd.',
        'Laat hem achter je hoofd zakken, zo ver als prettig voelt in je ellebogen.',
        'Druk hem weer omhoog tot je armen gestrekt zijn.',
      ],
      cue: 'Span je buik aan voordat de schijf zakt.',
    },
    ez_skull_crusher: {
      desc: 'Zwaar tricepswerk waar je bij het laatste stuk van bankdrukken iets aan hebt. De naam klinkt anders, maar de stang gaat achter je hoofd.',
      steps: [
        'Zet de schijven vast met sluitklemmen, ga op een bank liggen en houd de stang bij de binnenste knikken boven je schouders.',
        'Kantel je bovenarmen iets richting je kruin en buig je ellebogen tot de stang voorbij je hoofd is.',
        'Strek je armen weer, en stop de set als je nog één herhaling over hebt.',
      ],
      cue: 'Houd je ellebogen op schouderbreedte.',
    },
    dumbbell_skull_crusher: {
      desc: 'De halters gaan naast je hoofd langs en je kunt ze altijd neerleggen. Dit is dus de veiligste variant om mee te leren.',
      steps: [
        'Ga op de vloer liggen met de halters boven je schouders en je handpalmen naar elkaar toe.',
        'Buig je ellebogen tot de halters naast je oren zijn.',
        'Strek je armen weer.',
      ],
      cue: 'Houd je bovenarmen stil en buig alleen je ellebogen.',
    },
    barbell_skull_crusher: {
      desc: 'Op de vloer met een rechte stang eindigt elke herhaling waar je het gewicht veilig kunt laten liggen. Zelfs een lege stang is hier zwaar, dus kies eerst een lichte.',
      steps: [
        'Zet de schijven vast met sluitklemmen. Ga op de vloer zitten met de stang op je bovenbenen, je handen op schouderbreedte. Ga dan liggen en druk hem omhoog tot boven je schouders.',
        'Buig je ellebogen en laat hem zakken tot op de vloer, voorbij je hoofd.',
        'Strek je armen na die korte stop, en eindig de set als je nog één herhaling over hebt.',
      ],
      cue: 'Mik met de stang voorbij je hoofd, nooit op je gezicht.',
    },
    dumbbell_triceps_kickback: {
      desc: 'Alleen het allerlaatste stuk is zwaar. Het draait dus om een lichte halter en een echte pauze.',
      steps: [
        'Steun op één hand met je rug horizontaal. Pak de halter met je andere hand en breng die elleboog omhoog tot naast je lichaam.',
        'Strek die arm naar achteren en houd vast.',
        'Buig terug tot een rechte hoek en wissel na de set van arm.',
      ],
      cue: 'Laat je elleboog niet zakken als je moe wordt.',
    },
    bodyweight_bench_dip: {
      desc: 'Tricepswerk op een bank, traptrede of stoel die tegen een muur staat. Ga niet diep, want dat is zwaar voor de voorkant van je schouders.',
      steps: [
        'Pak de rand naast je heupen vast en schuif er met gebogen knieën naar voren vanaf.',
        'Zak tot je ellebogen bijna een rechte hoek maken.',
        'Druk je omhoog met je handen, niet met je voeten.',
      ],
      cue: 'Blijf met je rug vlak langs de rand.',
    },
  },
}
