/** What the theming library needs of the browser's renderer; the bundler gives it this alone. */
export { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
