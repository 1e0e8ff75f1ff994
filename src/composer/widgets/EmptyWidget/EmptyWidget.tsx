/** Takes a place in a layout and shows nothing there, whatever it holds. */
export const EmptyWidget = () => null
