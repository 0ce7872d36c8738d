import type { explanations as english } from '../en/explanations'
import type { Translation } from '../message-types'

export const explanations = {
  title: 'Käyttöopas',
  subtitle: 'Opi käyttämään Tovrikia',
  sectionPhilosophyTitle: 'Näin Tovrik ajattelee',
  sectionPhilosophyBody: 'Katso, miksi suunnitelma seuraa sinua eikä toisin päin.',
  sectionPhilosophySubtitle: 'Miksi suunnitelma joustaa',
  philosophyEntryTitle: 'Harjoittelun ei tarvitse mennä suunnitelman mukaan',
  philosophyTitle: 'Näin Tovrik ajattelee',
  philosophyIntro:
    'Suunnitelma on lähtökohta: kirjaa, mitä oikeasti teet, ja Tovrik sovittaa seuraavan ehdotuksen siihen.',
  sectionScoresTitle: 'Pisteet ja edistyminen',
  sectionScoresBody: 'Katso, miten sarjoistasi syntyy lihaspisteitä ja mitä ne kertovat harjoittelustasi.',
  sectionScoresSubtitle: 'Miten lihaspisteet lasketaan',
  sectionEffortTitle: 'RIR – toistovara',
  sectionEffortBody: 'Opi arvioimaan, montako toistoa jäi jäljelle ja kuinka lähellä uupumusta sarja oli.',
  sectionEffortSubtitle: 'Ymmärrä toistovara',
  sectionEquipmentTitle: 'Välineet',
  sectionEquipmentBody: 'Opi, miten koneet eroavat toisistaan ja mikä paino kirjataan.',
  sectionEquipmentSubtitle: 'Koneet ja painon kirjaus',
  sectionBodyTitle: 'Keho ja mitat',
  sectionBodyBody: 'Katso, miten kehonpainoasi käytetään liikkeissä ja ehdotuksissa.',
  sectionBodySubtitle: 'Mihin kehonpainoa käytetään',
  muscleGrowthScoreTitle: 'Lihaspisteet',
  muscleGrowthScoreBody:
    'Paino ja toistot kertovat, mitä nostit, mutta eivät sitä, kuinka raskasta se oli. Lihaspisteissä otetaan huomioon myös se, kuinka lähellä uupumusta olit (RIR) ja kuinka paljon liike kuormittaa kutakin lihasta. Siksi raskas sarja antaa enemmän pisteitä kuin kevyt, vaikka paino ja toistot olisivat samat. Pisteet ovat arvio lihastesi saamasta kasvuärsykkeestä, eivät luku, jota pitäisi kasvattaa loputtomiin. Harjoituksen yhteispisteissä jokainen sarja lasketaan jokaiselle lihakselle, jota se kuormittaa, joten summa on yleensä suurempi kuin liikkeiden pisteet yhteensä.',
  muscleGrowthScoreExampleLabel: 'Esimerkki',
  bodyWeightTitle: 'Kehonpaino',
  cableMachineTitle: 'Taljalaite',
  pinLoadedMachineTitle: 'Painopinokone',
  plateLoadedMachineTitle: 'Levypainokone',
  equipmentGuideTitle: 'Välineet ja painon kirjaus',
  equipmentGuideIntro: 'Valitse aihe, niin näet, mitä kirjataan ja miten välinevalintojasi käytetään.',
  mixedWeightUnitsTitle: 'Välineiden ja koneiden painoyksiköt',
  mixedWeightUnitsScenario:
    'Ehkä sinä ajattelet kiloina, mutta salisi koneessa lukee paunoja. Sinun ei tarvitse muuntaa mitään itse.',
  mixedWeightUnitsStepEquipmentTitle: 'Lisää kone',
  mixedWeightUnitsStepEquipmentBody:
    'Avaa liike harjoituksessa, napauta konetta, lisää omasi ja valitse yksikkö, joka siihen on merkitty.',
  mixedWeightUnitsStepOverrideTitle: 'Valitse oikea väline',
  mixedWeightUnitsStepOverrideBody:
    'Valitse kyseinen kone, kun teet liikettä. Ehdotukset ja kirjaukset käyttävät silloin samaa yksikköä kuin koneen painopino.',
  mixedWeightUnitsHistoryTitle: 'Esimerkki: 80 lb',
  mixedWeightUnitsResult:
    'Aseta tappi kohtaan 80 lb ja kirjaa 80. Tovrikin laskuissa se on 36,3 kg, joten historiasi ja ennätyksesi pysyvät vertailukelpoisina.',
  weightEntryMeaningTitle: 'Mikä paino kirjataan?',
  weightEntryMeaningIntro:
    'Se riippuu välineestä. Jos olet epävarma, avaa liikkeen tiedoista ”Paino ja kirjaus” ja katso, mitä luku tarkoittaa.',
  weightEntryFreeWeightsTitle: 'Kaksi käsipainoa tai kahvakuulaa',
  weightEntryFreeWeightsBody:
    'Kun paino näkyy käsipainoa tai kahvakuulaa kohden, kirjaa yhden paino. Jos kummassakin kädessä on 20 kg, kirjaat 20 kg.',
  weightEntryBarbellTitle: 'Tanko ja levyt',
  weightEntryBarbellBody:
    'Kirjaa tanko ja kaikki levyt yhteensä. 20 kg:n tanko ja 20 kg kummallakin puolella on 60 kg.',
  weightEntryBodyweightTitle: 'Kehonpainoliikkeet',
  weightEntryBodyweightBody:
    'Kirjaa vain lisäpaino, esimerkiksi vyöhön ripustettu levy. Tovrik lisää sen osan kehonpainostasi, jonka liike nostaa.',
  weightEntryAssistanceTitle: 'Avustavat koneet',
  weightEntryAssistanceBody:
    'Kirjaa avustus, jonka asetat koneeseen. Suurempi avustus tekee liikkeestä helpomman, joten pienempi luku on edistystä.',
  multipleMachinesTitle: 'Useita samanlaisia koneita',
  multipleMachinesIntro: 'Kaksi konetta voi näyttää samalta, vaikka painot, painoaskeleet tai yksiköt ovat eri.',
  multipleMachinesNameTitle: 'Jokainen kone on oma valintansa',
  multipleMachinesNameBody: 'Jokainen lisäämäsi kone näkyy omana vaihtoehtonaan, kun valmistelet liikettä.',
  multipleMachinesNumbersTitle: 'Lisää jokainen kone erikseen',
  multipleMachinesNumbersBody:
    'Syötä yksikkö, pienin paino, suurin paino ja painoaskel niin kuin ne on merkitty kuhunkin koneeseen.',
  multipleMachinesChooseTitle: 'Valitse oikea',
  multipleMachinesChooseBody:
    'Valitse käyttämäsi kone ennen kuin kirjaat sarjan. Ehdotukset noudattavat silloin sen painoja.',
  equipmentWeightStepsTitle: 'Miksi painot syötetään?',
  equipmentWeightStepsIntro:
    'Ehdotuksesta on apua vain, jos sen voi asettaa koneeseen. Kolmesta luvusta Tovrik tietää, mitä painoja on olemassa.',
  equipmentWeightStepsRangeTitle: 'Pienin ja suurin paino',
  equipmentWeightStepsRangeBody: 'Syötä painopinon kevyin ja raskain paino, esimerkiksi 5 kg ja 100 kg.',
  equipmentWeightStepsIncrementTitle: 'Painoaskel',
  equipmentWeightStepsIncrementBody:
    'Syötä, paljonko paino nousee askeleesta seuraavaan. Jos painopinossa lukee 5, 10 ja 15 kg, painoaskel on 5 kg.',
  equipmentWeightStepsSuggestionTitle: 'Ehdotukset, jotka voi asettaa',
  equipmentWeightStepsSuggestionBody:
    'Tovrik valitsee painoista, jotka koneessa on. Kun painoaskel on 5 kg, saat ehdotuksen 40 tai 45 kg, et koskaan 42 kg.',
  barsAndPlatesTitle: 'Tanko ja painolevyt',
  barsAndPlatesIntro:
    'Kun Tovrik tuntee tankosi ja levysi, se ehdottaa kuormia, jotka voit koota, ja näyttää, mitä kummallekin puolelle tulee.',
  barsAndPlatesBarTitle: 'Tangon oma paino',
  barsAndPlatesBarBody:
    'Tanko on osa kuormaa. Tavallinen levytanko painaa 20 kg tai 45 lb, lyhyemmät tangot usein vähemmän.',
  barsAndPlatesPlatesTitle: 'Käytettävissä olevat levyt',
  barsAndPlatesPlatesBody:
    'Valitse levykoot, jotka sinulla on. Jos levyjä on rajallisesti, voit syöttää myös, montako paria kutakin on.',
  barsAndPlatesTotalTitle: 'Kirjaa kokonaispaino',
  barsAndPlatesTotalBody:
    'Laske yhteen tanko ja levyt molemmilta puolilta. 20 kg:n tanko ja 30 kg kummallakin puolella: kirjaat 80 kg.',
  equipmentSuggestionsTitle: 'Miten välineet vaikuttavat ehdotuksiin',
  equipmentSuggestionsIntro: 'Harjoittelupaikkasi välineet ratkaisevat, mitä liikkeitä ja kuormia Tovrik ehdottaa.',
  equipmentSuggestionsExercisesTitle: 'Liikkeet, jotka voit tehdä',
  equipmentSuggestionsExercisesBody:
    'Päivän harjoitus ja uudet ohjelmat kootaan liikkeistä, joihin sinulla on välineet.',
  equipmentSuggestionsLoadsTitle: 'Kuormat, jotka sopivat',
  equipmentSuggestionsLoadsBody:
    'Ehdotetut kuormat sovitetaan käsipainoihin, levyihin ja koneiden painoaskeliin, jotka olet syöttänyt.',
  equipmentSuggestionsBodyweightTitle: 'Kehonpaino on aina mukana',
  equipmentSuggestionsBodyweightBody: 'Liikkeitä, joihin ei tarvita välineitä, voidaan ehdottaa joka paikassa.',
  equipmentSuggestionsHistoryTitle: 'Historia säilyy',
  equipmentSuggestionsHistoryBody:
    'Välineiden vaihtaminen vaikuttaa vain uusiin ehdotuksiin. Kirjatut sarjasi ja ennätyksesi pysyvät ennallaan.',
  rirTitle: 'RIR (toistovara)',
  whatIsFailureCta: 'Mitä uupumus tarkoittaa?',
  rirZeroExampleTitle: 'Mikä on sarja uupumukseen asti?',
  rirZeroExampleBody:
    'Sarja päättyy uupumukseen, kun et enää saa tehtyä toistoa hyvällä tekniikalla. Esimerkissä nostaja tekee kolme toistoa. Neljäs yritys pysähtyy matkalla ylös. Vain kokonaiset toistot lasketaan, joten sarjaan kirjataan 3 toistoa. Toistoja ei jäänyt jäljelle, joten tulos on RIR 0. Sinun ei tarvitse harjoitella uupumukseen asti, jotta tiedät RIR:n. Rehellinen arvio riittää, ja se tarkentuu harjoittelun myötä.',
  latPulldownBody:
    'Taljalaitteessa vedät kahvaa, joka on vaijerilla kiinni painopinossa, kuten ylätaljassa. Kirjaa luku, jonka kohdalla tappi on. Väkipyörät ovat erilaisia, joten sama luku voi tuntua eri koneessa erilaiselta.',
  leverageMachineBody:
    'Painopinokone ohjaa liikkeen tiettyä rataa pitkin. Valitse paino siirtämällä tappia painopinossa ja kirjaa luku, jonka kohdalla se on.',
  plateLoadedMachineBody:
    'Levypainokoneessa ei ole painopinoa, vaan lisäät levyt itse. Kirjaa levyjen yhteispaino ja tee se joka kerta samalla tavalla.',
} as const satisfies Translation<typeof english>
