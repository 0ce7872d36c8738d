/*
 * Holds the Italian text for back, rear-shoulder, shrug and neck exercises as one static object,
 * with no functions or state. Short family sentences explain a kind of movement, while the
 * exercise entries carry the full instructions: what it is good for, what to do in sequence, and
 * one point to keep in mind. Families are keyed with hyphens and exercises with underscores, so a
 * key from one table does not fit the other. Entries such as cable_face_pull and
 * bodyweight_neck_hold have no family sentence of matching name. The import serves type checking
 * alone and disappears from the emitted JavaScript.
 */
import type { AreaTexts } from '../language-source'

/**
 * Several entries have rules that an edit must preserve. In band_assisted_pull_up the user returns
 * to the raised support before freeing the foot, because the band is still stretched until then;
 * bodyweight_table_row checks the table before any weight hangs from it. bodyweight_neck_hold
 * names four positions in a fixed order, forehead, nape, left, right, and moves on at a signal, so
 * whatever gives that signal has to follow the same sequence. Amounts are written into the prose,
 * such as one to four kilos or about 30 degrees, so no unit conversion reaches them. Double quotes
 * mark strings containing apostrophes, which then need no escaping.
 */
export const pull: AreaTexts<'pull'> = {
  families: {
    'pull-up': 'Ti tiri su fino alla sbarra, con i palmi rivolti in avanti.',
    'lat-pulldown': "Tiri una barra o due maniglie dall'alto fino al petto.",
    pullover: 'A pancia in su, porti un peso da dietro la testa fin sopra il petto.',
    'reverse-fly': "Apri le braccia in fuori e all'indietro, per la parte posteriore della spalla.",
    'bent-over-row': 'Con il busto inclinato in avanti, tiri un peso verso il corpo.',
    'seated-row': 'In posizione seduta, con il busto dritto, tiri le maniglie verso il corpo.',
    'chest-supported-row': 'Rematore con il busto appoggiato a un cuscino.',
    shrug: 'Sollevi le spalle verso le orecchie contro un carico.',
  },
  exercises: {
    bodyweight_inverted_row: {
      desc: 'Una flessione al contrario e un buon passo verso le trazioni alla sbarra. Con la sbarra più alta è più facile.',
      steps: [
        "Metti una barra nel rack all'altezza delle anche, dal lato in cui la tua trazione la spinge dentro i ganci.",
        'Appenditi sotto la barra con i talloni a terra e il corpo dritto.',
        'Tira il petto alla barra e scendi fino a distendere le braccia.',
      ],
      cue: 'Tieni su il bacino come in un plank.',
    },
    bodyweight_table_row: {
      desc: 'Un tavolo da pranzo robusto è tutto ciò che serve per allenare bene la schiena a casa.',
      steps: [
        'Controlla che il tavolo regga il tuo peso senza ribaltarsi; non usare mai un tavolo di vetro, pieghevole o con una sola gamba centrale.',
        'Sdraiati sulla schiena con le gambe sotto il tavolo e il petto sotto il bordo, e afferra il bordo alla larghezza delle spalle.',
        'Solleva il bacino e tira il petto verso il piano del tavolo.',
        'Scendi lentamente, e piega le ginocchia se è troppo duro.',
      ],
      cue: 'Tira in modo fluido, così il tavolo non si muove mai.',
    },
    bodyweight_doorway_row: {
      desc: "Il più delicato dei rematori: resti in piedi e decidi il carico con l'inclinazione del corpo.",
      steps: [
        'Libera il pavimento dietro di te e controlla che lo stipite sia solido e dia una presa sicura alle dita asciutte.',
        "Mettiti vicino allo stipite, con le scarpe o a piedi nudi, e afferralo con entrambe le mani all'altezza del petto.",
        "Lasciati andare indietro in un'unica linea retta fino a distendere le braccia.",
        'Tira il petto allo stipite, fermati un momento e torna indietro.',
      ],
      cue: 'Inizia ogni tirata portando indietro le spalle.',
    },
    bodyweight_pull_up: {
      desc: 'Il metro della forza in rapporto al peso, e uno dei migliori esercizi per una schiena larga.',
      steps: [
        "Appenditi con i palmi in avanti e la presa un po' più larga delle spalle.",
        'Abbassa le spalle, poi tira finché il mento non supera la sbarra.',
        'Scendi fino a distendere del tutto le braccia, senza scalciare.',
      ],
      cue: 'Spingi i gomiti in basso, verso le costole.',
    },
    assisted_pull_up: {
      desc: "Alleni il movimento vero con un peso che riesci a gestire, e settimana dopo settimana riduci l'aiuto.",
      steps: [
        "Imposta l'assistenza, afferra la sbarra e appoggia le ginocchia sul cuscino, una alla volta.",
        'Scendi fino a distendere le braccia, poi tira finché il mento non è sopra le mani.',
        'Finisci in alto e smonta con attenzione, perché il cuscino risale da solo.',
      ],
      cue: 'Tira con la schiena invece di spingere con le ginocchia.',
    },
    band_assisted_pull_up: {
      desc: "L'elastico aiuta di più in basso e lascia a te la parte alta. Quando ne fai dieci, passa a uno più sottile.",
      steps: [
        "Fissa alla sbarra un elastico senza danni e, da un rialzo, infila un piede nell'anello.",
        "Incrocia l'altro piede sopra il primo e lasciati pendere senza oscillare.",
        'Tira finché il mento non supera la sbarra e scendi lentamente.',
        "Torna in piedi sul rialzo prima di sfilare il piede dall'elastico.",
      ],
      cue: "Fermati in basso, così l'elastico non può farti rimbalzare in alto.",
    },
    weighted_pull_up: {
      desc: 'Con dei dischi appesi alla cintura le trazioni restano nelle poche ripetizioni che costruiscono forza. Registra i dischi, non il tuo peso.',
      steps: [
        'Allaccia la cintura e raggiungi la sbarra da un rialzo invece di saltare.',
        'Tieni fermo il disco tra le gambe e tira finché il mento non supera la sbarra.',
        'Scendi in modo controllato e, quando hai finito, torna sul rialzo.',
      ],
      cue: 'Con la zavorra non lasciarti mai cadere in basso.',
    },
    bodyweight_chin_up: {
      desc: 'Con i palmi verso di te i bicipiti lavorano a pieno, e quasi tutti riescono così a fare la prima ripetizione.',
      steps: [
        'Impugna la sbarra con i palmi verso di te, alla larghezza delle spalle, e appenditi con le gambe unite.',
        'Tira le clavicole verso la sbarra.',
        'Scendendo, distendi completamente le braccia.',
      ],
      cue: 'Guida con il petto invece di allungare il collo.',
    },
    bodyweight_scapular_pull: {
      desc: 'Solo i primi centimetri di una trazione: insegnano alle scapole a iniziare il movimento.',
      steps: [
        'Appenditi alla sbarra e lascia salire le spalle verso le orecchie.',
        "A braccia tese, tira le spalle in basso in modo che il corpo si sollevi un po'.",
        'Tieni per un secondo e torna giù lentamente.',
      ],
      cue: 'I gomiti restano tesi: si allunga solo il collo.',
    },
    cable_lat_pulldown: {
      desc: 'Allena gli stessi muscoli delle trazioni con il peso che scegli tu: va bene la prima settimana come dopo dieci anni.',
      steps: [
        'Impugna la barra con le mani più larghe delle spalle e blocca le cosce sotto i cuscini.',
        'Inclinati leggermente indietro e tira la barra davanti a te fino alla parte alta del petto.',
        'Lasciala risalire finché braccia e spalle non sono completamente allungate.',
      ],
      cue: 'Porta il petto incontro alla barra.',
    },
    cable_close_grip_lat_pulldown: {
      desc: "Una presa stretta con i palmi uno di fronte all'altro allunga di più i dorsali ed è gentile con polsi e gomiti.",
      steps: [
        'Aggancia la maniglia a V e siediti con le braccia tese sopra la testa.',
        'Tirala allo sterno, con i gomiti che passano vicini davanti al corpo.',
        'Accompagnala lentamente fino in alto.',
      ],
      cue: 'Fermati quando i gomiti smettono di scendere.',
    },
    lever_lat_pulldown: {
      desc: 'Le maniglie seguono un arco fisso attorno alla testa: devi pensare solo a tirare.',
      steps: [
        'Regola il sedile in modo che il peso sia già sollevato quando hai le braccia tese.',
        'Tira le maniglie in basso, ai lati delle spalle.',
        'Frenale mentre risalgono.',
      ],
      cue: 'Prima abbassa le spalle, poi piega le braccia.',
    },
    bodyweight_floor_pulldown: {
      desc: 'Una trazione in orizzontale: trascini il corpo su un pavimento liscio e i dorsali lavorano senza bisogno di una sbarra.',
      steps: [
        'Sdraiati a pancia in giù su un asciugamano, su un pavimento liscio, con le braccia tese oltre la testa e i palmi ben saldi a terra.',
        'Tira i gomiti verso le costole, così che il corpo scivoli in avanti.',
        'Spingiti indietro fino a distendere le braccia.',
      ],
      cue: 'Le gambe si lasciano trascinare e non aiutano.',
    },
    dumbbell_pullover: {
      desc: "Allena i dorsali a partire da sopra la testa, con un solo manubrio. Il pavimento limita la profondità; una panca ne permette di più, quando ci hai fatto l'abitudine.",
      steps: [
        "Sdraiati sulla schiena e reggi sopra il petto, con le mani a coppa, un'estremità di un manubrio ben serrato.",
        'Abbassalo dietro la testa con i gomiti leggermente piegati, finché non senti allungare i fianchi.',
        'Riportalo sopra il petto.',
      ],
      cue: 'Tieni basse le ultime costole mentre le braccia vanno indietro.',
    },
    plate_pullover: {
      desc: 'Un esercizio per i dorsali anche in una palestra con solo il bilanciere, senza dover saper fare le trazioni.',
      steps: [
        'Sdraiati per il lungo su una panca con la testa vicino al bordo e tieni un disco sopra il petto, ben saldo per i due lati.',
        'Portalo indietro ad arco finché le braccia non sono accanto alle orecchie.',
        'Riportalo su tirando dalle ascelle.',
      ],
      cue: 'Non lasciare che i gomiti si aprano in fuori.',
    },
    cable_straight_arm_pulldown: {
      desc: 'Esclude del tutto i bicipiti: utile se negli altri esercizi di tirata senti soprattutto le braccia.',
      steps: [
        'Prendi una barra al cavo alto, fai un passo indietro e inclinati in avanti dalle anche.',
        'Portala giù fino alle cosce, con i gomiti fermi.',
        'Lasciala risalire finché le braccia non sono in linea con la schiena.',
      ],
      cue: "Disegna l'arco più grande che puoi.",
    },
    dumbbell_reverse_fly: {
      desc: 'Bilancia una settimana di spinte allenando la parte della spalla che allo specchio non vedi mai.',
      steps: [
        'Piega appena le ginocchia e inclinati in avanti dalle anche finché la schiena non è dritta e quasi orizzontale, con le braccia che pendono.',
        "Solleva i manubri di lato fino all'altezza delle spalle.",
        'Abbassali senza rialzare il busto.',
      ],
      cue: 'Apri bene le braccia: se diventa un rematore, prendi meno peso.',
    },
    lever_reverse_fly: {
      desc: 'Con il petto contro lo schienale della macchina per le croci hai una resistenza uniforme per la parte posteriore delle spalle e la zona lombare riposa.',
      steps: [
        "Siediti con il petto verso lo schienale e regola le maniglie davanti a te, all'altezza delle spalle.",
        'Apri le braccia finché non sono in linea con il corpo.',
        'Torna lentamente e fermati prima che i pesi si tocchino.',
      ],
      cue: 'Tieni il petto contro lo schienale e spingi le maniglie lontano da te.',
    },
    plate_reverse_fly: {
      desc: 'Un braccio alla volta con un disco leggero, mentre la mano libera toglie sforzo alla schiena.',
      steps: [
        'Inclinati in avanti e appoggia una mano sul ginocchio o su una panca.',
        'Solleva il disco di lato con il braccio quasi teso.',
        'Abbassalo sotto il petto e cambia mano a fine serie.',
      ],
      cue: 'Tieni entrambe le spalle rivolte verso il pavimento.',
    },
    cable_face_pull: {
      desc: 'Una tirata alta che finisce con una rotazione in fuori: coinvolge insieme la parte posteriore delle spalle, la cuffia dei rotatori e il centro della schiena.',
      steps: [
        "Fissa la corda all'altezza degli occhi e indietreggia fino a distendere le braccia.",
        'Tira verso il viso, aprendo le estremità della corda oltre le orecchie.',
        'Fermati con le nocche rivolte in alto, poi distendi di nuovo le braccia in avanti.',
      ],
      cue: 'Le mani arrivano prima dei gomiti.',
    },
    band_pull_apart: {
      desc: 'Lavoro leggero e veloce per la parte posteriore delle spalle, perfetto nel riscaldamento o tra le serie di spinte.',
      steps: [
        "Tieni l'elastico davanti a te all'altezza del petto, a braccia tese.",
        'Allungalo finché non tocca lo sterno.',
        'Frenalo mentre torna.',
      ],
      cue: 'Apri le braccia senza spingere in avanti le costole.',
    },
    dumbbell_external_rotation: {
      desc: "Rinforza i piccoli muscoli che tengono centrata l'articolazione della spalla. Per quasi tutti bastano da uno a quattro chili.",
      steps: [
        'Sdraiati su un fianco, con il gomito del braccio in alto piegato ad angolo retto contro le costole.',
        "Ruota l'avambraccio verso il soffitto fin dove arriva senza forzare.",
        'Abbassalo lentamente verso la pancia e cambia fianco a fine serie.',
      ],
      cue: 'Immagina di tenere un asciugamano tra il gomito e le costole.',
    },
    barbell_bent_over_row: {
      desc: 'Dà spessore a tutta la schiena, mentre le anche e la colonna lavorano per mantenere la posizione.',
      steps: [
        "Alzati in piedi con la barra in presa prona, cioè con il dorso delle mani in avanti, poi porta indietro il bacino finché la barra non è all'altezza delle ginocchia.",
        "Contrai l'addome, tieni la schiena dritta e tira la barra alle costole più basse.",
        "Abbassala fino a distendere le braccia, senza cambiare l'inclinazione della schiena.",
      ],
      cue: 'È la barra che viene da te, non il petto che va dalla barra.',
    },
    dumbbell_bent_over_row: {
      desc: 'Senza una barra che urta la pancia, i gomiti possono andare più indietro, e in una serie alleni tutti e due i lati.',
      steps: [
        "Piega appena le ginocchia e inclinati in avanti con la schiena ben distesa, i palmi uno di fronte all'altro.",
        'Tira i due manubri ai lati della vita.',
        'Abbassali finché le scapole non si allontanano tra loro.',
      ],
      cue: 'Guarda il pavimento un passo davanti a te, così il collo resta in linea.',
    },
    barbell_pendlay_bent_over_row: {
      desc: "Ogni ripetizione parte da fermo: premia una tirata decisa e ti lascia risistemare la schiena tra una e l'altra.",
      steps: [
        'Mettiti sopra la barra con la schiena dritta e quasi orizzontale; se non ci arrivi, rialza la barra su dei blocchi.',
        'Tirala velocemente alla parte bassa del petto.',
        "Riportala a terra e contrai di nuovo l'addome.",
      ],
      cue: 'Quando la barra si stacca da terra, il bacino resta alla stessa altezza.',
    },
    dumbbell_one_arm_row: {
      desc: 'Una mano ti sostiene: così il dorsale può lavorare pesante e con grande ampiezza, chiedendo poco alla zona lombare.',
      steps: [
        'Appoggia una mano su una panca o una sedia robusta e indietreggia con i piedi finché la schiena non è ben distesa.',
        "Lascia pendere il manubrio, poi tiralo verso l'anca.",
        "Abbassalo fino all'allungamento completo e cambia lato a fine serie.",
      ],
      cue: 'Tira il gomito verso la tasca posteriore senza ruotare il busto.',
    },
    cable_seated_row: {
      desc: "La tensione è costante dall'allungamento alla contrazione: il posto più facile per imparare che cosa si sente quando la schiena lavora.",
      steps: [
        'Prendi la maniglia e scivola indietro finché il busto non è dritto, con le ginocchia leggermente piegate.',
        "Tirala all'ombelico avvicinando le scapole.",
        'Distendi le braccia e lascia andare le spalle in avanti.',
      ],
      cue: 'Muovi molto le scapole e poco il busto.',
    },
    lever_seated_row: {
      desc: 'Il cuscino sul petto ti tiene fermo: puoi tirare forte anche quando la zona lombare è stanca.',
      steps: [
        'Regola il cuscino in modo da arrivare appena alle maniglie.',
        'Tira finché i gomiti non hanno superato le costole.',
        'Torna avanti con calma fino a distendere le braccia.',
      ],
      cue: 'Il petto non si stacca mai dal cuscino.',
    },
    band_seated_row: {
      desc: "Un rematore che sta in valigia. L'elastico è più duro alla fine, quindi una pausa in quel punto ripaga.",
      steps: [
        "Siediti a terra e passa bene l'elastico sotto l'arco di entrambi i piedi.",
        'Tira le mani alla vita e tieni per un secondo.',
        "Torna lentamente; per renderlo più duro impugna l'elastico più vicino ai piedi.",
      ],
      cue: "Allontana un po' da te le punte dei piedi, così l'elastico non può sfilarsi verso il viso.",
    },
    dumbbell_chest_supported_row: {
      desc: 'Su una panca inclinata non puoi aiutarti con lo slancio, e tutto il lavoro resta al centro della schiena.',
      steps: [
        'Sdraiati a pancia in giù su una panca a circa 30 gradi, con la testa oltre il bordo superiore.',
        'Tira su i manubri ai lati della panca, con i gomiti in fuori in diagonale.',
        'Abbassa finché le braccia non pendono dritte.',
      ],
      cue: 'Avvicina le scapole prima di abbassare i pesi.',
    },
    leverage_chest_supported_row: {
      desc: 'Una macchina fatta per il lavoro pesante sulla schiena, con una leva per braccio e posto per più dischi di quanti ne servano a quasi tutti.',
      steps: [
        'Carica i due lati e regola il sedile in modo che il cuscino arrivi allo sterno.',
        'Porta i gomiti indietro fin dove arrivano.',
        'Lascia che le leve ti allunghino, senza urtare i fermi.',
      ],
      cue: 'Usa le mani come ganci e tira con i gomiti.',
    },
    landmine_t_bar_row: {
      desc: 'La barra ancorata tiene il carico tra i piedi, più stabile di un bilanciere libero. Con dischi piccoli la tirata è più lunga.',
      steps: [
        'Mettiti a cavallo della barra e impugnala, o impugna una maniglia sotto di essa, appena dietro i dischi.',
        'Solleva con le gambe e fermati a circa 45 gradi, con la schiena dritta.',
        'Tira i dischi al petto e scendi fino a distendere le braccia.',
      ],
      cue: 'Tieni il busto inclinato anche quando la serie si fa dura.',
    },
    dumbbell_shrug: {
      desc: 'Un movimento breve e semplice per la zona tra collo e spalle, con i pesi che pendono naturalmente lungo i fianchi.',
      steps: [
        'Stai in piedi con un manubrio in ogni mano.',
        'Solleva le spalle il più in alto possibile e tieni per un secondo.',
        'Abbassale finché non senti allungare.',
      ],
      cue: 'Dritto in alto e dritto in basso, senza ruotare le spalle.',
    },
    barbell_shrug: {
      desc: 'Il trapezio supera presto i manubri più pesanti della palestra, e il bilanciere non ha questo limite. Se la presa cede per prima, i cinghietti vanno bene.',
      steps: [
        "Solleva la barra con la schiena dritta e tienila con le mani appena all'esterno delle cosce.",
        'Solleva le spalle in alto e leggermente indietro, a braccia tese.',
        'Lascia scendere del tutto le spalle.',
      ],
      cue: 'Tieni ferma la testa e non aiutarti con le ginocchia.',
    },
    bodyweight_reverse_snow_angel: {
      desc: 'Un movimento lento e ampio che tiene sempre accesi i muscoli tra le scapole, gradito dopo una giornata alla scrivania.',
      steps: [
        'Sdraiati a pancia in giù con le braccia lungo i fianchi e sollevale appena dal pavimento.',
        'Portale in fuori e in avanti ad arco, finché le mani non si incontrano quasi oltre la testa.',
        'Torna indietro senza toccare terra.',
      ],
      cue: 'Tieni le mani sospese e lo sguardo a terra.',
    },
    bodyweight_neck_hold: {
      desc: 'Un giro guidato rinforza il collo da ogni lato senza muoverlo, con la tua mano come resistenza.',
      steps: [
        'Siediti con il busto dritto e il mento orizzontale, e continua sempre a respirare.',
        'Appoggia un palmo sulla fronte e aumenta poco a poco una pressione leggera, mentre la testa resta ferma.',
        'A ogni segnale passa al punto successivo: la nuca, il lato sinistro, poi il destro.',
        'Fermati subito se senti dolore, formicolio o capogiri.',
      ],
      cue: 'Aumenta e togli la pressione poco a poco: basta metà della tua forza.',
    },
    bodyweight_neck_curl: {
      desc: 'Sollevare la sola testa è già un carico vero per un collo non allenato: aumenta le ripetizioni nel corso delle settimane.',
      steps: [
        'Sdraiati sulla schiena con le ginocchia piegate e ritira il mento.',
        'Solleva lentamente la testa dal pavimento, arrotolando il collo, mentre le spalle restano a terra.',
        'Riappoggiala dolcemente e fermati se qualcosa fa male.',
      ],
      cue: 'Fai il doppio mento prima di sollevare la testa.',
    },
  },
}
