import { View, type ViewInstance } from 'react-native'

/** In tests a view is a class, so a method that is replaced here is replaced in all views. */
export const everyView: ViewInstance = View.prototype
