export type Permission = 'location' | 'notifications' | 'camera' | 'tracking'

/**
 * DENIED means not granted yet, but the system would still prompt. BLOCKED means that it no longer prompts, and only
 * its settings can help. LIMITED means granted in part, for example for notifications that arrive quietly.
 */
export type PermissionStatus = 'GRANTED' | 'LIMITED' | 'DENIED' | 'BLOCKED' | 'UNAVAILABLE'

export type Permissions = {
  check(permission: Permission): Promise<PermissionStatus>
  /** Shows the system's prompt if it still offers one, and returns the resulting status. */
  request(permission: Permission): Promise<PermissionStatus>
}
