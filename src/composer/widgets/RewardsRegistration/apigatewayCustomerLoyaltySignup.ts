/*
 * Ties the loyalty sign-up endpoint to the type of its response, as a plain call and as a hook.
 * Both use the same service and path, and pass the body and options on unchanged.
 */
import { apigateway, type GatewayOptions } from '@/backend/gateway'
import { useApigateway } from '@/backend/useApiGateway'

/**
 * The fields are optional, so a caller can tell an explicit `success: false` from an answer that
 * says nothing about the outcome.
 */
type LoyaltySignup = { loyaltySignup?: { success?: boolean; message?: string } }

const SERVICE = 'default'
const PATH = '/customer/loyalty-signup'

/** The gateway identifies the shopper by the request's credentials. */
export const apigatewayCustomerLoyaltySignup = (body: unknown, options?: GatewayOptions) =>
  apigateway<LoyaltySignup>(SERVICE, PATH, body, options)

export const useApigatewayCustomerLoyaltySignup = (body: unknown, options?: GatewayOptions) =>
  useApigateway<LoyaltySignup>(SERVICE, PATH, body, options)
