import type { settings as english } from '../en/settings'
import type { Translation } from '../message-types'

export const settings = {
  deleteAccount: 'Eliminar cuenta',
  logout: 'Cerrar sesión',
  resetOnboarding: 'Restablecer la configuración inicial (dev)',
  appLanguage: 'Idioma de la app',
  appLanguageCurrent: 'Idioma de la app: {language}',
  exerciseLanguage: 'Idioma de los ejercicios',
  followAppLanguage: 'El mismo que la app',
  appearance: 'Aspecto',
  themeSystem: 'Como el dispositivo',
  themeDark: 'Oscuro',
  themeLight: 'Claro',
  saveError: 'No se pudieron guardar los cambios.',
  resetFirstTimeGuidance: 'Volver a mostrar las ayudas iniciales',
  resetFirstTimeGuidanceBody:
    'Vuelve a mostrar en este dispositivo la explicación sobre omitir el RIR y la ayuda para preparar un entrenamiento. Tu perfil, tu equipamiento y tus datos de entrenamiento se conservan.',
  resetFirstTimeGuidanceDone: 'Hecho. Las ayudas volverán a aparecer cuando vengan al caso.',
  resetFirstTimeGuidanceError: 'No se pudieron restablecer las ayudas. Inténtalo de nuevo.',
} as const satisfies Translation<typeof english>
