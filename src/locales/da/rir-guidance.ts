/*
 * Describes in Danish how a set feels at a given number of reps in reserve (RIR), so that a lifter
 * can estimate that number. The texts come in three layers: general effort lines, one paragraph
 * per movement type on how to judge it, and `profiles`, which gives each movement type its own
 * description per RIR value. The movement keys at the top level and those inside `profiles` are
 * the same set, so a single movement name reaches both the general advice and the detailed scale.
 * Adding or renaming a movement means touching both places.
 */
import type { rirGuidance as english } from '../en/rir-guidance'
import type { Translation } from '../message-types'

/**
 * Each profile has the keys '0' to '4'. Property keys are strings, so the number 2 finds '2', but
 * 5 or 2.5 finds nothing; `highMargin` is a separate general line. The scale runs from 0, the
 * limit, to 4, a smooth rep: for `press`, '1' nearly stalls at the hardest point while '4' moves
 * evenly. Each '1' also names a form fault to watch for. Keep the stop-on-pain message in all five
 * `neck` entries, since a reader may see just one. For `explosive` and `complex`, '0' means
 * technique or balance fails, even if the muscles have more left.
 */
export const rirGuidance = {
  effort0: 'Ikke flere hele reps med samme teknik. Du behøver ikke prøve en til og gå i stå.',
  effort1: 'Meget krævende.',
  effort2: 'Hårdt og med lille margin.',
  effort3: 'Tydelig indsats, men stadig med kontrol.',
  effort4: 'Du arbejder, men har en god margin.',
  highMargin: 'En god margin.',
  warmup: 'Let indsats.',
  squat:
    'Du kan blive forpustet, før benene giver op. Vurder, hvor mange flere du kunne tage i samme dybde og med samme kontrol.',
  hinge:
    'Grebet og hele kroppen kan føles trætte. Vurder, hvor mange flere løft du kunne tage med samme kontrol over ryggen og lige så lang bevægelse.',
  hipExtension:
    'Musklerne kan føles tunge eller brænde. Vurder, hvor mange flere du kunne tage uden at forkorte bevægelsen eller tage lænden til hjælp.',
  press:
    'Det kan gå langsommere gennem det tungeste punkt. Vurder, hvor mange hele reps du kunne tage uden hjælp og uden at ændre teknik.',
  row: 'Trækket kan blive kortere, når du bliver træt. Vurder, hvor mange flere du kunne tage uden ekstra ryk og uden at læne dig tilbage.',
  verticalPull: 'Det kan blive hårdere at trække helt i bund. Træk lige så langt uden at læne dig længere tilbage.',
  bodyweightPull:
    'Du kan nærme dig grænsen, uden at det brænder særlig meget. Vurder, hvor mange hele reps du kunne tage uden ekstra sving og med samme assistance, hvis du bruger det.',
  bodyweightPush: 'Det kan gå langsommere, før det brænder særlig meget. Hold samme dybde og kontrol over kroppen.',
  armIsolation:
    'Musklen kan begynde at brænde, mens du stadig har reps tilbage. Vurder, hvor mange hele reps du kunne tage uden at svinge ekstra med kroppen.',
  legIsolation:
    'Musklen kan brænde, før du når grænsen. Vurder, hvor mange lige så lange reps du kunne tage uden ekstra hjælp fra hofte eller overkrop.',
  raiseFly:
    'Det kan brænde, og bevægelsen kan blive kortere, når du bliver træt. Vurder, hvor mange flere du kunne tage til samme slutpunkt uden ekstra sving.',
  calf: 'At det brænder, siger ikke i sig selv, hvor meget du har tilbage. Brug hele anklens bevægelse uden at gynge eller gøre den kortere.',
  grip: 'Greb og underarme kan føles tunge og brænde. Vurder, hvor mange hele reps du kunne tage med samme greb og kontrol.',
  neck: 'Vurder, hvor mange små, kontrollerede reps du kunne tage lige så langt. Smerte er ikke et tegn, du skal bruge til at nå indsatsmålet.',
  core: 'Vurder, hvor mange flere du kunne tage med kontrol over ryg og bækken. Ekstra sving eller en ændret bevægelse gør vurderingen sværere at sammenligne.',
  explosive:
    'Vurder, hvor mange flere du kunne tage med samme eksplosivitet og kontrol. Når teknikken tydeligt ændrer sig, er RIR svær at vurdere; vælg “Ved ikke”, hvis du er i tvivl.',
  complex:
    'Balance og koordination kan stoppe dig, før musklerne giver op. Vurder, hvor mange hele, kontrollerede reps du kunne tage; vælg “Ved ikke”, hvis du ikke kan vurdere det.',
  profiles: {
    squat: {
      '0': 'Den sidste rep kan gå meget langsomt op. Benene kan ikke få dig op igen fra samme dybde med samme kontrol over ryggen, og en højere squat er en anden bevægelse.',
      '1': 'Det kan gå meget langsomt op og koste kræfter at komme forbi det tungeste punkt. Hold øje med, om hoften skyder op først, eller om du mister kontrollen over knæ og ryg.',
      '2': 'Benene skal arbejde hårdt, og det kan gå mærkbart langsommere op. Du holder stadig samme dybde uden at løfte med ryggen.',
      '3': 'Du mærker tydeligt pres i lår og baller. Det er hårdere at komme op, men du går uden stop og i samme dybde. At du er forpustet, betyder ikke i sig selv, at benene er tæt på grænsen.',
      '4': 'Du mærker modstanden i lår og baller, men kommer op i ét flow uden at kæmpe. Du holder samme dybde og behøver ikke samle dig længe mellem hver rep.',
    },
    hinge: {
      '0': 'En rep mere ville koste dig grebet eller rygpositionen.',
      '1': 'Løftet går næsten i stå. Hold øje med, om ryggen runder, eller grebet glider.',
      '2': 'Løftet er hårdt og langsommere, men ryggen holder, og du kommer lige så langt.',
      '3': 'Du skal tage godt fat, men hoften kommer frem uden stop.',
      '4': 'Du mærker vægten, men retter dig jævnt op med et sikkert greb.',
    },
    hipExtension: {
      '0': 'Du ville ikke kunne strække hoften helt igen. At svaje i lænden tæller ikke.',
      '1': 'Du når lige akkurat slutpositionen. Hold øje med, om lænden tager over.',
      '2': 'Det sidste stykke er hårdt og langsomt, men hoften strækkes stadig helt.',
      '3': 'Ballerne arbejder hårdt, men du når slutpositionen uden stop.',
      '4': 'Du mærker modstanden, men strækker hoften jævnt og holder nemt positionen.',
    },
    press: {
      '0': 'Du ville ikke kunne presse vægten helt op igen uden afsæt, hjælp eller en ny stilling.',
      '1': 'Vægten går næsten i stå på det tungeste punkt. Hold øje med, om du presser skævt eller svajer mere.',
      '2': 'Presset er hårdt og tydeligt langsommere, men bevægelsen er lige så lang.',
      '3': 'Du skal tage godt fat, men vægten kommer forbi det tungeste punkt uden stop.',
      '4': 'Du mærker vægten, men presser jævnt uden at kæmpe.',
    },
    row: {
      '0': 'Du ville ikke kunne trække lige så langt igen uden hjælp fra overkroppen.',
      '1': 'Du får lige akkurat trukket færdigt. Hold øje med, om du rykker eller retter overkroppen op.',
      '2': 'Slutningen af trækket er hård og langsom, men albuerne kommer lige så langt tilbage.',
      '3': 'Ryggen arbejder hårdt, men du trækker uden stop og med overkroppen i ro.',
      '4': 'Du mærker modstanden, men trækker jævnt hele vejen ind.',
    },
    verticalPull: {
      '0': 'Du ville ikke kunne trække lige så langt ned igen uden at rykke eller læne dig tilbage.',
      '1': 'Trækket går næsten i stå mod bunden. Hold øje med, om kropsvægten tager over.',
      '2': 'Trækket er hårdt og langsommere, men du kommer lige så langt ned.',
      '3': 'Du skal tage godt fat, men albuerne kommer ned uden stop.',
      '4': 'Du mærker modstanden, men trækker jævnt ned og slipper op med kontrol.',
    },
    bodyweightPull: {
      '0': 'Du ville ikke kunne komme lige så højt op igen uden at sparke eller svinge.',
      '1': 'Du når lige akkurat toppen. Hold øje med, om du sparker eller strækker hagen frem.',
      '2': 'Vejen op er hård og langsommere, men du starter og slutter de samme steder.',
      '3': 'Du skal tage godt fat, men kommer op i ét sammenhængende træk.',
      '4': 'Du mærker din kropsvægt, men trækker dig jævnt op uden at kæmpe.',
    },
    bodyweightPush: {
      '0': 'Du ville ikke kunne presse dig op fra samme dybde igen uden at ændre kropsstilling.',
      '1': 'Du går næsten i stå på vej op. Hold øje med, om hofte eller skuldre synker.',
      '2': 'Presset er hårdt og langsommere, men dybden og kropsstillingen holder.',
      '3': 'Du skal tage godt fat, men presser dig op uden stop.',
      '4': 'Du mærker din kropsvægt, men presser dig jævnt og stabilt op.',
    },
    armIsolation: {
      '0': 'Du ville ikke kunne tage en hel rep mere uden sving eller hjælp fra skulderen.',
      '1': 'Vægten går næsten i stå halvvejs. Hold øje med, om albuen flytter sig, eller overkroppen gynger.',
      '2': 'Det er hårdt og går langsommere, men albuen bøjes og strækkes lige så meget.',
      '3': 'Armen arbejder hårdt og kan brænde, men bevægelsen er uden stop.',
      '4': 'Du mærker modstanden, men bevægelsen er jævn, og overarmen er i ro.',
    },
    legIsolation: {
      '0': 'Du ville ikke kunne nå samme slutposition igen uden at rykke eller løfte hoften.',
      '1': 'Bevægelsen går næsten i stå før slutningen. Hold øje med, om den bliver kortere, eller hoften flytter sig.',
      '2': 'Det er hårdt og går langsommere, men du tager stadig hele bevægelsen med.',
      '3': 'Musklen arbejder hårdt og kan brænde, men bevægelsen er uden stop.',
      '4': 'Du mærker modstanden, men bevægelsen er jævn hele vejen ud og tilbage.',
    },
    raiseFly: {
      '0': 'Du ville ikke kunne lave samme bue igen uden at svinge eller bøje albuerne mere.',
      '1': 'Du får lige akkurat lavet buen færdig. Hold øje med, om du trækker skuldrene op eller svinger ekstra.',
      '2': 'Buen er hård og langsommere, men armene kommer lige så langt.',
      '3': 'Du skal tage godt fat, men armene følger buen uden stop.',
      '4': 'Du mærker modstanden, men fører vægten jævnt begge veje.',
    },
    calf: {
      '0': 'Du ville ikke kunne komme lige så højt op igen uden at gynge eller hjælpe til med knæene.',
      '1': 'Du når lige akkurat toppen. Hold øje med, om du gynger, eller bevægelsen bliver kortere.',
      '2': 'Vejen op er hård og langsommere, men strækket og højden er de samme.',
      '3': 'Læggene arbejder hårdt og kan brænde, men du når toppen uden stop.',
      '4': 'Du mærker modstanden, men går jævnt fra fuldt stræk til toppen.',
    },
    grip: {
      '0': 'Ved en rep mere ville grebet glide, eller bevægelsen blive kortere.',
      '1': 'Du får lige akkurat gjort reppen færdig. Hold øje med, om fingrene åbner sig, eller armen hjælper til.',
      '2': 'Det er hårdt og går langsommere, men grebet holder, og du kommer lige så langt.',
      '3': 'Underarmene arbejder hårdt, men bevægelsen er uden stop.',
      '4': 'Du mærker modstanden, men bevægelsen er jævn, og grebet er sikkert.',
    },
    neck: {
      '0': 'Du ville ikke kunne tage en rolig, lige så lang rep mere. Smerte siger intet om RIR: Stop, hvis det gør ondt.',
      '1': 'Bevægelsen går næsten i stå. Hold øje med, om du rykker eller tager overkroppen til hjælp. Smerte betyder stop, uanset RIR.',
      '2': 'Det er hårdt og går langsommere, men bevægelsen og kontrollen er den samme. Smerte betyder stop, uanset RIR.',
      '3': 'Nakken arbejder tydeligt, men bevægelsen er rolig og uden stop. Smerte betyder stop, uanset RIR.',
      '4': 'Du mærker modstanden, men bevæger dig jævnt uden at kæmpe. Smerte betyder stop, uanset RIR.',
    },
    core: {
      '0': 'Du ville ikke kunne tage en hel rep mere uden at tage fart eller miste spændingen i coren.',
      '1': 'Du får lige akkurat gjort reppen færdig. Hold øje med, om ryggen svajer, eller hoften tager over.',
      '2': 'Det er hårdt og går langsommere, men kontrollen holder, og du kommer lige så langt.',
      '3': 'Coren arbejder hårdt, men bevægelsen er uden stop.',
      '4': 'Du mærker spændingen, men bevæger dig jævnt og trækker vejret med kontrol.',
    },
    explosive: {
      '0': 'En rep mere ville mangle den fart eller teknik, den kræver, også selvom musklerne har mere tilbage.',
      '1': 'Du får lige akkurat fart nok på. Hold øje med, om timingen skrider, eller afslutningen bliver ustabil.',
      '2': 'Du arbejder hårdt for at holde farten, men bevægelsen og teknikken holder.',
      '3': 'Du skal tage godt fat, men hver rep er stadig hurtig og i ét stykke.',
      '4': 'Du mærker belastningen, men hver rep er hurtig, skarp og i balance.',
    },
    complex: {
      '0': 'Teknikken eller balancen ville ikke holde til en hel rep mere, også selvom musklerne har mere tilbage.',
      '1': 'Den hårdeste del går næsten i stå. Hold øje med, om du mister balancen eller springer dele over.',
      '2': 'Det er hårdt og går langsommere, men du laver alle dele på samme måde.',
      '3': 'Du skal tage godt fat, men delene glider stadig over i hinanden.',
      '4': 'Du mærker belastningen, men hele bevægelsen er jævn og stabil.',
    },
  },
} as const satisfies Translation<typeof english>
