import type { rirGuidance as english } from '../en/rir-guidance'
import type { Translation } from '../message-types'

export const rirGuidance = {
  effort0: 'Geen volledige herhalingen meer met dezelfde techniek. Je hoeft niet door te gaan tot er een mislukt.',
  effort1: 'Heel zwaar.',
  effort2: 'Zwaar, met weinig marge.',
  effort3: 'Duidelijke inspanning, maar je houdt controle.',
  effort4: 'Je spieren werken, met een ruime marge.',
  highMargin: 'Een comfortabele marge.',
  warmup: 'Lichte inspanning.',
  squat:
    'Je kunt buiten adem raken voordat je benen het opgeven. Beoordeel of je nog herhalingen kunt doen met dezelfde diepte en dezelfde controle.',
  hinge:
    'Je grip en je hele lichaam kunnen moe aanvoelen. Beoordeel of je nog herhalingen kunt doen met dezelfde controle over je rug en hetzelfde bereik.',
  hipExtension:
    'Je spieren kunnen zwaar aanvoelen of branden. Beoordeel of je nog herhalingen kunt doen zonder de beweging korter te maken of je onderrug te laten meehelpen.',
  press:
    'De duwbeweging kan op het zwaarste punt trager gaan. Beoordeel of je nog volledige herhalingen kunt doen zonder hulp en zonder je techniek te veranderen.',
  row: 'De trekbeweging kan korter worden als je moe wordt. Beoordeel of je nog herhalingen kunt doen zonder extra rukken of achteroverleunen.',
  verticalPull:
    'Het laatste stuk van de trekbeweging kan zwaarder worden. Houd hetzelfde bereik aan zonder verder achterover te leunen.',
  bodyweightPull:
    'Je kunt dicht bij je grens zitten zonder dat het veel brandt. Beoordeel of je nog volledige herhalingen kunt doen zonder extra te zwaaien, en met dezelfde assistentie als je die gebruikt.',
  bodyweightPush:
    'De duwbeweging kan trager gaan voordat je veel branden voelt. Houd dezelfde diepte en controle over je lichaam.',
  armIsolation:
    'Je spieren kunnen al branden terwijl je nog herhalingen over hebt. Beoordeel of je nog volledige herhalingen kunt doen zonder extra met je lichaam te zwaaien.',
  legIsolation:
    'De spier kan branden voordat je bij je grens bent. Beoordeel of je nog herhalingen kunt doen met hetzelfde bereik, zonder extra hulp van je heupen of romp.',
  raiseFly:
    'Als je moe wordt, kan het gaan branden en kan het bereik korter worden. Beoordeel of je nog herhalingen kunt doen tot hetzelfde eindpunt zonder extra te zwaaien.',
  calf: 'Een branderig gevoel alleen zegt niet hoeveel je nog over hebt. Maak de volledige enkelbeweging, zonder te veren of het bereik korter te maken.',
  grip: 'Je grip en onderarmen kunnen zwaar aanvoelen en branden. Beoordeel of je nog volledige herhalingen kunt doen met dezelfde grip en controle.',
  neck: 'Beoordeel kleine, gecontroleerde herhalingen met hetzelfde bereik. Pijn is geen teken dat je het inspanningsdoel nadert.',
  core: 'Beoordeel of je nog herhalingen kunt doen met controle over je rug en bekken. Door extra te zwaaien of het bereik te veranderen wordt de schatting minder goed te vergelijken.',
  explosive:
    'Beoordeel of je nog herhalingen kunt doen die even explosief en gecontroleerd zijn. Verandert je techniek duidelijk, dan is RIR lastig te schatten; kies ‘Ik weet het niet zeker’ als je twijfelt.',
  complex:
    'Balans en coördinatie kunnen je eerder afremmen dan je spieren. Beoordeel volledige, gecontroleerde herhalingen; kies ‘Ik weet het niet zeker’ als je het niet kunt schatten.',
  profiles: {
    squat: {
      0: 'De laatste keer omhoog kan heel traag gaan. Vanaf dezelfde diepte en met dezelfde controle over je rug krijgen je benen je niet nog eens omhoog; minder diep zakken is een andere beweging.',
      1: 'Omhoogkomen kan heel traag gaan en op het zwaarste punt veel kracht kosten. Let erop dat je heupen niet als eerste omhoogschieten en dat je controle houdt over je knieën en rug.',
      2: 'Je benen moeten hard duwen en omhoogkomen kan merkbaar trager gaan. Je haalt nog dezelfde diepte zonder het met je rug te doen.',
      3: 'Je voelt duidelijke druk in je dijen en bilspieren. Omhoogkomen kost meer moeite, maar gaat vanaf dezelfde diepte in één beweging door. Zwaar ademen alleen betekent niet dat je benen bijna op zijn.',
      4: 'Je voelt de weerstand in je dijen en bilspieren, maar je komt vloeiend omhoog zonder te vechten. Je haalt dezelfde diepte en hoeft tussen de herhalingen niet lang bij te komen.',
    },
    hinge: {
      0: 'Nog een herhaling zou ten koste gaan van je grip of de houding van je rug.',
      1: 'Het gewicht valt bijna stil. Let op een rug die bol wordt of een grip die wegglijdt.',
      2: 'De herhaling is zwaar en trager, maar je bereik en de houding van je rug blijven goed.',
      3: 'Het kost duidelijk moeite, maar je heupen strekken zonder te stoppen.',
      4: 'Je voelt de belasting, maar komt soepel rechtop met een stevige grip.',
    },
    hipExtension: {
      0: 'Je had je heupen niet nog eens helemaal kunnen strekken. Je onderrug hol trekken telt niet.',
      1: 'Je haalt de eindpositie maar net. Let erop dat je onderrug het niet overneemt.',
      2: 'Het laatste stuk is zwaar en traag, maar je heupen strekken nog helemaal.',
      3: 'Je bilspieren werken hard, maar je haalt de eindpositie zonder te stoppen.',
      4: 'Je voelt de weerstand, maar strekt je heupen soepel en houdt de positie makkelijk vast.',
    },
    press: {
      0: 'Je had het gewicht niet nog eens helemaal kunnen wegdrukken zonder te veren, hulp te krijgen of anders te gaan liggen of zitten.',
      1: 'Het gewicht valt op het zwaarste punt bijna stil. Let op scheef duwen of een rug die holler wordt.',
      2: 'De duwbeweging is zwaar en duidelijk trager, maar het bereik blijft gelijk.',
      3: 'Het kost duidelijk moeite, maar het gewicht blijft bewegen, ook voorbij het zwaarste punt.',
      4: 'Je voelt de belasting, maar duwt soepel en zonder te vechten.',
    },
    row: {
      0: 'Je had niet nog eens even ver kunnen trekken zonder hulp van je romp.',
      1: 'Je maakt de trekbeweging maar net af. Let op rukken of een romp die omhoogkomt.',
      2: 'Het einde van de trekbeweging is zwaar en traag, maar je ellebogen komen even ver naar achteren.',
      3: 'Je rug werkt hard, maar je trekt in één beweging door en je romp blijft stil.',
      4: 'Je voelt de weerstand, maar trekt soepel helemaal naar je toe.',
    },
    verticalPull: {
      0: 'Je had niet nog eens even ver omlaag kunnen trekken zonder achterover te leunen of te rukken.',
      1: 'De trekbeweging valt onderaan bijna stil. Let erop dat je niet met je lichaamsgewicht gaat trekken.',
      2: 'De trekbeweging is zwaar en trager, maar je komt op hetzelfde laagste punt uit.',
      3: 'Het kost duidelijk moeite, maar je ellebogen gaan omlaag zonder te stoppen.',
      4: 'Je voelt de weerstand, maar trekt soepel omlaag en gaat gecontroleerd terug.',
    },
    bodyweightPull: {
      0: 'Je had niet nog eens even hoog kunnen komen zonder te trappen of te zwaaien.',
      1: 'Je haalt de top maar net. Let erop dat je niet trapt of je kin naar voren steekt.',
      2: 'De weg omhoog is zwaar en trager, maar je begint en eindigt op dezelfde punten.',
      3: 'Het kost duidelijk moeite, maar je trekt jezelf in één beweging omhoog.',
      4: 'Je voelt je gewicht, maar trekt jezelf soepel omhoog zonder te vechten.',
    },
    bodyweightPush: {
      0: 'Je had jezelf niet nog eens vanaf dezelfde diepte kunnen opdrukken zonder je houding te veranderen.',
      1: 'Je valt op weg naar boven bijna stil. Let op heupen of schouders die inzakken.',
      2: 'De duwbeweging is zwaar en trager, maar je diepte en houding blijven goed.',
      3: 'Het kost duidelijk moeite, maar je drukt jezelf op zonder te stoppen.',
      4: 'Je voelt je gewicht, maar drukt jezelf soepel op en blijft stabiel.',
    },
    armIsolation: {
      0: 'Je had geen volledige herhaling meer kunnen doen zonder te zwaaien of hulp van je schouder.',
      1: 'Het gewicht valt halverwege bijna stil. Let op een elleboog die verschuift of een romp die meezwaait.',
      2: 'De herhaling is zwaar en trager, maar je elleboog buigt en strekt even ver.',
      3: 'Je arm werkt hard en kan branden, maar de beweging gaat door zonder te stoppen.',
      4: 'Je voelt de weerstand, maar beweegt soepel en houdt je bovenarm stil.',
    },
    legIsolation: {
      0: 'Je had niet nog eens dezelfde eindpositie gehaald zonder te rukken of je heupen op te tillen.',
      1: 'De beweging valt vlak voor het einde bijna stil. Let op een korter bereik of heupen die verschuiven.',
      2: 'De herhaling is zwaar en trager, maar je haalt nog het hele bereik.',
      3: 'De spier werkt hard en kan branden, maar de beweging gaat door zonder te stoppen.',
      4: 'Je voelt de weerstand, maar beweegt soepel helemaal heen en terug.',
    },
    raiseFly: {
      0: 'Je had niet nog eens dezelfde boog kunnen maken zonder te zwaaien of je ellebogen verder te buigen.',
      1: 'Je maakt de boog maar net af. Let op schouders die je optrekt of extra zwaai.',
      2: 'De boog is zwaar en trager, maar je armen komen even ver.',
      3: 'Het kost duidelijk moeite, maar je armen volgen de boog zonder te stoppen.',
      4: 'Je voelt de weerstand, maar leidt het gewicht soepel heen en terug.',
    },
    calf: {
      0: 'Je had niet nog eens even hoog kunnen komen zonder te veren of hulp van je knieën.',
      1: 'Je haalt de top maar net. Let op veren of een korter bereik.',
      2: 'Omhoogkomen is zwaar en trager, maar de rek en de hoogte blijven gelijk.',
      3: 'Je kuiten werken hard en kunnen branden, maar je haalt de top zonder te stoppen.',
      4: 'Je voelt de weerstand, maar beweegt soepel van volledige rek tot de top.',
    },
    grip: {
      0: 'Bij nog een herhaling zou je grip wegglijden of het bereik korter worden.',
      1: 'Je maakt de herhaling maar net af. Let op vingers die opengaan of een arm die meehelpt.',
      2: 'De herhaling is zwaar en trager, maar je grip en bereik blijven goed.',
      3: 'Je onderarmen werken hard, maar de beweging gaat door zonder te stoppen.',
      4: 'Je voelt de weerstand, maar beweegt soepel met een stevige grip.',
    },
    neck: {
      0: 'Je had geen rustige herhaling met hetzelfde bereik meer kunnen doen. Pijn zegt niets over RIR: stop als het pijn doet.',
      1: 'De beweging valt bijna stil. Let op rukken of hulp van je romp. Pijn betekent stoppen, wat je RIR ook is.',
      2: 'De herhaling is zwaar en trager, met hetzelfde bereik en dezelfde controle. Pijn betekent stoppen, wat je RIR ook is.',
      3: 'Je nek moet duidelijk werken, maar de beweging is rustig en gaat door. Pijn betekent stoppen, wat je RIR ook is.',
      4: 'Je voelt de weerstand, maar beweegt soepel zonder te vechten. Pijn betekent stoppen, wat je RIR ook is.',
    },
    core: {
      0: 'Je had geen volledige herhaling meer kunnen doen zonder vaart te maken of de houding van je romp te verliezen.',
      1: 'Je maakt de herhaling maar net af. Let op een rug die hol trekt of heupen die het overnemen.',
      2: 'De herhaling is zwaar en trager, maar je bereik en de controle over je romp blijven goed.',
      3: 'Je core werkt hard, maar de beweging gaat door zonder te stoppen.',
      4: 'Je voelt de spanning, maar beweegt soepel en ademt gecontroleerd.',
    },
    explosive: {
      0: 'Nog een herhaling zou de nodige snelheid of techniek missen, ook als je spieren nog meer kunnen.',
      1: 'Je haalt maar net genoeg snelheid. Let op een te late timing of een wankel einde.',
      2: 'Je werkt hard om de snelheid vast te houden, maar je bereik en techniek blijven goed.',
      3: 'Het kost duidelijk moeite, maar elke herhaling is nog snel en uit één stuk.',
      4: 'Je voelt de belasting, maar elke herhaling is snel, strak en in balans.',
    },
    complex: {
      0: 'Je techniek of balans zou een volgende volledige herhaling niet volhouden, ook als je spieren nog meer kunnen.',
      1: 'Het zwaarste deel valt bijna stil. Let op balansverlies of delen die je overslaat.',
      2: 'De beweging is zwaar en trager, maar je maakt elk deel op dezelfde manier af.',
      3: 'Het kost duidelijk moeite, maar de delen lopen nog in elkaar over.',
      4: 'Je voelt de belasting, maar de hele beweging is soepel en stabiel.',
    },
  },
} as const satisfies Translation<typeof english>
