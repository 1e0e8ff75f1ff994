import { useEffect, useEffectEvent } from 'react'
import { navigationRef } from './navigationService'

const currentPage = () => navigationRef.current?.getCurrentRoute()?.key

/** For overlays that cover all pages: runs when a link or going back changes the page beneath an open overlay. */
export function useOnOtherPage(isOpen: boolean, onOtherPage: () => void): void {
  const run = useEffectEvent(onOtherPage)
  useEffect(() => {
    if (!isOpen) return undefined
    const page = currentPage()
    return navigationRef.current?.addListener('state', () => {
      if (currentPage() !== page) run()
    })
  }, [isOpen])
}
