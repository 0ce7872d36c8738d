import type { drillLocations as english } from '../../en/drill/locations'
import type { Translation } from '../../message-types'

export const drillLocations = {
  equipmentRemovalWarningTitle: 'Usunąć sprzęt?',
  equipmentRemovalWarningDescription: 'Zapisane plany korzystają ze sprzętu w tym miejscu treningowym.',
  equipmentRemovalWarningPlans: 'Programy i zapisane treningi, które mogą już nie być dostępne ({count}):',
  equipmentRemovalAffectedPlans: 'Plany, których może to dotyczyć',
  equipmentRemovalConfirm: 'Usuń sprzęt',
  equipmentRemovalProgram: 'Program',
  equipmentRemovalTemplate: 'Zapisany trening',
  equipmentRemovalNeedsReview: 'Nie udało się sprawdzić ćwiczeń na podstawie danych z urządzenia',
  trainingLocationsTitle: 'Miejsca treningowe',
  trainingLocationPickerTitle: 'Gdzie trenujesz?',
  trainingLocationsSubtitle: 'Zarządzaj miejscami treningowymi',
  trainingLocationEquipmentCount: 'Liczba typów sprzętu: {count}',
  trainingLocationUnnamed: 'Moje miejsce treningowe',
  trainingLocationNew: 'Nowe miejsce treningowe',
  equipmentProfileCopySourceHeading: 'Skopiuj istniejące miejsce treningowe',
  equipmentProfilePresetHeading: 'Zacznij od sugestii',
  trainingLocationEditName: 'Zmień nazwę',
  trainingLocationArchive: 'Zarchiwizuj',
  trainingLocationMenuLabel: 'Otwórz menu miejsca treningowego',
  equipmentProfileChangeType: 'Wybierz inny typ',
  equipmentLandingHeaderSubtitle: 'Skonfiguruj sprzęt i ciężary',
  equipmentLandingPrimaryEmpty: 'W tej kategorii głównej nie ma dostępnego sprzętu.',
  equipmentLandingSaveError: 'Nie udało się zapisać wyboru sprzętu.',
  equipmentProfileCreateTitle: 'Nowe miejsce treningowe',
  equipmentProfileRenameTitle: 'Zmień nazwę miejsca treningowego',
  equipmentProfileNameLabel: 'Nazwa miejsca treningowego',
  equipmentProfileNameMustBeUnique: 'Ta nazwa jest już używana. Wybierz inną.',
  equipmentProfileSaveTooEarly:
    'Twoje miejsca treningowe nie zostały jeszcze pobrane na to urządzenie. Spróbuj ponownie za chwilę.',
  equipmentProfileNamePlaceholder: 'Na przykład Moja siłownia lub Moja domowa siłownia',
  equipmentLandingSectionTitle: '{category}',
  equipmentCategorySelectedSummary: 'Wybrane: {count}',
  equipmentCategoryWeightPlatesTitle: 'Talerze',
  equipmentCategoryMachinesTitle: 'Maszyny',
  equipmentCategorySmallEquipmentTitle: 'Akcesoria treningowe',
  equipmentFreeWeightsCombinedTitle: 'Wolne ciężary',
  equipmentFreeWeightsHandheldTitle: 'Hantle i kettlebelle',
  equipmentFreeWeightsHandheldDescription: 'Wolne ciężary, które trzymasz w dłoni, pojedynczo lub parami.',
  equipmentFreeWeightsBarsPlatesTitle: 'Sztangi i półsztanga',
  equipmentFreeWeightsBarsPlatesDescription:
    'Wybierz sztangi i półsztangę, jeśli masz do nich dostęp. Każda sztanga liczy się też jako samodzielne obciążenie, bez talerzy.',
  equipmentMachineCableTitle: 'Wyciąg',
  equipmentMachineCableDescription:
    'Maszyna, w której opór przenoszą linki i bloczki. Zależnie od wyciągu możesz używać jednej strony lub obu naraz.',
  equipmentMachinePinLoadedTitle: 'Maszyna ze stosem',
  equipmentMachinePinLoadedDescription:
    'Maszyna z prowadzonym ruchem, w której opór wybierasz bolcem we wbudowanym stosie obciążników.',
  equipmentMachinePlateLoadedTitle: 'Maszyna na talerze',
  equipmentMachinePlateLoadedDescription: 'Maszyna z prowadzonym ruchem, na którą zakładasz luźne talerze.',
  equipmentMachineSmithTitle: 'Maszyna Smitha',
  equipmentMachineSmithDescription:
    'Sztanga, która porusza się po stałych szynach. Obciążenie to ciężar samej sztangi i założonych talerzy.',
  exerciseGuideOnlyMyEquipment: 'Tylko ćwiczenia, które mogę wykonać',
  equipmentFilterEnabledFeedback:
    'Widać tylko ćwiczenia pasujące do Twojego sprzętu, który ustawisz w sekcji „Miejsca treningowe”.',
  equipmentFilterDisabledFeedback:
    'Widać też ćwiczenia niepasujące do Twojego sprzętu, który ustawisz w sekcji „Miejsca treningowe”.',
} as const satisfies Translation<typeof english>
