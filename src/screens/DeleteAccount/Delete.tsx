import { useGetAccountDeleteLocaleQuery } from '@/backend/documents/GetAccountDeleteLocale.generated'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
import { navigate } from '@/navigation/service/navigationService'
import { AccountStackScreens } from '@/navigation/service/routes'
import { IsAuthenticated } from '@/smart-components/IsAuthenticated/IsAuthenticated'
import { DeleteScreen } from './components/DeleteScreen'

const handleSignoutSuccess = () => navigate(AccountStackScreens.ACCOUNT)

/** All texts come from the content service: without them nothing can be deleted. */
export function Delete() {
  const { data, loading, refetch } = useGetAccountDeleteLocaleQuery()
  const texts = data?.locale?.account?.delete
  return (
    <OverlayError
      showError={!texts && !loading}
      overlayErrorTestId="delete-account-error"
      onPressCta={() => void refetch()}
    >
      <OverlayLoader loading={!texts && loading} overlayLoaderTestId="delete-account-loader">
        {texts && <DeleteScreen locale={texts} onSignout={handleSignoutSuccess} />}
      </OverlayLoader>
    </OverlayError>
  )
}

export const DeleteWithAuth = () => (
  <IsAuthenticated>
    <Delete />
  </IsAuthenticated>
)
