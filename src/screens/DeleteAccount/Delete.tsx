/*
 * Loads the texts of the deletion page and passes them to `DeleteScreen`, while the overlay stands
 * in for it during loading or after a failure. Once the shopper has signed out, the app goes to
 * the account screen. `DeleteWithAuth` puts the same page behind the authentication check.
 */
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import {
  GetAccountDeleteLocaleDocument,
  useGetAccountDeleteLocaleQuery,
} from '@/backend/documents/GetAccountDeleteLocale.generated'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { navigate } from '@/navigation/service/navigationService'
import { AccountStackScreens } from '@/navigation/service/routes'
import { IsAuthenticated } from '@/smart-components/IsAuthenticated/IsAuthenticated'
import { DeleteScreen } from './components/DeleteScreen'

const handleSignoutSuccess = () => navigate(AccountStackScreens.ACCOUNT)

/** All texts come from the content service: without them nothing can be deleted. */
export function Delete() {
  const { data, loading, refetch } = useGetAccountDeleteLocaleQuery(
    askAgainIfNull(GetAccountDeleteLocaleDocument),
  )
  // A null at any level ends here as a failure with a retry. Once there are texts, a refetch hides
  // nothing.
  const texts = data?.locale?.account?.delete
  return (
    <OverlayStatus
      loading={!texts && loading}
      hasFailed={!texts}
      onRetry={refetch}
      errorTestId="delete-account-error"
      loaderTestId="delete-account-loader"
    >
      {texts && <DeleteScreen locale={texts} onSignout={handleSignoutSuccess} />}
    </OverlayStatus>
  )
}

export const DeleteWithAuth = () => (
  <IsAuthenticated>
    <Delete />
  </IsAuthenticated>
)
