import { captureClientError } from '@/services/errors/capture-client-error'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'

/** Gives a function that goes to the page which asked for a location; it answers false when no page waits. */
export function useLocationReturn() {
  const navigation = useTrainingNavigation()
  return (errorSource: string, locationId?: string): boolean => {
    const move = navigation.replaceRouteToEquipmentReturn(locationId)
    move?.catch((error: unknown) => captureClientError(error, { source: errorSource, severity: 'warning' }))
    return move !== null
  }
}
