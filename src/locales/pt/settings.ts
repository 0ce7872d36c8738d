import type { settings as english } from '../en/settings'
import type { Translation } from '../message-types'

export const settings = {
  deleteAccount: 'Excluir conta',
  logout: 'Sair',
  resetOnboarding: 'Redefinir introdução (dev)',
  appLanguage: 'Idioma do app',
  appLanguageCurrent: 'Idioma do app: {language}',
  exerciseLanguage: 'Idioma dos nomes dos exercícios',
  followAppLanguage: 'Igual ao do app',
  appearance: 'Aparência',
  themeSystem: 'Usar configuração do dispositivo',
  themeDark: 'Escuro',
  themeLight: 'Claro',
  saveError: 'Não foi possível salvar as alterações.',
  resetFirstTimeGuidance: 'Mostrar de novo as dicas iniciais',
  resetFirstTimeGuidanceBody:
    'Redefine neste dispositivo a explicação sobre pular o RIR e a ajuda do rascunho de treino. Seu perfil, seus equipamentos e seus dados de treino são mantidos.',
  resetFirstTimeGuidanceDone: 'Dicas redefinidas. Elas aparecerão de novo quando forem úteis.',
  resetFirstTimeGuidanceError: 'Não foi possível redefinir as dicas. Tente novamente.',
} as const satisfies Translation<typeof english>
