/*
 * Holds the Italian wording for pushing movements as one constant object, with no logic of its
 * own. The text sits at two levels: a one-sentence description for each movement family, and a
 * fuller entry for each exercise with a description, ordered steps and a single closing cue.
 * Nothing in the object links an exercise to its family, so that relation can't be read from here.
 * The import is type-only and vanishes when compiled, so it ties the object's shape to AreaTexts
 * without loading that module at run time.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation makes the compiler check this literal against AreaTexts<'push'>. Keys are
 * identifiers and stay in English; only values are translated. Family keys use hyphens and so need
 * quotes, while exercise keys use underscores. Order within steps carries meaning:
 * barbell_bench_press sets the safety arms first, unracks in the third step and locks the elbows
 * before re-racking in the sixth, so reordering would change the instructions. Values containing
 * an Italian elision such as "verso l'alto" are in double quotes, because the apostrophe would end
 * a single-quoted string. const fixes the binding only, so importers share one mutable object.
 */
export const push: AreaTexts<'push'> = {
  families: {
    'bench-press': "Con la schiena su una panca piana, spingi un peso dal petto verso l'alto.",
    'incline-press': 'Distensioni con lo schienale inclinato: la parte alta del petto lavora di più.',
    'chest-press': 'Dal sedile, spingi in avanti le maniglie lungo un percorso guidato.',
    'chest-fly': "Porti le braccia quasi tese una verso l'altra davanti al petto.",
    'overhead-press': 'Spingi un peso dalle spalle fin sopra la testa, a braccia tese.',
    'push-up': "Spingi il corpo via dal pavimento, dritto come un'asse.",
    dip: 'Ti abbassi tra due sbarre parallele e spingi per risalire.',
    'lateral-raise': 'Sollevi le braccia di lato, per la parte esterna della spalla.',
    'front-raise': 'Sollevi le braccia in avanti, per la parte anteriore della spalla.',
    'upright-row': "Tiri un peso verso l'alto lungo il corpo, con i gomiti che guidano.",
  },
  exercises: {
    barbell_bench_press: {
      desc: 'Il test classico della forza del busto. Con il bilanciere spingi più che con qualsiasi altro attrezzo e aumenti a piccoli passi.',
      steps: [
        'Regola i bracci di sicurezza appena sotto il livello del petto sollevato, ma sopra quello della gola, oppure chiedi a qualcuno di assisterti.',
        'Sdraiati con gli occhi sotto la barra, i piedi ben piantati e le scapole tirate indietro e in basso.',
        "Impugna la barra con le mani un po' più larghe delle spalle e i pollici intorno, staccala dai ganci e portala sopra il petto.",
        'Abbassala fino alla parte bassa del petto, con gli avambracci verticali.',
        'Spingi in alto e leggermente verso la testa, fino a distendere le braccia.',
        'Blocca i gomiti prima di riportare la barra sui ganci.',
      ],
      cue: "Tieni le scapole incollate alla panca dalla prima all'ultima ripetizione.",
    },
    dumbbell_bench_press: {
      desc: 'Ogni braccio porta il suo peso e trova la sua traiettoria. Il petto si allunga molto e quasi tutte le spalle si trovano bene.',
      steps: [
        'Siediti con i manubri sulle cosce, poi sdraiati e portali sopra il petto.',
        'Abbassali ai lati del petto, con i gomiti a circa 45 gradi dal busto.',
        'Spingi in alto fino a distendere le braccia.',
        "Dopo l'ultima ripetizione porta le ginocchia verso i manubri e dondolati in avanti fino a tornare a sedere.",
      ],
      cue: 'Tieni ogni polso sopra il suo gomito.',
    },
    barbell_close_grip_bench_press: {
      desc: 'Con le mani più vicine i gomiti si piegano di più: così anche i tricipiti hanno la loro spinta pesante.',
      steps: [
        'Regola i bracci di sicurezza e impugna la barra alla larghezza delle spalle, non più stretta.',
        'Abbassala fino alla base dello sterno, con i gomiti vicini ai fianchi.',
        'Spingi in alto fino a distendere del tutto i gomiti.',
      ],
      cue: 'In discesa lascia che le braccia sfiorino le costole.',
    },
    smith_bench_press: {
      desc: "All'equilibrio pensano le guide. Puoi concentrarti sul petto e spingere forte anche senza spotter.",
      steps: [
        'Metti la panca in modo che la barra arrivi alla parte bassa del petto e regola i fermi in modo che la reggano appena sopra il petto.',
        "Impugna la barra con le mani un po' più larghe delle spalle e ruotala per sganciarla.",
        'Abbassala in modo controllato, poi spingi fino a distendere le braccia.',
        'Riaggancia la barra prima di lasciarla.',
      ],
      cue: 'Se le spalle pizzicano, sposta la panca, non i gomiti.',
    },
    dumbbell_incline_press: {
      desc: 'Uno dei preferiti per riempire il petto sotto le clavicole. Basta poca inclinazione: se è troppa, lavorano soprattutto le spalle.',
      steps: [
        'Regola lo schienale a circa 30 gradi e porta su i manubri aiutandoti con le ginocchia.',
        'Abbassali ai lati della parte alta del petto.',
        'Spingili sopra le spalle senza farli sbattere tra loro.',
      ],
      cue: 'Resta con il petto alto mentre i pesi scendono.',
    },
    barbell_incline_press: {
      desc: "Una spinta pesante a metà strada tra panca piana e lento avanti. Solleverai un po' meno che sulla panca piana.",
      steps: [
        'Regola la panca a circa 30 gradi dentro il rack, con i bracci di sicurezza al loro posto.',
        'Tira indietro le scapole, stacca la barra e portala sopra le spalle.',
        'Abbassala fino a pochi centimetri sotto le clavicole.',
        "Spingi dritto verso l'alto, con i glutei sul sedile.",
      ],
      cue: 'Tieni i gomiti sotto la barra per tutto il movimento.',
    },
    lever_chest_press: {
      desc: 'Facile da imparare e sicura anche vicino al cedimento: va bene come primo esercizio per il petto e anche come ultimo.',
      steps: [
        "Regola il sedile in modo che le maniglie siano all'altezza della metà del petto.",
        'Appoggia bene la schiena allo schienale e spingi fino a distendere le braccia.',
        'Torna indietro finché il petto non si allunga, senza far appoggiare il pacco pesi.',
      ],
      cue: 'Le mani vanno avanti, le spalle restano contro lo schienale.',
    },
    leverage_chest_press: {
      desc: 'Due leve separate impediscono al lato più forte di fare tutto, con la stabilità di una macchina.',
      steps: [
        'Carica le due leve allo stesso modo e regola il sedile con le maniglie a metà petto.',
        'Pianta i piedi e spingi in avanti le due maniglie insieme.',
        'Torna indietro lentamente e fermati appena prima degli appoggi.',
      ],
      cue: 'Lascia che sia il braccio più debole a dettare il ritmo.',
    },
    dumbbell_floor_press: {
      desc: 'Distensioni con manubri che non richiedono una panca. Il pavimento accorcia la discesa: risparmia le spalle e chiede di più ai tricipiti.',
      steps: [
        'Siediti a terra con i manubri sulle cosce e sdraiati sulla schiena, con le ginocchia piegate.',
        'Spingi i pesi sopra il petto.',
        'Abbassa finché la parte superiore delle braccia non poggia leggermente a terra, fai una breve pausa e spingi di nuovo.',
      ],
      cue: 'Appoggia i gomiti con dolcezza, come se il pavimento fosse di vetro.',
    },
    dumbbell_chest_fly: {
      desc: 'È più duro proprio dove il petto è più allungato, quindi bastano pesi leggeri.',
      steps: [
        "Sdraiati su una panca con i manubri sopra il petto, i palmi uno di fronte all'altro e i gomiti leggermente piegati.",
        "Apri le braccia in un ampio arco finché i pesi non sono più o meno all'altezza del petto.",
        'Riportali su lungo lo stesso arco.',
      ],
      cue: 'Mantieni la stessa piega dei gomiti, come se abbracciassi una botte.',
    },
    cable_chest_fly: {
      desc: "I cavi tirano verso l'esterno anche quando le mani si incontrano: il petto non riposa in nessun punto dell'arco.",
      steps: [
        "Metti le due pulegge all'altezza delle spalle, prendi le maniglie e fai un passo avanti, con un piede davanti all'altro.",
        "Porta le mani una verso l'altra davanti al petto.",
        'Lascia che si aprano lentamente finché non senti il petto allungarsi.',
      ],
      cue: 'Pensa ad avvicinare i gomiti, non le mani.',
    },
    lever_chest_fly: {
      desc: 'Il modo più semplice per stancare il petto senza che i tricipiti cedano per primi.',
      steps: [
        "Regola il sedile con le mani appena sotto l'altezza delle spalle, e le leve in modo da sentire un leggero allungamento.",
        'Chiudi le maniglie davanti a te e tieni per un momento.',
        'Apri lentamente, con la schiena contro lo schienale.',
      ],
      cue: 'Tieni il petto più avanti delle spalle.',
    },
    dumbbell_floor_chest_fly: {
      desc: 'Il pavimento ferma le braccia prima che le spalle si allunghino troppo: una versione delicata, adatta a chi si allena a casa.',
      steps: [
        'Sdraiati sulla schiena con le ginocchia piegate e i manubri sopra il petto.',
        'Abbassa le braccia di lato finché i gomiti non sfiorano il pavimento.',
        'Riavvicina i pesi senza riposare.',
      ],
      cue: 'Tocca il pavimento, ma non appoggiarti.',
    },
    plate_squeeze_press: {
      desc: 'Il petto lavora stringendo un disco leggero tra i palmi. Un buon finale, gentile con le articolazioni, quando non hai manubri né cavi.',
      steps: [
        'Sdraiati sulla schiena con un disco leggero di taglio tra i palmi e le dita agganciate al bordo.',
        "Stringilo forte e spingilo lentamente verso l'alto a partire dallo sterno, ben lontano dal viso.",
        'Abbassalo senza allentare la pressione.',
      ],
      cue: "Premi le mani una contro l'altra più forte di quanto spingi in alto.",
    },
    barbell_overhead_press: {
      desc: 'Spingere in piedi, senza aiuto delle gambe, costruisce spalle forti e un busto capace di sostenerle. Qui si progredisce a piccoli passi.',
      steps: [
        "Prendi la barra dal rack all'altezza delle clavicole, con le mani appena più larghe delle spalle.",
        'Contrai glutei e addome e ritira il mento per fare spazio alla barra.',
        "Spingi dritto verso l'alto e porta la testa in avanti quando la barra l'ha superata.",
        'Abbassa in modo controllato fino alle clavicole.',
      ],
      cue: "Finisci con la barra sopra la metà dei piedi, senza inclinarti all'indietro.",
    },
    dumbbell_overhead_press: {
      desc: "Serve solo un po' di spazio, e puoi ruotare le mani nell'angolo che le tue spalle preferiscono.",
      steps: [
        "In piedi, piedi alla larghezza delle anche, tieni i manubri alle spalle con i gomiti un po' davanti al busto.",
        'Spingi in alto finché le braccia non sono accanto alle orecchie.',
        "Abbassa fino all'altezza del mento, tenendo ferme le gambe.",
      ],
      cue: 'Mentre le braccia salgono, tieni giù le costole.',
    },
    dumbbell_seated_overhead_press: {
      desc: "Con lo schienale non devi cercare l'equilibrio: sono solo le spalle a decidere quando finisce la serie.",
      steps: [
        'Regola lo schienale una tacca prima della verticale.',
        'Porta i manubri dalle cosce alle spalle con una spinta delle ginocchia, uno alla volta.',
        'Spingili sopra la testa, poi abbassali fin sotto le orecchie.',
      ],
      cue: 'Tieni il bacino ben in fondo al sedile.',
    },
    lever_overhead_press: {
      desc: 'Non ci sono pesi da portare in posizione: tutta la fatica va nelle ripetizioni.',
      steps: [
        "Alza il sedile in modo che le maniglie partano all'altezza delle spalle.",
        "Scegli l'impugnatura più comoda e spingi in alto.",
        'Scendi lentamente e riparti appena prima che il pacco pesi si appoggi.',
      ],
      cue: 'Tieni i gomiti esattamente sotto le maniglie.',
    },
    dumbbell_arnold_press: {
      desc: 'Ruotando le braccia mentre sali, la spinta diventa più lunga e la parte anteriore della spalla lavora da più in basso.',
      steps: [
        'Siediti con il busto dritto, i manubri davanti al mento e i palmi verso di te.',
        'Apri i gomiti e spingi, ruotando i palmi in avanti mentre i pesi salgono.',
        'Scendendo, ruota in senso inverso.',
      ],
      cue: 'Unisci rotazione e spinta in un solo movimento fluido.',
    },
    landmine_angled_press: {
      desc: 'La barra sale in diagonale, in alto e in avanti: una traiettoria che spesso va bene alle spalle che non amano spingere dritto sopra la testa.',
      steps: [
        "Mettiti su un ginocchio e tieni l'estremità della barra alla spalla dello stesso lato.",
        'Spingi in alto e in avanti, e alla fine accompagna la barra inclinandoti leggermente verso di essa.',
        "Riportala alla spalla e cambia lato dopo l'ultima ripetizione.",
      ],
      cue: 'Lascia che la scapola segua la barra in avanti.',
    },
    bodyweight_pike_push_up: {
      desc: 'Con il bacino in alto, una flessione diventa una spinta sopra la testa. Se a terra è troppo, comincia con poca ampiezza e le mani su un gradino.',
      steps: [
        'Dalla posizione di plank avvicina i piedi alle mani finché il corpo non forma una V rovesciata; se serve, piega le ginocchia.',
        'Abbassa la sommità della testa verso un punto appena davanti alle mani.',
        'Spingi in alto e indietro finché le braccia non sono in linea con il busto.',
      ],
      cue: 'Tieni il bacino alto per tutta la ripetizione.',
    },
    bodyweight_push_up: {
      desc: "L'esercizio per il petto che hai sempre con te. Sollevi circa due terzi del tuo peso e intanto il busto impara a restare rigido.",
      steps: [
        'Appoggia le mani appena più larghe delle spalle e porta indietro i piedi, in posizione di plank.',
        "Abbassa il petto fin quasi al pavimento, con i gomiti che puntano in diagonale all'indietro.",
        'Spingi via il pavimento fino a distendere le braccia.',
      ],
      cue: 'Petto e bacino scendono insieme e risalgono insieme.',
    },
    bodyweight_kneeling_push_up: {
      desc: "L'appoggio sulle ginocchia toglie abbastanza peso per allenare ripetizioni complete e profonde, prima di passare alle punte dei piedi.",
      steps: [
        'Mettiti in ginocchio su qualcosa di morbido e cammina in avanti con le mani finché il corpo non è dritto dalle ginocchia alla testa.',
        'Piega i gomiti finché il petto non tocca quasi terra tra le mani.',
        'Spingi per risalire senza piegarti alle anche.',
      ],
      cue: 'Stringi i glutei, così il bacino si muove insieme a te.',
    },
    bodyweight_decline_push_up: {
      desc: 'Con i piedi rialzati, più peso va sulle mani e sulla parte alta del petto: il passo successivo quando le flessioni normali sono facili.',
      steps: [
        'Appoggia le punte dei piedi su una panca stabile e le mani sotto le spalle.',
        'Abbassati finché il viso non è appena sopra il pavimento.',
        "Spingi in alto con il corpo in un'unica linea.",
      ],
      cue: 'Costole basse, così la zona lombare non può cedere.',
    },
    bodyweight_incline_push_up: {
      desc: "Con le mani su un piano della cucina, un gradino o un divano, scegli la difficoltà con l'altezza. Più in basso appoggi le mani, più è dura.",
      steps: [
        "Appoggia le mani su un bordo che non può scivolare, un po' più larghe delle spalle.",
        "Cammina all'indietro con i piedi finché il corpo non è dritto.",
        'Porta la parte bassa del petto al bordo e spingi per allontanarti.',
      ],
      cue: 'Arriva al bordo con il petto, non con il mento.',
    },
    bodyweight_diamond_push_up: {
      desc: 'Con le mani vicine è il lavoro più duro per i tricipiti che puoi fare sul nudo pavimento.',
      steps: [
        'Metti le mani sotto lo sterno, con i pollici che quasi si toccano; allontanale se i polsi protestano.',
        "Abbassa il petto verso le mani, con i gomiti che puntano all'indietro.",
        'Spingi fino a distendere del tutto le braccia.',
      ],
      cue: 'Manda i gomiti verso i piedi, non di lato.',
    },
    bodyweight_dip: {
      desc: 'Tutto il tuo peso su petto e tricipiti. Inclinandoti in avanti lavora di più il petto, con il busto dritto lavorano di più le braccia.',
      steps: [
        'Sali fino ad avere le braccia tese e spingi le spalle lontano dalle orecchie.',
        "Inclinati un po' in avanti e scendi finché la parte superiore delle braccia non è orizzontale, o fin dove le spalle stanno bene.",
        'Spingi per risalire senza far oscillare le gambe.',
      ],
      cue: 'Scendi lentamente e non rimbalzare mai in basso.',
    },
    assisted_dip: {
      desc: 'Un contrappeso sostiene una parte di te mentre impari il movimento. Qui progredire significa usare meno contrappeso.',
      steps: [
        "Scegli l'assistenza e afferra le maniglie prima di appoggiare le ginocchia sul cuscino.",
        'Piega i gomiti fino a circa un angolo retto.',
        'Spingi per risalire. A fine serie smonta con il cuscino in alto, un piede alla volta.',
      ],
      cue: 'Spingi le spalle lontano dalle orecchie invece di sprofondare.',
    },
    weighted_dip: {
      desc: 'Quando dodici dip puliti sono routine, con una cintura tornano a essere un lavoro pesante di forza. Registra solo il peso che aggiungi.',
      steps: [
        'Aggancia il disco con la catena corta e tienilo tra le cosce.',
        'Sali fino ad avere le braccia tese e aspetta che il peso sia fermo.',
        'Scendi alla stessa profondità di quando lavori senza peso e spingi per risalire.',
      ],
      cue: 'Aggiungi peso solo finché la profondità resta la stessa.',
    },
    dumbbell_lateral_raise: {
      desc: "L'esercizio per avere spalle più larghe. Le spinte allenano poco il lato della spalla, e qui bastano pesi molto leggeri per rimediare.",
      steps: [
        'In piedi, tieni due manubri leggeri lungo i fianchi, con i gomiti appena piegati.',
        "Solleva le braccia di lato e un po' in avanti, fino all'altezza delle spalle.",
        'Per abbassarle mettici il doppio del tempo.',
      ],
      cue: 'Allungati verso le pareti, non verso il soffitto.',
    },
    cable_lateral_raise: {
      desc: "Il cavo tira passando davanti al corpo e carica l'inizio del movimento, dove un manubrio non pesa quasi niente.",
      steps: [
        'Mettiti di fianco a un cavo basso e prendi la maniglia con la mano più lontana.',
        "Solleva il braccio di lato fino all'altezza della spalla.",
        "Abbassalo finché la mano non è davanti all'anca; a fine serie cambia lato.",
      ],
      cue: 'Tieni il busto fermo come la macchina accanto a te.',
    },
    lever_lateral_raise: {
      desc: 'Con i cuscini sulla parte superiore delle braccia, presa e slancio non contano più: ogni ripetizione è pulita come la prima.',
      steps: [
        'Regola il sedile finché le spalle non sono in linea con i perni di rotazione.',
        'Spingi i cuscini in fuori e in alto finché le braccia non sono orizzontali.',
        'Abbassale senza far appoggiare il pacco pesi.',
      ],
      cue: 'Solleva con i gomiti e lascia le mani rilassate.',
    },
    plate_lateral_raise: {
      desc: 'Un disco piccolo fa il lavoro di un manubrio, in una palestra che ha solo un bilanciere.',
      steps: [
        "Tieni un disco per il bordo o per il foro e metti l'altra mano sul fianco.",
        'Sollevalo di lato finché il braccio non è orizzontale.',
        'Abbassalo lentamente, finisci la serie e cambia mano.',
      ],
      cue: 'Chiudi la serie quando ti servono le anche per far partire il disco.',
    },
    dumbbell_front_raise: {
      desc: 'Lavoro diretto per la parte anteriore della spalla, utile soprattutto nelle settimane con poche spinte.',
      steps: [
        "Tieni i manubri davanti alle cosce, con i palmi verso il basso o uno di fronte all'altro.",
        "Sollevali in avanti fino all'altezza delle spalle, con le braccia quasi tese.",
        'Abbassali e fermati del tutto prima della ripetizione successiva.',
      ],
      cue: "Non inclinarti all'indietro per andare incontro al peso.",
    },
    plate_front_raise: {
      desc: 'Le due mani tengono lo stesso disco con i pollici in alto, una presa comoda per quasi tutte le spalle.',
      steps: [
        "Impugna il disco come un volante e contrai l'addome.",
        'Sollevalo finché non riesci a guardare attraverso il foro.',
        'Riportalo lentamente alle cosce.',
      ],
      cue: 'Collo lungo e spalle basse.',
    },
    barbell_upright_row: {
      desc: 'Allena insieme il lato della spalla e la parte alta del trapezio. Con una presa larga e senza salire troppo resta confortevole.',
      steps: [
        'Tieni la barra davanti alle cosce, con le mani distanti almeno quanto le spalle.',
        'Tira i gomiti in fuori e in alto finché la barra non arriva alla parte bassa del petto.',
        'Abbassala vicino al corpo, e accorcia la tirata se senti pizzicare.',
      ],
      cue: "I gomiti non devono mai superare l'altezza delle spalle.",
    },
    dumbbell_upright_row: {
      desc: 'Salendo, le mani sono libere di allontanarsi: per i polsi è più comodo che con il bilanciere.',
      steps: [
        'Parti con i manubri davanti alle cosce.',
        "Tira i gomiti in fuori e in alto finché i manubri non arrivano all'altezza del petto.",
        'Riabbassali lungo la stessa traiettoria.',
      ],
      cue: 'Tieni i gomiti più in alto delle mani.',
    },
    bodyweight_y_raise: {
      desc: 'Il peso delle braccia basta e avanza per i piccoli muscoli che guidano le scapole quando porti le mani sopra la testa.',
      steps: [
        'Sdraiati a pancia in giù, con le braccia oltre la testa a Y e i pollici in alto.',
        'Solleva le braccia dal pavimento mentre la fronte resta a terra.',
        'Tieni per due secondi e abbassa dolcemente.',
      ],
      cue: 'Mentre sollevi, fai scivolare le scapole verso le tasche posteriori.',
    },
  },
}
