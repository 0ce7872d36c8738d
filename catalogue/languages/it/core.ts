/*
 * Supplies the Italian wording for the core area as a single constant built when the module loads,
 * with nothing computed afterwards. It covers both exercises where the trunk resists movement,
 * such as planks and the cable press, and those where it curls, twists or bends. The family texts
 * describe only the curling and leg-raising patterns, so an exercise such as the plank has no
 * matching family description here. Each exercise entry stands by itself, holding a description,
 * its steps in order and one cue, and can be reworded without touching its neighbours.
 */
import type { AreaTexts } from '../language-source'

/**
 * Every exercise here has exactly three steps, so longer instructions share a sentence instead of
 * adding an entry. Some steps also define how work is counted, and rewording them would change
 * what a logged number means: in the Russian twist and the bicycle crunch, left plus right is one
 * repetition, so 10 repetitions are 20 turns. The Pallof press and side bend instead change side
 * at the end of the set, so 10 repetitions there all load one side. Family keys such as 'sit-up'
 * need quotes because a hyphen is not valid in a bare property name; exercise keys use underscores
 * and need none.
 */
export const core: AreaTexts<'core'> = {
  families: {
    crunch: 'Arrotoli il busto portando le costole verso il bacino.',
    'sit-up': 'Ti sollevi da terra fino a sedere, arrotolando la schiena.',
    'leg-raise': 'Sollevi le gambe e arrotoli il bacino verso le costole.',
  },
  exercises: {
    bodyweight_plank: {
      desc: 'Insegna al busto a restare dritto sotto carico. Trenta secondi ben contratti valgono più di due minuti con la schiena che cede.',
      steps: [
        'Appoggiati sugli avambracci, con i gomiti sotto le spalle.',
        'Porta indietro i piedi e forma una linea dalla testa ai talloni.',
        'Contrai glutei e addome, continua a respirare e fermati quando il bacino cede.',
      ],
      cue: 'Tira i gomiti verso le punte dei piedi senza spostarli.',
    },
    bodyweight_side_plank: {
      desc: "A sostenerti sono insieme il fianco e la parte esterna dell'anca, con pochissimo sforzo per la colonna.",
      steps: [
        'Sdraiati su un fianco, con il gomito sotto la spalla.',
        'Solleva il bacino, appoggiandoti sui piedi o sulle ginocchia.',
        "Tieni, poi dedica lo stesso tempo all'altro lato.",
      ],
      cue: 'Spingi via il pavimento, così la spalla non sprofonda.',
    },
    bodyweight_dead_bug: {
      desc: 'Il pavimento ti dice subito quando la schiena perde la posizione: la migliore prima lezione per imparare a stabilizzare il busto.',
      steps: [
        'Sdraiati sulla schiena con le braccia verso il soffitto e le ginocchia piegate sopra le anche.',
        'Espira mentre abbassi un braccio e la gamba opposta.',
        'Riportali su e cambia lato.',
      ],
      cue: 'Allungati solo finché la zona lombare resta a terra.',
    },
    bodyweight_bird_dog: {
      desc: 'Lavoro tranquillo per i muscoli lungo la colonna, spesso il primo esercizio che una schiena rigida accetta volentieri.',
      steps: [
        'Mettiti a quattro zampe, con le mani sotto le spalle e le ginocchia sotto le anche.',
        'Distendi un braccio e la gamba opposta e tieni per due secondi.',
        "Appoggiali e solleva l'altra coppia.",
      ],
      cue: 'Allungati lontano, non in alto.',
    },
    bodyweight_superman: {
      desc: 'Allena direttamente i muscoli estensori della schiena quando non hai una panca apposta. Basta sollevarsi di pochi centimetri.',
      steps: [
        'Sdraiati a pancia in giù con le braccia in avanti, o lungo i fianchi per renderlo più facile.',
        "Solleva un po' petto, braccia e gambe e tieni per due secondi.",
        'Abbassati dolcemente.',
      ],
      cue: 'Continua a guardare il pavimento.',
    },
    bodyweight_rollout: {
      desc: "Un plank che diventa più duro a ogni centimetro. All'inizio, rotolare verso un muro è un buon modo per limitare la distanza.",
      steps: [
        'Mettiti in ginocchio con la ruota sotto le spalle e la schiena leggermente arrotondata.',
        'Rotola in avanti, con bacino e braccia insieme, fin dove riesci a mantenere questa forma.',
        "Torna indietro tirando con l'addome.",
      ],
      cue: 'Torna indietro prima che la zona lombare ceda.',
    },
    cable_pallof_press: {
      desc: "Il cavo cerca di farti ruotare, e l'esercizio sta tutto nel non lasciarglielo fare.",
      steps: [
        "Mettiti di fianco a un cavo all'altezza del petto, con la maniglia allo sterno.",
        'Spingila dritta davanti a te e tieni per due secondi.',
        "Riportala al petto e girati dall'altra parte a fine serie.",
      ],
      cue: 'Anche e spalle restano sempre rivolte in avanti.',
    },
    bodyweight_crunch: {
      desc: 'Un movimento piccolo che è tutto degli addominali, perché le anche non partecipano.',
      steps: [
        'Sdraiati con le ginocchia piegate e la punta delle dita alle tempie.',
        'Espira e arrotolati finché le scapole non si staccano dal pavimento.',
        'Srotolati lentamente.',
      ],
      cue: 'Accorcia la distanza tra costole e bacino e lascia in pace il collo.',
    },
    cable_crunch: {
      desc: 'Alleni gli addominali come qualsiasi altro muscolo, con un carico che cresce insieme alla tua forza.',
      steps: [
        'Mettiti in ginocchio sotto il cavo alto e tieni la corda ai lati della testa.',
        'Arrotonda la schiena e porta i gomiti verso le cosce.',
        "Srotolati finché non senti allungare l'addome.",
      ],
      cue: 'Tieni ferme le anche invece di sederti sui talloni.',
    },
    lever_crunch: {
      desc: 'Lavoro con carico per gli addominali sul sedile di una macchina, senza doversi mettere a terra.',
      steps: [
        "Regola il sedile in modo che il perno di rotazione sia all'altezza dell'ombelico e fissa i piedi.",
        'Arrotolati in avanti mentre svuoti i polmoni.',
        'Torna lentamente e fermati prima che il pacco pesi si appoggi.',
      ],
      cue: 'Le braccia tengono le maniglie, ma non tirano.',
    },
    bodyweight_sit_up: {
      desc: "Gli addominali iniziano il movimento e i flessori dell'anca lo finiscono, proprio come quando ti alzi dal letto.",
      steps: [
        'Sdraiati con le ginocchia piegate e le braccia incrociate sul petto.',
        'Stacca la schiena dal pavimento un pezzo alla volta, fino a sederti.',
        'Srotolati di nuovo giù, una vertebra alla volta.',
      ],
      cue: "Arrotolati verso l'alto, senza strappi e senza irrigidire la schiena.",
    },
    bodyweight_decline_sit_up: {
      desc: "Partendo più in basso dell'orizzontale, gli addominali restano sotto carico più a lungo. Ogni tacca di inclinazione è un gradino in più.",
      steps: [
        'Aggancia i piedi sotto i rulli, con la panca poco inclinata.',
        'Scendi con la schiena arrotondata finché le scapole non toccano quasi la panca.',
        "Arrotolati di nuovo verso l'alto e fermati prima che il busto sia verticale.",
      ],
      cue: "Se la zona lombare si inarca, riduci l'inclinazione della panca.",
    },
    bodyweight_lying_leg_raise: {
      desc: 'Le gambe fanno da leva, e gli addominali devono impedire al bacino di seguirle verso il basso.',
      steps: [
        'Sdraiati sulla schiena con le gambe verso il soffitto, piegate se serve.',
        'Abbassale solo finché la zona lombare resta a contatto con il pavimento.',
        'Sollevale di nuovo e finisci staccando il bacino da terra.',
      ],
      cue: 'Non lasciare spazio sotto la zona lombare.',
    },
    bodyweight_hanging_bent_knee_leg_raise: {
      desc: 'Il modo per cominciare con gli addominali alla sbarra, e intanto alleni anche la presa.',
      steps: [
        'Appenditi senza oscillare, con le spalle leggermente attive.',
        'Porta su le ginocchia oltre le anche, verso il petto.',
        'Abbassale abbastanza lentamente da non oscillare.',
      ],
      cue: 'Mostra le tasche posteriori alla parete di fronte.',
    },
    bodyweight_hanging_leg_raise: {
      desc: 'Con le gambe tese è uno degli esercizi più duri per gli addominali, e chiede anche elasticità nei femorali.',
      steps: [
        'Appenditi con le gambe unite e leggermente davanti a te.',
        "Sollevale fino all'orizzontale e, se riesci, ancora più su verso la sbarra.",
        'Riportale giù fino a fermarti del tutto.',
      ],
      cue: 'Ogni ripetizione parte da fermo.',
    },
    bodyweight_russian_twist: {
      desc: "Gli addominali tengono il busto inclinato indietro mentre gli obliqui ti fanno ruotare da un lato all'altro.",
      steps: [
        'Siediti con i talloni a terra e inclinati indietro con la schiena ben distesa.',
        "Ruota lentamente il petto prima da un lato, poi dall'altro: insieme fanno una ripetizione.",
        'Solleva i piedi quando vuoi di più.',
      ],
      cue: 'Ruota le spalle, non solo le mani.',
    },
    bodyweight_bicycle_crunch: {
      desc: 'Arrotolamento, torsione e lavoro delle gambe in uno: tutta la parte anteriore del busto resta impegnata.',
      steps: [
        'Sdraiati con le ginocchia sopra le anche e le scapole staccate dal pavimento.',
        "Distendi una gamba e ruota la spalla dello stesso lato verso l'altro ginocchio.",
        'Cambia lato in modo fluido; una volta per lato è una ripetizione.',
      ],
      cue: 'Pedala lentamente, come in salita.',
    },
    cable_woodchop: {
      desc: 'Una rotazione in piedi, come quella che usi per lanciare, colpire con una mazza o spalare la neve.',
      steps: [
        'Mettiti di fianco a un cavo alto, con entrambe le mani sulla maniglia.',
        'Ruota e tirala in diagonale verso il basso davanti al corpo, lasciando girare il tallone posteriore.',
        "Torna lentamente e, per il secondo lato, girati dall'altra parte.",
      ],
      cue: 'Tieni le mani davanti allo sterno.',
    },
    dumbbell_side_bend: {
      desc: 'Allena il fianco opposto al peso. Usa un solo manubrio: due si annullerebbero a vicenda.',
      steps: [
        'Stai in piedi con un manubrio in una mano.',
        "Lascialo scivolare lungo l'esterno della coscia.",
        'Raddrizzati tirando con il fianco opposto e cambia mano a fine serie.',
      ],
      cue: 'Muoviti come tra due lastre di vetro.',
    },
  },
}
