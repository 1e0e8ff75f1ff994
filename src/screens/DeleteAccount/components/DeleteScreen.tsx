/*
 * Shows the deletion page and leads the shopper from the confirmation to the outcome. The page's
 * button opens an alert, whose button runs `handleDelete`; this sends the deletion and, if it is
 * not confirmed, asks `useLostDeletion` what became of the account. A deleted account leads to an
 * alert with a sign-out button, anything else to a system alert. All of this shares one alert
 * context, so each path has to close or replace the confirmation.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { ScrollView, StyleSheet } from 'react-native'
import { DeleteAccountDocument } from '@/backend/documents/deleteAccount.generated'
import type { GetAccountDeleteLocaleQuery } from '@/backend/documents/GetAccountDeleteLocale.generated'
import { NoRecord } from '@/backend/failures'
import { sendWrite } from '@/backend/sendWrite'
import { useAlert } from '@/components/Alert/AlertContext'
import { Button } from '@/components/Button/Button'
import { AsyncStatus, useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { Screen } from '@/components/Screen/Screen'
import { SheetContainer } from '@/components/SheetContainer/SheetContainer'
import { Text } from '@/components/Text/Text'
import { systemAlert } from '@/platform/systemAlert'
import { translateTemplate } from '@/regional/translation'
import { SignOutButton } from '@/smart-components/SignOutButton/SignOutButton'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { useAuthentication } from '@/utils/authentication'
import { getUserData } from '@/utils/storedUser'
import { useLostDeletion } from '../useLostDeletion'
import { ConfirmDeletionButton } from './ConfirmDeletionButton'

type Account = NonNullable<NonNullable<GetAccountDeleteLocaleQuery['locale']>['account']>
type DeleteTexts = NonNullable<Account['delete']>

type DeleteScreenProps = { locale: DeleteTexts; onSignout(): void }

const styles = StyleSheet.create({
  page: { ...formColumn, paddingHorizontal: SPACING_OUTSIDE, paddingVertical: Spacing.M },
})

/** The backend's error messages are meant for the shopper; network errors are not. */
const reasonOf = (failure: unknown) => (CombinedGraphQLErrors.is(failure) ? failure.message : undefined)

/** Rejects unless the response confirms the deletion with the account's id. */
async function sendDeletion() {
  // The deletion has no variables: the backend takes the account from the session.
  const { record } = await sendWrite(DeleteAccountDocument, {})
  if (!record.ochId) throw new NoRecord()
}

/** Deletes the account after confirmation, and then offers only to sign out. */
export function DeleteScreen({ locale, onSignout }: DeleteScreenProps) {
  const { description, cta, confirmPrompt, successPrompt, failPrompt } = locale
  const { alert, closeAlert } = useAlert()
  const { user } = useAuthentication()
  const findAccount = useLostDeletion()

  // `leave` runs only after a successful sign-out. If that fails, the alert stays, and the shopper
  // can press the button again.
  const handleLogout = () => {
    const leave = () => {
      closeAlert()
      onSignout()
    }
    alert(
      successPrompt?.title ?? '',
      successPrompt?.description ?? '',
      'logout-prompt-alert',
      <SignOutButton onSignOut={leave} />,
    )
  }

  // `isKept` is true only if the account is known to exist. For an unknown outcome the prompt's
  // texts are left out, as they would claim too much.
  const fail = (failure: unknown, isKept: boolean) => {
    const unclear = translateTemplate`Something went wrong`
    // The content's texts say that the account still exists.
    const { title, description } = (isKept && failPrompt) || {}
    // The backend's own message comes first, then the prompt's description. The last `undefined`
    // replaces a null from the content service.
    systemAlert(title ?? unclear, reasonOf(failure) ?? description ?? undefined)
    closeAlert()
  }

  const [handleDelete, { status }] = useAsyncStatus(async () => {
    // Turns a rejection into a value, so that one path handles both outcomes. A confirmed deletion
    // gives undefined and skips the look-up.
    const failure = await sendDeletion().catch((reason: unknown) => reason)
    const account = failure ? await findAccount(failure) : 'deleted'
    // Somebody else may have signed in during a long wait.
    const current = getUserData()
    // Without a stored user the function must go on, because that is the normal state after a lost
    // deletion. Only a different id stops it.
    if (current && current.id !== user?.id) return
    if (account === 'deleted') handleLogout()
    else fail(failure, account === 'kept')
  })

  // The label uses `||`, so an empty text gets the fallback as well as null; a danger button
  // without a label would be unclear.
  const confirm = () =>
    alert(
      confirmPrompt?.title ?? '',
      confirmPrompt?.description ?? '',
      'delete-account-prompt-alert',
      <ConfirmDeletionButton
        label={confirmPrompt?.cta || translateTemplate`Delete`}
        onConfirm={handleDelete}
      />,
      { cancelable: true, type: 'danger' },
    )

  return (
    <Screen analyticsName="Delete account" screenTestId="delete-account">
      <ScrollView contentContainerStyle={styles.page}>
        <Text textTestId="delete-account-summary-title">{description}</Text>
      </ScrollView>
      <SheetContainer boxShadow>
        <Button
          type="danger"
          touchableTestId="delete-account-button"
          text={cta || translateTemplate`Delete`}
          // The alert can be dismissed while the deletion goes on, so this button shows the progress too.
          showLoader={status === AsyncStatus.LOADING}
          onPress={confirm}
        />
      </SheetContainer>
    </Screen>
  )
}
