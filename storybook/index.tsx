/*
 * Loads the stories, then registers Workbench as the root component.
 */
import { AppRegistry } from 'react-native'
import { loadStories } from './storyLoader'
import { Workbench } from './Workbench'

loadStories()
AppRegistry.registerComponent('%APP_NAME%', () => Workbench)

export default Workbench
