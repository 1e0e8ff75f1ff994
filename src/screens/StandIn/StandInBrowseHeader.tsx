import { HeaderArrow } from '@/components/Header/HeaderArrow'

/** Where the search field will be. */
export const StandInBrowseHeader = () => <HeaderArrow headerArrowTestId="stand-in-browse-header" />
