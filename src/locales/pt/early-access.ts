import type { earlyAccess as english } from '../en/early-access'
import type { Translation } from '../message-types'

export const earlyAccess = {
  title: 'Seja uma das primeiras pessoas a testar',
  intro: 'Estamos procurando pessoas para testar o Tovrik antes do lançamento e contar o que acharam.',
  platform: 'Qual celular você usa?',
  email: 'Endereço de e-mail',
  purpose:
    'Ao se inscrever, você pede para receber e-mails sobre os testes do Tovrik. Você pode pedir para sair da lista quando quiser pelo endereço {privacyEmail}.',
  submit: 'Quero testar o Tovrik',
  pending: 'Inscrevendo você…',
  success: 'Você está na lista! Enviaremos um e-mail quando houver uma vaga de teste para você.',
  error: 'Sua inscrição não foi confirmada. Verifique sua conexão e tente novamente.',
  rateLimited: 'Muitas tentativas no momento. Tente novamente em uma hora.',
  platformRequired: 'Escolha iPhone ou Android primeiro.',
  noScript: 'Ative o JavaScript no navegador para se inscrever.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'Quero participar dos testes beta',
} as const satisfies Translation<typeof english>
