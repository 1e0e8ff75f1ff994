import { useEffect, useState } from 'react'
import { device } from '@/platform/device'
import { PassKitManager } from '@/platform/wallet'

/** Android always has a wallet. On iOS we have to check, because not every tablet can hold passes. */
export function useShowWalletButton(): { showWalletButton: boolean } {
  const [showWalletButton, setShowWalletButton] = useState(device.os === 'android')
  useEffect(() => {
    if (device.os === 'ios') PassKitManager.canUsePasses().then(setShowWalletButton, () => undefined)
  }, [])
  return { showWalletButton }
}
