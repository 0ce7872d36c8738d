import type { legal as english } from '../en/legal'
import type { Translation } from '../message-types'

export const legal = {
  draftTitle: 'Bozza legale',
  draftBody:
    "Non pubblicare questo testo finché non sono confermati il nome del titolare ({entityName}), l'indirizzo di contatto ({privacyEmail}), l'età minima e le basi giuridiche del trattamento dei dati personali.",
  lastUpdated: 'Ultimo aggiornamento: {date}',
  privacy: {
    title: 'Informativa sulla privacy',
    menuLabel: 'Privacy',
    intro:
      "Tovrik è un diario per l'allenamento della forza. Questa informativa spiega quali dati personali trattano l'app e il sito, perché lo fanno e quali diritti hai.",
    controllerTitle: 'Chi è il titolare?',
    controllerBody: '{entityName} è il titolare del trattamento dei dati personali trattati da Tovrik.',
    contactLead: 'Per domande sulla privacy e sui tuoi diritti puoi scrivere a',
    dataTitle: 'Dati che trattiamo',
    dataIntro: 'A seconda delle funzioni che usi, Tovrik tratta questi dati:',
    dataAccount:
      "Account: il tuo indirizzo e-mail, l'ID utente e il metodo di accesso, e anche il nome e l'immagine del profilo se accedi con Google. Se ti iscrivi come beta tester, conserviamo il tuo indirizzo e-mail, il tipo di telefono, la lingua e il momento del consenso.",
    dataProfile:
      'Profilo e preferenze: anno di nascita, figura del corpo, livello di allenamento, gruppi muscolari prioritari, esercizi preferiti e nascosti, unità, fuso orario e altre impostazioni.',
    dataTraining:
      'Allenamento: i tuoi allenamenti con orari, esercizi, serie, carichi, ripetizioni, RIR, durate e distanze, e i record e le stime che ne ricaviamo.',
    dataHealth:
      'Corpo e forma fisica: peso corporeo, altezza e altre misure che inserisci, i valori che ne ricaviamo, come il BMI, e tutto ciò che scegli di annotare su dolore o salute.',
    dataContent:
      'Contenuti creati da te: note, esercizi personalizzati, programmi, allenamenti salvati e luoghi di allenamento con la loro attrezzatura.',
    dataDiagnostics:
      "Diagnostica tecnica: segnalazioni di errore collegate al tuo account, con l'errore, l'ora, la schermata in cui eri, la versione dell'app, il tipo di dispositivo e di browser e se c'era la connessione a Internet. Quando ti colleghi, il nostro server vede anche il tuo indirizzo IP.",
    purposesTitle: 'Perché usiamo i dati',
    purposeService:
      "Gestire il tuo account, tenere il tuo diario di allenamento e scriverti via e-mail sui test, se l'hai chiesto.",
    purposeGuidance:
      'Calcolare suggerimenti su esercizi, carichi e riposo, e mostrarti progressi e recupero. Decidi sempre tu se seguire un suggerimento.',
    purposeSync: 'Mantenere i tuoi dati uguali su tutti i tuoi dispositivi.',
    purposeSecurity: 'Proteggere il tuo account e prevenire gli abusi.',
    purposeDiagnostics: 'Trovare e correggere gli errori.',
    legalBasisTitle: 'Base giuridica',
    legalBasisService:
      'Trattiamo account, profilo, allenamenti e contenuti per fornirti il servizio che hai richiesto (articolo 6, paragrafo 1, lettera b, del GDPR). Le e-mail sui test si basano sul tuo consenso (articolo 6, paragrafo 1, lettera a).',
    legalBasisHealth:
      'Le misure del corpo e le note possono dire qualcosa sulla tua salute. Le trattiamo solo se le inserisci tu, in base al tuo consenso (articolo 9, paragrafo 2, lettera a). Il peso corporeo serve per calcolare i carichi e iniziare gli allenamenti; le altre misure e le note sono facoltative. Puoi revocare il consenso in qualsiasi momento eliminando il tuo account o scrivendoci. La revoca non riguarda i trattamenti già avvenuti.',
    legalBasisSecurity:
      'Le misure di sicurezza e le segnalazioni di errore si basano sul nostro legittimo interesse a offrire un servizio sicuro e affidabile (articolo 6, paragrafo 1, lettera f).',
    processorsTitle: 'Fornitori di servizi e condivisione',
    processorsBody: 'I tuoi dati sono gestiti da questi servizi:',
    processorGoogleAuth:
      "Accesso: Firebase Authentication di Google gestisce l'accesso, le password e le e-mail di verifica e di reimpostazione della password. Se continui con Google, viene usato anche il tuo account Google. Il servizio di accesso non riceve i tuoi dati di allenamento.",
    processorFirebase:
      'Database e server: i tuoi dati sono conservati nel database del server di Tovrik. Il fornitore che ospita il server tratta i dati solo per nostro conto.',
    processorIntegrity:
      'Prevenzione degli abusi: il servizio di accesso limita i tentativi ripetuti e per farlo usa il tuo indirizzo IP e informazioni sul browser. Il nostro server controlla il tuo accesso a ogni richiesta dei tuoi dati.',
    processorDiagnostics:
      "Diagnostica: le segnalazioni di errore arrivano al nostro server e a nessun servizio di analisi esterno. Prima dell'invio vengono tolti password, token di accesso e indirizzi e-mail.",
    noSale: 'Non vendiamo i tuoi dati. Tovrik non ha pubblicità e non ti segue su altre app o altri siti.',
    deviceTitle: 'Dati sul dispositivo e autorizzazioni',
    deviceBody:
      "Perché tu possa allenarti anche offline, Tovrik conserva sul tuo dispositivo l'accesso, le impostazioni, la conferma dell'età, una copia dei tuoi dati e le modifiche da sincronizzare. Se svuoti la memoria dell'app o del browser, le modifiche non sincronizzate vanno perse.",
    permissionsBody:
      "L'app per telefono chiede l'autorizzazione a mostrare notifiche per il timer di riposo; puoi disattivarla nelle impostazioni del telefono. Può anche vibrare e tenere acceso lo schermo mentre ti alleni. Non usa fotocamera, microfono, contatti o posizione GPS.",
    transferTitle: 'Luogo di conservazione, trasferimenti e sicurezza',
    transferBody:
      "I tuoi dati di allenamento sono conservati sui tuoi dispositivi e sul nostro server. Google può trattare i dati di accesso fuori dall'UE/SEE, anche negli Stati Uniti, con le garanzie previste dalle sue condizioni sul trattamento dei dati, come le clausole contrattuali tipo dell'UE. Scrivici se vuoi sapere di più su dove sono conservati i tuoi dati.",
    securityBody:
      "I dati sono cifrati nel tragitto tra il tuo dispositivo e il nostro server, e gli altri utenti non possono vederli. L'app non cifra la copia sul tuo dispositivo: usa quindi il blocco schermo ed esci dall'account sui dispositivi condivisi.",
    retentionTitle: 'Per quanto tempo conserviamo i dati',
    retentionBody:
      "Conserviamo i tuoi dati finché hai un account, poi solo l'ID utente. Puoi eliminare direttamente gli allenamenti e gli altri dati inseriti, ma le copie tecniche usate per la sincronizzazione possono restare finché non elimini l'account. L'indirizzo che lasci nella lista dei beta tester resta lì finché non ci chiedi di toglierlo.",
    logsRetentionBody:
      "Del tuo account conserviamo al massimo le ultime 200 segnalazioni di errore, che vengono eliminate insieme a esso. I registri tecnici e le copie di sicurezza dei nostri fornitori possono restare per un periodo limitato dopo l'eliminazione.",
    rightsTitle: 'I tuoi diritti',
    rightsBody:
      "Puoi chiedere di vedere, correggere o eliminare i tuoi dati e di riceverli in un formato leggibile da dispositivo automatico. Puoi anche chiederci di limitare il trattamento, opporti o revocare un consenso. Puoi correggere ed eliminare la maggior parte dei dati nell'app; per il resto scrivi all'indirizzo qui sopra.",
    complaintBody:
      "Se ritieni che trattiamo i tuoi dati in modo illecito, puoi presentare un reclamo all'autorità per la protezione dei dati del paese in cui vivi. In Norvegia è Datatilsynet.",
    childrenTitle: 'Minori',
    childrenBody:
      'Devi avere almeno {minimumAge} anni per creare o usare un account Tovrik. Se pensi che una persona più giovane abbia un account, scrivici e lo elimineremo.',
    changesTitle: 'Modifiche a questa informativa',
    changesBody:
      "Aggiorniamo questa informativa quando cambia il modo in cui trattiamo i dati. La versione attuale è sempre in questa pagina e la data in alto indica l'ultima modifica.",
    accountDeletionLink: 'Scopri come eliminare il tuo account Tovrik',
  },
  deletion: {
    title: "Elimina l'account Tovrik",
    menuLabel: "Eliminazione dell'account",
    selfServiceTitle: 'Come fare',
    stepSignIn: "Accedi all'app o al sito con l'account che vuoi eliminare.",
    stepProfile: 'Apri Profilo, poi «Account», e seleziona «Elimina account».',
    stepConfirm: 'Nella pagina di conferma scrivi «{phrase}» e premi il pulsante.',
    openTovrik: 'Apri Tovrik',
    noAccessTitle: 'Non riesci ad accedere?',
    noAccessBody:
      "Scrivici dall'indirizzo e-mail del tuo account e chiedici di eliminarlo. Potremmo doverti chiedere di confermare che l'account è tuo. Non inviarci mai la password.",
    deletedTitle: 'Che cosa perdi',
    timingTitle: 'Tempi e conservazione',
    timingBody:
      "Il tuo account e i suoi dati vengono eliminati dal nostro database appena confermi, e la copia sul dispositivo che stai usando viene cancellata. Dell'account conserviamo solo l'ID utente, perché nessun altro dispositivo possa ripristinare i dati. L'ID può essere ricavato dal tuo indirizzo e-mail. Sugli altri dispositivi rimuovi l'app o cancella i dati del sito. Rispondiamo alle richieste via e-mail entro un mese.",
    logsBody:
      "I registri tecnici e le copie di sicurezza dei nostri fornitori possono restare per un periodo limitato. La conferma dell'età resta sul dispositivo finché non ne svuoti la memoria. La lista dei beta tester è separata dal tuo account: scrivici se vuoi lasciare anche quella.",
    privacyLink: "Leggi l'informativa sulla privacy",
    deletedBody:
      "L'eliminazione cancella account, profilo, allenamenti, record, misure del corpo, note, programmi, allenamenti salvati, esercizi personalizzati, luoghi di allenamento e segnalazioni di errore. Non puoi tornare indietro.",
  },
} as const satisfies Translation<typeof english>
