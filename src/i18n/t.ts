import { idTexts } from './idTexts';
import { currentLanguage } from './language';
import { type TextKey, texts } from './texts';

type Values<Name extends string = string> = Record<Name, string | number | null | undefined>;

/** "Hi, {{name}}" gives "name". */
type Placeholders<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}` ? Name | Placeholders<Rest> : never;

/** A key written out must come with its text's values; for a key that is only known at run time they are optional. */
type Needed<Key extends TextKey> = TextKey extends Key ? never : Placeholders<(typeof texts)[Key]>;
type Params<Key extends TextKey> = [Needed<Key>] extends [never] ? [params?: Values] : [params: Values<Needed<Key>>];

/** The text of a key in the current language, its {{placeholders}} filled in; an absent value leaves nothing behind. */
export function t<Key extends TextKey>(key: Key, ...[params]: Params<Key>): string {
  const text: string | undefined = (currentLanguage() === 'id' ? idTexts[key] : undefined) ?? texts[key];
  if (text === undefined) return `[missing "${key}"]`;
  if (!text.includes('{{')) return text;
  const values: Values = params ?? {};
  return text.replace(/{{(\w+)}}/g, (_, name) => String(values[name] ?? ''));
}
