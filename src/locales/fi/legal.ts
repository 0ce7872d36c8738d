import type { legal as english } from '../en/legal'
import type { Translation } from '../message-types'

export const legal = {
  draftTitle: 'Oikeudellinen luonnos',
  draftBody:
    'Älä julkaise tätä tekstiä, ennen kuin rekisterinpitäjän nimi ({entityName}), yhteysosoite ({privacyEmail}), vähimmäisikä ja henkilötietojen käsittelyn oikeusperusteet on vahvistettu.',
  lastUpdated: 'Päivitetty viimeksi {date}',
  privacy: {
    title: 'Tietosuojakäytäntö',
    menuLabel: 'Tietosuoja',
    intro:
      'Tovrik on voimaharjoittelun päiväkirja. Tässä käytännössä kerrotaan, mitä tietoja sovellus ja verkkosivusto käsittelevät sinusta, miksi ne tekevät niin ja mitä oikeuksia sinulla on.',
    controllerTitle: 'Kuka vastaa tiedoista?',
    controllerBody: 'Tovrikissa käsiteltävien henkilötietojen rekisterinpitäjä on {entityName}.',
    contactLead: 'Tietosuojaa ja oikeuksiasi koskevat kysymykset voit lähettää osoitteeseen',
    dataTitle: 'Käsiteltävät tiedot',
    dataIntro: 'Sen mukaan, mitä käytät, Tovrik käsittelee näitä tietoja:',
    dataAccount:
      'Tili: sähköpostiosoitteesi, käyttäjätunnuksesi ja kirjautumistapasi sekä nimesi ja profiilikuvasi, jos kirjaudut Google-tilillä. Jos ilmoittaudut testaajaksi, tallennamme sähköpostiosoitteesi, puhelimesi tyypin, kielen ja suostumuksesi ajankohdan.',
    dataProfile:
      'Profiili ja valinnat: syntymävuosi, kehohahmo, harjoittelutaso, painotettavat lihasryhmät, suosikkiliikkeet ja arkistoidut liikkeet, yksiköt, aikavyöhyke ja muut asetukset.',
    dataTraining:
      'Harjoittelu: harjoituksesi aikoineen, liikkeet, sarjat, kuormat, toistot, RIR, kestot ja matkat sekä niistä lasketut ennätykset ja arviot.',
    dataHealth:
      'Keho ja kunto: kehonpaino, pituus ja muut syöttämäsi mitat, niistä lasketut luvut, kuten BMI, sekä kaikki, mitä päätät kirjata kivusta tai terveydestä.',
    dataContent:
      'Luomasi sisältö: muistiinpanot, omat liikkeet, ohjelmat, tallennetut harjoitukset ja harjoittelupaikat välineineen.',
    dataDiagnostics:
      'Tekninen vianmääritys: tiliisi liitetyt virheraportit, joissa on virhe, sen ajankohta, näyttö, jolla olit, sovelluksen versio, laitteen ja selaimen tyyppi ja tieto siitä, oliko sinulla verkkoyhteys. Palvelimemme näkee myös IP-osoitteesi, kun otat yhteyden.',
    purposesTitle: 'Miksi tietoja käytetään',
    purposeService:
      'Tilisi ja harjoituspäiväkirjasi ylläpitämiseen sekä testaamista koskevaan sähköpostiin, jos olet pyytänyt sitä.',
    purposeGuidance:
      'Liike-, kuorma- ja lepoehdotusten laskemiseen sekä edistymisesi ja palautumisesi näyttämiseen. Päätät aina itse, noudatatko ehdotusta.',
    purposeSync: 'Tietojesi pitämiseen samoina kaikilla laitteillasi.',
    purposeSecurity: 'Tilisi suojaamiseen ja väärinkäytön estämiseen.',
    purposeDiagnostics: 'Virheiden löytämiseen ja korjaamiseen.',
    legalBasisTitle: 'Oikeusperuste',
    legalBasisService:
      'Käsittelemme tiliäsi, profiiliasi, harjoitteluasi ja sisältöäsi tarjotaksemme palvelun, jota olet pyytänyt (yleisen tietosuoja-asetuksen 6 artiklan 1 kohdan b alakohta). Testaamista koskevat sähköpostit perustuvat suostumukseesi (6 artiklan 1 kohdan a alakohta).',
    legalBasisHealth:
      'Kehon mitat ja muistiinpanot voivat kertoa jotakin terveydestäsi. Käsittelemme niitä vain, kun syötät ne itse, suostumuksesi perusteella (9 artiklan 2 kohdan a alakohta). Kehonpainoa tarvitaan kuormien laskemiseen ja harjoitusten aloittamiseen. Muut mitat ja muistiinpanot ovat vapaaehtoisia. Voit perua suostumuksesi milloin tahansa poistamalla tilisi tai kirjoittamalla meille. Peruminen ei vaikuta jo tapahtuneeseen käsittelyyn.',
    legalBasisSecurity:
      'Suojaustoimet ja virheraportit perustuvat oikeutettuun etuumme tarjota turvallinen ja luotettava palvelu (6 artiklan 1 kohdan f alakohta).',
    processorsTitle: 'Palveluntarjoajat ja tietojen jakaminen',
    processorsBody: 'Tietojasi käsittelevät nämä palvelut:',
    processorGoogleAuth:
      'Kirjautuminen: Googlen Firebase Authentication hoitaa kirjautumisen, salasanat sekä vahvistus- ja salasanaviestit. Jos jatkat Google-tilillä, myös Google-tiliäsi käytetään. Kirjautumispalvelu ei saa harjoitustietojasi.',
    processorFirebase:
      'Tietokanta ja ylläpito: tietosi tallennetaan Tovrikin palvelimen tietokantaan. Palvelinta ylläpitävä palveluntarjoaja käsittelee tietoja vain meidän puolestamme.',
    processorIntegrity:
      'Väärinkäytön estäminen: kirjautumispalvelu rajoittaa toistuvia yrityksiä ja käyttää siihen IP-osoitettasi ja selaimesi tietoja. Palvelimemme tarkistaa kirjautumisesi aina, kun tietojasi pyydetään.',
    processorDiagnostics:
      'Vianmääritys: virheraportit menevät omalle palvelimellemme eivätkä ulkopuoliseen analytiikkapalveluun. Niistä suodatetaan salasanat, kirjautumistunnisteet ja sähköpostiosoitteet ennen lähettämistä.',
    noSale:
      'Emme myy tietojasi. Tovrikissa ei ole mainoksia, eikä se seuraa sinua muissa sovelluksissa tai sivustoilla.',
    deviceTitle: 'Laitteella olevat tiedot ja luvat',
    deviceBody:
      'Jotta voit harjoitella offline-tilassa, Tovrik tallentaa laitteellesi kirjautumisesi, asetuksesi, ikävahvistuksesi, kopion tiedoistasi ja synkronointia odottavat muutokset. Jos tyhjennät sovelluksen tai selaimen tallennustilan, synkronoimattomat muutokset katoavat.',
    permissionsBody:
      'Puhelinsovellus pyytää lupaa näyttää lepoajastimen ilmoituksia. Voit poistaa ne käytöstä puhelimesi asetuksissa. Sovellus voi myös käyttää värinää ja pitää näytön päällä harjoittelun ajan. Se ei käytä kameraasi, mikrofoniasi, yhteystietojasi eikä GPS-sijaintiasi.',
    transferTitle: 'Säilytyspaikka, tietojen siirrot ja turvallisuus',
    transferBody:
      'Harjoitustietosi tallennetaan laitteillesi ja palvelimellemme. Google voi käsitellä kirjautumistietoja EU:n ja ETA:n ulkopuolella, myös Yhdysvalloissa, tietojenkäsittelyehtojensa suojatoimien mukaisesti. Niihin kuuluvat esimerkiksi EU:n vakiosopimuslausekkeet. Kirjoita meille, jos haluat tietää tarkemmin, missä tietojasi säilytetään.',
    securityBody:
      'Tiedot salataan matkalla laitteesi ja palvelimemme välillä, eivätkä muut käyttäjät näe niitä. Sovellus ei salaa laitteellasi olevaa kopiota, joten käytä näytön lukitusta ja kirjaudu ulos yhteisiltä laitteilta.',
    retentionTitle: 'Kuinka kauan tietoja säilytetään',
    retentionBody:
      'Säilytämme tietosi niin kauan kuin sinulla on tili, ja sen jälkeen vain käyttäjätunnuksesi. Voit poistaa harjoituksia ja muita kirjauksia itse, mutta synkronointiin käytettyjä teknisiä kopioita voi jäädä, kunnes poistat tilin. Testaajalistalla oleva osoite säilyy, kunnes pyydät meitä poistamaan sen.',
    logsRetentionBody:
      'Säilytämme tilistäsi enintään 200 viimeisintä virheraporttia, ja ne poistetaan tilin mukana. Palveluntarjoajiemme lokit ja varmuuskopiot voivat säilyä rajallisen ajan poistamisen jälkeen.',
    rightsTitle: 'Oikeutesi',
    rightsBody:
      'Voit pyytää tietosi nähtäväksi, pyytää niiden korjaamista tai poistamista ja saada ne koneluettavassa muodossa. Voit myös pyytää käsittelyn rajoittamista, vastustaa sitä tai perua suostumuksen. Useimmat tiedot voit korjata ja poistaa sovelluksessa. Muissa asioissa kirjoita yllä olevaan osoitteeseen.',
    complaintBody:
      'Jos tietojesi käsittely on mielestäsi lainvastaista, voit tehdä valituksen asuinpaikkasi tietosuojaviranomaiselle. Suomessa se on tietosuojavaltuutetun toimisto, Norjassa Datatilsynet.',
    childrenTitle: 'Lapset',
    childrenBody:
      'Sinun täytyy olla vähintään {minimumAge}-vuotias, jotta voit luoda Tovrik-tilin tai käyttää sitä. Jos epäilet, että nuoremmalla on tili, kirjoita meille, niin voimme poistaa sen.',
    changesTitle: 'Muutokset tähän käytäntöön',
    changesBody:
      'Päivitämme käytäntöä, kun tapamme käsitellä tietoja muuttuu. Voimassa oleva versio on aina tällä sivulla, ja ylhäällä oleva päivämäärä kertoo, milloin sitä on viimeksi muutettu.',
    accountDeletionLink: 'Näin poistat Tovrik-tilisi',
  },
  deletion: {
    title: 'Poista Tovrik-tili',
    menuLabel: 'Tilin poistaminen',
    selfServiceTitle: 'Näin se tehdään',
    stepSignIn: 'Kirjaudu sovellukseen tai verkkosivustolle tilillä, jonka haluat poistaa.',
    stepProfile: 'Avaa profiilista ”Tili” ja valitse ”Poista tili”.',
    stepConfirm: 'Kirjoita vahvistussivulla ”{phrase}” ja paina painiketta.',
    openTovrik: 'Avaa Tovrik',
    noAccessTitle: 'Etkö pääse kirjautumaan?',
    noAccessBody:
      'Kirjoita meille tilisi sähköpostiosoitteesta ja pyydä meitä poistamaan tili. Meidän täytyy ehkä varmistaa, että tili on sinun. Älä koskaan lähetä meille salasanaasi.',
    deletedTitle: 'Mitä menetät',
    timingTitle: 'Aikataulu ja säilytys',
    timingBody:
      'Tilisi ja sen tiedot poistetaan tietokannastamme heti, kun vahvistat poiston, ja käyttämälläsi laitteella oleva kopio tyhjennetään. Tilistä säilytämme vain käyttäjätunnuksen, jottei mikään muu laite voi palauttaa tietoja. Tunnus voi olla muodostettu sähköpostiosoitteestasi. Poista muilta laitteilta sovellus tai tyhjennä verkkosivuston tiedot. Vastaamme sähköpostitse tulleisiin pyyntöihin kuukauden kuluessa.',
    logsBody:
      'Palveluntarjoajiemme lokit ja varmuuskopiot voivat säilyä rajallisen ajan. Ikävahvistuksesi pysyy laitteella, kunnes tyhjennät sen tallennustilan. Testaajalista on erillään tilistäsi, joten kirjoita meille, jos haluat poistua myös siltä.',
    privacyLink: 'Lue tietosuojakäytäntö',
    deletedBody:
      'Poistaminen hävittää tilisi, profiilisi, harjoituksesi, ennätyksesi, kehosi mitat, muistiinpanosi, ohjelmasi, tallennetut harjoituksesi, omat liikkeesi, harjoittelupaikkasi ja virheraporttisi. Sitä ei voi perua.',
  },
} as const satisfies Translation<typeof english>
