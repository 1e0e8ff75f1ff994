/*
 * Builds the HTML text that explains a deposit.
 */
import { translateTemplate } from '@/regional/translation'

/**
 * All signs are replaced in a single pass, so the ampersand of a new entity is not escaped a
 * second time.
 */
const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' }

/** Escapes a product's text for use in HTML. */
const escapeHtml = (text: string | number) => String(text).replace(/[&<>]/g, (sign) => escapes[sign] ?? sign)

/**
 * The specific text needs both values; an empty material or a unit price of 0 leads to the general
 * one.
 */
export type Deposit = { material?: string | null; unitPrice?: string | number | null }

/** Explains an item's deposit, as HTML. */
export const depositDescription = ({ material, unitPrice }: Deposit): string =>
  material && unitPrice
    ? translateTemplate`This packaging is a <b>${escapeHtml(material)}</b> subject to packaging tax and an amount of ${escapeHtml(unitPrice)} has been added to each item. <b>Multi-pack products</b> will be taxed per item.`
    : translateTemplate`A deposit applies to this item. For multipacks, this will be charged per piece. The total amount of the deposit will be visible in the shopping cart.`
