/** Both values are in degrees. */
export type Position = { latitude: number; longitude: number }

/** Returns the device's position, or rejects when it cannot be found. Request the permission first. */
export type GetPosition = () => Promise<Position>
