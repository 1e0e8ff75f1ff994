export type UpdateStatus =
  | 'checking for an update'
  | 'downloading the update'
  | 'installing the update'
  | 'sync in progress'
  | 'unknown error'
  | 'update installed'
  | 'up to date'

/** Describes one over-the-air update. */
export type UpdateMetadata = { label: string; description: string; appVersion: string }

export type Updates = {
  /** Returns the running update, or the one that waits for a restart. It is null for the store package's own bundle. */
  metadata(which: 'running' | 'pending'): Promise<UpdateMetadata | null>
  /** Checks once and downloads any new update, which runs after the next restart. Never rejects. */
  sync(deploymentKey: string | undefined, onStatus: (status: UpdateStatus) => void): Promise<void>
}
