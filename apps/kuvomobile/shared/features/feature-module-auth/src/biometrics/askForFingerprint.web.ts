import { elevation, fontFamily, palette, surface } from '@kuvo/ui-theme'
import { getI18n } from 'react-i18next'

/**
 * A browser has no fingerprint sensor that the app could use: this dialog stands in for the phone's own prompt, so that
 * these roads can be walked during development. Escape cancels.
 */
export function askForFingerprint() {
  const t = (key: string) => getI18n().t(`biometric-prompt.${key}`, { ns: 'feature-module-auth' })
  const dialog = document.createElement('dialog')
  const title = document.createElement('h2')
  title.id = 'fingerprint-title'
  title.textContent = t('title')
  dialog.setAttribute('aria-labelledby', title.id)
  dialog.append(title, button(t('accept'), 'accept', true), button(t('cancel'), 'cancel'))
  Object.assign(dialog.style, {
    border: 'none',
    borderRadius: '24px',
    padding: '24px',
    width: '300px',
    background: surface.canvas,
    boxShadow: elevation.floating,
    fontFamily: fontFamily.outfit,
  })
  Object.assign(title.style, { margin: '0 0 24px', fontSize: '22px', fontWeight: '600', color: palette.neutral[900] })

  document.body.append(dialog)
  dialog.showModal()
  return new Promise<void>((resolve, reject) => {
    dialog.addEventListener('close', () => {
      dialog.remove()
      if (dialog.returnValue === 'accept') resolve()
      else reject(new Error('The user canceled the authentication'))
    })
  })

  function button(label: string, value: string, isMain = false) {
    const element = document.createElement('button')
    element.type = 'button'
    element.textContent = label
    element.addEventListener('click', () => dialog.close(value))
    Object.assign(element.style, {
      display: 'block',
      width: '100%',
      height: '48px',
      marginTop: '8px',
      border: 'none',
      borderRadius: '16px',
      cursor: 'pointer',
      font: `600 16px ${fontFamily.outfit}`,
      color: isMain ? palette.neutral[50] : palette.brand[700],
      background: isMain ? palette.brand[700] : 'transparent',
    })
    return element
  }
}
