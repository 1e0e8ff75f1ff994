import { record } from '../recorder'

/** A web page cannot open the browser's settings, so the call is only recorded. */
export const openAppSettings = (): void => record('system', 'openAppSettings')
