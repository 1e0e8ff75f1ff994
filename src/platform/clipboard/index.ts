import { setStringAsync } from 'expo-clipboard'

/** Rejects when the system refuses. */
export async function writeClipboard(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('The clipboard refused the text')
}
