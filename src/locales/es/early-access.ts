import type { earlyAccess as english } from '../en/early-access'
import type { Translation } from '../message-types'

export const earlyAccess = {
  title: 'Pruébalo antes que nadie',
  intro: 'Buscamos personas que quieran probar Tovrik y contarnos qué les parece.',
  platform: '¿Qué teléfono usas?',
  email: 'Correo electrónico',
  purpose:
    'Al inscribirte, nos pides que te escribamos sobre las pruebas de Tovrik. Puedes salir de la lista en cualquier momento escribiendo a {privacyEmail}.',
  submit: 'Quiero probar Tovrik',
  pending: 'Enviando tu inscripción…',
  success: '¡Ya estás en la lista! Te escribiremos cuando haya un lugar para ti en las pruebas.',
  error: 'No se pudo confirmar tu inscripción. Revisa tu conexión e inténtalo de nuevo.',
  rateLimited: 'Hay demasiados intentos en este momento. Inténtalo de nuevo dentro de una hora.',
  platformRequired: 'Elige primero iPhone o Android.',
  noScript: 'Activa JavaScript en tu navegador para inscribirte.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'Quiero participar en la beta',
} as const satisfies Translation<typeof english>
