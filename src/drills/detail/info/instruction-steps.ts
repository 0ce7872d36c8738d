import type { DrillRecord } from '@/domain/catalog/drill-record'

/** In the drill language when the drill has steps in it, else its own. */
export function instructionStepsOf(
  drill: Pick<DrillRecord, 'instructions' | 'translations'>,
  language: string,
): string[] {
  const translated = language === 'en' ? undefined : drill.translations?.[language]?.instructions
  const steps = translated?.length ? translated : (drill.instructions ?? [])
  return steps.map((step) => step.trim()).filter((step) => step !== '')
}
