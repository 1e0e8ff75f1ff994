import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing } from '@/theme/sizes'

/** Hides the web shop's own header, menus and feedback button, and styles its buttons like the app's. */
export const overrideCSS = `
  header[class*="Header-module--header"], div[class*="HeaderTop-module--mobile"], nav.wrapper, footer:last-of-type,
  .crumb, .my-acc-title-container, .s-favourites, .usabilla__overlay, .usabilla_live_button_container,
  .mobile-only:not(.button-list-sticky), .desktop-hidden, .mod-title, .account-nav { display: none; }
  .page { overflow: hidden; }
  .form-items, .s-edit-details, .s-account-module { padding-top: 0; }
  .btn, .orangeSubmit {
    border: 0;
    border-radius: ${BorderRadius.MEDIUM}px;
    padding-left: ${Spacing.L}px;
    padding-right: ${Spacing.L}px;
    padding-top: ${Spacing.M}px;
    padding-bottom: ${Spacing.M}px;
  }
  .btn-primary, .btn-primary:hover, .orangeSubmit, #payment-submit { background-color: ${Colours.PRIMARY_CTA}; }
`
