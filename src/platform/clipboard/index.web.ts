/**
 * Copies with the legacy `execCommand`. That can report success when nothing was copied, so the event is checked too.
 */
function copyByCommand(text: string): boolean {
  let isCopied = false
  const copy = (event: ClipboardEvent) => {
    event.preventDefault()
    event.clipboardData?.setData('text/plain', text)
    isCopied = true
  }
  document.addEventListener('copy', copy, { once: true })
  const isDone = document.execCommand('copy')
  document.removeEventListener('copy', copy)
  return isDone && isCopied
}

/** Rejects when the browser refuses. Without https only the legacy command is available. */
export async function writeClipboard(text: string): Promise<void> {
  const clipboard = navigator.clipboard as Clipboard | undefined
  const isWritten = await clipboard?.writeText(text).then(
    () => true,
    () => false,
  )
  if (!isWritten && !copyByCommand(text)) throw new Error('The browser refused to copy')
}
