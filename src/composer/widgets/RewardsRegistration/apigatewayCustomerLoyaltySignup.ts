import { apigateway, type GatewayOptions } from '@/backend/gateway'
import { useApigateway } from '@/backend/useApiGateway'

type LoyaltySignup = { loyaltySignup?: { success?: boolean; message?: string } }

const SERVICE = 'default'
const PATH = '/customer/loyalty-signup'

/** The gateway knows from the request's credentials whom it signs up. */
export const apigatewayCustomerLoyaltySignup = (body: unknown, options?: GatewayOptions) =>
  apigateway<LoyaltySignup>(SERVICE, PATH, body, options)

export const useApigatewayCustomerLoyaltySignup = (body: unknown, options?: GatewayOptions) =>
  useApigateway<LoyaltySignup>(SERVICE, PATH, body, options)
