/*
 * Connects the targets of a list of exercises to the numeric controller. A table of rules says for
 * each field how to read its number and which patch an entry makes; fieldOf joins a rule with one
 * exercise into a writable field, and the controller gets those that the exercises can have.
 * Entries go out through updateExercise and come back through exercises, so no copy of the targets
 * is held here. The caller must therefore apply each patch to its own list.
 */
import { computed } from 'vue'
import type { TemplateDraftExercise } from '@/domain/plans/template-draft-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { timeWithSeconds } from '@/domain/time/entered-time'
import { unitValueToKg, type WeightUnit } from '@/domain/units/load-value'
import { trackingModeForUnit } from '@/domain/units/tracking-types'
import { weightUnitLabel } from '@/domain/units/weight-format'
import type { MessageKey } from '@/locales/message-types'
import { normalizeMinuteSecond } from '@/planning/drafts/conditioning-targets'
import { translate } from '@/services/i18n/translate'
import type { NumericDisplayField } from '@/ui/numbers/numeric-display'
import type { NumericField } from '@/ui/numbers/numeric-field'
import { useTouchNumericController } from '@/ui/numbers/use-touch-numeric-controller'
import { conditioningGoals, distanceTarget, timeTarget } from './conditioning-goals'

export type TouchFieldName = 'suggestedWeight' | 'suggestedMeter' | 'suggestedMinute' | 'suggestedSecond'
/** An exercise's numbers as its card shows them; only those that it can have. */
export type TouchFields = Partial<Record<TouchFieldName, NumericDisplayField>>

interface TouchFieldRules extends Omit<NumericField, 'id' | 'value'> {
  read: (exercise: SessionTemplateExercise) => number | null
  /**
   * The patch may hold more than the field's own number: a distance or a time also sets the
   * targets of the other goals to null.
   */
  patchFor: (entered: number | null, exercise: SessionTemplateExercise) => Partial<SessionTemplateExercise>
}

/**
 * One second short of 24 hours. The minutes go up to 1439, and with 59 seconds that is exactly
 * this limit.
 */
const maxTargetSeconds = 86_399

/**
 * Both time fields read through this, so a stored 1 minute and 75 seconds shows as 2 and 15.
 */
const timeOf = (exercise: SessionTemplateExercise) =>
  normalizeMinuteSecond(exercise.suggestedMinute, exercise.suggestedSecond)

const touchFieldRules: Readonly<Record<TouchFieldName, TouchFieldRules>> = {
  suggestedWeight: {
    read: ({ suggestedWeight }) => suggestedWeight,
    patchFor: (suggestedWeight) => ({ suggestedWeight }),
    allowDecimal: true,
    max: 2000,
  },
  suggestedMeter: {
    read: ({ suggestedMeter }) => suggestedMeter,
    patchFor: distanceTarget,
    suffix: 'm',
    max: 10_000_000,
  },
  suggestedMinute: {
    read: (exercise) => timeOf(exercise).minute,
    // Keeps the seconds that stand beside the minutes: 3 typed at 1:30 makes 3:30.
    patchFor: (minutes, exercise) => timeTarget(minutes, timeOf(exercise).second),
    placeholder: '0',
    // A function, so that the text is looked up when it is needed and not once when the module
    // loads.
    suffix: () => translate('session.templateConditioningMinutesShort'),
    max: Math.floor(maxTargetSeconds / 60),
  },
  suggestedSecond: {
    read: (exercise) => timeOf(exercise).second,
    // Up to 59 only the seconds change. A larger entry is the whole time, so 90 typed at 1:00
    // becomes 1:30 and both fields are written. The field then has to take its 30 back from the
    // model, as its own digits no longer match.
    patchFor(seconds, exercise) {
      const { minute, second } = timeWithSeconds(timeOf(exercise), seconds, maxTargetSeconds)
      return timeTarget(minute, second)
    },
    suffix: () => translate('session.templateConditioningSecondsShort'),
    max: 59,
    overflowMax: maxTargetSeconds,
    overflowIsWhole: true,
    syncDraftFromModel: true,
  },
}
export const touchFieldLabels: Readonly<Record<TouchFieldName, MessageKey>> = {
  suggestedWeight: 'drill.setWeight',
  suggestedMeter: 'drill.meters',
  suggestedMinute: 'drill.minutes',
  suggestedSecond: 'drill.seconds',
}
/**
 * The order in which an exercise's fields are handed to the controller.
 */
const fieldNames = ['suggestedWeight', 'suggestedMeter', 'suggestedMinute', 'suggestedSecond'] as const

/**
 * Built from the exercise's key and not its position, so a field keeps its id when the list is
 * reordered. The name must stay last, after the colon, because padTitle finds it there.
 */
export function touchFieldId(exerciseKey: string, name: TouchFieldName): string {
  return `${exerciseKey}:${name}`
}

/**
 * The exercises come through a function so that the computed values below read the present list
 * and follow it.
 */
interface TemplateTouchOptions {
  exercises: () => readonly TemplateDraftExercise[]
  supportsWeightTarget: (exercise: SessionTemplateExercise) => boolean
  /** How many dumbbells or handles share the exercise's weight. */
  itemCountOf: (exercise: SessionTemplateExercise) => number
  /** What the exercise's equipment is marked in. */
  weightUnitOf: (exercise: SessionTemplateExercise) => WeightUnit
  /**
   * The position counts in the list that exercises returns, so both must keep the same order.
   */
  updateExercise: (position: number, patch: Partial<SessionTemplateExercise>) => void
}

/** The numbers of a saved workout's exercises, to be entered on the pad or, on a desktop, in ordinary inputs. */
export function useTemplateTouchNumericFields({
  exercises,
  supportsWeightTarget,
  itemCountOf,
  weightUnitOf,
  updateExercise,
}: TemplateTouchOptions) {
  function hasField(exercise: SessionTemplateExercise, name: TouchFieldName): boolean {
    if (name === 'suggestedWeight') return supportsWeightTarget(exercise)
    // Minutes and seconds both belong to the goal of time. A strength exercise has no goals in the
    // table and so gets none of these three fields.
    return conditioningGoals[trackingModeForUnit(exercise)].includes(name === 'suggestedMeter' ? 'distance' : 'time')
  }

  // The drawn exercise supplies the id, the item count and the unit, which stay fixed for this
  // field object; its targets are looked up through the position.
  function fieldOf(name: TouchFieldName, position: number, drawn: TemplateDraftExercise): NumericField {
    const { read, patchFor, ...rules } = touchFieldRules[name]
    const isWeight = name === 'suggestedWeight'
    // For two dumbbells marked in pounds the factor is about 0.907, so 50 typed is stored as 45.36
    // kg and read back as 50. Other fields have a factor of 1.
    const itemCount = isWeight ? itemCountOf(drawn) : 1
    const unit = isWeight ? weightUnitOf(drawn) : null
    // What is stored are the kilograms of all dumbbells together, and what is typed is the weight of one.
    const storedForOne = itemCount * ((unit && unitValueToKg(1, unit)) ?? 1)
    // The exercise is asked for anew at each use: one key may follow another before the page is drawn.
    const value = computed({
      get: () => {
        const exercise = exercises()[position]
        const stored = exercise ? read(exercise) : null
        // Null and 0 pass through undivided, so an empty target does not turn into a number.
        return stored && stored / storedForOne
      },
      set: (entered) => {
        const exercise = exercises()[position]
        // An emptied field passes null on to the patch. If the exercise is gone by now, the entry
        // is dropped.
        if (exercise) updateExercise(position, patchFor(entered && entered * storedForOne, exercise))
      },
    })
    const steps = { step: 1, incrementLabel: '+1', decrementLabel: '-1' }
    const prefix = itemCount > 1 ? `${itemCount}×` : ''
    const weightSuffix = unit && { suffix: weightUnitLabel(unit) }
    // Later parts win: a rule's own placeholder replaces the question mark, and the weight's unit
    // comes last because only the exercise tells it.
    return { id: touchFieldId(drawn._key, name), value, placeholder: '?', prefix, ...steps, ...rules, ...weightSuffix }
  }

  const controller = useTouchNumericController({
    fields: computed(() =>
      exercises().flatMap((exercise, position) =>
        fieldNames.filter((name) => hasField(exercise, name)).map((name) => fieldOf(name, position, exercise)),
      ),
    ),
    enabled: true,
    autoFocusOnEnable: false,
    desktopKeyboard: true,
  })

  function displayFieldsForExercise(exerciseKey: string): TouchFields {
    const displays = controller.displayFieldMap.value
    // A field that the exercise does not have is left undefined under its name.
    return Object.fromEntries(fieldNames.map((name) => [name, displays[touchFieldId(exerciseKey, name)]]))
  }

  const padTitle = computed(() => {
    // Without an active field nothing matches, and the title is undefined. Only the end of the id
    // is compared, so the key in front may have any form.
    const name = fieldNames.find((field) => controller.activeField.value?.endsWith(`:${field}`))
    return name && translate(touchFieldLabels[name])
  })

  return { ...controller, displayFieldsForExercise, padTitle }
}
