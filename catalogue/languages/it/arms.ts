/*
 * Holds the Italian wording for the arms area as a static object that does no work beyond being
 * exported. One group explains movement families in a sentence, the other gives each exercise a
 * description, three ordered steps and a single cue to remember. Both are reached by key, and no
 * entry refers to another by key, so one text can be reworded without touching the rest. The
 * reader is addressed informally as "tu" throughout, a tone that new entries need to match. Only a
 * type is imported, so nothing is loaded at run time on its account.
 */
import type { AreaTexts } from '../language-source'

/**
 * Typed as the 'arms' variant of AreaTexts, so the compiler checks the shape but not the meaning
 * of the sentences. Strings containing a straight apostrophe, as in "l'alto", are double-quoted;
 * single quotes would cut them off there. Safety advice lives in the step order: ez_skull_crusher
 * and barbell_skull_crusher fit the collars first and end with one repetition in reserve. One-arm
 * entries such as dumbbell_concentration_curl put the change of side at the end of the set, not
 * after each repetition. Relative loads are approximate: barbell_reverse_curl suggests two thirds
 * of a normal curl, so 30 kg becomes about 20 kg.
 */
export const arms: AreaTexts<'arms'> = {
  families: {
    'biceps-curl': "Pieghi i gomiti contro un carico, con i palmi verso l'alto.",
    'hammer-curl': 'Curl con i pollici in alto, per braccio e avambraccio insieme.',
    'preacher-curl': 'Curl con le braccia appoggiate a un cuscino inclinato.',
    'wrist-curl': "Pieghi i polsi con i palmi verso l'alto, per la parte interna dell'avambraccio.",
    'triceps-pushdown': 'Distendi i gomiti verso il basso contro la resistenza di un cavo.',
    'overhead-triceps-extension': 'Distendi i gomiti con le braccia sopra la testa.',
    'skull-crusher': 'A pancia in su, distendi i gomiti.',
  },
  exercises: {
    dumbbell_biceps_curl: {
      desc: "Il bicipite piega il gomito e ruota il palmo verso l'alto: con i manubri può fare entrambe le cose.",
      steps: [
        'In piedi, tieni i manubri lungo i fianchi.',
        'Portali verso le spalle, ruotando i palmi in alto quando superano le cosce.',
        'Abbassali fino a distendere completamente le braccia.',
      ],
      cue: 'Tieni i gomiti lungo i fianchi.',
    },
    barbell_biceps_curl: {
      desc: "Il più pesante dei curl e il più facile da confrontare di mese in mese, purché l'esecuzione resti pulita.",
      steps: [
        'Impugna la barra con i palmi in avanti, alla larghezza delle spalle, e contrai i glutei.',
        'Piega i gomiti finché la barra non arriva alla parte alta del petto.',
        'Abbassala contando fino a due.',
      ],
      cue: 'Se ti serve lo slancio della schiena, la barra è troppo pesante.',
    },
    ez_biceps_curl: {
      desc: 'Le curve della barra lasciano i polsi in diagonale: un sollievo se con una barra dritta ti fanno male gli avambracci.',
      steps: [
        "Impugna i tratti inclinati esterni della barra, con i palmi verso l'alto.",
        'Porta su la barra senza alzare le spalle.',
        'Distendi le braccia lentamente.',
      ],
      cue: 'Tieni le nocche in linea con gli avambracci.',
    },
    cable_biceps_curl: {
      desc: "Non c'è riposo né in alto né in basso, e spostando il perno cali il peso in un attimo tra una serie e l'altra.",
      steps: [
        'Prendi la barra al cavo basso e allontanati di mezzo passo.',
        'Portala alle spalle e contrai.',
        'Abbassala senza far appoggiare il pacco pesi.',
      ],
      cue: 'Non lasciare che il cavo ti trascini le spalle in avanti.',
    },
    dumbbell_incline_biceps_curl: {
      desc: 'Con le braccia che pendono dietro il busto, il bicipite parte molto allungato. Usa meno peso che in piedi.',
      steps: [
        'Appoggiati allo schienale di una panca a circa 60 gradi e lascia pendere le braccia.',
        'Porta su i manubri con i palmi in avanti.',
        "Abbassali con delicatezza fino a sentire l'allungamento.",
      ],
      cue: 'Tieni i gomiti puntati verso il pavimento.',
    },
    band_biceps_curl: {
      desc: 'Facile in basso e duro in alto: adatto alle serie lunghe in viaggio o ai gomiti che hanno bisogno di una settimana tranquilla.',
      steps: [
        "Sali con i piedi al centro di un elastico senza danni, con un'estremità in ogni mano.",
        'Porta le mani alle spalle.',
        'Abbassale lentamente, e allarga i piedi per avere più resistenza.',
      ],
      cue: "Non lasciare mai che l'elastico ti riporti giù le braccia di scatto.",
    },
    dumbbell_hammer_curl: {
      desc: "Sposta il lavoro sul muscolo sotto il bicipite e sulla parte alta dell'avambraccio, che danno spessore al braccio.",
      steps: [
        'Tieni i manubri con i palmi verso le cosce.',
        'Portali alle spalle senza ruotare le mani.',
        'Abbassali del tutto, insieme o uno alla volta.',
      ],
      cue: 'Tieni i polsi rigidi, come se stringessi un martello.',
    },
    plate_hammer_curl: {
      desc: 'Tenendo un disco per i bordi hai la presa con i pollici in alto anche senza manubri, e lavorano pure le dita.',
      steps: [
        'Afferra un disco ai due lati e lascialo pendere davanti alle cosce.',
        'Piega i gomiti finché il bordo superiore non si avvicina al mento.',
        'Abbassalo fino a distendere le braccia.',
      ],
      cue: 'Stringi forte il bordo per tutta la serie.',
    },
    ez_preacher_curl: {
      desc: 'Con il cuscino il punto più duro è vicino al fondo, dove il braccio è quasi teso. Premia la pazienza più del peso.',
      steps: [
        'Regola il sedile in modo che il bordo superiore del cuscino stia sotto le ascelle.',
        'Abbassa lentamente la barra finché le braccia non sono quasi tese.',
        'Riportala su e fermati prima che gli avambracci siano verticali.',
      ],
      cue: 'Rallenta mentre le braccia si distendono e non rimbalzare mai.',
    },
    lever_preacher_curl: {
      desc: "La macchina mantiene la resistenza fino in cima, e non c'è una barra da salvare se l'ultima ripetizione si ferma.",
      steps: [
        'Metti i gomiti in linea con il perno di rotazione.',
        'Tira le maniglie verso le spalle.',
        'Lasciale tornare lentamente finché le braccia non sono quasi tese.',
      ],
      cue: 'Resta sul sedile e tieni i gomiti sul cuscino.',
    },
    dumbbell_concentration_curl: {
      desc: "La tua coscia fa da cuscino, e un solo braccio riceve tutta l'attenzione.",
      steps: [
        "Siediti con le ginocchia aperte e appoggia il retro del braccio contro l'interno della coscia.",
        'Porta il manubrio verso la spalla.',
        'Abbassalo fino a distendere il braccio e cambia lato a fine serie.',
      ],
      cue: "In cima ruota il mignolo verso l'alto.",
    },
    barbell_reverse_curl: {
      desc: "Con i palmi verso il basso il bicipite è in svantaggio e il lavoro passa all'avambraccio. Conta su circa due terzi del peso del tuo curl normale.",
      steps: [
        'Impugna la barra con i palmi verso il corpo, alla larghezza delle spalle.',
        'Portala al petto tenendo i gomiti vicini ai fianchi.',
        'Abbassala lentamente.',
      ],
      cue: 'Non lasciare che la barra ti pieghi i polsi verso il basso.',
    },
    dumbbell_wrist_curl: {
      desc: "Costruisce la parte interna e carnosa dell'avambraccio. Il movimento è breve, quindi servono molte ripetizioni.",
      steps: [
        'Siediti con gli avambracci sulle cosce, i palmi in alto e le mani oltre le ginocchia.',
        'Lascia che i manubri pieghino i polsi verso il basso.',
        'Porta su le mani il più in alto possibile.',
      ],
      cue: 'Tieni gli avambracci incollati alle cosce.',
    },
    barbell_wrist_curl: {
      desc: 'Lasciando rotolare la barra verso le dita, oltre ai polsi alleni anche la presa.',
      steps: [
        "Siediti con gli avambracci sulle cosce e la barra in mano, con i palmi verso l'alto.",
        'Abbassala e lasciala rotolare verso la punta delle dita.',
        "Chiudi le mani, poi piega i polsi verso l'alto.",
      ],
      cue: 'Apri le dita solo fin dove riesci a controllare la barra.',
    },
    dumbbell_wrist_extension: {
      desc: "Rinforza il dorso dell'avambraccio, che stabilizza il polso ogni volta che stringi qualcosa. Basta pochissimo peso.",
      steps: [
        'Siediti con un manubrio in ogni mano e gli avambracci sulle cosce, i palmi in basso e le mani oltre le ginocchia.',
        'Solleva le nocche verso il soffitto.',
        'Abbassale in tre secondi.',
      ],
      cue: 'Impugna i manubri senza stringere e muovi solo i polsi.',
    },
    bodyweight_dead_hang: {
      desc: 'Restare semplicemente appesi costruisce la presa per trazioni e stacchi, e allunga bene le spalle.',
      steps: [
        'Sali su un rialzo e afferra la sbarra con i palmi in avanti e i pollici intorno.',
        'Trasferisci gradualmente il peso sulle mani e respira con calma.',
        'Torna sul rialzo prima che le dita si aprano da sole.',
      ],
      cue: 'Stringi la sbarra invece di restarci soltanto agganciato.',
    },
    cable_triceps_pushdown: {
      desc: 'Il tricipite è la parte più grande del braccio, e questo è il modo più diretto per caricarlo.',
      steps: [
        'Prendi la barra al cavo alto e stringi i gomiti ai fianchi.',
        'Spingila in basso fino a distendere del tutto le braccia.',
        "Lasciala risalire all'altezza del petto, con la parte alta delle braccia ferma.",
      ],
      cue: 'Si muovono solo gli avambracci.',
    },
    cable_rope_triceps_pushdown: {
      desc: "Con la corda le mani passano accanto alle cosce e le braccia si distendono del tutto, con un po' meno peso che con la barra.",
      steps: [
        'Impugna la corda appena sopra i nodi e inclinati leggermente in avanti.',
        'Distendi le braccia e separa le mani in basso.',
        'Riavvicinale mentre risali.',
      ],
      cue: 'Con le braccia distese, fermati un istante.',
    },
    dumbbell_overhead_triceps_extension: {
      desc: 'Con le braccia in alto si allunga il capo lungo del tricipite, la parte che le spinte allenano meno.',
      steps: [
        "Controlla che i dischi siano ben serrati, reggi un'estremità del manubrio con entrambe le mani e spingilo sopra la testa.",
        'Piega i gomiti e abbassalo dietro la nuca.',
        'Distendi le braccia senza inarcare la schiena.',
      ],
      cue: 'Tieni i gomiti puntati in avanti e in alto.',
    },
    cable_overhead_triceps_extension: {
      desc: 'Resistenza fluida nel punto di massimo allungamento, e niente di pesante sospeso sopra la testa.',
      steps: [
        "Prendi la corda all'altezza delle spalle, dai la schiena alla macchina e porta la corda dietro la nuca.",
        "Fai un passo avanti, con un piede davanti all'altro, e inclinati in avanti.",
        'Distendi le braccia oltre la fronte, poi lasciale piegare del tutto.',
      ],
      cue: 'Tieni le braccia accanto alle orecchie.',
    },
    plate_overhead_triceps_extension: {
      desc: 'Un disco sta piatto dietro la testa e tiene le mani a una distanza comoda.',
      steps: [
        'Tieni il disco per i due lati e sollevalo sopra la testa.',
        'Abbassalo dietro la testa fin dove i gomiti stanno bene.',
        'Spingilo di nuovo in alto fino a distendere le braccia.',
      ],
      cue: "Contrai l'addome prima di ogni discesa.",
    },
    ez_skull_crusher: {
      desc: 'Lavoro pesante per i tricipiti che aiuta la parte finale della panca piana. La barra non scende sulla fronte: passa dietro la testa.',
      steps: [
        'Metti i fermadischi, sdraiati su una panca e tieni la barra sopra le spalle, impugnando le curve interne.',
        "Inclina un po' le braccia all'indietro e piega i gomiti finché la barra non supera la sommità della testa.",
        'Distendi di nuovo le braccia e chiudi la serie con una ripetizione di margine.',
      ],
      cue: 'Tieni i gomiti alla larghezza delle spalle.',
    },
    dumbbell_skull_crusher: {
      desc: 'I pesi passano ai lati della testa e puoi posarli in qualsiasi momento: la versione più sicura per imparare.',
      steps: [
        "Sdraiati a terra con i manubri sopra le spalle e i palmi uno di fronte all'altro.",
        'Piega i gomiti finché i pesi non sono accanto alle orecchie.',
        'Distendi di nuovo le braccia.',
      ],
      cue: 'Tieni immobile la parte alta delle braccia e piega solo i gomiti.',
    },
    barbell_skull_crusher: {
      desc: "A terra e con una barra dritta, ogni ripetizione finisce dove puoi lasciare il peso in sicurezza. Qui è pesante anche la barra vuota: all'inizio scegline una leggera.",
      steps: [
        'Metti i fermadischi, siediti con la barra sulle cosce e le mani alla larghezza delle spalle, poi sdraiati e spingila sopra le spalle.',
        'Piega i gomiti e abbassala fino al pavimento oltre la testa.',
        'Dopo questa breve sosta distendi le braccia, e chiudi la serie con una ripetizione di margine.',
      ],
      cue: 'Manda la barra oltre la testa, mai verso il viso.',
    },
    dumbbell_triceps_kickback: {
      desc: "Tutta la difficoltà sta negli ultimi gradi: un manubrio leggero e una vera pausa sono il punto dell'esercizio.",
      steps: [
        "Appoggiati su una mano con la schiena orizzontale e solleva l'altro gomito fino al fianco.",
        "Distendi quel braccio all'indietro e tieni.",
        "Piega di nuovo fino all'angolo retto; cambia braccio a fine serie.",
      ],
      cue: 'Non lasciar scendere il gomito quando ti stanchi.',
    },
    bodyweight_bench_dip: {
      desc: 'Lavoro per i tricipiti su una panca, un gradino o una sedia appoggiata al muro. Non scendere troppo: la profondità affatica la parte anteriore della spalla.',
      steps: [
        'Afferra il bordo accanto alle anche e scivola in avanti oltre il bordo, con le ginocchia piegate.',
        "Scendi finché i gomiti non si avvicinano all'angolo retto.",
        'Risali spingendo con le mani, non con i piedi.',
      ],
      cue: 'La schiena sfiora sempre il bordo.',
    },
  },
}
