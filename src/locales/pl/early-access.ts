import type { earlyAccess as english } from '../en/early-access'
import type { Translation } from '../message-types'

export const earlyAccess = {
  title: 'Wypróbuj przed innymi',
  intro: 'Szukamy pierwszych osób, które wypróbują Tovrik i podzielą się opinią.',
  platform: 'Jakiego telefonu używasz?',
  email: 'Adres e-mail',
  purpose:
    'Zapisując się, prosisz nas o wiadomości e-mail o testach Tovrik. Możesz się wypisać w każdej chwili, pisząc na adres {privacyEmail}.',
  submit: 'Chcę testować Tovrik',
  pending: 'Zapisywanie…',
  success: 'Jesteś na liście! Napiszemy do Ciebie, gdy będzie dla Ciebie wolne miejsce w testach.',
  error: 'Twoje zgłoszenie nie zostało potwierdzone. Sprawdź połączenie i spróbuj ponownie.',
  rateLimited: 'W tej chwili jest zbyt wiele prób. Spróbuj ponownie za godzinę.',
  platformRequired: 'Najpierw wybierz iPhone lub Android.',
  noScript: 'Aby się zapisać, włącz JavaScript w przeglądarce.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'Chcę testować wersję beta',
} as const satisfies Translation<typeof english>
