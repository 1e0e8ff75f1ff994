export type UpdateStatus =
  | 'checking for an update'
  | 'downloading the update'
  | 'installing the update'
  | 'sync in progress'
  | 'unknown error'
  | 'update installed'
  | 'up to date'

/** What is known of one script that came over the air. */
export type UpdateMetadata = { label: string; description: string; appVersion: string }

export type Updates = {
  /** The running script, or the one that waits for the next restart; nothing for the script of the store package. */
  metadata(which: 'running' | 'pending'): Promise<UpdateMetadata | null>
  /** Checks once and fetches what is new; it starts with the next restart. Never rejects. */
  sync(deploymentKey: string | undefined, onStatus: (status: UpdateStatus) => void): Promise<void>
}
