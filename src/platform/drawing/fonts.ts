/*
 * Leaves loading, and knowing what is loaded, to expo-font.
 */
import { isLoaded, loadAsync } from 'expo-font';
import type { Fonts } from '../abilities';

export const fonts: Fonts = { isHere: isLoaded, load: (name, file) => loadAsync({ [name]: file }) };
