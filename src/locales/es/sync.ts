import type { sync as english } from '../en/sync'
import type { Translation } from '../message-types'

export const sync = {
  dayUpdatedLocally:
    'El entrenamiento está actualizado en este dispositivo. La app lo intentará de nuevo cuando la conexión sea estable.',
  retryingSave: 'Guardando de nuevo...',
  retryingInSeconds: 'Nuevo intento en {seconds} s',
  saveSetFailed: 'No se pudo guardar la serie. El cambio sigue en este dispositivo.',
  saveChangeFailed: 'No se pudo guardar el cambio. Sigue en este dispositivo.',
  dayCompletedLocally: 'El entrenamiento está marcado como completado en este dispositivo.',
  offlineMode: 'Sin conexión',
  changesWaiting: 'Cambios pendientes de sincronizar',
  updatingLocalData: 'Actualizando datos',
  dataUpToDate: 'Tus datos están al día',
  localDataUpdateFailed: 'No se pudieron actualizar tus datos.',
  serverUnreachable: 'No se puede conectar con el servidor. Tus cambios siguen en este dispositivo.',
  pendingChangesBlocked:
    '{count} cambio no se pudo sincronizar. Puede que los datos y las sugerencias no estén al día. | {count} cambios no se pudieron sincronizar. Puede que los datos y las sugerencias no estén al día.',
  syncFailed: 'No se pudo sincronizar',
  retryNow: 'Reintentar',
  syncingWorkout: 'Sincronizando el entrenamiento',
  workoutUpToDate: 'El entrenamiento está al día',
  workoutSyncedSuggestionPending: 'Datos sincronizados, actualizando sugerencias',
  pullToRefresh: 'Desliza hacia abajo para actualizar',
  releaseToRefresh: 'Suelta para actualizar',
  offlineCachedData: 'Sin conexión, con datos guardados',
  accountSwitchBlocked:
    'Antes de cambiar de cuenta, inicia sesión en la anterior y sincroniza los cambios locales, o descártalos.',
  formerAccountDeleted:
    'La cuenta anterior se ha eliminado, así que sus últimos cambios ya no se pueden guardar. Descártalos para iniciar sesión.',
  discardLocalChanges: 'Descartar',
  unreadableChanges:
    'No se pudieron leer algunos cambios que aún no se habían sincronizado. Revisa tus últimos registros.',
  unstoredChanges:
    'Este dispositivo no pudo guardar tus últimos cambios. Si la app se cierra antes de sincronizarlos, se perderán.',
  preparingOffline:
    'Guardando para usar sin conexión · falta {count} entrenamiento | Guardando para usar sin conexión · faltan {count} entrenamientos',
  offlineIncomplete: 'Sin conexión · Falta por descargar parte del historial',
  offlineSmart: 'Sin conexión · El registro y las sugerencias funcionan en este dispositivo',
  offlinePreparationFailed: 'Descarga interrumpida. Los datos guardados siguen disponibles. Inténtalo de nuevo.',
} as const satisfies Translation<typeof english>
