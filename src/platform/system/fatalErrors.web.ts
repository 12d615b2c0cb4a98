/** Offers to start again after an error that has taken the whole app off the page. */
export function restartAfterFatalErrors(title: string, message: string, onCrash: () => void) {
  window.addEventListener('error', () => {
    setTimeout(() => {
      if (document.getElementById('root')?.hasChildNodes()) return
      onCrash()
      window.alert(`${title}\n${message}`)
      window.location.reload()
    })
  })
}
