import type { rirGuidance as english } from '../en/rir-guidance'
import type { Translation } from '../message-types'

export const rirGuidance = {
  effort0: 'Ingen flere hele reps med samme teknikk. Du trenger ikke å prøve på neste rep og mislykkes.',
  effort1: 'Svært krevende.',
  effort2: 'Tungt, med lite å gå på.',
  effort3: 'Tydelig innsats, men du har fortsatt kontroll.',
  effort4: 'Du jobber, men har godt med krefter igjen.',
  highMargin: 'Mye å gå på.',
  warmup: 'Lett innsats.',
  squat:
    'Du kan gå tom for pust før beina er ferdige. Tell hvor mange reps du kunne tatt til med samme dybde og kontroll.',
  hinge:
    'Grepet eller ryggen kan gi etter før setet og baksiden av lårene gjør det. Tell bare reps du kunne tatt til med sikkert grep og samme ryggstilling.',
  hipExtension:
    'Det kan svi i setet lenge før grensen. Tell hvor mange reps du kunne tatt til med helt strak hofte, uten å svaie i korsryggen.',
  press:
    'Vekten kan kjennes tung fra første rep, og én treg rep er ikke nødvendigvis den siste. Tell hvor mange reps du kunne presset til med samme utslag, uten å sprette vekten eller endre stilling.',
  row: 'Armene kan bli slitne først, og litt sving får det til å virke som du har mer igjen. Tell hvor mange reps du kunne trukket like langt med overkroppen i ro.',
  verticalPull:
    'Slitne underarmer sier lite om hva ryggen har igjen. Tell hvor mange reps du kunne trukket like langt ned, uten å rykke eller lene deg mer bakover.',
  bodyweightPull:
    'Det er slitsomt bare å henge, og de siste repsene kan forsvinne fort. Tell hvor mange du kunne tatt til fra samme start til samme høyde, uten å sparke eller svinge.',
  bodyweightPush:
    'I lange sett kan det svi lenge før grensen. Tell hvor mange reps du kunne tatt til med samme dybde og kroppsstilling.',
  armIsolation:
    'Svie og pump kommer ofte lenge før grensen. Tell hvor mange reps du kunne tatt til med samme utslag, rolig overarm og uten ekstra sving.',
  legIsolation:
    'Kraftig svie kan få deg til å stoppe med flere reps igjen. Tell hvor mange du kunne tatt til med samme utslag, uten å rykke eller løfte hoften.',
  raiseFly:
    'Det svir tidlig, og farten tar lett over jobben. Tell hvor mange reps du kunne tatt til i samme bue, med samme bøy i albuen og uten ekstra sving.',
  calf: 'Det svir ofte i leggene lenge før kreftene tar slutt. Tell hvor mange reps du kunne tatt til fra samme strekk til samme høyde, uten å gynge.',
  grip: 'Stinne underarmer og sår hud betyr ikke at kreftene er borte. Tell hvor mange reps du kunne tatt til med samme utslag og sikkert grep.',
  neck: 'Nakketrening kan kjennes uvant selv når den er lett, så tell hvor mange rolige reps du kunne tatt til med samme utslag og kontroll. Smerte sier ingenting om RIR: Stopp hvis det gjør vondt.',
  core: 'Svie og skjelving kan komme tidlig, og hoftene tar lett over. Tell hvor mange reps du kunne tatt til med samme utslag og kontroll i kjernen, uten å ta fart.',
  explosive:
    'Fart, teknikk eller balanse kan sette stopp før musklene er tomme, og da er RIR vanskelig å anslå. Tell bare reps du kunne tatt like raskt og rent. Er du i tvil, velger du «Usikker».',
  complex:
    'Teknikk, balanse eller koordinasjon kan sette stopp før musklene er tomme, og da er RIR vanskelig å anslå. Tell bare reps der du ville hatt kontroll på hele bevegelsen. Er du i tvil, velger du «Usikker».',
  profiles: {
    squat: {
      '0': 'Du hadde ikke kommet opp fra samme dybde en gang til. En grunnere repetisjon teller ikke.',
      '1': 'Det stopper nesten på vei opp. Pass på at ikke hoften forskyver seg eller ryggen gir etter.',
      '2': 'Det går tungt og tydelig tregere opp, men dybden er den samme.',
      '3': 'Beina må jobbe, men du kommer opp i én sammenhengende bevegelse.',
      '4': 'Du kjenner vekten, men kommer opp jevnt og uten å kjempe.',
    },
    hinge: {
      '0': 'En rep til ville gått på bekostning av grepet eller ryggstillingen.',
      '1': 'Løftet stopper nesten opp. Pass på at ikke ryggen krummer seg eller grepet glipper.',
      '2': 'Løftet er tungt og tregere, men utslaget og ryggstillingen holder.',
      '3': 'Du må ta i, men hoften går frem uten stopp.',
      '4': 'Du kjenner vekten, men retter deg jevnt opp med sikkert grep.',
    },
    hipExtension: {
      '0': 'Du hadde ikke fått strukket hoften helt ut igjen. Å svaie i korsryggen teller ikke.',
      '1': 'Du når så vidt sluttstillingen. Pass på at ikke korsryggen tar over.',
      '2': 'Siste del går tungt og tregt, men hoften strekkes fortsatt helt ut.',
      '3': 'Setet må jobbe, men du når sluttstillingen uten stopp.',
      '4': 'Du kjenner motstanden, men strekker hoften jevnt og holder stillingen lett.',
    },
    press: {
      '0': 'Du hadde ikke fått presset vekten helt ut igjen uten sprett, hjelp eller ny stilling.',
      '1': 'Vekten stopper nesten på det tyngste punktet. Pass på at du ikke presser skjevt eller svaier mer.',
      '2': 'Presset er tungt og tydelig tregere, men utslaget er det samme.',
      '3': 'Du må ta i, men vekten går forbi det tyngste punktet uten stopp.',
      '4': 'Du kjenner vekten, men presser jevnt og uten å kjempe.',
    },
    row: {
      '0': 'Du hadde ikke klart å trekke like langt igjen uten hjelp fra overkroppen.',
      '1': 'Du fullfører så vidt trekket. Pass på at du ikke rykker eller reiser overkroppen.',
      '2': 'Slutten av trekket går tungt og tregt, men albuene kommer like langt bak.',
      '3': 'Ryggen må jobbe, men trekket går uten stopp og overkroppen er i ro.',
      '4': 'Du kjenner motstanden, men trekker jevnt helt inn.',
    },
    verticalPull: {
      '0': 'Du hadde ikke klart å trekke like langt ned igjen uten å rykke eller lene deg bakover.',
      '1': 'Trekket stopper nesten mot bunnen. Pass på at du ikke drar med kroppsvekten.',
      '2': 'Trekket er tungt og tregere, men du kommer like langt ned.',
      '3': 'Du må ta i, men albuene går ned uten stopp.',
      '4': 'Du kjenner motstanden, men trekker jevnt ned og slipper kontrollert opp.',
    },
    bodyweightPull: {
      '0': 'Du hadde ikke kommet like høyt igjen uten å sparke eller svinge.',
      '1': 'Du når så vidt toppen. Pass på at du ikke sparker eller strekker haken frem.',
      '2': 'Det går tungt og tregere opp, men du starter og slutter på samme sted.',
      '3': 'Du må ta i, men kommer opp i ett sammenhengende drag.',
      '4': 'Du kjenner kroppsvekten, men trekker deg jevnt opp uten å kjempe.',
    },
    bodyweightPush: {
      '0': 'Du hadde ikke kommet opp fra samme dybde igjen uten å endre kroppsstilling.',
      '1': 'Det stopper nesten på vei opp. Pass på at ikke hoften eller skuldrene synker.',
      '2': 'Presset er tungt og tregere, men dybden og kroppsstillingen holder.',
      '3': 'Du må ta i, men presser deg opp uten stopp.',
      '4': 'Du kjenner kroppsvekten, men presser deg jevnt og stødig opp.',
    },
    armIsolation: {
      '0': 'Du hadde ikke klart en hel rep til uten sving eller hjelp fra skulderen.',
      '1': 'Vekten stopper nesten midtveis. Pass på at ikke albuen vandrer eller overkroppen gynger.',
      '2': 'Det går tungt og tregere, men du bøyer og strekker albuen like mye.',
      '3': 'Armen må jobbe, og det kan svi, men bevegelsen går uten stopp.',
      '4': 'Du kjenner motstanden, men bevegelsen er jevn og overarmen i ro.',
    },
    legIsolation: {
      '0': 'Du hadde ikke nådd samme sluttstilling igjen uten å rykke eller løfte hoften.',
      '1': 'Bevegelsen stopper nesten før du er fremme. Pass på at ikke utslaget blir kortere eller hoften flytter seg.',
      '2': 'Det går tungt og tregere, men du tar fortsatt ut hele bevegelsen.',
      '3': 'Muskelen må jobbe, og det kan svi, men bevegelsen går uten stopp.',
      '4': 'Du kjenner motstanden, men bevegelsen er jevn hele veien ut og tilbake.',
    },
    raiseFly: {
      '0': 'Du hadde ikke fullført samme bue igjen uten å svinge eller bøye albuene mer.',
      '1': 'Du fullfører så vidt buen. Pass på at du ikke trekker opp skuldrene eller tar fart.',
      '2': 'Det går tungt og tregere, men armene kommer like langt.',
      '3': 'Du må ta i, men armene følger buen uten stopp.',
      '4': 'Du kjenner motstanden, men fører vekten jevnt begge veier.',
    },
    calf: {
      '0': 'Du hadde ikke kommet like høyt igjen uten å gynge eller hjelpe til med knærne.',
      '1': 'Du når så vidt toppen. Pass på at du ikke gynger eller korter ned utslaget.',
      '2': 'Det går tungt og tregere opp, men strekken og høyden er den samme.',
      '3': 'Leggene må jobbe, og det kan svi, men du når toppen uten stopp.',
      '4': 'Du kjenner motstanden, men går jevnt fra full strekk til topps.',
    },
    grip: {
      '0': 'På neste rep ville grepet glippet eller utslaget blitt kortere.',
      '1': 'Du fullfører så vidt. Pass på at ikke fingrene åpner seg eller armen hjelper til.',
      '2': 'Det går tungt og tregere, men grepet og utslaget holder.',
      '3': 'Underarmene må jobbe, men bevegelsen går uten stopp.',
      '4': 'Du kjenner motstanden, men bevegelsen er jevn og grepet sikkert.',
    },
    neck: {
      '0': 'Du hadde ikke klart en rolig rep til med samme utslag. Smerte sier ingenting om RIR: Stopp hvis det gjør vondt.',
      '1': 'Bevegelsen stopper nesten. Pass på at du ikke rykker eller bruker overkroppen. Smerte betyr stopp, uansett RIR.',
      '2': 'Det går tungt og tregere, med samme utslag og kontroll. Smerte betyr stopp, uansett RIR.',
      '3': 'Nakken må jobbe, men bevegelsen er rolig og uten stopp. Smerte betyr stopp, uansett RIR.',
      '4': 'Du kjenner motstanden, men bevegelsen er jevn og uanstrengt. Smerte betyr stopp, uansett RIR.',
    },
    core: {
      '0': 'Du hadde ikke klart en hel rep til uten å ta fart eller miste stillingen i kjernen.',
      '1': 'Du fullfører så vidt. Pass på at ikke ryggen svaier eller hoftene tar over.',
      '2': 'Det går tungt og tregere, men utslaget og kontrollen holder.',
      '3': 'Kjernen må jobbe, men bevegelsen går uten stopp.',
      '4': 'Du kjenner spennet, men beveger deg jevnt og puster kontrollert.',
    },
    explosive: {
      '0': 'En rep til ville manglet farten eller teknikken som trengs, selv om musklene har mer igjen.',
      '1': 'Du får så vidt nok fart. Pass på at ikke timingen svikter eller avslutningen blir ustø.',
      '2': 'Du må jobbe hardt for å holde farten, men utslaget og teknikken holder.',
      '3': 'Du må ta i, men hver rep er fortsatt rask og sammenhengende.',
      '4': 'Du kjenner belastningen, men hver rep er rask, ren og i balanse.',
    },
    complex: {
      '0': 'Teknikken eller balansen hadde ikke holdt en hel rep til, selv om musklene har mer igjen.',
      '1': 'Den tyngste delen stopper nesten opp. Pass på at du ikke mister balansen eller hopper over deler.',
      '2': 'Det går tungt og tregere, men du gjør alle delene på samme måte.',
      '3': 'Du må ta i, men delene glir fortsatt over i hverandre.',
      '4': 'Du kjenner belastningen, men hele bevegelsen er jevn og stødig.',
    },
  },
} as const satisfies Translation<typeof english>
