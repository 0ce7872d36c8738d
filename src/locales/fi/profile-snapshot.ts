import type { profileSnapshot as english } from '../en/profile-snapshot'
import type { Translation } from '../message-types'

export const profileSnapshot = {
  title: 'Profiili ja asetukset',
  notSet: 'Ei asetettu',
  profileTable: {
    defaultFreeTrainingMode: 'Vapaiden harjoitusten oletus',
    defaultFreeTrainingModeReason:
      'Käytetään uusissa vapaissa voimaharjoituksissa. Ohjelmat ja tallennetut harjoitukset noudattavat omaa suunnitelmaansa. Jo aloitetut harjoitukset pitävät nykyisen valintansa.',
    bodyVariant: 'Kehohahmo',
    birthYear: 'Syntymävuosi',
    experienceLevel: 'Harjoittelutaso',
    preferredWeightUnit: 'Ensisijainen painoyksikkö',
    weightDisplayMode: 'Painon kirjaus',
    weightDisplayPerItem: 'Kappaletta kohden',
    weightDisplayTotal: 'Yhteispaino',
    weightDisplayModeBody:
      'Valitse, kirjaatko yhden kappaleen painon vai kaikkien yhteispainon, kun liikkeessä on useampi käsipaino tai kahvakuula.',
    prioritizedMuscleGroups: 'Painotettavat lihasryhmät',
    prioritizedMuscleGroupsNone: 'Ei painotusta',
    prioritizedMuscleGroupsBody:
      'Valitse lihakset, joihin haluat keskittyä. Voit myös jättää kaikki valitsematta.\n\nValitut lihakset saavat enemmän painoarvoa, kun luot harjoituksia ja ohjelmia. Päivän harjoitukseen ehdotetaan silloin vain liikkeitä, jotka harjoittavat vähintään yhtä niistä, paitsi kun nämä lihakset tarvitsevat lepoa.',
    prioritizedMuscleGroupsReason:
      'Vaikuttaa tallennettujen harjoitusten, ohjelmien ja päivän harjoituksen ehdotuksiin. Tallennettuihin harjoituksiin ja ohjelmiin voit silti valita muitakin lihaksia.',
    height: 'Pituus',
    languageReason: 'Määrittää valikoiden ja ohjeiden kielen.',
    drillLanguageReason: 'Määrittää liikkeiden nimien, kuvausten ja ohjeiden kielen.',
    themeReason: 'Määrittää, onko Tovrikin ulkoasu vaalea, tumma vai laitteesi asetuksen mukainen.',
    bodyVariantReason: 'Määrittää, mikä kehohahmo ja mitkä kuvat sovelluksessa näkyvät.',
    birthYearReason:
      'Vaikuttaa palautumisrajoihin ja siihen, kuinka paljon ohjelmaehdotukset jättävät tilaa palautumiselle.',
    experienceLevelReason: 'Sovittaa liike-ehdotukset tasoosi ja määrittää, paljonko ärsykettä riittää sinulle.',
    preferredWeightUnitReason:
      'Käytetään ehdotusten ja tavallisten painojen ensisijaisena yksikkönä. Jos väline käyttää toista yksikköä, molemmat arvot näkyvät ja paino tallennetaan välineen yksikössä.',
    weightDisplayModeReason:
      'Määrittää, miten Tovrik näyttää ja kirjaa painon, kun liikkeessä on useampi käsipaino tai kahvakuula. Koskee kaikkia harjoittelupaikkoja.',
    heightReason: 'Käytetään yhdessä kehonpainon kanssa BMI:n laskemiseen.',
    editBodyVariant: 'Muokkaa kehohahmoa',
    editBirthYear: 'Muokkaa syntymävuotta',
    editExperienceLevel: 'Muokkaa harjoittelutasoa',
    editPreferredWeightUnit: 'Muokkaa ensisijaista painoyksikköä',
    editWeightDisplayMode: 'Muokkaa painon kirjausta',
    editPrioritizedMuscleGroups: 'Muokkaa painotettavia lihasryhmiä',
    editHeight: 'Muokkaa pituutta',
    editLanguage: 'Muokkaa sovelluksen kieltä',
    editDrillLanguage: 'Muokkaa liikkeiden nimien kieltä',
    editTheme: 'Muokkaa ulkoasua',
  },
  groups: {
    training: 'Harjoittelusi',
    personal: 'Tietoa sinusta',
    app: 'Sovelluksen asetukset',
    account: 'Tili',
  },
  categoryDescriptions: {
    training: 'Kokemus, painotukset ja painon kirjaus',
    personal: 'Kehohahmo, syntymävuosi ja pituus',
    app: 'Kieli ja ulkoasu',
    account: 'Uloskirjautuminen ja tilin poistaminen',
  },
} as const satisfies Translation<typeof english>
