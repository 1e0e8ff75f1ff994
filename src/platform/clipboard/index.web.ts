/** As browsers did it before there was a clipboard to write to. They answer, too, when nothing was copied. */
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

/** Rejects when the browser refuses. On addresses without https there is only the old way. */
export async function writeClipboard(text: string): Promise<void> {
  const clipboard = navigator.clipboard as Clipboard | undefined
  const isWritten = await clipboard?.writeText(text).then(
    () => true,
    () => false,
  )
  if (!isWritten && !copyByCommand(text)) throw new Error('The browser refused to copy')
}
