/*
 * Holds our three glyph tables against the maps that the icon fonts ship: each of our names must
 * have the same glyph there, while the fonts may hold more.
 */
import FontAwesome from '@expo/vector-icons/FontAwesome';
import Foundation from '@expo/vector-icons/Foundation';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { fontAwesome, foundation, material } from './glyphs';

it.each([
  ['FontAwesome', fontAwesome, FontAwesome.glyphMap],
  ['MaterialIcons', material, MaterialIcons.glyphMap],
  ['Foundation', foundation, Foundation.glyphMap],
])('%s draws what the names say', (_font, ours, whole) => expect(whole).toMatchObject(ours));
