import { group } from '@catalogue'
import { useRegionConfig } from '@/regional/regionConfig'
import { WebPayment } from './WebPayment'

function WrappedWebPayment() {
  const { sitePrefix } = useRegionConfig().regionConfig
  return <WebPayment properties={{ uri: `${sitePrefix}/checkout/payment` }} />
}

group('Composer|WebPayment').add('default', () => <WrappedWebPayment />)
