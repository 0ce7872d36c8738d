/*
 * Supplies the Dutch wording for the pulling part of an exercise catalogue, as one constant object
 * with no logic of its own. One branch explains each movement family in a single sentence; the
 * other gives each exercise a description, an ordered list of steps and a one-sentence cue. The
 * two branches are keyed separately, and no exercise entry here names its family, so that link
 * can't be read or changed from this data. The import is type-only and disappears when compiled,
 * which leaves the module with no runtime dependency through it.
 */
import type { AreaTexts } from '../language-source'

/**
 * Keys are identifiers and stay untranslated; only the values are Dutch, addressing the reader as
 * "je". The annotation makes the compiler check this literal against the 'pull' variant, so a
 * mismatch is reported here. Array order is the order of performing, and some steps rely on it: in
 * band_assisted_pull_up the reader stands on the box again before freeing the foot. Some wording
 * also carries rules: weighted_pull_up says to log the plates, not body weight, and
 * bodyweight_neck_hold moves on at each signal, so forehead, back, left and right make four holds
 * with three changes between them.
 */
export const pull: AreaTexts<'pull'> = {
  families: {
    'pull-up': 'Je trekt je lichaam op naar een stang, met je handpalmen van je af.',
    'lat-pulldown': 'Je trekt een stang of handvatten van boven je hoofd omlaag naar je borst.',
    pullover: 'Liggend trek je een gewicht van achter je hoofd tot boven je borst.',
    'reverse-fly': 'Je opent je armen naar buiten en naar achteren, voor de achterkant van je schouders.',
    'bent-over-row': 'Je trekt een gewicht naar je lichaam terwijl je vanuit je heupen voorovergebogen staat.',
    'seated-row': 'Je zit rechtop en trekt handvatten naar je lichaam.',
    'chest-supported-row': 'Roeien terwijl je romp op een kussen rust.',
    shrug: 'Je trekt je schouders met gewicht op richting je oren.',
  },
  exercises: {
    bodyweight_inverted_row: {
      desc: 'Een omgekeerde push-up, en een goede tussenstap naar de pull-up. Met een hogere stang wordt het lichter.',
      steps: [
        'Leg een stang op heuphoogte in de haken, zo dat je hem er bij het trekken juist in houdt.',
        'Hang eronder met je hielen op de vloer en je lichaam recht.',
        'Trek je borst naar de stang en zak tot je armen gestrekt zijn.',
      ],
      cue: 'Houd je heupen hoog, net als in een plank.',
    },
    bodyweight_table_row: {
      desc: 'Met een stevige eettafel kun je thuis je rug al goed trainen.',
      steps: [
        'Controleer of de tafel je gewicht draagt zonder te kantelen. Gebruik nooit een glazen tafel, een klaptafel of een tafel op één poot.',
        'Ga op je rug liggen met je benen onder de tafel en je borst onder de rand. Pak de rand op schouderbreedte vast.',
        'Til je heupen op en trek je borst naar het tafelblad.',
        'Zak langzaam, en buig je knieën als het te zwaar is.',
      ],
      cue: 'Trek zo rustig dat de tafel geen millimeter beweegt.',
    },
    bodyweight_doorway_row: {
      desc: 'De lichtste vorm van roeien: je blijft op je voeten staan, en hoe verder je achteroverleunt, hoe zwaarder het wordt.',
      steps: [
        'Maak de vloer achter je vrij. Controleer of het kozijn stevig is en droge vingers er goed houvast aan hebben.',
        'Ga er dichtbij staan, met schoenen of blote voeten, en pak het met beide handen op borsthoogte vast.',
        'Leun in één rechte lijn achterover tot je armen gestrekt zijn.',
        'Trek je borst naar het kozijn, wacht even en leun weer achterover.',
      ],
      cue: 'Begin elke herhaling door je schouders naar achteren te trekken.',
    },
    bodyweight_pull_up: {
      desc: 'De maatstaf voor kracht in verhouding tot je gewicht, en een van de beste oefeningen voor een brede rug.',
      steps: [
        'Hang met een bovenhandse greep, iets breder dan je schouders.',
        'Trek eerst je schouders omlaag en trek je dan op tot je kin boven de stang is.',
        'Zak helemaal tot je armen gestrekt zijn, zonder te schoppen.',
      ],
      cue: 'Duw je ellebogen omlaag, richting je ribben.',
    },
    assisted_pull_up: {
      desc: 'Oefen de echte beweging met een gewicht dat je aankunt, en verminder de assistentie in de loop van de weken.',
      steps: [
        'Stel de assistentie in, pak de stang vast en zet je knieën één voor één op het kussen.',
        'Zak tot je armen gestrekt zijn en trek dan je kin tot boven je handen.',
        'Eindig bovenaan en stap voorzichtig af, want het kussen komt vanzelf omhoog.',
      ],
      cue: 'Trek met je rug en duw niet met je knieën.',
    },
    band_assisted_pull_up: {
      desc: 'De band helpt onderaan het meest en laat het bovenste stuk aan jou over. Neem een dunnere zodra je er tien haalt.',
      steps: [
        'Lus een onbeschadigde weerstandsband om de stang en stap vanaf een box met één voet in de lus.',
        'Kruis je andere voet eroverheen en hang stil.',
        'Trek je kin tot boven de stang en zak langzaam.',
        'Ga weer op de box staan voordat je je voet uit de lus haalt.',
      ],
      cue: 'Wacht even onderaan, zodat de band je niet omhoog laat veren.',
    },
    weighted_pull_up: {
      desc: 'Met schijven aan je heupen blijf je bij de lage aantallen herhalingen waarmee je kracht opbouwt. Registreer de schijven, niet jezelf.',
      steps: [
        'Maak de dipriem vast en pak de stang vanaf een box in plaats van te springen.',
        'Houd de schijf stil tussen je benen en trek je kin tot boven de stang.',
        'Zak gecontroleerd, en stap aan het eind weer op de box.',
      ],
      cue: 'Laat je met extra gewicht nooit naar beneden vallen.',
    },
    bodyweight_chin_up: {
      desc: 'Met je handpalmen naar je toe doen je biceps volop mee. De meeste mensen halen zo hun eerste herhaling.',
      steps: [
        'Pak de stang onderhands op schouderbreedte vast en hang met je benen bij elkaar.',
        'Trek je sleutelbeenderen naar de stang.',
        'Strek je armen helemaal als je zakt.',
      ],
      cue: 'Ga omhoog met je borst voorop en steek je kin niet uit.',
    },
    bodyweight_scapular_pull: {
      desc: 'Alleen de eerste centimeters van een pull-up. Zo leren je schouderbladen de beweging in te zetten.',
      steps: [
        'Hang aan de stang en laat je schouders naar je oren komen.',
        'Trek met gestrekte armen je schouders omlaag, zodat je lichaam een stukje omhoogkomt.',
        'Houd één seconde vast en zak langzaam terug.',
      ],
      cue: 'Je ellebogen blijven gestrekt; alleen je nek wordt langer.',
    },
    cable_lat_pulldown: {
      desc: 'Traint dezelfde spieren als een pull-up, met elk gewicht dat je wilt. Dat werkt in je eerste week net zo goed als in je tiende jaar.',
      steps: [
        'Pak de stang breder dan je schouders vast en klem je bovenbenen onder de kussens.',
        'Leun iets achterover en trek de stang voor je langs naar je bovenborst.',
        'Laat hem omhoogkomen tot je armen en schouders helemaal gestrekt zijn.',
      ],
      cue: 'Breng je borst omhoog, de stang tegemoet.',
    },
    cable_close_grip_lat_pulldown: {
      desc: 'Een smalle greep met de handpalmen naar elkaar toe rekt je lats verder op en spaart je polsen en ellebogen.',
      steps: [
        'Klik het V-handvat vast en ga zitten met je armen gestrekt boven je hoofd.',
        'Trek het naar je borstbeen, met je ellebogen dicht voor je lichaam langs.',
        'Ga langzaam mee terug naar boven.',
      ],
      cue: 'Stop zodra je ellebogen niet verder omlaaggaan.',
    },
    lever_lat_pulldown: {
      desc: 'De handvatten volgen een vaste boog om je hoofd. Je hoeft alleen nog aan trekken te denken.',
      steps: [
        'Stel de zitting zo af dat het gewicht al los is van de stapel als je armen gestrekt zijn.',
        'Trek de handvatten omlaag tot naast je schouders.',
        'Rem de handvatten af terwijl ze omhooggaan.',
      ],
      cue: 'Eerst je schouders omlaag, dan pas je armen buigen.',
    },
    bodyweight_floor_pulldown: {
      desc: 'Een pull-up, maar dan liggend: je trekt je lichaam over een gladde vloer en je lats werken zonder stang.',
      steps: [
        'Ga op een gladde vloer met je buik op een handdoek liggen. Strek je armen voor je uit en zet je handpalmen vast op de vloer.',
        'Trek je ellebogen naar je ribben, zodat je lichaam naar voren glijdt.',
        'Duw jezelf terug tot je armen gestrekt zijn.',
      ],
      cue: 'Laat je benen meeslepen en help er niet mee.',
    },
    dumbbell_pullover: {
      desc: 'Traint je lats van bovenaf met één halter. De vloer bepaalt een veilige diepte; op een bank kun je verder zodra je eraan gewend bent.',
      steps: [
        'Ga op je rug liggen en houd een goed vastgedraaide halter boven je borst, met beide handen onder het bovenste uiteinde.',
        'Laat hem met licht gebogen ellebogen achter je hoofd zakken tot je rek in je zij voelt.',
        'Trek hem terug tot boven je borst.',
      ],
      cue: 'Houd je onderste ribben laag terwijl je armen naar achteren gaan.',
    },
    plate_pullover: {
      desc: 'Een oefening voor je lats als er alleen een barbell is, ook als je nog geen pull-ups haalt.',
      steps: [
        'Ga in de lengte op een bank liggen met je hoofd bij het uiteinde, en houd een schijf stevig aan beide randen boven je borst.',
        'Breng hem in een boog naar achteren tot je armen naast je oren zijn.',
        'Haal hem terug door vanuit je oksels te trekken.',
      ],
      cue: 'Laat je ellebogen niet naar buiten wijken.',
    },
    cable_straight_arm_pulldown: {
      desc: 'Je biceps doen hier helemaal niet mee. Handig als je andere trekoefeningen vooral in je armen voelt.',
      steps: [
        'Pak een stang aan de hoge katrol, stap naar achteren en buig vanuit je heupen naar voren.',
        'Breng de stang in een boog naar je bovenbenen, zonder je ellebogen te buigen.',
        'Laat hem omhoogkomen tot je armen in één lijn zijn met je rug.',
      ],
      cue: 'Teken de grootste boog die je kunt maken.',
    },
    dumbbell_reverse_fly: {
      desc: 'Brengt een week vol drukken in balans door het deel van je schouders te trainen dat je nooit in de spiegel ziet.',
      steps: [
        'Buig je knieën licht en buig vanuit je heupen naar voren tot je rug recht en bijna horizontaal is. Laat je armen hangen.',
        'Hef de halters zijwaarts tot ze op schouderhoogte zijn.',
        'Laat ze zakken zonder je romp op te richten.',
      ],
      cue: 'Maak een wijde boog; wordt het roeien, neem dan lichtere halters.',
    },
    lever_reverse_fly: {
      desc: 'Achterstevoren op de fly-machine krijgt de achterkant van je schouders gelijkmatige weerstand en rust je onderrug.',
      steps: [
        'Zit met je gezicht naar het kussen en zet de handvatten op schouderhoogte voor je.',
        'Open je armen tot ze in één lijn zijn met je lichaam.',
        'Ga langzaam terug en keer om voordat de gewichtsstapel neerkomt.',
      ],
      cue: 'Houd je borst tegen het kussen en duw de handvatten van je weg.',
    },
    plate_reverse_fly: {
      desc: 'Eén arm tegelijk met een lichte schijf, terwijl je vrije hand je rug ontlast.',
      steps: [
        'Buig naar voren en steun met één hand op je knie of een bank.',
        'Hef de schijf zijwaarts met een bijna gestrekte arm.',
        'Laat hem tot onder je borst zakken en wissel na de set van hand.',
      ],
      cue: 'Houd beide schouders naar de vloer gericht.',
    },
    cable_face_pull: {
      desc: 'Hoog trekken en aan het eind naar buiten draaien. Zo pak je de achterkant van je schouders, je rotatorcuff en je middenrug in één keer.',
      steps: [
        'Maak het touw op ooghoogte vast en stap naar achteren tot je armen gestrekt zijn.',
        'Trek naar je gezicht en breng de uiteinden links en rechts voorbij je oren.',
        'Wacht even met je knokkels omhoog en strek je armen dan weer naar voren.',
      ],
      cue: 'Je handen horen er eerder te zijn dan je ellebogen.',
    },
    band_pull_apart: {
      desc: 'Licht en snel werk voor de achterkant van je schouders, prima in de warming-up of tussen sets drukken door.',
      steps: [
        'Houd de weerstandsband met gestrekte armen op borsthoogte voor je.',
        'Trek hem uit elkaar tot hij je borstbeen raakt.',
        'Laat hem langzaam terugkomen.',
      ],
      cue: 'Open je armen zonder je ribben naar voren te duwen.',
    },
    dumbbell_external_rotation: {
      desc: 'Versterkt de kleine spieren die je schoudergewricht op zijn plek houden. Eén tot vier kilo is voor bijna iedereen genoeg.',
      steps: [
        'Ga op je zij liggen met de halter in je bovenste hand en die elleboog in een rechte hoek tegen je ribben.',
        'Draai je onderarm omhoog richting het plafond, zo ver als het zonder moeite gaat.',
        'Laat hem langzaam naar je buik zakken en draai je na de set om.',
      ],
      cue: 'Doe alsof je een handdoek tussen je elleboog en je ribben klemt.',
    },
    barbell_bent_over_row: {
      desc: 'Geeft je hele rug meer massa, terwijl je heupen en rugstrekkers hard werken om de houding vast te houden.',
      steps: [
        'Kom overeind met de stang in een bovenhandse greep. Duw dan je heupen naar achteren tot de stang op kniehoogte hangt.',
        'Span je romp aan met een rechte rug en trek de stang naar je onderste ribben.',
        'Laat hem zakken tot je armen gestrekt zijn, zonder de hoek van je rug te veranderen.',
      ],
      cue: 'De stang komt naar jou; je borst gaat niet naar de stang.',
    },
    dumbbell_bent_over_row: {
      desc: 'Er is geen stang die tegen je buik stoot. Je ellebogen komen dus verder naar achteren, en beide kanten zijn in één set klaar.',
      steps: [
        'Buig je knieën licht en buig met een lange rug naar voren, je handpalmen naar elkaar toe.',
        'Trek beide halters naar de zijkanten van je taille.',
        'Laat ze zakken tot je schouderbladen uit elkaar glijden.',
      ],
      cue: 'Kijk een stap voor je naar de vloer, dan blijft je nek in lijn met je rug.',
    },
    barbell_pendlay_bent_over_row: {
      desc: 'Elke herhaling begint vanuit stilstand. Dat beloont krachtig trekken, en je kunt tussendoor je rug opnieuw goed zetten.',
      steps: [
        'Ga boven de stang staan met een rechte, bijna horizontale rug. Lukt dat niet, leg de stang dan hoger op blokken.',
        'Trek hem snel naar de onderkant van je borst.',
        'Zet hem terug op de vloer en span je romp opnieuw aan.',
      ],
      cue: 'Houd je heupen even hoog als de stang van de vloer komt.',
    },
    dumbbell_one_arm_row: {
      desc: 'Je steunt op één hand. Zo train je je lats zwaar over een lange beweging, terwijl je onderrug weinig hoeft te doen.',
      steps: [
        'Steun met één hand op een bank of een stevige stoel en stap naar achteren tot je rug lang is.',
        'Laat de halter hangen en trek hem dan naar je heup.',
        'Laat hem zakken tot je volledige rek voelt en wissel na de set van kant.',
      ],
      cue: 'Trek je elleboog naar je achterzak zonder je romp te draaien.',
    },
    cable_seated_row: {
      desc: 'De spanning blijft gelijk, van rekken tot aanspannen. Nergens leer je makkelijker hoe een werkende rug voelt.',
      steps: [
        'Pak het handvat en schuif naar achteren tot je rechtop zit met licht gebogen knieën.',
        'Trek het naar je navel en breng je schouderbladen naar elkaar toe.',
        'Strek je armen en laat je schouders naar voren komen.',
      ],
      cue: 'Beweeg je schouderbladen veel en je romp weinig.',
    },
    lever_seated_row: {
      desc: 'Het borstkussen houdt je op je plek. Je kunt dus ook zwaar roeien op een dag dat je onderrug moe is.',
      steps: [
        'Stel het kussen zo af dat je nog net bij de handvatten kunt.',
        'Trek tot je ellebogen voorbij je ribben zijn.',
        'Ga rustig terug tot je armen gestrekt zijn.',
      ],
      cue: 'Laat je borst nooit van het kussen komen.',
    },
    band_seated_row: {
      desc: 'Roeien dat in een koffer past. De band is aan het eind het zwaarst, dus daar even vasthouden loont.',
      steps: [
        'Ga op de vloer zitten en leg de weerstandsband stevig onder het midden van beide voeten.',
        'Trek je handen naar je taille en houd één seconde vast.',
        'Laat ze langzaam terugkomen, en pak de band dichter bij je voeten vast als het zwaarder mag.',
      ],
      cue: 'Duw je tenen iets van je af, dan kan de band niet losschieten naar je gezicht.',
    },
    dumbbell_chest_supported_row: {
      desc: 'Op een schuine bank kun je niet met je lichaam rukken, en moet je middenrug al het werk doen.',
      steps: [
        'Ga op je buik liggen op een bank die op ongeveer 30 graden staat, met je hoofd voorbij de bovenrand.',
        'Trek de halters langs de bank omhoog, met je ellebogen schuin naar buiten.',
        'Laat ze zakken tot je armen recht omlaag hangen.',
      ],
      cue: 'Knijp je schouderbladen samen voordat je de halters laat zakken.',
    },
    leverage_chest_supported_row: {
      desc: 'Gemaakt voor zwaar rugwerk, met een hefarm voor elke hand en ruimte voor meer schijven dan de meesten nodig hebben.',
      steps: [
        'Leg aan beide kanten schijven op en stel de zitting zo af dat het kussen tegen je borstbeen komt.',
        'Trek je ellebogen zo ver mogelijk naar achteren.',
        'Laat je door de hefarmen naar voren trekken tot je rek voelt, zonder de stoppers te raken.',
      ],
      cue: 'Zie je handen als haken en trek met je ellebogen.',
    },
    landmine_t_bar_row: {
      desc: 'De stang zit aan één kant vast en houdt het gewicht tussen je voeten, stabieler dan een losse barbell. Met kleine schijven kun je verder trekken.',
      steps: [
        'Ga met een been aan elke kant van de stang staan en pak hem vlak achter de schijven vast, of pak een handvat eronder.',
        'Til met je benen en blijf met een rechte rug op ongeveer 45 graden staan.',
        'Trek de schijven naar je borst en laat ze zakken tot je armen gestrekt zijn.',
      ],
      cue: 'Blijf voorovergebogen, ook als de set zwaar wordt.',
    },
    dumbbell_shrug: {
      desc: 'Een korte, simpele oefening voor het stuk tussen nek en schouder, met de halters vanzelf langs je zij.',
      steps: [
        'Sta rechtop met een halter in elke hand.',
        'Trek je schouders zo hoog mogelijk op en houd één seconde vast.',
        'Laat ze zakken tot je rek voelt.',
      ],
      cue: 'Recht omhoog en recht omlaag, zonder met je schouders te rollen.',
    },
    barbell_shrug: {
      desc: 'Je trapezius is de zwaarste halters snel ontgroeid, en een stang heeft die grens niet. Gebruik gerust straps als je greep het eerst opgeeft.',
      steps: [
        'Til de stang op met een rechte rug en houd hem vast net buiten je bovenbenen.',
        'Trek met gestrekte armen je schouders omhoog en iets naar achteren.',
        'Laat je schouders helemaal zakken.',
      ],
      cue: 'Houd je hoofd stil en veer niet mee met je knieën.',
    },
    bodyweight_reverse_snow_angel: {
      desc: 'Een langzame boog die de spieren tussen je schouderbladen de hele tijd aan het werk houdt. Fijn na een dag achter een bureau.',
      steps: [
        'Ga op je buik liggen met je armen langs je heupen en til ze net van de vloer.',
        'Beweeg ze in een wijde boog opzij en naar voren, tot je handen elkaar voorbij je hoofd bijna raken.',
        'Ga langs dezelfde boog terug zonder de vloer te raken.',
      ],
      cue: 'Laat je handen zweven en houd je blik op de vloer.',
    },
    bodyweight_neck_hold: {
      desc: 'Eén begeleide ronde versterkt je nek van alle kanten zonder hem te bewegen, met je eigen hand als weerstand.',
      steps: [
        'Zit rechtop met je kin horizontaal en blijf de hele tijd ademen.',
        'Leg een handpalm op je voorhoofd en bouw rustig een lichte druk op, terwijl je hoofd stil blijft.',
        'Ga bij elk signaal verder: eerst je achterhoofd, dan de linkerkant, dan de rechterkant.',
        'Stop meteen als je pijn, tintelingen of duizeligheid voelt.',
      ],
      cue: 'Bouw de druk rustig op en af; de helft van je kracht is genoeg.',
    },
    bodyweight_neck_curl: {
      desc: 'Alleen al je hoofd optillen is zwaar voor een ongetrainde nek. Bouw de herhalingen dus over een paar weken op.',
      steps: [
        'Ga op je rug liggen met gebogen knieën en trek je kin in.',
        'Rol je hoofd langzaam van de vloer terwijl je schouders blijven liggen.',
        'Leg het zacht terug, en stop als er iets pijn doet.',
      ],
      cue: 'Maak een onderkin voordat je je hoofd optilt.',
    },
  },
}
