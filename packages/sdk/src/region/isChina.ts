export const isChina = (abbr?: string) => abbr === 'CN';
export const isTaiWan = (abbr?: string) => abbr === 'TW';
/** `code` is a dial code without plus. */
export const isTaiWanCode = (code?: string) => code === '886';
