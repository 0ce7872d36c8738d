/*
 * Supplies the Italian wording for leg training as plain data, with no logic of its own. One table
 * gives a single sentence for each movement family; the other gives each exercise a reason to do
 * it, its ordered steps and one short reminder. The two tables stand side by side and nothing in
 * them ties an exercise to a family: barbell_good_morning, for instance, has no family entry of
 * similar name, so a family cannot be worked out from an exercise key. The type-only import is
 * erased on compilation, so it loads nothing at run time.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation makes the compiler check this literal against the legs variant of AreaTexts. Keys
 * are identifiers, so translation touches only the values. Array order in steps is the order of
 * performance, and safety depends on it: barbell_squat sets the safety arms first, walks out
 * second, and ends with how to abandon a stuck repetition. Length varies, from three steps in most
 * entries to six in barbell_deadlift. Some texts lean on others:
 * bodyweight_single_leg_glute_bridge says to lie down as for the bridge, and barbell_reverse_lunge
 * unracks as for the squat, so rewording those base entries can leave these unclear.
 */
export const legs: AreaTexts<'legs'> = {
  families: {
    'calf-raise': 'Sali sulle punte dei piedi con le ginocchia tese.',
    'seated-calf-raise': 'Sollevi i talloni con le ginocchia piegate, per il muscolo profondo del polpaccio.',
    deadlift: 'Sollevi un peso da terra fino a stare in piedi.',
    'romanian-deadlift': 'Da in piedi, ti pieghi alle anche con le ginocchia quasi tese, per i femorali.',
    'hip-thrust': 'Spingi il bacino in alto contro un carico, con la parte alta della schiena in appoggio.',
    'glute-bridge': 'Con la schiena a terra, sollevi il bacino.',
    'glute-kickback': "Porti una gamba all'indietro muovendo l'anca.",
    'hip-abduction': "Allontani le gambe tra loro, per la parte esterna dell'anca.",
    'leg-extension': 'Distendi le ginocchia contro una resistenza.',
    'leg-curl': 'Pieghi le ginocchia contro una resistenza.',
    lunge: 'Fai un passo, scendi e risali, una gamba alla volta.',
    'split-squat': "Uno squat con un piede davanti all'altro, senza spostare i piedi.",
    squat: 'Ti siedi tra i piedi e ti rialzi.',
    'leg-press': 'Spingi via una pedana con le gambe, con la schiena in appoggio.',
  },
  exercises: {
    lever_calf_raise: {
      desc: 'Con le ginocchia tese lavora il muscolo grande e visibile del polpaccio, e la macchina ti permette di caricarlo quanto serve.',
      steps: [
        'Mettiti sotto i cuscini con gli avampiedi sul bordo.',
        'Lascia scendere i talloni e resta lì per due secondi.',
        'Sali il più in alto possibile.',
      ],
      cue: 'È la pausa in allungamento che fa lavorare il polpaccio.',
    },
    dumbbell_calf_raise: {
      desc: "Una mano porta il peso e l'altra si regge: così non è mai l'equilibrio a chiudere la serie.",
      steps: [
        "Sali su un gradino con i talloni fuori, un manubrio in una mano e l'altra mano su un sostegno.",
        'Abbassa i talloni sotto il livello del gradino.',
        'Spingi per salire sulle punte.',
      ],
      cue: 'Spingi con gli alluci.',
    },
    bodyweight_calf_raise: {
      desc: "Mantiene polpacci e tendini d'Achille pronti per camminare e correre, e basta un gradino.",
      steps: [
        'Mettiti in piedi a terra o sul bordo di un gradino e reggiti appena.',
        'Solleva i talloni il più in alto possibile.',
        'Scendi lentamente e fermati prima della ripetizione successiva.',
      ],
      cue: 'Solleva con il muscolo invece di rimbalzare sul tendine.',
    },
    leverage_seated_calf_raise: {
      desc: 'Con il ginocchio piegato il muscolo esterno del polpaccio si allenta e il soleo, il gran lavoratore della corsa, resta da solo.',
      steps: [
        'Sistema il cuscino ben aderente sulla parte bassa delle cosce, solleva i talloni e togli il blocco.',
        "Scendi fino all'allungamento completo.",
        "Spingi fino in cima e rimetti il blocco dopo l'ultima ripetizione.",
      ],
      cue: 'Non aiutarti tirando le maniglie.',
    },
    dumbbell_seated_calf_raise: {
      desc: 'Una sedia, un libro spesso e due manubri fanno una discreta macchina per i polpacci.',
      steps: [
        'Siediti con gli avampiedi su un rialzo basso e metti un manubrio in verticale su ogni coscia, vicino al ginocchio.',
        'Lascia scendere i talloni verso il pavimento.',
        'Sollevali del tutto e tieni per un secondo.',
      ],
      cue: 'Tieni le caviglie esattamente sotto le ginocchia.',
    },
    plate_seated_calf_raise: {
      desc: 'Un disco sta ben fermo sulle ginocchia. Per i polpacci è leggero: vai piano e fai molte ripetizioni.',
      steps: [
        'Siediti con gli avampiedi su un disco e tieni un altro disco piatto sulle ginocchia.',
        'Spingi le ginocchia in alto salendo sulle punte.',
        'Scendi finché i talloni non toccano il pavimento.',
      ],
      cue: 'Conta fino a due sia in alto sia in basso.',
    },
    bodyweight_single_leg_calf_raise: {
      desc: 'Tutto il tuo peso su un polpaccio è vero allenamento di forza; venti ripetizioni lente per lato sono un buon obiettivo.',
      steps: [
        'Mettiti su un piede solo sul bordo di un gradino e tieniti alla ringhiera.',
        'Abbassa il tallone, poi sali il più in alto possibile con il ginocchio teso.',
        "Comincia con la gamba più debole e fai lo stesso numero con l'altra.",
      ],
      cue: 'Finisci la serie quando non arrivi più alla massima altezza.',
    },
    bodyweight_tibialis_raise: {
      desc: 'Rinforza la parte anteriore della gamba, che appoggia il piede con dolcezza a ogni passo e in discesa.',
      steps: [
        'Appoggia la schiena a un muro, con le gambe tese e i talloni a una lunghezza di piede dal muro.',
        'Tira le punte dei piedi verso gli stinchi.',
        'Abbassale senza rumore, e allontana i piedi dal muro per renderlo più duro.',
      ],
      cue: 'Non lasciare che i piedi sbattano a terra.',
    },
    barbell_deadlift: {
      desc: "L'alzata più pesante che farai, e una lezione su come si raccolgono le cose da terra: allena tutta la parte posteriore del corpo.",
      steps: [
        'Usa dischi di diametro standard, oppure rialza la barra su dei blocchi alla stessa altezza.',
        'Mettiti con i piedi alla larghezza delle anche e la barra sopra la metà del piede.',
        "Piegati dalle anche, impugna la barra appena all'esterno delle gambe e porta gli stinchi contro la barra.",
        'Raddrizza la schiena, inspira e metti in tensione la barra prima di sollevarla.',
        "Spingi via il pavimento e alzati del tutto, senza inclinarti all'indietro.",
        'Porta indietro il bacino per abbassarla e risistemati prima della ripetizione successiva.',
      ],
      cue: 'Tieni la barra contro le gambe per tutto il movimento.',
    },
    barbell_sumo_deadlift: {
      desc: "Con i piedi larghi la tirata è più corta e il busto più dritto: un po' meno lavoro per la schiena, un po' di più per le cosce e le anche.",
      steps: [
        'Mettiti a gambe larghe, con le punte in fuori e gli stinchi verticali contro la barra.',
        "Impugna tra le ginocchia, raddrizza la schiena, contrai l'addome e porta il bacino vicino alla barra.",
        'Aumenta la spinta con pazienza finché la barra non si stacca da terra, poi alzati.',
        'Abbassala lungo le gambe.',
      ],
      cue: 'Spingi i piedi in fuori, come per dividere in due il pavimento.',
    },
    hex_deadlift: {
      desc: 'Stai dentro il carico invece che dietro: per questo è lo stacco pesante più veloce da imparare.',
      steps: [
        'Entra al centro della barra e impugna ogni maniglia a metà.',
        "Abbassa il bacino, solleva il petto e contrai l'addome.",
        'Alzati spingendo con i piedi, poi posa la barra allo stesso modo.',
      ],
      cue: 'Tieni le braccia lunghe, come corde.',
    },
    kettlebell_deadlift: {
      desc: "Una maniglia alta e leggera tra i piedi è l'ideale per imparare a sollevare con le anche.",
      steps: [
        'Mettiti in piedi con la kettlebell tra le caviglie.',
        'Porta indietro il bacino, con la schiena dritta, finché le due mani non arrivano alla maniglia.',
        'Alzati, poi riportala esattamente nello stesso punto.',
      ],
      cue: 'Il bacino va indietro prima di scendere.',
    },
    barbell_romanian_deadlift: {
      desc: "Carica i femorali quando sono più allungati, dove crescono meglio. La prima volta vacci piano: l'indolenzimento arriva due giorni dopo.",
      steps: [
        'Stai in piedi con la barra contro le cosce e sblocca le ginocchia.',
        'Porta indietro il bacino e fai scivolare la barra lungo le gambe, con la schiena dritta.',
        "Riparti quando l'allungamento ferma il bacino, di solito appena sotto il ginocchio.",
        'Porta avanti il bacino fino a stare in piedi.',
      ],
      cue: 'Cerca con il bacino la parete dietro di te.',
    },
    dumbbell_romanian_deadlift: {
      desc: "L'esercizio principale per i femorali se ti alleni con i manubri, e abbastanza leggero per imparare il movimento con calma.",
      steps: [
        'Tieni i manubri davanti alle cosce, con le ginocchia morbide.',
        'Porta indietro il bacino con la schiena dritta, finché non senti tendere il retro delle gambe.',
        'Contrai i glutei per raddrizzarti.',
      ],
      cue: 'Fai scorrere i manubri lungo le gambe, come un pennello.',
    },
    bodyweight_single_leg_romanian_deadlift: {
      desc: "Su una gamba sola il busto è già un carico sufficiente, e l'anca impara anche a tenere il bacino in piano.",
      steps: [
        'Mettiti su una gamba leggermente piegata, con un dito al muro se ti serve.',
        'Inclinati in avanti mentre la gamba libera si allunga indietro, in linea con la schiena.',
        'Raddrizzati e cambia gamba a fine serie.',
      ],
      cue: 'Tieni la punta del piede sollevato rivolta verso il pavimento.',
    },
    barbell_good_morning: {
      desc: 'Un inchino con il bilanciere sulla schiena. La leva lunga rende impegnativo anche un peso leggero, per i femorali e per la schiena.',
      steps: [
        'Regola i bracci di sicurezza e tira la barra con decisione contro la parte alta della schiena.',
        "Contrai l'addome, piega appena le ginocchia e porta indietro il bacino.",
        'Fermati prima che la schiena si incurvi e risali.',
      ],
      cue: 'Quando il bacino non va più indietro, non serve scendere oltre.',
    },
    bodyweight_back_extension: {
      desc: 'Rende resistente la zona lombare e rinforza le anche, senza un bilanciere che preme sulla colonna.',
      steps: [
        'Regola il cuscino appena sotto le ossa del bacino e aggancia i talloni.',
        'Incrocia le braccia e piegati in avanti.',
        'Risali fino ad avere il corpo dritto, e non oltre.',
      ],
      cue: 'Per risalire, premi le anche contro il cuscino.',
    },
    cable_pull_through: {
      desc: "Il cavo ti tira il bacino all'indietro: in pratica ti insegna lui come piegarti dalle anche.",
      steps: [
        'Mettiti a cavallo di una corda al cavo basso, dando la schiena alla macchina, e fai due passi avanti.',
        'Lascia che ti tiri le mani tra le gambe mentre il bacino va indietro.',
        'Alzati spingendo il bacino in avanti.',
      ],
      cue: 'Le braccia tengono soltanto la corda.',
    },
    barbell_hip_thrust: {
      desc: 'È più pesante in alto, dove squat e stacchi lasciano riposare i glutei: per questo li completa entrambi.',
      steps: [
        'Siediti con le scapole contro una panca che non può scivolare e fai rotolare una barra imbottita sopra le anche.',
        'Metti i piedi in modo che in alto gli stinchi siano verticali.',
        'Solleva il bacino finché il busto non è orizzontale, fermati un momento e scendi.',
      ],
      cue: 'Tieni il mento verso il petto e finisci con i glutei, non con la schiena.',
    },
    dumbbell_hip_thrust: {
      desc: 'Pronto in pochi secondi, e adatto alle serie più lunghe con una pausa in alto.',
      steps: [
        'Appoggia la parte alta della schiena a una panca e tieni un manubrio di traverso sulla piega delle anche.',
        'Spingi con i talloni fino ad allineare ginocchia, bacino e spalle.',
        'Tieni per due secondi prima di scendere.',
      ],
      cue: "In alto, porta il pube verso l'ombelico.",
    },
    leverage_hip_thrust: {
      desc: 'Una cintura e uno schienale che ruota ti fanno spingere pesante senza una barra da mettere in posizione.',
      steps: [
        'Stringi bene la cintura sulle anche e pianta i piedi.',
        'Solleva il bacino, togli il blocco e scendi.',
        "Spingi ogni volta fino all'orizzontale e rimetti il blocco prima di slacciare la cintura.",
      ],
      cue: 'Mentre spingi, tieni le ginocchia sopra i piedi.',
    },
    bodyweight_glute_bridge: {
      desc: 'Un modo delicato per imparare a sentire i glutei e rinforzarli, tollerato da quasi tutte le schiene.',
      steps: [
        'Sdraiati sulla schiena con le ginocchia piegate e i talloni a una mano di distanza dai glutei.',
        'Appiattisci la zona lombare e solleva il bacino fino ad allinearlo con le cosce.',
        'Stringi i glutei, poi scendi lentamente.',
      ],
      cue: 'Se ti vengono i crampi ai femorali, avvicina i piedi ai glutei.',
    },
    bodyweight_single_leg_glute_bridge: {
      desc: 'Raddoppia il carico senza attrezzi e mostra subito se un lato è più debole.',
      steps: [
        'Sdraiati come per il ponte e porta un ginocchio verso il petto.',
        "Spingi il bacino in alto con l'altro tallone.",
        'Scendi in modo controllato e cambia gamba a fine serie.',
      ],
      cue: 'Tieni le due ossa del bacino alla stessa altezza.',
    },
    cable_glute_kickback: {
      desc: 'Aggiunge lavoro per i glutei alla fine di un allenamento per le gambe, senza stancare ancora le cosce.',
      steps: [
        'Allaccia il cavo basso alla caviglia, tieniti alla macchina e inclinati in avanti.',
        'Porta indietro la gamba finché non è in linea con il busto.',
        'Lascia tornare avanti il ginocchio e sposta la cavigliera a fine serie.',
      ],
      cue: 'Ferma la gamba prima che la schiena cominci a inarcarsi.',
    },
    bodyweight_glute_kickback: {
      desc: "Abbastanza leggero per ogni giorno, e un buon esercizio per muovere l'anca mentre la colonna resta ferma.",
      steps: [
        "Mettiti a quattro zampe con l'addome contratto.",
        'Spingi la pianta di un piede verso il soffitto, con il ginocchio piegato.',
        "Fermati quando la coscia è orizzontale, scendi e dopo fai l'altro lato.",
      ],
      cue: 'Immagina di avere un bicchiere in equilibrio sulla zona lombare.',
    },
    lever_hip_abduction: {
      desc: 'Allena la parte alta ed esterna dei glutei, quella che a ogni passo tiene il bacino in piano.',
      steps: [
        "Siediti con i cuscini contro l'esterno delle ginocchia.",
        'Spingi le gambe in fuori fin dove arrivano.',
        'Riavvicinale lentamente senza far appoggiare il pacco pesi.',
      ],
      cue: 'Spingi con le ginocchia, non con i piedi.',
    },
    bodyweight_side_lying_hip_abduction: {
      desc: "Un classico dei corridori per il lato dell'anca, più duro di quanto sembra se la gamba resta un po' indietro.",
      steps: [
        'Sdraiati su un fianco con il ginocchio di sotto piegato e la gamba di sopra tesa.',
        'Solleva la gamba di sopra in alto e leggermente indietro, guidando con il tallone.',
        "Abbassala lentamente e a fine serie girati sull'altro fianco.",
      ],
      cue: "Non lasciare che il bacino ruoti all'indietro.",
    },
    lever_hip_adduction: {
      desc: "L'interno coscia è un gruppo muscolare grande: la sua forza si sente negli squat profondi e nei cambi di direzione.",
      steps: [
        'Apri i cuscini fino a un leggero allungamento, non di più.',
        'Stringi le ginocchia finché i cuscini non si toccano.',
        'Lascia che si aprano lentamente e chiudi le leve prima di alzarti.',
      ],
      cue: 'Frena ben prima del punto più largo.',
    },
    lever_leg_extension: {
      desc: "Raggiunge il muscolo al centro della coscia, che lo squat allena poco perché attraversa anche l'anca.",
      steps: [
        'Metti le ginocchia in linea con il perno di rotazione e il rullo appena sopra le caviglie.',
        'Distendi completamente le gambe e tieni per un momento.',
        'Scendi fin dove lo permette la macchina, senza riposare.',
      ],
      cue: 'Aiutati con le maniglie per restare ben premuto sul sedile.',
    },
    bodyweight_kneeling_leg_extension: {
      desc: "Inclinandoti all'indietro dalle ginocchia alleni la parte anteriore della coscia senza una macchina. Per cominciare basta poca inclinazione.",
      steps: [
        'Mettiti in ginocchio su un cuscino, con il busto dritto e i glutei contratti.',
        "Inclinati all'indietro in un'unica linea retta, solo fin dove le ginocchia stanno bene.",
        'Premi gli stinchi contro il pavimento per tornare su.',
      ],
      cue: 'Piega le ginocchia, mai le anche.',
    },
    bodyweight_supported_sissy_squat: {
      desc: 'Con le anche distese si piegano solo le ginocchia, e a sollevarti è la parte anteriore della coscia. La mano toglie tutto il peso che ti serve.',
      steps: [
        'Tieniti a un palo o allo stipite di una porta e sali sugli avampiedi.',
        "Lascia andare le ginocchia in avanti mentre ti inclini all'indietro, all'inizio solo un po'.",
        'Distendi le ginocchia per tornare in piedi, aiutandoti con la mano se serve.',
      ],
      cue: "Resta in un'unica linea dalle ginocchia alle spalle.",
    },
    lever_seated_leg_curl: {
      desc: "In posizione seduta i femorali sono allungati all'anca mentre piegano il ginocchio: una combinazione che li fa crescere particolarmente bene.",
      steps: [
        'Allinea le ginocchia con il perno di rotazione e blocca il cuscino sulle cosce.',
        'Tira i talloni sotto il sedile.',
        'Lascia distendere le gambe lentamente.',
      ],
      cue: "Inclinati un po' in avanti per allungare di più i femorali.",
    },
    lever_lying_leg_curl: {
      desc: 'A pancia in giù ottieni la contrazione più forte dei femorali, nel lavoro che gli stacchi non fanno.',
      steps: [
        'Sdraiati con le rotule appena fuori dalla panca e il rullo sopra i talloni.',
        'Tiralo verso i glutei.',
        'Abbassalo finché le ginocchia non sono quasi tese.',
      ],
      cue: 'Tieni il bacino premuto contro la panca.',
    },
    bodyweight_sliding_leg_curl: {
      desc: 'Un asciugamano su un pavimento liscio sostituisce la macchina. Fai solo la fase di andata finché non riesci anche a tornare.',
      steps: [
        'Sdraiati sulla schiena con le ginocchia piegate e i talloni su un asciugamano, e solleva il bacino.',
        'Fai scivolare via i piedi finché le gambe non sono quasi tese.',
        'Trascina indietro i talloni, con il bacino sollevato se ci riesci.',
      ],
      cue: "Per l'andata prenditi tre secondi.",
    },
    bodyweight_nordic_curl: {
      desc: 'Un esercizio di frenata molto duro, con cui velocisti e calciatori proteggono i femorali. Da tre a cinque ripetizioni fanno una serie.',
      steps: [
        'Mettiti in ginocchio su qualcosa di morbido, con le caviglie tenute da un compagno o bloccate sotto qualcosa che non si muove.',
        'Lasciati scendere in avanti il più lentamente possibile, con le anche distese.',
        'Fermati con le mani e spingiti di nuovo su.',
      ],
      cue: 'Resisti alla caduta il più a lungo possibile.',
    },
    bodyweight_hamstring_bridge: {
      desc: 'Con i talloni lontani e le ginocchia quasi tese, il ponte passa dai glutei al retro delle cosce.',
      steps: [
        'Sdraiati sulla schiena con i talloni su un divano o una sedia stabile e le ginocchia leggermente piegate.',
        'Premi i talloni in basso e solleva il bacino finché il corpo non è dritto dalle spalle alle ginocchia.',
        'Scendi lentamente, e passa a una gamba sola quando venti sono facili.',
      ],
      cue: 'Tira i talloni in basso e verso di te, senza spostarli.',
    },
    dumbbell_reverse_lunge: {
      desc: 'Con il passo indietro il piede che lavora resta piantato: è più stabile del passo in avanti e più gentile con il ginocchio.',
      steps: [
        "In piedi con un manubrio in ogni mano, fai un passo lungo all'indietro.",
        'Abbassa il ginocchio posteriore fin quasi a terra.',
        'Risali con la forza della gamba davanti e conta le ripetizioni per ogni lato.',
      ],
      cue: 'Tieni quasi tutto il peso sul piede davanti.',
    },
    bodyweight_lunge: {
      desc: 'Insegna a ogni gamba a frenare e a spingere, come deve fare sulle scale, in salita e in ogni sport.',
      steps: [
        'Fai un passo lungo in avanti e appoggia il tallone con dolcezza.',
        'Piega entrambe le ginocchia finché quello dietro non tocca quasi terra.',
        "Spingi indietro per tornare in piedi e fanne altrettante con l'altra gamba.",
      ],
      cue: 'Fai i passi come su due binari, non su una fune.',
    },
    dumbbell_walking_lunge: {
      desc: "Un passo lungo dopo l'altro senza pause: impegnativo per i polmoni quanto per i glutei.",
      steps: [
        'Trova un tratto di pavimento libero e lascia pendere i manubri.',
        'Fai un passo avanti e scendi finché il ginocchio posteriore non è appena sopra il pavimento.',
        'Risali direttamente nel passo successivo, contando i passi di una gamba.',
      ],
      cue: "Trova l'equilibrio prima di scendere.",
    },
    barbell_reverse_lunge: {
      desc: 'Con il carico sulla schiena, la presa non limita più il peso con cui puoi allenare una gamba.',
      steps: [
        'Stacca la barra dal rack come per lo squat, con spazio libero dietro di te.',
        'Fai un passo indietro e abbassa il ginocchio in modo controllato.',
        "Spingi con il piede davanti, torna del tutto in piedi prima della ripetizione successiva e fanne altrettante con l'altra gamba.",
      ],
      cue: "Tieni la barra in piano da un'estremità all'altra.",
    },
    bodyweight_split_squat: {
      desc: "Il modo più facile per iniziare il lavoro su una gamba, perché non c'è un passo da coordinare. Una mano al muro è permessa.",
      steps: [
        'Mettiti in piedi come in un passo lungo, con il tallone posteriore sollevato.',
        'Abbassa il ginocchio posteriore dritto verso il pavimento.',
        'Risali spingendo con il piede davanti; finisci la serie prima di cambiare gamba.',
      ],
      cue: 'Muoviti come un ascensore, non come una scala mobile.',
    },
    dumbbell_bulgarian_split_squat: {
      desc: 'Con il piede posteriore rialzato quasi tutto il lavoro resta alla gamba davanti: manubri modesti valgono uno squat pesante.',
      steps: [
        'Mettiti a un passo lungo da una panca, dandole la schiena, e appoggiaci sopra il dorso di un piede.',
        "Scendi, un po' all'indietro, finché la coscia davanti non è orizzontale.",
        "Spingi per risalire e prendi qualche respiro prima dell'altra gamba.",
      ],
      cue: "La gamba dietro serve solo per l'equilibrio.",
    },
    dumbbell_step_up: {
      desc: 'Forza che sentirai su ogni scala e ogni sentiero di montagna. Un box più alto sposta il lavoro sui glutei.',
      steps: [
        'Con un manubrio in ogni mano, appoggia tutto il piede su un box stabile, non più alto del ginocchio.',
        'Porta il peso sopra quel piede e sali con quella gamba.',
        'Scendi lentamente e fai tutte le ripetizioni prima di cambiare gamba.',
      ],
      cue: 'Non darti la spinta con il piede a terra.',
    },
    bodyweight_side_lunge: {
      desc: "Per una volta le gambe vanno di lato: una coscia si rinforza mentre l'interno dell'altra si allunga.",
      steps: [
        'Fai un passo largo di lato, con entrambi i piedi che puntano in avanti.',
        "Siediti indietro sopra quel piede mentre l'altra gamba resta tesa.",
        "Spingi per tornare al centro e ripeti dall'altro lato.",
      ],
      cue: 'Tieni le piante di entrambi i piedi ben appoggiate a terra.',
    },
    barbell_squat: {
      desc: 'La base della forza delle gambe: le cosce e le anche muovono il carico mentre tutto il busto lo tiene fermo.',
      steps: [
        "Metti i ganci all'altezza del petto e i bracci di sicurezza appena sotto il tuo punto più basso.",
        'Appoggia la barra sulla parte alta della schiena, alzati, fai un passo indietro e metti i piedi più o meno alla larghezza delle spalle.',
        "Inspira, contrai l'addome e piega insieme le anche e le ginocchia, con le ginocchia che seguono la direzione delle punte dei piedi.",
        'Scendi più che puoi con i talloni a terra e la schiena salda.',
        'Spingi per risalire ed espira quasi in cima.',
        'Cammina in avanti fino a toccare i montanti con la barra, prima di abbassarla sui ganci. Se una ripetizione si blocca, scendi fino ad appoggiare la barra sui bracci di sicurezza.',
      ],
      cue: 'Tieni la barra sopra la metà del piede.',
    },
    dumbbell_goblet_squat: {
      desc: 'Il peso davanti fa da contrappeso: quasi tutti trovano al primo tentativo uno squat profondo e dritto.',
      steps: [
        "Tieni un manubrio in verticale contro il petto, con le mani sotto l'estremità superiore e le punte dei piedi un po' in fuori.",
        'Scendi finché i gomiti non sono tra le ginocchia.',
        'Alzati spingendo con tutto il piede.',
      ],
      cue: 'Il manubrio resta sempre a contatto con il petto.',
    },
    bodyweight_squat: {
      desc: 'Qui comincia ogni squat. Quando venti sono facili, scendi più lentamente o fermati in basso.',
      steps: [
        'Mettiti con i piedi più o meno alla larghezza delle spalle e allunga le braccia in avanti.',
        'Abbassa il bacino più che puoi, con i talloni sempre a terra.',
        'Risali fino a distendere del tutto le ginocchia e le anche.',
      ],
      cue: 'Le ginocchia vanno dove puntano i piedi.',
    },
    smith_squat: {
      desc: 'Appoggiandoti a una barra guidata puoi tenere dritto il busto e concentrare il lavoro sulle cosce.',
      steps: [
        'Regola i fermi, metti la barra sulle spalle e i piedi leggermente davanti a essa.',
        'Sgancia la barra e scendi finché le cosce non sono almeno orizzontali.',
        "Alzati e riaggancia la barra dopo l'ultima ripetizione.",
      ],
      cue: 'Tieni il bacino sotto la barra.',
    },
    kettlebell_goblet_squat: {
      desc: 'Tenuta per i lati della maniglia, la kettlebell sta bene sotto il mento e fa lavorare la parte alta della schiena insieme alle gambe.',
      steps: [
        'Solleva la kettlebell allo sterno, impugnando i due lati della maniglia.',
        'Scendi tra i talloni e fermati per un respiro.',
        'Alzati senza lasciar cadere il petto in avanti.',
      ],
      cue: 'I gomiti guardano il pavimento.',
    },
    barbell_front_squat: {
      desc: 'Con la barra davanti il busto deve restare dritto: cosce e parte alta della schiena lavorano di più con meno peso.',
      steps: [
        'Regola i bracci di sicurezza, poi appoggia la barra sulla parte anteriore delle spalle, con la punta delle dita sotto la barra o le braccia incrociate.',
        "Solleva i gomiti, fai un passo indietro e contrai l'addome.",
        'Scendi dritto e lascia andare avanti le ginocchia.',
        'Risali guidando con il petto.',
      ],
      cue: 'Gomiti alti, soprattutto in salita.',
    },
    lever_leg_press: {
      desc: 'Fai lavorare forte le gambe dal primo giorno, senza equilibrio da imparare e senza carico sulle spalle.',
      steps: [
        "Avvicina il sedile finché le ginocchia non sono piegate oltre l'angolo retto, con i piedi alla larghezza delle spalle.",
        'Spingi finché le gambe non sono quasi tese.',
        'Torna lentamente e fermati appena prima che il pacco pesi si appoggi.',
      ],
      cue: 'Tieni i talloni premuti sulla pedana.',
    },
    leverage_leg_press: {
      desc: 'Il carrello inclinato regge più peso di qualsiasi altro esercizio per le gambe, ma è la profondità a fare la differenza.',
      steps: [
        'Regola il fermo di sicurezza, siediti bene in fondo al sedile e metti i piedi al centro della pedana.',
        'Spingi la pedana, sblocca le maniglie, scendi e fermati un attimo prima che il bacino si stacchi dal sedile.',
        'Spingi in alto senza bloccare di scatto le ginocchia.',
        'Blocca il carrello prima di togliere i piedi.',
      ],
      cue: 'La zona lombare non si stacca mai dallo schienale.',
    },
    leverage_hack_squat: {
      desc: 'Pochi esercizi piegano così tanto le ginocchia con un carico così stabile. Il carrello vuoto è già pesante: provalo prima così.',
      steps: [
        'Mettiti sotto i cuscini per le spalle, con la schiena piatta contro il carrello, e regola il fermo.',
        'Spingi in alto, togli il blocco e scendi fin dove i talloni restano appoggiati.',
        'Spingi per risalire e rimetti il blocco quando hai finito.',
      ],
      cue: 'Lascia che le ginocchia superino le punte dei piedi, con i talloni appoggiati.',
    },
    bodyweight_wall_sit: {
      desc: 'Costruisce resistenza nelle cosce senza muovere le ginocchia.',
      steps: [
        'Appoggiati a un muro e porta avanti i piedi, su un pavimento che non scivola.',
        'Scivola giù finché le cosce non sono orizzontali, o fermati più in alto se basta così.',
        'Tieni la posizione respirando in modo regolare, poi scivola di nuovo su.',
      ],
      cue: 'Non appoggiare le mani sulle cosce.',
    },
  },
}
