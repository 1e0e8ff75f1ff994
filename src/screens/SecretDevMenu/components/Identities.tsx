/*
 * Lists the app version and the ids of the device, user and basket, most of them as rows that copy
 * their value when pressed. The values come from hooks, the manifest and the device, and only the
 * Braze id has to be awaited. A row without a value is left out, so the list grows as ids become
 * known.
 */
import { useEffect, useState } from 'react'
import { getBrazeInstallTrackingId } from '@/analytics/identities'
import { useBasketState } from '@/basket/basketState'
import { CopyToClipboard } from '@/components/CopyToClipboard/CopyToClipboard'
import { Text } from '@/components/Text/Text'
import manifest from '@/platform/manifest.json'
import { FontStyle } from '@/theme/typeScale'
import { useAuthentication } from '@/utils/authentication'
import { getUniqueId } from '@/utils/device'
import { Section } from './Section'

type CopyRowProps = {
  label: string
  /**
   * Null, undefined and an empty string all hide the row.
   */
  value: string | null | undefined
  /** The value's name in the "copied" message. */
  name: string
  testId: string
}

/**
 * The double negation turns an empty string into false, which renders nothing. The bare string
 * would itself become a child outside a Text.
 */
const CopyRow = ({ label, value, name, testId }: CopyRowProps) =>
  !!value && (
    <Section>
      <CopyToClipboard text={value} copiedText={`${name} copied to the clipboard`}>
        <Text textTestId={testId} fontStyle={FontStyle.MEDIUM}>
          {`${label}: ${value}`}
        </Text>
      </CopyToClipboard>
    </Section>
  )

/** Fetches the id once. It stays null if it is unavailable. */
function useBrazeId() {
  const [id, setId] = useState<string | null>(null)
  // `void` keeps the promise from being returned to React, which expects a cleanup function or
  // nothing. A failed lookup is swallowed, so the row simply stays hidden.
  useEffect(() => void getBrazeInstallTrackingId().then(setId, () => undefined), [])
  return id
}

/** Shows the ids that testers quote in their reports. A press copies one. */
export function Identities() {
  const { user } = useAuthentication()
  const brazeId = useBrazeId()
  const { basketId } = useBasketState()
  return (
    <>
      <Section>
        <Text textTestId="secret-dev-menu-version-ident" fontStyle={FontStyle.MEDIUM}>
          {`App version: ${manifest.version}`}
        </Text>
      </Section>
      <CopyRow
        label="Your braze device ID"
        value={brazeId}
        name="Braze device ID"
        testId="secret-dev-menu-version-ident"
      />
      <CopyRow
        label="Your Device ID"
        value={getUniqueId()}
        name="Device ID"
        testId="secret-dev-menu-version-ident"
      />
      <CopyRow label="Your user ID" value={user?.id} name="User ID" testId="secret-dev-menu-user-id" />
      <CopyRow label="Your basket ID" value={basketId} name="Basket ID" testId="secret-dev-menu-bid" />
      <Section>
        <Text textTestId="secret-dev-menu-search" fontStyle={FontStyle.MEDIUM}>
          Search version: plp-mobile
        </Text>
      </Section>
    </>
  )
}
