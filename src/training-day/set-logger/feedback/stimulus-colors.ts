import {
  hexToRgba,
  scoreRampColor,
  stimulusRampEndColor,
  stimulusRampExponent,
  stimulusRampStartColor,
} from '@/domain/sets/scores/score-ramp'

export const stimulusTrackColor = hexToRgba(stimulusRampStartColor, 0.14)

export function stimulusFillColor(percentage: number): string {
  return scoreRampColor(percentage, stimulusRampStartColor, stimulusRampEndColor, stimulusRampExponent)
}
