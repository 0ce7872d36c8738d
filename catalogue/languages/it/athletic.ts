/*
 * Supplies the Italian wording for the athletic area of the catalogue as one plain constant, with
 * no logic of its own. Short family descriptions sit beside a larger table of exercises, and each
 * exercise entry pairs a motivating description with ordered instructions and a single closing
 * cue. The two tables are separate: no exercise entry names its family, so that link cannot be
 * read from here. Text is reached by key, which means the keys are identifiers to keep stable
 * while the Italian values may be reworded. The import is type-only and is erased at compile time,
 * so loading this module pulls in nothing else.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation makes the compiler check this literal against the athletic variant of AreaTexts,
 * and importers see that declared type instead of the exact strings. Array order in steps is the
 * order of execution, so moving an entry changes the instruction: the treadmill belt is stopped
 * before stepping off, and the clean runs floor, knees, hip extension, catch, lowering. Lengths
 * vary from three steps, as in the carries, to five for the clean and the get-up, so a reader of
 * this data should not assume three. Strings containing an apostrophe use double quotes to avoid
 * escaping. Keep the informal singular "tu" when editing.
 */
export const athletic: AreaTexts<'athletic'> = {
  families: {
    carry: 'Cammini con dei pesi pesanti in mano.',
    cycling: 'Pedali, su strada o al chiuso.',
    swing: "Fai oscillare una kettlebell fino all'altezza del petto con uno scatto delle anche.",
  },
  exercises: {
    dumbbell_farmers_carry: {
      desc: 'Prendi qualcosa di pesante e cammina. Presa, spalle e postura si rinforzano, e te ne accorgi portando la spesa.',
      steps: [
        'Solleva da terra un manubrio per mano, come in uno stacco.',
        'Cammina a passi brevi e veloci e fai curve larghe.',
        'Piega le ginocchia per posarli, prima che la presa ceda.',
      ],
      cue: 'Cammina con il busto dritto, come se avessi un libro sulla testa.',
    },
    kettlebell_suitcase_carry: {
      desc: 'Con il peso da un lato solo, a ogni passo il fianco opposto deve tenere dritto il busto.',
      steps: [
        'Solleva una kettlebell da terra accanto a un piede, con la schiena dritta.',
        'Cammina lentamente senza appoggiarla alla coscia.',
        'Cambia mano e torna indietro per la stessa distanza.',
      ],
      cue: 'Chi ti guarda non deve capire in quale mano hai il peso.',
    },
    weighted_sled_push: {
      desc: 'Lavoro duro per le gambe senza niente da frenare in discesa: oggi ti lascia senza fiato, ma domani i muscoli raramente si lamentano.',
      steps: [
        'Controlla che la corsia sia libera e afferra i montanti.',
        'Inclinati in avanti finché il corpo non è dritto dalla testa al tallone posteriore.',
        'Spingi in avanti con passi regolari e potenti.',
      ],
      cue: 'Spingi il pavimento dietro di te.',
    },
    bodyweight_running: {
      desc: "L'allenamento di resistenza più accessibile che ci sia. Cuore e polmoni si adattano prima dei tendini: aumenta la distanza poco a poco.",
      steps: [
        'Comincia con cinque minuti di camminata veloce o corsa leggera.',
        'Corri la maggior parte delle uscite a un ritmo in cui riesci a parlare.',
        'Cammina negli ultimi minuti.',
      ],
      cue: 'Fai passi leggeri e veloci, con i piedi che atterrano sotto di te.',
    },
    lever_treadmill: {
      desc: 'Velocità e pendenza precise con qualsiasi tempo: gli intervalli sono facili da ripetere e confrontare.',
      steps: [
        'Aggancia la chiave di sicurezza ai vestiti e parti al passo.',
        'Aumenta la velocità o la pendenza poco alla volta.',
        'Rallenta fino al passo e ferma il nastro prima di scendere.',
      ],
      cue: 'Guarda avanti e non tenerti ai corrimano.',
    },
    bodyweight_walking: {
      desc: "Fa bene alla salute e quasi non richiede recupero: perfetta per i giorni tra un allenamento e l'altro.",
      steps: [
        'Parti a un ritmo tranquillo, con scarpe comode.',
        "Accelera finché non senti caldo e respiri un po' più forte.",
        'Cerca le salite quando la pianura diventa troppo facile.',
      ],
      cue: 'Lascia oscillare liberamente le braccia.',
    },
    lever_indoor_cycling: {
      desc: 'Senza impatto e facile da dosare, come riscaldamento, lunga pedalata leggera o intervalli duri.',
      steps: [
        'Regola la sella in modo che nel punto più basso il ginocchio sia leggermente piegato.',
        'Pedala leggero per qualche minuto, poi aggiungi resistenza.',
        'Mantieni circa 80-90 pedalate al minuto e finisci pedalando leggero.',
      ],
      cue: 'Se il bacino rimbalza sulla sella, aggiungi resistenza.',
    },
    lever_outdoor_cycling: {
      desc: 'Ore di resistenza che le articolazioni quasi non sentono, e conta anche il tragitto per andare al lavoro.',
      steps: [
        'Controlla freni e gomme e metti il casco.',
        'Per i primi dieci minuti usa un rapporto leggero.',
        'Scala rapporto prima delle salite, così le gambe continuano a girare.',
      ],
      cue: 'Gomiti morbidi e spalle rilassate.',
    },
    lever_rowing: {
      desc: 'Resistenza per gambe e schiena insieme. Anche se non sembra, in ogni remata la spinta viene soprattutto dalle gambe.',
      steps: [
        'Allaccia i piedi e scivola in avanti finché gli stinchi non sono verticali, con le braccia tese.',
        "Spingi con le gambe, inclinati un po' indietro, poi tira l'impugnatura alle costole più basse.",
        "Torna nell'ordine inverso: braccia, busto, ginocchia.",
      ],
      cue: 'Per tornare avanti mettici il doppio del tempo della spinta.',
    },
    lever_double_poling: {
      desc: 'La spinta con i bastoncini dello sci di fondo, ma al chiuso: alleni il cuore mentre le gambe stanche riposano.',
      steps: [
        'Stai in piedi con le maniglie appena sopra la testa e i gomiti piegati.',
        'Scarica il tuo peso sulle maniglie piegandoti dalle anche.',
        'Finisci con le mani oltre le cosce e torna su.',
      ],
      cue: "Inizia la tirata con l'addome, non con le braccia.",
    },
    lever_elliptical: {
      desc: 'Uno sforzo vicino a quello della corsa, ma i piedi non si staccano mai dai pedali: ginocchia e stinchi doloranti apprezzano.',
      steps: [
        'Tieniti alle maniglie fisse mentre sali.',
        'Trova un passo fluido, poi spingi e tira le maniglie mobili.',
        'Lascia fermare del tutto i pedali prima di scendere.',
      ],
      cue: 'Imposta abbastanza resistenza: sei tu a muovere la macchina, non lei a muovere te.',
    },
    lever_stair_climb: {
      desc: 'Una scala senza fine porta in alto il battito alla velocità di una camminata e ti prepara bene alla montagna.',
      steps: [
        "Parti piano e guarda dov'è il pulsante di arresto.",
        'Appoggia la maggior parte del piede su ogni gradino.',
        "Riduci la velocità nell'ultimo minuto e ferma la macchina prima di scendere.",
      ],
      cue: "Tocca i corrimano per l'equilibrio, ma non appenderti.",
    },
    barbell_power_clean: {
      desc: 'Portare la barra da terra alle spalle con un salto costruisce potenza come pochi altri esercizi. Imparala leggera, meglio se con un allenatore, e fai serie brevi.',
      steps: [
        'Mettiti come per lo stacco, con dischi in gomma e spazio libero intorno a te.',
        'Solleva in modo fluido oltre le ginocchia, con le spalle sopra la barra.',
        'Distendi in modo esplosivo le anche, le ginocchia e le caviglie, tenendo la barra vicina al corpo.',
        'Porta di scatto i gomiti in avanti e ricevi la barra sulle spalle in un mezzo squat.',
        'Alzati, poi abbassala alle cosce e a terra.',
      ],
      cue: 'Sono le gambe a lanciare la barra: le braccia la guidano soltanto.',
    },
    kettlebell_swing: {
      desc: 'Un movimento veloce che dà scatto alle anche e alza il battito senza impatto. Impara prima lo stacco.',
      steps: [
        'Con la kettlebell un passo davanti a te, piegati dalle anche e falla oscillare indietro tra le cosce.',
        "Alzati di scatto, così che salga da sola all'altezza del petto.",
        'Lascia che scenda senza mollare la presa, e piegati dalle anche solo quando le braccia toccano il corpo.',
        'A fine serie posala davanti a te con la schiena dritta.',
      ],
      cue: 'Piegati dalle anche: non è uno squat con alzata frontale.',
    },
    kettlebell_timed_swing: {
      desc: 'Gli swing contro il tempo fanno di una sola kettlebell un allenamento a intervalli. Registra peso, ripetizioni e tempo.',
      steps: [
        'Scegli una kettlebell con cui potresti fare venticinque swing e fai partire il timer.',
        'Tieni un ritmo regolare ed espira in cima a ogni swing.',
        'Posala prima della fine se la presa o la posizione della schiena cedono.',
      ],
      cue: "L'ultimo swing deve essere uguale al primo.",
    },
    barbell_push_press: {
      desc: 'Una spinta delle gambe fa superare alla barra il punto più duro: le spalle reggono più di quanto spingerebbero da sole.',
      steps: [
        "Appoggia la barra sulla parte anteriore delle spalle e contrai l'addome.",
        'Scendi di un palmo piegando le ginocchia, con il busto dritto.',
        "Spingi forte verso l'alto con le gambe e distendi la barra sopra la testa, fino a bloccare i gomiti.",
        'Ricevila sulle spalle con le ginocchia morbide.',
      ],
      cue: 'Scendi dritto, come se scivolassi lungo un muro.',
    },
    dumbbell_thruster: {
      desc: 'Uno squat che diventa una spinta sopra la testa: allena quasi tutto il corpo quando il tempo è poco.',
      steps: [
        'Appoggia i manubri sulle spalle e scendi in squat.',
        'Alzati velocemente e lascia che lo slancio li avvii sopra la testa.',
        'Riportali alle spalle prima di scendere di nuovo.',
      ],
      cue: 'Prima finiscono le gambe, poi le braccia.',
    },
    kettlebell_get_up: {
      desc: 'Ti alzi da terra lentamente sotto un peso tenuto in alto, per spalle stabili in ogni angolo. Prima fai pratica con una scarpa sul pugno.',
      steps: [
        'Sdraiati sulla schiena con la kettlebell spinta in alto con una mano e il ginocchio dello stesso lato piegato.',
        "Rotola sul gomito dell'altro braccio, poi sali sulla mano.",
        'Solleva il bacino e porta indietro la gamba tesa fino a metterti in ginocchio.',
        'Raddrizza il busto e alzati in piedi.',
        'Torna a terra ripercorrendo ogni passaggio e abbassa la kettlebell con entrambe le mani.',
      ],
      cue: 'Tieni il braccio verticale e gli occhi sulla kettlebell finché non sei in ginocchio con il busto dritto.',
    },
    weighted_ball_slam: {
      desc: 'Potenza al massimo e quasi nessuna tecnica da imparare, perché lasci andare la palla invece di frenarla.',
      steps: [
        'Scegli una palla che non rimbalza e sollevala sopra la testa.',
        'Scagliala a terra appena davanti ai piedi.',
        'Scendi in squat per raccoglierla e rimettiti in posizione.',
      ],
      cue: "Lancia con l'addome e tieni il viso lontano dal rimbalzo.",
    },
    weighted_wall_ball: {
      desc: 'Squat, lancio e presa, con un ritmo che mette alla prova gambe e polmoni in parti uguali.',
      steps: [
        'Mettiti a un braccio di distanza da un muro solido, con una palla morbida sotto il mento.',
        'Scendi in squat, poi risali e lanciala verso un punto in alto sul muro.',
        'Prendila e scendi subito nello squat successivo.',
      ],
      cue: 'Accogli la palla con le mani già in alto.',
    },
    lever_air_bike: {
      desc: 'Più spingi, più la ventola oppone resistenza: uno sprint breve non ha un limite.',
      steps: [
        'Regola la sella e scaldati con cinque minuti leggeri.',
        'Spingi e tira le maniglie a tempo con le gambe.',
        "Tra uno sforzo e l'altro continua a pedalare piano.",
      ],
      cue: "Parti un po' più piano di quanto pensi di poter reggere.",
    },
    bodyweight_jump_rope: {
      desc: 'Caviglie elastiche, coordinazione e battito alto con un attrezzo che sta in tasca. Comincia con giri brevi.',
      steps: [
        'Metti i piedi sulla corda e controlla che le maniglie arrivino alle ascelle.',
        'Falla girare con i polsi, tenendo i gomiti vicini al corpo.',
        'Salta appena quanto basta per farla passare e atterra sugli avampiedi.',
      ],
      cue: 'Salta con tanta leggerezza da sentire solo la corda.',
    },
    bodyweight_burpee: {
      desc: 'Giù a terra e di nuovo su: il modo più veloce per restare senza fiato in due metri quadrati.',
      steps: [
        'Accovacciati, appoggia le mani a terra e porta i piedi indietro in plank, con un salto o un passo alla volta.',
        'Abbassa il petto a terra e spingi per risalire.',
        'Riporta i piedi alle mani e finisci con un piccolo salto.',
      ],
      cue: 'Scegli un ritmo che puoi tenere fino alla fine.',
    },
    bodyweight_mountain_climber: {
      desc: 'Una corsa in posizione di plank: il battito sale mentre il busto deve restare fermo.',
      steps: [
        'Parti a braccia tese, con le spalle sopra le mani.',
        'Porta con decisione un ginocchio verso il petto.',
        'Cambia gamba a ritmo di corsa.',
      ],
      cue: 'Il bacino non sale mai più in alto delle spalle.',
    },
    bodyweight_box_jump: {
      desc: 'Il box accorcia la caduta: puoi saltare con tutta la forza e atterrare comunque con dolcezza. Falli quando le gambe sono fresche.',
      steps: [
        'Mettiti di fronte a un box stabile su cui riesci di sicuro a salire.',
        'Fai oscillare le braccia, piega le ginocchia e salta.',
        'Atterra dolcemente con tutta la pianta di entrambi i piedi sul box e alzati.',
        'Scendi con un passo, non con un salto.',
      ],
      cue: 'Se atterri in uno squat profondo, il box è troppo alto.',
    },
    bodyweight_rope_waves: {
      desc: 'Intervalli spinti dalle braccia, in cui venti secondi sembrano già tanti.',
      steps: [
        "Prendi un'estremità in ogni mano e lascia la corda un po' lenta.",
        "Scendi in un quarto di squat, con l'addome contratto.",
        'Frusta con le braccia su e giù, una alla volta.',
      ],
      cue: 'Manda ogni onda fino al punto di ancoraggio.',
    },
  },
}
