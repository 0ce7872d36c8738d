import type { legal as english } from '../en/legal'
import type { Translation } from '../message-types'

export const legal = {
  draftTitle: 'Juridisch concept',
  draftBody:
    'Publiceer deze tekst pas als de naam van de verwerkingsverantwoordelijke ({entityName}), het contactadres ({privacyEmail}), de minimumleeftijd en de grondslagen voor het verwerken van persoonsgegevens zijn bevestigd.',
  lastUpdated: 'Laatst bijgewerkt op {date}',
  privacy: {
    title: 'Privacybeleid',
    menuLabel: 'Privacy',
    intro:
      'Tovrik is een dagboek voor krachttraining. In dit beleid lees je welke gegevens de app en de website over je verwerken, waarom dat gebeurt en welke rechten je hebt.',
    controllerTitle: 'Wie is verantwoordelijk?',
    controllerBody: '{entityName} is de verwerkingsverantwoordelijke voor de persoonsgegevens in Tovrik.',
    contactLead: 'Vragen over privacy en je rechten kun je sturen naar',
    dataTitle: 'Gegevens die we verwerken',
    dataIntro: 'Afhankelijk van wat je gebruikt, verwerkt Tovrik deze gegevens:',
    dataAccount:
      'Account: je e-mailadres, gebruikers-ID en manier van aanmelden, en je naam en profielfoto als je je met Google aanmeldt. Schrijf je je in als tester, dan bewaren we je e-mailadres, het type telefoon, je taal en het moment waarop je toestemming gaf.',
    dataProfile:
      'Profiel en voorkeuren: geboortejaar, lichaamsfiguur, trainingsniveau, spiergroepen met prioriteit, favoriete en verborgen oefeningen, eenheden, tijdzone en andere instellingen.',
    dataTraining:
      'Training: je trainingen met hun tijden, oefeningen, sets, belasting, herhalingen, RIR, duur en afstand, en de records en schattingen die daaruit worden berekend.',
    dataHealth:
      'Lichaam en conditie: lichaamsgewicht, lengte en andere metingen die je invoert, cijfers die daaruit worden berekend, zoals je BMI, en alles wat je zelf noteert over pijn of gezondheid.',
    dataContent:
      "Inhoud die je maakt: notities, eigen oefeningen, programma's, opgeslagen trainingen en trainingslocaties met hun apparatuur.",
    dataDiagnostics:
      'Technische foutinformatie: foutrapporten die aan je account zijn gekoppeld, met de fout, het tijdstip, het scherm waarop je was, de app-versie, het type apparaat en browser, en of je online was. Onze server ziet ook je IP-adres als je verbinding maakt.',
    purposesTitle: 'Waarvoor we gegevens gebruiken',
    purposeService:
      'Om je account te beheren, je trainingsdagboek bij te houden en je te mailen over testen als je daarom hebt gevraagd.',
    purposeGuidance:
      'Om suggesties voor oefeningen, belasting en rust te berekenen en je voortgang en herstel te tonen. Jij beslist altijd of je een suggestie volgt.',
    purposeSync: 'Om je gegevens op al je apparaten gelijk te houden.',
    purposeSecurity: 'Om je account te beschermen en misbruik te voorkomen.',
    purposeDiagnostics: 'Om fouten te vinden en op te lossen.',
    legalBasisTitle: 'Grondslagen',
    legalBasisService:
      'We verwerken je account, profiel, training en inhoud om de dienst te leveren waar je om hebt gevraagd (AVG, artikel 6, lid 1, onder b). E-mails over testen sturen we op basis van je toestemming (artikel 6, lid 1, onder a).',
    legalBasisHealth:
      'Lichaamsmetingen en notities kunnen iets zeggen over je gezondheid. We verwerken ze alleen als je ze zelf invoert, op basis van je toestemming (artikel 9, lid 2, onder a). Je lichaamsgewicht is nodig om belasting te berekenen en trainingen te starten; andere metingen en notities zijn vrijwillig. Je kunt je toestemming altijd intrekken door je account te verwijderen of ons te schrijven. Dat verandert niets aan de verwerking die al heeft plaatsgevonden.',
    legalBasisSecurity:
      'Beveiliging en foutrapporten baseren we op ons gerechtvaardigd belang bij een veilige en betrouwbare dienst (artikel 6, lid 1, onder f).',
    processorsTitle: 'Dienstverleners en delen',
    processorsBody: 'Deze diensten verwerken je gegevens:',
    processorGoogleAuth:
      'Aanmelden: Firebase Authentication van Google regelt het aanmelden, wachtwoorden en de e-mails om je adres te bevestigen of een nieuw wachtwoord te kiezen. Ga je door met Google, dan wordt ook je Google-account gebruikt. De aanmelddienst krijgt je trainingsgegevens niet.',
    processorFirebase:
      'Database en hosting: je gegevens staan in de database van de Tovrik-server. Een aanbieder die de server host, verwerkt de gegevens alleen in onze opdracht.',
    processorIntegrity:
      'Misbruik voorkomen: de aanmelddienst beperkt herhaalde pogingen en gebruikt daarvoor je IP-adres en browsergegevens. Onze server controleert je aanmelding telkens als je gegevens worden opgevraagd.',
    processorDiagnostics:
      'Foutopsporing: foutrapporten gaan naar onze eigen server en niet naar een externe analysedienst. Voor het versturen worden wachtwoorden, aanmeldsleutels en e-mailadressen eruit gefilterd.',
    noSale:
      'We verkopen je gegevens niet. Tovrik heeft geen advertenties en volgt je niet in andere apps of op andere websites.',
    deviceTitle: 'Gegevens op je apparaat en toestemmingen',
    deviceBody:
      'Zodat je offline kunt trainen, bewaart Tovrik je aanmelding, instellingen, leeftijdsbevestiging, een kopie van je gegevens en wijzigingen die nog niet zijn gesynchroniseerd op je apparaat. Wis je de opslag van de app of browser, dan gaan niet-gesynchroniseerde wijzigingen verloren.',
    permissionsBody:
      'De telefoonapp vraagt toestemming om meldingen van de rusttimer te tonen. Die kun je uitzetten in de instellingen van je telefoon. De app kan ook trillen en het scherm aan houden terwijl je traint. Hij gebruikt je camera, microfoon, contacten en gps-locatie niet.',
    transferTitle: 'Opslaglocatie, doorgifte en beveiliging',
    transferBody:
      'Je trainingsgegevens staan op je apparaten en op onze server. Google kan aanmeldgegevens verwerken buiten de EU/EER, ook in de Verenigde Staten, met de waarborgen uit zijn verwerkingsvoorwaarden, zoals de standaardcontractbepalingen van de EU. Schrijf ons als je meer wilt weten over waar je gegevens worden bewaard.',
    securityBody:
      'Gegevens worden versleuteld tussen je apparaat en onze server, en andere gebruikers kunnen ze niet zien. De app versleutelt de kopie op je apparaat niet. Gebruik dus een schermvergrendeling en meld je af op apparaten die je deelt.',
    retentionTitle: 'Hoelang we gegevens bewaren',
    retentionBody:
      'We bewaren je gegevens zolang je een account hebt, en daarna alleen nog je gebruikers-ID. Je kunt trainingen en andere gegevens zelf verwijderen, maar technische kopieën voor de synchronisatie kunnen blijven bestaan tot je je account verwijdert. Een adres op de testerslijst blijft staan tot je ons vraagt het te verwijderen.',
    logsRetentionBody:
      'We bewaren hooguit de 200 laatste foutrapporten van je account en verwijderen ze samen met je account. Logbestanden en back-ups bij onze dienstverleners kunnen na verwijdering nog een beperkte tijd blijven bestaan.',
    rightsTitle: 'Jouw rechten',
    rightsBody:
      'Je kunt vragen om je gegevens in te zien, te corrigeren of te verwijderen, en om ze in een machineleesbaar formaat te krijgen. Je kunt ons ook vragen de verwerking te beperken, er bezwaar tegen maken of je toestemming intrekken. De meeste gegevens kun je zelf in de app corrigeren en verwijderen; schrijf voor de rest naar het adres hierboven.',
    complaintBody:
      'Vind je dat we je gegevens onrechtmatig verwerken, dan kun je een klacht indienen bij de privacytoezichthouder in je eigen land. In Noorwegen is dat Datatilsynet.',
    childrenTitle: 'Kinderen',
    childrenBody:
      'Je moet minstens {minimumAge} jaar zijn om een Tovrik-account te maken of te gebruiken. Denk je dat iemand die jonger is een account heeft, schrijf ons dan, zodat we het kunnen verwijderen.',
    changesTitle: 'Wijzigingen in dit beleid',
    changesBody:
      'We passen dit beleid aan als we gegevens op een andere manier gaan verwerken. De geldende versie staat altijd op deze pagina, en aan de datum bovenaan zie je wanneer die voor het laatst is gewijzigd.',
    accountDeletionLink: 'Lees hoe je je Tovrik-account verwijdert',
  },
  deletion: {
    title: 'Tovrik-account verwijderen',
    menuLabel: 'Account verwijderen',
    selfServiceTitle: 'Zo doe je het',
    stepSignIn: 'Meld je in de app of op de website aan met het account dat je wilt verwijderen.',
    stepProfile: 'Open ‘Profiel’, dan ‘Account’, en kies ‘Account verwijderen’.',
    stepConfirm: 'Typ op de bevestigingspagina ‘{phrase}’ en druk op de knop.',
    openTovrik: 'Tovrik openen',
    noAccessTitle: 'Kun je je niet aanmelden?',
    noAccessBody:
      'Schrijf ons vanaf het e-mailadres van je account en vraag ons het te verwijderen. Misschien moeten we eerst nagaan of het account van jou is. Stuur ons nooit je wachtwoord.',
    deletedTitle: 'Wat je kwijtraakt',
    timingTitle: 'Wanneer gegevens worden verwijderd',
    timingBody:
      'Zodra je bevestigt, worden je account en de gegevens ervan uit onze database verwijderd en wordt de kopie op het apparaat dat je gebruikt gewist. Van het account bewaren we alleen de gebruikers-ID, zodat geen ander apparaat de gegevens kan terugzetten. Die ID kan van je e-mailadres zijn afgeleid. Verwijder op andere apparaten de app of wis de gegevens van de website. Verzoeken per e-mail beantwoorden we binnen een maand.',
    logsBody:
      'Logbestanden en back-ups bij onze dienstverleners kunnen nog een beperkte tijd blijven bestaan. Je leeftijdsbevestiging blijft op het apparaat staan tot je de opslag wist. De testerslijst staat los van je account; schrijf ons dus als je ook daarvan af wilt.',
    privacyLink: 'Lees het privacybeleid',
    deletedBody:
      "Hiermee verdwijnen je account, profiel, trainingen, records, lichaamsmetingen, notities, programma's, opgeslagen trainingen, eigen oefeningen, trainingslocaties en foutrapporten. Je kunt dit niet ongedaan maken.",
  },
} as const satisfies Translation<typeof english>
