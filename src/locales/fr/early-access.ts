import type { earlyAccess as english } from '../en/early-access'
import type { Translation } from '../message-types'

export const earlyAccess = {
  title: 'Essayez-le avant tout le monde',
  intro: 'Nous cherchons des personnes pour essayer Tovrik en avant-première et nous dire ce qu’elles en pensent.',
  platform: 'Quel téléphone utilisez-vous ?',
  email: 'Adresse e-mail',
  purpose:
    'En vous inscrivant, vous nous demandez de vous écrire par e-mail au sujet des tests de Tovrik. Vous pouvez quitter la liste à tout moment en écrivant à {privacyEmail}.',
  submit: 'Je veux tester Tovrik',
  pending: 'Inscription en cours…',
  success: 'Vous êtes sur la liste ! Nous vous écrirons dès qu’une place se libère pour vous.',
  error: 'Votre inscription n’a pas été confirmée. Vérifiez votre accès à Internet et réessayez.',
  rateLimited: 'Trop de tentatives pour le moment. Réessayez dans une heure.',
  platformRequired: 'Choisissez d’abord iPhone ou Android.',
  noScript: 'Activez JavaScript dans votre navigateur pour vous inscrire.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'Je veux participer à la bêta',
} as const satisfies Translation<typeof english>
