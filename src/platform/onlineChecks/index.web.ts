/** In the browser the experiments library does not ask whether the device is online. */
export const stopOnlineChecks = (): void => undefined
