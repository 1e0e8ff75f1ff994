import { FontFamily } from '../fonts'
import { plainFont } from '../fonts/plainFont'

// These styles repeat the app's colours, because this folder may not import the theme.
export const sheetLook = `
.payment-sheet {
  --ink: light-dark(#333333, #ffffff);
  --soft: light-dark(#585858, #cdcdcd);
  --line: light-dark(#cdcdcd, #5c5c62);
  --brand: light-dark(#00594c, #93c90e);
  --action: light-dark(#00594c, #038678);
  color-scheme: light dark;
  box-sizing: border-box;
  width: 100vw;
  max-width: 480px;
  max-height: 92dvh;
  margin: auto auto 0;
  padding: 20px 20px 28px;
  border: 0;
  border-radius: 20px 20px 0 0;
  background: light-dark(#ffffff, #33333b);
  color: var(--ink);
  font: 16px/1.4 ${plainFont};
  overflow-y: auto;
}
.payment-sheet::backdrop { background: #00000099 }
@media (min-width: 600px) {
  .payment-sheet { margin: auto; border-radius: 20px }
}
@media (prefers-reduced-motion: no-preference) {
  .payment-sheet { animation: payment-sheet-in 250ms ease-out }
  .payment-sheet::backdrop { animation: payment-backdrop-in 250ms }
}
@keyframes payment-sheet-in { from { transform: translateY(100%) } }
@keyframes payment-backdrop-in { from { opacity: 0 } }

.payment-sheet * { box-sizing: border-box }
.payment-sheet header { display: flex; align-items: center; gap: 12px }
.payment-sheet h2 { flex: 1; margin: 0; font: 22px/1.3 ${FontFamily.BOLD} }
.payment-sheet h2 + strong { font: 22px/1.3 ${FontFamily.BOLD}; white-space: nowrap }
.payment-sheet p { margin: 12px 0 }
.payment-sheet fieldset { min-width: 0; margin: 16px 0 0; padding: 0; border: 0 }
.payment-sheet label { cursor: pointer }

.payment-sheet .method {
  display: flex;
  align-items: center;
  gap: 12px;
  min-height: 56px;
  margin-bottom: 8px;
  padding: 8px 14px;
  border: 1px solid var(--line);
  border-radius: 10px;
}
.payment-sheet .method:has(:checked) { border-color: var(--brand); box-shadow: inset 0 0 0 1px var(--brand) }
.payment-sheet .method span { flex: 1; min-width: 0 }
.payment-sheet .method small { display: block; color: var(--soft); font-size: 14px }
.payment-sheet .method img { width: 40px; height: 30px; border-radius: 4px }
.payment-sheet input { flex: none; width: 20px; height: 20px; margin: 0; accent-color: var(--brand) }
.payment-sheet .keep { display: flex; align-items: center; gap: 12px; min-height: 44px; padding: 0 14px }
.payment-sheet [hidden] { display: none }

.payment-sheet .test {
  display: block;
  margin: 12px 0 20px;
  padding: 10px 14px;
  border: 1px dashed var(--soft);
  border-radius: 10px;
  color: var(--soft);
  font-size: 14px;
}
.payment-sheet select {
  width: 100%;
  min-height: 44px;
  margin-top: 6px;
  padding: 8px;
  border: 1px solid var(--line);
  border-radius: 8px;
  background: light-dark(#ffffff, #1c1d23);
  color: var(--ink);
  font: inherit;
  font-size: 16px;
}

.payment-sheet button {
  width: 100%;
  min-height: 50px;
  margin-top: 8px;
  padding: 12px;
  border: 0;
  border-radius: 10px;
  background: var(--action);
  color: #ffffff;
  font: 18px/1.3 ${FontFamily.BOLD};
  cursor: pointer;
}
.payment-sheet button.quiet { background: none; color: var(--brand) }
.payment-sheet button.close { width: 44px; min-height: 44px; margin: -8px -12px -8px 0; padding: 0; font: 32px/1 ${plainFont} }
.payment-sheet :disabled { opacity: 0.5; cursor: default }
.payment-sheet :focus-visible { outline: 3px solid #93c90e; outline-offset: 2px }
`
