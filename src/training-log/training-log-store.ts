import { defineStore } from 'pinia'
import { toRefs } from 'vue'
import { createDayActions } from './days/day-actions'
import { createLogGetters } from './getters/log-getters'
import { createOwnDrillActions } from './own-drills/own-drill-actions'
import { createPreferenceActions } from './preferences/preference-actions'
import { createProfileActions } from './profile/profile-actions'
import { createQueueActions } from './queue-actions'
import { createReadActions } from './reads/read-actions'
import { createReplicaActions } from './replica-actions'
import { createRestActions } from './rest/rest-timer'
import { createSetActions } from './sets/set-actions'
import { createTrainingLogState, resetTrainingLogState } from './store/training-log-state'

/** The device's replica of the training log. Each group's behaviour stands in its own room. */
export const useTrainingLogStore = defineStore('trainingLog', () => {
  const state = createTrainingLogState()
  return {
    ...toRefs(state),
    ...createLogGetters(state),
    ...createReplicaActions(state),
    ...createReadActions(state),
    ...createQueueActions(state),
    ...createDayActions(state),
    ...createSetActions(state),
    ...createRestActions(state),
    ...createProfileActions(state),
    ...createPreferenceActions(state),
    ...createOwnDrillActions(state),
    /** For the functions that no start needs. They are no members, and are handed the state by whoever calls them. */
    sharedState: () => state,
    $reset: () => resetTrainingLogState(state),
  }
})
