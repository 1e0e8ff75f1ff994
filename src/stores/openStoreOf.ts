import { Keyboard } from 'react-native'
import { push } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { getStoreInfoParamsFromCollectionOption, type StoreDetails } from './storeInformation'

/** Opens the store of a collection option above all other screens. */
export function openStoreOf(
  { storeDetails }: { storeDetails?: StoreDetails | null },
  isModal?: boolean,
): void {
  Keyboard.dismiss()
  if (!storeDetails) return
  const params = getStoreInfoParamsFromCollectionOption({ storeDetails })
  push(MainStackScreens.STORE_INFORMATION, { ...params, isModal })
}
