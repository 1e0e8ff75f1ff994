import { translateTemplate } from '@/regional/translation'

/** Told once a promotion's code has been copied. */
export const copiedText = (code = ''): string => translateTemplate`Code: ${code}, copied to clipboard!`
