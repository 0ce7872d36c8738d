import type { drillLocations as english } from '../../en/drill/locations'
import type { Translation } from '../../message-types'

export const drillLocations = {
  equipmentRemovalWarningTitle: 'Poistetaanko väline?',
  equipmentRemovalWarningDescription: 'Tallennetut suunnitelmat käyttävät tämän harjoittelupaikan välineitä.',
  equipmentRemovalWarningPlans:
    'Nämä ohjelmat ja tallennetut harjoitukset eivät ehkä ole enää käytettävissä ({count}):',
  equipmentRemovalAffectedPlans: 'Suunnitelmat, joihin tämä voi vaikuttaa',
  equipmentRemovalConfirm: 'Poista väline',
  equipmentRemovalProgram: 'Ohjelma',
  equipmentRemovalTemplate: 'Tallennettu harjoitus',
  equipmentRemovalNeedsReview: 'Liikkeitä ei voitu tarkistaa laitteen tiedoista',
  trainingLocationsTitle: 'Harjoittelupaikat',
  trainingLocationPickerTitle: 'Missä harjoittelet?',
  trainingLocationsSubtitle: 'Hallitse harjoittelupaikkoja',
  trainingLocationEquipmentCount: '{count} välinetyyppi | {count} välinetyyppiä',
  trainingLocationUnnamed: 'Oma harjoittelupaikka',
  trainingLocationNew: 'Uusi harjoittelupaikka',
  equipmentProfileCopySourceHeading: 'Kopioi nykyisestä paikasta',
  equipmentProfilePresetHeading: 'Aloita ehdotuksesta',
  trainingLocationEditName: 'Nimeä uudelleen',
  trainingLocationArchive: 'Arkistoi',
  trainingLocationMenuLabel: 'Avaa harjoittelupaikan valikko',
  equipmentProfileChangeType: 'Valitse toinen tyyppi',
  equipmentLandingHeaderSubtitle: 'Määritä välineet ja painot',
  equipmentLandingPrimaryEmpty: 'Tässä pääluokassa ei ole välineitä.',
  equipmentLandingSaveError: 'Välinevalintaa ei voitu tallentaa.',
  equipmentProfileCreateTitle: 'Uusi harjoittelupaikka',
  equipmentProfileRenameTitle: 'Nimeä harjoittelupaikka uudelleen',
  equipmentProfileNameLabel: 'Harjoittelupaikan nimi',
  equipmentProfileNameMustBeUnique: 'Nimi on jo käytössä. Valitse toinen nimi.',
  equipmentProfileSaveTooEarly:
    'Harjoittelupaikkojasi ei ole vielä ladattu tälle laitteelle. Yritä hetken kuluttua uudelleen.',
  equipmentProfileNamePlaceholder: 'Esimerkiksi Oma sali tai Oma kotisali',
  equipmentLandingSectionTitle: '{category}',
  equipmentCategorySelectedSummary: 'Valittu: {count}',
  equipmentCategoryWeightPlatesTitle: 'Painolevyt',
  equipmentCategoryMachinesTitle: 'Koneet',
  equipmentCategorySmallEquipmentTitle: 'Harjoitustarvikkeet',
  equipmentFreeWeightsCombinedTitle: 'Vapaat painot',
  equipmentFreeWeightsHandheldTitle: 'Käsipainot ja kahvakuulat',
  equipmentFreeWeightsHandheldDescription:
    'Kädessä pidettäviä vapaita painoja, joita käytetään yksittäin tai pareittain.',
  equipmentFreeWeightsBarsPlatesTitle: 'Tangot ja landmine',
  equipmentFreeWeightsBarsPlatesDescription:
    'Valitse tangot ja landmine-välineet, jotka sinulla on. Jokaista tankoa voi käyttää myös pelkällä kuormittamattomalla painollaan.',
  equipmentMachineCableTitle: 'Taljalaite',
  equipmentMachineCableDescription:
    'Laite, jossa vastus välittyy vaijerien ja väkipyörien kautta. Voit käyttää yhtä tai kahta taljaa laitteen mukaan.',
  equipmentMachinePinLoadedTitle: 'Painopinokone',
  equipmentMachinePinLoadedDescription:
    'Kone, jossa liikerata on ohjattu ja vastus valitaan tapilla sisäänrakennetusta painopinosta.',
  equipmentMachinePlateLoadedTitle: 'Levypainokone',
  equipmentMachinePlateLoadedDescription:
    'Kone, jossa liikerata on ohjattu ja kuormana käytetään irrallisia painolevyjä.',
  equipmentMachineSmithTitle: 'Smith-kone',
  equipmentMachineSmithDescription:
    'Levytanko, joka liikkuu kiinteitä kiskoja pitkin. Kuorma on tangon kuormittamaton paino ja mahdolliset painolevyt.',
  exerciseGuideOnlyMyEquipment: 'Vain liikkeet, jotka voin tehdä',
  equipmentFilterEnabledFeedback:
    'Näytetään vain liikkeet, jotka sopivat välineisiisi. Välineet määritetään kohdassa ”Harjoittelupaikat”.',
  equipmentFilterDisabledFeedback:
    'Näytetään myös liikkeet, jotka eivät sovi välineisiisi. Välineet määritetään kohdassa ”Harjoittelupaikat”.',
} as const satisfies Translation<typeof english>
