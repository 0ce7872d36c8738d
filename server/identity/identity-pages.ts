import { minPasswordLength } from './password-rules'

const style = `
  :root { color-scheme: light dark; font: 1rem/1.5 system-ui, sans-serif }
  main { max-width: 22rem; margin: 12vh auto; padding: 0 1rem }
  label, input, button { display: block; box-sizing: border-box; width: 100%; font: inherit }
  input, button { min-height: 3rem; margin: 0.25rem 0 1rem; padding: 0 0.75rem }`

/** Only fixed texts go in here: nothing of a request is ever put into a page. */
function page(title: string, content: string): string {
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title} · Tovrik</title>
<style>${style}</style>
<main><h1>${title}</h1>${content}</main>
</html>`
}

export const emailVerifiedPage = page('Verified', '<p>Your e-mail address is verified. You can go back to Tovrik.</p>')

export const passwordChangedPage = page('Saved', '<p>Your password is changed. Sign in to Tovrik with the new one.</p>')

export const deadLinkPage = page(
  'This link no longer works',
  '<p>It has been used or has expired. Ask for a new one.</p>',
)

export const newPasswordPage = page(
  'Choose a password',
  `<form method="post">
    <p>It needs at least ${minPasswordLength} characters.</p>
    <label>New password
      <input name="newPassword" type="password" autocomplete="new-password" minlength="${minPasswordLength}" required autofocus>
    </label>
    <button>Save</button>
  </form>`,
)

/** In place of the one below, where anybody may come in through a proxy. */
export const closedSignInPage = page(
  'Continue with email',
  '<p>“Continue with Google” is closed on this server. Close this page, and continue with email.</p>',
)

/** In place of the provider's pop-up: asks for an address and answers the page that opened it. */
export const signInPopupPage = page(
  'Sign in',
  `<form>
    <p>This page stands in for Google on this computer. Any address will do, unless its account began with a password.</p>
    <label>E-mail <input name="email" type="email" autocomplete="email" required autofocus></label>
    <button>Sign in</button>
  </form>
  <script>
    document.forms[0].addEventListener('submit', (event) => {
      event.preventDefault()
      const query = new URLSearchParams(location.search)
      const answer = new URLSearchParams({ id_token: JSON.stringify({ email: event.target.email.value }) })
      const authEvent = {
        type: query.get('authType'),
        eventId: query.get('eventId'),
        urlResponse: location.origin + '/?' + answer,
      }
      opener.postMessage({ type: 'authEvent', authEvent }, location.origin)
      close()
    })
  </script>`,
)
