import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

export const Blur = () => <BlurView tint="dark" intensity={20} style={StyleSheet.absoluteFill} />;
