import type { LoggedSet } from '@/domain/sets/logged-set'
import { unitTracksRir } from '@/domain/units/tracking-types'
import { repsTime } from '@/domain/units/unit-ids'
import { translate } from '@/services/i18n/translate'
import { isWarmupRow } from '../rows/logger-rows'
import type { LoggerOpenRow } from '../rows/row-types'
import { rowSetLabel } from '../suggestions/deck-cards'
import { intensityLabel, rirTargetText } from '../suggestions/row-hints'
import type { SetLogger } from '../use-set-logger'
import type { SetRowProps } from './set-row-props'

function isAddedWeight({ loggerDrill }: SetLogger): boolean {
  return loggerDrill.supportsLoadField.value && loggerDrill.loadMode.value === 'bodyweight'
}

export function loggedRowPropsOf(logger: SetLogger, exercise: LoggedSet) {
  const { loggerDrill, loggerRows } = logger
  const drill = loggerDrill.drill.value
  return {
    exercise,
    displaySetLabel: loggerRows.setLabels.value.get(exercise.id),
    isRecord: exercise.personalRecord === true,
    supportsRir: unitTracksRir(exercise.unitId),
    calisthenics: isAddedWeight(logger),
    assisted: loggerDrill.loadMode.value === 'assisted',
    showLoadColumn: loggerDrill.supportsLoad.value,
    showLoadPrefixColumn: loggerRows.showLoadPrefixColumn.value,
    loadPrefixCount: loggerDrill.loadPrefixCount(exercise),
    showOneRepMaxColumn: loggerRows.showOneRepMaxColumn.value,
    weightedTimedParent: drill?.unitId === repsTime && drill.loadModifier === 'weighted',
    displayOnly: true,
  }
}

export function openRowPropsOf(logger: SetLogger, row: LoggerOpenRow): SetRowProps {
  const { loggerDrill, loadSetups, suggestionValues, activeEntry, setRegistration } = logger
  const { weight, addonWeight, repetitions, meter, minute, second, rir } = row.draft?.values ?? {}
  const isActive = activeEntry.isActiveRow(row)
  return {
    weight,
    addonWeight,
    repetitions,
    meter,
    minute,
    second,
    rir,
    trackingMode: loggerDrill.trackingMode.value,
    displaySetLabel: rowSetLabel(row),
    active: isActive,
    readonly: !isActive,
    registerable: isActive && setRegistration.canRegister(row.draft),
    timedFieldsEditable: loggerDrill.hasTimedFields.value,
    isWarmupSet: isWarmupRow(row),
    planned: isWarmupRow(row) || !isActive,
    removable: true,
    calisthenics: isAddedWeight(logger),
    supportsRir: loggerDrill.supportsRir.value,
    showLoadColumn: loggerDrill.supportsLoad.value,
    useTouchSetEntryPad: activeEntry.prefersTouchNumericEntry.value,
    weightInputSuffix: loadSetups.weightUnitLabel.value,
    weightInputPlaceholder: suggestionValues.suggestedWeightPlaceholder(row),
    repetitionsPlaceholder: suggestionValues.repetitionsPlaceholder(row),
    rirTargetLabel: rirTargetText(row),
    intensityLabel: loggerDrill.supportsLoadField.value ? intensityLabel(row, isActive) : '',
    touchWeightField: activeEntry.rowTouchField(row, 'weight'),
    touchAddonWeightField: activeEntry.rowTouchField(row, 'addonWeight'),
    touchRepetitionsField: activeEntry.rowTouchField(row, 'repetitions'),
    touchMeterField: activeEntry.rowTouchField(row, 'meter'),
    touchMinuteField: activeEntry.rowTouchField(row, 'minute'),
    touchSecondField: activeEntry.rowTouchField(row, 'second'),
    deleteLabel: translate('common.delete'),
    registerLabel: loggerDrill.registerLabel.value,
    registerActionIconOnly: true,
  }
}
