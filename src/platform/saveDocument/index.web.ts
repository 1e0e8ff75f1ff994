/** A browser asks, or has settled, where downloads go: it gives the name alone. */
export async function saveDocument(name: string, content: Uint8Array<ArrayBuffer>): Promise<string> {
  const address = URL.createObjectURL(new Blob([content]))
  const link = Object.assign(document.createElement('a'), { href: address, download: name })
  link.click()
  setTimeout(() => URL.revokeObjectURL(address), 60_000)
  return name
}
