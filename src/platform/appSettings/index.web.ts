import { record } from '../recorder'

/** No page may open the browser's settings. */
export const openAppSettings = (): void => record('system', 'openAppSettings')
