import { dayCalls } from './days/day-calls'
import { dayReads } from './reads/day-reads'
import { fetchDrillHistory } from './reads/drill-history'
import { fetchTrainingStats } from './reads/training-stats'
import { setCalls } from './sets/set-calls'

export const trainingCalls = [...dayCalls, ...setCalls, ...dayReads, fetchDrillHistory, fetchTrainingStats]
