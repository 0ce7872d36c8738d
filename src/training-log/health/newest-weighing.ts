import { roundedOwnWeight } from '@/domain/units/body-weight'
import { useTrainingLogStore } from '../training-log-store'
import type { MetricView } from './metric-view'

/** The profile's weight is the newest by its time, which a weighing that was just entered need not be. */
export function giveProfileNewestWeight({ latestForMetric }: Pick<MetricView, 'latestForMetric'>): void {
  const ownWeight = roundedOwnWeight(latestForMetric('bodyweight')?.value)
  if (ownWeight) useTrainingLogStore().applyLocalProfileOwnWeight(ownWeight)
}
