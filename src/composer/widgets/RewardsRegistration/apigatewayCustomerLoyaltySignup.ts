import { apigateway, type GatewayOptions } from '@/backend/gateway'

type LoyaltySignup = { loyaltySignup?: { success?: boolean; message?: string } }

/** Whom it signs up, the gateway knows from the request's credentials. */
export const apigatewayCustomerLoyaltySignup = (body: unknown, options: GatewayOptions) =>
  apigateway<LoyaltySignup>('/customer/loyalty-signup', body, options)
