import { useEffect, useEffectEvent } from 'react'
import { navigationRef } from './navigationService'

const currentPage = () => navigationRef.current?.getCurrentRoute()?.key

/** For what lies over all pages: runs when a link or a step back brings another one beneath it while it is open. */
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
