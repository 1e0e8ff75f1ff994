/** Returns the status in a message from the payment page, or undefined if the message cannot be read. */
export function statusOf(message: string): string | undefined {
  try {
    const { data } = JSON.parse(message) as { data?: { status?: unknown } | null }
    return data && typeof data === 'object' ? String(data.status) : undefined
  } catch {
    return undefined
  }
}
