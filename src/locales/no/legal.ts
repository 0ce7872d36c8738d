import type { legal as english } from '../en/legal'
import type { Translation } from '../message-types'

export const legal = {
  draftTitle: 'Juridisk utkast',
  draftBody:
    'Ikke publiser denne teksten før behandlingsansvarlig ({entityName}), kontaktadresse ({privacyEmail}), aldersgrense og behandlingsgrunnlag er bekreftet.',
  lastUpdated: 'Sist oppdatert {date}',
  privacy: {
    title: 'Personvernerklæring',
    menuLabel: 'Personvern',
    intro:
      'Tovrik er en treningsdagbok for styrketrening. Her kan du lese hvilke opplysninger appen og nettstedet behandler om deg, hvorfor de gjør det, og hvilke rettigheter du har.',
    controllerTitle: 'Hvem er ansvarlig?',
    controllerBody: '{entityName} er behandlingsansvarlig for personopplysningene i Tovrik.',
    contactLead: 'Spørsmål om personvern og rettighetene dine kan du sende til',
    dataTitle: 'Opplysninger vi behandler',
    dataIntro: 'Avhengig av hva du bruker, behandler Tovrik disse opplysningene:',
    dataAccount:
      'Konto: e-postadresse, bruker-ID og innloggingsmåte, samt navn og profilbilde hvis du logger inn med Google. Melder du deg som tester, lagrer vi e-postadresse, telefontype, språk og tidspunktet for samtykket.',
    dataProfile:
      'Profil og valg: fødselsår, kroppsfigur, treningsnivå, prioriterte muskelgrupper, favorittøvelser og skjulte øvelser, måleenheter, tidssone og andre innstillinger.',
    dataTraining:
      'Trening: øktene dine med tidspunkt, øvelser, sett, belastning, reps, RIR, varighet og distanse, og rekordene og anslagene som regnes ut fra dem.',
    dataHealth:
      'Kropp og form: kroppsvekt, høyde og andre kroppsmål du legger inn, tall som regnes ut fra dem, for eksempel BMI, og det du selv velger å notere om smerter eller helse.',
    dataContent: 'Innhold du lager: notater, egne øvelser, programmer, lagrede økter og treningssteder med utstyr.',
    dataDiagnostics:
      'Teknisk feilinformasjon: feilrapporter knyttet til kontoen din, med feilen, tidspunktet, siden du var på, appversjon, type enhet og nettleser, og om du var på nett. Serveren vår ser også IP-adressen din når du kobler til.',
    purposesTitle: 'Hva opplysningene brukes til',
    purposeService:
      'Å drifte kontoen din, føre treningsdagboken og sende deg e-post om testing hvis du har bedt om det.',
    purposeGuidance:
      'Å regne ut forslag til øvelser, belastning og pauser, og vise fremgang og restitusjon. Du bestemmer alltid selv om du vil følge et forslag.',
    purposeSync: 'Å holde dataene like på alle enhetene dine.',
    purposeSecurity: 'Å beskytte kontoen din og hindre misbruk.',
    purposeDiagnostics: 'Å finne og rette feil.',
    legalBasisTitle: 'Behandlingsgrunnlag',
    legalBasisService:
      'Vi behandler konto, profil, trening og innhold for å levere tjenesten du har bedt om (personvernforordningen artikkel 6 nr. 1 bokstav b). E-post om testing bygger på samtykket ditt (artikkel 6 nr. 1 bokstav a).',
    legalBasisHealth:
      'Kroppsmål og notater kan si noe om helsen din. Vi behandler dem bare når du selv legger dem inn, på grunnlag av samtykket ditt (artikkel 9 nr. 2 bokstav a). Kroppsvekt trengs for å regne ut belastning og starte økter, mens andre mål og notater er frivillige. Du kan når som helst trekke samtykket ved å slette kontoen eller skrive til oss. Det påvirker ikke behandling som allerede har skjedd.',
    legalBasisSecurity:
      'Sikkerhetstiltak og feilrapporter bygger på vår berettigede interesse i en trygg og stabil tjeneste (artikkel 6 nr. 1 bokstav f).',
    processorsTitle: 'Leverandører og deling',
    processorsBody: 'Opplysningene dine håndteres av disse tjenestene:',
    processorGoogleAuth:
      'Innlogging: Firebase Authentication fra Google håndterer innlogging, passord og e-post for bekreftelse og nytt passord. Fortsetter du med Google, brukes også Google-kontoen din. Innloggingstjenesten får ikke treningsdataene dine.',
    processorFirebase:
      'Database og drift: Dataene dine lagres i databasen på Tovriks server. En leverandør som drifter serveren, behandler dem bare på våre vegne.',
    processorIntegrity:
      'Vern mot misbruk: Innloggingstjenesten begrenser gjentatte forsøk og bruker IP-adresse og nettleseropplysninger til det. Serveren vår kontrollerer innloggingen hver gang noen ber om dataene dine.',
    processorDiagnostics:
      'Feilsøking: Feilrapporter går til vår egen server og ikke til eksterne analysetjenester. De filtreres for passord, innloggingsnøkler og e-postadresser før de sendes.',
    noSale:
      'Vi selger ikke opplysningene dine. Tovrik har ikke reklame og sporer deg ikke på tvers av andre apper eller nettsteder.',
    deviceTitle: 'Data på enheten og tillatelser',
    deviceBody:
      'For at du skal kunne trene uten nett, lagrer Tovrik innloggingen, innstillingene, aldersbekreftelsen, en kopi av dataene dine og endringer som venter på synkronisering, på enheten din. Tømmer du lagringen i appen eller nettleseren, mister du endringer som ikke er synkronisert.',
    permissionsBody:
      'Mobilappen ber om lov til å vise varsler for pausetimeren. Det kan du slå av i telefonens innstillinger. Appen kan også vibrere og holde skjermen på mens du trener. Den bruker ikke kamera, mikrofon, kontakter eller posisjon.',
    transferTitle: 'Lagringssted, overføring og sikkerhet',
    transferBody:
      'Treningsdataene dine lagres på enhetene dine og på serveren vår. Google kan behandle innloggingsopplysninger utenfor EU/EØS, blant annet i USA, med garantiene i sine databehandlervilkår, for eksempel EUs standard personvernbestemmelser. Skriv til oss hvis du vil vite mer om hvor dataene lagres.',
    securityBody:
      'Dataene krypteres på vei mellom enheten din og serveren vår, og andre brukere kan ikke se dem. Appen krypterer ikke kopien på enheten, så bruk skjermlås og logg ut av enheter du deler med andre.',
    retentionTitle: 'Hvor lenge opplysningene lagres',
    retentionBody:
      'Vi lagrer dataene dine så lenge du har en konto, og deretter bare bruker-ID-en. Du kan selv slette økter og andre oppføringer, men tekniske kopier som brukes til synkronisering, kan bli liggende til du sletter kontoen. En adresse på testerlisten står der til du ber oss fjerne den.',
    logsRetentionBody:
      'Vi lagrer høyst de 200 siste feilrapportene for kontoen din, og de slettes sammen med den. Logger og sikkerhetskopier hos leverandørene våre kan bli liggende en begrenset tid etter slettingen.',
    rightsTitle: 'Rettighetene dine',
    rightsBody:
      'Du kan be om innsyn, retting og sletting, og om å få opplysningene utlevert i et maskinlesbart format. Du kan også kreve at behandlingen begrenses, protestere mot den eller trekke et samtykke. Det meste kan du rette og slette selv i appen. For resten skriver du til adressen ovenfor.',
    complaintBody:
      'Mener du at vi behandler opplysningene dine i strid med reglene, kan du klage til tilsynsmyndigheten der du bor. I Norge er det Datatilsynet.',
    childrenTitle: 'Barn',
    childrenBody:
      'Du må være minst {minimumAge} år for å opprette eller bruke en Tovrik-konto. Tror du at noen som er yngre, har en konto, kan du skrive til oss, så sletter vi den.',
    changesTitle: 'Endringer i erklæringen',
    changesBody:
      'Vi oppdaterer erklæringen når vi endrer måten vi behandler opplysninger på. Gjeldende versjon ligger alltid på denne siden, og datoen øverst viser når den sist ble endret.',
    accountDeletionLink: 'Slik sletter du Tovrik-kontoen din',
  },
  deletion: {
    title: 'Slett Tovrik-konto',
    menuLabel: 'Sletting av konto',
    selfServiceTitle: 'Slik gjør du det',
    stepSignIn: 'Logg inn i appen eller på nettstedet med kontoen du vil slette.',
    stepProfile: 'Åpne Profil, deretter «Konto», og velg «Slett konto».',
    stepConfirm: 'Skriv «{phrase}» på bekreftelsessiden, og trykk på knappen.',
    openTovrik: 'Åpne Tovrik',
    noAccessTitle: 'Får du ikke logget inn?',
    noAccessBody:
      'Skriv til oss fra e-postadressen som hører til kontoen, og be oss slette den. Det kan hende vi må få bekreftet at kontoen er din. Send oss aldri passordet ditt.',
    deletedTitle: 'Dette mister du',
    timingTitle: 'Når dataene slettes',
    timingBody:
      'Kontoen og dataene slettes fra databasen vår så snart du bekrefter, og kopien på enheten du bruker, fjernes. Av kontoen beholder vi bare bruker-ID-en, slik at ingen annen enhet kan gjenopprette dataene. ID-en kan være laget ut fra e-postadressen din. På andre enheter må du avinstallere appen eller tømme nettstedsdataene. Henvendelser på e-post svarer vi på innen én måned.',
    logsBody:
      'Logger og sikkerhetskopier hos leverandørene våre kan bli liggende en begrenset tid. Aldersbekreftelsen ligger på enheten til du tømmer lagringen. Testerlisten er ikke knyttet til kontoen, så skriv til oss hvis du også vil fjernes fra den.',
    privacyLink: 'Les personvernerklæringen',
    deletedBody:
      'Slettingen fjerner konto, profil, økter, rekorder, kroppsmål, notater, programmer, lagrede økter, egne øvelser, treningssteder og feilrapporter. Den kan ikke angres.',
  },
} as const satisfies Translation<typeof english>
