/** The status that a message of the payment page tells of; nothing when it cannot be read. */
export function statusOf(message: string): string | undefined {
  try {
    const { data } = JSON.parse(message) as { data?: { status?: unknown } | null }
    return data && typeof data === 'object' ? String(data.status) : undefined
  } catch {
    return undefined
  }
}
