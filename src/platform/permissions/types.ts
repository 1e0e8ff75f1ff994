export type Permission = 'location' | 'notifications' | 'camera' | 'tracking'

/**
 * DENIED: not given yet, but the system would still ask for it. BLOCKED: it asks no more, only its settings help.
 * LIMITED: given in part, notifications that arrive quietly for example.
 */
export type PermissionStatus = 'GRANTED' | 'LIMITED' | 'DENIED' | 'BLOCKED' | 'UNAVAILABLE'

export type Permissions = {
  check(permission: Permission): Promise<PermissionStatus>
  /** Lets the system ask, if it still does, and gives what holds afterwards. */
  request(permission: Permission): Promise<PermissionStatus>
}
