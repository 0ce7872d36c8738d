import type { legal as english } from '../en/legal'
import type { Translation } from '../message-types'

export const legal = {
  draftTitle: 'Juridisk udkast',
  draftBody:
    'Offentliggør ikke denne tekst, før den dataansvarliges navn ({entityName}), kontaktadresse ({privacyEmail}), aldersgrænse og retsgrundlag for behandlingen er bekræftet.',
  lastUpdated: 'Senest opdateret {date}',
  privacy: {
    title: 'Privatlivspolitik',
    menuLabel: 'Privatliv',
    intro:
      'Tovrik er en træningsdagbog til styrketræning. Her kan du læse, hvilke oplysninger appen og hjemmesiden behandler om dig, hvorfor de gør det, og hvilke rettigheder du har.',
    controllerTitle: 'Hvem er ansvarlig?',
    controllerBody: '{entityName} er dataansvarlig for de personoplysninger, der behandles i Tovrik.',
    contactLead: 'Spørgsmål om privatliv og dine rettigheder kan du sende til',
    dataTitle: 'Oplysninger, vi behandler',
    dataIntro: 'Alt efter hvad du bruger, behandler Tovrik disse oplysninger:',
    dataAccount:
      'Konto: din e-mailadresse, dit bruger-id og din loginmetode samt dit navn og profilbillede, hvis du logger ind med Google. Skriver du dig op som tester, gemmer vi din e-mailadresse, telefontype, dit sprog og tidspunktet for dit samtykke.',
    dataProfile:
      'Profil og valg: fødselsår, kropsfigur, træningsniveau, prioriterede muskelgrupper, favoritøvelser og skjulte øvelser, enheder, tidszone og andre indstillinger.',
    dataTraining:
      'Træning: dine træninger med tidspunkter, øvelser, sæt, belastning, reps, RIR, varighed og distance samt de rekorder og skøn, der beregnes ud fra dem.',
    dataHealth:
      'Krop og form: kropsvægt, højde og andre mål, du indtaster, tal, der beregnes ud fra dem, f.eks. BMI, og det, du selv vælger at notere om smerter eller helbred.',
    dataContent:
      'Indhold, du laver: noter, egne øvelser, programmer, gemte træninger og træningssteder med deres udstyr.',
    dataDiagnostics:
      'Tekniske fejloplysninger: fejlrapporter knyttet til din konto med fejlen, tidspunktet, den side, du var på, appens version, typen af enhed og browser, og om du var online. Vores server ser også din IP-adresse, når du opretter forbindelse.',
    purposesTitle: 'Hvad oplysningerne bruges til',
    purposeService:
      'At drive din konto, føre din træningsdagbog og sende dig e-mails om test, hvis du har bedt om det.',
    purposeGuidance:
      'At beregne forslag til øvelser, belastning og pauser og vise din fremgang og restitution. Du bestemmer altid selv, om du vil følge et forslag.',
    purposeSync: 'At holde dine data ens på alle dine enheder.',
    purposeSecurity: 'At beskytte din konto og forhindre misbrug.',
    purposeDiagnostics: 'At finde og rette fejl.',
    legalBasisTitle: 'Retsgrundlag',
    legalBasisService:
      'Vi behandler din konto, din profil, din træning og dit indhold for at levere den tjeneste, du har bedt om (databeskyttelsesforordningens artikel 6, stk. 1, litra b). E-mails om test bygger på dit samtykke (artikel 6, stk. 1, litra a).',
    legalBasisHealth:
      'Kropsmål og noter kan sige noget om dit helbred. Vi behandler dem kun, når du selv indtaster dem, og på grundlag af dit samtykke (artikel 9, stk. 2, litra a). Kropsvægten er nødvendig for at beregne belastning og starte træninger; andre mål og noter er frivillige. Du kan til enhver tid trække dit samtykke tilbage ved at slette din konto eller skrive til os. Det påvirker ikke behandling, der allerede er sket.',
    legalBasisSecurity:
      'Sikkerhedsforanstaltninger og fejlrapporter bygger på vores legitime interesse i en sikker og stabil tjeneste (artikel 6, stk. 1, litra f).',
    processorsTitle: 'Leverandører og deling',
    processorsBody: 'Dine oplysninger håndteres af disse tjenester:',
    processorGoogleAuth:
      'Login: Firebase Authentication fra Google håndterer login, adgangskoder og e-mails til bekræftelse og ny adgangskode. Fortsætter du med Google, bruges din Google-konto også. Logintjenesten får ikke dine træningsdata.',
    processorFirebase:
      'Database og hosting: Dine data gemmes i databasen på Tovrik-serveren. En leverandør, der hoster serveren, behandler kun dataene på vores vegne.',
    processorIntegrity:
      'Beskyttelse mod misbrug: Logintjenesten begrænser gentagne forsøg og bruger din IP-adresse og oplysninger om din browser til det. Vores server kontrollerer dit login, hver gang der bliver bedt om dine data.',
    processorDiagnostics:
      'Fejlfinding: Fejlrapporter går til vores egen server og ikke til nogen ekstern analysetjeneste. De renses for adgangskoder, loginnøgler og e-mailadresser, før de sendes.',
    noSale:
      'Vi sælger ikke dine oplysninger. Tovrik har ingen reklamer og sporer dig ikke på tværs af andre apps eller hjemmesider.',
    deviceTitle: 'Data på enheden og tilladelser',
    deviceBody:
      'For at du kan træne offline, gemmer Tovrik dit login, dine indstillinger, din aldersbekræftelse, en kopi af dine data og ændringer, der venter på synkronisering, på din enhed. Rydder du appens eller browserens lager, mister du ændringer, der ikke er synkroniseret.',
    permissionsBody:
      'Telefonappen beder om lov til at vise notifikationer for pausetimeren, og dem kan du slå fra i telefonens indstillinger. Den kan også vibrere og holde skærmen tændt, mens du træner. Den bruger ikke kamera, mikrofon, kontakter eller GPS-position.',
    transferTitle: 'Opbevaring, overførsel og sikkerhed',
    transferBody:
      "Dine træningsdata gemmes på dine enheder og på vores server. Google kan behandle loginoplysninger uden for EU/EØS, bl.a. i USA, med garantierne i sine databehandlingsvilkår, f.eks. EU's standardkontraktbestemmelser. Skriv til os, hvis du vil vide mere om, hvor dine data gemmes.",
    securityBody:
      'Data krypteres på vej mellem din enhed og vores server, og andre brugere kan ikke se dem. Appen krypterer ikke kopien på din enhed, så brug skærmlås, og log ud på enheder, du deler med andre.',
    retentionTitle: 'Hvor længe oplysningerne gemmes',
    retentionBody:
      'Vi gemmer dine data, så længe du har en konto, og derefter kun dit bruger-id. Du kan selv slette træninger og andre indtastninger, men tekniske kopier, der bruges til synkronisering, kan blive liggende, indtil du sletter kontoen. En adresse på testerlisten bliver der, indtil du beder os om at fjerne den.',
    logsRetentionBody:
      'Vi gemmer højst de 200 seneste fejlrapporter for din konto, og de slettes sammen med den. Logfiler og sikkerhedskopier hos vores leverandører kan blive liggende i en begrænset periode efter sletningen.',
    rightsTitle: 'Dine rettigheder',
    rightsBody:
      'Du kan bede om at se, rette eller slette dine oplysninger og om at få dem udleveret i et maskinlæsbart format. Du kan også bede os om at begrænse behandlingen, gøre indsigelse mod den eller trække et samtykke tilbage. Det meste kan du selv rette og slette i appen; skriv til adressen ovenfor om resten.',
    complaintBody:
      'Mener du, at vi behandler dine oplysninger i strid med reglerne, kan du klage til tilsynsmyndigheden, hvor du bor. Både i Danmark og i Norge hedder den Datatilsynet.',
    childrenTitle: 'Børn',
    childrenBody:
      'Du skal være mindst {minimumAge} år for at oprette eller bruge en Tovrik-konto. Tror du, at en yngre person har en konto, så skriv til os, så vi kan slette den.',
    changesTitle: 'Ændringer i politikken',
    changesBody:
      'Vi opdaterer politikken, når vi ændrer den måde, vi behandler oplysninger på. Den gældende version ligger altid på denne side, og datoen øverst viser, hvornår den sidst blev ændret.',
    accountDeletionLink: 'Sådan sletter du din Tovrik-konto',
  },
  deletion: {
    title: 'Slet Tovrik-konto',
    menuLabel: 'Sletning af konto',
    selfServiceTitle: 'Sådan gør du',
    stepSignIn: 'Log ind i appen eller på hjemmesiden med den konto, du vil fjerne.',
    stepProfile: 'Åbn Profil, derefter “Konto”, og vælg “Slet konto”.',
    stepConfirm: 'Skriv “{phrase}” på bekræftelsessiden, og tryk på knappen.',
    openTovrik: 'Åbn Tovrik',
    noAccessTitle: 'Kan du ikke logge ind?',
    noAccessBody:
      'Skriv til os fra den e-mailadresse, der hører til din konto, og bed os om at slette den. Vi kan få brug for at bekræfte, at kontoen er din. Send os aldrig din adgangskode.',
    deletedTitle: 'Det mister du',
    timingTitle: 'Hvornår dataene slettes',
    timingBody:
      'Din konto og dens data slettes fra vores database, så snart du bekræfter, og kopien på den enhed, du bruger, bliver ryddet. Af kontoen beholder vi kun bruger-id’et, så ingen anden enhed kan gendanne dataene. Id’et kan være dannet ud fra din e-mailadresse. På andre enheder skal du fjerne appen eller rydde hjemmesidens data. Vi besvarer henvendelser på e-mail inden for en måned.',
    logsBody:
      'Logfiler og sikkerhedskopier hos vores leverandører kan blive liggende i en begrænset periode. Din aldersbekræftelse bliver på enheden, indtil du rydder dens lager. Testerlisten hænger ikke sammen med din konto, så skriv til os, hvis du også vil af den.',
    privacyLink: 'Læs privatlivspolitikken',
    deletedBody:
      'Sletningen fjerner din konto, profil, træninger, rekorder, kropsmål, noter, programmer, gemte træninger, egne øvelser, træningssteder og fejlrapporter. Den kan ikke fortrydes.',
  },
} as const satisfies Translation<typeof english>
