import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { ScrollView, StyleSheet } from 'react-native'
import { useDeleteAccountMutation } from '@/backend/documents/deleteAccount.generated'
import type { GetAccountDeleteLocaleQuery } from '@/backend/documents/GetAccountDeleteLocale.generated'
import { useAlert } from '@/components/Alert/AlertContext'
import { Button } from '@/components/Button/Button'
import { Screen } from '@/components/Screen/Screen'
import { SheetContainer } from '@/components/SheetContainer/SheetContainer'
import { Text } from '@/components/Text/Text'
import { systemAlert } from '@/platform/systemAlert'
import { translateTemplate } from '@/regional/translation'
import { SignOutButton } from '@/smart-components/SignOutButton/SignOutButton'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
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

/** Deletes the account after confirmation, and then offers only to sign out. */
export function DeleteScreen({ locale, onSignout }: DeleteScreenProps) {
  const { description, cta, confirmPrompt, successPrompt, failPrompt } = locale
  const { alert, closeAlert } = useAlert()
  const wasDeletedAnyway = useLostDeletion()
  const [deleteAccount, { loading }] = useDeleteAccountMutation()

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

  const fail = (reason?: string) => {
    const title = failPrompt?.title ?? translateTemplate`Something went wrong`
    systemAlert(title, reason ?? failPrompt?.description ?? undefined)
    closeAlert()
  }

  const handleDelete = () =>
    deleteAccount().then(
      ({ data }) => (data?.deleteAccount?.ochId ? handleLogout() : fail()),
      async (failure: unknown) =>
        (await wasDeletedAnyway(failure)) ? handleLogout() : fail(reasonOf(failure)),
    )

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
          showLoader={loading}
          onPress={confirm}
        />
      </SheetContainer>
    </Screen>
  )
}
