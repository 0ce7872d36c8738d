/*
 * Holds the Italian explanations of how hard a set feels and how many repetitions are left in
 * reserve. General texts per effort level come first, then one hint per kind of movement, then
 * `profiles`, which describes each of those movements at the levels 0 to 4. The branches are
 * joined into dotted keys by `flattenMessages`, so a text is reached by movement and level
 * together, and the English module fixes which movements and levels must exist.
 */
import type { rirGuidance as english } from '../en/rir-guidance'
import type { Translation } from '../message-types'

/**
 * The number in a key counts the repetitions left: 0 means that no further full repetition is
 * possible, 4 a comfortable margin. A movement's name occurs twice without a clash, because
 * `squat` flattens to `squat` while level 2 of its profile becomes `profiles.squat.2`. Keep the
 * scale rising when rewording, so that level 1 still reads harder than level 2. The `neck` profile
 * repeats at each level that pain means stopping, whatever the RIR. `explosive` and `complex` let
 * level 0 arrive through lost speed, technique or balance, even when the muscles have more to
 * give.
 */
export const rirGuidance = {
  effort0: "Nessun'altra ripetizione completa con la stessa tecnica. Non devi tentarne un'altra fino a fallire.",
  effort1: 'Molto impegnativo.',
  effort2: 'Difficile, con poco margine.',
  effort3: 'Sforzo evidente, ma hai ancora il controllo.',
  effort4: 'Stai lavorando, con un margine comodo.',
  highMargin: 'Un margine comodo.',
  warmup: 'Sforzo leggero.',
  squat:
    'Il fiato può farsi pesante prima che le gambe cedano. Valuta quante altre ripetizioni potresti fare alla stessa profondità e con lo stesso controllo.',
  hinge:
    'Puoi sentire stanchi la presa e tutto il corpo. Valuta quante altre alzate potresti fare con lo stesso controllo della schiena e la stessa ampiezza.',
  hipExtension:
    'I muscoli possono farsi pesanti o bruciare. Valuta quante altre ripetizioni potresti fare senza accorciare il movimento e senza aiutarti con la zona lombare.',
  press:
    'La spinta può rallentare nel punto più difficile. Conta solo ripetizioni complete, senza aiuto e senza cambiare tecnica.',
  row: "Con la stanchezza la tirata può accorciarsi. Valuta quante altre ripetizioni potresti fare senza strattoni e senza inclinarti all'indietro.",
  verticalPull:
    "Completare la tirata può diventare più difficile. Mantieni la stessa ampiezza senza inclinarti di più all'indietro.",
  bodyweightPull:
    'Puoi avvicinarti al limite con poco bruciore. Conta solo ripetizioni complete senza oscillazioni in più e con la stessa assistenza, se la usi.',
  bodyweightPush:
    'La spinta può rallentare prima che tu senta molto bruciore. Mantieni la stessa profondità e lo stesso controllo del corpo.',
  armIsolation:
    'Il bruciore può iniziare quando hai ancora ripetizioni in riserva. Conta solo ripetizioni complete senza più oscillazioni del corpo.',
  legIsolation:
    'Il muscolo può bruciare prima che tu arrivi al limite. Valuta quante altre ripetizioni potresti fare con la stessa ampiezza, senza aiutarti con le anche o il busto.',
  raiseFly:
    "Con la stanchezza possono comparire bruciore e un'ampiezza ridotta. Valuta quante altre ripetizioni potresti fare fino allo stesso punto finale, senza oscillazioni in più.",
  calf: "Il bruciore da solo non dice quanto ti resta. Mantieni completo il movimento della caviglia, senza rimbalzo e senza ridurre l'ampiezza.",
  grip: 'Presa e avambracci possono farsi pesanti e bruciare. Valuta quante altre ripetizioni complete potresti fare con la stessa presa e lo stesso controllo.',
  neck: "Conta solo ripetizioni piccole e controllate, con la stessa ampiezza. Il dolore non è un segnale per raggiungere l'obiettivo di sforzo.",
  core: "Valuta quante altre ripetizioni potresti fare con il controllo di schiena e bacino. Oscillazioni in più o un'ampiezza diversa rendono la stima meno confrontabile.",
  explosive:
    'Valuta quante altre ripetizioni potresti fare con la stessa esplosività e lo stesso controllo. Quando la tecnica cambia chiaramente, il RIR è difficile da stimare: nel dubbio scegli «Non lo so».',
  complex:
    'Equilibrio e coordinazione possono limitarti prima che i muscoli cedano. Conta solo ripetizioni complete e controllate; scegli «Non lo so» se non riesci a stimare quante ne restano.',
  profiles: {
    squat: {
      '0': "L'ultima risalita può essere molto lenta. Le gambe non riescono a riportarti su un'altra volta dalla stessa profondità e con lo stesso controllo della schiena; uno squat meno profondo cambia il movimento.",
      '1': 'La risalita può essere molto lenta e richiedere un grande sforzo nel punto critico. Attenzione alle anche che salgono troppo in fretta o alla perdita di controllo di ginocchia e schiena.',
      '2': 'Le gambe devono spingere forte e la risalita può rallentare in modo evidente. Mantieni comunque la stessa profondità, senza sollevare con la schiena.',
      '3': 'Senti chiaramente la pressione su cosce e glutei. Risalire richiede più sforzo, ma il movimento resta continuo e alla stessa profondità. Il fiato pesante da solo non vuol dire che le gambe siano vicine al limite.',
      '4': "Senti la resistenza su cosce e glutei, ma la risalita è fluida e senza fatica evidente. Mantieni la stessa profondità senza doverti fermare a lungo tra una ripetizione e l'altra.",
    },
    hinge: {
      '0': "Con un'altra ripetizione perderesti la presa o la posizione della schiena.",
      '1': "L'alzata quasi si blocca. Attenzione alla schiena che si curva o alla presa che scivola.",
      '2': "L'alzata è difficile e più lenta, ma ampiezza e posizione della schiena tengono.",
      '3': 'Richiede uno sforzo evidente, ma le anche spingono fino in fondo senza fermarsi.',
      '4': 'Senti il carico, ma ti raddrizzi in modo fluido e con una presa sicura.',
    },
    hipExtension: {
      '0': 'Non riusciresti a distendere di nuovo del tutto le anche. Inarcare la zona lombare non conta.',
      '1': 'Raggiungi appena la posizione finale. Attenzione alla zona lombare che fa il lavoro al posto dei glutei.',
      '2': "L'ultima parte è difficile e lenta, ma le anche si distendono ancora del tutto.",
      '3': 'I glutei lavorano molto, ma arrivi alla posizione finale senza fermarti.',
      '4': 'Senti la resistenza, ma distendi le anche in modo fluido e tieni facilmente la posizione.',
    },
    press: {
      '0': 'Non riusciresti a spingere di nuovo il peso fino in fondo senza rimbalzo, aiuto o una nuova posizione.',
      '1': 'Il peso quasi si ferma nel punto più difficile. Attenzione a non spingere in modo storto o inarcarti di più.',
      '2': "La spinta è difficile e chiaramente più lenta, ma l'ampiezza resta la stessa.",
      '3': 'Richiede uno sforzo evidente, ma il peso continua a muoversi oltre il punto più difficile.',
      '4': 'Senti il carico, ma spingi in modo fluido e senza fatica evidente.',
    },
    row: {
      '0': 'Non riusciresti a tirare di nuovo fino in fondo senza aiutarti con il busto.',
      '1': 'Completi la tirata a malapena. Attenzione agli strattoni o al busto che si alza.',
      '2': 'La fine della tirata è difficile e lenta, ma i gomiti arrivano indietro allo stesso punto.',
      '3': 'La schiena lavora molto, ma la tirata è continua e il busto fermo.',
      '4': 'Senti la resistenza, ma tiri in modo fluido fino in fondo.',
    },
    verticalPull: {
      '0': "Non riusciresti a tirare di nuovo fino in basso senza inclinarti all'indietro o dare strattoni.",
      '1': 'La tirata quasi si ferma vicino alla parte inferiore. Attenzione a non aiutarti con il peso del corpo.',
      '2': 'La tirata è difficile e più lenta, ma arrivi allo stesso punto in basso.',
      '3': 'Richiede uno sforzo evidente, ma i gomiti scendono senza fermarsi.',
      '4': 'Senti la resistenza, ma tiri giù in modo fluido e torni su con controllo.',
    },
    bodyweightPull: {
      '0': 'Non riusciresti a raggiungere di nuovo la stessa altezza senza scalciare o oscillare.',
      '1': 'Arrivi in cima a malapena. Attenzione a non scalciare o allungarti con il mento.',
      '2': 'La salita è difficile e più lenta, ma parti e arrivi agli stessi punti.',
      '3': 'Richiede uno sforzo evidente, ma sali con una sola tirata continua.',
      '4': 'Senti il tuo peso, ma ti tiri su in modo fluido e senza fatica evidente.',
    },
    bodyweightPush: {
      '0': 'Non riusciresti a risalire dalla stessa profondità senza cambiare la posizione del corpo.',
      '1': 'In salita quasi ti blocchi. Attenzione alle anche o alle spalle che cedono.',
      '2': 'La spinta è difficile e più lenta, ma profondità e posizione del corpo tengono.',
      '3': 'Richiede uno sforzo evidente, ma risali senza fermarti.',
      '4': 'Senti il tuo peso, ma risali in modo fluido e resti stabile.',
    },
    armIsolation: {
      '0': "Non riusciresti a fare un'altra ripetizione completa senza oscillare o aiutarti con la spalla.",
      '1': 'Il peso quasi si ferma a metà. Attenzione al gomito che si sposta o al busto che oscilla.',
      '2': 'La ripetizione è difficile e più lenta, ma il gomito si piega e si distende allo stesso modo.',
      '3': 'Il braccio lavora molto e può bruciare, ma il movimento è continuo.',
      '4': 'Senti la resistenza, ma ti muovi in modo fluido con la parte alta del braccio ferma.',
    },
    legIsolation: {
      '0': 'Non riusciresti a raggiungere di nuovo la stessa posizione finale senza strattoni o senza sollevare le anche.',
      '1': "Il movimento quasi si ferma prima della fine. Attenzione a un'ampiezza ridotta o alle anche che si spostano.",
      '2': "La ripetizione è difficile e più lenta, ma copri ancora tutta l'ampiezza.",
      '3': 'Il muscolo lavora molto e può bruciare, ma il movimento è continuo.',
      '4': 'Senti la resistenza, ma ti muovi in modo fluido fino in fondo e al ritorno.',
    },
    raiseFly: {
      '0': 'Non riusciresti a completare di nuovo lo stesso arco senza oscillare o piegare di più i gomiti.',
      '1': "Completi l'arco a malapena. Attenzione alle spalle che si alzano o a oscillazioni in più.",
      '2': "L'arco è difficile e più lento, ma le braccia arrivano allo stesso punto.",
      '3': "Richiede uno sforzo evidente, ma le braccia seguono l'arco senza fermarsi.",
      '4': "Senti la resistenza, ma guidi il peso in modo fluido all'andata e al ritorno.",
    },
    calf: {
      '0': 'Non riusciresti a raggiungere di nuovo la stessa altezza senza rimbalzo o aiuto delle ginocchia.',
      '1': "Arrivi in cima a malapena. Attenzione al rimbalzo o a un'ampiezza ridotta.",
      '2': 'La salita è difficile e più lenta, ma allungamento e altezza restano gli stessi.',
      '3': 'I polpacci lavorano molto e possono bruciare, ma arrivi in cima senza fermarti.',
      '4': 'Senti la resistenza, ma ti muovi in modo fluido dal massimo allungamento fino in cima.',
    },
    grip: {
      '0': "Con un'altra ripetizione la presa scivolerebbe o l'ampiezza sarebbe ridotta.",
      '1': 'Completi la ripetizione a malapena. Attenzione alle dita che si aprono o al braccio che aiuta.',
      '2': 'La ripetizione è difficile e più lenta, ma presa e ampiezza tengono.',
      '3': 'Gli avambracci lavorano molto, ma il movimento è continuo.',
      '4': 'Senti la resistenza, ma ti muovi in modo fluido e con una presa sicura.',
    },
    neck: {
      '0': "Non riusciresti a fare un'altra ripetizione calma con la stessa ampiezza. Il dolore non misura il RIR: fermati se lo senti.",
      '1': 'Il movimento quasi si ferma. Attenzione agli strattoni o al busto che aiuta. Se senti dolore fermati, qualunque sia il RIR.',
      '2': 'La ripetizione è difficile e più lenta, con la stessa ampiezza e lo stesso controllo. Se senti dolore fermati, qualunque sia il RIR.',
      '3': 'Il collo lavora chiaramente, ma il movimento è calmo e continuo. Se senti dolore fermati, qualunque sia il RIR.',
      '4': 'Senti la resistenza, ma ti muovi in modo fluido e senza fatica evidente. Se senti dolore fermati, qualunque sia il RIR.',
    },
    core: {
      '0': "Non riusciresti a fare un'altra ripetizione completa senza slancio o senza perdere la posizione del busto.",
      '1': 'Completi la ripetizione a malapena. Attenzione alla schiena che si inarca o alle anche che fanno il lavoro.',
      '2': 'La ripetizione è difficile e più lenta, ma ampiezza e controllo del busto tengono.',
      '3': 'Il core lavora molto, ma il movimento è continuo.',
      '4': 'Senti la tensione, ma ti muovi in modo fluido e respiri con controllo.',
    },
    explosive: {
      '0': "A un'altra ripetizione mancherebbe la velocità o la tecnica necessaria, anche se i muscoli ne avessero ancora.",
      '1': 'Raggiungi a malapena la velocità che serve. Attenzione ai tempi in ritardo o a una chiusura instabile.',
      '2': 'Fai fatica a mantenere la velocità, ma ampiezza e tecnica tengono.',
      '3': 'Richiede uno sforzo evidente, ma ogni ripetizione è ancora rapida e in un solo movimento.',
      '4': 'Senti il carico, ma ogni ripetizione è veloce, precisa e in equilibrio.',
    },
    complex: {
      '0': "Tecnica o equilibrio non reggerebbero un'altra ripetizione completa, anche se i muscoli ne avessero ancora.",
      '1': "La parte più difficile quasi si blocca. Attenzione all'equilibrio perso o alle posizioni saltate.",
      '2': 'Il movimento è difficile e più lento, ma completi ogni parte allo stesso modo.',
      '3': 'Richiede uno sforzo evidente, ma le parti si susseguono ancora senza interruzioni.',
      '4': 'Senti il carico, ma tutto il movimento è fluido e stabile.',
    },
  },
} as const satisfies Translation<typeof english>
