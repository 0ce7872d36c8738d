import { isLocalHost } from '@/services/api/local-host'

export const IS_DEVELOPMENT_HOST = isLocalHost(location.hostname)

const API_PATHS = new Set([
  '/fetch_catalog',
  '/sync_client',
  '/report_client_errors',
  '/fetch_drill',
  '/fetch_exercises',
  '/fetch_day',
  '/fetch_day_runtime_meta',
  '/fetch_drill_history',
  '/fetch_training_stats',
  '/fetch_body_metric_history',
  '/fetch_client_config',
  '/save_body_metric',
  '/update_body_metric',
  '/delete_body_metric',
  '/save_injury_from_pain',
  '/update_injury',
  '/delete_injury',
  '/add_day',
  '/update_day',
  '/delete_day',
  '/complete_day',
  '/reopen_day',
  '/add_exercise',
  '/update_exercise',
  '/remove_exercise',
  '/reorder_exercise_sets',
  '/add_drill',
  '/update_drills',
  '/set_favorite_drills',
  '/set_hidden_drills',
  '/set_drill_note',
  '/refresh_token',
  '/save_user_profile',
  '/reset_user_profile',
  '/save_muscle_mask_reference',
  '/create_program',
  '/update_program',
  '/update_program_deload',
  '/delete_program',
  '/restart_program',
  '/start_program_session',
  '/complete_program_session',
  '/create_session_template',
  '/update_session_template',
  '/start_session_template',
])

const REVALIDATED_MEDIA_PREFIXES = [
  '/exercise-alpha/',
  '/exercise-alpha-thumbs/',
  '/exercise-stills/',
  '/exercise-thumbs/',
]

function isApiRequest(url: URL): boolean {
  return API_PATHS.has(url.pathname)
}

/** A file of the app, as against a call to its backend or anything on another origin. */
export function isAppFile(url: URL): boolean {
  return url.origin === location.origin && !isApiRequest(url)
}

/** The build puts a hash of the content into each of these names, so such a file never changes. */
export function isNamedByContent(url: URL): boolean {
  return url.pathname.startsWith('/assets/')
}

export function isRevalidatedMedia(url: URL): boolean {
  return REVALIDATED_MEDIA_PREFIXES.some((prefix) => url.pathname.startsWith(prefix))
}

function isDevServerPingRequest(request: Request): boolean {
  return IS_DEVELOPMENT_HOST && request.headers.get('Accept') === 'text/x-vite-ping'
}

/** The landing's film and screenshots: who reads it has no diary yet, and who has one never sees it again. */
const isForVisitors = (url: URL) => url.pathname.startsWith('/welcome/')

/** The local identity service answers there, with pages and refusals of its own. */
const isOfIdentityService = (url: URL) => url.pathname.startsWith('/emulator/')

export function isLeftToBrowser(request: Request): boolean {
  const url = new URL(request.url)
  return (
    request.method !== 'GET' ||
    isForVisitors(url) ||
    isOfIdentityService(url) ||
    // The caches are shared by all who use this browser, so what one account may read never enters them.
    request.headers.has('Authorization') ||
    (request.cache === 'only-if-cached' && request.mode !== 'same-origin') ||
    isDevServerPingRequest(request) ||
    !isAppFile(url)
  )
}
