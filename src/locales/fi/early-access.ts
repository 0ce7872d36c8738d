import type { earlyAccess as english } from '../en/early-access'
import type { Translation } from '../message-types'

export const earlyAccess = {
  title: 'Ole ensimmäisten joukossa',
  intro: 'Etsimme varhaisia testaajia, jotka kokeilevat Tovrikia ja kertovat mielipiteensä.',
  platform: 'Mikä puhelin sinulla on?',
  email: 'Sähköpostiosoite',
  purpose:
    'Ilmoittautumalla pyydät meitä lähettämään sinulle sähköpostia Tovrikin testaamisesta. Voit poistua listalta milloin tahansa kirjoittamalla osoitteeseen {privacyEmail}.',
  submit: 'Haluan testata Tovrikia',
  pending: 'Ilmoittaudutaan…',
  success: 'Olet listalla! Lähetämme sinulle sähköpostia, kun testipaikka vapautuu.',
  error: 'Ilmoittautumistasi ei voitu vahvistaa. Tarkista yhteys ja yritä uudelleen.',
  rateLimited: 'Liian monta yritystä juuri nyt. Yritä uudelleen tunnin kuluttua.',
  platformRequired: 'Valitse ensin iPhone tai Android.',
  noScript: 'Ota JavaScript käyttöön selaimessasi, niin voit ilmoittautua.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'Haluan betatestaajaksi',
} as const satisfies Translation<typeof english>
