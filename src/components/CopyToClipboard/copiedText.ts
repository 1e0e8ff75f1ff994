import { translateTemplate } from '@/regional/translation'

/** The message shown after a promotion's code has been copied. */
export const copiedText = (code = ''): string => translateTemplate`Code: ${code}, copied to clipboard!`
