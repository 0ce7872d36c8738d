import { computed } from 'vue'
import { useLanguageStore } from '@/services/language/language-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { type GuideLook, guideGroupEntries } from './guide-groups'

export type GuideMaterial = ReturnType<typeof useGuideMaterial>

/** What the guide and its finder share, worked out once for each catalogue and language. */
export function useGuideMaterial() {
  const languages = useLanguageStore()
  const log = useTrainingLogStore()
  // Apart, so that no other change of the profile rebuilds the finder's questions.
  const bodyVariant = computed(() => log.userProfile?.bodyVariant)
  return {
    entries: computed(guideGroupEntries),
    look: computed<GuideLook>(() => ({
      language: languages.language,
      drillLanguage: languages.drillLanguage,
      bodyVariant: bodyVariant.value,
    })),
  }
}
