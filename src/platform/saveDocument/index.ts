import { File, Paths } from 'expo-file-system'

/** Writes a file among the app's own documents, over one of the same name, and gives its address. */
export async function saveDocument(name: string, content: Uint8Array): Promise<string> {
  const file = new File(Paths.document, name)
  file.create({ overwrite: true })
  file.write(content)
  return file.uri
}
