/** In degrees. */
export type Position = { latitude: number; longitude: number }

/** Where the device is now. Rejects when that cannot be told; ask for the permission first. */
export type GetPosition = () => Promise<Position>
