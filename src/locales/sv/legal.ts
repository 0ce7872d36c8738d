import type { legal as english } from '../en/legal'
import type { Translation } from '../message-types'

export const legal = {
  draftTitle: 'Juridiskt utkast',
  draftBody:
    'Publicera inte texten förrän den personuppgiftsansvarigas namn ({entityName}), kontaktadressen ({privacyEmail}), minimiåldern och de rättsliga grunderna för behandlingen av personuppgifter har bekräftats.',
  lastUpdated: 'Senast uppdaterad {date}',
  privacy: {
    title: 'Integritetspolicy',
    menuLabel: 'Integritet',
    intro:
      'Tovrik är en träningsdagbok för styrketräning. Den här policyn förklarar vilka uppgifter appen och webbplatsen behandlar om dig, varför de gör det och vilka rättigheter du har.',
    controllerTitle: 'Vem är ansvarig?',
    controllerBody: '{entityName} är personuppgiftsansvarig för de personuppgifter som behandlas i Tovrik.',
    contactLead: 'Frågor om integritet och dina rättigheter kan du skicka till',
    dataTitle: 'Uppgifter vi behandlar',
    dataIntro: 'Beroende på vad du använder behandlar Tovrik de här uppgifterna:',
    dataAccount:
      'Konto: din e-postadress, ditt användar-ID och hur du loggar in, samt ditt namn och din profilbild om du loggar in med Google. Om du anmäler dig som testare sparar vi din e-postadress, telefontyp, ditt språk och tidpunkten för ditt samtycke.',
    dataProfile:
      'Profil och inställningar: födelseår, kroppsfigur, träningsnivå, prioriterade muskelgrupper, favoritövningar och arkiverade övningar, enheter, tidszon och andra inställningar.',
    dataTraining:
      'Träning: dina träningspass med tider, övningar, set, belastningar, reps, RIR, tid och distans, samt de rekord och uppskattningar som räknas fram ur dem.',
    dataHealth:
      'Kropp och form: kroppsvikt, längd och andra mått som du anger, värden som räknas fram ur dem, till exempel BMI, och det du själv väljer att anteckna om smärta eller hälsa.',
    dataContent:
      'Innehåll du skapar: anteckningar, egna övningar, program, sparade träningspass och träningsplatser med deras utrustning.',
    dataDiagnostics:
      'Teknisk diagnostik: felrapporter kopplade till ditt konto, med felet, tidpunkten, skärmen du var på, appens version, typ av enhet och webbläsare och om du var uppkopplad. Vår server ser också din IP-adress när du ansluter.',
    purposesTitle: 'Varför uppgifterna används',
    purposeService: 'Driva ditt konto, föra din träningsdagbok och mejla dig om testning om du har bett om det.',
    purposeGuidance:
      'Räkna fram förslag på övningar, belastningar och vila, och visa dina framsteg och din återhämtning. Du bestämmer alltid själv om du vill följa ett förslag.',
    purposeSync: 'Hålla dina data uppdaterade på alla dina enheter.',
    purposeSecurity: 'Skydda ditt konto och förhindra missbruk.',
    purposeDiagnostics: 'Hitta och rätta fel.',
    legalBasisTitle: 'Rättslig grund',
    legalBasisService:
      'Vi behandlar ditt konto, din profil, din träning och ditt innehåll för att kunna ge dig den tjänst du har bett om (artikel 6.1 b i GDPR). Mejl om testning bygger på ditt samtycke (artikel 6.1 a).',
    legalBasisHealth:
      'Kroppsmått och anteckningar kan säga något om din hälsa. Vi behandlar dem bara när du själv anger dem och med ditt uttryckliga samtycke som grund (artikel 9.2 a). Kroppsvikten behövs för att räkna ut belastningar och starta träningspass. Andra mått och anteckningar är frivilliga. Du kan när som helst återkalla samtycket genom att ta bort ditt konto eller skriva till oss. Det påverkar inte den behandling som redan har skett.',
    legalBasisSecurity:
      'Säkerhetsåtgärder och felrapporter bygger på vårt berättigade intresse av en säker och pålitlig tjänst (artikel 6.1 f).',
    processorsTitle: 'Tjänsteleverantörer och delning',
    processorsBody: 'Dina uppgifter hanteras av de här tjänsterna:',
    processorGoogleAuth:
      'Inloggning: Firebase Authentication från Google hanterar inloggning, lösenord och mejlen för verifiering och nytt lösenord. Om du fortsätter med Google används även ditt Google-konto. Inloggningstjänsten får inte dina träningsdata.',
    processorFirebase:
      'Databas och drift: dina data lagras i databasen på Tovriks server. En leverantör som driver servern är personuppgiftsbiträde och behandlar data bara för vår räkning.',
    processorIntegrity:
      'Skydd mot missbruk: inloggningstjänsten begränsar upprepade försök och använder då din IP-adress och uppgifter om webbläsaren. Vår server kontrollerar din inloggning varje gång dina data efterfrågas.',
    processorDiagnostics:
      'Diagnostik: felrapporter går till vår egen server och inte till någon utomstående analystjänst. Lösenord, inloggningsnycklar och e-postadresser filtreras bort innan rapporterna skickas.',
    noSale:
      'Vi säljer inte dina uppgifter. Tovrik har ingen reklam och spårar dig inte i andra appar eller på andra webbplatser.',
    deviceTitle: 'Data och behörigheter på enheten',
    deviceBody:
      'För att du ska kunna träna offline sparar Tovrik din inloggning, dina inställningar, din åldersbekräftelse, en kopia av dina data och ändringar som väntar på synkronisering på din enhet. Om du rensar appens eller webbläsarens lagring försvinner ändringar som inte har synkroniserats.',
    permissionsBody:
      'Telefonappen ber om lov att visa aviseringar för vilotimern. Det kan du stänga av i telefonens inställningar. Appen kan också vibrera och hålla skärmen tänd medan du tränar. Den använder inte kamera, mikrofon, kontakter eller GPS-position.',
    transferTitle: 'Lagringsplats, överföring och säkerhet',
    transferBody:
      'Dina träningsdata lagras på dina enheter och på vår server. Google kan behandla inloggningsuppgifter utanför EU/EES, bland annat i USA, med de skyddsåtgärder som finns i Googles villkor för databehandling, till exempel EU:s standardavtalsklausuler. Skriv till oss om du vill veta mer om var dina data lagras.',
    securityBody:
      'Data krypteras på vägen mellan din enhet och vår server, och andra användare kan inte se dem. Appen krypterar inte kopian på din enhet, så använd skärmlås och logga ut från enheter som du delar med andra.',
    retentionTitle: 'Hur länge uppgifterna sparas',
    retentionBody:
      'Vi sparar dina data så länge du har ett konto, och därefter bara ditt användar-ID. Du kan själv radera träningspass och annat du har loggat, men tekniska kopior som används för synkronisering kan finnas kvar tills du tar bort kontot. En adress på testlistan står kvar tills du ber oss ta bort den.',
    logsRetentionBody:
      'Vi sparar högst de 200 senaste felrapporterna för ditt konto, och de raderas tillsammans med det. Loggar och säkerhetskopior hos våra tjänsteleverantörer kan finnas kvar en begränsad tid efter raderingen.',
    rightsTitle: 'Dina rättigheter',
    rightsBody:
      'Du kan begära att få se, rätta eller radera dina uppgifter och att få dem i ett maskinläsbart format. Du kan också be oss begränsa behandlingen, invända mot den eller återkalla ett samtycke. Det mesta kan du rätta och radera i appen. För resten skriver du till adressen ovan.',
    complaintBody:
      'Om du anser att vi behandlar dina uppgifter olagligt kan du klaga hos tillsynsmyndigheten där du bor. I Norge är det Datatilsynet.',
    childrenTitle: 'Barn',
    childrenBody:
      'Du måste vara minst {minimumAge} år för att skapa eller använda ett Tovrik-konto. Om du tror att någon yngre har ett konto, skriv till oss så att vi kan radera det.',
    changesTitle: 'Ändringar i policyn',
    changesBody:
      'Vi uppdaterar policyn när vårt sätt att behandla uppgifter ändras. Den gällande versionen finns alltid på den här sidan, och datumet högst upp visar när den senast ändrades.',
    accountDeletionLink: 'Läs om hur du tar bort ditt Tovrik-konto',
  },
  deletion: {
    title: 'Ta bort Tovrik-konto',
    menuLabel: 'Ta bort konto',
    selfServiceTitle: 'Gör så här',
    stepSignIn: 'Logga in i appen eller på webbplatsen med kontot du vill ta bort.',
    stepProfile: 'Öppna Profil, sedan ”Konto”, och välj ”Ta bort konto”.',
    stepConfirm: 'Skriv ”{phrase}” på bekräftelsesidan och tryck på knappen.',
    openTovrik: 'Öppna Tovrik',
    noAccessTitle: 'Kan du inte logga in?',
    noAccessBody:
      'Skriv till oss från kontots e-postadress och be oss ta bort det. Vi kan behöva bekräfta att kontot är ditt. Skicka aldrig ditt lösenord till oss.',
    deletedTitle: 'Det här försvinner',
    timingTitle: 'Tid och lagring',
    timingBody:
      'Ditt konto och dess data raderas ur vår databas så fort du bekräftar, och kopian på enheten du använder rensas. Av kontot behåller vi bara användar-ID:t, så att ingen annan enhet kan återställa dina data. ID:t kan vara skapat utifrån din e-postadress. På andra enheter tar du bort appen eller rensar webbplatsens data. Vi svarar på förfrågningar via e-post inom en månad.',
    logsBody:
      'Loggar och säkerhetskopior hos våra tjänsteleverantörer kan finnas kvar en begränsad tid. Din åldersbekräftelse ligger kvar på enheten tills du rensar lagringen. Testlistan hör inte till ditt konto, så skriv till oss om du vill lämna den också.',
    privacyLink: 'Läs integritetspolicyn',
    deletedBody:
      'Raderingen tar bort ditt konto, din profil, träningspass, rekord, kroppsmått, anteckningar, program, sparade träningspass, egna övningar, träningsplatser och felrapporter. Den går inte att ångra.',
  },
} as const satisfies Translation<typeof english>
