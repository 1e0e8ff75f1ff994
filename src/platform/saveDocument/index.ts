import { File, Paths } from 'expo-file-system'

/** Writes a file to the app's documents folder, overwriting one of the same name, and returns its URI. */
export async function saveDocument(name: string, content: Uint8Array): Promise<string> {
  const file = new File(Paths.document, name)
  file.create({ overwrite: true })
  await file.write(content)
  return file.uri
}
