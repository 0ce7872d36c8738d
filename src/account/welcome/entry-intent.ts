import { onMounted, type Ref, ref, watch, watchEffect } from 'vue'
import { useRouter } from 'vue-router'
import { usePublicNavigation } from '@/shell/navigation/use-public-navigation'

/** What a visitor came for: a new account, or their own. */
export type WelcomeEntryIntent = 'start' | 'login'

function parseWelcomeEntryIntent(value: unknown): WelcomeEntryIntent | null {
  return value === 'start' || value === 'login' ? value : null
}

/** The intent of the address that opened the app. It leaves the address at once, and ends with the first sign-in. */
export function useWelcomeEntryIntent(credential: Readonly<Ref<string>>): Readonly<Ref<WelcomeEntryIntent | null>> {
  const intent = ref(parseWelcomeEntryIntent(useRouter().currentRoute.value.query.entry))
  const { consumeWelcomeEntryIntent } = usePublicNavigation()
  onMounted(() => watch(() => credential.value !== '', consumeWelcomeEntryIntent, { immediate: true }))
  watchEffect(() => {
    if (credential.value) intent.value = null
  })
  return intent
}
