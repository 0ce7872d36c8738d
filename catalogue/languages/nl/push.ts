/*
 * Holds the Dutch wording for the pushing area of the exercise catalogue as one exported constant,
 * with no logic and nothing computed. One half gives a single sentence per movement family; the
 * other gives every exercise a description, ordered steps and a closing cue. The two halves are
 * parallel and don't refer to each other, so the link from an exercise to its family has to come
 * from elsewhere. The import is type-only and disappears when compiled, which leaves this module
 * with no runtime dependency here.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation makes the compiler check this literal against the area's type, so treat keys as
 * identifiers and translate only values. Hyphenated family keys need quotes; `dip` doesn't. Order
 * within `steps` carries meaning: `barbell_bench_press` has six, and its first sets the safety
 * arms before the bar leaves the hooks in the third. Other entries have three or four. One-sided
 * lifts such as `landmine_angled_press` put the change of side in the last step. Keep the opposite
 * load rules: on `assisted_dip`, going from 30 to 20 kg is progress, while `weighted_dip` logs
 * only added weight, so 10 kg on the belt is recorded as 10.
 */
export const push: AreaTexts<'push'> = {
  families: {
    'bench-press': 'Je ligt op een vlakke bank en drukt een gewicht van je borst omhoog.',
    'incline-press': 'Drukken met een schuine rugleuning. Je bovenborst doet meer van het werk.',
    'chest-press': 'Zittend druk je twee handvatten naar voren langs een vaste baan.',
    'chest-fly': 'Je brengt je bijna gestrekte armen voor je borst naar elkaar toe.',
    'overhead-press': 'Je drukt een gewicht vanaf je schouders omhoog tot je armen boven je hoofd gestrekt zijn.',
    'push-up': 'Je drukt je lichaam van de vloer omhoog en houdt het zo recht als een plank.',
    dip: 'Je laat je tussen twee evenwijdige stangen zakken en drukt je weer omhoog.',
    'lateral-raise': 'Je heft je armen zijwaarts, voor de zijkant van je schouders.',
    'front-raise': 'Je heft je armen naar voren, voor de voorkant van je schouders.',
    'upright-row': 'Je trekt een gewicht langs je lichaam omhoog, met je ellebogen voorop.',
  },
  exercises: {
    barbell_bench_press: {
      desc: 'De klassieke krachttest voor je bovenlichaam. Met een barbell druk je meer dan met wat dan ook, en je kunt in kleine stappen zwaarder gaan.',
      steps: [
        'Stel de veiligheidsarmen net lager af dan je opgeheven borst, maar hoger dan je keel. Of vraag een spotter.',
        'Ga liggen met je ogen onder de stang. Zet je voeten stevig neer en trek je schouderbladen naar achteren en omlaag.',
        'Pak de stang iets breder dan je schouders vast, met je duimen eromheen, en til hem uit de haken tot boven je borst.',
        'Laat de stang naar je onderborst zakken. Houd je onderarmen verticaal.',
        'Druk omhoog en iets richting je hoofd tot je armen gestrekt zijn.',
        'Strek je ellebogen helemaal voordat je de stang terug naar de haken brengt.',
      ],
      cue: 'Houd je schouderbladen van de eerste tot de laatste herhaling stevig tegen de bank.',
    },
    dumbbell_bench_press: {
      desc: 'Elke arm draagt zijn eigen gewicht en volgt zijn eigen baan. Dat rekt je borst ver op en voelt voor de meeste schouders prettig.',
      steps: [
        'Ga zitten met de halters op je bovenbenen. Ga dan achterover liggen en breng ze boven je borst.',
        'Laat ze naast je borst zakken, met je ellebogen ongeveer 45 graden van je lichaam.',
        'Druk omhoog tot je armen gestrekt zijn.',
        'Breng na de laatste herhaling je knieën naar de halters en rol omhoog tot je zit.',
      ],
      cue: 'Houd elke pols recht boven je elleboog.',
    },
    barbell_close_grip_bench_press: {
      desc: 'Met je handen dichter bij elkaar buigen je ellebogen verder. Zo moeten ook je triceps zwaar werken.',
      steps: [
        'Stel de veiligheidsarmen af en pak de stang op schouderbreedte vast, niet smaller.',
        'Laat de stang naar de onderkant van je borstbeen zakken, met je ellebogen dicht langs je lichaam.',
        'Druk omhoog tot je ellebogen helemaal gestrekt zijn.',
      ],
      cue: 'Laat je bovenarmen langs je ribben strijken als de stang zakt.',
    },
    smith_bench_press: {
      desc: 'De rails houden de stang in balans. Al je kracht gaat naar je borst, en je kunt ook zonder spotter hard trainen.',
      steps: [
        'Zet de bank zo neer dat de stang op je onderborst uitkomt. Stel de stoppers zo af dat ze de stang net boven je borst tegenhouden.',
        'Pak de stang iets breder dan je schouders vast en draai hem uit de haken.',
        'Laat hem gecontroleerd zakken en druk tot je armen gestrekt zijn.',
        'Draai de haken weer vast voordat je loslaat.',
      ],
      cue: 'Knelt het in je schouders, verschuif dan de bank en niet je ellebogen.',
    },
    dumbbell_incline_press: {
      desc: 'Een favoriet om je borst onder de sleutelbeenderen op te bouwen. Een lage stand is genoeg; zet je de bank steil, dan wordt het schouderdrukken.',
      steps: [
        'Zet de rugleuning op ongeveer 30 graden en breng de halters met hulp van je knieën op hun plek.',
        'Laat ze links en rechts naast je bovenborst zakken.',
        'Druk ze omhoog tot boven je schouders, zonder ze tegen elkaar te stoten.',
      ],
      cue: 'Houd je borst hoog terwijl de halters zakken.',
    },
    barbell_incline_press: {
      desc: 'Zwaar drukken, tussen bankdrukken en schouderdrukken in. Reken op wat minder gewicht dan op een vlakke bank.',
      steps: [
        'Zet de bank in het rek op ongeveer 30 graden en breng de veiligheidsarmen op hun plek.',
        'Trek je schouderbladen naar achteren en til de stang uit de haken tot boven je schouders.',
        'Laat hem naar je bovenborst zakken, een paar centimeter onder je sleutelbeenderen.',
        'Druk recht omhoog en houd je billen op de zitting.',
      ],
      cue: 'Houd je ellebogen de hele weg onder de stang.',
    },
    lever_chest_press: {
      desc: 'Makkelijk te leren en veilig tot dicht bij spierfalen. Daarom een goede eerste borstoefening, en ook een goede laatste.',
      steps: [
        'Stel de zitting zo af dat de handvatten ter hoogte van het midden van je borst zijn.',
        'Leun tegen de rugleuning en druk tot je armen gestrekt zijn.',
        'Ga terug tot je rek in je borst voelt, zonder dat de gewichtsstapel neerkomt.',
      ],
      cue: 'Houd je schouders tegen de rugleuning, ook als je armen zich strekken.',
    },
    leverage_chest_press: {
      desc: 'Twee losse hefarmen voorkomen dat je sterkste kant het overneemt, terwijl de machine je stabiel houdt.',
      steps: [
        'Leg op beide armen evenveel gewicht en stel de zitting zo af dat de handvatten bij het midden van je borst zijn.',
        'Zet je voeten stevig neer en druk beide handvatten tegelijk naar voren.',
        'Laat ze langzaam terugkomen en keer om net voordat de hefarmen hun steun raken.',
      ],
      cue: 'Laat je zwakste arm het tempo bepalen.',
    },
    dumbbell_floor_press: {
      desc: 'Borstdrukken met halters zonder bank. De vloer maakt de beweging korter. Dat spaart je schouders en vraagt meer van je triceps.',
      steps: [
        'Ga zitten met de halters op je bovenbenen en rol op je rug, met gebogen knieën.',
        'Druk de halters omhoog tot boven je borst.',
        'Laat ze zakken tot je bovenarmen licht op de vloer rusten, wacht even en druk opnieuw.',
      ],
      cue: 'Laat je ellebogen zo zacht landen alsof de vloer van glas is.',
    },
    dumbbell_chest_fly: {
      desc: 'Het zwaarst precies waar je borst het verst is opgerekt. Met lichte halters kom je dus al ver.',
      steps: [
        'Ga op een bank liggen met de halters boven je borst, je handpalmen naar elkaar toe en je ellebogen licht gebogen.',
        'Open je armen in een wijde boog tot de halters ongeveer op borsthoogte zijn.',
        'Breng ze langs dezelfde boog terug.',
      ],
      cue: 'Houd je ellebogen steeds even ver gebogen, alsof je een ton omhelst.',
    },
    cable_chest_fly: {
      desc: 'De kabels trekken nog naar buiten als je handen elkaar raken. Je borst krijgt dus nergens in de boog rust.',
      steps: [
        'Zet beide katrollen op schouderhoogte, pak de handvatten en stap naar voren, met één voet voor de andere.',
        'Breng je handen in een boog voor je borst bij elkaar.',
        'Laat ze langzaam opengaan tot je rek over je borst voelt.',
      ],
      cue: 'Denk eraan je ellebogen bij elkaar te brengen, niet je handen.',
    },
    lever_chest_fly: {
      desc: 'De eenvoudigste manier om je borst moe te maken zonder dat je triceps eerder opgeven.',
      steps: [
        'Stel de zitting zo af dat je handen net onder schouderhoogte zijn, en de armen van de machine zo dat je lichte rek voelt.',
        'Breng de handvatten voor je bij elkaar en houd dat even vast.',
        'Open langzaam en houd je rug tegen het kussen.',
      ],
      cue: 'Houd je borst verder naar voren dan je schouders.',
    },
    dumbbell_floor_chest_fly: {
      desc: 'De vloer houdt je armen tegen voordat je schouders te ver oprekken. Een milde fly dus, ideaal voor thuis.',
      steps: [
        'Ga op je rug liggen met gebogen knieën en de halters boven je borst.',
        'Laat je armen zijwaarts zakken tot je ellebogen de vloer net raken.',
        'Breng de halters weer bij elkaar zonder te rusten.',
      ],
      cue: 'Tik de vloer aan, maar leun er niet op.',
    },
    plate_squeeze_press: {
      desc: 'Je borst werkt doordat je een lichte schijf tussen je handpalmen klemt. Een afsluiter die je gewrichten spaart als je geen halters of kabels hebt.',
      steps: [
        'Ga op je rug liggen met een lichte schijf rechtop tussen je handpalmen en je vingers over de rand.',
        'Knijp hard en druk de schijf langzaam vanaf je borstbeen omhoog, ruim uit de buurt van je gezicht.',
        'Laat hem weer zakken en blijf net zo hard knijpen.',
      ],
      cue: 'Knijp harder dan je drukt.',
    },
    barbell_overhead_press: {
      desc: 'Staand drukken zonder hulp van je benen geeft sterke schouders en een romp die ze kan dragen. Vooruitgang gaat hier in kleine stappen.',
      steps: [
        'Neem de stang op sleutelbeenhoogte uit het rek, met je handen net buiten je schouders.',
        'Span je billen en buik aan en trek je kin in, zodat de stang erlangs kan.',
        'Druk recht omhoog en breng je hoofd naar voren zodra de stang erlangs is.',
        'Laat hem gecontroleerd naar je sleutelbeenderen zakken.',
      ],
      cue: 'Eindig met de stang boven het midden van je voeten, zonder achterover te leunen.',
    },
    dumbbell_overhead_press: {
      desc: 'Je hebt alleen wat vloerruimte nodig en draait je handen in de stand die je schouders het prettigst vinden.',
      steps: [
        'Sta op heupbreedte met de halters bij je schouders en je ellebogen iets voor je lichaam.',
        'Druk omhoog tot je armen naast je oren zijn.',
        'Laat de halters tot kinhoogte zakken en houd je benen stil.',
      ],
      cue: 'Houd je ribben laag terwijl je armen omhooggaan.',
    },
    dumbbell_seated_overhead_press: {
      desc: 'Met een rugleuning hoef je niet te balanceren. Alleen je schouders bepalen wanneer de set voorbij is.',
      steps: [
        'Zet de rugleuning één stand lager dan rechtop.',
        'Breng de halters één voor één met een duwtje van je bovenbeen naar je schouders.',
        'Druk ze omhoog tot boven je hoofd en laat ze zakken tot ze lager zijn dan je oren.',
      ],
      cue: 'Houd je billen helemaal achter op de zitting.',
    },
    lever_overhead_press: {
      desc: 'Je hoeft geen gewichten op hun plek te worstelen. Al je kracht gaat naar de herhalingen zelf.',
      steps: [
        'Zet de zitting zo hoog dat de handvatten op schouderhoogte beginnen.',
        'Kies de greep die het best voelt en druk omhoog.',
        'Laat de handvatten langzaam zakken en keer om net voordat de gewichtsstapel neerkomt.',
      ],
      cue: 'Houd je ellebogen recht onder de handvatten.',
    },
    dumbbell_arnold_press: {
      desc: 'Door je armen onderweg te draaien wordt de beweging langer en begint de voorkant van je schouders lager met werken.',
      steps: [
        'Zit rechtop met de halters voor je kin en je handpalmen naar je toe.',
        'Open je ellebogen en druk omhoog, terwijl je je handpalmen naar voren draait.',
        'Draai weer terug terwijl je de halters laat zakken.',
      ],
      cue: 'Maak van draaien en drukken één vloeiende beweging.',
    },
    landmine_angled_press: {
      desc: 'De stang gaat schuin omhoog en naar voren. Die baan past vaak bij schouders die recht omhoog drukken niet prettig vinden.',
      steps: [
        'Kniel op één knie en houd het uiteinde van de stang bij je schouder aan diezelfde kant.',
        'Druk omhoog en van je af, en leun aan het eind iets mee naar voren.',
        'Laat de stang naar je schouder zakken en wissel na de laatste herhaling van kant.',
      ],
      cue: 'Laat je schouderblad met de stang mee naar voren komen.',
    },
    bodyweight_pike_push_up: {
      desc: 'Met je heupen hoog wordt een push-up schouderdrukken. Is de vloer te zwaar, begin dan met een korte beweging en je handen op een opstapje.',
      steps: [
        'Loop vanuit een plank met je voeten naar je handen tot je lichaam een omgekeerde V vormt. Buig je knieën als dat nodig is.',
        'Laat je kruin zakken naar een punt net voor je handen.',
        'Duw omhoog en naar achteren tot je armen in één lijn zijn met je romp.',
      ],
      cue: 'Houd je heupen de hele herhaling hoog.',
    },
    bodyweight_push_up: {
      desc: 'De borstoefening die je altijd bij je hebt. Je drukt ongeveer twee derde van je gewicht omhoog en leert intussen je romp strak te houden.',
      steps: [
        'Zet je handen net buiten je schouders en stap met je voeten naar achteren tot een plank.',
        'Laat je borst zakken tot net boven de vloer, met je ellebogen schuin naar achteren.',
        'Duw de vloer van je af tot je armen gestrekt zijn.',
      ],
      cue: 'Borst en heupen gaan samen omlaag en komen samen omhoog.',
    },
    bodyweight_kneeling_push_up: {
      desc: 'Op je knieën is het licht genoeg om volledige, diepe herhalingen te oefenen voordat je op je tenen gaat.',
      steps: [
        'Kniel op iets zachts en loop met je handen naar voren tot je van knieën tot hoofd recht bent.',
        'Buig je ellebogen tot je borst tussen je handen bijna de vloer raakt.',
        'Druk je weer omhoog zonder in je heupen te knikken.',
      ],
      cue: 'Span je billen aan, dan bewegen je heupen vanzelf mee.',
    },
    bodyweight_decline_push_up: {
      desc: 'Met je voeten hoger komt er meer gewicht op je handen en je bovenborst. De volgende stap als gewone push-ups makkelijk zijn.',
      steps: [
        'Zet je tenen op een stevige bank en je handen onder je schouders.',
        'Zak tot je gezicht net boven de vloer is.',
        'Druk je omhoog met je lichaam in één lijn.',
      ],
      cue: 'Houd je ribben laag, zodat je onderrug niet kan doorhangen.',
    },
    bodyweight_incline_push_up: {
      desc: 'Met je handen op het aanrecht, een traptrede of de bank bepaalt de hoogte hoe zwaar het is. Hoe lager, hoe zwaarder.',
      steps: [
        'Zet je handen iets breder dan je schouders op een rand die niet kan wegglijden.',
        'Loop met je voeten naar achteren tot je lichaam recht is.',
        'Breng je onderborst naar de rand en druk je weer weg.',
      ],
      cue: 'Raak de rand met je borst, niet met je kin.',
    },
    bodyweight_diamond_push_up: {
      desc: 'Met je handen dicht bij elkaar is dit het zwaarste tricepswerk dat je op een kale vloer kunt doen.',
      steps: [
        'Zet je handen onder je borstbeen met je duimen bijna tegen elkaar. Zet ze verder uit elkaar als je polsen protesteren.',
        'Laat je borst naar je handen zakken, met je ellebogen naar achteren.',
        'Druk omhoog tot je armen helemaal gestrekt zijn.',
      ],
      cue: 'Stuur je ellebogen richting je voeten, niet opzij.',
    },
    bodyweight_dip: {
      desc: 'Je hele gewicht op je borst en triceps. Leun je naar voren, dan werkt je borst meer; blijf je rechtop, dan werken je armen meer.',
      steps: [
        'Stap op tot je met gestrekte armen steunt en duw je schouders weg van je oren.',
        'Leun iets naar voren en zak tot je bovenarmen horizontaal zijn, of zo ver als prettig voelt in je schouders.',
        'Druk je weer omhoog zonder met je benen te zwaaien.',
      ],
      cue: 'Zak langzaam en veer onderaan nooit terug.',
    },
    assisted_dip: {
      desc: 'Een tegengewicht draagt een deel van je gewicht terwijl je de beweging leert. Minder gewicht op de stapel is hier dus vooruitgang.',
      steps: [
        'Kies je assistentie en pak de handvatten vast voordat je op het kussen knielt.',
        'Buig je ellebogen tot ongeveer een rechte hoek.',
        'Druk je omhoog. Stap na de laatste herhaling met één voet tegelijk af, met het kussen bovenaan.',
      ],
      cue: 'Maak je nek lang en zak niet weg tussen je schouders.',
    },
    weighted_dip: {
      desc: 'Zijn twaalf nette dips routine, dan maakt een dipriem er weer zware krachttraining van. Registreer alleen het extra gewicht.',
      steps: [
        'Hang de schijf aan een korte ketting en houd hem tussen je bovenbenen.',
        'Stap op tot je met gestrekte armen steunt en wacht tot het gewicht stil hangt.',
        'Zak even diep als zonder gewicht en druk je omhoog.',
      ],
      cue: 'Hang er alleen gewicht bij zolang je even diep blijft zakken.',
    },
    dumbbell_lateral_raise: {
      desc: 'Dé oefening voor bredere schouders. Bij drukken krijgt de zijkant van je schouders te weinig werk, en dit vult dat aan met heel weinig gewicht.',
      steps: [
        'Sta met lichte halters langs je zij en je ellebogen licht gebogen.',
        'Hef je armen zijwaarts en iets naar voren, tot schouderhoogte.',
        'Neem twee keer zo veel tijd om ze te laten zakken.',
      ],
      cue: 'Reik naar de muren, niet naar het plafond.',
    },
    cable_lateral_raise: {
      desc: 'De kabel trekt dwars voor je lichaam langs. Zo is de beweging ook onderaan zwaar, waar een halter bijna niets weegt.',
      steps: [
        'Sta met je zij naar een lage katrol en pak het handvat met de hand die er het verst vandaan is.',
        'Hef je arm zijwaarts tot schouderhoogte.',
        'Laat hem zakken tot je hand voor je heup is en wissel na de set van kant.',
      ],
      cue: 'Houd je romp zo stil als de kabelmachine naast je.',
    },
    lever_lateral_raise: {
      desc: 'Met kussens tegen je bovenarmen spelen greep en zwaaien geen rol. Elke herhaling is zo strak als de eerste.',
      steps: [
        'Stel de zitting af tot je schouders op één lijn zijn met de draaipunten.',
        'Duw de kussens naar buiten en omhoog tot je armen horizontaal zijn.',
        'Laat ze zakken zonder dat de gewichtsstapel neerkomt.',
      ],
      cue: 'Til met je ellebogen en houd je handen ontspannen.',
    },
    plate_lateral_raise: {
      desc: 'Een kleine schijf doet het werk van een halter als er alleen een stang is.',
      steps: [
        'Houd een schijf vast aan de rand of het greepgat en zet je andere hand in je zij.',
        'Hef hem zijwaarts tot je arm horizontaal is.',
        'Laat hem langzaam zakken, maak de set af en wissel van hand.',
      ],
      cue: 'Stop de set zodra je je heupen nodig hebt om de schijf op gang te krijgen.',
    },
    dumbbell_front_raise: {
      desc: 'Gericht werk voor de voorkant van je schouders. Het nuttigst in weken waarin je weinig drukt.',
      steps: [
        'Houd de halters voor je bovenbenen, met je handpalmen omlaag of naar elkaar toe.',
        'Hef ze met bijna gestrekte armen naar voren tot schouderhoogte.',
        'Laat ze zakken tot ze helemaal stilhangen voordat je aan de volgende herhaling begint.',
      ],
      cue: 'Leun niet achterover om het gewicht tegemoet te komen.',
    },
    plate_front_raise: {
      desc: 'Beide handen delen één schijf, met de duimen omhoog. Die greep vinden de meeste schouders prettig.',
      steps: [
        'Pak de schijf vast als een stuur en span je buik aan.',
        'Hef hem tot je door het gat kunt kijken.',
        'Breng hem langzaam terug naar je bovenbenen.',
      ],
      cue: 'Houd je nek lang en je schouders laag.',
    },
    barbell_upright_row: {
      desc: 'Traint de zijkant van je schouders en je bovenste trapezius samen. Met een brede greep en niet te hoog blijft het prettig.',
      steps: [
        'Houd de stang tegen je bovenbenen, met je handen minstens op schouderbreedte.',
        'Trek je ellebogen naar buiten en omhoog tot de stang bij je onderborst is.',
        'Laat hem dicht langs je lichaam zakken, en trek minder hoog als er iets knelt.',
      ],
      cue: 'Je ellebogen hoeven nooit boven je schouders uit te komen.',
    },
    dumbbell_upright_row: {
      desc: 'Je handen kunnen onderweg uit elkaar bewegen. Dat is prettiger voor je polsen dan een stang.',
      steps: [
        'Begin met de halters tegen de voorkant van je bovenbenen.',
        'Trek je ellebogen naar buiten en omhoog tot de halters op borsthoogte zijn.',
        'Laat ze langs dezelfde weg zakken.',
      ],
      cue: 'Houd je ellebogen hoger dan je handen.',
    },
    bodyweight_y_raise: {
      desc: 'Het gewicht van je armen is genoeg voor de kleine spieren die je schouderbladen sturen als je boven je hoofd reikt.',
      steps: [
        'Ga op je buik liggen met je armen in een Y voorbij je hoofd en je duimen omhoog.',
        'Til je armen van de vloer terwijl je voorhoofd blijft liggen.',
        'Houd twee seconden vast en laat ze zacht zakken.',
      ],
      cue: 'Schuif je schouderbladen naar je achterzakken terwijl je armen omhooggaan.',
    },
  },
}
