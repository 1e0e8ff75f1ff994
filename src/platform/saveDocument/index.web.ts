/** The browser decides where a download goes, so this returns only the file's name. */
export async function saveDocument(name: string, content: Uint8Array<ArrayBuffer>): Promise<string> {
  const address = URL.createObjectURL(new Blob([content]))
  const link = Object.assign(document.createElement('a'), { href: address, download: name })
  link.click()
  setTimeout(() => URL.revokeObjectURL(address), 60_000)
  return name
}
