// Sets the stored theme before the first paint. The app's own theme module takes over with the same key and marks.
function storedPreference(): 'light' | 'dark' | 'system' {
  try {
    const stored = localStorage.getItem('tovrik-app-theme')
    return stored === 'light' || stored === 'system' ? stored : 'dark'
  } catch {
    return 'dark'
  }
}

const preference = storedPreference()
const systemTheme = matchMedia('(prefers-color-scheme: dark)').matches ? 'dark' : 'light'
const theme = preference === 'system' ? systemTheme : preference
const { classList, dataset } = document.documentElement

classList.add(theme)
dataset.theme = theme
dataset.themePreference = preference

export {}
